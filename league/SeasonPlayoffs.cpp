/*
 * Runs a knockout from the seeding to the champion. A round is a list of team ids in which places
 * 0 and 1, 2 and 3 and so on are opponents, and the wins of the running series stand in the team
 * stats. StartPlayoffs fills the opening lists; CheckIfPlayoffsDayIsNeeded then adds a day for the
 * undecided series or, once a round is over, moves its winners on and looks again. The step counts
 * from 1, so the list of the running round is at step minus one.
 */
#include "Awarder.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportsTeamStats.h"
#include "StandingsCalculator.h"

namespace {

// A team without stats counts as one with 0 wins, so series can be compared without a check for
// null.
int PlayoffsWins(Season& season, const QString& teamId) {
    const auto* stats = season.GetTeamStatsById(teamId);
    return stats ? stats->PlayoffsWins : 0;
}

}

// The awards and the draft order come before the season type, the champion and the steps change,
// so whatever they read of these is still the state of the league.
void Season::StartPlayoffs() {
    Sport::Current().GetAwarder().OnLeagueFinished(*this);
    SetDraftOrder();
    Logger::Log("Starting the Playoffs");
    arePlayoffsFinished = false;
    PlayoffsChampionTeamId = QString();
    seasonType = SEASON_TYPE_PLAYOFFS;
    // Both fields hold the same step, here and whenever a round ends.
    PlayoffsDay = currentPlayoffsStep = CurrentPlayoffsStep = 1;
    for (auto& player : GetAllListPlayers()) player->StartNewWeek();        // the best of the cup is elected for what he does there
    SeedPlayoffs();
    // Needs the seeded lists: without pairs in them the loop would find no game, run through the
    // rounds and end the playoffs at once.
    CheckIfPlayoffsDayIsNeeded();
}

// Keeps the last lists, as many as PlayoffsWins has entries, so the final stays last and the early
// rounds drop out. Of four lists and three entries, the last three remain.
std::vector<std::vector<QString>*> Season::TakeRounds(std::vector<std::vector<QString>*> lists) const {
    const std::size_t rounds = std::min(lists.size(), Rules().PlayoffsWins.size());
    return {lists.end() - rounds, lists.end()};
}

bool Season::Qualified::Has(const SportsTeam& team) const {
    const auto has = [&](const TeamList& teams) { return std::ranges::count(teams, team.Id, &SportsTeam::Id) > 0; };
    return has(Wildcards) || std::ranges::any_of(Tables, has);
}

// The wild cards are kept apart from the tables, so both are counted to get the qualified teams of
// a group.
int Season::Qualified::CountOfTable(int group) const {
    const auto count = [&](const TeamList& teams) { return int(std::ranges::count(teams, group, &SportsTeam::StandingsGroup)); };
    int sum = count(Wildcards);
    for (auto& table : Tables) sum += count(table);
    return sum;
}

// Needs standings that come group by group, since a table opens whenever the group differs from
// that of the team before. PlayoffsClubs includes the wild cards: 16 clubs with 4 wild cards in 2
// conferences leave (16 - 4) / 2 = 6 places a table.
Season::Qualified Season::GetQualified() const {
    const LeagueRules& rules = Rules();
    const std::size_t places = (rules.PlayoffsClubs - rules.Wildcards) / rules.Conferences;
    Qualified qualified;
    // Starting from -1, which must not be the number of a group, makes the first team open a
    // table; back() needs one.
    for (int group = -1; auto& team : GetStandings()) {
        if (std::exchange(group, team->StandingsGroup()) != team->StandingsGroup()) qualified.Tables.emplace_back();
        if (qualified.Tables.back().size() < places) qualified.Tables.back().push_back(team);
    }
    TeamList others = GetListTeams();
    // Wild cards go to the best of the teams left over, whatever their group.
    std::erase_if(others, [&](auto& team) { return qualified.Has(*team); });
    qualified.Wildcards = StandingsCalculator::SortTeamsByWinPoints(others, GetListTeamsStats());
    // Without the minimum, a league with too few teams left would get null entries here.
    qualified.Wildcards.resize(std::min<std::size_t>(others.size(), rules.Wildcards));
    return qualified;
}

