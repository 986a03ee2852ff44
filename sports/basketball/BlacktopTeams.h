#pragma once
#include <QString>

#include <memory>
#include <vector>

class BasketballPlayer;
class BasketballSeason;
class BasketballTeam;

// Five who wait on the court in the street.
struct BlacktopTeam {
    enum TeamType : int { Bench, Random, RandomStars, Legends };

    int Id = 0;
    QString Name, City, Description;
    TeamType Type = Bench;
    QString Image;                              // an icon's name
    std::vector<QString> ListLegendIds;
    QString TeamColor;

    QString GetFullName() const { return City.isEmpty() ? Name : City + " " + Name; }
};

struct BlacktopTeams {
    using PlayerList = std::vector<std::shared_ptr<BasketballPlayer>>;

    std::vector<BlacktopTeam> ListTeams;

    static const BlacktopTeams& Get();
    const BlacktopTeam* GetTeamById(int id) const;

    static PlayerList ListCandidates(const BasketballSeason& season, const BasketballTeam& coachTeam, const BlacktopTeam& opponent);
    // Copies of five of them: whatever becomes of these, the league's own players know nothing of it.
    static std::shared_ptr<BasketballTeam> CreateBlacktopTeam(const BasketballSeason& season, const BasketballTeam& coachTeam, const BlacktopTeam& opponent);
};
