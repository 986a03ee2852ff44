/*
 * Answers the player career mode's questions for basketball: which positions there are, how a
 * match or season went, which unlock conditions are met, and how coach, teammates and fans see
 * him. FindGame turns a box score line into a MyPlayerGame, which GetGamePoints and IsConditionMet
 * then work from. The engine shown here keeps no state; the results come from the player, his
 * titles and the match passed in.
 */
#include "MyPlayerBasketEngine.h"
#include "BasketballGameScore.h"
#include "BasketballPlayer.h"
#include "NumberExtensions.h"

namespace {

// These are the indexes into MyPlayerGame's Figures. FindGame must fill them in this order, or a
// condition on steals would be checked against another figure.
enum Figure { Points, Rebounds, Assists, Steals, Blocks };

// Throws std::bad_cast for a player of another sport.
const BasketballPlayer& Basketballer(const SportsPlayer& player) { return dynamic_cast<const BasketballPlayer&>(player); }

}

std::vector<int> MyPlayerBasketEngine::GetPositions() const {
    return {BasketballPlayer::PointGuard, BasketballPlayer::ShootingGuard, BasketballPlayer::SmallForward, BasketballPlayer::PowerForward,
            BasketballPlayer::Center};
}

int MyPlayerBasketEngine::GetPosition(const SportsPlayer& player) const { return Basketballer(player).Position; }

const char* MyPlayerBasketEngine::GetPositionIcon(int position) const {
    constexpr const char* ICONS[] = {"sync", "gps_fixed", "flash_on", "fitness_center", "shield"};
    // Not checked for range: the position has to be one of the five, from 0 to 4, and the icons
    // must follow their order.
    return ICONS[position];
}

// A boy without a past, and with nothing in him that he won't have to learn.
std::shared_ptr<SportsPlayer> MyPlayerBasketEngine::GeneratePlayer(int position) const {
    const auto player = BasketballPlayer::GeneratePlayer({}, BasketballPlayer::PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE);
    // GeneratePlayer may have given him a past and potential, so these are cleared afterwards.
    player->CareerFigures = {};
    player->InitialGames = 0;
    player->Potential = 0;
    return player;
}

std::optional<MyPlayerGame> MyPlayerBasketEngine::FindGame(const GameScore& game, const SportsPlayer& player) const {
    for (const bool isHome : {true, false}) {
        const auto& lines = dynamic_cast<const BasketballGameScore&>(game).GetTeamStats(isHome);
        const auto line = std::ranges::find(lines, player.Id, &BasketGameStats::PlayerId);
        // Someone listed who did not play counts as absent, and the search goes on with the away
        // team. If neither has him, the result is empty.
        if (line == lines.end() || !line->HasPlayed()) continue;
        // The score adds points, rebounds and assists: 20, 8 and 5 make 33. Steals and blocks are
        // kept as figures but don't raise it.
        return MyPlayerGame{line->Points() + line->Rebounds() + line->Assists,
                            {double(line->Points()), double(line->Rebounds()), double(line->Assists), double(line->Steals), double(line->Blocks)}};
    }
    return {};
}

QStringList MyPlayerBasketEngine::GetSeasonFigures(const SportsPlayer& player) const {
    const BasketballPlayer& basketballer = Basketballer(player);
    QStringList figures;
    for (const double figure : {basketballer.GetSeasonPtsPerGame(), basketballer.GetSeasonReboundsPerGame(), basketballer.GetSeasonAssistsPerGame(),
                                basketballer.GetSeasonStealsPerGame(), basketballer.GetSeasonBlocksPerGame()})
        figures << NumberExtensions::ToFixed(figure, 1);
    return figures;
}

MyPlayerCareer MyPlayerBasketEngine::GetCareer(const SportsPlayer& player) const {
    const BasketballFigures all = Basketballer(player).AllFigures();
    return {CountTitles(player, BasketballPlayer::TITLE_MVP), CountTitles(player, BasketballPlayer::TITLE_ALL_STAR), all.Points(), all.Assists};
}

int MyPlayerBasketEngine::GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const {
    constexpr int FOR_PLAYING = 15;
    // With a score of 33 and a multiplier of 2 this gives 2 * (33 + 15) = 96. Even a match without
    // figures earns the 15, multiplied.
    return metadata.GameScoreMultiplierForBonus * (game.Score + FOR_PLAYING);
}

