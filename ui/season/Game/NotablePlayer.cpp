#include "NotablePlayer.h"
#include "ColorUtils.h"
#include "QuindrelComponent.h"
#include "SoccerGameStats.h"
#include "SoccerTeam.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"

#include <ranges>

NotablePlayer::NotablePlayer(const SoccerPlayer& player, const SoccerTeam& team, const SoccerGameStats& line)
    : name(player.Name), stats(Describe(line)), portrait(TeamUiUtils::GetPortrait(player, team.Color)), shirt(ColorUtils::ParseColor(team.Color)) {}

QString NotablePlayer::Describe(const SoccerGameStats& line) {
    constexpr std::size_t SHOWN = 3;
    struct Figure {
        const char* text;
        int value;
    };
    const Figure goals{"figure_goals", line.Goals}, assists{"figure_assists", line.Assists}, shots{"figure_shots", line.Shots},
        ballsWon{"figure_balls_won", line.Interceptions}, passes{"figure_passes", line.PassesAttempted}, saves{"figure_saves", line.Stops},
        letIn{"figure_let_in", line.Goals}, fouls{"figure_fouls", line.Fouls};
    const std::vector<Figure> byPosition[] = {
        {saves, letIn, passes}, {ballsWon, goals, assists, passes, fouls}, {goals, assists, passes, ballsWon, fouls}, {goals, assists, shots, passes, fouls}};

    QStringList told;
    for (auto& [text, value] : byPosition[std::clamp<int>(line.Position, 0, 3)] | std::views::filter(&Figure::value) | std::views::take(SHOWN))
        told << QuindrelComponent::GetString(text, value, line.PassesCompleted);
    return told.isEmpty() ? QuindrelComponent::GetString("figure_none") : StringExtensions::UcFirst(told.join(", "));
}
