#include "ScreenManager.h"
#include "BottomView.h"
#include "GamePopup.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "Question.h"
#include "Rows.h"
#include "Screens.h"
#include "Sounds.h"
#include "Sport.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickWindow>
#include <QRegularExpression>
#include <QStyleHints>

ScreenManager::ScreenManager() {
    setFiltersChildMouseEvents(true);
    fade.setStartValue(0.0);
    fade.setEndValue(1.0);
    connect(&fade, &QVariantAnimation::valueChanged, this, [this](const QVariant& opacity) {
        for (auto& screen : arriving) screen->View->setOpacity(opacity.toDouble());
    });
    connect(&fade, &QAbstractAnimation::finished, this, &ScreenManager::EndFade);
}

ScreenManager::~ScreenManager() {
    CloseAll();
    EndFade();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

void ScreenManager::CloseAll() {
    while (!screens.empty()) GoBack(false, {});
}

void ScreenManager::DisplayScene(const QString& name) {
    const auto scene = Scenes.find(name);
    if (scene == Scenes.end()) {
        qCritical().noquote() << "No scene" << name;
        return;
    }
    CloseAll();
    scene->second();
}

// One after the other: who opens a screen meanwhile waits for one other at most.
void ScreenManager::PrepareTemplates() {
    for (const QString& name : Screens::All()) {
        const QUrl url = Screens::Find(name);
        if (templates.contains(url)) continue;
        auto* component = templates[url] = new QQmlComponent(qmlEngine(this), url, QQmlComponent::Asynchronous, this);
        if (component->isLoading()) {
            connect(component, &QQmlComponent::statusChanged, this, &ScreenManager::PrepareTemplates, Qt::QueuedConnection);
            return;
        }
    }
}

QQmlComponent* ScreenManager::FindTemplate(const QString& name) {
    const QUrl url = Screens::Find(name);
    QQmlComponent*& found = templates[url];
    if (!found || found->isLoading()) found = new QQmlComponent(qmlEngine(this), url, this);
    return found;
}

namespace {

// A sport may have a screen of its own in place of the common one: "HockeyGameScreen" for "Game/Game". Lists of players are common.
QString OfSport(const QString& name, const INavigationArgs& args) {
    const auto* lineup = std::any_cast<LineupArgs>(&args);
    const QString own = Sport::GetName(Sport::CurrentType()) + name.section('/', -1);
    return Screens::Exists(own) && !(lineup && lineup->IsList()) ? own : name;
}

}

bool ScreenManager::HasScreen(const QString& name) { return Screens::Exists(OfSport(name, {})); }

void ScreenManager::LoadScreen(const QString& name, const INavigationArgs& args, bool animate, bool isOfRow) {
    QQmlComponent* component = FindTemplate(OfSport(name, args));
    auto* view = component->isReady() ? qobject_cast<QQuickItem*>(component->beginCreate(qmlContext(this))) : nullptr;
    auto* created = view ? view->findChild<AbstractScreen*>() : nullptr;
    if (!created) {
        qCritical().noquote() << "No screen" << name << component->errorString();
        return;
    }
    const std::shared_ptr<AbstractScreen> screen(created, [view](auto*) { view->deleteLater(); });
    screens.push_back(screen);
    screen->ScreenManager = this;
    screen->View = view;
    screen->IsOfRow = isOfRow;
    screen->IsChosen = !isOfRow || !isFilling;
    view->setParentItem(this);
    // Layouts whose texts take more lines than at first only notice it when they come into sight.
    view->setVisible(false);
    Arrive(*screen, args, false);
    Arrange(FindInSight());
    component->completeCreate();
    connect(created, &QuindrelComponent::Changed, this, [this, created] { OnChanged(*created); });
    if (const QString event = screen->GetScreenNameForAnalytics(); !event.isEmpty()) QuindrelComponent::SendEvent(event);
    Show(animate); // On arrival it may have closed itself, or opened another screen over itself. Then it is never seen.
    PlayMusic();
}

// What a row leads to takes the place of what another one has led to.
void ScreenManager::OpenFrom(const AbstractScreen& opener, const QString& name, const INavigationArgs& args) {
    const bool isOfRow = opener.GetChoice().Screen == name;
    // Something else may have opened over a list before the row opens that keys have reached.
    if (isOfRow && !std::ranges::count(FindInSight(), &opener, &std::shared_ptr<AbstractScreen>::get)) return;
    if (isOfRow && shown.size() == 2 && shown[0].get() == &opener) Close(*shown[1], false, {});
    LoadScreen(name, args, true, isOfRow);
}

// A screen that fails on arrival shows what it has.
void ScreenManager::Arrive(AbstractScreen& screen, const INavigationArgs& args, bool fromBack) {
    try {
        screen.OnNavigateTo(args, fromBack);
    } catch (const std::exception& error) {
        Logger::LogException(error);
    }
}

ScreenManager::ScreenList ScreenManager::FindInSight() const {
    const bool areTwo = listWidth > 0 && screens.size() > 1 && screens.back()->IsOfRow;
    return {screens.end() - std::min<std::ptrdiff_t>(screens.size(), areTwo ? 2 : 1), screens.end()};
}

// A list keeps the place beside it free for what its rows lead to.
void ScreenManager::Arrange(const ScreenList& inSight) const {
    for (auto& screen : inSight) {
        const bool isBeside = screen != inSight[0], isList = inSight.size() > 1 || (listWidth > 0 && screen->HasRowsToOpen());
        screen->View->setX(isBeside ? listWidth : 0);
        screen->View->setSize({isBeside ? width() - listWidth : isList ? listWidth : width(), height()});
        screen->View->setProperty("isBeside", isBeside);
        screen->View->setProperty("level", int(screens.size() - inSight.size()));
    }
}

// Brings into sight what belongs there now.
void ScreenManager::Show(bool animate) {
    // Who only fills the place beside a list goes with it.
    if (listWidth == 0 && !screens.empty() && !screens.back()->IsChosen) return Close(*screens.back(), true, {});

    const ScreenList before = shown, now = FindInSight();
    Arrange(now);
    const bool joinsItsList = !now.empty() && !now.back()->IsChosen;
    if (now != before && !joinsItsList && fade.state() == QAbstractAnimation::Running) EndFade();
    for (auto& screen : before)
        if (!std::ranges::count(now, screen)) TakeOut(screen, animate);
    for (auto& screen : now) {
        if (std::ranges::count(before, screen)) continue;
        screen->View->setVisible(true);
        screen->View->setOpacity(0);
        arriving.push_back(screen);
    }
    shown = now;
    changed = nullptr;
    if (!shown.empty() && !FindShown(window()->activeFocusItem())) GetCurrentScreen()->View->forceActiveFocus();

    if (!animate || arriving.empty()) EndFade();
    else if (fade.state() != QAbstractAnimation::Running) {
        fade.setDuration(fadeDuration);
        fade.start();
    }
    // The list is seen first.
    if (!HasPlaceToFill()) return;
    connect(window(), &QQuickWindow::frameSwapped, this, &ScreenManager::FillPlace,
            Qt::ConnectionType(Qt::QueuedConnection | Qt::SingleShotConnection | Qt::UniqueConnection));
    window()->update();
}

void ScreenManager::TakeOut(const std::shared_ptr<AbstractScreen>& screen, bool isSeenThrough) {
    if (std::erase(shown, screen) == 0) return;
    screen->OnNavigateFrom();
    if (isSeenThrough) behind.push_back(screen);
    else screen->View->setVisible(false);
}

void ScreenManager::EndFade() {
    fade.stop();
    for (auto& screen : std::exchange(arriving, {})) screen->View->setOpacity(1);
    for (auto& screen : std::exchange(behind, {})) screen->View->setVisible(false);
}

bool ScreenManager::HasPlaceToFill() const { return listWidth > 0 && !isFilling && shown.size() == 1 && shown[0]->HasRowsToOpen(); }

// The first row, or the one that was open, or now stands in its place.
void ScreenManager::FillPlace() {
    if (HasPlaceToFill()) Offer(shown[0]->FindNextRow());
}

void ScreenManager::Offer(const QString& row) {
    isFilling = true;
    shown[0]->OpenRow(row);
    isFilling = false;
}

// The one opened last that has a tune says what is heard.
void ScreenManager::PlayMusic() const {
    for (auto screen = screens.rbegin(); screen != screens.rend(); ++screen)
        if (const auto music = (*screen)->GetMusic()) return FxManager::Instance().PlayMusic(*music);
}

// A list alone may have got its first row, or lost its last.
void ScreenManager::OnChanged(const AbstractScreen& screen) {
    PlayMusic();
    if (shown.size() == 1 && shown[0].get() == &screen && listWidth > 0 && screen.GetChoice().Rows) Show(true);
    if (shown.size() != 2 || isFollowing || std::exchange(changed, &screen)) return;
    QMetaObject::invokeMethod(this, &ScreenManager::Follow, Qt::QueuedConnection);
}

// Side by side a list tells what has changed in the other screen, and that is always one of the list's.
void ScreenManager::Follow() {
    const AbstractScreen* leader = std::exchange(changed, nullptr);
    if (!leader || shown.size() != 2) return;
    const auto list = shown[0], beside = shown[1];
    const RowsModel& rows = *list->GetChoice().Rows;
    isFollowing = true;
    if (leader == beside.get()) Arrive(*list, {}, true);
    if (rows.rowCount() == 0) Arrive(*beside, {}, true);        // what has been deleted closes itself
    else if (rows.Find(list->GetOpenRow()) < 0) Offer(leader == list.get() ? rows.IdAt(0) : list->FindNextRow());
    isFollowing = false;
}

void ScreenManager::GoBack(bool shouldEnablePreviousScreen, const INavigationArgs& result) {
    if (!screens.empty()) Close(*GetCurrentScreen(), shouldEnablePreviousScreen, result);
}

AbstractScreen* ScreenManager::GetCurrentScreen() const {
    if (screens.empty()) return nullptr;
    return screens[screens.size() - (screens.back()->IsChosen ? 1 : 2)].get();
}

bool ScreenManager::CanGoBack() const { return screens.size() > shown.size() || (!shown.empty() && shown[0]->HasWayBack()); }

void ScreenManager::Close(const AbstractScreen& screen, bool shouldEnablePreviousScreen, const INavigationArgs& result) {
    const auto found = std::ranges::find(screens, &screen, &std::shared_ptr<AbstractScreen>::get);
    if (found == screens.end()) return;
    EndFade();
    // With a list goes what stands beside it.
    auto next = found + 1;
    if (next != screens.end() && (*next)->IsOfRow && (listWidth > 0 || !(*next)->IsChosen)) ++next;
    const ScreenList closed(found, next);
    const bool wasOnTop = next == screens.end();
    next = screens.erase(found, next);
    if (next != screens.end()) (*next)->IsOfRow = false;

    // One that makes room for another stays in sight until that one has faded in over it.
    for (auto& one : closed) TakeOut(one, wasOnTop && !shouldEnablePreviousScreen);
    if (wasOnTop && shouldEnablePreviousScreen && !screens.empty()) {
        Show(false);
        Arrive(*screens.back(), result, true);
        PlayMusic();
    }
    for (auto& one : closed)
        for (OpenQuestion* question : one->findChildren<OpenQuestion*>()) question->Abandon();
}

// Closes what was opened last: a popup in sight, else the top screen, with the list it stands beside. Main places stay.
void ScreenManager::OnBackKey() {
    QList<GamePopup*> popups;
    for (auto& screen : shown) popups << screen->findChildren<GamePopup*>();
    const auto layerOf = [](const GamePopup* popup) { return popup->CoversScreen() ? popup->layer : 0; };
    const auto last = std::ranges::max_element(popups, {}, layerOf);
    if (last != popups.end() && layerOf(*last) > 0) (*last)->Hide();
    else if (CanGoBack() && !shown[0]->findChild<BottomView*>()) shown[0]->Finish();
    else return;
    Sounds::OnClick(Sounds::Menu);
}

void ScreenManager::SetClubColor(const QColor& color) {
    if (color == clubColor) return;
    clubColor = color;
    emit clubColorChanged();
}

void ScreenManager::geometryChange(const QRectF& now, const QRectF& before) {
    QQuickItem::geometryChange(now, before);
    Show(true);
}

// Left to themselves, buttons are pressed with the space bar only.
void ScreenManager::keyPressEvent(QKeyEvent* event) {
    QQuickItem* focused = window()->activeFocusItem();
    const bool isEnter = event->key() == Qt::Key_Return || event->key() == Qt::Key_Enter;
    event->setAccepted(isEnter && !event->isAutoRepeat() && focused->inherits("QQuickAbstractButton"));
    if (!event->isAccepted()) return;
    for (const auto type : {QEvent::KeyPress, QEvent::KeyRelease}) {
        QKeyEvent space(type, Qt::Key_Space, {});
        QCoreApplication::sendEvent(focused, &space);
    }
}

// Keys press only what can be seen. Qt leaves the focus with a button that is hidden; the tab key leads on from there.
bool ScreenManager::eventFilter(QObject*, QEvent* event) {
    if (event->type() != QEvent::KeyPress || shown.empty()) return false;
    if (std::ranges::any_of(shown, [](auto& screen) { return screen->View->property("isWorking").toBool(); })) return true;
    const int key = static_cast<QKeyEvent*>(event)->key();
    const QQuickItem* focused = window()->activeFocusItem();
    const bool isSeen = FindShown(focused) && focused->isVisible();
    return !isSeen && key != Qt::Key_Tab && key != Qt::Key_Backtab;
}

namespace {

// What a button says but for its figures, and of which rows. A list shows another row in the same place when one has gone.
QStringList FindMeaning(const QQuickItem* item) {
    static const QRegularExpression figures("[^\\pL]+");
    QStringList meaning{item->property("text").toString().remove(figures)};
    for (; item; item = item->parentItem()) {
        const QVariant row = item->property("row");
        const QMetaObject* kind = row.metaType().metaObject();
        if (const int id = kind ? kind->indexOfProperty("id") : -1; id >= 0) meaning << kind->property(id).readOnGadget(row.constData()).toString();
    }
    return meaning;
}

}

bool ScreenManager::IsWhereItWas(const QPointerEvent& event) const {
    return (event.points()[0].globalPosition() - lastPress.Place).manhattanLength() <= QGuiApplication::styleHints()->touchDoubleTapDistance();
}

// Of two clicks in one place the second only presses what the first has pressed, however fast: the next day, one more.
// What the first has opened, closed or changed, be it a page, a dialog or a row, nobody has read yet.
bool ScreenManager::IsMeant(const QMouseEvent& event, QQuickItem* item) {
    if (event.timestamp() == lastPress.Time) return true;       // it goes on to what lies below
    const quint64 interval = QGuiApplication::styleHints()->mouseDoubleClickInterval();
    const bool isSecond = lastPress.Time > 0 && event.timestamp() - lastPress.Time < interval && IsWhereItWas(event);
    const QStringList meaning = FindMeaning(item);
    if (isSecond && (item != lastPress.Item || meaning != lastPress.Meaning)) return false;
    lastPress = {event.timestamp(), event.globalPosition(), item, meaning};
    return true;
}

// Only what belongs in sight is pressed, also while something else is still seen through it. Who presses there has chosen it.
bool ScreenManager::childMouseEventFilter(QQuickItem* item, QEvent* event) {
    AbstractScreen* screen = FindShown(item);
    const bool isPress = event->type() == QEvent::MouseButtonPress || event->type() == QEvent::MouseButtonDblClick;
    const bool isMove = event->type() == QEvent::MouseMove || event->type() == QEvent::TouchUpdate;
    if (isMove && !IsWhereItWas(static_cast<const QPointerEvent&>(*event))) lastPress = {};     // who draws a list along may do so again at once
    if (!screen || !isPress) return !screen;
    if (!IsMeant(static_cast<const QMouseEvent&>(*event), item)) return true;
    screen->IsChosen = true;
    return false;
}

AbstractScreen* ScreenManager::FindShown(const QQuickItem* item) const {
    const auto found = std::ranges::find_if(shown, [&](auto& screen) { return screen->View->isAncestorOf(item); });
    return found == shown.end() ? nullptr : found->get();
}
