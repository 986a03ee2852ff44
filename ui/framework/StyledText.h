#pragma once
#include <QString>

// The markup of letters, posts and articles as LetterText shows it. Players are links to their ids; all that isn't markup of
// ours is shown as it was typed.
QString ToStyledText(const QString& body);
