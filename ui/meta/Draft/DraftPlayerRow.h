#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class DraftClass;
class SportsPlayer;

// A prospect as far as the user knows him.
struct DraftPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(draftPlayerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString summary MEMBER summary)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString university MEMBER university)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QColor color MEMBER color)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(bool isRevealed MEMBER isRevealed)
    Q_PROPERTY(bool isFavorite MEMBER isFavorite)
public:
    DraftPlayerRow() = default;
    DraftPlayerRow(const DraftClass& draftClass, const SportsPlayer& player);
    bool operator==(const DraftPlayerRow&) const = default;

    QString id, name, detail, portrait; // detail: "C · 19 · Ashgrove University"
    QString summary;                    // "Center, 19 years old"
    QString title;                      // that he brings along, if any
    QString university, crest;
    QColor color;                       // of his university
    int rating = 0;                     // 0 before he is revealed
    bool isRevealed = false, isFavorite = false;
};
