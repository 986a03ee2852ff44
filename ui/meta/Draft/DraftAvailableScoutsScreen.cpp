/*
 * Shows the scouts who could take one job in the staff and recruits the one who is tapped. The job
 * comes with the navigation arguments, and the candidates from a pool kept by the scouting engine.
 * Recruiting checks the price, asks for confirmation, then changes the staff, takes the training
 * points and saves before the screen closes.
 */
#include "DraftAvailableScoutsScreen.h"
#include "DataContainer.h"
#include "DraftScouts.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "VoEngine.h"

void DraftAvailableScoutsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // The pointer form of any_cast gives null for other arguments, and the job then stays as it
    // was.
    if (const auto* wanted = std::any_cast<DraftAvailableScoutsArgs>(&args)) type = wanted->Type;
    auto& engine = ScoutingEngine::GetInstance();
    // Filled only when empty, so the same candidates are still there on the next visit.
    if (engine.GetDraftScouts().ListAvailableScouts.empty()) engine.FillPoolOfDraftScouts();
    std::vector<DraftScoutRow> rows;
    for (auto& scout : engine.GetDraftScouts().ListAvailableScouts) rows.emplace_back(*scout, *coachTeam);
    scouts.Set(std::move(rows));
    job = DraftScoutRow::GetJob(type);
    trainingPoints = coachTeam->TrainingPoints;
    emit Changed();
}

void DraftAvailableScoutsScreen::OnScoutSelected(QString scoutId) {
    auto& engine = ScoutingEngine::GetInstance();
    auto& staff = engine.GetDraftScouts();
    const auto scout = FindById(staff.ListAvailableScouts, scoutId);
    const int price = scout->GetRecruitingPrice();
    // Having exactly the price is enough: with 120 points a scout for 120 can be recruited.
    if (coachTeam->TrainingPoints < price) {
        Toast(GetString("draft_scouts_confirm_error", scout->Name));
        co_return;
    }
    QString consequence = GetString("draft_scouts_confirm_hint", price, coachTeam->TrainingPoints);
    // If somebody already has the job, the question also says whom the new scout would replace.
    if (const auto& current = staff.At(DraftScouts::ScoutType(type))) consequence += " " + GetString("draft_scouts_confirm_replace", current->Name);
    const bool isSure = co_await confirm.Show(GetString("draft_scouts_confirm", scout->Name), GetString("draft_scouts_recruit"), consequence);
    if (!isSure) co_return;
    {
        // The block keeps the recruitment, the payment and both saves within the lifetime of this
        // object, which ends before the sound and the toast.
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        staff.Recruit(scout, DraftScouts::ScoutType(type));
        VoEngine::AddTrainingPoints(*coachTeam, -price, "scouting");
        engine.SaveDraftScouts();
        SaveSeason(false);
    }
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    SendEvent("EVENT_MINOR_COACH_RECRUIT");
    Toast(GetString("draft_scouts_confirm_success", scout->Name));
    Finish();
}
