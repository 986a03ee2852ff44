/*
 * Decides what baseball news goes out on a day and after a game. SendNewsMessages follows the
 * calendar and picks at most one dated item a day, with word of tired batters and players'
 * memories on top. OnGamePlayed notes great games in the chronicles, from which the magazine later
 * draws its pieces, and tells VoskEngine how the user's players fared. Messages leave through
 * LeagueServices, whose engines are cast to the baseball ones where needed, and an item is skipped
 * if the cast fails.
 */
#include "BaseballNewsRoom.h"
#include "BaseballAwarder.h"
#include "BaseballPersonaEngine.h"
#include "BaseballPostmanEngine.h"
#include "BaseballStatsEngine.h"
#include "BaseballTavrelEngine.h"
#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "VoskEngine.h"

namespace {

// What somebody remembers, told as he would.
void SendTeamMemberMemoryMessage(BaseballSeason& season, const SportsTeam& coachTeam, const LeagueServices& services) {
    auto& vosk = VoskEngine::GetInstance();
    if (RandomExtension::RollD100() > vosk.VoskMetadata.ProbabilityToSendMemoryMessage) return;
    const auto player = ListExtensions::Sample(coachTeam.GetListAllPlayers());
    const auto* personnality = player ? vosk.GetNpcPersonnality(player->Id, false) : nullptr;
    const auto* memory = personnality ? personnality->GetBestMemory() : nullptr;
    // Just memories about the game are told; the others end here without a message.
    if (!memory || !memory->IsAboutTheGame()) return;
    const auto team = season.GetTeamById(memory->OtherEntityTeamId);
    // An empty id means that no club is involved, and TEAM is then left empty. An id that leads to
    // no club stops the message, as its text would have a gap.
    if (!team && !memory->OtherEntityTeamId.isEmpty()) return;
    const auto* reply = vosk.GetMemoryReplyMessage(*memory);
    if (!reply) return;
    const QString text = services.Persona.Write(reply->Message, {{"TEAM", team ? team->getTeamCompleteName(true).toHtmlEscaped() : ""}, {"PLAYER", player->Name.toHtmlEscaped()},
                                                                 {"COACH", coachTeam.CoachName.toHtmlEscaped()}}, *player);
    services.Postman.SendGenericMessage(player->Name, reply->Subject, text, {}, false);
}

// Who plays every day is tired after three weeks, and nobody but his coach gives him a day off.
void TellWhoIsTired(const BaseballTeam& team, const LeagueServices& services) {
    constexpr int TIRED = 40, TOO_MANY = 3;
    std::vector<std::shared_ptr<SportsPlayer>> tired;
    // Batters on the bench are left out, as they are resting already. Energy of 39 counts as
    // tired, 40 doesn't, and the coach hears of it from three such batters on.
    for (auto& batter : team.listBatters)
        if (batter->currentPosition != BaseballBatter::Bench && batter->Energy < TIRED) tired.push_back(batter);
    auto* postman = dynamic_cast<BaseballPostmanEngine*>(&services.Postman);
    if (postman && tired.size() >= TOO_MANY) postman->SendTiredBattersMessage(team, tired);
}

// The young or the veterans, whoever is asked about.
void SendAllStarPreview(const BaseballSeason& season, const LeagueServices& services) {
    // Draws anew for each call, so the batters and the pitchers needn't be from the same group.
    const auto squad = [&](auto select) { return select(season, RandomExtension::GetRandomBool()); };
    services.Postman.SendAllStarPreview(squad(BaseballStatsEngine::GetAllStarBatters), squad(BaseballStatsEngine::GetAllStarPitchers));
}

// Whom the professionals may call in summer: one of the best talks to the paper, then there's a list, and no two lists are alike.
void SendCollegeNews(const BaseballSeason& season, const SportsTeam& coachTeam, const LeagueServices& services) {
    constexpr int INTERVIEW_DAY = 22, LIST_DAY = 24, YOUNGEST = 21;
    constexpr std::size_t INTERVIEWED = 10, LISTED = 30;
    const int day = season.CurrentDay;
    if (day != INTERVIEW_DAY && day != LIST_DAY) return;
    std::vector<std::pair<double, std::shared_ptr<SportsPlayer>>> prospects;
    // The rating is blurred by up to a tenth either way: 80 becomes something from 72 to 88, so a
    // player of 75 can come out ahead of him.
    for (auto& player : season.GetAllListPlayers())
        if (player->Age >= YOUNGEST) prospects.push_back({player->GetPlayerRating() * RandomExtension::NextDouble(0.9, 1.1), player});
    // Sorted by the blurred value alone, best first; the projection keeps the pointers out of the
    // comparison.
    std::ranges::stable_sort(prospects, std::greater(), [](auto& prospect) { return prospect.first; });
    // Cut to 30 for the list or 10 for the interview, but never stretched, since a longer vector
    // would hold null players.
    prospects.resize(std::min(prospects.size(), day == LIST_DAY ? LISTED : INTERVIEWED));

    IPostmanEngine::PlayersOfClubs list;
    for (auto& [value, player] : prospects) list.push_back({season.GetPlayerTeamById(player->Id), player});
    if (day == LIST_DAY) return services.Postman.SendCollegePreDraftMessage(coachTeam, list);
    // The interview takes players without their clubs, so the pairs are stripped again.
    Season::PlayerList best;
    for (auto& [team, player] : list) best.push_back(player);
    services.Postman.SendDraftFirstProspectMessage(services.Tavrel.CreateArticleForDraftFirstProspect(services.Persona.GetRandomReporter(), best));
}

}

