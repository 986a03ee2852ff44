/*
 * Writes the article on a finished game from its record of plays. The constructor does it all:
 * FindHotspots replays the score, picks up to three half innings and settles what type of game it
 * was, then title, introduction, innings, both starters and the conclusion are written in that
 * order. Each part chooses a text that fits the facts, and Write fills its tokens. The game type
 * and the hotspots are shared by the later steps, and quotes that suit it are collected in
 * Interviews on the way.
 */
#include "BaseballRecap.h"
#include "BaseballTables.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "StringExtensions.h"
#include "Strings.h"
#include "TableTexts.h"

#include <ranges>

using namespace TableTexts;
using NumberExtensions::ToDoublePercentageString;

SAVED(TavrelSample, Text, Type, Outs, Hits, HitsCount, KCount, Performance, PlayerRatingCategory, GameScoreType, Behind, CanBeUsedForPersona)
SAVED(RecapTexts, ListArticleTitles, ArticleIntros, InningIntros, OutsLabels, HitsLabels, KLabels, RunsLabels, RunsInterviews, WalkLabels, InningAdditionnalInfo,
      InningManyRunsLabel, PitcherPerformance, PitcherPerformanceExpectations, ArticleConclusions, ArticleConclusionsPlayoffs, ArticleConclusionsStanding,
      ArticleConclusionsSameDivision)

namespace {

constexpr const char *LINE = "<br/>", *PARAGRAPH = "<br/><br/>";

// In a text -1 means that any value will do.
bool Fits(int wanted, int is) { return wanted == -1 || wanted == is; }

// One that fits and hasn't been told lately; a text may also ask for a fact, "[if:games]".
template <class Condition> TavrelSample Choose(const RecapTexts::Samples& samples, const Condition& fits, const QStringList& facts = {}) {
    // The two lists grow together, so the index that ChooseUntold gives for one is valid for the
    // other.
    std::vector<TavrelSample> fitting;
    std::vector<QString> told;
    for (auto& sample : samples) {
        const auto text = BaseProceduralTextEngine::WhatFits({sample.Text}, facts);
        if (text.empty() || !fits(sample)) continue;
        fitting.push_back(sample);
        // Replaced by what WhatFits gave back, so that the text compared with those told is the
        // one that gets printed.
        fitting.back().Text = text[0];
        told.push_back(text[0]);
    }
    // When nothing fits, the empty sample writes nothing, and the constructor later drops a
    // paragraph that stays empty.
    return told.empty() ? TavrelSample() : fitting[BaseProceduralTextEngine::ChooseUntold(told)];
}

QString Write(const QString& text, const BaseProceduralTextEngine::Tokens& tokens, const Pronouns& about = {}) {
    return DataContainer::Instance().ProceduralTextEngine.Write(text, tokens, about);
}

QString Link(const SportsPlayer& player) { return BaseProceduralTextEngine::MakePlayerLink(player, true); }
QString Full(const SportsTeam& team) { return team.getTeamCompleteName(true).toHtmlEscaped(); }
QString BoldFull(const SportsTeam& team) { return StringExtensions::Bold(Full(team)); }
QString Nickname(const BaseballTeam& team) { return "the " + team.Name.toHtmlEscaped(); }

QString Count(const QString& what, int count) {
    return count == 0 ? "no " + what + "s" : Strings::numberToWords(count).trimmed() + " " + Strings::pluralize(what, count);
}
QString CountInnings(const PitcherFigures& line) {
    // Full innings are put in words, 18 outs as six of them; 19 outs need the notation of the
    // tables.
    return line.Outs % 3 == 0 ? Count("inning", line.Outs / 3) : BaseballTables::Innings(line) + " innings";
}

// Within a sentence: names and tokens keep their capital letter.
QString GoOn(const QString& sentence) {
    // A small letter or a space in second place marks an ordinary word, so "He" and "A" are
    // lowered while a token in braces or "RBI" stays. The size is asked first, since there may be
    // no second character.
    const bool isWord = sentence.size() > 1 && (sentence[1].isLower() || sentence[1] == ' ');
    return isWord && !sentence.startsWith("I ") ? StringExtensions::LcFirst(sentence) : sentence;
}

// What follows is said in the same breath.
QString Join(const QString& sentence, bool isFollow) {
    return isFollow ? ", " + ListExtensions::Sample(Texts("tavrel_links")) + " " + GoOn(sentence) : sentence;
}

QString VerbOf(GameHit::Result result) {
    switch (result) {
    case GameHit::SINGLE: return "singled";
    case GameHit::DOUBLE: return "doubled";
    case GameHit::TRIPLE: return "tripled";
    case GameHit::HOMERUN: return "homered";
    case GameHit::SACRIFICE: return "hit a sac fly";
    case GameHit::ERROR: return "advanced on an error";
    // Outs and walks end here too, because DescribePlay fills the token whatever the result was.
    default: return "hit";
    }
}

}

