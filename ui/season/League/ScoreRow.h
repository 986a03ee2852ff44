#pragma once
#include "Rows.h"

class GameScore;
class Season;
class SportsTeam;

// A match in a list: the home club first, its goals too.
struct ScoreRow {
    Q_GADGET
    QML_VALUE_TYPE(scoreRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString homeName MEMBER homeName)
    Q_PROPERTY(QString awayName MEMBER awayName)
    Q_PROPERTY(QString homeCrest MEMBER homeCrest)
    Q_PROPERTY(QString awayCrest MEMBER awayCrest)
    Q_PROPERTY(QString score MEMBER score)
    Q_PROPERTY(int scoreLength MEMBER scoreLength)
    Q_PROPERTY(bool isPlayerGame MEMBER isPlayerGame)
    Q_PROPERTY(bool isPlayed MEMBER isPlayed)
public:
    QString id, homeName, awayName, homeCrest, awayCrest, score;
    int scoreLength = 0;                // of the longest score in the list: all stand in one column
    bool isPlayerGame = false, isPlayed = false;
    bool operator==(const ScoreRow&) const = default;

    static ScoreRow Of(const SportsTeam& home, const SportsTeam& away, const GameScore* game, const QString& coachTeamId);
    // Of a day, the user's match first.
    static std::vector<ScoreRow> OfDay(Season& season, int day, const QString& coachTeamId);
    static void AlignScores(std::vector<ScoreRow>& rows);
};
