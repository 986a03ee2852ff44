#pragma once
#include <QObject>
#include <QUrl>
#include <QtQml/qqmlregistration.h>

// The screens this build has. What would lead to one that is not there shows no door.
class Screens : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // "Lineup/PlayerDetails", "lineup/PlayerDetailsScreen" and "PlayerDetails" are the same screen.
    Q_INVOKABLE static bool Exists(const QString& name) { return !Find(name).isEmpty(); }
    static QUrl Find(const QString& name);
    static QStringList All();
};
