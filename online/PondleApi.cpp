/*
 * Turns each question to the other coaches' world into one GET or form POST, and its answer into a
 * record. Arguments pass through the local Get, Post or PostResult to OnlineWorld; the raw answer
 * comes back through Read or ReadNeeded, and an error on either way comes out of the returned
 * task. Nothing is kept between calls, so the caller hands in the session's id. Ranked, friendly,
 * contest and live-event matches take two calls: one fetches the opponent, the other reports the
 * score.
 */
#include "PondleApi.h"
#include "JsonConverter.h"
#include "OnlineWorld.h"

#include <QUrl>

namespace {

using Fields = std::vector<std::pair<QString, QString>>;

// A record that may be none, or has to be there.
template <class T> QCoro::Task<T> Read(QCoro::Task<QByteArray> answer) {
    // The task is taken by value, so it lives in this coroutine for as long as it is waited for.
    const QByteArray json = co_await answer;
    co_return OnlineWorld::Read<T>(json);
}
template <class T> QCoro::Task<T> ReadNeeded(QCoro::Task<QByteArray> answer) {
    // Reads into an optional first, so that an answer without a record becomes an error here and
    // callers need no test of their own.
    std::optional<T> record = co_await Read<std::optional<T>>(std::move(answer));
    if (!record) throw std::runtime_error("Null result");
    co_return std::move(*record);
}

// For text that becomes part of a path or query, where a slash, space or & would change its
// meaning: "A/B C" becomes "A%2FB%20C". Form fields are handed over as they are.
QString Encoded(const QString& value) { return QString::fromLatin1(QUrl::toPercentEncoding(value)); }

QCoro::Task<QByteArray> Get(const QString& path, const QString& sessionId) { return OnlineWorld::Instance().Get(path, sessionId); }
QCoro::Task<QByteArray> Post(const QString& path, const QString& sessionId, Fields fields = {}) {
    // PostForm has no parameter for the session, unlike Get, so the id travels as the first field
    // of the form.
    fields.insert(fields.begin(), {"sessionId", sessionId});
    return OnlineWorld::Instance().PostForm(path, fields);
}

// The name of the opponent's field is a parameter because live events call it "opponentTag" and
// the others "opponent".
QCoro::Task<QByteArray> PostResult(const QString& path, const QString& sessionId, const char* opponentField, const QString& opponent, int homeScore,
                                   int visitorScore) {
    // The shortest text that reads back as the same double: 4 goals give "0.25", 3 give
    // "0.3333333333333333". The usual six digits would give "0.333333", whose inverse is no longer
    // exactly 3.
    const auto travelling = [](int score) { return QString::number(PondleApi::ConvertScoreForWs(score), 'g', QLocale::FloatingPointShortest); };
    return Post(path, sessionId, {{opponentField, opponent}, {"d", travelling(homeScore)}, {"v", travelling(visitorScore)}});
}

}

// No goals are a case of their own, as 1.0 / 0 would be infinite. The 1.0 matters, too:
// whole-number division would make 0 of every score above 1.
double PondleApi::ConvertScoreForWs(int score) { return score == 0 ? 0 : 1.0 / score; }

QCoro::Task<PondleUser> PondleApi::Login(const QString& sessionId, const QString& gamerTag) {
    return ReadNeeded<PondleUser>(Post("users/login", sessionId, {{"gamerTag", gamerTag}}));
}
QCoro::Task<std::optional<PondleUser>> PondleApi::GetUserAccount(const QString& sessionId) {
    // Here, and for a friend's profile, no record is a valid answer and not an error, so it is
    // Read and not ReadNeeded.
    return Read<std::optional<PondleUser>>(Get("users/me", sessionId));
}
QCoro::Task<std::optional<PondleUser>> PondleApi::GetFriendProfileAccount(const QString& sessionId, const QString& gamerTag) {
    return Read<std::optional<PondleUser>>(Get("users/profile/" + Encoded(gamerTag), sessionId));
}
QCoro::Task<MpApiResponse> PondleApi::SaveTeam(const QString& sessionId, const QString& teamAsJson, const QString& strategiesAsJson) {
    return ReadNeeded<MpApiResponse>(Post("game/lineup", sessionId, {{"team", teamAsJson}, {"strategies", strategiesAsJson}}));
}

QCoro::Task<PondleUser> PondleApi::PlayRankedGame(const QString& sessionId) {
    return ReadNeeded<PondleUser>(Post("game/play/ranked/play", sessionId));
}
QCoro::Task<PondleUser> PondleApi::PlayFriendlyGame(const QString& sessionId, const QString& gamerTag) {
    // Flags travel as words in the form: "False" here, "true" in PlayTournamentGame.
    return ReadNeeded<PondleUser>(Post("game/play/unranked/" + Encoded(gamerTag), sessionId, {{"isRanked", "False"}}));
}
QCoro::Task<MpApiResponse> PondleApi::OnRankedGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore) {
    return ReadNeeded<MpApiResponse>(PostResult("game/play/ranked/played", sessionId, "opponent", opponentGamerTag, homeScore, visitorScore));
}
QCoro::Task<> PondleApi::OnFriendlyGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore) {
    // The answer's content is not read. Waiting for it still lets a NoAnswer reach the caller.
    co_await PostResult("game/play/unranked/played", sessionId, "opponent", opponentGamerTag, homeScore, visitorScore);
}

