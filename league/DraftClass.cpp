/*
 * Makes the prospects of a year and keeps what the user finds out about them. GenerateDraftClass
 * works in steps that build on each other: players are made, then spread over universities, then
 * given titles and reported on, both of which group them by the university set before. Later on,
 * the favourites, marked by hand or by AutoScoutDraft, are the queue from which
 * PotentiallySendScoutReport takes the next one to look at. Reveals of both kinds end in
 * ForceRevealPlayer, which keeps the list of revealed ids and the list of reports. Favourites,
 * reveals and titles are held by player id, not by pointer.
 */
#include "DraftClass.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SharedList.h"
#include "Sport.h"
#include "UniversityEngine.h"

SAVED(DraftPick, TeamId, Round, Points, Player)
SAVED(DraftClass, listFavoritePlayers, listRevealedPlayers, listScoutingReports, MapPlayerIdAndTitles, HasUsedAutoScouting, ListTeamIds, ListPicks)

namespace {

template <class List> bool HasId(const List& ids, const QString& id) { return std::ranges::count(ids, id) > 0; }

// The best first; the earlier one on a tie.
template <class Value> DraftClass::PlayerList Ranked(DraftClass::PlayerList players, const Value& value) {
    // Each value is worked out once, before sorting. AutoScoutDraft passes a function that rolls
    // dice, and asking it again at each comparison would give the sort contradictory answers.
    std::vector<std::pair<double, std::shared_ptr<SportsPlayer>>> ranking;
    for (auto& player : players) ranking.emplace_back(value(*player), player);
    std::ranges::stable_sort(ranking, std::greater(), [](auto& entry) { return entry.first; });
    std::ranges::transform(ranking, players.begin(), [](auto& entry) { return entry.second; });
    return players;
}

// Takes the list by value, so erasing leaves the caller's list alone; the order of those who stay
// is kept.
DraftClass::PlayerList From(const UniversityData& university, DraftClass::PlayerList players) {
    std::erase_if(players, [&](auto& player) { return player->UniversityId != university.Id; });
    return players;
}

int Rating(const SportsPlayer& player) { return player.GetPlayerRating(); }

}

std::shared_ptr<DraftClass> DraftClass::GenerateDraftClass(const Season& season, const LeagueServices& services) {
    const RandomExtension::Aside dice;                  // they are made when somebody first asks for them
    const auto draftClass = Sport::Current().MakeDraftClass();
    if (!draftClass) throw std::runtime_error("This sport has no draft");
    draftClass->GeneratePlayers(season.IsWomenLeague());
    draftClass->ComeFromUniversities(season, services.Persona);
    draftClass->GiveTitles();
    draftClass->SendUniversityReports(services.Postman);

    // The steps above have changed the universities too, through OnListPlayersGenerated and
    // OnPlayerAwarded, so both are stored and not the class alone.
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    DataContainer::Instance().SaveDraftClass(draftClass);
    UniversityEngine::GetInstance().SaveListUniversities();
    return draftClass;
}

void DraftClass::ComeFromUniversities(const Season& season, IPersonaEngine& personaEngine) {
    auto& engine = UniversityEngine::GetInstance();
    auto& universities = engine.GetListUniversities();
    const auto* mine = engine.GetMyUniversity();
    // Without a university of the user's own both are 0, and nobody is steered or raised below.
    const int places = mine ? engine.GetMyUniversityData()->BudgetHiring : 0, potential = mine ? engine.GetMyUniversityData()->BudgetTraining : 0;
    int own = 0;
    for (auto& player : GetListPlayers()) {
        // A copy, so putting the user's university in its place doesn't touch the list. With 3
        // places, the first who draws it makes own 1, the next two are sent there too, and from
        // then on chance alone decides again, which may still bring more.
        UniversityData university = ListExtensions::Sample(universities);
        // Once the first has chosen the user's university, others follow him there, for as many places as its budget pays.
        if (own > 0 && own < places) university = *mine;
        player->UniversityId = university.Id;
        if (mine && university.Id == mine->Id) {
            ++own;
            // The training budget is a floor: with 60, a potential of 45 becomes 60 and one of 70
            // stays.
            player->setPlayerPotential(std::max(player->Potential, potential));
        }
        player->Age = RandomExtension::NextInt(17, 21);
        player->Gender = season.GetPlayersGender();
        // The engine is handed the player himself, so his university, age and gender are set
        // before it is asked. It may have no nickname for him.
        if (RandomExtension::RollD100() <= 5)
            if (const auto nickname = personaEngine.GetNicknameForPlayer(*player)) player->Nickname = nickname->first.name;
        if (!university.IsInFirstLeague) continue;          // the others teach nothing in particular
        ApplySpecialty(*player, university.FirstStrategy);
        ApplySpecialty(*player, university.SecondStrategy);
    }
    // Waits until the loop is over, so that each university gets the list with everybody's origin
    // settled.
    for (auto& university : universities) university.OnListPlayersGenerated(GetListPlayers());
}

