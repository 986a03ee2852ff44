/*
 * Tells the single player's career what is particular to baseball: positions, a beginner, the
 * figures of a match, unlock conditions and ratings. GeneratePlayer writes the school figures into
 * the career, and GetCareer and IsConditionMet take them off again, so that only what he did in
 * the league counts. FindGame turns a boxscore into a MyPlayerGame, whose figures IsConditionMet
 * then reads by index. Nearly everything splits by pitcher or batter, as the two keep different
 * figures.
 */
#include "MyPlayerBaseballEngine.h"
#include "BaseballBatter.h"
#include "BaseballGameConsts.h"
#include "BaseballGameScore.h"
#include "BaseballPitcher.h"
#include "BaseballTables.h"
#include "TableTexts.h"

using TableTexts::Whole;

namespace {

// Indexes into MyPlayerGame::Figures, so they must keep the order in which FindGame lists the
// values. Both enums are unscoped: in IsConditionMet, names that UnlockCondition has as well need
// a leading :: to mean these.
enum BattersFigure { AtBats, Hits, Homeruns, Steals, BattersWalks };
enum PitchersFigure { Innings, HitsAllowed, Runs, PitchersWalks, Strikeouts };
// Pitchers are numbered after the batters' positions, so one int covers both kinds and IsPitcher
// needs a single comparison.
constexpr int STARTER = BaseballBatter::POSITIONS_COUNT, RELIEVER = STARTER + 1;

// What school has left in everybody's book. It says how a beginner plays, and isn't part of his career.
constexpr BatterFigures SCHOOL_BATTING{.AtBat = 225, .Hits = 52, .DoubleHits = 8, .TripleHits = 1, .Homeruns = 4, .Runs = 20, .Rbi = 22, .Walks = 14, .Strikeouts = 36,
                                       .StealsAttempts = 15, .Steals = 8};
// 330 outs are 110 innings, and 60 runs in them are about 4.9 in nine. Wins are left out, which is
// why career wins need nothing taken off.
constexpr PitcherFigures SCHOOL_PITCHING{.Outs = 330, .Hits = 120, .Runs = 60, .Homeruns = 12, .Walks = 40, .Strikeouts = 70};

// Both casts throw std::bad_cast for the other kind of player, so ask IsPitcher first.
const BaseballBatter& Batter(const SportsPlayer& player) { return dynamic_cast<const BaseballBatter&>(player); }
const BaseballPitcher& Pitcher(const SportsPlayer& player) { return dynamic_cast<const BaseballPitcher&>(player); }

// As they are written: 6.2 are six innings and two outs.
double WrittenInnings(int outs) { return outs / 3 + outs % 3 / 10.0; }

}

// What a user may choose: a starter first, then the batters' positions before DesignatedHitter.
// Designated hitters and relievers aren't offered, though GetPosition can return them.
std::vector<int> MyPlayerBaseballEngine::GetPositions() const {
    std::vector<int> positions{STARTER};
    for (int position = 0; position < BaseballBatter::DesignatedHitter; ++position) positions.push_back(position);
    return positions;
}

int MyPlayerBaseballEngine::GetPosition(const SportsPlayer& player) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    return !pitcher ? Batter(player).preferedPosition : pitcher->IsStarter ? STARTER : RELIEVER;
}

const char* MyPlayerBaseballEngine::GetPositionIcon(int position) const {
    // Indexed without a check by 0 to 10: nine positions of batters, then starter and reliever.
    // Another position needs an icon at its own index.
    constexpr const char* ICONS[] = {"bat", "sync", "whatshot", "gps_fixed", "explore", "directions_run", "shield", "glove", "bat", "sports_baseball", "sports_baseball"};
    return ICONS[position];
}

bool MyPlayerBaseballEngine::IsPitcher(int position) const { return position >= STARTER; }

// The school figures replace whatever career the generator has given the rookie. They have to be
// the same constants that are subtracted later, or a new player would begin with a career that
// isn't zero.
std::shared_ptr<SportsPlayer> MyPlayerBaseballEngine::GeneratePlayer(int position) const {
    std::shared_ptr<BaseballPlayer> player;
    if (IsPitcher(position)) {
        const auto pitcher = BaseballPitcher::GeneratePitcher({}, SportsPlayer::PLAYER_LEVEL_ROOKIE, position == STARTER);
        pitcher->CareerFigures = SCHOOL_PITCHING;
        player = pitcher;
    } else {
        const auto batter = BaseballBatter::GenerateBatter({}, BaseballBatter::PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE);
        batter->preferedPosition = BaseballBatter::PositionType(position);
        batter->CareerFigures = SCHOOL_BATTING;
        player = batter;
    }
    player->InitialGames = 0;
    player->Potential = 0;
    return player;
}

