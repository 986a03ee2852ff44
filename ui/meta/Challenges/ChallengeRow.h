/*
 * Carries one challenge to QML as a plain value. Of turns a Challenge into a row, which the screen
 * then collects into its list.
 */
#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

struct Challenge;

// A task as the list shows it.
struct ChallengeRow {
    Q_GADGET
    QML_VALUE_TYPE(challengeRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(int reward MEMBER reward)
    Q_PROPERTY(bool isWaiting MEMBER isWaiting)
    Q_PROPERTY(QString progress MEMBER progress)
    Q_PROPERTY(int percentage MEMBER percentage)
public:
    QString id, icon, title, description;
    int reward = 0;
    bool isWaiting = false;
    QString progress; // none for what is done once
    int percentage = 0;
    // Compares member by member, so two rows are equal when they would show the same things.
    bool operator==(const ChallengeRow&) const = default;

    static ChallengeRow Of(const Challenge& challenge);
};
