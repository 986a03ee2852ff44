#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "EditTeamSheet.h"
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"
#include "LineupRow.h"
#include "Rows.h"
#include "SoccerTeam.h"
#include "StrategyPicker.h"
#include "TutorialView.h"

// A club's players, on the pitch or in a list: the coach's own line-up, another club's, those without a club, or a choice of one.
class LineupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam NOTIFY Changed)
    Q_PROPERTY(bool isFreeAgents MEMBER isFreeAgents NOTIFY Changed)
    Q_PROPERTY(bool isInPickerMode MEMBER isInPickerMode NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(bool canSwap READ CanSwap NOTIFY Changed)
    Q_PROPERTY(bool isPitch READ IsPitch NOTIFY Changed)
    Q_PROPERTY(bool hasPitch READ HasPitch NOTIFY Changed)
    Q_PROPERTY(bool isInArcadeMode READ IsInArcadeMode CONSTANT)
    Q_PROPERTY(bool isInMyPlayerMode READ IsInMyPlayerMode CONSTANT)
    Q_PROPERTY(bool hasMinorTeam READ HasMinorTeam CONSTANT)
    Q_PROPERTY(QString rivalry MEMBER rivalry NOTIFY Changed)
    Q_PROPERTY(QString formation MEMBER formation NOTIFY Changed)
    Q_PROPERTY(QString mentality MEMBER mentality NOTIFY Changed)
    Q_PROPERTY(QString captain MEMBER captain NOTIFY Changed)
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString positionFilter MEMBER positionFilter NOTIFY Changed)
    Q_PROPERTY(QString swapTitle MEMBER swapTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* eleven READ GetEleven CONSTANT)
    Q_PROPERTY(RowsModel* others READ GetOthers CONSTANT)
    Q_PROPERTY(RowsModel* othersInFull READ GetOthersInFull CONSTANT)
    Q_PROPERTY(RowsModel* roster READ GetRoster CONSTANT)
    Q_PROPERTY(GameBottomSheet* menu READ GetMenu CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(EditTeamSheet* editTeamSheet READ GetEditTeamSheet CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    enum PlayerTypeDisplay : int { Pitch, Roster };

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return isFreeAgents ? "SCREEN_FREE_AGENTS" : "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnDisplayPitchClick() { Display(Pitch); }
    Q_INVOKABLE void OnDisplayRosterClick() { Display(Roster); }
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void SelectPlayer(const QString& playerId);
    Q_INVOKABLE void OnSwap(const QString& replacementId);
    Q_INVOKABLE void SwapPlayers(const QString& toId, const QString& fromId);

    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnChangeFormationClick();
    Q_INVOKABLE void OnMentalityClick();
    Q_INVOKABLE void OnPickCaptainClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick();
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
    RowsModel* GetEleven() { return &eleven; }
    RowsModel* GetOthers() { return &others; }
    RowsModel* GetOthersInFull() { return &othersInFull; }
    RowsModel* GetRoster() { return &roster; }
    GameBottomSheet* GetMenu() { return &menu; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    EditTeamSheet* GetEditTeamSheet() { return &editTeamSheet; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    bool CanSwap() const { return isEditable && !IsTutorialInProgress(); }
    bool IsPitch() const { return currentDisplayType == Pitch; }
    bool IsRival() const { return selectedTeam && selectedTeam->Id == coachTeam->RivalTeamId; }
    bool HasPitch() const { return footballTeam != nullptr; }
    void Display(PlayerTypeDisplay type);
    void UpdateUi();
    void DisplayPitch();
    void DisplayRoster();
    static std::shared_ptr<SportsTeam> FindSelection(const QString& teamId);
    SoccerTeam::PlayerList GetReplacements(const SoccerPlayer& player) const;

    std::shared_ptr<SportsTeam> selectedTeam;
    std::shared_ptr<SoccerTeam> footballTeam;           // the same, where it plays on a pitch
    PlayerTypeDisplay currentDisplayType = Pitch;
    std::optional<int> filteredPosition, continentToFilterId;
    bool isSelection = false;           // for the world cup: only to look at
    bool isPlayerTeam = false, isFreeAgents = false, isRosterMode = false, isInPickerMode = false, isEditable = false;

    ClubView club;
    QString title, rivalry, formation, mentality, captain, tactics, positionFilter, swapTitle, selectedPlayerId;
    Rows<LineupToken> eleven, others; // others: the substitutes, or who can take the selected player's place
    Rows<LineupRow> othersInFull;       // where there is room for a list
    Rows<LineupRow> roster;
    GameBottomSheet menu{this};
    GenericStringPickerPopup picker{this};
    StrategyPicker strategyPicker{this};
    EditTeamSheet editTeamSheet{this};
    TutorialView tutorial{this, {4, 8, 9}};
};
