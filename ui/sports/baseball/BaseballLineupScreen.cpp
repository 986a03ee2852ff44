/*
 * Fills the lineup page from the team and turns presses on players into swaps. ShowTeam is the one
 * path from data to screen: it rebuilds the texts and then the lists of batters, pitchers and
 * figures from scratch. Clicks on players pass through TakeSelection, which keeps the first press
 * in selectedPlayerId and gives out a pair on the second. A swap changes the team first, saves the
 * season and then updates the screen, so the lists need no patching of their own.
 */
#include "BaseballLineupScreen.h"
#include "BaseballStatsEngine.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "StringExtensions.h"

// Verdict and hints are filled only for an advised user and are emptied otherwise, so nothing
// stays from an earlier call. An index beyond the string list gives an empty text, because value()
// checks its range.
void BaseballLineupScreen::ShowTeam() {
    verdict = isAdvised ? GetStringArray("lineup_verdicts").value(BaseballStatsEngine::GetAdviceType(Team(), true)) : "";
    hints = isAdvised ? FindHints() : "";
    QStringList chosen;
    for (auto& tactic : BaseballTables().Tactics(Team())) chosen << tactic.Choices.value(tactic.Get());
    tactics = chosen.join(" · ");
    // A selected player who is no longer in the team is forgotten. This has to come before the
    // lists are built, since they mark the selected man and derive closerText from him.
    if (!Team().GetPlayerById(selectedPlayerId)) selectedPlayerId.clear();
    ShowBatters();
    ShowPitchers();
    ShowRoster();
}

// What the affiliate's coach thinks of the fielders, and who waits on the other mound.
QString BaseballLineupScreen::FindHints() const {
    using namespace BaseballStatsEngine;
    // Gathers up to two sentences: one on the defence, which needs a coach at the affiliate, and
    // one on today's opposing starter, which needs a match today.
    QStringList said;
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    if (const auto* coach = minorTeam && minorTeam->MinorCoach ? &*minorTeam->MinorCoach : nullptr)
        said << StringExtensions::Format(GetStringArray("lineup_defense_verdicts").value(GetDefenseTeamLevel(Team(), coach->DefenseBonus, coach->IsOptimist())), coach->Name);
    const auto today = season->GetTodayTeamGameScore(Team().Id);
    // The opponent is whichever side of today's match is not this team. If the home id is ours,
    // the visitor is looked up, else the home team.
    const auto opponent = today ? season->GetTeamById(today->homeTeamId == Team().Id ? today->visitorTeamId : today->homeTeamId) : nullptr;
    // The first pitcher in the opponent's list counts as the starter. The hint is given only at
    // the High level of platoon advice, and the sentence is chosen by his throwing hand.
    if (const auto starter = opponent ? dynamic_cast<const BaseballTeam&>(*opponent).listPitchers[0] : nullptr; starter && GetPlatoonAdviceLevel(Team(), *starter) == High)
        said << StringExtensions::Format(GetStringArray("lineup_platoon").value(starter->hand), starter->Name);
    // Empty texts go before the join, or they would leave stray blanks between the sentences.
    said.removeAll("");
    return said.join(' ');
}

// On the diamond everybody is as good as his glove is at that place.
void BaseballLineupScreen::ShowBatters() {
    const QStringList acronyms = GetStringArray("player_positions_acronyms");
    const auto places = BaseballTables().Lineup(Team())[0].Places;
    std::vector<LineToken> onField, atBat, beside;
    for (auto& place : places) {
        const auto player = Team().GetPlayerById(place.PlayerId);
        // A place on the field may belong to a pitcher. The cast then gives null, and the lines
        // below treat him as at home and use the acronym that follows those of the fielding
        // positions.
        const auto batter = std::dynamic_pointer_cast<BaseballBatter>(player);
        const bool isAtHome = !batter || batter->currentPosition == batter->preferedPosition;
        LineToken& token = onField.emplace_back(*player, "", !isAtHome, player->Id == selectedPlayerId);
        token.number = batter ? acronyms.value(batter->currentPosition) : acronyms.value(BaseballBatter::POSITIONS_COUNT);
        // A pitcher shows his plain defence rating, a designated hitter 0 because he does not
        // field, and anyone else his rating at the position he holds now, not at his preferred
        // one.
        const int glove = !batter ? player->DefenseRating : batter->currentPosition == BaseballBatter::DesignatedHitter ? 0 : batter->GetRealDefenseRating(batter->currentPosition);
        token.rating = std::min(glove, 99);             // as on his page
        token.along = place.Along, token.across = place.Across;
    }
    // One pass over listBatters splits it into the batting order and the bench. The order of that
    // list is the order at bat, so sorting it here would show wrong turns.
    for (auto& batter : Team().listBatters) {
        const bool plays = batter->currentPosition != BaseballBatter::Bench;
        const bool isOutOfPlace = plays && batter->currentPosition != batter->preferedPosition;
        const QString place = isOutOfPlace ? GetString("lineup_out_of_place", acronyms.value(batter->preferedPosition), acronyms.value(batter->currentPosition))
                                           : acronyms.value(batter->preferedPosition);
        const BatterFigures figures = batter->GetRecentFigures();
        const QString detail = BaseballTables::WithWholeRates(
            GetString("lineup_batter", place, BaseballTables::Hand(*batter), BaseballTables::Rate(figures.Average()), BaseballTables::Rate(figures.Ops())));
        auto& list = plays ? atBat : beside;
        LineToken& token = list.emplace_back(*batter, detail, isOutOfPlace, batter->Id == selectedPlayerId);
        // The size is read after the token was added, so the first man at bat gets "1". Players on
        // the bench get no number and do not disturb the count.
        token.number = plays ? QString::number(atBat.size()) : "";
    }
    fielders.Set(std::move(onField));
    order.Set(std::move(atBat));
    bench.Set(std::move(beside));
}

