#pragma once
#include <QString>

#include <vector>

// Something that has happened in the league.
struct Chronicle {
    enum ChronicleType : int { AllStar, RecentPitcherGameScore, Training, Trade, BigWin, VoskWedding };

    ChronicleType Type = AllStar;
    QString TeamId, Team2Id;        // the winner and the loser
    QString PlayerId;
    QString BigWinScore;            // "14-2"
};

// Remembers what has happened since the last issue of the magazine, for those who write it.
class ChroniclerEngine {
public:
    static ChroniclerEngine& GetInstance();
    void AddChronicle(const Chronicle& chronicle);
    const std::vector<Chronicle>& GetChronicles();
    const Chronicle* GetRandomChronicleByType(Chronicle::ChronicleType type);       // none: it hasn't happened
    void ClearChronicles();
    void RestartGame();

private:
    void SaveChronicles();

    std::vector<Chronicle> listChronicles;
    bool isLoaded = false;
};
