#pragma once
#include "Sound.h"

#include <QString>

// Short sounds by name: "click_1", "kick_2", "crowd" …
namespace Effects {
Sound Play(const QString& name);
}
