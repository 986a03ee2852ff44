#include "SoccerSport.h"
#include "ArcadeEngine.h"
#include "BasePersonaEngine.h"
#include "BaseTavrelEngine.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "JsonConverter.h"
#include "MyPlayerSoccerEngine.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerMinorTeam.h"
#include "SoccerPostmanEngine.h"
#include "SoccerSeason.h"
#include "SoccerTeamData.h"
#include "SoccerTrader.h"
#include "SoccerVoEngine.h"

namespace {

QString OfPosition(const char* texts, const SportsPlayer& player) {
    const auto* footballer = dynamic_cast<const SoccerPlayer*>(&player);
    return footballer ? DataContainer::Instance().StringProvider->GetStringArray(texts).value(footballer->Position) : "";
}

}

std::shared_ptr<TeamData> SoccerSport::ReadTeamData() const {
    return std::make_shared<SoccerTeamData>(JsonConverter::FromResFile<SoccerTeamData>("Data/teams"));
}

std::shared_ptr<MinorTeam> SoccerSport::MakeMinorTeam() const {
    const auto team = std::make_shared<SoccerMinorTeam>();
    if (const auto season = SoccerDataContainer::Instance().GetSeason()) team->GenerateTeam(*season->SeasonConfig);
    return team;
}

std::shared_ptr<IPostmanEngine> SoccerSport::MakePostmanEngine() const { return std::make_shared<SoccerPostmanEngine>(); }
std::shared_ptr<IPersonaEngine> SoccerSport::MakePersonaEngine() const { return std::make_shared<BasePersonaEngine>("Data/soccer/persona"); }
std::shared_ptr<ITavrelEngine> SoccerSport::MakeTavrelEngine() const { return std::make_shared<BaseTavrelEngine>("Data/soccer/tavrel"); }

void SoccerSport::Init() {
    SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(SoccerPlayer));
    SoccerDataContainer::Instance().Init();
}

void SoccerSport::RestartGame() {
    SoccerDataContainer::Instance().RestartGame();
    ArcadeEngine::GetInstance().RestartGame();
}

std::shared_ptr<Season> SoccerSport::GetSeason() { return SoccerDataContainer::Instance().GetSeason(); }

void SoccerSport::FinishGameDay(Season& season, IAnalyticsSender& analyticsSender, bool shouldSave) {
    SoccerVoEngine::FinishGameDay(dynamic_cast<SoccerSeason&>(season), analyticsSender, shouldSave);
}

void SoccerSport::StartNextSeason(Season& season, SportsTeam& coachTeam) {
    SoccerVoEngine::StartNextSeason(dynamic_cast<SoccerSeason&>(season), dynamic_cast<SoccerTeam&>(coachTeam));
}

void SoccerSport::SaveSeason(bool saveGameDays) { SoccerDataContainer::Instance().SaveSeason(saveGameDays); }

bool SoccerSport::CleanTradeOffers(const Season& season, std::vector<TradeOffer>& offers) { return SoccerTrader::CleanTradeOffers(season, offers); }

// Copies: who joins a club leaves the pool as it is.
std::vector<std::shared_ptr<SportsPlayer>> SoccerSport::GetLegends() {
    const auto& rosters = SoccerDataContainer::Instance().GetExistingPlayers();
    const auto legends = rosters.find(SportsTeam::FREE_AGENTS_NAME);
    if (legends == rosters.end()) return {};
    return CastList<SportsPlayer>(DeepCopy(legends->second));
}

int SoccerSport::GetLegendaryTiers(const SportsPlayer& legend) const { return dynamic_cast<const SoccerPlayer&>(legend).LegendaryTiers; }

const IMyPlayerSportsEngine* SoccerSport::GetMyPlayerRules() const {
    static const MyPlayerSoccerEngine rules;
    return &rules;
}

QString SoccerSport::GetPlayerPositionLabel(const SportsPlayer& player) const { return OfPosition("player_positions", player); }
QString SoccerSport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }
