/*
 * Keeps a league's record and answers what may be done on a given day: it looks up clubs and
 * players, ranks them, and tells whether trades, scouting and cups are open. Clubs and their stats
 * are stored by each sport and reached through virtual functions; the sport's numbers come from
 * Rules(), which needs SeasonConfig to be set. CurrentDay, OffseasonDay and the flags for
 * preseason, offseason and playoffs together tell the time of year. Training at the end spends a
 * club's points, and what the user trains is copied by the other clubs.
 */
#include "Season.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "GameConsts.h"
#include "IPersonaEngine.h"
#include "MyFranchisePlayer.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SharedList.h"
#include "Sport.h"
#include "StandingsCalculator.h"

SAVED(Season, Id, CurrentDay, seasonType, HasToFinishDay, PlayoffsDay, currentPlayoffsStep, arePlayoffsFinished, PlayoffsChampionTeamId,
      ListPlayoffsTeamIds, ListPlayoffsFinaleTeamIds, TradeBlock, DdaLevel, ListGamedaysIds, HasDraftedPlayers, IsOffseason, OffseasonDay,
      IsPreseason, AreInjuriesEnabled, LegendsContestCity, MapHallOfFame, SeasonConfig, CreationMetaId, SeasonsBeforeWorldCup,
      SeasonsBeforeAlumniCup, listMadeTradeOffers, FansTrend, CoachYearTeamId, CupMvpPlayerId, hasPickedInternationalProspect)
UNSAVED(Season, listGamedays, changedGamedays)

namespace {

// The best player who can still learn it; the earlier one on a tie.
std::shared_ptr<SportsPlayer> BestToTrain(const SportsTeam& team, SportsPlayer::SportsTrainingType type) {
    std::shared_ptr<SportsPlayer> best;
    for (auto& player : team.GetListAllPlayers()) {
        if (!player->CanTrain(type)) continue;
        if (!best || player->GetPlayerRating() > best->GetPlayerRating()) best = player;
    }
    // Still empty if nobody in the club can learn it, so the caller has to check.
    return best;
}

}

void Season::StartSeason() {
    Id = RandomExtension::GenerateId();
    CurrentDay = 0;
}

// Rules() and the mode checks use SeasonConfig without looking whether it is there, so a season
// that was read has to pass this before they are called.
bool Season::IsWhole() const {
    const auto stats = GetListTeamsStats();
    const auto hasStats = [&](auto& team) { return std::ranges::count(stats, team->Id, &SportsTeamStats::TeamId) > 0; };
    return SeasonConfig && std::ranges::all_of(GetListTeams(), hasStats);
}

const LeagueRules& Season::Rules() const { return Sport::Current().GetRules(*SeasonConfig); }

bool Season::IsManagedByComputer(const QString& teamId, const QString& playerTeamId) const {
    return teamId != playerTeamId || SeasonConfig->IsMyFranchisePlayerMode || HasAssistant;
}

std::shared_ptr<SportsPlayer> Season::GetPlayerById(const QString& playerId) {
    if (const auto team = GetPlayerTeamById(playerId)) return team->GetPlayerById(playerId);
    // The free agents' team is made on first use, so a mere lookup can create it; that is why this
    // method isn't const.
    if (const auto player = GetFreeAgentsTeam()->GetPlayerById(playerId)) return player;
    for (auto& [teamId, players] : MapHallOfFame)
        if (const auto player = FindById(players, playerId)) return player;
    return nullptr;
}

std::shared_ptr<SportsTeam> Season::GetPlayerTeamById(const QString& playerId) const {
    const auto teams = GetListTeams();
    const auto team = std::ranges::find_if(teams, [&](auto& team) { return team->GetPlayerById(playerId) != nullptr; });
    return team == teams.end() ? nullptr : *team;
}

Season::PlayerList Season::GetAllListPlayers() const {
    PlayerList players;
    // The pointers are moved out, which needs GetListAllPlayers to return a list of its own. If it
    // gave a reference to the club's list, this would empty it.
    for (auto& team : GetListTeams()) std::ranges::move(team->GetListAllPlayers(), std::back_inserter(players));
    return players;
}

Season::TeamList Season::GetStandings() const { return StandingsCalculator(GetListTeams(), GetListTeamsStats()).listTeams; }

// CurrentDay is the day to be played next: in a season of 82 days the last one is still to come at
// 82, and the league is over at 83.
bool Season::IsSeasonComplete() const { return IsInPlayoffs() ? arePlayoffsFinished : CurrentDay > DaysInSeason(); }

