#include "SeasonStatsTab.h"
#include "AbstractScreen.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "SoccerStatsEngine.h"
#include "Strings.h"
#include "TeamUiUtils.h"

SeasonStatsTab::SeasonStatsTab(AbstractScreen* screen) : QuindrelComponent(screen), seasonScreen(*screen) {}

// Nothing to tell before the first match, nor when the year is over.
void SeasonStatsTab::SetSeason(const std::shared_ptr<SoccerSeason>& league, const SoccerTeam& coachTeam) {
    namespace Engine = SoccerStatsEngine;
    season = league;
    teamRankings.clear();
    std::vector<SeasonStatsRow> rows;
    if (season->CurrentDay > 0 && !season->IsOffseason) {
        for (auto* sorted : {Engine::GetSortedTeamsByGoals, Engine::GetSortedTeamsByAssists, Engine::GetSortedTeamsByXg, Engine::GetSortedTeamsBySaves}) {
            const auto teams = sorted(*season);
            const auto place = std::ranges::find(teams, coachTeam.Id, &SoccerTeam::Id);
            teamRankings << Strings::getOrdinalFor(int(place - teams.begin()) + 1);
        }
        const QStringList titles = GetStringArray("season_leaders");
        const auto add = [&](const std::shared_ptr<SoccerPlayer>& player, const auto& toText) {
            const QString title = titles.value(int(rows.size()));
            if (player) rows.push_back({player->Id, TeamUiUtils::GetTeamLogo(*season->GetPlayerTeamById(player->Id)), title, player->Name, toText(*player)});
        };
        const auto percent = [](double share) { return QString::number(NumberExtensions::WholePercent(share)) + "%"; };
        add(Engine::GetBestGoalsPlayer(*season), [](auto& player) { return QString::number(player.SeasonGoals); });
        add(Engine::GetBestShotPercentage(*season), [&](auto& player) { return percent(player.GetSeasonShootingPercentage()); });
        add(Engine::GetBestAssistsPlayer(*season), [](auto& player) { return QString::number(player.SeasonAssists); });
        add(Engine::GetBestXgPlayer(*season), [](auto& player) { return NumberExtensions::ToSimplePercentageString(player.SeasonXg); });
        add(Engine::GetBestSavesPlayer(*season), [&](auto& player) { return percent(player.GetSeasonSavePercentage()); });
    }
    leaders.Set(std::move(rows));
    emit Changed();
}

void SeasonStatsTab::OnPlayersRankingsClick() { seasonScreen.NavigateToScreen("Lineup/Rankings", RankingsArgs{.IsBatters = false}); }
void SeasonStatsTab::OnTeamRankingsClick() { seasonScreen.NavigateToScreen("Lineup/TeamRankings"); }

void SeasonStatsTab::OnPlayerClick(const QString& playerId) {
    seasonScreen.SeePlayerDetails(season->GetPlayerTeamById(playerId).get(), season->GetPlayerById(playerId).get(), false);
}
