#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

struct PostmanMessage;

// A letter or a piece of news in a list.
struct MessageRow {
    Q_GADGET
    QML_VALUE_TYPE(messageRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString sender MEMBER sender)
    Q_PROPERTY(QString letter MEMBER letter)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString subject MEMBER subject)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(bool isRead MEMBER isRead)
    Q_PROPERTY(bool hasArticle MEMBER hasArticle)
public:
    MessageRow() = default;
    explicit MessageRow(const PostmanMessage& message);
    bool operator==(const MessageRow&) const = default;

    QString id, sender, letter, icon, subject, body; // letter: the first of the sender
    QString picture;                                 // of the city a piece of news is from
    bool isRead = false, hasArticle = false;         // news point to articles only
};
