/*
 * Decides who wins baseball's awards and spreads the news. Vote is the way in: it sends the awards
 * with rules of their own to their methods and leaves the rest to Awarder, for which CanWin,
 * GetMerit, GetTitle, OnElected and Announce hold baseball's answers. The separate votes run much
 * alike: filter the players, take the one with the highest merit, add a title, tell the engines.
 * Titles are written on the players the season holds, so a vote held twice would count twice.
 */
#include "BaseballAwarder.h"
#include "BaseballPersonaEngine.h"
#include "BaseballPostmanEngine.h"
#include "BaseballStatsEngine.h"
#include "BaseballTavrelEngine.h"
#include "ChroniclerEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "VoskEngine.h"

using namespace BaseballStatsEngine;

namespace {

// Baseball's own letters, posts and articles; a league that is silent has none.
template <class Engine, class Base, class Action> void Tell(Base& base, const Action& action) {
    // The cast gives null for an engine that isn't baseball's, and then nothing inside the action
    // runs. Titles and counts therefore belong outside it, where they don't depend on who is
    // listening.
    if (auto* engine = dynamic_cast<Engine*>(&base)) action(*engine);
}

// The list comes by value, so erasing and sorting leave the caller's alone. As a template it takes
// batters and pitchers alike, and the last line turns either into the common list the postman
// wants.
template <class List> void SendWorldRanking(BaseballSeason& season, List players, const LeagueServices& services) {
    constexpr std::size_t LISTED = 10;
    // One season is no basis for a world ranking; a player needs at least two on record.
    std::erase_if(players, [](auto& player) { return player->ListSeasonWars.size() < 2; });
    players = Best(SortByBest(players, std::mem_fn(&BaseballPlayer::GetBestWorldScore)), LISTED);
    services.Postman.SendBestPlayersWorldRankingMessage(season, {players.begin(), players.end()});
}

}

// Awards with a method of their own return at once. Only those left to Awarder reach the end,
// where the vote for the most valuable player brings the closer's with it. A season of another
// sport makes the cast throw std::bad_cast.
void BaseballAwarder::Vote(Season& anySeason, LeagueDay::Event award, const LeagueServices& services) const {
    auto& season = dynamic_cast<BaseballSeason&>(anySeason);
    switch (award) {
    case LeagueDay::AllStars: return VoteForAllStarPlayers(season, services);
    case LeagueDay::PlayersOfPositions: return VoteForPositionPlayersOfTheYear(season, services);
    case LeagueDay::DefenderOfYear: return VoteForDefenderOfTheYear(season, services);
    case LeagueDay::MostImproved: return VoteForMostImprovedPlayer(season, services);
    case LeagueDay::FreshmanOfYear: return VoteForCollegeFreshmanYear(season, services);
    case LeagueDay::BestFromAbroad: return VoteForInternationalBest(season, services);
    case LeagueDay::AwardRace: return SendMvpRacePreview(season, services);
    case LeagueDay::WorldRanking: return SendWorldRanking(season, season.AllListBatters(), services);
    case LeagueDay::PitchersWorldRanking: return SendWorldRanking(season, season.AllListPitchers(), services);
    case LeagueDay::Contests:
        // Batters first, then pitchers; each contest has its own candidates and winner.
        HoldContest(season, false, services);
        return HoldContest(season, true, services);
    default: Awarder::Vote(season, award, services);
    }
    if (award == LeagueDay::MostValuable) VoteForCloser(season, services);
}

// The player goes unnamed because in baseball the award alone settles the title. What isn't listed
// gives NO_TITLE.
int BaseballAwarder::GetTitle(LeagueDay::Event award, const SportsPlayer&) const {
    switch (award) {
    case LeagueDay::PlayerOfWeek: return BaseballPlayer::TITLE_PLAYER_WEEK;
    case LeagueDay::PlayerOfMonth: return BaseballPlayer::TITLE_PLAYER_MONTH;
    case LeagueDay::RookieOfYear: return BaseballPlayer::TITLE_ROOKIE_YEAR;
    case LeagueDay::DefenderOfYear: return BaseballPlayer::TITLE_DEFENDER_YEAR;
    case LeagueDay::PlayersOfPositions: return BaseballPlayer::TITLE_POSITION_YEAR;
    case LeagueDay::AllStars: return BaseballPlayer::TITLE_ALL_STAR;
    case LeagueDay::BestOfCup: return BaseballPlayer::TITLE_CUP_MVP;
    case LeagueDay::MostValuable: return BaseballPlayer::TITLE_MVP;
    default: return NO_TITLE;
    }
}

