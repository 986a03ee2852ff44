/*
 * Holds the words, tables and running state of the expeditions as plain values, with small
 * questions answered from them. ExpeditionsData is the fixed side: stories, artefacts, heroes,
 * prices and chances. An Expedition is the moving side: story ids, a step index, a count of days
 * and the morale, from which its state is worked out instead of being stored. ExpeditionCrew
 * gathers who goes along and what has been brought home.
 */
#pragma once
#include "Npc.h"

// Words and tables of the expeditions, and what an expedition is while it lasts.
enum class BudgetLevel : int { Low, Medium, High };
// The values are indices into the tables of starting morale and of story counts, so a new level
// needs an entry in both.
enum class ExpeditionDifficulty : int { Easy, Regular, Hard };
enum class ExpeditionTheme : int { US, Canada, Europe, Asia, Egypt };       // US: fits everywhere
enum class StoryType : int { Generic, Artifact, CharacterStory, GameStory };
enum class ChoiceTestType : int { Regular, History, Wit, Charisma };         // Regular: nobody's gift helps
// The order matters: the value picks the drop weight, is compared with the rarest a difficulty
// allows, and gives the museum value.
enum class ArtefactRarity : int { Common, Uncommon, Rare, Epic, Wondrisk };

// The number is a plain amount and Type gives its sign: HP_LOSS with 10 takes ten points of
// morale.
struct ExpeditionReward {
    enum RewardType : int { HP_LOSS, HP_GAIN };
    RewardType Type = HP_LOSS;
    float RewardNumberValue = 0;
};

struct ExpeditionChoice {
    QString Label;
    int BaseProbabilityOfSuccess = 50;
    ChoiceTestType TestType = ChoiceTestType::Regular;
    QString SuccessText;
    std::vector<ExpeditionReward> ListSuccessRewards;
    QString FailureText;
    std::vector<ExpeditionReward> ListFailureRewards;
};

struct ExpeditionStory {
    QString Id, Title;
    StoryType Type = StoryType::Generic;
    ExpeditionTheme Theme = ExpeditionTheme::US;
    QString Text;
    std::vector<ExpeditionChoice> ListChoices;
};

struct ExpeditionArtefact {
    QString Id, Name;
    ArtefactRarity Rarity = ArtefactRarity::Common;
    QString Description;

    // Runs from 1 for Common to 5 for Wondrisk.
    int GetMuseumValue() const { return int(Rarity) + 1; }
};

class Expedition {
public:
    static constexpr int MIN_STORY_LENGTH = 8, MAX_STORY_LENGTH = 16;        // home matches between two steps

    QString Id, Name = "Expedition", City = "New York";
    StoryType Type = StoryType::Generic;
    ExpeditionDifficulty Difficulty = ExpeditionDifficulty::Regular;
    ExpeditionTheme Theme = ExpeditionTheme::US;
    int CurrentMorale = 0;
    std::vector<QString> ListStoriesId;
    // The index points at the story to be answered next. It moves on as soon as a choice is made,
    // while the wait for the following story still has to run down.
    int NextStepIndex = 0, DaysUntilNextStep = 0;
    QString ArtefactRewardId;

    bool HasPlayedAllSteps() const { return NextStepIndex >= int(ListStoriesId.size()); }
    // Exactly zero, which works because PlayStoryChoice keeps morale from falling below 0. An
    // expedition still on offer has 0 as well, so the answer means something only after the start.
    bool IsDead() const { return CurrentMorale == 0; }
    // The last choice is followed by one more wait, the way home, so having played all steps is
    // not enough.
    bool IsFinished() const { return HasPlayedAllSteps() && DaysUntilNextStep == 0; }
    bool HasChoiceToMake() const { return DaysUntilNextStep == 0 && !HasPlayedAllSteps() && !IsDead(); }
    bool IsWaitingForCoach() const { return HasChoiceToMake() || IsFinished() || IsDead(); }
    void WaitForNextStep();
};

class ExpeditionArcheologist : public Npc {
public:
    static constexpr int MAX_SKILL = 80;

    bool IsHeroArcheologist = false;
    QString ActualSubtitle;
    int HistorySkill, WitSkill, CharismaSkill;
    int MoraleBonus = 0, RequiredMuseumLevel = 0;                           // of heroes
    int Xp = 0, Level = 1, ExpeditionsFinished = 0;

    ExpeditionArcheologist();
    QString GetCompleteName() const override;
    int GetSkill(ChoiceTestType type) const;
    int GetHirePrice() const;
    int GetBonusForChoice(const ExpeditionChoice& choice) const;
    // Whole division: skills of 60, 60 and 60 make 180 and give 1, while a sum of 198 gives 2.
    int GetMoraleBonus() const { return (HistorySkill + WitSkill + CharismaSkill) / 99 + (IsHeroArcheologist ? MoraleBonus : 0); }
    void OnExpeditionFinished(const Expedition& expedition);
};

struct ExpeditionCrew {
    // The leader is not counted, so up to three people travel.
    static constexpr std::size_t MAX_HIRED = 2;

    QString MainArcheologistId;
    std::vector<ExpeditionArcheologist> ListArcheologists;                  // who was hired besides
    // What is exposed is also owned: DisplayOrHideArtefact adds no other ids.
    std::vector<QString> ListArtefactIds, ListExposedArtefactIds;
    int ExpeditionsFinished = 0, ExpeditionsFailed = 0;

    bool IsListArcheologistsFull() const { return ListArcheologists.size() >= MAX_HIRED; }
    bool IsExposed(const QString& artefactId) const;
    bool HasArtefact(const QString& artefactId) const;
};

struct ExpeditionsData {
    QString CuratorName;
    // The chance holds for Easy and for Hard each, so 20 leaves about 60 in 100 for Regular.
    int AvailableExpeditions = 0, ProbabilityToHaveEasyOrHardDifficulty = 0;
    std::vector<QString> ListExpeditionNames;                               // with the city
    int ExpeditionMediumBudgetMoraleBonus = 0, ExpeditionMediumBudgetPrice = 0, ExpeditionHighBudgetMoraleBonus = 0, ExpeditionHighBudgetPrice = 0;
    std::vector<QString> ExpeditionEgyptListCities;
    int EasyDifficultyStoriesCount = 0, RegularDifficultyStoriesCount = 0, HardDifficultyStoriesCount = 0;
    int EasyDifficultySuccessModifier = 0, HardDifficultySuccessModifier = 0;
    std::vector<ExpeditionStory> ListStories;
    int AvailableArcheologists = 0, RefreshCrewCandidatesPrice = 0;
    std::vector<ExpeditionArcheologist> ListPredefinedArcheologists;        // heroes; the first leads the first expedition
    std::vector<QString> ListSubtitles, ListBios;
    std::vector<ExpeditionArtefact> ListArtefacts;
    int MaxExposedArtefacts = 0;
    // Weights measured against their own sum, so they need not add up to 100.
    int ProbabilityDropCommon = 0, ProbabilityDropUncommon = 0, ProbabilityDropRare = 0, ProbabilityDropEpic = 0, ProbabilityDropWondrisk = 0;

    const ExpeditionStory* GetStoryById(const QString& id) const;
    const ExpeditionArcheologist* GetMainArcheologistById(const QString& id) const;
    const ExpeditionArtefact* GetArtefactById(const QString& id) const;
    QString GetSubtitle(const ExpeditionArcheologist& archeologist) const;
    int GetBudgetPrice(BudgetLevel level) const;                            // in training points
    int GetBudgetMorale(BudgetLevel level) const;
};
