/*
 * Plays a match one plate appearance at a time and then enters it in the players' books.
 * PlayNextPitch first lets a runner steal, then draws what the batter does, moves the runners and
 * hands over to the next batter or the other side. Outs, occupied bases and runners owed to errors
 * belong to the half inning and are cleared when the sides change. All events go into the
 * HitResults of the side at bat, even those of pitchers and fielders, and ClosingGame reads its
 * box scores from there. A match that was loaded needs BindToSeason before it goes on.
 */
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "BaseballGameHelper.h"
#include "BaseballSeason.h"
#include "EpicEngine.h"
#include "ListExtensions.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(BaseballGameConfig, UserTeamId, IsHardMode, IsExtremeMode, IsRetroMode, IsSuperLegendsMode, DdaLevel, AreSkillsEnabled, ContactBonus, PowerBonus,
      StealBonus, PitchingBonus, PositionBonus, PositionBonusValue, BalanceLevel)
SAVED(BaseballGame, Home, Visitor, GameConfig, IsFinished, IsHomeAtBat, currentInning, numberOfOuts, Bases, runnersFromErrors)

using namespace BaseballGameConsts;

namespace {

// A base holds the runner's index in Batters of the side at bat, not his place in the lineup; this
// value marks it as empty.
constexpr int NOBODY = -1;
enum Base : int { First, Second, Third };

bool Happens(double probability) { return RandomExtension::NextDouble() < probability; }

}

BaseballGame::BaseballGame(const std::shared_ptr<BaseballTeam>& homeTeam, const std::shared_ptr<BaseballTeam>& visitorTeam,
                           const BaseballGameConfig& config) : Home(homeTeam), Visitor(visitorTeam), GameConfig(config) {
    LookUpSkills();
    // The visitors bat first, so the home pitcher opens their list; the visitors' pitcher is
    // recorded when the sides change.
    Record(GameHit::PITCHING, Home.CurrentPitcher());
    PrepareNextBatter();
}

bool BaseballGame::BindToSeason(const BaseballSeason& season) {
    const auto isRunner = [&](int runner) { return runner >= NOBODY && runner < int(TeamAtBat().Batters.size()); };
    // The order matters: the runners can be checked against Batters only after Bind has succeeded
    // for both sides. An index out of range would be used unchecked later on.
    const bool isBound = Home.Bind(season.GetTeamById(Home.TeamId)) && Visitor.Bind(season.GetTeamById(Visitor.TeamId)) && Bases.size() == 3 &&
                         std::ranges::all_of(Bases, isRunner) && TeamAtBat().CurrentBatterIndex >= 0;
    if (isBound) LookUpSkills();
    return isBound;
}

void BaseballGame::LookUpSkills() {
    const auto& engine = EpicEngine::GetInstance();
    for (auto* side : {&Home, &Visitor}) {
        // The bonuses are read by the same index as the players, so they have to be looked up
        // again whenever these lists are filled anew.
        side->BatterSkills = engine.GetBonuses(side->Batters, GameConfig.AreSkillsEnabled);
        side->PitcherSkills = engine.GetBonuses(side->Pitchers, GameConfig.AreSkillsEnabled);
    }
}

// Counts finished half innings: with nine innings, the bottom of the fifth is (2 * 4 + 1) * 100 /
// 18 = 50. Extra innings stay at 100.
int BaseballGame::GameProgress() const { return std::min(100, (2 * (currentInning - 1) + IsHomeAtBat) * 100 / (2 * INNINGS_PER_MATCH)); }

void BaseballGame::Record(GameHit::Result result, const SportsPlayer& player, const QString& fielderId, bool isUnearned) {
    GameHits& hits = TeamAtBat().HitResults;
    // One list per inning; growing it up to the current one makes back() the inning being played.
    if (int(hits.size()) < currentInning) hits.resize(currentInning);
    hits.back().push_back({player.Id, result, fielderId, isUnearned});
}

