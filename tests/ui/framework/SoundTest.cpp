/*
 * Hears the sounds as numbers: clips are made and examined sample by sample, and what FxManager
 * plays is mixed into a buffer whose loudest sample is taken. FxManager is one instance for all
 * tests, so the fixture switches sound on before each and stops the music after it. Time passes
 * for the mixer only as far as Listen asks for samples, so fades are waited out by listening and
 * ignoring the result.
 */
#include "AppConsts.h"
#include "ClipStore.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "GameSettings.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "Music.h"

#include <QThreadPool>
#include <QtConcurrentMap>

#include <cmath>
#include <numeric>

// The largest distance from zero, whichever the sign; an empty sound gives 0.
int PeakOf(const Sound& sound) {
    return std::accumulate(sound.begin(), sound.end(), 0, [](int peak, int sample) { return std::max(peak, std::abs(sample)); });
}

struct Clip {
    QString name;
    Sound sound;
};

TEST(SoundTest, EveryClipIsHeardAndNoneCracks) {
    // Clips are made on several threads, but the call waits for them all, and the names stay with
    // their sounds.
    const auto clips = QtConcurrent::blockingMapped<QList<Clip>>(ClipStore::Names(), [](const QString& name) { return Clip{name, ClipStore::Make(name)}; });
    for (auto& [name, sound] : clips) {
        SCOPED_TRACE(name.toStdString());
        const int peak = PeakOf(sound);
        EXPECT_GT(peak, 3'000);
        EXPECT_LT(peak, 29'000);                            // room for a press and a cheer over the music
        if (Music::Names().contains(name) || name.startsWith("crowd")) {
            // Nobody hears where it starts again: the step from the last sample to the first is like its neighbours.
            int usual = 1;
            // Left and right samples alternate, so neighbours of one channel lie two apart. If
            // they differ by up to 300 at the start, the step back to the beginning may be 600.
            for (std::size_t i = 2; i < 200; ++i) usual = std::max(usual, std::abs(sound[i] - sound[i - 2]));
            EXPECT_LE(std::abs(sound[0] - sound[sound.size() - 2]), 2 * usual);
        } else {
            // Other clips must have died away in their last 20 samples, or their end would be
            // heard as a click.
            EXPECT_LT(PeakOf(Sound(sound.end() - 20, sound.end())), 30);
        }
    }
}

class FxManagerTest : public GameTest {
protected:
    FxManagerTest() {
        fx.GetMixer().SetHeard(true);
        SetSoundEnabled(true);
    }
    ~FxManagerTest() override {
        fx.PlayMusic(FxManager::NONE);
        fx.GetMixer().SetHeard(false);
    }

    // Goes by way of the stored settings, which FxManager then reads.
    void SetSoundEnabled(bool isEnabled) {
        GameSettings settings;
        settings.HasSoundEnabled = isEnabled;
        DataContainer::Instance().DataSaver->Save(AppConsts::PREFS_SETTINGS, settings, false);
        fx.LoadSoundSettings();
    }

    // How loud the next moments are.
    int Listen(double seconds = 0.5) {
        Sound heard(std::size_t(seconds * SAMPLE_RATE) * 2);
        // A single frame makes the mixer ask for the clips it needs. Once they are made, the
        // second call fills the buffer from its beginning and overwrites that frame.
        fx.GetMixer().Mix(heard.data(), 1);
        QThreadPool::globalInstance()->waitForDone();       // clips are made when first wanted
        fx.GetMixer().Mix(heard.data(), qint64(heard.size() / 2));
        return PeakOf(heard);
    }

    FxManager& fx = FxManager::Instance();
};

TEST_F(FxManagerTest, PlaysEverySound) {
    for (int sound = FxManager::CLICK; sound <= FxManager::PURCHASE; ++sound) {
        fx.PlaySound(FxManager::AvailableSounds(sound));
        // Five seconds have to hold the whole sound, since the next half second must be silent.
        EXPECT_GT(Listen(5), 1'000) << sound;
        EXPECT_EQ(Listen(), 0) << sound << " never ends";
    }
}

TEST_F(FxManagerTest, IsSilentWhenSoundIsSwitchedOff) {
    fx.PlayMusic(FxManager::MAIN);
    EXPECT_GT(Listen(), 1'000);

    SetSoundEnabled(false);
    Listen(0.1);                                            // it fades in a moment
    fx.PlaySound(FxManager::SUCCESS);
    fx.PlayMusic(FxManager::OFFSEASON);
    EXPECT_EQ(Listen(), 0);
    // A piece asked for while sound is off does not replace the current one, so the main music is
    // heard again below.
    EXPECT_EQ(fx.GetCurrentMusic(), FxManager::MAIN);

    SetSoundEnabled(true);
    EXPECT_GT(Listen(), 1'000);
}

TEST_F(FxManagerTest, GoesFromOnePieceToTheNextAndBack) {
    fx.PlayMusic(FxManager::MAIN);
    Listen();
    fx.PlayMusic(FxManager::NONE);
    // Uses up the fade, so the next half second has to be silent.
    Listen(0.26);                                           // fades out
    EXPECT_EQ(Listen(), 0);
    fx.PlayMusic(FxManager::MAIN);
    EXPECT_GT(Listen(), 1'000);
}

TEST_F(FxManagerTest, MusicWaitsForLoudspeakers) {
    fx.PlayMusic(FxManager::MAIN);
    Listen();
    fx.GetMixer().SetHeard(false);
    // Both come while nothing is heard. Afterwards the sound must not be made up for, and the
    // music must have stopped.
    fx.PlaySound(FxManager::SUCCESS);
    fx.PlayMusic(FxManager::NONE);
    fx.GetMixer().SetHeard(true);
    EXPECT_EQ(Listen(), 0);

    fx.GetMixer().SetHeard(false);
    // Asked for while nothing is heard, this piece has to begin as soon as something is.
    fx.PlayMusic(FxManager::OFFSEASON);
    fx.GetMixer().SetHeard(true);
    EXPECT_GT(Listen(1), 1'000);
}
