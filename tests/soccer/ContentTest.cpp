#include "DataContainer.h"
#include "GameTest.h"
#include "SoccerDataContainer.h"
#include "SoccerTeamData.h"

#include <QSet>

// The world that ships with the game: what a slip in a data file would break.
class ContentTest : public GameTest {};

TEST_F(ContentTest, EveryCountryHasALeagueOfSoundClubs) {
    auto& soccer = SoccerDataContainer::Instance();
    const auto& data = soccer.GetSoccerTeamData();
    EXPECT_GE(data.ListCountries.size(), 6u);
    QSet<int> ids;
    for (auto& country : data.ListCountries) {
        SCOPED_TRACE(qPrintable(country.Name));
        EXPECT_FALSE(ids.contains(country.Id));
        ids.insert(country.Id);
        EXPECT_GE(country.ListCities.size(), 22u);
        const auto rosters = soccer.GetExistingPlayersFromCountry(country.Name);
        QSet<QString> cities, players;
        for (auto& city : country.ListCities) {
            SCOPED_TRACE(qPrintable(city.name));
            EXPECT_FALSE(cities.contains(city.name) || city.name == "Custom");
            cities.insert(city.name);
            EXPECT_FALSE(city.logo.isEmpty());
            EXPECT_TRUE(city.color.size() == 7 && city.color.startsWith('#'));
            EXPECT_EQ(city.conference, 0);

            const auto roster = rosters.find(city.name);
            ASSERT_TRUE(roster != rosters.end());
            EXPECT_TRUE(roster->second.size() >= 18 && roster->second.size() <= 22) << roster->second.size();
            int lines[4] = {};
            for (auto& player : roster->second) {
                ++lines[player->Position];
                EXPECT_FALSE(players.contains(player->Name)) << "two are called " << qPrintable(player->Name);
                players.insert(player->Name);
                EXPECT_TRUE(player->Age >= 16 && player->Age <= 36 && player->GetPlayerRating() > 20) << qPrintable(player->Name);
            }
            EXPECT_GE(lines[SoccerPlayer::Goalkeeper], 2);
            EXPECT_GE(lines[SoccerPlayer::Defense], 4);
            EXPECT_GE(lines[SoccerPlayer::Middle], 3);
            EXPECT_GE(lines[SoccerPlayer::Attack], 3);
        }
    }
}

TEST_F(ContentTest, NamesAreFreeToChoose) {
    const auto& data = DataContainer::Instance().GetTeamData();
    QSet<QString> names;
    for (auto& name : data.listTeamNames) {
        EXPECT_FALSE(names.contains(name.name) || name.logo.isEmpty()) << qPrintable(name.name);
        EXPECT_EQ(name.isLocked, name.LogoPrice > 0) << qPrintable(name.name);
        names.insert(name.name);
    }
    EXPECT_FALSE(names.contains(SportsTeam::FREE_AGENTS_NAME) || names.contains(SportsTeam::SPECIAL_TEAM_NAME));
    EXPECT_GE(data.getListTeamNames().size(), 40u);
    EXPECT_GE(data.listColors.size(), 15u);
    EXPECT_GE(DataContainer::Instance().GetListLastNames().size(), 600u);

    QSet<QString> legends;
    for (auto& legend : SoccerDataContainer::Instance().GetExistingPlayers().at(SportsTeam::FREE_AGENTS_NAME)) {
        EXPECT_FALSE(legends.contains(legend->UniqueId) || legend->UniqueId.isEmpty() || legend->Nickname.isEmpty()) << qPrintable(legend->Name);
        legends.insert(legend->UniqueId);
    }
    EXPECT_GE(legends.size(), 30);
}

TEST_F(ContentTest, EveryPositionCanHaveABadge) {
    for (auto position : {SoccerPlayer::Goalkeeper, SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
        EXPECT_FALSE(SoccerDataContainer::Instance().SoccerBadges.GetAvailableBadgesByPosition(position).empty()) << position;
}
