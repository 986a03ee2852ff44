#pragma once
#include "JsonConverter.h"
#include "Sport.h"

// The resources of the sport that is played. What it has of its own ("Data/soccer/teams") takes the place of what all share
// ("Data/teams"): a whole record, or some of its fields.
namespace SportData {

template <class Record> Record Read(const QString& name) {
    Record record{};
    for (const QString& path : {"Data/" + name, Sport::GetFolder(Sport::CurrentType()) + name})
        if (JsonConverter::HasResource(path)) JsonConverter::ReadResFile(path, record);
    return record;
}

}