GameHit::Result BaseballGame::PlayNextPitch() {
    // A finished match changes no more, whatever is returned.
    if (IsFinished) return GameHit::OUT;
    // The third out on the bases: who is at bat begins the next inning.
    if (!ManageSteals()) {
        BaseballGameSide& side = TeamAtBat();
        // His side adds one again when it next comes to bat, which brings him back. Adding the
        // count less one keeps the index from going negative: with nine places, 0 becomes 8 and
        // then 0 again.
        side.CurrentBatterIndex = (side.CurrentBatterIndex + BATTING_LINEUP_COUNT - 1) % BATTING_LINEUP_COUNT;
        StartNextTurn();
        return GameHit::CAUGHT_STEALING;
    }
    const BaseballBatter& batter = TeamAtBat().CurrentBatter();
    // Taken before the ball is played, as FinishPlateAppearance looks at the pitcher only if this
    // batter brought in runs.
    const int runsBefore = TeamAtBat().Score;
    GameHit::Result result = GetHitResult();
    AddPitches(result);
    // Without a man on third there is nobody to score, so it becomes a plain out, which may still
    // turn into an error or a double play. The case below relies on third being occupied.
    if (result == GameHit::SACRIFICE && Bases[Third] == NOBODY) result = GameHit::OUT;

    // One fielder is drawn for each out, the designated hitter excepted, as he has no place in the
    // field. If he fails, the batter is safe and the event carries the fielder's id, by which his
    // errors are counted later.
    if (result == GameHit::OUT) {
        std::vector<const BaseballBatter*> fielders;
        for (auto& place : TeamPitching().Lineup)
            if (place.Position != BaseballBatter::DesignatedHitter) fielders.push_back(TeamPitching().Batters[place.Batter].get());
        const auto* fielder = ListExtensions::Sample(fielders);
        if (fielder && Happens(BaseballGameHelper::GetErrorProbability(*fielder, GameConfig.IsHardMode))) {
            result = GameHit::ERROR;
            // Raised before the runners move, so a run that scores on this very play is already
            // unearned.
            ++runnersFromErrors;
            Record(result, batter, fielder->Id);
        }
    }
    if (result != GameHit::ERROR) Record(result, batter);

    switch (result) {
    case GameHit::WALK: ForceRunners(); break;
    case GameHit::SINGLE: case GameHit::ERROR: ManageRuns(0); break;
    case GameHit::DOUBLE: ManageRuns(1); break;
    case GameHit::TRIPLE: ManageRuns(2); break;
    // Four, not three: a runner on first who takes no extra base would count as slow with three
    // and be put out.
    case GameHit::HOMERUN: ManageRuns(4); break;
    case GameHit::SACRIFICE:
        ++numberOfOuts;
        Score(std::exchange(Bases[Third], NOBODY), true);
        break;
    default: {
        constexpr double DOUBLE_PLAY_PROBABILITY = 0.18;
        ++numberOfOuts;
        // The batter's out is counted already, so there was at most one before. GetRunScore comes
        // last because it needs a runner on first, and it draws anew, so the same situation
        // doesn't always allow a double play.
        const bool isDoublePlayPossible = result == GameHit::OUT && numberOfOuts < 3 && Bases[First] != NOBODY && GetRunScore(Bases[First]) == 1;
        if (isDoublePlayPossible && Happens(DOUBLE_PLAY_PROBABILITY)) PutOut(First);
    }
    }
    FinishPlateAppearance(runsBefore);
    return result;
}

