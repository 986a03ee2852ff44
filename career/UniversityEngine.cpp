/*
 * Fills, ranks and names the list of universities and moves them between two leagues.
 * GetListUniversities loads the list on first use, or creates it from the metadata once there is a
 * season; the other steps work on that same vector, and SaveListUniversities writes it whole.
 * Draft picks add ranking points, CalculateUniversitiesRankings turns points into places, and
 * GenerateUniversitiesRanking closes the year with letters, promotion and demotion. The pointers
 * handed out lead into the vector, so they last only until it is cleared or replaced.
 */
#include "UniversityEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "Season.h"

SAVED(UniversityMetadata, Id, Name, City, Description, Motto, Color, Logo, PlayerTitleId)
SAVED(UniversityMetadatas, ListMetadatas, AreJobsOffered, ProbabilityToBeFired, AvailablePolicies, ListPolicies, AvailableBuildings, ListBuildings)
SAVED(UniversityData, Id, CoachName, OverrideName, OverrideDescription, OverrideMotto, OverrideColor, OverrideLogoUrl, ChampionTitles,
      StatsPlayersWithTitles, StatsProspects, IsInFirstLeague, CoachYearAtUniversity, friendship, RankingPoints, Ranking, LastYearRanking,
      DraftedPlayers, TotalDraftedPlayers, FirstStrategy, SecondStrategy, listUniversityRankedPlayers, OffersJob)

namespace {

constexpr const char* PREFS_UNIVERSITIES = "PREFS_UNIVERSITIES";
constexpr int CLUBS_OF_LEAGUE = 10;

auto ById(auto& items, int id) {
    const auto found = std::ranges::find(items, id, [](auto& item) { return item.Id; });
    return found == items.end() ? nullptr : &*found;
}

}

const UniversityMetadata* UniversityMetadatas::GetMetadataById(int id) const { return ById(ListMetadatas, id); }

UniversityData::UniversityData(int id, const QString& coachName, int ranking, bool isFirstLeague, const LeagueRules& rules)
    : Id(id), CoachName(coachName), IsInFirstLeague(isFirstLeague), CoachYearAtUniversity(RandomExtension::NextInt(1, 5)), Ranking(ranking) {
    DrawSpecialties(rules);
}

void UniversityData::DrawSpecialties(const LeagueRules& rules) {
    const int last = rules.UniversitySpecialties - 1;
    FirstStrategy = RandomExtension::NextInt(last);
    SecondStrategy = RandomExtension::NextInt(last);
}

// The list is the whole year's class. A university's own opinion of its men comes close to the truth.
void UniversityData::OnListPlayersGenerated(const std::vector<std::shared_ptr<SportsPlayer>>& players) {
    // Each rating is shifted by up to five percent either way: a man of 80 is seen as 76 to 84 and
    // one of 78 as 74.1 to 81.9, so the two can change places. Only the order is kept, not the
    // shifted ratings.
    std::vector<std::pair<double, QString>> own;
    for (auto& player : players)
        if (player->UniversityId == Id) own.emplace_back(player->GetDraftRating() * RandomExtension::NextDouble(0.95, 1.05), player->Id);
    std::ranges::stable_sort(own, std::greater(), [](auto& entry) { return entry.first; });
    listUniversityRankedPlayers.clear();
    for (auto& [rating, id] : own) listUniversityRankedPlayers.push_back(id);
    DraftedPlayers = StatsPlayersWithTitles = 0;
    StatsProspects = int(players.size());
}

void UniversityData::OnPlayerAwarded() {
    ++RankingPoints;
    ++StatsPlayersWithTitles;
}

void UniversityData::SetRanking(int ranking) { LastYearRanking = std::exchange(Ranking, ranking); }

// Ten is the place right behind ranks 0 to 9. Both universities promoted in one year get it, and
// keep it until they are ranked again.
void UniversityData::PromoteToNewLeague() {
    IsInFirstLeague = true;
    Ranking = CLUBS_OF_LEAGUE;
}

void UniversityData::DemoteToSecondLeague(const QString& newCoachName, const LeagueRules& rules) {
    IsInFirstLeague = false;
    FireCoach(newCoachName);
    if (rules.DoSpecialtiesGoWithCoach) DrawSpecialties(rules);
}

