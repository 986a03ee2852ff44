/*
 * Keeps the state of one of the user's games as public fields, with small methods for the usual
 * changes. Other code can set the fields directly, so a rule such as a list without doubles holds
 * only where the methods are used. Two stories are followed by counters and flags, and a session
 * map by a shared state that is there from StartSessionMap to FinishSessionMap.
 */
#pragma once
#include "RandomEvent.h"
#include "SessionMap.h"

#include <array>

struct TeamName;

// The user within one of his games: his club, his name among coaches, what he has collected, where the stories stand.
class PlayerProfile {
public:
    QString TeamId;
    int SeasonsCount = 1;
    // A last bonus at 0 lies so far back that HasNewDailyBonus is true in a new game.
    double LastDailyChallengesGen = 0, LastWeeklyChallengesGen = 0, LastDailyBonus = 0;
    int CurrentDailyBonusDay = 0;           // 0 to 9
    int FavoriteStatsDisplay = 0;
    int FirstStatsDisplay = -1, SecondStatsDisplay = -1, ThirdStatsDisplay = -1;
    int PitcherFirstStatsDisplay = -1, PitcherSecondStatsDisplay = -1, PitcherThirdStatsDisplay = -1;
    int CurrentChapter = 1, LastSentPlotMessageId = -1, LastSentRivalMessageId = -1;
    // Xp counts towards the next level and goes back to 0 with it; OnMorvaneGamePlayed doesn't let
    // the reputation fall below 0.
    int MorvaneXp = 0, MorvaneLevel = 1, MorvaneReputation = 20;
    std::vector<int> ListUnlockedSecrets, ListReceivedMorvaneMessages;
    bool IsMorvaneBeaten = false, IsMorvaneDisabled = false;
    bool IsNextGameZoderurivuChallenge = false;
    int ZoderurivuWins = 0, ZoderurivuLoses = 0;
    bool HasAcceptedToPlayZoderurivu = false;
    int FriendshipPoints = 0;
    // After a season the coach's is kept at -10 or more and the owner's from -10 to 15.
    int PlayersReputation = 0, PressReputation = 0, CoachReputation = 0, OwnerReputation = 2;
    std::vector<QString> ListUniqueEvents;
    std::vector<RandomEventSavedData> ListSavedEventsData;
    bool HasPassedWelcomeMessage = false;
    std::vector<QString> ListLegendaryPlayersCollected, ListUnlockedLogos;
    bool HasPlayedProdigy = false;
    // Null while no session map is going on. It bears the name of its type, so the type needs the
    // leading colons.
    std::shared_ptr<::SessionMapState> SessionMapState;
    std::vector<QString> listSessionMetadataIds;
    bool IsFirstSave = false;
    bool HasPersonaUnlockedPolls = false, HasPersonaUnlockedCoachAccount = false, HasPersonaUnlockedFanAccount = false;
    bool HasTriedToDownloadCustomLogosAtCreation = false;
    int GamesInSession = 0;

    void IncreaseSeasonsCount() { ++SeasonsCount; }
    void OnDailyChallengesGenerated(double time) { LastDailyChallengesGen = time; }
    void OnWeeklyChallengesGenerated(double time) { LastWeeklyChallengesGen = time; }
    void ForgetFuture();                                // what was done while the clock was wrong has just been done
    bool HasNewDailyBonus() const;
    bool UpdateDailyChallengeTime();                    // true when the ten days start over

    void StartNewChapter(int chapter) { CurrentChapter = chapter; }
    bool OnMorvaneGamePlayed(int reputation, bool hasWon, bool isPlayoffs);     // whether he has become stronger
    // Stays set until OnZoderurivuGameEnded clears it.
    void PrepareZoderurivuChallenge() { IsNextGameZoderurivuChallenge = true; }
    void OnZoderurivuGameEnded(bool hasWon);
    void AcceptsToPlayZoderurivuChapter() { HasAcceptedToPlayZoderurivu = true; }
    // The wins and losses stay; RetryZoderurivuChapter sets them to 0.
    void DisableZoderurivu() { HasAcceptedToPlayZoderurivu = false; }
    void RetryZoderurivuChapter();
    int GetZoderurivuGamesPlayed() const { return ZoderurivuWins + ZoderurivuLoses; }

    void OnDraftEnd() { FriendshipPoints += 5; }
    // The balance isn't looked at: 3 points less a cost of 5 leave -2, so compare them before the
    // call.
    void UseFriendshipPoints(int cost) { FriendshipPoints -= cost; }
    void HasReceivedProdigy() { HasPlayedProdigy = true; }
    void AddCollectedLegend(const QString& uniqueId) { ListLegendaryPlayersCollected.push_back(uniqueId); }
    bool HasUnlockedLogo(const TeamName& teamName) const;
    void UnlockLogo(const TeamName& teamName);
    std::array<int, 3> GetPlayerStatsDisplayConfig() const { return {FirstStatsDisplay, SecondStatsDisplay, ThirdStatsDisplay}; }
    std::array<int, 3> GetPitcherStatsDisplayConfig() const {
        return {PitcherFirstStatsDisplay, PitcherSecondStatsDisplay, PitcherThirdStatsDisplay};
    }

    // A map already going on is replaced by the new one.
    void StartSessionMap(int lives) { SessionMapState = std::make_shared<::SessionMapState>(lives); }
    void FinishSessionMap(const QString& metadataId);
    bool HasPlayedSessionMap(const QString& metadataId) const;

    // The career of a coach.
    void UpdateCareerModeReputation(bool isChampion, bool hasReachedPlayoffs, double winningPercentage);
    void ChangeTeamInCareerMode(const QString& newTeamId);
};
