/*
 * Runs a baseball league from its founding through the match days to the end of the season, adding
 * what is special to baseball to the general steps of Season. A match is simulated with settings
 * drawn from the season, its result is stored in the score, and popularity, team stats, news and
 * awards are then worked out from that score. Newcomers mostly join a club through Sign, which
 * gives them their contract. The clubs in ListTeams are the state nearly all methods share, and
 * the user's club is often treated apart from them.
 */
#include "BaseballSeason.h"
#include "BaseballAwarder.h"
#include "BaseballCustomRoster.h"
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "BaseballNewsRoom.h"
#include "BaseballSport.h"
#include "BaseballStatsEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "JsonConverter.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "VoskEngine.h"

SAVED(BaseballSeasonConfig, IsRetroMode)
SAVED(BaseballSeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep,
      IsAcceptingTradeNotifications, ShouldBalancePitching, MvpBatterId, MvpPitcherId, RookieYearId)

void BaseballSeason::PlayGame(GameScore& gameScore) {
    BaseballGame game(GetTeamById(gameScore.homeTeamId), GetTeamById(gameScore.visitorTeamId), GetGameConfig(gameScore));
    game.PlayToEnd();
    game.ClosingGame();
    // The match is a local object and ends with this method, so whatever is to be kept has to be
    // taken over here, after it has been closed. A score of another sport makes the cast throw
    // std::bad_cast.
    dynamic_cast<BaseballGameScore&>(gameScore).InitFromGame(game);
}

// Only a match of the user's club starts from the season's own settings and may carry the dynamic
// difficulty; the others start from the defaults. What follows after that holds for every match of
// the league, so that all clubs play by the same rules.
BaseballGameConfig BaseballSeason::GetGameConfig(const GameScore& game) const {
    const QString userTeamId = DataContainer::Instance().getPlayerTeamId();
    BaseballGameConfig config = game.IsPlayedBy(userTeamId) ? BaseballGameConfig(*SeasonConfig, userTeamId) : BaseballGameConfig();
    if (SeasonConfig->IsDynamicDifficultyOn && game.IsPlayedBy(userTeamId)) config.DdaLevel = DdaLevel;
    // A pointer cast, because the settings need not be of the baseball kind: then it gives null
    // and the mode stays as it was.
    if (const auto* options = dynamic_cast<const BaseballSeasonConfig*>(SeasonConfig.get())) config.IsRetroMode = options->IsRetroMode;
    config.IsSuperLegendsMode = SeasonConfig->IsSuperLegendsMode;
    config.AreSkillsEnabled = SeasonConfig->AreSkillsEnabled();
    config.BalanceLevel = ShouldBalancePitching;
    return config;
}

// Series of two: who met yesterday meets again.
void BaseballSeason::GenerateGameDayForDay(int day) {
    // Even days get new pairings, odd days repeat the last listed day with the same club at home.
    // If day 6 has A at home to B, so has day 7. This relies on the days being generated in order.
    if (day % 2 == 0) return Season::GenerateGameDayForDay(day);
    const auto second = std::make_shared<BaseballGameDay>();
    // In a short season nothing is repeated, and the odd day is added without matches. The short
    // season is tested first, so the list of days is not even looked at then.
    if (const auto first = SeasonConfig->IsShortSeason ? nullptr : GetGameDayById(ListGamedaysIds.back()))
        for (auto& game : first->GetListGameScores()) second->AddGame(game->homeTeamId, game->visitorTeamId);
    AddGameDay(second);
}

// Without wages, and of the same league as all others.
void BaseballSeason::Sign(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player, int years) const {
    // Replaces any contract he had. It is set before he joins, so the club never takes in a man
    // without one.
    player->CurrentContract = std::make_shared<SportsContract>(years, 0, false, false);
    player->Gender = GetPlayersGender();
    team.AddNewPlayer(player, dynamic_cast<const BaseballPlayer&>(*player).IsPitcher());
}

