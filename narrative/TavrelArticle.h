#pragma once
#include <QString>

// An article of the league's press. It is kept and found by GameScoreId.
struct TavrelArticle {
    QString Id;
    QString AuthorId, Author, Title, Content;
    QString GameScoreId;
};