// A pitcher has prepared for his match while the rest of the rotation had theirs.
std::optional<MyPlayerGame> MyPlayerBaseballEngine::FindGame(const GameScore& game, const SportsPlayer& player) const {
    // Looks through the home side, then the visitors, and returns the first line with the player's
    // id. Without one the result is empty, which means that he didn't play.
    for (const bool isHome : {true, false}) {
        const BaseballBoxscore boxscore(dynamic_cast<const BaseballGameScore&>(game).GetHitResults(isHome));
        if (const auto line = boxscore.Batters.find(player.Id); line != boxscore.Batters.end()) {
            const BatterGameStats& stats = line->second;
            // In the order of BattersFigure.
            return MyPlayerGame{stats.GetGameScore(), {double(stats.AtBat), double(stats.Hits), double(stats.Homeruns), double(stats.Steals), double(stats.Walks)}};
        }
        if (const auto line = boxscore.Pitchers.find(player.Id); line != boxscore.Pitchers.end()) {
            const PitcherGameStats& stats = line->second;
            // In the order of PitchersFigure. The multiplier applies to the score alone, and to
            // relievers as well as starters; the figures stay as they were.
            return MyPlayerGame{stats.GetGameScore() * BaseballGameConsts::IDEAL_STARTERS_COUNT,
                                {WrittenInnings(stats.Outs), double(stats.Hits), double(stats.AllRuns()), double(stats.Walks), double(stats.Strikeouts)}};
        }
    }
    return {};
}

// Five texts for either kind, in a fixed order. A pitcher with 12 wins and 5 losses starts with
// "12–5".
QStringList MyPlayerBaseballEngine::GetSeasonFigures(const SportsPlayer& player) const {
    if (IsPitcher(player)) {
        const PitcherFigures& season = Pitcher(player).SeasonFigures;
        return {QString("%1–%2").arg(season.Wins).arg(season.Loses), NumberExtensions::ToFixed(season.Era(), 2), BaseballTables::Innings(season),
                Whole(season.Strikeouts), NumberExtensions::ToFixed(season.Whip(), 2)};
    }
    const BatterFigures& season = Batter(player).SeasonFigures;
    return {BaseballTables::Rate(season.Average()), Whole(season.Homeruns), Whole(season.Rbi), Whole(season.Steals),
            BaseballTables::Rate(season.Ops())};
}

// Points and Assists are general fields that hold something else here: wins and strikeouts for a
// pitcher, hits and home runs for a batter. If all his figures show 100 strikeouts, 70 are from
// school and Assists is 30.
MyPlayerCareer MyPlayerBaseballEngine::GetCareer(const SportsPlayer& player) const {
    MyPlayerCareer career{CountTitles(player, BaseballPlayer::TITLE_MVP), CountTitles(player, BaseballPlayer::TITLE_ALL_STAR)};
    if (IsPitcher(player)) {
        const PitcherFigures all = Pitcher(player).AllFigures();
        career.Points = all.Wins, career.Assists = all.Strikeouts - SCHOOL_PITCHING.Strikeouts;
    } else {
        const BatterFigures all = Batter(player).AllFigures();
        career.Points = all.Hits - SCHOOL_BATTING.Hits, career.Assists = all.Homeruns - SCHOOL_BATTING.Homeruns;
    }
    return career;
}

// Adds baseball's titles to the score that all sports share. For a batter, two home run titles and
// one power contest add 2 * 25 + 10 = 60; a rookie of the year title adds 250 to either kind.
int MyPlayerBaseballEngine::GetCareerScore(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return CountTitles(player, title); };
    const int ofHisKind = IsPitcher(player)
                              ? 30 * titles(BaseballPlayer::TITLE_ERA_TITLE) + 20 * titles(BaseballPlayer::TITLE_K_TITLE) + 10 * titles(BaseballPlayer::TITLE_PITCHING_CONTEST)
                              : 25 * titles(BaseballPlayer::TITLE_HR_TITLE) + 10 * titles(BaseballPlayer::TITLE_POWER_CONTEST);
    return IMyPlayerSportsEngine::GetCareerScore(player) + ofHisKind + 250 * titles(BaseballPlayer::TITLE_ROOKIE_YEAR) +
           10 * titles(BaseballPlayer::TITLE_PLAYER_MONTH) + 100 * player.CupTitles;
}

int MyPlayerBaseballEngine::GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const {
    // A bad match can have a negative score; it then earns nothing and takes no points away.
    return std::max(0, game.Score * metadata.GameScoreMultiplierForBonus);
}

