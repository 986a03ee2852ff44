/*
 * Fills a cup's clubs with selections from the league and lets the coach change his own.
 * GenerateTeams first appends the clubs to ListTeams, and FillTeams then gives each its batters
 * and pitchers. A club's index in ListTeams is its selection number, which the callbacks, the
 * nations or universities and the offers to the coach all share, so their order must stay the
 * same. The alumni cup reuses FillTeams and asks for a university where the world's cup asks for a
 * continent.
 */
#include "BaseballWorldCup.h"
#include "BaseballGame.h"
#include "BaseballPersonaEngine.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "ScoutingMetadata.h"
#include "UniversityEngine.h"

SAVED(BaseballWorldCup, ListTeams, listGameDays)
SAVED(BaseballAlumniCup)

namespace {

// Two catchers, two for the shortstop's place and two who only bat; then three to start and three for the bullpen.
constexpr int BATTERS[BaseballBatter::POSITIONS_COUNT] = {1, 1, 1, 1, 1, 1, 2, 2, 2};
// With the 12 batters above these make 18 players. That is one batter more than MIN_BATTERS and
// one pitcher more than MIN_PITCHERS, so a full selection leaves the coach room in both
// directions.
constexpr int STARTERS = 3, RELIEVERS = 3;

// Takes the list by value, so dropping the injured and sorting leave the caller's list alone. The
// stable sort keeps players of equal rating in the order in which the season lists them.
template <class Player> std::vector<std::shared_ptr<Player>> BestFirst(std::vector<std::shared_ptr<Player>> players) {
    std::erase_if(players, [](auto& player) { return player->IsInjured(); });
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    return players;
}

// As many universities as the world's cup has selections, best ranked first. The min matters when
// there are fewer: resize alone would pad the list with null pointers, which the callers
// dereference.
std::vector<const UniversityData*> GetListPlayingUniversities() {
    auto universities = UniversityEngine::GetInstance().GetRankedListUniversities();
    universities.resize(std::min<std::size_t>(universities.size(), WorldCup::US_CONTINENT_ID + 1));
    return universities;
}

}

// As good as somebody the league has, and otherwise a stranger.
void BaseballWorldCup::FillTeams(const BaseballSeason& season, const IsOwn& isOwn, const Rename& rename) {
    // The model lends his abilities and keeps his identity. Without a new id the stranger would
    // share the model's, and without the clearing he would carry his names and titles. The type is
    // taken from the model, so a batter stays a batter and a pitcher a pitcher.
    const auto invent = [&](const auto& model, int selection) {
        const auto player = std::make_shared<std::remove_cvref_t<decltype(model)>>(DeepCopy(model));
        player->GenerateNewId();
        player->Nickname = player->UniqueId = player->FirstName = "";
        player->ListTitles.clear();
        rename(*player, selection);
        return player;
    };
    // One line for each position, with its test and the number wanted. The test captures the
    // position by value because it is used after the loop has ended.
    std::vector<SelectionsOf<BaseballBatter>::Line> positions;
    for (int position = 0; position < BaseballBatter::POSITIONS_COUNT; ++position)
        positions.push_back({[position](auto& batter) { return batter.preferedPosition == position; }, BATTERS[position]});
    // Chosen for all selections at once, and the result is indexed like ListTeams. The clubs must
    // therefore already be there when FillTeams is called.
    const auto batters = SelectionsOf<BaseballBatter>{isOwn, invent}.Choose(BestFirst(season.AllListBatters()), int(ListTeams.size()), positions);
    const auto pitchers = SelectionsOf<BaseballPitcher>{isOwn, invent}.Choose(BestFirst(season.AllListPitchers()), int(ListTeams.size()),
        {{[](auto& pitcher) { return pitcher.IsStarter; }, STARTERS}, {[](auto& pitcher) { return !pitcher.IsStarter; }, RELIEVERS}});
    // Positions are organized last, as that needs both lists in place.
    for (std::size_t i = 0; i < ListTeams.size(); ++i) {
        ListTeams[i]->listBatters = batters[i];
        ListTeams[i]->listPitchers = pitchers[i];
        ListTeams[i]->ApplyEnergyBonus(100);
        ListTeams[i]->OrganizePositions();
    }
}

