#include "AbstractScreen.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void AbstractScreen::NavigateToScreen(const QString& name, const INavigationArgs& args) {
    ScreenManager->LoadScreen(name, args, true);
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
