/*
 * The list of letters as QML sees it: the rows, the question asked before deleting, and the taps
 * on both. GetChoice pairs the rows with the screen that shows a single letter.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "MessageRow.h"
#include "Rows.h"

// Letters to the coach.
class InboxScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* messages READ GetMessages CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Choice GetChoice() const override { return {&messages, "Inbox/Letter"}; }
    void OnRowClick(const QString& messageId) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_INBOX_LIST"; }

    Q_INVOKABLE void OnDeleteAllMessagesClick();

    RowsModel* GetMessages() { return &messages; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    // Replaces all rows with fresh ones from the postman.
    void UpdateUi();

    Rows<MessageRow> messages;
    ConfirmPopup confirm{this};
};
