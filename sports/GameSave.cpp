/*
 * Packs the open game into one record and puts such a record in the open game's place. The
 * constructor gathers the parts from the engines that hold them, ToText and FromText carry them
 * through binary and Base64, and Install hands them back to the engines and the saver. A part
 * added to the record needs a place in the constructor, in SAVED and in Install.
 */
#include "GameSave.h"
#include "DataContainer.h"
#include "GameDay.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "Saved.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "VoEngine.h"

SAVED(GameSave, PlayerProfile, Season, listGameDays, minorTeam, listStadiums, listUniversities, currentGame, currentGameRecord, ListPersonaMessages,
      MyFranchisePlayer, mapHallOfFamePlayers, MyUniversity)

namespace {

constexpr const char* CURRENT_GAME = "PREFS_CURRENT_GAME";

}

GameSave::GameSave(const std::shared_ptr<::PlayerProfile>& playerProfile, const std::shared_ptr<::Season>& season)
    : PlayerProfile(playerProfile), Season(season) {
    constexpr int MAX_DAYS = 80, RECENT_DAYS = 6, MAX_MESSAGES = 50;
    auto& container = DataContainer::Instance();
    for (int i = 0; i < int(season->ListGamedaysIds.size()); ++i) {
        const auto day = container.GetGameDay(season->ListGamedaysIds[i]);
        if (!day) continue;
        // Days near the present stay as they are, and so do those from index 80 on. On day 20,
        // days 0 to 14 and 26 to 79 are prepared, 15 to 25 are not.
        if (i < MAX_DAYS && std::abs(season->CurrentDay - i) >= RECENT_DAYS) day->PrepareForSave();
        listGameDays.push_back(day);
    }
    minorTeam = container.GetMinorTeam();
    listStadiums = StadiumEngine::GetInstance().StadiumContainer.GetListStadiums();
    listUniversities = UniversityEngine::GetInstance().GetListUniversities();
    // A copy, so the record doesn't change with the university afterwards.
    if (const auto* university = UniversityEngine::GetInstance().GetMyUniversityData()) MyUniversity = std::make_shared<MyUniversityData>(*university);
    const auto& messages = container.GetPostmanEngine().GetListAllMessages();
    // Of 70 messages it takes those from index 20 on; of fewer than fifty, all.
    ListPersonaMessages.assign(messages.end() - std::min<std::ptrdiff_t>(messages.size(), MAX_MESSAGES), messages.end());
    if (Sport::CurrentType() == GameType::Soccer) currentGame = SoccerDataContainer::Instance().GetCurrentGame();
    else currentGameRecord = QString::fromLatin1(container.DataSaver->Export(CURRENT_GAME, true).toBase64());
    mapHallOfFamePlayers = season->MapHallOfFame;
    MyFranchisePlayer = MyPlayerEngine::GetInstance().GetPlayer();
}

std::shared_ptr<GameSave> GameSave::FromText(const QString& text) {
    const RandomExtension::Undisturbed dice;
    std::shared_ptr<GameSave> game;
    // fromBase64 skips characters that don't belong, so broken text shows only in the reading or
    // in the check after it.
    const bool isRead = SavedBinary::Read(QByteArray::fromBase64(text.toLatin1()), game);
    return isRead && game && GameSaves::IsPlayable(game->Season.get(), game->PlayerProfile.get()) ? game : nullptr;
}

QString GameSave::ToText() const { return QString::fromLatin1(SavedBinary::Write(*this).toBase64()); }

void GameSave::Install() const {
    auto& container = DataContainer::Instance();
    IDataSaver& saver = *container.DataSaver;
    // The backup comes before the first deletion and before the batch, which stays open until the
    // method returns.
    saver.CopySaveFolder();
    const IDataSaver::Together together(saver);
    saver.DeleteAllGameDays();
    container.RestartGame();
    GameSaves::ChooseSport(Sport::TypeOf(*Season));
    container.LoadGameSave(PlayerProfile, minorTeam, Season);
    auto history = container.GetSeasonHistory();
    // With SeasonsCount 3, years below 3 stay and year 3 goes.
    std::erase_if(history, [&](auto& year) { return year->Year >= PlayerProfile->SeasonsCount; });      // it is still to be played
    container.SaveSeasonHistory(history);
    // Merged before Season is saved below. Teams the record doesn't name keep what they have.
    for (auto& [teamId, players] : mapHallOfFamePlayers) Season->MapHallOfFame[teamId] = players;
    for (auto& day : listGameDays) container.saveGameDay(*day);
    // Deleted in any case, because the record may hold no game in progress and the old one would
    // then remain.
    Sport::Current().DeleteCurrentGame();
    if (currentGame) SoccerDataContainer::Instance().SaveCurrentGame(currentGame);
    if (!currentGameRecord.isEmpty()) saver.Import(CURRENT_GAME, QByteArray::fromBase64(currentGameRecord.toLatin1()), true);
    if (minorTeam) container.SaveMinorTeam();
    StadiumEngine::GetInstance().StadiumContainer.GetListStadiums() = listStadiums;
    StadiumEngine::GetInstance().StadiumContainer.SaveListStadiums();
    UniversityEngine::GetInstance().ImportGameSave(listUniversities, MyUniversity);
    saver.Save("PREFS_POSTMAN", ListPersonaMessages, true);
    if (MyFranchisePlayer) saver.Save("PREFS_MY_FRANCHISE", MyFranchisePlayer, true);
    VoEngine::SaveSeasonAndPlayer(*Season, false);
    container.RestartGame();
}
