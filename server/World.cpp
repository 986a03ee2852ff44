/*
 * Keeps the coaches, the rivals the program plays itself and the players who log in, and settles
 * their ranked matches, ratings, monthly leaderboards and prizes. All live in one vector; byTag,
 * ratings, bestRatings and franchiseKings are derived from it and must follow its changes through
 * Index and CountRatings. A rival carries his club in his account, a player's lies in a record of
 * its own, and GetClub turns either into a team and caches it. A ranked match goes from SendClub
 * through DrawOpponent to OnRankedGamePlayed. A new month begins only when a call reaches
 * BeginMonth.
 */
#include "World.h"
#include "Clock.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "MpFranchises.h"
#include "MpMatch.h"
#include "RandomExtension.h"
#include "SaveManager.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "Strings.h"
#include "TimeUtils.h"

#include <QCryptographicHash>
#include <QRandomGenerator>
#include <QRegularExpression>
#include <QUuid>

#include <numeric>
#include <ranges>

SAVED(Rival, Coach, City, Name, Logo, Color)
SAVED(CoachAccount, User, CustomIdHash, TicketHash, BestElo, EnergySince, Opponent, Statistics, AvatarUrl, Items, Friends)

namespace {

constexpr const char *PREFS_MONTH = "WORLD_MONTH", *PREFS_RIVALS = "WORLD_RIVALS", *COACH = "COACH_", *CLUB = "CLUB_";
constexpr int MAX_ENERGY = 10;
constexpr qint64 ENERGY_MS = 20 * 60'000;
constexpr int NEWCOMER_ELO = 700, RIVAL_ELO = 1000, ELO_PER_MATCH = 24;
constexpr std::size_t NEAREST = 10;
constexpr double WEAKEST = 0.9, STRONGEST = 1.3;       // of the rivals' clubs
constexpr int FIRST_MATCHES = 60, LONGEST_RANKING = 200, PAGE = 20, PRIZES = 5;
constexpr const char *PRIZE = "training_500", *LEGEND = "legend";

// Where a league begins, and where the next would. Each has three divisions, the first is the best.
constexpr int LEAGUES[] = {700, 850, 950, 1050, 1180, 1330};
constexpr int DIVISIONS = 3;

// Matches that complete a rank.
constexpr int RANKS[] = {10, 25, 50, 100, 200, 350, 550, 800};

// What can be reached at the most.
constexpr std::pair<const char*, int> STATISTICS[] = {{"season_score", 1500},   {"season_score_hard", 1500}, {"season_score_extreme", 1500},
                                                      {"most_points_game", 16}, {"most_goals_players", 10},  {"most_saves", 99}};

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }
const IStringProvider& Texts() { return *DataContainer::Instance().StringProvider; }

// Keys and tickets are kept in the accounts only in this form, so a lookup hashes what the caller
// brings and compares the hashes.
QString Hash(const QString& secret) { return QCryptographicHash::hash(secret.toUtf8(), QCryptographicHash::Sha256).toHex(); }

// Made for comparing only: December 2024 gives 24300 and January 2025 gives 24301, so months stay
// distinct, but a plain division by 12 would not give the year back.
int MonthOf(qint64 time) {
    const QDate day = QDateTime::fromMSecsSinceEpoch(time).toUTC().date();
    return day.year() * 12 + day.month();
}

// Energy isn't counted by a timer but worked out when needed. With 7 left and 50 minutes gone, 2
// come back and EnergySince moves on by 40 minutes, so the other 10 count towards the next one. At
// full energy, or when the clock was set back, the count starts from now. The energy must not
// exceed MAX_ENERGY, or the bounds of the clamp would cross.
void RefillEnergy(CoachAccount& account) {
    const qint64 now = Clock::NowMs();
    const int missing = MAX_ENERGY - account.User.energy, back = int(std::clamp<qint64>((now - account.EnergySince) / ENERGY_MS, 0, missing));
    account.User.energy += back;
    account.EnergySince = account.User.energy == MAX_ENERGY || account.EnergySince > now ? now : account.EnergySince + back * ENERGY_MS;
}

