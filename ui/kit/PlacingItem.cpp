/*
 * Requests a new layout through polish, which Qt runs once before the next frame however often it
 * was asked for.
 */
#include "PlacingItem.h"

void PlacingItem::geometryChange(const QRectF& now, const QRectF& before) {
    QQuickItem::geometryChange(now, before);
    // A mere move leaves the children's places valid.
    if (now.size() != before.size()) polish();
}

void PlacingItem::itemChange(ItemChange change, const ItemChangeData& data) {
    if (change == ItemChildAddedChange)
        for (const auto signal : {&QQuickItem::visibleChanged, &QQuickItem::implicitWidthChanged, &QQuickItem::implicitHeightChanged})
            connect(data.item, signal, this, &QQuickItem::polish);
    // A child that lives on under another parent must no longer trigger layouts here.
    if (change == ItemChildRemovedChange) disconnect(data.item, nullptr, this, nullptr);
    if (change == ItemChildAddedChange || change == ItemChildRemovedChange || change == ItemVisibleHasChanged) polish();
    QQuickItem::itemChange(change, data);
}
