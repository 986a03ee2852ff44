#pragma once
#include <QCache>
#include <QImage>
#include <QMutex>
#include <QQuickImageProvider>

// The game's pictures for an Image: "image://art/gfx/teams/ic_team_wolf?club=c8102e", see Art.h. "&round=30" gives them round
// corners, 30 percent of the shorter side each; 50 makes a circle. The user's own pictures get them too: "image://art/file:///…".
// Crests and faces are drawn at once, so that nothing pops up late in a list (0.1 ms each). Whoever shows a scene sets
// `asynchronous`: it is then drawn on a thread of its own. What was drawn is kept.
class ArtProvider : public QQuickImageProvider {
public:
    ArtProvider() : QQuickImageProvider(Image) {}

    QImage requestImage(const QString& id, QSize* size, const QSize& requestedSize) override;

private:
    static constexpr int KEPT_BYTES = 32 << 20;

    QMutex mutex;
    QCache<QString, QImage> drawn{KEPT_BYTES};
};
