/*
 * Runs the arcade mode: a stored profile holds the current opponent and the tally, and each
 * finished match updates it. GetArcadeProfile loads the profile on first use or creates one with a
 * fresh opponent. OnGameEnd lets the minor team react, moves the profile on, pays training points
 * and then saves both.
 */
#include "ArcadeEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerTeamData.h"

SAVED(ArcadeUserProfile, CurrentTeamIndex, NextTeam, Wins, Losses)

void ArcadeUserProfile::GenerateNewTeam() {
    auto& soccer = SoccerDataContainer::Instance();
    const SoccerTeamData& data = soccer.GetSoccerTeamData();
    const City city = ListExtensions::Sample(ListExtensions::Sample(data.ListCountries).ListCities);
    const TeamName name = ListExtensions::Sample(data.listTeamNames);
    NextTeam = std::make_shared<SoccerTeam>(city.name, name.name, city.color);
    NextTeam->Logo = name.logo;
    NextTeam->Conference = city.conference;
    NextTeam->GenerateTeam({}, SeasonConfig());
    // The players exist only after GenerateTeam, so their gender is matched to the running season
    // afterwards.
    if (const auto season = soccer.GetSeason())
        for (auto& player : NextTeam->ListPlayers) player->Gender = season->GetPlayersGender();
}

// Who is beaten makes room for the next; who isn't waits for another try.
void ArcadeUserProfile::OnGameEnd(bool isWin) {
    // Both results count as games played, but only a win moves on to a new opponent.
    ++(isWin ? Wins : Losses);
    if (!isWin) return;
    ++CurrentTeamIndex;
    GenerateNewTeam();
}

ArcadeEngine& ArcadeEngine::GetInstance() {
    static ArcadeEngine engine;
    return engine;
}

std::shared_ptr<ArcadeUserProfile> ArcadeEngine::GetArcadeProfile() {
    if (!arcadeUserProfile)
        arcadeUserProfile = DataContainer::Instance().DataSaver->Load<std::shared_ptr<ArcadeUserProfile>>(PREFS_ARCADE_PROFILE, true);
    if (!arcadeUserProfile) {
        arcadeUserProfile = std::make_shared<ArcadeUserProfile>();
        arcadeUserProfile->Init();
        SaveArcadeProfile();            // a match against him may be left and gone on with
    }
    return arcadeUserProfile;
}

void ArcadeEngine::SaveArcadeProfile() {
    if (arcadeUserProfile) DataContainer::Instance().DataSaver->Save(PREFS_ARCADE_PROFILE, arcadeUserProfile, true);
}

void ArcadeEngine::OnGameEnd(SoccerTeam& team, bool isWin, int ownGoals, int otherGoals) {
    auto& container = DataContainer::Instance();
    // Lives until the function returns, so both saves at the end fall within its lifetime.
    const IDataSaver::Together together(*container.DataSaver);
    const auto minorTeam = container.GetMinorTeam();
    minorTeam->HandleMinorTeam(team, isWin, container.GetPostmanEngine());
    const auto profile = GetArcadeProfile();
    profile->OnGameEnd(isWin);
    // A 3:1 win gives 150 + 30 - 5 = 175. In a defeat goals against count by full threes: 1:4
    // gives 50 + 5 - 5 = 50.
    const int points = isWin ? 150 + 10 * ownGoals - 5 * otherGoals : 50 + 5 * ownGoals - 5 * (otherGoals / 3);
    team.AddTrainingPoints(std::max(0, points));
    // Counted after this match was added, so it first happens with the 25th game.
    if (profile->GamesPlayed() % 25 == 0) minorTeam->UpgradeTeamAfterSeason(false);
    container.SaveMinorTeam();
    SaveArcadeProfile();
}
