#pragma once
#include "JsonConverter.h"

// The resources of the game that is open. What its sport has of its own ("Data/soccer/teams") takes the place of what all share
// ("Data/teams"): a whole record, or some of its fields. So does what its league has of its own ("Data/baseball/college/postman").
namespace SportData {

std::vector<QString> GetFolders();                          // in this order

template <class Record> Record Read(const QString& name) {
    Record record{};
    for (auto& folder : GetFolders())
        if (JsonConverter::HasResource(folder + name)) JsonConverter::ReadResFile(folder + name, record);
    return record;
}

}
