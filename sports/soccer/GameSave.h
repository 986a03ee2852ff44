/*
 * Holds the parts of a game side by side so that they can be stored as one. The larger objects are
 * shared with whoever else owns them, while stadiums, universities and messages are lists of the
 * record's own.
 */
#pragma once
#include "MyFranchisePlayer.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "SoccerSeason.h"
#include "StadiumEngine.h"
#include "UniversityEngine.h"

class SoccerMinorTeam;

// A whole game in one record, for a report of what went wrong.
struct GameSave {
    // The leading colons are needed because the member has the same name as its type.
    std::shared_ptr<::PlayerProfile> PlayerProfile;
    std::shared_ptr<SoccerSeason> Season;
    std::vector<std::shared_ptr<SoccerGameDay>> listGameDays;
    std::shared_ptr<SoccerMinorTeam> minorTeam;
    std::vector<Stadium> listStadiums;
    std::vector<UniversityData> listUniversities;
    std::shared_ptr<SoccerGame> currentGame;
    std::vector<PostmanMessage> ListPersonaMessages;        // the last fifty letters
    std::shared_ptr<::MyFranchisePlayer> MyFranchisePlayer;
    OrderedMap<QString, std::vector<std::shared_ptr<SoccerPlayer>>> mapHallOfFamePlayers;

    // Leaves the pointers null and the lists empty.
    GameSave() = default;
    GameSave(const std::shared_ptr<::PlayerProfile>& playerProfile, const std::shared_ptr<SoccerSeason>& season);
};
