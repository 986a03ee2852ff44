#pragma once
#include "AbstractLineupScreen.h"
#include "FootballTeam.h"
#include "LineToken.h"
#include "Rows.h"
#include "StrategyPicker.h"

#include <QVariantList>

// A place on the field, and how good the next one there is.
struct DepthPlace {
    Q_GADGET
    QML_VALUE_TYPE(depthPlace)
    Q_PROPERTY(LineToken player MEMBER player)
    Q_PROPERTY(QString reserve MEMBER reserve)
public:
    LineToken player;
    QString reserve;
    bool operator==(const DepthPlace&) const = default;
};

// The coach's depth chart: attack, defence and kickers, each place with the men of its position behind it. Or another club's.
class FootballLineupScreen : public AbstractLineupScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QStringList units MEMBER units NOTIFY Changed)
    Q_PROPERTY(int unit MEMBER unit NOTIFY Changed)
    Q_PROPERTY(QVariantList rows MEMBER rows NOTIFY Changed)
    Q_PROPERTY(QString benchTitle MEMBER benchTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* bench READ GetBench CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
public:
    Q_INVOKABLE void OnUnitClick(int newUnit);
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick() { ChooseTactics(&strategyPicker); }

    RowsModel* GetBench() { return &bench; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }

private:
    FootballTeam& Team() const { return dynamic_cast<FootballTeam&>(*team); }
    bool CanShow(const SportsTeam& club) const override { return dynamic_cast<const FootballTeam*>(&club); }
    void ShowTeam() override;
    void DisplayPlayers();
    QString DescribeReserve(const SportsPlayer& player) const;
    QString FindAdvice() const;

    QString tactics, advice, benchTitle, selectedPlayerId;
    QStringList units;
    int unit = 0;                                   // 0: attack, 1: defence, 2: kickers
    QVariantList rows;                              // from the line backwards, each a list of DepthPlace
    Rows<LineToken> bench;
    StrategyPicker strategyPicker{this};
};
