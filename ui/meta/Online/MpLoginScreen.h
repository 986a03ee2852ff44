#pragma once
#include "AbstractMpScreen.h"
#include "BottomView.h"

// The way into the other coaches' world. Who is new there brings his club.
class MpLoginScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isAddressDoubtful MEMBER isAddressDoubtful NOTIFY Changed)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_LOGIN"; }

    Q_INVOKABLE void OnJoinClick();
    Q_INVOKABLE void OnSettingsClick();

    BottomView* GetBottomView() { return &bottomView; }

private:
    QCoro::Task<> Join();

    bool isAddressDoubtful = false;
    BottomView bottomView{this};
};
