#pragma once
#include <QQuickItem>

// An item that places its children itself: it is asked to before the next frame, whenever one of them comes, goes, shows
// itself or wants another size.
class PlacingItem : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
public:
    Q_INVOKABLE void placeSoon() { polish(); }

signals:
    void placing();

protected:
    void updatePolish() override { emit placing(); }
    void geometryChange(const QRectF& now, const QRectF& before) override;
    void itemChange(ItemChange change, const ItemChangeData& data) override;
};
