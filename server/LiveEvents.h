#pragma once
#include "Competition.h"

// Twice a week, from Monday and from Thursday on, something that turns the game upside down.
class LiveEvents : public Competition {
public:
    explicit LiveEvents(World& world);

    void Describe(PondleUser& user, const CoachAccount& account) const;
    LiveEvent Describe() const;
    PondleUser Draw(const CoachAccount& account) { return DrawOpponent(account); }
    std::optional<int> OnPlayed(const CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore);     // points; none: too late

private:
    int GetNumber(qint64 time) const override;
    qint64 GetStart(int number) const override;
    QString GetTitle(int number) const override;
    void PlayRival(Competitor& rival, qint64 time) override;
};
