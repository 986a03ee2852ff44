#pragma once
#include "AbstractScreen.h"
#include "Rows.h"

class SoccerGame;

// A place on the test pitch, as one of the two clubs sees it.
struct PitchCell {
    Q_GADGET
    QML_VALUE_TYPE(pitchCell)
    Q_PROPERTY(QString player MEMBER player)
    Q_PROPERTY(bool isHome MEMBER isHome)
    Q_PROPERTY(bool hasBall MEMBER hasBall)
public:
    bool operator==(const PitchCell&) const = default;

    QString player;
    bool isHome = false, hasBall = false;
};

// For those who build the match: two clubs made for it, and one action for each press of the right arrow.
class SoccerScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString debugText MEMBER debugText NOTIFY Changed)
    Q_PROPERTY(RowsModel* cells READ GetCells CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    Q_INVOKABLE void PlayNextAction();
    RowsModel* GetCells() { return &cells; }

private:
    void UpdateUi();

    std::shared_ptr<SoccerGame> currentGame;
    QString debugText;
    Rows<PitchCell> cells;
};
