/*
 * Gives soccer code one shared place for its resource tables, rosters and current match. Init
 * fills the three tables, and has to run before a SoccerGame is built, because its constructor
 * copies the metadata from here. Team data, season and history stay in the general DataContainer
 * and are only cast to soccer's types.
 */
#include "SoccerDataContainer.h"
#include "JsonConverter.h"
#include "SoccerGame.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"
#include "SoccerTeamData.h"

SoccerDataContainer& SoccerDataContainer::Instance() {
    static SoccerDataContainer container;
    return container;
}

void SoccerDataContainer::Init() {
    SoccerGameMetadata = JsonConverter::FromResFile<::SoccerGameMetadata>("Data/soccer/SoccerGameMetadata");
    SoccerInGameMessages = JsonConverter::FromResFile<::SoccerInGameMessages>("Data/soccer/SoccerInGameMessages");
    SoccerBadges = JsonConverter::FromResFile<::SoccerBadges>("Data/soccer/SoccerBadges");
}

const SoccerTeamData& SoccerDataContainer::GetSoccerTeamData() const {
    // A cast to a reference throws std::bad_cast when the team data is not soccer's, where the
    // pointer casts below give null.
    return dynamic_cast<const SoccerTeamData&>(DataContainer::Instance().GetTeamData());
}

const SoccerTeam::Rosters& SoccerDataContainer::GetExistingPlayers() {
    // Read at the first call and kept for later ones.
    if (listExistingPlayers.empty()) listExistingPlayers = JsonConverter::FromResFile<SoccerTeam::Rosters>("Data/soccer/players");
    return listExistingPlayers;
}

SoccerTeam::Rosters SoccerDataContainer::GetExistingPlayersFromCountry(const QString& countryName) const {
    // "South Korea" becomes players_south_korea; a country without such a resource gets empty
    // rosters.
    const QString path = "Data/soccer/Rosters/players_" + countryName.toLower().replace(' ', '_');
    return JsonConverter::HasResource(path) ? JsonConverter::FromResFile<SoccerTeam::Rosters>(path) : SoccerTeam::Rosters();
}

std::shared_ptr<SoccerSeason> SoccerDataContainer::GetSeason() {
    return std::dynamic_pointer_cast<SoccerSeason>(DataContainer::Instance().GetSeason());
}

std::shared_ptr<SoccerGame> SoccerDataContainer::GetCurrentGame() { return currentGame.Get(); }
void SoccerDataContainer::SaveCurrentGame(const std::shared_ptr<SoccerGame>& game) { currentGame.Save(game); }

std::shared_ptr<SoccerSeasonStatsHistory> SoccerDataContainer::GetSeasonStatsHistory(int year) {
    return std::dynamic_pointer_cast<SoccerSeasonStatsHistory>(DataContainer::Instance().GetSeasonStatsHistory(year));
}
