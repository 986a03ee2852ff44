/*
 * Serves pictures to QML by id and size: a cache is asked first, and only on a miss is the picture
 * drawn by Art::Draw or read from disk, then rounded and kept. The mutex guards the cache alone
 * and is free during the drawing, so other threads need not wait. Two of them may draw the same
 * picture at once, and the later one replaces the earlier.
 */
#include "ArtProvider.h"
#include "Art.h"

#include <QPainter>
#include <QPainterPath>
#include <QUrlQuery>

namespace {

constexpr const char* NO_CLUB = "#5b6b86";

QImage Read(const QString& address, const QSize& size) {
    const QImage image = QImage(QUrl(address).toLocalFile()).convertToFormat(QImage::Format_ARGB32_Premultiplied);
    return size.isEmpty() ? image : image.scaled(size, Qt::KeepAspectRatioByExpanding, Qt::SmoothTransformation);
}

QImage Rounded(const QImage& image, double percent) {
    QImage rounded(image.size(), image.format());
    rounded.fill(Qt::transparent);
    const double radius = std::min(image.width(), image.height()) * percent / 100;
    QPainterPath edge;
    edge.addRoundedRect(image.rect(), radius, radius);
    QPainter painter(&rounded);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.fillPath(edge, image);
    return rounded;
}

}

QImage ArtProvider::requestImage(const QString& id, QSize* size, const QSize& requestedSize) {
    const QString name = QString("%1 %2x%3").arg(id).arg(requestedSize.width()).arg(requestedSize.height());
    QMutexLocker lock(&mutex);
    // Copied while the lock is held, as another thread's insert may delete the cached object.
    const QImage* known = drawn.object(name);
    QImage image = known ? *known : QImage();
    lock.unlock();
    if (image.isNull()) {
        const QString path = id.section('?', 0, 0);
        const QUrlQuery wishes(id.section('?', 1));
        const QString club = "#" + wishes.queryItemValue("club");
        image = path.startsWith("file:") ? Read(path, requestedSize)
                                         : Art::Draw(path, QColor::isValidColorName(club) ? club : NO_CLUB, requestedSize);
        if (const double round = wishes.queryItemValue("round").toDouble(); round > 0 && !image.isNull()) image = Rounded(image, round);
        lock.relock();
        // The cache owns the new object and counts its bytes against KEPT_BYTES.
        drawn.insert(name, new QImage(image), int(image.sizeInBytes()));
    }
    if (size) *size = image.size();
    return image;
}
