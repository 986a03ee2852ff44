/*
 * Gives the online tests their common ground: one fixture that brings the program to the online
 * dashboard, and one built on it that puts a local world with fixed answers behind the program.
 * The second fills the world with a coach, a rival and their prizes, points the program at it and
 * shortens the wait for answers. A test then changes single answers, or hands Break a path and an
 * action, often made by Tapping, to see what a failing request does to the screen.
 */
#pragma once
#include "CannedWorld.h"
#include "GameSettings.h"
#include "JsonConverter.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PondleService.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class OnlineScreensTest : public ScreenTest {
protected:
    OnlineScreensTest() {
        comparesPictures = false;           // competitions count down
    }
    // Works from whatever screen is open, since it displays the game's scene anew. The welcome
    // with its Skip button is there only until it has been answered, hence the question.
    void GoOnline() {
        screens->DisplayScene("GameScene");
        Settle();
        if (Shows("Skip")) Tap("Skip");
        Tap("multiplayer");
        ASSERT_EQ(CurrentName(), "MpDashboardScreen");
    }
    // Makes an action that Break can repeat. It keeps the pointer and not the text, so pass a
    // literal.
    std::function<void()> Tapping(const char* button) {
        return [this, button] { Tap(button); };
    }
    // The item has to exist, as it is used without a check. One without a text property gives an
    // empty string.
    QString TextOf(const QString& name) { return Find(name)->property("text").toString(); }
};

// A world whose answers are known.
class FaultyWorldTest : public OnlineScreensTest {
protected:
    // The season and the world are ready by now, being initialised before this body runs: the
    // club's crest and the rival's squad come from that season.
    FaultyWorldTest() {
        PondleUser user, rival;
        user.gamerTag = "TAG0001", user.Elo = 1402, user.energy = 10, user.leagueIndex = 4, user.divisionIndex = 1, user.Ranking = user.WorldwideRank = 1;
        user.isKing = user.HasTeam = true, user.PlayerLevel = 9, user.MpTotalGamesPlayed = 812, user.Wins = 655, user.Loses = 157;
        user.TeamCity = "London", user.TeamName = "Lamplighters", user.TeamColor = "#c8102e", user.TeamLogo = season->ListTeams[0]->Logo;
        rival.gamerTag = "RIVAL01", rival.TeamCity = "Jamford", rival.TeamName = "Preserves";
        const QByteArray players = JsonConverter::ToJson(std::vector{user, rival}).toUtf8();
        // Added after the list of players was written, so the rankings stay short and the squad
        // travels only with the opponent's own answer.
        rival.TeamAsJson = JsonConverter::ToJson(season->ListTeams[3]);
        const QByteArray me = JsonConverter::ToJson(user).toUtf8(), opponent = JsonConverter::ToJson(rival).toUtf8();
        // Some values are JSON within JSON: "mp_ranks" and "CustomData" are strings that have to
        // be parsed a second time.
        world.Answers = {{"backend/login", R"({"SessionTicket":"ticket"})"},
                         {"backend/titleData", R"({"mp_ranks":"[10,25]","mp_practice_bronze":"RIVAL01"})"},
                         {"backend/leaderboard", R"([{"DisplayName":"RIVAL01","AvatarUrl":"Jamford:/:Preserves:/:#8a3a8c:/:grapes","StatValue":870}])"},
                         {"backend/catalog", R"([{"ItemId":"prize","ItemClass":"training","CustomData":"{\"points\":500}"},{"ItemId":"legend","ItemClass":"player"}])"},
                         {"backend/inventory", R"([{"ItemInstanceId":"1","ItemId":"prize","ItemClass":"training"}])"},
                         {"users/login", me},
                         {"users/me", me},
                         {"users/leaderboards", players},
                         {"users/leaderboards/world", players},
                         {"game/play/ranked/play", opponent},
                         {"game/play/unranked/RIVAL01", opponent}};
        OnlineWorld::Instance().SetAddress(world.GetAddress());
        // A silent world is waited for until this time is over, once for each path given to Break,
        // so the usual 20'000 would make the tests crawl.
        OnlineWorld::Instance().AnswerTime = 1000;
    }
    // The world's settings belong to a single instance that outlives the test, so the usual time
    // is put back for the next one.
    ~FaultyWorldTest() override { OnlineWorld::Instance().AnswerTime = 20'000; }

    // Whatever goes wrong with a request costs one message at the most, and leaves the screen as it was.
    void Break(const QString& path, const QString& message, const std::function<void()>& act) {
        // Each fault with the warnings it must leave in the log; a torn answer causes two. Crowded
        // is absent, because it has a message of its own.
        const struct { CannedWorld::Fault fault; QStringList warnings; } FAULTS[] = {{CannedWorld::Silence, {"no answer"}},
                                                                                     {CannedWorld::Error, {"no answer"}},
                                                                                     {CannedWorld::Null, {"Null result"}},
                                                                                     {CannedWorld::Torn, {"unreadable JSON", "Unreadable JSON"}}};
        const QString before = CurrentName();
        world.FaultyPath = path;
        for (auto& [fault, warnings] : FAULTS) {
            SCOPED_TRACE(qPrintable(path + " " + QString::number(fault)));
            world.WhatIsWrong = fault;
            // Empties the messages of the round before, so that the comparison counts those of
            // this action alone.
            Toasts();
            // Announced before the action, which is what causes them.
            for (auto& warning : warnings) ExpectWarning(warning);
            act();
            EXPECT_EQ(Toasts(), message.isEmpty() ? QStringList() : QStringList(QuindrelComponent::GetString(message)));
            EXPECT_EQ(CurrentName(), before);
        }
        // From here on the same action succeeds, though FaultyPath keeps its value.
        world.WhatIsWrong = CannedWorld::Sound;
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    CannedWorld world;
};
