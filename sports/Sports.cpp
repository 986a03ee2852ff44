/*
 * Keeps the table from game type to the one object that stands for that sport, filled with five at
 * first; Of, All and Add all go through it.
 */
#include "BaseballSport.h"
#include "BasketballSport.h"
#include "FootballSport.h"
#include "HockeySport.h"
#include "SoccerSport.h"

namespace {

// The sports there are, as players are offered them.
std::vector<std::pair<GameType, Sport*>>& Sports() {
    // Statics inside a function are built at its first call, so Add works even from another file's
    // static initialiser.
    static SoccerSport soccer;
    static HockeySport hockey;
    static BasketballSport basketball;
    static BaseballSport baseball;
    static FootballSport football;
    static std::vector<std::pair<GameType, Sport*>> sports = {{GameType::Soccer, &soccer}, {GameType::Hockey, &hockey}, {GameType::Basketball, &basketball},
                                                              {GameType::Baseball, &baseball}, {GameType::Football, &football}};
    return sports;
}

auto Find(GameType type) { return std::ranges::find(Sports(), type, &std::pair<GameType, Sport*>::first); }

}

Sport& Sport::Of(GameType type) {
    const auto sport = Find(type);
    if (sport == Sports().end()) throw std::runtime_error("This sport is not there yet");
    return *sport->second;
}

std::vector<GameType> Sport::All() {
    std::vector<GameType> types;
    for (auto& [type, sport] : Sports()) types.push_back(type);
    return types;
}

void Sport::Add(GameType type, Sport& sport) {
    const auto known = Find(type);
    // A known type is replaced where it stands, so the order in All stays; a new one goes last.
    // Only the address is kept, so the sport has to outlive its use here.
    if (known == Sports().end()) Sports().emplace_back(type, &sport);
    else known->second = &sport;
}
