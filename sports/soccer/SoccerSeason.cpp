/*
 * Gives the shared season its soccer behaviour: playing a match, counting ties and goals,
 * injuries, transfer money, training, trades between clubs and the yearly pick of a foreign
 * prospect. Most methods are hooks that override the base season, and several call the base
 * version first or last, where the order matters. The clubs in ListTeams are the state they share.
 * What the user does is often answered by the computer's clubs in the same call, as in training
 * and in the international pick.
 */
#include "SoccerSeason.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "SoccerGame.h"
#include "SoccerMinorTeam.h"
#include "SoccerTrader.h"

SAVED(SoccerSeason, ListTeams, ListTeamsStats, freeAgentsTeam, ListPlayoffsWildcardTeamIds, ListPlayoffsFirstRoundTeamIds,
      ListPlayoffsSecondRoundTeamIds, CurrentPlayoffsStep, IsEasyMode, IsAcceptingTradeNotifications, MvpPlayerId, RotyPlayerId,
      GoalYearPlayerId)

void SoccerSeason::PlayGame(GameScore& gameScore) {
    const auto home = GetTeamById(gameScore.homeTeamId), visitor = GetTeamById(gameScore.visitorTeamId);
    // Both sides are put in order before the game is built from them. Both ids must belong to
    // clubs of this season.
    home->OrganizePositions();
    visitor->OrganizePositions();
    SoccerGame game(home, visitor);
    // The config must be in place before the first action, as it tells the game whether this is a
    // playoff match.
    game.GameConfig = SoccerGameConfig(*SeasonConfig, DataContainer::Instance().getPlayerTeamId(), IsInPlayoffs());
    while (!game.IsFinished()) game.PlayNextAction();
    // The cast throws std::bad_cast if the score is not a soccer one.
    dynamic_cast<SoccerGameScore&>(gameScore).InitFromGame(game);
}

// The order is the order of play, from the first round to the finale.
std::vector<std::vector<QString>*> SoccerSeason::GetPlayoffsRounds() {
    return TakeRounds({&ListPlayoffsWildcardTeamIds, &ListPlayoffsFirstRoundTeamIds, &ListPlayoffsSecondRoundTeamIds, &ListPlayoffsFinaleTeamIds});
}

// Five all-star titles, two MVP titles or legendary status are enough alone. Otherwise age, games,
// rating and level must all fit; with 40 days in a season, that means at least 201 games.
bool SoccerSeason::IsPlayerWorthyOfTheHall(const SportsPlayer& player) const {
    const auto titles = [&](int title) { return std::ranges::count(player.ListTitles, title); };
    if (titles(SoccerPlayer::TITLE_ALL_STAR) > 4 || titles(SoccerPlayer::TITLE_MVP) > 1 || player.IsLegendary()) return true;
    const bool hasLongCareer = player.Age >= 28 && player.PlayedGames() > 5 * SoccerGameConsts::DAYS_IN_SEASON;
    return hasLongCareer && player.GetPlayerRating() >= 91 && player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR;
}

// SoccerSeasonHistory::SetSeasonStats reads these three ids, so the old season has to be recorded
// before this runs.
void SoccerSeason::RestartSeason() {
    Season::RestartSeason();
    MvpPlayerId = RotyPlayerId = GoalYearPlayerId = QString();
}

void SoccerSeason::AddTeamTitlesAtSeasonEnd(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) {
    Season::AddTeamTitlesAtSeasonEnd(playerTeam, postmanEngine);
    const auto champion = GetTeamById(PlayoffsChampionTeamId);
    // Only a computer's champion is paid, and only below the limit: one with 49 gets the 5, one
    // with 50 does not.
    if (champion->Id != playerTeam.Id && champion->TransferMoney < 50) champion->AddTransferMoney(5);
}

void SoccerSeason::OnDayPlayed() {
    // The equality holds on a single day, so clubs consider a rebuild once a season: with 40 days,
    // when CurrentDay is 19.
    if (!IsPreseason && CurrentDay + 1 == DaysInSeason() / 2)
        for (auto& team : ListTeams) team->ConsiderRebuildAtMidSeason(*GetTeamStatsById(team->Id));
}

// Null when the match has no best attacker. He is looked up in the winner's squad, so the match
// must have a winner.
std::shared_ptr<SportsPlayer> SoccerSeason::FindCupMvp(const GameScore& lastMatch) const {
    const auto* best = dynamic_cast<const SoccerGameScore&>(lastMatch).GetBestAttacker();
    return best ? GetTeamById(lastMatch.GetWinnerTeamId())->GetPlayerById(best->PlayerId) : nullptr;
}

void SoccerSeason::OnOffseasonStarted(SportsTeam& team) { dynamic_cast<SoccerTeam&>(team).AddFakeMinorPlayers(*SeasonConfig, 3, true); }

