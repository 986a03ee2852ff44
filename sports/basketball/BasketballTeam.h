/*
 * Describes a basketball team as the common squad of TeamOf plus four strategy ids and a rotation
 * for each quarter. The overrides keep the line-up in step with the squad when players come, go or
 * are generated. Code that reorders ListPlayers changes who starts, as GetStarters simply reads
 * its front.
 */
#pragma once
#include "BasketballGameStrategies.h"
#include "BasketballPlayer.h"
#include "TeamOf.h"

// A basketball club. The order of its squad is its line-up: the first five start, each in his position's place.
class BasketballTeam : public TeamOf<BasketballPlayer> {
public:
    using PositionType = BasketballPlayer::PositionType;
    enum RotationStrategy : int { Classic, MakeBenchPlay, MakeRookiesPlay, KeepStarters, ForceKeepStarters };

    // They have no defaults here, so a new constructor must set them or delegate to the default
    // one, which draws them at random.
    int MainOffenseStrategy, SecondaryOffenseStrategy, MainDefenseStrategy, SecondaryDefenseStrategy;      // ids
    RotationStrategy FirstQuarterRotationStrategy = Classic, SecondQuarterRotationStrategy = Classic, ThirdQuarterRotationStrategy = Classic,
                     FourthQuarterRotationStrategy = KeepStarters;
    bool HasManualSubsEnabled = false;          // the coach sends them in himself when he watches

    BasketballTeam();
    BasketballTeam(const QString& city, const QString& teamName, const QString& color);

    // A new list of the same players: reordering it leaves the squad alone, but changing a player
    // in it changes the squad's own.
    PlayerList GetStarters() const;
    RotationStrategy GetRotationStrategyForQuarter(int quarter) const;

    std::vector<Need> listTeamNeeds() const override;
    int CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const override;
    void SetListAllPlayers(const SportsTeam::PlayerList& players) override;
    void AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool organizesLineup) override;       // to the bench
    void GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) override;
    void FillEmptyPlayerSpots(const std::vector<QString>& lastNames) override;
    std::shared_ptr<BasketballPlayer> AddRandomPlayer(const std::vector<QString>& lastNames, int level, double coeff = 0);

    void OrganizePositions() override;
    void SwapPlayers(const BasketballPlayer& one, const BasketballPlayer& other);
    void ChangeStrategy() override;

protected:
    bool AreRookiesOnTrial() const override { return true; }
};