BaseballRecap::BaseballRecap(const RecapTexts& texts, BaseballSeason& season, const BaseballGameScore& score)
    : texts(texts), season(season), score(score), home(*season.GetTeamById(score.homeTeamId)), visitor(*season.GetTeamById(score.visitorTeamId)) {
    // Must come first: title and introduction are chosen by the game type, and the innings below
    // are the hotspots it finds.
    gameType = FindHotspots();
    // Ties references, so neither club is copied.
    const auto& [winner, loser] = score.HasHomeTeamWon() ? std::tie(home, visitor) : std::tie(visitor, home);
    const auto ofThisGame = [this](const TavrelSample& sample) { return Fits(sample.Type, gameType); };
    const int won = score.GetWinnerScore(), lost = score.GetLoserScore();

    Title = StringExtensions::UcFirst(Write(Choose(texts.ListArticleTitles, ofThisGame).Text, {{"PTEAM", winner.getTeamCompleteName(true)},
                                                                                             {"OTEAM", loser.getTeamCompleteName(true)}, {"LOSER", loser.Name}}));
    // Asks for the exact type, where a title may also be one for any game.
    const QString introduction = Choose(texts.ArticleIntros, [this](auto& sample) { return sample.Type == gameType; }).Text;
    QStringList paragraphs{Write(introduction, {{"GAMECITY", StringExtensions::Bold(home.City.toHtmlEscaped())}, {"WINNERSCORE", Whole(won)}, {"LOSERSCORE", Whole(lost)},
                                                {"ADJSCORE", Strings::getAdjectiveForScore(::TableTexts::Strings(), won, lost)}, {"SCORE", QString("%1–%2").arg(won).arg(lost)},
                                                {"WINNER", Full(winner)}, {"LOSER", Full(loser)}})};
    for (auto& hotspot : hotspots) paragraphs << DescribeInning(hotspot);
    paragraphs << DescribeStarter(true);
    const QString visitors = DescribeStarter(false);
    // The lead-in goes only before a report that exists, or it would stand alone.
    if (!visitors.isEmpty()) paragraphs << ListExtensions::Sample(Texts("tavrel_pitchers_report")) + GoOn(visitors);
    paragraphs << Conclude(winner, loser);
    // Empty paragraphs would leave gaps once all are joined.
    paragraphs.removeAll(QString());
    Text = paragraphs.join(PARAGRAPH);
}