void BaseballWorldCup::GenerateTeams(const Season& season, const ScoutingMetadata& metadata) {
    auto& container = DataContainer::Instance();
    auto nations = metadata.ListContinents;
    // Cutting the list to US_CONTINENT_ID entries and then appending puts the US at exactly that
    // index, which continent() and the offers to the coach rely on.
    nations.resize(US_CONTINENT_ID);
    nations.push_back({.Id = US_CONTINENT_ID, .Name = "US", .ListNames = container.GetListLastNames(), .WorldCupTeamName = "Ballplayers",
                       .WorldCupTeamLogo = "eagle", .WorldCupTeamColor = "#3b3b6d"});
    for (auto& nation : nations) {
        const auto team = ListTeams.emplace_back(std::make_shared<BaseballTeam>("", nation.WorldCupTeamName, nation.WorldCupTeamColor));
        team->Logo = nation.WorldCupTeamLogo;
        team->CoachName = ListExtensions::Sample(nation.ListNames);
    }
    // Players from the US carry -1 as their continent, not US_CONTINENT_ID. Both the search for a
    // nation's own players and the naming of strangers go through this, so that the two agree.
    const auto continent = [&](int selection) { return selection == US_CONTINENT_ID ? -1 : nations[selection].Id; };
    FillTeams(dynamic_cast<const BaseballSeason&>(season), [&](auto& player, int selection) { return player.ContinentId == continent(selection); },
              [&](auto& player, int selection) {
                  player.Name = ListExtensions::Sample(nations[selection].ListNames);
                  player.OriginCity = ListExtensions::Sample(nations[selection].ListCities);
                  player.ContinentId = continent(selection);
              });
}

// On every day of the cup another starter is fresh. Nobody's season counts it.
void BaseballWorldCup::PlayGame(GameScore& score) const {
    BaseballGame game(FindById(ListTeams, score.homeTeamId), FindById(ListTeams, score.visitorTeamId), BaseballGameConfig());
    game.PlayToEnd();
    // The reference cast throws std::bad_cast if the score belongs to another sport.
    dynamic_cast<BaseballGameScore&>(score).InitFromGame(game);
    for (auto* side : {&game.Home, &game.Visitor}) side->Team->RotateStarters();
}

// Refuses without a coach's team, for a player who may not join, or when his kind is full: 16
// batters or 9 pitchers, counted apart. A deep copy joins, so the league's player is left as he
// was.
bool BaseballWorldCup::AddPlayer(const SportsPlayer& player) {
    const auto team = std::dynamic_pointer_cast<BaseballTeam>(GetCoachTeam());
    if (!team || !CanPlayForCoach(player)) return false;
    const auto* batter = dynamic_cast<const BaseballBatter*>(&player);
    if (batter ? team->listBatters.size() >= MAX_BATTERS : team->listPitchers.size() >= MAX_PITCHERS) return false;
    if (batter) team->AddNewPlayer(std::make_shared<BaseballBatter>(DeepCopy(*batter)), true);
    else team->AddNewPlayer(std::make_shared<BaseballPitcher>(DeepCopy(dynamic_cast<const BaseballPitcher&>(player))), true);
    team->OrganizePositions();
    return true;
}

// Refuses an unknown player and whoever would take his kind below its minimum: with 5 pitchers no
// pitcher can go, however many batters there are.
bool BaseballWorldCup::RemovePlayer(const QString& playerId) {
    const auto team = std::dynamic_pointer_cast<BaseballTeam>(GetCoachTeam());
    const auto player = team ? team->GetPlayerById(playerId) : nullptr;
    if (!player || (player->IsPitcher() ? team->listPitchers.size() <= MIN_PITCHERS : team->listBatters.size() <= MIN_BATTERS)) return false;
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(player.get());
    // The last starter and the last reliever stay even when the total would allow it. With 5
    // starters and 1 reliever there are 6 pitchers, yet the reliever can't go.
    if (pitcher && (pitcher->IsStarter ? team->ListStarters().size() : team->ListRelievers().size()) <= 1) return false;
    team->RemovePlayerById(playerId);
    team->OrganizePositions();
    return true;
}

