#include "BaseballTavrelEngine.h"
#include "BaseballPersonaEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "JsonConverter.h"
#include "Season.h"
#include "StringExtensions.h"

SAVED(CollegeArticles, ListCollegeAllStarTitles, ListCollegeAllStarMessages, ListCollegeDraftSummaryTitles, ListCollegeDraftSummaryTexts)

BaseballTavrelEngine::BaseballTavrelEngine()
    : BaseTavrelEngine("Data/baseball/tavrel"), collegeArticles(JsonConverter::FromResFile<CollegeArticles>("Data/baseball/tavrel")), recapTexts(JsonConverter::FromResFile<RecapTexts>("Data/baseball/recaps")), magazineData(ReadMagazine()) {}

// Batters and pitchers stand apart in each squad.
QString BaseballTavrelEngine::CreateArticleAboutAllStarGame(const PersonaCommentator& author, const TeamsAndPlayers& first, const TeamsAndPlayers& second,
                                                            const QString& score, const QString& winner, const QString& city, const QString& firstCoach,
                                                            const QString& secondCoach) {
    if (first.empty() || second.empty()) return "";
    const auto list = [](TeamsAndPlayers squad, bool arePitchers) {
        std::erase_if(squad, [&](auto& star) { return dynamic_cast<const BaseballPlayer&>(*star.second).IsPitcher() != arePitchers; });
        return ListSquad(squad);
    };
    const auto captain = [](const TeamsAndPlayers& squad) { return BaseProceduralTextEngine::MakePlayerLink(*squad[0].second, true); };
    const auto season = DataContainer::Instance().GetSeason();
    const bool areStudents = season && season->IsCollegeMode();
    const QString title = Compose(areStudents ? collegeArticles.ListCollegeAllStarTitles : tavrelData.ListAllStarTitles, {});
    const QString text = Compose(areStudents ? collegeArticles.ListCollegeAllStarMessages : tavrelData.ListAllStarMessages,
                                 {{"BATTERS1", list(first, false)}, {"PITCHERS1", list(first, true)}, {"ACAPTAIN", captain(first)}, {"BATTERS2", list(second, false)},
                                  {"PITCHERS2", list(second, true)}, {"LCAPTAIN", captain(second)}, {"SCORE", score}, {"WINNER", winner}, {"CITY", city.toHtmlEscaped()},
                                  {"COACH1", firstCoach.toHtmlEscaped()}, {"COACH2", secondCoach.toHtmlEscaped()}});
    return CreateTavrelArticle(author, title, text, true);
}

QString BaseballTavrelEngine::CreateArticleAboutDefendersOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players) {
    if (players.empty()) return "";
    const QString title = Compose(tavrelData.ListDefendersYearTitles, {});
    return CreateTavrelArticle(author, title, Compose(tavrelData.ListDefendersYearMessages, {{"BATTERS", ListByPosition(players)}}), true);
}

// Who was called, and where he had studied: the user's own stand out.
QString BaseballTavrelEngine::CreateCollegeArticleForDraftSummary(const TeamsAndPlayers& drafted, const QString& coachTeamId, IPersonaEngine& personaEngine,
                                                                  IPostmanEngine& postmanEngine) {
    if (drafted.empty()) return "";
    QStringList lines;
    for (auto& [team, player] : drafted) {
        const QString university = team ? " from " + team->getTeamCompleteName(true).toHtmlEscaped() : QString();
        const QString line = QString("%1. ").arg(lines.size() + 1) + BaseProceduralTextEngine::MakePlayerLink(*player, false) + university;
        lines << (team && team->Id == coachTeamId ? StringExtensions::Bold(line) : line);
    }
    const QString title = Compose(collegeArticles.ListCollegeDraftSummaryTitles, {}), text = Compose(collegeArticles.ListCollegeDraftSummaryTexts, {});
    const auto author = personaEngine.GetRandomReporter();
    const QString id = CreateTavrelArticle(author, title, text + PARAGRAPH_SEPARATOR + lines.join(LINE_SEPARATOR), true);
    postmanEngine.SendDraftSummaryMessage(author.name, title, text, id);
    return id;
}

void BaseballTavrelEngine::CreateArticleAboutGamescore(Season& season, const GameScore& score, const QString& gameDayId) {
    const BaseballRecap recap(recapTexts, dynamic_cast<BaseballSeason&>(season), dynamic_cast<const BaseballGameScore&>(score));
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    if (auto* baseballFeed = dynamic_cast<BaseballPersonaEngine*>(&feed))
        for (auto& interview : recap.Interviews) baseballFeed->AddTavrelInterviewMessage(interview);
    CreateTavrelArticle(feed.GetRandomReporter(), recap.Title, recap.Text, true, gameDayId);
}
