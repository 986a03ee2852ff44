/*
 * Holds the day on show, its label and its matches for QML; the two arrows just ask for the day
 * before or after and leave the limits to ShowDay.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ScoreRow.h"

// The season day by day.
class ScheduleScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString dayLabel MEMBER dayLabel NOTIFY Changed)
    Q_PROPERTY(bool hasPreviousDay READ HasPreviousDay NOTIFY Changed)
    Q_PROPERTY(bool hasNextDay READ HasNextDay NOTIFY Changed)
    Q_PROPERTY(RowsModel* games READ GetGames CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SCHEDULE"; }

    Q_INVOKABLE void OnPreviousDayClick() { ShowDay(currentDay - 1); }
    Q_INVOKABLE void OnNextDayClick() { ShowDay(currentDay + 1); }
    Q_INVOKABLE void OnGameScoreClick(const QString& gameScoreId);

    RowsModel* GetGames() { return &games; }
    bool HasPreviousDay() const { return currentDay > 0; }
    bool HasNextDay() const;

private:
    void ShowDay(int day);

    // Counts from 0, as GetGameDay does, while the label adds 1: index 4 is shown as day 5.
    int currentDay = 0;
    QString dayLabel;
    Rows<ScoreRow> games;
};
