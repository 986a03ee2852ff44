/*
 * Hands out clips by name without ever waiting for one: the first request starts the work on
 * another thread, and later ones return null until it is done. The list is ordered by last use,
 * which decides what goes when room runs out.
 */
#include "ClipStore.h"
#include "Effects.h"
#include "Music.h"

#include <QtConcurrentRun>

#include <algorithm>

namespace {

constexpr std::size_t ROOM = 32 << 20;          // bytes: two or three pieces of music and all the rest

}

QStringList ClipStore::Names() { return Music::Names() + Effects::Names(); }

Sound ClipStore::Make(const QString& name) { return Music::Names().contains(name) ? Music::Play(name) : Effects::Play(name); }

ClipStore::Clip ClipStore::Get(const QString& name) {
    const auto known = std::ranges::find(clips, name, &std::pair<QString, QFuture<Clip>>::first);
    // Moves the clip to the end and keeps the order of the others.
    if (known != clips.end()) std::rotate(known, known + 1, clips.end());
    else clips.emplace_back(name, QtConcurrent::run([name] { return std::make_shared<const Sound>(Make(name)); }));

    // Asking an unfinished future for its result would block the caller.
    if (!clips.back().second.isFinished()) return nullptr;
    MakeRoom();
    return clips.back().second.result();
}

void ClipStore::MakeRoom() {
    std::size_t bytes = 0;
    for (auto clip = clips.rbegin(); clip != clips.rend(); ++clip) {
        if (clip->second.isFinished()) bytes += clip->second.result()->size() * sizeof(qint16);
        // With 10, 15 and 12 MB from the newest back, the third makes 37, so it and all older ones
        // go. The newest stays, however big.
        if (bytes > ROOM && clip != clips.rbegin()) {
            clips.erase(clips.begin(), clip.base());
            return;
        }
    }
}
