/*
 * Declares the tower screen with its three dialogs: the choice of a bonus, the journey to a match
 * and a plain notice. The shown fields are copies that UpdateUi takes from tower and the current
 * profile, so a change to either needs another UpdateUi. Clicks that talk to the world run as
 * coroutines and are ignored while the screen is loading.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "ClubView.h"
#include "GameBottomSheet.h"
#include "MessagePopup.h"
#include "MpGameTravelDialog.h"

// The tower: the club on the next floor, and a choice after each tenth. The world plays these matches itself.
class MpTowerScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView opponent MEMBER opponent NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString levelLabel MEMBER levelLabel NOTIFY Changed)
    Q_PROPERTY(QString energyLabel MEMBER energyLabel NOTIFY Changed)
    Q_PROPERTY(int money MEMBER money NOTIFY Changed)
    Q_PROPERTY(QString help MEMBER help NOTIFY Changed)
    Q_PROPERTY(bool isAtTheTop MEMBER isAtTheTop NOTIFY Changed)
    Q_PROPERTY(QStringList prices MEMBER prices NOTIFY Changed)
    Q_PROPERTY(QString endLabel READ GetEndLabel NOTIFY Changed)
    Q_PROPERTY(QString clubSentLabel READ GetClubSentLabel NOTIFY Changed)
    Q_PROPERTY(GameBottomSheet* bonusDialog READ GetBonusDialog CONSTANT)
    Q_PROPERTY(MpGameTravelDialog* travelDialog READ GetTravelDialog CONSTANT)
    Q_PROPERTY(MessagePopup* notice READ GetNotice CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_TOWER"; }

    Q_INVOKABLE void OnPlayClick();
    // The index is that of a price in prices, 0 to 2.
    Q_INVOKABLE void OnDecisionClick(int index);
    Q_INVOKABLE void OnMoneyClick();
    Q_INVOKABLE void OnLeaderboardClick();

    // These three point to members, so the pointers stay the same for the screen's whole life, as
    // CONSTANT promises.
    GameBottomSheet* GetBonusDialog() { return &bonusDialog; }
    MpGameTravelDialog* GetTravelDialog() { return &travelDialog; }
    MessagePopup* GetNotice() { return &notice; }

private:
    // Starts LoadTowerInfo and reports its errors; a caller that has its own handling awaits
    // LoadTowerInfo directly.
    Background Load();
    QCoro::Task<> LoadTowerInfo();
    void UpdateUi();
    void ShowBonus(const MpTowerBonusResponse& bonus);
    // Worked out at each read and not stored, so the label is renewed when Changed is emitted.
    QString GetEndLabel() const;
    QString GetClubSentLabel() const;

    // Empty until a stored or a fetched tower is there.
    std::optional<MpTower> tower;
    ClubView opponent;
    QString background, levelLabel, energyLabel, help;
    QStringList prices;
    int money = 0;
    bool isAtTheTop = false;
    GameBottomSheet bonusDialog{this};
    MpGameTravelDialog travelDialog{this};
    MessagePopup notice{this};
};
