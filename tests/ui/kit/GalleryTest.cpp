/*
 * Loads QML pages from the gallery folder beside this source, lays them out at three widths and
 * saves a picture of each layout, then tests two parts of the kit by hand. A list page built from
 * inline QML shows that rows are made on demand and that keys and the wheel move them; a back
 * button shows when its tip exists. The tests send input to the window and let the screen settle
 * before they read properties.
 */
#include "ScreenTest.h"

#include <QFileInfo>
#include <QQmlIncubationController>
#include <QTest>

// Writes every component in every state to build/screens/, at both ends of the sizes a window and a text can have.
class GalleryTest : public ScreenTest, public testing::WithParamInterface<const char*> {};

TEST_P(GalleryTest, ShowsEveryState) {
    const QString name = GetParam();
    // The path comes from this source file, so the pages are found whatever the working directory
    // is.
    QQmlComponent component(&engine, QUrl::fromLocalFile(QFileInfo(__FILE__).path() + "/gallery/" + name + ".qml"));
    const std::unique_ptr<QObject> created(component.create());
    auto* page = qobject_cast<QQuickItem*>(created.get());
    // The cast gives null both when the QML fails to load and when its root is no visual item, so
    // this must stand before the first use of page.
    ASSERT_TRUE(page) << qPrintable(component.errorString());
    page->setParentItem(window->contentItem());
    Press(Qt::Key_Tab); // the first control shows its focus

    // The first entry names the pair type and the braces after it take it over.
    for (const auto& [width, textScale] : {std::pair(360, 1.3), {412, 1.0}, {800, 1.0}}) {
        page->setWidth(width);
        SetTextScale(textScale);
        // Width and text scale are set first because the implicit height may depend on both. A
        // page without one gets 16:9: 360 wide becomes 640 high, 412 becomes 732.
        Resize(width, page->implicitHeight() > 0 ? int(page->implicitHeight()) : width * 16 / 9);
        page->setHeight(window->height());
        Render();
        CheckTexts();
        SavePicture(QString("kit-%1-%2").arg(name).arg(width));
    }
}

// Each name serves as QML file, part of the picture's name and test name, so it may hold only what
// GoogleTest allows there: letters and digits.
INSTANTIATE_TEST_SUITE_P(Kit, GalleryTest, testing::Values("Actions", "Facts", "Hub", "Standings", "Player", "Match", "Lineup", "Court", "Loading", "Dialog", "SheetOpen"),
                         [](const auto& page) { return std::string(page.param); });

class ListCardTest : public ScreenTest {
protected:
    void Wheel(QQuickItem* over, int angle) {
        const QPointF at = over->mapToScene(over->boundingRect().center());
        // An angle of -120 is one notch towards the user, which scrolls down.
        QWheelEvent turned(at, window->mapToGlobal(at), {}, {0, angle}, Qt::NoButton, {}, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(window, &turned);
        Settle();
    }

    // Must be declared before page, whose initialiser fills it with the QML below.
    QQmlComponent component{&engine};
    std::unique_ptr<QObject> page = [this] {
        component.setData(R"(
            import QtQuick
            import kit
            AppPage {
                id: page
                property int made: 0
                scrolls: false
                width: 412; height: 892
                ChipRow { objectName: "Chips"; model: 20; delegate: Chip { text: "Chip" } }
                ListCard {
                    listName: "Rows"
                    model: 500
                    delegate: ListCell {
                        required property int index
                        width: ListView.view.width; text: "Row " + index; Component.onCompleted: ++page.made
                    }
                }
            })", {});
        std::unique_ptr<QObject> created(component.create());
        qobject_cast<QQuickItem*>(created.get())->setParentItem(window->contentItem());
        Settle();
        return created;
    }();
};

TEST_F(ListCardTest, MakesOnlyTheRowsInSight) {
    // Those just beyond the edge come when there is time for them, one after the other.
    while (engine.incubationController()->incubatingObjectCount() > 0) engine.incubationController()->incubateFor(100), Settle();
    // With 500 rows in the model, 16 to 39 made means that the list builds what fills the page and
    // a little beyond.
    EXPECT_GT(page->property("made").toInt(), 15);
    EXPECT_LT(page->property("made").toInt(), 40);
}

TEST_F(ListCardTest, IsReadWithKeysAndTheWheel) {
    QQuickItem *list = Find("Rows"), *chips = Find("Chips");
    qobject_cast<QQuickItem*>(page.get())->forceActiveFocus();
    // The turns build on each other, starting from row 0. A page's length depends on the row
    // height, so those turns allow a range: from 499, PageUp may go back 9 to 29 rows.
    const struct { Qt::Key key; int from, to; } turns[] = {{Qt::Key_Down, 1, 1}, {Qt::Key_PageDown, 10, 25}, {Qt::Key_End, 499, 499}, {Qt::Key_PageUp, 470, 490}, {Qt::Key_Home, 0, 0}};
    for (auto& [key, from, to] : turns) {
        Press(key);
        const int row = list->property("currentIndex").toInt();
        EXPECT_TRUE(row >= from && row <= to) << row;
        EXPECT_EQ(window->activeFocusItem()->property("text"), "Row " + QString::number(row));
    }
    Wheel(list, -120);
    EXPECT_GT(list->property("contentY").toDouble(), 0);
    Wheel(chips, -120);
    EXPECT_GT(chips->property("contentX").toDouble(), 0) << "a row that runs sideways";
}

class IconButtonTest : public ScreenTest {};

TEST_F(IconButtonTest, SaysItsNameWhereThePointerRests) {
    Open("MainMenu/LoadGames");
    QQuickItem* button = Find("BackButton");
    const auto hasName = [&] { return button->property("tip").value<QObject*>() != nullptr; };
    QTest::mouseMove(window, button->mapToScene(button->boundingRect().center()).toPoint());
    // Asked before Settle, because the tip must not exist the moment the pointer arrives.
    EXPECT_FALSE(hasName());
    Settle();
    EXPECT_TRUE(hasName());
    QTest::mouseMove(window, {200, 400});
    Settle();
    EXPECT_FALSE(hasName());
}
