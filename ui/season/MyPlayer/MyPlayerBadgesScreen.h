#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "BadgeRow.h"

// All badges, by category: those he has, and what the others take.
class MyPlayerBadgesScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString unlocked MEMBER unlocked NOTIFY Changed)
    Q_PROPERTY(QVariantList categories MEMBER categories NOTIFY Changed)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_BADGES"; }

private:
    void UpdateUi() override;

    QString unlocked;
    QVariantList categories; // of BadgeCategoryRow
};
