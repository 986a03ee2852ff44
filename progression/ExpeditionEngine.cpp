/*
 * Runs an expedition from the offer to the return and keeps the crew and its museum.
 * StartExpedition turns an offer into the current expedition, OnGameEnd counts its waiting days
 * down, PlayStoryChoice answers the story that is then due, and FinishExpedition books the result
 * and renews offers and candidates. The four parts of the state are read from the saver on first
 * use, and an empty optional means not read yet. Whoever changes a part has to save it as well.
 */
#include "ExpeditionEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamData.h"
#include "VoEngine.h"

namespace {

constexpr const char *PREFS_AVAILABLE_EXPEDITIONS = "PREFS_AVAILABLE_EXPEDITIONS", *PREFS_CURRENT_EXPEDITION = "PREFS_CURRENT_EXPEDITION",
                     *PREFS_AVAILABLE_ARCHEOLOGISTS = "PREFS_AVAILABLE_ARCHEOLOGISTS", *PREFS_EXPEDITION_CREW = "PREFS_EXPEDITION_CREW";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

}

// Reads the offers once, then makes new ones when there are none or when asked to. A refresh
// refills the same vector, so references to single offers don't outlive it.
const std::vector<Expedition>& ExpeditionEngine::GetAvailableListExpeditions(bool forceRefresh) {
    auto& offered = state.Offered;
    if (!offered) offered = Saver().Load<std::vector<Expedition>>(PREFS_AVAILABLE_EXPEDITIONS, true);
    if (offered->empty() || forceRefresh) {
        const RandomExtension::Aside dice;
        offered->clear();
        // Each new expedition is shown the ones made before it, which is how it avoids their towns
        // and names.
        for (int i = 0; i < ExpeditionsData.AvailableExpeditions; ++i) offered->push_back(GenerateExpedition(*offered));
        Saver().Save(PREFS_AVAILABLE_EXPEDITIONS, *offered, true);
    }
    return *offered;
}

// Neither its town nor what it promises is on offer already.
Expedition ExpeditionEngine::GenerateExpedition(const std::vector<Expedition>& offered) const {
    constexpr int EGYPT = 10;
    // Drops whatever an earlier offer uses already. When nothing is left it draws from the full
    // list, so a repeat is preferred to no result.
    const auto sampleNew = [&](const std::vector<QString>& all, const auto& isOf) {
        auto fresh = all;
        std::erase_if(fresh, [&](auto& one) { return std::ranges::any_of(offered, [&](auto& other) { return isOf(other, one); }); });
        return ListExtensions::Sample(fresh.empty() ? all : fresh);
    };
    Expedition expedition;
    expedition.Id = RandomExtension::GenerateShortId();
    const int roll = RandomExtension::RollD100(), share = ExpeditionsData.ProbabilityToHaveEasyOrHardDifficulty;
    // One roll is cut into bands: with a share of 20, below 20 is Easy, 20 to 39 is Hard and the
    // rest Regular.
    expedition.Difficulty = roll < share ? ExpeditionDifficulty::Easy : roll < 2 * share ? ExpeditionDifficulty::Hard : ExpeditionDifficulty::Regular;
    std::vector<QString> cities;
    if (RandomExtension::RollD100() < EGYPT) {
        expedition.Theme = ExpeditionTheme::Egypt;
        // Replaces the difficulty rolled above: Egypt is Hard whatever the dice said.
        expedition.Difficulty = ExpeditionDifficulty::Hard;
        cities = ExpeditionsData.ExpeditionEgyptListCities;
    } else
        for (auto& city : DataContainer::Instance().GetTeamData().listCities)
            if (!city.IsCustom()) cities.push_back(city.name);
    expedition.City = sampleNew(cities, [](auto& other, auto& city) { return other.City == city; });
    // An offer keeps its finished name, not the format it came from, so each format is filled with
    // the other's city before comparing.
    const QString name = sampleNew(ExpeditionsData.ListExpeditionNames, [](auto& other, auto& format) { return other.Name == StringExtensions::Format(format, other.City); });
    expedition.Name = StringExtensions::Format(name, expedition.City);
    return expedition;
}

