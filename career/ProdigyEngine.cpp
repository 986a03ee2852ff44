/*
 * Runs a prodigy's career on a single cached character, from his creation through simulated games,
 * events and shopping to the day he becomes a player of the club. Methods reach him through
 * GetCharacter, which loads him on first use, and those that finish a step write him back with
 * SaveProdigy. A game draws a scoring line for his position, turns it into a final score and then
 * into points, which pay for training, skills and equipment. When the year's games are played,
 * StartNextYear moves him up, and after the last year EndProdigy hands him over. Apart from
 * IsInvited, CreateCharacter and SaveProdigy, most methods need a character to exist, as they use
 * him without a check.
 */
#include "ProdigyEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "SeasonConfig.h"
#include "Sport.h"
#include "SportsContract.h"
#include "SportsTeam.h"
#include "TimeUtils.h"
#include "UniversityEngine.h"

namespace {

constexpr const char* PREFS_PRODIGY = "PREFS_PRODIGY";

QDateTime Now() { return TimeUtils::TimestampToDateTime(TimeUtils::GetCurrentTimestamp()); }
const ProceduralTextMetadata& Names() { return DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata; }

}

bool ProdigyEngine::IsInvited(const PlayerProfile& player, const SeasonConfig& config) const {
    // An empty equipment list means there are no settings to play with, so nobody is invited then.
    return !config.IsMyFranchisePlayerMode && !ProdigyMetadata.ListEquipments.empty() && player.SeasonsCount >= 2 && !player.HasPlayedProdigy;
}

ProdigyCharacter* ProdigyEngine::GetCharacter() {
    // An empty optional means not loaded yet, while a null pointer inside it means there is no
    // prodigy. The difference saves asking the saver again on each call when there is none.
    if (!current) current = DataContainer::Instance().DataSaver->Load<std::shared_ptr<ProdigyCharacter>>(PREFS_PRODIGY, true);
    return current->get();
}

void ProdigyEngine::SaveProdigy() {
    auto& saver = *DataContainer::Instance().DataSaver;
    // Without a character the stored one is deleted, so saving after the career has ended also
    // clears it.
    if (GetCharacter()) saver.Save(PREFS_PRODIGY, *current, true);
    else saver.Delete(PREFS_PRODIGY, true);
}

void ProdigyEngine::CreateCharacter(const QString& position, const QString& firstName, const QString& lastName) {
    // Has to come first: the price, the entourage and the shop below all go through GetCharacter.
    current = std::make_shared<ProdigyCharacter>();
    auto& character = **current;
    character.Id = RandomExtension::GenerateId();
    character.FirstName = firstName, character.Name = lastName, character.Position = position;
    // The price depends on the current skill, so it is taken before the improvement. The other way
    // round he would pay for the step from 2 to 3 instead of 1 to 2.
    character.SkillPoints -= GetUpgradePrice(0, 1);
    character.ImproveSkill(0, 1);
    character.ListOwnedItemsId = character.ListEquipedItems = {ProdigyMetadata.InitialItemId};
    character.University = ProdigyMetadata.HighSchoolName;
    // The first game can be played at once.
    character.NextGameTime = Now();
    GeneratePlayerEntourage();
    // Comes last because it saves the character, and after the position is set because the offer
    // depends on it.
    GenerateShopItems();
}

void ProdigyEngine::GeneratePlayerEntourage() {
    auto& character = *GetCharacter();
    // StartNextYear raises Level before it calls this, so the friend and the first coach are drawn
    // once, at high school. Later coaches come with the university.
    if (character.Level == 0) {
        character.EntourageBestFriend = Names().ListFirstNamesMale.GenerateText();
        character.EntourageCoachName = Names().ListLastNames.GenerateText();
    }
    // Once there is love the name stays; until then each year brings a new one.
    if (character.LoveLevel == 0) character.EntourageGirlfriend = Names().ListFirstNamesFemale.GenerateText();
    character.ListEntourageTeammates.clear();
    // Three, to match the remainder by which GetText picks one.
    for (int i = 0; i < 3; ++i) character.ListEntourageTeammates.push_back(Names().ListLastNames.GenerateText());
}

