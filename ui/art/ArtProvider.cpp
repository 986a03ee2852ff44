#include "ArtProvider.h"
#include "Art.h"
#include "Pictures.h"

#include <QGuiApplication>
#include <QPainter>
#include <QUrlQuery>

QImage ArtProvider::requestImage(const QString& id, QSize* size, const QSize& requestedSize) {
    const QImage image = Draw(id, requestedSize);
    if (size) *size = image.size();
    return image;
}

QImage ArtProvider::Draw(const QString& id, const QSize& requestedSize) {
    const QString path = id.section('?', 0, 0), name = path.section('/', -1);
    const QString colour = QUrlQuery(id.section('?', 1)).queryItemValue("club");
    const QColor club = QColor::isValidColor("#" + colour) ? QColor("#" + colour) : QColor("#5b6b86");

    const auto isKind = [&](const char* folder) { return path.section('/', -2, -2) == QLatin1String(folder); };
    const bool isScene = isKind("cities") || isKind("countries") || isKind("stadiums");
    const QSize natural = isScene ? QSize(Art::SCENE_WIDTH, Art::SCENE_HEIGHT) : QSize(Art::CREST_SIZE, Art::CREST_SIZE);
    // One side may be open; scenes fill the size asked for.
    double scale = std::max(double(requestedSize.width()) / natural.width(), double(requestedSize.height()) / natural.height());
    if (scale <= 0) scale = 1;
    scale = std::min(scale, 4.0) * qGuiApp->devicePixelRatio();

    QImage image(natural * scale, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.scale(scale, scale);
    if (isKind("teams")) Art::DrawCrest(painter, QString(name).remove("ic_team_"), club);
    else if (isKind("cities")) Art::DrawCity(painter, QString(name).remove("city_"), club);
    else if (isKind("stadiums")) Art::DrawStadium(painter, QString(name).remove("stadium_").toInt(), club);
    else if (isKind("countries")) {
        const auto* capital = Pictures::Find("countries", QString(name).remove("country_"));
        Art::DrawCity(painter, capital ? capital->text() : name, club);
    } else if (isKind("avatars")) {
        const auto* known = Pictures::Find("avatars", name);
        Art::DrawPortrait(painter, known ? known->text() : name, club);
    }
    return image;
}
