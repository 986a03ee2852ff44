/*
 * Writes the feed of messages in which reporters, commentators, fans and clubs talk about the
 * league. Most methods choose a list of texts, let Compose fill in the tokens and hand the result
 * to Post, which goes through AddGenericMessage to store and save it. Init must have read the
 * authors and texts before. listMessages and isLoaded are shared: the stored feed is read once, on
 * first use, and whoever empties the list must also set the flag. Names are escaped before they
 * enter a text, because the texts are HTML.
 */
#include "BasePersonaEngine.h"
#include "DataContainer.h"
#include "GameScore.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportData.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "StringExtensions.h"
#include "Strings.h"

namespace {

constexpr const char* PREFS_PERSONA = "PREFS_PERSONA";
constexpr int TEAM_PRIORITY = 1, SUMMARY_PRIORITY = 9;

// After a match of the cup that isn't counted yet.
bool GoesSeriesOn(Season& season, const GameScore& score) {
    const auto* winner = season.GetTeamStatsById(score.GetWinnerTeamId());
    // The 1 stands for the match just played: where 4 wins are needed, a winner with 2 before it
    // now has 3 and the series goes on, while one with 3 has decided it. An unknown winner counts
    // as decided.
    return season.IsInPlayoffs() && winner && winner->PlayoffsWins + 1 < season.Rules().PlayoffsWins[season.GetPlayoffsRound()];
}

}

QString BasePersonaEngine::Full(const SportsTeam& team) { return team.getTeamCompleteName(true).toHtmlEscaped(); }
// Escapes first and adds the markup afterwards; the other way round the tags would show up as
// text.
QString BasePersonaEngine::Bold(const QString& name) { return StringExtensions::Bold(name.toHtmlEscaped()); }

void BasePersonaEngine::Init() {
    authors = SportData::Read<PersonaAuthors>("authors");
    personaData = SportData::Read<PersonaData>("persona");
}

std::vector<PersonaMessage> BasePersonaEngine::GetListMessages() {
    // The flag, not the size, tells whether the feed was read, so an empty feed isn't loaded again
    // and again. Callers get a copy and can't change the feed through it.
    if (!isLoaded) listMessages = DataContainer::Instance().DataSaver->Load<std::vector<PersonaMessage>>(PREFS_PERSONA, true);
    isLoaded = true;
    return listMessages;
}

PersonaCommentator BasePersonaEngine::GetRandomReporter() { return ListExtensions::Sample(authors.listJournalists); }

std::optional<NicknameAndCategory> BasePersonaEngine::GetNicknameForPlayer(const SportsPlayer&) {
    // Without categories there is nothing to draw from, and the caller gets no nickname.
    if (personaData.listNicknameCategories.empty()) return {};
    // The category is drawn first and the nickname out of it, so the two returned belong together.
    const auto category = ListExtensions::Sample(personaData.listNicknameCategories);
    return NicknameAndCategory{ListExtensions::Sample(category.listNicknames), category};
}

void BasePersonaEngine::SaveMessages() { DataContainer::Instance().DataSaver->Save(PREFS_PERSONA, listMessages, true); }

PersonaMessage BasePersonaEngine::AddGenericMessage(const PersonaCommentator& author, const QString& content, int priority, const QString& articleId) {
    // Called for its side effect: a message appended before the stored feed is read would be
    // overwritten by the load.
    GetListMessages();
    listMessages.emplace_back(author.id, author.name, content, articleId, priority);
    // One message comes in, so dropping the oldest one is enough to keep the limit.
    if (listMessages.size() > MAX_PERSONA_MESSAGES) listMessages.erase(listMessages.begin());
    SaveMessages();
    return listMessages.back();
}

PersonaMessage BasePersonaEngine::AddPollMessage(const PersonaCommentator& author, const QString& content, const QString& choice1, const QString& choice2) {
    AddGenericMessage(author, content);
    // The poll goes into the stored message, not into the returned copy. The feed was saved
    // without it a moment ago, hence the second save.
    listMessages.back().SetPollData(choice1, choice2);
    SaveMessages();
    return listMessages.back();
}

QString BasePersonaEngine::Compose(const PersonaData::Texts& list, const Tokens& tokens, const Pronouns& about) const {
    // The first letter is raised after the tokens are filled in, since a text may begin with one
    // of them.
    return StringExtensions::UcFirst(Write(Tell(list), tokens, about));
}

void BasePersonaEngine::Post(const PersonaCommentator& author, const QString& content, int priority) {
    // No text means no message: the gap is logged under the author's name and the feed stays as it
    // is.
    if (content.isEmpty()) Logger::Log(author.name + " is at a loss for words");
    else AddGenericMessage(author, content, priority);
}

