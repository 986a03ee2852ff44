/*
 * Keeps what the user has chosen so far between the clicks: the section he came from, the day and
 * the type. The list shows the days, and the popup shows what the selected one can become.
 */
#pragma once
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumRow.h"

// From which great day a monument is made, and what it becomes.
class StadiumCreateSouvenirScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* souvenirs READ GetSouvenirs CONSTANT)
    Q_PROPERTY(GamePopup* createPopup READ GetCreatePopup CONSTANT)
    Q_PROPERTY(QString popupTitle MEMBER popupTitle NOTIFY Changed)
    Q_PROPERTY(QString buildText MEMBER buildText NOTIFY Changed)
    Q_PROPERTY(QStringList types MEMBER types NOTIFY Changed)
    Q_PROPERTY(QStringList typeIcons MEMBER typeIcons NOTIFY Changed)
    Q_PROPERTY(int selectedType MEMBER selectedType NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SOUVENIRS_CREATE"; }

    Q_INVOKABLE void OnSouvenirClick(int index);
    Q_INVOKABLE void OnSouvenirTypeClick(int index);
    Q_INVOKABLE void OnValidateSouvenirClick();

    RowsModel* GetSouvenirs() { return &souvenirs; }
    GamePopup* GetCreatePopup() { return &createPopup; }

private:
    void UpdateUi() override;
    const Souvenir* GetSelected() const;

    // The section comes with the navigation args. selectedType is a position in types, not the
    // type itself.
    int section = 0, selectedType = 0;
    // selectedSouvenir is the id of the day, empty until one is clicked.
    QString selectedSouvenir, popupTitle, buildText;
    QStringList types, typeIcons;           // what this day can become
    Rows<StadiumRow> souvenirs;
    // Opened by a click on a day and closed by validating.
    GamePopup createPopup{this};
};
