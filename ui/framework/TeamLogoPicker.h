#pragma once
#include "ConfirmPopup.h"
#include "GameBottomSheet.h"
#include "Rows.h"

struct TeamLogoRow {
    Q_GADGET
    QML_VALUE_TYPE(teamLogoRow)
    Q_PROPERTY(QString logo MEMBER logo)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(bool isLocked MEMBER isLocked)
public:
    QString logo, picture;
    bool isLocked = false;
    bool operator==(const TeamLogoRow&) const = default;
};

// The crests a club can choose from; those that are locked cost training points.
// co_await logoPicker.Show(color, true) gives the code of the one picked, or none.
class TeamLogoPicker : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* logos READ GetLogos CONSTANT)
    Q_PROPERTY(ConfirmPopup* unlockPopup READ GetUnlockPopup CONSTANT)
public:
    using GameBottomSheet::GameBottomSheet;

    RowsModel* GetLogos() { return &logos; }
    ConfirmPopup* GetUnlockPopup() { return &unlockPopup; }

    Question<QString>::Awaiter Show(const QString& color, bool offersLocked);
    Q_INVOKABLE void OnLogoClick(QString logo);
    void Hide() override;

private:
    QCoro::Task<bool> Unlock(QString logo);

    Rows<TeamLogoRow> logos;
    ConfirmPopup unlockPopup{this};
    Question<QString> selection{this, {}};
    bool canUnlock = false;
};
