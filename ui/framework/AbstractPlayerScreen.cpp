/*
 * Loads the open season and the user's club when a screen is entered, and answers what derived
 * screens ask about them: modes, saves, the draft, letters, form and playoff texts. OnNavigateTo
 * fills season and coachTeam, so it has to run before the methods that dereference them without a
 * test; the mode checks do test and answer false without a season. Saving goes through
 * DataContainer rather than through the pointers held here.
 */
#include "AbstractPlayerScreen.h"
#include "AchievementsEngine.h"
#include "BaseProceduralTextEngine.h"
#include "ColorUtils.h"
#include "GlobalPlayerProfile.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "LeagueRules.h"
#include "MinorTeam.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SharedList.h"
#include "Sport.h"
#include "Strings.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "TutorialView.h"

void AbstractPlayerScreen::OnNavigateTo(INavigationArgs, bool fromBack) {
    // Coming back keeps the season and club found on entry, and neither the checks nor the
    // tutorial below run again.
    if (fromBack) return;
    auto& container = DataContainer::Instance();
    season = DataContainer::Instance().GetSeason();
    if (!season || season->GetListTeams().empty()) throw std::runtime_error("No league has been founded");
    coachTeam = season->GetTeamById(container.getPlayerTeamId());

    // Taken before coachTeam is replaced, because the tutorial check at the end still has to know
    // that the lookup failed.
    const bool isLost = !coachTeam;
    if (isLost) {
        // The list has a front, since an empty one has thrown above. The replacement is also
        // written to the player and saved, not just used for this screen.
        coachTeam = season->GetListTeams().front();
        container.GetPlayer()->TeamId = coachTeam->Id;
        container.SavePlayer();
        SendEvent("TECH_TEAM_ID_CRASH");
    }
    ScreenManager->SetClubColor(ColorUtils::ParseColor(coachTeam->Color));

    auto* tutorial = findChild<TutorialView*>();
    if (tutorial && tutorial->CanAutoInit && !isLost) tutorial->InitIfNeeded(*coachTeam, metaObject()->className());
}

bool AbstractPlayerScreen::HasGameInProgress() {
    return Sport::Current().HasCurrentGame();
}

void AbstractPlayerScreen::SaveSeason(bool fullSave) {
    DataContainer::Instance().SaveSeason(fullSave);
}

QCoro::Task<> AbstractPlayerScreen::SaveSeasonAsync(bool fullSave) {
    SaveSeason(fullSave);
    // The save is requested first, and the task finishes only once the saver's Written() has
    // completed.
    co_await DataContainer::Instance().DataSaver->Written();
}

void AbstractPlayerScreen::SaveSeasonAndMinorTeam() {
    // Has to live until the function ends, so that both saves fall within its scope.
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    SaveSeason(false);
    DataContainer::Instance().SaveMinorTeam();
}

bool AbstractPlayerScreen::UnlockAchievement(Achievement::Number number, bool save) {
    return AchievementsEngine::GetInstance().UnlockAchievement(*season, number, save);
}

void AbstractPlayerScreen::SetDefaultAvatarToPlayer(const QString& playerId, bool isFemale, bool shouldSave) {
    // An id the season doesn't know is passed over, and no avatar is set.
    if (const auto player = season->GetPlayerById(playerId)) AbstractScreen::SetDefaultAvatarToPlayer(*player, isFemale, shouldSave);
}

bool AbstractPlayerScreen::IsInMyPlayerMode() const {
    return season && season->SeasonConfig->IsMyFranchisePlayerMode;
}

bool AbstractPlayerScreen::IsInArcadeMode() const {
    return season && season->SeasonConfig->SpecialSelectedGameMode == SeasonConfig::Arcade;
}

bool AbstractPlayerScreen::IsTutorialInProgress() const {
    return !IsInMyPlayerMode() && !IsInArcadeMode() && DataContainer::Instance().GetGlobalPlayerProfile().IsTutorialInProgress();
}

QString AbstractPlayerScreen::GetStringAbout(const SportsPlayer& player, const QString& key) {
    // Gender words are replaced before the name goes in, so a name that happens to contain one of
    // those markers stays as it is.
    return StringExtensions::Format(BaseProceduralTextEngine::ReplaceGenderTexts(GetString(key), player), player.Name);
}

void AbstractPlayerScreen::OpenDraftScreen() {
    if (season->IsDraftClassOpen()) return NavigateToScreen("Clubhouse/Draft");
    const bool isOver = season->HasDraftedPlayers || season->IsOffseason;
    // Days count from 0 in the rules and from 1 for the reader: a ProspectsDay of 29 is shown as
    // 30.
    Toast(isOver ? GetString("draft_finished_message") : GetString("draft_not_opened_yet", season->Rules().ProspectsDay + 1));
    NavigateToScreen("Clubhouse/UniversitiesList");
}

