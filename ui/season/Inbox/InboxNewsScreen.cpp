#include "InboxNewsScreen.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

void InboxNewsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    auto& postman = DataContainer::Instance().GetPostmanEngine();
    postman.MarkNewsAsRead();
    std::vector<MessageRow> rows;
    for (auto& message : postman.GetListMessagesForInbox(true)) rows.emplace_back(message);
    news.Set(std::move(rows));
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    emit Changed();
}

void InboxNewsScreen::OnMessageClick(const QString& messageId) {
    const auto& all = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    const auto clicked = std::ranges::find(all, messageId, &PostmanMessage::id);
    if (clicked != all.end() && !clicked->tagId.isEmpty()) DisplayTavrelArticle(clicked->tagId);
}
