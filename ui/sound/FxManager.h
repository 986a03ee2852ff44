#pragma once
#include "Mixer.h"

#include <QFuture>
#include <QHash>
#include <QString>
#include <QStringList>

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
    Mixer::Voice PlaySound(const QString& clip, bool modulate = false);
    void PlaySound(AvailableSounds sound);
    void PlayMusic(AvailableMusics music, bool force = false);
    void RestorePreviousMusic();
    AvailableMusics GetCurrentMusic() const { return currentMusic; }

    Mixer& GetMixer() { return mixer; }
    std::shared_ptr<const Sound> GetClip(const QString& name);

private:
    using Piece = std::shared_ptr<const Sound>;
    void StartMusic(AvailableMusics music, const Piece& piece);

    Mixer mixer;
    QHash<QString, std::shared_ptr<const Sound>> clips;     // each is made once
    std::vector<std::pair<AvailableMusics, Piece>> pieces;  // the last two: they are large
    Mixer::Voice musicVoice = 0;
    AvailableMusics previousMusic = NONE, currentMusic = NONE;
    bool isSoundEnabled = false;
};
