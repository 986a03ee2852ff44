/*
 * One line of the record list: four texts for QML and the number they rest on.
 */
#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

struct LeagueRecordRow {
    Q_GADGET
    QML_VALUE_TYPE(leagueRecordRow)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString holder MEMBER holder)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString value MEMBER value)
public:
    QString label, holder, detail, value;
    /* Not a property: it is kept to compare later feats with. */
    double number = 0;
    bool operator==(const LeagueRecordRow&) const = default;
};
