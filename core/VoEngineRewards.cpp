/*
 * Hands out legends, event rewards, training points and logos, and moves a coach or a franchise
 * player to another club. The ways to a legend, by id or by tier, end in one overload, which gives
 * him a new id, a contract and a place in the squad. ApplyRandomEventRewards checks the choice,
 * lets ApplyEventReward carry out its rewards one after another, then records the event and saves.
 * ChangeTeamInFranchiseMode doesn't call SaveSeasonAndPlayer, so its caller has to see to that.
 */
#include "AchievementsEngine.h"
#include "DataContainer.h"
#include "FrontOfficeEngine.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "RandomEvent.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "VoEngine.h"
#include "WillEngine.h"

namespace {

// A roll up to 5 makes a legend shiny, 6 no longer does. The years hold for legends that don't
// come from the shop.
constexpr int SHINY_CHANCE = 5, REWARD_CONTRACT_YEARS = 2;

// What it takes to have seen everything.
constexpr std::pair<const char*, Achievement::Number> EVENT_ACHIEVEMENTS[] = {
    {"1c915ff7-5825-431d-9c38-1033aab0b6d6", Achievement::WEDDING}, {"399639a7-bf6b-455b-ab12-9c14956da8dd", Achievement::SWEET},
    {"cc3f07e0-4358-4fe8-8a07-f047cad068b4", Achievement::KNIFE_AND_FORK}, {"baeba89a-3a2c-46f0-b538-36d82cd23fec", Achievement::FENCE},
    {"5282dc84-f8e1-48f9-9abb-72c35a86e97b", Achievement::MUSEUM}, {"514a64f6-66cd-4263-b534-67328a13b5ab", Achievement::FILM},
    {"caa42bf1-4bb6-4c8e-b64f-5c86d4ecf17b", Achievement::FARM}, {"a72ab751-7272-4630-aec5-3672a70d6d2e", Achievement::MURAL}};

}

// Nobody meets himself at training: whom a club has already got gives way to another one like him, as long as there is any.
std::shared_ptr<SportsPlayer> VoEngine::AddLegendaryPlayerToTeam(SportsTeam& team, bool isFromShop, const QString& specificLegendId) {
    Sport& sport = Sport::Current();
    auto legends = sport.GetLegends();
    // An empty id and one that no legend has both end at legends.end(), and a random legend is
    // drawn instead.
    const auto wanted = specificLegendId.isEmpty() ? legends.end() : std::ranges::find(legends, specificLegendId, &SportsPlayer::UniqueId);
    // A replacement comes from the same group as the wanted legend, reward or not. This has to be
    // worked out before the erasing below, which makes the iterator wanted invalid.
    const bool isReward = wanted == legends.end() || sport.CanBeReward(**wanted);
    const auto isNew = [&](auto& legend) { return !team.HasLegend(*legend); };
    if (wanted != legends.end() && isNew(*wanted)) return AddLegendaryPlayerToTeam(team, *wanted, isFromShop);

    std::erase_if(legends, [&](auto& legend) { return sport.CanBeReward(*legend) != isReward; });
    // Legends the club has are left out only while another remains. If it has them all, the pool
    // stays whole and the club may get a double.
    if (std::ranges::any_of(legends, isNew)) std::erase_if(legends, std::not_fn(isNew));
    return AddLegendaryPlayerToTeam(team, sport.DrawLegend(legends), isFromShop);
}

std::shared_ptr<SportsPlayer> VoEngine::AddLegendaryPlayerToTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& legend, bool isFromShop) {
    if (!legend) return nullptr;
    legend->GenerateNewId();
    legend->IsShiny = RandomExtension::RollD100() <= SHINY_CHANCE;
    if (const auto season = DataContainer::Instance().GetSeason()) legend->Gender = season->GetPlayersGender();
    const int years = isFromShop ? Sport::Current().GetShopContractYears() : REWARD_CONTRACT_YEARS;
    legend->CurrentContract = std::make_shared<SportsContract>(years, 0, false, false);
    team.AddNewPlayer(legend, false);
    auto& container = DataContainer::Instance();
    // Only a legend for the user's own club enters the collection; other clubs can receive one
    // without a trace there.
    if (team.Id == container.getPlayerTeamId()) container.GetPlayer()->AddCollectedLegend(legend->UniqueId);
    return legend;
}

// The legends and their tiers are soccer's whatever sport is open, but the contract years for the
// shop come from the current sport. Only an exact match of tiers is kept.
std::shared_ptr<SportsPlayer> VoEngine::AddSoccerLegendaryPlayer(SportsTeam& team, bool isFromShop, int tiers) {
    auto legends = Sport::Of(GameType::Soccer).GetLegends();
    std::erase_if(legends, [&](auto& legend) { return Sport::Of(GameType::Soccer).GetLegendaryTiers(*legend) != tiers; });
    return AddLegendaryPlayerToTeam(team, ListExtensions::Sample(legends), isFromShop);
}