bool Season::IsInternationalScoutingOpen() const {
    // A sport without scouts abroad has NEVER, 1000, as its ScoutingDay, which no league of
    // ordinary length reaches.
    return !IsPreseason && !IsOffseason && !IsInPlayoffs() && CurrentDay >= Rules().ScoutingDay && !SeasonConfig->IsMyFranchisePlayerMode;
}

bool Season::IsInternationalPickDay() const {
    return IsPreseason && CurrentDay == 0 && !hasPickedInternationalProspect && Rules().HasScoutsAbroad();
}

// On some days of the season, and in the offseason once contracts have run out.
bool Season::AreTradesOpen() const {
    // Both ends belong to the window: {0, 44} still allows trades on day 44. In the offseason a
    // window has to be open as well, and free agency day has to be past.
    const auto isOpen = [&](auto& window) { return CurrentDay >= window.first && CurrentDay <= window.second; };
    return std::ranges::any_of(Rules().TradeWindows, isOpen) && (!IsOffseason || OffseasonDay > GameConsts::OFFSEASON_FREE_AGENCY_DAY);
}

const std::vector<QString>& Season::GetTradeBlock(const QString& teamId) const {
    // The result is a reference, so clubs without a block share one empty list that outlives the
    // call.
    static const std::vector<QString> nobody;
    const auto block = TradeBlock.find(teamId);
    return block == TradeBlock.end() ? nobody : block->second;
}

int Season::GetTeamPlayoffsRanking(const QString& teamId) const {
    if (!std::ranges::count(ListPlayoffsFinaleTeamIds, teamId)) return -1;
    // As long as no champion is set, both finalists are given 2.
    return teamId == PlayoffsChampionTeamId ? 1 : 2;
}

int Season::GetSeasonScore(const QString& teamId) {
    const auto* stats = GetTeamStatsById(teamId);
    int score = stats ? stats->GetSeasonScore(Rules().ScoreOfWin) : 0;
    // The bonuses add up: a champion who is in both lists gets 50 + 75 + 100 = 225 on top of his
    // league score.
    if (std::ranges::count(ListPlayoffsTeamIds, teamId)) score += 50;
    if (std::ranges::count(ListPlayoffsFinaleTeamIds, teamId)) score += 75;
    if (teamId == PlayoffsChampionTeamId) score += 100;
    return score;
}

std::shared_ptr<SportsTeam> Season::GetHostOfLegendsContest() const {
    const auto teams = GetListTeams();
    const auto host = std::ranges::find(teams, LegendsContestCity, &SportsTeam::City);
    return host == teams.end() ? nullptr : *host;
}

// A host stays one under its new name.
void Season::RenameTeam(SportsTeam& team, const QString& city, const QString& name) {
    // The host is known only by its city, so this must be asked before the club's city changes;
    // afterwards the old name would lead to nobody.
    if (GetHostOfLegendsContest().get() == &team) LegendsContestCity = city;
    team.City = city, team.Name = name;
}

void Season::SetCoachYearForHistory(const SportsTeam& team) { CoachYearTeamId = team.Id; }
bool Season::CanKeepTeamInCareerMode(const PlayerProfile& player) const { return player.OwnerReputation > 0; }

// A good name opens the doors of better clubs.
Season::TeamList Season::GetListAvailableTeamsForCoachCareer(const PlayerProfile& player) const {
    TeamList teams = StandingsCalculator::SortTeamsByWinPoints(GetListTeams(), GetListTeamsStats());
    std::ranges::reverse(teams);
    // The weakest clubs now come first, and each point of reputation skips one. With 32 clubs a
    // reputation of 5 leaves the sixth to eighth weakest, and anything from 29 up leaves the three
    // best. A league of three clubs or fewer skips none.
    const int skipped = std::clamp(player.CoachReputation, 0, std::max(0, int(teams.size()) - 3));
    teams.erase(teams.begin(), teams.begin() + skipped);
    teams.resize(std::min<std::size_t>(teams.size(), 3));
    // The present club goes only after the cut to three, so the coach may be left with two offers.
    std::erase_if(teams, [&](auto& team) { return team->Id == player.TeamId; });
    return teams;
}

Season::TeamList Season::GetListAvailableTeamsForFranchisePlayer(const PlayerProfile& player, const MyFranchisePlayer& franchisePlayer) const {
    TeamList teams = StandingsCalculator::SortTeamsByWinPoints(GetListTeams(), GetListTeamsStats());
    // The list is cut from its top. With an average of 75 the last 25 clubs remain, so in a league
    // of 32 the first 7 are out of reach; a poor player still keeps two, less his own club if it
    // is among them.
    const std::size_t reachable = std::max(2, franchisePlayer.GetAverageRating() / 3);
    if (teams.size() > reachable) teams.erase(teams.begin(), teams.end() - reachable);
    std::erase_if(teams, [&](auto& team) { return team->Id == player.TeamId; });
    return teams;
}

