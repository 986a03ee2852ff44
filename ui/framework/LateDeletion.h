#pragma once
#include <QPointer>
#include <QQuickItem>

// Keeps an item that was taken off the screen until the next frame. Qt 6.4's layouts forget it only then: one that is resized
// earlier, such as in a window that is shown again, would still ask the item for its size.
class LateDeletion : public QObject {
public:
    explicit LateDeletion(QQuickWindow& window);
    bool eventFilter(QObject* object, QEvent* event) override;

private:
    std::vector<QPointer<QQuickItem>> removed;
};
