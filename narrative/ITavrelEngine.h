#pragma once
#include "PersonaMessage.h"
#include "TavrelArticle.h"

#include <memory>
#include <vector>

class DraftClass;
class GameScore;
class IPersonaEngine;
class IPostmanEngine;
class Season;
class SportsPlayer;
class SportsTeam;

// The league's press. Each article is kept, and known by the id that comes back: an empty one when nothing was written.
class ITavrelEngine {
public:
    using TeamsAndPlayers = std::vector<std::pair<std::shared_ptr<SportsTeam>, std::shared_ptr<SportsPlayer>>>;
    using Awards = std::vector<std::pair<QString, QString>>;        // for what, and to whom

    virtual ~ITavrelEngine() = default;
    virtual void Init() {}                                          // reads its texts: once more when another league is opened
    virtual std::shared_ptr<TavrelArticle> GetArticleById(const QString& /*articleId*/) { return nullptr; }
    virtual void DeleteArticle(const QString& /*articleId*/) {}
    virtual QString CreateArticleAboutPowerRankings(const PersonaCommentator&, const std::vector<std::shared_ptr<SportsTeam>>&,
                                                    const QString& /*coachTeamId*/) { return ""; }
    virtual QString CreateArticleAboutPositionPlayersOfYear(const PersonaCommentator&, const TeamsAndPlayers&) { return ""; }
    virtual QString CreateArticleAboutTeamOfYear(const PersonaCommentator&, const TeamsAndPlayers&, bool /*isOffense*/) { return ""; }
    virtual QString CreateArticleAboutAllStarGame(const PersonaCommentator&, const TeamsAndPlayers& /*west*/, const TeamsAndPlayers& /*east*/,
                                                  const QString& /*score*/, const QString& /*winner*/, const QString& /*city*/,
                                                  const QString& /*firstCoach*/, const QString& /*secondCoach*/) { return ""; }
    virtual void CreateArticleAboutGamescore(Season&, const GameScore&, const QString& /*gameDayId*/) {}        // by which it is known
    virtual QString CreateArticleAboutStadiumAwards(const PersonaCommentator&, const Awards&) { return ""; }
    virtual QString CreateArticleForDraftSummary(const TeamsAndPlayers& /*inOrder*/, IPersonaEngine&, IPostmanEngine&) { return ""; }
    virtual QString CreateArticleAboutDraftProjections(const PersonaCommentator&, const DraftClass&,
                                                       const std::vector<std::shared_ptr<SportsTeam>>& /*asTheyChoose*/) { return ""; }
    virtual QString CreateArticleForDraftFirstProspect(const PersonaCommentator&, const std::vector<std::shared_ptr<SportsPlayer>>& /*prospects*/) { return ""; }
    virtual QString CreateArticleAboutDraftRankings(const PersonaCommentator&, const QString& /*title*/, const QString& /*article*/) { return ""; }
    virtual QString CreateCollegeArticleForDraftSummary(const TeamsAndPlayers&, const QString& /*coachTeamId*/, IPersonaEngine&, IPostmanEngine&) {
        return "";
    }
};
