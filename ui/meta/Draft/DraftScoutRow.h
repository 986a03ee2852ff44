/*
 * Describes a scout as a value for QML, either in a job, as a candidate, or as a job without a
 * holder. The row copies its texts when it is built, so it must be built again after the scout
 * changes.
 */
#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsTeam;
struct DraftScout;

// A scout of the draft, in the staff or one who would like to join it.
struct DraftScoutRow {
    Q_GADGET
    QML_VALUE_TYPE(draftScoutRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString job MEMBER job)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString skills MEMBER skills)
    Q_PROPERTY(QString bio MEMBER bio)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(bool canLevelUp MEMBER canLevelUp)
public:
    DraftScoutRow() = default;
    // Leaves the id empty, which is how the staff list recognises a vacant job.
    explicit DraftScoutRow(const QString& job) : job(job) {}        // nobody has it
    DraftScoutRow(const DraftScout& scout, const SportsTeam& team, const QString& job = {});
    bool operator==(const DraftScoutRow&) const = default;

    // Takes a plain int, so this header does not need the one that defines the enum.
    static QString GetJob(int type); // DraftScouts::ScoutType
    static QString GetSubtitle(const DraftScout& scout);
    static QString GetSkills(const DraftScout& scout);

    QString id, name, portrait, job, subtitle, skills, bio, price;
    bool canLevelUp = false;
};
