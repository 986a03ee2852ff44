/*
 * Describes a prodigy's career as plain data: the character with his statistics, the equipment he
 * can wear, the events that befall him and the settings that price and pace it all. Items and
 * events are referred to by id from the character and looked up in ProdigyMetadata, so the
 * character stays small and the definitions can be replaced under him. An event joins conditions,
 * which read the character, to choices, whose rewards change him. The few methods here keep values
 * in range or derive a figure; the order of play belongs to ProdigyEngine.
 */
#pragma once
#include <QDateTime>
#include <QString>

#include <optional>
#include <vector>

// What he wears, and what it does for his skills.
struct ProdigyEquipment {
    // One item of each type can be worn at a time; EquipItem takes off the others of the same
    // type.
    enum EquipmentType : int { GLOVE, BAT, HAT };
    // The order matters: GetFullPrice uses the number as an index into its prices, from common to
    // legendary.
    enum EquipmentRarity : int { COMMON, UNCOMMON, RARE, EPIC, LEGENDARY };

    QString Id, Name;
    bool IsEnabled = true, IsForPitchers = true, IsForBatters = true;
    EquipmentType Type = GLOVE;
    EquipmentRarity Rarity = COMMON;
    QString ItemColor, DecorationColor;
    int Skill1Bonus = 0, Skill2Bonus = 0, Skill3Bonus = 0, Skill4Bonus = 0;

    int GetBonus(int skill) const;
};

struct ProdigyGameResult {
    bool WasProdigyHome = false;
    QString OpponentTeamName;
    int HomeScore = 0, VisitorScore = 0;
    QString ProdigyScoringLine;
    int GameScore = 0;                          // how well he played
    int ProdigyPointsReward = 0, ProdigySkillsReward = 0;

    // A tie counts as lost on either side, so SimulateGame breaks ties before the rewards ask for
    // this.
    bool HasPlayerWon() const { return WasProdigyHome ? HomeScore > VisitorScore : VisitorScore > HomeScore; }
};

// A pupil with a gift, from high school to the third year at university.
struct ProdigyCharacter {
    // SKILLS bounds the index of a skill, 0 to 3. In year 3 the engine's skill ceiling, 25 * level
    // + 25, reaches the full 100.
    static constexpr int SKILLS = 4, LAST_YEAR = 3;

    QString Id;                                 // the player's in the club one day, who so has the same face
    QString FirstName, Name;
    int Level = 0;                              // his year; 0 is high school
    QString Position;                           // "P" for a pitcher, or where a batter stands
    QString University;
    int LevelSkills = 5, LevelMorale = 5, LevelConfidence = 5;      // to 10: how he feels about it all
    // CreateCharacter takes the price of the first skill step out of these 25.
    int ProdigyPoints = 0, SkillPoints = 25;
    // What each of the four does depends on the position: the scoring lines for pitchers and
    // batters read them differently.
    int Skill1 = 1, Skill2 = 1, Skill3 = 1, Skill4 = 1;
    int Popularity = 0, LoveLevel = 0;
    std::vector<QString> ListPersonalityTraits, ListOwnedItemsId, ListShopItemsId, ListEquipedItems, ListPreviousEventsId;
    std::optional<ProdigyGameResult> LastGameResult;
    QDateTime NextGameTime, NextShopRefreshTime;
    // Multiplies the chance of an event. SimulateGame raises it to 4 at most, and
    // GenerateEventIfNeeded sets it back to 0 whether or not an event comes.
    int GamesSinceLastPotentialEvent = 0;
    QString WaitingEventId;                     // happened, and he hasn't decided yet
    QString WeekendDiscountItemId;
    int GamesPlayedThisSeason = 0;
    // Hits and walks are those a pitcher gives up but those a batter earns. Runs, innings and
    // strikeouts grow only for a pitcher; at-bats, home runs and steals only for a batter.
    int AtBat = 0, Hits = 0, Homeruns = 0, Runs = 0, Innings = 0, Strikeouts = 0, Walks = 0, Steals = 0;     // this year
    QString EntourageCoachName, EntourageBestFriend, EntourageGirlfriend;
    std::vector<QString> ListEntourageTeammates;

