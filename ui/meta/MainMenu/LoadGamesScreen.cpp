/*
 * Lists the saved games as rows, and opens or deletes the one that is clicked. UpdateUi rebuilds
 * all rows from GameSaves whenever the screen is entered, the order changes or a game is deleted,
 * so no row is patched in place. Rows refer to a game by its id, which the click handlers pass
 * back.
 */
#include "LoadGamesScreen.h"
#include "DataContainer.h"
#include "GameSaveMetadata.h"
#include "GameSaves.h"
#include "SeasonUiHelper.h"
#include "Sport.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"

namespace {

// Strings together the sport, the day and then the modes, each piece being left out where it
// doesn't apply. A game without a club yet stops after the sport, as it has no day to tell.
QString DescribeSave(const GameSaveMetadata& save) {
    using Component = QuindrelComponent;
    // The sport is named only where there is more than one to tell apart.
    const QString sport = Sport::All().size() > 1 ? Component::GetString("load_game_sport", Sport::GetLabel(save.Type)) : "";
    if (save.TeamName.isEmpty()) return sport + Component::GetString("load_game_no_club");
    QString text = sport + GameSaveRow::DescribeDay(save);
    // One difficulty at most is told, and the first match wins: a game marked both dynamic and
    // hard reads as dynamic.
    if (save.IsDynamicDifficultyOn) text += Component::GetString("load_game_difficulty_dynamic");
    else if (save.IsHardMode) text += Component::GetString("load_game_difficulty_hard");
    else if (save.IsExtremeMode) text += Component::GetString("load_game_difficulty_extreme");
    if (save.IsCareerMode) text += Component::GetString("load_game_career_mode");
    else if (save.IsMyPlayerMode) text += Component::GetString("load_game_my_player");
    if (save.IsGodMode) text += Component::GetString("load_game_god_mode");
    return text;
}

}

QString GameSaveRow::DescribeDay(const GameSaveMetadata& save) {
    using Component = QuindrelComponent;
    if (save.GameMode == SeasonConfig::Arcade) return Component::GetString("load_game_arcade");
    // The league tells its day; another part of the season is an index into the translated names,
    // and one outside them gives an empty text.
    const QString day = save.Part == GameSaveMetadata::League
                            ? StringExtensions::LcFirst(SeasonUiHelper::GetDayLabel(save.Type, save.SeasonDay))
                            : Component::GetStringArray("load_game_season_parts").value(save.Part);
    return Component::GetString("load_game_season", save.SeasonsCount, day);
}

void LoadGamesScreen::OnNavigateTo(INavigationArgs, bool) { UpdateUi(); }

void LoadGamesScreen::UpdateUi() {
    auto saves = GameSaves::GetListGameSaves();
    // std::greater puts the newest first, and a stable sort leaves games of the same date in the
    // order GameSaves gave them. Unsorted, that order stands for the whole list.
    if (isSortingByDate) std::ranges::stable_sort(saves, std::greater(), &GameSaveMetadata::LastModificationDate);
    std::vector<GameSaveRow> rows;
    for (auto& save : saves)
        rows.push_back({save.GameId, save.TeamName.isEmpty() ? GetString("new_club") : save.TeamName,
                        TeamUiUtils::GetTeamLogo(save.TeamLogo.isEmpty() ? "simple_1" : save.TeamLogo, save.TeamColor), DescribeSave(save),
                        Sport::GetIcon(save.Type)});
    games.Set(std::move(rows));
    emit Changed();
}

void LoadGamesScreen::OnSortByDateClick() {
    isSortingByDate = !isSortingByDate;
    UpdateUi();
}

void LoadGamesScreen::OnSaveClick(const QString& gameId) {
    GameSaves::SetGameSaveId(gameId);
    NavigateToScreen("MainMenu/Loading");
}

// Takes the id by value because the coroutine is suspended while the dialog is open: a reference
// could outlive the caller's string by then.
void LoadGamesScreen::OnDeleteSaveClick(QString gameId) {
    const auto saves = GameSaves::GetListGameSaves();
    const auto save = std::ranges::find(saves, gameId, &GameSaveMetadata::GameId);
    // The row may be older than the list, so a game that is no longer there ends the matter
    // without a question.
    if (save == saves.end()) co_return;
    const QString team = save->TeamName.isEmpty() ? GetString("new_club") : save->TeamName;
    const bool isSure = co_await deleteSaveDialog.Show(GetString("delete_game_question", team), GetString("delete"), GetString("delete_game_consequence"));
    if (!isSure) co_return;
    GameSaves::DeleteGameSave(gameId);
    UpdateUi();
}