void BasePersonaEngine::GenerateMessagesForGame(const IStringProvider& strings, const GameScore& score, const SportsTeam& home,
                                                const SportsTeam& visitor, bool isInPlayoffs, const QString& coachTeamId, const PlayerList& players) {
    // A match starts a new feed. The flag must be set with it, or the first message would load the
    // old feed back. The emptied list itself isn't saved here; that happens with the first message
    // posted.
    listMessages.clear();
    isLoaded = true;
    const int homeScore = score.GetHomeTeamScore(), visitorScore = score.GetVisitorTeamScore();
    // The winner's score comes first whoever was at home: a 2 to 5 is written as 5–2.
    const int winnerScore = std::max(homeScore, visitorScore), loserScore = std::min(homeScore, visitorScore);
    const QString result = QString("%1–%2").arg(winnerScore).arg(loserScore);
    const auto commentator = ListExtensions::Sample(authors.listCommentators);
    // A tie has neither winner nor loser, so it gets one summary and nothing from fans or clubs.
    if (homeScore == visitorScore) {
        const Tokens tokens = {{"HOMETEAM", Full(home)}, {"VISITORTEAM", Full(visitor)}, {"SCORE", result}};
        return Post(commentator, Compose(personaData.ListMessagesTiedGameEndSummary, tokens), SUMMARY_PRIORITY);
    }

    // The ties hold references, so the clubs are given their roles without being copied.
    const auto& [winner, loser] = homeScore > visitorScore ? std::tie(home, visitor) : std::tie(visitor, home);
    const bool isWin = winner.Id == coachTeamId;
    // The team is the coach's club if it won and the loser otherwise. That is his club too as long
    // as he took part in the match; between two strangers it is simply the loser.
    const auto& [team, otherTeam] = isWin ? std::tie(winner, loser) : std::tie(loser, winner);
    // The facts are gathered once and kept in the lambda, as up to three lists are sifted by them.
    const auto whatFits = [facts = DescribeGame(score, team, isInPlayoffs)](const PersonaData::Texts& list) { return WhatFits(list, facts); };
    AddFanMessages(whatFits(isWin ? personaData.listMessagesFanWin : personaData.listMessagesFanLoss), team, otherTeam, players);
    const Tokens tokens = {{"WINNER", Full(winner)}, {"LOSER", Full(loser)},
                           {"ADJSCORE", Strings::getAdjectiveForScore(strings, winnerScore, loserScore)}, {"SCORE", result}};
    // The tokens name winner and loser, but the facts are still those of the team chosen above:
    // after an away defeat of the coach's club the text is picked with "away".
    Post(commentator, Compose(whatFits(isInPlayoffs ? personaData.listMessagesPlayoffsEndSummary : personaData.listMessagesEndSummary), tokens), SUMMARY_PRIORITY);

    // Clubs are proud of most wins, and feel that they owe a word about nearly every defeat.
    if (isInPlayoffs || RandomExtension::RollD100() <= (isWin ? 30 : 10)) return;
    // Reached outside the playoffs, by a roll above 30 after a win or above 10 after a defeat.
    AddTeamMessage(whatFits(isWin ? personaData.listTeamMessagesWin : personaData.listTeamMessagesLoss), score, home, visitor, team);
}

// What texts about it may ask for.
QStringList BasePersonaEngine::DescribeGame(const GameScore& score, const SportsTeam& team, bool isInPlayoffs) const {
    // Ties have been dealt with before, so there is a winner and a loser to subtract.
    const int margin = score.GetWinnerScore() - score.GetLoserScore();
    // There may be no season; then the facts that need one are left out, and a playoff match
    // passes as decided.
    const auto season = DataContainer::Instance().GetSeason();
    QStringList facts = {team.Id == score.homeTeamId ? "home" : "away"};
    if (isInPlayoffs) {
        facts << "playoffs" << (season && GoesSeriesOn(*season, score) ? "series" : "decided");
        // Rounds count from 0: with four of them, round 2 gives 3 < 4 and there is a further one,
        // while round 3 is the last.
        if (season && season->GetPlayoffsRound() + 1 < std::ssize(season->Rules().PlayoffsWins)) facts << "further";
    } else if (season && !season->IsPreseason) facts << "league";
    // Both margins come from the text data and include their limits: a CloseMargin of 1 makes 3–2
    // close, and a ClearMargin of 5 makes 7–2 clear.
    if (margin <= personaData.CloseMargin) facts << "close";
    if (margin >= personaData.ClearMargin) facts << "clear";
    if (score.GetLoserScore() == 0) facts << "shutout";
    if (score.HasGoneToOvertime()) facts << "overtime";
    return facts;
}

