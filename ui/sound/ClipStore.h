#pragma once
#include "Sound.h"

#include <QFuture>
#include <QString>

#include <memory>

// Music and sounds by name. Each is made in the background when it is first wanted, and kept while there is room.
class ClipStore {
public:
    using Clip = std::shared_ptr<const Sound>;

    Clip Get(const QString& name);              // none until it is made

    static QStringList Names();
    static Sound Make(const QString& name);

private:
    std::vector<std::pair<QString, QFuture<Clip>>> clips;      // the one last wanted is the last

    void MakeRoom();
};
