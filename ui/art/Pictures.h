#pragma once
#include <QString>

#include <vector>

// The tables of pictures.txt.
namespace Pictures {

struct Entry {
    QString name;
    std::vector<QString> parts;             // they are kept apart by " | "

    const QString& text() const { return parts[0]; }
};

const std::vector<Entry>& Section(QAnyStringView name);
const Entry* Find(QAnyStringView section, const QString& name);

}
