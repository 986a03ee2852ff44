/*
 * Works out the changes to a user's game that take more than setting a field: the daily bonus, the
 * Morvane and Zoderurivu stories, logos, session maps and a coach's reputation. The methods change
 * the fields in place and leave the saving to others. Where one returns a bool after a change, it
 * tells that a level or a round of days was completed.
 */
#include "PlayerProfile.h"
#include "Saved.h"
#include "TeamData.h"
#include "TimeUtils.h"

SAVED(PlayerProfile, TeamId, SeasonsCount, LastDailyChallengesGen, LastWeeklyChallengesGen, LastDailyBonus, CurrentDailyBonusDay,
      FavoriteStatsDisplay, FirstStatsDisplay, SecondStatsDisplay, ThirdStatsDisplay, PitcherFirstStatsDisplay, PitcherSecondStatsDisplay,
      PitcherThirdStatsDisplay, CurrentChapter, LastSentPlotMessageId, LastSentRivalMessageId, MorvaneXp, MorvaneLevel, MorvaneReputation,
      ListUnlockedSecrets, ListReceivedMorvaneMessages, IsMorvaneBeaten, IsMorvaneDisabled, IsNextGameZoderurivuChallenge, ZoderurivuWins,
      ZoderurivuLoses, HasAcceptedToPlayZoderurivu, FriendshipPoints, PlayersReputation, PressReputation, CoachReputation, OwnerReputation,
      ListUniqueEvents, ListSavedEventsData, HasPassedWelcomeMessage, ListLegendaryPlayersCollected, ListUnlockedLogos, HasPlayedProdigy,
      SessionMapState, listSessionMetadataIds, IsFirstSave, HasPersonaUnlockedPolls, HasPersonaUnlockedCoachAccount,
      HasPersonaUnlockedFanAccount, HasTriedToDownloadCustomLogosAtCreation, GamesInSession)

namespace {
constexpr int BONUS_DAYS = 10;
}

// A time in the future would hold HasNewDailyBonus at false until the clock had passed it by a
// day, so the three times are cut to now at the latest.
void PlayerProfile::ForgetFuture() {
    for (auto* time : {&LastDailyChallengesGen, &LastWeeklyChallengesGen, &LastDailyBonus}) *time = TimeUtils::NotAfterNow(*time);
}

// A full day has to pass since the last bonus, whatever the calendar says.
bool PlayerProfile::HasNewDailyBonus() const { return LastDailyBonus + TimeUtils::DAY_MS < TimeUtils::GetCurrentTimestamp(); }

bool PlayerProfile::UpdateDailyChallengeTime() {
    LastDailyBonus = TimeUtils::GetCurrentTimestamp();
    // Day 8 becomes 9 and returns false; day 9 becomes 0 and returns true.
    CurrentDailyBonusDay = (CurrentDailyBonusDay + 1) % BONUS_DAYS;
    return CurrentDailyBonusDay == 0;
}

bool PlayerProfile::OnMorvaneGamePlayed(int reputation, bool hasWon, bool isPlayoffs) {
    MorvaneReputation = std::max(0, MorvaneReputation + reputation);
    if (!hasWon) return false;
    MorvaneXp += isPlayoffs ? 3 : 1;
    // Level 1 needs 6 points: six wins, or two in the playoffs. What is over is lost, as 5 points
    // and a playoff win make 8 and then 0.
    if (MorvaneXp < MorvaneLevel + 5) return false;
    MorvaneXp = 0;
    ++MorvaneLevel;
    return true;
}

void PlayerProfile::OnZoderurivuGameEnded(bool hasWon) {
    ++(hasWon ? ZoderurivuWins : ZoderurivuLoses);
    IsNextGameZoderurivuChallenge = false;
}

void PlayerProfile::RetryZoderurivuChapter() {
    HasAcceptedToPlayZoderurivu = true;
    ZoderurivuWins = ZoderurivuLoses = 0;
}

bool PlayerProfile::HasUnlockedLogo(const TeamName& teamName) const { return std::ranges::count(ListUnlockedLogos, teamName.name) > 0; }

void PlayerProfile::UnlockLogo(const TeamName& teamName) {
    if (!HasUnlockedLogo(teamName)) ListUnlockedLogos.push_back(teamName.name);
}

void PlayerProfile::FinishSessionMap(const QString& metadataId) {
    if (!HasPlayedSessionMap(metadataId)) listSessionMetadataIds.push_back(metadataId);
    SessionMapState = nullptr;
}

bool PlayerProfile::HasPlayedSessionMap(const QString& metadataId) const { return std::ranges::count(listSessionMetadataIds, metadataId) > 0; }

// A cup makes a name, a bad year ruins it; owners forgive less.
void PlayerProfile::UpdateCareerModeReputation(bool isChampion, bool hasReachedPlayoffs, double winningPercentage) {
    // Both lines count for a champion who was in the playoffs: 2 points in each reputation.
    if (isChampion) ++CoachReputation, ++OwnerReputation;
    if (hasReachedPlayoffs) ++CoachReputation, ++OwnerReputation;
    else --OwnerReputation;

    // The share of wins runs from 0 to 1. At 0.35 without playoffs the coach loses 2 and the
    // owner's loses 1 and 3, so 2 becomes -2.
    if (winningPercentage < 0.3) CoachReputation -= 8, OwnerReputation -= 3;
    else if (winningPercentage < 0.4) CoachReputation -= 2, OwnerReputation -= 3;
    else if (winningPercentage < 0.5) CoachReputation -= 1, OwnerReputation -= 1;
    // The coach's reputation has no upper limit here.
    CoachReputation = std::max(-10, CoachReputation);
    OwnerReputation = std::clamp(OwnerReputation, -10, 15);
}

void PlayerProfile::ChangeTeamInCareerMode(const QString& newTeamId) {
    CoachReputation = std::max(-10, CoachReputation - 1);
    PlayersReputation = 0;
    OwnerReputation = 4;
    TeamId = newTeamId;
}
