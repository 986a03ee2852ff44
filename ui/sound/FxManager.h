#pragma once
#include "Dice.h"
#include "Mixer.h"

// The music behind the screens, and the sounds of buttons and rewards. Silent when the user wants it so.
class FxManager {
public:
    enum AvailableMusics : int { NONE = -1, MAIN, RANDOM_EVENT, OFFSEASON, SPRING_TRAINING, END_SEASON, RIVALRY, SOUVENIRS, ZODERURIVU, WORLD_CUP };
    enum AvailableSounds : int {
        CLICK, PRIMARY_CLICK, TRAINING, MAIN_MENU_CLICK, MENU_CLICK, SUCCESS, RANDOM_EVENT_CHOICE, CROWD, ZODERURIVU_CLICK, PURCHASE
    };

    static FxManager& Instance();

    void LoadSoundSettings();
    bool IsSoundEnabled() const { return isSoundEnabled; }
    void SetSoundEnabled(bool isEnabled);       // for all games, from now on

    void PlaySound(AvailableSounds sound);
    // A random clip of a group, up to `modulation` higher or lower than it is.
    Mixer::Voice PlaySound(const QString& group, double modulation = 0);
    Mixer::Voice RepeatSound(const QString& group, double fadeIn);
    void PlayMusic(AvailableMusics music, bool force = false);
    AvailableMusics GetCurrentMusic() const { return currentMusic; }

    Mixer& GetMixer() { return mixer; }

private:
    Mixer mixer;
    Dice dice{1};                               // sounds leave no trace in the game
    Mixer::Voice musicVoice = 0;
    AvailableMusics currentMusic = NONE;
    bool isSoundEnabled = false;

    QString AnyOf(const QString& group);
};
