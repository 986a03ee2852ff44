/*
 * Draws chefs, lets the user's club hire one, and runs a cooking contest between clubs. The
 * contest begins in StartChefChallenge; each round goes from StartCurrentRound to
 * OnMealPickedByCoach to EndCurrentRound, which opens the next round or honours the winner, and
 * CloseChefShow pays and clears it. The contest and the stadiums with their chefs live in
 * StadiumContainer, the candidates for hire in availableChefs. The round methods dereference the
 * stored contest, so call them only while there is one.
 */
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IStringProvider.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "VoEngine.h"

namespace {

// Draws three times and drops repeats without drawing again, so the result holds one to three
// ingredients: salmon, egg, salmon gives two.
std::vector<FoodIngredient> DrawIngredients() {
    std::vector<FoodIngredient> drawn;
    for (int i = 0; i < 3; ++i) {
        const auto ingredient = FoodIngredient(RandomExtension::NextInt(int(FoodIngredient::Marshmallow)));
        if (!std::ranges::count(drawn, ingredient)) drawn.push_back(ingredient);
    }
    return drawn;
}

}

StadiumChef StadiumEngine::GenerateChef(bool hasBio) const {
    constexpr int YOUNGEST = 24, OLDEST = 60, LAST_RETIREMENT = 72;
    const auto& data = StadiumData.StadiumChefData;
    const auto& texts = DataContainer::Instance().ProceduralTextEngine;
    const auto& pools = texts.ProceduralTextMetadata;
    StadiumChef chef;
    chef.GenerateNames(pools);
    chef.Age = RandomExtension::NextInt(YOUNGEST, OLDEST);
    chef.RetirementAge = RandomExtension::NextInt(chef.Age + 3, LAST_RETIREMENT);
    chef.OriginCity = pools.ListCities.GenerateText();
    chef.RestaurantName = pools.ListRestaurants.GenerateText();
    // Pastas and Misc come after Fancy in the enum, so no chef is drawn with them as his
    // specialty.
    chef.ListSpecialties = {FoodCategory(RandomExtension::NextInt(int(FoodCategory::Fancy)))};
    chef.ListSpecialtyIngredients = DrawIngredients();
    chef.ListUnskilledIngredients = DrawIngredients();
    // The two draws know nothing of each other and may overlap. What he is good at wins, so one
    // ingredient can't both raise and lower his grade; the list of weak points may end up empty.
    std::erase_if(chef.ListUnskilledIngredients, [&](auto ingredient) { return chef.HasBonusWithIngredient(ingredient); });
    if (hasBio)
        chef.Bio = texts.Write(BaseProceduralTextEngine::Tell(data.ListChefBios),
                               {{"OCITY", chef.OriginCity}, {"CRESTAURANT", chef.RestaurantName}, {"FNAME", chef.FirstName}, {"NAME", chef.Name},
                                {"AGE", QString::number(chef.Age)}},
                               chef);
    return chef;
}

// Refills the list only once two or fewer are left, and then replaces those as well: after three
// of five are hired, the next call brings five new ones. The reference is to the live list, from
// which RecruitChef erases.
const std::vector<StadiumChef>& StadiumEngine::GetListAvailableChefs() {
    constexpr std::size_t OFFERED = 5, TOO_FEW = 2;
    if (availableChefs.size() <= TOO_FEW) {
        const RandomExtension::Aside dice;
        availableChefs.clear();
        while (availableChefs.size() < OFFERED) availableChefs.push_back(GenerateChef(true));
    }
    return availableChefs;
}

// Looks for the id in the list as it stands, without refilling it. The checks come before the
// first change, so a refusal costs nothing; having exactly the price is enough.
bool StadiumEngine::RecruitChef(SportsTeam& coachTeam, const QString& chefId) {
    auto* stadium = StadiumContainer.GetStadiumByTeamId(coachTeam.Id);
    const auto chef = std::ranges::find(availableChefs, chefId, &StadiumChef::Id);
    if (!stadium || chef == availableChefs.end()) return false;
    const int price = chef->GetPrice(StadiumData.StadiumChefData.PriceToRecruit);
    if (coachTeam.TrainingPoints < price) return false;

    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    VoEngine::AddTrainingPoints(coachTeam, -price, "chef");
    // Copied before the erase below, which makes the iterator invalid. A chef already in this
    // kitchen is replaced.
    stadium->Chef = *chef;
    availableChefs.erase(chef);
    FillEmptyChefsSpot(coachTeam.Id);
    StadiumContainer.SaveListStadiums();
    container.SaveSeason(false);
    return true;
}

