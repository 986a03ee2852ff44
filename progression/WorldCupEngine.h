#pragma once
#include <memory>

class Season;
class WorldCup;

// Keeps the cup that is being played, of nations, universities or students, until its champion has been seen. A game has one at a time.
class WorldCupEngine {
public:
    static WorldCupEngine& GetInstance();

    bool IsOpen(const Season& season);                              // one can be started, or gone on with
    bool IsForNations(const Season& season);                        // or for universities
    std::shared_ptr<WorldCup> CreateWorldCup(const Season& season);
    std::shared_ptr<WorldCup> CreateStudentsCup(const Season& season);
    std::shared_ptr<WorldCup> GetCurrentWorldCup() { return FindCurrent(false); }
    std::shared_ptr<WorldCup> GetCurrentStudentsCup() { return FindCurrent(true); }
    void PlayDay(Season& season);                                   // all games of it
    void SaveWorldCup();
    void DeleteWorldCup(Season& season);                            // the next one is four years away; there is only one of students
    void RestartGame() { currentWorldcup = nullptr; }

private:
    static std::shared_ptr<WorldCup> MakeNext(const Season& season);        // none this year
    std::shared_ptr<WorldCup> Create(const std::shared_ptr<WorldCup>& cup, const Season& season);
    std::shared_ptr<WorldCup> FindCurrent(bool isOfStudents);

    std::shared_ptr<WorldCup> currentWorldcup;
};
