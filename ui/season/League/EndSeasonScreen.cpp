/*
 * Shows how the coach's club finished the season and leads on to the next one. UpdateUi works out
 * the texts, stars and flags from season and coachTeam; the order of its steps matters, as the
 * scenario and tier steps may overwrite what earlier ones have set. PickReward and StartNextSeason
 * are coroutines that wait for the user's answers, and a negative index means that nothing was
 * picked. StartNextSeason settles the club first, then moves the season on through VoEngine or
 * MyPlayerEngine and leaves for NextGame.
 */
#include "EndSeasonScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "EpicEngine.h"
#include "EpicGoalRow.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "PlayerUiHelper.h"
#include "PlayfabService.h"
#include "Scenario.h"
#include "ScreenManager.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "SportTables.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

void EndSeasonScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    UpdateUi();
    // Coming back from another screen must neither post the score again nor send the user to the
    // career's end once more, so both happen on a fresh entry.
    if (!fromBack) PostSeasonScoreOnLeaderboards();
    if (!fromBack && IsCareerOver()) NavigateToScreen("MyPlayer/MyPlayerEnd");
}

bool EndSeasonScreen::IsCareerOver() const { return IsInMyPlayerMode() && MyPlayerEngine::GetInstance().IsCareerFinished(*season); }

void EndSeasonScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    ground = TeamUiUtils::GetStadium(1, coachTeam->Color);
    int rank = season->GetPlaceInTable(*coachTeam);
    const int rankFromPlayoffs = season->GetTeamPlayoffsRanking(coachTeam->Id);
    // A rank from the playoffs replaces the place in the table: fifth in the table but second in
    // the playoffs counts as 2. Below 1 there is no such rank, and the title describes the table
    // instead.
    if (rankFromPlayoffs >= 1) rank = rankFromPlayoffs;
    wasInFinal = rankFromPlayoffs >= 1;
    rankingTitle = wasInFinal ? Strings::getOrdinalFor(rank) : DescribePlaceInTable();
    rankingText = GetVerdict(rankFromPlayoffs);
    // Lower numbers are higher divisions: going from 3 to 2 makes climbed 1 and the text says up,
    // from 2 to 3 makes it -1 and says down. At 0 nothing is added.
    if (season->IsCollegeMode())
        if (const int climbed = coachTeam->Conference - season->GetDivisionNextYear(*coachTeam)) rankingText += " " + GetString(climbed > 0 ? "end_season_up" : "end_season_down");
    seasonScore = GetString("end_season_season_score", season->GetSeasonScore(coachTeam->Id));
    scoreText = DescribeScore();
    cupText = DescribeCup();
    // Rank 1 gives 3 stars, 2 gives 2 and 3 gives 1; from 4 on max holds it at 0.
    stars = std::max(0, 4 - rank);

    // Exactly 0.5 is still enough to stay. This sets canStartSeason afresh on each update, so it
    // has to come before UpdateUiFromScenario, which can only turn it off.
    const bool isFired = season->IsChallengeMode() && season->GetTeamStatsById(coachTeam->Id)->Percentage() < 0.5;
    if (isFired) rankingText = GetString("end_season_fired");
    canStartSeason = !isFired;
    scenario.SetRunning(*season);
    UpdateUiFromScenario();
    // Set before UpdateUiFromTiers, which puts the reward's label in its place while there is one
    // to pick.
    nextLabel = GetString(IsCareerOver() ? "my_player_season_end" : "end_season_next");

    if (rankFromPlayoffs == 1) UnlockAchievement(Achievement::CUP, true);
    if (rankFromPlayoffs == 1 && coachTeam->GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) > 48) UnlockAchievement(Achievement::FIFTY_CUPS, true);
    if (DataContainer::Instance().GetPlayer()->SeasonsCount == 99) UnlockAchievement(Achievement::HUNDRED_SEASONS, true);
    UpdateUiFromCareerMode();
    if (season->IsEpicMode()) UpdateUiFromTiers();
    emit Changed();
}

// For the ranking among all coaches of this difficulty, when he takes part in them.
void EndSeasonScreen::PostSeasonScoreOnLeaderboards() const {
    const auto& config = *season->SeasonConfig;
    if (!GetGameSettings().HasEnabledLeaderboards || config.IsDynamicDifficultyOn || IsInMyPlayerMode() || !config.ScenarioId.isEmpty()) return;
    // Extreme is tested first, so a season with both flags set is posted as "_extreme".
    const char* difficulty = config.IsExtremeMode ? "_extreme" : config.IsHardMode ? "_hard" : "";
    PlayfabService::Instance().PostSeasonScoreOnLeaderboard(season->GetSeasonScore(coachTeam->Id), difficulty);
}

