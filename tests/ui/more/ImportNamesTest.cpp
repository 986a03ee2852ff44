/*
 * Imports lists of names from a local HTTPS server through the settings screen and checks what
 * becomes of one player and one club. A test first tells the server what to answer, then calls
 * Import, then looks at the season or at the problem shown beside the input. Good lists change
 * names and pictures; late, broken or refused ones must leave the game as it was.
 */
#include "DataContainer.h"
#include "HttpsServer.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"

#include <QBuffer>

class ImportNamesTest : public ScreenTest {
protected:
    void Import(const QString& address) {
        Open("More/Settings");
        Tap("NamesButton");
        Type("NamesUrlInput", address);
        Tap("ImportNamesButton");
    }
    // The player is found by his present name and the club by its city. The three arguments are
    // filled in at once, so a percent sign in a name does no harm, and both %3 get the picture.
    QByteArray ListOf(const QString& picture) const {
        return QString(R"({"Version": 1, "ListPlayers": [{"Id": "%1", "Name": "Ann Ferrow", "Jersey": 77, "Avatar": "%3"}],
                           "ListTeams": [{"City": "%2", "Name": "Lanterns", "CustomLogo": "%3"}]})")
            .arg(player->Name, team->City, picture).toUtf8();
    }

    HttpsServer server;
    // Season, club and player are initialised from one another, so their order of declaration
    // matters.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> team = season->ListTeams[3];
    const std::shared_ptr<SoccerPlayer> player = team->ListPlayers[0];
};

TEST_F(ImportNamesTest, PlayersAndClubsGetNamesAndPictures) {
    QByteArray picture;
    QBuffer buffer(&picture);
    QImage(8, 8, QImage::Format_RGB32).save(&buffer, "PNG");
    server.Serve("face.png", picture);
    server.Serve("names.json", ListOf(server.AddressOf("face.png")));
    Import(server.AddressOf("names.json").mid(8)); // nobody types "https://"
    EXPECT_FALSE(Shows("ImportNamesButton"));
    EXPECT_EQ(player->Name, "Ann Ferrow");
    EXPECT_EQ(team->Name, "Lanterns");
    // The pictures must have been stored on this computer, not linked to by their web address.
    for (const QString& shown : {TeamUiUtils::GetPortrait(*player, team->Color), TeamUiUtils::GetTeamLogo(*team)})
        EXPECT_TRUE(shown.startsWith("file:")) << qPrintable(shown);
}

TEST_F(ImportNamesTest, AListThatComesLateIsNotForTheNextGame) {
    server.Serve("names.json", ListOf(""));
    // Runs after the request has come in and before the answer goes out, so the list arrives when
    // another game has begun.
    server.OnRequest = [this] {
        DataContainer::Instance().SaveSeason(true);
        DataContainer::Instance().RestartGame();
    };
    Import(server.AddressOf("names.json"));
    // Asks for the season anew, since the member still points to the one from before the restart.
    EXPECT_NE(DataContainer::Instance().GetSeason()->GetListTeams()[3]->Name, "Lanterns");
}

TEST_F(ImportNamesTest, AListThatIsNotWholeAndSafeChangesNothing) {
    const QByteArray list = ListOf("");
    // Torn promises twice the bytes it sends and then hangs up; half is a complete answer whose
    // JSON is cut.
    server.ServeTorn("torn.json", list);
    server.Serve("half.json", list.left(list.size() / 2));
    server.Serve("old.json", QByteArray(list).replace("\"Version\": 1", "\"Version\": 0"));
    server.ServeForEver("endless.json", list);
    server.Redirect("moved.json", "http://localhost/names.json");
    // An empty warning means that none is expected. The .txt address isn't served, yet no "Not
    // Found" is listed for it: it must be refused before anything is fetched.
    const struct { const char *path, *warning, *reason; } cases[] = {
        {"names.txt", "", "A list's address"},        {"nowhere.json", "Not Found", "There is no list"},
        {"torn.json", "closed", "There is no list"},  {"endless.json", "canceled", "There is no list"},
        {"moved.json", "redirect", "There is no list"}, {"half.json", "unreadable", "This isn't a list"},
        {"old.json", "", "This isn't a list"},
    };
    const QString name = player->Name, club = team->Name;
    for (auto& [path, warning, reason] : cases) {
        SCOPED_TRACE(path);
        if (*warning) ExpectWarning(warning);
        Import(server.AddressOf(path));
        const QString problem = Find("NamesUrl")->property("problem").toString();
        EXPECT_TRUE(problem.startsWith(reason)) << qPrintable(problem);
        screens->GoBack(false, {});
    }
    EXPECT_EQ(player->Name, name);
    EXPECT_EQ(team->Name, club);
}
