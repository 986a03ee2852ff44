#pragma once
#include <QObject>
#include <QtQml/qqmlregistration.h>

class QJSEngine;
class QQmlEngine;

// How the user likes to read: larger text, less motion. Kept for all his games.
class ReadingSettings : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(double textScale READ GetTextScale WRITE SetTextScale NOTIFY Changed)
    Q_PROPERTY(bool hasLessMotion READ HasLessMotion WRITE SetLessMotion NOTIFY Changed)
public:
    static ReadingSettings& Instance();
    static ReadingSettings* create(QQmlEngine*, QJSEngine*);

    void Load(); // once the save store is there
    double GetTextScale() const { return choice.TextScale; }
    bool HasLessMotion() const { return choice.HasLessMotion; }
    void SetTextScale(double scale); // 1 to 1.3
    void SetLessMotion(bool hasLess);

    struct Choice {
        double TextScale = 1;
        bool HasLessMotion = false;
    };

signals:
    void Changed();

private:
    ReadingSettings() = default;
    void Save();

    Choice choice;
};