// Whenever a side gets in front, and five runs at once. Three are told, and the one in which the winners went ahead for good is always
// among them.
BaseballRecap::GameType BaseballRecap::FindHotspots() {
    constexpr int MANY_RUNS = 5, MANY_CHANGES = 4, LATE = 8;
    constexpr std::size_t TOLD = 3;
    const bool isLong = score.HasGoneToOvertime();
    GameType type = isLong ? ExtraInnings : Generic;
    int runsOfHome = 0, runsOfVisitor = 0, leads = 0, leadChanges = 0;
    bool wasHomeLeading = false;                // when somebody last did
    Hotspot decisive;
    for (int inning = 1; inning <= score.InningsCount(); ++inning)
        for (const bool isHome : {false, true}) {
            // The home side may have no turn in the last inning.
            if (inning > int(score.GetHitResults(isHome).size())) continue;
            int &own = isHome ? runsOfHome : runsOfVisitor, &other = isHome ? runsOfVisitor : runsOfHome;
            const int runs = BaseballGameScore::GetRunsScoredInInning(score.GetHitResults(isHome), inning);
            // Must be made before the runs are added, since Before is the score at the start of
            // the half inning.
            const Hotspot hotspot{inning, isHome, {own, other}, runs};
            own += runs;
            // Covers both a tie and a deficit at the start: from 2–2 or 1–2 to 3–2 counts, from
            // 3–2 to 4–2 doesn't.
            const bool getsInFront = hotspot.Before.Own <= other && own > other;
            if (getsInFront) {
                // The first lead is no change, nor is one regained by the same side after a tie:
                // 1–0, 1–1, 2–1 makes two leads and no change.
                leadChanges += leads++ > 0 && wasHomeLeading != isHome;
                wasHomeLeading = isHome;
                // A rally needs a deficit, not just a tie, in the eighth or later. A later lead
                // can still replace the type.
                if (inning >= LATE && hotspot.Before.Own < other) type = Rally;
                else if (leadChanges >= MANY_CHANGES) type = BackAndForth;
            }
            if ((getsInFront || runs >= MANY_RUNS) && hotspots.size() < TOLD) hotspots.push_back(hotspot);
            // Overwritten each time the winners get in front, so what remains at the end is the
            // lead they kept.
            if (getsInFront && isHome == score.HasHomeTeamWon()) decisive = hotspot;
        }
    const auto place = [](const Hotspot& hotspot) { return std::pair(hotspot.Inning, hotspot.IsHome); };
    // It can only be absent when three earlier hotspots had filled the list.
    if (decisive.Inning > 0 && std::ranges::count(hotspots, place(decisive), place) == 0) {
        // The third gives way, so the number told stays the same.
        if (hotspots.size() == TOLD) hotspots.pop_back();
        hotspots.push_back(decisive);
        std::ranges::sort(hotspots, {}, place);
    }
    if (score.GetWinnerScore() - score.GetLoserScore() == 1 && score.GetWinnerScore() <= 2) type = Close;
    // A single lead within the normal innings takes precedence over everything set before, a
    // narrow score included.
    return leads == 1 && !isLong ? Dominant : type;
}

BaseballRecap::ScoringType BaseballRecap::GetScoringType(Runs before, int runs) {
    const int after = before.Own + runs;
    // The order of the tests matters. From 2–3, one run ties and two lead. From 0–0 the runs also
    // bring the lead, but they are told as the first ones. What is left, such as 4–3 to 5–3 or 1–5
    // to 3–5, is merely more.
    if (before.Own != before.Other && after == before.Other) return TyingRuns;
    if (before.Own == 0 && before.Other == 0) return FirstRuns;
    return before.Own <= before.Other && after > before.Other ? LeadingRuns : MoreRuns;
}

