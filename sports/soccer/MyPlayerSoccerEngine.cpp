/*
 * Gives the career mode its soccer rules: what a player did in a match, what it earns him, which
 * conditions he meets and how others see him. FindGame turns a match into a score and a row of
 * figures, which GetGamePoints and IsConditionMet then read. Season and career values come
 * straight from the player. Trade looks for a club willing to swap him for a man of similar
 * strength.
 */
#include "MyPlayerSoccerEngine.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "SoccerTrader.h"
#include "TableTexts.h"

using TableTexts::Whole;

namespace {

// Indexes the figures of MyPlayerGame, so the order must match the list built in FindGame.
enum Figure { Goals, Shots, ShotsOnTarget, Assists, Interceptions };

// The cast is to a reference, so a player of another sport raises std::bad_cast instead of giving
// null.
const SoccerPlayer& Footballer(const SportsPlayer& player) { return dynamic_cast<const SoccerPlayer&>(player); }

// What his line is there for, weighed by how often a good player does it: one of them in each match is perfect.
int GetContribution(const SoccerPlayer& player) {
    // On this scale 12 goals of a striker count 12, 2 goals and 3 assists of a midfielder 15, and
    // 40 interceptions of a defender 13.
    if (player.Position == SoccerPlayer::Attack) return player.SeasonGoals;
    if (player.Position == SoccerPlayer::Middle) return 3 * (player.SeasonGoals + player.SeasonAssists);
    return player.SeasonInterceptions / 3;
}

}

std::vector<int> MyPlayerSoccerEngine::GetPositions() const { return {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack}; }
int MyPlayerSoccerEngine::GetPosition(const SportsPlayer& player) const { return Footballer(player).Position; }
const char* MyPlayerSoccerEngine::GetPositionIcon(int position) const {
    // Indexed directly by position, so the order follows the position numbers and the argument
    // must lie between 0 and 3.
    constexpr const char* ICONS[] = {"pan_tool", "shield", "sync", "sports_soccer"};
    return ICONS[position];
}
int MyPlayerSoccerEngine::GetRivalPosition(const SportsPlayer&) const { return SoccerPlayer::Attack; }

std::shared_ptr<SportsPlayer> MyPlayerSoccerEngine::GeneratePlayer(int position) const {
    return SoccerPlayer::GeneratePlayer({}, SoccerPlayer::PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE, 0, nullptr);
}

std::optional<MyPlayerGame> MyPlayerSoccerEngine::FindGame(const GameScore& game, const SportsPlayer& player) const {
    const auto& match = dynamic_cast<const SoccerGameScore&>(game);
    // The player's club isn't needed: both sides are searched for his id, home first.
    for (auto* side : {&match.GetTeamStats(game.homeTeamId), &match.GetTeamStats(game.visitorTeamId)})
        if (const auto line = side->find(player.Id); line != side->end()) {
            const SoccerGameStats& stats = line->second;
            return MyPlayerGame{stats.GetGameScore(), {double(stats.Goals), double(stats.Shots), double(stats.ShotsOnTarget), double(stats.Assists),
                                                       double(stats.Interceptions)}};
        }
    // He is in neither side's statistics, so there is nothing to report for this match.
    return {};
}

QStringList MyPlayerSoccerEngine::GetSeasonFigures(const SportsPlayer& player) const {
    const SoccerPlayer& footballer = Footballer(player);
    return {Whole(footballer.SeasonGoals), Whole(footballer.SeasonAssists),
            TableTexts::Percent(footballer.GetSeasonShootingPercentage()),
            Whole(footballer.SeasonInterceptions), NumberExtensions::ToFixed(footballer.SeasonXg, 1)};
}

MyPlayerCareer MyPlayerSoccerEngine::GetCareer(const SportsPlayer& player) const {
    const SoccerPlayer& footballer = Footballer(player);
    return {CountTitles(player, SoccerPlayer::TITLE_MVP), CountTitles(player, SoccerPlayer::TITLE_ALL_STAR), footballer.Goals(), footballer.Assists()};
}

int MyPlayerSoccerEngine::GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const {
    constexpr int FOR_PLAYING = 20;
    // A score of 8 with a multiplier of 2 gives 2 * (16 + 20) = 72. A score of -15 would give a
    // negative sum and ends at 0.
    return std::max(0, metadata.GameScoreMultiplierForBonus * (2 * game.Score + FOR_PLAYING));
}