// Adds up difficulty, budget and the bonus of everybody in the crew, leader included. A Hard
// expedition with a budget bonus of 10 and two people giving 1 each starts with 25 + 10 + 2 = 37.
int ExpeditionEngine::GetMoraleForExpedition(const Expedition& expedition, BudgetLevel budgetLevel) {
    static constexpr int MORALE[] = {50, 40, 25};
    int morale = MORALE[std::clamp(int(expedition.Difficulty), 0, 2)] + ExpeditionsData.GetBudgetMorale(budgetLevel);
    for (auto& archeologist : GetListCrewArcheologists()) morale += archeologist.GetMoraleBonus();
    return morale;
}

// Refuses an unknown id, a second expedition while one is on its way, and a budget beyond the
// team's training points. Nothing has been changed by then.
bool ExpeditionEngine::StartExpedition(SportsTeam& coachTeam, const QString& expeditionId, BudgetLevel budgetLevel) {
    const auto& offered = GetAvailableListExpeditions();
    const auto selected = std::ranges::find(offered, expeditionId, &Expedition::Id);
    const int price = ExpeditionsData.GetBudgetPrice(budgetLevel);
    if (selected == offered.end() || Current() || coachTeam.TrainingPoints < price) return false;

    // Works on a copy; the list of offers stays as it is until FinishExpedition renews it.
    Expedition expedition = *selected;
    expedition.CurrentMorale = GetMoraleForExpedition(expedition, budgetLevel);
    const int steps[] = {ExpeditionsData.EasyDifficultyStoriesCount, ExpeditionsData.RegularDifficultyStoriesCount, ExpeditionsData.HardDifficultyStoriesCount};
    std::vector<QString> stories;
    for (auto& story : ExpeditionsData.ListStories)
        if ((story.Type == StoryType::Generic || story.Type == expedition.Type) && (story.Theme == ExpeditionTheme::US || story.Theme == expedition.Theme))
            stories.push_back(story.Id);
    // Shuffling and then cutting gives a random choice without repeats. The minimum keeps resize
    // from padding with empty ids: five fitting stories for seven steps make an expedition of
    // five.
    ListExtensions::Shuffle(stories);
    stories.resize(std::min(stories.size(), std::size_t(steps[std::clamp(int(expedition.Difficulty), 0, 2)])));
    expedition.ListStoriesId = std::move(stories);
    // The find is settled at the start, from what the crew owns now, and is handed over on the
    // return.
    expedition.ArtefactRewardId = DrawArtefact(expedition);
    // The first story isn't due at once either; home matches have to pass before it.
    expedition.WaitForNextStep();

    // Lives until the return, so it spans both the payment and the saving of the new expedition.
    const IDataSaver::Together together(Saver());
    if (price > 0) {
        VoEngine::AddTrainingPoints(coachTeam, -price, "expedition_budget");
        DataContainer::Instance().SaveSeason(false);
    }
    state.Current = std::make_shared<Expedition>(std::move(expedition));
    SaveCurrentExpedition();
    return true;
}

// The harder the way, the rarer what may lie at its end; rather something new than something as rare.
QString ExpeditionEngine::DrawArtefact(const Expedition& expedition) {
    using enum ArtefactRarity;
    const int weights[] = {ExpeditionsData.ProbabilityDropCommon, ExpeditionsData.ProbabilityDropUncommon, ExpeditionsData.ProbabilityDropRare,
                           ExpeditionsData.ProbabilityDropEpic, ExpeditionsData.ProbabilityDropWondrisk};
    const auto rarest = expedition.Difficulty == ExpeditionDifficulty::Easy ? Rare : expedition.Difficulty == ExpeditionDifficulty::Regular ? Epic : Wondrisk;
    // Walks through the weights until the draw falls into one. With 50, 30, 15, 4 and 1, a draw of
    // 85 leaves 35, then 5, which is below 15: Rare. The walk stops at the rarest allowed, so on
    // Easy the weights of Epic and Wondrisk fall to Rare.
    int drawn = RandomExtension::NextInt(weights[0] + weights[1] + weights[2] + weights[3] + weights[4]);
    int rarity = 0;
    while (rarity < int(rarest) && drawn >= weights[rarity]) drawn -= weights[rarity++];

    const auto& crew = GetExpeditionCrew();
    const auto draw = [&](auto isMeant) {
        std::vector<QString> artefacts;
        for (auto& artefact : ExpeditionsData.ListArtefacts)
            if (isMeant(artefact)) artefacts.push_back(artefact.Id);
        return ListExtensions::Sample(artefacts);
    };
    // First something of the drawn rarity that the crew lacks, then anything it lacks up to the
    // rarest allowed, last a Common it may own already. An empty draw leads on to the next
    // attempt.
    QString artefact = draw([&](auto& one) { return int(one.Rarity) == rarity && !crew.HasArtefact(one.Id); });
    if (artefact.isEmpty()) artefact = draw([&](auto& one) { return one.Rarity <= rarest && !crew.HasArtefact(one.Id); });
    return artefact.isEmpty() ? draw([](auto& one) { return one.Rarity == Common; }) : artefact;
}

