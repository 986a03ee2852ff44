#pragma once
#include <QString>

#include <vector>

// What the coach and a player's agent say to each other when they talk about a new contract: one of a list at a time.
// PLAYER, COACH, AGENT, FAGENT and LAGENT stand for names, YEAR for "3 years", MONEY for "€4m".
struct ContractNegotiationMetadatas {
    using Texts = std::vector<QString>;

    QString AgentNameFormatter;
    Texts ListIntroCoachMessages, ListIntroPlayerReplies;
    Texts ListDurationCoachIntroMessages, ListDurationCoachOfferMessages, ListDurationPlayerAgreeMessages, ListDurationPlayerDisagreeMessages,
        ListDurationPlayerSameDurationMessages;
    Texts ListMoneyCoachIntroMessages, ListMoneyCoachOfferMessages, ListMoneyPlayerAgreeMessages, ListMoneyPlayerDisagreeMessages,
        ListMoneyPlayerSameMoneyMessages;
    Texts ListPlayerNotOkayToNegotiateMessages, ListPlayerLowMoraleMessages;
};
