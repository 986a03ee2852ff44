/*
 * Gets the user a session and, if he has no account with the other coaches yet, opens one and
 * sends his club. Arriving on the screen starts this at once, and OnJoinClick can run it again
 * after a failure. Success replaces this screen with the dashboard.
 */
#include "MpLoginScreen.h"
#include "NavigationArgs.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "ScreenManager.h"

namespace {

constexpr int TOO_MANY_NEWCOMERS = 429;

// The cast gives null for any other kind of exception, so those fall through to the general
// message.
QString NameProblem(const std::exception& error) {
    const auto* answer = dynamic_cast<const OnlineWorld::NoAnswer*>(&error);
    return answer && answer->Status == TOO_MANY_NEWCOMERS ? "mp_login_too_many" : "mp_account_creation_error";
}

}

void MpLoginScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    OnJoinClick();
}

void MpLoginScreen::OnJoinClick() {
    StartLoading(GetString("mp_login_loading"));
    try {
        // Awaited before Join, which reads the session id straight from the backend service.
        const QString sessionId = co_await GetSessionId();
        if (!PondleService::Instance().HasAccount()) co_await Join();
    } catch (const std::exception& error) {
        // The address comes under suspicion only if one is set; with an empty one there is nothing
        // to doubt.
        isAddressDoubtful = !OnlineWorld::Instance().GetAddress().isEmpty();
        OnError(error, NameProblem(error));
    }
    // Reached after a caught error too, so both logins are checked again here. The user may also
    // have left during the awaits, and then nothing must navigate.
    if (!PlayfabService::Instance().IsLoggedIn() || !PondleService::Instance().HasAccount() || !View->isVisible()) co_return;
    ::ScreenManager* const screens = ScreenManager;
    // Goes through the local pointer, so that the second call needs no member of a screen that has
    // just been left.
    screens->GoBack(false, {});
    screens->LoadScreen("MP/MpDashboard", {}, true);
}

void MpLoginScreen::OnSettingsClick() { NavigateToScreen("More/Settings", SettingsArgs{.IsAboutServer = true}); }

// A club that isn't taken now can be sent again later.
QCoro::Task<> MpLoginScreen::Join() {
    auto& backend = PlayfabService::Instance();
    const auto user = co_await PondleApi::Login(backend.GetSessionId(), backend.GetGamerTag());
    // Caught in OnJoinClick, before anything has been saved.
    if (user.Id.isEmpty()) throw std::runtime_error("The other coaches opened no account");
    PondleService::Instance().SaveUserAccount(user);
    co_await SaveTeam();
    ToastWithTranslation("mp_account_creation_success");
    SendEvent("EVENT_MP_ACCOUNT_CREATED");
}
