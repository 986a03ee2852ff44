#include "MyPlayerSoccerEngine.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "NumberExtensions.h"
#include "SoccerGameStats.h"
#include "SoccerSeason.h"
#include "SoccerTrader.h"

namespace {

enum Figure { Goals, Shots, ShotsOnTarget, Assists, Interceptions };

const SoccerPlayer& Footballer(const SportsPlayer& player) { return dynamic_cast<const SoccerPlayer&>(player); }
int Titles(const SportsPlayer& player, int title) { return int(std::ranges::count(player.ListTitles, title)); }
int ToPercent(float value, float from, float to) { return std::clamp(int(NumberExtensions::Remap(value, from, to, 1, 100)), 1, 100); }

// What his line is there for, weighed by how often a good player does it: one of them in each match is perfect.
int GetContribution(const SoccerPlayer& player) {
    if (player.Position == SoccerPlayer::Attack) return player.SeasonGoals;
    if (player.Position == SoccerPlayer::Middle) return 3 * (player.SeasonGoals + player.SeasonAssists);
    return player.SeasonInterceptions / 3;
}

}

MyPlayerGame MyPlayerSoccerEngine::ToGame(const SoccerGameStats& stats) {
    return {stats.GetGameScore(),
            {double(stats.Goals), double(stats.Shots), double(stats.ShotsOnTarget), double(stats.Assists), double(stats.Interceptions)}};
}

std::vector<int> MyPlayerSoccerEngine::GetPositions() const { return {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack}; }
int MyPlayerSoccerEngine::GetPosition(const SportsPlayer& player) const { return Footballer(player).Position; }
int MyPlayerSoccerEngine::GetRivalPosition(const SportsPlayer&) const { return SoccerPlayer::Attack; }

std::shared_ptr<SportsPlayer> MyPlayerSoccerEngine::GeneratePlayer(int position) const {
    return SoccerPlayer::GeneratePlayer({}, SoccerPlayer::PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE, 0, nullptr);
}

int MyPlayerSoccerEngine::GetGamePoints(const MyPlayerGame& game, const MyPlayerMetadata& metadata) const {
    constexpr int FOR_PLAYING = 20;
    return std::max(0, metadata.GameScoreMultiplierForBonus * (2 * game.Score + FOR_PLAYING));
}

int MyPlayerSoccerEngine::GetCareerScore(const SportsPlayer& player) const {
    return 200 * Titles(player, SoccerPlayer::TITLE_MVP) + 100 * Titles(player, SoccerPlayer::TITLE_ALL_STAR);
}

// Without a match nobody looks at figures: only titles count then.
bool MyPlayerSoccerEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) const {
    using enum UnlockCondition;
    const SoccerPlayer& footballer = Footballer(player);
    const auto hasTitles = [&](int title) { return Titles(player, title) >= value; };
    const auto reaches = [&](double figure) { return game && figure >= value; };
    const auto inGame = [&](Figure figure) { return reaches(game ? game->Figures[figure] : 0); };
    switch (condition) {
    case LegendsContest: return hasTitles(SoccerPlayer::TITLE_ALL_STAR);
    case Mvp: return hasTitles(SoccerPlayer::TITLE_MVP);
    case PlayerOfWeek: return hasTitles(SoccerPlayer::TITLE_PLAYER_WEEK);
    case PlayerOfMonth: return hasTitles(SoccerPlayer::TITLE_PLAYER_MONTH);
    case PlayerOfYear: return hasTitles(SoccerPlayer::TITLE_POSITION_YEAR);
    case BestDefender: return hasTitles(SoccerPlayer::TITLE_BEST_DEFENDER);
    case ScoringTitle: return hasTitles(SoccerPlayer::TITLE_SCORING_TITLE);
    case PointsScoredInGame: return inGame(Goals);
    case AssistsInGame: return inGame(Assists);
    case StealsInGame:
    case Steals: return inGame(Interceptions);
    case SeasonTotalPoints: return reaches(footballer.SeasonGoals);
    case SeasonTotalAssists: return reaches(footballer.SeasonAssists);
    case SeasonSteals: return reaches(footballer.SeasonInterceptions);
    case CareerTotalPoints: return reaches(footballer.Goals());
    case CareerTotalAssists: return reaches(footballer.Assists());
    default: return false;
    }
}

int MyPlayerSoccerEngine::GetApprovalCoachScore(const SportsPlayer& player) const {
    return player.SeasonGames == 0 ? 0 : ToPercent(float(10 * GetContribution(Footballer(player)) / player.SeasonGames), 0, 10);
}

int MyPlayerSoccerEngine::GetApprovalFansScore(const SportsPlayer& player, int itemBonus) const {
    constexpr int STAR = 30;
    const auto titles = [&](int title) { return Titles(player, title); };
    int score = titles(SoccerPlayer::TITLE_PLAYER_WEEK) + 2 * titles(SoccerPlayer::TITLE_PLAYER_MONTH) +
                5 * (player.PlayerLevel + titles(SoccerPlayer::TITLE_ALL_STAR) + titles(SoccerPlayer::TITLE_POSITION_YEAR)) +
                10 * (titles(SoccerPlayer::TITLE_ROOKIE_YEAR) + titles(SoccerPlayer::TITLE_MVP));
    if (player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR) score = std::max(score, STAR);
    return std::clamp(score + itemBonus, 1, 100);
}

int MyPlayerSoccerEngine::GetApprovalTeammatesScore(const SportsPlayer& player) const {
    return player.SeasonGames == 0 ? 0 : ToPercent(float(Footballer(player).GetAverageGameRating()), 2, 10);
}

// The strongest club first. Clubs only swap like for like, so a star finds nobody.
std::shared_ptr<SportsTeam> MyPlayerSoccerEngine::Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const {
    constexpr int MAX_DIFFERENCE = 5;
    auto& club = dynamic_cast<SoccerTeam&>(team);
    const auto footballer = std::dynamic_pointer_cast<SoccerPlayer>(player);
    auto clubs = dynamic_cast<SoccerSeason&>(season).ListTeams;
    std::erase_if(clubs, [&](auto& other) { return other->Id == club.Id; });
    std::ranges::stable_sort(clubs, std::greater(), [](auto& other) { return other->Elo; });
    for (auto& other : clubs)
        for (auto& candidate : other->GetListPlayersAtPosition(footballer->Position)) {
            if (std::abs(candidate->GetPlayerRating() - footballer->GetPlayerRating()) > MAX_DIFFERENCE) continue;
            SoccerTrader::SoccerPlayerList sent{footballer}, received{candidate};
            if (!SoccerTrader::IsTradeAcceptableWithMoneyAndRoster(club, *other, received, sent, 0, 0)) continue;
            DataContainer::Instance().GetPersonaEngine().AddSoccerTradeMessage(club, *other, *footballer, 0);
            SoccerTrader::ValidateTrade(club, *other, sent, received, 0, 0);
            return other;
        }
    return nullptr;
}
