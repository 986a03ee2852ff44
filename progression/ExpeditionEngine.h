#pragma once
#include "Expedition.h"

#include <memory>
#include <optional>

class SportsTeam;

// Expeditions to far places, and what they bring home to the museum. At most one is on its way; what happens to it waits for an answer.
class ExpeditionEngine {
public:
    ::ExpeditionsData ExpeditionsData;

    static ExpeditionEngine& GetInstance() { static ExpeditionEngine engine; return engine; }
    void RestartGame() { state = {}; }
    bool AreExpeditionsEnabled() const { return !ExpeditionsData.ListStories.empty(); }        // in this sport

    const std::vector<Expedition>& GetAvailableListExpeditions(bool forceRefresh = false);
    int GetMoraleForExpedition(const Expedition& expedition, BudgetLevel budgetLevel);
    bool StartExpedition(SportsTeam& coachTeam, const QString& expeditionId, BudgetLevel budgetLevel);     // false: it can't be paid

    const Expedition* GetCurrentExpedition() { return Current(); }
    const ExpeditionStory* GetCurrentStory();                               // none while there is nothing to decide
    bool PlayStoryChoice(int choice);                                       // whether it went well
    void OnGameEnd();                                                       // a home match later
    bool FinishExpedition();                                                // true when it has come home

    ExpeditionCrew& GetExpeditionCrew();
    std::vector<ExpeditionArcheologist> GetListCrewArcheologists();         // who leads comes first
    const std::vector<ExpeditionArcheologist>& GetListAvailableArcheologists(bool forceRefresh = false);
    std::vector<ExpeditionArcheologist> GetListAvailableHeroArcheologists();
    bool HireArcheologist(SportsTeam& coachTeam, const QString& archeologistId);
    void FireArcheologist(const QString& archeologistId);

    void DisplayOrHideArtefact(const QString& artefactId);                  // as many as there is room for
    int GetMuseumAttractiveness();

private:
    Expedition* Current();
    void SaveCurrentExpedition();
    void SaveExpeditionCrew();
    Expedition GenerateExpedition(const std::vector<Expedition>& offered) const;
    QString DrawArtefact(const Expedition& expedition);
    ExpeditionArcheologist GenerateArcheologist() const;

    struct State {
        std::optional<std::vector<Expedition>> Offered;
        std::optional<std::shared_ptr<Expedition>> Current;
        std::optional<std::vector<ExpeditionArcheologist>> Candidates;
        std::optional<ExpeditionCrew> Crew;
    } state;
};
