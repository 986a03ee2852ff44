/*
 * Picks a random event for a club's day and makes it ready to show. GetRandomEvent checks the day
 * and the odds, gathers the events whose conditions hold and draws one; PrepareRandomEvent then
 * copies it, chooses the players, fills the tokens and drops rewards that cannot be given. The
 * prepared event writes its own texts, and OnChoicePicked returns what a later event may need.
 * That record links events into stories: conditions look for it in the profile, and its tokens are
 * taken over by the sequel. Nothing here changes the profile, so storing the record is up to the
 * caller.
 */
#include "RandomEvents.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "StadiumEngine.h"
#include "UniversityEngine.h"
#include "WillEngine.h"

SAVED(RandomEventSavedData, EventId, ChoiceId, Tokens)
SAVED(RandomEventReward, RewardValueType, RewardValue, RewardStringValue, RandomEventId, RewardFriendValue, PersonaMessageToPost,
      PostmanSender, PostmanSubject, PostmanMessageToPost)
SAVED(RandomEventChoice, Text, Consequence, ListRewards, ShouldSaveForLater, ListTokensToSave, ChoiceId)
SAVED(RandomEventCondition, Type, Value, StringValue)
SAVED(RandomEvent, Id, Title, Text, IsUnique, RequiresAPlayer, RequiresAnAllStar, PlayerKind, IsRareEvent, RareEventProbability, ListConditions, ListChoices)
SAVED(RandomEvents, ListEvents)

