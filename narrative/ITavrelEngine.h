#pragma once
#include "PersonaMessage.h"

#include <QStringList>

#include <memory>
#include <vector>

class IPersonaEngine;
class IPostmanEngine;
class SoccerPlayer;
class SoccerTeam;
class SportsPlayer;
class SportsTeam;

// The texts that articles are made of.
struct TavrelData {};

// The league's press. Each article is kept, and known by the id that comes back.
class ITavrelEngine {
public:
    using TeamsAndPlayers = std::vector<std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>>;
    using SoccerTeamsAndPlayers = std::vector<std::pair<std::shared_ptr<SoccerTeam>, std::shared_ptr<SoccerPlayer>>>;

    virtual ~ITavrelEngine() = default;
    virtual void Init(const TavrelData&) {}
    virtual QString CreateArticleAboutPowerRankings(const PersonaCommentator&, const std::vector<std::shared_ptr<SportsTeam>>&,
                                                    const QString& /*coachTeamId*/) { return ""; }
    virtual QString CreateArticleAboutPositionPlayersOfYear(const PersonaCommentator&, const TeamsAndPlayers&, const QStringList& /*acronyms*/,
                                                            const QStringList& /*positions*/) { return ""; }
    virtual QString CreateArticleAboutAllStarGame(const PersonaCommentator&, const SoccerTeamsAndPlayers& /*west*/,
                                                  const SoccerTeamsAndPlayers& /*east*/, const QString& /*score*/, const QString& /*winner*/,
                                                  const QString& /*city*/, const QString& /*firstCoach*/, const QString& /*secondCoach*/) { return ""; }
    virtual QString CreateCollegeArticleForDraftSummary(const TeamsAndPlayers&, const QString& /*coachTeamId*/, IPersonaEngine&, IPostmanEngine&) {
        return "";
    }
};
