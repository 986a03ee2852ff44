/*
 * Gives QML a screen that leads a career player through his college cup, with page telling which
 * of the four stages is shown. Texts, clubs and flags are plain members that share the one signal
 * Changed, so new values reach QML only once it is emitted, and several can be announced together.
 * The table and the results are models that stay the same object while their rows change. The cup
 * itself is held by shared pointer, and the way to the club runs through Finish.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "CollegeCupRows.h"
#include "Rows.h"

// Forward declarations are enough, as both types appear here only behind a shared_ptr or a
// reference. A source that looks inside them has to include their headers.
class GameScore;
class WorldCup;

// The cup of the universities, which a single player's career can begin with: at most three games, and then the club. Whoever
// leaves comes back to where it stands.
class MyPlayerCollegeCupScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(MyPlayerCollegeCupScreen::Page page MEMBER page NOTIFY Changed)
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(ClubView university MEMBER university NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView visitor MEMBER visitor NOTIFY Changed)
    Q_PROPERTY(QString homeRecord MEMBER homeRecord NOTIFY Changed)
    Q_PROPERTY(QString visitorRecord MEMBER visitorRecord NOTIFY Changed)
    Q_PROPERTY(ClubView champion MEMBER champion NOTIFY Changed)
    Q_PROPERTY(bool hasWon MEMBER hasWon NOTIFY Changed)
    Q_PROPERTY(RowsModel* table READ GetTable CONSTANT)
    Q_PROPERTY(RowsModel* results READ GetResults CONSTANT)
public:
    // Registered with Q_ENUM below, so that QML can name the pages instead of comparing numbers.
    enum Page : int { Start, CurrentGame, Champion, Summary };
    Q_ENUM(Page)

    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_COLLEGE_CUP"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::WORLD_CUP; }
    void Finish(bool shouldEnablePreviousScreen) override;
    bool HasWayBack() const override { return true; }

    Q_INVOKABLE void OnReadyToStartClick();
    Q_INVOKABLE void OnPlayNextGameClick();
    Q_INVOKABLE void OnResultClick(const QString& gameId);
    Q_INVOKABLE void OnFinishCupForGood();
    Q_INVOKABLE void OnGoToClubClick() { Finish(true); }

    // Hands out the address of a member: the model lives exactly as long as the screen, which is
    // why its property can be CONSTANT.
    RowsModel* GetTable() { return &table; }
    RowsModel* GetResults() { return &results; }

private:
    void OnPlayerFound() override;
    void UpdateUi() override;
    void UpdateCurrentGameUi();
    void UpdateChampionUi();
    void ListTable();
    void ListResults();
    std::shared_ptr<GameScore> FindOwnGame() const;
    QString GetRecord(const QString& teamId) const;
    QString DescribeOwnLine(const GameScore& game) const;
    void SeeResult(const std::shared_ptr<GameScore>& game);

    std::shared_ptr<WorldCup> worldCup;                 // none once it is over for good
    Page page = Start;
    QString title, hint, portrait, homeRecord, visitorRecord;
    ClubView university, home, visitor, champion;
    bool hasWon = false;
    Rows<CollegeRecordRow> table;
    Rows<CollegeResultRow> results;
};
