/*
 * Keeps the life of the user's own player: what he earns, buys and signs, his games, his seasons,
 * and the child or coach who follows him. He exists twice: as a record of skills, points and
 * possessions, held here and saved under its own key, and as an ordinary player of the season,
 * tied to it by id alone. Actions check first, change the record, copy its ratings to the season's
 * player where these are touched, and save. Record and inbox are loaded when first asked for and
 * then shared by the methods here, so opening another game has to drop them.
 */
#include "MyPlayerEngine.h"
#include "Clock.h"
#include "DataContainer.h"
#include "GameScore.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "VoEngine.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

// His life. Friends, the rival and supporters are in MyPlayerEngineFriends.cpp.

namespace {

// Record and inbox lie under separate keys, so starting a new career has to clear the second one
// itself.
constexpr const char *PREFS_MY_FRANCHISE = "PREFS_MY_FRANCHISE", *PREFS_MY_FRANCHISE_INBOX = "PREFS_MY_FRANCHISE_INBOX";
// From 35 he may choose to stop. LAST_AGE is still played: the career ends by age at 41.
constexpr int FIRST_AGE = 18, RETIREMENT_AGE = 35, LAST_AGE = 40, CONTRACT_YEARS = 2;

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

// Builds a new object on each call, since players hold their contracts by shared pointer and two
// of them must not share one.
std::shared_ptr<SportsContract> NewContract() { return std::make_shared<SportsContract>(CONTRACT_YEARS, 0, false, false); }

// A child of the same name: the grandchild's is no longer.
QString NameOfChild(const QString& parent) { return parent.endsWith(" Jr.") ? parent : parent + " Jr."; }

}

// Built on the first call and kept until the program ends, so its cached record outlives the game
// that is open. RestartGame clears it.
MyPlayerEngine& MyPlayerEngine::GetInstance() {
    static MyPlayerEngine engine;
    return engine;
}

// Asks for the current sport on each call and keeps nothing, so the rules follow a change of
// sport. The exception spares callers a null check.
const IMyPlayerSportsEngine& MyPlayerEngine::Rules() {
    const auto* rules = Sport::Current().GetMyPlayerRules();
    if (!rules) throw std::runtime_error("This sport has no career for a single player");
    return *rules;
}

// There are two kinds of nothing here: an empty optional means that the save hasn't been asked
// yet, a null pointer inside it that there is no career. The second is remembered too, so storage
// isn't read again until RestartGame.
std::shared_ptr<MyFranchisePlayer> MyPlayerEngine::GetPlayer() {
    if (!franchisePlayer) franchisePlayer = Saver().Load<std::shared_ptr<MyFranchisePlayer>>(PREFS_MY_FRANCHISE, true);
    return *franchisePlayer;
}

// Without a career nothing is written, and what is stored stays as it is.
void MyPlayerEngine::SaveFranchisePlayer() {
    if (GetPlayer()) Saver().Save(PREFS_MY_FRANCHISE, GetPlayer(), true);
}

// The season holds the copied ratings and the record their source, so both are written within one
// Together, which lasts to the end of the block. Callers with more to save open their own around
// this.
void MyPlayerEngine::SaveCareer(Season& season) {
    const IDataSaver::Together together(Saver());
    VoEngine::SaveSeasonAndPlayer(season, false);
    SaveFranchisePlayer();
}

// Empties the optionals instead of storing null, which would count as a loaded game without a
// career. Nothing is deleted from storage.
void MyPlayerEngine::RestartGame() {
    franchisePlayer.reset();
    listInboxMessages.reset();
}

// Null without a career, so one check of the result also tells callers that GetPlayer() may be
// dereferenced.
std::shared_ptr<SportsPlayer> MyPlayerEngine::GetPlayerFromSeason(Season& season) {
    return GetPlayer() ? season.GetPlayerById(GetPlayer()->PlayerId) : nullptr;
}

std::shared_ptr<SportsPlayer> MyPlayerEngine::GetPlayerFromTeam(const SportsTeam& team) {
    return GetPlayer() ? team.GetPlayerById(GetPlayer()->PlayerId) : nullptr;
}

