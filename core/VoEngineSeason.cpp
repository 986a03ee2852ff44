/*
 * Founds a league, enters the user's match, closes game days and carries the season through its
 * end and the offseason. The public steps work on one Season and the shared DataContainer, and
 * open an IDataSaver scope before they save, so that their records change together. FinishUserGame
 * enters a result and prepares the end of the day; FinishGameDay then settles stadiums, season and
 * world. StartNextSeason books the old year before it resets anything, and AdvanceOffseason and
 * EndOffseason carry on from there. Steps that need LeagueServices fetch it afresh, because it
 * carries the id of the user's club.
 */
#include "ChallengesEngine.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "FrontOfficeEngine.h"
#include "GameScore.h"
#include "GameSaves.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "LeagueGenerator.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsSeasonHistory.h"
#include "SportsTeamStats.h"
#include "StadiumEngine.h"
#include "VoEngine.h"
#include "VoskEngine.h"
#include "WorldEngine.h"

// How a league is founded, how a day closes, and a year.

namespace {

// "L3" is -3: who keeps losing plays for fewer people.
int CountStreak(const QString& streak) { return streak.startsWith('L') ? -streak.mid(1).toInt() : streak.mid(1).toInt(); }

// Works on the day that CurrentDay still points to, which is why FinishGameDay calls it before the
// season finishes that day. First the games bring their money, then come the events tied to a
// certain day, and last the letters to the user.
void ManageStadiums(Season& season, const LeagueServices& services) {
    auto& container = DataContainer::Instance();
    auto& engine = StadiumEngine::GetInstance();
    auto& stadiums = engine.StadiumContainer;
    const auto player = container.GetPlayer();
    if (!player || stadiums.GetListStadiums().empty()) return;

    const auto today = season.GetGameDay(season.CurrentDay);
    // Preseason games bring no money, but the events further down are still looked at. The day
    // itself may be missing, too.
    if (today && !season.IsPreseason)
        for (auto& game : today->GetGames()) {
            const auto home = season.GetTeamById(game->homeTeamId), visitor = season.GetTeamById(game->visitorTeamId);
            auto* stadium = stadiums.GetStadiumByTeamId(game->homeTeamId);
            if (!home || !visitor || !stadium) continue;
            // The streak goes in as a signed number: "W3" gives 3, "L3" gives -3, and a text
            // without a number after its first letter gives 0. ShouldBuild is true for other clubs
            // at once; for the user's own club it needs an assistant or a player who leaves the
            // stadium to the club. These named fields must stay in the order in which the struct
            // declares them, or it won't compile.
            const double money = engine.OnGameEnded(*stadium,
                                                    {.HomeTeamFans = home->Popularity(),
                                                     .VisitorTeamFans = visitor->Popularity(),
                                                     .Streak = CountStreak(season.GetTeamStatsById(home->Id)->Streak),
                                                     .IsRivalryOrPlayoffs = home->RivalTeamId == visitor->Id || (season.IsInPlayoffs() && season.Rules().ArePlayoffsLikeDerbies),
                                                     .ShareOfMoney = season.Rules().HomeMatchMoney,
                                                     .SeasonDay = season.CurrentDay,
                                                     .ShouldBuild = home->Id != player->TeamId || Season::HasAssistant || MyPlayerEngine::GetInstance().LeavesStadiumToClub(season),
                                                     .GameDayId = today->id,
                                                     .GamescoreId = game->id},
                                                    services.Postman);
            // Both clubs get the bonus of the ground they met on, the visitor too. With the 1
            // added, a stadium of size 0 still passes on 1.
            if (season.Rules().DoGroundsRefresh)
                for (auto& club : {home, visitor}) club->ApplyStadiumBonus(stadium->Size + 1);
            if (home->Id == player->TeamId) services.Analytics.OnStadiumMoneyEarned(float(money));
        }
    // Leagues whose clubs don't run stadiums end here, without awards, contest, shirts or letters.
    // The games above may have changed the stadiums already, so this way out has to save as well.
    if (!season.Rules().DoClubsRunStadiums) return stadiums.SaveListStadiums();
    if (season.CurrentDay == season.Rules().StadiumAwardsDay) engine.GiveAwards(services);
    if (!season.IsPreseason && season.CurrentDay == season.Rules().LegendsContestDay) {
        engine.GiveMoneyForLegendsContest(season.GetHostOfLegendsContest().get());
        services.Postman.SendLegendsContestCityMessage(season.LegendsContestCity);
    }
    if (season.Rules().AreShirtsCounted && !season.IsPreseason && !season.IsInPlayoffs()) engine.ManageJerseySales(season);
    engine.ManageChefChallenge(season, *player);
    // Saved once, after the money from games, awards, contest and shirts is in; a change to a
    // stadium made below this line would miss the save.
    stadiums.SaveListStadiums();
    const auto team = season.GetTeamById(player->TeamId);
    const auto* stadium = stadiums.GetStadiumByTeamId(player->TeamId);
    // The letters depend on the day and on how many seasons the user has begun. With SeasonsCount
    // at 2, the one about the chef can come on day 2 and this one on day 10; with 1, only the
    // beginner's letter on day 3 is possible.
    if (season.CurrentDay == 10 && player->SeasonsCount == 2 && !season.IsPreseason && team && ProdigyEngine::GetInstance().IsInvited(*player, *season.SeasonConfig))
        services.Postman.SendProdigyNudgeMessage(*team);
    if (season.CurrentDay == 2 && player->SeasonsCount > 1 && !season.IsPreseason && team && stadium && stadium->Chef)
        services.Postman.SendRenewStadiumMenuMessage(*team, *stadium, *stadium->Chef);
    if (season.CurrentDay == 3 && player->SeasonsCount == 1 && team && stadium) services.Postman.SendStadiumBeginningMessage(*team, *stadium);
}

// Of everybody in the league, with or without a club, and of the youngsters.
void RememberRatings(Season& season) {
    auto players = season.GetAllListPlayers();
    // Takes the list as one argument, so that begin and end belong to the same list even if a
    // getter returns a new one on each call. The players go into a local copy; the season's own
    // list doesn't grow.
    const auto add = [&](const auto& others) { players.insert(players.end(), others.begin(), others.end()); };
    add(season.GetFreeAgentsTeam()->GetListAllPlayers());
    if (const auto minorTeam = DataContainer::Instance().GetMinorTeam()) add(minorTeam->GetListPlayers());
    // One entry per player and call, so it must run once a year, and before the ratings are
    // changed for the next one.
    for (auto& player : players) player->PastRatings.push_back(player->GetPlayerRating());
}

}

