/*
 * Catches the deferred deletion of items without a parent item and carries it out after the next
 * frame's animations.
 */
#include "LateDeletion.h"

#include <QCoreApplication>
#include <QEvent>
#include <QQuickWindow>

LateDeletion::LateDeletion(QQuickWindow& window) : QObject(&window) {
    qApp->installEventFilter(this);
    connect(&window, &QQuickWindow::afterAnimating, this, [this] {
        // The list is emptied before deleting, so additions made meanwhile go into a fresh one.
        // Items already gone are null, which delete ignores.
        for (auto& item : std::exchange(removed, {})) delete item;
    });
}

bool LateDeletion::eventFilter(QObject* object, QEvent* event) {
    auto* item = event->type() == QEvent::DeferredDelete ? qobject_cast<QQuickItem*>(object) : nullptr;
    if (!item || item->parentItem()) return false;
    removed.push_back(item);
    return true;
}