// Takes the players by value because it shuffles them for each message; the caller's order stays.
void BasePersonaEngine::AddFanMessages(const PersonaData::Texts& list, const SportsTeam& team, const SportsTeam& otherTeam, PlayerList players) {
    constexpr int FAN_MESSAGES = 2;
    // The texts may name two players, so with fewer than two the fans keep silent.
    for (int i = 0; i < FAN_MESSAGES && players.size() >= 2; ++i) {
        ListExtensions::Shuffle(players);
        const QString fan = Tell(authors.listFans);
        // PLAYER2 stands before PLAYER and TEAM2 before TEAM. The token lists of this file keep
        // that order wherever one name contains another, and new tokens should follow it. The
        // pronouns are those of the first player.
        Post({PersonaCommentator::FAN, fan},
             Compose(list, {{"PLAYER2", Link(*players[1])}, {"PLAYER", Link(*players[0])}, {"COACH", team.CoachName.toHtmlEscaped()},
                            {"TEAM2", Full(otherTeam)}, {"TEAM", Full(team)}}, *players[0]));
    }
}

void BasePersonaEngine::AddTeamMessage(const PersonaData::Texts& list, const GameScore& score, const SportsTeam& home, const SportsTeam& visitor, const SportsTeam& team) {
    // The club itself is the author. HOMENAME and AWAYNAME follow the place of the match, while
    // NAME, COACH and the cities belong to the club that speaks. The city is put in capitals
    // before it is escaped, because capitals would spoil an entity such as &amp;.
    Post({team.Id, team.Name},
         Compose(list, {{"HOMENAME", home.Name.toHtmlEscaped()}, {"AWAYNAME", visitor.Name.toHtmlEscaped()},
                        {"HOMESCORE", QString::number(score.GetHomeTeamScore())}, {"AWAYSCORE", QString::number(score.GetVisitorTeamScore())},
                        {"NAME", team.Name.toHtmlEscaped()}, {"COACH", team.CoachName.toHtmlEscaped()}, {"UCITY", team.City.toUpper().toHtmlEscaped()},
                        {"CITY", team.City.toHtmlEscaped()}}), TEAM_PRIORITY);
}

void BasePersonaEngine::PostNews(const PersonaData::Texts& list) {
    // An empty list is passed over without the log entry that Post would write for an empty text.
    if (!list.empty()) Post(GetRandomReporter(), Compose(list, {}));
}

void BasePersonaEngine::ClearMessages() {
    listMessages.clear();
    // Marks the empty list as the valid one, so that the next access doesn't fetch the old
    // messages again; the save then empties the stored feed too.
    isLoaded = true;
    SaveMessages();
}

// Nobody talks about last year's final match any more, unless there's nothing else to talk about.
void BasePersonaEngine::CreateOffseasonMessage() {
    // The feed is emptied under the same condition under which PostNews speaks, so it isn't
    // cleared for nothing.
    if (!personaData.listOffseasonMessages.empty()) ClearMessages();
    PostNews(personaData.listOffseasonMessages);
}

void BasePersonaEngine::AddEndOffseasonMessages() { PostNews(personaData.listEndOffseasonMessages); }
void BasePersonaEngine::CreateNewSeasonMessage() { PostNews(personaData.listEndSeasonMessages); }

void BasePersonaEngine::AddWorldCupChampionMessage(const SportsTeam& team) {
    // The fan is drawn from the list of names and has no id of his own but the common one for
    // fans.
    const QString fan = Tell(authors.listFans);
    Post({PersonaCommentator::FAN, fan}, Compose(personaData.ListWorldCupEndMessages, {{"TEAM", Full(team)}}));
}

// A fountain opens no doors: some texts ask which of the two it is.
void BasePersonaEngine::AddShopMessage(const QString& stadium, const QString& shop, bool isDecoration) {
    // The one fact given here sifts the texts; if none fits, nothing is posted and nothing logged.
    const auto list = WhatFits(personaData.ListShopMessages, {isDecoration ? "decoration" : "shop"});
    if (!list.empty()) Post({PersonaCommentator::FAN, Tell(authors.listFans)}, Compose(list, {{"SHOP", Bold(shop)}, {"PARK", stadium.toHtmlEscaped()}}));
}