// Two kinds of nothing: an empty optional has not been loaded yet, a null pointer inside it means
// that no expedition is on its way.
Expedition* ExpeditionEngine::Current() {
    if (!state.Current) state.Current = Saver().Load<std::shared_ptr<Expedition>>(PREFS_CURRENT_EXPEDITION, true);
    return state.Current->get();
}

// Needs a filled state.Current, so callers go through Current() or set it first.
void ExpeditionEngine::SaveCurrentExpedition() { Saver().Save(PREFS_CURRENT_EXPEDITION, *state.Current, true); }

const ExpeditionStory* ExpeditionEngine::GetCurrentStory() {
    const auto* expedition = Current();
    // HasChoiceToMake also guards the index, since it is false once all steps are played.
    return expedition && expedition->HasChoiceToMake() ? ExpeditionsData.GetStoryById(expedition->ListStoriesId[expedition->NextStepIndex]) : nullptr;
}

// Gives false for a failed test, but also when no story is due or the index is out of range; then
// nothing is rolled or changed.
bool ExpeditionEngine::PlayStoryChoice(int choice) {
    const auto* story = GetCurrentStory();
    if (!story || choice < 0 || choice >= int(story->ListChoices.size())) return false;
    Expedition& expedition = *Current();
    const ExpeditionChoice& picked = story->ListChoices[choice];

    int chance = picked.BaseProbabilityOfSuccess, help = 0;
    // Only the best helper counts: bonuses of 5 and 12 add 12, not 17. Starting from 0, nobody can
    // make it worse.
    for (auto& archeologist : GetListCrewArcheologists()) help = std::max(help, archeologist.GetBonusForChoice(picked));
    // With a base of 50, help of 12 and a modifier of -10 the chance is 52, and a roll of 52 still
    // succeeds.
    chance += help;
    if (expedition.Difficulty == ExpeditionDifficulty::Easy) chance += ExpeditionsData.EasyDifficultySuccessModifier;
    if (expedition.Difficulty == ExpeditionDifficulty::Hard) chance += ExpeditionsData.HardDifficultySuccessModifier;
    const bool isSuccess = RandomExtension::RollD100() <= chance;

    for (auto& reward : isSuccess ? picked.ListSuccessRewards : picked.ListFailureRewards) {
        const int points = int(reward.RewardNumberValue);
        // Limited after every reward, so their order matters: from 95, a gain of 10 and a loss of
        // 5 end at 95, not 100. The lower limit is what lets IsDead test for exactly 0.
        expedition.CurrentMorale = std::clamp(expedition.CurrentMorale + (reward.Type == ExpeditionReward::HP_GAIN ? points : -points), 0, 100);
    }
    // Tested after all rewards, so a later gain can still lift morale from 0. A dead expedition
    // gets no new wait and stays at its step until FinishExpedition clears it away.
    if (!expedition.IsDead()) {
        expedition.WaitForNextStep();
        ++expedition.NextStepIndex;
    }
    SaveCurrentExpedition();
    return isSuccess;
}

