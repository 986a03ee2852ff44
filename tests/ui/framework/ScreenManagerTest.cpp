/*
 * Tests how screens open, replace each other and close, and how dialogs, pickers, keys, double
 * clicks and toasts behave above them. ClubScreen writes into its log how it was left or reached
 * again and what its dialogs answered, so the order of events can be read as one text. Its
 * handlers are coroutines that may still be waiting when their screen closes, which several tests
 * bring about on purpose. The fixture opens a first ClubScreen before each test, so "First" is the
 * bottom of the stack.
 */
#include "ConfirmPopup.h"
#include "Delay.h"
#include "GenericStringPickerPopup.h"
#include "ReadingSettings.h"
#include "ScreenTest.h"
#include "Sounds.h"
#include "ToastService.h"

#include <QGuiApplication>
#include <QStyleHints>
#include <QTest>

// Handed to a ClubScreen when it opens, or to the one below when a screen closes with a result.
// IsGone makes the receiver finish at once.
struct ClubArgs {
    QString Name;
    bool IsGone = false;
};

// A screen like any other, which writes down what happens to it.
class ClubScreen : public AbstractScreen {
    Q_OBJECT
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString log MEMBER log NOTIFY Changed)
    Q_PROPERTY(QString praise MEMBER praise NOTIFY Changed)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    ConfirmPopup* GetConfirm() { return &confirm; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

    // The cast yields null for empty or foreign arguments, hence "First" on opening and "nothing"
    // on coming back. The title is set on opening only, so it survives a return.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override {
        const auto* club = std::any_cast<ClubArgs>(&args);
        if (!fromBack) title = club ? club->Name : "First";
        else Note("back with " + (club ? club->Name : "nothing"));
        if (club && club->IsGone) Finish();
    }
    void OnNavigateFrom() override { Note("left"); }

    // Each page adds a plus to the title, so the text tells how deep the stack is.
    Q_INVOKABLE void OnOpenClick() { NavigateToScreen("Test/Club", ClubArgs{title + "+"}); }
    Q_INVOKABLE void OnReplaceClick() {
        // Finishes before the other screen opens, so that one lies directly on what was below, and
        // going back leads there.
        Finish(false);
        NavigateToScreen("Test/Club", ClubArgs{"Other"});
    }
    Q_INVOKABLE void OnSellClick() {
        // Cancel, the back key and a tap beside the dialog all count as no, and are noted as
        // "kept".
        const bool isSure = co_await confirm.Show("Sell Pirelai?", "Sell him");
        Note(isSure ? "sold" : "kept");
    }
    // Waits before it asks, which leaves time to close the screen before the question comes up.
    void OnSellLaterClick() {
        co_await Delay(300);
        co_await confirm.Show("Sell Pirelai?", "Sell him");
    }
    Q_INVOKABLE void OnPickClick() {
        // Two equal texts, so only the index tells which was tapped. Closing without a choice
        // gives -1.
        const QStringList formations = {"4-4-2", "4-3-3", "4-3-3"};
        const int picked = co_await picker.Show("Formation", formations, 0);
        Note("picked " + QString::number(picked));
    }
    // Counts once before the wait and once after it, so a test can tell what was begun from what
    // was finished.
    Q_INVOKABLE void OnTrainClick() {
        ++Trainings;
        co_await Delay(3000);
        ++Trained;
    }

    Q_INVOKABLE void OnPraiseClick() {
        // The third praise turns the text into "Scold", as a button whose meaning changes under
        // the finger; a fourth would read "Praise 4".
        praise = ++praises == 3 ? "Scold" : "Praise " + QString::number(praises);
        emit Changed();
    }

    // Static, so they can still be read when the screen is gone.
    static inline int Trainings = 0, Trained = 0;

private:
    void Note(const QString& what) {
        log += (log.isEmpty() ? "" : ", ") + what;
        emit Changed();
    }

    QString title, log, praise = "Praise 0";
    int praises = 0;
    ConfirmPopup confirm{this};
    GenericStringPickerPopup picker{this};
};

