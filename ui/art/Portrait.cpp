/*
 * Builds a portrait from the digits of a face by layering symbols from the tables, all coloured
 * through one set of tones. DrawFace makes the Face, then a Portrait, which works out its measures
 * and colours on construction and draws once. Draw goes from back to front: rear hair, shirt,
 * head, beard, features, front hair, cap, glasses. The measures neck, arm, jaw and chin tie the
 * layers together, so that shirt, shadows and beard fit each body and jaw.
 */
#include "Drawing.h"
#include "Face.h"
#include "Painters.h"

// Drawn around the axis x = 0 in the units of pictures.txt. The light comes from the left.

namespace {

// Ends at 55 104, where the text of the jaw goes on. The member chin measures the jaw from the
// same point, so both must move together.
constexpr const char* SKULL = "M0 40C32 40 55 64 55 104";
constexpr const char* FULL_LIPS = "l=M0 160C3 157 7 156 16 163C10 173 4 174 0 174";
constexpr QStringView SHADED_SIDE = u"M6 -10C34 40 42 70 43 116C44 160 50 200 40 260L200 260L200 -10Z";
constexpr QStringView SHINE = u"M-52 96C-54 60 -34 36 2 32C-24 44 -41 62 -43 96Z";
constexpr QStringView BELOW_CAP = u"M-66 84L66 84L120 260L-120 260Z";
// These are positions in the table of beards, so reordering that table changes what DrawBeard and
// DrawMouth do.
constexpr int STUBBLE = 1, SHORT_BEARD = 2, LONG_BEARD = 3, CIRCLE_BEARD = 6;

class Portrait {
public:
    Portrait(QPainter& painter, const Face& face, const QColor& club, Painters::Dress dress)
        : drawing(painter), face(face), club(club), hasBareArms(dress == Painters::Dress::Singlet), hasPads(dress == Painters::Dress::Pads),
          hasCap(dress == Painters::Dress::Cap) {}

    void Draw() {
        const auto& hairstyle = Parts(Face::Hair);
        // Under a cap, hair is clipped to what lies below y = 84, or it would stick out above the
        // crown.
        const auto wear = [&](const auto& draw) { hasCap ? drawing.Within(PathOf(BELOW_CAP), draw) : draw(); };
        wear([&] { drawing.Symbol(hairstyle[0], tones); });
        DrawShirt();
        // The last part is the front hair. A hairstyle with one part has the same text as first
        // and last, and is drawn both behind and in front.
        DrawHead(hairstyle.back());
        DrawBeard();
        DrawEyes();
        drawing.Shape(Text(Face::Nose), soft);
        DrawMouth();
        wear([&] { DrawHair(hairstyle.back()); });
        if (hasCap) DrawCap();
        for (const auto part : {Face::Extra, Face::Glasses}) drawing.Symbol(Text(part), tones);
    }

private:
    const std::vector<QString>& Parts(Face::Part part) const { return face.Choice(part).parts; }
    const QString& Text(Face::Part part) const { return Parts(part)[0]; }

    // The same colours in another light.
    Tones In(const QColor& light, double share) const {
        Tones lit = tones;
        for (auto& tone : lit) tone.color = Mix(tone.color, light, share);
        return lit;
    }

    void DrawShirt() {
        const QString shoulders = hasPads ? "=M0 198L%1 199C%2 192 %3 190 %4 208C%5 222 %6 238 %7 250L0 250"
                                          : "=M0 200L%1 204C%2 213 %3 214 %4 228C%5 235 %6 241 %7 250L0 250";
        // With neck 27 and arm 104 the numbers are 33, 47, 78, 96, 106, 110 and 112, so the plain
        // outline starts "=M0 200L33 204C47 213 78 214 96 228".
        const QPainterPath shirt = PathOf(shoulders.arg(neck + 6).arg(neck + 20).arg(arm - 26).arg(arm - 8).arg(arm + 2).arg(arm + 6).arg(arm + 8));
        const auto& cut = Parts(Face::Shirt);
        const auto& singlet = Pictures::Section("singlets")[0].parts;
        const auto wear = [&] {
            drawing.Symbol(cut[0], tones);
            drawing.Shape("M58 200C74 214 78 230 80 260L130 260L130 200Z", QColor(11, 15, 36, 40));
        };
        // With bare arms the same outline is painted as skin, and the singlet is laid over it
        // below.
        drawing.Shape(shirt, hasBareArms ? skin : club);
        drawing.Within(shirt, [&] {
            if (!hasBareArms) wear();
            if (hasPads) DrawPads();
            if (!hasBareArms) return;
            drawing.Shape("M66 200C84 214 90 230 92 260L130 260L130 200Z", shade);
            // The singlet is drawn for an arm of 104 and the collars for a neck of 27; an arm of
            // 91 stretches it by 0.875.
            drawing.Stretch(arm / 104.0, [&] {
                const QPainterPath torso = PathOf(singlet[0]);
                drawing.Shape(torso, club);
                drawing.Within(torso, wear);
                drawing.Symbol(singlet[1], tones);
            });
        });
        drawing.Stretch(neck / 27.0, [&] { drawing.Symbol(hasBareArms ? singlet[2] : cut[1], tones); });
        if (hasCap) drawing.Symbol(Pictures::Section("caps")[0].parts[3], tones);
        // A neck of 27 and a chin at 184 give a shadow down to 202. DrawHead later covers all that
        // lies behind the jaw, so the shadow shows on the neck alone.
        const QString belowChin = QString("=M0 150L%1 150L%1 %2C%3 %4 10 %5 0 %5");
        drawing.Shape(belowChin.arg(neck).arg(chin - 2).arg(neck - 6).arg(chin + 13).arg(chin + 18), shade);
    }

