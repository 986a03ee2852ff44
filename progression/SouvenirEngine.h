#pragma once
#include "Souvenir.h"

#include <optional>

class SportsPlayer;

// The great days of the user's club, the last two hundred of them.
class SouvenirEngine {
public:
    static SouvenirEngine& GetInstance() { static SouvenirEngine engine; return engine; }

    const std::vector<Souvenir>& GetListSouvenirs();
    const Souvenir* GetSouvenirById(const QString& id);
    void AddSouvenir(Souvenir::SouvenirType type, const QString& labelOrId, const QString& name = {});        // of this season
    void OnPlayerHonoured(Souvenir::SouvenirType type, const SportsPlayer& player);                                     // by the league
    void RestartGame() { listSouvenirs.reset(); }

private:
    std::optional<std::vector<Souvenir>> listSouvenirs;
};