// Saves the profile first, has the generator build the season, then saves both with the metadata.
// If the try block throws, the game is restarted and the caller gets the same exception.
std::shared_ptr<Season> VoEngine::FoundLeague(const std::shared_ptr<SportsTeam>& team, const std::shared_ptr<SeasonConfig>& config,
                                              bool areInjuriesEnabled) {
    auto& container = DataContainer::Instance();
    IDataSaver::Attempt attempt(*container.DataSaver);              // half a league could neither be played nor founded again
    const auto player = std::make_shared<PlayerProfile>();
    player->TeamId = team->Id;
    container.PrepareFor(*config);
    container.SavePlayer(player);       // the league is made around him
    container.GetToldTexts().clear();   // everything is new to it
    ChroniclerEngine::GetInstance().ClearChronicles();
    VoskEngine::GetInstance().ForgetAll();
    try {
        const auto season = LeagueGenerator::CreateNewSeason(team, config);
        season->AreInjuriesEnabled = areInjuriesEnabled;
        // Read from the team again after the generator has had it, so that the saved profile names
        // the id the team has now.
        player->TeamId = team->Id;
        container.SavePlayer();
        container.SaveSeason(season, true);
        GameSaves::UpdateGameSaveMetadata(container.DataSaver->GetCurrentGameId(), *season, *team);
        // Has to stay the last step: an exception in any save above leaves the attempt
        // uncommitted.
        attempt.Commit();
        return season;
    } catch (...) {
        // The container already holds the new profile and has lost its told texts, so memory has
        // to be reset besides the records. The attempt was declared outside the try: it is still
        // open here and ends, uncommitted, when the rethrow leaves the method.
        container.RestartGame();
        throw;
    }
}