// Who usually arrives tries, as long as it is close; others now and then, while nobody knows them yet.
bool BaseballGame::ManageSteals() {
    constexpr int MOSTLY = 89, FEW_ATTEMPTS = 5, SOME_ATTEMPTS = 20;
    constexpr double ADVENTURE = 0.05;
    const BaseballGameSide& side = TeamAtBat();
    const int runner = Bases[First], strategy = side.Team->stealStrategy;
    // Only second base is stolen, and only if it is free. A strategy of 3 allows a difference of
    // two runs, not of three. True means that the batter goes on, also when nobody tried.
    if (runner == NOBODY || Bases[Second] != NOBODY || std::abs(Home.Score - Visitor.Score) > strategy - 1 || RandomExtension::RollD100() > MOSTLY) return true;

    const BaseballBatter& stealer = *side.Batters[runner];
    const BaseballPitcher& pitcher = TeamPitching().CurrentPitcher();
    const BatterFigures& season = stealer.SeasonFigures;
    // A bolder strategy asks for less: with 3, a runner needs more than 0.88 against a left-hander
    // and more than 0.80 against others.
    const double wanted = (pitcher.hand == BaseballPlayer::HAND_LEFT ? 1.03 : 0.95) - 0.05 * strategy;
    const bool isKnownForIt = stealer.GetTrueStealPercentage() > wanted || NumberExtensions::Ratio(season.Steals, season.StealsAttempts) > wanted;
    if (!isKnownForIt && !(Happens(ADVENTURE) && season.StealsAttempts < (strategy >= 4 ? SOME_ATTEMPTS : FEW_ATTEMPTS))) return true;

    const BaseballBatter* catcher = TeamPitching().FindFielder(BaseballBatter::Catcher);
    // There may be no catcher in the lineup; the attempt is then recorded without a fielder's id.
    const bool arrives = Happens(BaseballGameHelper::GetStealProbability(stealer, catcher, pitcher, GameConfig.StealBonus + side.BatterSkills[runner].Skill3));
    Record(arrives ? GameHit::STEAL : GameHit::CAUGHT_STEALING, stealer, catcher ? catcher->Id : QString());
    Bases[First] = NOBODY;
    if (arrives) Bases[Second] = runner;
    else ++numberOfOuts;
    return numberOfOuts < 3;
}

// The ball goes to one of them, now and then back to the pitcher.
int BaseballGame::DrawFieldersSkill() const {
    constexpr int TO_PITCHER = 9;
    // Without skills nothing is drawn at all.
    if (!GameConfig.AreSkillsEnabled) return 0;
    const BaseballGameSide& side = TeamPitching();
    return RandomExtension::RollD100() <= TO_PITCHER ? side.PitcherSkills[side.Pitcher].Skill4 : side.BatterSkills[ListExtensions::Sample(side.Lineup).Batter].Skill4;
}

// Coaches who work on it, and the difficulty of the user's league, move what both men bring along.
GameHit::Result BaseballGame::GetHitResult() const {
    constexpr int DEFENSE = 50, DRILLED_DEFENSE = 45;
    const BaseballGameSide &attack = TeamAtBat(), &defense = TeamPitching();
    const SkillBonuses &batterSkills = attack.BatterSkills[attack.Lineup[attack.CurrentBatterIndex].Batter], &pitcherSkills = defense.PitcherSkills[defense.Pitcher];
    // Points are thousandths, and more of them help the batter: the sum is divided by 1000 at the
    // end, so 25 points are 0.025.
    double points = batterSkills.Skill1 - pitcherSkills.Skill1;
    if (attack.Team->CoachingStyle == BaseballTeam::COACHING_FOCUS_BATTERS) points += COACHING_BATTER_BONUS;
    if (defense.Team->CoachingStyle == BaseballTeam::COACHING_FOCUS_PITCHERS) points -= COACHING_PITCHER_BONUS;
    // Two legends cancel each other out.
    if (GameConfig.IsSuperLegendsMode) points += 25 * (int(attack.CurrentBatter().IsLegendary()) - int(defense.CurrentPitcher().IsLegendary()));
    const bool isUserAtBat = attack.TeamId == GameConfig.UserTeamId;
    // The sign turns with the side, so difficulty works against the user at bat and in the field.
    // Hard mode with level 2 takes 25 + 10 = 35 points from his batters. A match between two other
    // clubs isn't touched.
    if (isUserAtBat) points -= (GameConfig.IsHardMode ? 25 : 0) + (GameConfig.IsExtremeMode ? 30 : 0) + 5 * GameConfig.DdaLevel;
    else if (defense.TeamId == GameConfig.UserTeamId) points += (GameConfig.IsHardMode ? 25 : 0) + (GameConfig.IsExtremeMode ? 40 : 0) + 5 * GameConfig.DdaLevel;

    // A map's match may have rules of its own: more hits or fewer, and more for whoever plays at one position.
    const auto position = attack.Lineup[attack.CurrentBatterIndex].Position;
    points += 10 * (GameConfig.ContactBonus - GameConfig.PitchingBonus);
    if (GameConfig.PositionBonus == BaseballBatter::POSITIONS_LIST[position]) points += 10 * GameConfig.PositionBonusValue;

    // Retro mode leaves out both the coach and the power bonus. Otherwise a bonus of 50 makes 3.25
    // + 0.5 = 3.75, and a batter whose second skill is 10 raises it to 4.125.
    const double homeruns = GameConfig.IsRetroMode ? 2.5 : (attack.Team->CoachingStyle == BaseballTeam::COACHING_FOCUS_HR ? 3.5 : 3.25) + GameConfig.PowerBonus / 100.0;
    return BaseballGameHelper::GetHitResult({
        .Batter = attack.CurrentBatter(),
        .Position = position,
        .Pitcher = defense.CurrentPitcher(),
        .PitcherEnergy = defense.Bullpen.Energies[defense.Pitcher],
        .Inning = currentInning,
        .Outs = numberOfOuts,
        .DefenseRating = defense.GetDefenseRating() + DrawFieldersSkill(),
        .AverageDefense = defense.Team->CoachingStyle == BaseballTeam::COACHING_FOCUS_DEFENSE ? DRILLED_DEFENSE : DEFENSE,
        .BalanceLevel = GameConfig.BalanceLevel,
        .Bonus = points / 1000,
        .HomerunWeight = homeruns * (1 + batterSkills.Skill2 / 100.0),
        .FewerWalks = pitcherSkills.Skill2 / 100.0,
        .MoreStrikeouts = pitcherSkills.Skill3 / 100.0,
    });
}

