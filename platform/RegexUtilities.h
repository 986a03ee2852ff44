#pragma once
#include <QString>

namespace RegexUtilities {
bool IsValidEmail(const QString& email);
bool ValidateImageUrl(const QString& url); // an address of a picture, or a built-in one ("default/…")
}
