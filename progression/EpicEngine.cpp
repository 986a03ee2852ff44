/*
 * Pays a coach in skill points for wins, finished seasons and goals, and lets him spend them on
 * skills and abilities for his players. Trees, prices and goals come from the metadata given to
 * Init; what has been reached, drawn and taught lies in the progression that DataContainer holds,
 * which is why const methods here can still change it. The unlocking methods read the price first,
 * then note the lesson, take the points and save. Skills learnt come back to a match as summed
 * bonuses by type.
 */
#include "EpicEngine.h"
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeamStats.h"

namespace {

// Who has left the game takes with him what he was taught.
void ForgetPlayersWhoLeft(Season& season) {
    // There may be no minor team; then only the league decides who is still there.
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    const auto forget = [&](auto& map) {
        for (auto entry = map.begin(); entry != map.end();) {
            const bool isThere = season.GetPlayerById(entry->first) || (minorTeam && minorTeam->GetPlayerById(entry->first));
            // erase hands back the entry after the removed one, so the loop has no step of its
            // own; another increment would skip an entry.
            entry = isThere ? std::next(entry) : map.erase(entry);
        }
    };
    auto& progression = EpicEngine::GetProgression();
    forget(progression.MapPlayerIdAndUnlockedSkills);
    forget(progression.MapPlayerIdAndUnlockedAbilities);
}

}

EpicTiersProgression& EpicEngine::GetProgression() { return DataContainer::Instance().GetEpicTiersProgression(); }

void EpicEngine::OnGameEnd(bool isWinner, int winnerScore, int loserScore, SportsTeam& coachTeam, bool isPlayoffs, float multiplier) const {
    if (!isWinner) return;
    // A win by 10 counts as 20 in the playoffs. With 1.5 points per point of difference and a
    // multiplier of 1 that gives 30 skill points; fractions are cut off.
    const int margin = (winnerScore - loserScore) * (isPlayoffs ? 2 : 1);
    coachTeam.AddSkillPoints(int(EpicTiersMetadata.SkillPointsPerPointsDiff * float(margin) * multiplier));
}

// One tier a season, however hard it was.
void EpicEngine::OnSeasonEnd(Season& season, SportsTeam& coachTeam, int ddaLevel) const {
    auto& progression = GetProgression();
    // A coach who has reached 2 and finishes a season at level 5 moves to 3. A season at a level
    // already reached leaves him where he is.
    if (progression.MaxLevelReached < ddaLevel) ++progression.MaxLevelReached;
    // The goals are judged before GenerateSeasonGoals below replaces them with those of the next
    // season.
    for (auto& goal : GetSeasonGoals())
        if (IsGoalMet(goal, season, coachTeam)) coachTeam.AddSkillPoints(goal.RewardSkillPoints);
    coachTeam.AddSkillPoints(GetSeasonPoints(ddaLevel));
    progression.HasTakenReward = false;
    ForgetPlayersWhoLeft(season);
    // Comes last because it also saves the progression, and with it the new level, the cleared
    // reward flag and the forgotten players.
    GenerateSeasonGoals();
}

bool EpicEngine::IsGoalMet(const EpicSeasonGoal& goal, Season& season, const SportsTeam& coachTeam) {
    constexpr int ALL_STARS = 5, MANY_WINS = 50, MOST_WINS = 60;
    const auto players = coachTeam.GetListAllPlayers();
    // The result is used without a check, so the coach's team must have an entry in this season's
    // table.
    const int wins = season.GetTeamStatsById(coachTeam.Id)->Wins;
    switch (goal.Type) {
    // The award counts if its winner is found among the coach's own players.
    case EpicSeasonGoal::Mvp: return coachTeam.GetPlayerById(season.GetSeasonMvpId()) != nullptr;
    case EpicSeasonGoal::Roy: return coachTeam.GetPlayerById(season.GetSeasonRoyId()) != nullptr;
    case EpicSeasonGoal::Coty: return season.CoachYearTeamId == coachTeam.Id;
    case EpicSeasonGoal::FiveAllStars: return std::ranges::count(players, SportsPlayer::PLAYER_LEVEL_ALL_STAR, [](auto& player) { return player->PlayerLevel; }) >= ALL_STARS;
    case EpicSeasonGoal::FiftyWins: return wins >= MANY_WINS;
    case EpicSeasonGoal::SixtyWins: return wins >= MOST_WINS;
    }
    // Reached when a goal's type is none of the listed ones; such a goal is never met.
    return false;
}