bool BaseballAwarder::CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const {
    constexpr int GAMES_OF_MONTH = 5;
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    // Decided before the season's figures are looked at, so relievers can win the week too.
    if (award == LeagueDay::PlayerOfWeek) return player.GetMeritOfWeek() > 0;
    // Relievers are out of everything else but the vote for the most valuable: one with 30 games
    // can win that, but not the month or the rookie award.
    if (player.SeasonGames == 0 || (pitcher && !pitcher->IsStarter && award != LeagueDay::MostValuable)) return false;
    // The minimum of games is for batters alone; a starter has passed with his first game, since
    // he pitches only every few days.
    if (award == LeagueDay::PlayerOfMonth) return pitcher || player.SeasonGames > ShareOfSeason(dynamic_cast<const BaseballSeason&>(season), GAMES_OF_MONTH);
    return award != LeagueDay::RookieOfYear || player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE;
}

// Runs more than a stand-in would have brought or saved. For the month a batter's OPS counts, for a rookie what he has created.
Awarder::Merit BaseballAwarder::GetMerit(const Season& anySeason, LeagueDay::Event award) const {
    if (award == LeagueDay::PlayerOfWeek) return Awarder::GetMerit(anySeason, award);
    const auto& season = dynamic_cast<const BaseballSeason&>(anySeason);
    // Both averages are worked out once and captured by value, so the function stays usable after
    // this method has returned and doesn't go through the league again for each player.
    return [award, runsPerOut = GetAverageRunsPerOut(season), runsPerNine = GetAverageRuns9Average(season)](const SportsPlayer& player) {
        const auto* batter = dynamic_cast<const BaseballBatter*>(&player);
        // Pitchers are measured the same way for every award but the week's. For the month and for
        // rookies a batter's figure is on another scale, so there it can't be weighed against a
        // pitcher's.
        if (!batter) return dynamic_cast<const BaseballPitcher&>(player).GetSeasonVorp(runsPerNine);
        return award == LeagueDay::PlayerOfMonth ? batter->SeasonOps() : award == LeagueDay::RookieOfYear ? batter->SeasonRunsCreated() : batter->GetSeasonVorp(runsPerOut);
    };
}

// A batter and a pitcher are named in one breath.
void BaseballAwarder::Announce(LeagueDay::Event award, const Squad& winners, const LeagueServices& services) const {
    // The joint message reads winners[0] and winners[1], so it needs two; one winner or none goes
    // the common way.
    if (winners.size() < 2) Awarder::Announce(award, winners, services);
    else Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddPlayersMessage(award, winners[0], winners[1], services.Strings, services.Postman); });
    for (auto& [team, winner] : winners)
        if (team->Id == services.PlayerTeamId && award != LeagueDay::PlayerOfMonth) VoskEngine::GetInstance().OnAwardWon(*team, *winner);
}

