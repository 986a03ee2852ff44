#pragma once
#include "FootballGameStrategy.h"
#include "FootballPlayer.h"
#include "FootballStrategyLearner.h"
#include "TeamOf.h"

// A football club. The order of its players is the depth chart: of each position the first ones are on the field, the others wait
// behind them.
class FootballTeam : public TeamOf<FootballPlayer> {
public:
    using PositionType = FootballPlayer::PositionType;

    std::vector<FootballGameStrategy> ListCustomStrategies;         // the coach's own plays
    int CoachingOffenseStrategy = 0, CoachingDefenseStrategy = 0;   // what he likes to call, and to wait for: a PlayType up to MediumPass
    FootballStrategyLearner StrategyLearner;

    FootballTeam() = default;
    FootballTeam(const QString& city, const QString& teamName, const QString& color);

    static int GetRequireNumberOfPlayersAtPosition(int position);
    static int GetRequireNumberOfPlayersAtPositionOnField(int position);

    // The squad.
    PlayerList GetListPlayersAtPosition(int position) const;
    PlayerList GetListPlayersOnOffense() const;     // eleven of them, from the quarterback to the tight end
    PlayerList GetListPlayersOnDefense() const;
    bool HasGoodQuarterback() const;                // and no stop-gap
    std::vector<Need> listTeamNeeds() const override;
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override;
    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) override;

    void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) override;
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override;

    // The depth chart is the coach's own: who comes stands last, who leaves is followed by the next.
    void OrganizePositions() override;
    void SwapPlaces(const FootballPlayer& one, const FootballPlayer& other);        // of the same position

    // Plays.
    void ChangeStrategy() override;
    void AddNewCustomStrategy(const FootballGameStrategy& strategy) { ListCustomStrategies.push_back(strategy); }
    void RemoveCustomStrategyById(const QString& id);

protected:
    bool AreRookiesOnTrial() const override { return true; }

private:
    PlayerList GetPlayersOnField(int firstPosition, int lastPosition) const;
    std::shared_ptr<FootballPlayer> Enter(const std::shared_ptr<FootballPlayer>& player);       // somebody who was made for this club
};
