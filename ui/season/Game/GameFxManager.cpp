#include "GameFxManager.h"
#include "Clock.h"
#include "FxManager.h"
#include "RandomExtension.h"

namespace {

constexpr int BETWEEN_CHANTS = 10'000;      // ms

}

GameFxManager::GameFxManager() : lastExtraBackgroundSound(Clock::NowMs()) {
    auto& fx = FxManager::Instance();
    fx.PlayMusic(FxManager::NONE);
    if (fx.IsSoundEnabled() && fx.GetMixer().HasDevice()) background = fx.GetMixer().Play(fx.GetClip("crowd_1"), 1, true, 1);
}

GameFxManager::~GameFxManager() { FxManager::Instance().GetMixer().FadeOut(background, 0.5); }

void GameFxManager::Play(const char* clips, int count) {
    const RandomExtension::Undisturbed dice;
    auto& fx = FxManager::Instance();
    if (!fx.GetMixer().IsPlaying(foreground)) foreground = fx.PlaySound(QString(clips).arg(RandomExtension::NextInt(1, count)), true);
}

void GameFxManager::OnAction(const QString& messageToDisplay) {
    if (!messageToDisplay.isEmpty()) Play("cheer_%1", 2);
    if (Clock::NowMs() - lastExtraBackgroundSound <= BETWEEN_CHANTS) return;
    lastExtraBackgroundSound = Clock::NowMs();
    FxManager::Instance().PlaySound("chant_1");
}