void BasePersonaEngine::AddEventMessage(const QString& stadium, const QString& event) {
    // A sport without such texts stays silent here and leaves no log entry.
    if (personaData.ListEventMessages.empty()) return;
    Post({PersonaCommentator::FAN, Tell(authors.listFans)}, Compose(personaData.ListEventMessages, {{"EVENT", Bold(event)}, {"PARK", stadium.toHtmlEscaped()}}));
}

void BasePersonaEngine::AddTrainingMessage(const SportsPlayer& player, const SportsTeam& team) {
    // The player is passed a second time for the pronouns of the text, here as in the other
    // messages about one man.
    Post(GetRandomReporter(),
         Compose(personaData.ListTrainingMessages, {{"PLAYER", Link(player)}, {"COACH", Bold(team.CoachName)}, {"TEAM", Full(team)}}, player));
}

// TEAM is his club.
void BasePersonaEngine::AddTradeRumorMessage(const SportsPlayer& player, const SportsTeam& team, const SportsTeam& secondTeam) {
    // The clubs may come in either order, and the roster decides which of them is his. If he is on
    // neither, the first is taken for it.
    const bool isOfSecond = secondTeam.HasPlayer(player);
    Post(GetRandomReporter(), Compose(personaData.ListTradeRumorMessages, {{"PLAYER", Link(player)}, {"TEAM2", Full(isOfSecond ? team : secondTeam)},
                                                                           {"TEAM", Full(isOfSecond ? secondTeam : team)}}, player));
}

// Whoever is swapped costs nothing: no text names a price then.
void BasePersonaEngine::AddSoccerTradeMessage(const SportsTeam& sending, const SportsTeam& receiving, const SportsPlayer& player, double money) {
    // A copy, because texts may be struck from it while the loaded data must stay whole for later
    // trades.
    auto list = personaData.listTradeMessages;
    // With no money paid, the texts that contain the token MONEY go. The token is still handed
    // over below, but no remaining text asks for it.
    if (money <= 0) std::erase_if(list, [](auto& text) { return text.contains("MONEY"); });
    Post(GetRandomReporter(), Compose(list, {{"PLAYER", Link(player)}, {"TEAM2", Full(receiving)}, {"TEAM", Full(sending)},
                                             {"MONEY", NumberExtensions::ToMoney(money)}}, player));
}

// Who gives nobody gives a turn in the draft, or less.
void BasePersonaEngine::AddTradeMessage(const SportsTeam& coachTeam, const SportsTeam& secondTeam, const PlayerList& sent, const PlayerList& received) {
    // Two players become two links with a comma between them; an empty side still needs words, or
    // the sentence would have a hole in it.
    const auto list = [](const PlayerList& players) {
        QStringList links;
        for (auto& player : players) links << Link(*player);
        return links.isEmpty() ? "future considerations" : links.join(", ");
    };
    // The longer names COACH_PLAYERS and TEAM2_PLAYERS come before TEAM2, and that before TEAM.
    // The players sent are those of the coach's club.
    Post(GetRandomReporter(), Compose(personaData.listTradeMessages, {{"COACH_PLAYERS", list(sent)}, {"TEAM2_PLAYERS", list(received)},
                                                                      {"TEAM2", Full(secondTeam)}, {"TEAM", Full(coachTeam)}}));
}

void BasePersonaEngine::AddMinorCoachHiredMessage(const SportsTeam& team, const QString& coach, const QString& minorTeam) {
    Post(GetRandomReporter(), Compose(personaData.ListMinorCoachHiredMessages, {{"COACH", Bold(coach)}, {"MINOR", Bold(minorTeam)}, {"TEAM", Full(team)}}));
}

void BasePersonaEngine::AddSentToMinorsMessage(const SportsPlayer& player, const SportsTeam& team, const QString& minorTeam) {
    Post(GetRandomReporter(), Compose(personaData.ListPlayerSentToMinorsMessages, {{"PLAYER", Bold(player.Name)}, {"COACH", Bold(team.CoachName)},
                                                                                   {"MINOR", Bold(minorTeam)}, {"TEAM", Full(team)}}, player));
}

void BasePersonaEngine::AddScoutingRumorMessage(const SportsPlayer& prospect, const SportsTeam& team, const QString& scout) {
    Post(GetRandomReporter(),
         Compose(personaData.ListScoutingRumors, {{"PLAYER", Link(prospect)}, {"SCOUT", Bold(scout)}, {"TEAM", Full(team)}}, prospect));
}

