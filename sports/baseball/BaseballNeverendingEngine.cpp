/*
 * Adds a last chapter to the common story: ten challenge games against Zoderurivu.
 * OnSeasonFinished opens it after enough wins over the rival, GetRandomEvent offers the challenges
 * during the season, and OnGamePlayed passes a finished challenge on to be counted. The state lies
 * in PlayerProfile, so the methods here just read it and move it on. The tenth game either ends
 * the story with a reward or leaves the chapter open for a retry.
 */
#include "BaseballNeverendingEngine.h"
#include "BaseballBatter.h"
#include "BasePostmanEngine.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"

// Compares by the order of the chapters, so one placed after Challenger counts as started too.
bool BaseballNeverendingEngine::HasStartedZoderurivuChapter(const PlayerProfile& player) const { return player.CurrentChapter >= Challenger; }

// Needs all ten games and no more wins than losses: 5–5 is lost, 6–4 is not. The chapter must
// still be Challenger.
bool BaseballNeverendingEngine::HasLostZoderurivuChapter(const PlayerProfile& player) {
    return player.CurrentChapter == Challenger && player.GetZoderurivuGamesPlayed() >= CHALLENGES && player.ZoderurivuWins <= player.ZoderurivuLoses;
}

void BaseballNeverendingEngine::RetryZoderurivuChapter(PlayerProfile& player) {
    if (HasLostZoderurivuChapter(player)) player.RetryZoderurivuChapter();
}

QString BaseballNeverendingEngine::GetZoderurivuFirstDialog(const SportsTeam& team) const {
    const auto best = team.GetBestPlayer();
    // PLAYER is empty when the club has no best player.
    return Write(data.ZoderurivuFirstDialog, {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}, {"PLAYER", best ? best->Name : ""}});
}

// Batters only: he has a pitcher.
std::vector<std::shared_ptr<SportsPlayer>> BaseballNeverendingEngine::GetLegends() const {
    auto legends = NeverendingEngine::GetLegends();
    // GetGreatness casts each legend to a batter by reference, which throws for anybody else, so
    // the others must go here.
    std::erase_if(legends, [](auto& legend) { return !dynamic_cast<const BaseballBatter*>(legend.get()); });
    return legends;
}

double BaseballNeverendingEngine::GetGreatness(const SportsPlayer& legend) const { return dynamic_cast<const BaseballBatter&>(legend).CareerOps(); }

void BaseballNeverendingEngine::OnSecretUnlocked(const SportsTeam& team, IPostmanEngine& postman) { postman.SendUnlockedSecretMessage(team); }

void BaseballNeverendingEngine::OnSeasonFinished(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWonCup, IPostmanEngine& postman) {
    constexpr int ENOUGH_WINS = 150;
    // Read before the base class runs, as that gets the profile by reference and may move the
    // chapter on.
    const bool hasReigned = player.CurrentChapter == MorvanesReign && rival && !player.IsMorvaneDisabled;
    NeverendingEngine::OnSeasonFinished(player, team, rival, hasWonCup, postman);
    // Strictly more than 150 games. With 3 games a meeting, 50 wins make 150 and are not enough,
    // while 51 make 153 and are.
    if (hasReigned && team.RivalryWins * data.GamesPerMeeting > ENOUGH_WINS) StartZoderurivuChapter(player, team, *rival, postman);
}

void BaseballNeverendingEngine::StartZoderurivuChapter(PlayerProfile& player, const SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) const {
    constexpr double MONEY = 10;
    player.StartNewChapter(Challenger);
    SendAboutRival(ZODERURIVU, BasePostmanEngine::ZODERURIVU_TAG, data.ListZoderurivuStartMessages, team, rival, postman);
    rival.AddMoneyBonus(MONEY);
}

std::optional<PreparedRandomEvent> BaseballNeverendingEngine::GetRandomEvent(const PlayerProfile& player, Season& season, const SportsTeam& team) const {
    constexpr int FIRST_DAY = 14, LAST_DAY = 92;                // percent of the season
    const int days = season.DaysInSeason();
    const bool isPlaying = player.CurrentChapter == Challenger && player.HasAcceptedToPlayZoderurivu && player.GetZoderurivuGamesPlayed() < CHALLENGES;
    const bool isTime = season.CurrentDay >= DayOf(FIRST_DAY, days) && season.CurrentDay <= DayOf(LAST_DAY, days);
    // While a challenge is already waiting for the next game, no other is offered. Both ends of
    // the span of days are included.
    if (!isPlaying || !isTime || player.IsNextGameZoderurivuChallenge) return {};
    return data.ZoderurivuRandomEvents.GetRandomEvent(player, season, team, data.ZoderurivuChallengeProbability);
}

void BaseballNeverendingEngine::OnGamePlayed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWon, bool isInPlayoffs, IPostmanEngine& postman) {
    NeverendingEngine::OnGamePlayed(player, team, rival, hasWon, isInPlayoffs, postman);
    if (player.IsNextGameZoderurivuChallenge) OnZoderurivuGameEnded(player, team, hasWon, postman);
}

void BaseballNeverendingEngine::OnZoderurivuGameEnded(PlayerProfile& player, SportsTeam& team, bool hasWon, IPostmanEngine& postman) const {
    // The result goes into the profile before the count is read, so that the tenth game itself can
    // close the chapter.
    player.OnZoderurivuGameEnded(hasWon);
    if (player.GetZoderurivuGamesPlayed() < CHALLENGES) return;
    // The chapter stays at Challenger after a loss, which is what HasLostZoderurivuChapter looks
    // for when a retry is asked for.
    if (player.ZoderurivuWins <= player.ZoderurivuLoses) return postman.SendZoderurivuLossMessage(team);
    player.StartNewChapter(End);
    team.AddTrainingPoints(data.ZoderurivuTrainingPointsReward);
    postman.SendZoderurivuWinMessage(team);
}
