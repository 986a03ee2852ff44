#include "BaseballPostmanEngine.h"
#include "SportsPlayer.h"

void BaseballPostmanEngine::SendFreeAgencyOpeningMessage(const PlayerList& players) {
    QString list = "<br/><br/>";
    for (auto& player : players) list += QString("%1 - %2 years old<br/>").arg(Link(*player).markup).arg(player->Age);
    Send(postmanData.listFreeAgencyOpening, {.tag = FREE_AGENCY_TAG, .end = list});
}