// Each region has its own baseball, and wants whoever teaches it; the country wants a champion of the world. Somebody always asks.
std::vector<int> BaseballWorldCup::GetListInterestedTeamsForCoach(const SportsTeam& coachTeam) const {
    constexpr int DARING = 4;
    const auto& club = dynamic_cast<const BaseballTeam&>(coachTeam);
    // The numbers are selection numbers, so they depend on the order in which GenerateTeams adds
    // the nations. The US stands first and so leads the result when it is interested.
    const std::pair<int, bool> OFFERS[] = {
        {US_CONTINENT_ID, club.hasAward(SportsTeam::AWARD_WORLD_CUP)},
        {0, club.stealStrategy >= DARING},
        {1, club.CoachingStyle == BaseballTeam::COACHING_FOCUS_BATTERS},
        {2, club.hasAward(SportsTeam::AWARD_HALVARD_AWARD)},
        {3, club.CoachingStyle == BaseballTeam::COACHING_FOCUS_PITCHERS},
        {4, club.CoachingStyle == BaseballTeam::COACHING_FOCUS_HR}};
    std::vector<int> interested;
    for (auto& [selection, isInterested] : OFFERS)
        if (isInterested) interested.push_back(selection);
    return interested.empty() ? WorldCup::GetListInterestedTeamsForCoach(coachTeam) : interested;
}

// The league's own players, whose copies have played.
void BaseballWorldCup::OnChampion(Season& season, const SportsTeam& champion) const {
    // Strangers aren't among the season's players, so their titles go to nobody.
    for (auto& player : season.GetAllListPlayers())
        if (champion.HasPlayer(*player)) player->AddTitle(BaseballPlayer::TITLE_WORLD_CUP);
}

void BaseballAlumniCup::GenerateTeams(const Season& season, const ScoutingMetadata&) {
    auto& container = DataContainer::Instance();
    auto& engine = UniversityEngine::GetInstance();
    const auto universities = GetListPlayingUniversities();
    for (auto* university : universities) {
        const auto* metadata = engine.UniversityMetadatas.GetMetadataById(university->Id);
        const auto team = ListTeams.emplace_back(std::make_shared<BaseballTeam>("", engine.GetUniversityName(university->Id), metadata ? metadata->Color : "#3b3b6d"));
        // The university's id as text. The friendship list turns it back into a number and
        // IsFromHome compares it as text, so both depend on this format.
        team->Id = QString::number(university->Id);
        team->Logo = metadata ? metadata->Logo : "star";
        team->CoachName = university->CoachName;
    }
    // The universities and ListTeams have the same order, so one selection number fits both.
    FillTeams(dynamic_cast<const BaseballSeason&>(season), [&](auto& player, int selection) { return player.UniversityId == universities[selection]->Id; },
              [&](auto& player, int selection) {
                  player.Name = ListExtensions::Sample(container.GetListLastNames());
                  player.UniversityId = universities[selection]->Id;
              });
}

// Friends first.
std::vector<int> BaseballAlumniCup::GetListInterestedTeamsForCoach(const SportsTeam&) const {
    constexpr std::size_t OFFERS = 3;
    // Pairs of friendship and selection number. The stable sort leaves equals in ranking order:
    // friendships of 10, 40, 40, 0, 20 and 5 give selections 1, 2 and 4. A university that isn't
    // found counts as 0.
    std::vector<std::pair<int, int>> byFriendship;
    for (int i = 0; auto& team : ListTeams) {
        const auto* university = UniversityEngine::GetInstance().GetUniversityById(team->Id.toInt());
        byFriendship.emplace_back(university ? university->Friendship() : 0, i++);
    }
    std::ranges::stable_sort(byFriendship, std::greater(), [](auto& entry) { return entry.first; });
    std::vector<int> interested;
    for (auto& [friendship, team] : byFriendship)
        if (interested.size() < OFFERS) interested.push_back(team);
    return interested;
}

void BaseballAlumniCup::StartCup() {
    BaseballWorldCup::StartCup();
    // The cast gives null for another kind of persona engine, and the cup then starts without a
    // message.
    if (auto* feed = dynamic_cast<BaseballPersonaEngine*>(&DataContainer::Instance().GetPersonaEngine())) feed->AddAlumniCupOpeningMessage();
}

bool BaseballAlumniCup::IsFromHome(const SportsPlayer& player) const { return QString::number(player.UniversityId) == GetCoachTeam()->Id; }
