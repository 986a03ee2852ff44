/*
 * Runs the second team through its matches and seasons. HandleMinorTeam draws the result, trains
 * the players after a win, and then books the match for the team, its coach and the rivals.
 * Earnings are separate: GeneratePoints has to be called for them, and the generator lists it
 * reads count levels by their length. At the end of a season the title is settled before the
 * records are cleared, and new coaches come up for hire. The players themselves are stored by a
 * subclass, which hands out copies of the list with shared players in it.
 */
#include "MinorTeam.h"
#include "DataContainer.h"
#include "GameConsts.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "ScoutingEngine.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamData.h"
#include "UniversityEngine.h"

SAVED(MinorTeam, id, Name, City, Color, Logo, CoachName, Wins, Losses, Fans, Money, ListFansGenerators, ListMoneyGenerators,
      ListTrainingPointsGenerators, ListAiTeams, ListTitles, MapPlayerIdAndTraining, MinorCoach, Difficulty, listAvailableCoaches)

using ListExtensions::Sample;

namespace {

// Nine rivals and the team itself make the division of ten. On a match day one rival plays the
// team, and the other eight pair up evenly.
constexpr int RIVALS = 9, CANDIDATES = 10;
constexpr const char* ODRIC_AVATAR = "npc_portrait_odric";
constexpr const char* ODRIC_BIO = "Odric \"Workhorse\" Pellam has been in the team for as long as everybody can remember. "
                                  "He's not very impressive as a coach, but he's reliable";
constexpr const char* LEGENDARY_ODRIC_BIO = "The ultimate form of Odric \"Workhorse\" Pellam, who has been in the team for as long as "
                                            "everybody can remember. He's not very impressive as a coach, but he's reliable";

int Universities() { return int(UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas.size()); }

// Starts from an ordinary generated coach, so that gender, portrait and personality are filled in,
// and then overwrites what makes this one special. IsLegendary also gives him the fixed price in
// GetPrice.
MinorCoach SpecialCoach(const ScoutingMetadata& metadata) {
    const bool isYsolde = RandomExtension::RollD100() < 50;
    MinorCoach coach = isYsolde ? MinorCoach::GenerateMinorCoach("Ysolde", metadata.YsoldeBio, Universities())
                                : MinorCoach::GenerateMinorCoach("Quindrel", metadata.QuindrelBio, Universities());
    coach.FirstName = "Legendary";
    coach.Age = isYsolde ? 20 : 30;
    coach.RetirementAge = isYsolde ? 40 : 35;
    coach.CoachingBonus = 10;
    coach.PitchingBonus = coach.BatterBonus = coach.DefenseBonus = 100;
    coach.IsLegendary = true;
    return coach;
}

}

MinorTeam::MinorTeam() : id(RandomExtension::GenerateId()) {}

// Goes through the default constructor so that this team gets an id as well.
MinorTeam::MinorTeam(const QString& name, const QString& color) : MinorTeam() {
    Name = name;
    Color = color;
}

void MinorTeam::CreateNewMinorTeam(const std::vector<TeamName>& teamNames, const std::vector<::City>& cities, const std::vector<QString>& lastNames) {
    const TeamName name = Sample(teamNames);
    Name = name.name;
    Logo = name.logo;
    // Only the colour is taken from the sampled city. City itself isn't set here, and while it is
    // empty GetTeamCompleteName uses the club's.
    Color = Sample(cities).color;
    CoachName = Sample(lastNames);
    // One entry means level one, whatever its value, since only the length of the list is read.
    // With an empty list the team would earn no fans.
    ListFansGenerators = {0};
    GenerateDefaultCoach();
    GenerateAiTeams(teamNames, cities, lastNames);
}

double MinorTeam::GetCurrentPayroll() const {
    double payroll = 0;
    for (auto& player : GetListPlayers()) payroll += player->ContractFormatted();
    return payroll;
}

double MinorTeam::GetNextYearPayroll() const {
    double payroll = 0;
    for (auto& player : GetListPlayers()) payroll += player->getNextYearMoneyContract();
    return payroll;
}

std::shared_ptr<SportsPlayer> MinorTeam::GetPlayerById(const QString& playerId) const { return FindById(GetListPlayers(), playerId); }

// GetListPlayers returns a copy, so the longer list has to be handed back through SetListPlayers
// or the new player would be lost.
void MinorTeam::AddPlayerToMinorTeam(const std::shared_ptr<SportsPlayer>& player) {
    PlayerList players = GetListPlayers();
    players.push_back(player);
    SetListPlayers(players);
}

