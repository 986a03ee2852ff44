/*
 * Drives the hub between matches. Opening it first settles whatever is pending, an unfinished day
 * or an offseason, and then UpdateUi picks one state: offseason, arcade match, next match or a day
 * without one. A day without a match is finished at once and UpdateUi runs again, so the days go
 * by until there is something to show. UpdateHeaderUi fills the parts that don't depend on that
 * state and emits Changed, which also publishes what was set before it. Slow steps are coroutines,
 * so the season may change while they wait.
 */
#include "NextGameScreen.h"
#include "ArcadeEngine.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "Delay.h"
#include "EpicEngine.h"
#include "GlobalPlayerProfile.h"
#include "GroundNews.h"
#include "IAnalyticsSender.h"
#include "INeverendingEngine.h"
#include "IPostmanEngine.h"
#include "LeagueRules.h"
#include "Logger.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "RandomEvents.h"
#include "ScoutingEngine.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SeasonUiHelper.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "SportTables.h"
#include "VoEngine.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"
#include "StadiumEngine.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

namespace {

// The start is part of the whole: 300 ms pass before the work and the remaining 700 ms after it,
// so the loading sign is up for at least a second.
constexpr int LOADING_DURATION = 1000, LOADING_START = 300;

}

// What is decided there changes the points and letters shown here.
NextGameScreen::NextGameScreen() { connect(&randomEvent, &RandomEventView::Changed, this, &NextGameScreen::UpdateHeaderUi); }

void NextGameScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    tutorial.CanAutoInit = false;
    // In this mode the player's club may be another one by now, so the base class is told that the
    // screen opens afresh. The welcome below still goes by the real fromBack.
    const bool mayHaveMoved = fromBack && IsInMyPlayerMode();
    AbstractPlayerScreen::OnNavigateTo(args, fromBack && !mayHaveMoved);
    bottomView.InitScreenManager(*this);
    if (!fromBack) WelcomeNewPlayer();
    ChallengesEngine::GetInstance().UpdateChallenges(false);
    Logger::Log("Welcome home " + coachTeam->ToString());
    // The header is filled before anything is waited for, so it is right while a day is being
    // finished. It also sets myPlayer, which is read further down.
    UpdateHeaderUi();
    const bool hasNobody = IsInMyPlayerMode() && !MyPlayerEngine::GetInstance().GetPlayer();
    // An unfinished day comes before everything else. Each of the three ways ends in UpdateUi,
    // except when the day fails.
    if (season->HasToFinishDay) co_await FinishCurrentGameDay();
    else if (IsInMyPlayerMode() && season->IsOffseason) co_await EndOffseason(); // a coach's time of the year
    else co_await UpdateUi();
    const bool isStudent = !myPlayer.isEmpty() && MyPlayerEngine::GetInstance().HasCollegeCupToPlay();
    // Both cases lead away from the hub, so neither the daily bonus nor the tutorial is started
    // behind the new screen.
    if (hasNobody || isStudent) {
        NavigateToScreen(hasNobody ? "MyPlayer/MyFranchisePlayerCreate" : "MyPlayer/MyPlayerCollegeCup");
        co_return;
    }
    ShowDailyBonus();
    if (!IsInMyPlayerMode() && !IsInArcadeMode()) tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
}

void NextGameScreen::WelcomeNewPlayer() {
    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    // Asked only in the very first season of an ordinary career, and until it has been answered
    // once.
    if (!container.IsPlayerPlayingFirstSeasonEver() || player->HasPassedWelcomeMessage || IsInMyPlayerMode() || IsInArcadeMode() || season->IsCollegeMode()) return;
    newPlayerPopup.Show();
}

// Whoever has only pressed beside the question is asked again another day.
void NextGameScreen::OnNewPlayerPopupAnswered() {
    DataContainer::Instance().GetPlayer()->HasPassedWelcomeMessage = true;
    DataContainer::Instance().SavePlayer();
}

