/*
 * Turns live players and clubs into the plain lines that remain of a finished year. Each
 * constructor copies ids, names and numbers by value, so a line keeps what was true when it was
 * made.
 */
#include "SportsSeasonHistory.h"
#include "Saved.h"
#include "SportsTeam.h"

SAVED(SportsSeasonHistory, Year, ChampionId, DidCoachMadePlayoffs, CoachTeamId, CoachWins, CoachLoses, CoachYearTeamId, CoachYearTeamName,
      CupMvpAndTeamId, CupMvpName, CoachPlace)
SAVED(HistoryRecord, PlayerId, PlayerName, TeamId, RecordValue, Type)
SAVED(SeasonStatsHistory, Year)
SAVED(AbstractPlayerHistory, PlayerId, TeamId, SeasonGames)

SportsSeasonHistory::SportsSeasonHistory(int year, const QString& championId, bool didCoachMadePlayoffs, const QString& coachTeamId,
                                         int coachWins, int coachLoses)
    : Year(year), ChampionId(championId), DidCoachMadePlayoffs(didCoachMadePlayoffs), CoachTeamId(coachTeamId), CoachWins(coachWins),
      CoachLoses(coachLoses) {}

// The constructor leaves both fields empty. The name is stored beside the id because the club may
// change its coach later.
void SportsSeasonHistory::SetCoachOfYear(const SportsTeam& team) {
    CoachYearTeamId = team.Id;
    CoachYearTeamName = team.CoachName;
}

HistoryRecord::HistoryRecord(const SportsPlayer& player, const QString& teamId, double recordValue, SportsSeasonHistory::HistoryType type)
    : PlayerId(player.Id), PlayerName(player.Name), TeamId(teamId), RecordValue(recordValue), Type(type) {}

// SeasonGames is copied as it stands, so make the line while the player still holds that year's
// count.
AbstractPlayerHistory::AbstractPlayerHistory(const SportsPlayer& player, const QString& teamId)
    : PlayerId(player.Id), TeamId(teamId), SeasonGames(player.SeasonGames) {}