// Batter by batter, until all runs of the inning are in, or enough of many to count the others.
QString BaseballRecap::DescribeInning(const Hotspot& hotspot) {
    constexpr int ENOUGH_RUNS = 3, MANY_RUNS = 4;
    const BaseballTeam &batting = TeamAt(hotspot.IsHome), &pitching = TeamAt(!hotspot.IsHome);
    const auto& hits = score.GetHitResults(hotspot.IsHome)[hotspot.Inning - 1];
    // Judges the inning as a whole, while each play below is judged by the score at that moment.
    const ScoringType inningType = GetScoringType(hotspot.Before, hotspot.RunsCount);
    QString text = Write(Choose(texts.InningIntros, [&](auto& sample) { return sample.Type == inningType; }).Text,
                         {{"OTEAM", batting.City.toHtmlEscaped()}, {"INNINGDIR", ::TableTexts::Text(hotspot.IsHome ? "tavrel_inning_bottom" : "tavrel_inning_top")}, {"INNING", Strings::getOrdinalFor(hotspot.Inning)}});

    std::shared_ptr<BaseballPitcher> pitcher;
    Runs now = hotspot.Before;
    int outs = 0, strikeouts = 0, safe = 0, runs = 0;
    bool isOutFollow = false, isHitFollow = false, isSummary = false;
    // Ends early once the runs are told, so outs that follow the last run are left out.
    for (std::size_t i = 0; i < hits.size() && runs < hotspot.RunsCount && !isSummary; ++i) {
        const GameHit& hit = hits[i];
        // A change of pitcher is an entry of its own, with the pitcher's id in hitterId. Plays are
        // described only once there has been one.
        if (hit.result == GameHit::PITCHING) pitcher = pitching.getPitcherById(hit.hitterId);
        const auto batter = hit.EndsPlateAppearance() ? batting.getBatterById(hit.hitterId) : nullptr;
        if (batter && pitcher) {
            const bool isOut = hit.result == GameHit::OUT || hit.result == GameHit::STRIKEOUT;
            // An out may follow an out in the same sentence, and a hit a hit, as long as no run
            // came in between. A walk starts afresh and also breaks a row of hits.
            QString play = DescribePlay(hit, *batter, *pitcher, outs, strikeouts, safe, hit.result != GameHit::WALK && (isOut ? isOutFollow : isHitFollow));

            std::vector<QString> scorers;           // who comes home before the next batter
            // Runs are entries after the play that brought them, so this looks ahead to the next
            // plate appearance and gives them all to the present batter.
            for (std::size_t next = i + 1; next < hits.size() && !hits[next].EndsPlateAppearance(); ++next)
                if (hits[next].result == GameHit::RUN) scorers.push_back(hits[next].hitterId);
            if (!scorers.empty()) {
                while (play.endsWith(' ') || play.endsWith('.')) play.chop(1);
                // The final dot and spaces were cut so that this part can go on with ", scoring".
                // It needs the score before these runs, which is why now is raised only
                // afterwards.
                play += DescribeRuns(scorers, hit, GetScoringType(now, int(scorers.size())), batting, *batter, *pitcher);
                runs += int(scorers.size());
                // In a five-run inning from 0–0, a two-run double is told and the story goes on,
                // as the side had nothing before. A single that brings the third run ends it, and
                // the other two are summed up below. A homerun ends it at once.
                isSummary = hotspot.RunsCount >= MANY_RUNS && (hit.result == GameHit::HOMERUN || (now.Own > 0 && runs >= ENOUGH_RUNS));
                now.Own += int(scorers.size());
            }
            text += play;
            isOutFollow = isOut && scorers.empty();
            isHitFollow = !isOut && hit.result != GameHit::WALK && scorers.empty();
        }
        // Counted after the play is described, so the texts see what had happened before it.
        outs += hit.isOut();
        strikeouts += hit.result == GameHit::STRIKEOUT;
        safe += hit.IsHit();
    }
    const Tokens sides{{"BATTINGTEAM", Nickname(batting)}, {"PITCHINGTEAM", Nickname(pitching)}, {"RUNS", Count("run", hotspot.RunsCount)}};
    // Reached when the loop stopped at a summary, or when runs came in without a play that could
    // be described.
    if (runs < hotspot.RunsCount) text += Write(Choose(texts.InningManyRunsLabel, [](auto&) { return true; }).Text, sides);
    // In the bottom of the last inning the game is over with the lead, so there is no telling how
    // it went on.
    const bool isWalkOff = hotspot.IsHome && hotspot.Inning == score.InningsCount();
    if (gameType == Dominant && inningType != MoreRuns && now.Own > now.Other && !isWalkOff)
        text += Write(Choose(texts.InningAdditionnalInfo, [this](auto& sample) { return sample.Type == gameType; }).Text, sides);
    // A hit's text ends in a dot and a follow-up begins with a comma; this makes one sentence of
    // the two.
    text = text.replace(". , ", ", ").trimmed();
    while (text.endsWith(LINE)) text.chop(qsizetype(std::strlen(LINE)));
    return text;
}