    // Their edge shows through the shirt, and the sleeves hang from it.
    void DrawPads() {
        const QString edge = QString("M%1 198C%2 212 %3 228 %3 252").arg(arm - 36).arg(arm - 24).arg(arm - 22);
        drawing.Both([&] {
            drawing.Line(edge, QColor(11, 15, 36, 70), 3);
            drawing.Shape(QString("M%1 196C%2 190 %3 194 %4 206C%3 200 %2 198 %1 202Z").arg(arm - 34).arg(arm - 26).arg(arm - 12).arg(arm - 6), QColor(255, 255, 255, 70));
        });
    }

    void DrawCap() {
        const auto& cap = Pictures::Section("caps")[0].parts;
        const QPainterPath crown = PathOf(cap[0]);
        drawing.Shape(crown, club);
        drawing.Within(crown, [&] {
            drawing.Shape("M14 0C44 30 52 60 50 110L90 110L90 0Z", QColor(11, 15, 36, 40));
            drawing.Symbol(cap[1], tones);
        });
        drawing.Symbol(cap[2], tones);
    }

    void DrawHead(const QString& hairstyle) {
        drawing.Both([&] { // ears
            drawing.Disc(56, 122, 9, skin, 13);
            drawing.Disc(57, 122, 4.5, shade, 8);
        });
        const QPainterPath head = PathOf("=" + (SKULL + jaw));
        drawing.Shape(head, skin);
        drawing.Within(head, [&] {
            drawing.Shape(QString("M0 30C28 50 44 76 44 112C44 146 30 %1 0 %2L70 210L70 30Z").arg(chin - 14).arg(chin), shade);
            // The front hair, moved down by 5 and mixed wholly into the shade, casts a shadow on
            // the forehead. The clip keeps it on the head.
            drawing.Place(1, 5, 1, [&] { drawing.Symbol(hairstyle, In(shade, 1)); });
        });
        drawing.Symbol(Text(Face::Years), tones);
    }

    void DrawHair(const QString& hairstyle) {
        drawing.Symbol(hairstyle, tones);
        // Drawing the same hair again inside a clip changes the hair alone; a translucent shape
        // would tint the skin beside it too.
        drawing.Within(PathOf(SHADED_SIDE), [&] { drawing.Symbol(hairstyle, In("#3a1420", 0.24)); });
        drawing.Within(PathOf(SHINE), [&] { drawing.Symbol(hairstyle, In(WHITE, 0.08)); });
    }

    void DrawBeard() {
        // The beard's text has a gap for the jaw, so that it follows the outline of this face. The
        // copy is needed because replace changes the text in place.
        const QString beard = QString(Text(Face::Beard)).replace("{jaw}", jaw);
        DrawHair(beard);
        if (face[Face::Beard] == LONG_BEARD) drawing.Place(0, 18, 1, [&] { DrawHair(beard); });
    }

