/*
 * Runs the screen of a baseball match, one batter at a time. OpenGame() takes up the saved game or
 * begins a new one; PlayAction() lets the field play to the next batter and derives sounds, text,
 * pause and commentary from that one play, then saves. UpdateInGameUi() rebuilds the rest from the
 * game as it then stands. The two substitution handlers stop the match, wait for a choice and set
 * it going again if it was running.
 */
#include "BaseballGameScreen.h"
#include "BaseballDataContainer.h"
#include "BaseballGameConsts.h"
#include "BaseballGameHelper.h"
#include "BaseballPersonaEngine.h"
#include "BaseballSeason.h"
#include "BaseballTables.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "JsonConverter.h"
#include "PlayerUiHelper.h"
#include "RandomExtension.h"
#include "Strings.h"
#include "TeamUiUtils.h"

namespace {

// An inning's two halves, as scoreboards mark them.
constexpr const char *TOP_ICON = "arrow_drop_up", *BOTTOM_ICON = "arrow_drop_down";

void SaveGame(const std::shared_ptr<BaseballGame>& game) { BaseballDataContainer::Instance().SaveCurrentGame(game); }

// Who could come on: what he does, with which hand and how well, and what that hand is worth against the man he would meet.
QString Describe(const BaseballPlayer& player, const QString& figure, const QString& edge) {
    // Without an edge there is no second line, rather than an empty one.
    const QString detail = QuindrelComponent::GetString("diamond_substitute_row", PlayerUiHelper::GetPlayerPositionLabel(player), BaseballTables::Hand(player), figure);
    return edge.isEmpty() ? detail : detail + "\n" + edge;
}

}

BaseballGameScreen::BaseballGameScreen() : commentator(JsonConverter::FromResFile<BaseballInGameMessages>("Data/baseball/BaseballInGameMessages")) {}

bool BaseballGameScreen::OpenGame() {
    auto& baseball = BaseballDataContainer::Instance();
    const auto league = baseball.GetSeason();
    // Without a season no opponent is looked for. Either one missing means there is nothing to
    // open.
    const auto today = league ? MeetOpponent() : nullptr;
    if (!today) return false;
    const auto homeTeam = league->GetTeamById(today->homeTeamId), visitorTeam = league->GetTeamById(today->visitorTeamId);

    game = baseball.GetCurrentGame();
    // The saved game is taken up only if both teams are those of today's match, each on its own
    // side. Otherwise a new one takes its place.
    const bool isToday = game && game->Home.TeamId == homeTeam->Id && game->Visitor.TeamId == visitorTeam->Id;
    if (!isToday) game = std::make_shared<BaseballGame>(homeTeam, visitorTeam, league->GetGameConfig(*today));
    // The visitors bat first, so their records show whether the match is under way: a second
    // inning, or more than one record in the first. At least one inning must be there, even in a
    // new game.
    OpenReport(game, 1, game->Visitor.HitResults.size() > 1 || game->Visitor.HitResults[0].size() > 1);
    field.Show(*game);
    return true;
}

std::shared_ptr<BaseballGameScore> BaseballGameScreen::MakeScore() const {
    const auto score = std::make_shared<BaseballGameScore>();
    // Made anew from the game with each call, so a score that is kept doesn't follow later plays.
    score->InitFromGame(*game);
    return score;
}

std::shared_ptr<SportsPlayer> BaseballGameScreen::FindPlayer(const QString& playerId) const {
    // The home team is asked first, and what the visitors' team answers is final, even if it is
    // nobody.
    const auto player = game->Home.Team->GetPlayerById(playerId);
    return player ? player : game->Visitor.Team->GetPlayerById(playerId);
}

void BaseballGameScreen::PlayAction() {
    // Comes first, because it moves the game on. The steps after it use the returned play for who
    // batted and pitched, since the game may have other men there by now.
    const auto play = field.Watch(*game);
    field.PlaySounds(*sounds, play);
    // Only the records of this one batter, in words.
    action = BaseballTables::TellHits(play.Records, [this](auto& id) { return FindPlayer(id); });
    // Waits for as long as the ball flies beyond the shortest play: 1800 milliseconds for a home
    // run, 400 for a single.
    Hold(field.GetHeld(), GetMoment(play));
    Comment(play);
    SaveGame(game);
}

// A home run; and the last word of the home side, for who has said it and for who has heard it.
MatchMoment BaseballGameScreen::GetMoment(const BaseballField::Play& play) const {
    const bool isWalkoff = game->IsWalkoff();
    // An empty moment stands for a play that isn't celebrated.
    if (play.Result != GameHit::HOMERUN && !isWalkoff) return {};
    const ClubView& club = play.IsHomeAtBat ? home : away;
    const BaseballTeam& team = *game->GetSide(play.IsHomeAtBat).Team;
    // A walk-off goes before a home run, and it is a loss if one's own team is the visitor. Other
    // home runs are named by their runs less one: a solo shot takes the first text, four runs the
    // fourth.
    const QString title = isWalkoff && !isHome ? GetString("diamond_walkoff_lost", Strings::getOrdinalFor(game->currentInning))
                          : isWalkoff          ? GetString("diamond_walkoff")
                                               : GetStringArray("diamond_homeruns").value(play.CountRuns() - 1);
    return {title, play.Batter->Name, TeamUiUtils::GetPortrait(*play.Batter, team.Color), club.color};
}

