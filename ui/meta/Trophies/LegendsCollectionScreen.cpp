/*
 * Records which legends the user's team has now, then lays out a card per position with the
 * collected ones shown and the rest hidden. The collection lives in the player's profile, so a
 * legend who leaves the team stays in it. The totals on the cards add up to the one for the whole
 * screen.
 */
#include "LegendsCollectionScreen.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

// Once he has worn the shirt he counts for ever.
void LegendsCollectionScreen::CollectLegendsOfTeam() {
    const auto profile = DataContainer::Instance().GetPlayer();
    // The size beforehand tells whether anything was added, so the profile is saved only after a
    // change.
    const auto known = profile->ListLegendaryPlayersCollected.size();
    for (auto& player : coachTeam->GetListAllPlayers())
        if (player->IsLegendary() && !std::ranges::count(profile->ListLegendaryPlayersCollected, player->UniqueId)) profile->AddCollectedLegend(player->UniqueId);
    if (profile->ListLegendaryPlayersCollected.size() > known) DataContainer::Instance().SavePlayer();
}

void LegendsCollectionScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    // Comes before the list is read, so that a legend who has just joined already shows as
    // collected.
    CollectLegendsOfTeam();
    const auto& collected = DataContainer::Instance().GetPlayer()->ListLegendaryPlayersCollected;
    const auto pool = Sport::Current().GetLegends();
    const QStringList positions = GetStringArray("player_positions");
    std::vector<LegendsCard> next;
    int found = 0, all = 0;
    for (int position = 0; position < int(positions.size()); ++position) {
        LegendsCard card{positions.value(position)};
        int own = 0;
        for (auto& legend : pool) {
            const bool isCollected = std::ranges::count(collected, legend->UniqueId) > 0;
            // A collected legend stays listed even if he can't be a reward now; an uncollected one
            // is listed only if he can.
            const bool canJoin = isCollected || Sport::Current().CanBeReward(*legend);
            if (!canJoin || Sport::Current().Tables().PositionOf(*legend) != position) continue;
            // A bool counts as 1 or 0, so this counts the collected ones.
            own += isCollected;
            // The hidden row gives away neither name nor portrait.
            card.legends << QVariant::fromValue(isCollected ? LegendRow{legend->Name, TeamUiUtils::GetPortrait(*legend, coachTeam->Color), true} : LegendRow{"?"});
        }
        // With 2 collected out of 5 listed this reads 2/5; a position without legends still gets a
        // card, with 0/0.
        card.count = QString("%1/%2").arg(own).arg(card.legends.size());
        found += own, all += int(card.legends.size());
        next.push_back(card);
    }
    total = QString("%1/%2").arg(found).arg(all);
    cards.Set(std::move(next));
    emit Changed();
}
