#include "ScreenTest.h"
#include "Screens.h"

class EveryScreenTest : public ScreenTest {};

// Also without anything to show a screen opens, says nothing wrong and closes.
TEST_F(EveryScreenTest, OpensWithNothingGiven) {
    FoundLeague();
    for (auto& [name, start] : screens->Scenes) start = [] {}; // the loading screen would go on to the game
    for (const QString& name : Screens::All()) {
        SCOPED_TRACE(qPrintable(name));
        screens->LoadScreen(name, {}, true);
        Advance(300);
        screens->GoBack(false, {});
    }
}
