#include "ScreenManager.h"
#include "BottomView.h"
#include "GamePopup.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "Question.h"
#include "Screens.h"
#include "Sounds.h"
#include "Sport.h"

#include <QCoreApplication>
#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickWindow>

ScreenManager::ScreenManager() {
    setFiltersChildMouseEvents(true);
    fade.setPropertyName("opacity");
    fade.setStartValue(0.0);
    fade.setEndValue(1.0);
    connect(&fade, &QAbstractAnimation::finished, this, &ScreenManager::HideBehind);
}

ScreenManager::~ScreenManager() {
    CloseAll();
    behind.reset();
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

void ScreenManager::LoadScreen(const QString& name, const INavigationArgs& args, bool animate) {
    QQmlComponent* component = FindTemplate(OfSport(name, args));
    auto* view = component->isReady() ? qobject_cast<QQuickItem*>(component->beginCreate(qmlContext(this))) : nullptr;
    auto* created = view ? view->findChild<AbstractScreen*>() : nullptr;
    if (!created) {
        qCritical().noquote() << "No screen" << name << component->errorString();
        return;
    }
    const std::shared_ptr<AbstractScreen> screen(created, [view](auto*) { view->deleteLater(); });
    const auto previous = screens.empty() ? nullptr : screens.back();

    screens.push_back(screen);
    screen->ScreenManager = this;
    screen->View = view;
    view->setParentItem(this);
    view->setSize(size());
    // Layouts whose texts take more lines than at first only notice it when they come into sight.
    view->setVisible(false);
    Arrive(*screen, args, false);
    component->completeCreate();
    // On arrival it may have closed itself, or opened another screen over itself. Then it is never seen.
    const bool isOpen = std::ranges::count(screens, screen), isOnTop = screen.get() == GetCurrentScreen();
    view->setVisible(isOnTop);
    if (const QString event = screen->GetScreenNameForAnalytics(); !event.isEmpty()) QuindrelComponent::SendEvent(event);

    if (previous && isOpen && animate && previous->View->isVisible()) previous->OnNavigateFrom();
    if (!isOnTop) {
        if (previous && isOpen) previous->View->setVisible(false);
        return;
    }
    view->forceActiveFocus();
    if (animate) FadeIn(*screen, previous);
    else if (previous) previous->View->setVisible(false);
}

// A screen that fails on arrival shows what it has.
void ScreenManager::Arrive(AbstractScreen& screen, const INavigationArgs& args, bool fromBack) {
    try {
        screen.OnNavigateTo(args, fromBack);
    } catch (const std::exception& error) {
        Logger::LogException(error);
    }
}

void ScreenManager::FadeIn(const AbstractScreen& screen, const std::shared_ptr<AbstractScreen>& over) {
    FinishFade();
    if (over && over->View->isVisible()) behind = over;
    fade.setTargetObject(screen.View);
    fade.setDuration(fadeDuration);
    fade.start();
}

void ScreenManager::FinishFade() {
    if (fade.state() == QAbstractAnimation::Running) fade.setCurrentTime(fade.duration());
}

void ScreenManager::HideBehind() {
    if (behind) behind->View->setVisible(false);
    behind.reset();
}

void ScreenManager::GoBack(bool shouldEnablePreviousScreen, const INavigationArgs& result) {
    if (!screens.empty()) Close(*screens.back(), shouldEnablePreviousScreen, result);
}

bool ScreenManager::CanGoBack() const { return screens.size() > 1 || (!screens.empty() && screens.back()->HasWayBack()); }

void ScreenManager::Close(const AbstractScreen& screen, bool shouldEnablePreviousScreen, const INavigationArgs& result) {
    const auto found = std::ranges::find(screens, &screen, &std::shared_ptr<AbstractScreen>::get);
    if (found == screens.end()) return;
    FinishFade();
    const auto closed = *found;
    const bool wasOnTop = closed == screens.back();
    screens.erase(found);
    if (closed->View->isVisible()) closed->OnNavigateFrom();

    // One that makes room for another stays in sight until that one has faded in over it.
    if (wasOnTop && !shouldEnablePreviousScreen && closed->View->isVisible()) {
        HideBehind();
        behind = closed;
    } else {
        closed->View->setVisible(false);
    }
    if (wasOnTop && shouldEnablePreviousScreen && !screens.empty()) {
        const auto previous = screens.back();
        previous->View->setVisible(true);
        previous->View->forceActiveFocus();
        Arrive(*previous, result, true);
    }
    for (OpenQuestion* question : closed->findChildren<OpenQuestion*>()) question->Abandon();
}

// Closes what was opened last: a popup of the top screen, else the screen itself. Main places stay.
void ScreenManager::OnBackKey() {
    if (screens.empty()) return;
    const auto top = screens.back();
    const auto popups = top->findChildren<GamePopup*>();
    const auto layerOf = [](const GamePopup* popup) { return popup->CoversScreen() ? popup->layer : 0; };
    const auto last = std::ranges::max_element(popups, {}, layerOf);
    if (last != popups.end() && layerOf(*last) > 0) (*last)->Hide();
    else if (CanGoBack() && !top->findChild<BottomView*>()) top->Finish();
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
    for (const auto& screen : screens) screen->View->setSize(now.size());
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

// Keys press only what can be seen on the top screen. Qt leaves the focus with a button that is hidden; the tab key leads on from there.
bool ScreenManager::eventFilter(QObject*, QEvent* event) {
    if (event->type() != QEvent::KeyPress || screens.empty()) return false;
    const QQuickItem* page = screens.back()->View;
    if (page->property("isWorking").toBool()) return true;
    const int key = static_cast<QKeyEvent*>(event)->key();
    const QQuickItem* focused = window()->activeFocusItem();
    const bool isSeen = page->isAncestorOf(focused) && focused->isVisible();
    return !isSeen && key != Qt::Key_Tab && key != Qt::Key_Backtab;
}

// Only the top screen is pressed, also while another one is still seen through it.
bool ScreenManager::childMouseEventFilter(QQuickItem* item, QEvent*) {
    return screens.empty() || !screens.back()->View->isAncestorOf(item);
}