void NextGameScreen::OnNewPlayerPopupValidateClick() {
    auto& container = DataContainer::Instance();
    // The answer is saved first, so the question doesn't return even if the tutorial is broken
    // off.
    OnNewPlayerPopupAnswered();
    SendEvent("EVENT_TUTORIAL_START");
    container.GetGlobalPlayerProfile().StartTutorial();
    container.SaveGlobalPlayerProfile();
    newPlayerPopup.Hide();
    bottomView.InitScreenManager(*this);
    // The tutorial waits until the reduced hub has been built, and the bonus is worked out last
    // because it depends on the tutorial being on.
    co_await UpdateUi();                                // less is shown while somebody is shown around
    tutorial.InitIfNeeded(*coachTeam, metaObject()->className());
    ShowDailyBonus();
}

void NextGameScreen::OnBeginnerGuideClick() { NavigateToScreen("More/Help", HelpArgs{.IsBeginnerGuide = true}); }

void NextGameScreen::UpdateHeaderUi() {
    auto& postman = DataContainer::Instance().GetPostmanEngine();
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    trainingPoints = NumberExtensions::ToGrouped(coachTeam->TrainingPoints);
    const bool isFirstSeason = DataContainer::Instance().IsPlayerPlayingFirstSeasonEver();
    // Hidden on day 0 of the first season, outside the arcade; from day 1, or in a later season,
    // it is there.
    hasTrainingButton = !IsInMyPlayerMode() && (season->CurrentDay > 0 || IsInArcadeMode() || !isFirstSeason);
    skillPoints = NumberExtensions::ToGrouped(coachTeam->SkillPoints);
    skillsHint = DescribeSkills();
    auto& university = UniversityEngine::GetInstance();
    hasOpenBudget = !IsInMyPlayerMode() && !IsInArcadeMode() && university.IsManagingUniversity() && !university.GetMyUniversityData()->HasDecidedTheBudget;
    const bool isBeginner = isFirstSeason || (season->IsCollegeMode() && DataContainer::Instance().GetPlayer()->SeasonsCount == 1);     // it has a guide of its own
    hasBeginnerGuide = isBeginner && !IsInArcadeMode() && !IsInMyPlayerMode() && !IsTutorialInProgress();
    hasLeaderboards = BottomView::HasMultiplayer() && !IsInArcadeMode() && !IsInMyPlayerMode() && !IsTutorialInProgress() && season->SeasonConfig->ScenarioId.isEmpty();
    UpdateMyFranchisePlayerUi();
    // While the tutorial runs both counts are 0, whatever lies in the inbox.
    const auto countUnread = [&](bool isNews) {
        const auto& all = postman.GetListAllMessages();
        return IsTutorialInProgress() ? 0 : int(std::ranges::count_if(all, [&](auto& message) { return message.IsNews == isNews && !message.IsRead; }));
    };
    unreadMessages = countUnread(false);
    unreadNews = countUnread(true);
    hasWaitingScout = season->Rules().HasScoutsAbroad() && (season->IsInternationalScoutingOpen() || season->IsOffseason) &&
                      ScoutingEngine::GetInstance().IsAnyScoutWaiting();
    worldCup = GetWorldCupHint();
    // It relies on the hint set just above: an empty one means there is no cup to ask about, and
    // the name falls back to the world cup.
    worldCupName = GetString(worldCup.isEmpty() || WorldCupEngine::GetInstance().IsForNations(*season) ? "world_cup" : "alumni_cup");
    hasChallenges = !IsInArcadeMode() && !IsInMyPlayerMode() && !IsTutorialInProgress();
    waitingRewards = ChallengesEngine::GetInstance().GetWaitingChallenges(season->IsCollegeMode());
    emit Changed();
}

// In the tiers with the step he stands on. Nothing where players are taught no special skills.
QString NextGameScreen::DescribeSkills() const {
    if (!season->AreSkillsEnabled() || IsInMyPlayerMode() || IsTutorialInProgress()) return {};
    return season->IsEpicMode() ? GetString("skills_hub_tier", season->DdaLevel, EpicEngine::GetInstance().EpicTiersMetadata.MaxLevel) : GetString("skills_hub_hint");
}

