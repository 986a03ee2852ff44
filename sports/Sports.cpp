#include "HockeySport.h"
#include "SoccerSport.h"

namespace {

struct KnownSport {
    GameType Type;
    Sport* Rules;
    bool IsOpen = true;         // players are offered it
};

// The sports there are.
std::vector<KnownSport>& Sports() {
    static SoccerSport soccer;
    static HockeySport hockey;
    static std::vector<KnownSport> sports = {{GameType::Soccer, &soccer}, {GameType::Hockey, &hockey, false}};
    return sports;
}

}

Sport& Sport::Of(GameType type) {
    const auto sport = std::ranges::find(Sports(), type, &KnownSport::Type);
    if (sport == Sports().end()) throw std::runtime_error("This sport is not there yet");
    return *sport->Rules;
}

std::vector<GameType> Sport::All() {
    std::vector<GameType> types;
    for (auto& sport : Sports())
        if (sport.IsOpen) types.push_back(sport.Type);
    return types;
}

void Sport::Add(GameType type, Sport& sport) {
    const auto known = std::ranges::find(Sports(), type, &KnownSport::Type);
    if (known == Sports().end()) Sports().push_back({type, &sport});
    else known->Rules = &sport;
}
