/*
 * Shows one university with its coach, and lets the user raise the friendship or rewrite the
 * texts. Navigation settles which university is meant, and UpdateUi copies its state into the
 * plain fields that the view is bound to. Both sheets work in two steps: one click prepares the
 * fields and shows the sheet, a second one changes the university, saves and refreshes. The click
 * handlers count on universityId having passed the check in OnNavigateTo.
 */
#include "UniversityScreen.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "Face.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "StringExtensions.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"
#include "UniversityRow.h"

namespace {

UniversityEngine& Engine() { return UniversityEngine::GetInstance(); }

}

// A year's decisions may change more than the desk they are made at.
UniversityScreen::UniversityScreen() { connect(&desk, &MyUniversityDesk::Changed, this, &UniversityScreen::UpdateUi); }

// The pointer form of any_cast gives null for other arguments instead of throwing. Coming back
// without arguments keeps the universityId from before, so that the user's own university doesn't
// replace the one he was reading about.
void UniversityScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (const auto* wanted = std::any_cast<UniversityArgs>(&args)) universityId = wanted->UniversityId;
    else if (const auto* mine = fromBack ? nullptr : Engine().GetMyUniversity()) universityId = mine->Id;
    // GetUniversity and UpdateUi dereference these two lookups unchecked, so an id that either of
    // them doesn't know has to end here, before the desk gets it.
    if (!Engine().GetUniversityById(universityId) || !Engine().UniversityMetadatas.GetMetadataById(universityId)) return Finish();
    desk.SetUniversity(universityId);
}

UniversityData& UniversityScreen::GetUniversity() const { return *Engine().GetUniversityById(universityId); }

void UniversityScreen::UpdateUi() {
    const auto& university = GetUniversity();
    const auto& metadata = *Engine().UniversityMetadatas.GetMetadataById(universityId);
    name = Engine().GetUniversityName(metadata);
    motto = Engine().GetUniversityMotto(metadata);
    description = Engine().GetUniversityDescription(metadata);
    color = ColorUtils::ParseColor(Engine().GetUniversityColor(metadata));
    // Compares addresses, so university must stay a reference to the engine's own object: a copy
    // would never match.
    const bool isMyClub = season->IsCollegeMode() && &university == Engine().GetMyUniversity();      // he has chosen its crest
    crest = isMyClub ? TeamUiUtils::GetTeamLogo(*coachTeam) : TeamUiUtils::GetCrest(metadata);
    background = TeamUiUtils::GetTeamBackground(metadata.City, color.name());
    // Rankings count from 0: a stored 0 is shown as the first place.
    ranking = Strings::getOrdinalFor(university.Ranking + 1);
    titles = university.ChampionTitles;
    drafted = university.DraftedPlayers;
    coach = university.CoachName;
    portrait = TeamUiUtils::GetFace(Face::Invent(coach, false, 40 + university.CoachYearAtUniversity), color.name());
    friendship = university.Friendship();
    coachStatus = StringExtensions::UcFirst(UniversityRow::GetLabelForCoachStatus(friendship));
    coachYears = GetString("university_coach_years_formatter", metadata.City, Strings::getOrdinalFor(university.CoachYearAtUniversity + 1));

    const QStringList known = GetStringArray("draft_university_specialties");
    const QString first = known.value(university.FirstStrategy), second = known.value(university.SecondStrategy);
    // Friendship 1 reveals the first specialty, a higher one both, and two equal ones become a
    // single entry. An index outside the known list has given an empty string above, not a crash.
    specialties = friendship == 0   ? QStringList{""}
                  : friendship == 1 ? QStringList{first, ""}
                  : first == second ? QStringList{GetString("university_specialty_twice", first)}
                                    : QStringList{first, second};
    canEdit = !HasGameInProgress();
    hasCoach = !season->IsCollegeMode();
    emit Changed();
}

// There can be many friends, but only one best friend.
void UniversityScreen::OnImproveFriendshipClick() {
    const bool hasBestFriend = std::ranges::count(Engine().GetListUniversities(), int(UniversityData::BEST_FRIEND), &UniversityData::Friendship) > 0;
    if (friendship == UniversityData::BEST_FRIEND) return ToastWithTranslation("university_max_friendship");
    // This university isn't the best friend, or the line above would have returned, so the one
    // that was counted is another.
    if (friendship == UniversityData::BEST_FRIEND - 1 && hasBestFriend) return ToastWithTranslation("university_already_one_best_friend");
    // The next level is the price: going from friendship 1 to 2 costs 2 points.
    const int cost = friendship + 1, points = DataContainer::Instance().GetPlayer()->FriendshipPoints;
    friendshipHint = GetString("university_increase_friendship_hint", coach, cost, points);
    canPay = points >= cost;
    emit Changed();
    friendshipDialog.Show();
}

void UniversityScreen::OnValidateFriendshipClick() {
    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    auto& university = GetUniversity();
    // The price is one more than the friendship, so equal points are too few: at friendship 2, 2
    // points fail and 3 pass.
    if (player->FriendshipPoints <= university.Friendship()) return;
    {
        const IDataSaver::Together together(*container.DataSaver);
        university.SetFriendship(university.Friendship() + 1);
        // Reads the friendship after it was raised: from 1 it is now 2, and 2 points are the price
        // that was quoted. With these two lines swapped, 1 point would be charged.
        player->UseFriendshipPoints(university.Friendship());
        Engine().SaveListUniversities();
        container.SavePlayer();
    }
    friendshipDialog.Hide();
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Toast(GetString("university_increase_friendship_success", university.CoachName));
    if (university.Friendship() == UniversityData::BEST_FRIEND) UnlockAchievement(Achievement::BEST_FRIEND, true);
    UpdateUi();
}

void UniversityScreen::OnEditClick() {
    editedName = name, editedMotto = motto, editedDescription = description;
    emit Changed();
    editDialog.Show();
}

// What is too short leaves the text as it was.
void UniversityScreen::OnValidateEditionClick() {
    auto& university = GetUniversity();
    const auto change = [](QString& text, const QString& edited) {
        // " ab " trims to two characters and is dropped, "abc" is stored.
        if (edited.trimmed().size() > 2) text = edited.trimmed();
    };
    change(university.OverrideName, editedName);
    change(university.OverrideMotto, editedMotto);
    change(university.OverrideDescription, editedDescription);
    Engine().SaveListUniversities();
    SendEvent("EVENT_UNIVERSITY_EDIT");
    editDialog.Hide();
    UpdateUi();
}
