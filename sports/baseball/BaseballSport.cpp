#include "BaseballSport.h"
#include "BaseballAwarder.h"
#include "BaseballCustomRoster.h"
#include "BaseballDataContainer.h"
#include "BaseballDraftClass.h"
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "BaseballMinorTeam.h"
#include "BaseballNeverendingEngine.h"
#include "BaseballPersonaEngine.h"
#include "BaseballPostmanEngine.h"
#include "BaseballRatingHelper.h"
#include "BaseballSeason.h"
#include "BaseballSeasonHistory.h"
#include "BaseballTables.h"
#include "BaseballTavrelEngine.h"
#include "BaseballWorldCup.h"
#include "FreeAgentFinder.h"
#include "JsonConverter.h"
#include "MyPlayerBaseballEngine.h"
#include "MyPlayerCollegeCup.h"
#include "NumberExtensions.h"
#include "ProdigyCharacter.h"
#include "RandomEvents.h"
#include "RandomExtension.h"
#include "Scenario.h"
#include "ScoutingMetadata.h"
#include "TableTexts.h"

namespace {

constexpr double PRICE_PER_WAR = 6;

QString OfPosition(const char* texts, const SportsPlayer& player) {
    return TableTexts::Texts(texts).value(Sport::Of(GameType::Baseball).Tables().PositionOf(player));
}

}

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

std::vector<Scenario> BaseballSport::FindOwnScenarios() const { return BaseballCustomRoster::FindScenarios(); }
QString BaseballSport::GetScenariosFolder() const { return BaseballCustomRoster::GetFolder(); }