namespace {

using PlayerList = SportsTeam::PlayerList;

// Days before FIRST_DAY bring no event. On PROMISED_DAY of the first season the daily roll cannot
// prevent one.
constexpr int FIRST_DAY = 4, PROMISED_DAY = 5;
constexpr const char *PLAYER_TOKEN = "PLAYER", *PLAYER2_TOKEN = "PLAYER2", *NAME_TOKEN = "NAME", *BAND_TOKEN = "BAND", *UNIVERSITY_TOKEN = "UNIVERSITY";

// The streak is a letter and a number: W5 gives 5, while a losing streak or a team without stats
// gives 0.
int WinningStreak(Season& season, const SportsTeam& team) {
    const auto* stats = season.GetTeamStatsById(team.Id);
    return stats && stats->Streak.startsWith('W') ? stats->Streak.mid(1).toInt() : 0;
}

// Checks what depends on the season, the club or the profile.
bool IsMet(const RandomEventCondition& condition, const PlayerProfile& profile, const Season& season, int winningStreak) {
    switch (condition.Type) {
    case RandomEventCondition::MIN_DAY: return season.CurrentDay >= condition.Value;
    case RandomEventCondition::MAX_DAY: return season.CurrentDay <= condition.Value;
    case RandomEventCondition::SPRING_TRAINING: return season.IsPreseason;
    case RandomEventCondition::WINNING_STREAK: return winningStreak >= condition.Value;
    case RandomEventCondition::MAX_WINNING_STREAK: return winningStreak <= condition.Value;
    // Looks among the unique events the profile lists, while PREVIOUS_CHOICE below looks in the
    // saved data. An event can be in one list and not in the other.
    case RandomEventCondition::PREVIOUS_EVENT: return std::ranges::count(profile.ListUniqueEvents, condition.StringValue) > 0;
    case RandomEventCondition::PREVIOUS_CHOICE:
        return std::ranges::count(profile.ListSavedEventsData, condition.StringValue, &RandomEventSavedData::ChoiceId) > 0;
    case RandomEventCondition::ZODERURIVU_MIN_WINS: return profile.ZoderurivuWins >= condition.Value;
    case RandomEventCondition::ZODERURIVU_MIN_LOSES: return profile.ZoderurivuLoses >= condition.Value;
    // Without a minor team the condition fails, even for a value of 0.
    case RandomEventCondition::MINOR_TEAM_LOSSES: {
        const auto minorTeam = DataContainer::Instance().GetMinorTeam();
        return minorTeam && minorTeam->Losses >= condition.Value;
    }
    case RandomEventCondition::MISSING_SCOUT: return season.HasDraft() && ScoutingEngine::GetInstance().GetDraftScouts().HasMissingScout();
    case RandomEventCondition::INTERNATIONAL_NOT_OPEN:
        return DataContainer::Instance().Type == GameType::Baseball && !season.IsInternationalScoutingOpen();
    // Strictly more, unlike the other minimums: a value of 2 is met once SeasonsCount is 3.
    case RandomEventCondition::MIN_SEASONS_COUNT: return profile.SeasonsCount > condition.Value;
    // PERSONALITY and TRAIT come here and pass, since FindPlayers applies them to each player.
    default: return true;                                           // it is about the player, or means nothing
    }
}

// Whom it can be about. A club without an all-star has a best player.
PlayerList FindPlayers(const RandomEvent& event, const SportsTeam& team) {
    const auto *personality = event.GetCondition(RandomEventCondition::PERSONALITY), *trait = event.GetCondition(RandomEventCondition::TRAIT);
    const auto isOtherKind = [&](auto& player) { return event.PlayerKind != SportTables::ANY && event.PlayerKind != Sport::Current().Tables().KindOf(*player); };
    PlayerList players = team.GetListAllPlayers();
    // A player must pass every test that the event asks for; a condition it doesn't have excludes
    // nobody.
    std::erase_if(players, [&](auto& player) {
        return isOtherKind(player) || (event.RequiresAnAllStar && player->PlayerLevel != SportsPlayer::PLAYER_LEVEL_ALL_STAR) ||
               (personality && player->Personality != personality->Value) ||
               (trait && !WillEngine::GetInstance().HasPlayerTrait(*player, trait->StringValue));
    });
    // The best player steps in only when nobody is left and the event names neither personality
    // nor trait, as he might not fit those. He must still be of the right kind, so the list can
    // come back empty.
    const auto best = players.empty() && !personality && !trait ? team.GetBestPlayer() : nullptr;
    return best && !isOtherKind(best) ? PlayerList{best} : players;
}

// Grounds earn twice as much each year, until they are as large as they get.
int StadiumMoney(int inFirstYear, int year) {
    constexpr int GROWING_YEARS = 11;
    // Year 1 pays the plain sum and year 4 eight times as much, so 100 becomes 800. From year 11
    // on the factor stays at 1024, and a year below 1 counts as 1.
    return inFirstYear * (1 << (std::clamp(year, 1, GROWING_YEARS) - 1));
}

// Rewards for a player need one, and must change something: no second nickname, no trait he
// already has, no removal of one he lacks, no injury on top of another. Types not listed are kept.
bool CanComeTrue(const RandomEventReward& reward, const Season& season, const SportsTeam& team, const SportsPlayer* player) {
    switch (reward.RewardValueType) {
    case RandomEventReward::STADIUM_MONEY: return season.Rules().DoClubsRunStadiums && StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(team.Id);
    case RandomEventReward::POPULARITY: return player != nullptr;
    case RandomEventReward::NICKNAME: return player && player->Nickname.isEmpty();
    case RandomEventReward::TRAIT: return player && !WillEngine::GetInstance().HasPlayerTrait(*player, reward.RewardStringValue);
    case RandomEventReward::TRAIT_REMOVE: return player && WillEngine::GetInstance().HasPlayerTrait(*player, reward.RewardStringValue);
    case RandomEventReward::INJURY: return player && season.AreInjuriesEnabled && !player->IsInjured();
    default: return true;
    }
}

}

// Gives the first condition of the type, or null; further ones of the same type are still checked
// by IsMet but not seen here.
const RandomEventCondition* RandomEvent::GetCondition(RandomEventCondition::ConditionType type) const {
    const auto condition = std::ranges::find(ListConditions, type, &RandomEventCondition::Type);
    return condition == ListConditions.end() ? nullptr : &*condition;
}

// A case-sensitive search for part of a text, so a token is also found inside a longer word.
bool RandomEvent::Mentions(const QString& token) const {
    return Text.contains(token) || std::ranges::any_of(ListChoices, [&](auto& choice) {
        return choice.Text.contains(token) || choice.Consequence.contains(token) || std::ranges::any_of(choice.ListRewards, [&](auto& reward) {
            return reward.PersonaMessageToPost.contains(token) || reward.PostmanMessageToPost.contains(token);
        });
    });
}