std::vector<EpicSeasonGoal> EpicEngine::GetSeasonGoals() const {
    // Draws on demand when nothing has been drawn yet, so even a plain question can change and
    // save the progression.
    if (GetProgression().ListSeasonGoals.empty()) GenerateSeasonGoals();
    std::vector<EpicSeasonGoal> goals;
    // Ids that the metadata no longer knows are passed over, so fewer goals may come back than
    // were drawn.
    for (auto& id : GetProgression().ListSeasonGoals)
        if (const auto* goal = GetGoalById(id)) goals.push_back(*goal);
    return goals;
}

void EpicEngine::GenerateSeasonGoals() const {
    const RandomExtension::Aside dice;
    auto goals = EpicTiersMetadata.ListSeasonGoals;
    ListExtensions::Shuffle(goals);
    // The smaller of the two numbers, since resizing beyond the list would add blank goals. After
    // the shuffle, the first ones are a random draw without repeats.
    goals.resize(std::min<std::size_t>(goals.size(), EpicTiersMetadata.SeasonGoalsPerSeason));
    auto& drawn = GetProgression().ListSeasonGoals;
    drawn.clear();
    for (auto& goal : goals) drawn.push_back(goal.Id);
    DataContainer::Instance().SaveEpicTiersProgression();
}

// The pointer leads into the metadata's list and doesn't outlive a new Init.
const EpicSeasonGoal* EpicEngine::GetGoalById(const QString& id) const {
    const auto goal = std::ranges::find(EpicTiersMetadata.ListSeasonGoals, id, &EpicSeasonGoal::Id);
    return goal == EpicTiersMetadata.ListSeasonGoals.end() ? nullptr : &*goal;
}

// With 2 reached, a champion at level 3 may choose, one at level 2 may not; at the highest level
// the tier reached doesn't matter. Ask before OnSeasonEnd, which raises the 2 to 3 and so makes
// the same question fail.
bool EpicEngine::CanReceiveReward(bool isChampion, int ddaLevel) const {
    const auto& progression = GetProgression();
    return isChampion && !progression.HasTakenReward && (progression.MaxLevelReached < ddaLevel || ddaLevel == EpicTiersMetadata.MaxLevel);
}

void EpicEngine::ApplyEpicReward(Season& season, SportsTeam& coachTeam, int choice) const {
    switch (choice) {
    case Star: season.GiveStar(coachTeam); break;
    case Payroll: coachTeam.AddMoneyBonus(EpicTiersMetadata.RewardPayrollBonus); break;
    case Training: coachTeam.AddTrainingPoints(EpicTiersMetadata.RewardTrainingPoints); break;
    case Skills: coachTeam.AddSkillPoints(EpicTiersMetadata.RewardSkillPoints); break;
    // An unknown choice leaves before the flag is set, so the reward isn't used up. Whether the
    // coach is entitled to one isn't asked here; that is for CanReceiveReward.
    default: return;
    }
    GetProgression().HasTakenReward = true;
    DataContainer::Instance().SaveEpicTiersProgression();
}

bool EpicEngine::CanTeach(const Season& season, const SportsPlayer& player) const {
    return season.AreSkillsEnabled() && !GetListAllAvailableSkills(player).empty();
}

