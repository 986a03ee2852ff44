// Writes all the game's pictures to a folder, a sheet for each kind, and tells what one of them takes to draw.
#include "Art.h"
#include "Folder.h"
#include "Pictures.h"

#include <QDir>
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QPainter>
#include <QTextStream>

namespace {

// Eleven colours, taken in turn. As the number doesn't divide the 12 or 24 columns of most sheets,
// pictures below each other differ in colour: the first of the second row of 12 has index 12 and
// gets the second colour.
constexpr const char* CLUBS[] = {"#c8102e", "#1f5fb0", "#0b7a4b", "#f2b61c", "#6a3fa0", "#e8702a",
                                 "#1b2f5b", "#3fa7d6", "#7a1f3d", "#14181f", "#f4f4f0"};

void WriteSheet(const QString& folder, const QString& name, const QStringList& paths, const QSize& size, int columns) {
    constexpr int GAP = 8;
    // Rounded up, so that a last row that isn't full has its place: 25 pictures in 12 columns give
    // 36 / 12 = 3 rows.
    const int rows = int(paths.size() + columns - 1) / columns;
    // Each picture brings one gap, and one more closes the edge: 12 columns of 128 are 12 * 136 +
    // 8 = 1640 wide.
    QImage sheet(columns * (size.width() + GAP) + GAP, rows * (size.height() + GAP) + GAP, QImage::Format_RGB32);
    sheet.fill(QColor("#f1f2ed"));
    QPainter painter(&sheet);
    qint64 nanoseconds = 0;
    for (int i = 0; i < paths.size(); ++i) {
        // Only Art::Draw is timed; placing the picture on the sheet and saving it are left out.
        QElapsedTimer timer;
        timer.start();
        const QImage picture = Art::Draw(paths[i], CLUBS[i % std::size(CLUBS)], size);
        nanoseconds += timer.nsecsElapsed();
        // Column and row come from the same index: in 12 columns of 128 by 128, picture 13 is in
        // the second column and second row, at 144, 144.
        painter.drawImage(GAP + i % columns * (size.width() + GAP), GAP + i / columns * (size.height() + GAP), picture);
    }
    sheet.save(folder + "/art-" + name + ".png");
    const double milliseconds = double(nanoseconds) / 1e6 / double(paths.size());
    QTextStream(stdout) << QString("%1 %2 wide %3 ms each\n").arg(name, -16).arg(size.width(), 4).arg(milliseconds, 6, 'f', 2);
}

QStringList All(const char* section, const QString& path) {
    QStringList paths;
    for (auto& entry : Pictures::Section(section)) paths << path + entry.name;
    return paths;
}

}

int main(int argc, char** argv) {
    // Must come before QGuiApplication, which chooses its platform when it is made. With offscreen
    // the tool also runs where there is no display.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QGuiApplication app(argc, argv);
    const QString folder = AskForFolder(app, "All the game's pictures, a sheet for each kind, and what one of them takes to draw.", "Where the sheets go.");
    QDir().mkpath(folder);
    QStringList crests, grounds;
    for (auto& logo : Art::Logos()) crests << "gfx/teams/ic_team_" + logo;
    // Five kinds for each of five numbers, 25 pictures; those of one number follow each other.
    for (int i = 1; i <= 5; ++i)
        for (auto* kind : {"stadiums", "gridirons", "ballparks", "rinks", "courts"}) grounds << QString("gfx/%1/stadium_%2").arg(kind).arg(i);
    const QStringList faces = All("avatars", "gfx/portraits/man/");
    const QStringList singlets = All("avatars", "gfx/portraits/singlet/");
    const QStringList caps = All("avatars", "gfx/portraits/cap/");
    const QStringList cities = All("cities", "gfx/cities/city_") + All("countries", "gfx/countries/country_");

    WriteSheet(folder, "crests", crests, {128, 128}, 12);
    // The small sheets ask Art::Draw for the small size itself, so they show what is drawn at 28
    // pixels and not a big picture scaled down.
    WriteSheet(folder, "crests-small", crests, {28, 28}, 24);
    WriteSheet(folder, "portraits", faces, {128, 128}, 12);
    WriteSheet(folder, "singlets", singlets, {128, 128}, 12);
    WriteSheet(folder, "caps", caps, {128, 128}, 12);
    WriteSheet(folder, "glyphs", All("glyphs", "gfx/glyphs/"), {96, 96}, 12);
    WriteSheet(folder, "diamond", {"gfx/diamonds/diamond"}, {640, 547}, 1);
    WriteSheet(folder, "portraits-small", faces, {44, 44}, 24);
    WriteSheet(folder, "cities", cities, {224, 126}, 12);
    WriteSheet(folder, "grounds", grounds, {640, 360}, 3);
}