// Copies in one direction, from the record to the season's player. It has to follow each change of
// skills or boots and come before the season is saved.
void MyPlayerEngine::GiveRatings(Season& season) {
    if (const auto player = GetPlayerFromSeason(season)) player->UpdateFromFranchisePlayer(*GetPlayer());
}

// Creates both halves of him, the season's player and the record, and puts him into the club. It
// doesn't save: the callers still add to him and then save once.
std::shared_ptr<SportsPlayer> MyPlayerEngine::AddBeginner(Season& season, SportsTeam& team, const QString& name, int position, bool isChallengeMode) {
    const auto player = Rules().GeneratePlayer(position);
    player->Name = name;
    player->Age = FIRST_AGE;
    player->Gender = season.GetPlayersGender();
    player->CurrentContract = NewContract();
    // Taking the mark from everybody first leaves a single marked player, also when a child
    // follows a parent who bore it.
    for (auto& other : season.GetAllListPlayers()) other->IsMyFranchisePlayer = false;
    player->IsMyFranchisePlayer = true;

    const auto star = std::make_shared<MyFranchisePlayer>(player->Id);
    star->AddTrainingPoints(Rules().GetStartingFranchisePoints());
    star->IsChallengeMode = isChallengeMode;
    // Replaces the record of an earlier career in memory. Whatever is still needed of the old one
    // must be read before this.
    franchisePlayer = star;
    // An empty list that counts as loaded. The stored one is deleted as well, or the messages of
    // the last career would be back at the next load.
    listInboxMessages.emplace();
    Saver().Delete(PREFS_MY_FRANCHISE_INBOX, true);
    // Done directly because GiveRatings looks him up in the season, where he isn't yet. It comes
    // before the club arranges its positions, so that it sees his real ratings.
    player->UpdateFromFranchisePlayer(*star);
    team.AddNewPlayer(player, false);
    team.OrganizePositions();                               // he plays from the first day
    return player;
}

void MyPlayerEngine::StartCareer(Season& season, SportsTeam& founded, const Beginning& beginning) {
    constexpr int SAVINGS = 200;
    const auto skillsOfRoles = Rules().GetSkillsOfRoles();
    enum Hobby { SavesPoints, CollectsBoots };
    const IDataSaver::Together together(Saver());
    // Null unless a random club is wanted. The founded club serves then, and the student's past
    // below is skipped.
    const auto drawn = beginning.HasRandomTeam ? ListExtensions::Sample(season.GetListTeams()) : nullptr;
    SportsTeam& team = drawn ? *drawn : founded;
    const auto player = AddBeginner(season, team, beginning.Name, beginning.Position, beginning.IsChallengeMode);
    player->Nickname = beginning.Nickname;
    GetPlayer()->DoesNotWantToManageStadium = beginning.DoesNotWantToManageStadium;
    if (drawn) {
        // The user's profile has to move to the drawn club along with his player.
        DataContainer::Instance().GetPlayer()->ChangeTeamInCareerMode(team.Id);
        player->UniversityId = beginning.UniversityId;
        MyFranchisePlayer& star = *GetPlayer();
        star.HasSelectedCollegeIntro = true;
        // In a sport without a students' cup the intro counts as played at once, otherwise
        // HasCollegeCupToPlay would stay true for good.
        star.HasPlayedCollegeIntro = !Sport::Current().MakeStudentsCup();
        // The default role of -1, like any number outside the table, trains nothing. The one step
        // of training is free.
        if (beginning.Role >= 0 && beginning.Role < int(skillsOfRoles.size()))
            star.TrainPlayer(skillsOfRoles[beginning.Role], 1, MyPlayerMetadata, true);
        // Hobby 0 brings 200 points, hobby 1 a pair of boots, and the default of -1 neither.
        if (beginning.Hobby == SavesPoints) star.AddTrainingPoints(SAVINGS);
        // Only common items that suit his position are drawn from. If none is left he simply gets
        // nothing.
        if (beginning.Hobby == CollectsBoots) {
            auto items = GetItemsFor(beginning.Position);
            std::erase_if(items, [](auto& item) { return item.Rarity != MyPlayerItem::Common; });
            if (!items.empty()) star.AddItemToCollection(ListExtensions::Sample(items).Id);
        }
    }
    // AddBeginner copied the ratings before the training and the boots above, so they are copied
    // once more.
    GiveRatings(season);
    SaveCareer(season);
}

