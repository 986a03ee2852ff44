pragma ComponentBehavior: Bound

import QtQuick
import kit
import Quindrel.baseball

// The map from its first row to the last match: paths of sand over mown grass, in the map's own light. Where the user has gone they are trodden.
Item {
    id: map

    required property SessionMainScreen screen
    readonly property int step: 96
    signal clicked(int index)

    function at(level: sessionLevelRow): point {
        return Qt.point((level.place + 0.5) / level.places * width, (level.row + 0.5) * step + Theme.s3);
    }

    implicitHeight: screen.rows * step + 2 * Theme.s3 + Theme.s2

    Canvas {
        id: ground

        readonly property color grass: Theme.mix(Theme.diamond, map.screen.color, 0.1)
        readonly property color leaves: Theme.mix(Theme.good, map.screen.color, 0.25)
        readonly property var paths: {
            const levels = map.screen.levels, paths = [];
            for (const level of levels)
                for (const next of level.next)
                    paths.push({ from: map.at(level), to: map.at(levels[next]), isTrodden: level.isPlayed && levels[next].isPlayed });
            return paths;
        }

        function mow(context: var) {
            context.fillStyle = grass;
            context.fillRect(0, 0, width, height);
            context.fillStyle = Theme.mix(grass, Theme.ink, 0.03);
            for (let stripe = 0; stripe * map.step < height; stripe += 2)
                context.fillRect(0, stripe * map.step, width, map.step);
        }

        // Always the same trees, wherever no path comes near.
        function plant(context: var) {
            const isOnPath = (x, y) => paths.some(path => [0, 0.25, 0.5, 0.75, 1].some(t =>
                Math.hypot(path.from.x + (path.to.x - path.from.x) * t * t * (3 - 2 * t) - x, path.from.y + (path.to.y - path.from.y) * t - y) < 52));
            const crown = (x, y, size, tone) => {
                context.beginPath();
                context.arc(x, y, size, 0, 2 * Math.PI);
                context.fillStyle = Theme.mix(grass, leaves, tone);
                context.fill();
            };
            for (let tree = 1; tree < 6 * map.screen.rows; ++tree) {
                const chance = n => Math.abs(Math.sin(tree * n) * 43758.5453) % 1;
                const x = 24 + chance(12.9898) * (width - 48), y = 24 + chance(78.233) * (height - 48), size = 8 + 7 * chance(39.425);
                if (isOnPath(x, y))
                    continue;
                crown(x, y, size, 0.4);
                crown(x - size * 0.2, y - size * 0.25, size * 0.62, 0.25);
            }
        }

        function draw(context: var, thickness: real, tone: color, isTrodden: bool) {
            context.lineWidth = thickness;
            context.strokeStyle = tone;
            for (const path of paths) {
                if (isTrodden && !path.isTrodden)
                    continue;
                const middle = (path.from.y + path.to.y) / 2;
                context.beginPath();
                context.moveTo(path.from.x, path.from.y);
                context.bezierCurveTo(path.from.x, middle, path.to.x, middle, path.to.x, path.to.y);
                context.stroke();
            }
        }

        anchors.fill: parent
        onPathsChanged: requestPaint()
        onPaint: {
            const context = getContext("2d");
            context.reset();
            context.beginPath();
            context.roundedRect(0, 0, width, height, Theme.radiusCard, Theme.radiusCard);
            context.clip();
            mow(context);
            plant(context);
            draw(context, 14, Theme.sand, false);
            draw(context, 5, Theme.surfaceOf(map.screen.color), true);
        }
    }

    Repeater {
        model: map.screen.levels

        // The page scrolls to where it goes on.
        SessionLevelCell {
            id: cell

            x: map.at(modelData).x - width / 2
            y: map.at(modelData).y - height / 2
            onClicked: map.clicked(index)
            Component.onCompleted: if (modelData.isPlayable) Qt.callLater(cell.forceActiveFocus)
        }
    }
}