// Without a match nobody looks at figures: only titles count then.
bool MyPlayerSoccerEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const {
    using enum UnlockCondition;
    constexpr int BALLS_PER_GOAL = 3;
    const SoccerPlayer& footballer = Footballer(player);
    const auto hasTitles = [&](int title) { return CountTitles(player, title) >= value; };
    // Season and career totals pass through here too, so without a match they count as not
    // reached.
    const auto reaches = [&](double figure) { return game && figure >= value; };
    // The figure is looked up only if there is a match; the 0 merely stands in for it, as reaches
    // refuses a null match anyway.
    const auto inGame = [&](Figure figure) { return reaches(game ? game->Figures[figure] : 0); };
    switch (condition) {
    case LegendsContest: return hasTitles(SoccerPlayer::TITLE_ALL_STAR);
    case Mvp: return hasTitles(SoccerPlayer::TITLE_MVP);
    case PlayerOfWeek: return hasTitles(SoccerPlayer::TITLE_PLAYER_WEEK);
    case PlayerOfMonth: return hasTitles(SoccerPlayer::TITLE_PLAYER_MONTH);
    case PlayerOfYear: return hasTitles(SoccerPlayer::TITLE_POSITION_YEAR);
    case BestDefender: return hasTitles(SoccerPlayer::TITLE_BEST_DEFENDER);
    case ScoringTitle: return hasTitles(SoccerPlayer::TITLE_SCORING_TITLE);
    case PointsScoredInGame:            // a defender hardly gets to shoot: three balls won are a goal
        // With a value of 2, a defender gets there with two goals or with six interceptions.
        return inGame(Goals) || (game && footballer.Position == SoccerPlayer::Defense && game->Figures[Interceptions] >= BALLS_PER_GOAL * value);
    case AssistsInGame: return inGame(Assists);
    case StealsInGame:
    case Steals: return inGame(Interceptions);
    case SeasonTotalPoints: return reaches(footballer.SeasonGoals);
    case SeasonTotalAssists: return reaches(footballer.SeasonAssists);
    case SeasonSteals: return reaches(footballer.SeasonInterceptions);
    case CareerTotalPoints: return reaches(footballer.Goals());
    case CareerTotalAssists: return reaches(footballer.Assists());
    // Conditions without a meaning in soccer are never met.
    default: return false;
    }
}

int MyPlayerSoccerEngine::GetApprovalCoachScore(const SportsPlayer& player) const {
    // A striker with 12 goals in 20 games gets 120 / 20 = 6 on a range from 0 to 10. Before the
    // first game the answer is 0, which also avoids dividing by zero.
    return player.SeasonGames == 0 ? 0 : ToPercent(float(10 * GetContribution(Footballer(player)) / player.SeasonGames), 0, 10);
}

int MyPlayerSoccerEngine::GetFame(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return CountTitles(player, title); };
    // Rarer honours weigh more: level 3, two weekly titles and one MVP make 2 + 15 + 10 = 27.
    return titles(SoccerPlayer::TITLE_PLAYER_WEEK) + 2 * titles(SoccerPlayer::TITLE_PLAYER_MONTH) +
           5 * (player.PlayerLevel + titles(SoccerPlayer::TITLE_ALL_STAR) + titles(SoccerPlayer::TITLE_POSITION_YEAR)) +
           10 * (titles(SoccerPlayer::TITLE_ROOKIE_YEAR) + titles(SoccerPlayer::TITLE_MVP));
}

int MyPlayerSoccerEngine::GetApprovalTeammatesScore(const SportsPlayer& player) const {
    // The average rating is measured on a range from 2 to 10, unlike the coach's score, which
    // starts at 0.
    return player.SeasonGames == 0 ? 0 : ToPercent(float(Footballer(player).GetAverageGameRating()), 2, 10);
}

// As elsewhere, but clubs that also buy players look at their money in another way.
std::shared_ptr<SportsTeam> MyPlayerSoccerEngine::Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const {
    auto& club = dynamic_cast<SoccerTeam&>(team);
    const auto footballer = std::dynamic_pointer_cast<SoccerPlayer>(player);
    // A copy, so that removing the own club and sorting leave the season's list as it was.
    auto clubs = dynamic_cast<SoccerSeason&>(season).ListTeams;
    std::erase_if(clubs, [&](auto& other) { return other->Id == club.Id; });
    // The strongest clubs are asked first, and clubs with equal Elo keep their order in the
    // season.
    std::ranges::stable_sort(clubs, std::greater(), [](auto& other) { return other->Elo; });
    for (auto& other : clubs)
        for (auto& candidate : other->GetListPlayersAtPosition(footballer->Position)) {
            // The rating may differ in either direction, so he can be swapped for a slightly
            // better man or a slightly worse one.
            if (std::abs(candidate->GetPlayerRating() - footballer->GetPlayerRating()) > MAX_DIFFERENCE_IN_TRADE) continue;
            SoccerTrader::SoccerPlayerList sent{footballer}, received{candidate};
            if (!SoccerTrader::IsTradeAcceptableWithMoneyAndRoster(club, *other, received, sent, 0, 0)) continue;
            DataContainer::Instance().GetPersonaEngine().AddSoccerTradeMessage(club, *other, *footballer, 0);
            SoccerTrader::ValidateTrade(season.Rules(), club, *other, {footballer}, {candidate}, 0, 0);
            // The first accepted swap ends the search; later clubs aren't compared.
            return other;
        }
    // No club had a suitable man and agreed, so nothing has changed.
    return nullptr;
}
