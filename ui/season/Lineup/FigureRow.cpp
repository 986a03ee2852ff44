#include "FigureRow.h"
#include "NumberExtensions.h"
#include "QuindrelComponent.h"
#include "SoccerPlayer.h"
#include "SoccerSeasonHistory.h"

using namespace NumberExtensions;

namespace {

QString Whole(int number) { return QString::number(number); }
QString Rounded(double ratio) { return QString::number(RoundHalfToEven(ratio * 100)) + "%"; }
QString Truncated(double ratio) { return QString::number(WholePercent(ratio)) + "%"; }

// Of a season: a player's running one and one that is over have the same figures.
QStringList ForOutfield(const auto& season) {
    return {Whole(season.SeasonGoals), Whole(season.SeasonAssists), ToSimplePercentageString(season.SeasonXg), Whole(season.SeasonShots),
            Rounded(season.GetSeasonShootingPercentage()), Rounded(season.GetSeasonPassingCompletion()),
            ToSimplePercentageString(season.GetSeasonInterceptionsPerGame()), Whole(season.SeasonFouls), Whole(season.SeasonYellowCards),
            Whole(season.SeasonRedCards)};
}

QStringList ForGoalie(const auto& season) {
    return {Whole(season.SeasonGoals), Whole(season.GetGoalieSeasonShotsOnTarget()), Whole(season.SeasonStops),
            Truncated(season.GetSeasonSavePercentage()), Whole(season.GoalieSeasonWins), Whole(season.GoalieSeasonDraws),
            Whole(season.GoalieSeasonLoses), Whole(season.GoalieSeasonCleanSheets), Truncated(season.GetSeasonCleanSheetPercentage())};
}

QStringList CareerOf(const SoccerPlayer& player) {
    if (player.IsGoalie())
        return {Whole(player.Goals()), Whole(player.GetGoalieShotsOnTarget()), Whole(player.Stops()), Truncated(player.GetSavePercentage()),
                Whole(player.GoalieWins()), Whole(player.GoalieDraws()), Whole(player.GoalieLoses()), Whole(player.GoalieCleanSheets()),
                Truncated(player.GetCleanSheetPercentage())};
    return {Whole(player.Goals()), Whole(player.Assists()), ToSimplePercentageString(player.GetxG()), Whole(player.Shots()),
            Rounded(player.GetCareerShootingPercentage()), Rounded(player.GetCareerPassingCompletion()), "", Whole(player.Fouls()),
            Whole(player.YellowCards()), Whole(player.RedCards())};
}

QVariantList Table(bool isGoalie, const std::vector<QStringList>& columns) {
    QVariantList rows;
    const QStringList names = QuindrelComponent::GetStringArray(isGoalie ? "player_figures_goalie" : "player_figures");
    for (int i = 0; i < names.size(); ++i) {
        FigureRow row{names[i], {}};
        for (auto& column : columns) row.values << column.value(i);
        if (!row.values.join("").isEmpty()) rows << QVariant::fromValue(row); // a career has no balls won a match
    }
    return rows;
}

}

QVariantList GetFigures(const SoccerPlayer& player, bool hasSeason) {
    if (!hasSeason) return Table(player.IsGoalie(), {CareerOf(player)});
    return Table(player.IsGoalie(), {player.IsGoalie() ? ForGoalie(player) : ForOutfield(player), CareerOf(player)});
}

QVariantList GetFigures(const SoccerPlayerHistory& history) {
    const bool isGoalie = history.SeasonStops > 0;
    return Table(isGoalie, {isGoalie ? ForGoalie(history) : ForOutfield(history)});
}