QCoro::Task<std::vector<PondleUser>> PondleApi::GetLeaderboardData(const QString& sessionId, const QString& leaderboard) {
    return ReadNeeded<std::vector<PondleUser>>(
        Get("users/leaderboards?sessionId=" + Encoded(sessionId) + "&leaderboard=" + Encoded(leaderboard), sessionId));
}
QCoro::Task<std::vector<PondleUser>> PondleApi::GetWorldRankingLeaderboard(const QString& sessionId) {
    return ReadNeeded<std::vector<PondleUser>>(Get("users/leaderboards/world?sessionId=" + Encoded(sessionId), sessionId));
}
QCoro::Task<std::vector<MpHistoryEntry>> PondleApi::GetPlayersHistory(const QString& sessionId) {
    return ReadNeeded<std::vector<MpHistoryEntry>>(Get("history", sessionId));
}
QCoro::Task<MpApiResponse> PondleApi::OnUserNotified(const QString& sessionId, const QString& notificationId) {
    // The notification's id is part of the path, so it has to be encoded like a tag.
    return ReadNeeded<MpApiResponse>(Post("users/notified/" + Encoded(notificationId), sessionId));
}

QCoro::Task<MpApiResponse> PondleApi::JoinFranchise(const QString& sessionId, int franchiseId) {
    return ReadNeeded<MpApiResponse>(Post("tournament/joinFranchise", sessionId, {{"franchiseId", QString::number(franchiseId)}}));
}
QCoro::Task<MpApiResponse> PondleApi::LeaveFranchise(const QString& sessionId) {
    return ReadNeeded<MpApiResponse>(Post("tournament/leaveFranchise", sessionId));
}
QCoro::Task<MpTournament> PondleApi::GetTournamentInfo(const QString& sessionId) {
    return ReadNeeded<MpTournament>(Get("tournament/active", sessionId));
}
QCoro::Task<MpTournament> PondleApi::JoinTournament(const QString& sessionId) { return ReadNeeded<MpTournament>(Post("tournament/join", sessionId)); }
QCoro::Task<PondleUser> PondleApi::PlayTournamentGame(const QString& sessionId) {
    // The same path as PlayRankedGame; only isContest tells the world that the match is for the
    // tournament. Its result goes to a path of its own, in OnContestGamePlayed.
    return ReadNeeded<PondleUser>(Post("game/play/ranked/play", sessionId, {{"isContest", "true"}}));
}
QCoro::Task<MpApiResponse> PondleApi::OnContestGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore) {
    return ReadNeeded<MpApiResponse>(PostResult("game/play/contest/played", sessionId, "opponent", opponentGamerTag, homeScore, visitorScore));
}
QCoro::Task<MpTower> PondleApi::GetTowerData(const QString& sessionId) {
    return ReadNeeded<MpTower>(Get("game/tower?sessionId=" + Encoded(sessionId), sessionId));
}
// The answer is already an MpGameScore, and no second call here reports a result, unlike the
// matches against a fetched opponent.
QCoro::Task<MpGameScore> PondleApi::PlayTowerGame(const QString& sessionId) { return ReadNeeded<MpGameScore>(Post("game/tower/play", sessionId)); }
QCoro::Task<MpTowerBonusResponse> PondleApi::PickTowerBonus(const QString& sessionId, int bonusIndex) {
    return ReadNeeded<MpTowerBonusResponse>(Post("game/tower/bonus", sessionId, {{"bonus", QString::number(bonusIndex)}}));
}
QCoro::Task<PondleUser> PondleApi::PlayLiveEventGame(const QString& sessionId) {
    return ReadNeeded<PondleUser>(Post("game/play/liveEvent/play", sessionId));
}
QCoro::Task<MpApiResponse> PondleApi::OnLiveEventGameEnded(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore) {
    return ReadNeeded<MpApiResponse>(PostResult("game/play/liveEvent/played", sessionId, "opponentTag", opponentTag, homeScore, visitorScore));
}

QCoro::Task<MpApiResponse> PondleApi::RegisterToNewsletter(const QString& sessionId, const QString& email, const QString& gamertag, const QString& coachName) {
    // All three values are typed text in a query: a plus sign or & in an e-mail address would
    // otherwise be read as something else.
    return ReadNeeded<MpApiResponse>(
        Get("newsletter?email=" + Encoded(email) + "&gamerTag=" + Encoded(gamertag) + "&coachName=" + Encoded(coachName), sessionId));
}
