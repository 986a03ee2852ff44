#pragma once
#include "GameType.h"

#include <gtest/gtest.h>
#include <QDir>
#include <QTemporaryDir>

#include <memory>

class Season;
class SoccerSeason;
class SoccerTeam;
struct SeasonConfig;
struct SoccerSeasonConfig;

inline void PrintTo(const QString& text, std::ostream* out) { *out << '"' << text.toStdString() << '"'; }

// The engine as the program starts it, in an empty folder, with chance and time that repeat.
class GameTest : public testing::Test {
protected:
    GameTest();
    ~GameTest() override;

    // Of a club in London unless another is given, as the user founds it.
    std::shared_ptr<SoccerSeason> FoundLeague(const std::shared_ptr<SoccerSeasonConfig>& config = nullptr,
                                              const std::shared_ptr<SoccerTeam>& team = nullptr);
    std::shared_ptr<Season> FoundLeague(GameType sport, const std::shared_ptr<SeasonConfig>& config = nullptr);    // of any sport, as a new game
    void RestartProgram();
    static bool HasLetterAbout(const QString& playerId);            // or some news
    void LoseRecord(const QString& key);                            // one that belongs to no game

private:
    void Start();

    // In memory where that is a folder: nobody has to wait for a disk.
    const QTemporaryDir userData{(QFile::exists("/dev/shm") ? "/dev/shm" : QDir::tempPath()) + "/quindrel-XXXXXX"};
};
