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
    Q_PROPERTY(QString text MEMBER text NOTIFY shown)
public:
    static ToastService& Instance();
    static ToastService* create(QQmlEngine*, QJSEngine*);

    void Toast(const QString& message);
    Q_INVOKABLE void OnToastHidden();

signals:
    void shown(); // also for an equal text

private:
    ToastService() = default;
    void ShowNext();

    QString text;
    QStringList listQueuedMessages;
    bool isDisplayingSomething = false;
};
