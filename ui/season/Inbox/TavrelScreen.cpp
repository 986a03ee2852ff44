/*
 * Shows a press article chosen by id, on a background in the colours of the coach's club.
 */
#include "TavrelScreen.h"
#include "DataContainer.h"
#include "ITavrelEngine.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "SportsTeam.h"
#include "StyledText.h"
#include "TeamUiUtils.h"

void TavrelScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // The article shown before is still in the properties.
    if (fromBack) return;
    const auto* wanted = std::any_cast<TavrelArgs>(&args);
    // Arguments of another type and an unknown id both end as null: the id, if there is one, is
    // logged and the screen finishes.
    const auto article = wanted ? DataContainer::Instance().GetTavrelEngine().GetArticleById(wanted->ArticleId) : nullptr;
    if (!article) {
        Logger::Log("The article doesn't exist: " + (wanted ? wanted->ArticleId : ""));
        return Finish(true);
    }
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    title = article->Title;
    content = ToStyledText(article->Content);
    author = GetString("tavrel_written_by", article->Author);
    emit Changed();
}
