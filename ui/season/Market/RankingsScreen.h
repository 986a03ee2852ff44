/*
 * Reuses the ranking list of its base class for single players, so a chosen row leads to player
 * details.
 */
#pragma once
#include "AbstractRankingsScreen.h"

// The best players of the season.
class RankingsScreen : public AbstractRankingsScreen {
    Q_OBJECT
    QML_ELEMENT
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_RANKINGS"; }
    // Keeps the rows of the base class and replaces just the screen they open.
    Choice GetChoice() const override { return {AbstractRankingsScreen::GetChoice().Rows, "Lineup/PlayerDetails"}; }
    void OnRowClick(const QString& id) override;

private:
    std::vector<RankingRow> GetRows(int tab) const override;
};
