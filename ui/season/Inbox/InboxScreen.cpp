#include "InboxScreen.h"
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"

namespace {

IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }

bool IsRivalryOpen() {
    const auto& player = *DataContainer::Instance().GetPlayer();
    return DataContainer::Instance().GetNeverendingEngine().HasStartedMorvaneChapter(player) && !player.IsMorvaneDisabled;
}

}

// What a letter's button does, by the letter's tag.
struct InboxScreen::Action {
    const char *tag, *label, *opens;
    void (*onClick)(InboxScreen&);
    bool (*isShown)(const InboxScreen&) = [](auto&) { return true; };
};

const std::vector<InboxScreen::Action>& InboxScreen::GetActions() {
    using Postman = BasePostmanEngine;
    static const auto openArticle = [](InboxScreen& screen) { screen.DisplayTavrelArticle(screen.message.tagId); };
    static const auto hasId = [](const InboxScreen& screen) { return !screen.message.tagId.isEmpty(); };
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
        {Postman::ZODERURIVU_TAG, "inbox_zoderurivu_action", "Clubhouse/Zoderurivu", [](auto& screen) { screen.NavigateToScreen("Clubhouse/Zoderurivu"); }},
    };
    return actions;
}

// At the first one of such players.
void InboxScreen::OpenRankings(int kind) {
    const auto rankings = Sport::Current().Tables().Rankings();
    const auto first = std::ranges::find(rankings, kind, &SportTables::Ranking::Kind);
    NavigateToScreen("Lineup/Rankings", RankingsArgs{.IndexToNavigateTo = int(first - rankings.begin()) % int(rankings.size())});
}

const InboxScreen::Action* InboxScreen::FindAction() const {
    const auto found = std::ranges::find_if(GetActions(), [&](auto& action) { return message.tag == QLatin1String(action.tag); });
    return found != GetActions().end() && found->isShown(*this) ? &*found : nullptr;
}

void InboxScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto franchisePlayer = MyPlayerEngine::GetInstance().GetPlayer();
    if (!fromBack && IsInMyPlayerMode()) Postman().CleanInboxForMyPlayerMode(franchisePlayer && franchisePlayer->DoesNotWantToManageStadium);
    UpdateUi();
}

void InboxScreen::UpdateUi() {
    std::vector<MessageRow> rows;
    for (auto& letter : Postman().GetListMessagesForInbox(false)) rows.emplace_back(letter);
    messages.Set(std::move(rows));
    emit Changed();
}

void InboxScreen::OnMessageClick(const QString& messageId) {
    const auto& all = Postman().GetListAllMessages();
    const auto clicked = std::ranges::find(all, messageId, &PostmanMessage::id);
    if (clicked == all.end()) return;
    message = *clicked;
    Postman().MarkAsRead(message.id);
    selected = MessageRow(message);
    const auto team = season->GetTeamById(message.senderTeamId);
    senderTeam = team ? team->teamCompleteName() : "";
    const Action* offered = FindAction();
    action = offered ? GetString(offered->label) : "";
    actionScreen = offered ? offered->opens : "";
    details.Show();
    UpdateUi();
    SendEvent("SCREEN_INBOX_DETAILS");
}

void InboxScreen::OnInboxActionClick() {
    const Action* offered = FindAction();
    details.Hide();
    if (offered) offered->onClick(*this);
}

// Bids stand for a day: what an older letter tells of is gone.
bool InboxScreen::IsAboutTodaysBids() const {
    const auto offers = DataContainer::Instance().getListTradeOffers();
    return std::ranges::any_of(offers, [&](const TradeOffer& offer) { return message.tagId.contains(offer.id); });
}

void InboxScreen::OnAuthorClick() {
    if (!message.senderTeamId.isEmpty()) OnPlayerClick(message.tagId);
}

void InboxScreen::OnPlayerClick(const QString& playerId) {
    if (SeePlayerOfLetter(playerId)) details.Hide();
}

void InboxScreen::OnDeleteMessageClick() {
    Postman().DeleteMessage(message.id);
    details.Hide();
    UpdateUi();
}

void InboxScreen::OnDeleteAllMessagesClick() {
    const bool isSure = co_await confirm.Show(GetString("inbox_delete_all_question"), GetString("inbox_delete_all"));
    if (!isSure) co_return;
    Postman().DeleteAllMessages();
    UpdateUi();
}
