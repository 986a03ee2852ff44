/*
 * Answers the questions of the network, each a path with fields and a ticket. Ask takes the lock,
 * finds the coach by his ticket and gathers all in a Call; Reply runs Find, which looks the path
 * up in a table of handlers, and turns refusals into answers. The world and its competitions stay
 * in memory between questions, and Ask drops them after an unexpected error. All writes of a
 * question belong to one attempt, which Ask commits at the end.
 */
#include "Api.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "RegexUtilities.h"
#include "SaveManager.h"

#include <QDir>
#include <QDirIterator>
#include <QSaveFile>

// Lives for one question only: it holds references and a plain pointer to things that Ask keeps
// alive, so nothing may store it.
struct Api::Call {
    Api& api;
    Present& present;
    World& world;
    CoachAccount* coach;                    // none: a guest
    const QString& path;
    const Fields& fields;
    const QHostAddress& sender;

    QString Field(const char* name) const {
        const auto field = fields.find(name);
        // To a handler, a missing field looks the same as an empty one.
        return field == fields.end() ? QString("") : field->second;
    }
    int Goals(const char* name) const {     // they travel as 1 / goals; more than sixteen count as sixteen
        const double sent = Field(name).toDouble();
        // A missing or unreadable field gives 0, which must not be divided by. Rounding makes up
        // for digits lost on the way: 0.333 gives 3.003, so 3 goals.
        return sent > 0 ? int(std::lround(std::min(1 / sent, 16.0))) : 0;
    }
    int Number(const char* name) const {
        bool isNumber = false;
        const int number = Field(name).toInt(&isNumber);
        // Zero may be a real choice, so -1 stands for a field that is missing or no number.
        return isNumber ? number : -1;
    }
};

namespace {

constexpr int LONGEST_NAME = 200;
// In bytes, 1,073,741,824 of them, for all files in the coaches' folders together.
constexpr qint64 ROOM_FOR_REPORTS = 1 << 30;

// Thrown by handlers and caught in Reply. It is no std::exception, so the handler in Ask wouldn't
// catch it.
struct Refused {
    int status;
    QString why;
};
const Refused NO_SUCH_THING{404, "There is no such thing"}, NOBODY_KNOWN{401, "Log in first"},
    TOO_MANY{429, "Too many new coaches have come from this address today. Try again tomorrow"};

template <class T> QByteArray Json(const T& value) { return SavedJson::Write(value); }
QByteArray Done(bool isDone = true, const QString& message = {}, int points = 0) {
    // The message goes out either way, but the error is filled only on failure.
    return Json(MpApiResponse{.error = isDone ? QString() : message, .success = isDone, .message = message, .Points = points});
}

// Zero points are still a result that counted; only a missing number means it was not taken.
QByteArray Counted(std::optional<int> points) { return points ? Done(true, {}, *points) : Done(false, "It came too late"); }

void WriteFile(const QString& path, const QByteArray& bytes) {
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    // QSaveFile writes beside the old file and replaces it on commit, so a failure leaves the old
    // one whole. The exception ends in Ask as status 500.
    if (!file.open(QFile::WriteOnly) || file.write(bytes) != bytes.size() || !file.flush() || !file.commit())
        throw std::runtime_error(file.errorString().toStdString());
}

qint64 SizeOf(const QString& folder) {
    qint64 size = 0;
    for (QDirIterator files(folder, QDir::Files, QDirIterator::Subdirectories); files.hasNext();) files.next(), size += files.fileInfo().size();
    return size;
}

std::optional<QByteArray> ReadFile(const QString& path) {
    const QByteArray bytes = SaveManager::ReadFile(path);
    // Null means nothing was read; bytes that are empty but not null still count as content.
    return bytes.isNull() ? std::nullopt : std::optional(bytes);
}

}

// The world makes the user, then each competition adds its part to the same object. Other coaches'
// profiles come from the world alone, without these parts.
PondleUser Api::Present::Describe(CoachAccount& coach) {
    PondleUser user = world.Describe(coach);
    tournament.Describe(user, coach);
    tower.Describe(user, coach);
    events.Describe(user, coach);
    return user;
}