// His words are drawn apart, so that a match that is watched goes as one that isn't.
void BaseballGameScreen::Comment(const BaseballField::Play& play) {
    // Needs its name: a nameless object would be gone at the end of this line, before the
    // commentator draws.
    const RandomExtension::Undisturbed dice;
    message = commentator.ShouldShowMessage(*game, play.Result, *play.Batter, *play.Pitcher);
    message.remove("<b>").remove("</b>");
    // The crest is that of the batting side after a home run and of the fielding side after
    // anything else, a single included. With the visitors at bat, a strikeout shows the home
    // crest.
    messageCrest = (play.Result == GameHit::HOMERUN) == play.IsHomeAtBat ? home.crest : away.crest;
}

void BaseballGameScreen::UpdateInGameUi() {
    // One score serves the duel, the innings and the line score, so that they can't disagree.
    const auto soFar = MakeScore();
    score = QString("%1\u2009–\u2009%2").arg(game->Home.Score).arg(game->Visitor.Score);
    progress = game->GameProgress();
    period = game->IsFinished ? GetString("diamond_over") : BaseballTables::GetHalfTitle(game->currentInning, game->IsHomeAtBat);
    // True in both cases: the home team bats and is one's own, or the visitors bat and are.
    isOwnAtBat = game->IsHomeAtBat == isHome;
    UpdateDuel(*soFar);
    TellInnings(*soFar);
    lineScore.Set(PeriodScoreRow::Of(*soFar, home, away));
    UpdateUi();
}

void BaseballGameScreen::UpdateDuel(const BaseballGameScore& soFar) {
    const auto describe = [&](const BaseballPlayer& player, const BaseballGameSide& side, const QString& today, const QString& detail, int energy) {
        return DuelistView{player.Id, player.Name, detail, today, TeamUiUtils::GetPortrait(player, side.Team->Color), ColorUtils::ParseColor(side.Team->Color), energy};
    };
    const BaseballGameSide &atBat = game->TeamAtBat(), &inField = game->TeamPitching();
    // The records of the batting side are enough for both men, for what its batters did is also
    // what the pitcher allowed.
    const BaseballBoxscore lines(soFar.GetHitResults(game->IsHomeAtBat));
    const BaseballBatter& hitter = atBat.CurrentBatter();
    const BatterGameStats line = lines.GetBatter(hitter.Id);
    // The position he has in today's lineup, which needn't be the one he is listed with.
    const QString position = GetStringArray("player_positions_acronyms").value(atBat.Lineup[atBat.CurrentBatterIndex].Position);
    const QString average = BaseballTables::Rate(hitter.GetRecentFigures().Average());
    batter = describe(hitter, atBat, line.PlateAppearances() == 0 ? GetString("diamond_first_time_up") : BaseballTables::Describe(line),
                      GetString("diamond_batter_detail", position, BaseballTables::Hand(hitter), average), hitter.Energy);
    const BaseballPitcher& thrower = inField.CurrentPitcher();
    const PitcherGameStats today = lines.GetPitcher(thrower.Id);
    const QString role = PlayerUiHelper::GetPlayerPositionAcronym(thrower);
    // Pitches and energies go by the pitcher's index in his team, not by his turn in the match.
    const int pitches = inField.Bullpen.Pitches[inField.Pitcher];
    pitcher = describe(thrower, inField, GetString("diamond_today_pitcher", BaseballTables::Innings(today), today.AllRuns(), today.Strikeouts),
                       GetString("diamond_pitches", role, BaseballTables::Hand(thrower), pitches), inField.Bullpen.Energies[inField.Pitcher]);
}

// Half-inning by half-inning, the one that is on first.
void BaseballGameScreen::TellInnings(const BaseballGameScore& soFar) {
    const auto find = [this](auto& id) { return FindPlayer(id); };
    std::vector<MatchEventRow> told;
    // Newest first, hence the bottom half before the top. A half that hasn't begun has no entry
    // and is passed over: during the top of the third come top 3, bottom 2, top 2 and so on.
    for (int inning = soFar.InningsCount(); inning > 0; --inning)
        for (const bool isBottom : {true, false})
            if (const GameHits& hits = soFar.GetHitResults(isBottom); inning <= int(hits.size()))
                if (const QString text = BaseballTables::TellInning(hits, inning, find); !text.isEmpty())
                    told.push_back({QString::number(inning), isBottom ? BOTTOM_ICON : TOP_ICON, text});
    TellAgain(std::move(told));
}

// One tap, one batter.
void BaseballGameScreen::OnNextBatterClick() {
    // While the match runs by itself, or is over, a tap does nothing.
    if (!isPaused || isOver) return;
    // After the last out there is no batter left to play, so the match goes on to its end instead.
    if (game->IsFinished) return Resume();
    PlayAction();
    UpdateInGameUi();
}