int ProdigyEngine::GetUpgradePrice(int skill, int quantity) {
    const auto& character = *GetCharacter();
    const int level = character.GetSkill(skill);
    int price = 0;
    // Each step is priced by the level it reaches, and steps beyond the year's ceiling are left
    // out. At high school, with a ceiling of 25, a skill of 23 and a quantity of 5 pay for 24 and
    // 25 only.
    for (int next = level + 1; next <= std::min(level + quantity, GetMaxSkillLevel(character.Level)); ++next)
        price += int(ProdigyMetadata.SkillPricesCurve.At(next / 100.0) * 1000);
    return price;
}

bool ProdigyEngine::TrainPlayer(int skill, int quantity) {
    auto& character = *GetCharacter();
    const int price = GetUpgradePrice(skill, quantity);
    if (character.SkillPoints < price) return false;
    character.SkillPoints -= price;
    // Cuts the quantity at the same ceiling as the price, so that he gets just the steps he paid
    // for. At the ceiling both are 0 and the call still returns true.
    character.ImproveSkill(skill, std::min(quantity, std::max(0, GetMaxSkillLevel(character.Level) - character.GetSkill(skill))));
    SaveProdigy();
    return true;
}

bool ProdigyEngine::DoTraining(int index) {
    auto& character = *GetCharacter();
    // The same index picks the price here and the skill points below; at() throws if it is out of
    // range.
    const int price = ProdigyMetadata.ListTrainingPrices.at(index);
    if (character.ProdigyPoints < price) return false;
    character.ProdigyPoints -= price;
    character.SkillPoints += ProdigyMetadata.ListTrainingSkillsPoints.at(index);
    SaveProdigy();
    return true;
}

int ProdigyEngine::GetItemsBonus(const ProdigyCharacter& character, int skill) const {
    int bonus = 0;
    // Ids that the settings no longer know add nothing. The sum has no cap, so skill and bonus
    // together may pass 100 during a game.
    for (auto& id : character.ListEquipedItems)
        if (const auto* item = ProdigyMetadata.GetEquipmentById(id)) bonus += item->GetBonus(skill);
    return bonus;
}

bool ProdigyEngine::IsYearOver() { return GetCharacter()->GamesPlayedThisSeason >= ProdigyMetadata.DaysInSeason; }
bool ProdigyEngine::IsProdigyCareerOver() { return IsYearOver() && GetCharacter()->Level >= ProdigyCharacter::LAST_YEAR; }

// A tie goes to him.
void ProdigyEngine::SimulateGame() {
    // Neither NextGameTime nor the end of the year is checked here, so callers have to do that
    // before they let him play.
    auto& character = *GetCharacter();
    // The curve turns an even draw from 0 to 1 into tenths of runs: a height of 0.47 gives 4.
    const auto drawRuns = [&] { return int(ProdigyMetadata.SimulationScoringCurve.At(RandomExtension::NextDouble()) * 10); };
    ProdigyGameResult result;
    result.WasProdigyHome = RandomExtension::GetRandomBool();
    // The runs mean different things: for a pitcher all that the opponents score, for a batter
    // those he adds to his own team's.
    const auto [runs, score] = character.IsPitcher() ? GeneratePitcherScoringLine(result) : GenerateBatterScoringLine(result);
    result.GameScore = score;
    int own = drawRuns(), other = runs;
    if (!character.IsPitcher()) {
        own += runs;
        other = drawRuns();
        // A batter's fourth skill can keep one run from the opponents, though never below 0.
        if (RandomExtension::RollD100() < (character.Skill4 + GetItemsBonus(character, 3)) / GetMaxSkillLevel(character.Level)) other = std::max(0, other - 1);
    }
    // Must come before the scores are stored, since HasPlayerWon would take a tie for a defeat.
    if (own == other) ++own;
    (result.WasProdigyHome ? result.HomeScore : result.VisitorScore) = own;
    (result.WasProdigyHome ? result.VisitorScore : result.HomeScore) = other;
    result.OpponentTeamName = Names().ListSportsTeamNames.GenerateText();
    // Falls back on a real team's name when the generator has nothing to offer.
    if (result.OpponentTeamName.isEmpty()) result.OpponentTeamName = ListExtensions::Sample(DataContainer::Instance().GetTeamData().getListTeamNames());
    // Needs the final scores, and writes the rewards into the result, so it stands between the
    // scores above and the copy kept below.
    GiveRewardAfterGame(result);

    character.LastGameResult = result;
    character.NextGameTime = Now().addSecs(3600 * ProdigyMetadata.TimeBetweenGames);
    // The cap keeps a long quiet stretch from raising the chance of an event beyond four games'
    // worth.
    character.GamesSinceLastPotentialEvent = std::min(4, character.GamesSinceLastPotentialEvent + 1);
    ++character.GamesPlayedThisSeason;
    SaveProdigy();
}

