/*
 * Holds what the sports have in common: marks for titles and fame, and the search for a trade.
 * Each sport supplies the career, the fame and the position through its virtual methods, and may
 * replace the career score and the trade.
 */
#include "IMyPlayerSportsEngine.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Trader.h"

int IMyPlayerSportsEngine::CountTitles(const SportsPlayer& player, int title) { return int(std::ranges::count(player.ListTitles, title)); }

int IMyPlayerSportsEngine::ToPercent(float value, float from, float to) {
    // Values outside the range end at 1 or 100, never beyond.
    return std::clamp(int(NumberExtensions::Remap(value, from, to, 1, 100)), 1, 100);
}

int IMyPlayerSportsEngine::GetCareerScore(const SportsPlayer& player) const {
    const MyPlayerCareer career = GetCareer(player);
    // Two MVP titles and three All-Star titles make 700.
    return 200 * career.MvpTitles + 100 * career.AllStarTitles;
}

int IMyPlayerSportsEngine::GetApprovalFansScore(const SportsPlayer& player, int itemBonus) const {
    constexpr int STAR = 30;
    int score = GetFame(player);
    // Raised before the bonus is added: a star with a fame of 10 and a bonus of 5 gets 35, not 30.
    if (player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR) score = std::max(score, STAR);
    return std::clamp(score + itemBonus, 1, 100);
}

// The strongest club first. Clubs only swap like for like, so a star finds nobody.
std::shared_ptr<SportsTeam> IMyPlayerSportsEngine::Trade(Season& season, SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const {
    auto clubs = season.GetListTeams();
    // Otherwise he could be swapped for a teammate, or for himself.
    std::erase_if(clubs, [&](auto& other) { return other->Id == team.Id; });
    std::ranges::stable_sort(clubs, std::greater(), [](auto& other) { return other->Elo; });
    for (auto& other : clubs)
        for (auto& candidate : other->GetListAllPlayers()) {
            // Same position, and at most 5 points apart: for a man of 80, anyone from 75 to 85.
            const bool isAlike = GetPosition(*candidate) == GetPosition(*player) &&
                                 std::abs(candidate->GetPlayerRating() - player->GetPlayerRating()) <= MAX_DIFFERENCE_IN_TRADE;
            if (!isAlike || !Trader::IsTradeAcceptableWithMoneyAndRoster(team, *other, {candidate}, {player})) continue;
            Trader::ValidateTrade(season.Rules(), team, *other, {player}, {candidate}, {}, {});
            // The first club that agrees ends the search, so he is swapped only once.
            return other;
        }
    return nullptr;
}