// Without a match nobody looks at figures: only titles count then.
bool MyPlayerBaseballEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const {
    using enum UnlockCondition;
    const bool isPitcher = IsPitcher(player);
    const auto hasTitles = [&](int title) { return CountTitles(player, title) >= value; };
    // Conditions that rest on titles are answered here, with or without a match. The others leave
    // the switch and go on to the figures.
    switch (condition) {
    case LegendsContest: return hasTitles(BaseballPlayer::TITLE_ALL_STAR);
    case Mvp: return hasTitles(BaseballPlayer::TITLE_MVP);
    case PlayerOfWeek: return hasTitles(BaseballPlayer::TITLE_PLAYER_WEEK);
    case PlayerOfMonth: return hasTitles(BaseballPlayer::TITLE_PLAYER_MONTH);
    case PlayerOfYear: return hasTitles(BaseballPlayer::TITLE_POSITION_YEAR);
    case BestDefender: return hasTitles(BaseballPlayer::TITLE_DEFENDER_YEAR);
    case ScoringTitle: return hasTitles(isPitcher ? BaseballPlayer::TITLE_K_TITLE : BaseballPlayer::TITLE_HR_TITLE);
    default: break;
    }
    if (!game) return false;
    if (isPitcher) {
        // Only season is a reference, as the & belongs to the first name alone; career is a copy
        // of its own.
        const PitcherFigures &season = Pitcher(player).SeasonFigures, career = Pitcher(player).AllFigures();
        switch (condition) {
        // Innings are compared as written: 20 outs are 6.2, which meets 6 and not 7.
        case InningsInGame: return game->Figures[Innings] >= value;
        case StrikeoutsInGame: return game->Figures[Strikeouts] >= value;
        case SeasonInnings: return season.Innings() >= value;
        case SeasonStrikeouts: return season.Strikeouts >= value;
        case SeasonWins: return season.Wins >= value;
        case CareerInnings: return career.Innings() - SCHOOL_PITCHING.Innings() >= value;
        case CareerStrikeouts: return career.Strikeouts - SCHOOL_PITCHING.Strikeouts >= value;
        case CareerWins: return career.Wins >= value;
        // A batter's condition ends here for a pitcher, so the casts to a batter below are reached
        // by batters only.
        default: return false;
        }
    }
    const BatterFigures &season = Batter(player).SeasonFigures, career = Batter(player).AllFigures();
    switch (condition) {
    case UnlockCondition::Hits: return game->Figures[::Hits] >= value;
    case UnlockCondition::Homeruns: return game->Figures[::Homeruns] >= value;
    case UnlockCondition::Steals: return game->Figures[::Steals] >= value;
    case SeasonHits: return season.Hits >= value;
    case SeasonHomeRuns: return season.Homeruns >= value;
    case SeasonSteals: return season.Steals >= value;
    case CareerHits: return career.Hits - SCHOOL_BATTING.Hits >= value;
    case CareerHomeRuns: return career.Homeruns - SCHOOL_BATTING.Homeruns >= value;
    case CareerSteals: return career.Steals - SCHOOL_BATTING.Steals >= value;
    default: return false;
    }
}

int MyPlayerBaseballEngine::GetApprovalCoachScore(const SportsPlayer& player) const {
    constexpr float MANY = 10;                              // home runs in a hundred at-bats, or strikeouts in nine innings
    if (player.SeasonGames == 0) return 0;
    // Strikeouts in nine innings are measured against MANY directly. For a batter, 6 home runs in
    // 120 at-bats are 5 in a hundred, half of MANY.
    if (IsPitcher(player)) return ToPercent(float(Pitcher(player).SeasonFigures.K9()), 0, MANY);
    const BatterFigures& season = Batter(player).SeasonFigures;
    return ToPercent(float(100 * NumberExtensions::Ratio(season.Homeruns, season.AtBat)), 0, MANY);
}

int MyPlayerBaseballEngine::GetApprovalTeammatesScore(const SportsPlayer& player) const {
    constexpr double HOPELESS = 11;                         // runs in nine innings
    if (player.SeasonGames == 0) return 0;
    // An average of 4 runs gives (11 - 4) * 10 = 70. From 1 run downwards it is 100, and from 11
    // upwards it is 1, so that 0 is left for whoever hasn't played this season.
    if (IsPitcher(player)) return std::clamp(int((HOPELESS - Pitcher(player).EraForRating()) * 10), 1, 100);
    // Batters are measured between .200 and .320, so .260 lies halfway.
    return ToPercent(float(Batter(player).SeasonAverage()), 0.2f, 0.32f);
}

// A pitcher of level 3 with one all-star title and one strikeout title has 5 * (3 + 1 + 1) = 25,
// and an MVP title makes it 35. Titles won by the other kind of player don't count.
int MyPlayerBaseballEngine::GetFame(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return CountTitles(player, title); };
    const int ofHisKind = IsPitcher(player) ? titles(BaseballPlayer::TITLE_PITCHING_CONTEST) + titles(BaseballPlayer::TITLE_K_TITLE)
                                                         : titles(BaseballPlayer::TITLE_DEFENDER_YEAR) + titles(BaseballPlayer::TITLE_HR_TITLE);
    return titles(BaseballPlayer::TITLE_PLAYER_WEEK) + 2 * titles(BaseballPlayer::TITLE_PLAYER_MONTH) +
           5 * (player.PlayerLevel + titles(BaseballPlayer::TITLE_ALL_STAR) + ofHisKind) + 10 * titles(BaseballPlayer::TITLE_MVP);
}
