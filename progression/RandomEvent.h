#pragma once
#include "OrderedMap.h"
#include "WillEngine.h"

#include <memory>
#include <optional>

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
    int RewardValue = 0;
    QString RewardStringValue;
    std::optional<WillTraitMetadata> Trait;
    QString RandomEventId, RewardFriendValue, PersonaMessageToPost, PostmanMessageToPost;
};

struct RandomEventChoice {
    QString ChoiceId, Text, Consequence;
    std::vector<RandomEventReward> ListRewards;
};

// Something that happens at the club, and what the user can do about it.
struct RandomEvent {
    QString Id, Title, Text;
    bool IsUnique = false;
    std::vector<RandomEventChoice> ListChoices;
    std::shared_ptr<SportsPlayer> SelectedPlayer;

    std::optional<RandomEventSavedData> OnChoicePicked(int /*choice*/) { return {}; }
};
