#pragma once
#include "DataContainer.h"
#include "JsonConverter.h"
#include "Sport.h"

// The resources of the sport that is played. What it has of its own ("Data/soccer/teams") takes the place of what all share
// ("Data/teams"): a whole record, or some of its fields. So does what its league has of its own ("Data/baseball/college/postman").
namespace SportData {

template <class Record> void ReadOfLeague(const QString& name, Record& record) {
    const QString folder = DataContainer::Instance().GetLeagueFolder();
    if (!folder.isEmpty() && JsonConverter::HasResource(folder + name)) JsonConverter::ReadResFile(folder + name, record);
}

template <class Record> Record Read(const QString& name) {
    Record record{};
    for (const QString& path : {"Data/" + name, Sport::GetFolder(Sport::CurrentType()) + name})
        if (JsonConverter::HasResource(path)) JsonConverter::ReadResFile(path, record);
    ReadOfLeague(name, record);
    return record;
}

}
