/*
 * A bottom sheet that holds the draft of a club's details beside the club itself. QML binds to the
 * text fields and to values worked out from draft and club together, such as the crest; one
 * Changed signal refreshes them all. Two pickers belong to the sheet and are opened from it.
 */
#pragma once
#include "GameBottomSheet.h"
#include "GenericStringPickerPopup.h"
#include "TeamLogoPicker.h"

#include <QColor>

class SportsTeam;

// A club's name, city, crest and colour: if (co_await editTeamSheet.Edit(team)) … something has changed.
class EditTeamSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString teamName MEMBER teamName NOTIFY Changed)
    Q_PROPERTY(QString cityName MEMBER cityName NOTIFY Changed)
    Q_PROPERTY(QString customLogo MEMBER customLogo NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(QString logoProblem MEMBER logoProblem NOTIFY Changed)
    Q_PROPERTY(QString crest READ GetCrest NOTIFY Changed)
    Q_PROPERTY(QColor color READ GetColor NOTIFY Changed)
    Q_PROPERTY(QString colorName MEMBER colorName NOTIFY Changed)
    Q_PROPERTY(bool hasCustomLogo READ HasCustomLogo NOTIFY Changed)
    Q_PROPERTY(bool isLoading MEMBER isLoading NOTIFY Changed)
    Q_PROPERTY(TeamLogoPicker* logoPicker READ GetLogoPicker CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* colorPicker READ GetColorPicker CONSTANT)
public:
    using GameBottomSheet::GameBottomSheet;

    // Gives true once something was applied to the club, and false when the sheet was left as it
    // was or could not open.
    QCoro::Task<bool> Edit(std::shared_ptr<SportsTeam> team);
    Q_INVOKABLE void OnSelectLogoClick();
    Q_INVOKABLE void OnSelectColorClick();
    Q_INVOKABLE void OnDeleteCustomLogoClick();
    Q_INVOKABLE void OnValidateClick();
    // Overridden because leaving the sheet also has to save and answer Edit.
    void Hide() override;

    TeamLogoPicker* GetLogoPicker() { return &logoPicker; }
    GenericStringPickerPopup* GetColorPicker() { return &colorPicker; }

private:
    QString GetColorCode() const;
    QColor GetColor() const;
    QString GetCrest() const;
    bool HasCustomLogo() const;
    QCoro::Task<> FetchCustomLogo();

    // Shared, so the club outlives a picker or a download that is still awaited. Null before the
    // first Edit, which the getters allow for.
    std::shared_ptr<SportsTeam> editedTeam;
    // An empty selectedLogo or selectedColor means the club keeps its own. customLogo is the
    // address as typed, not the id that the club stores.
    QString teamName, cityName, customLogo, nameProblem, logoProblem, selectedLogo, selectedColor, colorName;
    // hasChanged: something was applied to the club that Hide has yet to save.
    bool isLoading = false, hasChanged = false;
    TeamLogoPicker logoPicker{this};
    GenericStringPickerPopup colorPicker{this};
    Question<bool> editing{this, false};
};
