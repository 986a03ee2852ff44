#pragma once
#include <gtest/gtest.h>
#include "GameType.h"
#include <QTemporaryDir>

#include <memory>

class SoccerSeason;
class SoccerTeam;
struct SoccerSeasonConfig;

inline void PrintTo(const QString& text, std::ostream* out) { *out << '"' << text.toStdString() << '"'; }

// The engine as the program starts it, in an empty folder, with chance and time that repeat.
class GameTest : public testing::Test {
protected:
    explicit GameTest(GameType sport = GameType::Soccer);
    ~GameTest() override;

    // Of a club in London unless another is given, as the user founds it.
    std::shared_ptr<SoccerSeason> FoundLeague(const std::shared_ptr<SoccerSeasonConfig>& config = nullptr,
                                              const std::shared_ptr<SoccerTeam>& team = nullptr);
    void RestartProgram();

private:
    void Start();

    const GameType sport;
    const QTemporaryDir userData;
};