void BaseballAwarder::OnElected(Season& anySeason, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const {
    auto& season = dynamic_cast<BaseballSeason&>(anySeason);
    if (award == LeagueDay::RookieOfYear) season.RookieYearId = winner.Id;
    // What follows is for the most valuable alone; the rookie award is done with the id above.
    if (award != LeagueDay::MostValuable) return;
    auto& club = dynamic_cast<BaseballTeam&>(team);
    // The id and the count come by reference, so the same steps serve batters and pitchers and
    // write into the season's and the club's own fields. MvpCount grows for either kind, beside
    // the count of that kind.
    const auto honour = [&](const auto& candidates, QString& id, int& count) {
        id = winner.Id;
        ++count;
        ++club.MvpCount;
        for (auto& candidate : candidates)
            if (candidate->Id != winner.Id) candidate->AddTitle(BaseballPlayer::TITLE_MVP_CANDIDATE);
    };
    if (dynamic_cast<const BaseballPlayer&>(winner).IsPitcher()) honour(GetPitcherMvpCandidates(season), season.MvpPitcherId, club.MvpPitchersCount);
    else honour(GetBatterMvpCandidates(season), season.MvpBatterId, club.MvpBattersCount);
}

// The projection is a club's share of wins, from the runs it scores and allows.
double BaseballAwarder::GetCoachScore(Season& season, const SportsTeam& team) const {
    constexpr double EXPONENT = 1.83;
    // A club that scores 800 and allows 700 gets 0.875 to the power of 1.83, about 0.783, and 1 /
    // 1.783 is a share of 0.56. As many scored as allowed gives 0.5. Without a run scored the
    // ratio would divide by zero, so the share is 0. The cast keeps the division from being one of
    // whole numbers.
    const double promised = team.PointsScored == 0 ? 0 : 1 / (std::pow(double(team.PointsAllowed) / team.PointsScored, EXPONENT) + 1);
    return CompareWithPromise(season, team, promised);
}

void BaseballAwarder::OnLeagueFinished(Season& season) const {
    // In the order in which GetTripleCrowns names the leaders: three for batters, three for
    // pitchers. The two lists are matched by place alone, so a change to one needs the same change
    // in the other.
    constexpr int TITLES[] = {BaseballPlayer::TITLE_BATTING_TITLE, BaseballPlayer::TITLE_RBI_TITLE, BaseballPlayer::TITLE_HR_TITLE,
                              BaseballPlayer::TITLE_ERA_TITLE, BaseballPlayer::TITLE_WINS_TITLE, BaseballPlayer::TITLE_K_TITLE};
    for (const int* title = TITLES; auto& leader : GetTripleCrowns(dynamic_cast<BaseballSeason&>(season))) {
        if (leader) leader->AddTitle(*title);
        // Moves on even where there is no leader, or the titles after a gap would go to the wrong
        // players.
        ++title;
    }
}

// What each squad's men are worth decides, and luck. The veterans never settle for a tie.
void BaseballAwarder::VoteForAllStarPlayers(BaseballSeason& season, const LeagueServices& services) {
    const double runsPerOut = GetAverageRunsPerOut(season), runsPerNine = GetAverageRuns9Average(season);
    const auto select = [&](bool forYoungPlayers) {
        // Batters go in first, and the chronicle below relies on it when it picks from the front
        // of the squad.
        auto squad = GetAllStarBatters(season, forYoungPlayers);
        std::ranges::copy(GetAllStarPitchers(season, forYoungPlayers), std::back_inserter(squad));
        return squad;
    };
    const auto runs = [&](const Squad& squad) {
        double sum = 0;
        for (auto& [team, star] : squad) {
            const auto& player = dynamic_cast<BaseballPlayer&>(*star);
            sum += player.GetSeasonWar(player.IsPitcher() ? runsPerNine : runsPerOut);
        }
        // The average counts, not the sum, so a larger squad has no advantage. Four players worth
        // 14 together give 3.5, cut to 3, and luck of 2 makes it 5. A poor squad can fall below
        // nothing, hence the floor of 0; an empty one has luck alone, which also avoids dividing
        // by zero.
        return std::max(0, RandomExtension::NextInt(0, 5) + (squad.empty() ? 0 : int(sum / double(squad.size()))));
    };
    const Squad young = select(true), veterans = select(false);
    const int youngScore = runs(young);
    int veteranScore = runs(veterans);
    // At 5 to 5 the veterans win 6 to 5, so the game has a winner in any case.
    if (youngScore == veteranScore) ++veteranScore;
    if (!veterans.empty()) {
        // The limit of nine keeps the pick among the batters at the front, and the smaller size
        // keeps it inside a short squad. An empty squad would give -1, hence the test before.
        const auto& [team, star] = veterans[RandomExtension::NextInt(int(std::min<std::size_t>(veterans.size(), 9)) - 1)];      // one of the batters
        ChroniclerEngine::GetInstance().AddChronicle({.Type = Chronicle::AllStar, .TeamId = team->Id, .PlayerId = star->Id});
    }
    HoldAllStarGame(season, services, young, veterans, youngScore, veteranScore);
}

// The best of each position: runs created, and a little for the glove.
void BaseballAwarder::VoteForPositionPlayersOfTheYear(BaseballSeason& season, const LeagueServices& services) {
    Squad winners;
    std::vector<int> filled;
    // The list runs from best to worst, so the first man met at a position is its winner. One with
    // 90 runs created and a glove of 60 comes to 96 and goes before one with 94 and 10, who comes
    // to 95.
    for (auto& batter : SortByBest(season.AllListBatters(), [](auto& batter) { return batter.SeasonRunsCreated() + batter.DefenseRating / 10; })) {
        // Who hasn't played is passed over before his position is marked as filled, so it stays
        // open for the next.
        if (batter->SeasonGames == 0 || std::ranges::count(filled, batter->preferedPosition) > 0) continue;
        filled.push_back(batter->preferedPosition);
        batter->AddTitle(BaseballPlayer::TITLE_POSITION_YEAR);
        winners.push_back({season.GetPlayerTeamById(batter->Id), batter});
    }
    services.Postman.SendPositionPlayersOfYearMessage(services.Tavrel.CreateArticleAboutPositionPlayersOfYear(services.Persona.GetRandomReporter(), winners));
}

// One for each place in the field. A catcher's experience counts twice.
void BaseballAwarder::VoteForDefenderOfTheYear(BaseballSeason& season, const LeagueServices& services) {
    constexpr int GAMES = 30;
    Squad winners;
    // Counts up to the designated hitter, who has no place in the field; the field positions have
    // to be numbered below him.
    for (int position = 0; position < BaseballBatter::DesignatedHitter; ++position) {
        const auto canWin = [&](const BaseballBatter& batter) { return batter.preferedPosition == position && batter.SeasonGames > ShareOfSeason(season, GAMES); };
        const auto winner = Elect(season.AllListBatters(), canWin, [](auto& batter) {
            // Experience counts for catchers alone. A rating of 70 with 8 errors at level 4 makes
            // 62 elsewhere and 70 behind the plate.
            return batter.DefenseRating - batter.SeasonErrors + (batter.preferedPosition == BaseballBatter::Catcher ? 2 * batter.PlayerLevel : 0);
        });
        // A position where nobody has played enough has no winner, so the squad can be shorter
        // than the field.
        if (!winner) continue;
        winner->AddTitle(BaseballPlayer::TITLE_DEFENDER_YEAR);
        winners.push_back({season.GetPlayerTeamById(winner->Id), winner});
    }
    // The article needs baseball's press and the letter baseball's postman; if either is missing
    // nothing is sent, but the titles stand.
    Tell<BaseballTavrelEngine>(services.Tavrel, [&](auto& press) {
        const QString article = press.CreateArticleAboutDefendersOfYear(services.Persona.GetRandomReporter(), winners);
        Tell<BaseballPostmanEngine>(services.Postman, [&](auto& postman) { postman.SendDefendersOfYearMessage(article); });
    });
}

void BaseballAwarder::VoteForCloser(BaseballSeason& season, const LeagueServices& services) {
    const double average = GetAverageRuns9Average(season);
    const auto pitchers = season.AllListPitchers();
    // A reliever is measured by the runs he is worth, not by his saves. Those have a title of
    // their own below, and the same man can take both.
    const auto closer = Elect(pitchers, [](auto& pitcher) { return !pitcher.IsStarter && pitcher.SeasonGames > 0; },
                              [&](auto& pitcher) { return pitcher.GetSeasonVorp(average); });
    if (closer) {
        const auto team = season.GetPlayerTeamById(closer->Id);
        closer->AddTitle(BaseballPlayer::TITLE_CLOSER_YEAR);
        ++team->CloserYearCount;
        Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddCloserMessage(*closer, *team, services.Strings, services.Postman); });
    }
    // Asks for a place in the rotation rather than for IsStarter, and for at least one save, so a
    // league without saves names nobody.
    const auto saver = Elect(pitchers, [](auto& pitcher) { return !pitcher.IsInRotation() && pitcher.SeasonFigures.Saves > 0; },
                             [](auto& pitcher) { return pitcher.SeasonFigures.Saves; });
    if (saver) saver->AddTitle(BaseballPlayer::TITLE_SAVES_TITLE);
}