// The best first; of equals always the same one.
template <class Score> void Rank(std::vector<World::Account>& accounts, const Score& score) {
    std::ranges::sort(accounts, std::greater(), [&](auto& account) { return std::pair(score(account), account->User.Id); });
}

// An Elo of 1000 lies in league 2, from 950 to 1050: step is 50 * 3 / 100 = 1, which makes
// division 2. The clamp holds whoever is below 700 in the last division of the first league, and
// whoever is above 1330 in the first division of the top one.
void PlaceInLeague(PondleUser& user) {
    int league = 0;
    while (league < 4 && user.Elo >= LEAGUES[league + 1]) ++league;
    const int step = (user.Elo - LEAGUES[league]) * DIVISIONS / (LEAGUES[league + 1] - LEAGUES[league]);
    user.leagueIndex = league;
    user.divisionIndex = DIVISIONS - std::clamp(step, 0, DIVISIONS - 1);
}

}

World::World() {
    LoadTitles();
    accounts = Saver().Load<std::vector<Account>>(PREFS_RIVALS, false);
    // One rival whose club can still be read is enough to keep them all. Found empties the
    // accounts, so this has to be settled before the players are loaded.
    if (std::ranges::none_of(accounts, [](auto& rival) { return MpMatch::ReadClub(rival->User.TeamAsJson) != nullptr; })) Found();
    month = Saver().Load<int>(PREFS_MONTH, false);
    // A record that yields no account is passed over.
    for (auto& record : SaveManager::ListFiles("Save").filter(COACH))
        if (const auto account = Saver().Load<Account>(record, false)) {
            accounts.push_back(account);
            if (!account->User.TeamAsJson.isEmpty()) PutClubAside(*account), Saver().Flush();       // kept before clubs had records of their own
        }
    // The rivals stand evenly behind the franchises.
    const auto& franchises = MpFranchises::All().ListFranchises;
    // Worked out anew at each start from the place in the list: with 30 franchises, the rival at
    // index 31 gets the second one.
    for (std::size_t i = 0; i < accounts.size(); ++i)
        if (accounts[i]->IsRival()) accounts[i]->User.franchiseId = franchises[i % franchises.size()].Id;
    for (auto& account : accounts) Index(account);
    CountRatings();
}

// The first account with a tag keeps it, so indexing an account twice does no harm. Accounts
// without a tag stay out, which is why looking up an empty tag finds nobody.
void World::Index(const Account& account) {
    const QString& tag = account->User.gamerTag;
    if (!tag.isEmpty() && !byTag.contains(tag)) byTag[tag] = account;
}

// Has to run after each change of a rating, a franchise or HasTeam, because Describe takes places
// and kings from these lists and not from the accounts. The sorting is needed for its binary
// search.
void World::CountRatings() {
    ratings.clear(), bestRatings.clear(), franchiseKings.clear();
    for (auto& account : accounts) {
        const PondleUser& user = account->User;
        if (!user.HasTeam) continue;
        ratings.push_back(user.Elo), bestRatings.push_back(account->BestElo);
        if (user.franchiseId >= 0) franchiseKings[user.franchiseId] = std::max(franchiseKings[user.franchiseId], user.Elo);
    }
    std::ranges::sort(ratings), std::ranges::sort(bestRatings);
}

// Thousands of clubs find no room in memory: a player's has a record of its own, and is read when somebody meets it.
void World::PutClubAside(CoachAccount& player) {
    const IDataSaver::Together together(Saver());
    // The exchange empties the field in the account while the club goes to its own record. Saving
    // the account first would write the club into it as well, and the next start would have to put
    // it aside again.
    Saver().Save(CLUB + player.User.Id, std::exchange(player.User.TeamAsJson, {}), false);
    Save(player);
}

QString World::ReadClub(const CoachAccount& account) const {
    return account.IsRival() ? account.User.TeamAsJson : Saver().Load<QString>(CLUB + account.User.Id, false);
}

void World::Save(const CoachAccount& account) const { Saver().Save(COACH + account.User.Id, account, false); }

// Rivals are founded without a CustomIdHash, so a hashed key never finds one of them.
World::Account World::FindByKey(const QString& customId) const {
    const auto found = std::ranges::find(accounts, Hash(customId), [](auto& account) { return account->CustomIdHash; });
    return found == accounts.end() ? nullptr : *found;
}

