/*
 * Fills a sheet with crests, has a locked one paid for when it is clicked, and hands the code of
 * the chosen one to whoever awaits Show. A click runs through IsLocked and, if needed, Unlock
 * before the answer is given; a refusal at any point leaves the sheet open for another choice.
 */
#include "TeamLogoPicker.h"
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamData.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

#include <QSet>

namespace {

// Points into the shared list of names. A crest that belongs only to a city gives null.
const TeamName* FindTeamName(const QString& logo) {
    const auto& names = DataContainer::Instance().GetTeamData().listTeamNames;
    const auto found = std::ranges::find(names, logo, &TeamName::logo);
    return found == names.end() ? nullptr : &*found;
}

// A crest without a name entry counts as free. Without a player a locked one stays locked.
bool IsLocked(const QString& logo) {
    const auto* name = FindTeamName(logo);
    const auto player = DataContainer::Instance().GetPlayer();
    return name && name->isLocked && !(player && player->HasUnlockedLogo(*name));
}

}

// The crests of all names that are shown, then those of the cities.
Question<QString>::Awaiter TeamLogoPicker::Show(const QString& color, bool offersLocked) {
    canUnlock = offersLocked;
    const auto& data = DataContainer::Instance().GetTeamData();
    std::vector<TeamLogoRow> rows;
    QSet<QString> known;
    // Names and cities can share a crest, and it gets one row, at its first place.
    const auto add = [&](const QString& logo) {
        if (known.contains(logo)) return;
        known.insert(logo);
        rows.push_back({logo, TeamUiUtils::GetTeamLogo(logo, color), IsLocked(logo)});
    };
    for (auto& name : data.listTeamNames)
        if (canUnlock || !name.isLocked) add(name.logo);
    for (auto& city : data.listCities) add(city.logo);
    logos.Set(std::move(rows));
    GameBottomSheet::Show();
    return selection.Ask();
}

// The code is taken by value because it is still needed after the wait for Unlock.
void TeamLogoPicker::OnLogoClick(QString logo) {
    if (IsLocked(logo)) {
        const bool isUnlocked = co_await Unlock(logo);
        if (!isUnlocked) co_return;
    }
    // The answer goes out before Hide, which dismisses the question.
    selection.Give(logo);
    Hide();
}

// The user's own club pays, whichever club will wear it.
QCoro::Task<bool> TeamLogoPicker::Unlock(QString logo) {
    // IsLocked has found this name already, so the pointer isn't null here. The copy doesn't
    // depend on the list during the waits below.
    const TeamName name = *FindTeamName(logo);
    auto& container = DataContainer::Instance();
    const auto season = DataContainer::Instance().GetSeason();
    const auto team = canUnlock ? season->GetTeamById(container.getPlayerTeamId()) : nullptr;
    // A price equal to the points can still be paid.
    if (!team || team->TrainingPoints < name.LogoPrice) {
        Toast(GetString("logos_too_expensive", name.LogoPrice));
        co_return false;
    }
    const bool isSure = co_await unlockPopup.Show(GetString("logos_unlock_hint", name.LogoPrice), GetString("logos_unlock"));
    if (!isSure) co_return false;
    SendEvent("EVENT_UNLOCK_LOGO");
    const bool isPaid = co_await VoEngine::UnlockLogo(season, team, name);
    // Spending is reported only once the unlocking has succeeded.
    if (isPaid) container.AnalyticsSender->OnTrainingPointsSpent(name.LogoPrice, "Logos");
    co_return isPaid;
}

void TeamLogoPicker::Hide() {
    GameBottomSheet::Hide();
    selection.Dismiss();
}
