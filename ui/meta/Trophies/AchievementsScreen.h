/*
 * Declares a screen that shows the coach's level, and the achievements as one card per category.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "AchievementRow.h"
#include "Rows.h"

// All there is to achieve, and how far the coach has come.
class AchievementsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString level MEMBER level NOTIFY Changed)
    Q_PROPERTY(QString levelName MEMBER levelName NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(RowsModel* cards READ GetCards CONSTANT)
public:
    // Fills everything anew, also on the way back, so what was unlocked in the meantime shows.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_ACHIEVEMENTS"; }

    Q_INVOKABLE void OnShareClick(const QString& name);

    // The model stays the same object; only its rows are replaced.
    RowsModel* GetCards() { return &cards; }

private:
    QString level, levelName, hint;
    Rows<AchievementsCard> cards;
};
