/*
 * Holds what the World Cup pages show, as properties that QML binds to, and takes their clicks
 * through invokable methods. One object serves all five pages, and `page` tells which of them is
 * up. The cup itself is kept in `worldCup`; names, records and club views are separate members, so
 * they show what was last put into them, not what the cup has become since. The changing ones
 * share the signal Changed.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "GenericStringPickerPopup.h"
#include "Rows.h"
#include "TeamPickerPopup.h"
#include "WorldCupTeamRow.h"

class GameScore;
class WorldCup;

// From the question who coaches whom to the champion. Whoever leaves comes back to where the cup stands.
class WorldCupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(WorldCupScreen::Page page MEMBER page NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString ball READ GetBall CONSTANT)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(RowsModel* offers READ GetOffers CONSTANT)
    Q_PROPERTY(RowsModel* selections READ GetSelections CONSTANT)       // while all are in it
    Q_PROPERTY(ClubView selection MEMBER selection NOTIFY Changed)
    Q_PROPERTY(QString squad MEMBER squad NOTIFY Changed)
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView visitor MEMBER visitor NOTIFY Changed)
    Q_PROPERTY(QString homeRecord MEMBER homeRecord NOTIFY Changed)
    Q_PROPERTY(QString visitorRecord MEMBER visitorRecord NOTIFY Changed)
    Q_PROPERTY(ClubView champion MEMBER champion NOTIFY Changed)
    Q_PROPERTY(bool hasWon MEMBER hasWon NOTIFY Changed)
    Q_PROPERTY(TeamPickerPopup* teamPicker READ GetTeamPicker CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* playerPicker READ GetPlayerPicker CONSTANT)
public:
    // QML sees these by name through Q_ENUM, so a renamed page breaks any QML that names it,
    // though the C++ still compiles.
    enum Page : int { Invitation, TeamOffers, Squad, Games, Champion };
    Q_ENUM(Page)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_WORLD_CUP"; }
    void Finish(bool shouldEnablePreviousScreen = true) override;
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::WORLD_CUP; }

    Q_INVOKABLE void OnReadyToStartClick();
    Q_INVOKABLE void OnSelectTeamClick(int continentId);
    Q_INVOKABLE void OnSeeLineupClick();
    Q_INVOKABLE void OnAddPlayerClick();
    Q_INVOKABLE void OnRemovePlayerClick();
    Q_INVOKABLE void OnLineupSetClick();
    Q_INVOKABLE void OnPlayNextGameClick();
    Q_INVOKABLE void OnSkipClick();
    Q_INVOKABLE void OnHelpClick() { GoToHelpPage(22); }

    QString GetBall() const;
    // Handed out by address and constant to QML: Changed says nothing about these rows, so the
    // model has to announce them itself.
    RowsModel* GetOffers() { return &offers; }
    RowsModel* GetSelections() { return &selections; }
    TeamPickerPopup* GetTeamPicker() { return &teamPicker; }
    GenericStringPickerPopup* GetPlayerPicker() { return &playerPicker; }

private:
    QString Say(const char* what) const;                // each cup in its own words
    void UpdateUi();
    void ListSelections();
    void DisplayTeamOffers();
    void UpdateSquadUi();
    void UpdateCurrentGameUi();
    void UpdateChampionUi();
    void AddPlayer(const QString& playerId);
    std::shared_ptr<GameScore> FindOwnGame() const;
    QString GetRecord(const QString& teamId) const;

    // Null until a cup is set. A shared pointer can do with the mere declaration above.
    std::shared_ptr<WorldCup> worldCup;
    bool hasAcceptedToStart = false;

    // Assigning to a MEMBER property's field in C++ emits nothing by itself, so Changed must
    // follow or QML keeps the old value.
    Page page = Invitation;
    QString name, hint, squad, homeRecord, visitorRecord;
    Rows<WorldCupTeamRow> offers, selections;
    ClubView selection, home, visitor, champion;
    bool hasWon = false;
    TeamPickerPopup teamPicker{this};
    GenericStringPickerPopup playerPicker{this};
};