// None while there is no cup.
QString NextGameScreen::GetWorldCupHint() const {
    auto& engine = WorldCupEngine::GetInstance();
    if (IsInMyPlayerMode() || IsInArcadeMode() || !engine.IsOpen(*season)) return {};
    const auto running = engine.GetCurrentWorldCup();
    // A cup that has been started is described by its step; the last line is for one that is open
    // but not yet begun.
    if (running) return GetString(running->CurrentStep == WorldCup::FINISHED ? "world_cup_over_hint" : "world_cup_running_hint");
    return GetString(engine.IsForNations(*season) ? "world_cup_hub_hint" : "alumni_cup_hub_hint");
}

void NextGameScreen::UpdateMyFranchisePlayerUi() {
    auto& engine = MyPlayerEngine::GetInstance();
    const auto player = IsInMyPlayerMode() ? engine.GetPlayerFromTeam(*coachTeam) : nullptr;
    // An empty name stands for having no such player. The rating and the hint are then left as
    // they were, so the name has to be looked at first.
    myPlayer = player ? player->Name : QString();
    if (!player) return;
    // The ratings are given before GetPlayerRating is read below; the other way round the old
    // figure would be shown.
    engine.GiveRatings(*season);
    DataContainer::Instance().GetPostmanEngine().CleanInboxForMyPlayerMode(engine.GetPlayer()->DoesNotWantToManageStadium);
    myPlayerRating = player->GetPlayerRating();
    // One hint at a time: an injury goes before news, and news before the points.
    myPlayerHint = player->IsInjured()                  ? GetString("my_player_dashboard_injured", player->InjuryDays)
                   : engine.GetPlayer()->HasNewMessages ? GetString("my_player_dashboard_news")
                                                        : GetString("my_player_dashboard_hint", NumberExtensions::ToGrouped(engine.GetPlayer()->FranchisePoints));
}

// Who leaves the hub meanwhile and comes back finishes the same day, not the next one.
// A day that can't be finished ends the way, with everything kept: otherwise it would be tried for ever.
QCoro::Task<> NextGameScreen::FinishCurrentGameDay() {
    const int day = season->CurrentDay;
    const bool wasPreseason = season->IsPreseason;
    // The day counts as finished if either its number or the preseason flag has changed, so the
    // step from preseason to season is noticed too.
    const auto isFinished = [&] { return season->CurrentDay != day || season->IsPreseason != wasPreseason; };
    SetLoading(true);
    co_await Delay(LOADING_START);
    // Asked again after the delay, because somebody else may have finished the day meanwhile;
    // doing it twice would skip one.
    if (!isFinished()) VoEngine::FinishGameDay(*season, true);
    co_await Delay(LOADING_DURATION - LOADING_START);
    SetLoading(false);
    UpdateHeaderUi();
    // This must return without UpdateUi: on a day without a match that would call this method
    // again, with the same result.
    if (!isFinished()) {
        ToastWithTranslation("day_failed");
        co_return;
    }
    // Taken before UpdateUi, which may finish more days by calling back here. If day 5 becomes 6,
    // and 6 has no match, the inner call moves on to 7 and asks there; out here today is still 6,
    // so nothing is asked a second time.
    const int today = season->CurrentDay;
    co_await UpdateUi();
    if (season->CurrentDay == today) AskForRandomEvent();       // not for days that went by meanwhile
}

// Some mornings a card lies on the desk.
void NextGameScreen::AskForRandomEvent() {
    constexpr int CHANCE = 10;
    // The wait before this may have ended in another state or with the hub out of sight, and then
    // no card is shown.
    if (state != NextGame || !View->isVisible() || IsTutorialInProgress()) return;
    const auto& profile = *DataContainer::Instance().GetPlayer();
    // A challenge from a rival goes first, and an ordinary event is looked for only if there is
    // none. CHANCE applies to the ordinary ones outside the player mode.
    const auto challenge = season->HasRivalries() ? DataContainer::Instance().GetNeverendingEngine().GetRandomEvent(profile, *season, *coachTeam) : std::nullopt;
    if (challenge) return randomEvent.Show(season, coachTeam, *challenge, true);
    const auto event = IsInMyPlayerMode() ? MyPlayerEngine::GetInstance().GetRandomEvent(profile, *season, *coachTeam)
                                          : RandomEvents::GetInstance().GetRandomEvent(profile, *season, *coachTeam, CHANCE);
    if (event) randomEvent.Show(season, coachTeam, *event);
}

