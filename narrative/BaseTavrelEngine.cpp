/*
 * Writes the articles of the game's press and stores them. The Create methods build lists of
 * players, teams or stadiums as markup, have Compose pick a title and a text that haven't been
 * told lately, and hand both to CreateTavrelArticle, which saves them and may announce them in the
 * feed. They return the id that GetArticleById and DeleteArticle take, or an empty string where
 * there was nothing to write about. Most templates are in tavrelData, so Init has to run first.
 */
#include "BaseTavrelEngine.h"
#include "DataContainer.h"
#include "DraftClass.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "Logger.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportData.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "StringExtensions.h"
#include "UniversityEngine.h"

SAVED(TavrelArticle, Id, AuthorId, Author, Title, Content, GameScoreId)
SAVED(TavrelData, ListAllStarTitles, ListAllStarMessages, ListPowerRankingsTitles, ListPowerRankingsMessages, ListPositionPlayersYearTitles,
      ListPositionPlayersYearMessages, ListOffenseYearTitles, ListOffenseYearMessages, ListDefendersYearTitles, ListDefendersYearMessages,
      ListDraftSummaryTitles, ListDraftSummaryTexts, ListDraftProjectionTitles, ListDraftProjectionMessages, ListDraftProspectInterviewTitles, ListDraftProspectInterviewIntros,
      ListDraftProspectInterviewPickPosition, ListDraftProspectInterviewInterest, ListDraftProspectInterviewConclusions)

namespace {

// How far a club has come since the last ranking, if there was one.
QString DescribeMove(const SportsTeam& team, int rank) {
    // Rank 1 is the best, so a smaller number is a rise: from 5 to 2 gives 3, from 2 to 5 gives
    // -3. A previous ranking below 1 means there was none.
    const int places = team.PreviousPowerRanking - rank;
    if (team.PreviousPowerRanking < 1) return "";
    return places == 0 ? " (=)" : " (" + NumberExtensions::ToSigned(places) + ")";
}

// As the papers see them: each is taken for up to a fifth better or worse than he is.
std::vector<std::shared_ptr<SportsPlayer>> OrderLikeThePapers(const std::vector<std::shared_ptr<SportsPlayer>>& prospects) {
    std::vector<std::pair<double, std::shared_ptr<SportsPlayer>>> seen;
    // The factor is drawn once for each prospect before sorting, since a comparison that drew anew
    // could contradict itself. A player rated 70 may count as 84 and one rated 80 as 64, which
    // puts the weaker one ahead. Each call draws again, so two articles can disagree about the
    // same class.
    for (auto& prospect : prospects) seen.emplace_back(prospect->GetPlayerRating() * RandomExtension::NextDouble(0.8, 1.2), prospect);
    std::ranges::stable_sort(seen, std::greater(), [](auto& entry) { return entry.first; });
    std::vector<std::shared_ptr<SportsPlayer>> ordered;
    for (auto& [rating, prospect] : seen) ordered.push_back(prospect);
    return ordered;
}

}

// Picks a text through Tell, which marks it as told even if the result is thrown away, so callers
// check for missing data first. Values have to be escaped already when they go into content. Write
// only raises values that begin a sentence; UcFirst is for a text that opens with a pool word or a
// synonym. An empty list gives an empty text.
QString BaseTavrelEngine::Compose(const std::vector<QString>& list, const BaseProceduralTextEngine::Tokens& tokens) {
    return StringExtensions::UcFirst(DataContainer::Instance().ProceduralTextEngine.Write(BaseProceduralTextEngine::Tell(list), tokens));
}

QString BaseTavrelEngine::LinkWithNickname(const SportsPlayer& player) {
    // The nickname stands behind the link, in quotes, and isn't part of it.
    const QString nickname = player.Nickname.isEmpty() ? "" : " \"" + player.Nickname.toHtmlEscaped() + "\"";
    return BaseProceduralTextEngine::MakePlayerLink(player, false) + nickname;
}

// One line for each player, in the order given, with no separator after the last. Every entry
// needs both a team and a player. The result is markup and mustn't be escaped again.
QString BaseTavrelEngine::ListSquad(const TeamsAndPlayers& players, bool tellsPositions) {
    QStringList lines;
    for (auto& [team, player] : players)
        lines << LinkWithNickname(*player) + " from " + team->City.toHtmlEscaped() +
                     (tellsPositions ? " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")" : "");
    return lines.join(LINE_SEPARATOR);
}