// Passes over the club it is given, whose spot stays open, and clubs that already have a chef. It
// saves nothing; both callers save the stadiums afterwards.
void StadiumEngine::FillEmptyChefsSpot(const QString& coachTeamId) {
    if (!StadiumData.AreChefsAvailable) return;
    for (auto& stadium : StadiumContainer.GetListStadiums())
        if (stadium.TeamId != coachTeamId && !stadium.Chef) stadium.Chef = GenerateChef(false);
}

void StadiumEngine::ManageChefChallenge(const Season& season, const PlayerProfile& player) {
    constexpr int FIRST_SEASON = 2, EVERY = 7;
    auto* stadium = StadiumContainer.GetStadiumByTeamId(player.TeamId);
    if (!StadiumData.AreChefsAvailable || !stadium || player.SeasonsCount < FIRST_SEASON || stadium->IsCuisineShowFinished) return;
    // Day 0 would pass the modulo test and is kept out by the lower bound, so the show opens on
    // days 7, 14, 21 and so on.
    if (season.CurrentDay < 2 || season.CurrentDay % EVERY != 0 || season.IsPreseason || season.IsInPlayoffs()) return;
    stadium->IsCuisineShowAvailable = true;
}

bool StadiumEngine::IsChefChallengeAvailable(const Season& season, const QString& coachTeamId) {
    constexpr int LAST_DAY = 30;
    const auto* stadium = StadiumContainer.GetStadiumByTeamId(coachTeamId);
    if (!StadiumData.AreChefsAvailable || !stadium || season.IsInPlayoffs() || season.IsPreseason || season.IsOffseason) return false;
    // After day 30 no new show can start, but one that is already stored may still be played to
    // its end.
    if (season.CurrentDay > LAST_DAY && !StadiumContainer.GetChefChallenge()) return false;
    return stadium->Chef && stadium->IsCuisineShowAvailable && !stadium->IsCuisineShowFinished;
}

bool StadiumEngine::IsChefChallengeInProgress(const QString& coachTeamId) {
    const auto* stadium = StadiumContainer.GetStadiumByTeamId(coachTeamId);
    return stadium && stadium->Chef && !stadium->IsCuisineShowFinished && StadiumContainer.GetChefChallenge();
}

void StadiumEngine::StartChefChallenge(const QString& coachTeamId) {
    const auto& data = StadiumData.StadiumChefData;
    StadiumChefChallenge show;
    for (auto& stadium : StadiumContainer.GetListStadiums()) show.ListParticipantIds.push_back(stadium.TeamId);
    ListExtensions::Shuffle(show.ListParticipantIds);
    show.ListParticipantIds.resize(std::min(show.ListParticipantIds.size(), std::size_t(data.ChefsInChallenge)));
    // If the shuffle left the user's club out, it takes the last place, which keeps the number of
    // participants unchanged.
    if (!std::ranges::count(show.ListParticipantIds, coachTeamId)) show.ListParticipantIds.back() = coachTeamId;
    // Of two with the same grade the one stays whose stadium is listed first.
    for (auto& stadium : StadiumContainer.GetListStadiums())
        if (std::ranges::count(show.ListParticipantIds, stadium.TeamId)) show.ListRemainingParticipants.push_back(stadium.TeamId);

    for (auto& judge : data.ListJudges) show.ListJudgesId.push_back(judge.Id);
    ListExtensions::Shuffle(show.ListJudgesId);
    show.ListJudgesId.resize(std::min(show.ListJudgesId.size(), std::size_t(data.JudgesCount)));

    FillEmptyChefsSpot(coachTeamId);
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    StadiumContainer.SaveListStadiums();
    StadiumContainer.SaveChefChallenge(show);
    StartCurrentRound();
}

