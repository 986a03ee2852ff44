/*
 * Makes scouts, lets their skills grow and fade, and looks after the three who have a job. At the
 * end of a season each of these grows a year older and settles for himself whether he wants to
 * retire; DraftScouts then announces him and clears his place. Those who could be recruited don't
 * age here.
 */
#include "DraftScouts.h"
#include "IPostmanEngine.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "ScoutingMetadata.h"

#include <algorithm>

SAVED(DraftScout, LeaderSkill, PitchingSkill, BattingSkill, WantsToRetire, ListTitles, ScoutingAccuracy)
SAVED(DraftScouts, ListAvailableScouts, LeaderScout, PitchingScout, BattingScout)

DraftScout::DraftScout(const QString& name, int universityId, int age, const QString& originCity) {
    Name = name;
    UniversityId = universityId;
    Age = age;
    OriginCity = originCity;
    for (int* skill : {&LeaderSkill, &PitchingSkill, &BattingSkill}) *skill = RandomExtension::RollGaussianD100();
    // A second pass that only takes away; Improve stops at 0.
    for (int* skill : {&LeaderSkill, &BattingSkill, &PitchingSkill}) Improve(*skill, -RandomExtension::NextInt(20));
}

void DraftScout::Improve(int& skill, int bonus) { skill = std::clamp(skill + bonus, 0, 100); }

// Some families are known for their eye, one for having none.
int DraftScout::GetFame() const {
    // Added when the pitching or batting skill is read for the draft, and never stored, so the sum
    // may leave the range: 95 and 10 make 105.
    if (Name == "Brannoc") return -5;
    if (Name == "Corwin" || Name == "Ysolde") return 5;
    return Name == "Quindrel" ? 10 : 0;
}

int DraftScout::GetRecruitingPrice() const {
    // Whole numbers throughout. Skills of 50, 60 and 70 give 180 / 10 * 20 = 360, and then (3 + 1)
    // * 360 = 1440. The price climbs faster than the skill.
    const int price = (LeaderSkill + PitchingSkill + BattingSkill) / 10 * 20;
    return (price / 100 + 1) * price;
}

bool DraftScout::CanLevelUp(const ScoutingMetadata& metadata) const {
    // Levels count from 1, the list from 0. The top level is tested first, because at() throws
    // where the list has no entry.
    return !HasReachedMaxLevel() && ScoutedPlayers >= metadata.ListDraftScoutLevelUpRequiredProspects.at(Level - 1);
}

// He learns something every year, until his eyes grow weaker.
void DraftScout::OnSeasonEnds() {
    constexpr int OLD = 62;
    ++Age;
    const int roll = RandomExtension::RollD100();
    if (Age >= OLD) {
        // The bar rises by 2 with each year: 2 at 62, 18 at 70, 38 at 80.
        WantsToRetire = roll < 2 * Age - 122;
        RandomExtension::RollD100() < 50 ? ImprovePitching(-2) : ImproveBatting(-2);
    } else if (roll <= 32) ImproveLeadership(1);
    else if (roll >= 66) ImproveBatting(1);
    else ImprovePitching(1);
}

void DraftScouts::Recruit(const std::shared_ptr<DraftScout>& scout, ScoutType job) {
    At(job) = scout;
    // Compares pointers, not ids.
    std::erase(ListAvailableScouts, scout);
}

std::optional<DraftScouts::ScoutType> DraftScouts::GetScoutJob(const QString& scoutId) {
    for (const auto job : JOBS)
        if (const auto& scout = At(job); scout && scout->Id == scoutId) return job;
    return {};
}

void DraftScouts::OnSeasonEnds(IPostmanEngine& postmanEngine) {
    for (const auto job : JOBS) {
        auto& scout = At(job);
        if (!scout) continue;
        scout->OnSeasonEnds();
        if (!scout->WantsToRetire) continue;
        postmanEngine.SendScoutRetiringMessage(scout->Name, scout->Age);
        scout = nullptr;
    }
}

std::shared_ptr<DraftScout> DraftScouts::AddScoutOfYearTitle() {
    const int roll = RandomExtension::RollD100();
    // The job is drawn, not the man, so an empty place means no title and a null answer.
    const auto scout = At(roll <= 32 ? PITCHING : roll <= 65 ? BATTING : LEADER);
    if (scout) scout->ListTitles.push_back(DraftScout::TITLE_SCOUT_YEAR);
    return scout;
}
