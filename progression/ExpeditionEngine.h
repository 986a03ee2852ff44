#pragma once

struct ExpeditionsData {};

// Expeditions to far places, and what they bring home.
class ExpeditionEngine {
public:
    ::ExpeditionsData ExpeditionsData;

    static ExpeditionEngine& GetInstance() { static ExpeditionEngine engine; return engine; }
    void RestartGame() {}
};
