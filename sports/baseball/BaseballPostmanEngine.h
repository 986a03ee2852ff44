#pragma once
#include "BasePostmanEngine.h"

// Baseball's letters.
class BaseballPostmanEngine : public BasePostmanEngine {
public:
    void SendFreeAgencyOpeningMessage(const PlayerList& players) override;      // for the coach, and each name leads to its page
};
