#pragma once
#include "GameHit.h"

class BaseballBatter;
class BaseballGame;
class BaseballPitcher;

struct BaseballInGameMessage {
    enum MessageTrigger : int { STRIKEOUT, HOMERUN, ROOKIE, ALL_STAR };     // the last two: only for a newcomer, or only for others
    std::vector<MessageTrigger> ListTriggers;
    QString Content;
};

// What the commentator says of home runs and strikeouts. A line that isn't wanted is absent.
struct BaseballInGameMessages {
    int ProbabilityForHomerunMessage = 50, ProbabilityForStrikeoutMessage = 10;
    std::vector<BaseballInGameMessage> ListMessages;

    QString ShouldShowMessage(const BaseballGame& game, GameHit::Result lastHit, const BaseballBatter& lastBatter, const BaseballPitcher& lastPitcher) const;
};
