#pragma once
#include "OrderedMap.h"

#include <QString>

#include <memory>
#include <optional>
#include <vector>

class SportsPlayer;
class SportsTeam;

// What a random event left to be remembered.
struct RandomEventSavedData {
    QString EventId, ChoiceId;
    OrderedMap<QString, QString> Tokens;
};

struct RandomEventReward {
    enum RewardType : int {
        TRAINING_POINTS, STADIUM_MONEY, MORALE, ENERGY, POPULARITY, FANS, NICKNAME, TRAIT, TRAIT_REMOVE, ZODERURIVU_CHALLENGE, OTHER_EVENT,
        INJURY, MY_PLAYER_TP, MY_PLAYER_FRIEND, PERSONA_MESSAGE, POSTMAN_MESSAGE
    };
    RewardType RewardValueType = TRAINING_POINTS;
    int RewardValue = 0;                        // stadium money: in the first year; it grows with the grounds
    QString RewardStringValue;                  // a nickname, or a trait's id
    QString RandomEventId, RewardFriendValue, PersonaMessageToPost;
    QString PostmanSender, PostmanSubject, PostmanMessageToPost;
};

struct RandomEventChoice {
    QString Text, Consequence;
    std::vector<RandomEventReward> ListRewards;
    bool ShouldSaveForLater = false;
    std::vector<QString> ListTokensToSave;
    QString ChoiceId;                           // by which later events know it
};

struct RandomEventCondition {
    enum ConditionType : int {
        MIN_DAY, MAX_DAY, SPRING_TRAINING, INJURY, WINNING_STREAK, PREVIOUS_EVENT, PREVIOUS_CHOICE, PERSONALITY, TRAIT, TRAIT_TRIGGER,
        ZODERURIVU_MIN_WINS, ZODERURIVU_MIN_LOSES, MINOR_TEAM_LOSSES, MISSING_SCOUT, INTERNATIONAL_NOT_OPEN, MIN_SEASONS_COUNT,
        FRANCHISE_PLAYER_LEVEL, MAX_WINNING_STREAK
    };
    ConditionType Type = MIN_DAY;
    int Value = 0;
    QString StringValue;
};

// Something that may happen at a club, and what its coach can do about it.
struct RandomEvent {
    QString Id, Title, Text;
    bool IsUnique = false;                      // once in a game
    bool RequiresAPlayer = false, RequiresAnAllStar = false;
    int PlayerKind = -1;                        // of whom it can be about, see SportTables::KindOf; -1: everybody
    bool IsRareEvent = false;
    int RareEventProbability = 50;
    std::vector<RandomEventCondition> ListConditions;
    std::vector<RandomEventChoice> ListChoices;

    const RandomEventCondition* GetCondition(RandomEventCondition::ConditionType type) const;
    bool Mentions(const QString& token) const;          // in any of its texts
};

// An event as it happens: to whom, and what its tokens stand for.
struct PreparedRandomEvent {
    RandomEvent Event;                                          // a copy, with those rewards that can come true
    std::shared_ptr<SportsPlayer> SelectedPlayer, SecondaryPlayer;      // none: it concerns the whole club
    OrderedMap<QString, QString> MapTokensAndValues;

    using Tokens = std::vector<std::pair<QString, QString>>;
    Tokens GetTokens(const SportsTeam& team, bool asMarkup) const;      // markup for letters and posts
    QString GetTransformedText(const QString& text, const SportsTeam& team) const;
    std::optional<RandomEventSavedData> OnChoicePicked(int choiceIndex) const;
};
