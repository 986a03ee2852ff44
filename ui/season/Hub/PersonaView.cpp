/*
 * Fills the feed of the hub with the latest posts and passes clicks on to the screen, which does
 * the navigating. UpdateUi builds all rows anew from the persona engine.
 */
#include "PersonaView.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "NextGameScreen.h"
#include "SportsTeam.h"

PersonaView::PersonaView(NextGameScreen& screen) : QuindrelComponent(&screen), screen(screen) {}

// What matters stands above what is only said.
void PersonaView::UpdateUi() {
    constexpr std::size_t MESSAGES_TO_DISPLAY = 6;
    // A copy, so reversing and cutting it don't touch the engine's list.
    auto messages = DataContainer::Instance().GetPersonaEngine().GetListMessages();
    std::ranges::reverse(messages);
    // Cut before sorting by priority: an important old post doesn't push out a newer one. The min
    // keeps resize from adding empty messages to a short list.
    messages.resize(std::min(messages.size(), MESSAGES_TO_DISPLAY));
    // Stable, so within one priority the reversed order remains.
    std::ranges::stable_sort(messages, std::greater(), &PersonaMessage::Priority);
    std::vector<PersonaRow> rows;
    for (auto& message : messages) {
        auto& row = rows.emplace_back(message, *screen.coachTeam);
        if (!row.articleId.isEmpty() && !DataContainer::Instance().GetTavrelEngine().GetArticleById(row.articleId)) row.articleId.clear();     // gone with its year
    }
    posts.Set(std::move(rows));
}

void PersonaView::OnPlayerClick(const QString& playerId) { screen.SeePlayerOfLetter(playerId); }
void PersonaView::OnArticleClick(const QString& articleId) { screen.DisplayTavrelArticle(articleId); }
void PersonaView::OnWriteClick() { screen.NavigateToScreen("Season/PersonaCreator"); }
