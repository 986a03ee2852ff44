/*
 * Declares the bottom sheet that describes a stop; SetLevel is its way in and the properties are
 * what QML reads.
 */
#pragma once
#include "ClubView.h"
#include "GameBottomSheet.h"

// Only references are needed here, so the map's header stays out of this one.
struct SessionMap;
struct SessionMapLevel;

// Who waits at a stop, how good they are, and what is different there.
class SessionLevelDetailsDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(int battingStars MEMBER battingStars NOTIFY Changed)
    Q_PROPERTY(int pitchingStars MEMBER pitchingStars NOTIFY Changed)
    Q_PROPERTY(QStringList modifiers MEMBER modifiers NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    void SetLevel(const SessionMap& map, const SessionMapLevel& level);

private:
    ClubView club;
    // One star each until SetLevel replaces them.
    int battingStars = 1, pitchingStars = 1;
    QStringList modifiers;
};