QCoro::Task<> NextGameScreen::UpdateUi() {
    const auto running = Sport::Current().GetCurrentScore();
    // Empty unless a match is running. The play button's label depends on that later, so it is set
    // before any match is shown.
    score = running ? QString("%1\u2009–\u2009%2").arg(running->Home).arg(running->Visitor) : "";
    nextGameTitle = GetString(running ? "game_in_progress" : season->IsPreseason ? "preseason_title" : "next_game");
    nextSteps.UpdateUi(*season);
    place = DescribePlace();
    // The stadium and the epic mark are cleared here because ShowNextGame sets the stadium only in
    // some cases, and the other states don't set either.
    stadium.clear();
    isEpic = false;
    hasFeed = !season->IsOffseason && !IsTutorialInProgress();
    hasNextSteps = hasFeed && !IsInArcadeMode();
    feed.UpdateUi();

    // The order counts: the offseason and a complete season are ruled out before a match is looked
    // for, and the arcade has its own instead of one from the calendar.
    if (season->IsOffseason) {
        Logger::Log("Offseason");
        state = Offseason;
        offseasonCard.UpdateUi();
    } else if (season->IsSeasonComplete()) {
        LaunchEndSeasonScreen();
        co_return;
    } else if (IsInArcadeMode()) ShowArcadeGame();
    else if (const auto game = season->GetTodayTeamGameScore(coachTeam->Id)) ShowNextGame(*game);
    else if (!season->GetGameDay(season->CurrentDay)) Logger::Log("You shouldn't be here!");
    else {
        Logger::Log("No game to day. Let's simulate!");
        state = Nothing;
        // The empty state is announced now, since the work that follows waits and the header isn't
        // refreshed on this way out.
        emit Changed();
        // Once the user's team is out, the rest of the playoffs goes by in one go; otherwise just
        // this day is finished, and that leads back here.
        if (season->IsOutOfPlayoffs(coachTeam->Id)) co_await SimulatePlayoffs();
        else co_await FinishCurrentGameDay();
        co_return;
    }
    UpdateHeaderUi();
}

// Without the user the cup is played to its end, and saved once.
QCoro::Task<> NextGameScreen::SimulatePlayoffs() {
    SetLoading(true);
    co_await Delay(LOADING_START);
    // It ends with the season, or as soon as a pass leaves the day where it was. Starting from -1
    // lets the first pass run on any day, including day 0.
    for (int day = -1; !season->IsSeasonComplete() && season->CurrentDay != day;) {
        day = season->CurrentDay;
        VoEngine::FinishGameDay(*season, false);
    }
    VoEngine::SaveSeasonAndPlayer(*season, true);
    SetLoading(false);
    // Only a complete season goes back to UpdateUi, which then opens the end screen. After a
    // failure it would start the same simulation again.
    if (season->IsSeasonComplete()) co_await UpdateUi();
    else ToastWithTranslation("day_failed");
}

QString NextGameScreen::RecordOf(const SportsTeam& team) const {
    const QString record = Sport::Current().Tables().Record(*season->GetTeamStatsById(team.Id));
    // The place is put in front only where there is a table; elsewhere the record stands alone.
    return HasTable() ? Strings::getOrdinalFor(season->GetPlaceInTable(team)) + " · " + record : record;
}

// The play button's label and its click both ask this, so what it says and what it does agree.
bool NextGameScreen::HasProspectToPick() const {
    return season->IsInternationalPickDay() && !IsInMyPlayerMode() && !ScoutingEngine::GetInstance().GetListScoutingReports().empty();
}