// Serves the first visit and all later ones: an unknown key gets a new account, without tag or
// club. The ticket itself is only returned, not kept, and as its hash replaces the last one, an
// earlier ticket ends with each new login.
QString World::LogIn(const QString& customId, bool& needsTag) {
    if (!IsKey(customId)) throw Refusal("That is no key");
    const Account known = FindByKey(customId), account = known ? known : std::make_shared<CoachAccount>();
    needsTag = account->User.gamerTag.isEmpty();
    if (!known) {
        account->CustomIdHash = Hash(customId);
        account->User.Elo = account->BestElo = NEWCOMER_ELO;
        account->User.energy = MAX_ENERGY;
        accounts.push_back(account);
    }
    // Eight numbers of 32 bits from the system's generator make 32 bytes, so the ticket has 64 hex
    // digits.
    quint32 random[8];
    QRandomGenerator::system()->fillRange(random);
    const QString ticket = QByteArray(reinterpret_cast<const char*>(random), sizeof random).toHex();
    account->TicketHash = Hash(ticket);
    Save(*account);
    return ticket;
}

World::Account World::FindByTicket(const QString& ticket) const {
    const QString hash = Hash(ticket);
    const auto found = std::ranges::find_if(accounts, [&](auto& account) { return !account->IsRival() && account->TicketHash == hash; });
    return found == accounts.end() ? nullptr : *found;
}

World::Account World::FindByTag(const QString& gamerTag) const { return byTag.value(gamerTag.toUpper()); }

bool World::TakeTag(CoachAccount& account, const QString& gamerTag) {
    // Unlike $, \z doesn't let a line break through at the end.
    static const QRegularExpression tag("^[0-9A-Z]{7}\\z");
    const auto owner = FindByTag(gamerTag);
    if (!account.User.gamerTag.isEmpty() && account.User.gamerTag != gamerTag) return false;       // friends and titles know him by it
    // Asking again for the tag he already has succeeds, since he himself is its owner then.
    if (!tag.match(gamerTag).hasMatch() || (owner && owner.get() != &account)) return false;
    account.User.gamerTag = gamerTag;
    // Index needs the shared pointer and not the reference, so it is looked up by address. The
    // account must therefore be one of those in the list.
    Index(*std::ranges::find(accounts, &account, &Account::get));
    Save(account);
    return true;
}

std::vector<World::Account> World::GetClubs() const {
    std::vector<Account> clubs;
    std::ranges::copy_if(accounts, std::back_inserter(clubs), [](auto& account) { return account->User.HasTeam; });
    return clubs;
}

// The more men it has to choose from, the stronger its eleven is.
std::shared_ptr<SoccerTeam> World::MakeClub(const Rival& rival, double strength) {
    // Thirteen men in all. They are drawn at random, so two calls with the same rival and strength
    // give different clubs.
    constexpr std::pair<SoccerPlayer::PositionType, int> SQUAD[] = {
        {SoccerPlayer::Goalkeeper, 2}, {SoccerPlayer::Defense, 4}, {SoccerPlayer::Middle, 3}, {SoccerPlayer::Attack, 4}};
    const auto club = std::make_shared<SoccerTeam>(rival.City, rival.Name, rival.Color);
    club->Logo = rival.Logo;
    club->CoachName = rival.Coach;
    for (auto [position, count] : SQUAD)
        for (int i = 0; i < count; ++i)
            club->AddRandomPlayer(DataContainer::Instance().GetListLastNames(), position, strength, &SoccerDataContainer::Instance().SoccerBadges);
    club->OrganizePositions();
    return club;
}

// A count above the number of playable rivals simply gives them all, as GetTitleData uses it.
// Asking GetClub may clear the HasTeam of a rival whose club can't be read.
std::vector<World::Account> World::GetFavourites(std::size_t count) {
    std::vector<Account> rivals;
    std::ranges::copy_if(accounts, std::back_inserter(rivals), [&](auto& account) { return account->IsRival() && GetClub(account->User.gamerTag); });
    Rank(rivals, [](auto& account) { return account->User.Elo; });
    rivals.resize(std::min(rivals.size(), count));
    return rivals;
}

