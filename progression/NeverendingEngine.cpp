/*
 * Moves the coach through the chapters of the story and lets a villain grow beside him. Season
 * ends lead from the first season through the cups, a set day after the third brings the villain
 * to the rival club, and from then on every meeting with that club can strengthen him. Progress
 * lives in PlayerProfile: the chapter, the last letters sent, taunts received and secrets
 * unlocked. Texts pass through Write, which fills in names and pronouns, and go out by the
 * postman.
 */
#include "NeverendingEngine.h"
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "Sport.h"
#include "StringExtensions.h"

namespace {

constexpr int MORVANE_ARRIVES = 16;                         // percent of the season
// The star gets this age whatever his own was; his contract is longer than those of later
// recruits.
constexpr int STAR_AGE = 38, STAR_YEARS = 8, RECRUIT_YEARS = 5;

// Without wages.
void Join(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player, int years) {
    player->GenerateNewId();
    player->CurrentContract = std::make_shared<SportsContract>(years, 0, false, false);
    if (const auto season = DataContainer::Instance().GetSeason()) player->Gender = season->GetPlayersGender();
    team.AddNewPlayer(player, true);
}

// Lifts the rival to the team's money and takes nothing away: 80 against 50 gives 30, 50 against
// 80 gives 0.
void MatchMoney(const SportsTeam& team, SportsTeam& rival) { rival.AddMoneyBonus(std::max(0.0, team.TeamMoney() - rival.TeamMoney())); }

}

// Compares by order, so it stays true in the chapters that follow.
bool NeverendingEngine::HasStartedMorvaneChapter(const PlayerProfile& player) const { return player.CurrentChapter >= MorvanesFirstSeason; }

QString NeverendingEngine::Write(const QString& text, const BaseProceduralTextEngine::Tokens& names) const {
    Pronouns morvane;
    if (data.IsMorvaneFemale) morvane.article = "she", morvane.owning = morvane.qualifier = "her";
    else morvane.article = "he", morvane.owning = "his", morvane.qualifier = "him";
    // The caller's names come first, then the words of the sport, then villain and star.
    auto tokens = names;
    tokens.insert(tokens.end(), data.Words.begin(), data.Words.end());
    tokens.insert(tokens.end(), {{"VILLAIN", data.MorvaneName}, {"STAR", data.StarName}});
    // The first letter is raised at the end, since a text may open with a token whose value is in
    // lower case.
    return StringExtensions::UcFirst(DataContainer::Instance().ProceduralTextEngine.Write(text, tokens, morvane));
}

// Names stand in a subject as typed, in a letter as markup.
void NeverendingEngine::Send(const NeverendingPlotMessage& letter, const QString& sender, const char* tag, BaseProceduralTextEngine::Tokens names,
                             const SportsPlayer* player, IPostmanEngine& postman) const {
    auto markup = names;
    // Escaped before PLAYER is added: the player's link is markup itself and would otherwise show
    // up as plain characters.
    for (auto& [token, name] : markup) name = name.toHtmlEscaped();
    names.emplace_back("PLAYER", player ? player->Name : "");
    markup.emplace_back("PLAYER", player ? BaseProceduralTextEngine::MakePlayerLink(*player, true) : "");
    postman.SendGenericMessage(sender, Write(letter.subject, names), Write(letter.message, markup), tag, false);
}

void NeverendingEngine::SendAboutRival(const QString& sender, const char* tag, const Letters& letters, const SportsTeam& team, const SportsTeam& rival,
                                       IPostmanEngine& postman) const {
    // Only the first letter of the list goes out; a caller who means another passes a list with
    // just that one.
    if (letters.empty()) return;
    Send(letters[0], sender, tag, {{"COACH", team.CoachName}, {"RIVAL", rival.CoachName}, {"TEAM", rival.Name}, {"CITY", rival.City}},
         rival.GetBestPlayer().get(), postman);
}

void NeverendingEngine::SendFromRival(const Letters& letters, const SportsTeam& team, const SportsTeam& rival, IPostmanEngine& postman) const {
    // The rival's coach signs, so his name has to be right before this is called.
    SendAboutRival(rival.CoachName, BasePostmanEngine::RIVALRY_TAG, letters, team, rival, postman);
}

// Each comes once in a game. A chapter of several years has letters for the same day, one a year.
const NeverendingPlotMessage* NeverendingEngine::FindLetter(const Letters& letters, int chapter, int lastId, int day, int daysInSeason) const {
    const auto letter = std::ranges::find_if(letters, [&](auto& letter) {
        // Ids must grow along the story. Of letters 4 and 5 set for the same day, 4 comes in the
        // first year and 5 in the next, as 4 is then the last one sent. A letter that offers
        // somebody is skipped in sports without special players.
        return letter.chapter == chapter && letter.id > lastId && DayOf(letter.day, daysInSeason) == day && (!letter.offersReward || data.HasSpecialPlayers);
    });
    return letter == letters.end() ? nullptr : &*letter;
}

