#include "EndSeasonScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "FxManager.h"
#include "Logger.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "PlayfabService.h"
#include "ScreenManager.h"
#include "SoccerSeason.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

namespace {

constexpr int CUP_ACHIEVEMENT = 14, FORTY_NINE_CUPS_ACHIEVEMENT = 49, HUNDRED_SEASONS_ACHIEVEMENT = 47;

}

void EndSeasonScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    UpdateUi();
    if (!fromBack) PostSeasonScoreOnLeaderboards();
    FxManager::Instance().PlayMusic(FxManager::END_SEASON);
}

void EndSeasonScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    ground = TeamUiUtils::GetStadium(1, coachTeam->Color);
    int rank = GetPlaceInTable(*coachTeam);
    const int rankFromPlayoffs = season->GetTeamPlayoffsRanking(coachTeam->Id);
    if (rankFromPlayoffs >= 1) rank = rankFromPlayoffs;
    rankingTitle = Strings::getOrdinalFor(rank);
    rankingText = GetVerdict(rankFromPlayoffs);
    seasonScore = GetString("end_season_season_score", season->GetSeasonScore(coachTeam->Id));
    scoreText = DescribeScore();
    cupText = DescribeCup();
    stars = std::max(0, 4 - rank);

    const bool isFired = season->IsChallengeMode() && season->getTeamStatsById(coachTeam->Id)->Percentage() < 0.5;
    if (isFired) rankingText = GetString("end_season_fired");
    canStartSeason = !isFired;
    UpdateUiFromScenario();

    if (rankFromPlayoffs == 1) UnlockAchievement(CUP_ACHIEVEMENT, true);
    if (rankFromPlayoffs == 1 && coachTeam->GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) > 48) UnlockAchievement(FORTY_NINE_CUPS_ACHIEVEMENT, true);
    if (DataContainer::Instance().GetPlayer()->SeasonsCount == 99) UnlockAchievement(HUNDRED_SEASONS_ACHIEVEMENT, true);
    UpdateUiFromCareerMode();
    emit Changed();
}

// For the ranking among all coaches of this difficulty, when he takes part in them.
void EndSeasonScreen::PostSeasonScoreOnLeaderboards() const {
    const auto& config = *season->SeasonConfig;
    if (!GetGameSettings().HasEnabledLeaderboards || config.IsDynamicDifficultyOn || IsInMyPlayerMode() || !config.ScenarioId.isEmpty()) return;
    const char* difficulty = config.IsExtremeMode ? "_extreme" : config.IsHardMode ? "_hard" : "";
    PlayfabService::Instance().PostSeasonScoreOnLeaderboard(season->GetSeasonScore(coachTeam->Id), difficulty);
}

QString EndSeasonScreen::GetVerdict(int rankFromPlayoffs) const {
    const int points = season->getTeamStatsById(coachTeam->Id)->GetSeasonPoints();
    const QString dynamic = season->SeasonConfig->IsDynamicDifficultyOn ? "_dynamic" : "";
    const bool isSacked = season->SeasonConfig->IsCoachCareerMode && !season->CanKeepTeamInCareerMode(*DataContainer::Instance().GetPlayer());
    const QString bonus = NumberExtensions::ToMoney(isSacked ? 0 : season->GetPayrollBonus(*coachTeam));
    if (rankFromPlayoffs == 1) return GetString("end_season_label_cup" + dynamic, points, bonus);
    const bool wasInPlayoffs = rankFromPlayoffs > 1 || std::ranges::count(season->ListPlayoffsTeamIds, coachTeam->Id);
    return wasInPlayoffs ? GetString("end_season_label_playoffs" + dynamic, points, bonus) : GetString("end_season_label_no_playoffs", points);
}

// The last season of a game that has one: it can be looked at, but not gone on with.
void EndSeasonScreen::UpdateUiFromScenario() {
    const ::SeasonConfig& config = *season->SeasonConfig;
    if (!config.IsTimeLimited || DataContainer::Instance().GetPlayer()->SeasonsCount < config.MaxSeasons) return;
    const Scenario* scenario = DataContainer::Instance().ScenarioMetadatas.GetScenarioById(config.ScenarioId);
    if (!scenario || !scenario->HasVictoryConditions) rankingText = GetString("scenarios_end");
    else rankingText = GetString(scenario->IsWon(*season, coachTeam->Id) ? "scenarios_end_win" : "scenarios_end_loss", scenario->Name);
    canStartSeason = false;
}

