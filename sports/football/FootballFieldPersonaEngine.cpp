/*
 * Turns the last play of a match into a few lines of text. OnPlay reads the game's LastAction,
 * fills the tokens with names, yards and calls, and picks a list of samples by the type of play;
 * what came of it, such as a fumble, a touchdown or a change of sides, follows in that order.
 * Choose takes a sample not yet used from the list, and Add puts the line among the newest. It has
 * to be called after each play, since the game keeps just the last one.
 */
#include "FootballFieldPersonaEngine.h"
#include "BaseProceduralTextEngine.h"
#include "FootballGame.h"
#include "NumberExtensions.h"
#include "Saved.h"
#include "StringExtensions.h"

SAVED(OnFieldSample, message)
SAVED(OnFieldData, listPassFailedMessages, listPassSuccessfulMessages, listReceptionFailedMessages, listPassAndRushMessages, listSackMessages,
      listTurnChangeMessages, listTurnoverMessages, listTouchdownMessages, listRushFailedMessages, listRunningPlaysMessages,
      listRunningQbPlaysMessages, listInterceptionMessages, listPuntMessages, listFieldGoalMessages, listFieldGoalSuccessMessages,
      listFieldGoalFailMessages, listCounteredPlayMessages, listFumbleMessages, listSuccessMessages, listTrainingPointsMessages)

using Action = FootballGameAction;

namespace {

// A loss of one yard is singular as well, hence the absolute value.
QString Yards(int count) { return NumberExtensions::ToGrouped(count) + (std::abs(count) == 1 ? " yard" : " yards"); }

}

void FootballFieldPersonaEngine::OnPlay(const FootballGame& game) {
    const Action& last = game.LastAction;
    const auto &attack = game.GetSide(last.IsHomeAttacking), &defence = game.GetSide(!last.IsHomeAttacking);
    // A negative index stands for nobody, as with a punt without a punter, and gives an empty
    // name.
    const auto nameOf = [](const FootballGameSide& side, int player) { return player < 0 ? QString() : side.Players[player]->Name; };
    const auto callOf = [](const QString& id, bool isOffense) {
        const auto* play = FootballGameStrategies::Get().Find(id, isOffense);
        return play ? play->name : QString();
    };
    QStringList stoppers;
    for (const int defender : last.Defenders) stoppers << nameOf(defence, defender);
    const bool isRun = last.Type == Action::Rush || last.Type == Action::RushFailed;
    // Yards lost after the catch are taken off the pass: 12 caught and 3 lost are told as 9. Yards
    // won after it stay apart in RUSHYARDS.
    const int lostAfterCatch = last.Type == Action::PassAndRush ? std::min(0, last.RushYards) : 0;
    const QString runner = nameOf(attack, last.Runner);
    // The runner serves as receiver, ball carrier and kicker alike, because the game stores all of
    // them in Runner.
    const Tokens tokens = {{"QUARTERBACK", nameOf(attack, last.Passer)}, {"RECEIVER", runner}, {"PLAYER", runner}, {"RUSHYARDS", Yards(last.RushYards)},
                           {"YARDS", Yards(isRun ? last.RushYards : last.Yards + lostAfterCatch)}, {"OFFENSE", callOf(last.OffenseId, true)},
                           {"DEFENSE", callOf(last.DefenseId, false)}, {"DEFENDER", stoppers.value(0)}, {"SACKERS", stoppers.join(" and ")}};

    // The lines of this play start again at the top of the list, above those of the play before.
    said = 0;
    const auto& data = onFieldData;
    const bool isGain = last.Type == Action::Pass || last.Type == Action::PassAndRush || last.Type == Action::Rush;
    switch (last.Type) {
    case Action::PassFailed: Tell(data.listPassFailedMessages, tokens); break;
    case Action::Pass: Tell(data.listPassSuccessfulMessages, tokens); break;
    case Action::ReceptionFailed: Tell(data.listReceptionFailedMessages, tokens); break;
    // A catch followed by a loss is told as a plain pass, with the loss already in YARDS.
    case Action::PassAndRush: Tell(last.RushYards > 0 ? data.listPassAndRushMessages : data.listPassSuccessfulMessages, tokens); break;
    case Action::Sack: Tell(data.listSackMessages, tokens); break;
    case Action::Interception: Tell(data.listInterceptionMessages, tokens); break;
    // The same man as passer and runner means that he kept the ball himself.
    case Action::Rush: Tell(last.Runner == last.Passer ? data.listRunningQbPlaysMessages : data.listRunningPlaysMessages, tokens); break;
    case Action::RushFailed: Tell(data.listRushFailedMessages, tokens); break;
    case Action::Punt: Tell(data.listPuntMessages, tokens); break;
    case Action::FieldGoal:
        // The kick and its outcome share one line, so they take up one of the remembered places.
        Add(Choose(data.listFieldGoalMessages, tokens) + " " + Choose(last.IsGood ? data.listFieldGoalSuccessMessages : data.listFieldGoalFailMessages, tokens));
        break;
    case Action::None: return;
    }
    // That the defence guessed the call is mentioned when the play brought nothing; after a gain
    // it would sound wrong.
    if (last.IsCountered && !isGain) Tell(data.listCounteredPlayMessages, tokens);
    if (isGain || last.Type == Action::Sack) TellStandout(game);
    if (last.IsFumble) Tell(data.listFumbleMessages, tokens);
    if (last.IsTouchdown) Tell(data.listTouchdownMessages, {{"TEAM", attack.Team->City}});
    if (last.Trained >= 0) {
        const auto& trained = last.IsTrainedAttacking ? attack : defence;
        if (trained.TeamId == game.GameConfig.UserTeamId)           // only his own club is paid
            Tell(data.listTrainingPointsMessages, {{"PLAYER", nameOf(trained, last.Trained)}, {"BONUS", QString::number(last.TrainingPoints)}});
    }
    // Touchdowns, kicks and interceptions have had their own words, so what remains is a ball lost
    // on downs or by a fumble.
    const bool isOnDowns = last.IsTurnover && !last.IsTouchdown && last.Type != Action::Punt && last.Type != Action::FieldGoal && last.Type != Action::Interception;
    if (isOnDowns) Tell(data.listTurnoverMessages, {{"TEAM", attack.Team->City}});
    // After the final play nobody takes over any more.
    if (last.IsTurnover && !game.IsFinished) Tell(data.listTurnChangeMessages, {{"TEAM", defence.Team->City}});
}

