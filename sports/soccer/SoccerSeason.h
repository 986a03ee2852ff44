/*
 * Declares the soccer season: the shared season filled in with soccer's teams, stats and game day,
 * plus the free agents, the early knockout lists and the ids of the award winners. The base calls
 * the overrides at fixed moments of the year, and SoccerPlayoffsEngine works on the lists and the
 * step from outside.
 */
#pragma once
#include "SeasonOf.h"
#include "SoccerGameConsts.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "SoccerTeamStats.h"

// The soccer league: 20 clubs, 40 days, then a knockout of 16, a match a round. Clubs buy and sell in two windows.
class SoccerSeason : public SeasonOf<SoccerTeam, SoccerTeamStats, SoccerGameDay> {
public:
    using SoccerPlayerList = SoccerTeam::PlayerList;
    // The order matters: the playoffs engine compares steps and reaches the next round by adding
    // one.
    enum PlayoffsStep : int { None, Wildcard, FirstRound, SecondRound, Finale, Finished };

    std::shared_ptr<SoccerTeam> freeAgentsTeam;
    // Neighbours are a pair, the home club first. A full knockout puts 16, 8 and 4 ids here; the
    // finale's list is inherited.
    std::vector<QString> ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds, ListPlayoffsSecondRoundTeamIds;
    bool IsEasyMode = false;
    QString MvpPlayerId, RotyPlayerId, GoalYearPlayerId;

    void PlayGame(GameScore& game) override;
    std::vector<std::vector<QString>*> GetPlayoffsRounds() override;
    bool IsPlayerWorthyOfTheHall(const SportsPlayer& player) const override;
    QString GetSeasonMvpId() const override { return MvpPlayerId; }
    QString GetSeasonRoyId() const override { return RotyPlayerId; }

    void RestartSeason() override;
    void AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) override;
    void OnDayPlayed() override;
    std::shared_ptr<SportsPlayer> FindCupMvp(const GameScore& lastMatch) const override;
    void OnOffseasonStarted(SportsTeam& computerTeam) override;
    void OnContractsExpired(SportsTeam& team, bool isManagedByComputer) override;
    void CompleteSquad(SportsTeam& team, bool isManagedByComputer) override;
    void UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& stats) override;
    int DrawInjuryDays(const SportsPlayer& player) const override;
    std::vector<TradeOffer> TradeBetweenClubs(const QString& playerTeamId) override;

    // Leads from the shared call, which knows the skill as a number, to the typed one below. Both
    // casts throw if the player or team is not a soccer one.
    void TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) override {
        TrainPlayer(dynamic_cast<SoccerPlayer&>(player), dynamic_cast<SoccerTeam&>(team), SoccerPlayer::TrainingType(skill));
    }
    using Season::TrainPlayer;
    // Declaring this overload would hide the base's TrainPlayer, hence the using line above.
    void TrainPlayer(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type);      // the user's, copied by all
    void OnInternationalPickDone(SportsTeam& playerTeam, const std::shared_ptr<SportsPlayer>& prospect) override;

protected:
    // Returns the pointer itself by reference, so the base can replace the team as well as use it.
    std::shared_ptr<SoccerTeam>& FreeAgents() override { return freeAgentsTeam; }

private:
};
