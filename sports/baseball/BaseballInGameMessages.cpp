/*
 * Picks a line of commentary after a home run or a strikeout and fills in names, score and
 * distance. Most hits end in an empty string: the inning and the result must fit, then a draw must
 * succeed, and a suitable line must exist. Both sides must be bound to their clubs, whose names
 * are read here.
 */
#include "BaseballInGameMessages.h"
#include "BaseProceduralTextEngine.h"
#include "BaseballGame.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "StringExtensions.h"

SAVED(BaseballInGameMessage, ListTriggers, Content)
SAVED(BaseballInGameMessages, ProbabilityForHomerunMessage, ProbabilityForStrikeoutMessage, ListMessages)

// In the first inning nobody listens yet, and in the last ones the match speaks for itself.
QString BaseballInGameMessages::ShouldShowMessage(const BaseballGame& game, GameHit::Result lastHit, const BaseballBatter& lastBatter,
                                                  const BaseballPitcher& lastPitcher) const {
    using Message = BaseballInGameMessage;
    constexpr int FIRST_INNING = 2, LAST_INNING = 8, SHORTEST = 360, LONGEST = 444;
    const bool isHomerun = lastHit == GameHit::HOMERUN;
    if (game.IsFinished || game.currentInning < FIRST_INNING || game.currentInning > LAST_INNING || (!isHomerun && lastHit != GameHit::STRIKEOUT)) return {};
    // Rolled before the lines are searched, with a separate chance for each of the two results.
    if (RandomExtension::RollD100() >= (isHomerun ? ProbabilityForHomerunMessage : ProbabilityForStrikeoutMessage)) return {};

    // The cast gives both branches one type, so the reference is to the player himself and not to
    // a copy.
    const SportsPlayer& subject = isHomerun ? static_cast<const SportsPlayer&>(lastBatter) : lastPitcher;
    // A rookie gets no line meant for all-stars, and anybody else none meant for rookies. Lines
    // with neither trigger suit both.
    const auto unfit = subject.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? Message::ALL_STAR : Message::ROOKIE;
    std::vector<const Message*> lines;
    for (auto& message : ListMessages)
        if (std::ranges::count(message.ListTriggers, isHomerun ? Message::HOMERUN : Message::STRIKEOUT) && !std::ranges::count(message.ListTriggers, unfit))
            lines.push_back(&message);
    if (lines.empty()) return {};

    // Drawn once for both clubs, so a line never mixes a city with a club's name.
    const bool sayCities = RandomExtension::GetRandomBool();
    const auto club = [&](const BaseballGameSide& side) { return sayCities ? side.Team->City : "the " + side.Team->Name; };
    const QString batter = StringExtensions::Bold(lastBatter.Name), pitcher = StringExtensions::Bold(lastPitcher.Name);
    return DataContainer::Instance().ProceduralTextEngine.Write(
        ListExtensions::Sample(lines)->Content,
        {{"PLAYER", batter}, {"BATTER", batter}, {"PITCHER", pitcher}, {"TEAM2", club(game.Visitor)}, {"TEAM", club(game.Home)},
         {"SCORE", QString("%1–%2").arg(game.Home.Score).arg(game.Visitor.Score)},
         {"DISTANCE", QString("%1ft").arg(RandomExtension::NextInt(SHORTEST, LONGEST))}}, lastBatter);
}
