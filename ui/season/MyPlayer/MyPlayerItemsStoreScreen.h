#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "ConfirmPopup.h"
#include "ItemRow.h"
#include "MyPlayerMetadata.h"
#include "Rows.h"

// Six pairs of boots, others every day; the first is cheaper today.
class MyPlayerItemsStoreScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* items READ GetItems CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_ITEMS_STORE"; }
    Q_INVOKABLE void OnItemClick(QString id);

    RowsModel* GetItems() { return &items; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void OnPlayerFound() override;
    void UpdateUi() override;

    std::vector<MyPlayerItem> itemsOfToday; // as he has seen them, also after midnight
    Rows<ItemRow> items;
    ConfirmPopup confirm{this};
};
