#pragma once
#include <QString>

#include <vector>

class IPostmanEngine;

// The coaches in the club's office.
class FrontOfficeEngine {
public:
    static FrontOfficeEngine& GetInstance() { static FrontOfficeEngine engine; return engine; }
    void OnGameEnd(bool /*isWin*/) {}
    void OnSeasonEnds(const std::vector<QString>& /*lastNames*/, IPostmanEngine&) {}
    void ChangeTeamInCareerMode() {}
    void RestartGame() {}
};
