/*
 * Turns a stored message into the values a feed row displays: who wrote it, which picture and mark
 * he gets, and how a poll stands. It is a snapshot, so later votes need a new row.
 */
#include "PersonaRow.h"
#include "Face.h"
#include "PersonaMessage.h"
#include "SportsTeam.h"
#include "StyledText.h"
#include "TeamUiUtils.h"

#include <numeric>

namespace {

// An author keeps his face: it follows the name.
QString FaceOf(const QString& author, const QString& shirt) {
    // The sum of the character codes is the same in each run. For "AB" it is 65 + 66 = 131: odd,
    // so not female, and 20 + 131 % 50 = 51.
    const int number = std::accumulate(author.begin(), author.end(), 0, [](int sum, QChar letter) { return sum + letter.unicode(); });
    const bool isFemale = number % 2 == 0;
    return TeamUiUtils::GetFace(Face::Invent(author, isFemale, 20 + number % 50), shirt);
}

}

PersonaRow::PersonaRow(const PersonaMessage& message, const SportsTeam& coachTeam)
    : id(message.Id), author(message.Author), content(ToStyledText(message.Content)), isFromClub(message.AuthorId == coachTeam.Id),
      likes(message.Likes), articleId(message.GamescoreId), isPoll(message.IsPoll), choice1(message.PollOption1), choice2(message.PollOption2) {
    const bool isFan = message.AuthorId.startsWith(PersonaCommentator::FAN);
    // Inside the user's club only the coach gets the mark, recognised by the same "Coach " prefix
    // that PersonaCreatorScreen writes; change both together.
    isVerified = isFromClub ? author == "Coach " + coachTeam.CoachName : !message.AuthorId.isEmpty() && !isFan;
    picture = isFromClub ? TeamUiUtils::GetTeamLogo(coachTeam) : FaceOf(author, isFan ? coachTeam.Color : "#58625D");
    const int votes = message.PollOption1Votes + message.PollOption2Votes;
    // Rounded down: 2 of 3 votes give 66. Without votes it stays 0 and avoids a division by zero.
    share1 = votes > 0 ? message.PollOption1Votes * 100 / votes : 0;
}
