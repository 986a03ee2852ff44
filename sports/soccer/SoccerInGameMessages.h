/*
 * Holds the commentator's lines and the chances that one is spoken. A game event goes to one of
 * the three public methods, which share the private Fill; the caller has to expect an empty string
 * from each of them.
 */
#pragma once
#include <QString>

#include <vector>

class SoccerGame;
class SoccerPlayer;

struct SoccerInGameMessage {
    enum MessageTrigger : int { GOAL, STOP, FOUL, CARD };
    // One line may serve several events, for instance both a foul and a card.
    std::vector<MessageTrigger> ListTriggers;
    QString Content;
};

// What the commentator says while the match is on. A line that isn't wanted is absent.
struct SoccerInGameMessages {
    // Compared with a roll of a hundred. Goals and cards don't depend on these.
    int ProbabilityForStopMessage = 10, ProbabilityForFoulMessage = 10;
    std::vector<SoccerInGameMessage> ListMessages;

    QString OnGoal(const SoccerGame& game, const SoccerPlayer& kicker, const SoccerPlayer& goalie) const;
    QString OnStop(const SoccerGame& game, const SoccerPlayer& kicker, const SoccerPlayer& goalie) const;
    QString OnFoulOrCard(const SoccerGame& game, const SoccerPlayer& defender, const SoccerPlayer& attacker, bool isCard) const;

private:
    QString Fill(const SoccerGame& game, SoccerInGameMessage::MessageTrigger trigger, const SoccerPlayer& player, const char* token,
                 const SoccerPlayer& other, const char* otherToken) const;
};