void BaseballSeason::GiveSpecialPlayer(SportsTeam& playerTeam) {
    constexpr int YEARS = 2;
    const auto strangers = JsonConverter::FromResFile<std::vector<std::shared_ptr<SportsPlayer>>>("Data/baseball/specials");
    const auto stranger = ListExtensions::Sample(strangers);
    // Has to come before Sign, which has the last word on his contract and gender.
    stranger->OnPlayerGenerated();
    Sign(playerTeam, stranger, YEARS);
}

// For two years, and the rest of this one.
void BaseballSeason::GiveStar(SportsTeam& playerTeam) {
    constexpr int YEARS = 3;
    const auto position = BaseballBatter::PositionType(RandomExtension::NextInt(0, BaseballBatter::POSITIONS_COUNT - 1));
    // He is made as a batter, so this gift is never a pitcher.
    const auto star = BaseballBatter::GenerateBatter(ListExtensions::Sample(DataContainer::Instance().GetListLastNames()), position, SportsPlayer::PLAYER_LEVEL_ALL_STAR);
    Sign(playerTeam, star, YEARS);
}

// The others have scouts, too: somebody from abroad comes to each club.
void BaseballSeason::OnInternationalPickDone(SportsTeam& playerTeam, const std::shared_ptr<SportsPlayer>& prospect) {
    constexpr int YEARS = 1;
    // The prospect may be null when the user takes nobody. The other clubs still get their man,
    // and the pick still counts as done.
    if (prospect) Sign(playerTeam, prospect, YEARS);
    for (auto& team : ListTeams) {
        if (team->Id == playerTeam.Id) continue;
        const auto& continent = ListExtensions::Sample(ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents);
        const auto player = BaseballSport::MakePlayerFromAbroad(RandomExtension::GetRandomBool());
        // Name and city are drawn from the same continent, so that they go together.
        player->Name = ListExtensions::Sample(continent.ListNames);
        player->ContinentId = continent.Id;
        player->OriginCity = ListExtensions::Sample(continent.ListCities);
        Sign(*team, player, YEARS);
    }
    hasPickedInternationalProspect = true;
}

// Of the winners of the last match: the starter when hardly anybody scored against him, else who did most at bat.
std::shared_ptr<SportsPlayer> BaseballSeason::FindCupMvp(const GameScore& game) const {
    constexpr int HARDLY_ANYTHING = 1;
    const auto winner = GetTeamById(game.GetWinnerTeamId());
    const auto& score = dynamic_cast<const BaseballGameScore&>(game);
    const BaseballBoxscore batting(score.GetHitResultsForTeam(winner->Id)), pitching(score.GetPitchingResultsForTeam(winner->Id));
    // The loser's runs decide: after a 5:1 the pitcher is honoured, after a 5:2 the batter. The
    // first entry of the pitchers is taken for the starter, so their order in the box score
    // matters.
    const bool isPitcher = game.GetLoserScore() <= HARDLY_ANYTHING && !pitching.Pitchers.empty();
    return winner->GetPlayerById(isPitcher ? pitching.Pitchers.begin()->first : batting.GetNotableBatter());
}

// Who wins as supporters like it this year may win another one.
void BaseballSeason::UpdatePopularity(const GameScore& game, SportsTeam& winner, SportsTeam& loser) {
    constexpr int MANY_RUNS = 10, CHANCE = 50;
    Season::UpdatePopularity(game, winner, loser);
    // With a trend for offense the winner needs ten runs or more, with one for defense the loser
    // must have none; with any other trend nobody gains. A 12:3 pleases the first kind only, a 1:0
    // the second only. The die is rolled only after such a win, and the point comes on top of what
    // Season has given.
    const bool isLoved = FansTrend == FANS_TREND_OFFENSE ? game.GetWinnerScore() >= MANY_RUNS : FansTrend == FANS_TREND_DEFENSE && game.GetLoserScore() == 0;
    if (isLoved && RandomExtension::RollD100() < CHANCE) winner.AddPopularity(1);
}