RandomEvents& RandomEvents::GetInstance() {
    static RandomEvents events;
    return events;
}

void RandomEvents::Add(const RandomEvents& others) { ListEvents.insert(ListEvents.end(), others.ListEvents.begin(), others.ListEvents.end()); }

const RandomEvent* RandomEvents::GetEventById(const QString& id) const {
    const auto event = std::ranges::find(ListEvents, id, &RandomEvent::Id);
    return event == ListEvents.end() ? nullptr : &*event;
}

std::optional<PreparedRandomEvent> RandomEvents::GetRandomEvent(const PlayerProfile& profile, Season& season, const SportsTeam& team,
                                                                int eventProbability) const {
    // Playoffs, offseason and the first days are ruled out before any roll, so even the promised
    // event needs a regular day.
    if (season.IsInPlayoffs() || season.IsOffseason || season.CurrentDay < FIRST_DAY) return {};
    const bool isPromised = profile.SeasonsCount == 1 && season.CurrentDay == PROMISED_DAY;
    // With a probability of 30, a roll of 31 or more ends the day without an event.
    if (RandomExtension::RollD100() > eventProbability && !isPromised) return {};

    const int winningStreak = WinningStreak(season, team);
    // The sequels are a part of the candidates, not a separate list: an event that follows an
    // earlier choice goes into both.
    std::vector<QString> candidates, sequels;
    for (auto& event : ListEvents) {
        const bool isOver = event.IsUnique && std::ranges::count(profile.ListUniqueEvents, event.Id) > 0;
        const auto isMet = [&](auto& condition) { return IsMet(condition, profile, season, winningStreak); };
        if (isOver || !std::ranges::all_of(event.ListConditions, isMet)) continue;
        // Asked here already, so that an event for which the club has no player isn't drawn and
        // then lost in PrepareRandomEvent.
        if (event.RequiresAPlayer && FindPlayers(event, team).empty()) continue;
        candidates.push_back(event.Id);
        if (event.GetCondition(RandomEventCondition::PREVIOUS_CHOICE)) sequels.push_back(event.Id);
    }
    // A story that can go on does so every other time: in a long list it would be forgotten.
    if (!sequels.empty() && RandomExtension::GetRandomBool()) candidates = sequels;
    const auto* event = GetEventById(BaseProceduralTextEngine::Tell(candidates));
    // The rare event is rolled for after it was drawn. If it fails, no other takes its place and
    // the day stays without one; this holds on the promised day too.
    if (!event || (event->IsRareEvent && RandomExtension::RollD100() > event->RareEventProbability)) return {};
    return PrepareRandomEvent(*event, profile, season, team);
}

std::optional<PreparedRandomEvent> RandomEvents::PrepareRandomEvent(const RandomEvent& event, const PlayerProfile& profile, const Season& season,
                                                                    const SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) const {
    // The event is copied, so cutting and scaling rewards below leaves ListEvents as it was. A
    // player handed in by the caller is taken as he is, without the tests of FindPlayers.
    PreparedRandomEvent prepared{event, player};
    if (!player && event.RequiresAPlayer) {
        prepared.SelectedPlayer = ListExtensions::Sample(FindPlayers(event, team));
        if (!prepared.SelectedPlayer) return {};
    }
    if (event.Mentions(PLAYER2_TOKEN)) {
        auto others = team.GetListAllPlayers();
        // Keeps the selected player from being drawn as the second one too.
        std::erase(others, prepared.SelectedPlayer);
        prepared.SecondaryPlayer = ListExtensions::Sample(others);
    }

    auto& container = DataContainer::Instance();
    auto& tokens = prepared.MapTokensAndValues;
    // Tokens are drawn only if a text mentions them, and once per event, so all its texts show the
    // same name.
    if (event.Mentions(UNIVERSITY_TOKEN)) {
        auto& engine = UniversityEngine::GetInstance();
        const auto university = ListExtensions::Sample(engine.UniversityMetadatas.ListMetadatas);
        tokens[UNIVERSITY_TOKEN] = engine.GetUniversityName(university);
    }
    if (event.Mentions(NAME_TOKEN)) tokens[NAME_TOKEN] = ListExtensions::Sample(container.GetListLastNames());
    if (event.Mentions(BAND_TOKEN)) tokens[BAND_TOKEN] = ListExtensions::Sample(container.StringProvider->GetStringArray("stadium_event_concert_bands"));
    // Must come after the draws above: the saved values replace fresh ones, so a sequel speaks of
    // the same band or university as the event before it. Without a saved record the fresh values
    // stay.
    if (const auto* previous = event.GetCondition(RandomEventCondition::PREVIOUS_EVENT)) {
        const auto saved = std::ranges::find(profile.ListSavedEventsData, previous->StringValue, &RandomEventSavedData::EventId);
        if (saved != profile.ListSavedEventsData.end())
            for (auto& [token, value] : saved->Tokens) tokens[token] = value;
    }

    for (auto& choice : prepared.Event.ListChoices) {
        // Needs the selected player, so he has to be chosen before. A choice that loses all its
        // rewards stays in the list, which keeps the indexes for OnChoicePicked in step.
        std::erase_if(choice.ListRewards, [&](auto& reward) { return !CanComeTrue(reward, season, team, prepared.SelectedPlayer.get()); });
        for (auto& reward : choice.ListRewards)
            if (reward.RewardValueType == RandomEventReward::STADIUM_MONEY) reward.RewardValue = StadiumMoney(reward.RewardValue, profile.SeasonsCount);
    }
    return prepared;
}

