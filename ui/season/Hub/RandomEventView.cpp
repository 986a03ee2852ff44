/*
 * Runs the popup of a random event in two steps: first the story with its choices, then the
 * consequence with its rewards. Show fills the first step, OnChoiceClick applies the choice and
 * turns to the second, and OnCloseClick either closes or shows a follow-up event in the same
 * popup. The list of choices doubles as the marker of the step: while it holds entries, Hide
 * refuses to close.
 */
#include "RandomEventView.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "Season.h"
#include "SportsTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"
#include "WillEngine.h"

void RandomEventView::Show(const std::shared_ptr<Season>& leagueSeason, const std::shared_ptr<SportsTeam>& team, const PreparedRandomEvent& newEvent,
                           bool isChallenge) {
    // Season, team and event are kept because the later clicks need them; the shared pointers hold
    // the first two alive while the popup is open.
    season = leagueSeason;
    coachTeam = team;
    event = newEvent;
    // Each trace of the event before has to go, since a follow-up reuses this object: its next id,
    // its choices, its close text and its rewards.
    nextRandomEventId.clear();
    title = event.Event.Title;
    text = event.GetTransformedText(event.Event.Text, *coachTeam);
    player = event.SelectedPlayer ? event.SelectedPlayer->Name : "";
    portrait = event.SelectedPlayer ? TeamUiUtils::GetPortrait(*event.SelectedPlayer, coachTeam->Color) : "";
    choices.clear();
    for (auto& choice : event.Event.ListChoices) choices << event.GetTransformedText(choice.Text, *coachTeam);
    closeText.clear();
    rewards.Set({});
    music = isChallenge ? FxManager::ZODERURIVU : FxManager::RANDOM_EVENT;
    // Called last, when the fields are complete.
    GamePopup::Show();
}

void RandomEventView::OnChoiceClick(int index) {
    // Also stops a second click: the choices are cleared below, so each index is then out of range
    // and the rewards can't be applied twice.
    if (index < 0 || index >= choices.size()) co_return;
    const RandomEventChoice& choice = event.Event.ListChoices[index];
    FxManager::Instance().PlaySound(FxManager::RANDOM_EVENT_CHOICE);
    text = event.GetTransformedText(choice.Consequence, *coachTeam);
    std::vector<ConsequenceRow> rows;
    for (auto& reward : choice.ListRewards)
        if (auto row = GetRewardLabel(reward); !row.text.isEmpty()) rows.push_back(std::move(row));
    rewards.Set(std::move(rows));
    choices.clear();
    // Takes the index, not the text, and returns the id of the event that follows; if it is empty,
    // the button says close.
    nextRandomEventId = VoEngine::ApplyRandomEventRewards(*season, *coachTeam, event, index);
    closeText = GetString(nextRandomEventId.isEmpty() ? "close" : "event_next");
    emit Changed();
    co_return;
}

void RandomEventView::OnCloseClick() {
    const auto& events = RandomEvents::GetInstance();
    const auto* next = events.GetEventById(nextRandomEventId);
    // The follow-up keeps the selected player, so the story goes on with the same person.
    // Preparing it can fail, and then the popup closes as if there were none.
    const auto prepared = next ? events.PrepareRandomEvent(*next, *DataContainer::Instance().GetPlayer(), *season, *coachTeam, event.SelectedPlayer) : std::nullopt;
    if (prepared) Show(season, coachTeam, *prepared);
    else Hide();
}

void RandomEventView::Hide() {
    // An event with open choices can't be dismissed. One without choices can be closed at once.
    if (!IsShown() || !choices.isEmpty()) return;
    GamePopup::Hide();
}

// Letters and posts are found where they belong.
ConsequenceRow RandomEventView::GetRewardLabel(const RandomEventReward& reward) {
    const int value = reward.RewardValue;
    // The sign is written here and the amount comes without one: a value of -5 gives a minus sign,
    // then 5, and marks the row as a loss. Zero counts as a gain.
    const auto change = [&](const char* key, const QString& amount) { return ConsequenceRow{GetString(key, (value < 0 ? "−" : "+") + amount), value < 0}; };
    const auto counted = [&](const char* key) { return change(key, NumberExtensions::ToGrouped(std::abs(value))); };
    const auto trait = [&](const char* key, bool isLoss) {
        // An id without a known trait gives an empty text, and OnChoiceClick then leaves the row
        // out.
        const auto* kind = WillEngine::GetInstance().GetTraitMetadataById(reward.RewardStringValue);
        return ConsequenceRow{kind ? GetString(key, kind->RewardLabel) : "", isLoss};
    };
    switch (reward.RewardValueType) {
    case RandomEventReward::TRAINING_POINTS: return counted("event_reward_training");
    case RandomEventReward::STADIUM_MONEY: return change("event_reward_stadium", Strings::FormatKNumber(std::abs(value)));
    case RandomEventReward::MORALE: return counted("event_reward_morale");
    case RandomEventReward::ENERGY: return counted("event_reward_energy");
    case RandomEventReward::POPULARITY: return counted("event_reward_popularity");
    case RandomEventReward::FANS: return counted("event_reward_fans");
    case RandomEventReward::NICKNAME: return {GetString("event_reward_nickname", reward.RewardStringValue), false};
    case RandomEventReward::TRAIT: return trait("event_reward_trait", false);
    case RandomEventReward::TRAIT_REMOVE: return trait("event_reward_trait_removed", true);
    case RandomEventReward::MY_PLAYER_TP: return counted("event_reward_points");
    case RandomEventReward::MY_PLAYER_FRIEND: {
        // An unknown friend gives an empty text too, so no row appears.
        const auto* newFriend = MyPlayerEngine::GetInstance().MyPlayerMetadata.GetFriendById(reward.RewardFriendValue);
        return {newFriend ? GetString("event_reward_friend", newFriend->Name) : "", false};
    }
    case RandomEventReward::ZODERURIVU_CHALLENGE: return {GetString("event_reward_zoderurivu_challenge"), false};
    case RandomEventReward::INJURY: return {GetString("event_reward_injury", value), true};
    // Kinds without a case yield an empty row, which isn't shown. A new kind that the user should
    // see here needs its own case.
    default: return {};
    }
}
