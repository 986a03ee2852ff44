#pragma once
#include "StringExtensions.h"

#include <QStringList>

// Texts by key. An unknown key gives an empty text or list.
class IStringProvider {
public:
    virtual ~IStringProvider() = default;
    virtual QString GetString(const QString& key) const = 0;
    virtual QStringList GetStringArray(const QString& key) const = 0;

    template <class... Arguments> QString GetString(const QString& key, const Arguments&... arguments) const {
        return StringExtensions::Format(GetString(key), arguments...);
    }
};
