#pragma once
#include "MyPlayerMetadata.h"

#include <QStringList>

#include <array>
#include <memory>
#include <optional>

class GameScore;
class Season;
class SportsPlayer;
class SportsTeam;

// One match of his: the sport's mark for it, and the five figures that his page tells of it.
struct MyPlayerGame {
    int Score = 0;
    std::array<double, 5> Figures{};
};

// What his career has come to.
struct MyPlayerCareer {
    int MvpTitles = 0, AllStarTitles = 0, Points = 0, Assists = 0;          // points as the sport scores them
};

// What the single player's career asks of a sport. One without an answer doesn't offer the career. The words for his skills and
// figures are the sport's "my_player_…" texts, in the same order.
class IMyPlayerSportsEngine {
public:
    virtual ~IMyPlayerSportsEngine() = default;

    // Players. Positions are the sport's own numbers.
    virtual std::vector<int> GetPositions() const = 0;
    virtual int GetPosition(const SportsPlayer& player) const = 0;
    virtual const char* GetPositionIcon(int position) const = 0;
    virtual int GetRivalPosition(const SportsPlayer& player) const { return GetPosition(player); }
    virtual bool IsPitcher(int /*position*/) const { return false; }        // who has words, badges and rewards of his own
    bool IsPitcher(const SportsPlayer& player) const { return IsPitcher(GetPosition(player)); }
    QString WordsOf(const char* text, int position) const { return QString(text) + (IsPitcher(position) ? "_pitcher" : ""); }
    QString WordsOf(const char* text, const SportsPlayer& player) const { return WordsOf(text, GetPosition(player)); }
    virtual std::array<int, 3> GetSkillsOfRoles() const = 0;                // what he was at college: a scorer, a defender, an artist
    virtual std::shared_ptr<SportsPlayer> GeneratePlayer(int position) const = 0;

    // What he has done, and what his matches and titles are worth.
    virtual std::optional<MyPlayerGame> FindGame(const GameScore& game, const SportsPlayer& player) const = 0;      // none: he didn't play
    virtual QStringList GetSeasonFigures(const SportsPlayer& player) const = 0;
    virtual MyPlayerCareer GetCareer(const SportsPlayer& player) const = 0;
    virtual int GetCareerScore(const SportsPlayer& player) const;
    virtual int GetStartingFranchisePoints() const { return 250; }
    virtual int GetChildsPoints() const { return 0; }                       // that a child has besides
    virtual int GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const = 0;
    virtual bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const = 0;

    // From 1 to 100; 0 before anybody can tell.
    virtual int GetApprovalCoachScore(const SportsPlayer& player) const = 0;
    int GetApprovalFansScore(const SportsPlayer& player, int itemBonus) const;
    virtual int GetApprovalTeammatesScore(const SportsPlayer& player) const = 0;

    // Swaps him for a like player of another club, which is the answer; none when no club agrees.
    virtual std::shared_ptr<SportsTeam> Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const;

protected:
    static constexpr int MAX_DIFFERENCE_IN_TRADE = 5;

    virtual int GetFame(const SportsPlayer& player) const = 0;              // from his titles and his level
    static int CountTitles(const SportsPlayer& player, int title);
    static int ToPercent(float value, float from, float to);                // from 1 to 100
};
