/*
 * Declares the page of a single player and the rows of its menu. QML reads the properties and
 * calls the invokable click handlers, while texts and flags are worked out in OnPlayerFound and
 * UpdateUi and announced through Changed. Rows, popups and sheets live inside the screen and are
 * handed out as pointers that stay the same for its whole life. Actions of the menu and of the
 * contract button are private and are reached through OnMenuEntryClick and OnContractClick.
 */
#pragma once
#include "AbstractDetailsScreen.h"
#include "ConfirmPopup.h"
#include "FigureRow.h"
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"
#include "PlayerRenameDialog.h"
#include "PlayerSkillsSheet.h"
#include "Rows.h"
#include "SliceRow.h"
#include "TutorialView.h"

// What QML needs to draw a menu entry. The condition and the action stay behind in MenuEntry, and
// the id leads back to them.
struct PlayerMenuRow {
    Q_GADGET
    QML_VALUE_TYPE(playerMenuRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString opens MEMBER opens)
public:
    // Index into GetMenuEntries, not the place in the visible menu; the two differ as soon as an
    // entry is hidden.
    int id = 0;
    // An empty opens marks an entry that acts on this page or asks in a popup instead of leading
    // to a screen.
    QString text, opens;
    bool operator==(const PlayerMenuRow&) const = default;
};