void SoccerSeason::OnContractsExpired(SportsTeam& sportsTeam, bool isManagedByComputer) {
    constexpr double MIN_TRANSFER_MONEY = 5;
    auto& team = dynamic_cast<SoccerTeam&>(sportsTeam);
    // The reset comes first because the top-up is measured from the new amount: a club left with 2
    // asks for 3. The user's club gets the reset alone.
    team.ResetTransferMoney();
    // A club that has nothing left for transfers takes a little from what the salaries leave.
    if (isManagedByComputer) team.AddMoneyFromPayrollToTransferMoney(MIN_TRANSFER_MONEY - team.TransferMoney);
}

void SoccerSeason::CompleteSquad(SportsTeam& team, bool isManagedByComputer) {
    if (isManagedByComputer) dynamic_cast<SoccerTeam&>(team).FindSoundPlayers(DataContainer::Instance().GetListLastNames());
    Season::CompleteSquad(team, isManagedByComputer);
}

void SoccerSeason::UpdateTeamStatsAfterGame(const GameScore& game, SportsTeam& team, SportsTeamStats& teamStats) {
    const bool isHome = team.Id == game.homeTeamId;
    auto& stats = dynamic_cast<SoccerTeamStats&>(teamStats);
    if (game.IsDraw()) ++stats.Ties;
    // Playoff goals stay out, so the goal figures remain those of the regular season, while ties
    // count in both. For the visitor of a 2:1 match this adds 1 scored and 2 taken.
    if (!IsInPlayoffs()) {
        stats.GoalsScored += game.GetTeamScore(isHome);
        stats.GoalsTaken += game.GetTeamScore(!isHome);
    }
    Season::UpdateTeamStatsAfterGame(game, team, stats);
}

int SoccerSeason::DrawInjuryDays(const SportsPlayer& player) const {
    const int days = RandomExtension::NextInt(1, 20) * (SeasonConfig->AreHardInjuriesEnabled ? 2 : 1);
    // The extra days for players over 32 are added after the doubling: a draw of 7 with hard
    // injuries gives 14, and an extra 4 makes 18.
    return player.Age > 32 ? days + RandomExtension::NextInt(1, 10) : days;
}

std::vector<TradeOffer> SoccerSeason::TradeBetweenClubs(const QString& playerTeamId) {
    std::vector<TradeOffer> forUser;
    for (auto& offer : SoccerTrader::GenerateTradeOffersBetweenTeams(*this, playerTeamId)) {
        const auto first = GetTeamById(offer.proposingTeamId), second = GetTeamById(offer.secondTeamId);
        // Offers to the user are only collected for him to answer; the others are carried out at
        // once, or dropped if a club can't be found.
        if (offer.secondTeamId == playerTeamId) forUser.push_back(offer);
        else if (first && second) SoccerTrader::AcceptTrade(offer, *first, *second);
    }
    return forUser;
}

void SoccerSeason::TrainPlayer(SoccerPlayer& player, SoccerTeam& team, SoccerPlayer::TrainingType type) {
    const auto train = [&](SoccerPlayer& trained, SoccerTeam& club) {
        // The price is taken before the training, since afterwards the next level would be a
        // different one.
        club.AddTrainingPoints(-trained.GetNextTrainingLevelPriceOf(type));
        trained.TrainPlayer(type);
    };
    train(player, team);
    for (auto& other : ListTeams) {
        // This is a copy, so the erase below leaves the squad alone. The user's club gets an empty
        // list, for which max_element returns end and nobody is trained twice.
        auto candidates = other->Id == team.Id ? SoccerPlayerList() : other->ListPlayers;
        std::erase_if(candidates, [&](auto& candidate) { return !candidate->CanBeTrained(type); });
        const auto best = std::ranges::max_element(candidates, {}, [](auto& candidate) { return candidate->GetPlayerRating(); });
        if (best != candidates.end()) train(**best, *other);
    }
    if (RandomExtension::RollD100() <= 5) DataContainer::Instance().GetPersonaEngine().AddTrainingMessage(player, team);
}

// The user's pick joins his minor team; every other club finds a young player of its own.
void SoccerSeason::OnInternationalPickDone(SportsTeam& playerTeam, const std::shared_ptr<SportsPlayer>& prospect) {
    auto& container = DataContainer::Instance();
    const auto minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(container.GetMinorTeam());
    // No prospect means that the user adds nobody; the other clubs still get theirs and the pick
    // still counts as done.
    if (prospect && minorTeam) {
        minorTeam->AddPlayerToMinorTeam(std::dynamic_pointer_cast<SoccerPlayer>(prospect));
        container.SaveMinorTeam();
    }
    for (auto& team : ListTeams) {
        if (team->Id == playerTeam.Id) continue;
        // Drawn once per club, so that a player's name, continent and city belong together.
        const auto& continent = ListExtensions::Sample(ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents);
        for (auto& player : team->AddFakeMinorPlayers(*SeasonConfig, 1, false)) {
            player->Name = ListExtensions::Sample(continent.ListNames);
            player->ContinentId = continent.Id;
            player->OriginCity = ListExtensions::Sample(continent.ListCities);
        }
    }
    hasPickedInternationalProspect = true;
}
