#pragma once
#include "GamePopup.h"

struct Scenario;

// What a scenario is about, how long it lasts, and what has to be true at its end.
class ScenarioDetails : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString limit MEMBER limit NOTIFY Changed)
    Q_PROPERTY(QString description MEMBER description NOTIFY Changed)
    Q_PROPERTY(QStringList conditions MEMBER conditions NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    static QString GetLimit(const Scenario& scenario);          // none where it never ends

    void SetScenario(const Scenario& scenario);
    void SetRunning(const Season& season);                      // the one that is played in this league, if any
    Q_INVOKABLE void OnReadClick() { Show(); }

private:
    QString name, limit, description;
    QStringList conditions;
};
