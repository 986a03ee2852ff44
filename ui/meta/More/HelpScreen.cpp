/*
 * Chooses a set of pages by the arguments and lists those that have a text, or passes straight on
 * to a single article. OnArticleClick relies on the positions stored in the rows.
 */
#include "HelpScreen.h"
#include "NavigationArgs.h"

void HelpScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // The list is still filled, and its arguments needn't be known again.
    if (fromBack) return;
    const auto* given = std::any_cast<HelpArgs>(&args);
    const HelpArgs help = given ? *given : HelpArgs();
    selectedHelpMessages = HelpMessages::Read(help.IsBeginnerGuide ? "BeginnerGuide" : help.IsMpHelp ? "MpHelpMessages" : help.IsAbout ? "AboutPages" : "HelpMessages");

    const auto main = HelpMessages::Read("HelpMessages");
    // A VisitId is a position in the main set, whichever set was chosen; a reference is looked up
    // in the chosen one.
    const auto* asked = help.VisitId >= 0 ? main.GetByPosition(help.VisitId) : selectedHelpMessages.GetByReference(help.ReferenceId);
    if (asked && !asked->Text.isEmpty()) {
        Finish(false);
        NavigateToScreen("More/Article", *asked);
        return;
    }
    title = GetString(help.IsBeginnerGuide ? "more_beginner_guide" : "more_help");
    std::vector<HelpRow> rows;
    for (int i = 0; const auto& message : selectedHelpMessages.ListMessages) {
        if (!message.Text.isEmpty()) rows.push_back({message.GetTitle(), i});
        // Counts skipped pages too: if page 1 has no text, the rows carry 0 and 2, which remain
        // valid positions in the set.
        ++i;
    }
    articles.Set(std::move(rows));
    emit Changed();
}

void HelpScreen::OnArticleClick(int position) { NavigateToScreen("More/Article", *selectedHelpMessages.GetByPosition(position)); }