QString VoEngine::ApplyRandomEventRewards(Season& season, SportsTeam& coachTeam, const PreparedRandomEvent& event, int choiceIndex) {
    // With an index of -1, or 3 where there are three choices, nothing is applied, recorded or
    // saved.
    if (choiceIndex < 0 || choiceIndex >= int(event.Event.ListChoices.size())) return {};
    // Held to the end, so the rewards, the player's records and the season fall under one guard;
    // SaveSeasonAndPlayer opens its own inside it.
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    const QString next = ApplyEventReward(season, coachTeam, event.SelectedPlayer.get(), event.Event.ListChoices[choiceIndex].ListRewards,
                                          event.GetTokens(coachTeam, true), {});
    // The records made from here on must come before the save below, or they would be missing from
    // it.
    const auto player = DataContainer::Instance().GetPlayer();
    if (const auto saved = event.OnChoicePicked(choiceIndex)) player->ListSavedEventsData.push_back(*saved);
    if (event.Event.IsUnique) player->ListUniqueEvents.push_back(event.Event.Id);
    for (auto& [eventId, achievement] : EVENT_ACHIEVEMENTS)
        if (event.Event.Id == eventId) AchievementsEngine::GetInstance().UnlockAchievement(season, achievement, true);
    SaveSeasonAndPlayer(season, false);
    return next;
}

// Carries out the rewards in their order. Where player is null, morale and energy go to the whole
// team, while popularity, nickname, traits and injury are passed over. The returned id is the one
// handed in unless an OTHER_EVENT replaces it; with several, the last counts.
QString VoEngine::ApplyEventReward(Season& season, SportsTeam& coachTeam, SportsPlayer* player, const std::vector<RandomEventReward>& rewards,
                                   const std::vector<std::pair<QString, QString>>& tokens, QString nextRandomEventId) {
    auto& container = DataContainer::Instance();
    auto& will = WillEngine::GetInstance();
    const Pronouns about = player ? Pronouns(*player) : Pronouns();
    for (auto& reward : rewards) switch (reward.RewardValueType) {
    case RandomEventReward::TRAINING_POINTS: coachTeam.AddTrainingPoints(reward.RewardValue); break;
    case RandomEventReward::STADIUM_MONEY: {
        auto& stadiums = StadiumEngine::GetInstance().StadiumContainer;
        if (auto* stadium = stadiums.GetStadiumByTeamId(coachTeam.Id)) stadium->AddMoney(reward.RewardValue, false);
        stadiums.SaveListStadiums();
        break;
    }
    case RandomEventReward::MORALE:
        if (player) player->addOrRemoveMorale(reward.RewardValue);
        else coachTeam.ApplyMoraleBonus(reward.RewardValue);
        break;
    case RandomEventReward::ENERGY:
        if (player) player->addOrRemoveEnergy(reward.RewardValue);
        else coachTeam.ApplyEnergyBonus(reward.RewardValue);
        break;
    case RandomEventReward::POPULARITY:
        if (player) player->AddPopularity(reward.RewardValue);
        break;
    case RandomEventReward::FANS: coachTeam.AddPopularity(reward.RewardValue); break;
    case RandomEventReward::NICKNAME:
        if (player && player->Nickname.isEmpty() && !reward.RewardStringValue.isEmpty()) player->Nickname = reward.RewardStringValue;
        break;
    case RandomEventReward::TRAIT:
        // An id that stands for no trait gives null and is passed over, as is a missing player.
        if (const auto* trait = will.GetTraitMetadataById(reward.RewardStringValue); player && trait) will.AddTraitToPlayer(*player, coachTeam, *trait);
        break;
    case RandomEventReward::TRAIT_REMOVE:
        if (const auto* trait = will.GetTraitMetadataById(reward.RewardStringValue); player && trait) will.RemoveTraitFromPlayer(*player, *trait);
        break;
    case RandomEventReward::ZODERURIVU_CHALLENGE: container.GetPlayer()->PrepareZoderurivuChallenge(); break;
    case RandomEventReward::OTHER_EVENT: nextRandomEventId = reward.RandomEventId; break;
    case RandomEventReward::INJURY:
        if (player) player->GetAnInjury(false, reward.RewardValue);
        break;
    case RandomEventReward::MY_PLAYER_TP:
        if (season.SeasonConfig->IsMyFranchisePlayerMode) MyPlayerEngine::GetInstance().AddTrainingPoints(season, reward.RewardValue);
        break;
    case RandomEventReward::MY_PLAYER_FRIEND:
        if (season.SeasonConfig->IsMyFranchisePlayerMode) MyPlayerEngine::GetInstance().AddFriend(reward.RewardFriendValue);
        break;
    case RandomEventReward::PERSONA_MESSAGE: {
        auto& persona = container.GetPersonaEngine();
        persona.AddGenericMessage(persona.GetRandomReporter(), StringExtensions::UcFirst(persona.Write(reward.PersonaMessageToPost, tokens, about)));
        break;
    }
    case RandomEventReward::POSTMAN_MESSAGE: {
        const QString letter = StringExtensions::UcFirst(container.ProceduralTextEngine.Write(reward.PostmanMessageToPost, tokens, about));
        container.GetPostmanEngine().SendGenericMessage(reward.PostmanSender, reward.PostmanSubject, letter, {}, false);
        break;
    }
    }
    return nextRandomEventId;
}

