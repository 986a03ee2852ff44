/*
 * Writes the letters around a draft: rankings and news, reports from scouts, and the dealings with
 * universities. Most methods fill tokens and pass them to Send with a list of templates, while the
 * draft summary goes straight to Append because its text is finished. Letters about an article
 * carry its id as tagId, so the article has to exist first. Longer lists are built here as HTML,
 * which makes this code responsible for escaping the plain names in them.
 */
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "DraftClass.h"
#include "DraftScouts.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "Strings.h"
#include "UniversityEngine.h"

// What the league says about a draft, and what scouts and universities write to a coach.

namespace {

QString NameOf(const UniversityData& university) { return UniversityEngine::GetInstance().GetUniversityName(university.Id); }

// Gives "1. North<br/>2. South<br/>" for two universities, in the order received, and an empty
// string for none. Names are escaped because the result is used as markup. The name is filled in
// last, so a percent sign in it can't be taken for a placeholder.
QString ListNames(const IPostmanEngine::Universities& universities) {
    QString list;
    for (int place = 1; auto* university : universities) list += QString("%1. %2<br/>").arg(place++).arg(NameOf(*university).toHtmlEscaped());
    return list;
}

}

void BasePostmanEngine::SendDraftBeginningMessage(const SportsTeam& team, const INpc* leaderScout) {
    // A team may have no leading scout; the pointer is then null and the SCOUT token stays empty,
    // so the templates must still read well without a name.
    Send(postmanData.listDraftBeginningMessages,
         {.tokens = {{"TEAM", team.Name}, {"SCOUT", leaderScout ? leaderScout->GetName() : ""}, {"COACH", team.CoachName}}, .tag = DRAFT_TAG, .tagId = team.Id});
}

void BasePostmanEngine::SendDraftProjectionsMessage(const QString& articleId) {
    // An empty id means there is no article to lead to, and then no letter is sent. The next
    // method keeps the same rule.
    if (!articleId.isEmpty()) Send(postmanData.ListDraftProjectionMessages, {.tag = DRAFT_RANKINGS_TAG, .tagId = articleId, .isNews = true});
}

void BasePostmanEngine::SendDraftFirstProspectMessage(const QString& articleId) {
    if (!articleId.isEmpty()) Send(postmanData.ListDraftFirstProspectMessages, {.tag = DRAFT_RANKINGS_TAG, .tagId = articleId, .isNews = true});
}

void BasePostmanEngine::SendDraftHofChildMessage(const SportsPlayer& father, const SportsPlayer& child) {
    // The letter is about the child; the father appears in the text by name alone.
    Send(postmanData.ListDraftHofChildMessages, {.tokens = {{"PLAYER", father.Name}, {"CHILD", child.Name}}, .tag = DRAFT_TAG, .about = child, .isNews = true});
}

// A letter that leads to an article: who was called first, and how every club has done.
void BasePostmanEngine::SendPostDraftRankingMessage(IPersonaEngine& personaEngine, ITavrelEngine& tavrelEngine, const DraftClass& draftClass,
                                                    const ClubsAndMarks& ranking, const QString& coachTeamId) {
    // The first pick that has a player, which need not be the first in the list: if pick 1 has
    // none and pick 2 has one, pick 2 counts.
    const auto first = std::ranges::find_if(draftClass.ListPicks, [](auto& pick) { return pick.Player != nullptr; });
    // Both tests must stay ahead of the code below, which reads through the iterator and chooses
    // an article from the list.
    if (first == draftClass.ListPicks.end() || postmanData.listPostDraftRankingArticles.empty()) return;
    const auto club = std::ranges::find_if(ranking, [&](auto& entry) { return entry.first->Id == first->TeamId; });
    const QString university = UniversityEngine::GetInstance().GetUniversityName(first->Player->UniversityId);
    // The text needs the club's entry in the ranking and the name of the player's university.
    // Leaving here, before the article is created, avoids an article that no letter leads to.
    if (club == ranking.end() || university.isEmpty()) return Logger::Log("There is nothing to tell about this draft");

    QString list;
    // The ranking is taken as already sorted: places are simply counted from 1, giving lines such
    // as "1. Owls (62/80)". The coach's own club is set in bold.
    for (int place = 1; auto& [team, mark] : ranking) {
        const QString line = QString("%1. %2 (%3/80)<br/>").arg(place++).arg(team->ToString().toHtmlEscaped()).arg(mark);
        list += team->Id == coachTeamId ? StringExtensions::Bold(line) : line;
    }
    // Chosen once, since the article and the letter share its subject and the letter also takes
    // its sender; a second choice could mix two stories.
    const auto& article = Choose(postmanData.listPostDraftRankingArticles);
    // The values are passed as markup, so the plain team name is escaped by hand, while the
    // ranking was escaped line by line above.
    const QString text = DataContainer::Instance().ProceduralTextEngine.Write(
        article.body, {{"PLAYER", Link(*first->Player).markup}, {"UNIVERSITY", Bold(university).markup},
                       {"TEAM", club->first->getTeamCompleteName(true).toHtmlEscaped()}, {"RANKING", list}}, *first->Player);
    // The article comes before the letter because its id becomes the letter's tagId.
    const QString id = tavrelEngine.CreateArticleAboutDraftRankings(personaEngine.GetRandomReporter(), article.subject, text);
    Send(postmanData.listPostDraftRankingMessages, {.sender = article.sender, .subject = article.subject, .tag = DRAFT_RANKINGS_TAG, .tagId = id});
}