QString BaseTavrelEngine::ListByPosition(const TeamsAndPlayers& players) {
    QStringList lines;
    for (auto& [team, player] : players)
        lines << StringExtensions::Bold(PlayerUiHelper::GetPlayerPositionLabel(*player) + ":") + " " + LinkWithNickname(*player) + " from " +
                     team->City.toHtmlEscaped();
    return lines.join(LINE_SEPARATOR);
}

// Fills the lists that Compose chooses from.
void BaseTavrelEngine::Init() { tavrelData = SportData::Read<TavrelData>("tavrel"); }

// Some ids come from imported games: one that can't be a record's is unknown.
std::shared_ptr<TavrelArticle> BaseTavrelEngine::GetArticleById(const QString& articleId) {
    std::shared_ptr<TavrelArticle> article;
    // The id is an article's GameScoreId, under which it was saved, not its Id. The result stays
    // null unless loading succeeds, so callers have to check it.
    Guarded([&] { article = DataContainer::Instance().DataSaver->Load<std::shared_ptr<TavrelArticle>>(TavrelArticle::RECORD + articleId, true); });
    return article;
}

void BaseTavrelEngine::DeleteArticle(const QString& articleId) {
    Guarded([&] { DataContainer::Instance().DataSaver->Delete(TavrelArticle::RECORD + articleId, true); });
}

QString BaseTavrelEngine::CreateTavrelArticle(const PersonaCommentator& author, const QString& title, const QString& content, bool addPersonaMessage,
                                              const QString& id) {
    auto& container = DataContainer::Instance();
    const auto article = std::make_shared<TavrelArticle>(
        TavrelArticle{RandomExtension::GenerateId(), author.id, author.name, title, content, id.isEmpty() ? RandomExtension::GenerateId() : id});
    container.DataSaver->Save(TavrelArticle::RECORD + article->GameScoreId, article, true);
    constexpr int PRIORITY = 10;
    auto& feed = container.GetPersonaEngine();
    // The one who announces it is a random reporter, not necessarily the author. The title is
    // plain text up to here and is escaped for the feed; content is markup from the start.
    if (addPersonaMessage) feed.AddGenericMessage(feed.GetRandomReporter(), title.toHtmlEscaped(), PRIORITY, article->GameScoreId);
    return article->GameScoreId;
}

QString BaseTavrelEngine::CreateArticleAboutPowerRankings(const PersonaCommentator& author, const std::vector<std::shared_ptr<SportsTeam>>& teams,
                                                          const QString& coachTeamId) {
    // The leader is named in both title and text, so there has to be one.
    if (teams.empty()) return "";
    QStringList ranking;
    for (int rank = 1; auto& team : teams) {
        const QString line = QString::number(rank) + ". " + team->ToString().toHtmlEscaped();
        // The teams come in ranked order, and only the coach's own is bold; the move stays outside
        // the bold part. PreviousPowerRanking must still hold the last ranking when this runs.
        ranking << (team->Id == coachTeamId ? StringExtensions::Bold(line) : line) + DescribeMove(*team, rank);
        ++rank;
    }
    // Not escaped, unlike the team's name in the text below, because a title is plain text.
    const QString title = Compose(tavrelData.ListPowerRankingsTitles, {{"CITY", teams[0]->City}});
    const QString text = Compose(tavrelData.ListPowerRankingsMessages, {{"TEAM", teams[0]->getTeamCompleteName(true).toHtmlEscaped()}});
    return CreateTavrelArticle(author, title, text + PARAGRAPH_SEPARATOR + ranking.join(LINE_SEPARATOR), false);
}

QString BaseTavrelEngine::CreateArticleAboutPositionPlayersOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players) {
    if (players.empty()) return "";
    const QString title = Compose(tavrelData.ListPositionPlayersYearTitles, {});
    // The whole list goes in as the value of BATTERS, after all other replacements, so nothing in
    // a player's name is taken for a token.
    return CreateTavrelArticle(author, title, Compose(tavrelData.ListPositionPlayersYearMessages, {{"BATTERS", ListByPosition(players)}}), true);
}

