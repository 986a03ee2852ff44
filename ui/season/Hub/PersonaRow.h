#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsTeam;
struct PersonaMessage;

// A post in the feed, as somebody of the user's club sees it.
struct PersonaRow {
    Q_GADGET
    QML_VALUE_TYPE(personaRow)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString content MEMBER content)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(bool isFromClub MEMBER isFromClub)
    Q_PROPERTY(bool isVerified MEMBER isVerified)
    Q_PROPERTY(int likes MEMBER likes)
    Q_PROPERTY(QString articleId MEMBER articleId)
    Q_PROPERTY(bool isPoll MEMBER isPoll)
    Q_PROPERTY(QString choice1 MEMBER choice1)
    Q_PROPERTY(QString choice2 MEMBER choice2)
    Q_PROPERTY(int share1 MEMBER share1)
public:
    PersonaRow() = default;
    PersonaRow(const PersonaMessage& message, const SportsTeam& coachTeam);
    bool operator==(const PersonaRow&) const = default;

    QString id, author, content;
    QString picture;                            // a face, or the club's crest
    bool isFromClub = false, isVerified = false;
    int likes = 0;                              // thousands
    QString articleId;
    bool isPoll = false;
    QString choice1, choice2;
    int share1 = 0;                             // of the votes, in percent
};
