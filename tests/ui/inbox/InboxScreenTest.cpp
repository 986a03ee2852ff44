/*
 * Checks the inbox: which letters a season brings, how they are opened, counted as read and
 * deleted, and where their links and buttons lead. Letters come either from days that are really
 * played or straight from the postman engine, where a test needs to know exactly what is there. In
 * a window of 1280 by 800 a letter stands beside the list, so some tests resize to it before they
 * open the inbox. No test restarts the program, so season and coachTeam are used throughout.
 */
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "TradeOffer.h"
#include "StyledText.h"

#include <QAccessible>
#include <QTest>

class InboxScreenTest : public ScreenTest {
protected:
    // Opens the contract offer for a free agent, changes it by the given button and sends it. One
    // +1m always follows: 20 taps up make 21, and an offer brought down to nothing ends at a
    // million.
    void Offer(const SoccerPlayer& player, const QString& step, int times) {
        Open("Lineup/ContractOffer", ContractOfferArgs{season->GetFreeAgentsTeam()->Id, player.Id, true});
        for (int i = 0; i < times; ++i) Tap(step);
        Tap("+1m"), Tap("Send the offer");
    }
    // Goes on until three things hold at once: the day has changed, the hub is back and no card
    // waits for a choice. A failure ends the loop too, so a page that is stuck doesn't hang the
    // test.
    void PlayDay() {
        const int day = season->CurrentDay;
        while ((season->CurrentDay == day || CurrentName() != "NextGameScreen" || Shows("Choice0")) && !HasFailure()) GoOn();
    }
    IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }
    // Letters are searched for the player's id, which is part of the link to him, and not for his
    // name. Those with a tag don't count.
    bool HasLetterAbout(const SoccerPlayer& player) {
        return std::ranges::any_of(Postman().GetListAllMessages(), [&](auto& letter) { return letter.tag.isEmpty() && letter.body.contains(player.Id); });
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
};

TEST_F(InboxScreenTest, TellsWhatHappensInASeason) {
    coachTeam->SetTeamMoney(500);
    season->AreInjuriesEnabled = true;
    screens->DisplayScene("GameScene");
    Settle();
    const auto& freeAgents = season->GetFreeAgentsTeam()->ListPlayers;
    // The dearest free agent. He is copied out of the list because he leaves it when he signs.
    const auto player = *std::ranges::max_element(freeAgents, {}, [](auto& one) { return one->GetPlayerPrice(); });    // who laughs about a million
    Offer(*player, "−1m", 30);
    PlayDay();
    EXPECT_FALSE(coachTeam->HasPlayer(*player));
    Tap("InboxButton"), Tap(player->Name);
    SavePicture("InboxLetter");
    Tap("Free agents");
    EXPECT_EQ(CurrentName(), "LineupScreen");
    // Back from the free agents to the letter, from there to the inbox, and from there to the hub.
    GoBack(), GoBack(), GoBack();

    // The same man with a high offer, so that only the money can have changed his mind.
    Offer(*player, "+1m", 20);
    PlayDay();
    EXPECT_TRUE(coachTeam->HasPlayer(*player));

    while (season->CurrentDay < 13 && !HasFailure()) PlayDay();
    const auto& squad = coachTeam->ListPlayers;
    for (auto& one : squad) one->InjuryDays = 0;            // a card on the desk may have hurt somebody, and told it itself
    // Injuries come by chance, so they are drawn again until somebody is hurt, at most 1000 times.
    // With everybody healthy at the start, the man found below was hurt by one of these draws.
    for (int i = 0; i < 1000 && std::ranges::none_of(squad, &SoccerPlayer::IsInjured); ++i) season->ManageInjuries(LeagueServices::Current());
    const auto injured = std::ranges::find_if(squad, &SoccerPlayer::IsInjured);
    ASSERT_NE(injured, squad.end());
    EXPECT_TRUE(HasLetterAbout(**injured));

    for (auto& one : squad) {
        one->CurrentContract = std::make_shared<SportsContract>(1, 1, false, false);
        one->changeMorale(80);
    }
    const std::size_t letters = Postman().GetListAllMessages().size();
    // One call may send nothing, so it is repeated until there is a letter more than before, at
    // most 100 times.
    for (int i = 0; i < 100 && Postman().GetListAllMessages().size() == letters; ++i) coachTeam->SendMessagesForExpiringContract(Postman(), season->Rules());
    Open("InboxNews");
    GoBack();
    Tap("InboxButton");
    SavePicture("InboxFull");
    // The letter just sent is expected at the top of the list.
    Tap(Row("Messages", 0));
    SavePicture("InboxContract");
    Tap("Author");
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen") << "nobody asks about his contract";
    GoBack(), GoBack();
    // Deleting everything takes a second tap to confirm.
    Tap("DeleteAllButton"), Tap("Delete all");
    SavePicture("InboxEmpty");
    EXPECT_TRUE(Shows("No letters"));
    EXPECT_TRUE(Postman().GetListMessagesForInbox(false).empty());
    EXPECT_FALSE(Postman().GetListMessagesForInbox(true).empty()) << "news stay";
}