SportsTeam::Rosters BaseballSport::ReadRosters(const SeasonConfig& config) const {
    if (config.IsCollegeMode()) return {};         // its players aren't known yet
    if (BaseballCustomRoster::IsCustom(config.ScenarioId)) return BaseballCustomRoster::Read(config.ScenarioId).TransformModDataIntoListExistingPlayers();
    return JsonConverter::FromResFile<SportsTeam::Rosters>("Data/baseball/rosters");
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

std::shared_ptr<WorldCup> BaseballSport::MakeWorldCup() const { return std::make_shared<BaseballWorldCup>(); }
std::shared_ptr<WorldCup> BaseballSport::MakeAlumniCup() const { return std::make_shared<BaseballAlumniCup>(); }
std::shared_ptr<WorldCup> BaseballSport::MakeStudentsCup() const { return std::make_shared<MyPlayerCollegeCup>(); }

std::shared_ptr<IPostmanEngine> BaseballSport::MakePostmanEngine() const { return std::make_shared<BaseballPostmanEngine>(); }
std::shared_ptr<IPersonaEngine> BaseballSport::MakePersonaEngine() const { return std::make_shared<BaseballPersonaEngine>(); }
std::shared_ptr<ITavrelEngine> BaseballSport::MakeTavrelEngine() const { return std::make_shared<BaseballTavrelEngine>(); }
std::shared_ptr<INeverendingEngine> BaseballSport::MakeNeverendingEngine() const { return std::make_shared<BaseballNeverendingEngine>(); }

void BaseballSport::Init() {
    SavedClass::Find(typeid(SportsPlayer)).usual = &SavedClass::Find(typeid(BaseballBatter));
    RandomEvents::GetInstance().Add(JsonConverter::FromResFile<RandomEvents>("Data/baseball/RandomEvents"));
}
void BaseballSport::RestartGame() { BaseballDataContainer::Instance().RestartGame(); }
std::optional<Sport::Score> BaseballSport::GetCurrentScore() const { return ScoreOf(BaseballDataContainer::Instance().GetCurrentGame()); }
void BaseballSport::DeleteCurrentGame() { BaseballDataContainer::Instance().SaveCurrentGame(nullptr); }

// What he has learnt takes the place of the years behind him, and he is pulled back to nothing else.
std::shared_ptr<SportsPlayer> BaseballSport::MakeProdigy(const ProdigyCharacter& character) const {
    constexpr double TALENT = 1.1;
    if (character.IsPitcher()) {
        const auto pitcher = BaseballPitcher::GeneratePitcher(character.Name, SportsPlayer::PLAYER_LEVEL_ROOKIE, true, TALENT);
        auto& career = pitcher->CareerFigures;
        career.Hits = int(career.Innings() * (1.2 - character.Skill1 / 200.0));
        career.Runs = int(career.Hits * BaseballPitcher::RUNS_PER_HIT);
        career.Walks = std::max(0, career.Walks - character.Skill2 / 5);
        career.Strikeouts += character.Skill3;
        pitcher->DefenseRating = character.Skill4;
        pitcher->BaseCareerEra = pitcher->Era();
        return pitcher;
    }
    const auto position = std::ranges::find(BaseballBatter::POSITIONS_LIST, character.Position, [](const char* letters) { return QString(letters); });
    const int place = int(position - std::begin(BaseballBatter::POSITIONS_LIST));
    const auto batter = BaseballBatter::GenerateBatter(character.Name, BaseballBatter::PositionType(place < BaseballBatter::POSITIONS_COUNT ? place : 0),
                                                       SportsPlayer::PLAYER_LEVEL_ROOKIE, TALENT);
    auto& career = batter->CareerFigures;
    const double contact = character.Skill1 / 1000.0, power = character.Skill2 / 1000.0;
    career.Hits = int((contact + 0.22) * career.AtBat);
    career.DoubleHits = int((power + 0.18) * career.Hits);
    career.TripleHits = int((power + 0.018) * career.Hits);
    career.Homeruns = int((power + 0.13) * career.Hits);
    career.Steals = int(character.Skill3 / 101.0 * career.StealsAttempts);
    batter->DefenseRating = character.Skill4;
    batter->BaseCareerOps = batter->CareerOps();
    return batter;
}

Sport::Honours BaseballSport::GetHonours(const SportsPlayer& player) const {
    const auto count = [&](int title) { return int(std::ranges::count(player.ListTitles, title)); };
    return {.AllStar = count(BaseballPlayer::TITLE_ALL_STAR), .PositionYear = count(BaseballPlayer::TITLE_POSITION_YEAR),
            .DefenderYear = count(BaseballPlayer::TITLE_DEFENDER_YEAR), .IsMvp = count(BaseballPlayer::TITLE_MVP) > 0};
}

const IMyPlayerSportsEngine* BaseballSport::GetMyPlayerRules() const {
    static const MyPlayerBaseballEngine rules;
    return &rules;
}

std::vector<std::shared_ptr<SportsPlayer>> BaseballSport::GetLegends() {
    constexpr int OLDEST = 26;
    const RandomExtension::Undisturbed dice;
    const auto legends = JsonConverter::FromResFile<std::vector<std::shared_ptr<SportsPlayer>>>("Data/baseball/legends");
    for (auto& legend : legends) {
        legend->Age = std::min(legend->Age, OLDEST);
        legend->OnPlayerGenerated();
    }
    return legends;
}

// A coin decides whether he bats or pitches, as long as there are both.
std::shared_ptr<SportsPlayer> BaseballSport::DrawLegend(const std::vector<std::shared_ptr<SportsPlayer>>& legends) const {
    auto drawn = legends;
    const bool pitches = RandomExtension::GetRandomBool();
    std::erase_if(drawn, [&](auto& legend) { return dynamic_cast<const BaseballPlayer&>(*legend).IsPitcher() != pitches; });
    return Sport::DrawLegend(drawn.empty() ? legends : drawn);
}

// He has learnt all that lessons teach. What he gets is worth five good years, at the plate or on the mound.
void BaseballSport::LevelUpFavoritePlayer(SportsPlayer& sportsPlayer, int level) {
    constexpr int GOOD_YEARS = 5;
    auto& player = dynamic_cast<BaseballPlayer&>(sportsPlayer);
    if (level == 2) player.PotentialBonus += GOOD_YEARS;
    if (level == 3) player.TrainDefense(true);
}

std::shared_ptr<SportsPlayer> BaseballSport::MakeProspect() const {
    constexpr int BATTERS = 66;
    return MakePlayerFromAbroad(RandomExtension::RollD100() < BATTERS);
}

std::shared_ptr<BaseballPlayer> BaseballSport::MakePlayerFromAbroad(bool isBatter) {
    constexpr int STARTERS = 66;
    if (!isBatter) return BaseballPitcher::GeneratePitcher("", SportsPlayer::PLAYER_LEVEL_ROOKIE, RandomExtension::RollD100() < STARTERS);
    const auto position = BaseballBatter::PositionType(RandomExtension::NextInt(0, BaseballBatter::POSITIONS_COUNT - 1));
    return BaseballBatter::GenerateBatter("", position, SportsPlayer::PLAYER_LEVEL_ROOKIE);
}

std::vector<Sport::ScoutedSkill> BaseballSport::GetScoutedSkills(const SportsPlayer& player) const {
    using namespace BaseballRatingHelper;
    const ScoutedSkill glove{&ScoutingMetadata::ListRatingDefenseReports, GetDefenseRating(dynamic_cast<const BaseballPlayer&>(player))};
    if (const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player))
        return {{&ScoutingMetadata::ListRatingPitchingReports, GetEraRating(*pitcher)},
                {&ScoutingMetadata::ListRatingCommandReports, GetCommandRating(*pitcher)},
                {&ScoutingMetadata::ListRatingStrikeoutsReports, GetStrikeoutsRating(*pitcher)}, glove};
    const auto& batter = dynamic_cast<const BaseballBatter&>(player);
    return {{&ScoutingMetadata::ListRatingContactReports, GetHittingRating(batter)},
            {&ScoutingMetadata::ListRatingPowerReports, GetPowerRating(batter)},
            {&ScoutingMetadata::ListRatingSpeedReports, GetSpeedRating(batter)}, glove};
}