// With him goes whoever was his friend.
void UniversityData::FireCoach(const QString& newCoachName) {
    CoachName = newCoachName;
    CoachYearAtUniversity = friendship = 0;
}

UniversityEngine& UniversityEngine::GetInstance() {
    static UniversityEngine engine;
    return engine;
}

void UniversityEngine::InitMetadata(const ::UniversityMetadatas& metadatas) {
    UniversityMetadatas = metadatas;
    universities.clear();
}

// Only the memory is emptied, the records stay. Resetting the optional, rather than putting a null
// pointer in it, makes GetMyUniversityData read the record of the next game.
void UniversityEngine::RestartGame() {
    universities.clear();
    myUniversity.reset();
}

// A league that was founded before there were any gets them now.
std::vector<UniversityData>& UniversityEngine::GetListUniversities() {
    auto& container = DataContainer::Instance();
    if (universities.empty()) universities = container.DataSaver->Load<std::vector<UniversityData>>(PREFS_UNIVERSITIES, true);
    // The season is asked for only when no record was found. With no season, or in a sport without
    // a draft, the list stays empty and the next call tries again.
    if (const auto season = universities.empty() ? container.GetSeason() : nullptr) GenerateUniversitiesForTeams(*season, container.GetListLastNames());
    return universities;
}

std::vector<const UniversityData*> UniversityEngine::GetRankedListUniversities() {
    std::vector<const UniversityData*> ranked;
    for (auto& university : GetListUniversities()) ranked.push_back(&university);
    // False sorts before true, so the league counts before the place: a first-league university
    // ranked 12, (false, 12), comes ahead of a second-league one ranked 8, (true, 8).
    std::ranges::stable_sort(ranked, {}, [](auto* university) { return std::pair(!university->IsInFirstLeague, university->Ranking); });
    return ranked;
}

UniversityData* UniversityEngine::GetUniversityById(int id) { return ById(GetListUniversities(), id); }
// Writes what is in memory without loading it first, so the list must have been through
// GetListUniversities, or an empty one replaces the record.
void UniversityEngine::SaveListUniversities() { DataContainer::Instance().DataSaver->Save(PREFS_UNIVERSITIES, universities, true); }

// A null mine counts as loaded, and SaveMyUniversityData then deletes the record, so that none
// from before turns up later.
void UniversityEngine::ImportGameSave(const std::vector<UniversityData>& list, const std::shared_ptr<MyUniversityData>& mine) {
    universities = list;
    SaveListUniversities();
    myUniversity = mine;
    SaveMyUniversityData();
}

void UniversityEngine::GenerateUniversitiesForTeams(const Season& season, const std::vector<QString>& lastNames) {
    universities.clear();
    if (season.DraftDay() >= LeagueRules::NEVER) return;
    // The order of the metadata decides the start: places 0 to 9 form the first league, from 10 on
    // the second, and the place is also the first ranking.
    for (int place = 0; auto& metadata : UniversityMetadatas.ListMetadatas) {
        universities.emplace_back(metadata.Id, ListExtensions::Sample(lastNames), place, place < CLUBS_OF_LEAGUE, season.Rules());
        ++place;
    }
    SaveListUniversities();
}

// A man rated 80 brings 60 to 100 points, cut to a whole number. Nothing is saved here;
// OnDraftEnded does it once for all picks.
void UniversityEngine::OnPlayerDrafted(const SportsPlayer& player) {
    auto* university = GetUniversityById(player.UniversityId);
    if (!university) return;
    university->RankingPoints += int(RandomExtension::NextDouble(0.75, 1.25) * player.GetPlayerRating());
    ++university->DraftedPlayers;
}

void UniversityEngine::OnDraftEnded() {
    CalculateUniversitiesRankings(false);
    SaveListUniversities();
}

// The first league stays ahead of the second unless it is beaten by far.
void UniversityEngine::CalculateUniversitiesRankings(bool resetsPoints) {
    constexpr int FIRST_LEAGUE_BONUS = 1000;
    std::vector<UniversityData*> ranked;
    for (auto& university : GetListUniversities()) {
        // A first-league university with 300 points is sorted with 1300, so one from the second
        // league needs more than that to be sure to pass it.
        if (university.IsInFirstLeague) university.RankingPoints += FIRST_LEAGUE_BONUS;
        ranked.push_back(&university);
    }
    std::ranges::stable_sort(ranked, std::greater(), &UniversityData::RankingPoints);
    for (int ranking = 0; auto* university : ranked) {
        university->SetRanking(ranking++);
        if (resetsPoints) university->RankingPoints = 0;
    }
}

