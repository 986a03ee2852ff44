/*
 * Declares the history page: a model of season rows and a list of chart points, both filled by
 * UpdateUi.
 */
#pragma once
#include "AbstractDetailsScreen.h"
#include "ChartPoint.h"
#include "FigureRow.h"
#include "Rows.h"

struct PlayerHistorySeasonRow {
    Q_GADGET
    QML_VALUE_TYPE(playerHistorySeasonRow)
    Q_PROPERTY(QString year MEMBER year)
    Q_PROPERTY(QString team MEMBER team)
    Q_PROPERTY(QString games MEMBER games)
    Q_PROPERTY(QVariantList figures MEMBER figures)
public:
    bool operator==(const PlayerHistorySeasonRow&) const = default;

    QString year, team, games;
    // The season's figures only, without a career column.
    QVariantList figures;
};

// What a player did in his last three seasons, and how good he was in all of them.
class PlayerHistoryScreen : public AbstractDetailsScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* seasons READ GetSeasons CONSTANT)
    Q_PROPERTY(QList<ChartPoint> ratings MEMBER ratings NOTIFY Changed)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_PLAYER_HISTORY"; }
    RowsModel* GetSeasons() { return &seasons; }

private:
    // Replaces rows and points completely at each call, then emits Changed for the ratings.
    void UpdateUi() override;

    Rows<PlayerHistorySeasonRow> seasons;
    // Oldest first, unlike the rows, and empty for a member of the hall of fame.
    QList<ChartPoint> ratings;
};
