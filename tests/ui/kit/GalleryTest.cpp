#include "ScreenTest.h"

#include <QFileInfo>
#include <QTest>

// Writes every component in every state to build/screens/, at both ends of the sizes a window and a text can have.
class GalleryTest : public ScreenTest, public testing::WithParamInterface<const char*> {};

TEST_P(GalleryTest, ShowsEveryState) {
    const QString name = GetParam();
    QQmlComponent component(&engine, QUrl::fromLocalFile(QFileInfo(__FILE__).path() + "/gallery/" + name + ".qml"));
    const std::unique_ptr<QObject> created(component.create());
    auto* page = qobject_cast<QQuickItem*>(created.get());
    ASSERT_TRUE(page) << qPrintable(component.errorString());
    page->setParentItem(window->contentItem());
    Press(Qt::Key_Tab); // the first control shows its focus

    for (const auto& [width, textScale] : {std::pair(360, 1.3), {412, 1.0}, {800, 1.0}}) {
        page->setWidth(width);
        SetTextScale(textScale);
        Resize(width, page->implicitHeight() > 0 ? int(page->implicitHeight()) : width * 16 / 9);
        page->setHeight(window->height());
        Render();
        CheckTexts();
        SavePicture(QString("kit-%1-%2").arg(name).arg(width));
    }
}

INSTANTIATE_TEST_SUITE_P(Kit, GalleryTest, testing::Values("Actions", "Facts", "Hub", "Standings", "Player", "Match", "Lineup", "Court", "Loading", "Dialog", "SheetOpen"),
                         [](const auto& page) { return std::string(page.param); });

class ListCardTest : public ScreenTest {};

TEST_F(ListCardTest, MakesOnlyTheRowsInSight) {
    QQmlComponent component(&engine);
    component.setData(R"(
        import QtQuick
        import kit
        AppPage {
            id: page
            property int made: 0
            scrolls: false
            width: 412; height: 892
            ListCard {
                model: 500
                delegate: ListCell { width: ListView.view.width; text: "Row"; Component.onCompleted: ++page.made }
            }
        })", {});
    const std::unique_ptr<QObject> page(component.create());
    qobject_cast<QQuickItem*>(page.get())->setParentItem(window->contentItem());
    Settle();
    EXPECT_GT(page->property("made").toInt(), 15);
    EXPECT_LT(page->property("made").toInt(), 40);
}

class IconButtonTest : public ScreenTest {};

TEST_F(IconButtonTest, SaysItsNameWhereThePointerRests) {
    Open("MainMenu/LoadGames");
    QQuickItem* button = Find("BackButton");
    const auto hasName = [&] { return button->property("tip").value<QObject*>() != nullptr; };
    QTest::mouseMove(window, button->mapToScene(button->boundingRect().center()).toPoint());
    EXPECT_FALSE(hasName());
    Settle();
    EXPECT_TRUE(hasName());
    QTest::mouseMove(window, {200, 400});
    Settle();
    EXPECT_FALSE(hasName());
}
