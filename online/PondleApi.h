#pragma once
#include "MpRecords.h"

#include <QCoro/QCoroTask>

#include <optional>

// What one asks of the other coaches' world. The session's id is PlayfabService's.
// Each throws when there is no answer within 20 seconds, a refusal, nonsense, or nothing where something has to be.
namespace PondleApi {

QCoro::Task<PondleUser> Login(const QString& sessionId, const QString& gamerTag);           // without an Id: no account
QCoro::Task<std::optional<PondleUser>> GetUserAccount(const QString& sessionId);
QCoro::Task<std::optional<PondleUser>> GetFriendProfileAccount(const QString& sessionId, const QString& gamerTag);
QCoro::Task<MpApiResponse> SaveTeam(const QString& sessionId, const QString& teamAsJson, const QString& strategiesAsJson);

// Opponents come with their club; the user's own game plays the match and tells the result.
QCoro::Task<PondleUser> PlayRankedGame(const QString& sessionId);
QCoro::Task<PondleUser> PlayFriendlyGame(const QString& sessionId, const QString& gamerTag);
QCoro::Task<MpApiResponse> OnRankedGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore);
QCoro::Task<> OnFriendlyGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore);

QCoro::Task<std::vector<PondleUser>> GetLeaderboardData(const QString& sessionId, const QString& leaderboard);
QCoro::Task<std::vector<PondleUser>> GetWorldRankingLeaderboard(const QString& sessionId);
QCoro::Task<std::vector<MpHistoryEntry>> GetPlayersHistory(const QString& sessionId);
QCoro::Task<MpApiResponse> OnUserNotified(const QString& sessionId, const QString& notificationId);

QCoro::Task<MpApiResponse> JoinFranchise(const QString& sessionId, int franchiseId);
QCoro::Task<MpApiResponse> LeaveFranchise(const QString& sessionId);
QCoro::Task<MpTournament> GetTournamentInfo(const QString& sessionId);
QCoro::Task<MpTournament> JoinTournament(const QString& sessionId);
QCoro::Task<PondleUser> PlayTournamentGame(const QString& sessionId);
QCoro::Task<MpApiResponse> OnContestGamePlayed(const QString& sessionId, const QString& opponentGamerTag, int homeScore, int visitorScore);
QCoro::Task<MpTower> GetTowerData(const QString& sessionId);
QCoro::Task<MpGameScore> PlayTowerGame(const QString& sessionId);
QCoro::Task<MpTowerBonusResponse> PickTowerBonus(const QString& sessionId, int bonusIndex);
QCoro::Task<PondleUser> PlayLiveEventGame(const QString& sessionId);
QCoro::Task<MpApiResponse> OnLiveEventGameEnded(const QString& sessionId, const QString& opponentTag, int homeScore, int visitorScore);

QCoro::Task<MpApiResponse> RegisterToNewsletter(const QString& sessionId, const QString& email, const QString& gamertag, const QString& coachName);

double ConvertScoreForWs(int score);        // goals travel as 1 / goals, none as 0

}
