/*
 * Drives the large steps of a soccer game: founding the league, closing a day, ending a year and
 * passing through the offseason. The season does the sporting part itself; the code here puts that
 * in order with the stadiums, the letters, the histories and the saves. The player's profile, the
 * season and the stadiums are reached through shared containers, so a step works on the state that
 * the one before it left. Each large step opens an IDataSaver::Together first and keeps it to the
 * end, so that its saves belong together.
 */
#include "SoccerVoEngine.h"
#include "DataContainer.h"
#include "GameSaves.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "SoccerDataContainer.h"
#include "SoccerGameScore.h"
#include "SoccerGenerator.h"
#include "SoccerSeasonConfig.h"
#include "SoccerSeasonHistory.h"
#include "SoccerTeamData.h"
#include "StadiumEngine.h"
#include "VoEngine.h"

std::shared_ptr<SoccerSeason> SoccerVoEngine::FoundLeague(const std::shared_ptr<SoccerTeam>& team, const SoccerCountry& country,
                                                          const std::shared_ptr<SoccerSeasonConfig>& config) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);      // half a league could neither be played nor founded again
    const auto player = std::make_shared<PlayerProfile>();
    player->TeamId = team->Id;
    container.SavePlayer(player);       // the league is made around him
    try {
        const auto season = SoccerGenerator::CreateNewSeason(team, country, config);
        // This setting is carried over from the configuration by hand, before the season is first
        // saved.
        season->AreInjuriesEnabled = config->AreInjuriesEnabled;
        // The id is taken from the team again after the league has been made, so the stored
        // profile matches the team as it now stands in the season.
        player->TeamId = team->Id;
        container.SavePlayer();
        SoccerDataContainer::Instance().SaveSeason(season, true);
        GameSaves::UpdateGameSaveMetadata(container.DataSaver->GetCurrentGameId(), *season, *team);
        return season;
    } catch (...) {
        // The profile was saved before the league existed, so it has to go when the league fails.
        // The saves are still held together here, because that object was opened outside the try
        // block.
        container.DeletePlayer();
        throw;
    }
}

void SoccerVoEngine::FinishGameDay(SoccerSeason& season, IAnalyticsSender& analyticsSender, bool shouldSave) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);      // the day is over in all records, or in none
    // The stadiums come first, since they read the day's games and number from the season. After
    // the day is finished, these could be those of the next one.
    Guarded([&] { ManageSoccerStadium(season, analyticsSender); });
    Guarded([&] {
        season.FinishCurrentGameDay(*container.StringProvider, container.getPlayerTeamId(), container.GetPersonaEngine(), container.GetTavrelEngine(),
                                    container.GetPostmanEngine(), analyticsSender, container.GetNeverendingEngine());
        // The stored game is cleared only once the day has been finished; if finishing throws,
        // this line isn't reached.
        SoccerDataContainer::Instance().SaveCurrentGame(nullptr);
    });
    if (shouldSave) VoEngine::SaveSeasonAndPlayer(season, true);
}

void SoccerVoEngine::ManageSoccerStadium(SoccerSeason& season, IAnalyticsSender& analyticsSender) {
    auto& container = DataContainer::Instance();
    auto& engine = StadiumEngine::GetInstance();
    auto& stadiums = engine.StadiumContainer;
    const auto player = container.GetPlayer();
    // Without a profile or stadiums nothing below happens: no money, no letters and no save.
    if (!player || stadiums.GetListStadiums().empty()) return;

    // There may be no game day, and preseason games earn nothing, but the steps tied to a certain
    // day further down still run.
    const auto today = season.CurrentGameDay();
    if (today && !season.IsPreseason)
        for (auto& game : today->listGameScores) {
            const auto home = season.getTeamById(game->homeTeamId), visitor = season.getTeamById(game->visitorTeamId);
            auto* stadium = stadiums.GetNullableStadiumByTeamId(game->homeTeamId);
            if (!home || !visitor || !stadium) continue;
            // The streak is a text whose first character is dropped, so "W4" gives 4, and a text
            // without a number gives 0. ShouldBuild is set for the other clubs only, as the user
            // decides about his own stadium.
            const double money = engine.OnGameEnded(*stadium,
                                                    {.SeasonDay = season.CurrentDay,
                                                     .HomeTeamFans = home->Popularity(),
                                                     .VisitorTeamFans = visitor->Popularity(),
                                                     .Streak = season.getTeamStatsById(home->Id)->Streak.mid(1).toInt(),
                                                     .ShouldBuild = home->Id != player->TeamId,
                                                     .GameDayId = today->id,
                                                     .GamescoreId = game->id,
                                                     .IsRivalryOrPlayoffs = home->RivalTeamId == visitor->Id},
                                                    container.GetPersonaEngine(), container.GetPostmanEngine());
            // Both clubs gain the same, and the added 1 gives even a stadium of size 0 some
            // effect.
            home->ApplyStadiumBonus(stadium->Size + 1);
            visitor->ApplyStadiumBonus(stadium->Size + 1);
            if (home->Id == player->TeamId) analyticsSender.OnStadiumMoneyEarned(float(money));
        }
    if (season.CurrentDay == 11) {
        // The host is found by the name of its city. If no club plays there the engine gets a null
        // pointer, and the letter is sent all the same.
        const auto host = std::ranges::find_if(season.ListTeams, [&](auto& team) { return team->City == season.LegendsContestCity; });
        engine.GiveMoneyForLegendsContest(host == season.ListTeams.end() ? nullptr : host->get(), 100);
        container.GetPostmanEngine().SendLegendsContestCityMessage(season.LegendsContestCity);
    }
    // Saved after the games and the contest, so that the money from both is included.
    stadiums.SaveListStadiums();
    const auto team = season.getTeamById(player->TeamId);
    const auto* stadium = stadiums.GetStadiumByTeamId(player->TeamId);
    // This letter belongs to the first season only, and needs both a club and its stadium.
    if (season.CurrentDay == 3 && player->SeasonsCount == 1 && team && stadium)
        container.GetPostmanEngine().SendStadiumBeginningMessage(*team, *stadium);
}

