#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"

// A play, and how often it has worked.
struct PlayRow {
    Q_GADGET
    QML_VALUE_TYPE(playRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString count MEMBER count)
    Q_PROPERTY(int percent MEMBER percent)
public:
    QString name, description, count;
    int percent = 0;
    bool operator==(const PlayRow&) const = default;
};

// What the user's club has learnt: how its plays have worked, and how others have stopped them.
class FootballStrategiesDashboardScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* offense READ GetOffense CONSTANT)
    Q_PROPERTY(RowsModel* defense READ GetDefense CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STRATEGIES"; }

    RowsModel* GetOffense() { return &offense; }
    RowsModel* GetDefense() { return &defense; }

private:
    Rows<PlayRow> offense, defense;
};
