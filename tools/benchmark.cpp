// How long the engine takes for what players wait for.
#include "DataContainer.h"
#include "GameSaves.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerTeamData.h"
#include "VoEngine.h"

#include <QCoreApplication>
#include <QElapsedTimer>
#include <QTemporaryDir>
#include <QTextStream>

#include <algorithm>
#include <functional>

namespace {

// The middle one of some rounds.
void Measure(const char* what, int rounds, const std::function<void()>& work) {
    std::vector<double> times;
    for (int i = 0; i < rounds; ++i) {
        QElapsedTimer timer;
        timer.start();
        work();
        // Nanoseconds to milliseconds: 2,500,000 become 2.5.
        times.push_back(double(timer.nsecsElapsed()) / 1e6);
    }
    // Only the middle place needs to be right, so the rest stays unsorted. With 20 rounds that is
    // index 10, the upper of the two middle times; with one round it is index 0. There must be at
    // least one round.
    std::ranges::nth_element(times, times.begin() + rounds / 2);
    QTextStream(stdout) << QString("%1 %2 ms\n").arg(what, -44).arg(times[rounds / 2], 7, 'f', 2);
}

}

int main(int argc, char** argv) {
    QCoreApplication app(argc, argv);
    const QTemporaryDir folder;
    // Has to be set before the engine starts, so that its files go to the folder that is deleted
    // at the end.
    qputenv("XDG_DATA_HOME", folder.path().toUtf8());
    RandomExtension::Seed(1);
    Measure("start of the engine", 1, [] { VoEngine::Start(); });

    auto& container = DataContainer::Instance();
    GameSaves::AddNewSave();
    std::shared_ptr<SoccerSeason> season;
    Measure("a league is founded", 1, [&] {
        VoEngine::FoundLeague(std::make_shared<SoccerTeam>("London", "Lamplighters", "#c8102e"), std::make_shared<SoccerSeasonConfig>(), false);
        season = SoccerDataContainer::Instance().GetSeason();
    });

    QByteArray bytes;
    // The bytes of the last round stay for the reading below and for the size printed at the end.
    Measure("the season to bytes", 20, [&] { bytes = SavedBinary::Write(season); });
    Measure("and back", 20, [&] {
        std::shared_ptr<SoccerSeason> copy;
        if (!SavedBinary::Read(bytes, copy)) qFatal("The season can't be read");
    });
    // Each round finishes another day, so the twenty times are of different work.
    Measure("a day is finished and saved", 20, [&] { VoEngine::FinishGameDay(*season, true); });
    // Comes after the twenty saved days, so it measures the writing that they have left over.
    Measure("everything is on the disk", 1, [&] { container.DataSaver->Flush(); });
    QTextStream(stdout) << bytes.size() / 1024 << " KB a season, " << season->GetAllListPlayers().size() << " players\n";
}
