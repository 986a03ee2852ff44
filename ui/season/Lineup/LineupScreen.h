/*
 * One list screen for several uses, told apart by its flags: free agents, a picker, or a team's
 * squad. The flags come from the navigation arguments and must be in place before the rows are
 * built, since the title, the filters and each row's second line depend on them. The popups and
 * the row model belong to the screen, and QML gets pointers to them that don't change.
 */
#pragma once
#include "AbstractLineupScreen.h"
#include "EditTeamSheet.h"
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"
#include "LineupRow.h"
#include "Rows.h"

// A club's players in a list, whatever they play: the coach's own, another club's, those without a club, or a choice of one.
class LineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isFreeAgents MEMBER isFreeAgents NOTIFY Changed)
    Q_PROPERTY(bool isInPickerMode MEMBER isInPickerMode NOTIFY Changed)
    Q_PROPERTY(bool isInArcadeMode READ IsInArcadeMode CONSTANT)
    Q_PROPERTY(bool isInMyPlayerMode READ IsInMyPlayerMode CONSTANT)
    Q_PROPERTY(bool hasMinorTeam READ HasMinorTeam CONSTANT)
    Q_PROPERTY(QString rivalry MEMBER rivalry NOTIFY Changed)
    Q_PROPERTY(QString positionFilter MEMBER positionFilter NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
    Q_PROPERTY(GameBottomSheet* menu READ GetMenu CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(EditTeamSheet* editTeamSheet READ GetEditTeamSheet CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Choice GetChoice() const override;
    void OnRowClick(const QString& playerId) override;
    // Depends on the mode, so it is right only once OnNavigateTo has read the arguments.
    QString GetScreenNameForAnalytics() const override { return isFreeAgents ? "SCREEN_FREE_AGENTS" : "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnFilterFreeAgentsClick();

    Q_INVOKABLE void OnMenuClick() { menu.Show(); }
    Q_INVOKABLE void OnHelpClick();
    Q_INVOKABLE void OnAwardsClick();
    Q_INVOKABLE void MakeTeamRival();
    Q_INVOKABLE void OnFreeAgentsClick();
    Q_INVOKABLE void OnMinorTeamClick();
    Q_INVOKABLE void OnTrainingClick();
    Q_INVOKABLE void OnSearchClick();
    Q_INVOKABLE void OnEditTeamClick();
    Q_INVOKABLE void OnShareLineupClick();

    bool HasMinorTeam() const;
    RowsModel* GetPlayers() { return &players; }
    GameBottomSheet* GetMenu() { return &menu; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    EditTeamSheet* GetEditTeamSheet() { return &editTeamSheet; }

private:
    // Accepts any team, whichever sport it plays.
    bool CanShow(const SportsTeam&) const override { return true; }
    // Rebuilds all the rows from the team and the current filters.
    void ShowTeam() override;
    bool IsRival() const;

    // No value means no filter, which differs from position 0.
    std::optional<int> filteredPosition, continentToFilterId;
    bool isFreeAgents = false, isInPickerMode = false;
    QString rivalry, positionFilter;
    Rows<LineupRow> players;
    GameBottomSheet menu{this};
    GenericStringPickerPopup picker{this};
    EditTeamSheet editTeamSheet{this};
};