// True only between choosing the college and finishing its cup. A child has both flags set from
// the start and so never gets one.
bool MyPlayerEngine::HasCollegeCupToPlay() {
    return GetPlayer() && GetPlayer()->HasSelectedCollegeIntro && !GetPlayer()->HasPlayedCollegeIntro;
}

// Does nothing until the cup has reached its last step, so calling it too early is harmless.
void MyPlayerEngine::FinishCollegeCup(Season& season) {
    auto& engine = WorldCupEngine::GetInstance();
    const auto cup = engine.GetCurrentStudentsCup();
    if (!cup || cup->CurrentStep != WorldCup::FINISHED) return;
    const IDataSaver::Together together(Saver());
    // The champion must be read before DeleteWorldCup takes the cup away.
    GetPlayer()->HasWonCollegeCup = cup->GetTeamById(cup->ChampionTeamId) == cup->GetCoachTeam();
    GetPlayer()->HasPlayedCollegeIntro = true;
    engine.DeleteWorldCup(season);
    SaveFranchisePlayer();
}

// Points alone don't alter the ratings of the season's player, so saving the record is enough.
void MyPlayerEngine::AddTrainingPoints(Season&, int bonus) {
    if (!GetPlayer()) return;
    GetPlayer()->AddTrainingPoints(bonus);
    SaveFranchisePlayer();
}

// A refused payment leaves before anything is copied or saved. Badges are checked after the
// training, as a skill may just have reached their mark, and with no game, since none was played.
bool MyPlayerEngine::TrainPlayer(Season& season, int index, int quantity) {
    const auto player = GetPlayerFromSeason(season);
    if (!player || !GetPlayer()->TrainPlayer(index, quantity, MyPlayerMetadata, false)) return false;
    GiveRatings(season);
    CheckForBadges(*player, nullptr);
    SaveCareer(season);
    return true;
}

bool MyPlayerEngine::BuyItem(Season& season, const MyPlayerItem& item, bool hasDeal) {
    const auto player = GetPlayerFromSeason(season);
    // The order counts: ownership is asked before BuyItem, which takes the points, so the same
    // item is never paid for twice.
    if (!player || GetPlayer()->IsOwningItem(item.Id) || !GetPlayer()->BuyItem(item, hasDeal)) return false;
    GiveRatings(season);
    CheckForBadges(*player, nullptr);
    SaveCareer(season);
    return true;
}

// What he wears adds to his ratings, so the season's player changes with it and the season is
// saved too.
void MyPlayerEngine::EquipItem(Season& season, const MyPlayerItem& item) {
    if (!GetPlayer()) return;
    GetPlayer()->EquipItem(item.Id);
    GiveRatings(season);
    SaveCareer(season);
}

// Ids that the metadata doesn't know are left out. Items of equal rarity keep the order of his
// collection.
std::vector<MyPlayerItem> MyPlayerEngine::GetListOwnedItems() {
    std::vector<MyPlayerItem> items;
    if (GetPlayer())
        for (auto& id : GetPlayer()->ListOwnedItems)
            if (const auto* item = MyPlayerMetadata.GetItemById(id)) items.push_back(*item);
    std::ranges::stable_sort(items, std::greater(), &MyPlayerItem::Rarity);
    return items;
}

// Filters a copy, so the shared list of items stays whole.
std::vector<MyPlayerItem> MyPlayerEngine::GetItemsFor(int position) const {
    auto items = MyPlayerMetadata.MyPlayerItems;
    if (Rules().IsPitcher(position)) std::erase_if(items, [](auto& item) { return item.Type == MyPlayerItem::Bat; });
    return items;
}

