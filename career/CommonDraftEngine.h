#pragma once
#include <memory>
#include <vector>

class DraftClass;
class Season;
class SportsPlayer;
class SportsTeam;
struct LeagueServices;

// The draft, from its first choice to the last contract. A sport may have its own idea of whom a club chooses.
class CommonDraftEngine {
public:
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;

    virtual ~CommonDraftEngine() = default;

    // Whom a club wants: the best man for the place it needs most. None when nobody is left.
    virtual std::shared_ptr<SportsPlayer> ChoosePlayerToDraft(const DraftClass& draftClass, const SportsTeam& team) const;

    // This year's prospects, who are found when somebody asks for them first.
    static std::shared_ptr<DraftClass> GetDraftClass(const Season& season, const LeagueServices& services);
    static TeamList GetSortedTeamsForDraft(Season& season, TeamList teams);

    static void StartDraft(Season& season, DraftClass& draftClass);
    static std::shared_ptr<SportsTeam> GetPickingTeam(const Season& season, const DraftClass& draftClass);    // none: it is over
    static std::shared_ptr<SportsTeam> GetOwnerOfPick(const Season& season, const DraftClass& draftClass, std::size_t pick);
    static void DraftPlayer(const Season& season, DraftClass& draftClass, const std::shared_ptr<SportsPlayer>& player);
    static void FinishDraft(Season& season, const DraftClass& draftClass, const LeagueServices& services);
    void HoldDraft(Season& season, const LeagueServices& services) const;       // every choice that is left, and its end

private:
    virtual int GetValue(const SportsPlayer& prospect, const SportsTeam& team) const;       // how good a club thinks he is for it
    static void SendPostDraftMessage(Season& season, const DraftClass& draftClass, const LeagueServices& services);
};