// Splits the pitchers into rotation and bullpen, keeping their order in the team's list.
// closerText is cleared first and set again only if the selected man is in the bullpen and the
// lineup may be edited.
void BaseballLineupScreen::ShowPitchers() {
    std::vector<LineToken> starters, relievers;
    closerText.clear();
    for (auto& pitcher : Team().listPitchers) {
        const bool starts = pitcher->IsInRotation(), isSelected = pitcher->Id == selectedPlayerId;
        const QString era = SportTables::ToText(pitcher->GetRecentFigures().Era(), SportTables::TwoDecimals);
        // Here the size is read before the pitcher is added, so it is an index from zero. The
        // third starter finds two before him and takes text 2, while his number below, read
        // afterwards, is "3".
        const QString role = starts ? GetStringArray("lineup_turns").value(int(starters.size())) : PlayerUiHelper::GetPlayerPositionLabel(*pitcher);
        auto& list = starts ? starters : relievers;
        LineToken& token = list.emplace_back(*pitcher, GetString("lineup_pitcher", role, era), false, isSelected);
        token.number = starts ? QString::number(starters.size()) : "";
        if (isSelected && !starts && isEditable) closerText = GetString(pitcher->IsSetAsCloser ? "lineup_unset_closer" : "lineup_set_closer");
    }
    rotation.Set(std::move(starters));
    bullpen.Set(std::move(relievers));
}

// Runs once for batters and once for pitchers. Values and labels both follow the order of the
// chosen columns, so each figure stands under its own heading.
void BaseballLineupScreen::ShowRoster() {
    for (const bool isOfPitchers : {false, true}) {
        const auto columns = BaseballTables::RosterColumns(isOfPitchers ? BaseballTables::Pitcher : BaseballTables::Batter);
        const auto chosen = GetColumns(isOfPitchers);
        std::vector<RosterRow> rows;
        const auto add = [&](const SportsPlayer& player) {
            QStringList values;
            // Indexes the columns without a check, relying on GetColumns to return only indexes
            // that exist.
            for (const int column : chosen) values << columns[column].Value(player);
            rows.push_back({player.Id, player.Name, PlayerUiHelper::GetPlayerPositionAcronym(player), values});
        };
        if (isOfPitchers) for (auto& pitcher : Team().listPitchers) add(*pitcher);
        else for (auto& batter : Team().listBatters) add(*batter);
        QStringList labels;
        for (const int column : chosen) labels << columns[column].Label;
        (isOfPitchers ? pitcherColumns : batterColumns) = labels;
        (isOfPitchers ? pitchers : batters).Set(std::move(rows));
    }
}

// Returns the three columns the user has chosen, with any index that does not exist replaced by
// the default of the same slot. With eight batter columns, a stored 0, 12, 5 becomes 0, 1, 5. The
// repair is made on a copy, and the profile keeps what it had.
std::array<int, 3> BaseballLineupScreen::GetColumns(bool isOfPitchers) {
    constexpr std::array BATTERS{0, 1, 5}, PITCHERS{0, 2, 1};           // average, OPS and home runs; ERA, WHIP and strikeouts
    const auto profile = DataContainer::Instance().GetPlayer();
    auto chosen = isOfPitchers ? profile->GetPitcherStatsDisplayConfig() : profile->GetPlayerStatsDisplayConfig();
    const int count = int(BaseballTables::RosterColumns(isOfPitchers ? BaseballTables::Pitcher : BaseballTables::Batter).size());
    for (std::size_t column = 0; column < chosen.size(); ++column)
        if (chosen[column] < 0 || chosen[column] >= count) chosen[column] = (isOfPitchers ? PITCHERS : BATTERS)[column];
    return chosen;
}

