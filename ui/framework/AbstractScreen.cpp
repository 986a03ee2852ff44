/*
 * Gives every page its ways to other pages and remembers which row of its list is open. Navigation
 * and closing are handed to the ScreenManager, which must be set before either is used. OpenRow
 * stores both the id and the position of a row, and FindNextRow falls back on the position once
 * the id has left the list.
 */
#include "AbstractScreen.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "Rows.h"
#include "ScreenManager.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void AbstractScreen::NavigateToScreen(const QString& name, const INavigationArgs& args) {
    ScreenManager->OpenFrom(*this, name, args);
}

// A choice that names a screen must also bring its rows, as they are read without a null test.
bool AbstractScreen::HasRowsToOpen() const { return DoRowsOpen() && GetChoice().Rows->rowCount() > 0; }

void AbstractScreen::OpenRow(const QString& id) {
    openRow = id;
    // An id that isn't in the list counts as position 0.
    openIndex = std::max(0, GetChoice().Rows->Find(id));
    emit Changed();
    OnRowClick(id);
}

QString AbstractScreen::FindNextRow() const {
    const RowsModel& rows = *GetChoice().Rows;
    // If the open row was at position 4 and only four rows remain, the limit is 3, so the last one
    // is taken.
    return rows.Find(openRow) >= 0 ? openRow : rows.IdAt(std::min(openIndex, rows.rowCount() - 1));
}

void AbstractScreen::SeePlayerDetails(const SportsTeam* team, const SportsPlayer* player, bool isFreeAgent) {
    if (!team || !player || team->Id.isEmpty() || player->Id.isEmpty()) return;
    NavigateToScreen("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = team->Id, .PlayerId = player->Id, .IsFreeAgents = isFreeAgent});
}

void AbstractScreen::DisplayTavrelArticle(const QString& articleId) {
    NavigateToScreen("Inbox/Tavrel", TavrelArgs{articleId});
}

void AbstractScreen::GoToHelpPage(int id) {
    NavigateToScreen("More/Help", HelpArgs{.VisitId = id});
}

void AbstractScreen::GoToAboutPage(const QString& page) { NavigateToScreen("More/Help", HelpArgs{.ReferenceId = page, .IsAbout = true}); }

QString AbstractScreen::GetBall() { return Sport::GetIcon(Sport::CurrentType()); }

void AbstractScreen::SetDefaultAvatarToPlayer(const SportsPlayer& player, bool isFemale, bool shouldSave) {
    DataContainer::Instance().AddNewAvatar(player.Id, TeamUiUtils::GetRandomAvatar(isFemale), shouldSave);
}

void AbstractScreen::Finish(bool shouldEnablePreviousScreen) {
    ScreenManager->Close(*this, shouldEnablePreviousScreen, {});
}
