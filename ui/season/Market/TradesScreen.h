#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "MarketPlayerRow.h"
#include "Rows.h"
#include "TeamPickerPopup.h"
#include "TradeOffer.h"

#include <optional>

struct LineupResultArgs;

// One side of a swap: a club, whom and which picks it gives.
struct SwapSide {
    Q_GADGET
    QML_VALUE_TYPE(swapSide)
    Q_PROPERTY(ClubView club MEMBER club)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString money MEMBER money)
    Q_PROPERTY(QVariantList players MEMBER players)
    Q_PROPERTY(QStringList picks MEMBER picks)
    Q_PROPERTY(QList<bool> areGiven MEMBER areGiven)
    Q_PROPERTY(bool canAdd MEMBER canAdd)
public:
    ClubView club;
    QString title, money;
    QVariantList players;           // of MarketPlayerRow
    QStringList picks;              // it could give
    QList<bool> areGiven;           // and gives
    bool canAdd = false;
    bool operator==(const SwapSide&) const = default;
};

// Players and draft picks of the user's club for players and picks of another one. What the others think of it is told at once.
// It knows no sport.
class TradesScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SwapSide own MEMBER own NOTIFY Changed)
    Q_PROPERTY(SwapSide other MEMBER other NOTIFY Changed)
    Q_PROPERTY(QString feedback MEMBER feedback NOTIFY Changed)
    Q_PROPERTY(int interest MEMBER interest NOTIFY Changed)
    Q_PROPERTY(bool isSwap MEMBER isSwap NOTIFY Changed)
    Q_PROPERTY(bool isAcceptable MEMBER isAcceptable NOTIFY Changed)
    Q_PROPERTY(bool canMakeItWork MEMBER canMakeItWork NOTIFY Changed)
    Q_PROPERTY(bool canAskAround MEMBER canAskAround NOTIFY Changed)
    Q_PROPERTY(RowsModel* found READ GetFound CONSTANT)
    Q_PROPERTY(TeamPickerPopup* teamPicker READ GetTeamPicker CONSTANT)
public:
    static constexpr std::size_t MAX_PLAYERS = 3;

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TRADE"; }

    Q_INVOKABLE void OpenTeamPicker();
    Q_INVOKABLE void OnAddPlayerClick(bool isOwn);
    Q_INVOKABLE void OnRemovePlayer(const QString& playerId);
    Q_INVOKABLE void OnPlayerClick(const QString& playerId);
    Q_INVOKABLE void OnPickClick(bool isOwn, int pick);
    Q_INVOKABLE void OnMakeItWorkClick();
    Q_INVOKABLE void OnAskAroundClick();        // who could be had for the one player that is offered
    Q_INVOKABLE void OnFoundClick(const QString& playerId);
    Q_INVOKABLE void OnValidateClick();

    RowsModel* GetFound() { return &found; }
    TeamPickerPopup* GetTeamPicker() { return &teamPicker; }

private:
    using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;
    struct Gift {
        PlayerList Players;
        std::vector<int> Picks;                 // by round
    };

    void AddPlayer(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player);
    void ChangeSecondTeam(const std::shared_ptr<SportsTeam>& team);
    QString FindObstacle() const;
    int FindMissing() const;
    bool IsTheirOffer() const;
    SwapSide Describe(const SportsTeam& team, const Gift& gift) const;
    void UpdateUi();

    std::shared_ptr<SportsTeam> secondTeam;
    Gift given, wanted;
    std::optional<TradeOffer> tradeOffer;       // theirs, that is being looked at
    SwapSide own, other;
    QString feedback;
    int interest = 0;
    bool isSwap = false, isAcceptable = false, canMakeItWork = false, canAskAround = false;
    Rows<MarketPlayerRow> found;
    TeamPickerPopup teamPicker{this};
};