// What has changed is told until the next day.
QString NextGameScreen::DescribePlace() const {
    // Static, so it outlasts the screen and is forgotten when the program ends.
    static struct {
        QString TeamId;
        int Day = 0, Place = 0, Climbed = 0;
    } seen;
    if (!HasTable() || IsInArcadeMode()) return {};
    const int now = season->GetPlaceInTable(*coachTeam);
    // A first look, another team or a day that has gone backwards starts afresh, with no move to
    // tell.
    if (seen.TeamId != coachTeam->Id || season->CurrentDay < seen.Day) seen = {coachTeam->Id, season->CurrentDay, now};
    // A later day compares with the place last seen: from 5th to 3rd gives 2, a climb, and from
    // 3rd to 4th gives -1, a fall by 1. On the same day nothing is touched, so the move stays on
    // show.
    if (season->CurrentDay > seen.Day) seen = {coachTeam->Id, season->CurrentDay, now, seen.Place - now};
    const QString text = DescribePlaceInTable();
    return seen.Climbed == 0 ? text : GetString(seen.Climbed > 0 ? "hub_climbed" : "hub_fallen", text, std::abs(seen.Climbed));
}

QString NextGameScreen::DescribeInjured() const {
    QStringList names;
    for (auto& player : coachTeam->GetListAllPlayers())
        if (player->IsInjured() && Sport::Current().Tables().IsPlaying(*player)) names << player->Name;
    return names.isEmpty() || IsInMyPlayerMode() ? QString() : GetString("hub_injured", names.join(", "));
}

void NextGameScreen::ShowNextGame(const GameScore& game) {
    const auto homeTeam = season->GetTeamById(game.homeTeamId), awayTeam = season->GetTeamById(game.visitorTeamId);
    state = NextGame;
    home = TeamUiUtils::GetClub(*homeTeam), away = TeamUiUtils::GetClub(*awayTeam);
    homeRecord = RecordOf(*homeTeam), awayRecord = RecordOf(*awayTeam);
    const auto forms = GetForms();
    homeForm = forms.value(home.id), awayForm = forms.value(away.id);
    series = GetSeriesScore(home.id, away.id);
    gameLabel = season->IsInPlayoffs() ? GetPlayoffsRound() : SeasonUiHelper::GetDayLabel(Sport::CurrentType(), season->CurrentDay);
    // The same order as in OnPlayClick: the draft first, then the pick, then the match, which is
    // either begun or gone back to.
    playLabel = GetString(season->IsDraftOpen() ? "draft_start_button" : HasProspectToPick() ? "international_pick_next_game_button"
                          : score.isEmpty()    ? "play_the_game" : "back_to_the_game");
    // The opponent is whichever side isn't the user's team. A playoff match is epic against
    // anybody.
    isEpic = season->IsInPlayoffs() || coachTeam->RivalTeamId == (homeTeam == coachTeam ? awayTeam : homeTeam)->Id;
    injured = DescribeInjured();
    // Leaving here keeps the stadium empty, as UpdateUi has cleared it.
    if (IsTutorialInProgress() || MyPlayerEngine::GetInstance().LeavesStadiumToClub(*season)) return;
    const auto* ground = StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeam->Id);
    if (ground) ShowStadium(*ground, homeTeam == coachTeam);
}

// His door stands there for home matches, and whenever something waits behind it.
void NextGameScreen::ShowStadium(const Stadium& ground, bool isAtHome) {
    // The order is the priority: only the first piece of news that isn't empty becomes the hint.
    // With none left, value(0) gives an empty string instead of failing.
    QStringList waiting{GroundNews::OfKitchen(*season, *coachTeam), GroundNews::OfMuseum(), GroundNews::OfMonuments(ground)};
    waiting.removeAll("");
    stadiumHint = waiting.value(0);
    if (isAtHome || !waiting.isEmpty()) stadium = ground.Name;
}

void NextGameScreen::ShowArcadeGame() {
    state = Arcade;
    // In the arcade the user's team is shown as the visitors, and the next opponent as the hosts.
    home = TeamUiUtils::GetClub(*ArcadeEngine::GetInstance().GetArcadeProfile()->NextTeam);
    away = TeamUiUtils::GetClub(*coachTeam);
    gameLabel.clear();
    playLabel = GetString(score.isEmpty() ? "play_the_game" : "back_to_the_game");
}