class ScreenManagerTest : public ScreenTest {
protected:
    ScreenManagerTest() {
        qmlRegisterType<ClubScreen>("Quindrel.Test", 1, 0, "ClubScreen");
        // Static counts would carry over from the test before. The type above has to be registered
        // before the screen can be opened.
        ClubScreen::Trainings = ClubScreen::Trained = 0;
        Open("Test/Club");
    }
    QString Log() { return Find("Log")->property("text").toString(); }
    // The place is worked out before the first click, so the second hits whatever has come up
    // there in the meantime.
    void ClickTwice(const QString& name) {
        const QQuickItem* item = Find(name);
        const QPoint place = item->mapToScene(item->boundingRect().center()).toPoint();
        for (int i = 0; i < 2; ++i, Settle()) {
            QTest::mouseClick(window, Qt::LeftButton, {}, place);
            // QTest moves its clock on after a click so that two clicks do not become a double
            // click. Taking that interval back makes the second one follow closely.
            if (i == 0) QTest::lastMouseTimestamp -= QGuiApplication::styleHints()->mouseDoubleClickInterval();
        }
    }
};

TEST_F(ScreenManagerTest, TellsAScreenHowItWasReached) {
    Tap("OpenButton");
    EXPECT_TRUE(Shows("First+"));
    EXPECT_FALSE(Shows("First"));
    Tap("BackButton");
    EXPECT_TRUE(Shows("First"));
    EXPECT_EQ(Log(), "left, back with nothing");

    Tap("OpenButton");
    // The arguments of GoBack reach the screen below, as a result of the one that closes.
    screens->GoBack(true, ClubArgs{"a result"});
    EXPECT_TRUE(Log().endsWith("back with a result"));
}

TEST_F(ScreenManagerTest, ADoubleClickPressesNothingThatNobodyHasRead) {
    ClickTwice("OpenButton");
    EXPECT_TRUE(Shows("First+")) << "one page";
    // This makes "First++". The double click on the back button must then close one page and stop
    // at "First+", not go on to "First".
    Tap("OpenButton");
    ClickTwice("BackButton");
    EXPECT_TRUE(Shows("First+"));
    ClickTwice("SellButton");
    EXPECT_TRUE(Shows("Sell Pirelai?")) << "and not beside it";
    ClickTwice("Cancel");
    EXPECT_TRUE(Log().endsWith("kept")) << "nor what lay below";
    // Both clicks count here, from "Praise 0" to "Praise 2", although the number changes in
    // between.
    ClickTwice("PraiseButton");
    EXPECT_TRUE(Shows("Praise 2")) << "but the same once more";
    ClickTwice("PraiseButton");
    EXPECT_TRUE(Shows("Scold")) << "until it means something else";
}

TEST_F(ScreenManagerTest, APageIsDrawnAlongAgainFromTheSamePlace) {
    // A low window, so that the page is longer than the view and can be drawn.
    Resize(412, 360);
    const QPoint thumb = Find("ReplaceButton")->mapToScene({20, 20}).toPoint();
    for (int i = 0; i < 2; ++i, Settle()) {
        const double before = Find("Log")->mapToScene({}).y();
        QTest::mousePress(window, Qt::LeftButton, {}, thumb);
        // Six moves of 10 pixels draw the page up by 60, starting on a button.
        for (int step = 1; step <= 6; ++step) QTest::mouseMove(window, thumb - QPoint(0, 10 * step), 20);
        QTest::mouseRelease(window, Qt::LeftButton, {}, thumb - QPoint(0, 60), 110);         // lies still before, or the page would fly on
        // As in ClickTwice, the next press comes soon after at the same place, and must draw the
        // page again instead of being dropped as a double click.
        QTest::lastMouseTimestamp -= QGuiApplication::styleHints()->mouseDoubleClickInterval();
        EXPECT_LT(Find("Log")->mapToScene({}).y(), before);
    }
}

TEST_F(ScreenManagerTest, AScreenGivesItsPlaceToAnother) {
    Tap("OpenButton");
    Tap("ReplaceButton");
    EXPECT_TRUE(Shows("Other"));
    Tap("BackButton");
    EXPECT_TRUE(Shows("First"));
    EXPECT_EQ(Log(), "left, back with nothing") << "what lies below others is left once";
}

TEST_F(ScreenManagerTest, AScreenWithNothingToShowIsNeverSeen) {
    // IsGone makes the screen finish while it is being opened, so the one below must stay in view.
    screens->LoadScreen("Test/Club", ClubArgs{"Gone", true}, true);
    EXPECT_TRUE(Shows("First"));
    EXPECT_FALSE(Shows("Gone"));
}