void MinorTeam::RemoveGivenPlayers(const PlayerList& given) {
    PlayerList players = GetListPlayers();
    // The list is written back only if somebody was really removed.
    if (std::erase_if(players, [&](auto& player) { return Contains(given, *player); }) > 0) SetListPlayers(players);
}

bool MinorTeam::SendDown(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) {
    // Both checks come before the first change, so a refusal leaves the player, his offers and
    // both teams as they were.
    if (!team.HasPlayer(*player) || !team.IsPlayable({player}, {})) return false;
    player->ListOfferedContract.clear();
    team.RemovePlayerById(player->Id);
    AddPlayerToMinorTeam(player);
    return true;
}

void MinorTeam::RecallPlayerFromMinorTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) {
    if (!GetPlayerById(player->Id)) return;
    team.AddNewPlayer(player, false);
    RemoveGivenPlayers({player});
}

QString MinorTeam::GetTeamCompleteName(const SportsTeam& coachTeam) const {
    return StringExtensions::Format(SportsTeam::TEAM_NAME_FORMATTER, City.isEmpty() ? coachTeam.City : City, Name);
}

// Adds fans and money to the team's own stock but only returns the training points, so the caller
// has to credit them. Their fraction is cut off, while fans and money keep theirs.
int MinorTeam::GeneratePoints(const IdleGeneratorsData& generators) {
    const auto revenue = [&](const std::vector<int>& owned, int type) { return getGeneratorForRevenueType(generators, owned, type).getRevenuePerClick(); };
    Fans += revenue(ListFansGenerators, REVENUE_TYPE_FANS);
    Money += revenue(ListMoneyGenerators, REVENUE_TYPE_MONEY);
    return int(revenue(ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING));
}

IdleGenerator MinorTeam::getGeneratorForRevenueType(const IdleGeneratorsData& generators, const std::vector<int>& owned, int revenueType) const {
    const auto* row = generators.getGeneratorByRevenueType(revenueType);
    // Without a row the generator earns nothing and its maximum of 0 makes AddGenerator refuse.
    // With the default maximum of 10 and a cost of 0, its levels would be free.
    IdleGenerator generator = row ? *row : IdleGenerator{.maxLevel = 0};
    generator.Count = int(owned.size());
    return generator;
}

// Buys one level and takes the price from whichever stock the caller passes as currency: fans for
// the fan and money generators, money for the training ones. At the maximum level, or with too
// little currency, nothing changes.
bool MinorTeam::AddGenerator(const IdleGeneratorsData& generators, std::vector<int>& owned, int revenueType, double& currency) {
    const IdleGenerator generator = getGeneratorForRevenueType(generators, owned, revenueType);
    if (generator.Count >= generator.maxLevel || currency < generator.getNextLevelPrice()) return false;
    currency -= generator.getNextLevelPrice();
    owned.push_back(0);
    return true;
}

void MinorTeam::LevelUpMaxGenerators(const IdleGeneratorsData& generators) {
    // Sets the length straight to the maximum without charging anything. A list longer than that
    // is cut back, and one without a row is emptied.
    const auto fill = [&](std::vector<int>& owned, int type) { owned.resize(getGeneratorForRevenueType(generators, owned, type).maxLevel); };
    fill(ListFansGenerators, REVENUE_TYPE_FANS);
    fill(ListMoneyGenerators, REVENUE_TYPE_MONEY);
    fill(ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING);
}

// Many players, a good coach and a weak division win it; so does the mood when the first team has won.
bool MinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    // A coaching bonus of 0 to 10 adds at most 0.1 to the chance.
    const double coaching = MinorCoach ? MinorCoach->CoachingBonus / 100.0 : 0;
    const bool hasWon = RandomExtension::NextDouble() < GetWinChance(hasBigLeagueTeamWon) + coaching;
    if (hasWon) GivePotentialTrainingToPlayers();
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

double MinorTeam::GetWinChance(bool hasBigLeagueTeamWon) const {
    // With a first-team win, difficulty 5 and 8 players this is 0.4 - 0.05 + 0.4 = 0.75. The sum
    // isn't clamped: each player adds 0.05, so a long list can carry it past 1.
    return (hasBigLeagueTeamWon ? 0.4 : 0.25) - Difficulty / 100.0 + double(GetListPlayers().size()) / 20;
}

// Here everybody can recover.
void MinorTeam::OnDayPassed() {
    constexpr int ENERGY_PER_DAY = 25;
    // The list is a copy but the players in it are shared, so the changes reach the real ones.
    for (auto& player : GetListPlayers()) {
        player->addOrRemoveEnergy(ENERGY_PER_DAY);
        player->RestForInjury(false);
    }
}