void BaseballGame::AddPitches(GameHit::Result result) {
    // A walk takes at least four pitches and a strikeout three; for the rest the number is drawn.
    const int pitches = result == GameHit::WALK ? 4 : result == GameHit::STRIKEOUT ? 3 : RandomExtension::NextInt(1, 5);
    BaseballGameSide& side = TeamPitching();
    side.Bullpen.AddPitches(side.Pitcher, pitches, side.CurrentPitcher().IsStarter);
}

// How many bases more than he has to a runner takes, up to three: who scores often runs well.
int BaseballGame::GetRunScore(int runner) const {
    const BaseballBatter& player = *TeamAtBat().Batters[runner];
    // The draw falls into slices of v * v * m for three bases, v * m for two and v for one. A
    // quarter of a run per game gives v = m = 0.3 and slices of 0.027, 0.09 and 0.3 out of 0.55,
    // so he stays without an extra base about one time in four. Each call draws again, so keep the
    // result if it is needed twice.
    const double v = NumberExtensions::Ratio(player.AllFigures().Runs, player.PlayedGames()) * 1.2, m = std::min(v, 0.8);
    const double drawn = RandomExtension::NextDouble() * 0.55;
    return drawn < v * v * m ? 3 : drawn < v * m + v * v * m ? 2 : drawn < v + v * m + v * v * m ? 1 : 0;
}

void BaseballGame::Score(int runner, bool isRunBattedIn) {
    BaseballGameSide& side = TeamAtBat();
    // Each error makes one run unearned, the next to score, whoever brings it in. Callers take the
    // runner off his base themselves.
    const bool isUnearned = runnersFromErrors > 0;
    if (isUnearned) --runnersFromErrors;
    TeamPitching().Bullpen.IncreaseAllowedRuns();
    ++side.Score;
    Record(GameHit::RUN, *side.Batters[runner], {}, isUnearned);
    if (isRunBattedIn) Record(GameHit::RBI, side.CurrentBatter());
}

void BaseballGame::PutOut(int base) {
    ++numberOfOuts;
    // The base must be occupied, since its runner is used as an index; it is emptied in the same
    // step.
    Record(GameHit::RUNNER_OUT, *TeamAtBat().Batters[std::exchange(Bases[base], NOBODY)]);
}