void BaseballSeason::UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& sportsTeam, SportsTeamStats& stats) {
    constexpr int HALF_TIME = 39, REST = 100;
    Season::UpdateTeamStatsAfterGame(game, sportsTeam, stats);
    auto& team = dynamic_cast<BaseballTeam&>(sportsTeam);
    const QString userTeamId = DataContainer::Instance().getPlayerTeamId();
    // The user's club can be led by the computer as well, and then its positions are put in order
    // here. When the user leads it himself, only the starters move on, and his strategy is left
    // alone.
    if (IsManagedByComputer(team.Id, userTeamId)) {
        if (team.Id == userTeamId) team.OrganizePositions();        // the others have done so already
        team.UpdateStealsStrategy();
        team.teamStrategyLearner.onGameEnd(game.GetWinnerTeamId() == team.Id);
    } else team.RotateStarters();
    // The equality makes this a single rest in the middle of the season, for every club whose
    // stats are updated that day.
    if (!IsPreseason && !IsInPlayoffs() && CurrentDay == HALF_TIME) team.ApplyEnergyBonus(REST);
    const auto opponent = GetTeamById(game.homeTeamId == team.Id ? game.visitorTeamId : game.homeTeamId);
    if (!IsPreseason && opponent) BaseballNewsRoom::OnGamePlayed(*this, dynamic_cast<const BaseballGameScore&>(game), team, *opponent);
}

// What a scenario makes of the league.
void BaseballSeason::OnFounded(SportsTeam& playerTeam) {
    constexpr double MONEY_IN_TIERS = 120;
    // The order of these steps matters. The scenario changes the clubs first, so that the rest
    // works with the final ones. Legends are signed before the fantasy draft, which deals
    // everybody anew. Money comes last, because the draft may raise it to cover the payroll: a
    // club left with 150 by the draft goes to 100 if that is the payroll limit, or to 120 in epic
    // mode.
    if (BaseballCustomRoster::IsCustom(SeasonConfig->ScenarioId)) BaseballCustomRoster::Read(SeasonConfig->ScenarioId).ChangeClubs(*this);
    if (IsCollegeMode()) FoundDivisions(playerTeam);
    if (SeasonConfig->IsSuperLegendsMode) SpreadLegends();
    if (SeasonConfig->IsUsingFantasyDraft) PlayFantasyDraftClass();
    if (SeasonConfig->HasLimitedPayroll && SeasonConfig->MaxPayroll > 0) playerTeam.SetTeamMoney(SeasonConfig->MaxPayroll);
    if (IsEpicMode()) playerTeam.SetTeamMoney(std::min(playerTeam.TeamMoney(), MONEY_IN_TIERS));
}

// Everybody is dealt anew, a man for each club in turn. Whoever is full is passed over.
void BaseballSeason::PlayFantasyDraftClass() {
    constexpr std::size_t FULL = 26;
    // The list must be taken before the squads are emptied; from then on it is what keeps hold of
    // the players.
    const auto players = GetAllListPlayers();
    for (auto& team : ListTeams) team->SetListAllPlayers({});
    TeamList queue;
    for (auto& player : players) {
        // A new round starts when each club in the queue has had its man. Size is checked only
        // here, which is enough: a club gets one man per round, so one with 25 ends at 26 and is
        // left out of the next queue. The new shuffle keeps any club from always choosing first.
        if (queue.empty()) {
            std::ranges::copy_if(ListTeams, std::back_inserter(queue), [](auto& team) { return team->GetListAllPlayers().size() < FULL; });
            ListExtensions::Shuffle(queue);
        }
        queue.back()->AddNewPlayer(player, false);
        queue.pop_back();
    }
    for (auto& team : ListTeams) {
        team->FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames());
        team->OrganizePositions();
        // The squad is new, so its wages may exceed what the club had. Money is raised to the
        // payroll but never lowered, and the gaps must be filled first for the payroll to be
        // complete.
        team->SetTeamMoney(std::max(team->TeamMoney(), team->currentPayroll()));
    }
}