// A win brings every rookie a step closer to his next training; a coach may make it two.
void MinorTeam::GivePotentialTrainingToPlayers() {
    // Rolls again at each call, so help with the lesson and the lift in morale below are decided
    // separately. Without a coach there is neither.
    const auto coachHelps = [&](const SportsPlayer& player) { return MinorCoach && RandomExtension::RollD100() < GetTrainingThreshold(player); };
    for (auto& player : GetListPlayers()) {
        if (CanPlayerBeTrained(*player) && player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) {
            int& progress = MapPlayerIdAndTraining[player->Id];
            ++progress;
            if (coachHelps(*player)) progress += GetTrainingPointPerWin();
            // A rookie with TrainingBonus 0 needs 11 steps: eleven wins alone, or six if the coach
            // adds his usual one step each time. Steps beyond the goal aren't carried over to the
            // next lesson.
            if (progress >= GetTrainingOfLesson(*player)) {
                // After this, progress refers to an entry that is gone and mustn't be used again.
                MapPlayerIdAndTraining.erase(player->Id);
                player->TrainPlayer();
            }
        }
        // Not tied to the lesson: players who aren't rookies or can't be trained get this too.
        if (coachHelps(*player)) {
            player->addOrRemoveMorale(5);
            player->addOrRemoveEnergy(5);
        }
    }
    ForgetPlayersWhoLeft();
}

int MinorTeam::GetTrainingOfLesson(const SportsPlayer& player) const { return player.TrainingBonus * 10 + 11; }

// What a player has learnt here fades when he is gone.
void MinorTeam::ForgetPlayersWhoLeft() {
    const PlayerList players = GetListPlayers();
    OrderedMap<QString, int> remembered;
    for (auto& [playerId, progress] : MapPlayerIdAndTraining) {
        // Somebody absent loses one step per call: 3 becomes 2, then 1, and the third call drops
        // him. If he is back sooner he goes on from what is left. Players who are present keep
        // their entry untouched.
        const int left = FindById(players, playerId) ? progress : progress - 1;
        if (left > 0 || FindById(players, playerId)) remembered[playerId] = left;
    }
    MapPlayerIdAndTraining = remembered;
}

// Nobody stays young by being sent down.
MinorTeam::PlayerList MinorTeam::RetireOldPlayers() {
    PlayerList retiring = GetListPlayers();
    // Drops those who may stay, so that what remains is the list of those who leave. It is
    // returned because they are no longer on the team afterwards.
    std::erase_if(retiring, [](auto& player) { return !player->ShouldRetireBecauseOfAge(GameConsts::AGE_TO_RETIRE_FOR_GOOD); });
    RemoveGivenPlayers(retiring);
    return retiring;
}

void MinorTeam::ResetFaContracts() {
    for (auto& player : GetListPlayers())
        if (player->CurrentContract) player->CurrentContract->ExpiresFaStatus();
}

void MinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    if (!isPreseason) {
        // The rank has to be read before the rivals' records and the team's own are cleared. The
        // title also goes to the coach before he can retire, so the one who won it gets it.
        if (GetDivisionRank() == 1) {
            ListTitles.push_back(TITLE_CHAMPION);
            if (MinorCoach) MinorCoach->AddTitle(TITLE_CHAMPION);
        }
        // Each point takes 0.01 off the win chance for the whole coming season.
        Difficulty = RandomExtension::NextInt(0, 10);
        for (auto& team : ListAiTeams) team.UpgradeTeamAfterSeason();
        GetListAvailableCoaches(true);
        if (MinorCoach) MinorCoach->OnSeasonFinished();
        if (MinorCoach && MinorCoach->IsRetiring()) {
            // The message needs the coach who leaves, so it goes out before the default coach
            // takes his place.
            DataContainer::Instance().GetPostmanEngine().SendMinorCoachRetireMessage(*this, *MinorCoach);
            GenerateDefaultCoach();
        }
    }
    // Done after the preseason too, so its matches don't count in the season's table. The coach's
    // own wins stay, since his levels depend on them.
    Wins = Losses = 0;
    for (auto& player : GetListPlayers()) player->UpdatePlayerAfterSeason(isPreseason);
}

// Starts the economy again under the new club: generators back to a single fan level, no money,
// and a default coach. Name, titles and rivals aren't touched here.
void MinorTeam::ChangeTeamInCareerMode(const SportsTeam& newTeam) {
    MinorCoach.reset();
    City = newTeam.City;
    ListMoneyGenerators.clear();
    ListTrainingPointsGenerators.clear();
    ListFansGenerators = {0};
    Fans = 10;
    Money = 0;
    GenerateDefaultCoach();
}

