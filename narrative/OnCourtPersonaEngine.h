#pragma once
#include "Dice.h"
#include "PersonaCourtSamples.h"

#include <optional>

class SportsPlayer;

// The line from the side of the court: now and then a play is worth one. While it is heard nothing else is said.
class OnCourtPersonaEngine {
public:
    explicit OnCourtPersonaEngine(PersonaCourtSamples samples, quint64 seed) : personaData(std::move(samples)), dice(seed) {}

    void OnDunk(const SportsPlayer& shooter, const SportsPlayer& defender) { On(PersonaCourtSample::DUNK, shooter, &defender, shooter); }
    void OnThreePointer(const SportsPlayer& shooter) { On(PersonaCourtSample::THREE, shooter, nullptr, shooter); }
    void OnSteal(const SportsPlayer& robbed, const SportsPlayer& thief) { On(PersonaCourtSample::STEALS, robbed, &thief, thief); }
    void OnBlock(const SportsPlayer& shooter, const SportsPlayer& blocker) { On(PersonaCourtSample::BLOCKS, shooter, &blocker, blocker); }

    const std::optional<QString>& GetTextToDisplay() const { return textToDisplay; }       // names in bold
    const QString& GetFeaturedPlayerId() const { return featuredPlayerId; }
    void OnTextDisplayed() { textToDisplay.reset(); }

private:
    void On(PersonaCourtSample::Trigger trigger, const SportsPlayer& oPlayer, const SportsPlayer* dPlayer, const SportsPlayer& featured);

    PersonaCourtSamples personaData;
    std::optional<QString> textToDisplay;
    QString featuredPlayerId;
    Dice dice;                      // of its own: a match is the same with and without words
};
