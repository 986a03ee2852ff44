/*
 * Writes the letters about the club, its minor team, its stadium and the coach's career. Each
 * method gathers names and numbers into tokens and hands them to Send with a list of templates;
 * letters with the same tokens share SendFromMinorTeam or SendStory. Fields that a call leaves out
 * keep their defaults, and those it names must follow the order of their declaration. Where one
 * token's name contains another's, as FNAME contains NAME, the longer one is listed first; keep to
 * that when adding tokens.
 */
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "StringExtensions.h"

void BasePostmanEngine::SendTutorialMessage(const SportsTeam& team, const std::vector<QString>& lastNames) {
    // Drawn once and kept, so that the name in the text and the sender of the letter are the same
    // person.
    const QString assistant = ListExtensions::Sample(lastNames);
    Send(postmanData.listTutorialMessages,
         {.tokens = {{"ASSISTANT", assistant}, {"TEAM", team.getTeamCompleteName(true)}, {"COACH", team.CoachName}}, .sender = assistant, .tag = TUTORIAL_TAG});
}

void BasePostmanEngine::SendSuperstarGoalAchieved(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.ListSuperstarGoalAchieved, {.tokens = {{"PLAYER", Link(player)}, {"COACH", team.CoachName}}, .tag = SUPERSTAR_TAG, .about = player});
}

// Nobody writes for a minor team without a coach.
void BasePostmanEngine::SendFromMinorTeam(const PostmanData::Letters& templates, const SportsTeam& playerTeam, const MinorTeam& minorTeam) {
    // This must come before the next line, which reads the coach's name through the pointer.
    if (!minorTeam.MinorCoach) return;
    // The name ends up in the middle of a phrase, hence the small first letter: "The Owls" gives a
    // sender such as "Ann Lee of the Owls".
    const QString coach = minorTeam.MinorCoach->Name, name = StringExtensions::LcFirst(minorTeam.GetTeamCompleteName(playerTeam));
    // "WINS wins" stands for the number with its noun, "WINS" for the bare number. With one win
    // the first should read "1 win"; if the short token were filled in first, the text would
    // become "1 wins" and the long token would no longer be found. Losses work the same way.
    Send(templates, {.tokens = {{"MINORTEAMCOACH", coach}, {"MINORTEAM", name}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.getTeamCompleteName(true)},
                                {"WINS wins", StringExtensions::Format("{0} win{0|s}", minorTeam.Wins)}, {"WINS", QString::number(minorTeam.Wins)},
                                {"LOSSES defeats", StringExtensions::Format("{0} defeat{0|s}", minorTeam.Losses)}, {"LOSSES", QString::number(minorTeam.Losses)}},
                     .sender = coach + " of " + name, .tag = MINOR_TEAM_TAG});
}

void BasePostmanEngine::SendMinorTeamReportMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) {
    SendFromMinorTeam(postmanData.listMinorTeamReportMessages, playerTeam, minorTeam);
}
void BasePostmanEngine::SendMinorCoachLevelUpMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) {
    SendFromMinorTeam(postmanData.ListMinorTeamLevelUpMessages, playerTeam, minorTeam);
}

// The coach is a parameter and is not read from the team, so this letter goes out even if the
// team's MinorCoach is already empty. That is why it doesn't use SendFromMinorTeam, which would
// then send nothing.
void BasePostmanEngine::SendMinorCoachRetireMessage(const MinorTeam& minorTeam, const MinorCoach& coach) {
    Send(postmanData.ListMinorCoachRetiresMessages, {.tokens = {{"NAME", coach.Name}, {"TEAM", minorTeam.Name}}, .sender = coach.Name, .tag = MINOR_TEAM_TAG});
}
void BasePostmanEngine::SendCoachRetireMessage(const MinorCoach& coach) {
    Send(postmanData.ListCoachRetiresMessages, {.tokens = {{"NAME", coach.Name}}, .sender = coach.Name, .tag = FRONT_OFFICE_TAG});
}

