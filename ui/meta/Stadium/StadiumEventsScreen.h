/*
 * Gives QML the events and the sheet that asks for a name. A row carries the event's own id, which
 * comes back in OnEventClick.
 */
#pragma once
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumNameSheet.h"
#include "StadiumRow.h"

// What can be held at the next home match.
class StadiumEventsScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* events READ GetEvents CONSTANT)
    Q_PROPERTY(StadiumNameSheet* nameSheet READ GetNameSheet CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_EVENTS"; }

    Q_INVOKABLE void OnEventClick(int id);

    RowsModel* GetEvents() { return &events; }
    StadiumNameSheet* GetNameSheet() { return &nameSheet; }

private:
    void UpdateUi() override;
    QString FindAttraction(const StadiumEvent& event) const;

    Rows<StadiumRow> events;
    // Awaited by OnEventClick, and only for events that can be customized.
    StadiumNameSheet nameSheet{this};
};