void ExpeditionEngine::OnGameEnd() {
    auto* expedition = AreExpeditionsEnabled() ? Current() : nullptr;
    // At 0 the expedition waits for the coach, and further matches change nothing.
    if (!expedition || expedition->DaysUntilNextStep == 0) return;
    --expedition->DaysUntilNextStep;
    SaveCurrentExpedition();
}

// Then there are others to choose from, and other people who would come along.
bool ExpeditionEngine::FinishExpedition() {
    const auto* expedition = Current();
    // Accepts an expedition that is back home or dead; one still travelling or facing a choice
    // stays.
    if (!expedition || (!expedition->IsFinished() && !expedition->IsDead())) return false;
    // Kept in a variable because the expedition is gone once state.Current is reset below.
    const bool isHome = !expedition->IsDead();
    auto& crew = GetExpeditionCrew();
    if (isHome) {
        // The last resort of DrawArtefact may be a piece the crew owns, which must not be listed
        // twice; an empty id means there was nothing to draw.
        if (!expedition->ArtefactRewardId.isEmpty() && !crew.HasArtefact(expedition->ArtefactRewardId)) crew.ListArtefactIds.push_back(expedition->ArtefactRewardId);
        // Goes through the hired people themselves, since GetListCrewArcheologists hands out
        // copies. The leader is no part of this list.
        for (auto& archeologist : crew.ListArcheologists) archeologist.OnExpeditionFinished(*expedition);
    }
    ++(isHome ? crew.ExpeditionsFinished : crew.ExpeditionsFailed);

    const IDataSaver::Together together(Saver());
    // Leaves the optional filled with a null pointer, so Current() takes it as none and doesn't
    // ask the saver again.
    state.Current = nullptr;
    Saver().Delete(PREFS_CURRENT_EXPEDITION, true);
    SaveExpeditionCrew();
    GetAvailableListExpeditions(true);
    GetListAvailableArcheologists(true);
    return isHome;
}

// Without a leader the first hero takes the post. Callers get the crew itself and must call
// SaveExpeditionCrew after changing it.
ExpeditionCrew& ExpeditionEngine::GetExpeditionCrew() {
    if (!state.Crew) {
        state.Crew = Saver().Load<ExpeditionCrew>(PREFS_EXPEDITION_CREW, true);
        if (state.Crew->MainArcheologistId.isEmpty() && !ExpeditionsData.ListPredefinedArcheologists.empty())
            state.Crew->MainArcheologistId = ExpeditionsData.ListPredefinedArcheologists[0].Id;
    }
    return *state.Crew;
}

void ExpeditionEngine::SaveExpeditionCrew() { Saver().Save(PREFS_EXPEDITION_CREW, GetExpeditionCrew(), true); }

// Returns copies with the leader in front; a leader id not found among the heroes is left out.
std::vector<ExpeditionArcheologist> ExpeditionEngine::GetListCrewArcheologists() {
    const auto& crew = GetExpeditionCrew();
    std::vector<ExpeditionArcheologist> archeologists = crew.ListArcheologists;
    if (const auto* leader = ExpeditionsData.GetMainArcheologistById(crew.MainArcheologistId)) archeologists.insert(archeologists.begin(), *leader);
    return archeologists;
}

const std::vector<ExpeditionArcheologist>& ExpeditionEngine::GetListAvailableArcheologists(bool forceRefresh) {
    auto& candidates = state.Candidates;
    if (!candidates) candidates = Saver().Load<std::vector<ExpeditionArcheologist>>(PREFS_AVAILABLE_ARCHEOLOGISTS, true);
    // Also true once the last candidate has been hired, so the next call brings new people.
    if (candidates->empty() || forceRefresh) {
        const RandomExtension::Aside dice;
        candidates->clear();
        for (int i = 0; i < ExpeditionsData.AvailableArcheologists; ++i) candidates->push_back(GenerateArcheologist());
        Saver().Save(PREFS_AVAILABLE_ARCHEOLOGISTS, *candidates, true);
    }
    return *candidates;
}

