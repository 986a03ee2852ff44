#pragma once
#include "Competition.h"

// Fifty clubs, each stronger than the one below, to be climbed within a month. After each tenth there is a choice to make.
// The world plays the matches itself, with the club that was sent last.
class Tower : public Competition {
public:
    explicit Tower(World& world);

    void Describe(PondleUser& user, const CoachAccount& account) const;
    MpTower Describe(const CoachAccount& account) const;
    MpGameScore Play(const CoachAccount& account);
    MpTowerBonusResponse PickBonus(const CoachAccount& account, int bonus);

    static constexpr int BONUS_PRICES[] = {0, 40, 80};

private:
    int GetNumber(qint64 time) const override;
    qint64 GetStart(int number) const override;
    QString GetName() const override;
    void PlayRival(Competitor& rival, qint64 time) override;
    void GivePrize(CoachAccount& player, int place) override;

    const Club& GetClub(int level);
    static void Climb(Competitor& competitor, qint64 time);

    std::vector<Club> clubs;
};
