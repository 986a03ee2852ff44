#pragma once
#include "ClubView.h"
#include "SportTables.h"

#include <vector>

// A side's line of the scoreboard: its points period by period, then the totals. The first row names them.
struct PeriodScoreRow {
    Q_GADGET
    QML_VALUE_TYPE(periodScoreRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QStringList values MEMBER values)
    Q_PROPERTY(int totals MEMBER totals)
public:
    QString name, crest;
    QStringList values;
    int totals = 0;             // of the last columns
    bool operator==(const PeriodScoreRow&) const = default;

    static std::vector<PeriodScoreRow> Of(const GameScore& game, const ClubView& home, const ClubView& away);   // none in a sport that has no such board
};
