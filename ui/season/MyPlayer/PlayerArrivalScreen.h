/*
 * Declares the arrival page as a set of plain values for QML, which OnNavigateTo fills together.
 * They are copies, so the page does not follow later changes to the player.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"

// A legend joins the club.
class PlayerArrivalScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString nickname MEMBER nickname NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString position MEMBER position NOTIFY Changed)
    Q_PROPERTY(int rating MEMBER rating NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PLAYER_ARRIVAL"; }

private:
    ClubView club;
    QString background, name, nickname, portrait, position;
    // Stays 0, and the texts empty, until a player has been found.
    int rating = 0;
};
