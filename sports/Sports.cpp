#include "SoccerSport.h"

namespace {

// The sports there are. One is open as soon as it stands here.
std::vector<std::pair<GameType, Sport*>>& Sports() {
    static SoccerSport soccer;
    static std::vector<std::pair<GameType, Sport*>> sports = {{GameType::Soccer, &soccer}};
    return sports;
}

}

Sport& Sport::Of(GameType type) {
    for (auto& [known, sport] : Sports())
        if (known == type) return *sport;
    throw std::runtime_error("This sport is not there yet");
}

std::vector<GameType> Sport::All() {
    std::vector<GameType> types;
    for (auto& [type, sport] : Sports()) types.push_back(type);
    return types;
}

void Sport::Add(GameType type, Sport& sport) { Sports().push_back({type, &sport}); }