std::vector<QString> EpicEngine::GetListPlayerSkills(const SportsPlayer& player) { return GetProgression().GetListSkillsByPlayerId(player.Id); }

bool EpicEngine::HasPlayerUnlockedSkill(const SportsPlayer& player, const EpicSportsSkill& skill) {
    return std::ranges::count(GetListPlayerSkills(player), skill.Id) > 0;
}

// The level is the number of skills plus one, so the first skill costs 100 and the second 220.
// Levels below 0 are read as 0, and from level 20 on the price stays at 7000.
int EpicEngine::GetLevelUpPrice(int level) {
    constexpr int PRICES[] = {0, 100, 220, 400, 640, 940, 1300, 1720, 2200, 2740, 3340};
    constexpr int MANY_SKILLS = 20, PRICE_OF_MORE = 3000, PRICE_OF_MANY = 7000;
    return level < int(std::size(PRICES)) ? PRICES[std::max(0, level)] : level < MANY_SKILLS ? PRICE_OF_MORE : PRICE_OF_MANY;
}

int EpicEngine::GetLevelUpPrice(const SportsPlayer& player) const {
    const int price = GetLevelUpPrice(GetPlayerLevel(player));
    if (EpicTiersMetadata.PriceFactorKey.isEmpty()) return price;
    const double factor = DataContainer::Instance().AnalyticsSender->GetRemoteConfigDouble(EpicTiersMetadata.PriceFactorKey, 1);
    // Only a factor strictly between 0.1 and 2 is applied; otherwise the table's price holds, so a
    // wild remote value can't make skills free or ruinous. A price of 220 with a factor of 0.5
    // becomes 110.
    return factor > 0.1 && factor < 2 ? int(price * factor) : price;
}

bool EpicEngine::UnlockSkill(SportsTeam& coachTeam, SportsPlayer& player, const EpicSportsSkill& skill) const {
    constexpr int YOUNG_AGAIN = 18;
    // Has to be read before the skill is added, because each skill raises the level and with it
    // the price.
    const int price = GetLevelUpPrice(player);
    if (coachTeam.SkillPoints < price) return false;
    GetProgression().AddSkillToPlayer(player, skill);
    if (skill.Type == EpicSportsSkill::Immortal) player.Age = YOUNG_AGAIN;
    coachTeam.AddSkillPoints(-price);
    DataContainer::Instance().SaveEpicTiersProgression();
    return true;
}

// One after the other. Two that exclude each other stand side by side, and either of them opens the next.
bool EpicEngine::IsSkillUnlockable(const SportsPlayer& player, const EpicSkillsTree& tree, const EpicSportsSkill& skill) {
    const auto skills = GetListPlayerSkills(player);
    const auto owns = [&](const QString& id) { return std::ranges::count(skills, id) > 0; };
    auto place = std::ranges::find(tree, skill.Id, &EpicSportsSkill::Id);
    // A skill is closed if it isn't in this tree, is already known, or its rival has been learnt.
    if (place == tree.end() || owns(skill.Id) || owns(skill.ExcludesAnotherBadge)) return false;
    // Take a tree A, B, C, D in which B and C exclude each other. For C this steps back to B, so
    // that the step below arrives at A for both. D arrives at C and is opened by C or by its rival
    // B. This works only if the two stand next to each other and each names the other.
    if (place != tree.begin() && std::prev(place)->ExcludesAnotherBadge == skill.Id) --place;
    if (place == tree.begin()) return true;
    --place;
    return owns(place->Id) || owns(place->ExcludesAnotherBadge);
}