// The offer is stored as ids because GetListAvailableMealsForTheme shuffles anew at each call and
// could come back with other dishes.
void StadiumEngine::StartCurrentRound() {
    auto& show = *StadiumContainer.GetChefChallenge();
    show.CurrentRoundIngredientTheme = FoodIngredient(RandomExtension::NextInt(int(FoodIngredient::Marshmallow)));
    show.ListOfferedMeals.clear();
    for (auto* meal : GetListAvailableMealsForTheme(show.CurrentRoundIngredientTheme)) show.ListOfferedMeals.push_back(meal->Id);
    StadiumContainer.SaveChefChallenge();
}

std::vector<const StadiumMeal*> StadiumEngine::GetListAvailableMealsForTheme(FoodIngredient theme) const {
    constexpr std::size_t OFFERED = 3;
    std::vector<const StadiumMeal*> meals;
    for (auto& meal : StadiumData.StadiumChefData.ListMeals)
        if (meal.Has(theme)) meals.push_back(&meal);
    ListExtensions::Shuffle(meals);
    meals.resize(std::min(meals.size(), OFFERED));
    return meals;
}

// The user's chef is graded before he has learnt the dish.
void StadiumEngine::OnMealPickedByCoach(const QString& mealId, const QString& coachTeamId) {
    auto& show = *StadiumContainer.GetChefChallenge();
    if (show.IsGraded() || show.IsFinished()) return;
    const auto* picked = StadiumData.StadiumChefData.GetMealById(mealId);
    // Only a club still in the contest must pick from the offer. Once the user's is out, any id
    // passes, so the others are still graded and the show goes on.
    if (show.IsRemaining(coachTeamId) && (!picked || !std::ranges::count(show.ListOfferedMeals, mealId))) return;

    for (auto& stadium : StadiumContainer.GetListStadiums()) {
        if (!show.IsRemaining(stadium.TeamId)) continue;
        const bool isCoach = stadium.TeamId == coachTeamId;
        const auto* meal = isCoach ? picked : ListExtensions::Sample(GetListAvailableMealsForTheme(show.CurrentRoundIngredientTheme));
        if (!stadium.Chef) stadium.Chef = GenerateChef(false);
        stadium.Chef->LastChallengeGrade = GradeChef(stadium, show, meal, isCoach);
        // The key is the club's TeamId, not an id of the chef. A club without a dish is graded
        // too, so no remaining club lacks a grade.
        show.mapChefIdAndGrade[stadium.TeamId] = stadium.Chef->LastChallengeGrade;
        if (!meal) continue;
        show.mapChefIdAndMeal[stadium.TeamId] = *meal;
        if (isCoach) stadium.Chef->OnMealSelected(*meal);
    }
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    StadiumContainer.SaveListStadiums();
    StadiumContainer.SaveChefChallenge();
}

// From 1 to 10. Who dares more can win more, and spoils it more often.
int StadiumEngine::GradeChef(const Stadium& stadium, const StadiumChefChallenge& show, const StadiumMeal* meal, bool isCoach) const {
    // By difficulty: points added, and the highest roll at which the dish still succeeds. Easy
    // costs a point but fails only above 90, hard brings two and fails above 60. The rows must
    // keep the order of MealDifficulty.
    static constexpr struct { int Bonus, SafeUpTo; } DIFFICULTIES[] = {{-1, 90}, {0, 80}, {2, 60}};
    constexpr int BEST = 10, BEST_WHEN_SPOILT = 8, MANY_STARS = 2;
    if (!meal) return 1;
    const StadiumChef& chef = *stadium.Chef;
    const auto [bonus, safeUpTo] = DIFFICULTIES[std::clamp(int(meal->Difficulty), 0, 2)];
    int grade = RandomExtension::NextInt(4, 7) + bonus;
    // Spoiling comes before the bonuses, which can make up for it: a hard dish drawn at 6 stands
    // at 8, falls to 5 if it loses 3, and is back at 7 with two favourite ingredients.
    if (RandomExtension::RollD100() > safeUpTo) grade = std::min(grade - RandomExtension::NextInt(2, 4), BEST_WHEN_SPOILT);
    for (const auto ingredient : meal->ListIngredients) grade += chef.HasBonusWithIngredient(ingredient) - chef.HasMalusWithIngredient(ingredient);
    grade += chef.HasSpecialty(meal->Category) + (chef.ChefStars > MANY_STARS);
    for (auto& id : show.ListJudgesId)
        if (const auto* judge = StadiumData.StadiumChefData.GetChefById(id)) {
            // Each judge moves the grade by one point at most, however many ingredients he likes,
            // and a liked one outweighs any he dislikes.
            const auto likes = [&](auto ingredient) { return judge->HasBonusWithIngredient(ingredient); };
            const auto dislikes = [&](auto ingredient) { return judge->HasMalusWithIngredient(ingredient); };
            if (std::ranges::any_of(meal->ListIngredients, likes)) ++grade;
            else if (std::ranges::any_of(meal->ListIngredients, dislikes)) --grade;
        }
    if (isCoach && !chef.KnowsMeal(*meal)) --grade;
    return std::clamp(grade, 1, BEST);
}

