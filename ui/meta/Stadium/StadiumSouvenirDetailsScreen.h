/*
 * Declares a screen for a single souvenir, with two buttons that lead round its section without a
 * new navigation.
 */
#pragma once
#include "StadiumBaseScreen.h"

#include <QColor>

// A monument, what stands written on it, and its neighbours.
class StadiumSouvenirDetailsScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString honour MEMBER honour NOTIFY Changed)
    Q_PROPERTY(QColor tone MEMBER tone NOTIFY Changed)
    Q_PROPERTY(QString icon MEMBER icon NOTIFY Changed)
    Q_PROPERTY(QString text MEMBER text NOTIFY Changed)
    Q_PROPERTY(QString place MEMBER place NOTIFY Changed)
    Q_PROPERTY(bool hasNeighbours MEMBER hasNeighbours NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SOUVENIRS_DETAILS"; }

    Q_INVOKABLE void OnPreviousSouvenirClick() { Step(-1); }
    Q_INVOKABLE void OnNextSouvenirClick() { Step(1); }

private:
    void UpdateUi() override;
    // Takes -1 or 1; the wrap adds the count only once, so larger steps back could fall below
    // zero.
    void Step(int direction);

    // souvenirId is the state; the other texts are derived from it in UpdateUi.
    QString souvenirId, name, honour, icon, text, place;
    QColor tone;
    bool hasNeighbours = false;
};
