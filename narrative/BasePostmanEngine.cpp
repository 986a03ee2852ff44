#include "BasePostmanEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

#include <ranges>

namespace {

constexpr const char* PREFS_POSTMAN = "PREFS_POSTMAN";
constexpr ushort FIRST_MARK = 0xe000; // characters that no text has hold the values' places

// "the London Lamplighters" begin a sentence with a capital.
void Insert(QString& text, const QString& token, const QString& value) {
    for (qsizetype at = text.indexOf(token); at >= 0; at = text.indexOf(token, at + value.size())) {
        const bool isStart = at == 0 || text[at - 1] == '>' || (at > 1 && QStringView(u".:?").contains(text[at - 2]));
        text.replace(at, token.size(), isStart ? StringExtensions::UcFirst(value) : value);
    }
}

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
    const QStringList business = {FREE_AGENCY_TAG, CONTRACT_EXTENSION_TAG, DRAFT_TAG, TRADES_TAG, MINOR_TEAM_TAG, "The Long Game",
                                  "The Rivalry", "University", TUTORIAL_TAG, "Superstar"};
    const auto isBusiness = [&](auto& message) {
        return !message.IsNews && (business.contains(message.tag) || (doesNotWantToManageStadium && message.tag == BALLPARK_TAG));
    };
    if (std::erase_if(GetListAllMessages(), isBusiness) > 0) SaveMessages();
}

void BasePostmanEngine::SaveMessages() { DataContainer::Instance().DataSaver->Save(PREFS_POSTMAN, listMessages, true); }

PostmanMessage* BasePostmanEngine::Append(PostmanMessage message) {
    auto& messages = GetListAllMessages();
    message.id = RandomExtension::GenerateId();
    messages.push_back(std::move(message));
    if (messages.size() > MAX_MESSAGES) messages.erase(messages.begin());
    SaveMessages();
    return &messages.back();
}

void BasePostmanEngine::SendGenericMessage(const QString& sender, const QString& subject, const QString& body, const QString& tag, bool isNews) {
    const QString text = DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(body);
    Append({{}, sender, subject, text, tag, {}, {}, isNews});
}

BasePostmanEngine::Value BasePostmanEngine::Link(const SportsPlayer& player) { return {player.Name, BaseProceduralTextEngine::MakePlayerLink(player, true)}; }
BasePostmanEngine::Value BasePostmanEngine::Bold(const QString& text) { return {text, StringExtensions::Bold(text.toHtmlEscaped())}; }

// One that has not been read lately, while there is one.
PostmanTemplate BasePostmanEngine::Choose(const PostmanData::Letters& templates) {
    constexpr int REMEMBERED = 30;
    const auto recent = GetListAllMessages() | std::views::reverse | std::views::take(REMEMBERED);
    auto fresh = templates;
    std::erase_if(fresh, [&](auto& text) { return std::ranges::find(recent, text.subject, &PostmanMessage::subject) != recent.end(); });
    return ListExtensions::Sample(fresh.empty() ? templates : fresh);
}

// Values go in last, so a club called "BANDITS" or a player called "HERMAN" keeps his name.
PostmanMessage* BasePostmanEngine::Send(const PostmanData::Letters& templates, const Letter& letter, const PostmanMessage& details) {
    if (templates.empty()) {
        Logger::Log("There is nothing to write about " + letter.tag);
        return nullptr;
    }
    const PostmanTemplate text = Choose(templates);
    QString sender = letter.sender.isEmpty() ? text.sender : letter.sender, subject = text.subject, body = text.body;
    for (int i = 0; auto& [token, value] : letter.tokens) {
        if (letter.sender.isEmpty()) Insert(sender, token, value.text);
        Insert(subject, token, value.text);
        body.replace(QLatin1String(token), QChar(FIRST_MARK + i++));
    }
    if (letter.about) body = BaseProceduralTextEngine::ReplaceGenderTexts(body, *letter.about);
    body = DataContainer::Instance().ProceduralTextEngine.ReplaceAllProceduralText(body);
    for (int i = 0; auto& [token, value] : letter.tokens) Insert(body, QChar(FIRST_MARK + i++), value.markup);

    PostmanMessage message = details;
    message.sender = sender, message.subject = subject, message.body = body + letter.end;
    message.tag = letter.tag, message.tagId = letter.tagId, message.senderTeamId = letter.senderTeamId;
    message.IsNews = letter.isNews;
    return Append(std::move(message));
}
