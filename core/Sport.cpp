#include "Sport.h"
#include "DataContainer.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "JsonConverter.h"
#include "TeamData.h"

Sport& Sport::Current() { return Of(DataContainer::Instance().Type); }

std::shared_ptr<IPostmanEngine> Sport::MakePostmanEngine() const { return std::make_shared<IPostmanEngine>(); }
std::shared_ptr<IPersonaEngine> Sport::MakePersonaEngine() const { return std::make_shared<IPersonaEngine>(); }
std::shared_ptr<ITavrelEngine> Sport::MakeTavrelEngine() const { return std::make_shared<ITavrelEngine>(); }
std::shared_ptr<INeverendingEngine> Sport::MakeNeverendingEngine() const { return std::make_shared<INeverendingEngine>(); }
std::vector<City> Sport::GetCities(const SeasonConfig&) const { return DataContainer::Instance().GetTeamData().listCities; }
std::shared_ptr<TeamData> Sport::ReadTeamData() const { return std::make_shared<TeamData>(JsonConverter::FromResFile<TeamData>("Data/teams")); }
