/*
 * Holds the rules of expeditions that need only their own records: how long a story lasts, what an
 * archeologist can do and costs, and what a budget is worth. Stories, artefacts and predefined
 * archeologists are kept once in ExpeditionsData and found there by id, while expeditions and
 * crews carry those ids. Prices and bonuses are worked out from the skills at each call, so they
 * follow a change of skill at once.
 */
#include "Expedition.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(ExpeditionReward, Type, RewardNumberValue)
SAVED(ExpeditionChoice, Label, BaseProbabilityOfSuccess, TestType, SuccessText, ListSuccessRewards, FailureText, ListFailureRewards)
SAVED(ExpeditionStory, Id, Title, Type, Theme, Text, ListChoices)
SAVED(ExpeditionArtefact, Id, Name, Rarity, Description)
SAVED(Expedition, Id, Name, City, Type, Difficulty, Theme, CurrentMorale, ListStoriesId, NextStepIndex, DaysUntilNextStep, ArtefactRewardId)
SAVED(ExpeditionArcheologist, IsHeroArcheologist, ActualSubtitle, HistorySkill, WitSkill, CharismaSkill, MoraleBonus, RequiredMuseumLevel, Xp, Level,
      ExpeditionsFinished)
SAVED(ExpeditionCrew, MainArcheologistId, ListArcheologists, ListArtefactIds, ListExposedArtefactIds, ExpeditionsFinished, ExpeditionsFailed)
SAVED(ExpeditionsData, CuratorName, AvailableExpeditions, ProbabilityToHaveEasyOrHardDifficulty, ListExpeditionNames, ExpeditionMediumBudgetMoraleBonus,
      ExpeditionMediumBudgetPrice, ExpeditionHighBudgetMoraleBonus, ExpeditionHighBudgetPrice, ExpeditionEgyptListCities, EasyDifficultyStoriesCount,
      RegularDifficultyStoriesCount, HardDifficultyStoriesCount, EasyDifficultySuccessModifier, HardDifficultySuccessModifier, ListStories,
      AvailableArcheologists, RefreshCrewCandidatesPrice, ListPredefinedArcheologists, ListSubtitles, ListBios, ListArtefacts, MaxExposedArtefacts,
      ProbabilityDropCommon, ProbabilityDropUncommon, ProbabilityDropRare, ProbabilityDropEpic, ProbabilityDropWondrisk)

void Expedition::WaitForNextStep() { DaysUntilNextStep = RandomExtension::NextInt(MIN_STORY_LENGTH, MAX_STORY_LENGTH); }

// Three separate rolls, each capped at MAX_SKILL. Even an archeologist made only to be filled in
// afterwards uses them up.
ExpeditionArcheologist::ExpeditionArcheologist()
    : HistorySkill(std::min(MAX_SKILL, RandomExtension::RollGaussianD100())), WitSkill(std::min(MAX_SKILL, RandomExtension::RollGaussianD100())),
      CharismaSkill(std::min(MAX_SKILL, RandomExtension::RollGaussianD100())) {}

QString ExpeditionArcheologist::GetCompleteName() const {
    return Nickname.isEmpty() ? Npc::GetCompleteName() : FirstName + " “" + Nickname + "” " + Name;
}

int ExpeditionArcheologist::GetSkill(ChoiceTestType type) const {
    switch (type) {
    case ChoiceTestType::History: return HistorySkill;
    case ChoiceTestType::Wit: return WitSkill;
    case ChoiceTestType::Charisma: return CharismaSkill;
    // A regular test asks for no skill, so it gets 0 and earns no bonus.
    case ChoiceTestType::Regular: break;
    }
    return 0;
}

int ExpeditionArcheologist::GetHirePrice() const {
    int price = 0;
    // The price grows faster than the skill, and each part is cut to a whole number before it is
    // added. A skill of 50 costs 155 + 77.5 + 8.7, cut to 241; three of them make 723, and a hero
    // with the same skills costs 1446.
    for (const int skill : {HistorySkill, WitSkill, CharismaSkill}) price += int(0.062 * skill * skill + 1.5501 * skill + 8.724);
    return IsHeroArcheologist ? 2 * price : price;
}

int ExpeditionArcheologist::GetBonusForChoice(const ExpeditionChoice& choice) const {
    const int bonus = GetSkill(choice.TestType) / 5;
    // Whole numbers throughout: a skill of 37 gives 7, and for a hero 7 * 3 / 2 = 10. The
    // multiplication has to come first, for 3 / 2 alone would be 1.
    return IsHeroArcheologist ? bonus * 3 / 2 : bonus;
}

void ExpeditionArcheologist::OnExpeditionFinished(const Expedition& expedition) {
    ++ExpeditionsFinished;
    // The one added lets a difficulty numbered 0 earn something too. Success isn't asked about,
    // and Level isn't raised here.
    Xp += int(expedition.Difficulty) + 1;
}

bool ExpeditionCrew::IsExposed(const QString& artefactId) const { return std::ranges::count(ListExposedArtefactIds, artefactId) > 0; }
bool ExpeditionCrew::HasArtefact(const QString& artefactId) const { return std::ranges::count(ListArtefactIds, artefactId) > 0; }

namespace {

// Null if no record has the id. Otherwise the pointer leads into the list that was passed, so it
// is lost when that list is rebuilt.
template <class Records> auto FindById(const Records& records, const QString& id) {
    const auto found = std::ranges::find(records, id, [](auto& record) { return record.Id; });
    return found == records.end() ? nullptr : &*found;
}

}

const ExpeditionStory* ExpeditionsData::GetStoryById(const QString& id) const { return FindById(ListStories, id); }
// Looks only among the predefined ones, not among AvailableArcheologists.
const ExpeditionArcheologist* ExpeditionsData::GetMainArcheologistById(const QString& id) const { return FindById(ListPredefinedArcheologists, id); }
const ExpeditionArtefact* ExpeditionsData::GetArtefactById(const QString& id) const { return FindById(ListArtefacts, id); }

// One for each mixture of what somebody is good at.
QString ExpeditionsData::GetSubtitle(const ExpeditionArcheologist& archeologist) const {
    constexpr int GOOD = 50;
    if (!archeologist.ActualSubtitle.isEmpty()) return archeologist.ActualSubtitle;
    // Three yes-or-no answers make an index from 0 to 7. History 60, wit 40 and charisma 50 give 4
    // + 0 + 1 = 5, so the order of ListSubtitles has to match these weights.
    const std::size_t mixture = 4 * (archeologist.HistorySkill >= GOOD) + 2 * (archeologist.WitSkill >= GOOD) + (archeologist.CharismaSkill >= GOOD);
    // A list with fewer than eight entries falls back to the fixed text for the mixtures it lacks.
    return mixture < ListSubtitles.size() ? ListSubtitles[mixture] : "SPORTS Expert";
}

// Any level but medium and high is free, and GetBudgetMorale gives no bonus for it either.
int ExpeditionsData::GetBudgetPrice(BudgetLevel level) const {
    return level == BudgetLevel::High ? ExpeditionHighBudgetPrice : level == BudgetLevel::Medium ? ExpeditionMediumBudgetPrice : 0;
}

int ExpeditionsData::GetBudgetMorale(BudgetLevel level) const {
    return level == BudgetLevel::High ? ExpeditionHighBudgetMoraleBonus : level == BudgetLevel::Medium ? ExpeditionMediumBudgetMoraleBonus : 0;
}
