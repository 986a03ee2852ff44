/*
 * Builds letters and feed posts, and names the fields that SAVED covers. Posts get their id, likes
 * and poll votes by chance when they are made.
 */
#include "PersonaMessage.h"
#include "PostmanMessage.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(PostmanMessage, id, sender, subject, body, tag, tagId, senderTeamId, IsRead, IsNews, CanReofferContract, ContractMoney, ContractYears)
SAVED(PersonaMessage, Id, AuthorId, Author, Content, Priority, GamescoreId, HasTavrelArticle, Likes, IsPoll, PollOption1, PollOption1Votes,
      PollOption2, PollOption2Votes)
SAVED(PersonaCommentator, id, name, bio)

PostmanMessage::PostmanMessage(const QString& id, const QString& sender, const QString& subject, const QString& body, const QString& tag,
                               const QString& tagId, const QString& senderTeamId, bool isNews)
    : id(id), sender(sender), subject(subject), body(body), tag(tag), tagId(tagId), senderTeamId(senderTeamId), IsNews(isNews) {}

// HasTavrelArticle follows from the id: an empty one means there is no article to open.
// AddGenericMessage passes its articleId in this place, so the field isn't limited to match
// reports.
PersonaMessage::PersonaMessage(const QString& authorId, const QString& author, const QString& content, const QString& gamescoreId, int priority)
    : Id(RandomExtension::GenerateId()), AuthorId(authorId), Author(author), Content(content), Priority(priority), GamescoreId(gamescoreId),
      HasTavrelArticle(!gamescoreId.isEmpty()), Likes(RandomExtension::RollGaussianD100()) {}

void PersonaMessage::SetPollData(const QString& choice1, const QString& choice2) {
    IsPoll = true;
    PollOption1 = choice1;
    PollOption2 = choice2;
    PollOption1Votes = RandomExtension::RollGaussianD100();
    PollOption2Votes = RandomExtension::RollGaussianD100();
    // Equal choices must show equal votes: with 40 and 55 drawn, both end at 55.
    if (choice1 == choice2) PollOption1Votes = PollOption2Votes;
}
