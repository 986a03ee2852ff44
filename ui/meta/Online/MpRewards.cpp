/*
 * Finds a prize among the user's items on the backend and turns it into something in his season.
 * Look fills itemToConsume, on which the properties rest; OnConsumeItemClick redeems it, saves the
 * season and looks again, so several prizes are handed out one after the other.
 */
#include "MpRewards.h"
#include "AbstractPlayerScreen.h"
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "MpRecords.h"
#include "NavigationArgs.h"
#include "SoccerSeason.h"
#include "VoEngine.h"

namespace {

constexpr int MOST_POINTS = 1000;       // in a prize: another world may promise any number

}

MpRewards::MpRewards(AbstractPlayerScreen* screen) : QuindrelComponent(screen), screen(*screen) {}

Background MpRewards::Look() {
    std::optional<ItemInstance> found;
    try {
        co_await PlayfabService::Instance().LogIn();
        co_await PlayfabService::Instance().LoadItemDefinitions();
        const auto items = co_await PlayfabService::Instance().LoadPlayerItems();
        // Takes the first item of either prize class and passes over the rest.
        const auto prize = std::ranges::find_if(items, [](auto& item) {
            return item.ItemClass == PlayfabService::ITEM_CLASS_TRAINING || item.ItemClass == PlayfabService::ITEM_CLASS_PLAYER;
        });
        if (prize != items.end()) found = *prize;
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
    // Set after a failure too: what was offered before then disappears until a later Look
    // succeeds.
    itemToConsume = found;
    emit Changed();
}

// It is his once the world has taken it back.
void MpRewards::OnConsumeItemClick() {
    const auto* definition = itemToConsume ? PlayfabService::Instance().GetItemById(itemToConsume->ItemId) : nullptr;
    if (!definition) co_return;
    PlayfabItem prize;
    // Read before the awaits, during which a running Look could replace itemToConsume and change
    // the answer.
    const bool isLegend = IsLegend();
    try {
        // Parsed before the item is consumed: if this throws, the prize is still there to be tried
        // again.
        if (!definition->CustomData.isEmpty()) prize = JsonConverter::FromJson<PlayfabItem>(definition->CustomData.toUtf8());
        co_await PlayfabService::Instance().ConsumeItem(itemToConsume->ItemInstanceId);
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
        ToastWithTranslation("leaderboards_get_reward_error");
        co_return;
    }
    // The clamp turns 5000 into 1000 and -20 into 0, so a prize can't take points away.
    if (isLegend) AddLegendaryPlayer(prize.PlayerId);
    else GivePoints(std::clamp(prize.points, 0, MOST_POINTS));
    Look();
}

void MpRewards::GivePoints(int points) {
    VoEngine::AddTrainingPoints(*screen.coachTeam, points, "mp");
    AbstractPlayerScreen::SaveSeason(false);
    Toast(GetString("leaderboards_get_reward_training", points));
}

// One for the user, and one for somebody else, to keep it fair.
void MpRewards::AddLegendaryPlayer(const QString& legendId) {
    // Gives null when no player was added, and then no arrival is shown below.
    const auto legend = VoEngine::AddLegendaryPlayerToTeam(*screen.coachTeam, false, legendId);
    auto others = screen.season->GetListTeams();
    // Erases from a local copy, so the season keeps all its teams. Without this the second legend
    // could join the user's club as well.
    std::erase(others, screen.coachTeam);
    // No id is passed here, so the other club isn't given the prize's own legend by name.
    VoEngine::AddLegendaryPlayerToTeam(*ListExtensions::Sample(others), false);
    AbstractPlayerScreen::SaveSeason(true);
    if (legend) screen.NavigateToScreen("PlayerArrival", PlayerDetailsArgs{.TeamId = screen.coachTeam->Id, .PlayerId = legend->Id});
}
