/*
 * Turns requests for sounds and music into voices of the mixer, as long as the saved setting
 * allows sound. Effects are picked at random from their group; of the music one voice is
 * remembered, so that the next piece can replace it.
 */
#include "FxManager.h"
#include "AppConsts.h"
#include "DataContainer.h"
#include "Effects.h"
#include "GameSettings.h"
#include "IDataSaver.h"
#include "Music.h"

#include <utility>

namespace {

constexpr double FADE_OUT = 0.25, FADE_IN = 0.35;           // seconds
// In the order of AvailableSounds, which indexes it: SUCCESS is 5 and shares "training" with
// TRAINING.
constexpr const char* SOUNDS[] = {"click", "primary", "training", "main_menu", "menu", "training", "choice", "cheer", "odd", "purchase"};

}

FxManager& FxManager::Instance() {
    static FxManager manager;
    return manager;
}

void FxManager::LoadSoundSettings() {
    const auto& saver = DataContainer::Instance().DataSaver;
    // Without a saver there is no sound.
    isSoundEnabled = saver && saver->Load<GameSettings>(AppConsts::PREFS_SETTINGS, false).HasSoundEnabled;
    mixer.SetPaused(!isSoundEnabled);
}

void FxManager::SetSoundEnabled(bool isEnabled) {
    IDataSaver& saver = *DataContainer::Instance().DataSaver;
    // Loaded first, so that saving keeps the other settings.
    auto settings = saver.Load<GameSettings>(AppConsts::PREFS_SETTINGS, false);
    settings.HasSoundEnabled = isEnabled;
    saver.Save(AppConsts::PREFS_SETTINGS, settings, false);
    LoadSoundSettings();
    // Forced, as MAIN may still count as the current music.
    if (isEnabled) PlayMusic(MAIN, true);
}

void FxManager::PlaySound(AvailableSounds sound) { PlaySound(SOUNDS[sound]); }

Mixer::Voice FxManager::PlaySound(const QString& group, double modulation) {
    // A modulation of 0.1 gives a pitch from 0.9 to 1.1.
    return isSoundEnabled ? mixer.Play(AnyOf(group), {1 + modulation * (2 * dice.NextDouble() - 1)}) : 0;
}

Mixer::Voice FxManager::RepeatSound(const QString& group, double fadeIn) {
    return isSoundEnabled ? mixer.Play(AnyOf(group), {1, true, 0, fadeIn}) : 0;
}

QString FxManager::AnyOf(const QString& group) {
    const QStringList clips = Effects::ClipsOf(group);
    // The group must have at least one clip.
    return clips[dice.NextInt(0, int(clips.size()) - 1)];
}

void FxManager::PlayMusic(AvailableMusics music, bool force) {
    if (!isSoundEnabled || (music == currentMusic && !force)) return;
    currentMusic = music;
    // The new piece waits until the old one has faded.
    const double delay = musicVoice ? FADE_OUT : 0;
    mixer.FadeOut(std::exchange(musicVoice, 0), FADE_OUT);
    if (music != NONE) musicVoice = mixer.Play(Music::Names()[music], {1, true, delay, FADE_IN});
}