// The three counts are those before this play: the second strikeout of an inning is looked up with
// 1. OUTNUMBER adds the one that is being made.
QString BaseballRecap::DescribePlay(const GameHit& hit, const BaseballBatter& batter, const BaseballPitcher& pitcher, int outs, int strikeouts, int hits, bool isFollow) const {
    const Tokens tokens{{"PITCHERD", DescribePitcher(pitcher)}, {"PITCHER", Link(pitcher)}, {"BATTER", Link(batter)}, {"PITCH", ListExtensions::Sample(Texts("tavrel_pitches"))},
                        {"SPEED", QString("%1mph").arg(RandomExtension::NextInt(85, 99))}, {"OUTNUMBER", Strings::getOrdinalFor(outs + 1)},
                        {"OUT", ListExtensions::Sample(Texts("tavrel_outs"))}, {"HITVERB", VerbOf(hit.result)}};
    QString text;
    if (hit.result == GameHit::OUT) text = Choose(texts.OutsLabels, [&](auto& sample) { return Fits(sample.Outs, outs) && Fits(sample.Hits, hits); }).Text;
    else if (hit.result == GameHit::STRIKEOUT) text = Choose(texts.KLabels, [&](auto& sample) { return Fits(sample.KCount, strikeouts) && Fits(sample.Outs, outs); }).Text;
    else if (hit.result == GameHit::WALK) text = Choose(texts.WalkLabels, [](auto&) { return true; }).Text;
    else text = Choose(texts.HitsLabels, [&](auto& sample) { return Fits(sample.HitsCount, hits); }).Text + ". ";
    return Write(Join(text, isFollow), tokens, batter);
}

// Who came home on it, what it meant, and what somebody said about it.
QString BaseballRecap::DescribeRuns(const std::vector<QString>& scorers, const GameHit& hit, ScoringType type, const BaseballTeam& batting, const BaseballBatter& batter,
                                    const BaseballPitcher& pitcher) {
    constexpr int QUOTED = 74;
    QStringList names;
    // The batter is the subject of the sentence already, so he isn't named among those he brought
    // home; after a solo homerun the list is empty.
    for (auto& id : scorers)
        if (const auto scorer = id == batter.Id ? nullptr : batting.getBatterById(id)) names << scorer->Name.toHtmlEscaped();
    // Taken off before the others are joined, so three names read as "A, B and C".
    const QString last = names.size() > 1 ? " and " + names.takeLast() : QString();
    const QString run = scorers.size() == 1 ? "run" : "runs";
    QString text = ", scoring" + (names.isEmpty() ? QString() : " " + names.join(", ") + last) +
                   Write(Choose(texts.RunsLabels, [&](auto& sample) { return sample.Type == type; }).Text, {{"RUN", run}});

    // For the quote a homerun matters more than what it did to the score; the label above still
    // goes by the score.
    const ScoringType topic = hit.result == GameHit::HOMERUN ? Homerun : type;
    const TavrelSample interview = Choose(texts.RunsInterviews, [&](auto& sample) { return sample.Type == topic; });
    const QString said = Write(interview.Text, {{"PITCHERD", DescribePitcher(pitcher)}, {"PITCHER", Link(pitcher)}, {"BATTERD", DescribeBatter(batter)}, {"BATTER", Link(batter)},
                                                {"RUN", run}, {"COACH", batting.CoachName.toHtmlEscaped()}}, batter);
    // About three in four of the suitable quotes are kept; the article prints the quote either
    // way.
    if (interview.CanBeUsedForPersona && RandomExtension::RollD100() <= QUOTED) Interviews.push_back(said);
    return text + LINE + said.trimmed() + LINE;
}

