/*
 * Decides whether a play gets a spoken line: the header's play methods all end in On, which rolls
 * against the trigger's chance, draws one fitting sample and leaves the filled text for
 * GetTextToDisplay. Until OnTextDisplayed clears that text, further plays are dropped, not queued.
 */
#include "OnCourtPersonaEngine.h"
#include "BaseProceduralTextEngine.h"
#include "Saved.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

SAVED(PersonaCourtSample, Id, Text, SampleTrigger)
SAVED(PersonaCourtSamples, ListSamples)

namespace {

// Indexed by the trigger's value, so the order must follow the enum. With 10 for DUNK, a roll of 9
// speaks and a roll of 10 stays silent.
constexpr int CHANCES[] = {10, 15, 75, 90};             // by trigger; a roll below it speaks
constexpr int NICKNAME = 10;

}

void OnCourtPersonaEngine::On(PersonaCourtSample::Trigger trigger, const SportsPlayer& oPlayer, const SportsPlayer* dPlayer, const SportsPlayer& featured) {
    const auto rollsBelow = [this](int chance) { return dice.NextInt(1, 100) < chance; };
    // The pending text is tested first, so a dropped play uses up no roll.
    if (textToDisplay || !rollsBelow(CHANCES[trigger])) return;
    std::vector<const PersonaCourtSample*> fitting;
    for (auto& sample : personaData.ListSamples)
        if (sample.SampleTrigger == trigger) fitting.push_back(&sample);
    if (fitting.empty()) return;
    const QString& text = fitting[dice.NextInt(0, int(fitting.size()) - 1)]->Text;
    const bool isByNickname = !oPlayer.Nickname.isEmpty() && rollsBelow(NICKNAME);
    textToDisplay = BaseProceduralTextEngine::FillTokens(text, {{"OPLAYER", StringExtensions::Bold(isByNickname ? oPlayer.Nickname : oPlayer.Name)},
                                                                {"DPLAYER", dPlayer ? StringExtensions::Bold(dPlayer->Name) : ""}});
    // Outlives the text, which is cleared alone, so it means something only while a text is
    // waiting.
    featuredPlayerId = featured.Id;
}