// The first of a table meets the last of it who is in, the second the last but one; in some sports lots are drawn. Where there are wild cards,
// all these wait for them.
void Season::SeedPlayoffs() {
    const auto rounds = GetPlayoffsRounds();
    Qualified qualified = GetQualified();
    // With wild cards the first round is theirs alone, so the teams of the tables start in the
    // second.
    auto& clubs = *rounds[qualified.Wildcards.empty() ? 0 : 1];
    clubs.clear();
    for (auto& table : qualified.Tables) {
        if (Rules().IsFirstRoundDrawn) ListExtensions::Shuffle(table);
        // Takes turns from the top and the bottom: a table of 4 gives places 0, 3, 1, 2, which
        // pairs first with fourth and second with third.
        for (std::size_t i = 0; i < table.size(); ++i) clubs.push_back(table[i % 2 ? table.size() - 1 - i / 2 : i / 2]->Id);
    }
    // Only preliminary where there are wild cards: AddTeamForNextPlayoffsRound replaces it after
    // their round.
    ListPlayoffsTeamIds = clubs;
    if (qualified.Wildcards.empty()) return;
    auto& wildcards = *rounds.front();
    wildcards.clear();
    for (auto& team : qualified.Wildcards) wildcards.push_back(team->Id);
    ListExtensions::Shuffle(wildcards);
}

// Who has lost his series doesn't wait for the others of the round.
bool Season::IsOutOfPlayoffs(const QString& teamId) {
    if (!IsInPlayoffs()) return false;
    const auto rounds = GetPlayoffsRounds();
    for (std::size_t round = CurrentPlayoffsStep - 1; round < rounds.size(); ++round) {
        const auto& clubs = *rounds[round];
        const std::size_t place = std::ranges::find(clubs, teamId) - clubs.begin();
        if (place == clubs.size()) continue;
        // place ^ 1 is the other one of the pair: 0 gives 1, and 3 gives 2. A team found in a
        // later round is still waiting, and one without an opponent can't have lost, so neither is
        // out.
        const bool isPlaying = int(round) == CurrentPlayoffsStep - 1 && (place ^ 1) < clubs.size();
        return isPlaying && PlayoffsWins(*this, clubs[place ^ 1]) >= Rules().PlayoffsWins[round];
    }
    // The team is in no list from the running round on. After the final the step is past the last
    // round, so this line alone decides and spares just the champion.
    return teamId != PlayoffsChampionTeamId;
}

// Adds at most one day a call, with one game for each undecided series. If there is none, it goes
// on to the next round within the same call, and past the last one it ends the playoffs.
void Season::CheckIfPlayoffsDayIsNeeded() {
    const auto rounds = GetPlayoffsRounds();
    const int lastRound = int(rounds.size());
    while (CurrentPlayoffsStep >= 1 && CurrentPlayoffsStep <= lastRound) {
        const auto& clubs = *rounds[CurrentPlayoffsStep - 1];
        const int winsRequired = Rules().PlayoffsWins[CurrentPlayoffsStep - 1];
        std::shared_ptr<GameDay> gameDay;
        for (std::size_t i = 0; i + 1 < clubs.size(); i += 2) {
            const int wins = PlayoffsWins(*this, clubs[i]), otherWins = PlayoffsWins(*this, clubs[i + 1]);
            if (std::max(wins, otherWins) >= winsRequired) continue;
            const bool isReturn = (wins + otherWins) % 2 == 1;      // a series goes back and forth between the two grounds
            // The day is made only for a first game, so a null one after the loop means that the
            // round is decided.
            if (!gameDay) gameDay = MakeGameDay();
            // At 0 to 0 the first of the pair is passed first, at 1 to 0 the second is. A draw
            // adds no win, so the game after it keeps the order.
            gameDay->AddGame(clubs[i + isReturn], clubs[i + !isReturn]);
        }
        if (gameDay) return AddGameDay(gameDay);

        if (CurrentPlayoffsStep != lastRound) AddTeamForNextPlayoffsRound();
        currentPlayoffsStep = ++CurrentPlayoffsStep;
    }
    // The step stays past the last round, so the flag keeps a later call from handing out the
    // rewards twice.
    if (IsInPlayoffs() && !arePlayoffsFinished) FinishPlayoffs();
}

