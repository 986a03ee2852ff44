#pragma once
#include "Mixer.h"

// What a ground sounds like: the murmur of the crowd, the ball, and the roar when something happens.
class GameFxManager {
public:
    GameFxManager();
    ~GameFxManager();

    void OnAction(const QString& messageToDisplay);
    void OnPass() { Play("pass_%1", 3); }
    void OnKick() { Play("kick_%1", 3); }

private:
    void Play(const char* clips, int count);            // not while another one sounds

    Mixer::Voice background = 0, foreground = 0;
    qint64 lastExtraBackgroundSound;
};
