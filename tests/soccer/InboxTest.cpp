/*
 * Sends letters through the postman and checks the newest stored message for what the user would
 * read, from wording and names to sums of money. Some tests call the postman directly, others put
 * offers or morale into a founded league and let the season or the club decide who writes. State
 * is reached through the DataContainer singleton, and a test that needs to know what was saved
 * calls RestartProgram before it looks again. Many tests repeat a letter dozens of times, because
 * one kind of letter has several texts.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueRules.h"
#include "LeagueServices.h"
#include "MinorCoach.h"
#include "MinorTeam.h"
#include "SharedList.h"
#include "SoccerDraftClass.h"
#include "SoccerSeason.h"
#include "StadiumEngine.h"
#include "Trader.h"
#include "UniversityEngine.h"

#include <QRegularExpression>

class InboxTest : public GameTest {
protected:
    // Asked for anew at each call instead of being kept, so a test may restart the program between
    // two uses.
    IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }
    // The newest letter is at the back. There has to be at least one, and since this is a
    // reference into the postman's list, tests copy the id before they send the next letter.
    const PostmanMessage& Last() { return Postman().GetListAllMessages().back(); }
    // The subject is the running number from 0, so a test can tell which letters survived: the
    // last of 180 is "179".
    void Write(int letters, bool isNews, const QString& tag = "") {
        for (int i = 0; i < letters; ++i) Postman().SendGenericMessage("London", QString::number(i), "", tag, isNews);
    }

    // Has to stay above club, rival and player: members are initialised in the order of their
    // declaration, and these three refer into the season.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    SoccerTeam &club = *season->ListTeams[0], &rival = *season->ListTeams[1];
    SoccerPlayer& player = *club.ListPlayers[0];
};

// Each letter is sent until all its texts have been read: a token that nobody fills, a group in braces that nobody chooses from, or
// a club's name that doesn't fit its sentence would be shown to the player.
TEST_F(InboxTest, EveryLetterReadsWell) {
    auto& postman = Postman();
    const auto teams = season->GetListTeams();
    const auto players = CastList<SportsPlayer>(club.ListPlayers);
    const IPostmanEngine::PlayersOfClubs pairs = {{teams[0], players[0]}, {teams[1], players[1]}};
    const Stadium stadium{.Name = "Lamplight Park", .DirectorName = "Ames"};
    MinorCoach coach;
    coach.Name = "Odric";
    MinorTeam& minorTeam = *DataContainer::Instance().GetMinorTeam();
    Npc guest;
    guest.FirstName = "Ada", guest.Name = "Wills";
    SportsContract offer, extension, best;
    extension.isExtension = true;
    best.money = 7.5;
    // A single day tries the singular: the "1 days" in the token pattern below is looking for this
    // letter.
    player.InjuryDays = 1;
    player.Nickname = "The Wall";
    club.CoachName = "Helliwell";
    // Happy and angry letters depend on morale. With one player well above 80 and one well below
    // 20 both have a writer; without them nothing might be sent, and the check for a new id would
    // fail.
    club.ListPlayers[2]->Morale = 90, club.ListPlayers[3]->Morale = 10;

    SoccerDraftClass draft;
    draft.ListPicks = {{club.Id, 1, 90, players[0]}};
    const LeagueServices services = LeagueServices::Current();
    const auto& metadata = *UniversityEngine::GetInstance().UniversityMetadatas.GetMetadataById(0);
    std::vector<UniversityData> universities;
    // Ids 0 and 1 get true, 2 and 3 false, and the ranking letter takes the two groups as separate
    // lists. The pointers to the elements are taken when that letter is sent, after the vector has
    // stopped growing.
    for (int id = 0; id < 4; ++id) universities.emplace_back(id, "Odric", id, id < 2, LeagueRules());

    // Everything is captured by reference and the arguments are built again at each call. Kinds
    // with several wordings are listed once per case, such as offer or extension, outbid or not,
    // with a coach or with nullptr. A failure names the letter by its place in this list, counted
    // from 0.
    const std::vector<std::function<void()>> letters = {
        [&] { postman.SendContractOfferAcceptation(player, "", club, offer); },
        [&] { postman.SendContractOfferAcceptation(player, "", club, extension); },
        [&] { postman.SendContractOfferRefusal(player, "", club, extension, nullptr, nullptr, false); },
        [&] { postman.SendContractOfferRefusal(player, "", club, offer, nullptr, nullptr, false); },
        [&] { postman.SendContractOfferRefusal(player, "", club, offer, nullptr, nullptr, true); },
        [&] { postman.SendContractOfferRefusal(player, "", club, offer, &best, &rival, false); },
        [&] { postman.SendContractOfferRefusal(player, "", club, offer, &best, &rival, true); },
        [&] { postman.SendUnpaidOfferMessage(player, club, best); },
        [&] { postman.SendContractExpiringMessage(club, player); },
        [&] { postman.SendNewFreeAgentsMessage(club, players); },
        [&] { postman.SendFreeAgentsFromWatchlistMessage(club, players); },
        [&] { postman.SendFreeAgencyOpeningMessage(players, true); },
        [&] { postman.SendBiggestFaSignedMessage(pairs, false); },
        [&] { postman.SendTradeDeadlineMessages(club); },
        [&] { postman.SendTradeOffersMessage(*season, club, {TradeOffer(rival.Id, club.Id, 7.5, {player.Id})}); },
        [&] { postman.SendYearProjectionsMessage(teams, club.Id); },
        [&] { postman.SendPowerRankingsMessage(teams, ""); },
        [&] { postman.SendPlayoffsMessage(); },
        [&] { postman.SendSpringTrainingBeginningMessage(); },
        [&] { postman.SendSpringTrainingEndMessage(); },
        [&] { postman.SendInjuryReport(club, player); },
        [&] { postman.SendNicknameMessage(player, {{"The Wall", ""}, {"PLAYER stops everything."}}); },
        [&] { postman.SendCoverMessage(player, club); },
        [&] { postman.SendSoonRetiringPlayerMessage(club, player); },
        [&] { postman.SendRetiringPlayersMessage(club, players); },
        [&] { postman.SendHofMessage(club, player); },
        [&] { postman.SendNewHofNewPlayersMessage(pairs); },
        [&] { postman.SendHalvardAwardMessage(club); },
        [&] { postman.SendCorwinAwardMessage(club); },
        [&] { postman.SendCoachOfTheYearAwardMessage(club); },
        [&] { postman.SendPositionPlayersOfYearMessage("1"); },
        [&] { postman.SendGoalOfYearMessage(player, club); },
        [&] { postman.SendBestDefenderMessage(player, club); },
        [&] { postman.SendBestPlayersWorldRankingMessage(*season, players); },
        [&] { postman.SendBestPlayerOfAllTimeMessage(player); },
        [&] { postman.SendInternationalBestMessage(player, club); },
        [&] { postman.SendLegendsContestMessage("1"); },
        [&] { postman.SendLegendsContestCityMessage(club.City); },
        [&] { postman.SendAllStarPreview(pairs, pairs); },
        [&] { postman.SendJeuxDeParisMessage(player, player, player, player); },
        [&] { postman.SendCupChampionMessage(club); },
        [&] { postman.AddCupMvpMessage(club, player); },
        [&] { postman.AddWorldCupChampionMessage(club); },
        [&] { postman.SendTutorialMessage(club, {"Odric"}); },
        [&] { postman.SendMinorTeamReportMessage(club, minorTeam); },
        [&] { postman.SendMinorCoachLevelUpMessage(club, minorTeam); },
        [&] { postman.SendScoutLevelUpMessage(coach); },
        [&] { postman.SendMinorCoachRetireMessage(minorTeam, coach); },
        [&] { postman.SendCoachRetireMessage(coach); },
        [&] { postman.SendStadiumBeginningMessage(club, stadium); },
        [&] { postman.SendStadiumExtensionsMessage(stadium); },
        [&] { postman.SendStadiumAwardsMessage("1"); },
        [&] { postman.SendStadiumAfterEventMessage(stadium, "Concert", "The Night Owls", 4000); },
        [&] { postman.SendSpecialGuestMessage(stadium, guest); },
        [&] { postman.SendChefRetiringMessage(guest, "The Golden Ladle"); },
        [&] { postman.SendNewCoachTeamWelcomeCareerModeMessage(club, rival); },
        [&] { postman.SendCoachChangedTeamCareerModeMessage(club, rival); },
        [&] { postman.SendHappyPlayerMessage(club); },
        [&] { postman.SendSuperstarGoalAchieved(club, player); },
        [&] { postman.SendAngryPlayerMessage(club); },
        [&] { postman.SendDraftBeginningMessage(club, &coach); },
        [&] { postman.SendDraftBeginningMessage(club, nullptr); },
        [&] { postman.SendPostDraftRankingMessage(services.Persona, services.Tavrel, draft, {{teams[0], 80}, {teams[1], 3}}, club.Id); },
        [&] { postman.SendPostDraftScoutingReport(club, coach, true, 50, 49); },
        [&] { postman.SendPostDraftScoutingReport(club, coach, false, 50, 71); },
        [&] { postman.SendScoutOfYearMessage(club, coach); },
        [&] { postman.SendScoutRetiringMessage("Odric", 64); },
        [&] { postman.SendUniversitiesNudgeMessage(); },
        [&] { postman.SendUniversityRankingMessages({&universities[0], &universities[1]}, {&universities[2], &universities[3]}); },
        [&] { postman.SendUniversityBestFriendFiredMessage(club, universities[0], metadata); },
        [&] { postman.SendUniversityBestPlayerMessage(universities[0], metadata, player); },
    };
    // The token pattern finds three or more capitals in a row, a lone brace or bar, and "1 days",
    // while "21 days" passes because no word begins at its 1. The second finds a sentence that
    // starts with a small letter, even behind a bold tag. The third finds a capital "The" before
    // one of the two cities in the middle of a sentence: it needs a small letter or a comma before
    // the space, so "won. The" is left alone.
    const QRegularExpression token("[A-Z][A-Z_]{2,}|[{}|]|\\b1 days"), smallStart("(^|[.!?] |<br/>|\n)(<b>)?[a-z]"),
        largeName("[a-z,] (<b>)?The (" + club.City + "|" + rival.City + ")");
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    // If a text came up by chance one time in ten, fifty rounds would miss it about once in 200
    // runs.
    for (std::size_t i = 0; i < letters.size(); ++i)
        for (int times = 0; times < 50; ++times) {
            // Copied, because it is compared after the next letter has taken the last place.
            const QString before = Last().id;
            letters[i]();
            const auto& letter = Last();
            // ASSERT ends the test here: if nothing new was sent, the checks below would read the
            // letter before it.
            ASSERT_FALSE(letter.id == before || letter.sender.isEmpty() || letter.subject.isEmpty()) << "letter " << i;
            // Joined by a line break so that the small-start pattern sees the beginning of both
            // subject and body. Link tags are taken out of a copy, since their attributes aren't
            // read by the user and would stand between the start of a sentence and its first
            // letter.
            const QString text = letter.subject + "\n" + QString(letter.body).remove(QRegularExpression("</?link[^>]*>"));
            // A sender is a name and not a sentence, so the two patterns about sentences don't
            // apply.
            EXPECT_FALSE(letter.sender.contains(token)) << qPrintable(letter.sender);
            for (auto* slip : {&token, &smallStart, &largeName})
                EXPECT_FALSE(text.contains(*slip)) << "letter " << i << ": " << qPrintable(slip->match(text).captured()) << " in: " << qPrintable(text);
        }
}

// Names typed by the user may contain the words and braces that the texts use themselves. A value
// that has been filled in must not be gone through again, or TEAM inside the player's name could
// be replaced and {a|b} cut down to one of its halves.
TEST_F(InboxTest, NamesStayAsTheyAreTyped) {
    club.Name = "BANDITS";
    club.City = "ACTIVITY {a|b}";
    club.CoachName = "JOB & <b>";
    player.Name = "HERMAN TEAM";
    for (int i = 0; i < 30; ++i) {
        Postman().SendContractOfferAcceptation(player, "", club, SportsContract());
        EXPECT_EQ(Last().sender, "HERMAN TEAM");
        EXPECT_TRUE(Last().body.contains(">HERMAN TEAM</link>")) << qPrintable(Last().body);
        Postman().SendTradeDeadlineMessages(club);
        EXPECT_EQ(Last().sender, "ACTIVITY {a|b} front office");
        // Not every text names the coach, so his absence is fine. Where he is named, the ampersand
        // and the angle brackets must be written as entities, or his name would turn the rest of
        // the body bold.
        EXPECT_TRUE(!Last().body.contains("JOB") || Last().body.contains("JOB &amp; &lt;b&gt;")) << qPrintable(Last().body);
    }
}

// Three refusals in turn: a free agent with a better offer elsewhere, a free agent who finds the
// sum too low, and a club's own player who turns down an extension.
TEST_F(InboxTest, ARefusalTellsWhatItWouldTake) {
    SportsContract offer, best;
    offer.money = 5, offer.duration = 3;
    best.money = 7.5;
    for (int i = 0; i < 30; ++i) {
        Postman().SendContractOfferRefusal(*season->GetFreeAgentsTeam()->ListPlayers[0], "", club, offer, &best, &rival, true);
        // The user offered 5 and the rival 7.5. The letter has to name the rival's sum and city,
        // and 8 as well, a sum that beats it.
        EXPECT_TRUE(Last().body.contains("€7.5m") && Last().body.contains("€8m") && Last().body.contains("<b>" + rival.City + "</b>")) << qPrintable(Last().body);
        // A free agent writes for no club, so the sender's team stays empty. The extension at the
        // end of this test is the opposite case and carries the club's id.
        EXPECT_TRUE(Last().senderTeamId.isEmpty() && !Last().CanReofferContract);
        EXPECT_EQ(Last().tag, "Free agency");
    }

    // His minimum of 3 lies below the 5 he is offered. Quoting it would contradict the refusal, so
    // the letter has to ask for more than was offered, which is 6 here.
    season->GetFreeAgentsTeam()->ListPlayers[0]->MinAskedPriceForContract = 3;
    for (int i = 0; i < 30; ++i) {
        Postman().SendContractOfferRefusal(*season->GetFreeAgentsTeam()->ListPlayers[0], "", club, offer, nullptr, nullptr, false);
        EXPECT_TRUE(Last().body.contains("€6m")) << "he has just refused 5: " << qPrintable(Last().body);
    }

    offer.isExtension = true;
    Postman().SendContractOfferRefusal(player, "", club, offer, nullptr, nullptr, false);
    // Read after a restart, so the flag, the 5 and the 3 years must come from the saved letter.
    // The club here is still the object from before, of which just the id is compared.
    RestartProgram();
    EXPECT_EQ(Last().senderTeamId, club.Id);
    EXPECT_EQ(Last().tag, "Contract extension");
    EXPECT_TRUE(Last().CanReofferContract && Last().ContractMoney == 5 && Last().ContractYears == 3) << "what may be offered again is saved with the letter";
}

// The other club has spent its money: he hasn't gone there, and has still to answer the user.
TEST_F(InboxTest, NobodySignsElsewhereWithoutDoingSo) {
    // Copied out of the list, so the test keeps hold of the same player once he has signed and
    // left the free agents.
    const auto freeAgent = season->GetFreeAgentsTeam()->ListPlayers[0];
    const double price = std::max(1, freeAgent->GetPlayerPriceForTrade());
    // The rival bids one more than the club: at a price of 12 the offers are 12 and 13. So the
    // rival's is the better one, though it has no money to pay for it.
    for (auto* team : {&club, &rival})
        freeAgent->ListOfferedContract.push_back(std::make_shared<SportsContract>(1, price + (team == &rival), false, false, team->Id));
    club.SetTeamMoney(900), rival.SetTeamMoney(0);
    season->OffseasonDay = 31;                          // nobody haggles any more
    const QString before = Last().id;
    season->ManageContractOffers(LeagueServices::Current());
    // On the first day the better offer falls through. No letter may claim that he signed there,
    // and the club's offer must stay open, because the next call has to bring him to the club.
    EXPECT_EQ(Last().id, before) << qPrintable(Last().body);
    season->ManageContractOffers(LeagueServices::Current());
    EXPECT_TRUE(club.HasPlayer(*freeAgent));
}

// He would have come. One letter says why he doesn't, however the league is played, and the next day is quiet.
TEST_F(InboxTest, AnOfferThatTheClubCanNoLongerPayIsAnswered) {
    const auto freeAgent = season->GetFreeAgentsTeam()->ListPlayers[0];
    const double price = std::max(1, freeAgent->GetPlayerPriceForTrade());
    club.SetTeamMoney(0);
    for (const bool isHard : {false, true}) {
        season->SeasonConfig->IsHardMode = isHard;
        // Replaces the whole list instead of adding to it, so the second mode starts with one
        // fresh offer, whatever the first has left behind.
        freeAgent->ListOfferedContract = {std::make_shared<SportsContract>(1, price, false, false, club.Id)};
        // Comparing sizes works while the box is below the 200 letters at which old ones are
        // dropped; beyond that a new letter would no longer change the size.
        const std::size_t before = Postman().GetListAllMessages().size();
        for (int day = 0; day < 2; ++day) season->ManageContractOffers(LeagueServices::Current());
        EXPECT_EQ(Postman().GetListAllMessages().size(), before + 1);
        // The tag id leads from the letter to the player it is about.
        EXPECT_TRUE(Last().tagId == freeAgent->Id && Last().body.contains("€")) << qPrintable(Last().body);
        EXPECT_FALSE(club.HasPlayer(*freeAgent));
    }
}

TEST_F(InboxTest, AllThatIsLeftCanBeOffered) {
    const auto freeAgent = season->GetFreeAgentsTeam()->ListPlayers[0];
    // One more than his price, so that the sum itself gives him no reason to refuse.
    const double price = freeAgent->GetPlayerPriceForTrade() + 1;
    // With a payroll of 100 and a price of 11 the club has 110.999999999 and needs 111. An exact
    // comparison would turn him away, so the check on money has to allow for rounding.
    club.SetTeamMoney(club.currentPayroll() + price - 1e-9);        // so much is lost when salaries are added up
    freeAgent->ListOfferedContract = {std::make_shared<SportsContract>(1, price, false, false, club.Id)};
    season->ManageContractOffers(LeagueServices::Current());
    EXPECT_TRUE(club.HasPlayer(*freeAgent));
    // After the signing the payroll is a hair above the money. Giving him away for himself changes
    // nothing, so that gap mustn't block the trade either.
    EXPECT_TRUE(Trader::IsTradeAcceptableRegardingTeamMoney(club, {freeAgent}, {freeAgent})) << "a swap that costs nothing";
}

TEST_F(InboxTest, WhoAsksForTalksIsWillingToTalk) {
    // The change grows by 5 from player to player, 5 for the first and 50 for the tenth, so the
    // squad differs in morale. One year left makes the contracts expire soon, and equal age and
    // games keep those two from deciding who writes.
    for (int morale = 0; auto& one : club.ListPlayers) {
        one->Age = 25, one->SeasonGames = 20, one->CurrentContract->remainingDuration = 1;
        one->changeMorale(morale += 5);
    }
    const std::size_t before = Postman().GetListAllMessages().size();
    // One call may bring no letter, so there are a hundred. The check for growth matters: without
    // new letters the loop at the end would pass without having looked at anything.
    for (int i = 0; i < 100; ++i) club.SendMessagesForExpiringContract(Postman(), season->Rules());
    const auto& letters = Postman().GetListAllMessages();
    EXPECT_GT(letters.size(), before);
    for (std::size_t i = before; i < letters.size(); ++i)
        EXPECT_GE(club.GetPlayerById(letters[i].tagId)->Morale, SportsPlayer::LOW_MORALE_NEGOTIATION_STOP);
}

TEST_F(InboxTest, OnlyWhoIsHappyOrAngryWritesAboutIt) {
    // 80 is still not happy enough, while 81 further down is; this pins the upper bound exactly.
    for (auto& one : club.ListPlayers) one->Morale = 80;
    const std::size_t before = Postman().GetListAllMessages().size();
    Postman().SendHappyPlayerMessage(club);
    Postman().SendAngryPlayerMessage(club);
    EXPECT_EQ(Postman().GetListAllMessages().size(), before);

    // Players 5 and 7 are equally angry, so the letter has to settle a tie, and the one who stands
    // earlier in the list writes.
    club.ListPlayers[3]->Morale = 81, club.ListPlayers[5]->Morale = club.ListPlayers[7]->Morale = 19;
    Postman().SendHappyPlayerMessage(club);
    EXPECT_EQ(Last().tagId, club.ListPlayers[3]->Id);
    Postman().SendAngryPlayerMessage(club);
    EXPECT_EQ(Last().tagId, club.ListPlayers[5]->Id) << "the first in the squad";
}

// Restarts come in weeks 0, 7, 14 and so on up to 35, so what has been told already must be saved
// and not just remembered.
TEST_F(InboxTest, TellsEverythingBeforeItRepeatsItself) {
    QStringList told;
    for (int week = 0; week < 40; ++week) {
        Postman().SendPowerRankingsMessage(season->GetListTeams(), "1");
        told << Last().subject;
        if (week % 7 == 0) RestartProgram();
    }
    EXPECT_EQ(QSet<QString>(told.begin(), told.begin() + 20).size(), 20);
    // Week 20 is compared with weeks 10 to 19, week 39 with 29 to 38. After the first twenty a
    // subject may return, but not within ten weeks.
    for (int week = 20; week < 40; ++week) EXPECT_FALSE(told.mid(week - 10, 10).contains(told[week])) << "week " << week;
}

TEST_F(InboxTest, KeepsTheNewestAndForgetsWhatIsDeleted) {
    Postman().DeleteAllMessages();
    // The news are written first and are therefore the oldest. Of these 210 letters 200 are kept,
    // which leaves 180 ordinary ones and the news 10 to 29. The news view then shows the 16 newest
    // of those twenty.
    Write(30, true);
    Write(180, false);
    EXPECT_EQ(Postman().GetListAllMessages().size(), 200u);
    // The inbox views run from newest to oldest, the other way round from GetListAllMessages.
    EXPECT_EQ(Postman().GetListMessagesForInbox(false).front().subject, "179");
    const auto news = Postman().GetListMessagesForInbox(true);
    EXPECT_EQ(news.size(), 16u);
    EXPECT_EQ(news.front().subject, "29");

    Postman().MarkNewsAsRead();
    // Marking the news leaves the ordinary letters unread, and the mark on the news has to outlast
    // the restart.
    EXPECT_TRUE(Postman().HasUnreadMessages(false));
    RestartProgram();
    EXPECT_FALSE(Postman().HasUnreadMessages(true));
    auto& press = DataContainer::Instance().GetTavrelEngine();
    const QString article = press.CreateArticleAboutDraftRankings({"j", "Ann"}, "Ranking", "1. Leeds");
    Postman().SendGenericArticleMessage("Ranking", "Read it.", "Ann", article);
    // DeleteAllMessages spares news. As news this letter would stay, and its article with it, so
    // it is turned into an ordinary one first.
    Postman().GetListAllMessages().back().IsNews = false;
    EXPECT_TRUE(press.GetArticleById(article));
    Postman().DeleteAllMessages();
    EXPECT_FALSE(press.GetArticleById(article)) << "it goes with the letter that leads to it";
    EXPECT_TRUE(Postman().GetListMessagesForInbox(false).empty());
    EXPECT_EQ(Postman().GetListMessagesForInbox(true).size(), 16u) << "news stay";

    // The ordinary inbox is empty at this point, so the counts below concern just these three
    // letters: cleaning with false takes one away, cleaning with true another.
    for (const char* tag : {"Trades", "Ballpark", "Ballpark Awards"}) Write(1, false, tag);
    Postman().CleanInboxForMyPlayerMode(false);
    EXPECT_EQ(Postman().GetListMessagesForInbox(false).size(), 2u);
    Postman().CleanInboxForMyPlayerMode(true);
    EXPECT_EQ(Postman().GetListMessagesForInbox(false).size(), 1u);
}
