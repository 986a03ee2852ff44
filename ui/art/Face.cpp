/*
 * Holds a face as one index per part, in the order of the enum, and turns it into a string of
 * base-36 digits and back. Face::Invent makes one up from name, sex and age: the name feeds the
 * dice, and the age only changes what is done with the throws. The indices point into the sections
 * of Pictures, so reordering a section changes the faces behind the same digits.
 */
#include "Face.h"
#include "Drawing.h"
#include "Pictures.h"

namespace {

// Where the choices of each part are found.
constexpr const char* SECTIONS[] = {"bodies", "skins", "jaws",    "eyes",    "irises", "brows", "noses", "mouths",
                                    "hair",   "hair_colors", "beards", "glasses", "extras", "years", "shirts"};
// Checks the number only; the order has to be kept like the enum's by hand.
static_assert(std::size(SECTIONS) == Face::PARTS);

// What goes together: up to a skin, the colours of hair and eyes.
struct Complexion {
    int lastSkin, firstHair, hairColors, irises;
    bool isCurly;
};
// Skins 0 to 2 take hair colours 1 to 7, skins 3 and 4 take 0 to 3, and 5 to 8 take 0 and 1. The
// limits must ascend and reach the highest skin below, as Invent uses the first match without
// asking whether there is one.
constexpr Complexion COMPLEXIONS[] = {{2, 1, 7, 6, false}, {4, 0, 4, 4, false}, {8, 0, 2, 2, true}};
constexpr int SKINS_AMONG_PLAYERS[] = {0, 1, 1, 2, 2, 3, 3, 4, 5, 6, 7, 8}, BLEACHED = 4;

struct Tastes {
    QStringList brows, mouths, hair, curls, extras;
};

const Tastes& TastesOf(bool isFemale) {
    static const Tastes MEN{
        {"soft", "straight", "arched", "full"},
        {"smile", "calm", "laugh", "smirk"},
        {"buzz", "crop", "side", "quiff", "slick", "curly_top", "top_knot", "shoulder", "swept_up", "spiky", "curtains"},
        {"none", "buzz", "crop", "curly_top", "afro", "high_top", "cornrows", "twists", "locs"},
        {"studs", "freckles", "headband", "tape"},
    };
    static const Tastes WOMEN{
        {"soft", "arched", "slim"},
        {"smile", "calm", "full", "full_laugh"},
        {"ponytail", "bun", "bob", "long", "waves", "pixie", "fringe", "braids", "big_curls", "slick"},
        {"ponytail", "bun", "braids", "puffs", "big_curls", "box_braids", "afro", "cornrows", "headscarf"},
        {"studs", "hoops", "freckles", "headband"},
    };
    return isFemale ? WOMEN : MEN;
}

// A missing name gives the number of choices, one past the last, so the names used here must be in
// their sections.
int IndexOf(Face::Part part, const QString& name) {
    const auto& choices = Face::Choices(part);
    return int(std::ranges::find(choices, name, &Pictures::Entry::name) - choices.begin());
}

}

const std::vector<Pictures::Entry>& Face::Choices(Part part) { return Pictures::Section(SECTIONS[part]); }

Face::Face(const QString& digits) {
    // Missing or unreadable digits give 0, and too high ones wrap: with 5 choices, "7" means 2.
    for (int i = 0; i < PARTS; ++i) choices[i] = std::max(0, digits.mid(i, 1).toInt(nullptr, 36)) % int(Choices(Part(i)).size());
}

QString Face::ToString() const {
    QString digits;
    // This is one character per part only as long as no section has more than 36 choices.
    for (const int choice : choices) digits += QString::number(choice, 36);
    return digits;
}

// All chances are taken in the same order at every age, so that a player stays the same while he grows older.
Face Face::Invent(const QString& name, bool isFemale, int age) {
    NameDice dice(name);
    const auto happens = [&](int percent) { return dice.Next() < percent; };
    const auto choose = [&](Part part, const QStringList& names) { return IndexOf(part, names[dice.Next() % names.size()]); };

    Face face("");
    face.choices[Body] = dice.Next() % WOMEN_FROM + (isFemale ? WOMEN_FROM : 0);
    face.choices[Skin] = SKINS_AMONG_PLAYERS[dice.Next() % std::size(SKINS_AMONG_PLAYERS)];
    const Complexion& complexion = *std::ranges::find_if(COMPLEXIONS, [&](auto& one) { return face.choices[Skin] <= one.lastSkin; });
    face.choices[HairColor] = complexion.firstHair + dice.Next() % complexion.hairColors;
    face.choices[Iris] = dice.Next() % complexion.irises;
    for (const Part part : {Jaw, Eyes, Nose}) face.choices[part] = dice.Next() % int(Choices(part).size());
    const Tastes& tastes = TastesOf(isFemale);
    face.choices[Brows] = choose(Brows, tastes.brows);
    face.choices[Mouth] = choose(Mouth, tastes.mouths);
    face.choices[Hair] = choose(Hair, complexion.isCurly ? tastes.curls : tastes.hair);
    if (happens(BLEACHED)) face.choices[HairColor] = IndexOf(HairColor, "honey");

    const int beard = choose(Beard, {"stubble", "stubble", "short", "short", "circle", "goatee", "moustache", "long"});
    // The throw stands before !isFemale, so women use it up too; the other way round, && would
    // skip it and shift the later throws.
    const bool hasBeard = happens(65) && !isFemale, growsBald = happens(25) && !isFemale;
    // A man with a long beard to come has none at 20, stubble at 22 and all of it from 24.
    if (hasBeard) face.choices[Beard] = age < 21 ? IndexOf(Beard, "none") : age < 24 ? IndexOf(Beard, "stubble") : beard;
    const int extra = choose(Extra, tastes.extras);
    if (happens(20)) face.choices[Extra] = extra;
    // The throw for the shape may be skipped, as no other follows it.
    if (happens(5)) face.choices[Glasses] = choose(Glasses, {"round", "square"});

    if (growsBald && age >= 30) face.choices[Hair] = IndexOf(Hair, age < 36 ? "receding" : "none");
    if (age >= 48) face.choices[HairColor] = IndexOf(HairColor, age < 62 ? "grey" : "white");
    face.choices[Years] = IndexOf(Years, age < 20 ? "rosy" : age < 30 ? "plain" : age < 35 ? "laugh_lines" : "tired");
    return face;
}
