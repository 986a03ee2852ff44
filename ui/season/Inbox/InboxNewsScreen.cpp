/*
 * Lists the league's news and opens the article behind a piece that is clicked. Entering the
 * screen marks all news as read, then builds a row for each message and gives it a background
 * picture.
 */
#include "InboxNewsScreen.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void InboxNewsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    auto& postman = DataContainer::Instance().GetPostmanEngine();
    postman.MarkNewsAsRead();
    std::vector<MessageRow> rows;
    for (auto& message : postman.GetListMessagesForInbox(true)) rows.emplace_back(message).picture = PictureOf(message);
    news.Set(std::move(rows));
}

// The city of the club it names, else the user's own.
QString InboxNewsScreen::PictureOf(const PostmanMessage& message) const {
    const auto teams = season->GetListTeams();
    // The body is HTML, so the name is escaped too: "A & B" is looked for as "A &amp; B". The
    // first match in the list wins.
    const auto named = std::ranges::find_if(teams, [&](auto& team) { return message.body.contains(team->ToString().toHtmlEscaped()); });
    const SportsTeam& team = named == teams.end() ? *coachTeam : **named;
    return TeamUiUtils::GetTeamBackground(team.City, team.Color);
}

void InboxNewsScreen::OnMessageClick(const QString& messageId) {
    const auto& all = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    const auto clicked = std::ranges::find(all, messageId, &PostmanMessage::id);
    // An unknown id or a message without a tagId does nothing.
    if (clicked != all.end() && !clicked->tagId.isEmpty()) DisplayTavrelArticle(clicked->tagId);
}
