/*
 * Runs the scouts abroad through a season. GenerateScoutingDay moves each scout on by a day: idle
 * ones may find a prospect, busy ones use up their time and report. SetScoutingDecision answers a
 * scout who waits, and FinishPickDay closes the season and empties the lists. All of them work on
 * the one World that Abroad loads on first use, and write it back with SaveListScouts.
 */
#include "DataContainer.h"
#include "DraftScouts.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SharedList.h"
#include "Sport.h"
#include "StringExtensions.h"

using ListExtensions::Sample;

namespace {

constexpr const char *PREFS_SCOUTS = "PREFS_SCOUTS", *PREFS_SCOUTING_REPORTS = "PREFS_SCOUTING_REPORTS",
                     *PREFS_SCOUTING_PLAYERS = "PREFS_SCOUTING_PLAYERS_GENERIC";
constexpr int LAST_DAYS = 3;                    // of the league: too late to begin with somebody new

}

// The three lists are loaded together and kept, so callers change the same objects until
// RestartGame or ChangeTeamInCareerMode replaces them.
ScoutingEngine::World& ScoutingEngine::Abroad() {
    if (!abroad) {
        auto& saver = *DataContainer::Instance().DataSaver;
        abroad = {saver.Load<std::vector<Scout>>(PREFS_SCOUTS, true),
                  saver.Load<std::vector<std::shared_ptr<SportsPlayer>>>(PREFS_SCOUTING_PLAYERS, true),
                  saver.Load<std::vector<ScoutingReport>>(PREFS_SCOUTING_REPORTS, true)};
    }
    return *abroad;
}

// An empty list, as in a new game or after a change of club, is filled with one scout per
// continent and saved at once.
std::vector<Scout>& ScoutingEngine::GetListScouts() {
    auto& scouts = Abroad().Scouts;
    if (!scouts.empty()) return scouts;
    const RandomExtension::Aside dice;
    for (auto& continent : ScoutingMetadata.ListContinents) {
        const QString name = Sample(continent.ListNames);
        CompleteScout(scouts.emplace_back(name, continent.Id, Sample(continent.ListCities)));
    }
    SaveListScouts();
    return scouts;
}

void ScoutingEngine::SaveListScouts() {
    auto& saver = *DataContainer::Instance().DataSaver;
    // The lists refer to each other by id: scouts to prospects, reports to both. They are
    // therefore written as one group.
    const IDataSaver::Together together(saver);
    saver.Save(PREFS_SCOUTS, Abroad().Scouts, true);
    saver.Save(PREFS_SCOUTING_PLAYERS, Abroad().Prospects, true);
    saver.Save(PREFS_SCOUTING_REPORTS, Abroad().Reports, true);
}

bool ScoutingEngine::IsAnyScoutWaiting() { return std::ranges::any_of(Abroad().Scouts, &Scout::IsWaitingADecision); }
std::shared_ptr<SportsPlayer> ScoutingEngine::GetProspectById(const QString& playerId) { return FindById(Abroad().Prospects, playerId); }

void ScoutingEngine::ChangeTeamInCareerMode() {
    draftScouts = std::make_shared<DraftScouts>();
    SaveDraftScouts();
    // An empty World, not a reset: after a reset Abroad would load the old club's scouts again
    // from the save, and GetListScouts would find nothing to create.
    abroad = World();
    GetListScouts();
}

void ScoutingEngine::GenerateScoutingDay(SportsTeam& coachTeam, IPostmanEngine& postmanEngine, int day, int daysInSeason) {
    for (auto& scout : GetListScouts()) {
        // While he waits, no day is counted, so a late decision doesn't change his accuracy.
        if (scout.IsWaitingADecision) continue;
        // An idle scout stops looking near the end: in a season of 30 days, day 26 still leaves 4
        // and passes, day 27 leaves 3 and doesn't.
        if (scout.IsBusy()) {
            if (scout.ContinueScouting()) FinishReport(coachTeam, scout, postmanEngine);
        } else if (daysInSeason - day > LAST_DAYS && ScoutingMetadata.ProspectProbability > RandomExtension::RollD100()) LookForProspect(scout);
    }
    SaveListScouts();
}

// Somebody young and unknown. Whoever isn't good enough for the scout is never heard of again.
void ScoutingEngine::LookForProspect(Scout& scout) {
    // The continent's id is used as an index here, so each Id must equal its position in
    // ListContinents; at() throws when it is out of range.
    const Continent& continent = ScoutingMetadata.ListContinents.at(scout.CurrentContinentId);
    const auto prospect = Sport::Current().MakeProspect();
    if (!prospect) return;
    prospect->GeneratePotential();
    prospect->Gender = DataContainer::Instance().GetSeason()->GetPlayersGender();
    prospect->Name = Sample(continent.ListNames);
    prospect->Age = RandomExtension::NextInt(20, 26);
    prospect->ContinentId = continent.Id;
    prospect->OriginCity = Sample(continent.ListCities);

    // He is idle, so his base rating is 0 and a new estimate is drawn. StartScouting keeps it, and
    // a LOW report later repeats it.
    const int rating = GetProspectRating(scout, *prospect, ScoutingReport::LOW);
    const int wanted[] = {0, ScoutingMetadata.ScoutSkillMediumThreshold, ScoutingMetadata.ScoutSkillHighThreshold};
    // His estimate decides, not the truth: with the default MEDIUM threshold of 40, a prospect
    // worth 45 whom he sees at 80 percent counts as 36 and is dropped.
    if (rating < wanted[scout.MinPlayerSkillLevel]) return;
    Abroad().Prospects.push_back(prospect);
    scout.StartScouting(*prospect, rating);
    Logger::Log(QString("%1 has found a prospect %2 with a rating of %3").arg(scout.Name, prospect->Name).arg(rating));
}