std::pair<int, int> ProdigyEngine::GeneratePitcherScoringLine(ProdigyGameResult& result) {
    auto& character = *GetCharacter();
    const auto skill = [&](int index) { return character.GetSkill(index) + GetItemsBonus(character, index); };
    // 5 at high school and 20 in the last year, so the same skill is worth less each year.
    const int difficulty = 5 * character.Level + 5;
    // In year 1 the divisor is 10: a draw of 7 with a skill of 30 leaves 7 - 3 = 4 runs.
    const int base = std::max(0, RandomExtension::NextInt(0, 9) - skill(0) / difficulty);
    // High school is handled apart because the divisor would be 0 there.
    const int glove = character.Level == 0 ? skill(3) : skill(3) / (25 * character.Level);
    // The comparison counts as 1 when true, so the fourth skill can save one run.
    const int runs = std::max(0, base - (RandomExtension::RollD100() < glove));
    // The factor is at least 1, so there are never fewer hits than runs, and a game without runs
    // still has a hit or two.
    const int hits = int(RandomExtension::NextDouble(1, 2.5) * std::max(1, runs));
    // The more runs he allows, the sooner he is taken out: a draw of 8 with 3 runs leaves 5
    // innings.
    const int innings = std::max(1, RandomExtension::NextInt(3, 9) - runs);
    const int walks = std::max(0, RandomExtension::NextInt(0, 5) - skill(1) / difficulty);
    // The division by the difficulty cuts first: a skill of 35 in year 1 gives 3, and a factor of
    // 1.5 makes 4 strikeouts of it.
    const int strikeouts = int(RandomExtension::NextDouble(0, 2) * (skill(2) / difficulty));
    result.ProdigyScoringLine = QString("%1IP %2H %3R %4BB %5K").arg(innings).arg(hits).arg(runs).arg(walks).arg(strikeouts);
    character.Runs += runs, character.Innings += innings, character.Hits += hits, character.Strikeouts += strikeouts, character.Walks += walks;
    // Innings after the fourth earn 2 more. 7 innings, 6 strikeouts, 2 runs, 4 hits and 1 walk
    // give 50 + 21 + 6 + 6 - 8 - 8 - 1 = 66.
    const int score = 50 + 3 * innings + 2 * std::max(0, innings - 4) + strikeouts - 4 * runs - 2 * hits - walks;
    // If he doesn't go beyond the eighth inning, others may let in more runs. They count for the
    // opponents' score but not in his statistics or his own score.
    return {runs + (innings <= 8 ? RandomExtension::NextInt(0, 3) : 0), score};
}

std::pair<int, int> ProdigyEngine::GenerateBatterScoringLine(ProdigyGameResult& result) {
    auto& character = *GetCharacter();
    const auto skill = [&](int index) { return character.GetSkill(index) + GetItemsBonus(character, index); };
    const int difficulty = character.Level + 1, appearances = RandomExtension::NextInt(3, 5);
    // The chance of a hit for each appearance starts at 0.2: a skill of 50 in year 1 adds 25 /
    // 250, which makes 0.3.
    const double chance = (skill(0) / difficulty) / 250.0 + 0.2;
    int hits = 0;
    for (int i = 0; i < appearances; ++i) hits += RandomExtension::NextDouble() < chance;

    // One roll decides home runs, walks and steals together, and low is good, so a great day tends
    // to be great in all three.
    const int roll = RandomExtension::RollD100(), power = skill(1) / difficulty, speed = skill(2) / difficulty;
    // With a power of 20, a roll of 1 gives three home runs, 3 gives two, 15 gives one and 20 or
    // more none.
    const int homeruns = power / 10.0 > roll ? 3 : power / 5.0 > roll ? 2 : roll < power ? 1 : 0;
    const int walks = skill(0) / 5.0 > roll ? 2 : skill(0) / 3.0 > roll ? 1 : 0;
    // A home run is a hit too, so the hits drawn above are raised to at least that number.
    hits = std::max(hits, homeruns);
    // A walk is no at-bat, but there can't be fewer at-bats than hits, which keeps the average at
    // 1 or below. 3 appearances with 2 walks and 2 hits count as 2 at-bats.
    const int atBat = std::max(appearances - walks, hits);
    const int steals = skill(2) / 10.0 > roll ? 3 : speed / 5.0 > roll ? 2 : roll < speed ? 1 : 0;
    result.ProdigyScoringLine = QString("%1AB %2H %3HR %4BB %5SB").arg(atBat).arg(hits).arg(homeruns).arg(walks).arg(steals);
    character.AtBat += atBat, character.Hits += hits, character.Walks += walks, character.Steals += steals, character.Homeruns += homeruns;
    // Each home run is returned as one run, which SimulateGame adds to those drawn for his team.
    return {homeruns, 40 + 3 * hits + 6 * homeruns + 2 * (walks + steals) - 2 * std::max(0, atBat - walks - hits)};
}