// The result counts for the league, and the match is no longer kept: both or neither.
std::shared_ptr<GameScore> VoEngine::FinishUserGame(Season& season, const SportsTeam& coachTeam, const GameScore& score) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    const LeagueServices services = LeagueServices::Current();
    season.UpdateGameScoreForTeamAndDay(score);
    // From here on the season's own record of the match is used, not the score passed in, so the
    // score must be entered first.
    const auto result = season.GetTodayTeamGameScore(coachTeam.Id);
    const bool isHome = result->homeTeamId == coachTeam.Id;
    services.Analytics.OnLevelComplete(result->GetWinnerTeamId() == coachTeam.Id, season.CurrentDay);
    // Comes before UpdateTeamsFromGame, so the messages are made from clubs that haven't taken in
    // this result yet.
    SpeakAboutGame(season, coachTeam, *result, *season.GetTeamById(result->homeTeamId), *season.GetTeamById(result->visitorTeamId));
    season.UpdateTeamsFromGame(*result, services);
    // The article needs the id of the day just played, which is looked up by CurrentDay, so it is
    // written before the day is prepared for its end.
    Guarded([&] { services.Tavrel.CreateArticleAboutGamescore(season, *result, season.ListGamedaysIds[season.CurrentDay]); });
    season.PrepareToFinishDay();
    ChallengesEngine::GetInstance().OnGamePlayed(season, Sport::Current().CountForChallenges(*result, isHome));
    // The goals engine asks, for a player and a goal type, how much this match brought; the sport
    // reads the answer from the result, on the coach's side of it.
    PlayerGoalsEngine::GetInstance().OnGamePlayed(coachTeam, [&](auto& playerId, int goalType) { return Sport::Current().CountForGoal(*result, isHome, playerId, goalType); });
    SaveSeasonAndPlayer(season, true);
    Sport::Current().DeleteCurrentGame();
    return result;
}

void VoEngine::SpeakAboutGame(const Season& season, const SportsTeam& coachTeam, const GameScore& score, const SportsTeam& homeTeam, const SportsTeam& visitorTeam) {
    Guarded([&] {
        // A copy, so erasing players here doesn't take them out of the squad.
        auto players = coachTeam.GetListAllPlayers();
        std::erase_if(players, [](auto& player) { return !Sport::Current().Tables().IsPlaying(*player); });       // nobody speaks of the others
        auto& container = DataContainer::Instance();
        container.GetPersonaEngine().GenerateMessagesForGame(*container.StringProvider, score, homeTeam, visitorTeam, season.IsInPlayoffs(), coachTeam.Id, players);
    });
}

// With shouldSave false the caller has to save season and profile himself; the stadiums are saved
// by ManageStadiums either way.
void VoEngine::FinishGameDay(Season& season, bool shouldSave) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);      // the day is over in all records, or in none
    const LeagueServices services = LeagueServices::Current();
    Guarded([&] { ManageStadiums(season, services); });
    Guarded([&] {
        season.FinishCurrentGameDay(services);
        Sport::Current().DeleteCurrentGame();
        // The world comes after the season's own day is finished, and sees the league as it stands
        // then.
        WorldEngine::GetInstance().SimulateWorld(season);
    });
    if (shouldSave) SaveSeasonAndPlayer(season, true);
}

