#pragma once
#include "Dice.h"

#include <QSet>
#include <QStringList>

#include <utility>
#include <vector>

class FootballGame;

// What can be said about a play: one of a list at a time.
struct OnFieldSample {
    QString message;
};
struct OnFieldData {
    using Samples = std::vector<OnFieldSample>;

    Samples listPassFailedMessages, listPassSuccessfulMessages, listReceptionFailedMessages, listPassAndRushMessages, listSackMessages,
        listTurnChangeMessages, listTurnoverMessages, listTouchdownMessages, listRushFailedMessages, listRunningPlaysMessages, listRunningQbPlaysMessages,
        listInterceptionMessages, listPuntMessages, listFieldGoalMessages, listFieldGoalSuccessMessages, listFieldGoalFailMessages,
        listCounteredPlayMessages, listFumbleMessages, listSuccessMessages, listTrainingPointsMessages;
};

// Tells a match play by play. The last few lines are remembered.
class FootballFieldPersonaEngine {
public:
    static constexpr int REMEMBERED = 5;

    FootballFieldPersonaEngine(OnFieldData data, quint64 seed) : onFieldData(std::move(data)), dice(seed) {}
    void OnPlay(const FootballGame& game);          // after each
    const QStringList& GetMessages() const { return listMessages; }     // the newest play first, and what happened before what came of it
    void Clear() { listMessages.clear(); }

private:
    using Tokens = std::vector<std::pair<QString, QString>>;

    QString Choose(const OnFieldData::Samples& samples, const Tokens& tokens);
    void Tell(const OnFieldData::Samples& samples, const Tokens& tokens) { Add(Choose(samples, tokens)); }
    void Add(const QString& line);
    void TellStandout(const FootballGame& game);

    const OnFieldData onFieldData;
    QStringList listMessages;
    int said = 0;                   // of them about the last play
    QSet<const OnFieldSample*> told;                // not again before all others of their list
    Dice dice;                      // of its own: a match is the same with and without words
};