// Others every day, in steps of two: of an odd number of items each has its day.
std::vector<MyPlayerItem> MyPlayerEngine::GetItemsOfToday(int position) const {
    constexpr int SHOWN = 6;
    auto candidates = GetItemsFor(position);
    std::erase_if(candidates, [](auto& item) { return item.Rarity == MyPlayerItem::Wondrisk; });
    const QDate today = Clock::LocalNow().date();
    // The weekday, with Sunday as 0, plus the day of the year: from one day to the next the start
    // moves by two, except into Sunday. On a Wednesday that is day 10, with 11 items, it is 13 and
    // gives items 2, 4, 6, 8, 10 and 1. Thursday starts at 15 and gives 4, 6, 8, 10, 1 and 3.
    const int count = int(candidates.size()), first = today.dayOfWeek() % 7 + today.dayOfYear();
    std::vector<MyPlayerItem> items;
    // With no candidates the loop doesn't run, so there is no division by zero.
    for (int i = 0; i < std::min(SHOWN, count); ++i) items.push_back(candidates[(first + 2 * i) % count]);
    // The first item is kept out of the sorting because its place makes it the day's deal.
    if (!items.empty()) std::stable_sort(items.begin() + 1, items.end(), [](auto& left, auto& right) { return left.Rarity > right.Rarity; });
    return items;
}

void MyPlayerEngine::SignWithSponsor(const MyPlayerSponsor& sponsor) {
    const IDataSaver::Together together(Saver());
    GetPlayer()->SignWithSponsor(sponsor);
    if (!sponsor.SigningNewFriendId.isEmpty()) AddFriend(sponsor.SigningNewFriendId);
    SaveFranchisePlayer();
}

// Judged like a badge, but without a game: what counts is his career and what he owns, not a
// single match.
bool MyPlayerEngine::IsSponsorUnlocked(const SportsPlayer& player, const MyPlayerSponsor& sponsor) {
    return IsConditionMet(player, sponsor.UnlockCondition, sponsor.UnlockConditionValue, nullptr);
}

// The price is checked first but taken only once a legend has joined, so a failed search costs
// nothing.
std::shared_ptr<SportsPlayer> MyPlayerEngine::BuyLegend(Season& season, SportsTeam& team) {
    if (!GetPlayer() || GetPlayer()->FranchisePoints < MyPlayerMetadata.LegendaryPlayerPrice) return nullptr;
    const auto legend = VoEngine::AddLegendaryPlayerToTeam(team, true);
    if (!legend) return nullptr;
    GetPlayer()->AddTrainingPoints(-MyPlayerMetadata.LegendaryPlayerPrice);
    SaveCareer(season);
    return legend;
}

int MyPlayerEngine::GetApprovalFansScore(const SportsPlayer& player) {
    const auto* item = GetPlayer() ? MyPlayerMetadata.GetItemById(GetPlayer()->CurrentItemId) : nullptr;
    return Rules().GetApprovalFansScore(player, item ? item->FansBonus : 0);
}

// The last one is handed out when the next season begins, and for him there may be none.
int MyPlayerEngine::CountCups(const Season& season, const SportsPlayer& player) {
    // Covers the time between the final and the next season's start. With 2 titles and a champion
    // club that he belongs to he has 3; once the new season has begun, the cup is in CupTitles and
    // isn't added twice.
    const auto champion = season.IsSeasonComplete() ? season.GetTeamById(season.PlayoffsChampionTeamId) : nullptr;
    return player.CupTitles + (champion && champion->HasPlayer(player));
}

int MyPlayerEngine::GetCareerScore(Season& season) {
    constexpr int PER_LEVEL = 100, PER_SPONSOR = 30, PER_CUP = 50, PER_RATING = 10, HALL_OF_FAME = 1000;
    const auto player = GetPlayerFromSeason(season);
    if (!player) return 0;
    const MyFranchisePlayer& star = *GetPlayer();
    const auto& sponsors = MyPlayerMetadata.ListSponsors;
    const auto sponsor = std::ranges::find(sponsors, star.SponsorId, &MyPlayerSponsor::Id);
    // At level 2 with 1 cup and an average of 60 this is 200 + 50 + 600 = 850, and the sport's own
    // score on top.
    int score = PER_LEVEL * player->PlayerLevel + Rules().GetCareerScore(*player) + PER_CUP * CountCups(season, *player) + PER_RATING * star.GetAverageRating();
    // A sponsor's worth is his place in the list, so reordering the list changes scores. The third
    // one, at index 2, brings 30 * 2 * 3 = 180 in the third season; the first brings nothing.
    if (sponsor != sponsors.end()) score += PER_SPONSOR * int(sponsor - sponsors.begin()) * star.SponsorLevel;
    return season.IsPlayerWorthyOfTheHall(*player) ? score + HALL_OF_FAME : score;
}

