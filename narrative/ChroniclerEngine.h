#pragma once
#include <QString>

// Remembers what has happened in the league, for those who write about it.
class ChroniclerEngine {
public:
    enum ChronicleType : int { Training = 2 };

    static ChroniclerEngine& GetInstance() { static ChroniclerEngine engine; return engine; }
    void AddChronicle(ChronicleType, const QString& /*playerId*/, const QString& /*teamId*/) {}
    void ClearChronicles() {}
    void RestartGame() {}
};
