/*
 * Gives the answers that hold for a sport unless its own class overrides them, and finds the sport
 * that is played or the one a season belongs to. The make methods return a new object of the
 * common kind at each call. The steps around a deal, the price by figures and the division of
 * cities into conferences have their usual rules here.
 */
#include "Sport.h"
#include "CommonDraftEngine.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Scenario.h"
#include "Season.h"
#include "SportData.h"
#include "SportTables.h"
#include "TeamData.h"
#include "Trader.h"

Sport& Sport::Current() { return Of(CurrentType()); }
GameType Sport::CurrentType() { return DataContainer::Instance().Type; }

// Nobody else knows how they are read, but they always say less.
double Sport::GetPriceByFigures(const SportsPlayer&, double price) const { return NumberExtensions::RoundHalfToEven(price * RandomExtension::NextDouble(0.75, 0.95)); }

// Makes a new season of one sport after the other and compares the exact class, so a class derived
// from a sport's season doesn't count as that sport's.
GameType Sport::TypeOf(const Season& season) {
    const auto types = All();
    const auto type = std::ranges::find_if(types, [&](GameType type) { return typeid(*Of(type).MakeSeason()) == typeid(season); });
    if (type == types.end()) throw std::runtime_error("A season of an unknown sport");
    return *type;
}

QString Sport::GetName(GameType type) {
    // The number of the type is the place in the list, so the order must follow GameType and a new
    // type needs its name here.
    static constexpr const char* NAMES[] = {"baseball", "basketball", "football", "hockey", "soccer", "racing"};
    return NAMES[int(type)];
}

QString Sport::GetLabel(GameType type) { return DataContainer::Instance().StringProvider->GetStringArray("sports").value(int(type)); }

const SportTables& Sport::Tables() const {
    // One object, made at the first call and shared by the sports without tables of their own.
    static const SportTables usual;
    return usual;
}

std::shared_ptr<IPostmanEngine> Sport::MakePostmanEngine() const { return std::make_shared<IPostmanEngine>(); }
std::shared_ptr<IPersonaEngine> Sport::MakePersonaEngine() const { return std::make_shared<IPersonaEngine>(); }
std::shared_ptr<ITavrelEngine> Sport::MakeTavrelEngine() const { return std::make_shared<ITavrelEngine>(); }
std::shared_ptr<INeverendingEngine> Sport::MakeNeverendingEngine() const { return std::make_shared<INeverendingEngine>(); }
std::shared_ptr<CommonDraftEngine> Sport::MakeDraftEngine() const { return std::make_shared<CommonDraftEngine>(); }
std::shared_ptr<SeasonConfig> Sport::MakeConfig() const { return std::make_shared<SeasonConfig>(); }
std::shared_ptr<TeamData> Sport::ReadTeamData() const { return std::make_shared<TeamData>(SportData::Read<TeamData>("teams")); }

std::shared_ptr<SportsPlayer> Sport::DrawLegend(const std::vector<std::shared_ptr<SportsPlayer>>& legends) const { return ListExtensions::Sample(legends); }

bool Sport::CarryOut(const Trader::Deal& deal, const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam) const {
    // A refused deal ends here, before the history and the message.
    if (!Trader::ValidateTrade(rules, coachTeam, secondTeam, deal.Given, deal.Received, deal.GivenPicks, deal.ReceivedPicks)) return false;
    Trader::AddTradeHistory(coachTeam, secondTeam, deal.Given, deal.Received, deal.GivenPicks, deal.ReceivedPicks);
    DataContainer::Instance().GetPersonaEngine().AddTradeMessage(coachTeam, secondTeam, deal.Given, deal.Received);
    return true;
}

// They are listed from west to east, and so are the conferences.
std::vector<Scenario> Sport::FindOwnScenarios() const { return {}; }
std::vector<City> Sport::GetCities(const SeasonConfig& config) const {
    static constexpr int FROM_WEST_TO_EAST[] = {SportsTeam::CONFERENCE_WEST, SportsTeam::CONFERENCE_CENTRAL, SportsTeam::CONFERENCE_EAST};
    // A copy, so the conferences set below don't change the team data.
    auto cities = DataContainer::Instance().GetTeamData().listCities;
    const std::size_t conferences = GetRules(config).Conferences;
    for (std::size_t i = 0; i < cities.size(); ++i) {
        // Multiplied before it is divided: of 30 cities in 2 conferences, index 14 gives 28 / 30 =
        // 0 and index 15 gives 1.
        const std::size_t part = i * conferences / cities.size();
        // With two conferences part 1 becomes 2, which is east, and central is left out. The list
        // has room for one to three.
        cities[i].conference = FROM_WEST_TO_EAST[conferences == 2 ? 2 * part : part];
    }
    return cities;
}