// After a walk only who has to moves on.
void BaseballGame::ForceRunners() {
    int runner = TeamAtBat().Lineup[TeamAtBat().CurrentBatterIndex].Batter;
    // Each man takes the base and pushes on whoever stood there, until one was empty. With men on
    // first and third, the batter takes first, the man from first goes to second and third stays.
    // Only with all bases full does the loop end with a man left over, who scores.
    for (int& base : Bases)
        if ((runner = std::exchange(base, runner)) == NOBODY) return;
    Score(runner, true);
}

// Runners are moved from third to first. advance: by how many bases more than one the ball has beaten the fielders.
void BaseballGame::ManageRuns(int advance) {
    // The man ahead has to leave his base before the next one arrives. Outs are checked for each
    // runner, because the one before may have been the third.
    for (int base = Third; base >= First; --base)
        if (Bases[base] != NOBODY && numberOfOuts < 3) MoveRunner(base, advance);
    const int batter = TeamAtBat().Lineup[TeamAtBat().CurrentBatterIndex].Batter;
    // Four is no index into Bases, so a home run has to be handled before the batter is put on a
    // base: 0 is first, 2 is third.
    if (advance == 4) Score(batter, true);
    else if (numberOfOuts < 3) Bases[advance] = batter;
}

void BaseballGame::MoveRunner(int base, int advance) {
    constexpr int HOMERUN = 4;
    const int extra = GetRunScore(Bases[base]), bases = advance + extra;
    // Without an extra base a man on first is out on all but a home run, one on second on a single
    // or a double, one on third on a single.
    const bool isSlow = extra == 0 && advance < (base == First ? HOMERUN : base == Second ? 2 : 1);
    // On a single, a man on second with one extra base reaches 1 + 0 + 1 = 2, third; with two he
    // scores. From third, whoever isn't slow scores.
    int target = base == Third ? 3 : base + bases;
    // Even the fastest doesn't score from first on a single.
    if (base == First && advance == 0 && extra == 3) target = Third;
    if (isSlow || (target == Third && Bases[Third] != NOBODY)) {
        // Once the winning run is in, nobody is put out any more; the runner just stays where he
        // is.
        if (!IsWonAtBat()) PutOut(base);
        return;
    }
    const int runner = std::exchange(Bases[base], NOBODY);
    if (target > Third) Score(runner, true);
    else Bases[target] = runner;
}

// The home side has taken the lead in its last turn or in extra innings, which ends the match
// without a third out.
bool BaseballGame::IsWonAtBat() const { return IsHomeAtBat && currentInning >= INNINGS_PER_MATCH && HasHomeTeamWon(); }

void BaseballGame::FinishPlateAppearance(int runsBefore) {
    // StartNextTurn chooses batter and pitcher for the other side itself, so the steps below are
    // for a half inning that goes on.
    if (numberOfOuts >= 3 || IsWonAtBat()) return StartNextTurn();
    PrepareNextBatter();
    BaseballGameSide& side = TeamPitching();
    const bool isStarter = side.Bullpen.currentReliever < 0;
    // A negative currentReliever means that the starter is still pitching. Runs bring a change
    // only right after they are scored, while a requested change is carried out in either case.
    const bool isShaken = TeamAtBat().Score > runsBefore && (isStarter ? ShouldReplaceStarter(side, TeamAtBat().Score) : side.Bullpen.ShouldChangeRelieverBecauseOfRunsOrEnergy());
    if (isShaken || side.Bullpen.isChangedRequested) PrepareNextPitcher();
}

void BaseballGame::PrepareNextBatter() {
    BaseballGameSide& side = TeamAtBat();
    side.CurrentBatterIndex = (side.CurrentBatterIndex + 1) % BATTING_LINEUP_COUNT;
}

