#pragma once
#include "OrderedMap.h"
#include "ScoutingReport.h"

#include <memory>
#include <vector>

class IPersonaEngine;
class IPostmanEngine;
class Season;
class SportsPlayer;
class SportsTeam;
struct DraftScout;
struct DraftScouts;
struct LeagueServices;

// One choice of a draft.
struct DraftPick {
    QString TeamId;
    int Round = 1;
    int Points = 0;                                 // how well the club has chosen
    std::shared_ptr<SportsPlayer> Player;           // none when nobody was left
};

// The prospects of a year: who is still to be chosen, what the user knows of them and, once the draft has begun, who chose whom.
class DraftClass {
public:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

    static constexpr int NO_TITLE = -1, TITLE_ALL_STAR = 0, TITLE_NETWORK_PLAYER = 3;      // the others are those of universities
    static constexpr int DRAFT_REVEAL_PRICE = 500;                                          // in training points

    std::vector<QString> listFavoritePlayers, listRevealedPlayers;
    std::vector<ScoutingReport> listScoutingReports;
    OrderedMap<QString, int> MapPlayerIdAndTitles;
    bool HasUsedAutoScouting = false;
    std::vector<QString> ListTeamIds;               // in the order of a round; none before the draft has begun
    std::vector<DraftPick> ListPicks;

    virtual ~DraftClass() = default;
    static std::shared_ptr<DraftClass> GenerateDraftClass(const Season& season, const LeagueServices& services);

    // What only the sport knows.
    virtual PlayerList GetListPlayers() const = 0;
    virtual void GeneratePlayers(bool isWomenLeague) = 0;
    virtual void RemovePlayerFromList(const SportsPlayer& player) = 0;

    // What it may do in its own way.
    virtual int GetDraftPickQuality(const SportsPlayer& player, int draftRound) const;         // the first round is 0
    virtual int ChanceToRevealProspect() const { return 75; }                                   // a day, in percent
    virtual std::size_t CountAutoScoutedPlayers() const { return 0; }                           // 0: scouts mark nobody by themselves
    virtual PlayerList ChooseAutoScouted(const PlayerList& ranking, const DraftScout& leader) const;   // whom they mark of those, the best first
    virtual DraftScout* GetScoutOf(DraftScouts&, const SportsPlayer&) const { return nullptr; } // who judges men like him
    virtual void ApplySpecialty(SportsPlayer&, int /*specialty*/) const {}                      // of the university he comes from

    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) const;
    int GetPlayerTitleId(const QString& playerId) const;
    bool HasBegun() const { return !ListTeamIds.empty(); }

    bool IsFavorite(const SportsPlayer& player) const;
    void AddFavoritePlayer(const SportsPlayer& player);
    void RemoveFavoritePlayer(const SportsPlayer& player);
    bool AutoScoutDraft();                          // marks the best as the club's scouts see them; false when one of the three is missing

    bool IsRevealed(const SportsPlayer& player) const;
    const ScoutingReport* GetProspectScoutingReport(const SportsPlayer& player) const;
    void ForceRevealPlayer(SportsTeam* coachTeam, const SportsPlayer& player, IPostmanEngine& postmanEngine);
    bool PotentiallySendScoutReport(SportsTeam& playerTeam, IPostmanEngine& postmanEngine);    // the day's look at a favourite

protected:
    int GetChanceOfScouts() const;                  // by how good they are

private:
    void ComeFromUniversities(const Season& season, IPersonaEngine& personaEngine);
    void GiveTitles();
    void GiveTitle(const SportsPlayer& player, int title);
    void SendUniversityReports(IPostmanEngine& postmanEngine);
};
