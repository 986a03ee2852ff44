/*
 * Fetches the youth team on each arrival and closes the screen if there is none. Refresh then sets
 * the values these pages share, lets the subclass add its own through UpdateUi, and tells QML
 * once.
 */
#include "AbstractMinorTeamScreen.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void AbstractMinorTeamScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    minorTeam = DataContainer::Instance().GetMinorTeam();
    if (minorTeam) Refresh();
    else Finish();
}

void AbstractMinorTeamScreen::Refresh() {
    club = {minorTeam->id, GetMinorTeamName(), TeamUiUtils::GetTeamLogo(minorTeam->Logo, minorTeam->Color), ColorUtils::ParseColor(minorTeam->Color)};
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, minorTeam->Color);
    // A copy: after points are spent, QML sees the new number only through another Refresh.
    trainingPoints = coachTeam->TrainingPoints;
    UpdateUi();
    emit Changed();
}

QString AbstractMinorTeamScreen::GetMinorTeamName() const { return minorTeam->GetTeamCompleteName(*coachTeam); }