void AbstractPlayerScreen::OnMainMenuClick() {
    DataContainer::Instance().RestartGame();
    ScreenManager->DisplayScene("MainMenuScene");
}

// He may have changed clubs since the letter was written, have none, or hang on a wall.
bool AbstractPlayerScreen::SeePlayerOfLetter(const QString& playerId) {
    PlayerDetailsArgs place{.PlayerId = playerId};
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    // Looks through the hall club by club; the key of the entry found serves as the team id below,
    // but only after the comparison with end().
    const auto hall = std::ranges::find_if(season->MapHallOfFame, [&](auto& club) { return FindById(club.second, playerId) != nullptr; });
    // The first match wins, so somebody who is both in a club and in the hall of fame opens as a
    // member of the club. A minor team player gets the id of the user's club, and the flag tells
    // the two squads apart.
    if (const auto team = season->GetPlayerTeamById(playerId)) place.TeamId = team->Id;
    else if (season->GetFreeAgentsTeam()->GetPlayerById(playerId)) place.IsFreeAgents = true;
    else if (minorTeam && minorTeam->GetPlayerById(playerId)) place.TeamId = coachTeam->Id, place.IsMinorTeam = true;
    else if (hall != season->MapHallOfFame.end()) place.TeamId = hall->first, place.IsHof = true;
    else {
        ToastWithTranslation("inbox_player_gone");
        return false;
    }
    NavigateToScreen("Lineup/PlayerDetails", place);
    return true;
}

bool AbstractPlayerScreen::HasTable() const { return season->CurrentDay > 0 && !season->IsPreseason && !season->IsOffseason; }

QString AbstractPlayerScreen::DescribePlaceInTable() const {
    const QString ordinal = Strings::getOrdinalFor(season->GetPlaceInTable(*coachTeam));
    // With a single conference there is nothing to tell apart, so the place stands alone.
    // Otherwise the club's group picks the conference name by index.
    return season->Rules().Conferences == 1 ? GetString("hub_place", ordinal)
                                            : GetString("hub_place_of", ordinal, GetStringArray("conferences").value(coachTeam->StandingsGroup()));
}

QHash<QString, QString> AbstractPlayerScreen::GetForms() const {
    constexpr int RESULTS = 5, DAYS = 10;               // whoever rested on more of them has fewer
    QHash<QString, QString> forms;
    // Walks back from yesterday over at most ten days: on day 12 it reads days 11 to 2, on day 3
    // days 2 to 0, and on day 0 none.
    for (int day = season->CurrentDay - 1; day >= std::max(0, season->CurrentDay - DAYS); --day) {
        const auto gameDay = season->GetGameDay(day);
        const auto games = gameDay ? gameDay->GetGames() : std::vector<std::shared_ptr<GameScore>>();
        // Looking a club up in forms creates its entry, so one whose games are all unplayed gets
        // an empty string. Results are prepended because the days run backwards, which leaves the
        // newest at the end.
        for (auto& game : games)
            for (const QString& teamId : {game->homeTeamId, game->visitorTeamId})
                if (QString& form = forms[teamId]; game->HasBeenPlayed() && form.size() < RESULTS)
                    form.prepend(game->IsDraw() ? 'D' : game->GetWinnerTeamId() == teamId ? 'W' : 'L');
    }
    return forms;
}

// Not every cup has as many rounds, but all end with a final.
QString AbstractPlayerScreen::GetStringOfRound(Season& season, const QString& texts, int round) {
    const QStringList all = GetStringArray(texts);
    // Lines the names up from the end: with five names and three rounds, round 0 takes index 2 and
    // round 2 takes index 4, the final. An index outside the list gives an empty string.
    return all.value(all.size() - qsizetype(season.GetPlayoffsRounds().size()) + round);
}

QString AbstractPlayerScreen::GetPlayoffsRound() const { return GetStringOfRound(*season, "playoffs_rounds", season->GetPlayoffsRound()); }

QString AbstractPlayerScreen::GetSeriesScore(const QString& homeTeamId, const QString& visitorTeamId) const {
    // The playoffs test comes first, so that the round is used as an index only while they are on.
    if (!season->IsInPlayoffs() || season->Rules().PlayoffsWins[season->GetPlayoffsRound()] == 1) return {};
    return QString("%1–%2").arg(season->GetTeamStatsById(homeTeamId)->PlayoffsWins).arg(season->GetTeamStatsById(visitorTeamId)->PlayoffsWins);
}
