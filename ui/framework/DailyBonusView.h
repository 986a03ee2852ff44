#pragma once
#include "GamePopup.h"

class SportsTeam;

// Ten days of presents: training points that grow, and a legend on the tenth.
class DailyBonusView : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(int currentBonusDay MEMBER currentBonusDay NOTIFY Changed)
    Q_PROPERTY(QString reward MEMBER reward NOTIFY Changed)
    Q_PROPERTY(QString legendaryPlayerLabel MEMBER legendaryPlayerLabel NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    void Show();
    Q_INVOKABLE QString GetNextBonusLabel() const;      // it runs

private:
    void GiveBonus();
    void AddLegendaryPlayer(const Season& season, const std::shared_ptr<SportsTeam>& team);

    int currentBonusDay = 0;
    double nextBonusTs = 0;
    bool hasLegends = true;                     // on the tenth day
    QString reward, legendaryPlayerLabel;
};
