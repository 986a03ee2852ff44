#pragma once
#include "HockeyGameConsts.h"
#include "HockeyGameStrategies.h"
#include "HockeyPlayer.h"
#include "TeamOf.h"

// A hockey club: who plays in which line, and what each line and pair does.
class HockeyTeam : public TeamOf<HockeyPlayer> {
public:
    using PositionType = HockeyPlayer::PositionType;

    // Places in the line-up: 0 to 11 are the forwards, line by line from the left wing to the right one, 12 to 17 the pairs.
    static constexpr int FIRST_DEFENDER = HockeyGameConsts::MIN_OFFENSE_PLAYERS_COUNT,
                         GOAL = FIRST_DEFENDER + HockeyGameConsts::MIN_DEFENSE_PLAYERS_COUNT, PLACES = GOAL + 1;
    static PositionType PositionOfPlace(int place);
    static bool CanPlayAt(const HockeyPlayer& player, int place);       // forwards on any wing, though better on their own

    std::vector<HockeyOffense> listOffenseStrategies;       // of each line
    std::vector<HockeyDefense> listDefenseStrategies;       // of each pair

    HockeyTeam();
    HockeyTeam(const QString& city, const QString& teamName, const QString& color);

    // The squad.
    PlayerList GetListPlayersAtPosition(PositionType position) const;
    PlayerList GetOffensePlayers() const;
    PlayerList GetDefensePlayers() const { return GetListPlayersAtPosition(HockeyPlayer::Defense); }
    PlayerList GetGoaliePlayers() const { return GetListPlayersAtPosition(HockeyPlayer::Goalie); }
    std::vector<Need> listTeamNeeds() const override;
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override;
    void SetListAllPlayers(const SportsTeam::PlayerList& players) override;
    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) override;

    void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) override;
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override;
    std::shared_ptr<HockeyPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, int level);

    // The line-up. It stays as it is set: who leaves is replaced in his place, and nobody else moves.
    void OrganizePositions() override;
    void FillPlaces();
    std::shared_ptr<HockeyPlayer> GetPlayerAt(int place) const;
    void SwapPlaces(HockeyPlayer& one, HockeyPlayer& other);
    void ChangeStrategy() override;
};
