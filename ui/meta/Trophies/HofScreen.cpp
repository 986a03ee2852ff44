/*
 * Builds two lists when the screen is opened afresh: one card per club that has members in the
 * hall of fame, and a flat list of retired players outside it. Both pass through NameOf, so a
 * nickname is shown the same way in either. On the way back from another screen the lists stay as
 * they were. If the user's club has a card, an achievement and a starter challenge are granted as
 * well.
 */
#include "HofScreen.h"
#include "Awarder.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "RetiredPlayer.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

namespace {

QString NameOf(const QString& name, const QString& nickname) { return nickname.isEmpty() ? name : QuindrelComponent::GetString("hof_nickname", name, nickname); }

HofPlayerRow Describe(const SportsPlayer& player, const SportsTeam& team) {
    const Sport& sport = Sport::Current();
    const QString figures = sport.Tables().CareerInBrief(player);
    const auto& awarder = sport.GetAwarder();
    // The comma belongs to the career figures, so a player without any shows just his position.
    return {player.Id, NameOf(player.Name, player.Nickname), PlayerUiHelper::GetPlayerPositionLabel(player) + (figures.isEmpty() ? "" : ", " + figures), TeamUiUtils::GetPortrait(player, team.Color),
            awarder.CountTitles(player, LeagueDay::AllStars), awarder.CountTitles(player, LeagueDay::MostValuable)};
}

}

void HofScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    std::vector<HofTeamCard> cards;
    for (auto& [teamId, players] : season->MapHallOfFame) {
        const auto team = season->GetTeamById(teamId);
        // A club that can't be found, or that has an empty list, gets no card.
        if (!team || players.empty()) continue;
        HofTeamCard card{TeamUiUtils::GetClub(*team)};
        for (auto& player : players) card.players << QVariant::fromValue(Describe(*player, *team));
        cards.push_back(card);
    }
    // Stable, so the other clubs keep the order in which the map gave them.
    std::ranges::stable_partition(cards, [&](auto& card) { return card.club.id == coachTeam->Id; });
    // Must be worked out before the next line moves the cards away.
    const bool hasOwn = !cards.empty() && cards.front().club.id == coachTeam->Id;
    teams.Set(std::move(cards));

    // These rows fill just id, name and figures; the portrait stays empty and both counts stay 0.
    std::vector<HofPlayerRow> others;
    for (auto& player : DataContainer::Instance().GetListRetiredPlayers() | std::views::reverse)
        if (!player.IsHallOfFame && !player.HasLeftYoung()) others.push_back({player.Id, NameOf(player.Name, player.Nickname), GetString("hof_retired_at", player.Position, player.Age)});
    retired.Set(std::move(others));
    if (!hasOwn) return;
    UnlockAchievement(Achievement::HALL_OF_FAME, true);
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::SEE_HERO);
}

void HofScreen::OnPlayerClick(const QString& teamId, const QString& playerId) {
    NavigateToScreen("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = teamId, .PlayerId = playerId, .IsHof = true});
}
