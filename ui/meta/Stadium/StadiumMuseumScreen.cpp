/*
 * Shows the expedition, its crew and the finds, and carries the coach's decisions to the
 * expedition engine. All lasting state sits in that engine; the screen keeps only the chosen tab
 * and budget and the outcome of the last act. UpdateUi rebuilds every list from the engine and
 * then emits Changed. Rows for offers and choices carry their position as id, which the handlers
 * check against the engine's current list before they use it.
 */
#include "StadiumMuseumScreen.h"
#include "ExpeditionEngine.h"
#include "Face.h"
#include "FxManager.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

namespace {
// Everything here goes through the one shared engine, so the main screen sees the same expedition.
ExpeditionEngine& Museum() { return ExpeditionEngine::GetInstance(); }
}

void StadiumMuseumScreen::UpdateUi() {
    trainingPoints = coachTeam->TrainingPoints;
    ShowExpedition();
    ListOffers();
    ListPeople();
    ListFinds();
    emit Changed();
}

// Both pointers may be null: there may be no expedition, or one that has no story to tell at the
// moment.
void StadiumMuseumScreen::ShowExpedition() {
    const auto* current = Museum().GetCurrentExpedition();
    const auto* story = Museum().GetCurrentStory();
    expedition = current ? current->Name : "";
    morale = current ? current->CurrentMorale : 0;
    title = story ? story->Title : "";
    // The order decides which text wins: a story waiting for an answer comes before any state, a
    // dead expedition before a finished one, and the way home before plain waiting. With no story,
    // steps still to play and 3 days left, the waiting text gets the 3.
    letter = !current             ? GetString("museum_nobody_digs")
             : story              ? story->Text
             : current->IsDead()  ? GetString("museum_failed", current->City)
             : current->IsFinished() ? GetString("museum_home", current->City)
             : current->HasPlayedAllSteps() ? GetString("museum_on_the_way_home", current->DaysUntilNextStep)
                                            : GetString("museum_waiting", current->DaysUntilNextStep);
    // Stays empty while the expedition is under way; it holds a label only when there is something
    // to finish, for a failure as well as a success.
    ending = current && (current->IsDead() || current->IsFinished()) ? GetString(current->IsDead() ? "museum_bring_them_home" : "museum_open_crate") : "";

    // Indexed by the test type, as are the gifts below, so both must follow the order of that
    // enum, and a new type needs an entry here.
    static constexpr const char* ICONS[] = {"casino", "menu_book", "lightbulb", "record_voice_over"};
    const QStringList gifts = GetStringArray("museum_gifts");
    std::vector<StadiumRow> rows;
    // Without a story the loop runs over an empty list, which clears the old choices. The id is
    // the index that PlayStoryChoice expects.
    for (auto& choice : story ? story->ListChoices : std::vector<ExpeditionChoice>())
        rows.push_back({.id = int(rows.size()), .icon = ICONS[int(choice.TestType)], .name = choice.Label, .description = gifts.value(int(choice.TestType)), .canPay = true});
    choices.Set(std::move(rows));
}

void StadiumMuseumScreen::ListOffers() {
    const auto& data = Museum().ExpeditionsData;
    const QStringList names = GetStringArray("museum_budgets"), difficulties = GetStringArray("museum_difficulties");
    // The list is appended to below, so without this each refresh would add three more budgets.
    budgets.clear();
    // A budget with a price of zero shows its name alone.
    for (const auto level : {BudgetLevel::Low, BudgetLevel::Medium, BudgetLevel::High})
        budgets << (data.GetBudgetPrice(level) ? GetString("museum_budget", names.value(int(level)), data.GetBudgetPrice(level)) : names.value(int(level)));
    std::vector<StadiumRow> rows;
    // While an expedition exists the offers stay empty, as only one can be current.
    if (!Museum().GetCurrentExpedition())
        for (auto& offer : Museum().GetAvailableListExpeditions())
            rows.push_back({.id = int(rows.size()), .icon = offer.Theme == ExpeditionTheme::Egypt ? "change_history" : "terrain", .name = offer.Name,
                            .description = GetString("museum_offer", offer.City, difficulties.value(int(offer.Difficulty))),
                            .gain = GetString("museum_morale", Museum().GetMoraleForExpedition(offer, BudgetLevel(budget))), .canPay = true});
    offers.Set(std::move(rows));
}

// Leaves action, price and canAct at their defaults, because they depend on whether the person is
// in the crew; ListPeople fills them in.
PersonRow StadiumMuseumScreen::Describe(const ExpeditionArcheologist& person) const {
    return {.id = person.Id,
            .name = person.GetCompleteName(),
            .subtitle = Museum().ExpeditionsData.GetSubtitle(person),
            .portrait = TeamUiUtils::GetFace(Face::Invent(person.Id, person.IsFemale(), person.Age), coachTeam->Color),
            .bio = person.Bio,
            .skills = GetString("museum_skills", person.HistorySkill, person.WitSkill, person.CharismaSkill)};
}

void StadiumMuseumScreen::ListPeople() {
    const auto& leader = Museum().GetExpeditionCrew().MainArcheologistId;
    std::vector<PersonRow> team, others;
    for (auto& person : Museum().GetListCrewArcheologists()) {
        team.push_back(Describe(person));
        // The leader gets no action, so the row offers no way to dismiss him.
        if (person.Id != leader) team.back().action = GetString("museum_fire"), team.back().canAct = true;
    }
    // Adds the row first and then completes it in place. At a price of 30, a coach with 25 points
    // sees the row but cannot act on it.
    const auto offer = [&](const ExpeditionArcheologist& person, bool hasRoom) {
        others.push_back(Describe(person));
        const int price = others.back().price = person.GetHirePrice();
        others.back().action = GetString("museum_hire", price);
        others.back().canAct = hasRoom && price <= coachTeam->TrainingPoints;
    };
    // Heroes are listed first and skip the check for room, while the others can be hired only if
    // the crew is not full.
    for (auto& hero : Museum().GetListAvailableHeroArcheologists()) offer(hero, true);
    for (auto& person : Museum().GetListAvailableArcheologists()) offer(person, !Museum().GetExpeditionCrew().IsListArcheologistsFull());
    crew.Set(std::move(team));
    candidates.Set(std::move(others));
}

