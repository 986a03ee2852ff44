#pragma once
#include "Competition.h"

// From Monday to Sunday, each week with a rule of its own. Its winner wins it for his franchise too.
class Tournament : public Competition {
public:
    explicit Tournament(World& world);

    void Describe(PondleUser& user, const CoachAccount& account) const;
    MpTournament Describe();
    void Join(const CoachAccount& account);
    PondleUser Draw(const CoachAccount& account);
    std::optional<int> OnPlayed(const CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore);     // points; none: too late

    void JoinFranchise(CoachAccount& account, int franchiseId);
    void LeaveFranchise(CoachAccount& account);

private:
    int GetNumber(qint64 time) const override;
    qint64 GetStart(int number) const override;
    QString GetTitle(int number) const override;
    void PlayRival(Competitor& rival, qint64 time) override;

    static int Count(Competitor& competitor, int ownScore, int otherScore, qint64 time);
};
