#include "ToastService.h"

#include <QJSEngine>

ToastService& ToastService::Instance() {
    static ToastService service;
    return service;
}

ToastService* ToastService::create(QQmlEngine*, QJSEngine*) {
    QJSEngine::setObjectOwnership(&Instance(), QJSEngine::CppOwnership);
    return &Instance();
}

void ToastService::Toast(const QString& text, const QString& icon) {
    listQueuedMessages << Message{text, icon};
    if (!isDisplayingSomething) ShowNext();
}

void ToastService::OnToastHidden() {
    isDisplayingSomething = false;
    if (!listQueuedMessages.isEmpty()) ShowNext();
}

void ToastService::ShowNext() {
    isDisplayingSomething = true;
    message = listQueuedMessages.takeFirst();
    emit shown();
}
