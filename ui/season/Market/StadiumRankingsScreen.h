#pragma once
#include "AbstractRankingsScreen.h"

// The league's grounds: the fullest, and those with the best food, shops and days out.
class StadiumRankingsScreen : public AbstractRankingsScreen {
    Q_OBJECT
    QML_ELEMENT
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_RANKINGS"; }
    void OnRowClick(const QString& id) override;

private:
    std::vector<RankingRow> GetRows(int tab) const override;
};
