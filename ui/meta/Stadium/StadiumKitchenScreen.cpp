/*
 * Turns the engine's chef data into rows and texts for the screen and passes the coach's clicks
 * back to the engine. A click that changes something ends in UpdateUi, which rebuilds the chef,
 * the market and the show and then emits Changed once. ShowTheShow works out from the running
 * challenge which state the show is in; the lists follow each refresh, while the randomly picked
 * texts are replaced only when something new has happened. The challenge itself lives in the
 * engine, so the screen keeps only the last state and round it told.
 */
#include "StadiumKitchenScreen.h"
#include "BaseProceduralTextEngine.h"
#include "Face.h"
#include "FxManager.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

// What is said decorates: the season's dice know nothing of it.
QString StadiumKitchenScreen::Say(const std::vector<QString>& texts) const {
    // The guard lives until the return expression is done, so both the pick by Tell and the
    // replacement in ReplaceShowText fall under it.
    const RandomExtension::Undisturbed undisturbed;
    return Engine().ReplaceShowText(BaseProceduralTextEngine::Tell(texts), *stadium);
}

// Builds the same row for the hired chef and for those on the market; UpdateUi then strips the
// hiring text from the former.
PersonRow StadiumKitchenScreen::Describe(const StadiumChef& person) const {
    const QStringList foods = GetStringArray("stadium_food_categories"), ingredients = GetStringArray("food_ingredients");
    const auto name = [&](auto& list) {
        QStringList names;
        // The enum number is the index into the translated array, so both must keep the same
        // order. An index outside the array gives an empty name.
        for (const auto ingredient : list) names << ingredients.value(int(ingredient));
        return names.join(", ");
    };
    const int price = person.GetPrice(Engine().StadiumData.StadiumChefData.PriceToRecruit);
    // Stars and titles join the subtitle only above zero: two stars and no title add " · ★★", and
    // neither leaves no dangling separator.
    QStringList fame;
    if (person.ChefStars > 0) fame << QString("★").repeated(person.ChefStars);
    if (person.WondriskChefTitles > 0) fame << GetString("kitchen_titles", person.WondriskChefTitles);
    return {.id = person.Id,
            .name = person.GetCompleteName(),
            .subtitle = (QStringList(GetString("kitchen_chef", person.Age, person.RestaurantName)) << fame).join(" · "),
            .portrait = TeamUiUtils::GetFace(Face::Invent(person.Id, person.IsFemale(), person.Age), coachTeam->Color),
            .bio = person.Bio,
            .skills = GetString("kitchen_skills", person.StarterSkill, person.MainDishSkill, person.DessertSkill) + "\n" +
                      GetString("kitchen_tastes", person.ListSpecialties.empty() ? "" : foods.value(int(person.ListSpecialties[0])),
                                name(person.ListSpecialtyIngredients), name(person.ListUnskilledIngredients)),
            .action = GetString("kitchen_hire", price),
            .price = price,
            .canAct = price <= coachTeam->TrainingPoints};
}

void StadiumKitchenScreen::UpdateUi() {
    trainingPoints = coachTeam->TrainingPoints;
    showName = Engine().StadiumData.StadiumChefData.ShowName;
    // Without a chef the row is reset to an empty one, so nothing of an earlier chef lingers.
    chef = stadium->Chef ? Describe(*stadium->Chef) : PersonRow();
    // Describe writes the price of hiring into action, which makes no sense for a chef who already
    // works here.
    chef.action.clear();
    std::vector<PersonRow> people;
    for (auto& person : Engine().GetListAvailableChefs()) people.push_back(Describe(person));
    market.Set(std::move(people));
    ShowTheShow();
    emit Changed();
}

