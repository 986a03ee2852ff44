#include "WhatsNewScreen.h"
#include "HelpMessages.h"

namespace {
constexpr std::size_t SHOWN = 10;
}

void WhatsNewScreen::OnNavigateTo(INavigationArgs, bool) {
    std::vector<NewsRow> rows;
    for (const auto& item : HelpMessages::Read("WhatsNew").ListMessages)         // the latest first
        if (rows.size() < SHOWN) rows.push_back({item.GetTitle(), item.GetText()});
    news.Set(std::move(rows));
}
