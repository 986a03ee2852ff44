/*
 * Collects the state of a running game from the season, the data container and several engines
 * into one record. Long lists are cut down on the way: distant game days are prepared for saving,
 * and only the latest messages are taken.
 */
#include "GameSave.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "MyPlayerEngine.h"
#include "Saved.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerMinorTeam.h"

SAVED(GameSave, PlayerProfile, Season, listGameDays, minorTeam, listStadiums, listUniversities, currentGame, ListPersonaMessages, MyFranchisePlayer,
      mapHallOfFamePlayers)

GameSave::GameSave(const std::shared_ptr<::PlayerProfile>& playerProfile, const std::shared_ptr<SoccerSeason>& season)
    : PlayerProfile(playerProfile), Season(season) {
    constexpr int MAX_DAYS = 80, RECENT_DAYS = 6, MAX_MESSAGES = 50;
    auto& container = DataContainer::Instance();
    for (int i = 0; i < int(season->ListGamedaysIds.size()); ++i) {
        const auto day = std::dynamic_pointer_cast<SoccerGameDay>(container.GetGameDay(season->ListGamedaysIds[i]));
        // Days that can't be found as soccer days are left out, so an index in listGameDays may
        // differ from the day's number in the season.
        if (!day) continue;
        // On day 30 the days 25 to 35 stay as they are, while 24 and 36 are prepared.
        if (i < MAX_DAYS && std::abs(season->CurrentDay - i) >= RECENT_DAYS) day->PrepareForSave();
        listGameDays.push_back(day);
    }
    minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(container.GetMinorTeam());
    listStadiums = StadiumEngine::GetInstance().StadiumContainer.GetListStadiums();
    listUniversities = UniversityEngine::GetInstance().GetListUniversities();
    const auto& messages = container.GetPostmanEngine().GetListAllMessages();
    // With 70 messages the copy starts at the 21st; with fewer than 50 the minimum keeps the start
    // inside the list.
    ListPersonaMessages.assign(messages.end() - std::min<std::ptrdiff_t>(messages.size(), MAX_MESSAGES), messages.end());
    currentGame = SoccerDataContainer::Instance().GetCurrentGame();
    for (auto& [teamId, players] : season->MapHallOfFame) mapHallOfFamePlayers[teamId] = CastList<SoccerPlayer>(players);
    MyFranchisePlayer = MyPlayerEngine::GetInstance().GetPlayer();
}