// Winners join whoever waits in the next round. Whom they meet, and where, is drawn.
void Season::AddTeamForNextPlayoffsRound() {
    const auto rounds = GetPlayoffsRounds();
    const auto played = *rounds[CurrentPlayoffsStep - 1];
    auto winners = played;
    // In a decided series just the winner has the wins required, so after sorting the winners fill
    // the upper half. This holds only because the caller waits for the last series of the round.
    std::ranges::stable_sort(winners, std::greater(), [&](const QString& teamId) { return PlayoffsWins(*this, teamId); });
    winners.resize(played.size() / 2);
    // As the step counts from 1, it is already the index of the next round. For the final it would
    // be past the end, which is why the caller leaves that round out.
    auto& next = *rounds[CurrentPlayoffsStep];
    next.insert(next.end(), winners.begin(), winners.end());
    ListExtensions::Shuffle(next);
    if (CurrentPlayoffsStep == 1 && Rules().Wildcards > 0) ListPlayoffsTeamIds = next;     // now the cup begins
    // Wins count for one round, and kept ones would make the next series look decided. They may go
    // only now that the sort has read them; those of the final stay for FinishPlayoffs.
    for (auto& teamId : played)
        if (auto* stats = GetTeamStatsById(teamId)) stats->ReinitPlayoffsStats();
}

// Elects the best player of the cup with the win that decides the final. This game must already be
// in the stats, or the deciding win would be missed.
void Season::OnFinalPlayed(const GameScore& game) {
    const auto champion = game.IsDraw() ? nullptr : GetTeamById(game.GetWinnerTeamId());
    if (!champion || PlayoffsWins(*this, champion->Id) < Rules().PlayoffsWins.back()) return;
    const auto player = FindCupMvp(game);
    if (!player) return;
    player->AddTitle(Sport::Current().GetAwarder().GetTitle(LeagueDay::BestOfCup, *player));
    CupMvpPlayerId = player->Id;
    DataContainer::Instance().GetPostmanEngine().AddCupMvpMessage(*champion, *player);
}

// Looks only at the winner's players and takes the first of equals. The match needs a winner whom
// the season knows, which OnFinalPlayed has checked.
std::shared_ptr<SportsPlayer> Season::FindCupMvp(const GameScore& lastMatch) const {
    const auto players = GetTeamById(lastMatch.GetWinnerTeamId())->GetListAllPlayers();
    const auto best = std::ranges::max_element(players, {}, [](auto& player) { return player->GetMeritOfWeek(); });
    return best == players.end() ? nullptr : *best;
}

void Season::FinishPlayoffs() {
    Logger::Log("Finishing playoffs");
    const auto& finalists = ListPlayoffsFinaleTeamIds;
    if (finalists.size() < 2) throw std::runtime_error("A knockout without a final");
    PlayoffsChampionTeamId = PlayoffsWins(*this, finalists[1]) >= PlayoffsWins(*this, finalists[0]) ? finalists[1] : finalists[0];
    arePlayoffsFinished = true;

    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    if (const auto* stats = player ? GetTeamStatsById(player->TeamId) : nullptr) {
        // RoundForReputation counts from 1 among the rounds this league plays. Being in that round
        // is enough, whatever the result there.
        const bool hasImpressed = std::ranges::count(*GetPlayoffsRounds()[Rules().RoundForReputation - 1], player->TeamId) > 0;
        if (player->TeamId == PlayoffsChampionTeamId) SouvenirEngine::GetInstance().AddSouvenir(Souvenir::CUP, player->TeamId, GetTeamById(player->TeamId)->ToString());
        player->UpdateCareerModeReputation(player->TeamId == PlayoffsChampionTeamId, hasImpressed, stats->Percentage());
        if (IsEpicMode()) ChangeDdaLevel(player->TeamId == PlayoffsChampionTeamId ? 1 : -1);
        if (IsCollegeMode()) FinishCollegeSeason(*GetTeamById(player->TeamId));
    }
    container.GetPostmanEngine().SendCupChampionMessage(*GetTeamById(PlayoffsChampionTeamId));
}