QString BaseballRecap::DescribeStarter(bool isHome) const {
    constexpr double GREAT_ERA = 2.5, GOOD_ERA = 3.5;
    const BaseballTeam& team = TeamAt(isHome);
    // A pitcher's line is made of what the other side did at bat, hence the opposite half of the
    // record.
    const BaseballBoxscore fielding(score.GetHitResults(!isHome));
    const auto pitcher = fielding.Pitchers.empty() ? nullptr : team.getPitcherById(fielding.Pitchers.begin()->first);
    // Nobody pitched, or he is no longer found in the club: the caller gets an empty text and
    // leaves the paragraph out.
    if (!pitcher) return {};
    const PitcherGameStats line = fielding.GetPitcher(pitcher->Id);
    // Texts exist by tens from 40 to 90. A score of 74 becomes 70 and 75 becomes 80, but 65
    // becomes 60, as halves go to the even ten.
    const int performance = std::clamp(int(NumberExtensions::RoundHalfToEven(line.GetGameScore() / 10.0)) * 10, 40, 90);
    // Both the day and the season are put in three classes, so that a text can set one against the
    // other.
    const int gameScore = performance >= 80 ? 2 : performance >= 60 ? 1 : 0, era = pitcher->SeasonEra() <= GREAT_ERA ? 2 : pitcher->SeasonEra() <= GOOD_ERA ? 1 : 0;
    // Says "unearned" only if every run was; otherwise the total stands as plain runs.
    const QString runs = Count(line.Runs == 0 && line.AllRuns() > 0 ? "unearned run" : "run", line.AllRuns());      // they leave his ERA as it is
    QString text = Choose(texts.PitcherPerformance, [&](auto& sample) { return sample.Performance == performance; }).Text;
    if (pitcher->SeasonFigures.Wins + pitcher->SeasonFigures.Loses > 1)         // else there is nothing to compare it with
        text += Choose(texts.PitcherPerformanceExpectations, [&](auto& sample) { return sample.PlayerRatingCategory == era && sample.GameScoreType == gameScore; }).Text;
    return Write(text, {{"PITCHERD", DescribePitcher(*pitcher)}, {"PITCHER", Link(*pitcher)}, {"GHITS", Count("hit", line.Hits)}, {"GRUNS", runs},
                        {"GIP", CountInnings(line)}, {"GK", Count("strikeout", line.Strikeouts)}, {"ERA", ToDoublePercentageString(pitcher->SeasonEra()) + " ERA"},
                        {"WINRECORD", QString("%1–%2").arg(pitcher->SeasonFigures.Wins).arg(pitcher->SeasonFigures.Loses)}, {"TEAM", team.Name.toHtmlEscaped()},
                        {"CITY", team.City.toHtmlEscaped()}, {"COACH", team.CoachName.toHtmlEscaped()}}, *pitcher).trimmed();
}

QString BaseballRecap::Conclude(const BaseballTeam& winner, const BaseballTeam& loser) const {
    const auto &won = *season.GetTeamStatsById(winner.Id), &lost = *season.GetTeamStatsById(loser.Id);
    const Tokens tokens{{"WINNERCITY", winner.City.toHtmlEscaped()}, {"LOSERCITY", loser.City.toHtmlEscaped()}, {"WINNERSCORE", Whole(score.GetWinnerScore())},
                        {"LOSERSCORE", Whole(score.GetLoserScore())}, {"WWINS", Whole(won.Wins)}, {"WLOSSES", Whole(won.Loses)}, {"LWINS", Whole(lost.Wins)},
                        {"LLOSSES", Whole(lost.Loses)}};
    // Standings mean nothing in the playoffs, so the text ends here.
    if (season.IsInPlayoffs()) return Write(Choose(texts.ArticleConclusionsPlayoffs, [](auto&) { return true; }).Text, tokens);
    const QString end = Write(Choose(texts.ArticleConclusions, [this](auto& sample) { return Fits(sample.Type, gameType); }).Text, tokens) + LINE;
    // Clubs of different conferences share no table, so each gets a sentence on its own.
    if (winner.Conference != loser.Conference) return end + DescribeStanding(winner) + LINE + DescribeStanding(loser);

    const Standing winners = GetStanding(winner), losers = GetStanding(loser);
    const bool isWinnerFirst = winners.Rank < losers.Rank;
    const int behind = (isWinnerFirst ? losers : winners).GamesBehind;
    // At a gap of 0 the fact is withheld, which keeps out texts that would speak of games between
    // the clubs.
    return end + Write(Choose(texts.ArticleConclusionsSameDivision, [](auto&) { return true; }, behind > 0 ? QStringList("games") : QStringList()).Text,
                       {{"GB", Whole(behind)}, {"GAME", behind == 1 ? "game" : "games"}, {"FIRSTTEAM", BoldFull(isWinnerFirst ? winner : loser)},
                        {"SECONDTEAM", BoldFull(isWinnerFirst ? loser : winner)}});
}

