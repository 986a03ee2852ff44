#pragma once

class BaseballGameScore;
class BaseballSeason;
class BaseballTeam;
class SportsTeam;
struct LeagueServices;

// What baseball tells beside the common calendar: a preview of the all-stars, the summer games, four magazines, and what players
// can't stop thinking of.
namespace BaseballNewsRoom {

void SendNewsMessages(BaseballSeason& season, SportsTeam& coachTeam, const LeagueServices& services);
void OnGamePlayed(BaseballSeason& season, const BaseballGameScore& score, const BaseballTeam& team, const BaseballTeam& opponent);      // for each side

}