    bool IsPitcher() const { return Position == "P"; }
    int GetSkill(int index) const;
    void ImproveSkill(int index, int bonus);    // to 100
    void ChangeSkillsLevel(int change);
    void ChangeMoraleLevel(int change);
    void ChangeConfidenceLevel(int change);
    void AddPopularity(int value);
    void AddLoveLevel(int value);
    void ResetSeasonStats();
    // 27 hits in 90 at-bats give 0.3. Without at-bats it is 0, which spares callers the division
    // by zero.
    double GetBattingAverage() const { return AtBat == 0 ? 0 : double(Hits) / AtBat; }
    // Runs per nine innings: 10 runs in 30 innings give 3.0.
    double GetEra() const { return Innings == 0 ? 0 : 9.0 * Runs / Innings; }
};

struct ProdigyRandomEventCondition {
    enum ConditionType : int {
        MAX_LEVEL, MIN_LEVEL, POPULARITY, LEVEL_SKILL, LEVEL_MORALE, LEVEL_CONFIDENCE, PREVIOUS_EVENT, TRAIT, LOVE_MIN_LEVEL, NO_LOVE
    };
    ConditionType Type = MAX_LEVEL;
    float Value = 0;
    // Each is read for its own type only, PREVIOUS_EVENT and TRAIT; the numeric types use Value
    // instead.
    QString PreviousEventId, RequiredTrait;

    bool IsTrueFor(const ProdigyCharacter& character) const;
};

struct ProdigyEventReward {
    // Several enumerators share their names with fields of ProdigyCharacter, so Apply has to reach
    // those fields through the character.
    enum RewardType : int { ProdigyPoints, SkillPoints, Trait, Popularity, LevelSkill, LevelMorale, LevelConfidence, LoveLevel };
    RewardType Type = ProdigyPoints;
    float Value = 0;
    QString NewTrait;

    void Apply(ProdigyCharacter& character) const;
};

// What he can do about something, or with a summer.
struct ProdigyRandomEventChoice {
    QString Text, Consequence;
    std::vector<ProdigyEventReward> ListRewards;
};

struct ProdigyRandomEvent {
    QString Id, Title;
    // With both position flags equal the event is open to everyone.
    bool IsUnique = false, ForPitchersOnly = false, ForBattersOnly = false;
    // All of them must hold; an empty list lets the event through.
    std::vector<ProdigyRandomEventCondition> ListConditions;
    QString Text;
    std::vector<ProdigyRandomEventChoice> ListChoices;
};

// Points, joined by straight lines.
struct ProdigyCurve {
    // Pairs by index: both need the same length, with X rising.
    std::vector<float> X, Y;

    float At(double x) const;
};

struct ProdigyMetadata {
    QString HighSchoolName;
    ProdigyCurve SkillPricesCurve, SimulationScoringCurve, RewardProdigyPointsCurve, RewardSkillsPointsCurve;
    // Hours between games, and the number of games that make a year.
    int TimeBetweenGames = 2, DaysInSeason = 82;
    std::vector<QString> ListEndHighSchoolMessages, ListEndUniversityYearMessages, ListEndProdigyMessages;
    // Thresholds for one shared roll, tested from legendary down, so each should include the rarer
    // ones. With 2, 10, 30 and 60, a roll of 1 is legendary and a roll of 5 epic.
    float DropRateLegendary = 0, DropRateEpic = 0, DropRateRare = 0, DropRateUncommon = 0;
    int EquipmentCommonPrice = 0, EquipmentUncommonPrice = 0, EquipmentRarePrice = 0, EquipmentEpicPrice = 0, EquipmentLegendaryPrice = 0;
    int PriceToRefreshShop = 0;
    std::vector<ProdigyRandomEvent> ListEvents;
    int ProbabilityForRandomEvent = 0, EquipmentHoursBetweenRefresh = 0;
    std::vector<ProdigyEquipment> ListEquipments;
    QString InitialItemId;
    std::vector<ProdigyRandomEventChoice> ListSummerChoices;
    // Parallel lists: one index gives a training's price and the skill points it brings.
    std::vector<int> ListTrainingPrices, ListTrainingSkillsPoints;

    const ProdigyEquipment* GetEquipmentById(const QString& id) const;
};
