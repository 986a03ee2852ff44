/*
 * Keeps the message on display and those that wait behind it. Toast adds to the queue, ShowNext
 * moves its head into message and emits shown, and the display must answer with OnToastHidden to
 * let the next one through.
 */
#pragma once
#include <QObject>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

class QJSEngine;
class QQmlEngine;

// Short messages, one after the other at the same place, whatever screen is open.
class ToastService : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString text READ GetText NOTIFY shown)
    Q_PROPERTY(QString icon READ GetIcon NOTIFY shown)
    Q_PROPERTY(bool isAnotherWaiting READ IsAnotherWaiting NOTIFY queued)
public:
    static ToastService& Instance();
    static ToastService* create(QQmlEngine*, QJSEngine*);

    void Toast(const QString& text, const QString& icon = "info");
    // Without this call isDisplayingSomething stays true and later messages with other texts only
    // pile up.
    Q_INVOKABLE void OnToastHidden();

signals:
    void shown(); // also for an equal text
    void queued();

private:
    struct Message {
        QString text, icon;
    };

    ToastService() = default;
    void ShowNext();
    QString GetText() const { return message.text; }
    QString GetIcon() const { return message.icon; }
    bool IsAnotherWaiting() const { return !listQueuedMessages.isEmpty(); }

    // Keeps its text after it has been hidden, until the next one replaces it.
    Message message;
    QList<Message> listQueuedMessages;
    bool isDisplayingSomething = false;
};
