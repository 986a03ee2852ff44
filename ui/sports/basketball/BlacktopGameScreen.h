/*
 * Declares the screen of a street match, which is watched to its end and then shows its result on
 * the same screen. While it runs, the court and the score are what changes; CloseGame fills the
 * verdict, the best man and both lists of scorers and sets hasEnded. OnOnceMoreClick leaves and
 * loads the screen again with the same opponent.
 */
#pragma once
#include "BasketballCourt.h"
#include "WatchedMatchScreen.h"

class BlacktopGame;
struct BlacktopTeam;

// Who played in the street, and how many points he made.
struct BlacktopScorerRow {
    Q_GADGET
    QML_VALUE_TYPE(blacktopScorerRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(int points MEMBER points)
public:
    QString name, portrait;
    // What he made in this match, and what the rows are sorted by, highest first.
    int points = 0;
    bool operator==(const BlacktopScorerRow&) const = default;
};

// A match in the street, to its end: who won, who scored, and whether anybody has enough breath for another one.
class BlacktopGameScreen : public WatchedMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(bool hasEnded MEMBER hasEnded NOTIFY Changed)
    Q_PROPERTY(QString verdict MEMBER verdict NOTIFY Changed)
    Q_PROPERTY(QString best MEMBER best NOTIFY Changed)
    Q_PROPERTY(QString bestPortrait MEMBER bestPortrait NOTIFY Changed)
    Q_PROPERTY(QColor bestColor MEMBER bestColor NOTIFY Changed)
    Q_PROPERTY(RowsModel* ownScorers READ GetOwnScorers CONSTANT)
    Q_PROPERTY(RowsModel* otherScorers READ GetOtherScorers CONSTANT)
    Q_PROPERTY(BasketballCourt* court READ GetCourt CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_BLACKTOP_GAME"; }

    Q_INVOKABLE void OnOnceMoreClick();

    RowsModel* GetOwnScorers() { return &ownScorers; }
    RowsModel* GetOtherScorers() { return &otherScorers; }
    BasketballCourt* GetCourt() { return &court; }

protected:
    bool OpenGame() override;
    bool IsGameFinished() const override;
    void PlayAction() override;
    void PlayToTheEnd() override;
    void UpdateInGameUi() override;
    const char* GetEndSound() const override { return "net"; }
    QString GetEndText() const override { return GetString("street_over"); }
    void CloseGame() override;

private:
    // From the navigation arguments; kept for the whole visit, since another match needs it again.
    int opponentId = 0;
    // Made in OpenGame and used unchecked elsewhere, so the match may be played only after that
    // returned true.
    std::shared_ptr<BlacktopGame> match;
    // The best man's name and portrait stay empty until the end, and also after it if nobody
    // scored.
    QString background, verdict, best, bestPortrait;
    QColor bestColor;
    bool hasEnded = false;
    // Filled once, at the end, from those on the floor at that time.
    Rows<BlacktopScorerRow> ownScorers, otherScorers;
    BasketballCourt court{this};
};
