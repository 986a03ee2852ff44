#pragma once
#include <QString>

// An article of the league's press. It is kept and found by GameScoreId.
struct TavrelArticle {
    static constexpr const char* RECORD = "tavrel_";         // its record's name, before that id

    QString Id;
    QString AuthorId, Author, Title, Content;
    QString GameScoreId;
};