// Against the season before, and only who was somebody then.
void BaseballAwarder::VoteForMostImprovedPlayer(BaseballSeason& season, const LeagueServices& services) {
    constexpr double NOTICED = 0.5;
    const double average = GetAverageRunsPerOut(season);
    // back() has to be the season before. The vote must therefore come before this season's figure
    // is added to ListSeasonWars, or the gain would be measured against itself.
    const auto gain = [&](const BaseballBatter& batter) { return batter.GetSeasonWar(average) - batter.ListSeasonWars.back(); };
    const auto winner = Elect(season.AllListBatters(), [&](auto& batter) {
        // The test for an empty list has to stand before back(), which would be undefined on it.
        // From 1.0 to 1.4 is too small a gain; from 1.0 to 2.0 will do; from 0.4 to 4.0 won't, as
        // 0.4 was not enough to be noticed.
        return batter.PlayerLevel != SportsPlayer::PLAYER_LEVEL_ROOKIE && !batter.ListSeasonWars.empty() && batter.ListSeasonWars.back() > NOTICED && gain(batter) > NOTICED;
    }, gain);
    if (!winner) return;
    const auto team = season.GetPlayerTeamById(winner->Id);
    winner->AddTitle(BaseballPlayer::TITLE_MIP);
    ++team->MipBattersCount;
    Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddMipMessage(*winner, *team, services.Strings, services.Postman); });
}

