#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "StadiumEngine.h"

// A screen about the ground of the user's club. Whatever is bought there is saved at once.
class StadiumBaseScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QString money READ GetMoney NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* confirmPopup READ GetConfirmPopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;

    ConfirmPopup* GetConfirmPopup() { return &confirmPopup; }

protected:
    virtual void UpdateUi() = 0;

    QCoro::Task<bool> BuildExtension();                     // asks first, since it costs more than money; whether it was built
    static void SaveListStadiums() { Engine().StadiumContainer.SaveListStadiums(); }
    void SavePurchase(double price, const QString& event);
    static QString ToMoney(double thousands);
    QString GetMoney() const { return stadium ? ToMoney(stadium->Money) : QString(); }
    static StadiumEngine& Engine() { return StadiumEngine::GetInstance(); }

    Stadium* stadium = nullptr;
    ConfirmPopup confirmPopup{this};
};