void ProdigyEngine::GiveRewardAfterGame(ProdigyGameResult& result) {
    constexpr int MOST_POINTS = 32, MOST_SKILL_POINTS = 20;
    auto& character = *GetCharacter();
    const double score = result.GameScore / 100.0;
    const int base = 10 * character.Level + 100;
    // The point for a win comes on top of the cap, so 33 is the most. In year 2 the base is 120: a
    // curve height of 0.25 gives 30, and 31 with a win.
    result.ProdigyPointsReward = std::min(MOST_POINTS, int(ProdigyMetadata.RewardProdigyPointsCurve.At(score) * base)) + result.HasPlayerWon();
    result.ProdigySkillsReward = std::min(MOST_SKILL_POINTS, int(ProdigyMetadata.RewardSkillsPointsCurve.At(score) * base)) + result.HasPlayerWon();
    character.ProdigyPoints += result.ProdigyPointsReward;
    character.SkillPoints += result.ProdigySkillsReward;
}

const ProdigyRandomEvent* ProdigyEngine::GenerateEventIfNeeded() {
    auto& character = *GetCharacter();
    // The count goes back to 0 whatever the roll says. 3 games at a probability of 10 make a
    // chance of 30.
    const int chance = std::exchange(character.GamesSinceLastPotentialEvent, 0) * ProdigyMetadata.ProbabilityForRandomEvent;
    if (RandomExtension::RollD100() >= chance) return nullptr;
    const auto& previous = character.ListPreviousEventsId;
    std::vector<const ProdigyRandomEvent*> eligible;
    for (auto& event : ProdigyMetadata.ListEvents) {
        // Equal flags mean no restriction; otherwise exactly one is set, and it has to agree with
        // his position.
        const bool fits = event.ForPitchersOnly == event.ForBattersOnly || event.ForPitchersOnly == character.IsPitcher();
        // A unique event never returns, and any other doesn't come twice in a row.
        const bool isTold = (event.IsUnique && std::ranges::count(previous, event.Id)) || (!previous.empty() && previous.back() == event.Id);
        if (fits && !isTold && std::ranges::all_of(event.ListConditions, [&](auto& condition) { return condition.IsTrueFor(character); })) eligible.push_back(&event);
    }
    // What hasn't happened yet comes first.
    const auto isNew = [&](auto* event) { return !std::ranges::count(previous, event->Id); };
    // Events seen before are dropped only if a new one is left, so that the choice doesn't run
    // dry.
    if (std::ranges::any_of(eligible, isNew)) std::erase_if(eligible, std::not_fn(isNew));
    const auto* event = ListExtensions::Sample(eligible);
    // The id goes both to the waiting event and to the history. This method doesn't save; the
    // change is written with the next SaveProdigy, such as the one in ApplyChoice.
    if (event) character.ListPreviousEventsId.push_back(character.WaitingEventId = event->Id);
    return event;
}

const ProdigyRandomEvent* ProdigyEngine::GetWaitingEvent() {
    // Null if no event in the settings has the waiting id. The result points into ListEvents and
    // lasts no longer than that list.
    const auto event = std::ranges::find(ProdigyMetadata.ListEvents, GetCharacter()->WaitingEventId, &ProdigyRandomEvent::Id);
    return event == ProdigyMetadata.ListEvents.end() ? nullptr : &*event;
}