// Meant to be called with the season's current day already set. The dated items form one chain, so
// where two fall on the same day the earlier branch wins.
void BaseballNewsRoom::SendNewsMessages(BaseballSeason& season, SportsTeam& coachTeam, const LeagueServices& services) {
    constexpr int PREVIEW_DAY = 30, MEMORIES = 10, PHYSIO_ROUND = 10;
    const int day = season.CurrentDay, draft = season.DraftDay();
    const bool isCoached = !season.SeasonConfig->IsMyFranchisePlayerMode;
    // The minor team is passed as a plain pointer.
    if (day == 0 && isCoached) VoskEngine::GetInstance().OnNewSeasonStarted(coachTeam, DataContainer::Instance().GetMinorTeam().get());
    // The place in this array gives the issue number: day 41 is at index 1 and brings issue 2.
    // Changing the order would therefore change which issue comes out when.
    const int magazineDays[] = {20, 41, draft - 2, 75};
    if (season.IsCollegeMode()) SendCollegeNews(season, coachTeam, services);
    else if (day == PREVIEW_DAY) SendAllStarPreview(season, services);
    else if (day == draft + 2) BaseballAwarder::SendJeuxDeParisMessage(season, services);
    else if (const auto* issue = std::ranges::find(magazineDays, day); issue != std::end(magazineDays))
        if (auto* press = dynamic_cast<BaseballTavrelEngine*>(&services.Tavrel))
            press->CreateArticleForMagazine(season, services.Persona, services.Postman, int(issue - magazineDays) + 1);
    // Runs on days 0, 10, 20 and so on. The cast is by reference, so the coach's club must be a
    // BaseballTeam or it throws.
    if (isCoached && day % PHYSIO_ROUND == 0) TellWhoIsTired(dynamic_cast<BaseballTeam&>(coachTeam), services);
    // Leaves out the first and last days: in a season of 162 days, memories can come from day 11
    // to day 151.
    if (isCoached && day > MEMORIES && day < season.DaysInSeason() - MEMORIES) SendTeamMemberMemoryMessage(season, coachTeam, services);
}

// Great pitching and very high scores are news; what it does to people is the user's club's own business.
void BaseballNewsRoom::OnGamePlayed(BaseballSeason& season, const BaseballGameScore& score, const BaseballTeam& team, const BaseballTeam& opponent) {
    constexpr int BIG_WIN = 10, GREAT_START = 90, GOOD_START = 60, BAD_START = 34, HUMILIATION = 8, MANY_STRIKEOUTS = 3, MANY_WINS = 100;
    const bool hasWon = score.GetWinnerTeamId() == team.Id;
    // The pitching results of this club, whose first entry is taken as the starter.
    const BaseballBoxscore fielding(score.GetPitchingResultsForTeam(team.Id));
    const QString starterId = fielding.Pitchers.empty() ? QString() : fielding.Pitchers.begin()->first;
    const int start = fielding.GetPitcher(starterId).GetGameScore();
    auto& chronicler = ChroniclerEngine::GetInstance();
    const int won = score.GetWinnerScore(), lost = score.GetLoserScore();
    // More than ten runs apart: 14–3 is told, 13–3 isn't. As the method runs for both sides,
    // hasWon also keeps the game from being noted twice.
    if (hasWon && won - lost > BIG_WIN)
        chronicler.AddChronicle({.Type = Chronicle::BigWin, .TeamId = team.Id, .Team2Id = opponent.Id, .BigWinScore = QString("%1–%2").arg(won).arg(lost)});
    if (hasWon && start >= GREAT_START)
        chronicler.AddChronicle({.Type = Chronicle::RecentPitcherGameScore, .TeamId = team.Id, .Team2Id = opponent.Id, .PlayerId = starterId});

    auto& container = DataContainer::Instance();
    // The chronicles above are for all clubs; what follows concerns the user's club alone, and not
    // in the mode where he is a single player.
    if (team.Id != container.getPlayerTeamId() || season.SeasonConfig->IsMyFranchisePlayerMode) return;
    auto& vosk = VoskEngine::GetInstance();
    if (const auto starter = team.getPitcherById(starterId)) {
        // A start from 35 to 59 leaves no mark either way.
        if (start >= GOOD_START) vosk.OnPlayerScoring(*starter);
        if (start <= BAD_START) vosk.OnPlayerHumiliatedByTeam(*starter, opponent);
    }
    const BaseballBoxscore batting(score.GetHitResultsForTeam(team.Id));
    for (auto& [id, line] : batting.Batters) {
        const auto batter = team.getBatterById(id);
        if (batter && line.Homeruns > 0) vosk.OnPlayerScoring(*batter);
        // From the fourth strikeout on. A batter who also hit a home run gets both calls.
        if (batter && line.Strikeouts > MANY_STRIKEOUTS) vosk.OnPlayerHumiliatedByTeam(*batter, opponent);
    }
    const bool isHome = score.homeTeamId == team.Id;
    // The club's own score goes first, whether it played at home or away.
    vosk.OnGamePlayed(*season.SeasonConfig, team, opponent, score.GetTeamScore(isHome), score.GetTeamScore(!isHome), HUMILIATION);
    auto* feed = dynamic_cast<BaseballPersonaEngine*>(&container.GetPersonaEngine());
    // Zero wins would also divide evenly by 100, hence the test above zero. Without hasWon, a loss
    // right after the hundredth win would bring the same post again.
    if (feed && hasWon && team.OverallWins > 0 && team.OverallWins % MANY_WINS == 0 && !season.SeasonConfig->IsCoachCareerMode) feed->OnCareerWinsMilestoneReached(team);
}
