/*
 * Declares the card that NextGameScreen shows between seasons. It keeps no season or team itself
 * but reads them through the screen, and its buttons act on the screen too.
 */
#pragma once
#include "QuindrelComponent.h"

// Only declared, because NextGameScreen.h includes this header to hold the card by value;
// including it here would close a circle.
class NextGameScreen;

// The weeks between two seasons, one at a time.
class OffseasonCard : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString text MEMBER text NOTIFY Changed)
    Q_PROPERTY(QString leaving MEMBER leaving NOTIFY Changed)
    Q_PROPERTY(QString roster MEMBER roster NOTIFY Changed)
    Q_PROPERTY(bool isMarketOpen MEMBER isMarketOpen NOTIFY Changed)
    Q_PROPERTY(bool isLastStep MEMBER isLastStep NOTIFY Changed) // the text says: start the season
public:
    explicit OffseasonCard(NextGameScreen& screen);
    void UpdateUi();

    Q_INVOKABLE void OnRosterClick();
    Q_INVOKABLE void OnFreeAgentsClick();
    Q_INVOKABLE void OnAdvanceTimeClick();
    Q_INVOKABLE void OnStartSpringTrainingClick();

private:
    // Refers to the owner, which holds the card as a member and so outlives it.
    NextGameScreen& screen;
    QString DescribeLeaving() const;

    QString title, text, leaving, roster;
    bool isMarketOpen = false, isLastStep = false;
};