void MyPlayerEngine::OnDayPlayed(Season& season, SportsTeam& team) {
    const auto star = GetPlayerFromTeam(team);
    const auto game = season.GetTodayTeamGameScore(team.Id);
    if (!star || !game || !game->HasBeenPlayed()) return;
    const auto hisGame = Rules().FindGame(*game, *star);
    // Null tells OnGameEnd that he sat the match out. The pointer leads to a local value and is
    // good only for this call.
    OnGameEnd(season, team, *star, hisGame ? &*hisGame : nullptr);
    if (!game->IsDraw() && game->GetWinnerTeamId() == team.Id) OnWin(team, *season.GetTeamById(game->GetLoserTeamId()), *star);
}

void MyPlayerEngine::OnGameEnd(Season& season, SportsTeam& team, SportsPlayer& player, const MyPlayerGame* game) {
    constexpr int FIRST_GAMES = 20;
    if (!GetPlayer()) return;
    const IDataSaver::Together together(Saver());
    MyFranchisePlayer& star = *GetPlayer();
    const int pay = MyPlayerMetadata.BaseBonusTpPerGamePerLevel;
    // Paid whether he played or not. Level 0 earns the pay once, level 2 three times.
    star.AddTrainingPoints(pay * (player.PlayerLevel + 1));
    // Rookies give back half of the pay, rounded down, in their first games: of a pay of 5 they
    // lose 2.
    if (player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE && player.SeasonGames < FIRST_GAMES) star.AddTrainingPoints(-(pay / 2));
    if (game) {
        star.AddTrainingPoints(Rules().GetGamePoints(*game, MyPlayerMetadata));
        star.OnGameEnd(game->Figures);
        CheckForBadges(player, game);
        CheckForSponsorRewards(player, *game);
        if (RandomExtension::RollD100() <= MyPlayerMetadata.ProbabilityToGetAFanPostGame) UnlockFamousFan(player);
    }
    // Messages and the rival don't depend on his having played, so they stand outside the block
    // above.
    CheckToSendConvincingMessage(season, team, player);
    IntroduceRival(season, team, player);
    SaveFranchisePlayer();
}

// Returns nothing on most grounds that can fail: he isn't in this club, it is too early or too
// late in the season, he has no sponsor, or the roll is against it.
std::optional<PreparedRandomEvent> MyPlayerEngine::GetRandomEvent(const PlayerProfile& profile, Season& season, const SportsTeam& team) {
    constexpr int FIRST_DAY = 4;
    const auto player = GetPlayerFromTeam(team);
    if (!player || season.IsInPlayoffs() || season.IsOffseason || season.CurrentDay < FIRST_DAY || GetPlayer()->SponsorId.isEmpty()) return {};
    if (RandomExtension::RollD100() >= MyPlayerMetadata.ProbabilityOfRandomEvent) return {};

    // A sponsor has one or two ideas a year. Drawn among all others, none of them comes back before the rest has had its turn.
    auto events = MyPlayerMetadata.GenericRandomEvents;
    if (const auto ofSponsor = MyPlayerMetadata.SponsorRandomEvents.find(GetPlayer()->SponsorId); ofSponsor != MyPlayerMetadata.SponsorRandomEvents.end())
        events.insert(events.end(), ofSponsor->second.begin(), ofSponsor->second.end());
    std::vector<QString> candidates;
    for (auto& event : events) {
        const auto* level = event.GetCondition(RandomEventCondition::FRANCHISE_PLAYER_LEVEL);
        const bool isOver = event.IsUnique && std::ranges::count(profile.ListUniqueEvents, event.Id) > 0;
        // An event without a level condition is open to all. One that asks for level 2 waits until
        // the second season with the sponsor, as the first counts as 1.
        if (!isOver && (!level || GetPlayer()->SponsorLevel >= level->Value)) candidates.push_back(event.Id);
    }
    // The text engine picks among ids, so the event is looked up again by the id drawn. An id that
    // matches nothing means no event today.
    const auto event = std::ranges::find(events, BaseProceduralTextEngine::Tell(candidates), &RandomEvent::Id);
    if (event == events.end()) return {};
    auto prepared = RandomEvents::GetInstance().PrepareRandomEvent(*event, profile, season, team, player);
    // Only the reward is removed; the choice itself can still be taken.
    for (auto& choice : prepared->Event.ListChoices)            // nobody becomes a friend twice
        std::erase_if(choice.ListRewards, [&](auto& reward) {
            return reward.RewardValueType == RandomEventReward::MY_PLAYER_FRIEND && std::ranges::count(GetPlayer()->ListFriendsId, reward.RewardFriendValue) > 0;
        });
    return prepared;
}

