#include "BasePostmanEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

#include <ranges>

namespace {

constexpr const char* PREFS_POSTMAN = "PREFS_POSTMAN";

}

void BasePostmanEngine::Init() { postmanData = JsonConverter::FromResFile<PostmanData>("Data/postman"); }

std::vector<PostmanMessage>& BasePostmanEngine::GetListAllMessages() {
    if (!std::exchange(isLoaded, true)) listMessages = DataContainer::Instance().DataSaver->Load<std::vector<PostmanMessage>>(PREFS_POSTMAN, true);
    return listMessages;
}

std::vector<PostmanMessage> BasePostmanEngine::GetListMessagesForInbox(bool isNews) {
    constexpr int MAX_NEWS = 16;
    std::vector<PostmanMessage> shown;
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
    if (!HasUnreadMessages(true)) return;
    for (auto& message : listMessages)
        if (message.IsNews) message.SetHasReadIt();
    SaveMessages();
}

void BasePostmanEngine::DeleteMessage(const QString& messageId) {
    std::erase_if(GetListAllMessages(), [id = messageId](auto& message) { return message.id == id; });
    SaveMessages();
}

void BasePostmanEngine::DeleteAllMessages() {
    std::erase_if(GetListAllMessages(), [](auto& message) { return !message.IsNews; });
    SaveMessages();
}

// A player who only plays has nothing to do with his club's business.
void BasePostmanEngine::CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium) {
    static const QStringList BUSINESS = {FREE_AGENCY_TAG, CONTRACT_EXTENSION_TAG, DRAFT_TAG, TRADES_TAG, MINOR_TEAM_TAG, PLOT_TAG, RIVALRY_TAG,
                                         UNIVERSITY_TAG, TUTORIAL_TAG, SUPERSTAR_TAG};
    const auto isBusiness = [&](auto& message) {
        return !message.IsNews && (BUSINESS.contains(message.tag) || (doesNotWantToManageStadium && message.tag == BALLPARK_TAG));
    };
    if (std::erase_if(GetListAllMessages(), isBusiness) > 0) SaveMessages();
}

void BasePostmanEngine::SaveMessages() { DataContainer::Instance().DataSaver->Save(PREFS_POSTMAN, listMessages, true); }

void BasePostmanEngine::Append(PostmanMessage message) {
    auto& messages = GetListAllMessages();
    message.id = RandomExtension::GenerateId();
    messages.push_back(std::move(message));
    if (messages.size() > MAX_MESSAGES) messages.erase(messages.begin());
    SaveMessages();
}

void BasePostmanEngine::SendGenericMessage(const QString& sender, const QString& subject, const QString& body, const QString& tag, bool isNews) {
    Append({{}, sender, subject, DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(body), tag, {}, {}, isNews});
}

void BasePostmanEngine::SendGenericArticleMessage(const QString& title, const QString& text, const QString& sender, const QString& articleId) {
    Append({{}, sender, title, DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(text), MAG_TAG, articleId, {}, true});
}

BasePostmanEngine::Value BasePostmanEngine::Link(const SportsPlayer& player) { return {player.Name, BaseProceduralTextEngine::MakePlayerLink(player, true)}; }
BasePostmanEngine::Value BasePostmanEngine::Bold(const QString& text) { return {text, StringExtensions::Bold(text.toHtmlEscaped())}; }

// One of the templates. Values go in last, so that a club called "BANDITS" or a player called "HERMAN" keeps his name.
void BasePostmanEngine::Send(const PostmanData::Letters& templates, const Letter& letter, const PostmanMessage& details) {
    if (templates.empty()) return Logger::Log("There is no letter to send: " + letter.tag);
    constexpr auto PlaceOf = BaseProceduralTextEngine::PlaceOf;
    const auto mark = [&](QString text) {
        for (int i = 0; auto& [token, value] : letter.tokens) text.replace(token, PlaceOf(i++));
        return text;
    };
    const auto fill = [&](QString text, QString Value::*form) {
        for (int i = 0; auto& [token, value] : letter.tokens) text.replace(PlaceOf(i++), value.*form);
        return text;
    };
    const auto text = ListExtensions::Sample(templates);
    const QString body = BaseProceduralTextEngine::ReplaceGenderTexts(mark(text.body), letter.about.article, letter.about.owning, letter.about.qualifier);

    PostmanMessage message = details;
    message.sender = letter.sender.isEmpty() ? fill(mark(text.sender), &Value::text) : letter.sender;
    message.subject = letter.subject.isEmpty() ? StringExtensions::UcFirst(fill(mark(text.subject), &Value::text)) : letter.subject;
    message.body = StringExtensions::UcFirst(fill(DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(body), &Value::markup)) + letter.end;
    message.tag = letter.tag;
    message.tagId = letter.tagId;
    message.senderTeamId = letter.senderTeamId;
    message.IsNews = letter.isNews;
    Append(std::move(message));
}
