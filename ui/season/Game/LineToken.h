#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsPlayer;

// A man in his place, or on the bench.
struct LineToken {
    Q_GADGET
    QML_VALUE_TYPE(lineToken)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(QString position MEMBER position)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
    Q_PROPERTY(double along MEMBER along)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isInjured MEMBER isInjured)
    Q_PROPERTY(bool isSelected MEMBER isSelected)
    Q_PROPERTY(bool isOutOfPlace MEMBER isOutOfPlace)
public:
    LineToken() = default;
    LineToken(const SportsPlayer& player, const QString& position, bool isOutOfPlace, bool isSelected);
    bool operator==(const LineToken&) const = default;

    QString id, name, number;
    QString position;                   // a word below him; none where his place says it
    int rating = 0, energy = 0;
    double along = 0, across = 0;       // shares of the ground's length and width, where he is placed by them
    bool isInjured = false, isSelected = false, isOutOfPlace = false;
};
