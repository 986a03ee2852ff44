/*
 * Reads the game's data through the engines and containers that use it, or straight from its file,
 * and checks that it holds together: names and ids don't clash, references lead somewhere, lists
 * are long enough and texts contain no placeholder that isn't known. Checks inside loops use
 * EXPECT where they can go on, so one run can name several wrong entries. ExpectTokens is what the
 * text checks have in common; a new placeholder has to be added to the set of the texts that use
 * it.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "JsonConverter.h"
#include "MyPlayerEngine.h"
#include "PostmanData.h"
#include "ScoutingEngine.h"
#include "SoccerDataContainer.h"
#include "SoccerTeamData.h"
#include "StadiumEngine.h"
#include "UniversityEngine.h"

#include <QRegularExpression>
#include <QSet>

namespace {

// Names with a meaning of their own to the game.
const QSet<QString> RESERVED{"Custom", SportsTeam::FREE_AGENTS_NAME, SportsTeam::SPECIAL_TEAM_NAME};

// Words in capitals stand for something: one that nobody fills would be shown as it is.
void ExpectTokens(const QString& text, const QSet<QString>& known) {
    // Two capitals or more, with digits and underscores behind them: PLAYER2 is one word and not
    // PLAYER, while a lone A or X is left alone.
    static const QRegularExpression WORD("[A-Z]{2}[A-Z0-9_]*");
    for (auto match = WORD.globalMatch(text); match.hasNext();) {
        const QString token = match.next().captured();
        EXPECT_TRUE(known.contains(token)) << qPrintable(token) << " in: " << qPrintable(text);
    }
}

}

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
        // Begun anew for each country: a club or player name may come back abroad but not at home.
        QSet<QString> cities, players;
        for (auto& city : country.ListCities) {
            SCOPED_TRACE(qPrintable(city.name));
            EXPECT_FALSE(cities.contains(city.name) || RESERVED.contains(city.name));
            cities.insert(city.name);
            EXPECT_FALSE(city.logo.isEmpty());
            EXPECT_TRUE(city.color.size() == 7 && city.color.startsWith('#'));
            EXPECT_EQ(city.conference, 0);

            const auto roster = rosters.find(city.name);
            // A club without a roster ends the test here, since the next line would read past the
            // end of the map.
            ASSERT_TRUE(roster != rosters.end());
            EXPECT_TRUE(roster->second.size() >= 18 && roster->second.size() <= 22) << roster->second.size();
            int lines[4] = {};
            for (auto& player : roster->second) {
                // Position is used as an index, so its four values have to be 0 to 3. The cast
                // throws if a roster holds someone who is no soccer player.
                ++lines[dynamic_cast<SoccerPlayer&>(*player).Position];
                EXPECT_FALSE(players.contains(player->Name)) << "two are called " << qPrintable(player->Name);
                players.insert(player->Name);
                EXPECT_TRUE(player->Age >= 16 && player->Age <= 36 && player->GetPlayerRating() > 20) << qPrintable(player->Name);
            }
            // The minimums make 2 + 4 + 3 + 3 = 12, so a squad of 18 has six places left to fill
            // freely.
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
        EXPECT_FALSE(names.contains(name.name) || RESERVED.contains(name.name) || name.logo.isEmpty()) << qPrintable(name.name);
        // Both ways: a locked name needs a price, and a free one must not have any.
        EXPECT_EQ(name.isLocked, name.LogoPrice > 0) << qPrintable(name.name);
        names.insert(name.name);
    }
    EXPECT_GE(data.getListTeamNames().size(), 40u);
    EXPECT_GE(data.listColors.size(), 15u);
    EXPECT_GE(DataContainer::Instance().GetListLastNames().size(), 600u);

    QSet<QString> legends;
    for (auto& legend : SoccerDataContainer::Instance().GetExistingPlayers().at(SportsTeam::FREE_AGENTS_NAME)) {
        EXPECT_FALSE(legends.contains(legend->UniqueId) || legend->UniqueId.isEmpty() || legend->Nickname.isEmpty()) << qPrintable(legend->Name);
        EXPECT_LE(legend->Nickname.size(), 16) << "too long to be kept when he gets another number";
        legends.insert(legend->UniqueId);
    }
    EXPECT_GE(legends.size(), 30);
}

TEST_F(ContentTest, EveryPositionCanHaveABadge) {
    for (auto position : {SoccerPlayer::Goalkeeper, SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
        EXPECT_FALSE(SoccerDataContainer::Instance().SoccerBadges.GetAvailableBadgesByPosition(position).empty()) << position;
}

TEST_F(ContentTest, EveryCommentaryLineCanBeFilled) {
    const QSet<QString> shared{"PLAYER", "TEAM", "TEAM2", "SCORE", "UHEA", "HEA", "HER", "OWN"};
    const QSet<QString> shots = shared + QSet<QString>{"KICKER", "GOALIE"}, fouls = shared + QSet<QString>{"ATTACKER", "DEFENDER"};
    int lines[4] = {};
    for (auto& message : SoccerDataContainer::Instance().SoccerInGameMessages.ListMessages)
        for (int trigger : message.ListTriggers) {
            ++lines[trigger];
            // A line is checked against each of its triggers. One that serves both a goal and a
            // foul may therefore use the shared words only, neither KICKER nor ATTACKER.
            ExpectTokens(message.Content, trigger == SoccerInGameMessage::GOAL || trigger == SoccerInGameMessage::STOP ? shots : fouls);
        }
    // The rarest trigger decides: with 40, 30, 25 and 24 lines the test would fail.
    EXPECT_GE(*std::ranges::min_element(lines), 25);
}

TEST_F(ContentTest, ForEachOccasionThereAreSeveralLetters) {
    const auto lists = JsonConverter::FromResFile<OrderedMap<QString, std::vector<PostmanTemplate>>>("Data/postman");
    EXPECT_GE(lists.size(), 50u);
    for (auto& [name, letters] : lists) EXPECT_GE(letters.size(), 4u) << qPrintable(name);
}

TEST_F(ContentTest, ContinentsHavePeopleAndCoachesAStory) {
    const auto& scouting = ScoutingEngine::GetInstance().ScoutingMetadata;
    EXPECT_EQ(scouting.ListContinents.size(), 5u);          // the world cup adds one of its own behind them
    for (int i = 0; i < int(scouting.ListContinents.size()); ++i) {
        const auto& continent = scouting.ListContinents[i];
        // The Id is the place in the list, so a continent put in the middle moves the Ids of those
        // behind it.
        EXPECT_EQ(continent.Id, i);
        EXPECT_TRUE(continent.ListNames.size() >= 100 && continent.ListCities.size() >= 10) << qPrintable(continent.Name);
    }

    const QSet<QString> coach{"NICKNAME", "FNAME", "NAME", "AGE", "JOB", "TEAMSIZE", "COMPANY", "NEWSPAPER", "BOOK", "FAKETEAM", "EPITHET",
                              "UHEA", "HEA", "HER", "OWN"};
    for (auto& bio : scouting.ListCoachBios) ExpectTokens(bio, coach);
    // Pointers, so the two lists go through one loop without being copied. Scouts may use OCITY on
    // top of the coaches' words.
    for (auto* bios : {&scouting.ListScoutBios, &scouting.ListRetiredPlayerScoutBios})
        for (auto& bio : *bios) ExpectTokens(bio, coach + QSet<QString>{"OCITY"});
    for (auto& bio : {scouting.YsoldeBio, scouting.QuindrelBio}) EXPECT_FALSE(bio.isEmpty());
}

TEST_F(ContentTest, ASinglePlayerHasMuchToCollectAndPeopleWhoWrite) {
    const auto& career = MyPlayerEngine::GetInstance().MyPlayerMetadata;
    EXPECT_EQ(career.MyPlayerItems.size(), 25u);            // odd, or the shop would show half of them only
    // One set for items, badges, sponsors and fans together, so an id used by two kinds leaves the
    // sum below short of 66, just like one used twice within a kind.
    QSet<QString> ids;
    for (auto& item : career.MyPlayerItems) ids.insert(item.Id);
    for (auto& category : career.BadgesCategories)
        for (auto& badge : category.ListBadges) ids.insert(badge.Id);
    for (auto& sponsor : career.ListSponsors) {
        ids.insert(sponsor.Id);
        EXPECT_TRUE(career.GetFriendById(sponsor.SigningNewFriendId)) << qPrintable(sponsor.Name);
        EXPECT_EQ(sponsor.ListRewards.size(), 3u) << qPrintable(sponsor.Name);
    }
    for (auto& fan : career.ListFamousFans) ids.insert(fan.Id);
    EXPECT_EQ(ids.size(), 25 + 20 + 6 + 15);

    const QSet<QString> letter{"PLAYER", "PLAYER2", "CITY", "CITY2", "COACH", "COACH2"};
    // Texts, the words they may use and the least number of them. An empty set of words, as for
    // the new friends, allows no placeholder at all, and the single introduction is wrapped into a
    // list to fit the table.
    const struct { std::vector<QString> texts; QSet<QString> tokens; std::size_t count; } LISTS[] = {
        {career.RivalSeasonEndMessages, letter, 12}, {career.RivalChampionMessages, letter, 4}, {career.RivalCoachChampionMessages, letter, 4},
        {career.ListConvincingTeammatesMessages, letter, 4}, {career.ListConvincingOpponentMessages, letter, 4},
        {{career.RivalIntroductionMessage}, letter, 1}, {career.ListPostGameFriendMessages, {"PLAYER", "CITY", "TEAM"}, 12},
        {career.ListNewFriendGenericMessages, {}, 4}, {career.ListNewTeamWelcomeMessages, {"PLAYER", "CITY", "TEAM", "COACH"}, 4},
        {career.ListAskForTradeLowApproval, {"PLAYER"}, 4}, {career.ListAskForTradeAverageApproval, {"PLAYER"}, 4},
        {career.ListAskForTradeHighApproval, {"PLAYER"}, 4}, {career.ListFamousFanUnlockMessages, {"PLAYER"}, 4}};
    for (auto& [texts, tokens, count] : LISTS) {
        EXPECT_GE(texts.size(), count);
        for (auto& text : texts) ExpectTokens(text, tokens);
    }

    const auto& universities = UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas;
    EXPECT_EQ(universities.size(), 20u);
    for (int i = 0; i < int(universities.size()); ++i) EXPECT_EQ(universities[i].Id, i);
}

TEST_F(ContentTest, EveryStadiumHasMoreToChooseFromThanRoom) {
    const auto& data = StadiumEngine::GetInstance().StadiumData;
    QSet<int> ids, unlocked, foods, types;
    // One entry more than MAX_SIZE, because size 0 counts too.
    int shops[Stadium::MAX_SIZE + 1] = {};
    for (auto& shop : data.ListShops) {
        EXPECT_FALSE(ids.contains(shop.Id) || shop.Name.isEmpty() || shop.Description.isEmpty()) << shop.Id;
        ids.insert(shop.Id);
        for (const int food : shop.ListUnlockedFoods) unlocked.insert(food);
        // Adds the shop to its smallest size and to each larger one: with SizeRequired 2 it counts
        // at 2, 3 and so on up to MAX_SIZE. Decoration is skipped, as the condition fails at once.
        // SizeRequired must not be negative, being an index.
        for (int size = shop.SizeRequired; !shop.IsDecoration() && size <= Stadium::MAX_SIZE; ++size) ++shops[size];
    }
    for (int size = 0; size <= Stadium::MAX_SIZE; ++size) {
        // Takes the hardest case, with the extra spots at their maximum, so the choice has to
        // exceed the room even then.
        const Stadium stadium{.Size = size, .UnlockedShopsSpots = Stadium::MAX_EXTRA_SPOTS};
        EXPECT_GT(shops[size], stadium.GetMaxShopsCount()) << size;
    }
    for (auto& food : data.ListStadiumFood) foods.insert(food.Id);
    // Equal sets check two things: each food is unlocked by some shop, and no shop unlocks a food
    // that doesn't exist.
    EXPECT_EQ(foods, unlocked);

    for (auto& event : data.ListEvents) {
        types.insert(event.type);
        EXPECT_EQ(event.IsCustomizable(), !event.Help.isEmpty()) << qPrintable(event.Name);
    }
    EXPECT_EQ(types.size(), 5);
    for (auto& text : data.ListAwardsMessages) ExpectTokens(text, {"AWARDS"});
}