// Texts without money are tried first, then the cup, then the playoffs, then a season without
// them. With playoff rank 2 and a bonus of 5 million the result is end_season_label_playoffs with
// points and money; with a bonus of 0 it is my_player_season_playoffs with points alone.
QString EndSeasonScreen::GetVerdict(int rankFromPlayoffs) const {
    const int points = season->GetTeamStatsById(coachTeam->Id)->GetSeasonPoints();
    const QString dynamic = season->SeasonConfig->IsDynamicDifficultyOn && !season->IsEpicMode() ? "_dynamic" : "";
    const bool isSacked = season->SeasonConfig->IsCoachCareerMode && !season->CanKeepTeamInCareerMode(*DataContainer::Instance().GetPlayer());
    // A sacked coach gets 0, which makes areWagesFixed true and keeps the payroll of a club he is
    // leaving out of his text.
    const double bonus = isSacked ? 0 : season->GetPayrollBonus(*coachTeam);
    const bool wasInPlayoffs = rankFromPlayoffs > 1 || std::ranges::count(season->ListPlayoffsTeamIds, coachTeam->Id);
    const bool areWagesFixed = IsInMyPlayerMode() || season->IsEpicMode() || bonus == 0;
    if (areWagesFixed && wasInPlayoffs) return GetString(rankFromPlayoffs == 1 ? "my_player_season_cup" : "my_player_season_playoffs", points);
    if (rankFromPlayoffs == 1) return GetString("end_season_label_cup" + dynamic, points, NumberExtensions::ToMoney(bonus));
    return wasInPlayoffs ? GetString("end_season_label_playoffs" + dynamic, points, NumberExtensions::ToMoney(bonus)) : GetString("end_season_label_no_playoffs", points);
}

// The last season of a game that has one: it can be looked at, but not gone on with.
void EndSeasonScreen::UpdateUiFromScenario() {
    const ::SeasonConfig& config = *season->SeasonConfig;
    // With MaxSeasons at 5, a SeasonsCount of 4 leaves the texts as they are, while 5 goes on and
    // closes the game.
    if (!config.IsTimeLimited || DataContainer::Instance().GetPlayer()->SeasonsCount < config.MaxSeasons) return;
    const Scenario* played = DataContainer::Instance().ScenarioMetadatas->GetScenarioById(config.ScenarioId);
    // A scenario that is not found, or that sets no conditions, ends with neither a win nor a
    // loss.
    if (!played || !played->HasVictoryConditions) rankingText = GetString("scenarios_end");
    else rankingText = GetString(played->IsWon(*season, coachTeam->Id) ? "scenarios_end_win" : "scenarios_end_loss", played->Name);
    canStartSeason = false;
}

// Where the user's club went out, and who has won.
QString EndSeasonScreen::DescribeCup() const {
    const auto champion = season->GetTeamById(season->PlayoffsChampionTeamId);
    // Nothing to tell without a champion, or when it is the user's own club. Pointers are compared
    // here, so GetTeamById has to give the same object that coachTeam holds.
    if (!champion || champion == coachTeam) return {};
    const QString winner = GetString("end_season_champion", champion->getTeamCompleteName(true));
    const auto rounds = season->GetPlayoffsRounds();
    // Searched from the end, so the first hit is the round the club went out in. With 4 rounds and
    // the club in rounds 1 and 2, counted from 0, last goes from 3 to 2 and stops. A club found in
    // none ends at -1, and only the winner is named.
    int last = int(rounds.size()) - 1;                  // not everybody begins with the first
    while (last >= 0 && std::ranges::count(*rounds[last], coachTeam->Id) == 0) --last;
    return last < 0 ? winner : GetStringOfRound(*season, "cup_lost", last) + ". " + winner;
}

QString EndSeasonScreen::DescribeScore() const {
    const auto& stats = *season->GetTeamStatsById(coachTeam->Id);
    // The points are there for everybody; each stage reached adds its own part after them.
    QStringList parts{GetString("end_season_score_points", stats.GetSeasonPoints(), stats.Wins)};
    if (std::ranges::count(season->ListPlayoffsTeamIds, coachTeam->Id)) parts << GetString("end_season_score_cup");
    if (std::ranges::count(season->ListPlayoffsFinaleTeamIds, coachTeam->Id)) parts << GetString("end_season_score_final");
    if (season->PlayoffsChampionTeamId == coachTeam->Id) parts << GetString("end_season_score_title");
    return parts.join(", ");
}

void EndSeasonScreen::UpdateUiFromCareerMode() {
    if (!season->SeasonConfig->IsCoachCareerMode) return;
    // A coach who cannot keep his club gets no choice between staying and leaving: StartNextSeason
    // makes him pick a new one in any case.
    canChangeTeam = season->CanKeepTeamInCareerMode(*DataContainer::Instance().GetPlayer());
    careerText = GetString(canChangeTeam ? "career_mode_keep_team" : "career_mode_fired");
}

