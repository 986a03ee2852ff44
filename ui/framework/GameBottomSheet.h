#pragma once
#include "GamePopup.h"

// A popup that rises from the bottom edge.
class GameBottomSheet : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
public:
    using GamePopup::GamePopup;
};