QString BaseTavrelEngine::CreateArticleAboutTeamOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players, bool isOffense) {
    const QString title = Compose(isOffense ? tavrelData.ListOffenseYearTitles : tavrelData.ListDefendersYearTitles, {});
    // Title and text are chosen by the same flag, so both speak of the same side.
    const auto& texts = isOffense ? tavrelData.ListOffenseYearMessages : tavrelData.ListDefendersYearMessages;
    return CreateTavrelArticle(author, title, Compose(texts, {{"PLAYERS", ListSquad(players, tellsPositions)}}), true);
}

QString BaseTavrelEngine::CreateArticleAboutAllStarGame(const PersonaCommentator& author, const TeamsAndPlayers& west, const TeamsAndPlayers& east,
                                                        const QString& score, const QString& winner, const QString& city, const QString& firstCoach,
                                                        const QString& secondCoach) {
    if (west.empty() || east.empty()) return "";
    // The captain is whoever stands first in his squad, which is why neither squad may be empty.
    const auto captain = [](const TeamsAndPlayers& squad) { return squad[0].second->Name.toHtmlEscaped(); };
    const QString title = Compose(tavrelData.ListAllStarTitles, {});
    const QString text = Compose(tavrelData.ListAllStarMessages,
                                 {{"WEST", ListSquad(west, tellsPositions)}, {"EAST", ListSquad(east, tellsPositions)}, {"ACAPTAIN", captain(west)}, {"LCAPTAIN", captain(east)},
                                  {"COACH1", firstCoach.toHtmlEscaped()}, {"COACH2", secondCoach.toHtmlEscaped()}, {"SCORE", score},
                                  {"WINNER", winner}, {"CITY", city.toHtmlEscaped()}});
    return CreateTavrelArticle(author, title, text, false);
}

// The same texts for every sport: pies are pies.
QString BaseTavrelEngine::CreateArticleAboutStadiumAwards(const PersonaCommentator& author, const Awards& awards) {
    QStringList lines;
    for (auto& [award, stadium] : awards) lines << StringExtensions::Bold(award + ":") + " " + stadium.toHtmlEscaped();
    // These templates belong to StadiumEngine and not to tavrelData, so its data has to be loaded
    // for this article.
    const auto& texts = StadiumEngine::GetInstance().StadiumData;
    const QString title = Compose(texts.ListAwardsTitles, {}), text = Compose(texts.ListAwardsMessages, {{"AWARDS", lines.join(LINE_SEPARATOR)}});
    return CreateTavrelArticle(author, title, text, false);
}

// Who was called, in the order of the evening. A letter leads to it.
QString BaseTavrelEngine::WriteDraftSummary(const QStringList& picks, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine) {
    // Without picks there is neither an article nor a letter, and no template is used up.
    if (picks.empty()) return "";
    // Composed once and used for both: a second call would choose other words, and the letter
    // would no longer match the article it leads to. The letter has the text without the picks.
    const QString title = Compose(tavrelData.ListDraftSummaryTitles, {}), text = Compose(tavrelData.ListDraftSummaryTexts, {});
    const auto author = personaEngine.GetRandomReporter();
    const QString id = CreateTavrelArticle(author, title, text + PARAGRAPH_SEPARATOR + picks.join(LINE_SEPARATOR), true);
    postmanEngine.SendDraftSummaryMessage(author.name, title, text, id);
    return id;
}

QString BaseTavrelEngine::CreateArticleForDraftSummary(const TeamsAndPlayers& choices, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine) {
    QStringList lines;
    for (auto& [team, player] : choices)
        lines << QString("%1. %2 to %3").arg(QString::number(lines.size() + 1), BaseProceduralTextEngine::MakePlayerLink(*player, true),
                                             team->getTeamCompleteName(true).toHtmlEscaped());
    return WriteDraftSummary(lines, personaEngine, postmanEngine);
}

// Students are told by where they have studied: the user's own stand out.
QString BaseTavrelEngine::CreateCollegeArticleForDraftSummary(const TeamsAndPlayers& drafted, const QString& coachTeamId, IPersonaEngine& personaEngine,
                                                              IPostmanEngine& postmanEngine) {
    QStringList lines;
    for (auto& [team, player] : drafted) {
        // Without a team the line ends after the player's name, and it can't be one of the coach's
        // own.
        const QString university = team ? " from " + team->getTeamCompleteName(true).toHtmlEscaped() : QString();
        const QString line = QString("%1. ").arg(lines.size() + 1) + BaseProceduralTextEngine::MakePlayerLink(*player, false) + university;
        lines << (team && team->Id == coachTeamId ? StringExtensions::Bold(line) : line);
    }
    return WriteDraftSummary(lines, personaEngine, postmanEngine);
}

