#pragma once
#include "Awarder.h"

// Baseball's votes: a batter and a pitcher have each their own.
class BaseballAwarder : public Awarder {
public:
    void OnLeagueFinished(Season& season) const override;
    int GetTitle(LeagueDay::Event award, const SportsPlayer& winner) const override;

protected:
    bool CanWin(const Season& season, LeagueDay::Event award, const SportsPlayer& player) const override;
    bool HasWinnerOfEachKind(LeagueDay::Event award) const override { return award != LeagueDay::DefenderOfYear; }
    void OnElected(Season& season, LeagueDay::Event award, const SportsPlayer& winner, SportsTeam& team) const override;
    double GetCoachScore(Season& season, const SportsTeam& team) const override;
};
