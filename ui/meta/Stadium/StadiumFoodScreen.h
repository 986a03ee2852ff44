/*
 * Gives QML the dishes on the menu, the trends and the two moods. They are refreshed together by
 * UpdateUi, so they fit the same state of the menu.
 */
#pragma once
#include "GenericStringPickerPopup.h"
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumFoodRow.h"

// The menu, and what supporters and families say to it.
class StadiumFoodScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* menu READ GetMenu CONSTANT)
    Q_PROPERTY(bool isEmpty MEMBER isEmpty NOTIFY Changed)
    Q_PROPERTY(QString trends MEMBER trends NOTIFY Changed)
    Q_PROPERTY(int fansMood MEMBER fansMood NOTIFY Changed)
    Q_PROPERTY(int familyMood MEMBER familyMood NOTIFY Changed)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_FOOD"; }

    Q_INVOKABLE void OnAddFoodClick();
    Q_INVOKABLE void OnRemoveFoodClick(int id);
    Q_INVOKABLE void OnHelpClick() { GoToHelpPage(23); }

    RowsModel* GetMenu() { return &menu; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    void UpdateUi() override;
    // What could still go on the menu: available to this stadium and not served yet. The pointers
    // lead into the stadium data, so the dishes aren't owned here.
    std::vector<const StadiumFood*> GetFoodsToAdd() const;

    Rows<StadiumFoodRow> menu;
    // True until the first UpdateUi finds a dish that the stadium data knows.
    bool isEmpty = true;
    QString trends;
    int fansMood = 0, familyMood = 0;       // 0 to 3
    GenericStringPickerPopup picker{this};
};
