/*
 * Turns a user of the online world into what a list shows of him: club, crest, league, standing
 * and titles.
 */
#include "MpCoach.h"
#include "MpFranchises.h"
#include "PondleUser.h"
#include "TeamUiUtils.h"
#include "TranslationService.h"

// An empty userTag means that the user isn't known, and then no coach is marked as him, not even
// one whose own tag is empty.
MpCoach MpCoach::Of(const PondleUser& user, const QString& userTag) {
    const auto& texts = TranslationService::Instance();
    MpCoach coach{.tag = user.gamerTag,
                  .club = user.TeamCity + " " + user.TeamName,
                  .crest = TeamUiUtils::GetTeamLogo(user.TeamLogo, user.TeamColor),
                  .league = user.leagueIndex,
                  .leagueName = texts.GetStringArray("mp_league_levels").value(user.leagueIndex),
                  .rank = user.Rank,
                  .score = user.Score,
                  .isUser = !userTag.isEmpty() && user.gamerTag == userTag};
    // A coach without a known franchise gets no title from it. A king's title names the franchise,
    // so the plain name isn't added beside it.
    if (const auto* franchise = MpFranchises::All().GetFranchiseById(user.franchiseId))
        coach.titles << (user.isFranchiseKing ? texts.GetString("mp_franchise_king", franchise->Name) : franchise->Name);
    // These titles add up, so one coach can have up to three, the franchise first.
    if (user.isKing) coach.titles << texts.GetString("mp_king");
    if (user.isTowerChampion) coach.titles << texts.GetString("tower_champion");
    return coach;
}