void BasePostmanEngine::SendScoutLevelUpMessage(const INpc& scout) {
    // A cast of a pointer gives null for another type of scout instead of throwing, so everyone
    // who is not a DraftScout gets the tag INT_SCOUTS_TAG.
    const bool isAtDraft = dynamic_cast<const DraftScout*>(&scout) != nullptr;
    Send(postmanData.ListScoutLevelUpMessages, {.tokens = {{"SCOUT", Bold(scout.GetName())}}, .sender = scout.GetCompleteName(),
                                                .tag = isAtDraft ? SCOUTS_TAG : INT_SCOUTS_TAG, .tagId = scout.GetId()});
}

void BasePostmanEngine::SendDraftSummaryMessage(const QString& author, const QString& title, const QString& text, const QString& articleId) {
    // These values are matched by position, not by name, so a field added in the middle of the
    // message type would shift those after it.
    Append({{}, author, title, text, DRAFT_TAG, articleId, {}, true});
}

void BasePostmanEngine::SendScoutOfYearMessage(const SportsTeam& team, const INpc& scout) {
    Send(postmanData.ListScoutOfYearMessages,
         {.tokens = {{"SCOUT", Bold(scout.GetName())}, {"TEAM", Bold(team.getTeamCompleteName(true))}, {"COACH", Bold(team.CoachName)}}});
}

void BasePostmanEngine::SendPostDraftScoutingReport(const SportsTeam& team, const INpc& leader, bool isPositive, int rating, int reportedRating) {
    // The caller decides whether the report is positive; the two ratings are printed but not
    // compared here.
    Send(isPositive ? postmanData.ListPostDraftScoutingReportPositiveMessages : postmanData.ListPostDraftScoutingReportNegativeMessages,
         {.tokens = {{"REPORTRATING", QString::number(reportedRating)}, {"RATING", QString::number(rating)}, {"COACH", team.CoachName}},
          .sender = leader.GetCompleteName(), .tag = SCOUTS_TAG});
}

void BasePostmanEngine::SendScoutRetiringMessage(const QString& name, int age) {
    // Takes a name and an age instead of the scout, so the scout object may already be gone.
    Send(postmanData.ListScoutRetiringMessages, {.tokens = {{"SCOUT", Bold(name)}, {"AGE", QString::number(age)}}, .sender = name, .tag = SCOUTS_TAG});
}

void BasePostmanEngine::SendUniversitiesNudgeMessage() { Send(postmanData.ListUniversityNudgeMessages, {.tag = DRAFT_TAG}); }

void BasePostmanEngine::SendUniversityRankingMessages(const Universities& firstLeague, const Universities& secondLeague) {
    // Both leagues must be in ranking order, best first, with at least two universities each; the
    // two lowest of the first and the two highest of the second are read below.
    const auto& winner = *firstLeague.at(0);
    const auto* mine = UniversityEngine::GetInstance().GetMyUniversity();           // its next budget waits
    // With 12 universities in the first league, DEMOTE1 is the one at index 11 and DEMOTE2 the one
    // at index 10. The user may have no university, and then the tagId is empty.
    Send(postmanData.listUniversitiesRankingMessages,
         {.tokens = {{"WINNERCOACH", winner.CoachName}, {"WINNER", Bold(NameOf(winner))}, {"DEMOTE1", NameOf(*firstLeague.back())},
                     {"DEMOTE2", NameOf(*firstLeague.at(firstLeague.size() - 2))}, {"PROMOTE1", NameOf(*secondLeague.at(0))},
                     {"PROMOTE2", NameOf(*secondLeague.at(1))}, {"RANKINGS1", {"", ListNames(firstLeague)}}, {"RANKINGS2", {"", ListNames(secondLeague)}}},
          .tag = UNIVERSITY_TAG, .tagId = mine ? QString::number(mine->Id) : ""});
}

