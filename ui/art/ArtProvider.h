#pragma once
#include <QQuickImageProvider>

// Draws the pictures that screens ask for by address: "image://art/gfx/teams/ic_team_wolf?club=c8102e". The kinds are
// teams/ic_team_<code>, avatars/<name or digits>, cities/city_<name>, countries/country_<name> and stadiums/stadium_<level>.
class ArtProvider : public QQuickImageProvider {
public:
    ArtProvider() : QQuickImageProvider(Image) {}

    QImage requestImage(const QString& id, QSize* size, const QSize& requestedSize) override;
    static QImage Draw(const QString& id, const QSize& requestedSize);
};