// Of his position, of its masters, and of those who are more than that. Whom his sport teaches nothing has none.
std::vector<const EpicSportsSkill*> EpicEngine::GetListAllAvailableSkills(const SportsPlayer& player) const {
    std::vector<const EpicSportsSkill*> skills;
    const EpicSkillsTree& own = EpicTiersMetadata.GetPositionSkillsTree(player);
    // Must come before the other trees are added: those are handed out for kinds without a tree of
    // their own too.
    if (own.empty()) return skills;
    for (auto* tree : {&own, &EpicTiersMetadata.GetPositionMasteryTree(player), &EpicTiersMetadata.SuperheroSkillsTree})
        for (auto& skill : *tree) skills.push_back(&skill);
    return skills;
}

// Keeps the order in which the skills were learnt. An id found in none of the player's present
// trees is left out here, though it still counts towards his level and price.
std::vector<const EpicSportsSkill*> EpicEngine::GetPlayerSkillsWithMetadata(const SportsPlayer& player) const {
    const auto known = GetListAllAvailableSkills(player);
    std::vector<const EpicSportsSkill*> skills;
    for (auto& id : GetListPlayerSkills(player))
        if (const auto skill = std::ranges::find(known, id, &EpicSportsSkill::Id); skill != known.end()) skills.push_back(*skill);
    return skills;
}

// A common and a rare skill of the same type, neither with a bonus of its own, give 1 + 3 = 4.
int EpicEngine::GetBonusFromSkillsAndType(const SportsPlayer& player, EpicSportsSkill::BadgeType type) const {
    int sum = 0;
    for (auto* skill : GetPlayerSkillsWithMetadata(player))
        if (skill->Type == type) sum += skill->GetBonus();
    return sum;
}

SkillBonuses EpicEngine::GetBonuses(const SportsPlayer& player) const {
    // Spares a player without an entry the four walks through all his trees.
    if (!GetProgression().MapPlayerIdAndUnlockedSkills.contains(player.Id)) return {};
    const auto bonus = [&](EpicSportsSkill::BadgeType type) { return GetBonusFromSkillsAndType(player, type); };
    return {bonus(EpicSportsSkill::Skill1), bonus(EpicSportsSkill::Skill2), bonus(EpicSportsSkill::Skill3), bonus(EpicSportsSkill::Skill4)};
}

std::vector<EpicPlayerAbility> EpicEngine::GetListPlayerAbilities(const SportsPlayer& player) { return GetProgression().GetListAbilitiesByPlayerId(player.Id); }

// Gives a copy, since the list searched is itself a local one; changing it doesn't change the
// progression.
std::optional<EpicPlayerAbility> EpicEngine::GetPlayerAbilityById(const SportsPlayer& player, const EpicAbility& ability) {
    const auto abilities = GetListPlayerAbilities(player);
    const auto known = std::ranges::find(abilities, ability.Id, &EpicPlayerAbility::AbilityId);
    return known == abilities.end() ? std::nullopt : std::optional(*known);
}

// The first price is for learning, the next ones for raising. An unknown ability asks for price 0
// of the list, one at level 0 for price 1, one at level 3 for price 4. At the top level, or where
// the list ends, the answer is 0.
int EpicEngine::GetAbilityLevelUpPrice(const SportsPlayer& player, const EpicAbility& ability) const {
    const auto known = GetPlayerAbilityById(player, ability);
    const std::size_t step = known ? known->Level + 1 : 0;
    const bool isComplete = known && known->Level >= ability.MaxLevel;
    return isComplete || step >= EpicTiersMetadata.AbilityUnlockPrices.size() ? 0 : EpicTiersMetadata.AbilityUnlockPrices[step];
}

bool EpicEngine::UnlockAbility(SportsTeam& coachTeam, const SportsPlayer& player, const EpicAbility& ability) const {
    const int price = GetAbilityLevelUpPrice(player, ability);
    // A price of 0 means that nothing is left to learn, so it refuses instead of giving a level
    // away.
    if (price == 0 || coachTeam.SkillPoints < price) return false;
    GetProgression().AddAbilityToPlayer(player, ability);
    coachTeam.AddSkillPoints(-price);
    DataContainer::Instance().SaveEpicTiersProgression();
    return true;
}