void StadiumMuseumScreen::ListFinds() {
    const auto& owner = Museum().GetExpeditionCrew();
    const QStringList rarities = GetStringArray("museum_rarities");
    std::vector<StadiumRow> rows;
    for (auto& id : owner.ListArtefactIds)
        if (const auto* artefact = Museum().ExpeditionsData.GetArtefactById(id))
            rows.push_back({.id = int(rows.size()), .icon = owner.IsExposed(id) ? "visibility" : "inventory_2", .name = artefact->Name, .description = artefact->Description,
                            .gain = GetString(owner.IsExposed(id) ? "museum_on_show" : "museum_in_store", rarities.value(int(artefact->Rarity))), .canPay = true});
    finds.Set(std::move(rows));
    // Tells how many finds are on show, how many may be, and how attractive the museum is as a
    // result.
    exposed = GetString("museum_value", int(owner.ListExposedArtefactIds.size()), Museum().ExpeditionsData.MaxExposedArtefacts, Museum().GetMuseumAttractiveness());
}

void StadiumMuseumScreen::OnTabClick(int index) {
    // The tab affects none of the lists, so the signal is enough and nothing is rebuilt.
    tab = index;
    emit Changed();
}

void StadiumMuseumScreen::OnBudgetClick(int index) {
    budget = index;
    UpdateUi();
}

void StadiumMuseumScreen::OnOfferClick(int index) {
    const auto& offered = Museum().GetAvailableListExpeditions();
    if (index < 0 || index >= int(offered.size())) co_return;
    // Copied out before the popup, because the list of offers could change while the coach makes
    // up his mind.
    const QString id = offered[index].Id, city = offered[index].City;
    const int price = Museum().ExpeditionsData.GetBudgetPrice(BudgetLevel(budget));
    // A price equal to the points is still allowed: 20 of 20 leaves 0.
    if (price > coachTeam->TrainingPoints) {
        ToastWithTranslation("museum_too_dear");
        co_return;
    }
    // Only a trip that costs something is worth a question; a free one starts at once.
    if (price > 0) {
        const bool isSure = co_await confirmPopup.Show(GetString("museum_question", city, price), GetString("museum_send"), GetString("museum_points_left", coachTeam->TrainingPoints - price));
        if (!isSure) co_return;
    }
    if (!Museum().StartExpedition(*coachTeam, id, BudgetLevel(budget))) co_return;
    // Otherwise the result of the previous expedition would still stand beside the new one.
    outcome.clear();
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    SendEvent("EVENT_STADIUM_EXPEDITION");
    UpdateUi();
}

void StadiumMuseumScreen::OnChoiceClick(int index) {
    const auto* story = Museum().GetCurrentStory();
    if (!story || index < 0 || index >= int(story->ListChoices.size())) return;
    const ExpeditionChoice& choice = story->ListChoices[index];
    // The text follows the result of the test, and is kept in outcome because after the move the
    // current story may be another.
    outcome = Museum().PlayStoryChoice(index) ? choice.SuccessText : choice.FailureText;
    UpdateUi();
}

void StadiumMuseumScreen::OnFinishClick() {
    const auto* current = Museum().GetCurrentExpedition();
    // The reward must be looked up before FinishExpedition, since it is the current expedition
    // that names it.
    const auto* artefact = current ? Museum().ExpeditionsData.GetArtefactById(current->ArtefactRewardId) : nullptr;
    const bool isHome = Museum().FinishExpedition();
    // A failed expedition clears the outcome; a successful one names the find if the artefact is
    // known.
    outcome = isHome && artefact ? GetString("museum_found", artefact->Name, artefact->Description) : "";
    if (isHome) FxManager::Instance().PlaySound(FxManager::SUCCESS);
    UpdateUi();
}

void StadiumMuseumScreen::OnHireClick(QString id) {
    // Copied so that name and price hold while the popup is open, even if the candidates are
    // rebuilt.
    const PersonRow person = candidates[candidates.Find(id)];
    const QString cost = GetString("training_use", person.price, trainingPoints);
    const bool isSure = co_await confirmPopup.Show(GetString("draft_scouts_confirm", person.name), GetString("draft_scouts_recruit"), cost);
    if (!isSure) co_return;
    if (Museum().HireArcheologist(*coachTeam, id)) UpdateUi();
}

void StadiumMuseumScreen::OnFireClick(QString id) {
    // The person is looked up only for the name in the question; an id that is not in the crew
    // ends the matter without one.
    const auto people = Museum().GetListCrewArcheologists();
    const auto person = std::ranges::find_if(people, [&](auto& one) { return one.Id == id; });
    if (person == people.end()) co_return;
    const bool isSure = co_await confirmPopup.Show(GetString("museum_fire_question", person->GetCompleteName()), GetString("museum_fire"));
    if (!isSure) co_return;
    // Reached only after the coach has agreed. The refresh then moves the crew and the candidates
    // to their new state.
    Museum().FireArcheologist(id);
    UpdateUi();
}

void StadiumMuseumScreen::OnFindClick(int index) {
    const auto& owned = Museum().GetExpeditionCrew().ListArtefactIds;
    if (index < 0 || index >= int(owned.size())) return;
    Museum().DisplayOrHideArtefact(owned[index]);
    UpdateUi();
}