const std::vector<MinorCoach>& MinorTeam::GetListAvailableCoaches(bool force) {
    // The same candidates stay on offer until a caller forces new ones, as the end of the season
    // does. The returned reference is to the member, so a forced call changes what an earlier
    // caller sees.
    if (!listAvailableCoaches.empty() && !force) return listAvailableCoaches;
    const RandomExtension::Aside dice;
    const auto& scouting = ScoutingEngine::GetInstance();
    const auto& metadata = scouting.ScoutingMetadata;
    listAvailableCoaches.clear();
    std::vector<QString> bios;
    for (int i = 0; i < CANDIDATES; ++i) {
        // Bios are dealt like cards: shuffled, used up, then shuffled again, so one comes back
        // only after the others have been dealt. With four bios the ten candidates need three
        // deals. If the metadata has none, the bio stays empty.
        if (bios.empty()) {
            bios = metadata.ListCoachBios;
            ListExtensions::Shuffle(bios);
        }
        const QString bio = bios.empty() ? "" : bios.back();
        if (!bios.empty()) bios.pop_back();
        ::MinorCoach coach = ::MinorCoach::GenerateMinorCoach(Sample(DataContainer::Instance().GetListLastNames()), bio, Universities());
        coach.Bio = scouting.GenerateCoachBio(coach, coach.Bio);
        listAvailableCoaches.push_back(coach);
    }
    // Now and then there is an eleventh candidate.
    if (RandomExtension::RollD100() <= 4) listAvailableCoaches.push_back(SpecialCoach(metadata));
    return listAvailableCoaches;
}

// Good old Odric is always there; once in a long while he surprises everybody.
const MinorCoach& MinorTeam::GenerateDefaultCoach() {
    const bool isLegendary = RandomExtension::RollD100() <= 2;
    ::MinorCoach coach;
    coach.Name = isLegendary ? "Legendary Odric" : "Odric";
    coach.Bio = isLegendary ? LEGENDARY_ODRIC_BIO : ODRIC_BIO;
    coach.Avatar = ODRIC_AVATAR;
    coach.Gender = INpc::GENDER_MALE;                   // as his story has it
    // His RetirementAge stays 0, so without this flag he would count as retiring at the end of his
    // first season.
    coach.IsImmortal = true;
    coach.Age = 32;
    // The ordinary one keeps the bonuses of a new coach, which are all 0.
    if (isLegendary) {
        coach.CoachingBonus = 5;
        coach.PitchingBonus = coach.BatterBonus = coach.DefenseBonus = 40;
    }
    RecruitCoach(coach);
    return *MinorCoach;
}

void MinorTeam::RecruitCoach(const ::MinorCoach& coach) {
    // Stores a copy, so the wins and levels he gains here don't show on his entry among the
    // available coaches.
    MinorCoach = coach;
    MapPlayerIdAndTraining.clear();     // he starts from the beginning with everybody
}

MinorCoach& MinorTeam::GetCurrentCoach() {
    // Makes sure there is a coach to refer to. Filling the gap goes through RecruitCoach and so
    // also clears the training progress.
    if (!MinorCoach) GenerateDefaultCoach();
    return *MinorCoach;
}

bool MinorTeam::OnPlayerRetires(const SportsPlayer& player) {
    if (RandomExtension::RollD100() > PROBABILITY_RETIRED_HIRE) return false;
    // Fills the list before adding to it. Otherwise this one coach would make it non-empty, and
    // the usual candidates wouldn't be generated until the next forced call.
    GetListAvailableCoaches(false);
    const QString bio = player.Name + " is a former player and Hall of Famer, now ready to coach for you!";
    ::MinorCoach coach;
    // Gender is rolled in the constructor, and the first name follows from it. The whole coach is
    // therefore rolled again until it matches the player; changing Gender afterwards would leave
    // the wrong name.
    do coach = ::MinorCoach::GenerateMinorCoach(player.Name, bio, Universities());
    while (coach.IsFemale() != player.IsFemale());
    coach.Age = player.Age;
    coach.RetirementAge = RandomExtension::NextInt(48, 55);
    coach.CoachingBonus = RandomExtension::NextInt(6, 10);
    for (int* bonus : {&coach.BatterBonus, &coach.PitchingBonus, &coach.DefenseBonus}) *bonus = RandomExtension::NextInt(60, 100);
    coach.IsLegendary = true;
    listAvailableCoaches.push_back(coach);
    return true;
}

