#pragma once
#include "GameBottomSheet.h"

// Training points for a code: once, in one of the user's games.
class PromoCodesDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString promoCode MEMBER promoCode NOTIFY Changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Q_INVOKABLE void OnValidateClick();

private:
    QString promoCode, problem;
};
