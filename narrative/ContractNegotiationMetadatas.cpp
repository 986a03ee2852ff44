/*
 * Names the fields of ContractNegotiationMetadatas for the SAVED macro: the agent's name format
 * and the lists of lines, so a new field has to be added here too.
 */
#include "ContractNegotiationMetadatas.h"
#include "Saved.h"

SAVED(ContractNegotiationMetadatas, AgentNameFormatter, ListIntroCoachMessages, ListIntroPlayerReplies, ListDurationCoachIntroMessages,
      ListDurationCoachOfferMessages, ListDurationPlayerAgreeMessages, ListDurationPlayerDisagreeMessages, ListDurationPlayerSameDurationMessages,
      ListMoneyCoachIntroMessages, ListMoneyCoachOfferMessages, ListMoneyPlayerAgreeMessages, ListMoneyPlayerDisagreeMessages,
      ListMoneyPlayerSameMoneyMessages, ListPlayerNotOkayToNegotiateMessages, ListPlayerLowMoraleMessages)
