/*
 * Plain aggregates whose flags and numbers have defaults, so a caller names just the fields that
 * differ, in the order they are declared. Where a score or a team is passed whole it goes as a
 * shared pointer, for which the forward declarations below are enough. TradeOffer is held by value
 * and needs its header.
 */
#pragma once
#include "TradeOffer.h"

#include <QString>

#include <memory>
#include <optional>

class BaseballTeam;
class GameScore;
class MpGameScore;
class SportsTeam;

// What screens tell the one they open, or the one below when they close (named ...Result).
// They carry ids; the receiver looks up what it needs. NavigateToScreen("More/Help", HelpArgs{.VisitId = 3}).

struct AwardsArgs {
    QString TeamId;
};

struct TavrelArgs {
    QString ArticleId;
};

// The id is a number here, not a text as in most of the others.
struct BlacktopArgs {
    int TeamId = 0;
};

// Either the ids of a game to look up or a score handed over whole.
struct BoxscoreArgs {
    QString GameDayId, GamescoreId;
    // The leading colons name the type, since the member has the same name.
    std::shared_ptr<::MpGameScore> MpGameScore;
    std::shared_ptr<GameScore> ArbitraryGameScore;
};

struct ContractOfferArgs {
    QString TeamId, PlayerId;
    bool IsFreeAgent = false;
};

struct DraftAvailableScoutsArgs {
    int Type = 0; // DraftScouts::ScoutType
};

// A game is told by its ids, or by pointers to the score and teams themselves; pointers left out
// are null.
struct GameScoreArgs {
    QString GameDayId, GameScoreId;
    bool HasJustFinishedGame = false;
    int PlaceBefore = 0;                        // of the user's club in the table; 0 where no table changes
    std::shared_ptr<BaseballTeam> BlacktopTeam;
    std::shared_ptr<GameScore> BlacktopGameScore;
    std::shared_ptr<GameScore> MpGameScore;
    std::shared_ptr<SportsTeam> MpHomeTeam, MpVisitorTeam;
    bool IsWorldCup = false;
};

struct HelpArgs {
    bool IsBeginnerGuide = false;
    // -1 while no visit is meant, as 0 could be taken for one.
    int VisitId = -1;
    QString ReferenceId;
    bool IsAbout = false;                       // terms, privacy and licences
    bool IsMpHelp = false;
};

struct LetterArgs {
    QString MessageId;
};

// With no mode set it is the plain lineup of a team. The three modes that show a list of players
// are gathered in IsList.
struct LineupArgs {
    QString TeamId;
    bool IsRosterMode = false;
    bool IsFreeAgents = false;
    bool IsPlayerPicker = false;
    // Without a value no continent is filtered; a plain number would need one set aside for that.
    std::optional<int> ContinentToFilterId;
    QString WorldCupTeamId;

    // Follows from the id alone, so there is no second flag to keep in step.
    bool IsWorldCup() const { return !WorldCupTeamId.isEmpty(); }
    bool IsList() const { return IsRosterMode || IsFreeAgents || IsPlayerPicker; }
};

// Travels back when the screen closes: the player and the team he belongs to.
struct LineupResultArgs {
    QString TeamId, PlayerId;
};

struct MpFranchiseArgs {
    int FranchiseId = 0;
};

struct MpFriendsArgs {
    QString TagToAddAsFriend;
};

struct MpJoinGuildResult {
    QString GamerTag;
};

struct MpLeaderboardArgs {
    QString LeaderboardId;
};

struct MpPracticeResultArgs {
    QString GamerTag;
};

struct MpSabotageGuildResult {
    QString GamerTag;
};

// The ids say who, the flags which pool of players he comes from; with none set it is none of the
// three named.
struct PlayerDetailsArgs {
    QString TeamId, PlayerId;
    bool IsFreeAgents = false;
    bool IsMinorTeam = false;
    bool IsHof = false;
};

struct RankingsArgs {
    bool IsBatters = true;
    // -1 is no index, so it can't be mistaken for the first entry, which is 0.
    int IndexToNavigateTo = -1;
};

struct ScenarioPickResult {
    QString ScenarioId;
};

struct ScoutArgs {
    int ScoutIndex = 0;
};

struct SettingsArgs {
    bool IsAboutServer = false;
};

struct SouvenirCreateArgs {
    int Section = 0; // StadiumSouvenir::SouvenirSection
};

struct SouvenirDetailsArgs {
    QString SouvenirId;
};

struct StadiumShopsArgs {
    bool IsDecorationsMode = false;
};

struct StrategiesDashboardArgs {
    QString TeamId;
};

struct TradeOfferArgs {
    ::TradeOffer TradeOffer;
};

struct UniversityArgs {
    int UniversityId = 0;
};

struct AvatarEditorArgs {
    QString PlayerId;
    bool IsFemale = false;
};
