#pragma once
#include "LiveEvents.h"
#include "Tournament.h"
#include "Tower.h"

#include <QByteArray>

#include <mutex>

// What one can ask of the world over the network: a path, fields and a ticket go in, JSON comes out. One question at a time.
class Api {
public:
    using Fields = OrderedMap<QString, QString>;
    struct Answer {
        int status = 200;
        QByteArray json;
    };

    // Each coach has a folder of his own in there, by his tag, as do the news.
    Api(const QString& folder, bool isForFriends) : folder(folder), isForFriends(isForFriends) {}
    Answer Ask(const QString& path, const Fields& fields, const QString& ticket);

private:
    struct Call;
    static QByteArray Find(const Call& call);
    PondleUser Describe(CoachAccount& coach);       // as he sees himself
    QString FileOf(const CoachAccount& coach, const QString& name) const { return folder + "/coaches/" + coach.User.gamerTag + "/" + name; }

    const QString folder;
    const bool isForFriends;
    std::mutex mutex;
    World world;
    Tournament tournament{world};
    Tower tower{world};
    LiveEvents events{world};
};
