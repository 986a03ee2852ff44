/*
 * Picks and fills the commentator's lines for goals, stops, fouls and cards. The three public
 * methods decide whether anything is said and who is the main person, then hand over to Fill,
 * which samples a line for the trigger and replaces its tokens. An empty string means that nothing
 * is said.
 */
#include "SoccerInGameMessages.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "SoccerGame.h"
#include "SoccerTeam.h"
#include "StringExtensions.h"

SAVED(SoccerInGameMessage, ListTriggers, Content)
SAVED(SoccerInGameMessages, ProbabilityForStopMessage, ProbabilityForFoulMessage, ListMessages)

QString SoccerInGameMessages::OnGoal(const SoccerGame& game, const SoccerPlayer& kicker, const SoccerPlayer& goalie) const {
    return Fill(game, SoccerInGameMessage::GOAL, kicker, "KICKER", goalie, "GOALIE");
}

QString SoccerInGameMessages::OnStop(const SoccerGame& game, const SoccerPlayer& kicker, const SoccerPlayer& goalie) const {
    // With the default of 10, a roll of 9 speaks and a roll of 10 stays silent.
    if (RandomExtension::RollD100() >= ProbabilityForStopMessage) return {};
    return Fill(game, SoccerInGameMessage::STOP, kicker, "KICKER", goalie, "GOALIE");
}

QString SoccerInGameMessages::OnFoulOrCard(const SoccerGame& game, const SoccerPlayer& defender, const SoccerPlayer& attacker,
                                           bool isCard) const {
    // A card skips the roll, so silence by chance is for plain fouls.
    if (!isCard && RandomExtension::RollD100() >= ProbabilityForFoulMessage) return {};
    // The attacker goes first, so PLAYER and the gendered texts follow him, even when the card is
    // the defender's.
    return Fill(game, isCard ? SoccerInGameMessage::CARD : SoccerInGameMessage::FOUL, attacker, "ATTACKER", defender, "DEFENDER");
}

// Names go in last: whatever people and clubs are called stays as it is.
QString SoccerInGameMessages::Fill(const SoccerGame& game, SoccerInGameMessage::MessageTrigger trigger, const SoccerPlayer& player,
                                   const char* token, const SoccerPlayer& other, const char* otherToken) const {
    std::vector<const SoccerInGameMessage*> lines;
    // The pointers lead into ListMessages, which this const method leaves alone. A line that names
    // a trigger twice is still added once.
    for (auto& message : ListMessages)
        if (std::ranges::count(message.ListTriggers, trigger)) lines.push_back(&message);
    // Leaves before Sample, which needs something to choose from.
    if (lines.empty()) return {};

    const auto bold = [](const SoccerPlayer& person) { return StringExtensions::Bold(person.Name); };
    // One flip for both clubs, so a line never mixes a city with a club name.
    const bool sayCities = RandomExtension::GetRandomBool();
    const auto club = [&](const SoccerTeam& team) { return sayCities ? team.City : "the " + team.Name; };
    const auto& engine = DataContainer::Instance().ProceduralTextEngine;
    const QString text = engine.ReplaceGenderTexts(engine.ReplaceAllProceduralText(ListExtensions::Sample(lines)->Content), player);
    // TEAM is the home club and TEAM2 the visitor, whoever acted. The score has the home goals
    // first: 2 at home and 1 away give "2–1".
    return engine.FillTokens(text, {{token, bold(player)}, {otherToken, bold(other)}, {"PLAYER", bold(player)},
                                    {"TEAM2", club(*game.VisitorTeam)}, {"TEAM", club(*game.HomeTeam)},
                                    {"SCORE", QString("%1–%2").arg(game.HomeScore).arg(game.VisitorScore)}});
}
