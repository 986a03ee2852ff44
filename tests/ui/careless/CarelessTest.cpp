/*
 * Clicks, drags, presses keys and resizes the window at random, on the pages of two sports, and
 * goes on until a check fails or the steps run out. The sport is the test's parameter, for which
 * the constructor founds a league. The choices come from one Dice with gtest's seed, so a seed can
 * be played again, and the trace names the page on which a step began.
 */
#include "Dice.h"
#include "ScreenTest.h"

#include <QTest>

// Somebody who presses anything, types anywhere and rarely waits. --gtest_random_seed=N makes it another one.
class CarelessTest : public ScreenTest, public testing::WithParamInterface<GameType> {
protected:
    CarelessTest() {
        // Where chance leads, there is no picture to compare with.
        comparesPictures = false;
        FoundLeague(GetParam());
        screens->DisplayScene("GameScene");
        Settle();
    }

    void FindButtons(QQuickItem* in, std::vector<QPoint>& places) {
        // Leaves out the children too: nothing inside a hidden or disabled item can be pressed.
        if (!in->isVisible() || !in->isEnabled()) return;
        const QPoint place = in->mapToScene(in->boundingRect().center()).toPoint();
        const bool isButton = in->inherits("QQuickAbstractButton") || in->inherits("QQuickTextInput") || in->inherits("QQuickMouseArea");
        // Pages may be longer than the window. In one 892 high, a button whose centre lies at 900
        // is left out, as a click couldn't reach it.
        if (isButton && QRect({}, window->size()).contains(place)) places.push_back(place);
        for (QQuickItem* child : in->childItems()) FindButtons(child, places);
    }

    QPoint AnyPlace() { return {dice.NextInt(0, window->width() - 1), dice.NextInt(0, window->height() - 1)}; }

    void PressAnything() {
        std::vector<QPoint> buttons;
        FindButtons(window->contentItem(), buttons);
        if (!buttons.empty()) QTest::mouseClick(window, Qt::LeftButton, {}, buttons[dice.NextInt(0, int(buttons.size()) - 1)]);
    }

    void Drag() {
        const QPoint from = AnyPlace(), to = AnyPlace();
        QTest::mousePress(window, Qt::LeftButton, {}, from);
        for (int i = 1; i <= 8; ++i) {
            // Multiplied before it is divided, so the eighth move arrives exactly: from 0 to 80 it
            // goes 10, 20 and so on to 80.
            QTest::mouseMove(window, from + (to - from) * i / 8);
            Advance(16);
        }
        QTest::mouseRelease(window, Qt::LeftButton, {}, to);
    }

    Dice dice{quint64(GTEST_FLAG_GET(random_seed))};
};

TEST_P(CarelessTest, BreaksNothing) {
    constexpr Qt::Key KEYS[] = {Qt::Key_Escape, Qt::Key_Return, Qt::Key_Tab, Qt::Key_Space, Qt::Key_Q};
    for (int step = 0; step < 1000 && !HasFailure(); ++step) {
        SCOPED_TRACE(qPrintable(CurrentName()));
        // Of a hundred, 12 are keys, 3 drags, 2 new sizes and 10 the PlayButton. Where that isn't
        // shown, its ten go to pressing anything, like the other 73.
        const int whim = dice.NextInt(1, 100);
        if (whim <= 12) QTest::keyClick(window, KEYS[dice.NextInt(0, 4)]);
        else if (whim <= 15) Drag();
        else if (whim <= 17) window->resize(dice.NextInt(360, 800), dice.NextInt(640, 1280));
        else if (whim <= 27 && Shows("PlayButton")) Tap("PlayButton");
        else PressAnything();
        // Every other step, on average, doesn't wait for the page to settle, so the next one may
        // fall into the middle of a movement.
        if (dice.NextInt(1, 2) == 1) Settle();
        else {
            Advance(dice.NextInt(0, 600));
            Render();
        }
    }
}

// Before the next frame, as happens when a window comes back that was hidden.
TEST_P(CarelessTest, MayResizeTheWindowAtAnyMoment) {
    QQuickItem* button = Find("Show me");
    QTest::mouseClick(window, Qt::LeftButton, {}, button->mapToScene(button->boundingRect().center()).toPoint());
    // Time passes but nothing is rendered, so the new size meets what the click has begun before
    // it was drawn.
    Advance(100);
    window->resize(500, 900);
}

// The simplest sport's pages, and those of the one that has most.
INSTANTIATE_TEST_SUITE_P(Sports, CarelessTest, testing::Values(GameType::Soccer, GameType::Baseball));