// Longer tokens before those they contain.
PreparedRandomEvent::Tokens PreparedRandomEvent::GetTokens(const SportsTeam& team, bool asMarkup) const {
    const auto nameOf = [&](const std::shared_ptr<SportsPlayer>& player) {
        return !player ? "" : asMarkup ? BaseProceduralTextEngine::MakePlayerLink(*player, true) : player->Name;
    };
    // Names and other values are plain text, so in markup a character such as & or < has to be
    // escaped to appear as itself.
    const auto typed = [&](const QString& text) { return asMarkup ? text.toHtmlEscaped() : text; };
    // If PLAYER were replaced first, PLAYER2 would become the first player's name with a 2 behind
    // it. A missing player gives an empty text.
    Tokens tokens = {{PLAYER2_TOKEN, nameOf(SecondaryPlayer)}, {PLAYER_TOKEN, nameOf(SelectedPlayer)}};
    for (auto& [token, value] : MapTokensAndValues) tokens.emplace_back(token, typed(value));
    if (const auto minorTeam = DataContainer::Instance().GetMinorTeam()) tokens.emplace_back("MINORCOACH", typed(minorTeam->GetCurrentCoach().GetCompleteName()));
    // For the same reason MINORCOACH stands before COACH, and UTEAM before TEAM.
    tokens.insert(tokens.end(), {{"COACH", typed(team.CoachName)}, {"CITY", typed(team.City)}, {"UTEAM", typed(team.teamCompleteName())},
                                 {"TEAM", typed(team.getTeamCompleteName(true))}});
    return tokens;
}

QString PreparedRandomEvent::GetTransformedText(const QString& text, const SportsTeam& team) const {
    const auto& engine = DataContainer::Instance().ProceduralTextEngine;
    // The capital is set last, because a text may begin with a token whose value is written small.
    // Without a selected player the default pronouns are used.
    return StringExtensions::UcFirst(engine.Write(text, GetTokens(team, false), SelectedPlayer ? Pronouns(*SelectedPlayer) : Pronouns()));
}

// choiceIndex counts from 0 and must lie within Event.ListChoices. An empty result means that the
// choice leaves nothing to remember.
std::optional<RandomEventSavedData> PreparedRandomEvent::OnChoicePicked(int choiceIndex) const {
    const RandomEventChoice& choice = Event.ListChoices[choiceIndex];
    if (!choice.ShouldSaveForLater) return {};
    // Only tokens that the choice lists and that are in the map are kept. Those taken over from an
    // earlier event are in the map as well, so a story can pass them on over several events; the
    // players' names are not.
    RandomEventSavedData saved{Event.Id, choice.ChoiceId, {}};
    for (auto& [token, value] : MapTokensAndValues)
        if (std::ranges::count(choice.ListTokensToSave, token) > 0) saved.Tokens[token] = value;
    return saved;
}