// Sets the state first, then the lists, then the texts, since each step builds on the one before.
void StadiumKitchenScreen::ShowTheShow() {
    const auto& texts = Engine().StadiumData.StadiumChefData;
    // A challenge counts only if the engine says it is in progress for this team; otherwise
    // running is null and just NoShow or Invitation can follow.
    const auto* running = Engine().IsChefChallengeInProgress(coachTeam->Id) ? Engine().StadiumContainer.GetChefChallenge() : nullptr;
    const bool isIn = running && running->IsRemaining(coachTeam->Id);
    // The first match wins, so the order matters: a graded round shows Grades even to a team that
    // is still in, and Choice comes only for an ungraded round. The exchange stores the new state
    // and hands back the old one for the comparison below.
    const Show before = std::exchange(show, !running               ? Engine().IsChefChallengeAvailable(*season, coachTeam->Id) ? Invitation : NoShow
                                            : running->IsFinished() ? Finale
                                            : running->IsGraded()   ? Grades
                                            : isIn                  ? Choice
                                                                    : Watching);
    const int thisRound = running ? running->CurrentRound : -1;
    const bool isNew = before != show || std::exchange(toldRound, thisRound) != thisRound;
    // Rounds count from zero inside and from one on screen: CurrentRound 0 is shown as 1. A
    // finished show has no round to name.
    round = running && !running->IsFinished() ? GetString("kitchen_round", thisRound + 1, StadiumChefChallenge::ROUNDS) : "";
    // The lists are filled before the early return below, so they stay current even when the texts
    // do not change.
    if (show == Choice) ListMeals(*running);
    if (show == Grades) ListGrades(*running);
    // The texts are drawn at random, so telling them again on a mere refresh would swap the
    // wording under the reader's eyes.
    if (!isNew) return;

    judgement.clear();
    switch (show) {
    case NoShow: story.clear(); break;
    case Invitation: story = GetString("kitchen_show_invitation", texts.ShowName); break;
    // The welcome to the whole show precedes only the first round's choice; later rounds start
    // with the meal intro.
    case Choice: story = (thisRound == 0 ? Say(texts.ListShowInitTexts) + " " : QString()) + Say(texts.ListShowMealIntros) + "\n\n" + Say(texts.ListShowMealSelectionTexts); break;
    case Watching: story = GetString("kitchen_show_watching"); break;
    case Finale: story = Say(isIn ? texts.ListShowFinalWin : texts.ListShowFinalLoss); break;
    case Grades: {
        story = Say(texts.ListShowResultIntros);
        const auto own = running->mapChefIdAndGrade.find(coachTeam->Id);
        // A team without a grade in this round still gets the intro, but no judgement.
        if (own == running->mapChefIdAndGrade.end()) break;
        // From 8 up a grade is high, up to 4 it is bad, and 5 to 7 lies between: a 7 gets the
        // medium text and no punch line.
        constexpr int GOOD = 8, POOR = 4;
        judgement = Say(own->second >= GOOD ? texts.ListShowResultHigh : own->second <= POOR ? texts.ListShowResultBad : texts.ListShowResultMedium);
        // Say guards only its own draw, so the die for the punch line below needs a guard of its
        // own.
        const RandomExtension::Undisturbed undisturbed;
        const auto* judge = texts.GetChefById(running->ListJudgesId[0]);
        const QString line = !judge ? "" : own->second >= GOOD ? judge->ShowPositivePunchLine : own->second <= POOR ? judge->ShowNegativePunchLine : "";
        // An empty line is ruled out first, so no die is rolled for a medium grade or an unknown
        // judge.
        if (!line.isEmpty() && RandomExtension::RollD100() <= texts.PunchLineProbability)
            judgement += "\n\n" + GetString("kitchen_judge", judge->GetCompleteName(), line);
    }
    }
}

