/*
 * Shows one letter and offers a button that depends on its tag. OnNavigateTo finds the letter by
 * id, keeps a copy in message and fills the properties QML reads. The button comes from the table
 * in GetActions, which FindAction searches both when the letter is shown and when the button is
 * pressed. Deleting the letter, or not finding it, finishes the screen.
 */
#include "LetterScreen.h"
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"

namespace {

IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }

// Both must hold: the chapter has begun and the player has not switched it off. The player is
// dereferenced unchecked, so one must be loaded.
bool IsRivalryOpen() {
    const auto& player = *DataContainer::Instance().GetPlayer();
    return DataContainer::Instance().GetNeverendingEngine().HasStartedMorvaneChapter(player) && !player.IsMorvaneDisabled;
}

}

// What a letter's button does, by the letter's tag.
struct LetterScreen::Action {
    // The target is only handed to QML as actionScreen; the navigation itself is in onClick, so
    // the two have to be changed together.
    const char *tag, *label, *opens;
    void (*onClick)(LetterScreen&);
    // Without a condition of its own, an action is shown for every letter with its tag.
    bool (*isShown)(const LetterScreen&) = [](auto&) { return true; };
};

// The table is built on the first call and lives on, so pointers into it stay valid. It stands
// inside a member function because its lambdas use private members. Here Postman means the class
// that holds the tags and hides the function of the same name.
const std::vector<LetterScreen::Action>& LetterScreen::GetActions() {
    using Postman = BasePostmanEngine;
    static const auto openArticle = [](LetterScreen& screen) { screen.DisplayTavrelArticle(screen.message.tagId); };
    // For actions whose target is the tagId itself: with an empty one there is nothing to open, so
    // the button is hidden.
    static const auto hasId = [](const LetterScreen& screen) { return !screen.message.tagId.isEmpty(); };
    static const std::vector<Action> actions = {
        {Postman::DRAFT_TAG, "inbox_draft_action", "Clubhouse/Draft", [](auto& screen) { screen.OpenDraftScreen(); }},
        {Postman::FREE_AGENCY_TAG, "free_agents", "Lineup/Lineup",
         [](auto& screen) { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true}); }},
        {Postman::TRADES_TAG, "trade_offers", "Clubhouse/TradesList", [](auto& screen) { screen.NavigateToScreen("Clubhouse/TradesList"); },
         [](auto& screen) { return screen.season->AreTradesOpen() && screen.IsAboutTodaysBids(); }},
        {Postman::MINOR_TEAM_TAG, "lineup_minor_team", "Clubhouse/MinorTeam", [](auto& screen) { screen.NavigateToScreen("Clubhouse/MinorTeam"); }},
        {Postman::BALLPARK_TAG, "clubhouse_stadium", "Stadium/StadiumMain", [](auto& screen) { screen.NavigateToScreen("Stadium/StadiumMain"); }},
        {Postman::UNIVERSITY_TAG, "inbox_university", "Clubhouse/University",
         [](auto& screen) { screen.NavigateToScreen("Clubhouse/University", UniversityArgs{screen.message.tagId.toInt()}); }, hasId},
        {Postman::DRAFT_RANKINGS_TAG, "inbox_draft_rankings_action", "Inbox/Tavrel", openArticle, hasId},
        {Postman::POWER_RANKINGS_TAG, "inbox_power_rankings", "Inbox/Tavrel", openArticle, hasId},
        {Postman::MVP_BATTERS_RACE_TAG, "inbox_rankings", "Lineup/Rankings", [](auto& screen) { screen.OpenRankings(0); }},
        {Postman::MVP_PITCHERS_RACE_TAG, "inbox_rankings", "Lineup/Rankings", [](auto& screen) { screen.OpenRankings(1); }},
        {Postman::LEGENDS_CONTEST_TAG, "season_legends_contest", "Inbox/Tavrel", openArticle, hasId},
        {Postman::POSITION_PLAYERS_YEAR_TAG, "awards_position_players_year", "Inbox/Tavrel", openArticle, hasId},
        {Postman::DEFENSIVE_PLAYERS_YEAR_TAG, "awards_defense_players_year", "Inbox/Tavrel", openArticle, hasId},
        {Postman::TEAM_YEAR_TAG, "awards_team_year", "Inbox/Tavrel", openArticle, hasId},
        {Postman::BALLPARK_AWARDS_TAG, "stadium_awards", "Inbox/Tavrel", openArticle, hasId},
        {Postman::RIVALRY_TAG, "clubhouse_rivalry", "Clubhouse/Rivalry", [](auto& screen) { screen.NavigateToScreen("Clubhouse/Rivalry"); },
         [](auto&) { return IsRivalryOpen(); }},
        {Postman::PRODIGY_TAG, "inbox_prodigy_action", "Clubhouse/Prodigy", [](auto& screen) { screen.NavigateToScreen("Clubhouse/Prodigy"); },
         [](auto& screen) { return ProdigyEngine::GetInstance().IsInvited(*DataContainer::Instance().GetPlayer(), *screen.season->SeasonConfig); }},
        {Postman::ZODERURIVU_TAG, "inbox_zoderurivu_action", "Clubhouse/Zoderurivu", [](auto& screen) { screen.NavigateToScreen("Clubhouse/Zoderurivu"); }},
    };
    return actions;
}