TEST_F(InboxScreenTest, YesterdaysBidsAreGone) {
    // Stores the bid as the only open one and sends the letter about it. The second call therefore
    // replaces the first bid, while the first letter stays in the inbox.
    const auto bid = [&](double money) {
        const std::vector<TradeOffer> offers = {TradeOffer(season->ListTeams[1]->Id, coachTeam->Id, money, {coachTeam->ListPlayers[0]->Id})};
        DataContainer::Instance().saveTradeOffers(offers);
        Postman().SendTradeOffersMessage(*season, *coachTeam, offers);
    };
    bid(5), bid(6.5);
    Open("Inbox");
    // Both letters are about the same player, so only the sum tells them apart. The bid of 5 is no
    // longer open, and its letter must offer nothing to act on.
    Tap("€5m for " + coachTeam->ListPlayers[0]->Name);
    EXPECT_FALSE(Shows("ActionButton"));
    GoBack();
    Tap("€6.5m for " + coachTeam->ListPlayers[0]->Name);
    EXPECT_TRUE(Shows("ActionButton"));
}

TEST_F(InboxScreenTest, ALetterThatOnlyStandsBesideTheInboxIsNotRead) {
    // Starts from an empty inbox, so that the counts below are about the two letters sent here and
    // no others.
    Postman().DeleteAllMessages();
    for (const double money : {5, 6})
        Postman().SendTradeOffersMessage(*season, *coachTeam, {TradeOffer(season->ListTeams[1]->Id, coachTeam->Id, money, {coachTeam->ListPlayers[0]->Id})});
    const auto countRead = [&] { return std::ranges::count_if(Postman().GetListAllMessages(), &PostmanMessage::IsRead); };
    Resize(1280, 800);
    Open("Inbox");
    EXPECT_TRUE(Shows("LetterText"));
    EXPECT_EQ(countRead(), 0);
    // Moving to a letter by key is a choice and counts as reading it, unlike the letter that was
    // merely there when the page opened.
    Press(Qt::Key_Down);
    EXPECT_EQ(countRead(), 1);
    Tap("DeleteButton");
    EXPECT_TRUE(Shows("LetterText")) << "the next one";
    // The letter that was read is deleted, and the other one has moved up beside the list without
    // being chosen, so it still counts as unread.
    EXPECT_EQ(countRead(), 0);
    Tap("DeleteAllButton"), Tap("Delete all");
    EXPECT_FALSE(Shows("LetterText"));
}

TEST_F(InboxScreenTest, NoLetterOpensOverAnotherPage) {
    Postman().SendTradeOffersMessage(*season, *coachTeam, {TradeOffer(season->ListTeams[1]->Id, coachTeam->Id, 5, {coachTeam->ListPlayers[0]->Id})});
    Resize(1280, 800);
    Open("Inbox");
    // Nothing waits between this key and the next page, so the letter is still due when the search
    // opens. It must not come up on top of it.
    QTest::keyClick(window, Qt::Key_Down);      // the next letter opens a moment later
    Open("Search");
    EXPECT_EQ(CurrentName(), "SearchScreen");
}