bool NeverendingEngine::OnSeasonDayPassed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, int day, int daysInSeason, IPostmanEngine& postman) {
    const auto* plot = FindLetter(data.listHiddenPlotMessages, player.CurrentChapter, player.LastSentPlotMessageId, day, daysInSeason);
    if (plot) {
        Send(*plot, plot->sender, BasePostmanEngine::PLOT_TAG, {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}, nullptr, postman);
        player.LastSentPlotMessageId = plot->id;
    }
    const bool hasReward = plot && plot->offersReward;
    // Plot letters come without a rival too; everything below needs one.
    if (!rival) return hasReward;

    // Done before the rival's letter, so that it is signed by the villain if he has just changed
    // clubs.
    if (HasStartedMorvaneChapter(player) && !player.IsMorvaneDisabled) FollowRivalry(team, *rival);
    if (const auto* letter = FindLetter(data.listRivalMessages, player.CurrentChapter, player.LastSentRivalMessageId, day, daysInSeason)) {
        SendFromRival({*letter}, team, *rival, postman);
        player.LastSentRivalMessageId = letter->id;
    }
    // Starting the chapter leaves ThreeCups, so this happens once.
    if (player.CurrentChapter == ThreeCups && day == DayOf(MORVANE_ARRIVES, daysInSeason)) StartMorvaneChapter(player, team, *rival, postman);
    return hasReward;
}

void NeverendingEngine::StartMorvaneChapter(PlayerProfile& player, const SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) const {
    player.StartNewChapter(MorvanesFirstSeason);
    // Name, star and money are settled before the letter, which is signed by the coach and names
    // the club's best player.
    rival.CoachName = data.MorvaneName;
    const auto legends = GetLegends();
    const auto greatest = std::ranges::max_element(legends, {}, [&](auto& legend) { return GetGreatness(*legend); });
    // A sport without legends gets the villain but no star.
    if (greatest != legends.end()) {
        SportsPlayer& star = **greatest;
        star.Age = STAR_AGE;
        star.FirstName = star.Nickname = "";
        star.Name = star.UniqueId = data.StarName;
        Join(rival, *greatest, STAR_YEARS);
    }
    MatchMoney(team, rival);
    SendFromRival(data.listMorvaneArrivalMessages, team, rival, postman);
}

// It is the coach's rival whom he wants to be: when that is another club by now, its coach gets the villain's.
void NeverendingEngine::FollowRivalry(const SportsTeam& team, SportsTeam& rival) const {
    const auto season = DataContainer::Instance().GetSeason();
    if (!season || rival.CoachName == data.MorvaneName) return;
    for (auto& club : season->GetListTeams())
        if (club->CoachName == data.MorvaneName && club->Id != team.Id) return std::swap(club->CoachName, rival.CoachName);
}

// A meeting counts for several games. Only one of them touches his reputation, and only one is of the playoffs.
void NeverendingEngine::OnGamePlayed(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWon, bool isInPlayoffs, IPostmanEngine& postman) {
    constexpr int TAUNT_CHANCE = 19, SECRET_CHANCE = 9;
    // Asks whether there is a result against the rival at all, not who won.
    const bool wasAgainstRival = team.HasRecentlyWonAgainstRival.has_value();
    if (!rival || !wasAgainstRival || !HasStartedMorvaneChapter(player) || player.IsMorvaneDisabled) return;

    // A win costs the villain one point of reputation; a defeat brings him one, in the playoffs
    // three.
    const int reputation = hasWon ? -1 : isInPlayoffs ? 3 : 1;
    // With five games per meeting, a lost playoff game counts as 3, 0, 0, 0, 0, while each of the
    // five can strengthen the rival.
    for (int game = 0; game < data.GamesPerMeeting; ++game)
        if (player.OnMorvaneGamePlayed(game == 0 ? reputation : 0, !hasWon, game == 0 && isInPlayoffs)) Strengthen(*rival);

    // The chances grow with the games per meeting: at five they are 95 for a taunt after a defeat
    // and 45 for a secret after a win. Coming after the loop, the taunt is chosen by the values
    // this meeting left behind.
    if (!hasWon && RandomExtension::RollD100() <= TAUNT_CHANCE * data.GamesPerMeeting) SendTaunt(player, team, *rival, postman);
    if (hasWon && RandomExtension::RollD100() <= SECRET_CHANCE * data.GamesPerMeeting && UnlockSecret(player)) OnSecretUnlocked(team, postman);
}

