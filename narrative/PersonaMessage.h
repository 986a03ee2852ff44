#pragma once
#include <QString>

#include <utility>
#include <vector>

// A post in the league's feed.
struct PersonaMessage {
    QString Id;
    QString AuthorId, Author, Content;
    int Priority = 0;
    QString GamescoreId;
    bool HasTavrelArticle = false;
    int Likes = 0;
    bool IsPoll = false;
    QString PollOption1;
    int PollOption1Votes = 0;
    QString PollOption2;
    int PollOption2Votes = 0;

    PersonaMessage() = default;
    PersonaMessage(const QString& authorId, const QString& author, const QString& content, const QString& gamescoreId, int priority);
    void SetPollData(const QString& choice1, const QString& choice2);
};

// Who posts. Clubs go by their own ids.
struct PersonaCommentator {
    static constexpr const char* FAN = "f";     // the id of every fan
    QString id = FAN, name, bio;
};

struct PersonaNickname {
    QString name, text;         // text: why he is called so, unless the category says it
};
struct PersonaNicknameCategory {
    QString text;
    std::vector<PersonaNickname> listNicknames;
};
using NicknameAndCategory = std::pair<PersonaNickname, PersonaNicknameCategory>;
