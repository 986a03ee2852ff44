#include "SportsTeam.h"
#include "GameConsts.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(SportsTeam, Id, City, Name, Color, Logo, CustomLogoUrl, CustomBackgroundUrl, Conference, TrainingPoints, CoachName, CoachingStyle,
      teamMoney, OriginalTeamMoney, Streak, L10, ListTeamTitles, popularity, Elo, RivalTeamId, RivalryWins, RivalryLosses,
      HasRecentlyWonAgainstRival, OverallWins, OverallLosses, OverallPlayoffsWins, OverallPlayoffsLosses, OverallTies, DraftOrder,
      EconomyStrategy, EconomyIsRebuilding, PayrollBoostersUsed, PreviousPowerRanking, SkillPoints, JerseyMainColor, JerseySecondaryColor,
      JerseyAccentColor, JerseyPattern, IsFreeAgents)

SportsTeam::SportsTeam() : Id(RandomExtension::GenerateShortId()) {}

void SportsTeam::SetPopularity(int value) { popularity = std::clamp(value, 1, GameConsts::MAX_FANS_POPULARITY); }
void SportsTeam::AddTrainingPoints(int points) { TrainingPoints = std::max(0, TrainingPoints + points); }
void SportsTeam::AddSkillPoints(int points) { SkillPoints = std::max(0, SkillPoints + points); }
void SportsTeam::addElo(double bonus) { Elo = int(Elo + bonus); }
int SportsTeam::GetAwardsCount(int award) const { return int(std::ranges::count(ListTeamTitles, award)); }

void SportsTeam::UpdateStreak(bool win, bool isPlayoffs, bool isTie) {
    if (isTie) {
        ++OverallTies;
        return;
    }
    ++(win ? OverallWins : OverallLosses);
    if (isPlayoffs) ++(win ? OverallPlayoffsWins : OverallPlayoffsLosses);

    const QString result = win ? "W" : "L";
    const int length = Streak.startsWith(result) ? Streak.mid(1).toInt() : 0;
    Streak = result + QString::number(length + 1);
    L10 = (L10 + result + "#").right(2 * 10);
}

void SportsTeam::HasPlayedAgainstRival(bool hasPlayed, bool hasWon) {
    if (!hasPlayed) return HasRecentlyWonAgainstRival.reset();
    HasRecentlyWonAgainstRival = hasWon;
    ++(hasWon ? RivalryWins : RivalryLosses);
}

// A new coach brings his own idea of money, and starts over. One family never leaves its club.
void SportsTeam::ChangeCoach(const QString& newCoachName) {
    if (!CoachName.contains("Morvane")) CoachName = newCoachName;
    const int roll = RandomExtension::RollD100();
    EconomyStrategy = roll >= 95 ? ECONOMY_STRATEGY_RESTRICTIVE
                      : roll > 85 ? ECONOMY_STRATEGY_VERY_RESTRICTIVE
                      : roll > 75 ? ECONOMY_STRATEGY_NO_LONG_CONTRACT
                      : roll > 65 ? ECONOMY_STRATEGY_SABERMETRICS
                      : roll > 50 ? ECONOMY_STRATEGY_NEGOTIATE
                                  : ECONOMY_STRATEGY_REGULAR;
    StartRebuilding();
}

int SportsTeam::ResetFaContracts() {
    return int(std::ranges::count_if(GetListAllPlayers(), [](auto& player) {
        return player->CurrentContract && player->CurrentContract->ExpiresFaStatus();
    }));
}

void SportsTeam::EditJerseyColors(const QString& mainColor, const QString& secondaryColor, const QString& accentColor) {
    const auto rgb = [](const QString& color) { return color.right(6).toUpper(); };
    JerseyMainColor = rgb(mainColor);
    JerseySecondaryColor = rgb(secondaryColor);
    JerseyAccentColor = rgb(accentColor);
}