// At the first one of such players.
void LetterScreen::OpenRankings(int kind) {
    // If no ranking has this kind, find gives the end and the remainder turns it into 0. With 12
    // rankings, a first match at 6 stays 6, while no match gives 12 % 12 = 0. The list must not be
    // empty, as its size is the divisor.
    const auto rankings = Sport::Current().Tables().Rankings();
    const auto first = std::ranges::find(rankings, kind, &SportTables::Ranking::Kind);
    NavigateToScreen("Lineup/Rankings", RankingsArgs{.IndexToNavigateTo = int(first - rankings.begin()) % int(rankings.size())});
}

const LetterScreen::Action* LetterScreen::FindAction() const {
    // The first entry with the tag decides. If its condition fails the result is null, and no
    // later entry is tried.
    const auto found = std::ranges::find_if(GetActions(), [&](auto& action) { return message.tag == QLatin1String(action.tag); });
    return found != GetActions().end() && found->isShown(*this) ? &*found : nullptr;
}

void LetterScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // With other arguments the cast gives null and the id of the letter shown before is kept, so
    // coming back looks the same letter up again.
    if (const auto* wanted = std::any_cast<LetterArgs>(&args)) message.id = wanted->MessageId;
    const auto& all = Postman().GetListAllMessages();
    const auto found = std::ranges::find(all, message.id, &PostmanMessage::id);
    if (found == all.end()) return Finish();
    // A copy, taken before MarkAsRead: the row built from it still tells whether the letter was
    // unread on opening.
    message = *found;
    if (IsChosen) Postman().MarkAsRead(message.id);

    letter = MessageRow(message);
    const auto team = season->GetTeamById(message.senderTeamId);
    // Emptied when there is no such team, or the club of the previous letter would remain.
    senderTeam = team ? team->teamCompleteName() : "";
    const Action* offered = FindAction();
    action = offered ? GetString(offered->label) : "";
    actionScreen = offered ? offered->opens : "";
    emit Changed();
}

void LetterScreen::OnInboxActionClick() {
    // Searched anew, since the condition may have changed while the letter was open, for instance
    // when trades have closed.
    if (const Action* offered = FindAction()) offered->onClick(*this);
}

// Bids stand for a day: what an older letter tells of is gone.
bool LetterScreen::IsAboutTodaysBids() const {
    const auto offers = DataContainer::Instance().getListTradeOffers();
    // The tagId may hold several offer ids, and one that still stands is enough: "t5 t9" passes
    // while t9 is on the list.
    return std::ranges::any_of(offers, [&](const TradeOffer& offer) { return message.tagId.contains(offer.id); });
}

void LetterScreen::OnAuthorClick() {
    // In a letter sent on behalf of a club the tagId is taken as a player's id; without a
    // senderTeamId the tap is ignored.
    if (!message.senderTeamId.isEmpty()) OnPlayerClick(message.tagId);
}

void LetterScreen::OnDeleteMessageClick() {
    Postman().DeleteMessage(message.id);
    Finish();
}
