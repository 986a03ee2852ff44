/*
 * Checks that pictures and faces depend on nothing but what is passed in. Art::Draw makes an image
 * from a path, a colour and a size; the same input must give the same pixels, and another path or
 * colour must give others. Paths it does not know still yield an image of the size asked for.
 * Face::Invent does the like from an id, a flag and an age, and its result can be written as text
 * and read back.
 */
#include "Art.h"
#include "Face.h"

#include <gtest/gtest.h>
#include <QHash>

const QColor CLUB("#1f5fb0");

TEST(ArtTest, GivesEveryNameAPictureOfItsOwn) {
    QStringList paths;
    for (auto& logo : Art::Logos()) paths << "gfx/teams/ic_team_" + logo;
    for (int i = 0; i < 54; ++i) paths << QString("gfx/portraits/man/avatar_man_%1").arg(i);
    for (int i = 0; i < 27; ++i) paths << QString("gfx/portraits/female/avatar_female_%1").arg(i);
    for (auto* ground : {"stadiums", "rinks", "courts"})
        for (int i = 1; i <= 5; ++i) paths << QString("gfx/%1/stadium_%2").arg(ground).arg(i);
    paths << "gfx/portraits/singlet/avatar_man_0";
    // The last two are names that Art must not know. Their ending tells them apart in the check
    // below, yet they too need pictures that differ.
    for (auto* city : {"london", "porto", "elsewhere", "nowhere"}) paths << QString("gfx/cities/city_") + city;

    // Keyed by the pixels themselves, so a second path with an equal picture is found and the
    // first can be named.
    QHash<QByteArray, QString> seen;
    for (auto& path : paths) {
        EXPECT_EQ(Art::Knows(path), !path.endsWith("where")) << qPrintable(path);
        const QImage picture = Art::Draw(path, CLUB, {64, 64});
        const QByteArray pixels(reinterpret_cast<const char*>(picture.constBits()), picture.sizeInBytes());
        EXPECT_FALSE(seen.contains(pixels)) << qPrintable(path) << " looks like " << qPrintable(seen[pixels]);
        seen[pixels] = path;
        EXPECT_EQ(picture, Art::Draw(path, CLUB, {64, 64})) << qPrintable(path);
        EXPECT_NE(picture, Art::Draw(path, "#c8102e", {64, 64})) << qPrintable(path) << " does not wear the club's colour";
    }
}

TEST(ArtTest, DrawsWhateverItIsAskedFor) {
    for (auto* path : {"", "gfx/teams/", "gfx/teams/ic_team_wolf_-9", "gfx/portraits/kit/", "gfx/portraits/kit/zzzzzzzzzzzzzzzzzzzz",
                       "gfx/portraits/kit/-é!", "gfx/stadiums/stadium_-1", "gfx/stadiums/stadium_99", "gfx/countries/country_"})
        EXPECT_EQ(Art::Draw(path, {}, {40, 30}).size(), QSize(40, 30)) << path;
    // A height of 0 is worked out from the width at 16 to 9: 320 * 9 / 16 = 180.
    EXPECT_EQ(Art::Draw("gfx/cities/city_rome", CLUB, {320, 0}).size(), QSize(320, 180));
}

TEST(FaceTest, StaysTheSamePersonWhileHeGrowsOlder) {
    const Face young = Face::Invent("player-1", false, 18), old = Face::Invent("player-1", false, 33);
    EXPECT_NE(young.ToString(), old.ToString());
    // These parts stay the same at 18 and 33, though the whole text differs, so age shows in other
    // parts.
    for (const auto part : {Face::Body, Face::Skin, Face::Jaw, Face::Eyes, Face::Nose, Face::HairColor}) EXPECT_EQ(young[part], old[part]);
    EXPECT_EQ(Face(old.ToString()).ToString(), old.ToString());
    EXPECT_GE(Face::Invent("player-1", true, 18)[Face::Body], Face::WOMEN_FROM);
}
