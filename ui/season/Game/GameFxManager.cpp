/*
 * Keeps a crowd sounding from construction to destruction and lays single sounds over it.
 */
#include "GameFxManager.h"
#include "Clock.h"
#include "FxManager.h"

namespace {

constexpr int BETWEEN_STANDS = 10'000;      // ms

}

// The timer starts now, so the first sound from the stands waits its turn too.
GameFxManager::GameFxManager(const char* stand) : stand(stand), lastExtraBackgroundSound(Clock::NowMs()) {
    background = FxManager::Instance().RepeatSound("crowd", 1);
}

GameFxManager::~GameFxManager() { FxManager::Instance().GetMixer().FadeOut(background, 0.5); }

void GameFxManager::Play(const char* sound, double modulation) {
    auto& fx = FxManager::Instance();
    // A sound that comes while the last is still heard is dropped, not queued.
    if (!fx.GetMixer().IsPlaying(foreground)) foreground = fx.PlaySound(sound, modulation);
}

void GameFxManager::OnAction(const QString& messageToDisplay) {
    if (!messageToDisplay.isEmpty()) Play("cheer", 0);
    // At exactly 10,000 ms it still keeps quiet; the first action after that is heard.
    if (Clock::NowMs() - lastExtraBackgroundSound <= BETWEEN_STANDS) return;
    lastExtraBackgroundSound = Clock::NowMs();
    FxManager::Instance().PlaySound(stand);
}

void GameFxManager::OnWhistle(const char* which) { FxManager::Instance().PlaySound(which); }