// One that was sent long ago, when the game took other clubs, is as none: its coach's game sends another.
std::shared_ptr<SoccerTeam> World::GetClub(const QString& gamerTag) {
    const auto coach = FindByTag(gamerTag);
    if (!coach || !coach->User.HasTeam) return nullptr;
    // The cache owns the pointers put into it and drops old ones when it is full. What is returned
    // is a copy of the shared pointer, so a team in use outlives its place there.
    if (const auto* known = clubs[coach->User.gamerTag]) return *known;
    const auto club = MpMatch::ReadClub(ReadClub(*coach));
    if (club) clubs.insert(coach->User.gamerTag, new std::shared_ptr(club));
    else coach->User.HasTeam = false, CountRatings();
    // An unreadable club has cost its coach HasTeam by now, so he drops out of the rankings and of
    // the draw. That isn't saved here.
    return club;
}

std::pair<int, int> World::Play(const QString& homeTag, const QString& visitorTag, const SoccerGameConfig& config) {
    return Play(GetClub(homeTag), GetClub(visitorTag), config);
}

// Who is at home plays as the user of a game does.
std::pair<int, int> World::Play(const std::shared_ptr<SoccerTeam>& home, const std::shared_ptr<SoccerTeam>& visitor, SoccerGameConfig config) {
    // Without both clubs there is no match but a 0:0, which callers that ask for a win don't count
    // as one.
    if (!home || !visitor) return {};
    SoccerGame game(home, visitor);
    // The configuration came by value, so these changes don't reach the caller's own.
    config.UserTeamId = home->Id;
    config.IsMpMode = true;
    game.GameConfig = config;
    while (!game.IsFinished()) game.PlayNextAction();
    return {game.HomeScore, game.VisitorScore};
}

// His place is behind all who are better.
PondleUser World::Describe(CoachAccount& account) const {
    // Counts the ratings strictly above his own: among 700, 900, 900 and 1000, both with 900 are
    // second. Equals share a place, so there can be more than one king.
    const auto place = [](const std::vector<int>& all, int own) { return 1 + int(all.end() - std::ranges::upper_bound(all, own)); };
    // This writes to the account itself and not to the copy made below, so the caller's account
    // may have more energy afterwards.
    RefillEnergy(account);
    PondleUser user = account.User;
    user.TeamAsJson = QString();
    user.NextEnergy = user.energy < MAX_ENERGY ? account.EnergySince + ENERGY_MS : 0;
    PlaceInLeague(user);
    DescribeTitles(user);
    // One more than the thresholds reached: 60 matches pass 10, 25 and 50, which makes level 4.
    user.PlayerLevel = 1 + int(std::ranges::count_if(RANKS, [&](int matches) { return user.MpTotalGamesPlayed >= matches; }));
    // CountRatings leaves out coaches without a club, so they get no place and can't be king.
    if (!user.HasTeam) return user;
    user.Ranking = place(ratings, user.Elo);
    user.WorldwideRank = place(bestRatings, account.BestElo);
    user.isKing = user.Ranking == 1;
    const auto franchiseKing = franchiseKings.find(user.franchiseId);
    user.isFranchiseKing = franchiseKing != franchiseKings.end() && user.Elo >= franchiseKing->second;
    return user;
}

PondleUser World::DescribeWithClub(CoachAccount& account) const {
    PondleUser user = Describe(account);
    user.TeamAsJson = ReadClub(account);
    return user;
}

std::vector<PondleUser> World::GetRanking(bool isOfAllTime) const {
    const auto rating = [&](auto& account) { return isOfAllTime ? account->BestElo : account->User.Elo; };
    auto clubs = GetClubs();
    Rank(clubs, rating);
    std::vector<PondleUser> ranking;
    for (auto& account : clubs | std::views::take(LONGEST_RANKING)) {
        PondleUser& user = ranking.emplace_back(Describe(*account));
        // Rank is the row in this list, so coaches with equal ratings get different ones here,
        // although they share the Ranking that Describe gives.
        user.Rank = int(ranking.size());
        user.Score = rating(account);
    }
    return ranking;
}

