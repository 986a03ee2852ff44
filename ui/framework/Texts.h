#pragma once
#include "NumberExtensions.h"
#include "TranslationService.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The string tables, for templates: Texts.Get("season_title"). What depends on the game is put together by the screen's class.
class Texts : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    Q_INVOKABLE static QString Get(const QString& key) { return TranslationService::Instance().GetString(key); }
    Q_INVOKABLE static QString Group(int number) { return NumberExtensions::ToGrouped(number); } // 12,450
    Q_INVOKABLE static QStringList GetAll(const QString& key) { return TranslationService::Instance().GetStringArray(key); }
};
