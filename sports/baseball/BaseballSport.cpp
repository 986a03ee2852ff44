#include "BaseballSport.h"
#include "BasePersonaEngine.h"
#include "BasePostmanEngine.h"
#include "BaseTavrelEngine.h"
#include "BaseballAwarder.h"
#include "BaseballDataContainer.h"
#include "BaseballDraftClass.h"
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "BaseballMinorTeam.h"
#include "BaseballSeason.h"
#include "BaseballSeasonHistory.h"
#include "FreeAgentFinder.h"
#include "JsonConverter.h"

const Awarder& BaseballSport::GetAwarder() const {
    static const BaseballAwarder awarder;
    return awarder;
}

std::shared_ptr<SportsTeam> BaseballSport::MakeTeam(const QString& city, const QString& name, const QString& color) const {
    return std::make_shared<BaseballTeam>(city, name, color);
}

std::shared_ptr<Season> BaseballSport::MakeSeason() const { return std::make_shared<BaseballSeason>(); }
std::shared_ptr<SeasonConfig> BaseballSport::MakeConfig() const { return std::make_shared<BaseballSeasonConfig>(); }
std::shared_ptr<MinorTeam> BaseballSport::MakeMinorTeam() const { return std::make_shared<BaseballMinorTeam>(); }
std::shared_ptr<DraftClass> BaseballSport::MakeDraftClass() const { return std::make_shared<BaseballDraftClass>(); }
std::shared_ptr<CommonDraftEngine> BaseballSport::MakeDraftEngine() const { return std::make_shared<BaseballDraftEngine>(); }

SportsTeam::Rosters BaseballSport::ReadRosters(const SeasonConfig&) const {
    return JsonConverter::HasResource("Data/baseball/rosters") ? JsonConverter::FromResFile<SportsTeam::Rosters>("Data/baseball/rosters") : SportsTeam::Rosters();
}

std::shared_ptr<SportsSeasonHistory> BaseballSport::DescribeYear(Season& season, const SportsTeam& coachTeam, int year) const {
    const auto& stats = *season.GetTeamStatsById(coachTeam.Id);
    const bool wasInPlayoffs = std::ranges::count(season.ListPlayoffsTeamIds, coachTeam.Id) > 0;
    const auto history = std::make_shared<BaseballSeasonHistory>(year, season.PlayoffsChampionTeamId, wasInPlayoffs, coachTeam.Id, stats.Wins, stats.Loses);
    history->SetSeasonStats(dynamic_cast<BaseballSeason&>(season));
    return history;
}

std::shared_ptr<SeasonStatsHistory> BaseballSport::DescribePlayers(Season& season, const SportsTeam& coachTeam, int year) const {
    return std::make_shared<BaseballSeasonStatsHistory>(dynamic_cast<BaseballSeason&>(season), year, coachTeam.Id);
}

// Before somebody has written for them the league is silent.
std::shared_ptr<IPostmanEngine> BaseballSport::MakePostmanEngine() const { return std::make_shared<BasePostmanEngine>(); }
std::shared_ptr<IPersonaEngine> BaseballSport::MakePersonaEngine() const {
    constexpr const char* TEXTS = "Data/baseball/persona";
    return JsonConverter::HasResource(TEXTS) ? std::make_shared<BasePersonaEngine>(TEXTS) : Sport::MakePersonaEngine();
}
std::shared_ptr<ITavrelEngine> BaseballSport::MakeTavrelEngine() const {
    constexpr const char* TEXTS = "Data/baseball/tavrel";
    return JsonConverter::HasResource(TEXTS) ? std::make_shared<BaseTavrelEngine>(TEXTS) : Sport::MakeTavrelEngine();
}

void BaseballSport::RestartGame() { BaseballDataContainer::Instance().RestartGame(); }
bool BaseballSport::HasCurrentGame() const { return BaseballDataContainer::Instance().GetCurrentGame() != nullptr; }
void BaseballSport::DeleteCurrentGame() { BaseballDataContainer::Instance().SaveCurrentGame(nullptr); }

// A club pays a star's price only for somebody who will win it matches.
double BaseballSport::AdjustOfferPrice(const SportsPlayer& player, double price) const {
    constexpr double STAR_PRICE = 30, STAR_WAR = 5, PER_WAR = 6;
    const double war = player.GetProjectedWar();
    return price >= STAR_PRICE && war < STAR_WAR && dynamic_cast<const BaseballBatter*>(&player) ? std::floor(PER_WAR * std::max(0.0, war)) : price;
}

// A club looks for whom it lacks: batters, starters, relievers. With all of them there, money finds one great batter.
bool BaseballSport::SearchForFreeAgents(SportsTeam& sportsTeam, const std::vector<std::shared_ptr<SportsPlayer>>& players, int offseasonDay, bool) {
    using namespace BaseballGameConsts;
    constexpr int MAX_OFFERS = 3, BIG_PLAYER_PRICE = 9;
    constexpr double MONEY_FOR_BIG_PLAYER = 5;
    const auto& team = dynamic_cast<const BaseballTeam&>(sportsTeam);
    const int batters = std::max(0, MIN_BATTERS_COUNT - int(team.listBatters.size())), starters = std::max(0, IDEAL_STARTERS_COUNT - int(team.ListStarters().size())),
              relievers = std::max(0, IDEAL_RELIEVERS_COUNT - int(team.ListRelievers().size())), open = batters + starters + relievers;
    double money = team.moneyForFreeAgents();
    if (money <= 0 || (open == 0 && money < MONEY_FOR_BIG_PLAYER)) return true;

    auto needs = team.listTeamNeeds();
    std::ranges::stable_sort(needs, std::greater(), &SportsTeam::Need::second);
    const double budget = open >= 2 ? std::floor(money / open) : open == 1 ? -1 : money;
    for (int offers = 0; auto& need : needs) {
        const bool isStarter = need.first == BaseballPitcher::STARTER_POSITION_LETTERS, isReliever = need.first == BaseballPitcher::RELIEVER_POSITION_LETTERS;
        const bool isWanted = open == 0 ? !isStarter && !isReliever : isStarter ? starters > 0 : isReliever ? relievers > 0 : batters > 0;
        if (need.second <= 0 || !isWanted) continue;
        std::vector<std::shared_ptr<SportsPlayer>> candidates;
        std::ranges::copy_if(players, std::back_inserter(candidates), [&](auto& player) {
            return open == 0 ? !dynamic_cast<const BaseballPlayer&>(*player).IsPitcher() && player->GetPlayerPriceForTrade() > BIG_PLAYER_PRICE
                             : player->IsPlayingAtPosition(need.first);
        });
        const auto offer = FreeAgentFinder::GetPlayerForOffer(team, candidates, need, money, offseasonDay > GameConsts::OFFSEASON_DAY_BEFORE_MAX_BUDGET, budget);
        if (offer.Player) {
            offer.Player->ListOfferedContract.push_back(offer.Contract);
            money -= offer.Contract->money;
            ++offers;
        }
        if (open == 0 || offers == MAX_OFFERS) break;
    }
    return true;
}