// Games are what one club has won and the other lost, halved: half a game is none.
BaseballRecap::Standing BaseballRecap::GetStanding(const BaseballTeam& team) const {
    // A copy, so removing the other conferences leaves the season's own table whole.
    auto table = season.GetStandings();
    std::erase_if(table, [&](auto& other) { return other->Conference != team.Conference; });
    const auto lead = [&](const BaseballTeam& one, const BaseballTeam& other) {
        const auto &first = *season.GetTeamStatsById(one.Id), &second = *season.GetTeamStatsById(other.Id);
        // At 90–60 against 87–63 the lead is (3 + 3) / 2 = 3, and against 88–61 it is (2 + 1) / 2
        // = 1. A club ahead in the table but not by this count gets 0.
        return std::max(0, (first.Wins - second.Wins + second.Loses - first.Loses) / 2);
    };
    // There is a first entry as long as the club itself is in the standings.
    Standing standing{.First = table[0]};
    standing.Rank = int(std::ranges::find(table, team.Id, [](auto& other) { return other->Id; }) - table.begin()) + 1;
    // Only one of the two is filled: the gap for a club that trails, the lead for the first if
    // there is a second.
    if (standing.Rank > 1) standing.GamesBehind = lead(*table[0], team);
    else if (table.size() > 1) standing.Lead = lead(team, *table[1]);
    return standing;
}

QString BaseballRecap::DescribeStanding(const BaseballTeam& team) const {
    const Standing standing = GetStanding(team);
    const bool isBehind = standing.Rank > 1;
    const int games = isBehind ? standing.GamesBehind : standing.Lead;
    // LEAD and GB get the same number, because the chosen text is either for a leader or for a
    // club behind.
    return Write(Choose(texts.ArticleConclusionsStanding, [&](auto& sample) { return sample.Behind == isBehind; }, games > 0 ? QStringList("games") : QStringList()).Text,
                 {{"FIRSTTEAM", BoldFull(*standing.First)}, {"LEAD", Whole(games)}, {"GB", Whole(games)}, {"GAME", games == 1 ? "game" : "games"}, {"TEAM", BoldFull(team)}});
}

// Not always by name: by hand, by what he is, or as people call him.
QString BaseballRecap::DescribePitcher(const BaseballPitcher& pitcher) {
    // These are positions in the list of epithets, so their order must match it; a position past
    // its end gives an empty text.
    enum Epithet : int { Left, Southpaw, Right, AllStar, Unique, Anybody, Starter, Reliever, Rookie, Mvp };
    const QStringList epithets = Texts("tavrel_pitcher_alt_desc");
    // One draw decides everything below: under 15 his hand, under 35 his standing, under 50 a
    // general word, under 60 his trade.
    const double drawn = RandomExtension::NextDouble() * 100;
    const auto epithet = [&] {
        if (drawn < 15) return pitcher.hand == BaseballPlayer::HAND_RIGHT ? Right : RandomExtension::RollD100() <= 49 ? Left : Southpaw;
        if (drawn < 35)
            return pitcher.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR ? AllStar : pitcher.IsLegendary() ? Unique
                   : pitcher.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE ? Rookie : Anybody;
        return drawn < 50 ? Anybody : pitcher.IsStarter ? Starter : Reliever;
    };
    if (drawn < 60) return epithets.value(epithet());
    // From 60 to 70 it is the nickname, or else the MVP; whoever has neither is named with a link,
    // as from 70 on.
    if (drawn < 70 && !pitcher.Nickname.isEmpty()) return pitcher.Nickname.toHtmlEscaped();
    return drawn < 70 && pitcher.IsMvp() ? epithets.value(Mvp) : Link(pitcher);
}

QString BaseballRecap::DescribeBatter(const BaseballBatter& batter) {
    // Not the order used for pitchers: here the right hand comes first.
    enum Epithet : int { Right, Left, AllStar, Unique, Rookie, Mvp };
    const QStringList epithets = Texts("tavrel_batter_alt_desc");
    const int drawn = RandomExtension::RollD100();
    if (drawn < 10) return epithets.value(batter.hand == BaseballPlayer::HAND_RIGHT ? Right : Left);
    // Somebody without a special standing falls through all three tests, so his nickname gets its
    // chance from 10 on and not just from 30.
    if (drawn < 30 && batter.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) return epithets.value(Rookie);
    if (drawn < 30 && batter.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR) return epithets.value(AllStar);
    if (drawn < 30 && batter.IsLegendary()) return epithets.value(Unique);
    if (drawn < 60 && !batter.Nickname.isEmpty()) return batter.Nickname.toHtmlEscaped();
    return drawn < 60 && batter.IsMvp() ? epithets.value(Mvp) : Link(batter);
}
