/*
 * Signs an email address up for the newsletter. The address is checked here first, then sent with
 * session, gamer tag and coach's name; success closes the screen, and a refusal leaves it open for
 * another try.
 */
#include "RegisterNewsletterScreen.h"
#include "Logger.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "RegexUtilities.h"
#include "Season.h"
#include "SportsTeam.h"

// The address is taken by value because a coroutine keeps its own copy of such a parameter, while
// a reference could be dead after the first wait.
void RegisterNewsletterScreen::OnValidateClick(QString email) {
    email = email.trimmed();
    const bool isValid = RegexUtilities::IsValidEmail(email);
    problem = isValid ? "" : GetString("newsletter_error");
    // One emit covers both outcomes: either the problem appears or the loading does.
    isLoading = isValid;
    emit Changed();
    if (!isValid) co_return;

    MpApiResponse answer;
    try {
        const auto& backend = PlayfabService::Instance();
        answer = co_await PondleApi::RegisterToNewsletter(backend.GetSessionId(), email, backend.GetGamerTag(), coachTeam->CoachName);
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
    isLoading = false;
    emit Changed();
    ToastWithTranslation(answer.success ? "newsletter_success" : "online_no_answer");
    if (!answer.success) co_return;
    SendEvent("EVENT_NEWSLETTER_SIGNED");
    Finish(true);
}
