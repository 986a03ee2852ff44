#pragma once
#include <QColor>
#include <QMetaType>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

#include <vector>

class SportsPlayer;
class SportsTeam;

// Who a player is and how he feels.
struct PlayerCard {
    Q_GADGET
    QML_VALUE_TYPE(playerCard)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString nickname MEMBER nickname)
    Q_PROPERTY(QString position MEMBER position)
    Q_PROPERTY(QString age MEMBER age)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(QString number MEMBER number)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int energy MEMBER energy)
    Q_PROPERTY(int morale MEMBER morale)
    Q_PROPERTY(int stars MEMBER stars)
    Q_PROPERTY(QString injury MEMBER injury)
    Q_PROPERTY(bool isLegendary MEMBER isLegendary)
public:
    PlayerCard() = default;
    PlayerCard(const SportsPlayer& player, const SportsTeam& team, bool isFreeAgent);
    bool operator==(const PlayerCard&) const = default;

    QString name, nickname, position, age, portrait, number, injury;
    QColor shirt;
    int rating = 0, energy = 0, morale = 0, stars = 0;
    bool isLegendary = false;
};

// One of his four skills, and the training that raises it.
struct SkillRow {
    Q_GADGET
    QML_VALUE_TYPE(skillRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int rating MEMBER rating)
    Q_PROPERTY(int potential MEMBER potential)
    Q_PROPERTY(int level MEMBER level)
    Q_PROPERTY(int price MEMBER price)
    Q_PROPERTY(QString priceText MEMBER priceText)
    Q_PROPERTY(QString course MEMBER course)
    Q_PROPERTY(bool canBeTrained MEMBER canBeTrained)
    Q_PROPERTY(bool isAffordable MEMBER isAffordable)
public:
    QString name, priceText;
    QString course;                     // what it teaches at once; such a row may have no rating of its own
    int rating = 0, potential = 0, level = 0, price = 0;
    bool canBeTrained = false, isAffordable = false, isSixthStar = false;
    QStringList choices;                // of what it teaches, if that is still to be decided
    bool operator==(const SkillRow&) const = default;

    static std::vector<SkillRow> Of(const SportsPlayer& player, int trainingPoints); // in the order of Season::TrainSkill
};
