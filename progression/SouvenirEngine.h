#pragma once

// What great days leave behind in the stadium's museum.
class SouvenirEngine {
public:
    static SouvenirEngine& GetInstance() { static SouvenirEngine engine; return engine; }
    void RestartGame() {}
};