QString BaseTavrelEngine::CreateArticleAboutDraftProjections(const PersonaCommentator& author, const DraftClass& draftClass,
                                                             const std::vector<std::shared_ptr<SportsTeam>>& teams) {
    constexpr std::size_t LISTED = 10;
    const auto ordered = OrderLikeThePapers(draftClass.GetListPlayers());
    // Checked before anything is composed, so that no title is spent on an article that won't
    // appear.
    if (ordered.empty() || tavrelData.ListDraftProjectionMessages.empty()) return "";
    const QStringList titles = DataContainer::Instance().StringProvider->GetStringArray("draft_player_titles");
    QStringList lines;
    // Prospects and teams are paired by index, so the teams have to come in picking order. The
    // shortest list sets the end: 30 prospects and 8 teams give 8 lines.
    for (std::size_t pick = 0; pick < std::min({LISTED, ordered.size(), teams.size()}); ++pick) {
        // An id outside the list gives an empty title, and then the brackets are left out too.
        const QString title = titles.value(draftClass.GetPlayerTitleId(ordered[pick]->Id));
        lines << QString("%1. %2%3 to %4").arg(QString::number(pick + 1), ordered[pick]->Name.toHtmlEscaped(), title.isEmpty() ? "" : " (" + title + ")", teams[pick]->City.toHtmlEscaped());
    }
    return CreateTavrelArticle(author, Compose(tavrelData.ListDraftProjectionTitles, {}),
                               Compose(tavrelData.ListDraftProjectionMessages, {{"PLAYERS", lines.join(LINE_SEPARATOR)}}), true);
}

QString BaseTavrelEngine::CreateArticleForDraftFirstProspect(const PersonaCommentator& author, const std::vector<std::shared_ptr<SportsPlayer>>& prospects) {
    if (prospects.empty() || tavrelData.ListDraftProspectInterviewIntros.empty()) return "";
    // Held by value, as the ordered list is gone after this line. The papers' favourite isn't
    // always the best player.
    const auto first = OrderLikeThePapers(prospects)[0];
    auto& universities = UniversityEngine::GetInstance();
    const auto season = DataContainer::Instance().GetSeason();
    // A team, where there is one, comes before the university for both the name and the coach. One
    // of the two has to exist, since the university is read without a further check when there is
    // no team.
    const auto team = season ? season->GetPlayerTeamById(first->Id) : nullptr;                        // a student's university is his club
    const auto* university = universities.GetUniversityById(first->UniversityId);
    if (!team && !university) return "";
    // This UNIVERSITY goes before the pool of the same name, because Write marks the caller's
    // tokens first.
    const BaseProceduralTextEngine::Tokens tokens{{"UNIVERSITY", (team ? team->ToString() : universities.GetUniversityName(first->UniversityId)).toHtmlEscaped()},
                                                  {"NAME", first->Name.toHtmlEscaped()}, {"COACH", (team ? team->CoachName : university->CoachName).toHtmlEscaped()}};
    QStringList parts;
    // The order of these lists is the order of the interview, with one paragraph from each. Write
    // is called directly because Compose takes no person, and here HEA, OWN and HER have to fit
    // the prospect.
    for (auto* list : {&tavrelData.ListDraftProspectInterviewIntros, &tavrelData.ListDraftProspectInterviewPickPosition,
                       &tavrelData.ListDraftProspectInterviewInterest, &tavrelData.ListDraftProspectInterviewConclusions})
        parts << StringExtensions::UcFirst(DataContainer::Instance().ProceduralTextEngine.Write(BaseProceduralTextEngine::Tell(*list), tokens, *first));
    return CreateTavrelArticle(author, Compose(tavrelData.ListDraftProspectInterviewTitles, {}), parts.join(PARAGRAPH_SEPARATOR), true);
}

// Title and content come ready from the caller: no template is chosen, no token filled, and
// nothing is announced in the feed.
QString BaseTavrelEngine::CreateArticleAboutDraftRankings(const PersonaCommentator& author, const QString& title, const QString& article) {
    return CreateTavrelArticle(author, title, article, false);
}