// Where the user's club went out, and who has won.
QString EndSeasonScreen::DescribeCup() const {
    const auto champion = season->getTeamById(season->PlayoffsChampionTeamId);
    if (!champion || champion == coachTeam) return {};
    const QString winner = GetString("end_season_champion", champion->ToString());
    int rounds = 0;
    for (auto* teams : {&season->ListPlayoffsWildcardTeamIds, &season->ListPlayoffsFirstRoundTeamIds, &season->ListPlayoffsSecondRoundTeamIds,
                        &season->ListPlayoffsFinaleTeamIds})
        rounds += std::ranges::count(*teams, coachTeam->Id) > 0;
    return rounds == 0 ? winner : GetStringArray("cup_lost")[rounds - 1] + ". " + winner;
}

QString EndSeasonScreen::DescribeScore() const {
    QStringList parts{GetString("end_season_score_points", season->getTeamStatsById(coachTeam->Id)->GetSeasonPoints())};
    if (std::ranges::count(season->ListPlayoffsTeamIds, coachTeam->Id)) parts << GetString("end_season_score_cup");
    if (std::ranges::count(season->ListPlayoffsFinaleTeamIds, coachTeam->Id)) parts << GetString("end_season_score_final");
    if (season->PlayoffsChampionTeamId == coachTeam->Id) parts << GetString("end_season_score_title");
    return parts.join(", ");
}

void EndSeasonScreen::UpdateUiFromCareerMode() {
    if (!season->SeasonConfig->IsCoachCareerMode) return;
    canChangeTeam = season->CanKeepTeamInCareerMode(*DataContainer::Instance().GetPlayer());
    careerText = GetString(canChangeTeam ? "career_mode_keep_team" : "career_mode_fired");
}

QCoro::Task<bool> EndSeasonScreen::PickNewTeam() {
    const auto player = DataContainer::Instance().GetPlayer();
    const auto teams = season->GetListAvailableTeamsForCoachCareer(*player);
    QStringList labels;
    for (auto& team : teams)
        labels << GetString("career_mode_team", team->ToString(), NumberExtensions::ToIntPercentageString(100 * season->getTeamStatsById(team->Id)->Percentage()));
    const int index = co_await teamPicker.Show(GetString("career_mode_pick_new_team"), labels, -1);
    if (index < 0) co_return false;
    VoEngine::ChangeTeamInCareerMode(*season, *coachTeam, *teams[index]);
    coachTeam = teams[index];
    co_return true;
}

// A second tap is refused until the first has led somewhere.
void EndSeasonScreen::StartNextSeason(bool wantsToChangeTeam) {
    if (isStartingSeason) co_return;
    const auto player = DataContainer::Instance().GetPlayer();
    if (season->SeasonConfig->IsCoachCareerMode && (wantsToChangeTeam || !season->CanKeepTeamInCareerMode(*player))) {
        const bool isPicked = co_await PickNewTeam();
        if (!isPicked) co_return;
    }
    isStartingSeason = true;
    emit Changed();
    co_await Delay(32);                                 // the veil is drawn first
    try {
        VoEngine::StartNextSeason(*season, *coachTeam);
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("end_season_failed");
        isStartingSeason = false;
        emit Changed();
        co_return;
    }
    SendEvent("EVENT_END_SEASON_KEEP");
    PlayfabService::Instance().OnSeasonEnded();
    auto& challenges = ChallengesEngine::GetInstance();
    const std::pair<int, int> awards[] = {{SportsTeam::AWARD_BASEBALL_CUP_CHAMPION, 12}, {SportsTeam::AWARD_HALVARD_AWARD, 13}, {SportsTeam::AWARD_CORWIN_AWARD, 14}};
    challenges.AccomplishStarterChallenge(11);
    for (auto [award, challenge] : awards)
        if (coachTeam->hasAward(award)) challenges.AccomplishStarterChallenge(challenge);
    ScreenManager->GoBack(false, {});
    ScreenManager->LoadScreen("NextGame", {}, true);
}
