/*
 * Turns a scouted player and the report on him into ready texts and a portrait for one row of a
 * list.
 */
#include "ProspectRow.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "ScoutingReport.h"
#include "SportsPlayer.h"
#include "TeamUiUtils.h"

using Component = QuindrelComponent;

// Inside the initialisers, report means the parameter and not the member of that name. An accuracy
// level outside the string array gives an empty text.
ProspectRow::ProspectRow(const SportsPlayer& prospect, const QString& scoutName, const ScoutingReport& report, const QString& clubColor)
    : id(prospect.Id), name(prospect.Name),
      subtitle(Component::GetString("international_prospect_subtitle", PlayerUiHelper::GetPlayerPositionLabel(prospect), prospect.Age, prospect.OriginCity)),
      portrait(TeamUiUtils::GetPortrait(prospect, clubColor)), report(report.ReportText),
      accuracy(Component::GetStringArray("scouting_accuracy_levels").value(report.AccuracyLevel)),
      scout(Component::GetString("international_prospect_scouted_by", scoutName)), rating(report.Rating) {}
