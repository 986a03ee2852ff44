#pragma once
#include "ChallengeModel.h"
#include "WatchedMatchScreen.h"

class GameScore;

// The user's match in the league. It is kept after each action, so that it goes on wherever it was left, and its result ends in the
// league's books.
class AbstractMatchScreen : public WatchedMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each sport has its own")
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

protected:
    // What only the sport knows, besides: OpenGame goes on with the match that was left, or with the one of today, and PlayAction keeps it.
    virtual std::shared_ptr<GameScore> BookResult() = 0;            // into the league's schedule
    virtual std::vector<std::pair<ChallengeModel::ChallengeType, int>> CountForChallenges(const GameScore& result) const = 0;
    virtual int CountForGoal(const GameScore&, const QString& /*playerId*/, int /*goalType*/) const { return 0; }     // of the favourite

    std::shared_ptr<GameScore> MeetOpponent();      // of today; none when there is no match left to play

private:
    void CloseGame() override;
    void AccomplishChallenges(const GameScore& result) const;
};