QString ProdigyEngine::GetText(const QString& text) const {
    // Being const, this can't load the character as GetCharacter does, so he must have been loaded
    // or created before.
    const auto& character = **current;
    // The caller picks by the number of past events, which changes only when an event is drawn, so
    // a waiting event names the same teammate each time it is shown.
    const auto teammate = [&](std::size_t i) { return i < character.ListEntourageTeammates.size() ? character.ListEntourageTeammates[i] : QString(); };
    return DataContainer::Instance().ProceduralTextEngine.Write(
        text, {{"GIRLFRIEND", character.EntourageGirlfriend}, {"TEAMMATE", teammate(character.ListPreviousEventsId.size() % 3)}, {"FRIEND", character.EntourageBestFriend},
               {"SCHOOL", character.University}, {"COACH", character.EntourageCoachName}, {"NAME", character.FirstName}});
}

void ProdigyEngine::ApplyChoice(const ProdigyRandomEventChoice& choice) {
    // Rewards apply in their listed order, and each is held to its limits before the next, so the
    // order can change the result.
    for (auto& reward : choice.ListRewards) reward.Apply(*GetCharacter());
    GetCharacter()->WaitingEventId.clear();
    SaveProdigy();
}

void ProdigyEngine::GenerateShopItems() {
    constexpr int OFFERED = 4;
    using enum ProdigyEquipment::EquipmentRarity;
    auto& character = *GetCharacter();
    // Picks one enabled item of this rarity that suits his position and puts it on offer. With
    // none to pick from, the offer is simply one shorter.
    const auto draw = [&](ProdigyEquipment::EquipmentRarity rarity) {
        std::vector<QString> items;
        for (auto& item : ProdigyMetadata.ListEquipments)
            if (item.IsEnabled && item.Rarity == rarity && (character.IsPitcher() ? item.IsForPitchers : item.IsForBatters)) items.push_back(item.Id);
        const QString id = ListExtensions::Sample(items);
        if (!id.isEmpty()) character.ListShopItemsId.push_back(id);
        return id;
    };
    character.ListShopItemsId.clear();
    for (int i = 0; i < OFFERED; ++i) {
        const float roll = float(RandomExtension::RollD100());
        // A single roll against rising thresholds, rarest first; what passes them all is common.
        draw(ProdigyMetadata.DropRateLegendary > roll ? LEGENDARY : ProdigyMetadata.DropRateEpic > roll ? EPIC : ProdigyMetadata.DropRateRare > roll ? RARE
             : ProdigyMetadata.DropRateUncommon > roll ? UNCOMMON : COMMON);
    }
    // Qt numbers the days from Monday as 1, so this takes in Saturday and Sunday. The bargain is
    // an extra item besides the usual offer.
    if (Now().date().dayOfWeek() >= Qt::Saturday) character.WeekendDiscountItemId = draw(LEGENDARY);
    character.NextShopRefreshTime = Now().addSecs(3600 * ProdigyMetadata.EquipmentHoursBetweenRefresh);
    SaveProdigy();
}

void ProdigyEngine::GenerateShopItemsIfNeeded() {
    if (!TimeUtils::IsAwaited(GetCharacter()->NextShopRefreshTime, ProdigyMetadata.EquipmentHoursBetweenRefresh)) GenerateShopItems();
}

bool ProdigyEngine::RefreshShop() {
    auto& character = *GetCharacter();
    if (character.ProdigyPoints < ProdigyMetadata.PriceToRefreshShop) return false;
    // The new offer below also restarts the waiting time and saves, so the payment is stored along
    // with it.
    character.ProdigyPoints -= ProdigyMetadata.PriceToRefreshShop;
    GenerateShopItems();
    return true;
}

std::vector<const ProdigyEquipment*> ProdigyEngine::GetItemsAvailableInShop() {
    const auto& character = *GetCharacter();
    std::vector<const ProdigyEquipment*> items;
    // Going through the settings rather than the offer shows an item once even if it was drawn
    // twice. Owned items drop out, so fewer may appear than were drawn.
    for (auto& item : ProdigyMetadata.ListEquipments)
        if (std::ranges::count(character.ListShopItemsId, item.Id) && !std::ranges::count(character.ListOwnedItemsId, item.Id)) items.push_back(&item);
    return items;
}

