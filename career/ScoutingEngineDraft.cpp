/*
 * Manages the scouts at the draft and what they report. OnDraftProspectScouted lets them learn
 * from a prospect and, where the sport has draft reports, writes one;
 * GeneratePostDraftScoutingReport later measures these reports against the real ratings. The pool
 * of available scouts is fed by FillPoolOfDraftScouts and by retired players. All share the
 * DraftScouts object that GetDraftScouts loads on first use.
 */
#include "DataContainer.h"
#include "DraftClass.h"
#include "DraftScouts.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "UniversityEngine.h"

namespace {

constexpr const char* PREFS_SCOUTING_DRAFT = "PREFS_SCOUTING_DRAFT";
constexpr std::size_t POOL = 7;
constexpr int BEST_RATING = 80;

// How far off a scout is: 1 is the truth. Good ones come close, friendly ones overrate, the others never do.
float DrawVariation(const DraftScout& scout, int skill) {
    // From a skill of 99 on, the factor stays exactly 1. A skill of 60 gives an error of 40 / 100
    // / 5 = 0.08, so the random 0.95 to 1.05 is multiplied by 1.08 or 0.92.
    float variation = 1;
    if (skill < 99) {
        const float error = float(100 - skill) / 100 / 5;
        const bool isOverrated = scout.HasPositiveAttitude() && RandomExtension::RollD100() <= 95;
        variation = float(RandomExtension::NextDouble(0.95, 1.05)) * (1 + (isOverrated ? error : -error));
    }
    // HIGH accuracy shifts the factor by 0.05 in the direction of 1: 1.10 becomes 1.05, and 0.90
    // becomes 0.95.
    if (scout.ScoutingAccuracy == ScoutingReport::HIGH && variation != 1) variation += variation > 1 ? -0.05f : 0.05f;
    return variation;
}

}

DraftScouts& ScoutingEngine::GetDraftScouts() {
    if (!draftScouts)
        draftScouts = std::make_shared<DraftScouts>(DataContainer::Instance().DataSaver->Load<DraftScouts>(PREFS_SCOUTING_DRAFT, true));
    return *draftScouts;
}

void ScoutingEngine::SaveDraftScouts() { DataContainer::Instance().DataSaver->Save(PREFS_SCOUTING_DRAFT, GetDraftScouts(), true); }

void ScoutingEngine::FillPoolOfDraftScouts() {
    const RandomExtension::Aside dice;
    auto& container = DataContainer::Instance();
    auto& pool = GetDraftScouts().ListAvailableScouts;
    // The lower bound keeps the index from becoming -1 when there are no universities.
    const int lastUniversity = std::max(0, int(UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas.size()) - 1);
    // Adds just what is missing: a pool of 4 gets 3 more, and one that retired players have filled
    // beyond 7 stays as it is.
    while (pool.size() < POOL) {
        const QString name = ListExtensions::Sample(container.GetListLastNames());
        const int university = RandomExtension::NextInt(lastUniversity), age = RandomExtension::NextInt(32, 64);
        const auto scout = std::make_shared<DraftScout>(name, university, age, ListExtensions::Sample(container.GetTeamData().listCities).name);
        CompleteScout(*scout);
        pool.push_back(scout);
    }
    SaveDraftScouts();
}

// Scouts learn from whom they have seen. In some sports they write a report, and without a scout somebody guesses.
std::optional<ScoutingReport> ScoutingEngine::OnDraftProspectScouted(const DraftClass& draftClass, const SportsPlayer& player, SportsTeam* coachTeam,
                                                                     IPostmanEngine& postmanEngine) {
    auto& scouts = GetDraftScouts();
    // This can be null when nobody is in charge of such a player; the leader learns all the same.
    auto* scout = draftClass.GetScoutOf(scouts, player);
    if (scouts.LeaderScout) scouts.LeaderScout->OnProspectScouted(ScoutingMetadata, postmanEngine);
    if (scout) scout->OnProspectScouted(ScoutingMetadata, postmanEngine);
    if (coachTeam && RandomExtension::RollD100() < ScoutingMetadata.ProbabilityToSendRumorMessage && scouts.LeaderScout)
        DataContainer::Instance().GetPersonaEngine().AddScoutingRumorMessage(player, *coachTeam, scouts.LeaderScout->Name);
    // This return has to follow the learning above, so that scouts gain experience in sports
    // without reports too.
    if (!DataContainer::Instance().GetSeason()->Rules().HasDraftReports) return {};

    ScoutingReport report(scout ? scout->Id : "", player.Id);
    int rating = player.GetDraftRating();
    if (scout) {
        // The skill that counts depends on the post he holds: as pitching scout his pitching,
        // otherwise his batting.
        const int skill = scout == scouts.PitchingScout.get() ? scout->PitchingSkill : scout->BattingSkill;
        report.AccuracyLevel = scout->ScoutingAccuracy;
        report.VariationFactor = DrawVariation(*scout, scouts.GetScoutTotalSkill(skill));
        // Two errors add up in a report. If this gives 63 for a true 60 and the variation is 1.05,
        // the result is 66. Without a scout the true 60 is multiplied by 0.5 to 1.5, which gives
        // 30 to 90 before the cap at 80.
        rating = GetProspectRating(*scout, player, scout->ScoutingAccuracy);
    } else report.VariationFactor = float(RandomExtension::NextDouble(0.5, 1.5));
    report.Rating = std::min(BEST_RATING, int(report.VariationFactor * rating));
    return report;
}