TEST_F(InboxScreenTest, NewsLeadToThePlayersTheyName) {
    const auto player = coachTeam->ListPlayers[0];
    Postman().AddCupMvpMessage(*coachTeam, *player);
    // The link in the news was made while he was in the squad. From here on he can be found only
    // in the hall of fame.
    coachTeam->RemovePlayerById(player->Id);
    season->AddPlayerToHallOfFame(coachTeam->Id, player);           // he has retired since
    Open("InboxNews");
    QQuickItem* text = Find("LetterText");
    // Asks the text item which link lies at a point, and gets an empty string where there is none.
    // The item is known here only as a QQuickItem, so the call goes by name through the
    // meta-object, and the argument types have to match.
    const auto linkAt = [&](double x, double y) {
        QString link;
        QMetaObject::invokeMethod(text, "linkAt", Q_RETURN_ARG(QString, link), Q_ARG(qreal, x), Q_ARG(qreal, y));
        return link;
    };
    QPointF place;
    // Feels its way over the text in steps of 4, along each line and then down, until it meets a
    // link or the end of the text.
    while (place.y() < text->height() && linkAt(place.x(), place.y()).isEmpty())
        place = place.x() < text->width() ? place + QPointF(4, 0) : QPointF(0, place.y() + 4);
    // The point found is the very edge of the link, so the click goes 4 further in. It is mapped
    // to the scene because the mouse event is sent to the window.
    QTest::mouseClick(window, Qt::LeftButton, {}, text->mapToScene(place).toPoint() + QPoint(4, 4));
    Settle();
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen");

    GoBack();
    // The same link by keyboard: Tab moves on until the focus is on something inside the text, at
    // most 50 times.
    for (int i = 0; i < 50 && !text->isAncestorOf(window->activeFocusItem()); ++i) Press(Qt::Key_Tab);
    Press(Qt::Key_Return);
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen");
}

TEST_F(InboxScreenTest, KeysEnterALettersLinksFromEitherEnd) {
    QString body;
    for (int i = 0; i < 3; ++i) body += BaseProceduralTextEngine::MakePlayerLink(*coachTeam->ListPlayers[i], true);
    Postman().SendGenericMessage("The board", "Three men", body, {}, false);
    Open("Inbox");
    Tap("Three men");
    const QQuickItem* text = Find("LetterText");
    // The index of the link that has the focus, or -1 while none has.
    const auto reached = [&] { return text->property("reached").toInt(); };
    for (int i = 0; i < 50 && reached() < 0; ++i) Press(Qt::Key_Tab);
    std::vector<int> links{reached()};
    // From link 0, Tab goes to 1, to 2 and then out of the text, which gives -1. Backtab comes in
    // again from the end, at 2, and goes on to 1.
    for (const Qt::Key key : {Qt::Key_Tab, Qt::Key_Tab, Qt::Key_Tab, Qt::Key_Backtab, Qt::Key_Backtab}) Press(key), links.push_back(reached());
    EXPECT_EQ(links, (std::vector{0, 1, 2, -1, 2, 1}));
    // The focus has ended on link 1, so a screen reader must be told the name of the second
    // player.
    const auto* link = QAccessible::queryAccessibleInterface(window->activeFocusItem());
    ASSERT_TRUE(link);
    EXPECT_EQ(link->text(QAccessible::Name), coachTeam->ListPlayers[1]->Name);
}

TEST_F(InboxScreenTest, ShowsNoMarkupButItsOwn) {
    // Bold text stays, a player link becomes an anchor with just the id, and a line break becomes
    // a br tag. Every other tag loses its opening bracket to &lt; and is shown as plain text, even
    // an anchor written by hand.
    EXPECT_EQ(ToStyledText("<b>Ann</b> & <img src='file:///etc/passwd'><a href='x'>\n<link=player/1a-2>Bo</link>"),
              "<b>Ann</b> & &lt;img src='file:///etc/passwd'>&lt;a href='x'><br/><a href=\"1a-2\">Bo</a>");
}
