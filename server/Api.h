#pragma once
#include "LiveEvents.h"
#include "Newcomers.h"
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
    Api(const QString& folder, bool isForFriends, int mostNewcomers = 20) : folder(folder), isForFriends(isForFriends), mostNewcomers(mostNewcomers) {}
    bool IsLoggedIn(const QString& ticket);
    Answer Ask(const QString& path, const Fields& fields, const QString& ticket, const QHostAddress& sender = QHostAddress::LocalHost);

private:
    // As it is on the disk, and what has happened since.
    struct Present {
        World world;
        Newcomers newcomers = Newcomers::Load();
        Tournament tournament{world};
        Tower tower{world};
        LiveEvents events{world};

        PondleUser Describe(CoachAccount& coach);   // as he sees himself
    };
    struct Call;
    static QByteArray LogIn(const Call& call);
    static QByteArray Find(const Call& call);
    static Answer Reply(const Call& call);
    QString FileOf(const CoachAccount& coach, const QString& name) const;

    const QString folder;
    const bool isForFriends;
    const int mostNewcomers;                    // from one address in a day
    std::mutex mutex;
    std::unique_ptr<Present> present = std::make_unique<Present>();     // none: the next question reads it
};
