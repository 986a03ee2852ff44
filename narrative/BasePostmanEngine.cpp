/*
 * Keeps the inbox of the open game and turns templates into messages. Init reads the templates;
 * GetListAllMessages loads the saved messages at its first call, and code that uses listMessages
 * directly relies on such a call before it. A letter goes from Send, which picks and fills a
 * template, to Append, which gives it an id, puts it at the back and saves. Removal goes through
 * Forget, which also deletes linked articles.
 */
#include "BasePostmanEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ITavrelEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "SportData.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

#include <ranges>

namespace {

// The list is both saved and loaded under this key, so with another value the saved inboxes would
// no longer be found.
constexpr const char* PREFS_POSTMAN = "PREFS_POSTMAN";
constexpr QLatin1String LINE_BREAK("<br/>");

// Works on a copy: templates with nothing that fits the facts are dropped, and the others have
// their body replaced by the first variant that came back.
PostmanData::Letters WhatFits(PostmanData::Letters templates, const QStringList& facts) {
    std::erase_if(templates, [&](auto& letter) {
        const auto body = BaseProceduralTextEngine::WhatFits({letter.body}, facts);
        if (!body.empty()) letter.body = body[0];
        return body.empty();
    });
    return templates;
}

}

void BasePostmanEngine::Init() { postmanData = SportData::Read<PostmanData>("postman"); }

std::vector<PostmanMessage>& BasePostmanEngine::GetListAllMessages() {
    // The flag, not an empty list, tells whether loading has been done, so an empty inbox isn't
    // read again at each call.
    if (!isLoaded) listMessages = DataContainer::Instance().DataSaver->Load<std::vector<PostmanMessage>>(PREFS_POSTMAN, true);
    isLoaded = true;
    return listMessages;
}

std::vector<PostmanMessage> BasePostmanEngine::GetListMessagesForInbox(bool isNews) {
    constexpr int MAX_NEWS = 16;
    std::vector<PostmanMessage> shown;
    // Append adds at the back, so walking backwards puts the newest first; with 20 news the oldest
    // 4 are left out. Letters have no limit here.
    for (auto& message : GetListAllMessages() | std::views::reverse)
        if (message.IsNews == isNews && (!isNews || shown.size() < MAX_NEWS)) shown.push_back(message);
    return shown;
}

bool BasePostmanEngine::HasUnreadMessages(bool isNews) {
    return std::ranges::any_of(GetListAllMessages(), [&](auto& message) { return message.IsNews == isNews && !message.IsRead; });
}

void BasePostmanEngine::MarkAsRead(const QString& messageId) {
    const auto message = std::ranges::find(GetListAllMessages(), messageId, &PostmanMessage::id);
    if (message == listMessages.end() || message->IsRead) return;
    message->SetHasReadIt();
    SaveMessages();
}

void BasePostmanEngine::MarkNewsAsRead() {
    // This call also loads the list, which the loop below uses directly.
    if (!HasUnreadMessages(true)) return;
    for (auto& message : listMessages)
        if (message.IsNews) message.SetHasReadIt();
    SaveMessages();
}

// The article that a letter leads to goes with it.
bool BasePostmanEngine::Forget(const std::function<bool(const PostmanMessage&)>& isForgotten) {
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    auto& press = DataContainer::Instance().GetTavrelEngine();
    auto& messages = GetListAllMessages();
    // Stable, so the kept messages stay oldest first; those to forget end up behind them, from
    // kept on.
    const auto kept = std::ranges::stable_partition(messages, std::not_fn(isForgotten)).begin();
    if (kept == messages.end()) return false;
    // The tagId of a trade letter holds the ids of bids, not of an article.
    for (auto message = kept; message != messages.end(); ++message)
        if (!message->tagId.isEmpty() && message->tag != TRADES_TAG) press.DeleteArticle(message->tagId);
    messages.erase(kept, messages.end());
    SaveMessages();
    return true;
}

void BasePostmanEngine::DeleteMessage(const QString& messageId) {
    // The id is copied because the reference may point into a message that the partition in Forget
    // moves.
    Forget([id = messageId](auto& message) { return message.id == id; });
}