// A coroutine that pauses while the picker is open. Its parameters are taken by value, so they are
// still valid when it resumes. column is the slot from 0 to 2, and picked is an index into the
// roster columns.
void BaseballLineupScreen::OnColumnClick(bool isOfPitchers, int column) {
    QStringList labels;
    for (auto& one : BaseballTables::RosterColumns(isOfPitchers ? BaseballTables::Pitcher : BaseballTables::Batter)) labels << one.Label;
    const int picked = co_await picker.Show(GetString("roster_choose_column"), labels, GetColumns(isOfPitchers)[column]);
    if (picked < 0) co_return;
    const auto profile = DataContainer::Instance().GetPlayer();
    // Slots 0 to 2 are the batters' and 3 to 5 the pitchers'. For the pitchers' second column, 3 *
    // 1 + 1 gives 4, which is PitcherSecondStatsDisplay.
    int* const kept[] = {&profile->FirstStatsDisplay,        &profile->SecondStatsDisplay,        &profile->ThirdStatsDisplay,
                         &profile->PitcherFirstStatsDisplay, &profile->PitcherSecondStatsDisplay, &profile->PitcherThirdStatsDisplay};
    *kept[3 * isOfPitchers + column] = picked;
    DataContainer::Instance().SavePlayer();
    UpdateUi();
}

void BaseballLineupScreen::OnTabClick(int index) {
    tab = index;
    // Without this, a man pressed on one tab would be paired with the next one pressed on another.
    selectedPlayerId.clear();
    UpdateUi();
}

// The first one who is pressed waits for the second; then both are given.
std::pair<QString, QString> BaseballLineupScreen::TakeSelection(const QString& pressedId) {
    // The selection is always emptied first and set again only if there was none. Press A and the
    // pair is empty with A selected; press B and the pair is A, B with nothing selected. Pressing
    // A twice gives an empty pair and just drops the selection.
    const QString selected = std::exchange(selectedPlayerId, "");
    if (selected.isEmpty()) selectedPlayerId = pressedId;
    return selected.isEmpty() || selected == pressedId ? std::pair<QString, QString>() : std::pair(selected, pressedId);
}

// On the diamond two men change their places, in the list their turns at bat. A substitute takes over both.
void BaseballLineupScreen::OnBatterClick(const QString& playerId, bool isInField) {
    // A lineup that cannot be changed now still answers the press, by opening the player's page.
    if (!isEditable || IsTutorialInProgress()) return SeePlayer(playerId);
    const auto [first, second] = TakeSelection(playerId);
    const auto one = Team().getBatterById(first), other = Team().getBatterById(second);
    if (one && other) {
        const auto plays = [](auto& batter) { return batter->currentPosition != BaseballBatter::Bench; };
        // Only two men who both play can trade positions. If either sits on the bench, a press on
        // the diamond leads to the full swap as well.
        if (isInField && plays(one) && plays(other)) Team().SwapPositions(*one, *other);
        else Team().SwapBatters(*one, *other);
        SaveSeason(false);
    } else if (!first.isEmpty()) ToastWithTranslation("lineup_swap_kinds");
    UpdateUi();
}

void BaseballLineupScreen::OnPitcherClick(const QString& playerId) {
    if (!isEditable || IsTutorialInProgress()) return SeePlayer(playerId);
    const auto [first, second] = TakeSelection(playerId);
    const auto one = Team().getPitcherById(first), other = Team().getPitcherById(second);
    if (one && other) {
        // A swap across rotation and bullpen is refused unless both men are marked IsStarter. Two
        // men from the same group may change places whatever that mark says.
        if (one->IsInRotation() != other->IsInRotation() && !(one->IsStarter && other->IsStarter)) ToastWithTranslation("lineup_pitcher_role");
        else {
            Team().SwapPitchers(*one, *other);
            SaveSeason(false);
        }
    }
    UpdateUi();
}

// Works on the selected pitcher and leaves him selected, unlike a swap, which uses the selection
// up.
void BaseballLineupScreen::OnCloserClick() {
    const auto pitcher = Team().getPitcherById(selectedPlayerId);
    if (!pitcher || !isEditable) return;
    Team().SetCloser(*pitcher);
    SaveAndUpdate();
}

void BaseballLineupScreen::OnOrderNineClick() {
    const int picked = co_await picker.Show(GetString("lineup_order_title"), GetStringArray("lineup_orders"), -1);
    if (picked < 0) co_return;
    // The picked index is cast straight to LineupOrder, so the texts of "lineup_orders" must stand
    // in the order of that enum.
    Team().OrganizeBatters(TeamStrategyLearner::LineupOrder(picked));
    selectedPlayerId.clear();
    SaveAndUpdate();
    ToastWithTranslation("lineup_ordered");
}
