/*
 * Holds one choice of text scale and motion for the whole process, used by C++ and QML alike. A
 * setter changes the choice, stores it and then emits Changed, so that QML bindings read the new
 * values.
 */
#include "ReadingSettings.h"
#include "DataContainer.h"
#include "IDataSaver.h"

#include <QJSEngine>

using ReadingChoice = ReadingSettings::Choice;
SAVED(ReadingChoice, TextScale, HasLessMotion)

namespace {
constexpr const char* PREFS_READING = "PREFS_READING";
}

ReadingSettings& ReadingSettings::Instance() {
    static ReadingSettings settings;
    return settings;
}

ReadingSettings* ReadingSettings::create(QQmlEngine*, QJSEngine*) {
    // The object is static, so the QML engine must not take it over and delete it.
    QJSEngine::setObjectOwnership(&Instance(), QJSEngine::CppOwnership);
    return &Instance();
}

void ReadingSettings::Load() {
    choice = DataContainer::Instance().DataSaver->Load<Choice>(PREFS_READING, false);
    emit Changed();
}

void ReadingSettings::SetTextScale(double scale) {
    // 1.5 becomes 1.3, and 0.8 becomes 1.
    choice.TextScale = std::clamp(scale, 1.0, 1.3);
    Save();
}

void ReadingSettings::SetLessMotion(bool hasLess) {
    choice.HasLessMotion = hasLess;
    Save();
}

void ReadingSettings::Save() {
    DataContainer::Instance().DataSaver->Save(PREFS_READING, choice, false);
    emit Changed();
}