const SportTables& BaseballSport::Tables() const {
    static const BaseballTables tables;
    return tables;
}

QString BaseballSport::GetPlayerPositionLabel(const SportsPlayer& player) const {
    const auto* pitcher = dynamic_cast<const BaseballPitcher*>(&player);
    return pitcher && pitcher->IsCloser() ? TableTexts::Text("closer") : OfPosition("player_positions", player);
}
QString BaseballSport::GetPlayerPositionAcronym(const SportsPlayer& player) const { return OfPosition("player_positions_acronyms", player); }

// Pitchers are rare: they stay as long as anything pleases them.
int BaseballSport::GetMoraleToLeave(const SportsPlayer& player) const {
    return dynamic_cast<const BaseballPlayer&>(player).IsPitcher() ? 0 : Sport::GetMoraleToLeave(player);
}

// A club pays a star's price only for somebody who will win it matches. Who believes in figures asks that of everybody.
double BaseballSport::AdjustOfferPrice(const SportsTeam& team, const SportsPlayer& player, double price) const {
    constexpr double STAR_PRICE = 30, STAR_WAR = 5, MOST_FOR_PITCHER = 30, KNOWN_WAR = 0.1, LEAST_SHARE = 0.6;
    const bool isPitcher = dynamic_cast<const BaseballPitcher*>(&player);
    const double war = player.GetProjectedWar();
    if (!isPitcher && price >= STAR_PRICE && war < STAR_WAR) price = std::floor(PRICE_PER_WAR * std::max(0.0, war));
    if (team.EconomyStrategy == SportsTeam::ECONOMY_STRATEGY_SABERMETRICS && war >= KNOWN_WAR)
        price = std::max(LEAST_SHARE * player.GetPlayerPriceForTrade(), GetPriceByFigures(player, price));
    return isPitcher ? std::min(price, MOST_FOR_PITCHER) : price;
}

// Of a beginner there are none yet.
double BaseballSport::GetPriceByFigures(const SportsPlayer& player, double price) const {
    const double war = player.GetProjectedWar();
    return war == 0 ? price : std::min(price, std::max(1.0, NumberExtensions::RoundHalfToEven(PRICE_PER_WAR * war)));
}

// A club looks for whom it lacks: batters, starters, relievers. With all of them there, money finds one great batter.
bool BaseballSport::SearchForFreeAgents(SportsTeam& sportsTeam, const std::vector<std::shared_ptr<SportsPlayer>>& players, int offseasonDay, bool) {
    using namespace BaseballGameConsts;
    constexpr int MAX_OFFERS = 3, BIG_PLAYER_PRICE = 9;
    constexpr double MONEY_FOR_BIG_PLAYER = 5, GOOD_OPS = 0.73;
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
        // Who believes in figures wants batters who get on base and far.
        if (team.EconomyStrategy == SportsTeam::ECONOMY_STRATEGY_SABERMETRICS)
            std::erase_if(candidates, [](auto& player) {
                const auto* batter = dynamic_cast<const BaseballBatter*>(player.get());
                return batter && batter->CareerOps() <= GOOD_OPS;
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

Sport::ChallengeCounts BaseballSport::CountForChallenges(const GameScore& result, bool isHome) const {
    const auto& match = dynamic_cast<const BaseballGameScore&>(result);
    const BaseballBoxscore batting(match.GetHitResults(isHome)), pitching(match.GetHitResults(!isHome));
    int homeruns = 0, steals = 0, strikeouts = 0;
    for (auto& [id, line] : batting.Batters) homeruns += line.Homeruns, steals += line.Steals;
    for (auto& [id, line] : pitching.Pitchers) strikeouts += line.Strikeouts;
    return {{ChallengeModel::SCORE_POINTS, match.GetTeamScore(isHome)}, {ChallengeModel::HR, homeruns}, {ChallengeModel::STRIKEOUTS, strikeouts},
            {ChallengeModel::STEALS_X_BASES, steals}, {ChallengeModel::COMPLETE_GAME, pitching.Pitchers.size() == 1}};
}

// A batter's are hits, home runs and steals, a pitcher's strikeouts and innings.
int BaseballSport::CountForGoal(const GameScore& result, bool isHome, const QString& playerId, int goalType) const {
    const auto& match = dynamic_cast<const BaseballGameScore&>(result);
    const BatterGameStats batting = BaseballBoxscore(match.GetHitResults(isHome)).GetBatter(playerId);
    const PitcherGameStats pitching = BaseballBoxscore(match.GetHitResults(!isHome)).GetPitcher(playerId);
    const int counts[] = {batting.Hits, batting.Homeruns, batting.Steals, pitching.Strikeouts, int(pitching.Innings())};
    return goalType >= 0 && goalType < int(std::size(counts)) ? counts[goalType] : 0;
}
