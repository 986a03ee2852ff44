/*
 * Drives the game's window as a user would, with no display and with time that moves only in
 * steps. Tap, Type and Press send input and then call Settle, which moves clock and animations on
 * until nothing is running and the layout has come to rest. When Settle meets a screen for the
 * first time, Portray shows it in several sizes, checks its texts and saves pictures. Logged
 * warnings fail a test unless it expects them.
 */
#include "ScreenTest.h"
#include "Clock.h"
#include "DataContainer.h"
#include "GameWindow.h"
#include "ReadingSettings.h"
#include "Season.h"
#include "ToastService.h"

#include <QAnimationDriver>
#include <QDir>
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QRegularExpression>
#include <QStyleHints>
#include <QTest>
#include <QVariantAnimation>
#include <ranges>

namespace {

// All animations, delays and frames. They stand still but for Advance() and Render().
class SteppedAnimations : public QAnimationDriver {
public:
    SteppedAnimations() {
        install();
        // While only pauses run, Qt would look at the real time.
        always.setStartValue(0);
        always.setEndValue(1);
        // It repeats without end, so there is always an animation running that isn't a pause.
        always.setLoopCount(-1);
        always.start();
    }
    void Advance(int milliseconds) {
        // The time must move first, because advanceAnimation asks elapsed() for it.
        now += milliseconds;
        advanceAnimation();
    }
    qint64 elapsed() const override { return now; }
    // Swallows the window's own requests for a frame, so that it draws only when Render asks for
    // it.
    bool eventFilter(QObject*, QEvent* event) override { return event->type() == QEvent::UpdateRequest; }

private:
    qint64 now = 0;
    QVariantAnimation always;
};

SteppedAnimations& Animations() {
    static auto* driver = new SteppedAnimations; // lives as long as Qt's own timers
    return *driver;
}

// From the front backwards, through items: the rows of a list are nobody's QObject children.
QQuickItem* FindVisible(QQuickItem* in, const char* property, const QString& value) {
    // A hidden or fully transparent item rules out everything inside it. An item that is merely
    // scrolled out of sight still counts as visible.
    if (!in->isVisible() || in->opacity() == 0) return nullptr;
    if (in->property(property) == value) return in;
    const auto children = in->childItems();
    // Later children are drawn over earlier ones, so of two items with the same text the upper one
    // is found.
    for (QQuickItem* child : std::views::reverse(children))
        if (QQuickItem* found = FindVisible(child, property, value)) return found;
    return nullptr;
}

// Each search goes through the whole tree before the next begins, so an object name anywhere wins
// over a text that reads the same.
QQuickItem* FindVisible(QQuickItem* in, const QString& nameOrText) {
    QQuickItem* named = FindVisible(in, "objectName", nameOrText);
    if (named) return named;
    QQuickItem* shown = FindVisible(in, "text", nameOrText);
    return shown ? shown : FindVisible(in, "body", nameOrText);         // of a letter or a post
}

QString PictureFile(const QString& name) {
    const QDir folder(QCoreApplication::applicationDirPath() + "/../screens");
    folder.mkpath(".");
    return folder.filePath(name + ".png");
}

void CheckText(QQuickItem* item) {
    const QString text = item->property("text").toString();
    const double width = item->property("paintedWidth").toDouble();
    if (text.isEmpty() || width == 0) return;

    // The place is the nearest control or clipping item around the text, or the outermost item if
    // there is none.
    QQuickItem* place = item->parentItem();
    while (place->parentItem() && !place->inherits("QQuickControl") && !place->clip()) place = place->parentItem();
    // The text is taken to stand in the middle of its item. At a width of 100, a painted width of
    // 120 reaches from -10 to 110, beyond the two pixels allowed on either side if the place is no
    // wider than the item.
    const QRectF painted = item->mapRectToItem(place, QRectF((item->width() - width) / 2, 0, width, 1));
    EXPECT_TRUE(place->clip() || (painted.left() > -2 && painted.right() < place->width() + 2))
        << '"' << qPrintable(text) << "\" reaches out of its place";

    // Words may be shortened with dots, but a number that is cut off would read as another number.
    // 1,250 and 45% match, Boston doesn't.
    static const QRegularExpression number("^[-+−€$]?[0-9][0-9.,:%km–-]*$");
    EXPECT_FALSE(item->property("truncated").toBool() && number.match(text).hasMatch()) << qPrintable(text) << " is cut off";
}

void CheckTextsIn(QQuickItem* in) {
    if (!in->isVisible() || in->opacity() == 0) return;
    if (in->inherits("QQuickLayout") && in->width() == 0) return;       // beyond a list's edge, made since the last frame
    if (in->inherits("QQuickText")) CheckText(in);
    for (QQuickItem* child : in->childItems()) CheckTextsIn(child);
}

// Large pictures are drawn on another thread.
bool IsLoading(QQuickItem* in) {
    constexpr int LOADING = 2; // Image.Loading
    if (!in->isVisible()) return false;
    return (in->inherits("QQuickImage") && in->property("status").toInt() == LOADING) || std::ranges::any_of(in->childItems(), IsLoading);
}

QImage Grab(QQuickWindow& window) {
    // Loading goes on in real time, which Advance doesn't move, so the wait uses a real timer.
    // After ten seconds the picture is taken as it is.
    QElapsedTimer real;
    real.start();
    while (IsLoading(window.contentItem()) && real.elapsed() < 10'000) QCoreApplication::processEvents(QEventLoop::AllEvents, 5);
    return window.grabWindow();
}

// A glyph drawn anew may differ by a shade, and stand a part of a pixel further.
bool AreAlike(const QImage& one, const QImage& other) {
    // This counts bytes, not pixels: at four bytes a pixel, 50 pixels that differ in each byte
    // already reach it. A byte counts only if it differs by more than 2.
    constexpr int FEW = 200;
    // The bytes are compared by position, which needs the same size and format.
    if (one.size() != other.size() || one.format() != other.format()) return false;
    int different = 0;
    for (qsizetype i = 0; i < one.sizeInBytes(); ++i) different += std::abs(one.constBits()[i] - other.constBits()[i]) > 2;
    return different < FEW;
}

// Gathers the names and texts on view, each once, for the message when something isn't found and
// for the check of wording in SavePicture.
void CollectTexts(QQuickItem* in, QStringList& texts) {
    if (!in->isVisible() || in->opacity() == 0) return;
    for (const char* property : {"objectName", "text"})
        if (const QString text = in->property(property).toString(); !text.isEmpty() && !texts.contains(text)) texts << text;
    for (QQuickItem* child : in->childItems()) CollectTexts(child, texts);
}

}

ScreenTest::ScreenTest() {
    // The driver has to be installed before the window opens, or its first animations would run in
    // real time.
    Animations();
    // Set before the screens are loaded, so that warnings from loading count as well.
    qInstallMessageHandler(OnMessage);
    ReadingSettings::Instance().Load();
    screens = &GameWindow::Open(engine);
    window = screens->window();
    // From here on the window's own frames are held back by the driver's filter.
    window->installEventFilter(&Animations());
    window->show();
    ToastService::Instance().OnToastHidden(); // one of the last test's
    QObject::connect(&ToastService::Instance(), &ToastService::shown, &listening,
                     [this] { toasts << ToastService::Instance().property("text").toString(); });
    Settle();
}

ScreenTest::~ScreenTest() {
    if (Handler::Running > 0) Settle(); // whoever still waits would go on in the next test, without his screens
    qInstallMessageHandler(nullptr);
    // The list is static, so it is emptied here and an expectation that wasn't met doesn't pass
    // into the next test.
    for (const QString& part : std::exchange(expectedWarnings, {})) ADD_FAILURE() << "Nothing warned of " << qPrintable(part);
}

void ScreenTest::OnMessage(QtMsgType type, const QMessageLogContext& context, const QString& message) {
    // The last: a list that grows shorter while its rows are being made.
    const bool isNoise = message.contains("XDG_RUNTIME_DIR") || message.contains("PulseAudio") || qstrcmp(context.category, "qt.multimedia") == 0 ||
                         message.contains("DelegateModel::cancel");
    if (type == QtDebugMsg || type == QtInfoMsg || isNoise) return;
    // An expected part covers one message and is then used up. A second message like it fails the
    // test.
    const auto expected = std::ranges::find_if(expectedWarnings, [&](const QString& part) { return message.contains(part); });
    if (expected != expectedWarnings.end()) expectedWarnings.erase(expected);
    else ADD_FAILURE() << qPrintable(message);
}

void ScreenTest::Open(const QString& screen, const INavigationArgs& args) {
    screens->LoadScreen(screen, args, true);
    Settle();
}

QStringList ScreenTest::Toasts() {
    // Twelve steps make six seconds, time for toasts that wait behind one another to be shown and
    // noted.
    for (int i = 0; i < 12; ++i) Advance(500);
    return std::exchange(toasts, {});
}

void ScreenTest::GoBack() {
    Press(Qt::Key_Escape);
}

QString ScreenTest::CurrentName() const {
    const AbstractScreen* screen = screens->GetCurrentScreen();
    return screen ? screen->metaObject()->className() : "";
}

void ScreenTest::Tap(const QString& nameOrText, QQuickItem* in) {
    // Find has already reported the failure if there is no such item, so nothing more is said
    // here.
    if (QQuickItem* item = Find(nameOrText, in)) Tap(item);
}

void ScreenTest::Tap(QQuickItem* item) {
    if (!item) return;
    Touch(item);
    Settle();
}

void ScreenTest::Touch(const QString& nameOrText) {
    if (QQuickItem* item = Find(nameOrText)) Touch(item);
}

// Clicks without settling afterwards, for those who want to see what happens right after the
// click. Tap is the one that waits.
void ScreenTest::Touch(QQuickItem* item) {
    // The click goes to a point in the window, so an item that is scrolled out of view has to be
    // brought in first.
    ScrollTo(item);
    QTest::mouseClick(window, Qt::LeftButton, {}, item->mapToScene(item->boundingRect().center()).toPoint());
}

void ScreenTest::Type(const QString& field, const QString& text) {
    Tap(field);
    // Selects what the field already holds, so that the new text replaces it.
    Press(Qt::Key_A, Qt::ControlModifier);
    // The letter is sent as text without a key code, so letters that are on no key can be typed
    // too.
    for (const QChar letter : text) QTest::sendKeyEvent(QTest::Click, window, Qt::Key_unknown, QString(letter), {});
    Settle();
}

void ScreenTest::Press(Qt::Key key, Qt::KeyboardModifiers modifiers) {
    QTest::keyClick(window, key, modifiers);
    Settle();
}

void ScreenTest::FoundByTapping(const QString& sport, bool isOnePlayersCareer) {
    screens->DisplayScene("MainMenuScene");
    Settle();
    Tap("NewGameButton");
    Tap("TermsToggle"), Tap("Start");
    Tap(sport);
    // Only the first letter is raised: soccer gives CitiesSoccer.
    SavePicture("Cities" + sport.left(1).toUpper() + sport.mid(1));
    Tap("Boston");
    Type("TeamNameInput", "Lanterns"), Type("CoachNameInput", "Ann Ferrow");
    if (isOnePlayersCareer) Tap("MyPlayerButton"), GoBack();
    Tap("ValidateButton");
    if (!isOnePlayersCareer) Tap("Regular: your club for as long as you like"), Tap("Skip");
}

// Takes one step onward from whatever screen is showing, so that calling it again and again plays
// through the seasons.
void ScreenTest::GoOn() {
    const Season& season = *DataContainer::Instance().GetSeason();
    const QString screen = CurrentName();
    // This comes before the names of screens are looked at, because the card lies on a screen that
    // would otherwise be handled by one of the branches below.
    if (Shows("Choice0")) {                             // of a card on the desk
        // Even days take the first choice and odd days the second, so both are tried in the course
        // of a season.
        Tap("Choice" + QString::number(season.CurrentDay % 2));
        Tap(Shows("And then?") ? "And then?" : "Close");
    } else if (screen.endsWith("GameScreen") && screen != "NextGameScreen") Tap("SkipButton");
    else if (screen == "GameScoreScreen") Tap("ContinueButton");
    else if (screen == "DraftScreen") {
        if (Shows("StartDraftButton")) Tap("StartDraftButton");
        else if (Shows("It's your turn: choose a prospect")) Tap(Row("Prospects", 0)), Tap("DraftPlayerButton");
        else GoBack();
    }
    else if (screen == "EndSeasonScreen") Tap("NextSeasonButton");
    else if (season.IsOffseason) Tap(season.OffseasonDay < 3 ? "AdvanceTimeButton" : "StartSeasonButton");
    else if (season.CurrentDay % 5 == 0) Tap("PlayButton"); // now and then he watches until the first break
    else {
        // Touch and not Tap, since settling would let the match run on. Steps of 50 milliseconds,
        // at most three seconds in all, catch the button to skip as soon as it appears.
        Touch("PlayButton");
        for (int i = 0; i < 60 && !Shows("SkipButton"); ++i) Advance(50);
        if (Shows("SkipButton")) Tap("SkipButton");
        else Settle();
    }
}

// Only asks: unlike Find it doesn't fail the test when there is nothing to be found.
bool ScreenTest::Shows(const QString& nameOrText, QQuickItem* in) {
    return FindVisible(in ? in : window->contentItem(), nameOrText);
}

QQuickItem* ScreenTest::Find(const QString& nameOrText, QQuickItem* in) {
    if (!in) in = window->contentItem();
    QQuickItem* found = FindVisible(in, nameOrText);
    if (!found) {
        // The texts on view go into the message, so a wrong screen or a changed wording can be
        // told from the log.
        QStringList texts;
        CollectTexts(in, texts);
        ADD_FAILURE() << "No \"" << qPrintable(nameOrText) << "\" on " << qPrintable(CurrentName()) << ". It shows: "
                      << qPrintable(texts.join(" | "));
    }
    return found;
}

QQuickItem* ScreenTest::Row(const QString& list, int index) {
    QQuickItem* row = nullptr;
    if (QQuickItem* view = Find(list)) {
        // A list makes only the rows near its visible part. Without moving there first,
        // itemAtIndex would find nothing for a distant row.
        QMetaObject::invokeMethod(view, "positionViewAtIndex", Q_ARG(int, index), Q_ARG(int, 4));
        QMetaObject::invokeMethod(view, "itemAtIndex", Q_RETURN_ARG(QQuickItem*, row), Q_ARG(int, index));
    }
    EXPECT_TRUE(row) << qPrintable(list) << " has no row " << index;
    return row;
}

void ScreenTest::ScrollTo(QQuickItem* item) {
    const auto scroll = [](QQuickItem* view, const char* position, double from, double size, double shown) {
        // How far the item lies beyond an edge: positive past the far one, negative before the
        // near one, 0 if it is in view. In a view 640 high, an item of 60 at 700 gives 120, and
        // one at -30 gives -30.
        const double hidden = std::max(from + size - shown, std::min(from, 0.0));
        // An item as large as the view or larger is left where it is, as it could never fit.
        if (hidden != 0 && size < shown) view->setProperty(position, view->property(position).toReal() + hidden);
    };
    // Goes outward through all views that scroll, as one may lie within another. The position is
    // measured afresh for each, after the inner ones have moved.
    for (QQuickItem* view = item->parentItem(); view; view = view->parentItem()) {
        if (!view->inherits("QQuickFlickable")) continue;
        const QPointF corner = item->mapToItem(view, QPointF());
        scroll(view, "contentX", corner.x(), item->width(), view->width());
        scroll(view, "contentY", corner.y(), item->height(), view->height());
    }
    // The layout has to follow the new position before anyone asks where the item is.
    Render();
}

void ScreenTest::Settle() {
    QElapsedTimer real;
    real.start();
    // At least one step is made even if nothing is running. The limit of 60 seconds is real time,
    // so something that never ends fails the test and doesn't hang it.
    do Advance(50);
    while (Handler::Running > 0 && real.elapsed() < 60'000);
    if (Handler::Running > 0) ADD_FAILURE() << "Something on " << qPrintable(CurrentName()) << " never ends";

    // What is laid out may start to move, what has moved may need a new layout.
    for (int i = 0; i < 5; ++i) {
        Render();
        Advance(500);
    }
    Render();

    // Static, so a screen is portrayed once in a run of the program and not again in each test.
    static QSet<QString> portrayed;
    const QString screen = CurrentName();
    if (screen.isEmpty() || portrayed.contains(screen)) return;
    // Noted before Portray is called, because that resizes the window and so comes back to Settle.
    // The other way round it would never end.
    portrayed << screen;
    Portray(screen);
}

// On a phone, where it has to look after all sizes as it did when it opened.
void ScreenTest::Portray(const QString& screen) {
    const QSize size = window->size();
    const struct { QSize size; double textScale; const char* name; } windows[] = {
        {{360, 640}, 1.3, "-small"}, {{800, 1280}, 1, "-tablet"}, {{1280, 800}, 1, "-desktop"}, {{412, 892}, 1, ""}};
    SetTextScale(1);
    // A pointer left over a button would keep it highlighted in the pictures.
    QTest::mouseMove(window, {1, 1});
    for (int i = 0; i < 40; ++i) Advance(500); // until nothing is hovered and all toasts have gone
    Render();
    const QImage opened = Grab(*window);
    for (const auto& shape : windows) {
        SetTextScale(shape.textScale);
        Resize(shape.size.width(), shape.size.height());
        SCOPED_TRACE(qPrintable(screen + shape.name));
        CheckTexts();
        SavePicture(screen + shape.name);
    }
    // The loop ends with the ordinary phone, at a text scale of 1. A comparison makes sense only
    // if the screen had that size when it opened.
    if (comparesPictures && size == window->size() && !AreAlike(Grab(*window), opened)) {
        opened.save(PictureFile(screen + "-opened"));
        ADD_FAILURE() << qPrintable(screen) << " looked different when it opened: see " << qPrintable(PictureFile(screen + "-opened"));
    }
    // The test goes on in the window it had before.
    Resize(size.width(), size.height());
}

void ScreenTest::CheckTexts() {
    CheckTextsIn(window->contentItem());
}

void ScreenTest::Advance(int milliseconds) {
    // The game's clock and the animations move by the same amount, so that delays of either kind
    // stay in step.
    Clock::Advance(milliseconds);
    Animations().Advance(milliseconds);
    QCoreApplication::processEvents();
    // Qt may leave objects marked with deleteLater() alive when events are processed outside its
    // main loop, so their deletion is sent here by hand.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

void ScreenTest::Render() {
    QEvent update(QEvent::UpdateRequest);
    // Calling event() directly goes round the event filters. The cast is needed because the
    // function is public in QObject but protected in the window's class.
    static_cast<QObject*>(window)->event(&update); // past the filter
}

void ScreenTest::Resize(int width, int height) {
    window->resize(width, height);
    Settle();
}

void ScreenTest::SetTextScale(double scale) {
    ReadingSettings::Instance().SetTextScale(scale);
    Settle();
}

// Whatever is worth a picture is read, too: a text and the name put into it may both bring an article.
void ScreenTest::SavePicture(const QString& name) {
    // Finds a small word that stands twice in a row, in either case: a text ending in "the" before
    // a name that begins with "The".
    static const QRegularExpression doubled(R"(\b(the|an?|of|to|in) \1\b)", QRegularExpression::CaseInsensitiveOption);
    QStringList texts;
    CollectTexts(window->contentItem(), texts);
    for (auto& text : texts) EXPECT_FALSE(doubled.match(text).hasMatch()) << qPrintable(name + ": " + text);
    Grab(*window).save(PictureFile(name));
}

int main(int argc, char** argv) {
    // These variables must be set before the application is made, since Qt chooses its platform
    // and its way of drawing from them.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("QT_QUICK_BACKEND", "software");
    qputenv("QML_DISABLE_DISK_CACHE", "1"); // as the game does
    qputenv("QUINDREL_LOG", "1"); // what is logged as wrong fails the test
    qputenv("QT_LOGGING_RULES", "default.info=false");
    QGuiApplication app(argc, argv);
    // A blinking cursor would make two pictures of the same screen differ.
    QGuiApplication::styleHints()->setCursorFlashTime(0);
    QDir::setCurrent(QCoreApplication::applicationDirPath() + "/.."); // from where __FILE__ is named
    testing::InitGoogleTest(&argc, argv);
    return RUN_ALL_TESTS();
}
