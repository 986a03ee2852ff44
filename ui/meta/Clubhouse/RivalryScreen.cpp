/*
 * Fills the rival's page once, on navigation, from the rival team, the player's profile and the
 * story engine, and then emits Changed. Without a rival or a started chapter it leaves before
 * setting anything.
 */
#include "RivalryScreen.h"
#include "DataContainer.h"
#include "Face.h"
#include "INeverendingEngine.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void RivalryScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    constexpr int COACHES_AGE = 56, REPUTATION_STEP = 7;
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto& engine = DataContainer::Instance().GetNeverendingEngine();
    const auto& player = *DataContainer::Instance().GetPlayer();
    const auto rival = season->GetTeamById(coachTeam->RivalTeamId);
    if (!rival || !engine.HasStartedMorvaneChapter(player)) return Finish();

    club = TeamUiUtils::GetClub(*rival);
    club.name = rival->teamCompleteName();
    background = TeamUiUtils::GetTeamBackground(rival->City, rival->Color);
    coach = rival->CoachName;
    portrait = TeamUiUtils::GetFace(Face::Invent(coach, engine.IsMorvaneFemale(), COACHES_AGE), rival->Color);
    record = GetString("dash_formatter", coachTeam->RivalryWins, coachTeam->RivalryLosses);
    level = GetString("rivalry_level_formatter", player.MorvaneLevel);
    const QStringList reputations = GetStringArray("rivalry_reputation_levels");
    // Each step of 7 points moves one text on: 15 / 7 gives 2, the third text. The clamp keeps
    // negative values at the first text and high ones at the last.
    reputation = reputations.value(std::clamp(player.MorvaneReputation / REPUTATION_STEP, 0, int(reputations.size()) - 1));

    secrets = GetStringArray("rivalry_secrets");
    const auto& unlocked = player.ListUnlockedSecrets;
    unlockedSecrets = GetString("rivalry_secrets_unlocked", int(unlocked.size()), int(secrets.size()));
    sum = std::ssize(unlocked) >= secrets.size() ? engine.Write(GetString("rivalry_sum"), {}) : "";
    // ListUnlockedSecrets holds positions in the text array. A locked secret is blanked, not
    // removed, so the others keep their places.
    for (int i = 0; auto& secret : secrets) secret = std::ranges::count(unlocked, i++) > 0 ? engine.Write(secret, {}) : "";
    emit Changed();
}