// To whoever will build there: the coach, or the one player whom the user plays.
void BasePostmanEngine::SendStadiumBeginningMessage(const SportsTeam& team, const Stadium& stadium) {
    const auto player = MyPlayerEngine::GetInstance().GetPlayerFromTeam(team);
    // The token is called COACH in both cases, so the same templates can address a coach or a
    // player.
    Send(postmanData.listStadiumBeginningMessage, {.tokens = {{"COACH", player ? player->Name : team.CoachName}, {"PARK", stadium.Name}, {"DIRECTOR", stadium.DirectorName}},
                                                   .sender = stadium.DirectorName, .tag = BALLPARK_TAG});
}
void BasePostmanEngine::SendStadiumExtensionsMessage(const Stadium& stadium) {
    Send(postmanData.listStadiumExtensionsMessages,
         {.tokens = {{"PARK", stadium.Name}, {"DIRECTOR", stadium.DirectorName}}, .sender = stadium.DirectorName, .tag = BALLPARK_TAG});
}
void BasePostmanEngine::SendStadiumAfterEventMessage(const Stadium& stadium, const QString& event, const QString& attraction, int attendance) {
    // The two names go to different places: the event becomes the subject, while the EVENT token
    // in the text gets the attraction.
    Send(postmanData.listStadiumAfterEventMessages,
         {.tokens = {{"PARK", stadium.Name}, {"DIRECTOR", stadium.DirectorName}, {"EVENT", attraction}, {"ATTENDANCE", NumberExtensions::ToGrouped(attendance)}},
          .sender = stadium.DirectorName, .subject = event, .tag = BALLPARK_TAG});
}
void BasePostmanEngine::SendSpecialGuestMessage(const Stadium& stadium, const Npc& guest) {
    Send(postmanData.ListStadiumSpecialGuestMessages,
         {.tokens = {{"PARK", stadium.Name}, {"FNAME", guest.FirstName}, {"NAME", guest.Name}}, .tag = BALLPARK_TAG, .about = guest});
}
void BasePostmanEngine::SendProdigyNudgeMessage(const SportsTeam& team) {
    Send(postmanData.ListProdigyNudgeMessages, {.tokens = {{"COACH", team.CoachName}}, .sender = "Harbour Street High", .tag = PRODIGY_TAG});
}
void BasePostmanEngine::SendRenewStadiumMenuMessage(const SportsTeam& team, const Stadium& stadium, const Npc& chef) {
    Send(postmanData.ListStadiumRenewMenuMessages,
         {.tokens = {{"FNAME", chef.FirstName}, {"NAME", chef.Name}, {"COACH", team.CoachName}, {"PARK", stadium.Name}}, .sender = chef.GetCompleteName(), .tag = BALLPARK_TAG});
}
void BasePostmanEngine::SendChefRetiringMessage(const Npc& chef, const QString& restaurant) {
    Send(postmanData.ListStadiumChefRetiringMessages,
         {.tokens = {{"FNAME", chef.FirstName}, {"NAME", chef.Name}, {"CRESTAURANT", restaurant}}, .sender = chef.GetCompleteName(), .tag = BALLPARK_TAG});
}

// For letters that need no more than the coach and the team; the templates and the tag make the
// difference.
void BasePostmanEngine::SendStory(const PostmanData::Letters& templates, const SportsTeam& team, const char* tag) {
    Send(templates, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}, .tag = tag});
}
void BasePostmanEngine::SendUnlockedSecretMessage(const SportsTeam& team) { SendStory(postmanData.ListUnlockedSecretMessages, team, RIVALRY_TAG); }
void BasePostmanEngine::SendZoderurivuWinMessage(const SportsTeam& team) { SendStory(postmanData.ListZoderurivuWinMessages, team, ZODERURIVU_TAG); }
void BasePostmanEngine::SendZoderurivuLossMessage(const SportsTeam& team) { SendStory(postmanData.ListZoderurivuLossMessages, team, ZODERURIVU_TAG); }

void BasePostmanEngine::SendNewCoachTeamWelcomeCareerModeMessage(const SportsTeam&, const SportsTeam& next) {
    // Generated anew at each call and kept here, because both the text and the sender need the
    // same name.
    const QString name = DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata.ListFirstNames.GenerateText();
    Send(postmanData.ListNewCoachWelcomeCareerMode, {.tokens = {{"RNAME", name}, {"COACH", next.CoachName}, {"TEAM", next.getTeamCompleteName(true)}}, .sender = name});
}
void BasePostmanEngine::SendCoachChangedTeamCareerModeMessage(const SportsTeam& former, const SportsTeam& next) {
    // The coach's name is read from the new club, so the move must be done before this call;
    // otherwise the news names whoever coached there until then.
    Send(postmanData.ListChangedCoachTeamInCareerMode,
         {.tokens = {{"COACH", next.CoachName}, {"OLD_TEAM", former.getTeamCompleteName(true)}, {"TEAM", next.getTeamCompleteName(true)}}, .isNews = true});
}

void BasePostmanEngine::SendMyPlayerWelcomeMessage(const SportsTeam& team, const SportsPlayer& player, const QString& text) {
    // The caller's text becomes a template list with a single entry, so its tokens are filled in
    // like those of any stored letter. The entry has just a body, and the subject is therefore
    // given here.
    Send({{.body = text}}, {.tokens = {{"CITY", Bold(team.City)}, {"TEAM", team.getTeamCompleteName(true)}, {"COACH", Bold(team.CoachName)}, {"PLAYER", Bold(player.Name)}},
                            .sender = team.CoachName, .subject = team.teamCompleteName(), .senderTeamId = team.Id});
}