void BaseballAwarder::VoteForCollegeFreshmanYear(BaseballSeason& season, const LeagueServices& services) {
    const auto isFreshman = [](const BaseballBatter& batter) {
        constexpr int GAMES = 5;
        // The lowest college age marks the first year. The five games are a fixed number here, not
        // scaled to the length of the season as in other votes.
        return batter.Age == Season::COLLEGE_MIN_AGE && batter.SeasonGames > GAMES;
    };
    const auto winner = Elect(season.AllListBatters(), isFreshman, std::mem_fn(&BaseballBatter::GetSeasonQuickWar));
    if (!winner) return;
    const auto team = season.GetPlayerTeamById(winner->Id);
    winner->AddTitle(BaseballPlayer::TITLE_COLLEGE_FRESHMAN_YEAR);
    Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddFreshmanYearMessage(*winner, *team, services.Strings, services.Postman); });
}

// A great starter, else whoever has created most runs. One is it once.
void BaseballAwarder::VoteForInternationalBest(BaseballSeason& season, const LeagueServices& services) {
    constexpr double GREAT_ERA = 3;
    constexpr int AT_BATS = 200;
    // The title given at the end is what rules a player out in later seasons.
    const auto isNew = [](const BaseballPlayer& player) { return player.ContinentId >= 0 && !player.HasTitle({BaseballPlayer::TITLE_INTERNATIONAL_PLAYER}); };
    // Held as the common base class, so that a pitcher or, failing him, a batter fits in.
    std::shared_ptr<BaseballPlayer> winner = Elect(season.AllListPitchers(), [&](auto& pitcher) {
        return pitcher.IsStarter && isNew(pitcher) && pitcher.SeasonInningsPlayed() >= ShareOfSeason(season, season.DaysInSeason()) && pitcher.SeasonEra() < GREAT_ERA;
    }, [](auto& pitcher) { return -pitcher.SeasonEra(); });
    // Batters get their turn only when no starter has passed; the two are never compared.
    if (!winner)
        winner = Elect(season.AllListBatters(), [&](auto& batter) { return isNew(batter) && batter.SeasonFigures.AtBat > ShareOfSeason(season, AT_BATS); },
                       std::mem_fn(&BaseballBatter::SeasonRunsCreated));
    if (!winner) return;
    const auto team = season.GetPlayerTeamById(winner->Id);
    winner->AddTitle(BaseballPlayer::TITLE_INTERNATIONAL_PLAYER);
    Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddInternationalBestMessage(*winner, *team); });
    services.Postman.SendInternationalBestMessage(*winner, *team);
}

// The five with most home runs, or strikeouts. On the day any of them can win.
void BaseballAwarder::HoldContest(BaseballSeason& season, bool isPitching, const LeagueServices& services) {
    constexpr std::size_t INVITED = 5;
    IPostmanEngine::PlayerList candidates;
    const auto invite = [&](auto players, int shareOfDays, const auto& figure) {
        // Where the share of the days so far is 80, a batter needs more than 20 games and a
        // pitcher, who plays less often, at least 7.
        std::erase_if(players, [&](auto& player) { return player->SeasonGames <= ShareOfSeason(season, season.CurrentDay) / shareOfDays; });
        players = Best(SortByBest(players, figure), INVITED);
        candidates.assign(players.begin(), players.end());
    };
    if (isPitching) invite(season.AllListPitchers(), 12, [](auto& pitcher) { return pitcher.SeasonFigures.Strikeouts; });
    else invite(season.AllListBatters(), 4, [](auto& batter) { return batter.SeasonFigures.Homeruns; });
    // With fewer than five the contest is called off before anybody gets a title or a message.
    if (candidates.size() < INVITED) return;
    const auto winner = ListExtensions::Sample(candidates);
    const auto team = season.GetPlayerTeamById(winner->Id);
    winner->AddTitle(isPitching ? BaseballPlayer::TITLE_PITCHING_CONTEST : BaseballPlayer::TITLE_POWER_CONTEST);
    Tell<BaseballPostmanEngine>(services.Postman, [&](auto& postman) { postman.AddContestMessage(candidates, *winner, *team, isPitching); });
    Tell<BaseballPersonaEngine>(services.Persona, [&](auto& feed) { feed.AddContestMessage(candidates, {team, winner}, isPitching); });
}