int ProdigyEngine::GetFullPrice(const ProdigyEquipment& item) const {
    const int prices[] = {ProdigyMetadata.EquipmentCommonPrice, ProdigyMetadata.EquipmentUncommonPrice, ProdigyMetadata.EquipmentRarePrice,
                          ProdigyMetadata.EquipmentEpicPrice, ProdigyMetadata.EquipmentLegendaryPrice};
    return prices[std::clamp(int(item.Rarity), 0, 4)];
}

// Multiplies before it divides, since the integers round down: 999 becomes 84915 / 100 = 849.
int ProdigyEngine::GetItemPrice(const ProdigyEquipment& item) { return IsItemDiscounted(item) ? GetFullPrice(item) * 85 / 100 : GetFullPrice(item); }

bool ProdigyEngine::BuyItem(const QString& id) {
    auto& character = *GetCharacter();
    const auto* item = ProdigyMetadata.GetEquipmentById(id);
    // Unknown items and those he already owns are refused before any points are taken.
    if (!item || std::ranges::count(character.ListOwnedItemsId, id) || GetItemPrice(*item) >= character.ProdigyPoints) return false;
    character.ProdigyPoints -= GetItemPrice(*item);
    character.ListOwnedItemsId.push_back(id);
    SaveProdigy();
    return true;
}

void ProdigyEngine::EquipItem(const QString& id) {
    auto& character = *GetCharacter();
    const auto* item = ProdigyMetadata.GetEquipmentById(id);
    if (!item || !std::ranges::count(character.ListOwnedItemsId, id)) return;
    // Takes off whatever has the same type, and ids the settings no longer know. That includes the
    // item itself if already worn, so it never appears twice.
    std::erase_if(character.ListEquipedItems, [&](auto& worn) {
        const auto* other = ProdigyMetadata.GetEquipmentById(worn);
        return !other || other->Type == item->Type;
    });
    character.ListEquipedItems.push_back(id);
    SaveProdigy();
}

void ProdigyEngine::StartNextYear(const UniversityMetadata* university, const QString& coachName) {
    auto& character = *GetCharacter();
    // Checked before the count of games is reset, because IsYearOver relies on it.
    if (!IsYearOver() || character.Level >= ProdigyCharacter::LAST_YEAR) return;
    character.GamesPlayedThisSeason = 0;
    character.LastGameResult.reset();
    ++character.Level;
    character.ResetSeasonStats();
    // Without a university he keeps his school and his coach.
    if (university) character.University = university->Name, character.EntourageCoachName = coachName;
    // Follows the rise in Level, which keeps the coach set above from being replaced by a drawn
    // one.
    GeneratePlayerEntourage();
    SaveProdigy();
}

// What he wears has become part of him.
void ProdigyEngine::EndProdigy(SportsTeam& coachTeam, PlayerProfile& player) {
    constexpr int AGE = 21, POTENTIAL = 5, YEARS = 2, MOST_FAME = 5;
    // A copy, so that the bonuses built in below leave the real character as he was if no player
    // can be made.
    ProdigyCharacter character = *GetCharacter();
    for (int skill = 0; skill < ProdigyCharacter::SKILLS; ++skill) character.ImproveSkill(skill, GetItemsBonus(character, skill));
    const auto grown = Sport::Current().MakeProdigy(character);
    if (!grown) return;
    if (!character.Id.isEmpty()) grown->Id = character.Id;
    grown->FirstName = character.FirstName, grown->Name = character.Name;
    grown->Age = AGE, grown->Potential = POTENTIAL;
    // A popularity of 38 adds 3, and one of 73 would add 7 but is held to 5.
    grown->AddPopularity(std::min(MOST_FAME, character.Popularity / 10));
    // He takes after the first player of the team; with an empty team the gender stays as it was
    // made.
    if (const auto players = coachTeam.GetListAllPlayers(); !players.empty()) grown->Gender = players[0]->Gender;
    grown->AcceptContract(std::make_shared<SportsContract>(YEARS, 0, false, false, coachTeam.Id), true);

    auto& container = DataContainer::Instance();
    // Lives to the end of the method, so the saves below all fall within it.
    const IDataSaver::Together together(*container.DataSaver);
    coachTeam.AddNewPlayer(grown, false);
    player.HasReceivedProdigy();
    // Puts a null pointer into the optional instead of emptying it. With reset() SaveProdigy would
    // load the old character again and store him, where now it deletes him.
    current = nullptr;
    SaveProdigy();
    container.SaveSeason(false);
    container.SavePlayer();
}
