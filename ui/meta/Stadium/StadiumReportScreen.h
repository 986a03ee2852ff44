/*
 * Declares a screen that shows the season's figures as finished texts and owns the sheet on which
 * prices are edited. The values are all filled by UpdateUi, so they are only as fresh as its last
 * run.
 */
#pragma once
#include "StadiumBaseScreen.h"
#include "StadiumPricesSheet.h"

#include <QStringList>

// The season so far: who came and what they wear, where the ground stands in the league, what things cost, and whether it can grow.
class StadiumReportScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString lastAttendance MEMBER lastAttendance NOTIFY Changed)
    Q_PROPERTY(QString averageAttendance MEMBER averageAttendance NOTIFY Changed)
    Q_PROPERTY(QString ticketHolders MEMBER ticketHolders NOTIFY Changed)
    Q_PROPERTY(QStringList places MEMBER places NOTIFY Changed)
    Q_PROPERTY(QString shirts MEMBER shirts NOTIFY Changed)
    Q_PROPERTY(QStringList shirtNames MEMBER shirtNames NOTIFY Changed)
    Q_PROPERTY(QStringList shirtCounts MEMBER shirtCounts NOTIFY Changed)
    Q_PROPERTY(QString prices MEMBER prices NOTIFY Changed)
    Q_PROPERTY(QString tourists MEMBER tourists NOTIFY Changed)
    Q_PROPERTY(QString extension MEMBER extension NOTIFY Changed)
    Q_PROPERTY(bool canBuild MEMBER canBuild NOTIFY Changed)
    Q_PROPERTY(StadiumPricesSheet* pricesSheet READ GetPricesSheet CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_REPORT"; }

    Q_INVOKABLE void OnPricesClick();
    Q_INVOKABLE void OnExtensionBuildClick();
    Q_INVOKABLE void OnRankingsClick() { NavigateToScreen("Stadium/StadiumRankings"); }

    // Points to a member, so it stays the same for the screen's whole life and is valid no longer
    // than that.
    StadiumPricesSheet* GetPricesSheet() { return &pricesSheet; }

private:
    void UpdateUi() override;
    // Emits nothing itself; UpdateUi calls it before its own Changed.
    void CountShirts();

    // An empty shirts, tourists or extension means that there is nothing to tell there.
    QString lastAttendance, averageAttendance, ticketHolders, shirts, prices, tourists, extension;
    // shirtNames and shirtCounts belong together by index and must grow in step.
    QStringList places, shirtNames, shirtCounts;
    bool canBuild = false;
    StadiumPricesSheet pricesSheet{this};
};