// They travel while the league plays, and come home the evening before its last day.
int ScoutingEngine::GetDaysLeft(const Season& season) {
    // With 30 days in the season and day 27 reached, 30 - 1 - 27 = 2 days are left.
    return season.IsInternationalScoutingOpen() ? season.DaysInSeason() - 1 - season.CurrentDay : 0;
}

int ScoutingEngine::GetExtraDays(Accuracy accuracy) {
    static constexpr int DAYS[] = {0, 1, 3};
    return DAYS[accuracy];
}

void ScoutingEngine::SetScoutingDecision(SportsTeam& coachTeam, Scout& scout, Accuracy accuracy, IPostmanEngine& postmanEngine) {
    scout.StaysFor(GetExtraDays(accuracy));
    // No extra days means the report is due now. If it waited for the next scouting day,
    // ContinueScouting would raise the days spent to 2 and the report would count as MEDIUM.
    if (accuracy == ScoutingReport::LOW) FinishReport(coachTeam, scout, postmanEngine);
    SaveListScouts();
}

void ScoutingEngine::FinishReport(SportsTeam& coachTeam, Scout& scout, IPostmanEngine& postmanEngine) {
    if (const auto prospect = GetProspectById(scout.ScoutedPlayerId)) {
        ScoutingReport report(scout.Id, prospect->Id);
        // The first look counts as day 1, so extra days of 0, 1 and 3 give 0, 1 and 3 here, and
        // the clamp turns the 3 into HIGH, which is 2.
        report.AccuracyLevel = Accuracy(std::clamp(scout.ScoutedPlayerDaysSpent - 1, int(ScoutingReport::LOW), int(ScoutingReport::HIGH)));
        const int rating = GetProspectRating(scout, *prospect, report.AccuracyLevel);
        // The stored rating is capped at 80, but the text gets the uncapped one, so that the
        // skills are scaled by his full error.
        report.Rating = std::min(rating, ScoutingReport::BEST_RATING);
        report.ReportText = GenerateReportText(*prospect, rating);
        Abroad().Reports.push_back(report);
        Logger::Log(report.ReportText);
        if (RandomExtension::RollD100() < ScoutingMetadata.ProbabilityToSendRumorMessage)
            DataContainer::Instance().GetPersonaEngine().AddInternationalScoutingRumorMessage(*prospect, coachTeam, scout.Name);
    }
    // This comes last because it clears the prospect's id, the days and the base rating used
    // above. It also runs when the prospect isn't found, so the scout is free again.
    scout.HasFinishedScoutingReport(ScoutingMetadata, postmanEngine);
}

// What he says of single skills is as far from the truth as his rating.
QString ScoutingEngine::GenerateReportText(const SportsPlayer& prospect, int rating) const {
    const auto& words = ScoutingMetadata;
    // A prospect worth 60 and rated 48 gives 0.8, so a skill of 40 is described as 32, below
    // average. The lower bound of 1 prevents a division by zero.
    const double multiplier = double(rating) / std::max(prospect.GetDraftRating(), 1);
    QStringList skills;
    // Each phrases is a pointer to a member of ScoutingMetadata, so the sport chooses the word
    // pool that goes with a skill.
    for (auto& [phrases, skill] : Sport::Current().GetScoutedSkills(prospect)) {
        const double seen = skill * multiplier;
        const auto& adjectives = seen <= 20 ? words.ListRatingBadAdjectives : seen <= 40 ? words.ListRatingBelowAverageAdjectives : words.ListRatingGreatAdjectives;
        skills << StringExtensions::Format(Sample(words.*phrases), Sample(adjectives));
    }
    const QString verdict = StringExtensions::Format(Sample(words.ListRatingReportLabel), std::min(rating, ScoutingReport::BEST_RATING));
    return DataContainer::Instance().ProceduralTextEngine.Write(Sample(words.ListReportIntroductions) + skills.join(", ") + ". " + verdict, {}, prospect);
}

void ScoutingEngine::SetMinSkillLevel(Scout::MinPlayerLevel level) {
    for (auto& scout : GetListScouts()) scout.MinPlayerSkillLevel = level;
    SaveListScouts();
}

// The club's pick joins its youth team, all others are forgotten, and the scouts come home: in every record, or in none.
void ScoutingEngine::FinishPickDay(Season& season, SportsTeam& coachTeam, const QString& playerId, IPostmanEngine& postmanEngine) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    // The scout is credited through the report, and the prospect is handed over by id, so both
    // steps must come before the lists are cleared.
    const auto report = std::ranges::find(Abroad().Reports, playerId, &ScoutingReport::PlayerId);
    if (report != Abroad().Reports.end())
        for (auto& scout : Abroad().Scouts)
            if (scout.Id == report->ScoutId) scout.OnProspectDrafted(ScoutingMetadata, postmanEngine);
    season.OnInternationalPickDone(coachTeam, GetProspectById(playerId));
    // Trips still under way end here without a report and aren't counted.
    for (auto& scout : Abroad().Scouts) scout.CloseScoutingSeason();
    Abroad().Prospects.clear();
    Abroad().Reports.clear();
    SaveListScouts();
    container.SaveSeason(false);
}