// The cup has moved the level already. What the goals are worth is paid when the next season begins.
void EndSeasonScreen::UpdateUiFromTiers() {
    const auto& engine = EpicEngine::GetInstance();
    const auto& metadata = engine.EpicTiersMetadata;
    const int level = season->DdaLevel;
    tier = GetString("epic_tier", level, metadata.MaxLevel);
    const bool isChampion = season->PlayoffsChampionTeamId == coachTeam->Id;
    // Without the cup, level 0 reads as the bottom and any other as a step down; with it, MaxLevel
    // reads as the top and any other as a step up. If MaxLevel is 10, level 7 gives epic_tier_up
    // to a champion and epic_tier_down to the rest.
    const QString way = GetString(!isChampion ? level == 0 ? "epic_tier_bottom" : "epic_tier_down" : level == metadata.MaxLevel ? "epic_tier_top" : "epic_tier_up");
    tierText = GetString("epic_season_points", way, NumberExtensions::ToGrouped(engine.GetSeasonPoints(level)));
    tierColor = metadata.GetColorForLevel(level);
    goals = EpicGoalRow::Of(*season, *coachTeam);
    if (CanReceiveReward()) nextLabel = GetString("epic_reward_pick");
}

bool EndSeasonScreen::CanReceiveReward() const {
    return season->IsEpicMode() && EpicEngine::GetInstance().CanReceiveReward(season->PlayoffsChampionTeamId == coachTeam->Id, season->DdaLevel);
}

void EndSeasonScreen::PickReward() {
    const auto& engine = EpicEngine::GetInstance();
    const auto& metadata = engine.EpicTiersMetadata;
    // The engine gets just the index of the answer, so the order here has to match what
    // ApplyEpicReward expects: star, payroll, training, skills.
    const QStringList rewards{GetString("epic_reward_star"), GetString("epic_reward_payroll", NumberExtensions::ToMoney(metadata.RewardPayrollBonus)),
                              GetString("epic_reward_training", NumberExtensions::ToGrouped(metadata.RewardTrainingPoints)),
                              GetString("epic_reward_skills", NumberExtensions::ToGrouped(metadata.RewardSkillPoints))};
    const int choice = co_await teamPicker.Show(GetString("epic_reward_pick"), rewards, -1, GetStringArray("epic_reward_hints"));
    // Asked again after the wait, as the reward may have been taken while the question was open.
    if (choice < 0 || !CanReceiveReward()) co_return;
    // A copy of the squad before the reward. Whoever is in the squad afterwards but not in here is
    // the new star; if nobody is, the toast names the reward instead.
    const auto before = coachTeam->GetListAllPlayers();
    {
        // The braces end its life before the sound and the toast, so it spans just the reward and
        // the saving of it.
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        engine.ApplyEpicReward(*season, *coachTeam, choice);
        SaveSeason(false);
    }
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    const auto squad = coachTeam->GetListAllPlayers();
    const auto star = std::ranges::find_if(squad, [&](auto& player) { return std::ranges::count(before, player) == 0; });
    Toast(star == squad.end() ? GetString("epic_reward_given", rewards[choice])
                              : GetString("epic_reward_star_given", (*star)->Name, PlayerUiHelper::GetLevelAndPositionLabel(**star)));
    UpdateUi();
}

// The three lists are filled in one loop, so entry i of each belongs to teams[i]. The caller has
// to keep teams until the answer comes, because that is an index into it.
Question<int>::Awaiter EndSeasonScreen::AskForClub(const char* question, const std::vector<std::shared_ptr<SportsTeam>>& teams) {
    QStringList names, records, crests;
    for (auto& team : teams) {
        names << team->ToString(), crests << TeamUiUtils::GetTeamLogo(*team);
        records << GetString("career_mode_team_hint", Sport::Current().Tables().Record(*season->GetTeamStatsById(team->Id)));
    }
    return teamPicker.Show(GetString(question), names, -1, records, crests);
}

QCoro::Task<std::shared_ptr<SportsTeam>> EndSeasonScreen::PickNewTeam() {
    const auto player = DataContainer::Instance().GetPlayer();
    const auto teams = season->GetListAvailableTeamsForCoachCareer(*player);
    const int index = co_await AskForClub("career_mode_pick_new_team", teams);
    // The empty pointer tells StartNextSeason that nothing was chosen and it has to stop.
    co_return index < 0 ? std::shared_ptr<SportsTeam>() : season->GetTeamById(teams[index]->Id);
}