// Called only in the Choice state, where the team takes part; it relies on the ground having a
// chef.
void StadiumKitchenScreen::ListMeals(const StadiumChefChallenge& running) {
    const QStringList ingredients = GetStringArray("food_ingredients"), difficulties = GetStringArray("kitchen_difficulties");
    std::vector<StadiumRow> rows;
    for (auto& id : running.ListOfferedMeals) {
        const auto& meal = *Engine().StadiumData.StadiumChefData.GetMealById(id);
        QStringList names;
        for (const auto ingredient : meal.ListIngredients) names << ingredients.value(int(ingredient));
        // The id is the position in ListOfferedMeals, which OnMealClick uses to find the meal
        // again, so no meal may be skipped here. A meal costs nothing: price carries the
        // difficulty as text and canPay is fixed.
        rows.push_back({.id = int(rows.size()), .icon = "restaurant", .name = meal.Name, .description = names.join(", "),
                        .gain = stadium->Chef->KnowsMeal(meal) ? GetString("kitchen_known") : "", .price = difficulties.value(int(meal.Difficulty)), .canPay = true});
    }
    meals.Set(std::move(rows));
}

void StadiumKitchenScreen::ListGrades(const StadiumChefChallenge& running) {
    std::vector<ChefGradeRow> rows;
    for (auto& club : running.GetRanking()) {
        const auto team = season->GetTeamById(club);
        const auto meal = running.mapChefIdAndMeal.find(club);
        // The row's own position is its rank, read before it is added. If 7 are kept, ranks 0 to 6
        // stay and rank 7 is the first marked as going home. Each ranked club must have a grade,
        // since at() throws without one.
        rows.push_back({.name = team ? team->City : "", .meal = meal == running.mapChefIdAndMeal.end() ? "" : meal->second.Name,
                        .grade = running.mapChefIdAndGrade.at(club), .isOwn = club == coachTeam->Id,
                        .goesHome = int(rows.size()) >= running.GetParticipantsToKeepInThisRound()});
    }
    grades.Set(std::move(rows));
}

void StadiumKitchenScreen::OnRecruitClick(QString id) {
    // A copy, not a reference: the market may be rebuilt while the popup waits for its answer.
    const PersonRow person = market[market.Find(id)];
    QString cost = GetString("training_use", person.price, trainingPoints);
    if (stadium->Chef) cost += " " + GetString("kitchen_hire_replace", chef.name);
    const bool isSure = co_await confirmPopup.Show(GetString("draft_scouts_confirm", person.name), GetString("draft_scouts_recruit"), cost);
    if (!isSure) co_return;
    // The engine has the last word on the purchase; if it refuses, there is no sound, event or
    // toast.
    if (!Engine().RecruitChef(*coachTeam, id)) co_return;
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    SendEvent("EVENT_STADIUM_CHEF_RECRUIT");
    // By now stadium->Chef is the new chef, so the toast names him and not the one he replaces.
    Toast(GetString("kitchen_hired", stadium->Chef->GetCompleteName()));
    UpdateUi();
}

void StadiumKitchenScreen::OnStartClick() {
    Engine().StartChefChallenge(coachTeam->Id);
    UpdateUi();
}

void StadiumKitchenScreen::OnMealClick(int index) {
    const auto* running = Engine().StadiumContainer.GetChefChallenge();
    // With no challenge, or an index outside the offer, the engine is still called, but with an
    // empty id.
    Engine().OnMealPickedByCoach(running && index >= 0 && index < int(running->ListOfferedMeals.size()) ? running->ListOfferedMeals[index] : QString(), coachTeam->Id);
    UpdateUi();
}

void StadiumKitchenScreen::OnNextRoundClick() {
    Engine().EndCurrentRound();
    UpdateUi();
}

void StadiumKitchenScreen::OnCloseClick() {
    // The reward is measured as the difference in points: 40 before and 55 after are toasted as
    // 15. Hence the count is taken before the show is closed.
    const int before = coachTeam->TrainingPoints;
    if (!Engine().CloseChefShow(*coachTeam)) return;
    Toast(GetString("kitchen_reward", coachTeam->TrainingPoints - before));
    UpdateUi();
}
