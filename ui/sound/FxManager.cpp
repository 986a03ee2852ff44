#include "FxManager.h"
#include "DataContainer.h"
#include "Effects.h"
#include "GameSettings.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "Music.h"

#include <QCoreApplication>
#include <QtConcurrentRun>

namespace {

constexpr double FADE_OUT = 0.25, FADE_IN = 0.35;           // seconds
constexpr const char* PIECES[] = {"main", "random_event", "offseason", "spring_training", "end_season", "rivalry", "souvenirs", "zoderurivu", "world_cup"};

QStringList ClipsOf(FxManager::AvailableSounds sound) {
    switch (sound) {
    case FxManager::CLICK: return {"click_1", "click_2", "click_3"};
    case FxManager::PRIMARY_CLICK: return {"primary_0", "primary_2"};
    case FxManager::TRAINING:
    case FxManager::SUCCESS: return {"training_0", "training_1"};
    case FxManager::MAIN_MENU_CLICK: return {"primary_4"};
    case FxManager::MENU_CLICK: return {"menu_1", "menu_2", "menu_3"};
    case FxManager::RANDOM_EVENT_CHOICE: return {"choice_0", "choice_2"};
    case FxManager::CROWD: return {"cheer_1", "cheer_2"};
    case FxManager::ZODERURIVU_CLICK: return {"odd_0", "odd_2"};
    case FxManager::PURCHASE: return {"purchase_0", "purchase_2"};
    }
    return {"click_1"};
}

}

FxManager& FxManager::Instance() {
    static FxManager manager;
    return manager;
}

void FxManager::LoadSoundSettings() {
    const auto& saver = DataContainer::Instance().DataSaver;
    const auto settings = saver ? saver->Load<std::shared_ptr<GameSettings>>("PREFS_SETTINGS", false) : nullptr;
    isSoundEnabled = saver && (!settings || settings->HasSoundEnabled);
    mixer.Pause(!isSoundEnabled);
}

std::shared_ptr<const Sound> FxManager::GetClip(const QString& name) {
    auto& clip = clips[name];
    if (!clip) clip = std::make_shared<const Sound>(Effects::Play(name));
    return clip;
}

Mixer::Voice FxManager::PlaySound(const QString& clip, bool modulate) {
    if (!isSoundEnabled) return 0;
    const RandomExtension::Undisturbed dice;                // sounds leave no trace in the game
    return mixer.Play(GetClip(clip), modulate ? 0.85 + 0.3 * RandomExtension::NextDouble() : 1);
}

void FxManager::PlaySound(AvailableSounds sound) {
    if (!isSoundEnabled) return;
    const RandomExtension::Undisturbed dice;
    PlaySound(ListExtensions::Sample(ClipsOf(sound)));
}

// A piece is composed in the background when it is first wanted.
void FxManager::PlayMusic(AvailableMusics music, bool force) {
    if (!isSoundEnabled || (music == currentMusic && !force)) return;
    previousMusic = std::exchange(currentMusic, music);
    mixer.FadeOut(musicVoice, FADE_OUT);
    musicVoice = 0;
    if (music == NONE || !mixer.HasDevice()) return;
    for (auto& [known, piece] : pieces)
        if (known == music) return StartMusic(music, piece);
    QtConcurrent::run([name = PIECES[music]] { return Piece(std::make_shared<const Sound>(Music::Play(name))); })
        .then(QCoreApplication::instance(), [this, music](const Piece& piece) {
            pieces.emplace_back(music, piece);
            if (pieces.size() > 2) pieces.erase(pieces.begin());
            StartMusic(music, piece);
        });
}

void FxManager::StartMusic(AvailableMusics music, const Piece& piece) {
    if (music == currentMusic && !mixer.IsPlaying(musicVoice)) musicVoice = mixer.Play(piece, 1, true, FADE_IN);
}

void FxManager::RestorePreviousMusic() {
    if (previousMusic != NONE) PlayMusic(previousMusic);
}