// Who holds the other side down may finish what he has begun.
bool BaseballGame::ShouldReplaceStarter(const BaseballGameSide& side, int runsAllowed) const {
    constexpr int LATE = 8, MANY_RUNS = 4;
    const auto strategy = side.Team->pitchingStrategy;
    const BaseballPitcher& starter = side.CurrentPitcher();
    // Needs at least two runs of his own side. A club that goes for complete games forgives one
    // run; elsewhere he must be of elite level and have allowed none.
    const bool isCruising = side.Score > 1 && (strategy == BaseballTeam::GoCompleteGames ? runsAllowed <= 1
                                                                                        : runsAllowed == 0 && starter.PlayerLevel >= SportsPlayer::PLAYER_LEVEL_ELITE);
    const int limit = strategy == BaseballTeam::KeepLonger ? 7 : strategy == BaseballTeam::QuickReplace ? 4 : 6;
    if (side.Bullpen.isChangedRequested || runsAllowed >= limit) return true;
    const bool isPatient = strategy == BaseballTeam::Regular || strategy == BaseballTeam::GoCompleteGames;
    // From four runs on, more than twice his usual is too much: with an Era() of 2.4, five runs
    // end his day as 4.8 < 5, with 2.5 they don't.
    if (isPatient && runsAllowed >= MANY_RUNS && 2 * starter.Era() < runsAllowed) return true;
    return currentInning >= LATE && !isCruising;
}

void BaseballGame::PrepareNextPitcher() {
    constexpr int SAVE = 3;
    BaseballGameSide& side = TeamPitching();
    const int lead = side.Score - TeamAtBat().Score;
    // This also runs at each change of sides, so a starter is judged again before he begins an
    // inning.
    const bool staysStarter = side.Bullpen.currentReliever < 0 && !ShouldReplaceStarter(side, TeamAtBat().Score);
    const int before = side.Pitcher;
    // With no relievers left, whoever is pitching goes on.
    if (!staysStarter && !side.Bullpen.Relievers.empty()) {
        side.Pitcher = side.Bullpen.GetNextReliever(currentInning, std::abs(lead));
        // A lead of one to three runs in the last regular inning makes him the closer, whom
        // FindSaver and CloseForSide look for afterwards.
        if (currentInning == INNINGS_PER_MATCH && lead > 0 && lead <= SAVE) side.Closing = side.Pitcher;
    }
    const auto& innings = TeamAtBat().HitResults;
    // Recorded for a new man, and also for the same one if the inning has no list yet, so each
    // half inning begins with its pitcher.
    if (side.Pitcher != before || int(innings.size()) < currentInning) Record(GameHit::PITCHING, side.CurrentPitcher());
}

void BaseballGame::StartNextTurn() {
    // The home side doesn't bat in the ninth if it leads, and stops as soon as it does.
    const bool isDecided = currentInning >= INNINGS_PER_MATCH && (IsHomeAtBat ? Home.Score != Visitor.Score : HasHomeTeamWon());
    // After the visitors' half only a home lead ends it; after the home half any difference does,
    // and a tie goes on into another inning. Returning here leaves inning and side as they were,
    // which FindSaver needs.
    if (isDecided) {
        IsFinished = true;
        return;
    }
    runnersFromErrors = numberOfOuts = 0;
    Bases = {NOBODY, NOBODY, NOBODY};
    // Counted before the sides change, so the inning goes up only after the home half. Pitcher and
    // batter are chosen after the change, as both depend on who is at bat.
    currentInning += IsHomeAtBat;
    IsHomeAtBat = !IsHomeAtBat;
    PrepareNextPitcher();
    PrepareNextBatter();
}

bool BaseballGame::ReplacePinchHitter(const QString& replacingPlayerId) {
    BaseballGameSide& side = TeamAtBat();
    for (const int substitute : side.GetPotentialPinchHitters()) {
        if (side.Batters[substitute]->Id != replacingPlayerId) continue;
        // The substitute takes over place and position in the lineup. The man he replaces is
        // remembered, so that he still counts as having played.
        side.ReplacedBatters.push_back(std::exchange(side.Lineup[side.CurrentBatterIndex].Batter, substitute));
        return true;
    }
    return false;
}

void BaseballGame::CoachCallsForBullpen(bool isHome, const QString& relieverId) {
    BaseballGameSide& side = GetSide(isHome);
    const auto reliever = std::ranges::find(side.Pitchers, relieverId, [](auto& pitcher) -> auto& { return pitcher->Id; });
    side.Bullpen.CallToBullpen(int(reliever - side.Pitchers.begin()));
    // A side at bat has nobody to change; its request waits until it takes the field, where it
    // also overrules a starter who would have stayed.
    if (isHome != IsHomeAtBat && side.Bullpen.isChangedRequested) PrepareNextPitcher();
}