void BasePersonaEngine::AddInternationalScoutingRumorMessage(const SportsPlayer& prospect, const SportsTeam& team, const QString& scout) {
    // CITY is the place the prospect comes from, unlike in the clubs' own messages, where it is
    // the city of the club.
    Post(GetRandomReporter(), Compose(personaData.ListInternationalScoutingRumors,
                                      {{"PLAYER", Link(prospect)}, {"SCOUT", Bold(scout)}, {"CITY", prospect.OriginCity.toHtmlEscaped()}, {"TEAM", Full(team)}},
                                      prospect));
}

void BasePersonaEngine::AddMyUniversityJoinMessage(const SportsTeam& team, const QString& university) {
    Post(GetRandomReporter(), Compose(personaData.ListMyUniversityJoinMessages, {{"COACH", Bold(team.CoachName)}, {"UNIVERSITY", Bold(university)}}));
}
void BasePersonaEngine::AddMyUniversityCoachFiredMessage(const SportsTeam& team, const QString& university, const QString& coach) {
    // UCOACH is the coach who is fired at the university, COACH the one of the club.
    Post(GetRandomReporter(), Compose(personaData.ListMyUniversityCoachFiredMessages,
                                      {{"UCOACH", Bold(coach)}, {"COACH", Bold(team.CoachName)}, {"UNIVERSITY", Bold(university)}}));
}

// A sport may have no words for it.
void BasePersonaEngine::AddFarewell(const PersonaData::Texts& list, const SportsTeam& team, const SportsPlayer& player) {
    // This also catches the case in which the caller's sifting has left no text.
    if (list.empty()) return;
    Post(GetRandomReporter(), Compose(list, {{"PLAYER", Link(player)}, {"COACH", Bold(team.CoachName)}, {"TEAM", Full(team)}}, player));
}

void BasePersonaEngine::AddRetiringPlayerMessages(const SportsTeam& team, const SportsPlayer& player) {
    // A contract decides between texts that speak of his club and texts for a man without one.
    AddFarewell(WhatFits(personaData.ListRetiringPlayerMessages, {player.CurrentContract ? "club" : "free"}), team, player);
}
void BasePersonaEngine::AddHofMessages(const SportsTeam& team, const SportsPlayer& player) { AddFarewell(personaData.ListHofMessages, team, player); }

void BasePersonaEngine::AddAwardOf(const PersonaData::Texts& list, const IStringProvider& strings, const char* title, const SportsPlayer& player,
                                   const SportsTeam& team, IPostmanEngine& postmanEngine, bool isNews) {
    // Composes the text here, where the player and his pronouns are known; AddAward handles
    // nothing but finished text.
    AddAward(Compose(list, {{"PLAYER", Link(player)}, {"TEAM", Full(team)}}, player), strings, title, postmanEngine, isNews);
}

void BasePersonaEngine::AddAward(const QString& text, const IStringProvider& strings, const char* title, IPostmanEngine& postmanEngine, bool isNews) {
    // Without a text neither the feed nor the mailbox gets anything. The log shows the key of the
    // title, not its translation.
    if (text.isEmpty()) return Logger::Log(QString("There are no words for an award: ") + title);
    Post(GetRandomReporter(), text);
    // The same text goes to the feed and to the user's mail, so both tell of the same winner.
    // Sender and title are looked up by key in the given strings.
    postmanEngine.SendGenericMessage(strings.GetString("wondrisk_baseball_team"), strings.GetString(title), text, {}, isNews);
}

void BasePersonaEngine::AddPlayerOfTheWeekMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) {
    // The weekly award is the one sent with isNews set; the monthly and yearly ones pass false.
    AddAwardOf(personaData.listPlayersWeekMessages, strings, "players_title_week", player, team, postmanEngine, true);
}
void BasePersonaEngine::AddPlayerOfTheMonthMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) {
    AddAwardOf(personaData.listPlayersMonthMessages, strings, "players_title_month", player, team, postmanEngine, false);
}
void BasePersonaEngine::AddRotyMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) {
    AddAwardOf(personaData.listRookiePlayerYearMessages, strings, "rookie_year_election", player, team, postmanEngine, false);
}
void BasePersonaEngine::AddMvpMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) {
    AddAwardOf(personaData.listMvpMessages, strings, "season_mvp_election", player, team, postmanEngine, false);
}
void BasePersonaEngine::AddDpoyMessage(const IStringProvider& strings, const SportsPlayer& player, const SportsTeam& team, IPostmanEngine& postmanEngine) {
    // The title is a key for GetString, so a new award needs an entry in the strings besides its
    // list of texts.
    AddAwardOf(personaData.listDpoyMessages, strings, "players_dpoy", player, team, postmanEngine, false);
}