// The year's champion. Two universities lose their place among the first ten, and their coach; two others win one.
void UniversityEngine::GenerateUniversitiesRanking(const SportsTeam& coachTeam, const std::vector<QString>& lastNames, IPostmanEngine& postmanEngine) {
    CalculateUniversitiesRankings(true);
    std::vector<UniversityData*> first, second;
    for (auto& university : GetListUniversities()) (university.IsInFirstLeague ? first : second).push_back(&university);
    // Two leave and two come, so each league needs two. An empty list, as in a sport without a
    // draft, ends here too.
    if (first.size() < 2 || second.size() < 2) throw std::runtime_error("Too few universities for two leagues");
    std::ranges::stable_sort(first, {}, &UniversityData::Ranking);
    std::ranges::stable_sort(second, {}, &UniversityData::Ranking);

    UniversityData* const demoted[] = {*(first.end() - 1), *(first.end() - 2)};
    // The letters go out before the demotion, which replaces the coach's name and sets the
    // friendship to 0.
    for (auto* university : demoted) {
        const auto* metadata = UniversityMetadatas.GetMetadataById(university->Id);
        if (!metadata || university->Friendship() != UniversityData::BEST_FRIEND) continue;
        postmanEngine.SendUniversityBestFriendFiredMessage(coachTeam, *university, *metadata);
        const auto minorTeam = DataContainer::Instance().GetMinorTeam();
        if (minorTeam && minorTeam->OnUniversityCoachRetires(university->CoachName, university->Id, GetUniversityName(*metadata))) DataContainer::Instance().SaveMinorTeam();
    }
    // Before the demotion, so the new coaches start at 0 while those who stay get a year more.
    for (auto& university : universities) ++university.CoachYearAtUniversity;
    const LeagueRules& rules = DataContainer::Instance().GetSeason()->Rules();
    for (auto* university : demoted) university->DemoteToSecondLeague(ListExtensions::Sample(lastNames), rules);
    second[0]->PromoteToNewLeague();
    second[1]->PromoteToNewLeague();
    ++first[0]->ChampionTitles;
    // Both lists still show the leagues as they were in the past year: the two demoted stand at
    // the end of first, the two promoted at the head of second.
    postmanEngine.SendUniversityRankingMessages({first.begin(), first.end()}, {second.begin(), second.end()});
    if (IsManagingUniversity()) JudgeMyYear(coachTeam, postmanEngine);
    else OfferJob(*second.back(), coachTeam, postmanEngine);
    SaveListUniversities();
}

// The member pointers choose which text is meant, so name, description, color and motto share one
// rule: the user's own if it isn't empty, else the metadata's, also when the university isn't in
// the list.
QString UniversityEngine::Called(const UniversityMetadata& metadata, QString UniversityData::*own, QString UniversityMetadata::*usual) {
    const auto* university = GetUniversityById(metadata.Id);
    return university && !(university->*own).isEmpty() ? university->*own : metadata.*usual;
}

QString UniversityEngine::GetUniversityName(const UniversityMetadata& metadata) {
    return Called(metadata, &UniversityData::OverrideName, &UniversityMetadata::Name);
}
QString UniversityEngine::GetUniversityName(int id) {
    const auto* metadata = UniversityMetadatas.GetMetadataById(id);
    return metadata ? GetUniversityName(*metadata) : "";
}
QString UniversityEngine::GetUniversityDescription(const UniversityMetadata& metadata) {
    return Called(metadata, &UniversityData::OverrideDescription, &UniversityMetadata::Description);
}
QString UniversityEngine::GetUniversityColor(const UniversityMetadata& metadata) {
    return Called(metadata, &UniversityData::OverrideColor, &UniversityMetadata::Color);
}
QString UniversityEngine::GetUniversityMotto(const UniversityMetadata& metadata) {
    return Called(metadata, &UniversityData::OverrideMotto, &UniversityMetadata::Motto);
}