    void DrawEyes() {
        const auto& eye = Parts(Face::Eyes);
        // The third part is the radius of the iris; 4 gives a pupil of 2.2.
        const double iris = eye[2].toDouble();
        const QColor lash = Mix(skin, "#140a0a", 0.85);
        const QColor brow = Brightness(hair) > 0.5 ? Mix(hair, "#4a2c1a", 0.6) : Mix(hair, "#140a0a", 0.3);
        drawing.Both([&] {
            drawing.Place(24, 122, 1, [&] {
                drawing.Shape(eye[0], Mix(WHITE, skin, 0.12));
                drawing.Disc(0, -0.5, iris, Text(Face::Iris));
                drawing.Disc(0, -0.5, iris * 0.55, "#140e0d");
                drawing.Line(eye[1], lash, 3.8);
                if (isWoman) drawing.Line("M11 -2L17 -6", lash, 3);
            });
            drawing.Place(24, 103, isWoman ? 0.88 : 1, [&] { drawing.Shape(Text(Face::Brows), brow); });
        });
        // These stay outside Both because they are not mirrored: each sits 2.4 to the right of its
        // eye's centre, at 24 + 2.4 and -24 + 2.4.
        for (const double x : {-21.6, 26.4}) drawing.Disc(x, 119, 1.7, WHITE); // the light in both
    }

    // A beard hides the line on the chin, and a mere mouth line would drown in a full one.
    void DrawMouth() {
        QString mouth = Text(Face::Mouth);
        const int beard = face[Face::Beard];
        // A text that starts with "e" is a mere line. "e=A;n=B" is cut to "e=A" under any beard
        // beyond stubble, and three of the beards get full lips below it.
        if (beard > STUBBLE && mouth.startsWith('e')) {
            if (beard == SHORT_BEARD || beard == LONG_BEARD || beard == CIRCLE_BEARD) drawing.Symbol(FULL_LIPS, tones);
            mouth = mouth.section(';', 0, 0);
        }
        drawing.Symbol(mouth, tones);
    }

    Drawing drawing;
    // Borrowed, so the face must outlive the portrait, as the local one in DrawFace does.
    const Face& face;
    const QColor club;
    const bool hasBareArms, hasPads, hasCap;
    // From here on members are computed from those above them, so their order matters: chin needs
    // jaw, shade needs skin and dusk, and tones needs nearly all.
    const bool isWoman = face[Face::Body] >= Face::WOMEN_FROM;
    const int neck = Parts(Face::Body)[0].section(' ', 0, 0).toInt(), arm = Parts(Face::Body)[0].section(' ', 1).toInt();
    const QString jaw = Text(Face::Jaw);
    // The height at which the jaw's path stops, so each jaw in the table has to end at the chin.
    const double chin = PathOf("M55 104" + jaw).currentPosition().y();

    const QColor skin = Text(Face::Skin), hair = Text(Face::HairColor);
    const double dusk = 1 - Brightness(skin);
    // Darker skin takes a stronger shade: brightness 0.9 gives a share of 0.142, and 0.3 gives
    // 0.214.
    const QColor shade = Mix(skin, "#52131f", 0.13 + 0.12 * dusk), soft = Mix(skin, "#52131f", 0.2 + 0.12 * dusk);
    const Tones tones{
        {'h', {hair, 11}},
        {'b', {Shadow(hair, 0.25)}},
        {'f', {Mix(hair, skin, 0.42)}},
        {'s', {Mix(hair, skin, 0.6)}},
        {'v', {Mix(hair, skin, 0.4), 2.4}},
        {'x', {Mix(hair, WHITE, 0.16), 4}},
        {'k', {skin}},
        {'l', {isWoman ? Mix(skin, "#b02a44", 0.42) : Mix(skin, "#a5484a", 0.4)}},
        {'e', {Mix(skin, "#3a0d14", 0.55), 3.6}},
        {'n', {soft, 2.6}},
        {'w', {"#fdf8f2"}},
        {'r', {"#6b1f2a"}},
        {'a', {"#1d2027", 3.6}},
        {'g', {"#f3c552", 3}},
        {'c', {club, 8}},
        {'i', {Shadow(club, 0.4), 3}},
        {'p', {Brightness(club) < 0.8 ? Mix(club, WHITE, 0.88) : Shadow(club, 0.7)}},
        {'u', {Mix(skin, "#e0484f", 0.06 + 0.16 * (1 - dusk))}},
    };
};

}

void Painters::DrawFace(QPainter& painter, const QString& digits, const QColor& club, Dress dress) {
    Face face(digits);
    // A whole club wears the same shirt.
    if (digits.size() <= Face::Shirt) face.Choose(Face::Shirt, NameDice(club.name()).Next() % int(Face::Choices(Face::Shirt).size()));
    // Puts the axis x = 0 in the middle of the square. The shirt ends at 250 * 1.07 - 8 = 259.5,
    // just past the lower edge at 256, so no gap shows.
    Drawing(painter).Place(128, -8, 1.07, [&] { Portrait(painter, face, club, dress).Draw(); });
}
