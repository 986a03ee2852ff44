/*
 * Supplies the football rules for the mode in which the user guides a single player. FindGame
 * condenses his line in a boxscore into a MyPlayerGame, which GetGamePoints turns into points and
 * IsConditionMet checks against unlock conditions. The other methods read his season figures,
 * titles and the stored season books to work out career totals, approval and fame. Nothing here
 * keeps state of its own.
 */
#include "MyPlayerFootballEngine.h"
#include "DataContainer.h"
#include "FootballGameScore.h"
#include "FootballHistory.h"
#include "PlayerProfile.h"
#include "TableTexts.h"

using TableTexts::Whole;

namespace {

// Indexes the figures of a MyPlayerGame, so the order must match the list that FindGame fills.
enum Figure { Completed, Attempts, Yards, Touchdowns, RushingYards };

// Throws std::bad_cast for a player of another sport instead of returning something unusable.
const FootballPlayer& Footballer(const SportsPlayer& player) { return dynamic_cast<const FootballPlayer&>(player); }

}

std::vector<int> MyPlayerFootballEngine::GetPositions() const { return {FootballPlayer::Quarterback}; }
int MyPlayerFootballEngine::GetPosition(const SportsPlayer& player) const { return Footballer(player).playerPosition; }

std::shared_ptr<SportsPlayer> MyPlayerFootballEngine::GeneratePlayer(int position) const {
    // The empty first argument stands where FootballTeam passes a last name, so the caller has to
    // name him.
    const auto player = FootballPlayer::GeneratePlayer({}, FootballPlayer::PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE);
    player->InitialGames = 0;
    player->Potential = 0;
    return player;
}

std::optional<MyPlayerGame> MyPlayerFootballEngine::FindGame(const GameScore& game, const SportsPlayer& player) const {
    // Tries the home side first, then the away side. A line without HasPlayed is passed over, so a
    // man who was listed but didn't play gives an empty result, just like one who isn't found.
    for (const bool isHome : {true, false}) {
        const auto& lines = dynamic_cast<const FootballGameScore&>(game).GetTeamStats(isHome);
        const auto line = std::ranges::find(lines, player.Id, &FootballGameStats::PlayerId);
        if (line == lines.end() || !line->HasPlayed) continue;
        // Touchdowns add those passed and those run in: 2 and 1 give 3. The season figures below
        // count the passed ones only.
        return MyPlayerGame{line->GetPassingScore(),
                            {double(line->PassingMade), double(line->PassingAttempts), double(line->TotalYards()),
                             double(line->PassingTouchdowns + line->RushedTouchdowns), double(line->RushingYards)}};
    }
    return {};
}

QStringList MyPlayerFootballEngine::GetSeasonFigures(const SportsPlayer& player) const {
    const FootballFigures& season = Footballer(player).SeasonFigures;
    // Completions and attempts share one text, such as "18/27", so five texts carry six numbers.
    return {QString("%1/%2").arg(season.PassingMade).arg(season.PassingAttempts), Whole(season.PassingYards),
            Whole(season.PassingTouchdowns), Whole(season.PassingInterceptions), Whole(season.RushingYards)};
}

MyPlayerCareer MyPlayerFootballEngine::GetCareer(const SportsPlayer& player) const {
    auto& container = DataContainer::Instance();
    // A copy, so adding the past seasons leaves the player's own season figures alone.
    FootballFigures career = Footballer(player).SeasonFigures;
    for (int year = 0; year < container.GetPlayer()->SeasonsCount; ++year) {
        const auto book = container.GetSeasonStatsHistory(year);
        // A season without a book, or a book without this player, adds nothing.
        if (const auto* line = book ? book->Find(player.Id) : nullptr) career += dynamic_cast<const FootballPlayerHistory*>(line)->Figures;
    }
    return {CountTitles(player, FootballPlayer::TITLE_PLAYER_MVP), CountTitles(player, FootballPlayer::TITLE_PLAYER_ALL_STAR),
            career.PassingTouchdowns, career.PassingMade};
}

int MyPlayerFootballEngine::GetCareerScore(const SportsPlayer& player) const {
    // Each match played adds one point to the score common to all sports.
    return IMyPlayerSportsEngine::GetCareerScore(player) + int(player.PlayedGames());
}

int MyPlayerFootballEngine::GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const {
    // A negative score earns nothing rather than costing points: with a multiplier of 2, a score
    // of 12 gives 24 and one of -3 gives 0.
    return std::max(0, game.Score * metadata.GameScoreMultiplierForBonus);
}

// In a match he has to do more than that.
bool MyPlayerFootballEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const {
    using enum UnlockCondition;
    const FootballFigures& season = Footballer(player).SeasonFigures;
    // Titles are met on reaching the value, while match figures must exceed it: with a value of 3,
    // three titles are enough but three touchdowns are not.
    const auto hasTitles = [&](int title) { return CountTitles(player, title) >= value; };
    // Without a game the match conditions are simply not met; the null check has to come before
    // the figure is read.
    const auto inGame = [&](Figure figure) { return game && game->Figures[figure] > value; };
    switch (condition) {
    case LegendsContest: return hasTitles(FootballPlayer::TITLE_PLAYER_ALL_STAR);
    case Mvp: return hasTitles(FootballPlayer::TITLE_PLAYER_MVP);
    case PlayerOfWeek: return hasTitles(FootballPlayer::TITLE_PLAYER_WEEK);
    case PlayerOfMonth: return hasTitles(FootballPlayer::TITLE_PLAYER_MONTH);
    case CareerTotalPoints: return season.PassingTouchdowns >= value;
    case CareerTotalAssists: return season.PassingMade >= value;
    case PointsScoredInGame: return inGame(Touchdowns);
    case AssistsInGame: return inGame(Completed);
    case RushYardsGame: return inGame(RushingYards);
    // Conditions with no case above can never be met by a footballer.
    default: return false;
    }
}

int MyPlayerFootballEngine::GetApprovalCoachScore(const SportsPlayer& player) const {
    // Before his first match of the season there is no percentage to judge, so approval is 0.
    return player.SeasonGames == 0 ? 0 : ToPercent(float(Footballer(player).SeasonFigures.PassingPercentage()), 0.45f, 0.68f);
}

int MyPlayerFootballEngine::GetApprovalTeammatesScore(const SportsPlayer& player) const {
    constexpr int PERFECT = 4;                              // touchdown passes a match
    // The check for zero matches also guards the division.
    return player.SeasonGames == 0 ? 0 : ToPercent(float(Footballer(player).SeasonFigures.PassingTouchdowns / player.SeasonGames), 0, PERFECT);
}

int MyPlayerFootballEngine::GetFame(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return CountTitles(player, title); };
    // Three weekly titles, one monthly, level 2, one all-star title and one MVP candidacy make 3 +
    // 2 + 5 * (2 + 1 + 1) = 25; an MVP title adds 10 more.
    return titles(FootballPlayer::TITLE_PLAYER_WEEK) + 2 * titles(FootballPlayer::TITLE_PLAYER_MONTH) +
           5 * (player.PlayerLevel + titles(FootballPlayer::TITLE_PLAYER_ALL_STAR) + titles(FootballPlayer::TITLE_PLAYER_MVP_CANDIDATE)) +
           10 * titles(FootballPlayer::TITLE_PLAYER_MVP);
}