// The best of some universities, and four more of the best five who have none yet, if there are as many.
void DraftClass::GiveTitles() {
    auto& engine = UniversityEngine::GetInstance();
    for (auto& university : engine.GetListUniversities()) {
        const auto* metadata = engine.UniversityMetadatas.GetMetadataById(university.Id);
        const auto players = Ranked(From(university, GetListPlayers()), Rating);
        // A title id below 0 means that the university has none to give. The check for an empty
        // list must come before players[0].
        if (!players.empty() && metadata && metadata->PlayerTitleId >= 0 && RandomExtension::RollD100() < 50)
            GiveTitle(*players[0], metadata->PlayerTitleId);
    }
    // Looks into the map at each call, so it also sees the titles given a moment ago.
    const auto hasTitle = [this](auto& player) { return GetPlayerTitleId(player->Id) != NO_TITLE; };
    PlayerList best = Ranked(GetListPlayers(), Rating);
    // Those with a title go before the list is cut to five; the other way round, the best with
    // university titles would use up places.
    std::erase_if(best, hasTitle);
    best.resize(std::min<std::size_t>(best.size(), 5));
    // The draws are from the same list, which isn't shortened in between. Whoever is drawn again
    // keeps his one title, so there are up to three all-stars.
    for (int i = 0; i < 3; ++i)
        if (const auto player = ListExtensions::Sample(best); player && !hasTitle(player)) GiveTitle(*player, TITLE_ALL_STAR);
    // Takes out the new all-stars. Of five at least two are left, so the next title can't replace
    // one of theirs.
    std::erase_if(best, hasTitle);
    if (const auto player = ListExtensions::Sample(best)) GiveTitle(*player, TITLE_NETWORK_PLAYER);
}

void DraftClass::GiveTitle(const SportsPlayer& player, int title) {
    // Replaces a title he may already have; callers check first where that matters.
    MapPlayerIdAndTitles[player.Id] = title;
    if (auto* university = UniversityEngine::GetInstance().GetUniversityById(player.UniversityId)) university->OnPlayerAwarded();
}

// A coach who is a friend tells of his best man; the best friend of all the others too.
void DraftClass::SendUniversityReports(IPostmanEngine& postmanEngine) {
    constexpr int FRIEND = 3;
    auto& engine = UniversityEngine::GetInstance();
    for (auto& university : engine.GetListUniversities()) {
        const auto players = Ranked(From(university, GetListPlayers()), Rating);
        // Also makes sure that players[0] exists for the lines below.
        if (university.Friendship() < FRIEND || players.empty()) continue;
        const bool isBestFriend = university.Friendship() == UniversityData::BEST_FRIEND;
        // The list is sorted, so a best friend's men are revealed from the best down. No club has
        // sent a scout here, hence the null team.
        for (auto& player : players)
            if (player == players[0] || isBestFriend) ForceRevealPlayer(nullptr, *player, postmanEngine);
        const auto* metadata = engine.UniversityMetadatas.GetMetadataById(university.Id);
        if (isBestFriend && metadata) postmanEngine.SendUniversityBestPlayerMessage(university, *metadata, *players[0]);
    }
}

// The same man counts for more the later he is taken: a draft rating of 70 gives 70 in round 0 and
// 90 in round 2.
int DraftClass::GetDraftPickQuality(const SportsPlayer& player, int draftRound) const { return player.GetDraftRating() + 10 * draftRound; }

std::shared_ptr<SportsPlayer> DraftClass::GetPlayerById(const QString& playerId) const { return FindById(GetListPlayers(), playerId); }

int DraftClass::GetPlayerTitleId(const QString& playerId) const {
    const auto title = MapPlayerIdAndTitles.find(playerId);
    return title == MapPlayerIdAndTitles.end() ? NO_TITLE : title->second;
}

bool DraftClass::IsFavorite(const SportsPlayer& player) const { return HasId(listFavoritePlayers, player.Id); }
void DraftClass::RemoveFavoritePlayer(const SportsPlayer& player) { std::erase(listFavoritePlayers, player.Id); }

