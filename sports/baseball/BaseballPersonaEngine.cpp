/*
 * Turns awards, contests and milestones into posts in the feed. Init loads the texts into posts,
 * and the other methods pick a list there, fill its tokens with linked names and full club names,
 * and let the base class compose the result. Season honours go through AddAward, which also gets
 * the postman and a title key, while the rest are posted straight away under a random reporter.
 * Init has to run first, as the lists are filled nowhere else here.
 */
#include "BaseballPersonaEngine.h"
#include "SportData.h"
#include "SportsTeam.h"

SAVED(BaseballPosts, listPlayersWeekMessages, listPlayersMonthMessages, listRookiePlayerYearMessages, listMvpMessages, listCloserPitcherMessages,
      ListPowerContestMessages, ListPitchingContestMessages, ListMipMessages, ListInternationalBestMessages, ListAlumniCupMessages, ListMilestoneWinsMessages,
      ListCollegeFreshmanYearMessages, listMoundVisitMessages)

// Where two share an honour, other words are needed than for one.
void BaseballPersonaEngine::Init() {
    BasePersonaEngine::Init();
    // Assigns the whole object, so it must come before the awards are read into it; the other way
    // round it would wipe them out.
    posts = SportData::Read<BaseballPosts>("persona");
    JsonConverter::ReadResFile("Data/baseball/awards", posts);
}

// Both pairs must hold a club and a player, as they are dereferenced unchecked.
void BaseballPersonaEngine::AddPlayersMessage(LeagueDay::Event award, const TeamAndPlayer& batter, const TeamAndPlayer& pitcher, const IStringProvider& strings,
                                              IPostmanEngine& postmanEngine) {
    struct Honour {
        const BaseballPosts::Texts& list;
        const char* title;
        bool isNews;
    };
    // Anything but the week, the month and the rookie award falls through to the MVP texts, so a
    // new kind of award needs its own branch here.
    const Honour honour = award == LeagueDay::PlayerOfWeek    ? Honour{posts.listPlayersWeekMessages, "players_title_week", true}
                          : award == LeagueDay::PlayerOfMonth ? Honour{posts.listPlayersMonthMessages, "players_title_month", true}
                          : award == LeagueDay::RookieOfYear  ? Honour{posts.listRookiePlayerYearMessages, "rookie_year_election", false}
                                                              : Honour{posts.listMvpMessages, "season_mvp_election", false};
    // PTEAM and TEAM2 both stand for the pitcher's club, so a text may use either name. No
    // pronouns are passed, since the post is about two people.
    const QString text = Compose(honour.list, {{"BATTER", Link(*batter.second)}, {"PITCHER", Link(*pitcher.second)}, {"PTEAM", Full(*pitcher.first)},
                                               {"TEAM2", Full(*pitcher.first)}, {"TEAM", Full(*batter.first)}});
    AddAward(text, strings, honour.title, postmanEngine, honour.isNews);
}

void BaseballPersonaEngine::AddCloserMessage(const SportsPlayer& closer, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine) {
    AddAward(Compose(posts.listCloserPitcherMessages, Tokens{{"PLAYER", Link(closer)}, {"TEAM", Full(team)}}, closer), strings, "season_closer_election", postmanEngine, false);
}

void BaseballPersonaEngine::AddMipMessage(const SportsPlayer& player, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine) {
    AddAward(Compose(posts.ListMipMessages, Tokens{{"PLAYER", Link(player)}, {"TEAM", Full(team)}}, player), strings, "season_mip_election", postmanEngine, false);
}

void BaseballPersonaEngine::AddFreshmanYearMessage(const SportsPlayer& player, const SportsTeam& team, const IStringProvider& strings, IPostmanEngine& postmanEngine) {
    AddAward(Compose(posts.ListCollegeFreshmanYearMessages, Tokens{{"PLAYER", Link(player)}, {"TEAM", Full(team)}}, player), strings, "season_freshman_election", postmanEngine, false);
}

void BaseballPersonaEngine::AddContestMessage(const PlayerList& candidates, const TeamAndPlayer& winner, bool isPitching) {
    Tokens tokens{{"WINNER", Link(*winner.second)}, {"WTEAM", Full(*winner.first)}};
    // Numbered from 1 in the order of the list: three candidates fill PLAYER1 to PLAYER3. A text
    // that names more of them than there are would find no token for the rest.
    for (int number = 1; auto& candidate : candidates) tokens.push_back({QString("PLAYER%1").arg(number++), Link(*candidate)});
    Post(GetRandomReporter(), Compose(isPitching ? posts.ListPitchingContestMessages : posts.ListPowerContestMessages, tokens, *winner.second));
}

void BaseballPersonaEngine::AddInternationalBestMessage(const SportsPlayer& player, const SportsTeam& team) {
    Post(GetRandomReporter(),
         Compose(posts.ListInternationalBestMessages, {{"PLAYER", Link(player)}, {"COACH", Bold(team.CoachName)}, {"TEAM", Full(team)}}, player));
}

void BaseballPersonaEngine::AddAlumniCupOpeningMessage() { Post(GetRandomReporter(), Compose(posts.ListAlumniCupMessages, {})); }

// WINS is the total as it stands now, so this has to be called after the win has been counted.
void BaseballPersonaEngine::OnCareerWinsMilestoneReached(const SportsTeam& team) {
    Post(GetRandomReporter(), Compose(posts.ListMilestoneWinsMessages, {{"COACH", team.CoachName.toHtmlEscaped()}, {"WINS", QString::number(team.OverallWins)}}));
}

void BaseballPersonaEngine::AddTavrelInterviewMessage(const QString& interview) {
    // Keeps what comes before the first full stop followed by a space. "We worked hard. It paid
    // off." gives "We worked hard", which has lost its stop and gets it back below.
    QString sentence = interview.section(". ", 0, 0).trimmed();
    if (!sentence.endsWith('.')) sentence += '.';
    // The bold tags go because the cut may have parted an opening one from its end.
    Post(GetRandomReporter(), sentence.remove("<b>").remove("</b>"));
}

// Energy of 24 is "empty", 25 to 49 "tired" and from 50 "fresh"; morale below 25 is "low". A
// pitcher with energy 30 and morale 20 gets a text for "tired" and "low".
QString BaseballPersonaEngine::GetMoundVisitMessage(const SportsPlayer& pitcher, int energy) const {
    constexpr int TIRED = 50, LOW = 25;
    // Needs its name: it then lives until the method returns and covers the choice below, while an
    // unnamed one would be gone at once.
    const RandomExtension::Undisturbed dice;
    return Tell(WhatFits(posts.listMoundVisitMessages, {energy < LOW ? "empty" : energy < TIRED ? "tired" : "fresh", pitcher.Morale < LOW ? "low" : "fine"}));
}