bool MyPlayerEngine::LeavesStadiumToClub(const Season& season) {
    // The mode is asked as well as the record, because the record outlives the player: once he has
    // become a coach, his old wish no longer counts.
    return !season.Rules().DoClubsRunStadiums || (season.SeasonConfig->IsMyFranchisePlayerMode && GetPlayer() && GetPlayer()->DoesNotWantToManageStadium);
}

// His skills stay what he has made them: the years only cost him his legs.
void MyPlayerEngine::OnSeasonEnd(Season& season, SportsTeam& team, const QString& championId) {
    if (!GetPlayer()) return;
    GetPlayer()->OnSeasonEnd();
    GiveRatings(season);
    if (const auto player = GetPlayerFromSeason(season)) OnSeasonEndForRival(season, team, *player, championId);
    // Saves the record only, not the season whose player has just been given his ratings.
    SaveFranchisePlayer();
}

// Answers what holds in every sport and hands the rest to the sport's rules, which must cope with
// a null game. It reads the record unchecked, so a career has to exist.
bool MyPlayerEngine::IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game) {
    const MyFranchisePlayer& star = *GetPlayer();
    switch (condition) {
    case UnlockCondition::SeasonGames: return player.SeasonGames >= value;
    case UnlockCondition::CareerGames: return player.PlayedGames() >= value;
    // One skill at the value is enough, the others may be low.
    case UnlockCondition::Train: return std::max({star.Stat1, star.Stat2, star.Stat3, star.Stat4, star.Stat5}) >= value;
    // The average is rounded down: skills of 3, 3, 3, 3 and 2 make 14 / 5 = 2, which doesn't meet
    // a value of 3.
    case UnlockCondition::AverageRating: return star.GetAverageRating() >= value;
    case UnlockCondition::Rings: return player.CupTitles >= value;
    case UnlockCondition::OwnedItemsCount: return int(star.ListOwnedItems.size()) >= value;
    // The value plays no part here. One item of exactly this rarity will do.
    case UnlockCondition::BuyEpicItem: return std::ranges::any_of(GetListOwnedItems(), [](auto& item) { return item.Rarity == MyPlayerItem::Epic; });
    case UnlockCondition::TotalFriendsCount: return star.GetFriendsCount() >= value;
    case UnlockCondition::SponsorFriendsCount: return int(star.ListFriendsId.size()) >= value;
    case UnlockCondition::CustomFriendsCount: return int(star.ListCustomFriends.size()) >= value;
    default: return Rules().IsConditionMet(player, condition, value, game);
    }
}

// The last badge of a category brings its reward.
void MyPlayerEngine::CheckForBadges(const SportsPlayer& player, const MyPlayerGame* game) {
    MyFranchisePlayer& star = *GetPlayer();
    for (auto& category : MyPlayerMetadata.BadgesCategories) {
        if (!category.IsFor(Rules().IsPitcher(player))) continue;
        bool hasNewBadge = false;
        for (auto& badge : category.ListBadges) {
            if (star.IsBadgeUnlocked(badge.Id) || !IsConditionMet(player, badge.Condition, badge.UnlockConditionValue, game)) continue;
            star.UnlockBadge(badge.Id);
            hasNewBadge = true;
        }
        // Without hasNewBadge a complete category would pay its reward again at each check.
        if (hasNewBadge && category.HasAllBadgesUnlocked(star)) star.AddTrainingPoints(category.RewardFranchisePoints);
    }
}

