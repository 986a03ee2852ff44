/*
 * Runs the page of a staff member: showing, training and editing him. Derived classes supply the
 * person, the price and the saving, while Refresh rebuilds what is shown after each change. Edits
 * are made on copies and reach the person only through OnValidateEditClick.
 */
#include "AbstractStaffScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "SportsTeam.h"
#include "VoEngine.h"

void AbstractStaffScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    Refresh();
}

void AbstractStaffScreen::Refresh() {
    person = Describe();
    hasNickname = GetStory().Nickname;
    emit Changed();
}

void AbstractStaffScreen::OnTrainingClick() {
    const QString name = GetStory().Name;
    const int price = GetCoursePrice();
    const bool isSure = co_await confirm.Show(GetString("staff_train", name), GetString("training_verb"),
                                              GetString("staff_train_price", price, coachTeam->TrainingPoints));
    if (!isSure) co_return;
    // Checked after the answer, so agreeing to a price of 30 with 25 points ends here and changes
    // nothing.
    if (coachTeam->TrainingPoints < price) {
        Toast(GetString("draft_scouts_confirm_error", name));
        co_return;
    }
    {
        // Groups the new level, the payment and both saves. The price was read before LevelUp, so
        // what is charged is what the prompt showed.
        const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
        LevelUp();
        VoEngine::AddTrainingPoints(*coachTeam, -price, GetKindForAnalytics());
        Save();
        SaveSeason(false);
    }
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    SendEvent("EVENT_" + GetKindForAnalytics().toUpper() + "_LEVEL_UP");
    Refresh();
}

void AbstractStaffScreen::OnEditClick() {
    const Story story = GetStory();
    editedName = story.Name, editedBio = story.Bio;
    editedNickname = story.Nickname ? *story.Nickname : "";
    nameProblem.clear();
    emit Changed();
    editDialog.Show();
}

void AbstractStaffScreen::OnValidateEditClick() {
    const QString name = editedName.trimmed();
    // Measured after trimming: " A " counts as one character and is refused, with the dialog left
    // open.
    nameProblem = name.size() < 2 ? GetString("international_scout_rename_error") : "";
    if (!nameProblem.isEmpty()) return emit Changed();
    // Story holds references and a pointer, so assigning through it changes the person himself,
    // even though it is const.
    const Story story = GetStory();
    story.Name = name;
    story.Bio = editedBio.trimmed();
    if (story.Nickname) *story.Nickname = editedNickname.trimmed();
    Save();
    editDialog.Hide();
    Refresh();
}
