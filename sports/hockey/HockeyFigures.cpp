#include "HockeyFigures.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(HockeyFigures, Goals, Assists, Shots, Blocks, Hits, FaceoffWins, FaceoffLosses, PenaltiesTime, HatTricks, GoalsOnIce, GoalsAgainstOnIce,
      Saves, GoalsAgainst, Wins, Loses, Shutouts, QualityStarts, ReallyBadStarts)

using NumberExtensions::Ratio;
using Figures = HockeyFigures;

double HockeyFigures::ShootingPercentage() const { return Ratio(Goals, Shots); }
double HockeyFigures::FaceoffWinPercentage() const { return Ratio(FaceoffWins, FaceoffWins + FaceoffLosses); }
double HockeyFigures::SavePercentage() const { return Ratio(Saves, ShotsAgainst()); }

HockeyFigures& HockeyFigures::operator+=(const HockeyFigures& other) {
    static constexpr int Figures::*ALL[] = {
        &Figures::Goals, &Figures::Assists, &Figures::Shots, &Figures::Blocks, &Figures::Hits, &Figures::FaceoffWins, &Figures::FaceoffLosses,
        &Figures::PenaltiesTime, &Figures::HatTricks, &Figures::GoalsOnIce, &Figures::GoalsAgainstOnIce, &Figures::Saves, &Figures::GoalsAgainst,
        &Figures::Wins, &Figures::Loses, &Figures::Shutouts, &Figures::QualityStarts, &Figures::ReallyBadStarts};
    static_assert(sizeof(Figures) == std::size(ALL) * sizeof(int), "every figure is added up");
    for (const auto figure : ALL) this->*figure += other.*figure;
    return *this;
}