void MyPlayerEngine::CheckForSponsorRewards(const SportsPlayer& player, const MyPlayerGame& game) {
    MyFranchisePlayer& star = *GetPlayer();
    const auto* sponsor = MyPlayerMetadata.GetSponsorById(star.SponsorId);
    if (!sponsor) return;
    // A reward's place in the list is its tier, and a tier opens with the seasons spent with the
    // sponsor: at level 2 the first two can be earned. Unlike badges, they are paid again after
    // each game that meets their condition.
    for (int tier = 1; auto& reward : sponsor->GetListRewards(Rules().IsPitcher(player))) {
        if (star.SponsorLevel >= tier && IsConditionMet(player, reward.UnlockCondition, reward.UnlockConditionValue, &game)) {
            star.AddTrainingPoints(reward.FranchisePointsReward);
            star.OnSponsorRewardUnlocked(tier);
        }
        // Counts the rewards that were passed over too, or later ones would slip into a lower
        // tier.
        ++tier;
    }
}

std::shared_ptr<SportsTeam> MyPlayerEngine::AskForTrade(Season& season, SportsTeam& team) {
    const auto player = GetPlayerFromTeam(team);
    if (!player) return nullptr;
    // Set before the attempt and saved in either case, so a request that finds no club is used up
    // as well.
    GetPlayer()->HasAskedForTrade = true;
    const auto newTeam = Rules().Trade(season, team, player);
    if (newTeam) {
        player->AddPopularity(-1);
        // With 5 points here and 3 there the new club gets 5 and the old one is left with 0. With
        // 2 and 3 both keep what they have.
        if (team.SkillPoints > newTeam->SkillPoints) newTeam->SkillPoints = std::exchange(team.SkillPoints, 0);         // he has earned them
        newTeam->OrganizePositions();
        DataContainer::Instance().GetPlayer()->ChangeTeamInCareerMode(newTeam->Id);
    }
    SaveCareer(season);
    return newTeam;
}

// Gives him a new contract and drops the next one and all offers, so that no other is left beside
// it. Staying may bring a friend, a new club sends a welcome if there is a text. Saving is left to
// the caller.
void MyPlayerEngine::ProlongateContract(SportsTeam& team, bool isExtension, IPostmanEngine& postmanEngine) {
    const auto player = GetPlayerFromTeam(team);
    if (!player) return;
    player->CurrentContract = NewContract();
    player->NextContract = nullptr;
    player->ListOfferedContract.clear();
    GetPlayer()->OnContractNegotiated(GetPlayer()->GetAverageRating() * MyPlayerMetadata.ContractRenewalPointsPerRating);
    GetPlayer()->ShouldPlayChildIntro = false;
    if (isExtension) PotentiallyGetFriendAtEndOfSeason(team);
    else if (const QString text = ListExtensions::Sample(MyPlayerMetadata.ListNewTeamWelcomeMessages); !text.isEmpty())
        postmanEngine.SendMyPlayerWelcomeMessage(team, *player, text);
}

// The season ends first: its titles go to those who have won them.
void MyPlayerEngine::StayForNextSeason(Season& season, SportsTeam& team) {
    const IDataSaver::Together together(Saver());
    VoEngine::StartNextSeason(season, team);
    ProlongateContract(team, true, DataContainer::Instance().GetPostmanEngine());
    SaveCareer(season);
}

void MyPlayerEngine::MoveForNextSeason(Season& season, SportsTeam& team, SportsTeam& newTeam) {
    const IDataSaver::Together together(Saver());
    VoEngine::StartNextSeason(season, team);
    // Comes after the season's end, which still has to find him in his old club.
    VoEngine::ChangeTeamInFranchiseMode(season, *GetPlayer(), team, newTeam);
    SaveCareer(season);
}

bool MyPlayerEngine::CanForceRetirement(const SportsPlayer& player) const { return player.Age >= RETIREMENT_AGE; }

// Only marks the wish, which IsCareerFinished then reports. He leaves the club later, in
// PlayWithChild or StartCareerManager.
void MyPlayerEngine::ForceRetirement() {
    GetPlayer()->HasForcedRetirement = true;
    SaveFranchisePlayer();
}

bool MyPlayerEngine::IsCareerFinished(Season& season) {
    const auto player = GetPlayerFromSeason(season);
    return player && (GetPlayer()->HasForcedRetirement || player->Age > LAST_AGE);
}