bool World::SendClub(CoachAccount& account, const QString& teamAsJson, const QString& strategiesAsJson) {
    // The account isn't touched until all checks have passed, so a refused club leaves the former
    // one in use.
    const auto club = MpMatch::ReadClub(teamAsJson);
    if (!club) return false;
    if (!strategiesAsJson.isEmpty()) {
        SoccerGameStrategies strategies;
        if (!SavedJson::Read(strategiesAsJson.toUtf8(), strategies)) return false;
        club->SetStrategies(strategies);
    }
    // As it will be read by whoever draws it: he would wait for ever for a match that can't be played.
    if (!MpMatch::ReadClub(JsonConverter::ToJson(*club))) return false;
    // The order matters: Take puts the club into the account, and PutClubAside moves it from there
    // to its record. Then the cached team has to go, or GetClub would go on handing out the old
    // one.
    Take(account, *club);
    PutClubAside(account);
    clubs.remove(account.User.gamerTag);
    CountRatings();
    return true;
}

// Serves rivals and players alike. A rival's club stays in TeamAsJson, while for a player SendClub
// moves it out right afterwards.
void World::Take(CoachAccount& account, const SoccerTeam& club) {
    PondleUser& user = account.User;
    user.TeamAsJson = JsonConverter::ToJson(club);
    user.HasTeam = true;
    user.Name = club.CoachName;
    user.TeamCity = club.City, user.TeamName = club.Name, user.TeamColor = club.Color, user.TeamLogo = club.Logo;
}

// Who was drawn waits for his result: asked again, he is still the one, unless he has gone or can't be played any more.
PondleUser World::DrawOpponent(CoachAccount& account) {
    RefillEnergy(account);
    if (!GetClub(account.Opponent)) {
        // An opponent still noted here has been paid for but can't be played any more, so the new
        // draw is free, even with no energy left.
        const bool isPaid = !account.Opponent.isEmpty();
        if (!isPaid && account.User.energy == 0) throw Refusal("No energy is left");
        account.Opponent = DrawNear(account)->User.gamerTag;
        // Taken after the draw, because DrawNear throws when nobody can be played, and that must
        // cost nothing.
        if (!isPaid) --account.User.energy;
        Save(account);
    }
    return DescribeWithClub(*FindByTag(account.Opponent));
}

// Sorts the others by their distance in Elo and draws among the ten nearest. HasTeam doesn't prove
// that a club can be read, so one that fails is dropped and the next nearest moves up. Each pass
// returns or removes somebody, so the loop ends.
World::Account World::DrawNear(const CoachAccount& account) {
    auto others = GetClubs();
    std::erase_if(others, [&](auto& other) { return other.get() == &account; });
    std::ranges::stable_sort(others, {}, [&](auto& other) { return std::abs(other->User.Elo - account.User.Elo); });
    while (!others.empty()) {
        const auto drawn = others.begin() + RandomExtension::NextInt(int(std::min(others.size(), NEAREST)) - 1);
        if (GetClub((*drawn)->User.gamerTag)) return *drawn;
        others.erase(drawn);
    }
    throw Refusal("Nobody else has a club");
}

// It counts once. Whoever was drawn while he was away loses nothing.
int World::OnRankedGamePlayed(CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore) {
    const auto opponent = FindByTag(account.Opponent);
    if (!opponent || opponentTag.toUpper() != account.Opponent) throw Refusal("This match has not been drawn");
    const int before = account.User.Elo;
    // Asked before the rating changes. The lists are then counted again before the second
    // question, or the title would be judged by the old places.
    const bool wasKing = Describe(account).isKing;
    // A draw counts as a match not won. Only this account is rated, the opponent's Elo is merely
    // read.
    Rate(account, opponent->User.Elo, ownScore > otherScore);
    CountRatings();
    if (!wasKing && Describe(account).isKing) AddTitle(account.User.gamerTag, MpHistoryEntry::TYPE_WORLD_BEST, {}, Clock::NowMs());
    // This makes the match count once: a second report finds no opponent and is refused.
    account.Opponent = QString();
    Save(account);
    return account.User.Elo - before;
}