void NextGameScreen::ShowDailyBonus() {
    // Days 0 and 1 are too early for a bonus, except in the offseason, where the day's number says
    // nothing.
    const bool isEarly = season->CurrentDay <= 1 && !season->IsOffseason;
    hasDailyBonus = !IsInMyPlayerMode() && !IsInArcadeMode() && DataContainer::Instance().GetPlayer()->HasNewDailyBonus() && !HasGameInProgress() &&
                    !isEarly && !IsTutorialInProgress();
    emit Changed();
}

void NextGameScreen::OnDailyBonusClick() {
    dailyBonus.Show();
    // Taken down before the header is refreshed, whose signal then tells QML of both.
    hasDailyBonus = false;
    UpdateHeaderUi();
}

void NextGameScreen::OpenUnlessBlocked(const QString& screen, const INavigationArgs& args) {
    if (IsTutorialInProgress()) ToastWithTranslation("tutorial_feature_blocked");
    else NavigateToScreen(screen, args);
}

void NextGameScreen::OnPlayClick() {
    // During the tutorial a new match can't be started here, but one already running can be gone
    // back to.
    if (IsTutorialInProgress() && !HasGameInProgress()) {
        ToastWithTranslation("tutorial_feature_blocked");
        return;
    }
    if (season->IsDraftOpen()) {
        NavigateToScreen("Clubhouse/Draft");
        return;
    }
    if (HasProspectToPick()) {
        NavigateToScreen("Scouting/ScoutingProspects");
        return;
    }
    // On a pick day with nobody to pick, the day is closed with an empty choice before the match
    // is opened.
    if (season->IsInternationalPickDay())
        ScoutingEngine::GetInstance().FinishPickDay(*season, *coachTeam, {}, DataContainer::Instance().GetPostmanEngine());
    if (IsInArcadeMode() || season->GetTodayTeamGameScore(coachTeam->Id)) NavigateToScreen("Game/Game");
}

// A university has no training ground that earns points: there one can only spend them.
void NextGameScreen::OnTrainingClick() {
    if (season->IsCollegeMode()) OnSkillPointsClick();
    else NavigateToScreen("Clubhouse/Training");
}

void NextGameScreen::OnSkillPointsClick() { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = coachTeam->Id, .IsRosterMode = true}); }

void NextGameScreen::SeeNextGameTeam(bool isHomeTeam) {
    // Only a match from the calendar leads to a line-up, though the arcade fills home and away
    // too.
    if (state == NextGame) OpenUnlessBlocked("Lineup/Lineup", LineupArgs{.TeamId = isHomeTeam ? home.id : away.id});
}

// The offseason ends and the preseason begins.
void NextGameScreen::StartSpringTraining() { co_await EndOffseason(); }

QCoro::Task<> NextGameScreen::EndOffseason() {
    state = Offseason;
    SetLoading(true);
    co_await Delay(LOADING_START);
    // A failure is logged and told, and the lines below still run: the loading sign goes, and
    // UpdateUi shows whatever state the season is really in.
    try {
        VoEngine::EndOffseason(*season);
    } catch (const std::exception& error) {
        Logger::LogException(error);
        ToastWithTranslation("end_season_failed");
    }
    SetLoading(false);
    co_await UpdateUi();
}

// UpdateUi returns right after calling this and leaves the header alone, as the hub gives way to
// another screen.
void NextGameScreen::LaunchEndSeasonScreen() {
    ScreenManager->GoBack(false, {});
    ScreenManager->LoadScreen("EndSeason", {}, true);
}

std::optional<FxManager::AvailableMusics> NextGameScreen::GetMusic() const {
    // The first that applies wins: an open event card goes before everything, and a rivalry match
    // is heard as one even in preseason.
    if (randomEvent.IsShown()) return randomEvent.GetMusic();
    if (season->IsOffseason) return FxManager::OFFSEASON;
    if (isEpic) return FxManager::RIVALRY;
    return season->IsPreseason ? FxManager::SPRING_TRAINING : season->IsSeasonComplete() ? FxManager::END_SEASON : FxManager::MAIN;
}

// It emits by itself because its callers wait right afterwards, and the sign has to be seen during
// that wait.
void NextGameScreen::SetLoading(bool isOn) {
    isLoading = isOn;
    emit Changed();
}
