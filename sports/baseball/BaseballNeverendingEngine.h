/*
 * Declares baseball's additions to the common story engine: the chapter of challenge games and the
 * overrides that lead into it. The engine's season and game hooks start the chapter and count its
 * games, while the static methods tell whether it was lost and let it be played again.
 */
#pragma once
#include "NeverendingEngine.h"

// Behind the villain baseball has a last chapter: somebody under the stands, who asks for ten games.
class BaseballNeverendingEngine : public NeverendingEngine {
public:
    // Both the number of games that closes the chapter and the limit after which no more are
    // offered.
    static constexpr int CHALLENGES = 10;
    static constexpr const char* ZODERURIVU = "Zoderurivu";

    static bool HasLostZoderurivuChapter(const PlayerProfile& player);          // also with as many won as lost
    static void RetryZoderurivuChapter(PlayerProfile& player);                  // when it is lost
    QString GetZoderurivuFirstDialog(const SportsTeam& team) const;
    void StartZoderurivuChapter(PlayerProfile& player, const SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) const;
    void OnZoderurivuGameEnded(PlayerProfile& player, SportsTeam& team, bool hasWon, IPostmanEngine& postman) const;

    bool HasChallenger() const override { return true; }
    bool HasStartedZoderurivuChapter(const PlayerProfile& player) const override;
    void OnGamePlayed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWon, bool isInPlayoffs, IPostmanEngine& postman) override;
    void OnSeasonFinished(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWonCup, IPostmanEngine& postman) override;
    std::optional<PreparedRandomEvent> GetRandomEvent(const PlayerProfile& player, Season& season, const SportsTeam& team) const override;

private:
    std::vector<std::shared_ptr<SportsPlayer>> GetLegends() const override;
    // Expects a batter, which GetLegends makes sure of.
    double GetGreatness(const SportsPlayer& legend) const override;
    void OnSecretUnlocked(const SportsTeam& team, IPostmanEngine& postman) override;
};
