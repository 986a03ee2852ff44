#include "AbstractScreen.h"
#include "DataContainer.h"
#include "Dice.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "SportsTeam.h"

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

// A face is no chance of the game's: the same player always gets the same one.
void AbstractScreen::SetDefaultAvatarToPlayer(const SportsPlayer& player, bool isFemale, bool shouldSave) {
    const int face = Dice(qHash(player.Id, 0)).NextInt(0, isFemale ? 26 : 53);
    const QString avatar = QString("default/avatar_%1_%2").arg(isFemale ? "female" : "man").arg(face);
    DataContainer::Instance().AddNewAvatar(player.Id, avatar, shouldSave);
}

void AbstractScreen::Finish(bool shouldEnablePreviousScreen) {
    ScreenManager->Close(*this, shouldEnablePreviousScreen, {});
}
