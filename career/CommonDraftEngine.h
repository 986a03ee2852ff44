#pragma once
#include <memory>
#include <vector>

class DraftClass;
class IPersonaEngine;
class Season;
class SportsPlayer;
class SportsTeam;

// Drafts for a club whose user doesn't choose himself.
class CommonDraftEngine {
public:
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;

    virtual ~CommonDraftEngine() = default;
    virtual std::shared_ptr<SportsPlayer> ChoosePlayerToDraft(DraftClass& draftClass, IPersonaEngine& personaEngine, SportsTeam& team) = 0;
    static TeamList GetSortedTeamsForDraft(Season& season, TeamList teams);
    static void AddUniversityDraftedPlayer(const SportsPlayer&) {}
};
