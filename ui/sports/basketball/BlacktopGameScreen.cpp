/*
 * Plays a street match between the user's club and a chosen street team, from opening to the list
 * of scorers. The opponent's id arrives with the navigation, OpenGame makes the match from it, and
 * PlayAction hands each action to the court. CloseGame then turns the finished match into verdict,
 * scorers and best man.
 */
#include "BlacktopGameScreen.h"
#include "BasketballDataContainer.h"
#include "BasketballSeason.h"
#include "BlacktopGame.h"
#include "BlacktopTeams.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "TeamUiUtils.h"

void BlacktopGameScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Stored before the base class takes over, so that it is there when OpenGame reads it. Without
    // such arguments the earlier id stays.
    if (const auto* wish = std::any_cast<BlacktopArgs>(&args)) opponentId = wish->TeamId;
    WatchedMatchScreen::OnNavigateTo(args, fromBack);
}

bool BlacktopGameScreen::OpenGame() {
    const auto league = BasketballDataContainer::Instance().GetSeason();
    const auto* opponent = BlacktopTeams::Get().GetTeamById(opponentId);
    if (!league || !opponent) return false;
    const auto club = league->GetTeamById(coachTeam->Id);
    // Asked before the match is made, so a refusal leaves no match behind.
    if (!BlacktopGame::CanBePlayed(*league, *club, *opponent)) return false;
    match = std::make_shared<BlacktopGame>(*league, club, *opponent);

    isHome = true;
    home = TeamUiUtils::GetClub(*club), away = TeamUiUtils::GetClub(*match->Game().Visitor.Team);
    // Needs both clubs' colours, so it comes after them and before the court is given the two.
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
    background = TeamUiUtils::GetTeamBackground(club->City, club->Color);
    period = GetString("street_target");
    action = GetString("street_start");
    court.Start(home, away);
    court.Show(match->Game());
    return true;
}

bool BlacktopGameScreen::IsGameFinished() const { return match->Game().IsFinished; }

void BlacktopGameScreen::PlayAction() {
    match->PlayNextAction();
    court.Show(match->Game());
    court.PlaySounds(*sounds);
    action = court.GetAction();
    Hold(court.GetHeld(), court.GetMoment());
}

void BlacktopGameScreen::PlayToTheEnd() {
    while (!match->Game().IsFinished) match->PlayNextAction();
}

void BlacktopGameScreen::UpdateInGameUi() {
    const BasketballGame& game = match->Game();
    score = QString("%1\u2009–\u2009%2").arg(game.Home.Score).arg(game.Visitor.Score);
    progress = game.GameProgress();
    emit Changed();
}

// The court makes room for who won, and who scored.
void BlacktopGameScreen::CloseGame() {
    Pause();
    const BasketballGame& game = match->Game();
    // Starting from 0 and asking for more, not as many: if nobody scores there is no best man, and
    // at a tie the user's side, looked at first, keeps the honour.
    int most = 0;
    for (const bool isOwn : {true, false}) {
        const auto& side = game.GetSide(isOwn);
        std::vector<BlacktopScorerRow> rows;
        for (const int player : side.OnFloor)
            rows.push_back({side.Players[player]->Name, TeamUiUtils::GetPortrait(*side.Players[player], side.Team->Color), side.Squad[player].PointsMade()});
        std::ranges::stable_sort(rows, std::greater(), &BlacktopScorerRow::points);
        // Sorted by now, so the first row is the side's top scorer. He must be read before the
        // rows are moved into the model.
        if (rows[0].points > most) {
            most = rows[0].points;
            best = GetString("street_best", rows[0].name, most);
            bestPortrait = rows[0].portrait, bestColor = (isOwn ? home : away).color;
        }
        (isOwn ? ownScorers : otherScorers).Set(std::move(rows));
    }
    verdict = GetString(game.HasHomeTeamWon() ? "street_won" : "street_lost");
    hasEnded = isOver = true;
    // Its Changed signal also brings the verdict and the end to the screen, so it comes last.
    UpdateInGameUi();
}

void BlacktopGameScreen::OnOnceMoreClick() {
    auto* screens = ScreenManager;
    // The id and the screen manager are taken into locals first, so that nothing of this screen is
    // needed after Finish.
    const BlacktopArgs again{.TeamId = opponentId};
    Finish(false);
    screens->LoadScreen("Game/BlacktopGame", again, true);
}
