#include "SoccerSport.h"

Sport& Sport::Of(GameType type) {
    static Sport none;
    static SoccerSport soccer;
    return type == GameType::Soccer ? soccer : none;
}