// Changes one side only. At 700 against 1000 the expected score is about 0.15, so a win brings 24
// * 0.85, rounded to 20, and a defeat costs 4. Between equals it is 12 either way.
void World::Rate(CoachAccount& account, int otherElo, bool hasWon) {
    PondleUser& user = account.User;
    const double expected = 1 / (1 + std::pow(10, (otherElo - user.Elo) / 400.0));
    user.Elo += int(std::lround(ELO_PER_MATCH * (hasWon - expected)));
    account.BestElo = std::max(account.BestElo, user.Elo);
    ++(hasWon ? user.Wins : user.Loses);
    ++user.MpTotalGamesPlayed;
}

// A hundred coaches who have played among themselves, so that their ratings say how good they are.
void World::Found() {
    const auto rivals = JsonConverter::FromResFile<std::vector<Rival>>("Data/online/rivals");
    // From here on, the index of an account is also that of its club. PlayRivals relies on this,
    // so nothing else may be in the list and the order must stay.
    accounts.clear();
    Clubs clubs;
    for (std::size_t i = 0; i < rivals.size(); ++i) {
        // The later a rival stands in the file, the stronger his club, from 0.9 for the first to
        // 1.3 for the last. It takes at least two rivals, or this would divide by zero.
        const double strength = WEAKEST + (STRONGEST - WEAKEST) * double(i) / double(rivals.size() - 1);
        const auto account = accounts.emplace_back(std::make_shared<CoachAccount>());
        clubs.push_back(MakeClub(rivals[i], strength));
        Take(*account, *clubs.back());
        account->AvatarUrl = QStringList{rivals[i].City, rivals[i].Name, rivals[i].Color, rivals[i].Logo}.join(PlayfabService::AVATAR_SEPARATOR);
        account->User.gamerTag = RandomExtension::GenerateGamertag();
        Index(account);
        account->User.Elo = account->BestElo = RIVAL_ELO;
        account->User.energy = MAX_ENERGY;
    }
    PlayAmongThemselves(clubs);
    AddTitle(GetFavourites(1).front()->User.gamerTag, MpHistoryEntry::TYPE_WORLD_BEST, {}, Clock::NowMs());
    // The month is still 0 at this point, so this call goes through. It gives the rivals their
    // first seasons and writes them to their record.
    BeginMonth();
}

// Sixty rounds, in each of which everybody meets one of his ten neighbours in the ranking.
void World::PlayAmongThemselves(const Clubs& clubs) {
    std::vector<std::size_t> ranking(clubs.size());
    std::iota(ranking.begin(), ranking.end(), 0);
    for (int round = 0; round < FIRST_MATCHES; ++round) {
        std::ranges::stable_sort(ranking, std::greater(), [&](std::size_t i) { return accounts[i]->User.Elo; });
        // The groups shift by five from round to round: 0 to 9 and 10 to 19 in odd rounds, 0 to 4
        // and 5 to 14 in even ones. So neighbours on both sides of a border can meet in the next
        // round.
        for (std::size_t from = 0, to = round % 2 ? NEAREST : NEAREST / 2; from < ranking.size(); from = to, to += NEAREST) {
            std::vector neighbours(ranking.begin() + from, ranking.begin() + std::min(to, ranking.size()));
            ListExtensions::Shuffle(neighbours);
            // In a group of odd size, whoever is last after the shuffle sits this round out.
            for (std::size_t i = 0; i + 1 < neighbours.size(); i += 2) PlayRivals(clubs, neighbours[i], neighbours[i + 1]);
        }
    }
}

void World::PlayRivals(const Clubs& clubs, std::size_t home, std::size_t visitor) {
    const auto [homeScore, visitorScore] = Play(clubs[home], clubs[visitor], MpMatch::Rules());
    const bool hasHomeWon = homeScore > visitorScore;
    // Kept because the first Rate changes it, and the visitor has to be rated against what it was
    // before the match.
    const int homeElo = accounts[home]->User.Elo;
    Rate(*accounts[home], accounts[visitor]->User.Elo, hasHomeWon);
    Rate(*accounts[visitor], homeElo, !hasHomeWon);
}

