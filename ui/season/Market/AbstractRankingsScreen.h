/*
 * Gives rankings a common base: a derived screen fills tabs and answers GetRows, and the base
 * keeps the selected tab and the rows.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"

#include <QColor>
#include <QStringList>

struct RankingRow {
    Q_GADGET
    QML_VALUE_TYPE(rankingRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int rank MEMBER rank)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString stats MEMBER stats)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam)
public:
    QString id;
    int rank = 0;
    QString name, detail, stats, picture; // a player's face, or a club's crest
    QColor shirt;
    bool isPlayerTeam = false;
    // Not a property, so QML doesn't see it; UpdateTabIndex reads it to tell whether there is
    // anything to rank yet.
    double value = 0;
    bool operator==(const RankingRow&) const = default;
};

// The league's best by one figure at a time.
class AbstractRankingsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Rankings derive from it")
    Q_PROPERTY(QStringList tabs MEMBER tabs NOTIFY Changed)
    Q_PROPERTY(int selectedTabIndex MEMBER SelectedTabIndex NOTIFY Changed)
    Q_PROPERTY(RowsModel* ranking READ GetRanking CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Q_INVOKABLE void UpdateTabIndex(int index);
    Choice GetChoice() const override { return {&ranking, "Lineup/Lineup"}; }

    RowsModel* GetRanking() { return &ranking; }

protected:
    // UpdateTabIndex calls it with a tab inside the range of tabs, and not at all while tabs is
    // empty.
    virtual std::vector<RankingRow> GetRows(int tab) const = 0;

    // To be filled before UpdateTabIndex runs, or the ranking stays empty and the selection falls
    // back to 0.
    QStringList tabs;
    int SelectedTabIndex = 0;

private:
    Rows<RankingRow> ranking;
};