// Batters or pitchers: who leads, and who could still catch up, in no order.
void BaseballAwarder::SendMvpRacePreview(BaseballSeason& season, const LeagueServices& services) {
    constexpr std::size_t NAMED = 3;
    const bool arePitchers = !RandomExtension::GetRandomBool();
    // The merit of the real vote, so the preview and the result judge alike. The method has no
    // awarder at hand, so a fresh one is made to ask.
    const Merit merit = BaseballAwarder().GetMerit(season, LeagueDay::MostValuable);
    Squad candidates;
    const auto invite = [&](const auto& players, const auto& others) {
        const auto leader = GetBest(players, merit);
        // The leader goes in first so that the cut to three can't lose him. He may be among the
        // candidates as well, and the test below keeps him from being named twice.
        if (leader) candidates.push_back({season.GetPlayerTeamById(leader->Id), leader});
        for (auto& other : others)
            if (other != leader) candidates.push_back({season.GetPlayerTeamById(other->Id), other});
    };
    if (arePitchers) invite(season.AllListPitchers(), GetPitcherMvpCandidates(season));
    else invite(season.AllListBatters(), GetBatterMvpCandidates(season));
    // The minimum matters: resize would otherwise fill a short list with empty entries.
    candidates.resize(std::min(candidates.size(), NAMED));
    // Only after the cut; before it, the leader could be shuffled out.
    ListExtensions::Shuffle(candidates);
    Tell<BaseballPostmanEngine>(services.Postman, [&](auto& postman) { postman.AddMvpRaceMessage(candidates, arePitchers); });
}

// Two batters and two pitchers of the ten best play for their country.
void BaseballAwarder::SendJeuxDeParisMessage(const BaseballSeason& season, const LeagueServices& services) {
    constexpr std::size_t CANDIDATES = 10;
    const auto choose = [](auto players) {
        players = Best(SortByBest(players, std::mem_fn(&BaseballPlayer::GetSeasonQuickWar)), CANDIDATES);
        // Shuffled between the two cuts, so the pair is drawn from the ten and isn't simply the
        // two best.
        ListExtensions::Shuffle(players);
        players = Best(players, 2);
        for (auto& player : players) player->AddTitle(BaseballPlayer::TITLE_JEUX_PARIS);
        return players;
    };
    const auto batters = choose(season.AllListBatters());
    const auto pitchers = choose(season.AllListPitchers());
    // All four are named in one letter, so it is sent only when both pairs are complete.
    if (batters.size() == 2 && pitchers.size() == 2) services.Postman.SendJeuxDeParisMessage(*batters[0], *batters[1], *pitchers[0], *pitchers[1]);
}

// Of all who are in the hall of fame.
void BaseballAwarder::VoteForBestPlayerOfAllTime(const BaseballSeason& season, const LeagueServices& services) {
    std::shared_ptr<BaseballBatter> best;
    const auto created = [](const BaseballBatter& batter) { return batter.AllFigures().RunsCreated(); };
    for (auto& [teamId, members] : season.MapHallOfFame)
        for (auto& member : members) {
            const auto batter = std::dynamic_pointer_cast<BaseballBatter>(member);
            // The cast gives null for pitchers, so only batters are weighed. Who already bears the
            // flag is passed over, which lets a later vote find somebody else. Of two with equal
            // runs created, the one met first stays.
            if (batter && !batter->IsBestPlayerOfAllTime && (!best || created(*batter) > created(*best))) best = batter;
        }
    if (!best) return;
    best->BecomesBestPlayerOfAllTime();
    services.Postman.SendBestPlayerOfAllTimeMessage(*best);
}
