#pragma once
#include "Sound.h"

#include <QStringList>

// The pieces that play behind the screens. Each can be repeated for ever.
namespace Music {
QStringList Names();
Sound Play(const QString& name);
}