// Without a match nobody looks at figures: only titles count then.
bool MyPlayerBasketEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const {
    using enum UnlockCondition;
    const BasketballPlayer& basketballer = Basketballer(player);
    const auto hasTitles = [&](int title) { return CountTitles(player, title) >= value; };
    // The match is just a gate here: the totals compared are those of the season or career, not of
    // the game.
    const auto reaches = [&](int figure) { return game && figure >= value; };
    // The null check has to come first, as the figures are read through the pointer.
    const auto inGame = [&](Figure figure) { return game && game->Figures[figure] >= value; };
    switch (condition) {
    case LegendsContest: return hasTitles(BasketballPlayer::TITLE_ALL_STAR);
    case Mvp: return hasTitles(BasketballPlayer::TITLE_MVP);
    case PlayerOfWeek: return hasTitles(BasketballPlayer::TITLE_PLAYER_WEEK);
    case PlayerOfMonth: return hasTitles(BasketballPlayer::TITLE_PLAYER_MONTH);
    case PlayerOfYear: return hasTitles(BasketballPlayer::TITLE_POSITION_YEAR);
    case BestDefender: return hasTitles(BasketballPlayer::TITLE_DEFENDER_YEAR);
    case ScoringTitle: return hasTitles(BasketballPlayer::TITLE_SCORING_TITLE);
    case PointsScoredInGame: return inGame(Points);
    case ReboundsInGame: return inGame(Rebounds);
    case AssistsInGame: return inGame(Assists);
    case StealsInGame: return inGame(Figure::Steals);
    case BlocksInGame: return inGame(Blocks);
    case SeasonTotalPoints: return reaches(basketballer.SeasonFigures.Points());
    case SeasonTotalRebounds: return reaches(basketballer.SeasonFigures.Rebounds());
    case SeasonTotalAssists: return reaches(basketballer.SeasonFigures.Assists);
    case CareerTotalPoints: return reaches(basketballer.AllFigures().Points());
    case CareerTotalRebounds: return reaches(basketballer.AllFigures().Rebounds());
    case CareerTotalAssists: return reaches(basketballer.AllFigures().Assists);
    // Conditions that basketball doesn't know are never met.
    default: return false;
    }
}

int MyPlayerBasketEngine::GetApprovalCoachScore(const SportsPlayer& player) const {
    constexpr int PERFECT = 25;                             // points a match
    // Before his first match there is no average to judge, so he gets 0. After that, 25 points a
    // match mark the top of the scale.
    return player.SeasonGames == 0 ? 0 : ToPercent(float(Basketballer(player).GetSeasonPtsPerGame()), 0, PERFECT);
}

int MyPlayerBasketEngine::GetFame(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return CountTitles(player, title); };
    // Two weekly titles, one monthly, a player level of 1, one all-star title and one MVP make 2 +
    // 2 + 5 * 2 + 10 = 24. The level counts as a number, so renumbering the levels would change
    // everybody's fame.
    return titles(BasketballPlayer::TITLE_PLAYER_WEEK) + 2 * titles(BasketballPlayer::TITLE_PLAYER_MONTH) +
           5 * (player.PlayerLevel + titles(BasketballPlayer::TITLE_ALL_STAR) + titles(BasketballPlayer::TITLE_DEFENDER_YEAR) +
                titles(BasketballPlayer::TITLE_SCORING_TITLE)) +
           10 * titles(BasketballPlayer::TITLE_MVP);
}

// Passes count as much as rebounds.
int MyPlayerBasketEngine::GetApprovalTeammatesScore(const SportsPlayer& player) const {
    if (player.SeasonGames == 0) return 0;
    const BasketballPlayer& basketballer = Basketballer(player);
    // Each half runs from 1 to 50: 6 assists and 15 rebounds a match bring 50 each, 100 together.
    // A man with neither still gets 1 + 1 = 2, while one without a match gets 0 above.
    const auto half = [](double figure, float perfect) { return int(NumberExtensions::Remap(float(figure), 0, perfect, 1, 50)); };
    return std::clamp(half(basketballer.GetSeasonAssistsPerGame(), 6) + half(basketballer.GetSeasonReboundsPerGame(), 15), 1, 100);
}