void BasePostmanEngine::DeleteAllMessages() {
    Forget([](auto& message) { return !message.IsNews; });
}

// A player who only plays has nothing to do with his club's business.
void BasePostmanEngine::CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium) {
    static const QStringList BUSINESS = {FREE_AGENCY_TAG, CONTRACT_EXTENSION_TAG, DRAFT_TAG, TRADES_TAG, MINOR_TEAM_TAG, PLOT_TAG, RIVALRY_TAG,
                                         UNIVERSITY_TAG, TUTORIAL_TAG, SUPERSTAR_TAG};
    const auto isBusiness = [&](auto& message) {
        return !message.IsNews && (BUSINESS.contains(message.tag) || (doesNotWantToManageStadium && message.tag == BALLPARK_TAG));
    };
    Forget(isBusiness);
}

void BasePostmanEngine::SaveMessages() { DataContainer::Instance().DataSaver->Save(PREFS_POSTMAN, listMessages, true); }

void BasePostmanEngine::Append(PostmanMessage message) {
    auto& messages = GetListAllMessages();
    message.id = RandomExtension::GenerateId();
    messages.push_back(std::move(message));
    // Forget saves by itself, so a full inbox needs no second save; one message goes for the one
    // just added.
    if (messages.size() <= MAX_MESSAGES) SaveMessages();
    else Forget([oldest = messages.front().id](auto& message) { return message.id == oldest; });
}

void BasePostmanEngine::SendGenericMessage(const QString& sender, const QString& subject, const QString& body, const QString& tag, bool isNews) {
    Append({{}, sender, subject, body, tag, {}, {}, isNews});
}

void BasePostmanEngine::SendGenericArticleMessage(const QString& title, const QString& text, const QString& sender, const QString& articleId) {
    Append({{}, sender, title, DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(text), MAG_TAG, articleId, {}, true});
}

BasePostmanEngine::Value BasePostmanEngine::Link(const SportsPlayer& player) { return {player.Name, BaseProceduralTextEngine::MakePlayerLink(player, true)}; }
// Escaped before the tags are added, so that a name can't bring markup of its own.
BasePostmanEngine::Value BasePostmanEngine::Bold(const QString& text) { return {text, StringExtensions::Bold(text.toHtmlEscaped())}; }

// There has to be one.
const PostmanTemplate& BasePostmanEngine::Choose(const PostmanData::Letters& templates) {
    std::vector<QString> texts;
    // Same order as templates, as the index chosen from the texts is used on them.
    for (auto& letter : templates) texts.push_back(letter.subject + letter.body);
    return templates[BaseProceduralTextEngine::ChooseUntold(texts)];
}

void BasePostmanEngine::Send(const PostmanData::Letters& all, const Letter& letter, const PostmanMessage& details) {
    const auto templates = WhatFits(all, letter.facts);
    if (templates.empty()) return Logger::Log("There is no letter to send: " + letter.tag);
    BaseProceduralTextEngine::Tokens typed, markup;
    // Keeps the order of the tokens in both lists, which matters where one token's name contains
    // another's.
    for (auto& [token, value] : letter.tokens) {
        typed.emplace_back(token, value.text);
        markup.emplace_back(token, value.markup);
    }
    const auto& engine = DataContainer::Instance().ProceduralTextEngine;
    const auto& text = Choose(templates);

    // Starts from details so that fields set there and not below, such as the contract terms,
    // survive.
    PostmanMessage message = details;
    message.sender = letter.sender.isEmpty() ? engine.FillTokens(text.sender, typed) : letter.sender;
    message.subject = letter.subject.isEmpty() ? StringExtensions::UcFirst(engine.Write(text.subject, typed, letter.about)) : letter.subject;
    message.body = StringExtensions::UcFirst(engine.Write(text.body, markup, letter.about));
    while (message.body.endsWith(LINE_BREAK)) message.body.chop(LINE_BREAK.size());        // nobody has signed it
    // Added after the breaks are chopped, so that the leading breaks of a list stay.
    message.body += letter.end;
    message.tag = letter.tag;
    message.tagId = letter.tagId;
    message.senderTeamId = letter.senderTeamId;
    message.IsNews = letter.isNews;
    Append(std::move(message));
}
