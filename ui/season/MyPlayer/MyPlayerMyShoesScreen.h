/*
 * Declares the page of owned items for QML. A click equips an item by its id, while buying happens
 * on the store screen, reached by navigation. The text is announced by Changed, and the list is
 * one model whose rows UpdateUi replaces.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "ItemRow.h"
#include "Rows.h"

// The boots he owns. Those he wears stand first.
class MyPlayerMyShoesScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString collected MEMBER collected NOTIFY Changed)
    Q_PROPERTY(RowsModel* items READ GetItems CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_MY_SHOES"; }
    Q_INVOKABLE void OnItemClick(const QString& id);
    Q_INVOKABLE void OnShopClick() { NavigateToScreen("MyPlayer/MyPlayerItemsStore"); }

    RowsModel* GetItems() { return &items; }

private:
    void UpdateUi() override;

    QString collected;
    Rows<ItemRow> items;
};
