#pragma once
#include "ConfirmPopup.h"

// For the settings: where the other coaches are, whether the user's results are compared with theirs, and help for a game that is
// stuck: it is sent to whoever keeps that world, and fetched again when he has mended it.
class OnlineSettings : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool hasLeaderboards MEMBER hasLeaderboards NOTIFY Changed)
    Q_PROPERTY(QString address MEMBER address NOTIFY Changed)
    Q_PROPERTY(QString addressProblem MEMBER addressProblem NOTIFY Changed)
    Q_PROPERTY(bool isBusy MEMBER isBusy NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* popup READ GetPopup CONSTANT)
public:
    using QuindrelComponent::QuindrelComponent;

    void Load();

    Q_INVOKABLE void OnToggleLeaderboardsClick();
    Q_INVOKABLE void OnAddressEntered(const QString& text);
    Q_INVOKABLE void OnSendBugReportClick();
    Q_INVOKABLE void OnDangerRestoreCloudSaveClick();

    ConfirmPopup* GetPopup() { return &popup; }

    // The game that is open has been replaced.
    std::function<void()> OnRestored;

private:
    void SetBusy(bool isOn);

    bool hasLeaderboards = false, isBusy = false;
    QString address, addressProblem;
    ConfirmPopup popup{this};
};
