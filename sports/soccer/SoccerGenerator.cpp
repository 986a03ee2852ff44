/*
 * Makes a list of random players: name and position are drawn here, ratings come from
 * SoccerPlayer::GeneratePlayer, and the league decides the gender.
 */
#include "SoccerGenerator.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "SoccerDataContainer.h"

std::vector<std::shared_ptr<SoccerPlayer>> SoccerGenerator::GenerateListPlayers(int count, int level, bool isWomenLeague) {
    std::vector<std::shared_ptr<SoccerPlayer>> players;
    for (int i = 0; i < count; ++i) {
        const QString name = ListExtensions::Sample(DataContainer::Instance().GetListLastNames());
        const auto outfield = SoccerPlayer::PositionType(RandomExtension::NextInt(SoccerPlayer::Defense, SoccerPlayer::Attack));
        // A roll of 85 or more turns the drawn outfield player into a goalkeeper.
        const auto position = RandomExtension::RollD100() < 85 ? outfield : SoccerPlayer::Goalkeeper;
        // The 0 is below 0.1, so GeneratePlayer takes the coefficient from the level.
        const auto player = SoccerPlayer::GeneratePlayer(name, position, level, 0, &SoccerDataContainer::Instance().SoccerBadges);
        player->Gender = isWomenLeague ? SportsPlayer::GENDER_FEMALE : SportsPlayer::GENDER_MALE;
        // Comes after the badge draw, which has to see the full ratings.
        if (level == SportsPlayer::PLAYER_LEVEL_ROOKIE) player->GeneratePotential();
        players.push_back(player);
    }
    return players;
}