// The first press answers the dialog with no, the second closes the page, and the third finds the
// bottom screen, which stays.
TEST_F(ScreenManagerTest, TheBackKeyClosesOneThingAtATime) {
    Tap("OpenButton");
    Tap("SellButton");
    GoBack();
    EXPECT_FALSE(Shows("Sell Pirelai?"));
    EXPECT_EQ(Log(), "kept");
    GoBack();
    EXPECT_TRUE(Shows("First"));
    GoBack();
    EXPECT_TRUE(Shows("First"));
}

TEST_F(ScreenManagerTest, IsPlayedWithKeysAlone) {
    const auto goTo = [&](const QString& name) {
        // At most 20 steps, so a button that cannot be reached fails the check instead of hanging
        // the test.
        for (int i = 0; i < 20 && window->activeFocusItem()->objectName() != name; ++i) Press(Qt::Key_Tab);
        EXPECT_EQ(window->activeFocusItem()->objectName(), name);
    };
    goTo("SellButton");
    Press(Qt::Key_Return);
    // Tab goes round within the dialog and must not reach the button below it.
    for (int i = 0; i < 5; ++i, Press(Qt::Key_Tab)) EXPECT_NE(window->activeFocusItem()->objectName(), "SellButton");
    Press(Qt::Key_Escape);
    EXPECT_EQ(Log(), "kept");

    Press(Qt::Key_Return); // the focus is back where it was
    // One step leads from where the dialog begins to the button that sells.
    Press(Qt::Key_Tab);
    Press(Qt::Key_Return);
    EXPECT_EQ(Log(), "kept, sold");
}

TEST_F(ScreenManagerTest, ASheetIsPlayedWithKeysAlone) {
    const auto reached = [&] {
        QQuickItem* item = window->activeFocusItem();
        // visualFocus is set when the focus came by a key, so after a tap this says "none".
        return item->property("visualFocus").toBool() ? item->property("text").toString() : "none";
    };
    Tap("PickButton");
    EXPECT_EQ(reached(), "none") << "whoever uses a mouse sees no ring";
    Press(Qt::Key_Tab);
    EXPECT_EQ(reached(), "4-4-2");
    Press(Qt::Key_Escape);
    EXPECT_EQ(reached(), "Pick");

    Press(Qt::Key_Return);
    EXPECT_EQ(reached(), "4-4-2");
    Press(Qt::Key_Down);
    EXPECT_EQ(reached(), "4-3-3");
    // From the middle entry: up to 0, up again round to 2, Tab round to 0 and Backtab to 2. Both 1
    // and 2 read "4-3-3", so the index in the log is what proves it.
    for (const Qt::Key back : {Qt::Key_Up, Qt::Key_Up, Qt::Key_Tab, Qt::Key_Backtab}) Press(back);
    EXPECT_EQ(reached(), "4-3-3");
    Press(Qt::Key_Return);
    EXPECT_EQ(Log(), "picked -1, picked 2") << "round, and back to the last";
}

TEST_F(ScreenManagerTest, NoKeyPressesAHiddenButton) {
    QQuickItem* button = Find("PickButton");
    // Focused while it is still visible and then hidden; a key that reached it now would open the
    // sheet.
    button->forceActiveFocus();
    button->setVisible(false);
    for (const Qt::Key key : {Qt::Key_Return, Qt::Key_Space}) {
        Press(key);
        EXPECT_FALSE(Shows("Formation"));
    }
}

TEST_F(ScreenManagerTest, ANameWithoutAScreenOpensNothing) {
    ExpectWarning("No screen Test/Nowhere");
    Open("Test/Nowhere");
    EXPECT_TRUE(Shows("First"));
}

TEST_F(ScreenManagerTest, AQuestionIsAnsweredOnce) {
    Tap("SellButton");
    Tap("Sell him");
    EXPECT_EQ(Log(), "sold");
    Tap("SellButton");
    Tap("Cancel");
    EXPECT_EQ(Log(), "sold, kept");
}