void VoEngine::AddTrainingPoints(SportsTeam& team, int amount, const QString& source) {
    team.AddTrainingPoints(amount);
    IAnalyticsSender& analytics = *DataContainer::Instance().AnalyticsSender;
    // Spending comes as a negative amount and is reported as a positive one: -30 becomes 30 points
    // spent. An amount of 0 counts as spent too.
    if (amount > 0) analytics.OnTrainingPointsEarned(amount, source);
    else analytics.OnTrainingPointsSpent(-amount, source);
}

// The pointers and the logo are taken by value, since they have to outlast the wait for the saver.
QCoro::Task<bool> VoEngine::UnlockLogo(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> team, TeamName logo) {
    const auto player = DataContainer::Instance().GetPlayer();
    // All conditions are checked before anything is paid. Points equal to the price are enough: 50
    // points pay for a logo of 50.
    if (!player || player->HasUnlockedLogo(logo) || team->TrainingPoints < logo.LogoPrice) co_return false;
    team->AddTrainingPoints(-logo.LogoPrice);
    player->UnlockLogo(logo);
    co_await SaveSeasonAndPlayerAsync(season, false);
    co_return true;
}

QCoro::Task<> VoEngine::LevelUpFavoritePlayer(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> coachTeam,
                                              std::shared_ptr<SportsPlayer> player) {
    {
        // The inner block closes this guard before the wait, so the wait covers a finished bundle
        // and not one still open.
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        PlayerGoalsEngine::GetInstance().LevelUpPlayer(*coachTeam, *player);
        SaveSeasonAndPlayer(*season, false);
    }
    co_await DataContainer::Instance().DataSaver->Written();
}

void VoEngine::ChangeTeamInFranchiseMode(Season& season, const MyFranchisePlayer& franchisePlayer, SportsTeam& coachTeam, SportsTeam& newTeam) {
    const auto player = season.GetPlayerById(franchisePlayer.PlayerId);
    if (!player) return;
    coachTeam.RemoveGivenPlayers({player});
    newTeam.AddNewPlayer(player, false);
    // The larger sum of skill points goes along and isn't added up: 12 against 5 leaves the new
    // club 12 and the old one 0, 3 against 5 changes neither.
    if (coachTeam.SkillPoints > newTeam.SkillPoints) newTeam.SkillPoints = std::exchange(coachTeam.SkillPoints, 0);
    auto& container = DataContainer::Instance();
    MyPlayerEngine::GetInstance().ProlongateContract(newTeam, false, container.GetPostmanEngine());
    container.GetPlayer()->ChangeTeamInCareerMode(newTeam.Id);
}

void VoEngine::ChangeTeamInCareerMode(Season& season, SportsTeam& coachTeam, SportsTeam& newTeam) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    ScoutingEngine::GetInstance().ChangeTeamInCareerMode();
    FrontOfficeEngine::GetInstance().ChangeTeamInCareerMode();
    if (const auto minorTeam = container.GetMinorTeam()) {
        // Recalls go to the old club, so this has to happen before the minor team is handed to the
        // new one.
        for (auto& player : minorTeam->GetListPlayers()) minorTeam->RecallPlayerFromMinorTeam(coachTeam, player);
        minorTeam->ChangeTeamInCareerMode(newTeam);
    }
    container.SaveMinorTeam();
    container.ClearListRetiredPlayers();
    // The coach's name moves to the new club in one step, and the old club gets a drawn last name
    // in its place.
    newTeam.CoachName = std::exchange(coachTeam.CoachName, container.ProceduralTextEngine.ProceduralTextMetadata.ListLastNames.GenerateText());
    container.GetPlayer()->ChangeTeamInCareerMode(newTeam.Id);
    SaveSeasonAndPlayer(season, false);
    container.GetPostmanEngine().SendNewCoachTeamWelcomeCareerModeMessage(coachTeam, newTeam);
    container.GetPostmanEngine().SendCoachChangedTeamCareerModeMessage(coachTeam, newTeam);
}