bool MinorTeam::OnUniversityCoachRetires(const QString& name, int universityId, const QString& universityName) {
    if (RandomExtension::RollD100() > PROBABILITY_RETIRED_UNIVERSITY_HIRE) return false;
    // The regular candidates have to be there first, as in OnPlayerRetires.
    GetListAvailableCoaches(false);
    ::MinorCoach coach = ::MinorCoach::GenerateMinorCoach(name, name + " is a former coach from " + BaseProceduralTextEngine::WithArticle(universityName), Universities());
    coach.UniversityId = universityId;
    // At most 55 now and at least 60 at retirement, so he has some years to give. He isn't marked
    // legendary, so his price follows from his bonuses.
    coach.Age = RandomExtension::NextInt(48, 55);
    coach.RetirementAge = RandomExtension::NextInt(60, 70);
    coach.CoachingBonus = RandomExtension::NextInt(3, 10);
    for (int* bonus : {&coach.BatterBonus, &coach.PitchingBonus, &coach.DefenseBonus}) *bonus = RandomExtension::NextInt(30, 100);
    listAvailableCoaches.push_back(coach);
    return true;
}

void MinorTeam::GenerateAiTeams(const std::vector<TeamName>& teamNames, const std::vector<::City>& cities, const std::vector<QString>& lastNames) {
    std::vector<TeamName> names = teamNames;
    // Works on a copy, so the caller's list keeps its locked names.
    std::erase_if(names, &TeamName::isLocked);
    ListAiTeams.clear();
    for (int i = 0; i < RIVALS; ++i) {
        const TeamName name = Sample(names);
        const ::City city = Sample(cities);
        // The reference holds only until the next emplace_back, so the team is filled in
        // completely within this turn.
        AiMinorTeam& team = ListAiTeams.emplace_back();
        team.Name = name.name;
        team.Logo = name.logo;
        team.City = city.name;
        team.Color = city.color;
        team.CoachName = Sample(lastNames);
        team.GenerateCoachSkill();
    }
}

void MinorTeam::FinishMinorGame(bool hasWon, const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    // Remembered before the win is counted, so the message goes out only at the match that crosses
    // the line: at level 1 that is win 100, and win 101 is silent.
    const bool couldLevelUp = MinorCoach && MinorCoach->CanLevelUp();
    ++(hasWon ? Wins : Losses);
    if (MinorCoach) MinorCoach->OnGameEnd(hasWon);
    if (MinorCoach && !couldLevelUp && MinorCoach->CanLevelUp()) postmanEngine.SendMinorCoachLevelUpMessage(coachTeam, *this);

    // Pointers, so that shuffling leaves ListAiTeams in its order while the results still land in
    // the real teams.
    std::vector<AiMinorTeam*> teams;
    for (auto& team : ListAiTeams) teams.push_back(&team);
    ListExtensions::Shuffle(teams);
    // Without rivals there is no front to play against; the team's own result is already booked by
    // then.
    if (teams.empty()) return;
    teams.front()->OnGamePlayed(!hasWon);       // who played against us
    GenerateAiGames({teams.begin() + 1, teams.end()});
}

void MinorTeam::GenerateAiGames(std::vector<AiMinorTeam*> teams) {
    // Neighbours in the shuffled list play each other, and with an odd number the last one has no
    // match. A CoachSkill of 10 on the first team moves its limit from 50 to 60.
    for (std::size_t i = 0; i + 1 < teams.size(); i += 2) {
        const bool hasFirstWon = RandomExtension::RollD100() < teams[i]->CoachSkill + 50;
        teams[i]->OnGamePlayed(hasFirstWon);
        teams[i + 1]->OnGamePlayed(!hasFirstWon);
    }
}

int MinorTeam::GetDivisionRank() const {
    if (Wins + Losses == 0) return 1;
    // Only strictly better rivals count, so teams with equal percentages share the better place.
    return 1 + int(std::ranges::count_if(ListAiTeams, [&](auto& team) { return team.GetWinPercentage() > WinningPercentage(); }));
}

std::vector<AiMinorTeam> MinorTeam::GetStandings(const SportsTeam& coachTeam) const {
    std::vector<AiMinorTeam> table = ListAiTeams;
    AiMinorTeam& own = table.emplace_back();
    // The team's row carries the club's id, not its own, so that is what to look for in the table.
    own.Id = coachTeam.Id;
    own.City = City.isEmpty() ? coachTeam.City : City;
    own.Name = Name;
    own.Logo = Logo;
    own.Color = Color;
    own.Wins = Wins;
    own.Loses = Losses;
    // All fields of the own row must be set before this, because sorting moves the rows under the
    // reference. Equal percentages keep their order, which puts the team behind rivals it is level
    // with.
    std::ranges::stable_sort(table, std::greater(), &AiMinorTeam::GetWinPercentage);
    return table;
}