// A player's page: what he can do, what he has done, what he costs, and what his coach can do with him.
class PlayerDetailsScreen : public AbstractDetailsScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString team MEMBER team NOTIFY Changed)
    Q_PROPERTY(QStringList tabs MEMBER tabs NOTIFY Changed)
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(QStringList awards MEMBER awards NOTIFY Changed)
    Q_PROPERTY(QStringList traits MEMBER traits NOTIFY Changed)
    Q_PROPERTY(QString badge MEMBER badge NOTIFY Changed)
    Q_PROPERTY(QString badgeDescription MEMBER badgeDescription NOTIFY Changed)
    Q_PROPERTY(QString badgeIcon MEMBER badgeIcon NOTIFY Changed)
    Q_PROPERTY(QString playsLike MEMBER playsLike NOTIFY Changed)
    Q_PROPERTY(QString strategy MEMBER strategy NOTIFY Changed)
    Q_PROPERTY(QStringList figureColumns MEMBER figureColumns NOTIFY Changed)
    Q_PROPERTY(QString contractButton MEMBER contractButton NOTIFY Changed)
    Q_PROPERTY(QString contractScreen MEMBER contractScreen NOTIFY Changed)
    Q_PROPERTY(bool isForSale MEMBER isForSale NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(bool canBeTrained MEMBER canBeTrained NOTIFY Changed)
    Q_PROPERTY(QString taughtSkills MEMBER taughtSkills NOTIFY Changed)
    Q_PROPERTY(bool hasMenu READ HasMenu NOTIFY Changed)
    Q_PROPERTY(bool canBeWatched MEMBER canBeWatched NOTIFY Changed)
    Q_PROPERTY(bool isWatched MEMBER isWatched NOTIFY Changed)
    Q_PROPERTY(bool isInArcadeMode READ IsInArcadeMode CONSTANT)
    Q_PROPERTY(bool hasPast READ HasPast CONSTANT)
    Q_PROPERTY(RowsModel* skills READ GetSkills CONSTANT)
    Q_PROPERTY(QVariantList slices MEMBER slices NOTIFY Changed)
    Q_PROPERTY(QVariantList figures MEMBER figures NOTIFY Changed)
    Q_PROPERTY(QVariantList worth MEMBER worth NOTIFY Changed)
    Q_PROPERTY(QVariantList contract MEMBER contract NOTIFY Changed)
    Q_PROPERTY(RowsModel* menuRows READ GetMenuRows CONSTANT)
    Q_PROPERTY(GameBottomSheet* menu READ GetMenu CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
    Q_PROPERTY(ConfirmPopup* favoritePopup READ GetFavoritePopup CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
    Q_PROPERTY(PlayerRenameDialog* renameDialog READ GetRenameDialog CONSTANT)
    Q_PROPERTY(PlayerSkillsSheet* skillsSheet READ GetSkillsSheet CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    PlayerDetailsScreen() { tutorial.CanAutoInit = false; } // it names the player, who has to be found first
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PLAYER_DETAILS"; }

    // Keeps the choice in tab, which UpdateUi does not touch, so the user stays on his tab when
    // the page is refreshed.
    Q_INVOKABLE void OnTabClick(int index);
    // One button for recall, bid, offer and extension; the flags of the player decide which it is.
    Q_INVOKABLE void OnContractClick();
    Q_INVOKABLE void OnTrainingClick();
    Q_INVOKABLE void OnStrategyClick();
    // The sheet works on the same season, team and player as the page, so all three must have been
    // found by then.
    Q_INVOKABLE void OnSkillsClick() { skillsSheet.Open(season, coachTeam, selectedPlayer); }
    Q_INVOKABLE void OnAddOrRemoveToWatchList();
    Q_INVOKABLE void OnStatsHistoryClick();
    Q_INVOKABLE void OnRankingsClick();
    Q_INVOKABLE void OnSliceClick(int index);
    Q_INVOKABLE void OnPlayerClick(const QString& playerId) { SeePlayerOfLetter(playerId); }
    Q_INVOKABLE void OnMenuClick() { menu.Show(); }
    // Takes the id of a PlayerMenuRow, not the number of the line that was clicked.
    Q_INVOKABLE void OnMenuEntryClick(int id);

    // This getter and those below point at members, so QML must not use them after the screen is
    // gone. The pointers never change, which is why the properties are CONSTANT; only what is
    // behind them does.
    RowsModel* GetSkills() { return &skills; }
    RowsModel* GetMenuRows() { return &menuRows; }
    GameBottomSheet* GetMenu() { return &menu; }
    ConfirmPopup* GetConfirm() { return &confirm; }
    ConfirmPopup* GetFavoritePopup() { return &favoritePopup; }
    GenericStringPickerPopup* GetPicker() { return &picker; }
    PlayerRenameDialog* GetRenameDialog() { return &renameDialog; }
    PlayerSkillsSheet* GetSkillsSheet() { return &skillsSheet; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    static bool HasPast();
    // Read from the rows themselves, so menuRows has to be filled before Changed is emitted.
    bool HasMenu() const { return menuRows.rowCount() > 0; }

    // Defined in the source file only, as nothing outside the class deals with entries.
    struct MenuEntry;
    static const std::vector<MenuEntry>& GetMenuEntries();

    // Prepares the flags on which UpdateUi and its helpers depend, so it has to run before them.
    void OnPlayerFound() override;
    void UpdateUi() override;
    void UpdateHeaderUi();
    void UpdateContractUi();
    void SetGameMenuOptions();
    // Gives either rows with training prices or, for the user's own player in career mode, bare
    // ratings.
    std::vector<SkillRow> DescribeSkills() const;
    QVariantList DescribeContract() const;
    QStringList GetListTitlesToDisplay() const;
    bool DoClubsMakeOffers() const;
    bool IsOnTradeBlock() const;
    bool IsFavorite() const;
    bool CanBeFavorite() const;
    // Also true for the user's own player in a career, where canBeTrained is false.
    bool CanBeTaught() const;
    // Arcade and god mode loosen this to players of other clubs.
    bool CanBeReleased() const;
    bool CanBeSentDown() const;

    void OnContractOfferClick();
    void OnTradeClick();
    void OnSendDownClick();
    void OnRemoveMinorTeamClick();
    void OnRenameClick();
    void OnEditAvatarClick();
    void OnAddOrRemoveToTradeBlock();
    void OnFavoritePlayerClick();
    void OnRetirePlayerClick();

    // The first three are set by OnPlayerFound, the other three by UpdateHeaderUi, which derives
    // canBeTrained from isEditable. None of them follows a change by itself; an update is needed.
    bool isPlayerTeam = false, isGameInProgress = false, isEditable = false, canBeTrained = false, canBeWatched = false, isWatched = false;
    int tab = 0;
    // Empty means not there: no strategy to give, no skills to teach, no contract to offer.
    QString team, badge, badgeDescription, badgeIcon, playsLike, strategy, taughtSkills, contractButton, contractScreen;
    // Turns false only for a player of another club that will not sell him while trades are open.
    bool isForSale = true;
    QStringList tabs, awards, traits, figureColumns;
    Rows<SkillRow> skills;
    QVariantList slices, figures, worth, contract;      // slices: of SliceRow
    Rows<PlayerMenuRow> menuRows;
    GameBottomSheet menu{this};
    // Two popups for two questions: confirm asks about a release, favoritePopup about naming a
    // favourite.
    ConfirmPopup confirm{this}, favoritePopup{this};
    GenericStringPickerPopup picker{this};
    PlayerRenameDialog renameDialog{this};
    PlayerSkillsSheet skillsSheet{this};
    TutorialView tutorial{this, {5, 7}};
};
