#pragma once
#include "AbstractRankingsScreen.h"

// The clubs, by what their players have done together.
class TeamRankingsScreen : public AbstractRankingsScreen {
    Q_OBJECT
    QML_ELEMENT
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TEAM_RANKINGS"; }
    void OnRowClick(const QString& id) override;

private:
    std::vector<RankingRow> GetRows(int tab) const override;
};