TEST_F(ScreenManagerTest, ADialogIsHeardToCloseHoweverOneLeavesIt) {
    int heard = 0;
    // The hook is global and refers to a local variable, so it has to be taken out again at the
    // end of the test.
    Sounds::Play = [&](Sounds::Kind kind) { heard += kind == Sounds::Menu; };
    const auto tapBeside = [&] {
        QTest::mouseClick(window, Qt::LeftButton, {}, {200, 20});
        Settle();
    };
    const std::function<void()> ways[] = {[&] { Tap("Cancel"); }, [&] { GoBack(); }, tapBeside};
    for (auto& leave : ways) {
        Tap("SellButton");
        // Set back after opening, so that a sound made by the opening is not counted.
        heard = 0;
        leave();
        EXPECT_FALSE(Shows("Sell Pirelai?"));
        EXPECT_EQ(heard, 1);
    }
    Sounds::Play = nullptr;
}

TEST_F(ScreenManagerTest, APickerGivesTheTappedOneOfEqualTexts) {
    Tap("PickButton");
    SavePicture("StringPicker");
    Tap("4-3-3"); // the lower one
    EXPECT_EQ(Log(), "picked 2");
    Tap("PickButton");
    GoBack();
    EXPECT_EQ(Log(), "picked 2, picked -1");
}

TEST_F(ScreenManagerTest, ASecondTapDoesNothingWhileTheFirstIsAtWork) {
    auto& screen = Current<ClubScreen>();
    // Called directly and without a pause, so the second call comes while the first waits in its
    // Delay and must be ignored.
    screen.OnTrainClick();
    screen.OnTrainClick();
    screens->GoBack(false, {}); // and what has begun is finished, also when its screen is gone
    EXPECT_EQ(ClubScreen::Trainings, 1);
    // Lets the 3000 of the Delay pass. The handler finishes, though its screen has been closed.
    Settle();
    EXPECT_EQ(ClubScreen::Trained, 1);
}

TEST_F(ScreenManagerTest, AClosedScreenWaitsForNoAnswer) {
    Tap("OpenButton");
    // A QPointer turns null when its object is destroyed, which shows that the waiting handler did
    // not keep the screen alive.
    QPointer<ClubScreen> screen = &Current<ClubScreen>();
    Tap("SellButton");
    screens->GoBack(true, {});
    Settle();
    EXPECT_FALSE(screen);
    // The handler must have ended along with its dialog, not been left waiting.
    EXPECT_EQ(Handler::Running, 0);

    Tap("OpenButton");
    screen = &Current<ClubScreen>();
    screen->OnSellLaterClick();
    screens->GoBack(true, {});
    Settle();
    EXPECT_FALSE(screen) << "a question that comes too late is not asked";
}

// A timer may go off between the two.
TEST_F(ScreenManagerTest, AClosedScreenBeginsNothingBeforeItIsDestroyed) {
    Tap("OpenButton");
    // The reference stays good after GoBack, because the screen is destroyed later, while Settle
    // runs. A handler called in this gap must not start.
    auto& screen = Current<ClubScreen>();
    screens->GoBack(true, {});
    screen.OnTrainClick();
    Settle();
    EXPECT_EQ(ClubScreen::Trainings, 0);
}

TEST_F(ScreenManagerTest, KeepsHowTheUserLikesToRead) {
    Tap("Largest");
    Tap("LessMotion");
    // Reads the settings again, so the values checked below are those that were stored by the
    // taps.
    ReadingSettings::Instance().Load();
    EXPECT_DOUBLE_EQ(ReadingSettings::Instance().GetTextScale(), 1.3);
    EXPECT_TRUE(ReadingSettings::Instance().HasLessMotion());
}

// Who is waited for makes way early; the last one stays as long as it takes.
TEST_F(ScreenManagerTest, ToastsFollowEachOther) {
    for (const bool hasLessMotion : {false, true}) {
        ReadingSettings::Instance().SetLessMotion(hasLessMotion);
        for (const char* text : {"One", "Two", "Two"}) ToastService::Instance().Toast(text);
        Advance(1000);
        QStringList shown;
        // Takes 16 samples, 1000 apart. "One" may fill two at most, since others wait behind it.
        // "Two" fills five to seven, although it was said twice at first and once more at the
        // fifth sample.
        for (int i = 0; i < 16; ++i, Advance(500), Advance(500)) {
            shown << (Shows("One") ? "One" : Shows("Two") ? "Two" : "");
            if (i == 4) ToastService::Instance().Toast("Two");
        }
        EXPECT_LE(shown.count("One"), 2);
        EXPECT_GE(shown.count("Two"), 5);
        EXPECT_LT(shown.count("Two"), 8) << "said again while it stands, it only goes on";
    }
}

#include "ScreenManagerTest.moc"
