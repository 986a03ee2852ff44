/*
 * Declares the draft screen and the small chip type it lists. The view reads state through
 * properties, the plain ones sharing the single Changed signal, and calls back through the
 * invokable click methods. Private fields hold the draft class and engine, the phase, the filter
 * and the rows. The lists and popups are members whose addresses stay the same while the screen
 * lives, so their properties are constant and only their contents change.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "DraftDetailsDialog.h"
#include "DraftPickRow.h"
#include "GenericStringPickerPopup.h"
#include "Rows.h"

#include <set>

// A forward declaration is enough, because the header only holds a shared pointer to the engine.
class CommonDraftEngine;

// The default equality compares text and state together, so a chip that was merely switched counts
// as different.
struct DraftChip {
    Q_GADGET
    QML_VALUE_TYPE(draftChip)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(bool isOn MEMBER isOn)
public:
    QString text;
    bool isOn = false;
    bool operator==(const DraftChip&) const = default;
};

// The year's prospects. For weeks the user marks those whom his scouts shall watch; on draft day the clubs choose, one after the
// other, until it is his turn. What has been chosen is kept, so he can leave and go on later.
class DraftScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DraftScreen::Phase phase MEMBER phase NOTIFY Changed)
    Q_PROPERTY(RowsModel* prospects READ GetProspects CONSTANT)
    Q_PROPERTY(RowsModel* chips READ GetChips CONSTANT)
    Q_PROPERTY(RowsModel* order READ GetOrder CONSTANT)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString round MEMBER round NOTIFY Changed)
    Q_PROPERTY(QString turn MEMBER turn NOTIFY Changed)
    Q_PROPERTY(QString lastPick MEMBER lastPick NOTIFY Changed)
    Q_PROPERTY(QString startLabel MEMBER startLabel NOTIFY Changed)
    Q_PROPERTY(bool isCoachTurn MEMBER isCoachTurn NOTIFY Changed)
    Q_PROPERTY(bool canAutoScout MEMBER canAutoScout NOTIFY Changed)
    Q_PROPERTY(GameBottomSheet* menu READ GetMenu CONSTANT)
    Q_PROPERTY(DraftDetailsDialog* details READ GetDetails CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    enum Phase { Scouting, DraftDay, Drafting };
    Q_ENUM(Phase)

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    void OnNavigateFrom() override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_NEXT_GAME"; }

    // Prospects are named by player id, which stays valid when filtering moves the rows; chips are
    // named by their index in the list.
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnFavoriteClick(const QString& playerId);
    Q_INVOKABLE void OnUniversityClick(const QString& playerId);
    Q_INVOKABLE void OnChipClick(int index);

    Q_INVOKABLE void OnStartDraftDayClick();
    Q_INVOKABLE void OnRevealPlayerClick();
    Q_INVOKABLE void OnDraftPlayerClick();

    Q_INVOKABLE void OnMenuClick() { menu.Show(); }
    Q_INVOKABLE void OnListPicksClick();
    Q_INVOKABLE void OnAutoScoutClick();
    Q_INVOKABLE void OnAutoPickClick();
    Q_INVOKABLE void OnScoutsClick();
    Q_INVOKABLE void OnUniversitiesClick();

    // The getters hand out addresses of members. The screen keeps ownership, so nobody may delete
    // these or keep them longer than the screen.
    RowsModel* GetProspects() { return &prospects; }
    RowsModel* GetChips() { return &chips; }
    RowsModel* GetOrder() { return &order; }
    GameBottomSheet* GetMenu() { return &menu; }
    DraftDetailsDialog* GetDetails() { return &details; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    Background PlayDraft();
    void Draft(const std::shared_ptr<SportsPlayer>& player);
    void FinishDraft();
    void DisplayPlayersList();
    void DisplayTurn();
    std::vector<DraftPickRow> ListNextPicks(std::size_t count) const;
    bool HasScouts();

    std::shared_ptr<DraftClass> draftClass;
    std::shared_ptr<CommonDraftEngine> draftEngine;
    Phase phase = Scouting;
    int loop = 0;                                   // the running one; those before it end
    bool isCoachTurn = false, canAutoScout = false;
    ClubView club;                                  // whose turn it is
    QString round, turn, lastPick, startLabel;
    QStringList positions;                          // of this class, as the chips name them
    // A set, so a position is held once however often it is added; it starts empty.
    std::set<QString> wantedPositions;
    bool areFavoritesWanted = false;
    Rows<DraftPlayerRow> prospects;
    Rows<DraftChip> chips;
    Rows<DraftPickRow> order;
    // These popups get the screen as their parent but are members, so they are destroyed with it
    // before its base class is.
    GameBottomSheet menu{this};
    DraftDetailsDialog details{this};
    GenericStringPickerPopup picker{this};
};