void SoccerVoEngine::StartNextSeason(SoccerSeason& season, SoccerTeam& coachTeam) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    const auto player = container.GetPlayer();
    IPostmanEngine& postmanEngine = container.GetPostmanEngine();
    // A reference into the season, so it must be read before RestartSeason below. The coach's team
    // needs a record in this season.
    const SoccerTeamStats& stats = *season.getTeamStatsById(coachTeam.Id);
    season.AddTeamTitlesAtSeasonEnd(coachTeam, postmanEngine);

    auto history = container.GetSeasonHistory();
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, player->TeamId) > 0;
    // The count still names the year that ends. It is increased only after both histories have
    // been written; earlier, they would be filed under the next year.
    const auto year = std::make_shared<SoccerSeasonHistory>(player->SeasonsCount, season.PlayoffsChampionTeamId, wasInPlayoffs, player->TeamId,
                                                            stats.Wins, stats.Loses, stats.Ties);
    year->SetSeasonStats(season);
    history.push_back(year);
    container.SaveSeasonHistory(history);
    SoccerDataContainer::Instance().SaveSeasonStatsHistory(season, player->SeasonsCount, coachTeam.Id);

    // A copy, because the season is restarted before the champion is needed again at the end.
    const QString championId = season.PlayoffsChampionTeamId;
    season.UpgradeTeamsAfterSeason(coachTeam.Id, false);
    // A minor team is optional, and it ages together with the league.
    if (const auto minorTeam = container.GetMinorTeam()) {
        minorTeam->UpgradeTeamAfterSeason(false);
        container.SaveMinorTeam();
    }
    player->IncreaseSeasonsCount();
    // The old calendar goes first, then the season restarts, and only then can the offseason open
    // on it. The profile already counts the new year when the stadiums begin theirs.
    season.DeleteAllGameDays();
    season.RestartSeason();
    season.StartOffseason(coachTeam.Id, postmanEngine);
    VoEngine::StartStadiumNewSeason(*player);
    if (season.SeasonConfig->IsMyFranchisePlayerMode) MyPlayerEngine::GetInstance().OnSeasonEnd(season, coachTeam, championId);
    VoEngine::SaveSeasonAndPlayer(season, true);
}

void SoccerVoEngine::AdvanceOffseason(SoccerSeason& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    auto& soccer = SoccerDataContainer::Instance();
    // A game left open can't be continued in the offseason, so it is dropped; without one, the
    // write is spared.
    if (soccer.GetCurrentGame()) soccer.SaveCurrentGame(nullptr);
    season.AdvanceOffseason(container.getPlayerTeamId(), container.GetPostmanEngine());
    soccer.SaveSeason(false);
    container.SaveMinorTeam();
}

void SoccerVoEngine::EndOffseason(SoccerSeason& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    // The season changes first and is saved afterwards, followed by the minor team, so the records
    // hold the state after the step.
    season.EndOffseason(container.getPlayerTeamId(), container.GetPersonaEngine(), container.GetPostmanEngine());
    SoccerDataContainer::Instance().SaveSeason(true);
    container.SaveMinorTeam();
}
