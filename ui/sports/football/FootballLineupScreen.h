#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "FootballTeam.h"
#include "LineToken.h"
#include "Rows.h"
#include "StrategyPicker.h"
#include "TutorialView.h"

#include <QVariantList>

// A place on the field, and how good the men behind him are.
struct DepthPlace {
    Q_GADGET
    QML_VALUE_TYPE(depthPlace)
    Q_PROPERTY(LineToken player MEMBER player)
    Q_PROPERTY(QList<int> behind MEMBER behind)
public:
    LineToken player;
    QList<int> behind;
    bool operator==(const DepthPlace&) const = default;
};

// The coach's depth chart: attack, defence and kickers, each place with the men of its position behind it. Or another club's.
class FootballLineupScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(bool isPlayerTeam MEMBER isPlayerTeam NOTIFY Changed)
    Q_PROPERTY(bool isEditable MEMBER isEditable NOTIFY Changed)
    Q_PROPERTY(QString tactics MEMBER tactics NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QStringList units MEMBER units NOTIFY Changed)
    Q_PROPERTY(int unit MEMBER unit NOTIFY Changed)
    Q_PROPERTY(QVariantList rows MEMBER rows NOTIFY Changed)
    Q_PROPERTY(QString benchTitle MEMBER benchTitle NOTIFY Changed)
    Q_PROPERTY(QString selectedPlayerId MEMBER selectedPlayerId NOTIFY Changed)
    Q_PROPERTY(RowsModel* bench READ GetBench CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LINEUP"; }

    Q_INVOKABLE void OnUnitClick(int newUnit);
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnPlayerDetailsClick() { SeePlayer(selectedPlayerId); }
    Q_INVOKABLE void OnSortClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick();
    Q_INVOKABLE void OnSquadClick();

    RowsModel* GetBench() { return &bench; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    TutorialView* GetTutorial() { return &tutorial; }

private:
    void UpdateUi();
    void DisplayPlayers();
    QString FindAdvice() const;
    void SeePlayer(const QString& playerId);

    std::shared_ptr<FootballTeam> team;
    QString title, tactics, advice, benchTitle, selectedPlayerId;
    QStringList units;
    int unit = 0;                                   // 0: attack, 1: defence, 2: kickers
    ClubView club;
    bool isPlayerTeam = false, isEditable = false;
    QVariantList rows;                              // from the line backwards, each a list of DepthPlace
    Rows<LineToken> bench;
    StrategyPicker strategyPicker{this};
    TutorialView tutorial{this, {4, 8, 9}};
};