// One for each club, for as long as there are any.
void BaseballSeason::SpreadLegends() {
    constexpr int YEARS = 5;
    auto legends = Sport::Of(GameType::Baseball).GetLegends();
    ListExtensions::Shuffle(legends);
    // The shorter list sets the end: surplus legends stay out, and surplus clubs go without. The
    // shuffle decides who goes where.
    for (std::size_t i = 0; i < std::min(legends.size(), ListTeams.size()); ++i) {
        Sign(*ListTeams[i], legends[i], YEARS);
        ListTeams[i]->OrganizePositions();
    }
}

// The strongest universities begin at the top, the user's at the bottom.
void BaseballSeason::FoundDivisions(SportsTeam& playerTeam) {
    // A copy, so sorting it leaves the league's own order as it was.
    auto teams = GetListTeams();
    const auto strength = [&](auto& team) {
        int sum = 0;
        for (auto& player : team->GetListAllPlayers()) sum += player->GetPlayerRating();
        // Zero puts the user's club behind all others in the descending order, however strong it
        // is.
        return team->Id == playerTeam.Id ? 0 : sum;
    };
    std::ranges::stable_sort(teams, std::greater(), strength);
    // Integer division cuts the sorted list into equal blocks. With 30 clubs and 3 conferences,
    // places 0 to 9 give 0, 10 to 19 give 1, and 20 to 29 give 2. Multiplying first is essential,
    // as i / 30 would be 0 for all.
    for (std::size_t i = 0; i < teams.size(); ++i) teams[i]->Conference = int(i * Rules().Conferences / teams.size());
}

// In summer schools send as many as the universities have places, each for one of them.
void BaseballSeason::InviteFreshmen() {
    constexpr int LATE = 10;            // percent have seen something of the world first
    auto pool = GetFreeAgentsTeam()->GetListAllPlayers();
    for (auto& team : ListTeams)
        for (auto& place : team->ListOpenPlaces()) {
            // The comparison counts as 0 or 1, so a latecomer is one year older than the minimum
            // age.
            const auto freshman = BaseballTeam::MakeStudent(place, COLLEGE_MIN_AGE + (RandomExtension::RollD100() < LATE));
            freshman->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ROOKIE;
            freshman->Gender = GetPlayersGender();
            freshman->CurrentContract = nullptr;
            // He goes to the free agents and not to the club whose gap he was made for, so any
            // university may win him.
            pool.push_back(freshman);
        }
    // The dearest come first, and older free agents are sorted in with the freshmen. The pool is a
    // copy and has to be written back afterwards.
    std::ranges::stable_sort(pool, std::greater(), [](auto& player) { return player->GetPlayerPrice(); });
    GetFreeAgentsTeam()->SetListAllPlayers(pool);
}

// Whom nobody has offered anything comes all the same, and pays for himself.
void BaseballSeason::CompleteSquad(SportsTeam& sportsTeam, bool isManagedByComputer) {
    if (!IsCollegeMode()) return Season::CompleteSquad(sportsTeam, isManagedByComputer);
    for (auto& place : dynamic_cast<BaseballTeam&>(sportsTeam).ListOpenPlaces()) {
        // Read anew for each place, so a student signed for the last one is no longer among them.
        auto candidates = GetFreeAgentsTeam()->GetListAllPlayers();
        std::erase_if(candidates, [&](auto& player) { return !player->IsPlayingAtPosition(place); });
        std::shared_ptr<SportsPlayer> student = ListExtensions::Sample(candidates);
        // Without a candidate the sample is null, and a student is made for the place. One from
        // the pool must leave it before he signs, or he would be listed in two places.
        if (student) GetFreeAgentsTeam()->RemovePlayerById(student->Id);
        else student = BaseballTeam::MakeStudent(place, COLLEGE_MIN_AGE);
        // Offers of other clubs lapse, since he is signed here at once.
        student->ListOfferedContract.clear();
        Sign(sportsTeam, student, GetYearsForContract(*student));
    }
}