// A key that can't be one costs nobody his place.
QByteArray Api::LogIn(const Call& call) {
    const QString key = call.Field("CustomId");
    // The order matters: a known coach never gets as far as LetIn, so he can log in even when his
    // address has used up its newcomers for the day.
    if (World::IsKey(key) && !call.world.IsKnown(key) && !call.present.newcomers.LetIn(call.sender, call.api.mostNewcomers)) throw TOO_MANY;
    bool needsTag = false;
    const QString ticket = call.world.LogIn(key, needsTag);
    return Json(LoginResult{ticket, needsTag});
}

QByteArray Api::Find(const Call& call) {
    using Handler = QByteArray (*)(const Call&);
    static const QHash<QString, Handler> FOR_COACHES{
        {"users/login", [](const Call& call) {
            // A taken tag is a refusal here, with status 409; backend/displayName answers the same
            // case with status 200 and success false.
            if (!call.world.TakeTag(*call.coach, call.Field("gamerTag"))) throw World::Refusal("Somebody else has this tag");
            return Json(call.present.Describe(*call.coach));
        }},
        {"users/me", [](const Call& call) { return Json(call.present.Describe(*call.coach)); }},
        {"users/profile/*", [](const Call& call) {
            const auto other = call.world.FindByTag(call.path.section('/', -1));
            // An unknown tag is no error: the answer is a JSON null with status 200.
            return other ? Json(call.world.Describe(*other)) : QByteArray("null");
        }},
        {"users/leaderboards", [](const Call& call) {
            const QString leaderboard = call.Field("leaderboard");
            if (leaderboard == "elo") return Json(call.world.GetRanking(false));
            if (leaderboard == "contestPoints") return Json(call.present.tournament.GetRanking());
            if (leaderboard == "towerPoints") return Json(call.present.tower.GetRanking());
            if (leaderboard == "liveEventPoints") return Json(call.present.events.GetRanking());
            throw NO_SUCH_THING;
        }},
        {"users/leaderboards/world", [](const Call& call) { return Json(call.world.GetRanking(true)); }},
        {"game/lineup", [](const Call& call) {
            const bool isTaken = call.world.SendClub(*call.coach, call.Field("team"), call.Field("strategies"));
            return isTaken ? Done() : Done(false, "This club can't be played");
        }},
        {"game/play/ranked/play", [](const Call& call) {
            const bool isContest = call.Field("isContest") == "true";
            return Json(isContest ? call.present.tournament.Draw(*call.coach) : call.world.DrawOpponent(*call.coach));
        }},
        {"game/play/ranked/played", [](const Call& call) {
            return Done(true, {}, call.world.OnRankedGamePlayed(*call.coach, call.Field("opponent"), call.Goals("d"), call.Goals("v")));
        }},
        {"game/play/unranked/*", [](const Call& call) {
            const auto other = call.world.FindByTag(call.path.section('/', -1));
            // A coach without a club that can be played is answered like an unknown one.
            return other && call.world.GetClub(other->User.gamerTag) ? Json(call.world.DescribeWithClub(*other)) : QByteArray("null");
        }},
        {"game/play/unranked/played", [](const Call&) { return Done(); }},

        {"tournament/active", [](const Call& call) { return Json(call.present.tournament.Describe()); }},
        {"tournament/join", [](const Call& call) {
            call.present.tournament.Join(*call.coach);
            return Json(call.present.tournament.Describe());
        }},
        {"game/play/contest/played", [](const Call& call) {
            return Counted(call.present.tournament.OnPlayed(*call.coach, call.Field("opponent"), call.Goals("d"), call.Goals("v")));
        }},
        {"tournament/joinFranchise", [](const Call& call) {
            call.present.tournament.JoinFranchise(*call.coach, call.Number("franchiseId"));
            return Done();
        }},
        {"tournament/leaveFranchise", [](const Call& call) {
            call.present.tournament.LeaveFranchise(*call.coach);
            return Done();
        }},
        {"game/tower", [](const Call& call) { return Json(call.present.tower.Describe(*call.coach)); }},
        {"game/tower/play", [](const Call& call) { return Json(call.present.tower.Play(*call.coach)); }},
        {"game/tower/bonus", [](const Call& call) { return Json(call.present.tower.PickBonus(*call.coach, call.Number("bonus"))); }},
        {"game/play/liveEvent/play", [](const Call& call) { return Json(call.present.events.Draw(*call.coach)); }},
        {"game/play/liveEvent/played", [](const Call& call) {
            return Counted(call.present.events.OnPlayed(*call.coach, call.Field("opponentTag"), call.Goals("d"), call.Goals("v")));
        }},
        {"history", [](const Call& call) { return Json(call.world.GetHistory()); }},
        {"users/notified/*", [](const Call& call) {
            const QString competition = call.path.section('/', -1);
            // Another name changes no flag, and is answered as done all the same.
            if (competition == "tournament") call.coach->User.TournamentHasNotified = true;
            if (competition == "tower") call.coach->User.TowerHasNotified = true;
            call.world.Save(*call.coach);
            return Done();
        }},

        {"backend/displayName", [](const Call& call) {
            const bool isHis = call.world.TakeTag(*call.coach, call.Field("DisplayName"));
            return isHis ? Done() : Done(false, "Somebody else has this tag");
        }},
        {"backend/titleData", [](const Call& call) {
            // This is a copy, so what is added below reaches this answer only and not the world's
            // own data.
            auto data = call.world.GetTitleData();
            data["mp_live_event"] = Json(call.present.events.Describe());
            // The keys count from 0, so the first price goes out as mp_tower_bonus_price_0.
            for (int i = 0; i < int(std::size(Tower::BONUS_PRICES)); ++i) data[QString("mp_tower_bonus_price_%1").arg(i)] = QString::number(Tower::BONUS_PRICES[i]);
            // Set under the same condition by which the newsletter handler takes addresses.
            if (call.api.isForFriends) data["newsletter"] = "true";
            return Json(data);
        }},
        {"backend/statistics", [](const Call& call) {
            call.world.UpdateStatistics(*call.coach, call.fields);
            return Done();
        }},
        {"backend/avatar", [](const Call& call) {
            call.coach->AvatarUrl = call.Field("AvatarUrl").left(LONGEST_NAME);
            call.world.Save(*call.coach);
            return Done();
        }},
        {"backend/leaderboard", [](const Call& call) { return Json(call.world.GetLeaderboardAround(*call.coach, call.Field("StatisticName"))); }},
        {"backend/catalog", [](const Call&) { return Json(World::GetCatalog()); }},
        {"backend/inventory", [](const Call& call) { return Json(call.world.GetItems(*call.coach)); }},
        {"backend/consumeItem", [](const Call& call) {
            call.world.ConsumeItem(*call.coach, call.Field("ItemInstanceId"));
            return Done();
        }},
        {"backend/addFriend", [](const Call& call) {
            const bool isThere = call.world.AddFriend(*call.coach, call.Field("DisplayName"));
            return isThere ? Done() : Done(false, "There is no such coach");
        }},
        {"backend/removeFriend", [](const Call& call) {
            call.world.RemoveFriend(*call.coach, call.Field("FriendId"));
            return Done();
        }},
        {"backend/friends", [](const Call& call) {
            std::vector<FriendInfo> friends;
            // A friend is kept as a tag alone, so the tag fills all three fields.
            for (auto& tag : call.coach->Friends) friends.push_back({tag, tag, tag});
            return Json(friends);
        }},
        {"backend/news", [](const Call& call) {
            const auto own = ReadFile(call.api.folder + "/news.json");
            return own ? *own : QByteArray("[]");
        }},
        // One address for each coach: another takes its place.
        {"newsletter", [](const Call& call) {
            const QString email = call.Field("email"), list = call.api.folder + "/newsletter.txt";
            if (!call.api.isForFriends) throw NO_SUCH_THING;
            if (email.size() > LONGEST_NAME || !RegexUtilities::IsValidEmail(email)) return Done(false, "That is no address");
            // Each line is an address, a space and the coach's id. The space belongs to the
            // pattern: without it, id 2 would also match the line of id 12.
            const QByteArray coach = ' ' + call.coach->User.Id.toUtf8();
            QByteArrayList lines = ReadFile(list).value_or("").split('\n');
            // The file ends with a line break, so splitting leaves an empty last part; kept, it
            // would add a blank line with each change.
            lines.removeIf([&](auto& line) { return line.isEmpty() || line.endsWith(coach); });
            lines.append(email.toUtf8() + coach);
            WriteFile(list, lines.join('\n') + '\n');
            return Done();
        }},
        {"backend/uploadFile", [](const Call& call) {
            const QString path = call.api.FileOf(*call.coach, "debug.qnd");
            const QByteArray report = call.Field("Text").toUtf8();
            // A missing file has size 0. A report of 500 bytes over one of 800 gives -300 and is
            // taken even when the room is full.
            const qint64 more = report.size() - QFileInfo(path).size();         // than his last one, whose place it takes
            // The folder is walked only when the report grows, as that means looking at every file
            // in it.
            if (more > 0 && SizeOf(call.api.folder + "/coaches") + more > ROOM_FOR_REPORTS) return Done(false, "There is no room for more reports");
            WriteFile(path, report);
            return Done(true, call.api.isForFriends ? QString() : path);
        }},
        {"backend/cloudSave", [](const Call& call) {
            const auto save = ReadFile(call.api.FileOf(*call.coach, "cloud_restore.qnd"));
            // The save travels as text in the message field.
            return save ? Done(true, QString::fromUtf8(*save)) : Done(false, "No save lies here");
        }},
    };
    // Login comes before the check for a coach, because whoever asks for it may have no ticket
    // yet.
    if (call.path == "backend/login") return LogIn(call);
    if (!call.coach) throw NOBODY_KNOWN;
    // Brings the competitions up to the present first, so that no handler draws, counts or ranks
    // in one whose time has run out.
    call.present.tournament.GoOn();
    call.present.tower.GoOn();
    call.present.events.GoOn();
    // Exact paths win over patterns: game/play/unranked/played is never taken for a coach with the
    // tag "played".
    if (const auto handler = FOR_COACHES.value(call.path)) return handler(call);
    if (const auto handler = FOR_COACHES.value(call.path.section('/', 0, -2) + "/*")) return handler(call);
    throw NO_SUCH_THING;
}

