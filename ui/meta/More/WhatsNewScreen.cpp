#include "WhatsNewScreen.h"
#include "HelpMessages.h"
#include "Logger.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"

namespace {
constexpr std::size_t SHOWN = 10;
constexpr int LONGEST_TEXT = 20'000;        // ten times that would stop the game for seconds
}

// What a friend's server has to say comes first, once it is here.
void WhatsNewScreen::OnNavigateTo(INavigationArgs, bool) {
    std::vector<NewsRow> rows;
    const auto own = HelpMessages::Read("WhatsNew");                    // the latest first
    for (const auto& item : own.ListMessages)
        if (rows.size() < SHOWN) rows.push_back({item.GetTitle(), item.GetText()});
    news.Set(rows);
    if (OnlineWorld::Instance().GetAddress().isEmpty()) co_return;
    try {
        co_await PlayfabService::Instance().LogIn();
        const auto fromServer = co_await PlayfabService::Instance().LoadNews();
        std::vector<NewsRow> all;
        for (auto& item : fromServer) all.push_back({item.Title, item.Body.left(LONGEST_TEXT)});
        all.insert(all.end(), rows.begin(), rows.end());
        news.Set(all);
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
}