// The year is booked for the club that was coached in it. Then its coach may move.
void VoEngine::StartNextSeason(Season& season, SportsTeam& coachTeam, SportsTeam* newTeam) {
    // The order matters throughout: titles, history, statistics and ratings are taken while the
    // old year still stands, then the squads are upgraded, the coach moves, and only then are
    // count, days and season reset. A null newTeam means he stays.
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    const LeagueServices services = LeagueServices::Current();
    const auto player = container.GetPlayer();
    season.AddTeamTitlesAtSeasonEnd(coachTeam, services.Postman);
    if (season.HasRivalries())
        services.Neverending.OnSeasonFinished(*player, coachTeam, season.GetTeamById(coachTeam.RivalTeamId).get(), season.PlayoffsChampionTeamId == coachTeam.Id, services.Postman);

    auto history = container.GetSeasonHistory();
    // Booked under the number of the year just played, so it must precede IncreaseSeasonsCount:
    // the year with count 1 is entered as 1, and the next one starts with 2.
    history.push_back(Sport::Current().DescribeYear(season, coachTeam, player->SeasonsCount));
    history.back()->CoachPlace = season.GetPlaceInTable(coachTeam);
    container.SaveSeasonHistory(history);
    container.SaveSeasonStatsHistory(player->SeasonsCount, Sport::Current().DescribePlayers(season, coachTeam, player->SeasonsCount));

    season.ManageContractOffers(services);              // who was asked after the last match answers before he stops
    // Has to precede UpgradeTeamsAfterSeason, or the past ratings would already show next year's
    // strength.
    RememberRatings(season);

    if (season.IsEpicMode()) EpicEngine::GetInstance().OnSeasonEnd(season, coachTeam, season.DdaLevel);
    // A copy, because MyPlayerEngine asks for the old champion only after RestartSeason.
    const QString championId = season.PlayoffsChampionTeamId;
    season.UpgradeTeamsAfterSeason(coachTeam.Id, false);
    if (const auto minorTeam = container.GetMinorTeam()) minorTeam->UpgradeTeamAfterSeason(false);
    // The old club has been booked and upgraded under its own id by now; an earlier move would mix
    // up whose year it was.
    if (newTeam) ChangeTeamInCareerMode(season, coachTeam, *newTeam);
    player->IncreaseSeasonsCount();
    season.DeleteAllGameDays();
    season.RestartSeason();
    ChroniclerEngine::GetInstance().ClearChronicles();
    if (newTeam) services.Persona.ClearMessages();          // they talk about his old club
    services.Persona.CreateOffseasonMessage();              // before whoever ends his career says goodbye
    season.StartOffseason(LeagueServices::Current());       // of the new club's coach
    container.SaveMinorTeam();
    if (season.Rules().DoDraftScoutsAge) ScoutingEngine::GetInstance().OnSeasonEnds(services.Postman);
    if (season.Rules().HasFrontOffice) FrontOfficeEngine::GetInstance().OnSeasonEnds(container.GetListLastNames(), services.Postman);
    StartStadiumNewSeason(*player);
    // Gets the club he coached in the finished year, even if he has moved, together with the
    // champion kept from before the restart.
    if (season.SeasonConfig->IsMyFranchisePlayerMode) MyPlayerEngine::GetInstance().OnSeasonEnd(season, coachTeam, championId);
    SaveSeasonAndPlayer(season, true);
}

// Moves the offseason on by one call. A match still kept is deleted first, and the minor team,
// which has its own record, is saved in the same scope as the season.
void VoEngine::AdvanceOffseason(Season& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    Sport::Current().DeleteCurrentGame();
    season.AdvanceOffseason(LeagueServices::Current());
    SaveSeasonAndPlayer(season, false);
    container.SaveMinorTeam();
}

// Closes the offseason and saves season, profile and minor team together, so that no record is
// left behind in the old phase.
void VoEngine::EndOffseason(Season& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    season.EndOffseason(LeagueServices::Current());
    SaveSeasonAndPlayer(season, true);
    container.SaveMinorTeam();
}