// Who has no tag yet has no folder either: all of them would share one.
QString Api::FileOf(const CoachAccount& coach, const QString& name) const {
    if (coach.User.gamerTag.isEmpty()) throw World::Refusal("Take a tag first");
    return folder + "/coaches/" + coach.User.gamerTag + "/" + name;
}

bool Api::IsLoggedIn(const QString& ticket) {
    const std::lock_guard lock(mutex);
    // Takes the same lock as Ask, so it waits for a question under way. After a failed question
    // the answer is no until the next Ask has read the world again.
    return present && present->world.FindByTicket(ticket);
}

// Refusals are caught here, within the attempt, so they are ordinary answers: Ask commits and
// keeps the world. Any other exception passes through to Ask.
Api::Answer Api::Reply(const Call& call) {
    const auto refuse = [](int status, const QString& why) { return Answer{status, Done(false, why)}; };
    try {
        return {200, Find(call)};
    } catch (const Refused& refused) {
        return refuse(refused.status, refused.why);
    } catch (const World::Refusal& refusal) {
        return refuse(409, refusal.what());
    }
}

// What has been answered is on the disk. What went wrong has not happened: the next question reads the world anew.
Api::Answer Api::Ask(const QString& path, const Fields& fields, const QString& ticket, const QHostAddress& sender) {
    const std::lock_guard lock(mutex);
    try {
        if (!present) present = std::make_unique<Present>();
        const auto coach = present->world.FindByTicket(ticket);
        IDataSaver::Attempt attempt(*DataContainer::Instance().DataSaver);
        // The Call gets a plain pointer; the local coach above keeps the account alive until the
        // answer is there.
        const Answer answer = Reply({*this, *present, present->world, coach.get(), path, fields, sender});
        attempt.Commit();
        return answer;
    } catch (const std::exception& error) {
        // A handler may have changed the world in memory before it failed. Undoing the writes
        // alone would leave memory and disk apart.
        present.reset();
        qCritical("%s: %s", qPrintable(path), error.what());
        return {500, Done(false, "It went wrong")};
    }
}