// He stays, goes, or from a certain age stops.
QCoro::Task<std::shared_ptr<SportsTeam>> EndSeasonScreen::PickClubForPlayer() {
    // The values are positions in choices. Retire comes last because it is not offered to
    // everybody, and leaving it out must not shift the others. A dismissed question matches none
    // of them and ends at nowhere, as does a move without a club picked.
    enum Choice { Stay, Move, Retire };
    auto& engine = MyPlayerEngine::GetInstance();
    const auto player = engine.GetPlayerFromTeam(*coachTeam);
    const std::shared_ptr<SportsTeam> nowhere;
    if (IsCareerOver()) {
        NavigateToScreen("MyPlayer/MyPlayerEnd");
        co_return nowhere;
    }
    QStringList choices{GetString("my_player_next_season_stay", coachTeam->getTeamCompleteName(true)), GetString("my_player_next_season_move")};
    // Retirement is offered only when player is not null, so the question below can read his age.
    if (player && engine.CanForceRetirement(*player)) choices << GetString("my_player_next_season_retire");
    const int choice = co_await teamPicker.Show(GetString("my_player_next_season"), choices, -1);
    if (choice == Stay) co_return std::as_const(coachTeam);         // or the result would take it away from here
    if (choice == Move) {
        const auto teams = season->GetListAvailableTeamsForFranchisePlayer(*DataContainer::Instance().GetPlayer(), *engine.GetPlayer());
        const int index = co_await AskForClub("my_player_next_season_new_team", teams);
        if (index >= 0) co_return season->GetTeamById(teams[index]->Id);
    }
    if (choice == Retire) {
        const bool isSure = co_await confirm.Show(GetString("my_player_retire_question", player->Age), GetString("my_player_retire_verb"), GetString("my_player_retire_hint"));
        if (isSure) {
            engine.ForceRetirement();
            UpdateUi();
            NavigateToScreen("MyPlayer/MyPlayerEnd");
        }
    }
    // Also reached after retiring: the career is over, and the caller must not start another
    // season.
    co_return nowhere;
}

// A second tap is refused until the first has led somewhere.
void EndSeasonScreen::StartNextSeason(bool wantsToChangeTeam) {
    if (isStartingSeason) co_return;
    const auto player = DataContainer::Instance().GetPlayer();
    std::shared_ptr<SportsTeam> newTeam;                // whom he coaches next
    // newTeam stays empty for a coach who keeps his club, and VoEngine then gets a null pointer.
    if (season->SeasonConfig->IsCoachCareerMode && (wantsToChangeTeam || !season->CanKeepTeamInCareerMode(*player))) {
        newTeam = co_await PickNewTeam();
        if (!newTeam) co_return;
    }
    auto& engine = MyPlayerEngine::GetInstance();
    std::shared_ptr<SportsTeam> club;                   // where he plays on, who only plays
    if (IsInMyPlayerMode()) {
        club = co_await PickClubForPlayer();
        if (!club) co_return;
    }
    // Raised only after the questions, so that dismissing one leaves the way open for another try.
    isStartingSeason = true;
    emit Changed();
    // The work below is not awaited and holds up this thread; 32 ms is about two frames at 60 a
    // second.
    co_await Delay(32);                                 // the veil is drawn first
    try {
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        // An empty club means that this is not player mode. Otherwise the same object as coachTeam
        // means he stays, and another one that he moves.
        if (!club) VoEngine::StartNextSeason(*season, *coachTeam, newTeam.get());
        else if (club == coachTeam) engine.StayForNextSeason(*season, *coachTeam);
        else engine.MoveForNextSeason(*season, *coachTeam, *club);
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("end_season_failed");
        // Lowered so that the user can try again; together is already gone by the time the handler
        // runs. After a success the flag stays up, since the screen is left.
        isStartingSeason = false;
        emit Changed();
        co_return;
    }
    SendEvent("EVENT_END_SEASON_KEEP");
    PlayfabService::Instance().OnSeasonEnded();
    // The price is read after the engine has moved the season on.
    if (club) Toast(GetString("my_player_next_season_contract", NumberExtensions::ToGrouped(engine.GetPlayer()->LastNegotiatedContractPrice)));
    auto& challenges = ChallengesEngine::GetInstance();
    constexpr std::pair<int, ChallengesEngine::StarterChallenge> AWARDS[] = {{SportsTeam::AWARD_BASEBALL_CUP_CHAMPION, ChallengesEngine::WIN_CUP},
                                                                             {SportsTeam::AWARD_HALVARD_AWARD, ChallengesEngine::WIN_HALVARD},
                                                                             {SportsTeam::AWARD_CORWIN_AWARD, ChallengesEngine::WIN_CORWIN}};
    challenges.AccomplishStarterChallenge(ChallengesEngine::START_NEXT_SEASON);
    // coachTeam is not replaced by newTeam or club in this method, so the awards are looked up at
    // the club of the season just played.
    for (auto [award, challenge] : AWARDS)
        if (coachTeam->hasAward(award)) challenges.AccomplishStarterChallenge(challenge);
    ScreenManager->GoBack(false, {});
    ScreenManager->LoadScreen("NextGame", {}, true);
}
