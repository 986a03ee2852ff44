/*
 * Shows the coach's letters, opens the one tapped and deletes them all once he has confirmed. The
 * rows are copies, so UpdateUi has to run after each change made through Postman().
 */
#include "InboxScreen.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"

namespace {

IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }

}

void InboxScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto franchisePlayer = MyPlayerEngine::GetInstance().GetPlayer();
    // Cleaning is for a fresh entry, not for coming back from a letter. The player may be null,
    // which counts as false here.
    if (!fromBack && IsInMyPlayerMode()) Postman().CleanInboxForMyPlayerMode(franchisePlayer && franchisePlayer->DoesNotWantToManageStadium);
    UpdateUi();
}

void InboxScreen::UpdateUi() {
    std::vector<MessageRow> rows;
    for (auto& letter : Postman().GetListMessagesForInbox(false)) rows.emplace_back(letter);
    messages.Set(std::move(rows));
    emit Changed();
}

void InboxScreen::OnRowClick(const QString& messageId) {
    NavigateToScreen("Inbox/Letter", LetterArgs{messageId});
    UpdateUi(); // it has been read
}

void InboxScreen::OnDeleteAllMessagesClick() {
    const bool isSure = co_await confirm.Show(GetString("inbox_delete_all_question"), GetString("inbox_delete_all"));
    // Refusing leaves the letters as they are.
    if (!isSure) co_return;
    Postman().DeleteAllMessages();
    UpdateUi();
}
