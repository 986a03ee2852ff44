#pragma once
#include "QuindrelComponent.h"

// What the season brings next, and how far it is.
class NextStepsCard : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString text MEMBER text NOTIFY Changed)
    Q_PROPERTY(QString progression MEMBER progression NOTIFY Changed)
    Q_PROPERTY(double share MEMBER share NOTIFY Changed)
public:
    using QuindrelComponent::QuindrelComponent;
    void UpdateUi(Season& season);

private:
    QString title, text, progression;
    double share = 0;                   // of the season that is over
};