ExpeditionArcheologist ExpeditionEngine::GenerateArcheologist() const {
    constexpr int YOUNGEST = 24, OLDEST = 60;
    const auto& texts = DataContainer::Instance().ProceduralTextEngine;
    ExpeditionArcheologist archeologist;
    archeologist.Age = RandomExtension::NextInt(YOUNGEST, OLDEST);
    // Names come before the bio, which mentions them.
    archeologist.GenerateNames(texts.ProceduralTextMetadata);
    archeologist.Bio = texts.Write(BaseProceduralTextEngine::Tell(ExpeditionsData.ListBios),
                                   {{"FNAME", archeologist.FirstName}, {"NAME", archeologist.Name}}, archeologist);
    return archeologist;
}

std::vector<ExpeditionArcheologist> ExpeditionEngine::GetListAvailableHeroArcheologists() {
    const int museum = GetMuseumAttractiveness();
    std::vector<ExpeditionArcheologist> heroes;
    // The present leader is left out. A hero requiring 5 appears with one Wondrisk on show, or
    // with an Uncommon and a Rare, worth 2 and 3.
    for (auto& hero : ExpeditionsData.ListPredefinedArcheologists)
        if (hero.RequiredMuseumLevel <= museum && hero.Id != GetExpeditionCrew().MainArcheologistId) heroes.push_back(hero);
    return heroes;
}

bool ExpeditionEngine::HireArcheologist(SportsTeam& coachTeam, const QString& archeologistId) {
    // Called for its effect: it fills state.Candidates, which the next line dereferences.
    GetListAvailableArcheologists();
    auto& candidates = *state.Candidates;
    auto& crew = GetExpeditionCrew();
    const auto heroes = GetListAvailableHeroArcheologists();
    const auto hero = std::ranges::find(heroes, archeologistId, &ExpeditionArcheologist::Id);
    const auto candidate = std::ranges::find(candidates, archeologistId, &ExpeditionArcheologist::Id);
    const bool isHero = hero != heroes.end();
    // A hero takes over the lead instead of joining the hired, so a full crew doesn't stop him.
    if (!isHero && (candidate == candidates.end() || crew.IsListArcheologistsFull())) return false;
    const int price = isHero ? hero->GetHirePrice() : candidate->GetHirePrice();
    if (coachTeam.TrainingPoints < price) return false;

    const IDataSaver::Together together(Saver());
    VoEngine::AddTrainingPoints(coachTeam, -price, "expedition_hire");
    DataContainer::Instance().SaveSeason(false);
    if (isHero) crew.MainArcheologistId = hero->Id;
    else {
        crew.ListArcheologists.push_back(*candidate);
        // Copied into the crew first, because erasing ends the iterator's life.
        candidates.erase(candidate);
        Saver().Save(PREFS_AVAILABLE_ARCHEOLOGISTS, candidates, true);
    }
    SaveExpeditionCrew();
    return true;
}

void ExpeditionEngine::FireArcheologist(const QString& archeologistId) {
    // The leader is not in this list and can't be dismissed here, only replaced by hiring another
    // hero.
    std::erase_if(GetExpeditionCrew().ListArcheologists, [&](auto& archeologist) { return archeologist.Id == archeologistId; });
    SaveExpeditionCrew();
}

void ExpeditionEngine::DisplayOrHideArtefact(const QString& artefactId) {
    auto& crew = GetExpeditionCrew();
    auto& exposed = crew.ListExposedArtefactIds;
    // Hiding works even when the museum is full; the limit and the ownership are checked just for
    // showing.
    if (crew.IsExposed(artefactId)) std::erase(exposed, artefactId);
    else if (crew.HasArtefact(artefactId) && int(exposed.size()) < ExpeditionsData.MaxExposedArtefacts) exposed.push_back(artefactId);
    SaveExpeditionCrew();
}

int ExpeditionEngine::GetMuseumAttractiveness() {
    int value = 0;
    // Only exposed pieces count, so a Common and an Epic on show make 1 + 4 = 5. An id without an
    // artefact adds nothing.
    for (auto& id : GetExpeditionCrew().ListExposedArtefactIds)
        if (const auto* artefact = ExpeditionsData.GetArtefactById(id)) value += artefact->GetMuseumValue();
    return value;
}
