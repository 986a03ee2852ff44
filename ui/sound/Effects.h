#pragma once
#include "Sound.h"

#include <QStringList>

// The short sounds, in groups of clips that are like one another: "kick1", "kick2" …
namespace Effects {
QStringList Names();
QStringList ClipsOf(const QString& group);
Sound Play(const QString& clip);
}