void BaseballSeason::SendOwnNews(SportsTeam& playerTeam, const LeagueServices& services) { BaseballNewsRoom::SendNewsMessages(*this, playerTeam, services); }

void BaseballSeason::OnContractDecided(const SportsPlayer& player, bool hasSigned) {
    if (SeasonConfig->IsMyFranchisePlayerMode) return;
    if (hasSigned) VoskEngine::GetInstance().OnContractSuccess(player);
    else VoskEngine::GetInstance().OnContractFailure(player);
}

void BaseballSeason::AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) {
    Season::AddTeamTitlesAtSeasonEnd(playerTeam, postmanEngine);
    VoskEngine::GetInstance().OnSeasonEnded(playerTeam, PlayoffsChampionTeamId == playerTeam.Id);
    // Both averages are taken once, before any value is saved, so that everybody is measured by
    // the same league. Batters are compared by runs per out, pitchers by runs per nine innings.
    const double runsPerOut = BaseballStatsEngine::GetAverageRunsPerOut(*this), runsPerNine = BaseballStatsEngine::GetAverageRuns9Average(*this);
    for (auto& team : ListTeams) {
        for (auto& batter : team->listBatters) batter->SaveSeasonWar(runsPerOut);
        for (auto& pitcher : team->listPitchers) pitcher->SaveSeasonWar(runsPerNine);
    }
}

// Only who has been an all-star, and then for a career: five times among the best, twice the very best, or still great at thirty.
bool BaseballSeason::IsPlayerWorthyOfTheHall(const SportsPlayer& player) const {
    constexpr int OLD = 30, GREAT = 92, GREAT_VORP = 500;
    const auto titles = [&](int title) { return std::ranges::count(player.ListTitles, title); };
    const int allStar = int(titles(BaseballPlayer::TITLE_ALL_STAR));
    // These conditions come before all others: a man with two MVP titles but no all-star title is
    // turned down here.
    if (IsCollegeMode() || player.PlayerLevel != SportsPlayer::PLAYER_LEVEL_ALL_STAR || allStar == 0) return false;
    // The limits are strict: five all-star titles are needed, and at thirty a rating of 93, not
    // 92.
    if (allStar > 4 || player.IsLegendary() || (player.Age >= OLD && player.GetPlayerRating() > GREAT)) return true;
    if (titles(BaseballPlayer::TITLE_MVP) > 1 || titles(BaseballPlayer::TITLE_POSITION_YEAR) > 4) return true;
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // Career value counts for starters only. For a batter or a reliever this is false.
    return pitcher && pitcher->IsStarter && pitcher->CareerVorp() > GREAT_VORP;
}

// He belongs to the club for which he played most of his last five years, wherever he has ended.
std::shared_ptr<SportsTeam> BaseballSeason::FindClubOfHero(const SportsPlayer& player, const std::shared_ptr<SportsTeam>& lastTeam) const {
    constexpr int YEARS = 5;
    auto& container = DataContainer::Instance();
    const int thisYear = container.GetPlayer()->SeasonsCount;
    OrderedMap<QString, int> seasons;
    // The current season is left out. In season 12 the years 11 down to 7 are looked at, and a
    // year without history or without him in it counts for no club.
    for (int year = thisYear - 1; year >= thisYear - YEARS; --year) {
        const auto history = container.GetSeasonStatsHistory(year);
        if (const auto* line = history ? history->Find(player.Id) : nullptr) ++seasons[line->TeamId];
    }
    const auto longest = std::ranges::max_element(seasons, {}, [](auto& entry) { return entry.second; });
    // One season is not enough to claim him. With three years at A and two at B he goes to A; with
    // five clubs in five years, or a club that is no longer found, he stays with the last one.
    const auto club = longest != seasons.end() && longest->second > 1 ? GetTeamById(longest->first) : nullptr;
    return club ? club : lastTeam;
}

