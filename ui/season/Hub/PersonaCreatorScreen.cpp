/*
 * Lets the user write a post under one of four accounts, three of which cost training points once.
 * OnAccountClick picks the account and shows the price if it's still locked. OnValidateClick then
 * checks the text, asks for the purchase if needed, builds the author and hands the message to the
 * feed engine. The stored message comes back as a PersonaRow, so the page shows it just as the
 * feed would.
 */
#include "PersonaCreatorScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IPersonaEngine.h"
#include "ListExtensions.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

namespace {

constexpr int UNLOCK_PRICE = 150;

// What has to be unlocked, once in each game.
struct Feature {
    // A pointer to a member names which flag of the profile belongs to the feature, so one piece
    // of code can read and set all three.
    bool PlayerProfile::*isUnlocked;
    const char *question, *event, *source;
};
// Indexed by Account, so the rows must keep the order of that enum. The empty first row stands for
// Club, which needs no unlocking.
constexpr Feature FEATURES[] = {
    {},
    {&PlayerProfile::HasPersonaUnlockedCoachAccount, "persona_creator_coach_unlock_title", "EVENT_PERSONA_UNLOCK_COACH", "persona_coach"},
    {&PlayerProfile::HasPersonaUnlockedFanAccount, "persona_creator_fan_unlock_title", "EVENT_PERSONA_UNLOCK_FAN", "persona_fan"},
    {&PlayerProfile::HasPersonaUnlockedPolls, "persona_creator_poll_unlock_title", "EVENT_PERSONA_UNLOCK_POLLS", "persona_polls"},
};

}

void PersonaCreatorScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // On the way back the account chosen before stays selected.
    if (!fromBack) OnAccountClick(Club);
}

bool PersonaCreatorScreen::IsUnlocked() const {
    // Club has to be tested first: its row holds a null member pointer, which must not be
    // followed. In the mode of a single player all accounts are free.
    return account == Club || IsInMyPlayerMode() || (*DataContainer::Instance().GetPlayer()).*FEATURES[account].isUnlocked;
}

void PersonaCreatorScreen::OnAccountClick(int index) {
    account = Account(index);
    hint = IsUnlocked() ? "" : GetString("persona_creator_price", UNLOCK_PRICE);
    emit Changed();
}

void PersonaCreatorScreen::Unlock() {
    const auto& feature = FEATURES[account];
    (*DataContainer::Instance().GetPlayer()).*feature.isUnlocked = true;
    // The price is booked as a negative gain. Flag and points both change before the save, so they
    // are stored together.
    VoEngine::AddTrainingPoints(*coachTeam, -UNLOCK_PRICE, feature.source);
    VoEngine::SaveSeasonAndPlayer(*season, false);
    SendEvent(feature.event);
}

// The texts are taken by value because this is a coroutine: references could dangle while it waits
// for the dialog.
void PersonaCreatorScreen::OnValidateClick(QString text, QString choice1, QString choice2) {
    // Blanks are trimmed and collapsed before counting, so a text of spaces alone has length 0 and
    // is refused.
    text = text.simplified();
    if (isPosted || text.size() < GetMinCharacters() || text.size() > GetMaxCharacters()) co_return;
    if (!IsUnlocked()) {
        const QString question = GetString(FEATURES[account].question), cost = GetString("persona_creator_poll_unlock", UNLOCK_PRICE, coachTeam->TrainingPoints);
        const bool isSure = co_await unlockDialog.Show(question, GetString("persona_creator_unlock"), cost);
        if (!isSure) co_return;
        // Checked after the answer, so the dialog tells the price and the balance even to those
        // who can't pay.
        if (coachTeam->TrainingPoints < UNLOCK_PRICE) {
            ToastWithTranslation("persona_creator_unlock_error");
            co_return;
        }
        Unlock();
    }

    auto& container = DataContainer::Instance();
    auto& feed = container.GetPersonaEngine();
    // Escaped only after the length check: an ampersand counts as one character, though its
    // escaped form has five.
    const QString content = text.toHtmlEscaped();
    choice1 = choice1.simplified(), choice2 = choice2.simplified();
    PersonaCommentator author{coachTeam->Id, coachTeam->Name};
    if (account == Coach) author.name = "Coach " + coachTeam->CoachName;
    // A fan gets a random last name, and the FAN id by which PersonaRow recognises him.
    if (account == Fan) author = {PersonaCommentator::FAN, ListExtensions::Sample(container.GetListLastNames())};
    // With either choice blank the text goes out as an ordinary message.
    const bool isPoll = account == Poll && !choice1.isEmpty() && !choice2.isEmpty();
    post = PersonaRow(isPoll ? feed.AddPollMessage(author, content, choice1, choice2) : feed.AddGenericMessage(author, content), *coachTeam);
    isPosted = true;
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    emit Changed();
}
