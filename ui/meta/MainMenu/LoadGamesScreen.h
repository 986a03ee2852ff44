/*
 * Declares the list of saved games and the row it is made of. A row is a plain value with texts
 * ready to show, so the view needs no access to the save itself. The screen owns the rows and the
 * dialog that confirms a deletion, and gives QML pointers to both.
 */
#pragma once
#include "AbstractScreen.h"
#include "ConfirmPopup.h"
#include "Rows.h"

struct GameSaveMetadata;

struct GameSaveRow {
    Q_GADGET
    QML_VALUE_TYPE(gameSaveRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString team MEMBER team)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString ball MEMBER ball)
public:
    QString id, team, crest, detail, ball;
    bool operator==(const GameSaveRow&) const = default;

    // Static and public, as the main menu describes its last game with it too.
    static QString DescribeDay(const GameSaveMetadata& save);          // "Season 3, day 12"
};

// The user's games, to load one or to take one off the list.
class LoadGamesScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* games READ GetGames CONSTANT)
    Q_PROPERTY(bool isSortingByDate MEMBER isSortingByDate NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* deleteSaveDialog READ GetDeleteSaveDialog CONSTANT)
public:
    RowsModel* GetGames() { return &games; }
    ConfirmPopup* GetDeleteSaveDialog() { return &deleteSaveDialog; }

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Q_INVOKABLE void OnSortByDateClick();
    Q_INVOKABLE void OnSaveClick(const QString& gameId);
    Q_INVOKABLE void OnDeleteSaveClick(QString gameId);

private:
    void UpdateUi();

    Rows<GameSaveRow> games;
    // Belongs to the screen and isn't saved by it, so a new screen starts with the newest game on
    // top.
    bool isSortingByDate = true;
    ConfirmPopup deleteSaveDialog{this};
};