// The rankings of the single-player game begin anew, and the best of the last month get their prizes. A clock that was a little
// ahead, and has been set right, ends nothing.
void World::BeginMonth() {
    // Does its work once, however many months have gone by. The second test is for a month begun
    // too early: if June was opened by mistake and it is 31 May again, a day from now is June, so
    // nothing is cleared.
    const qint64 now = Clock::NowMs();
    if (month == MonthOf(now) || month == MonthOf(now + qint64(TimeUtils::DAY_MS))) return;
    const IDataSaver::Together together(Saver());
    // The prizes come before the statistics are cleared below, since the places are taken from
    // them.
    for (auto* statistic : PlayfabService::LEADERBOARD_IDS) {
        int place = 0;
        // A rival takes up a place without getting anything, so a player behind two of them gets
        // the third prize.
        for (auto& account : GetLeaderboard(statistic) | std::views::take(PRIZES))
            if (++place; !account->IsRival()) GiveItem(*account, PRIZE, Texts().GetString("leaderboards"), place);
    }
    std::vector<Account> rivals;
    for (auto& account : accounts) {
        account->Statistics.clear();
        // The prizes given above reach the disk with this Save, as GiveItem itself writes nothing.
        if (account->IsRival()) PlaySeason(*rivals.emplace_back(account));
        else Save(*account);
    }
    Saver().Save(PREFS_RIVALS, rivals, false);          // in one record, or a new world would take a second to write
    month = MonthOf(now);
    Saver().Save(PREFS_MONTH, month, false);
}

// As real seasons go: half of them end above 440 points.
void World::PlaySeason(CoachAccount& rival) {
    // Each rival has a normal season, about 40 in a hundred have a hard one and 20 an extreme one.
    // The others don't appear in those rankings.
    for (auto [statistic, chance] : {std::pair("season_score", 100), std::pair("season_score_hard", 40), std::pair("season_score_extreme", 20)})
        if (RandomExtension::RollD100() <= chance)
            rival.Statistics[statistic] = RandomExtension::GetRandomBool() ? RandomExtension::NextInt(80, 440) : RandomExtension::NextInt(441, 920);
    rival.Statistics["most_points_game"] = RandomExtension::NextInt(2, 5);
}

std::vector<World::Account> World::GetLeaderboard(const QString& statistic) const {
    // The -1 marks an account without such a statistic and keeps it out, while a posted 0 is
    // ranked.
    const auto score = [&](auto& account) { return account->Statistics.contains(statistic) ? account->Statistics.at(statistic) : -1; };
    std::vector<Account> ranking;
    std::ranges::copy_if(accounts, std::back_inserter(ranking), [&](auto& account) { return score(account) >= 0; });
    Rank(ranking, score);
    return ranking;
}

void World::UpdateStatistics(CoachAccount& account, const OrderedMap<QString, QString>& statistics) {
    // Has to come first: at the turn of a month, a result written before it would be cleared with
    // the old ones.
    BeginMonth();
    for (auto [statistic, highest] : STATISTICS) {
        const auto posted = statistics.find(statistic);
        if (posted == statistics.end()) continue;
        int& best = account.Statistics[statistic];
        // A posted value can only raise the best one and is held to its limit: 2000 for
        // season_score counts as 1500. Text that is no number becomes 0. Names outside STATISTICS
        // are ignored.
        best = std::max(best, std::clamp(posted->second.toInt(), 0, highest));
    }
    Save(account);
}

// Twenty places with his own in the middle; without one, the first.
std::vector<PlayerLeaderboardEntry> World::GetLeaderboardAround(const CoachAccount& account, const QString& statistic) {
    BeginMonth();
    const auto ranking = GetLeaderboard(statistic);
    const auto own = std::ranges::find(ranking, &account, [](auto& ranked) { return ranked.get(); });
    const int last = std::max(0, int(ranking.size()) - PAGE);
    // With 105 ranked, index 50 gives the rows from 40 to 59. Index 100 would start at 90, but is
    // held at 85 so that the page stays full. Below twenty entries, last is 0 and all are shown.
    const int first = own == ranking.end() ? 0 : std::clamp(int(own - ranking.begin()) - PAGE / 2, 0, last);
    std::vector<PlayerLeaderboardEntry> page;
    for (int i = first; i < std::min(first + PAGE, int(ranking.size())); ++i)
        page.push_back({ranking[i]->User.gamerTag, ranking[i]->AvatarUrl, i, ranking[i]->Statistics.at(statistic)});
    return page;
}

