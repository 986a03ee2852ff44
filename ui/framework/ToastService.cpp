/*
 * Queues messages and passes them on one at a time, moving to the next when the display reports
 * that the last has gone.
 */
#include "ToastService.h"

#include <QJSEngine>

ToastService& ToastService::Instance() {
    static ToastService service;
    return service;
}

ToastService* ToastService::create(QQmlEngine*, QJSEngine*) {
    // The service is a static object, so the QML engine must not take ownership and delete it.
    QJSEngine::setObjectOwnership(&Instance(), QJSEngine::CppOwnership);
    return &Instance();
}

// What is said again while it still stands, or waits, is said once: the last time counts.
void ToastService::Toast(const QString& text, const QString& icon) {
    listQueuedMessages.removeIf([&](auto& queued) { return queued.text == text; });
    listQueuedMessages << Message{text, icon};
    // Repeating the standing text while nothing else waits shows it afresh at once. With others
    // waiting, it goes to the end of the queue.
    const bool isStanding = message.text == text && listQueuedMessages.size() == 1;
    if (!isDisplayingSomething || isStanding) ShowNext();
    emit queued();
}

void ToastService::OnToastHidden() {
    isDisplayingSomething = false;
    if (!listQueuedMessages.isEmpty()) ShowNext();
}

void ToastService::ShowNext() {
    isDisplayingSomething = true;
    message = listQueuedMessages.takeFirst();
    // Taking a message out may have emptied the queue, so isAnotherWaiting is read again.
    emit queued();
    emit shown();
}