// The leader compares what his people have written with what everybody knows now.
void ScoutingEngine::GeneratePostDraftScoutingReport(const SportsTeam& coachTeam, const DraftClass& draftClass, IPostmanEngine& postmanEngine) {
    constexpr int NEAR = 8;
    const auto leader = GetDraftScouts().LeaderScout;
    int count = 0, truth = 0, told = 0;
    for (auto& pick : draftClass.ListPicks)
        if (const auto* report = pick.Player ? draftClass.GetProspectScoutingReport(*pick.Player) : nullptr; report && report->Rating > 0)
            ++count, truth += pick.Player->GetDraftRating(), told += report->Rating;
    // A positive told also means that count isn't zero, so the division below can't fail.
    if (!leader || truth <= 0 || told <= 0) return;
    truth /= count, told /= count;
    // Averages are compared, so errors in opposite directions cancel out. Truths of 60 and 50
    // reported as 70 and 52 average 55 and 61, and the gap of 6 counts as near. Equal averages are
    // told one point apart, 55 as 54.
    postmanEngine.SendPostDraftScoutingReport(coachTeam, *leader, std::abs(truth - told) < NEAR, truth, told == truth ? told - 1 : told);
}

void ScoutingEngine::AddScoutOfYearTitle(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    const auto scout = GetDraftScouts().AddScoutOfYearTitle();
    if (!scout) return;
    SaveDraftScouts();
    postmanEngine.SendScoutOfYearMessage(coachTeam, *scout);
}

// He knows the place he played in best, and the better he was the more he sees.
bool ScoutingEngine::OnPlayerRetires(const SportsPlayer& player) {
    if (RandomExtension::RollD100() > ScoutingMetadata.ProbabilityForRetiredToScout) return false;
    auto& container = DataContainer::Instance();
    const QString city = player.OriginCity.isEmpty() ? ListExtensions::Sample(container.GetTeamData().listCities).name : player.OriginCity;
    const auto scout = std::make_shared<DraftScout>(player.Name, player.UniversityId, player.Age, city);
    // The constructor drew a random gender, so the player's own must be set before CompleteScout
    // chooses a first name and draws the portrait.
    scout->Gender = player.IsFemale() ? INpc::GENDER_FEMALE : INpc::GENDER_MALE;
    scout->IsFormerPlayer = true;
    CompleteScout(*scout);
    if (!player.Nickname.isEmpty()) scout->Nickname = player.Nickname;
    // CompleteScout has already written a bio, from the general stories and with a random
    // nickname. This one replaces it, so it must follow the change of nickname.
    scout->Bio = GenerateScoutBio(*scout, BaseProceduralTextEngine::Tell(ScoutingMetadata.ListRetiredPlayerScoutBios), scout->Nickname);

    // He is the sole member of a trial staff, as its pitching scout. If the draft class names him
    // as the one to judge his own kind of player, pitching is his field; otherwise, or without a
    // draft class, it's batting.
    DraftScouts jobs{.PitchingScout = scout};
    const auto draftClass = Sport::Current().MakeDraftClass();
    const bool judgesPitchers = draftClass && draftClass->GetScoutOf(jobs, player) == scout.get();
    // A player of level 3 passes 15 to leadership and 21 to his field; being MVP adds to both
    // fields.
    scout->ImproveLeadership(5 * player.PlayerLevel);
    judgesPitchers ? scout->ImprovePitching(7 * player.PlayerLevel) : scout->ImproveBatting(7 * player.PlayerLevel);
    if (player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR) scout->ListTitles.push_back(DraftScout::TITLE_ALL_STAR);
    if (player.IsMvp()) {
        scout->ImproveLeadership(10), scout->ImprovePitching(16), scout->ImproveBatting(16);
        scout->ListTitles.push_back(DraftScout::TITLE_MVP);
    }
    GetDraftScouts().ListAvailableScouts.push_back(scout);
    SaveDraftScouts();
    return true;
}

void ScoutingEngine::OnSeasonEnds(IPostmanEngine& postmanEngine) {
    GetDraftScouts().OnSeasonEnds(postmanEngine);
    // Refilling comes after the season's changes, and it saves them too, even when the pool is
    // already full.
    FillPoolOfDraftScouts();
}
