/*
 * Adds baseball's own texts to the general letters, and methods that choose and fill them.
 */
#pragma once
#include "BasePostmanEngine.h"

// What only baseball's league writes about.
struct BaseballLetters {
    using Letters = PostmanData::Letters;

    // The pitchers' world ranking stands here, while the batters' is taken from postmanData.
    Letters listMvpBatterRaceMessages, listMvpPitcherRaceMessages, ListPowerContestMessages, ListPitchingContestMessages, ListBestPitchersWorldRankingMessages,
        ListTiredBattersMessages;
};

// Baseball's letters.
class BaseballPostmanEngine : public BasePostmanEngine {
public:
    // Must run before the methods that send from letters, since it is what fills them.
    void Init() override;
    void SendFreeAgencyOpeningMessage(const PlayerList& players, bool isNews) override;      // each name leads to its page
    void SendBestPlayersWorldRankingMessage(const Season& season, const PlayerList& players) override;     // batters, or pitchers
    // Does nothing when the id is empty.
    void SendDefendersOfYearMessage(const QString& articleId);
    void AddMvpRaceMessage(const PlayersOfClubs& candidates, bool arePitchers);
    void SendTiredBattersMessage(const SportsTeam& team, const PlayerList& batters);
    void AddContestMessage(const PlayerList& candidates, const SportsPlayer& winner, const SportsTeam& team, bool isPitching);

private:
    // Read from the sport's data by Init.
    BaseballLetters letters;
};