// With money, or with one of the great ones whom the club hasn't got yet. Two of them are enough: he can be beaten.
void NeverendingEngine::Strengthen(SportsTeam& rival) const {
    constexpr int MONEY_CHANCE = 24;
    constexpr double MONEY = 10, RICH = 300;
    constexpr int ENOUGH_LEGENDS = 2;
    // A rival who is rich enough goes on to the recruiting below, even when the dice chose money.
    if (RandomExtension::RollD100() <= MONEY_CHANCE && rival.TeamMoney() < RICH) return rival.AddMoneyBonus(MONEY);
    auto legends = GetLegends();
    const auto squad = rival.GetListAllPlayers();
    if (std::ranges::count_if(squad, [](auto& member) { return member->IsLegendary(); }) >= ENOUGH_LEGENDS) return;
    // Legends already at the club are taken out, so none joins twice; with nobody left there is no
    // recruit.
    std::erase_if(legends, [&](auto& legend) { return rival.HasLegend(*legend); });
    if (const auto recruit = ListExtensions::Sample(legends)) Join(rival, recruit, RECRUIT_YEARS);
}

void NeverendingEngine::SendTaunt(PlayerProfile& player, const SportsTeam& team, const SportsTeam& rival, IPostmanEngine& postman) const {
    auto& received = player.ListReceivedMorvaneMessages;
    const auto taunt = std::ranges::find_if(data.listMorvaneTauntMessages, [&](auto& taunt) {
        // Takes the first unread taunt that fits. One with reputation 10 needs at least 11, while
        // one with level 3 needs just 3.
        return std::ranges::count(received, taunt.id) == 0 && taunt.reputation < player.MorvaneReputation && taunt.level <= player.MorvaneLevel;
    });
    if (taunt == data.listMorvaneTauntMessages.end()) return;
    SendFromRival({{.subject = taunt->subject, .message = taunt->message}}, team, rival, postman);
    // Remembered by id, so that the same taunt doesn't come again.
    received.push_back(taunt->id);
}

bool NeverendingEngine::UnlockSecret(PlayerProfile& player) const {
    std::vector<int> locked;
    for (int secret = 0; secret < SECRETS; ++secret)
        if (std::ranges::count(player.ListUnlockedSecrets, secret) == 0) locked.push_back(secret);
    if (!locked.empty()) player.ListUnlockedSecrets.push_back(ListExtensions::Sample(locked));
    // False once all secrets are known, and then OnGamePlayed announces nothing.
    return !locked.empty();
}

// Cups make a coach interesting, the second and the third by the award that honours them.
void NeverendingEngine::OnSeasonFinished(PlayerProfile& player, SportsTeam& team, SportsTeam* rival, bool hasWonCup, IPostmanEngine& postman) {
    constexpr double AFTER_FIRST_CUP = 10, AFTER_SECOND_CUP = 20;
    // The chapter as it was when the season ended. All tests below use this copy, so a chapter
    // started here doesn't set off the next rule at once.
    const int chapter = player.CurrentChapter;
    // From the third cup on, season ends matter only to the villain: his first one opens his
    // reign, each later one matches his money to the team's.
    if (chapter >= ThreeCups) {
        if (!rival || player.IsMorvaneDisabled) return;
        if (chapter == MorvanesFirstSeason) {
            player.StartNewChapter(MorvanesReign);
            SendFromRival(data.listMorvaneFirstYearMessages, team, *rival, postman);
        } else if (chapter == MorvanesReign) MatchMoney(team, *rival);
        return;
    }
    if (chapter == FirstSeason) player.StartNewChapter(NoCup);
    // A cup in the very first season passes through NoCup to OneCup in one go, and only then does
    // the rival get money for it.
    if (chapter <= NoCup && hasWonCup) player.StartNewChapter(OneCup);
    if (chapter == FirstSeason && hasWonCup && rival) rival->AddMoneyBonus(AFTER_FIRST_CUP);

    // This award leads straight to ThreeCups from any earlier chapter; the other one counts only
    // before TwoCups, so its money is paid once.
    if (team.hasAward(SportsTeam::AWARD_CORWIN_AWARD)) player.StartNewChapter(ThreeCups);
    else if (chapter < TwoCups && team.hasAward(SportsTeam::AWARD_HALVARD_AWARD)) {
        player.StartNewChapter(TwoCups);
        if (rival) rival->AddMoneyBonus(AFTER_SECOND_CUP);
    }
}

void NeverendingEngine::CreateNewRival(PlayerProfile&, SportsTeam& team, SportsTeam& rival, IPostmanEngine& postman) {
    // Both clubs have to name each other. The introduction is the first rival letter, whatever its
    // chapter or day.
    team.createNewRival(rival.Id);
    rival.createNewRival(team.Id);
    SendFromRival(data.listRivalMessages, team, rival, postman);
}

void NeverendingEngine::DisableRivalry(PlayerProfile& player, SportsTeam& rival) {
    // The flag stops the villain's gains from games and season ends and keeps FollowRivalry from
    // handing his name on; the new name takes him off the club.
    player.IsMorvaneDisabled = true;
    rival.CoachName = "Charlie";
}

std::vector<std::shared_ptr<SportsPlayer>> NeverendingEngine::GetLegends() const { return Sport::Current().GetLegends(); }
// Decides which legend StartMorvaneChapter turns into the star.
double NeverendingEngine::GetGreatness(const SportsPlayer& legend) const { return legend.GetPlayerRating(); }