// Three trainings go step by step, then comes the defence course. Whatever follows it is another position.
void BaseballSeason::TrainSkill(SportsPlayer& sportsPlayer, SportsTeam& team, int skill) {
    constexpr SportsPlayer::SportsTrainingType STEPS[] = {BaseballPlayer::MainTraining, BaseballPlayer::Power, BaseballPlayer::SpeedOrCommand};
    // The number selects the course: 0 to 2 are the steps above, 3 is defence, and from 4 on it is
    // a position, 4 being position 0 and 5 position 1. The order of STEPS is therefore part of
    // what callers rely on.
    if (skill < int(std::size(STEPS))) return TrainPlayer(GetListTeams(), sportsPlayer, team, STEPS[skill]);
    constexpr int DEFENSE = 3;
    if (skill > DEFENSE) {
        // Only a batter can change position: for a pitcher the reference cast throws.
        dynamic_cast<BaseballTeam&>(team).ChangeBatterPosition(dynamic_cast<BaseballBatter&>(sportsPlayer), BaseballTeam::PositionType(skill - DEFENSE - 1));
        return;
    }
    auto& player = dynamic_cast<BaseballPlayer&>(sportsPlayer);
    const int price = player.GetDefenseTrainingPrice();
    // The defence course can be taken once, and the club must be able to pay all of it. Nothing
    // has been changed yet when this gives up.
    if (player.HasTrainedDefense || team.TrainingPoints < price) return;
    team.AddTrainingPoints(-price);
    player.TrainDefense(false);
}

void BaseballSeason::RestartSeason() {
    Season::RestartSeason();
    // The awards belong to one season, so the new one starts with empty ids.
    MvpBatterId = MvpPitcherId = RookieYearId = QString();
    constexpr int GENERATION = 25;
    const auto player = DataContainer::Instance().GetPlayer();
    // The vote is held when the count of seasons is a multiple of 25, such as 25 or 50. Without a
    // user's profile there is none.
    if (player && player->SeasonsCount % GENERATION == 0) BaseballAwarder::VoteForBestPlayerOfAllTime(*this, LeagueServices::Current());
}

BaseballTeam::BatterList BaseballSeason::AllListBatters() const {
    BaseballTeam::BatterList batters;
    for (auto& team : ListTeams) batters.insert(batters.end(), team->listBatters.begin(), team->listBatters.end());
    return batters;
}

BaseballTeam::PitcherList BaseballSeason::AllListPitchers() const {
    BaseballTeam::PitcherList pitchers;
    for (auto& team : ListTeams) pitchers.insert(pitchers.end(), team->listPitchers.begin(), team->listPitchers.end());
    return pitchers;
}

void BaseballSeason::BalancePitching() {
    double sum = 0;
    for (auto& team : ListTeams) sum += BaseballStatsEngine::GetTeamCareerBattingAverageAverage(*team);
    // The mean of the clubs' averages, each club counting the same. The test avoids a division by
    // zero in a league without clubs.
    const double average = ListTeams.empty() ? 0 : sum / double(ListTeams.size());
    // A level and not a yes or no; GetGameConfig hands it to every match as BalanceLevel. The
    // outer limits must be tested before the inner ones: .262 gives 2, .240 gives -1, and anything
    // from .243 to .253 gives 0.
    ShouldBalancePitching = average > 0.268 ? 3 : average > 0.258 ? 2 : average > 0.253 ? 1 : average < 0.238 ? -2 : average < 0.243 ? -1 : 0;
}