void BasePostmanEngine::SendUniversityBestFriendFiredMessage(const SportsTeam& team, const UniversityData& university, const UniversityMetadata& metadata) {
    // The name comes from the metadata and the coach from the university, so the caller must pass
    // two objects that belong together.
    Send(postmanData.listUniversityBestFriendFiredMessages,
         {.tokens = {{"COACH", team.CoachName}, {"UNIVERSITY", UniversityEngine::GetInstance().GetUniversityName(metadata)}, {"SENDER", university.CoachName}},
          .sender = university.CoachName, .tag = UNIVERSITY_TAG});
}

void BasePostmanEngine::SendUniversityBestPlayerMessage(const UniversityData& university, const UniversityMetadata& metadata, const SportsPlayer& player) {
    Send(postmanData.listUniversityBestPlayerMessages,
         {.tokens = {{"UNIVERSITY", Bold(UniversityEngine::GetInstance().GetUniversityName(metadata))}, {"CITY", metadata.City}, {"PLAYER", player.Name}},
          .sender = university.CoachName, .tag = UNIVERSITY_TAG, .tagId = QString::number(university.Id), .about = player});
}

void BasePostmanEngine::SendFromUniversity(const PostmanData::Letters& templates, const SportsTeam& team, const UniversityMetadata& metadata) {
    const QString name = UniversityEngine::GetInstance().GetUniversityName(metadata);
    // The university itself signs, not its coach, and its id travels along as text. The three
    // methods below differ just in their templates.
    Send(templates, {.tokens = {{"COACH", team.CoachName}, {"UNIVERSITY", name}}, .sender = name, .tag = UNIVERSITY_TAG, .tagId = QString::number(metadata.Id)});
}
void BasePostmanEngine::SendMyUniversityHiringMessage(const SportsTeam& team, const UniversityMetadata& metadata) {
    SendFromUniversity(postmanData.ListMyUniversityHiringMessages, team, metadata);
}
void BasePostmanEngine::SendMyUniversityReminderMessage(const SportsTeam& team, const UniversityMetadata& metadata) {
    SendFromUniversity(postmanData.ListMyUniversityReminderMessages, team, metadata);
}
void BasePostmanEngine::SendMyUniversityFiredMessage(const SportsTeam& team, const UniversityMetadata& metadata) {
    SendFromUniversity(postmanData.ListMyUniversityFiredMessages, team, metadata);
}

// How a year in the universities' league was judged, in time for the next one's budget.
void BasePostmanEngine::SendCollegeYearMessage(const SportsTeam& team, const UniversityMetadata& metadata, const MyUniversityYear& year) {
    // Ranking counts from zero, so 0 is written as first place and 4 as fifth.
    Send(postmanData.ListCollegeYearMessages,
         {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}, {"PLACE", Strings::getOrdinalFor(year.Ranking + 1)},
                     {"REPUTATION", QString::number(year.Reputation)}},
          .tag = UNIVERSITY_TAG, .tagId = QString::number(metadata.Id)});
}

// Who leaves the user's university, and as which pick; some don't wait for their last exam.
void BasePostmanEngine::SendCollegeCoachTeamDraftedPlayersMessage(const SportsTeam& team, const PlayerList& drafted, const PlayerList& leaving) {
    // The list is handed over as the end of the letter, not as a token, so it brings its own blank
    // line to stand apart from the text.
    QString list = "<br/><br/>";
    for (int number = 1; auto& player : leaving) {
        // The position in the drafted list is the pick, so that list must be in draft order. The
        // entries are pointers, and a player is found only if both lists hold the same object;
        // otherwise the result equals the size of the list.
        const auto pick = std::ranges::find(drafted, player) - drafted.begin();
        QStringList notes;
        if (pick < std::ssize(drafted)) notes << Strings::getOrdinalFor(int(pick) + 1) + " pick";
        // This doesn't depend on the draft: a player can have both notes, one or none, as in "2.
        // Name (3rd pick, leaves early)". Without notes the brackets are dropped too.
        if (player->Age < Season::COLLEGE_MAX_AGE) notes << "leaves early";
        list += QString("%1. ").arg(number++) + Link(*player).markup + (notes.empty() ? "" : " (" + notes.join(", ") + ")") + "<br/>";
    }
    Send(postmanData.ListCollegeCoachDraftedPlayersMessages, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}, .end = list});
}

void BasePostmanEngine::SendCollegePreDraftMessage(const SportsTeam& team, const PlayersOfClubs& prospects) {
    QString list = "<br/><br/>";
    // The link is already markup and goes in as it is, but the city is plain text and has to be
    // escaped. With no prospects the letter is still sent, just without names.
    for (int number = 1; auto& [university, player] : prospects)
        list += QString("%1. ").arg(number++) + Link(*player).markup + " from " + university->City.toHtmlEscaped() + "<br/>";
    Send(postmanData.ListCollegePreDraftMessages, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}, .end = list});
}
