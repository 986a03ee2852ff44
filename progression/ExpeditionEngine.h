#pragma once

struct ExpeditionsData {};

// Expeditions, and the souvenirs they and great days leave behind.
class ExpeditionEngine {
public:
    ::ExpeditionsData ExpeditionsData;

    static ExpeditionEngine& GetInstance() { static ExpeditionEngine engine; return engine; }
    void RestartGame() {}
};

class SouvenirEngine {
public:
    static SouvenirEngine& GetInstance() { static SouvenirEngine engine; return engine; }
    void RestartGame() {}
};