void BaseballGameScreen::OnMoundVisitClick() {
    // Remembered, so that a match the player had stopped himself stays stopped afterwards.
    const bool wasPaused = isPaused;
    Pause();
    const BaseballGameSide& side = game->GetSide(isHome);
    const BaseballPitcher& thrower = side.CurrentPitcher();
    const BaseballBatter& batter = game->TeamAtBat().CurrentBatter();
    // Indices into the side's pitchers. The rows are added in the same order, so the picked row's
    // number also finds the reliever.
    const auto relievers = side.Bullpen.GetPossibleRelievers();
    std::vector<SubstituteRow> rows;
    for (const int reliever : relievers) {
        const BaseballPitcher& player = *side.Pitchers[reliever];
        const QString era = GetString("diamond_mound_row", SportTables::ToText(player.GetRecentFigures().Era(), SportTables::TwoDecimals));
        // The second line appears only if the man now at bat doesn't see this pitcher well.
        const QString edge = BaseballGameHelper::SeesWell(batter, player) ? "" : GetString("diamond_mound_edge", batter.Name);
        rows.emplace_back(player, *side.Team, Describe(player, era, edge));
        rows.back().energy = side.Bullpen.Energies[reliever];
    }
    // Throws if the engine in use isn't the one for baseball, as a cast to a reference can't give
    // null.
    const auto& persona = dynamic_cast<const BaseballPersonaEngine&>(DataContainer::Instance().GetPersonaEngine());
    const QString said = GetString("diamond_mound_said", thrower.Name, persona.GetMoundVisitMessage(thrower, side.Bullpen.Energies[side.Pitcher]));
    // With an empty bullpen no picker opens, but the method still reaches its end and lets the
    // match go on. A negative pick means nobody was chosen, and nothing is changed or saved.
    if (rows.empty()) ToastWithTranslation("diamond_mound_nobody");
    else if (const int picked = co_await picker.Show(GetString("diamond_mound_title", thrower.Name), rows, said); picked >= 0) {
        game->CoachCallsForBullpen(isHome, side.Pitchers[relievers[picked]]->Id);
        // Asked after the change, so the text names the man who is on the mound now.
        action = GetString("diamond_mound_told", side.CurrentPitcher().Name);
        SaveGame(game);
        UpdateInGameUi();
    }
    if (!wasPaused) Resume();
}

void BaseballGameScreen::OnPinchHitterClick() {
    const bool wasPaused = isPaused;
    Pause();
    const BaseballGameSide& side = game->GetSide(isHome);
    // The pitcher of the team in the field is the one a substitute would face, so this makes sense
    // while one's own team bats.
    const BaseballPitcher& pitcher = game->TeamPitching().CurrentPitcher();
    // Indices into the side's batters. As with the relievers, rows and indices must keep the same
    // order.
    const auto bench = side.GetPotentialPinchHitters();
    std::vector<SubstituteRow> rows;
    for (const int substitute : bench) {
        const BaseballBatter& player = *side.Batters[substitute];
        const QString average = GetString("diamond_pinch_row", BaseballTables::Rate(player.GetRecentFigures().Average()));
        // The other way round from the mound: here the edge is told if the substitute does see the
        // pitcher well.
        const QString edge = BaseballGameHelper::SeesWell(player, pitcher) ? GetString("diamond_pinch_edge", pitcher.Name) : "";
        rows.emplace_back(player, *side.Team, Describe(player, average, edge));
    }
    // Kept as a copy before the change, because afterwards CurrentBatter() is the new man and the
    // text needs both names.
    const QString replaced = side.CurrentBatter().Name;
    if (rows.empty()) ToastWithTranslation("diamond_pinch_nobody");
    else if (const int picked = co_await picker.Show(GetString("diamond_pinch_title", replaced), rows);
             picked >= 0 && game->ReplacePinchHitter(side.Batters[bench[picked]]->Id)) {
        // Reached only if the game accepted the change. A refusal leaves text, save and view as
        // they were.
        action = GetString("diamond_pinch_told", side.CurrentBatter().Name, replaced);
        SaveGame(game);
        UpdateInGameUi();
    }
    // Reached in every case, whether somebody was picked, refused or not there at all.
    if (!wasPaused) Resume();
}

void BaseballGameScreen::OnPlayerClick(const QString& playerId) {
    // The team that knows the player also has to be handed over, so both are asked in turn. If
    // neither knows him, nothing opens.
    for (const bool ofHome : {true, false})
        if (const auto player = game->GetSide(ofHome).Team->GetPlayerById(playerId)) return SeePlayerDetails(game->GetSide(ofHome).Team.get(), player.get(), false);
}

// Result and books belong together: a match that was left after its last out is still to be written into both.
void BaseballGameScreen::CloseGame() {
    // The game is closed before the screen's common part runs, which can then build on the
    // finished game.
    game->ClosingGame();
    AbstractMatchScreen::CloseGame();
}
