// Writes the game's pictures to a folder: one sheet for each kind, to look at while new ones are made.
#include "ArtProvider.h"
#include "Pictures.h"

#include <QDir>
#include <QGuiApplication>
#include <QPainter>
#include <QTextStream>

namespace {

constexpr const char* CLUBS[] = {"c8102e", "1f5fb0", "0b7a4b", "f2b61c", "6a3fa0", "e8702a", "1b2f5b", "3fa7d6", "7a1f3d", "14181f", "f4f4f0"};

void WriteSheet(const QString& path, const QStringList& addresses, const QSize& size, int columns) {
    constexpr int GAP = 8;
    const int rows = int(addresses.size() + columns - 1) / columns;
    QImage sheet(columns * (size.width() + GAP) + GAP, rows * (size.height() + GAP) + GAP, QImage::Format_RGB32);
    sheet.fill(Qt::white);
    QPainter painter(&sheet);
    for (int i = 0; i < addresses.size(); ++i) {
        const QString club = CLUBS[i % std::size(CLUBS)];
        painter.drawImage(GAP + i % columns * (size.width() + GAP), GAP + i / columns * (size.height() + GAP),
                          ArtProvider::Draw(addresses[i] + "?club=" + club, size));
    }
    sheet.save(path);
}

}

int main(int argc, char** argv) {
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QGuiApplication app(argc, argv);
    if (argc != 2) {
        QTextStream(stderr) << "usage: pictures DIR\n";
        return 1;
    }
    const QString folder = QString(argv[1]) + "/";
    QDir().mkpath(folder);
    const auto all = [](const char* section, const QString& address) {
        QStringList addresses;
        for (auto& entry : Pictures::Section(section)) addresses << address + entry.name;
        return addresses;
    };
    QStringList crests = all("emblems", "gfx/teams/ic_team_"), stadiums;
    for (int i = 1; i <= 12; ++i) crests << "gfx/teams/ic_team_simple_" + QString::number(i);
    for (int i = 1; i <= 5; ++i) stadiums << "gfx/stadiums/stadium_" + QString::number(i);
    WriteSheet(folder + "crests.png", crests, {128, 128}, 12);
    WriteSheet(folder + "portraits.png", all("avatars", "gfx/avatars/"), {128, 128}, 12);
    WriteSheet(folder + "cities.png", all("cities", "gfx/cities/city_"), {224, 126}, 12);
    WriteSheet(folder + "stadiums.png", stadiums, {480, 270}, 3);
}