// What the parent has learnt gives the child a start, at a club that chance chooses.
void MyPlayerEngine::PlayWithChild(Season& season, SportsTeam& team) {
    constexpr int POINTS_PER_TENTH = 100, FIRST_POINTS = 101;
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(Saver());
    const auto parent = GetPlayerFromTeam(team);
    // These and the talent are read now because AddBeginner replaces the parent's record with the
    // child's.
    const bool isChallengeMode = GetPlayer()->IsChallengeMode, hasNoStadium = GetPlayer()->DoesNotWantToManageStadium;
    const int talent = GetPlayer()->GetAverageRating() / 10;
    VoEngine::StartNextSeason(season, team);
    season.RetirePlayer(team, &team, *parent, container.GetPostmanEngine(), false);

    const auto newTeam = ListExtensions::Sample(season.GetListTeams());
    AddBeginner(season, *newTeam, NameOfChild(parent->Name), Rules().GetPosition(*parent), isChallengeMode);
    MyFranchisePlayer& child = *GetPlayer();
    child.DoesNotWantToManageStadium = hasNoStadium;
    child.HasSelectedCollegeIntro = child.HasPlayedCollegeIntro = child.ShouldPlayChildIntro = true;
    // A parent with an average of 67 has talent 6, which makes 600 + 101 = 701 points, besides
    // what the sport adds and what each beginner gets.
    child.AddTrainingPoints(POINTS_PER_TENTH * talent + FIRST_POINTS + Rules().GetChildsPoints());
    // Each skill is trained by the same talent for free, so the points above remain his to spend.
    for (int skill = 0; skill < MyFranchisePlayer::SKILLS; ++skill) child.TrainPlayer(skill, talent, MyPlayerMetadata, true);
    GiveRatings(season);
    for (auto& other : season.GetListTeams()) other->SkillPoints = 0;
    container.GetPlayer()->ChangeTeamInCareerMode(newTeam->Id);
    SaveCareer(season);
}

// He stays where he has played, and the league becomes a coach's.
void MyPlayerEngine::StartCareerManager(Season& season, SportsTeam& team) {
    const IDataSaver::Together together(Saver());
    const auto player = GetPlayerFromTeam(team);
    VoEngine::StartNextSeason(season, team);
    season.RetirePlayer(team, &team, *player, DataContainer::Instance().GetPostmanEngine(), false);
    season.SeasonConfig->IsMyFranchisePlayerMode = season.SeasonConfig->CanPlayMpMode = false;
    season.SeasonConfig->AreSkillsForcedEnabled = true;
    for (auto& other : season.GetListTeams()) other->SkillPoints = 0;
    // The pointer taken at the top keeps the player alive after he has retired, so his name can
    // still be read.
    team.CoachName = player->Name;
    SaveCareer(season);
}

// The reference leads into the engine's own list: a new message may move its elements, and
// RestartGame ends it.
const std::vector<PostmanMessage>& MyPlayerEngine::GetInboxMessages() {
    if (!listInboxMessages) listInboxMessages = Saver().Load<std::vector<PostmanMessage>>(PREFS_MY_FRANCHISE_INBOX, true);
    return *listInboxMessages;
}

void MyPlayerEngine::ReadMessagesFromFriend(const QString& friendId) {
    // Called only to have the list loaded before it is dereferenced.
    GetInboxMessages();
    bool hasRead = false;
    // The exchange marks the message and tells whether it was unread, so storage is written only
    // if something has changed.
    for (auto& message : *listInboxMessages)
        if (message.tagId == friendId) hasRead |= !std::exchange(message.IsRead, true);
    if (hasRead) Saver().Save(PREFS_MY_FRANCHISE_INBOX, *listInboxMessages, true);
}

void MyPlayerEngine::SendFriendMessage(const QString& friendId, const std::vector<QString>& texts, const Tokens& tokens) {
    if (texts.empty()) return;
    GetInboxMessages();
    const QString text = BaseProceduralTextEngine::Tell(texts);
    const IDataSaver::Together together(Saver());
    // The values go in by position and must follow the order of the message's fields. The friend's
    // id serves as the tag by which ReadMessagesFromFriend finds it.
    listInboxMessages->push_back({RandomExtension::GenerateShortId(), friendId, "Conversation",
                                  DataContainer::Instance().ProceduralTextEngine.Write(text, tokens), {}, friendId, {}, false});
    GetPlayer()->HasNewMessages = true;
    Saver().Save(PREFS_MY_FRANCHISE_INBOX, *listInboxMessages, true);
    SaveFranchisePlayer();
}
