#pragma once

class QWindow;

// Where the window stood when the game was closed, and how large it was: it opens there again.
namespace WindowPlace {

void Restore(QWindow& window);        // and shows it
void Keep(const QWindow& window);

}