void StadiumEngine::EndCurrentRound() {
    auto& show = *StadiumContainer.GetChefChallenge();
    if (!show.IsGraded()) return;
    auto ranking = show.GetRanking();
    ranking.resize(std::min(ranking.size(), std::size_t(show.GetParticipantsToKeepInThisRound())));
    // Filtering keeps the survivors in the order of the stadiums, which settles ties; taking over
    // the ranking itself would lose that order.
    std::erase_if(show.ListRemainingParticipants, [&](auto& club) { return !std::ranges::count(ranking, club); });
    show.mapChefIdAndMeal.clear(), show.mapChefIdAndGrade.clear();
    ++show.CurrentRound;
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    // StartCurrentRound saves the contest on its own. The stadiums change here only when the
    // winner gets his title, so they are written just at the end.
    if (!show.IsFinished()) return StartCurrentRound();
    if (auto* winner = StadiumContainer.GetStadiumByTeamId(show.ListRemainingParticipants[0]); winner && winner->Chef) ++winner->Chef->WondriskChefTitles;
    StadiumContainer.SaveListStadiums();
    StadiumContainer.SaveChefChallenge();
}

// Returns true, and pays points, only for a show played to its end, whether the user's club won or
// lost. A show closed early still counts as finished for the stadium, so ManageChefChallenge opens
// no other while that flag stands.
bool StadiumEngine::CloseChefShow(SportsTeam& coachTeam) {
    const auto* show = StadiumContainer.GetChefChallenge();
    auto* stadium = StadiumContainer.GetStadiumByTeamId(coachTeam.Id);
    if (!show || !stadium) return false;
    const auto& data = StadiumData.StadiumChefData;
    const bool isFinished = show->IsFinished();
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    if (isFinished) {
        VoEngine::AddTrainingPoints(coachTeam, show->IsRemaining(coachTeam.Id) ? data.ShowRewardTp : data.ShowRewardFinalLossTp, "chef_show");
        container.SaveSeason(false);
    }
    StadiumContainer.ResetChefChallenge();
    stadium->IsCuisineShowAvailable = false;
    stadium->IsCuisineShowFinished = true;
    StadiumContainer.SaveListStadiums();
    return isFinished;
}

QString StadiumEngine::ReplaceShowText(const QString& text, const Stadium& coachStadium) {
    const auto& data = StadiumData.StadiumChefData;
    const auto* show = StadiumContainer.GetChefChallenge();
    BaseProceduralTextEngine::Tokens tokens = {{"JUDGESCOUNT", QString::number(data.JudgesCount)}, {"SHOW", data.ShowName},
                                               {"HOST", data.ShowHost ? data.ShowHost->GetCompleteName() : ""}, {"PARK", coachStadium.Name}};
    for (int i = 0; show && i < int(show->ListJudgesId.size()); ++i)
        if (const auto* judge = data.GetChefById(show->ListJudgesId[i])) tokens.emplace_back(QString("JUDGE%1").arg(i + 1), judge->GetCompleteName());
    // The token MEAL stands for the round's ingredient, not for a dish. The texts are looked up by
    // enum value, so their order must match FoodIngredient.
    if (show) tokens.emplace_back("MEAL", DataContainer::Instance().StringProvider->GetStringArray("food_ingredients").value(int(show->CurrentRoundIngredientTheme)));
    return DataContainer::Instance().ProceduralTextEngine.Write(text, tokens);
}