// Who has a great day is worth a word now and then.
void FootballFieldPersonaEngine::TellStandout(const FootballGame& game) {
    constexpr int GREAT = 70, CHANCE = 9;
    const Action& last = game.LastAction;
    const bool isSack = last.Type == Action::Sack;
    // A sack turns the choice of side round: if the home club attacked, the men looked at are the
    // visitors.
    const auto& side = game.GetSide(last.IsHomeAttacking != isSack);
    // The first man who is great and lucky ends the search, so there is one such line at most. The
    // chance is rolled just for men above GREAT.
    for (const int player : isSack ? last.Defenders : std::vector{last.Passer, last.Runner})
        if (player >= 0 && side.Squad[player].GameScore > GREAT && dice.NextInt(1, 100) <= CHANCE)
            return Tell(onFieldData.listSuccessMessages, {{"PLAYER", side.Players[player]->Name}});
}

QString FootballFieldPersonaEngine::Choose(const OnFieldData::Samples& samples, const Tokens& tokens) {
    if (samples.empty()) return {};
    std::vector<const OnFieldSample*> fresh;
    // Samples are known by their address, which stays valid because onFieldData is const and its
    // lists cannot grow.
    for (auto& sample : samples)
        if (!told.contains(&sample)) fresh.push_back(&sample);
    // Once all of a list have been told, they are forgotten together and the whole list is open
    // again.
    if (fresh.empty())
        for (auto& sample : samples) told.remove(&sample), fresh.push_back(&sample);
    const auto* chosen = fresh[dice.NextInt(0, int(fresh.size()) - 1)];
    told.insert(chosen);
    return StringExtensions::UcFirst(BaseProceduralTextEngine::FillTokens(chosen->message, tokens));
}

void FootballFieldPersonaEngine::Add(const QString& line) {
    // Blank lines take no place, and a play with more to say than REMEMBERED loses its last lines,
    // not its first.
    if (line.trimmed().isEmpty() || said == REMEMBERED) return;
    // Inserting at said keeps a play's lines in order above the older ones: X and then Y on top of
    // A give X, Y, A.
    listMessages.insert(said++, line);
    if (listMessages.size() > REMEMBERED) listMessages.removeLast();
}
