/*
 * Holds what belongs to the user himself and not to one game: progress in the saga and the battle
 * pass, tutorial, accounts and daily bonus. The short methods here change or read fields; the
 * others are just declared. The tutorial runs from StartTutorial through CompleteTutorialStep to
 * FinishTutorial, and the step number together with the finished flag tells whether it is going
 * on.
 */
#pragma once
#include "MpProgression.h"

#include <QDateTime>

class Season;

// The user across all his games.
class GlobalPlayerProfile {
public:
    ::SagaProgression SagaProgression;
    ::BattlePassProgression BattlePassProgression;
    std::vector<QString> ListEventPlayerPurchased;
    int LastSeenLiveEventId = -1;
    bool HasSeenReviewDialog = false;
    int CurrentTutorialStep = 0;            // 0: not started
    bool HasFinishedTutorial = false;
    std::vector<QString> listLoggedTags;
    QDateTime AccountCreationDate;
    int SportsKnowledgeLevel = -1;
    double LastDailyBonus;
    int CurrentDailyBonusDay = 0;
    std::vector<QString> listLiveOpsDisplayedIams;

    GlobalPlayerProfile();

    void OnEventPlayerPurchased(const QString& playerId);
    bool HasUnlockedEventPlayer(const QString& playerId) const;
    void OnNewLiveEventLoaded(int id) { LastSeenLiveEventId = id; }

    void StartTutorial() { CurrentTutorialStep = 1, HasFinishedTutorial = false; }
    void CompleteTutorialStep() { ++CurrentTutorialStep; }
    bool IsTutorialInProgress() const { return CurrentTutorialStep > 0 && !HasFinishedTutorial; }
    // The step number stays, so it is the flag that ends IsTutorialInProgress.
    void FinishTutorial() { HasFinishedTutorial = true; }

    int GetCountOfLoggedInAccounts() const { return int(listLoggedTags.size()); }
    bool AddGamerTagToLoggedInIfNeeded(const QString& tag);
    bool HasAlreadyLoggedInWithAccount(const QString& tag) const;
    // Room for two tags: true with none or one in the list, false from the second on.
    bool CanLogInWithNewTag() const { return listLoggedTags.size() < 2; }

    bool HasNewDailyBonus() const;
    bool UpdateDailyChallengeTime();        // true when the ten days start over
    bool CanClaimDailyBonus(const Season& season, bool hasGameInProgress) const;
    bool HasSeenLiveOpsIam(const QString& id) const;
    void OnIamSeen(const QString& id) { listLiveOpsDisplayedIams.push_back(id); }
};
