#pragma once
#include "GameTest.h"
#include "ScreenManager.h"

#include <QQmlApplicationEngine>
#include <QQuickWindow>

// Opens the game's real screens without a display, and taps what a player would tap.
//
//     class LineupTest : public ScreenTest {};
//
//     TEST_F(LineupTest, ReleasesAPlayerOnlyWhenConfirmed) {
//         FoundLeague();
//         Open("Lineup/Lineup", LineupArgs{.IsRosterMode = true});
//         Tap("ReleaseButton", Row("Players", 20));
//         Tap("Cancel");
//         EXPECT_TRUE(Shows("25 players"));
//     }
//
// Things are found by their objectName or by the text they show. After each step the clock of delays, loaders and fades is
// moved ahead until nothing waits, so a test is never slow and never early. A warning fails the test.
// Each screen a test comes to is written to build/screens/, on a phone, on a small one with large text, on a tablet and a desktop, and
// fails the test if a text leaves its place there, or if it had looked different when it opened. SavePicture() adds others,
// such as an open dialog.
class ScreenTest : public GameTest {
protected:
    ScreenTest();
    ~ScreenTest() override;

    void Open(const QString& screen, const INavigationArgs& args = {});
    void GoBack();
    template <class Screen> Screen& Current() { return dynamic_cast<Screen&>(*screens->GetCurrentScreen()); }
    QString CurrentName() const;

    // A tap scrolls there first. `in` narrows the search, such as to a row of a list.
    void Tap(const QString& nameOrText, QQuickItem* in = nullptr);
    void Tap(QQuickItem* item);
    void Touch(const QString& nameOrText);      // a tap that doesn't wait for what it starts, such as a match
    void Type(const QString& field, const QString& text);
    void Press(Qt::Key key, Qt::KeyboardModifiers modifiers = {});

    void FoundByTapping(const QString& sport, bool isOnePlayersCareer = false);    // from the main menu to the first day
    void GoOn(); // whatever the game asks for next, by the way a hurried player takes

    bool Shows(const QString& nameOrText, QQuickItem* in = nullptr);
    QQuickItem* Find(const QString& nameOrText, QQuickItem* in = nullptr); // fails the test when there is none
    QQuickItem* Row(const QString& list, int index);
    QStringList Toasts(); // what has been said since the last time

    void Settle();                  // until nothing waits and every fade has ended
    void Advance(int milliseconds); // the clock of delays, loaders and fades
    void Render();                  // a frame, which lays out what has changed
    void Resize(int width, int height);
    void SetTextScale(double scale);
    void SavePicture(const QString& name);
    void CheckTexts(); // none reaches out of its card or button, no number is cut

    // The next warning that contains this is what the test is about.
    void ExpectWarning(const QString& part) { expectedWarnings << part; }

    bool comparesPictures = true; // not where anything may have been typed, scrolled or held down

    QQmlApplicationEngine engine;
    QQuickWindow* window = nullptr;
    ScreenManager* screens = nullptr;

private:
    void Portray(const QString& screen);
    void Touch(QQuickItem* item);
    void ScrollTo(QQuickItem* item);
    static void OnMessage(QtMsgType type, const QMessageLogContext& context, const QString& message);

    static inline QStringList expectedWarnings;
    QObject listening;
    QStringList toasts;
};
