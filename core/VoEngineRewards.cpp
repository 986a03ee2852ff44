#include "DataContainer.h"
#include "FrontOfficeEngine.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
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
constexpr int SHINY_CHANCE = 5, REWARD_CONTRACT_YEARS = 2;
}

std::shared_ptr<SportsPlayer> VoEngine::AddLegendaryPlayerToTeam(SportsTeam& team, bool isFromShop, const QString& specificLegendId) {
    auto legends = Sport::Current().GetLegends();
    const auto wanted = std::ranges::find(legends, specificLegendId, &SportsPlayer::UniqueId);
    if (!specificLegendId.isEmpty() && wanted != legends.end()) return AddLegendaryPlayerToTeam(team, *wanted, isFromShop);
    std::erase_if(legends, [](auto& legend) { return !Sport::Current().CanBeReward(*legend); });
    return AddLegendaryPlayerToTeam(team, ListExtensions::Sample(legends), isFromShop);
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
    if (team.Id == container.getPlayerTeamId()) container.GetPlayer()->AddCollectedLegend(legend->UniqueId);
    return legend;
}

std::shared_ptr<SportsPlayer> VoEngine::AddSoccerLegendaryPlayer(SportsTeam& team, bool isFromShop, int tiers) {
    auto legends = Sport::Of(GameType::Soccer).GetLegends();
    std::erase_if(legends, [&](auto& legend) { return Sport::Of(GameType::Soccer).GetLegendaryTiers(*legend) != tiers; });
    return AddLegendaryPlayerToTeam(team, ListExtensions::Sample(legends), isFromShop);
}

QString VoEngine::ApplyRandomEventRewards(Season& season, SportsTeam& coachTeam, RandomEvent& randomEvent, int choiceIndex) {
    if (choiceIndex < 0 || choiceIndex >= int(randomEvent.ListChoices.size())) return {};
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    const QString next = ApplyEventReward(season, coachTeam, randomEvent.SelectedPlayer.get(), randomEvent.ListChoices[choiceIndex].ListRewards, {});
    const auto player = DataContainer::Instance().GetPlayer();
    if (const auto saved = randomEvent.OnChoicePicked(choiceIndex)) player->ListSavedEventsData.push_back(*saved);
    if (randomEvent.IsUnique) player->ListUniqueEvents.push_back(randomEvent.Id);
    SaveSeasonAndPlayer(season, false);
    return next;
}

QString VoEngine::ApplyEventReward(Season& season, SportsTeam& coachTeam, SportsPlayer* player, const std::vector<RandomEventReward>& rewards,
                                   QString nextRandomEventId) {
    auto& container = DataContainer::Instance();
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
        if (player && reward.Trait) WillEngine::GetInstance().AddTraitToPlayer(*player, coachTeam, *reward.Trait);
        break;
    case RandomEventReward::TRAIT_REMOVE:
        if (player && reward.Trait) WillEngine::GetInstance().RemoveTraitFromPlayer(*player, *reward.Trait);
        break;
    case RandomEventReward::ZODERURIVU_CHALLENGE: container.GetPlayer()->PrepareZoderurivuChallenge(); break;
    case RandomEventReward::OTHER_EVENT: nextRandomEventId = reward.RandomEventId; break;
    case RandomEventReward::INJURY:
        if (player) player->GetAnInjury(false, reward.RewardValue);
        break;
    case RandomEventReward::MY_PLAYER_TP:
        if (container.Type == GameType::Baseball) MyPlayerEngine::GetInstance().AddTrainingPoints(season, reward.RewardValue);
        break;
    case RandomEventReward::MY_PLAYER_FRIEND:
        if (container.Type == GameType::Baseball) MyPlayerEngine::GetInstance().AddFriend(reward.RewardFriendValue);
        break;
    case RandomEventReward::PERSONA_MESSAGE: {
        auto& persona = container.GetPersonaEngine();
        const auto reporter = persona.GetRandomReporter();
        persona.AddGenericMessage(reporter, persona.Write(reward.PersonaMessageToPost, {{"PLAYER", player ? player->Name.toHtmlEscaped() : ""}}));
        break;
    }
    case RandomEventReward::POSTMAN_MESSAGE: {
        const QString letter = container.ProceduralTextEngine.ReplaceAllProceduralText(reward.PostmanMessageToPost);
        container.GetPostmanEngine().SendGenericMessage(container.StringProvider->GetString("trade_inbox_sender", coachTeam.City),
                                                        coachTeam.teamCompleteName(), letter, {}, false);
        break;
    }
    }
    return nextRandomEventId;
}

void VoEngine::AddTrainingPoints(SportsTeam& team, int amount, const QString& source) {
    team.AddTrainingPoints(amount);
    IAnalyticsSender& analytics = *DataContainer::Instance().AnalyticsSender;
    if (amount > 0) analytics.OnTrainingPointsEarned(amount, source);
    else analytics.OnTrainingPointsSpent(-amount, source);
}

QCoro::Task<bool> VoEngine::UnlockLogo(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> team, TeamName logo) {
    const auto player = DataContainer::Instance().GetPlayer();
    if (!player || player->HasUnlockedLogo(logo) || team->TrainingPoints < logo.LogoPrice) co_return false;
    team->AddTrainingPoints(-logo.LogoPrice);
    player->UnlockLogo(logo);
    co_await SaveSeasonAndPlayerAsync(season, false);
    co_return true;
}

QCoro::Task<> VoEngine::LevelUpFavoritePlayer(std::shared_ptr<Season> season, std::shared_ptr<SportsTeam> coachTeam,
                                              std::shared_ptr<SportsPlayer> player) {
    {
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
    container.SaveMinorTeam();
    container.ClearListRetiredPlayers();
    newTeam.CoachName = std::exchange(coachTeam.CoachName, container.ProceduralTextEngine.ProceduralTextMetadata.ListLastNames.GenerateText());
    container.GetPlayer()->ChangeTeamInCareerMode(newTeam.Id);
    SaveSeasonAndPlayer(season, false);
    container.GetPostmanEngine().SendNewCoachTeamWelcomeCareerModeMessage(coachTeam, newTeam);
    container.GetPostmanEngine().SendCoachChangedTeamCareerModeMessage(coachTeam, newTeam);
}