const std::vector<ItemInstance>& World::GetItems(const CoachAccount& account) {
    // The turn of the month may give him prizes, so it comes before his items are read.
    BeginMonth();
    return account.Items;
}

bool World::AddFriend(CoachAccount& account, const QString& gamerTag) {
    const auto other = FindByTag(gamerTag);
    if (!other || other.get() == &account) return false;
    // Somebody who is already a friend moves to the end and isn't listed twice. The tag is taken
    // from the other's account, so it is stored in his spelling, whatever the case typed.
    std::erase(account.Friends, other->User.gamerTag);
    account.Friends.push_back(other->User.gamerTag);
    Save(account);
    return true;
}

void World::RemoveFriend(CoachAccount& account, const QString& gamerTag) {
    std::erase(account.Friends, gamerTag);
    Save(account);
}

void World::ConsumeItem(CoachAccount& account, const QString& itemInstanceId) {
    // An item that is gone can't be used again: the second attempt erases nothing and is refused.
    if (std::erase_if(account.Items, [&](auto& item) { return item.ItemInstanceId == itemInstanceId; }) == 0) throw Refusal("He has no such item");
    Save(account);
}

// A legend by name is one of those that the game itself never gives.
std::vector<CatalogItem> World::GetCatalog() {
    // The last of these entries has no player of its own. GiveItem takes it as a wish for one of
    // the named legends added below.
    std::vector<CatalogItem> catalog = {{"training_500", PlayfabService::ITEM_CLASS_TRAINING, R"({"points":500})"},
                                        {"training_300", PlayfabService::ITEM_CLASS_TRAINING, R"({"points":300})"},
                                        {"training_100", PlayfabService::ITEM_CLASS_TRAINING, R"({"points":100})"},
                                        {LEGEND, PlayfabService::ITEM_CLASS_PLAYER}};
    for (auto& legend : Sport::Of(GameType::Soccer).GetLegends())
        if (!Sport::Of(GameType::Soccer).CanBeReward(*legend))
            catalog.push_back({legend->UniqueId, PlayfabService::ITEM_CLASS_PLAYER, QString(R"({"PlayerId":"%1"})").arg(legend->UniqueId)});
    return catalog;
}

void World::GiveItem(CoachAccount& account, const QString& itemId, const QString& competition, int place) {
    auto items = GetCatalog();
    // For a legend, only the named players remain, and one of them is drawn. For another id just
    // its own entry is left, so the id has to be in the catalogue, or there would be nothing to
    // draw from. The caller has to save the account.
    std::erase_if(items, [&](auto& item) { return itemId == LEGEND ? item.ItemClass != PlayfabService::ITEM_CLASS_PLAYER || item.ItemId == LEGEND : item.ItemId != itemId; });
    const CatalogItem item = ListExtensions::Sample(items);
    account.Items.push_back({QUuid::createUuid().toString(QUuid::WithoutBraces), item.ItemId, item.ItemClass,
                             Texts().GetString("mp_reward_reason", competition, Strings::getOrdinalFor(place))});
}

// Four of the rivals are there for practice.
OrderedMap<QString, QString> World::GetTitleData() {
    // The best come first, so a high share means a weak opponent: among 100 rivals bronze is index
    // 95 and platinium index 5. The shares stay below 1, so the index stays inside the list as
    // long as there is a rival.
    const auto rivals = GetFavourites(accounts.size());
    OrderedMap<QString, QString> data;
    data["mp_ranks"] = JsonConverter::ToJson(std::vector(std::begin(RANKS), std::end(RANKS)));
    for (auto [key, place] : {std::pair("mp_practice_bronze", 0.95), std::pair("mp_practice_silver", 0.65), std::pair("mp_practice_gold", 0.35),
                              std::pair("mp_practice_platinium", 0.05)})
        data[key] = rivals[std::size_t(place * double(rivals.size()))]->User.gamerTag;
    return data;
}
