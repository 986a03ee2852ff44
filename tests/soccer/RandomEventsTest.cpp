/*
 * Tries the random events of a coach's career: when one may come up, how its texts read once the
 * tokens are filled, and what a choice leaves behind. The tests get an event either through the
 * dice, with a probability, or by preparing a known one directly, and hand it to VoEngine with the
 * index of the choice taken. What a choice does shows up in the profile, the club, the messages or
 * WillEngine, and later events look there for their conditions. Two tests restart the program
 * between the choice and the later question, because the traces have to outlive it.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "SoccerSeason.h"
#include "StringExtensions.h"
#include "VoEngine.h"
#include "WillEngine.h"

#include <QRegularExpression>

class RandomEventsTest : public GameTest {
protected:
    PlayerProfile& Profile() { return *DataContainer::Instance().GetPlayer(); }
    std::optional<PreparedRandomEvent> Ask(int probability) { return events.GetRandomEvent(Profile(), *season, club, probability); }
    // The id has to exist, since the result of GetEventById is dereferenced unchecked, and value()
    // throws if the preparation comes back empty. Without a player the engine gets a null pointer;
    // for "cake-shop" it then finds the fitting one itself.
    PreparedRandomEvent Prepare(const QString& id, const std::shared_ptr<SportsPlayer>& player = nullptr) {
        return events.PrepareRandomEvent(*events.GetEventById(id), Profile(), *season, club, player).value();
    }
    // Whoever asks long enough gets everything that can happen now.
    QSet<QString> AskForAll() {
        QSet<QString> ids;
        // The draw is random, so this is very likely to be complete, not certain. If all 45 events
        // were possible and equally likely, a given one would be missed with a chance of
        // (44/45)^300, about 0.1 percent. Repeats vanish in the set.
        for (int i = 0; i < 300; ++i)
            if (const auto event = Ask(100)) ids << event->Event.Id;
        return ids;
    }

    // Has to stay above club: members are initialised in the order of their declaration, and club
    // refers to a team inside this season.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    SoccerTeam& club = *season->ListTeams[0];
    const RandomEvents& events = RandomEvents::GetInstance();
};

TEST_F(RandomEventsTest, ComeOnOrdinaryDaysAndOnceForSure) {
    // Day and promise outrank the dice: on day 3 even a probability of 100 brings nothing, while
    // on day 5 a probability of 0 still brings an event.
    season->CurrentDay = 3;
    EXPECT_FALSE(Ask(100)) << "a new season has other worries";
    season->CurrentDay = 5;
    EXPECT_TRUE(Ask(0)) << "promised to a new coach";
    // From the second season on the promise is gone, so a probability of 0 means no event again.
    Profile().SeasonsCount = 2;
    EXPECT_FALSE(Ask(0));
    season->seasonType = Season::SEASON_TYPE_PLAYOFFS;
    EXPECT_FALSE(Ask(100));
}

// Every text, with names that look like tokens, for men and women: a token that nobody fills would be shown as it is.
TEST_F(RandomEventsTest, ReadWellWhateverPeopleAreCalled) {
    // The names contain pieces such as HER, NAME, TEAM and CITY, and one carries markup. If a
    // token were replaced inside a name that is already filled in, the name would be torn, and
    // check() would no longer find it whole.
    const QStringList names{"PLAYER O'TEAM", "HERMAN <b>", "COACH CITY", "RNAME", "BANDITS"};
    club.CoachName = names[2], club.City = names[3], club.Name = names[4];
    // Matches three capitals in a row, a brace or an opening parenthesis, two spaces together, or
    // a space before a full stop or comma. So a token replaced by nothing is noticed as well: "Ann
    // , the coach" fails.
    static const QRegularExpression TOKEN("[A-Z]{3}|[{}]|\\(|  | [.,]");
    const auto check = [&](QString text) {
        // Names go first, plain and escaped, and the tags after them. The other way round, the <b>
        // in an unescaped "HERMAN <b>" would be cut out as a tag, and the remaining HERMAN would
        // count as a leftover token.
        for (auto& name : names) text.replace(name, "Ann").replace(name.toHtmlEscaped(), "Ann");
        text.remove(QRegularExpression("<[^>]*>"));
        EXPECT_FALSE(text.contains(TOKEN)) << qPrintable(text);
        // The test for emptiness comes first, because text[0] needs at least one character.
        EXPECT_FALSE(text.isEmpty() || text[0].isLower()) << qPrintable(text);
    };
    // Keeps the loops below from passing on an empty list. Whoever adds or removes an event has to
    // change the number.
    EXPECT_EQ(events.ListEvents.size(), 45u);
    for (const int gender : {SportsPlayer::GENDER_MALE, SportsPlayer::GENDER_FEMALE})
        for (auto& event : events.ListEvents) {
            SCOPED_TRACE(qPrintable(event.Title));
            // The whole squad changes, as a text may also name a teammate. The first player, who
            // is the one passed to events that need somebody, then gets a name of his own.
            for (auto& player : club.ListPlayers) player->Gender = gender, player->Name = names[1];
            club.ListPlayers[0]->Name = names[0];
            // Emptied for each event, so that a follow-up finds just the predecessor that is saved
            // for it below.
            Profile().ListSavedEventsData.clear();
            // A follow-up takes tokens from the event before it, so that one is prepared and its
            // first choice picked. OnChoicePicked is dereferenced at once and must return
            // something, hence the assertion that the predecessor exists and is unique.
            if (const auto* previous = event.GetCondition(RandomEventCondition::PREVIOUS_EVENT)) {
                const auto* first = events.GetEventById(previous->StringValue);
                ASSERT_TRUE(first && first->IsUnique) << "else it would never be known";
                Profile().ListSavedEventsData.push_back(*Prepare(first->Id).OnChoicePicked(0));
            }
            const auto prepared = Prepare(event.Id, event.RequiresAPlayer ? club.ListPlayers[0] : nullptr);
            for (auto& [token, value] : prepared.MapTokensAndValues) EXPECT_FALSE(value.isEmpty()) << qPrintable(token);
            // Both halves in the braces are the same, so the result doesn't depend on which is
            // used. "She" may come out just for an event with a player who is a woman; an event
            // without a player must give something else.
            EXPECT_EQ(prepared.GetTransformedText("{HEA|HEA}", club) == "She", event.RequiresAPlayer && gender == SportsPlayer::GENDER_FEMALE);
            check(event.Title);
            check(prepared.GetTransformedText(event.Text, club));
            ASSERT_GE(event.ListChoices.size(), 2u);
            for (int i = 0; i < int(event.ListChoices.size()); ++i) {
                auto& choice = event.ListChoices[i];
                check(prepared.GetTransformedText(choice.Text, club));
                check(prepared.GetTransformedText(choice.Consequence, club));
                EXPECT_FALSE(choice.ListRewards.empty()) << "it can be felt";
                for (auto& reward : choice.ListRewards) {
                    // Traits and follow-up events are named by strings, so a typing error in the
                    // data would go unnoticed until the reward is due. Both are looked up here.
                    const bool isTrait = reward.RewardValueType == RandomEventReward::TRAIT || reward.RewardValueType == RandomEventReward::TRAIT_REMOVE;
                    EXPECT_TRUE(!isTrait || WillEngine::GetInstance().GetTraitMetadataById(reward.RewardStringValue)) << qPrintable(reward.RewardStringValue);
                    EXPECT_TRUE(reward.RandomEventId.isEmpty() || events.GetEventById(reward.RandomEventId));
                    if (reward.RewardValueType != RandomEventReward::PERSONA_MESSAGE && reward.RewardValueType != RandomEventReward::POSTMAN_MESSAGE) continue;
                    // This takes a whole choice, not a single reward: a choice with a persona and
                    // a postman message is applied twice, and each time the newest message of the
                    // kind in question is read.
                    VoEngine::ApplyRandomEventRewards(*season, club, prepared, i);
                    check(reward.RewardValueType == RandomEventReward::PERSONA_MESSAGE ? DataContainer::Instance().GetPersonaEngine().GetListMessages().back().Content
                                                                                       : DataContainer::Instance().GetPostmanEngine().GetListAllMessages().back().body);
                }
            }
        }
}

TEST_F(RandomEventsTest, SomebodyRemembersMonthsLater) {
    season->CurrentDay = 10;
    EXPECT_FALSE(AskForAll().contains("column-bus"));
    const auto column = Prepare("column");
    VoEngine::ApplyRandomEventRewards(*season, club, column, 1);
    RestartProgram();

    const auto again = AskForAll();
    EXPECT_TRUE(again.contains("column-bus"));
    EXPECT_FALSE(again.contains("column")) << "that story has been told";
    // The author's name was filled in when the first event was prepared. The follow-up has to
    // bring the same name back after the restart, not a new one.
    const QString author = column.MapTokensAndValues.at("NAME");
    EXPECT_TRUE(Prepare("column-bus").GetTransformedText("NAME", club) == author);
    // With three wins in a row the streak can't be the reason for the silence; what is missing is
    // the earlier bet.
    season->GetTeamStatsById(club.Id)->Streak = "W3";
    EXPECT_FALSE(AskForAll().contains("cc3f07e0-4358-4fe8-8a07-f047cad068b4")) << "nobody had taken the bet";
}

// What a choice has made of a player is known to later events, and ends with his career.
TEST_F(RandomEventsTest, LeaveTracesOnAPlayer) {
    season->CurrentDay = 10;
    const auto player = club.ListPlayers[3];
    auto& will = WillEngine::GetInstance();
    EXPECT_FALSE(AskForAll().contains("cake-shop"));
    const int points = club.TrainingPoints, morale = player->Morale;
    // The same choice twice for the same player: points and morale count both times, with morale
    // ending at 100 (from 85 the two bring 100, not 115), but the trait is there just once
    // afterwards.
    VoEngine::ApplyRandomEventRewards(*season, club, Prepare("cake", player), 0);
    VoEngine::ApplyRandomEventRewards(*season, club, Prepare("cake", player), 0);
    EXPECT_EQ(club.TrainingPoints, points - 80);
    EXPECT_EQ(player->Morale, std::min(100, morale + 30));
    RestartProgram();
    ASSERT_EQ(will.GetTraitsForPlayer(*player).size(), 1u);
    EXPECT_TRUE(AskForAll().contains("cake-shop"));
    // No player is passed, so the engine has to look for the one with the trait. A pick from the
    // whole squad would hardly hit him twenty times running.
    for (int i = 0; i < 20; ++i) EXPECT_EQ(Prepare("cake-shop").SelectedPlayer, player);

    season->RetirePlayer(club, &club, *player, DataContainer::Instance().GetPostmanEngine(), false);
    EXPECT_TRUE(will.GetTraitsForPlayer(*player).empty());
}

// A card promises nothing that doesn't happen.
TEST_F(RandomEventsTest, OfferOnlyWhatCanComeTrue) {
    const auto player = club.ListPlayers[3];
    // Looks at the event as prepared, not at the one in the list, because preparing drops the
    // rewards that can't happen now. Just the first choice counts.
    const auto has = [&](const char* event, RandomEventReward::RewardType type) {
        const auto prepared = Prepare(event, player);
        return std::ranges::count(prepared.Event.ListChoices[0].ListRewards, type, &RandomEventReward::RewardValueType) > 0;
    };
    season->AreInjuriesEnabled = true;
    EXPECT_TRUE(has("trampoline", RandomEventReward::INJURY) && has("announcer", RandomEventReward::NICKNAME));
    // Each change takes away one reward: without injuries the trampoline can't hurt, and who has a
    // nickname gets no second one.
    season->AreInjuriesEnabled = false;
    player->Nickname = "The Wall";
    EXPECT_FALSE(has("trampoline", RandomEventReward::INJURY) || has("announcer", RandomEventReward::NICKNAME));
}
