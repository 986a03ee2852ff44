#pragma once
#include <QString>

// A text in another language, for content that brings its own.
struct Translation {
    enum AvailableLanguage { French = 0 };

    AvailableLanguage Language = French;
    QString Text;
};