bool Season::HasRivalries() const {
    return SeasonConfig->IsRivalryEnabled && !SeasonConfig->IsGodMode && !SeasonConfig->IsCoachCareerMode && !SeasonConfig->IsMyFranchisePlayerMode;
}

void Season::ChangeDdaLevel(int bonus) {
    // The level stays between -5 and 10, so 9 with a bonus of 3 ends at 10. Epic mode starts at 0
    // and ends at the top tier of its own metadata.
    const int lowest = IsEpicMode() ? 0 : -5, highest = IsEpicMode() ? EpicEngine::GetInstance().EpicTiersMetadata.MaxLevel : 10;
    DdaLevel = std::clamp(DdaLevel + bonus, lowest, highest);
}

int Season::GetPlaceInTable(const SportsTeam& team) const {
    int place = 0;
    for (auto& other : GetStandings()) {
        // Standings hold all tables one after another, so only clubs of the same group are
        // counted, the club itself included: with two of them ahead of it, it is third.
        place += other->StandingsGroup() == team.StandingsGroup();
        if (other->Id == team.Id) break;
    }
    return place;
}

// With four rounds, step 0 before the cup gives 0, and step 5, when it is over, gives 3. There
// must be at least one round, as clamp needs its bounds in order.
int Season::GetPlayoffsRound() { return std::clamp(CurrentPlayoffsStep, 1, int(GetPlayoffsRounds().size())) - 1; }
// Half is rounded down: on day 41, 20 games are enough.
bool Season::HasPlayedEnough(const SportsPlayer& player) const { return player.SeasonGames >= CurrentDay / 2; }
bool Season::IsWorldCupAvailable() const { return SeasonsBeforeWorldCup <= 0 && IsPreseason && !IsOffseason && !IsCollegeMode(); }
bool Season::IsAlumniCupAvailable() const { return SeasonsBeforeAlumniCup <= 0 && IsPreseason && !IsOffseason && !IsCollegeMode(); }

// Not both cups in one year.
void Season::OnWorldCupPlayed() {
    if (SeasonsBeforeAlumniCup == 0) SeasonsBeforeAlumniCup = 2;
    SeasonsBeforeWorldCup = 4;
}

void Season::TrainPlayer(SportsPlayer& player, SportsTeam& team) {
    // The price is that of the next level, so it has to be read before the player is trained. The
    // two methods below keep the same order.
    team.AddTrainingPoints(-player.GetNextTrainingLevelPrice());
    player.TrainPlayer();
}

void Season::TrainPlayerFromTeam(SportsPlayer& player, SportsTeam& team, SportsPlayer::SportsTrainingType type) {
    team.AddTrainingPoints(-player.GetNextTrainingLevelPrice(type));
    player.TrainPlayer(type);
}

void Season::TrainSixthStar(SportsPlayer& player, SportsTeam& team) {
    team.AddTrainingPoints(-player.GetSixthStarTrainingPrice());
    player.UpgradeSixthStarTraining();
}

void Season::TrainSkill(SportsPlayer& player, SportsTeam& team, int skill) {
    // The number is cast as it is, so a sport's skills must be numbered like the values of
    // SportsTrainingType.
    TrainPlayer(GetListTeams(), player, team, SportsPlayer::SportsTrainingType(skill));
}

void Season::TrainPlayer(const TeamList& teams, SportsPlayer& player, SportsTeam& team,
                         SportsPlayer::SportsTrainingType type) {
    TrainPlayerFromTeam(player, team, type);
    // Each other club trains its best player who can still learn the same thing, and pays from its
    // own points. A club where nobody can is passed over and spends nothing.
    for (auto& other : teams)
        if (const auto best = other->Id == team.Id ? nullptr : BestToTrain(*other, type)) TrainPlayerFromTeam(*best, *other, type);

    // The message and the chronicle are rolled for separately, so one training can bring either,
    // both or neither. Only the user's player is told of, not those of the other clubs.
    if (RandomExtension::RollD100() <= 5) DataContainer::Instance().GetPersonaEngine().AddTrainingMessage(player, team);
    if (RandomExtension::RollD100() <= 9)
        ChroniclerEngine::GetInstance().AddChronicle({.Type = Chronicle::Training, .TeamId = team.Id, .PlayerId = player.Id});
}
