#pragma once
#include "MyFranchisePlayer.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "Season.h"
#include "SoccerGame.h"
#include "StadiumEngine.h"
#include "UniversityEngine.h"

class MinorTeam;

// A whole game in one record: a report of what went wrong, and what comes back mended. As text it is Base64.
struct GameSave {
    std::shared_ptr<::PlayerProfile> PlayerProfile;
    std::shared_ptr<::Season> Season;
    std::vector<std::shared_ptr<GameDay>> listGameDays;
    std::shared_ptr<MinorTeam> minorTeam;
    std::vector<Stadium> listStadiums;
    std::vector<UniversityData> listUniversities;
    std::shared_ptr<MyUniversityData> MyUniversity;
    std::shared_ptr<SoccerGame> currentGame;
    QString currentGameRecord;                              // of the other sports, as it is stored, in Base64
    std::vector<PostmanMessage> ListPersonaMessages;        // the last fifty letters
    std::shared_ptr<::MyFranchisePlayer> MyFranchisePlayer;
    OrderedMap<QString, std::vector<std::shared_ptr<SportsPlayer>>> mapHallOfFamePlayers;

    GameSave() = default;
    GameSave(const std::shared_ptr<::PlayerProfile>& playerProfile, const std::shared_ptr<::Season>& season);
    static std::shared_ptr<GameSave> FromText(const QString& text);     // none when it isn't a game that can be played
    QString ToText() const;

    // In place of the game that is open, of which a backup stays. All of it or, after a crash, nothing.
    void Install() const;
};