const BaseballPitcher* BaseballGame::FindSaver() const {
    // The winner must have been in the field at the end: a side that wins with its last hit has no
    // save, and neither has a win in extra innings.
    const bool hasHomeWon = HasHomeTeamWon(), isLeadHeld = IsFinished && currentInning == INNINGS_PER_MATCH && IsHomeAtBat != hasHomeWon;
    const BaseballGameSide& winner = GetSide(hasHomeWon);
    return isLeadHeld && winner.Closing >= 0 ? winner.Pitchers[winner.Closing].get() : nullptr;
}

void BaseballGame::ClosingGame() {
    // To be called once, after the end: season errors and steals are added up, so a second call
    // would count them twice.
    CloseForSide(true);
    CloseForSide(false);
}

// Both clubs' books: what everybody did, who gets the win, the loss and the save, and how tired they are.
void BaseballGame::CloseForSide(bool isHome) {
    BaseballGameSide &side = GetSide(isHome), &opponent = GetSide(!isHome);
    const bool hasWon = HasHomeTeamWon() == isHome;
    // Pitching, errors and steals against a side stand in the opponent's list, as events are
    // recorded for the side at bat.
    const BaseballBoxscore batting(side.HitResults), fielding(opponent.HitResults);
    for (int i = 0; i < int(side.Batters.size()); ++i) {
        BaseballBatter& batter = *side.Batters[i];
        // Lineup holds who finished the match, ReplacedBatters who left it for a pinch hitter.
        const bool hasPlayed = std::ranges::count(side.Lineup, i, &BaseballGameSide::Place::Batter) > 0 || std::ranges::count(side.ReplacedBatters, i) > 0;
        const BatterGameStats line = batting.GetBatter(batter.Id);
        batter.FinishGame(hasWon, hasPlayed, line);
        if (hasPlayed) batter.AddGameScore(line.GetMeritOfWeek());
        if (const auto errors = fielding.Errors.find(batter.Id); errors != fielding.Errors.end()) batter.SeasonErrors += errors->second;
        if (const auto steals = fielding.StealsAgainst.find(batter.Id); steals != fielding.StealsAgainst.end()) {
            // The pair holds attempts first, then those that succeeded.
            batter.SeasonStealsAgainstAttempts += steals->second.first;
            batter.SeasonStealsAgainstMade += steals->second.second;
        }
    }
    for (int i = 0; i < int(side.Pitchers.size()); ++i) {
        BaseballPitcher& pitcher = *side.Pitchers[i];
        PitcherGameStats line = fielding.GetPitcher(pitcher.Id);
        const bool hasPlayed = line.IsStarter || side.Bullpen.HasRelieverPlayed(i);
        if (line.IsStarter) {
            // The decision goes to the starter, however long he stayed; relievers get neither win
            // nor loss here.
            ++(hasWon ? line.Wins : line.Loses);
            line.CompleteGames = side.Bullpen.UsedRelievers.empty();
            line.Shutouts = line.CompleteGames && opponent.Score == 0;
        } else if (i == side.Closing) {
            // The closer is charged with an attempt even if the lead was lost; the save itself
            // needs FindSaver to name him.
            ++line.SavesAttempts;
            line.Saves = &pitcher == FindSaver();
        }
        // Energy is written back for all pitchers, also for those who didn't play.
        pitcher.changeEnergy(side.Bullpen.Energies[i]);
        pitcher.FinishGame(hasWon, hasPlayed, line);
        if (!line.IsStarter) continue;
        pitcher.AddStart(line.GetGameScore());
        if (!line.CompleteGames || line.Hits > 0) continue;
        pitcher.AddTitle(BaseballPitcher::TITLE_NO_HITTER);
        // A perfect game earns both titles, as it is a no-hitter too; walks and errors of his
        // fielders rule it out.
        if (line.Walks == 0 && fielding.CountErrors() == 0) pitcher.AddTitle(BaseballPitcher::TITLE_PERFECT_GAME);
    }
}
