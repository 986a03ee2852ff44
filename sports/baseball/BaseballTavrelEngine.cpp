/*
 * Turns events of a baseball season into newspaper articles: templates are filled with squads,
 * scores and names, and the title and text then go to CreateTavrelArticle. The yearly pieces
 * return that call's result, or an empty string when there is nobody to write about. The piece on
 * a match lets a BaseballRecap do the telling, from texts loaded in the constructor, and hands its
 * interviews to the persona engine before the article.
 */
#include "BaseballTavrelEngine.h"
#include "BaseballPersonaEngine.h"
#include "DataContainer.h"
#include "JsonConverter.h"

BaseballTavrelEngine::BaseballTavrelEngine()
    : recapTexts(JsonConverter::FromResFile<RecapTexts>("Data/baseball/recaps")), magazineData(ReadMagazine()) {}

// Batters and pitchers stand apart in each squad.
QString BaseballTavrelEngine::CreateArticleAboutAllStarGame(const PersonaCommentator& author, const TeamsAndPlayers& first, const TeamsAndPlayers& second,
                                                            const QString& score, const QString& winner, const QString& city, const QString& firstCoach,
                                                            const QString& secondCoach) {
    // The captains are read from squad[0] below, so both squads need at least one player.
    if (first.empty() || second.empty()) return "";
    // The squad comes by value, so erasing the other kind here leaves the caller's list whole for
    // the next call.
    const auto list = [](TeamsAndPlayers squad, bool arePitchers) {
        std::erase_if(squad, [&](auto& star) { return dynamic_cast<const BaseballPlayer&>(*star.second).IsPitcher() != arePitchers; });
        return ListSquad(squad);
    };
    const auto captain = [](const TeamsAndPlayers& squad) { return BaseProceduralTextEngine::MakePlayerLink(*squad[0].second, true); };
    const QString title = Compose(tavrelData.ListAllStarTitles, {});
    // City and coaches are plain names, so their special characters are escaped before they enter
    // the article's markup.
    const QString text = Compose(tavrelData.ListAllStarMessages,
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

void BaseballTavrelEngine::CreateArticleAboutGamescore(Season& season, const GameScore& score, const QString& gameDayId) {
    // These casts are to references and throw std::bad_cast for another sport's season or score,
    // before anything is published.
    const BaseballRecap recap(recapTexts, dynamic_cast<BaseballSeason&>(season), dynamic_cast<const BaseballGameScore&>(score));
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    // A pointer cast gives null for another kind of engine: the interviews are then left out, but
    // the article still appears.
    if (auto* baseballFeed = dynamic_cast<BaseballPersonaEngine*>(&feed))
        for (auto& interview : recap.Interviews) baseballFeed->AddTavrelInterviewMessage(interview);
    CreateTavrelArticle(feed.GetRandomReporter(), recap.Title, recap.Text, true, gameDayId);
}
