/*
 * Turns the praise handed in for two groups of players into rows for QML, and opens the popup with
 * them.
 */
#include "MatchBreak.h"
#include "NotablePlayer.h"
#include "SportsTeam.h"

namespace {

// Each praised id must belong to somebody who played for this team, because what FindWhoPlayed
// returns is dereferenced at once. The order of the praise is kept.
QVariantList Describe(const SportsTeam& team, const std::vector<SportTables::Praise>& praised) {
    QVariantList players;
    for (auto& [playerId, text] : praised) players << QVariant::fromValue(NotablePlayer(*SportTables::FindWhoPlayed(team, playerId), team, text));
    return players;
}

}

void MatchBreak::Show(const QString& whichOne, const QString& howToGoOn, const QString& whatHeThinks, const SportsTeam& team, const Performers& performers) {
    // All texts and lists are replaced before the popup is shown, so nothing of an earlier break
    // is left when it opens.
    title = whichOne, resumeText = howToGoOn, advice = whatHeThinks;
    topPerformers = Describe(team, performers.Top), worstPerformers = Describe(team, performers.Worst);
    GamePopup::Show();
}
