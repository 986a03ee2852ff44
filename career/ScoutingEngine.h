#pragma once
#include "Scout.h"
#include "ScoutingMetadata.h"
#include "ScoutingReport.h"

#include <memory>
#include <optional>

class DraftClass;
class Season;
class SportsTeam;
struct DraftScouts;
struct MinorCoach;

// The club's scouts, abroad and at the draft; and the life stories of scouts and coaches.
class ScoutingEngine {
public:
    using Accuracy = ScoutingReport::ScoutingReportAccuracy;

    ::ScoutingMetadata ScoutingMetadata;

    static ScoutingEngine& GetInstance();
    void InitMetadata(const ::ScoutingMetadata& metadata) { ScoutingMetadata = metadata; }
    void RestartGame();
    void ChangeTeamInCareerMode();                              // the new club has scouts of its own

    // Any scout's story, and what he thinks of a prospect.
    void CompleteScout(Scout& scout) const;                     // nickname, first name, life story and portrait
    QString GenerateScoutBio(const Scout& scout, const QString& bio, const QString& nickname) const;
    QString GenerateCoachBio(const MinorCoach& coach, const QString& bio) const;
    int GetProspectRating(const Scout& scout, const SportsPlayer& prospect, Accuracy accuracy) const;

    // Abroad: a scout on each continent, in their order. Whoever changes one saves them, with their prospects and reports.
    std::vector<Scout>& GetListScouts();
    void SaveListScouts();
    bool IsAnyScoutWaiting();                                   // for a decision
    std::shared_ptr<SportsPlayer> GetProspectById(const QString& playerId);
    const std::vector<ScoutingReport>& GetListScoutingReports() { return Abroad().Reports; }   // the club can pick whom one tells about
    void GenerateScoutingDay(SportsTeam& coachTeam, IPostmanEngine& postmanEngine, int day, int daysInSeason);
    void SetScoutingDecision(SportsTeam& coachTeam, Scout& scout, Accuracy accuracy, IPostmanEngine& postmanEngine);
    static int GetExtraDays(Accuracy accuracy);                 // he stays for, to be this sure …
    static int GetDaysLeft(const Season& season);               // … of those he can
    void SetMinSkillLevel(Scout::MinPlayerLevel level);
    void FinishPickDay(Season& season, SportsTeam& coachTeam, const QString& playerId, IPostmanEngine& postmanEngine); // nobody without an id

    // At the draft.
    DraftScouts& GetDraftScouts();
    void SaveDraftScouts();
    void FillPoolOfDraftScouts();                               // there are always seven to choose from
    std::optional<ScoutingReport> OnDraftProspectScouted(const DraftClass& draftClass, const SportsPlayer& player, SportsTeam* coachTeam,
                                                         IPostmanEngine& postmanEngine);
    void GeneratePostDraftScoutingReport(const SportsTeam& coachTeam, const DraftClass& draftClass, IPostmanEngine& postmanEngine);      // how near the truth they were
    void AddScoutOfYearTitle(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    void OnSeasonEnds(IPostmanEngine& postmanEngine);
    bool OnPlayerRetires(const SportsPlayer& player);           // whether he looks for work as a scout

private:
    // As saved in the game that is open.
    struct World {
        std::vector<Scout> Scouts;
        std::vector<std::shared_ptr<SportsPlayer>> Prospects;   // they exist only here until one is picked
        std::vector<ScoutingReport> Reports;
    };
    World& Abroad();
    void LookForProspect(Scout& scout);
    void FinishReport(SportsTeam& coachTeam, Scout& scout, IPostmanEngine& postmanEngine);
    QString GenerateReportText(const SportsPlayer& prospect, int rating) const;
    QString TellStory(const QString& bio, const INpc& person, const QString& nickname, int age, const QString& city) const;

    std::optional<World> abroad;
    std::shared_ptr<DraftScouts> draftScouts;
};
