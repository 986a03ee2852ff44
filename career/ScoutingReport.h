/*
 * Carries one scout's verdict on one prospect, linking the two by id.
 */
#pragma once
#include <QString>

// What a scout thinks of a prospect.
struct ScoutingReport {
    // The values serve as array indexes in ScoutingEngine, so their order must stay.
    enum ScoutingReportAccuracy : int { LOW, MEDIUM, HIGH };
    static constexpr int BEST_RATING = 80;

    QString ScoutId, PlayerId;
    ScoutingReportAccuracy AccuracyLevel = LOW;
    int Rating = 0;
    float VariationFactor = 1;
    QString ReportText;

    ScoutingReport() = default;
    ScoutingReport(const QString& scoutId, const QString& playerId) : ScoutId(scoutId), PlayerId(playerId) {}
};