// Scouts look at them in an order of their own.
void DraftClass::AddFavoritePlayer(const SportsPlayer& player) {
    if (!IsFavorite(player)) listFavoritePlayers.push_back(player.Id);
    // The daily look takes the first unrevealed id, so this shuffle decides whose turn is next. It
    // also runs when he was a favourite already.
    ListExtensions::Shuffle(listFavoritePlayers);
}

DraftClass::PlayerList DraftClass::ChooseAutoScouted(const PlayerList& ranking, const DraftScout&) const {
    // The smaller of the two numbers keeps the end inside a short ranking.
    return {ranking.begin(), ranking.begin() + std::min(ranking.size(), CountAutoScoutedPlayers())};
}

// The better the scout and the leader, the closer their ranking comes to the truth.
bool DraftClass::AutoScoutDraft() {
    auto& scouts = ScoutingEngine::GetInstance().GetDraftScouts();
    // Has to come first: the leader is dereferenced below without another check.
    if (scouts.HasMissingScout()) return false;
    const auto ranking = Ranked(GetListPlayers(), [&](const SportsPlayer& player) {
        const auto* scout = GetScoutOf(scouts, player);
        const double skill = !scout ? 0 : scout == scouts.PitchingScout.get() ? scout->PitchingSkill : scout->BattingSkill;
        // The error is the share by which a rating may be off either way. Skill 50 and leader 100
        // give 0.25 - 0.1 - 0.05 = 0.1, so a draft rating of 80 is seen as 72 to 88. With both at
        // 100 it is 0 and the ranking is true; the lower bound stops it from going negative.
        const double error = std::max(0.25 - skill / 500 - scouts.LeaderScout->LeaderSkill / 2000.0, 0.0);
        return player.GetDraftRating() * RandomExtension::NextDouble(1 - error, 1 + error);
    });
    for (auto& player : ChooseAutoScouted(ranking, *scouts.LeaderScout)) AddFavoritePlayer(*player);
    // Set only after the marking is done; a refusal for a missing scout leaves it as it was.
    HasUsedAutoScouting = true;
    return true;
}

bool DraftClass::IsRevealed(const SportsPlayer& player) const { return HasId(listRevealedPlayers, player.Id); }

// The pointer leads into listScoutingReports, so don't keep it: the next report added may move the
// whole vector.
const ScoutingReport* DraftClass::GetProspectScoutingReport(const SportsPlayer& player) const {
    const auto report = std::ranges::find(listScoutingReports, player.Id, &ScoutingReport::PlayerId);
    return report == listScoutingReports.end() ? nullptr : &*report;
}

void DraftClass::ForceRevealPlayer(SportsTeam* coachTeam, const SportsPlayer& player, IPostmanEngine& postmanEngine) {
    if (IsRevealed(player)) return;
    // Noted before the engine is called and even if no report comes back, so nobody is scouted
    // twice. The engine gets this class and finds him revealed already.
    listRevealedPlayers.push_back(player.Id);
    if (const auto report = ScoutingEngine::GetInstance().OnDraftProspectScouted(*this, player, coachTeam, postmanEngine))
        listScoutingReports.push_back(*report);
}

bool DraftClass::PotentiallySendScoutReport(SportsTeam& playerTeam, IPostmanEngine& postmanEngine) {
    const auto next = std::ranges::find_if(listFavoritePlayers, [this](auto& id) { return !HasId(listRevealedPlayers, id); });
    // One favourite at most is revealed per call, and the dice are rolled only if one is still
    // waiting.
    if (next == listFavoritePlayers.end() || RandomExtension::RollD100() >= ChanceToRevealProspect()) return false;
    const auto player = GetPlayerById(*next);
    if (player) ForceRevealPlayer(&playerTeam, *player, postmanEngine);
    return player != nullptr;
}

// The worst scout finds out as much as nobody.
int DraftClass::GetChanceOfScouts() const {
    constexpr int WITHOUT_SCOUT = 40;
    const auto& scouts = ScoutingEngine::GetInstance().GetDraftScouts();
    // The leader adds a tenth of his skill, rounded down: 75 adds 7.
    const int leader = scouts.LeaderScout ? scouts.LeaderScout->LeaderSkill / 10 : 0;
    // Each call tosses for the pitching or the batting scout, so two calls may differ. With a
    // leader of 75 and a pitching value of 60 it gives 67; a value of 25 counts as 40, for 47.
    if (RandomExtension::RollD100() < 50) return leader + std::max(WITHOUT_SCOUT, scouts.PitchingScout ? scouts.PitchingScout->GetPitchingSkillForDraft() : 0);
    return leader + std::max(WITHOUT_SCOUT, scouts.BattingScout ? scouts.BattingScout->GetBattingSkillForDraft() : 0);
}
