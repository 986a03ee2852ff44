/*
 * Declares a screen that serves both shops and decorations, with one list whose content hangs on a
 * mode set by the navigation.
 */
#pragma once
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumRow.h"

// The shops that can be opened, or the decorations.
class StadiumShopsScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(RowsModel* shops READ GetShops CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    Q_INVOKABLE void OnShopClick(int id);

    RowsModel* GetShops() { return &shops; }

private:
    void UpdateUi() override;
    void UnlockAchievements();

    // Shops are the default until StadiumShopsArgs say otherwise.
    bool isDecorationMode = false;
    QString title;
    Rows<StadiumRow> shops;
};
