/*
 * Declares the feed block of the hub. It owns the rows that QML lists and borrows the screen for
 * the team and for navigation.
 */
#pragma once
#include "PersonaRow.h"
#include "QuindrelComponent.h"
#include "Rows.h"

class NextGameScreen;

// The league's feed: its newest posts.
class PersonaView : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* posts READ GetPosts CONSTANT)
public:
    explicit PersonaView(NextGameScreen& screen);
    void UpdateUi();
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnArticleClick(const QString& articleId);
    Q_INVOKABLE void OnWriteClick();
    RowsModel* GetPosts() { return &posts; }

private:
    NextGameScreen& screen;
    // Refilled in place by UpdateUi, so the pointer given to QML stays valid.
    Rows<PersonaRow> posts;
};
