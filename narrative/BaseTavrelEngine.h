/*
 * Declares the article writer that the leagues share as a base: it takes awards, rankings, squads
 * and draft results and gives back the id of the article made from them. Its public methods
 * override ITavrelEngine, while the protected helpers and tavrelData are open to a league's own
 * engine. What isn't overridden here, such as CreateArticleAboutGamescore, keeps the interface's
 * empty body.
 */
#pragma once
#include "BaseProceduralTextEngine.h"
#include "ITavrelEngine.h"

// What articles are made of: one headline and one text at a time.
struct TavrelData {
    std::vector<QString> ListAllStarTitles, ListAllStarMessages, ListPowerRankingsTitles, ListPowerRankingsMessages,
        ListPositionPlayersYearTitles, ListPositionPlayersYearMessages, ListOffenseYearTitles, ListOffenseYearMessages, ListDefendersYearTitles,
        ListDefendersYearMessages;
    std::vector<QString> ListDraftSummaryTitles, ListDraftSummaryTexts;
    // The prospect interview is split into five lists, one for each part from title to conclusion,
    // where the articles above have one list of titles and one of texts.
    std::vector<QString> ListDraftProjectionTitles, ListDraftProjectionMessages, ListDraftProspectInterviewTitles, ListDraftProspectInterviewIntros,
        ListDraftProspectInterviewPickPosition, ListDraftProspectInterviewInterest, ListDraftProspectInterviewConclusions;
};

// Writes the articles that all leagues read. Its texts are resources of the name "tavrel".
class BaseTavrelEngine : public ITavrelEngine {
public:
    // Explicit, so that a bool can't turn into an engine by accident. The choice is const and
    // holds for the engine's whole life.
    explicit BaseTavrelEngine(bool tellsPositions = false) : tellsPositions(tellsPositions) {}        // of each man in a squad
    void Init() override;
    std::shared_ptr<TavrelArticle> GetArticleById(const QString& articleId) override;
    void DeleteArticle(const QString& articleId) override;
    QString CreateArticleAboutPowerRankings(const PersonaCommentator& author, const std::vector<std::shared_ptr<SportsTeam>>& teams,
                                            const QString& coachTeamId) override;
    QString CreateArticleAboutPositionPlayersOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players) override;
    QString CreateArticleAboutTeamOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players, bool isOffense) override;
    QString CreateArticleAboutAllStarGame(const PersonaCommentator& author, const TeamsAndPlayers& west, const TeamsAndPlayers& east,
                                          const QString& score, const QString& winner, const QString& city, const QString& firstCoach,
                                          const QString& secondCoach) override;
    QString CreateArticleAboutStadiumAwards(const PersonaCommentator& author, const Awards& awards) override;
    // No author is passed in, unlike for the articles above; the feed and the inbox come along
    // instead.
    QString CreateArticleForDraftSummary(const TeamsAndPlayers& choices, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine) override;
    QString CreateCollegeArticleForDraftSummary(const TeamsAndPlayers& drafted, const QString& coachTeamId, IPersonaEngine& personaEngine,
                                                IPostmanEngine& postmanEngine) override;
    QString CreateArticleAboutDraftProjections(const PersonaCommentator& author, const DraftClass& draftClass,
                                               const std::vector<std::shared_ptr<SportsTeam>>& teams) override;
    QString CreateArticleForDraftFirstProspect(const PersonaCommentator& author, const std::vector<std::shared_ptr<SportsPlayer>>& prospects) override;
    QString CreateArticleAboutDraftRankings(const PersonaCommentator& author, const QString& title, const QString& article) override;

protected:
    // HTML line breaks: one ends a line, two leave an empty line between paragraphs. They belong
    // in the content, not in the title.
    static constexpr const char *LINE_SEPARATOR = "<br/>", *PARAGRAPH_SEPARATOR = "<br/><br/>";

    // The title is plain text, the content has markup. The feed may announce it. id: none for a new one.
    QString CreateTavrelArticle(const PersonaCommentator& author, const QString& title, const QString& content, bool addPersonaMessage, const QString& id = {});
    // Static, so it sees the list and tokens it is given and not tavrelData; the caller chooses
    // the list.
    static QString Compose(const std::vector<QString>& list, const BaseProceduralTextEngine::Tokens& tokens);
    static QString LinkWithNickname(const SportsPlayer& player);
    // Being static, it can't read the member of the same name: a caller that leaves the flag out
    // gets false, even in an engine built with true.
    static QString ListSquad(const TeamsAndPlayers& players, bool tellsPositions = false);
    static QString ListByPosition(const TeamsAndPlayers& players);

    // Starts with empty lists. Protected, so that a league's engine can draw on the same texts.
    TavrelData tavrelData;

private:
    // Takes the picks as finished lines, with the same two engines that both draft summary methods
    // receive.
    QString WriteDraftSummary(const QStringList& picks, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine);

    const bool tellsPositions;
};
