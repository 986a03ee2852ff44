/*
 * Declares a break popup that isn't tied to one sport: the caller brings the title, the words for
 * going on, the advice and the performers, and the popup only holds them for QML. The properties
 * share the signal Changed.
 */
#pragma once
#include "GamePopup.h"
#include "SportTables.h"

#include <QVariantList>

// Between two periods: what the assistant thinks, who played well and who didn't.
class MatchBreak : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QString resumeText MEMBER resumeText NOTIFY Changed)
    Q_PROPERTY(QVariantList topPerformers MEMBER topPerformers NOTIFY Changed)
    Q_PROPERTY(QVariantList worstPerformers MEMBER worstPerformers NOTIFY Changed)
public:
    // Both lists speak of the one team that is passed to Show, which finds the players there by
    // their ids.
    struct Performers {
        std::vector<SportTables::Praise> Top, Worst;
    };

    using GamePopup::GamePopup;
    void Show(const QString& whichOne, const QString& howToGoOn, const QString& whatHeThinks, const SportsTeam& team, const Performers& performers);

private:
    QString title, advice, resumeText;
    QVariantList topPerformers, worstPerformers;    // of NotablePlayer
};
