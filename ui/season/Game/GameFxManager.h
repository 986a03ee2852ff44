#pragma once
#include "Mixer.h"

// What a ground sounds like: the murmur of the crowd, the ball, and the roar when something happens.
class GameFxManager {
public:
    explicit GameFxManager(const char* stand = "stand");     // what is heard from the stands between the actions
    ~GameFxManager();

    void OnAction(const QString& messageToDisplay);
    void OnPass() { Play("pass", 0.1); }
    void OnWhistle(const char* which);
    void OnKick() { Play("kick", 0.1); }
    void OnTouch(const char* what) { Play(what, 0.1); }

private:
    void Play(const char* sound, double modulation);    // not while another one is heard

    const char* stand;
    Mixer::Voice background = 0, foreground = 0;
    qint64 lastExtraBackgroundSound;
};
