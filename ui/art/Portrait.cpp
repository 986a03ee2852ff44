#include "Art.h"
#include "Drawing.h"
#include "Pictures.h"

// Drawn around the axis x = 0: skull top y 40, brows 103, eyes 122, nose 145, mouth 162, chin 181 to 197, shoulders 205.

namespace {

constexpr const char* SKINS[] = {"#f8dcc9", "#f0c6a8", "#e5b18d", "#d79f73", "#c48a5e", "#ab7149", "#915a3a", "#784832", "#62392a"};
constexpr const char* HAIR_COLORS[] = {"#1d1a20", "#35261f", "#50362a", "#73492e", "#9a5330", "#bd753b", "#cd9f5f", "#e6c98f", "#8d8b8f", "#dcd8d2"};
constexpr const char* IRISES[] = {"#2a1a14", "#4d3020", "#70502c", "#55704c", "#47769c", "#71899a"};

struct Body { int neck, shoulders; };
constexpr Body BODIES[] = {{27, 104}, {31, 108}, {24, 97}, {20, 88}, {22, 93}, {19, 84}};       // three of men, three of women
constexpr int WOMEN_FROM = 3, SHIRTS = 6;

constexpr const char* SKULL = "M0 40C32 40 55 64 55 104";
constexpr const char* FULL_LIPS = "l=M0 160C3 157 7 156 16 163C10 173 4 174 0 174";
constexpr int LONG_BEARD = 3;

// In the order of the digits.
struct Face {
    int body, skin, jaw, eyes, iris, brows, nose, mouth, hair, hairColor, beard, glasses, extra, age, shirt;

    explicit Face(const QString& digits) {
        const auto count = [](const char* section) { return int(Pictures::Section(section).size()); };
        const std::pair<int*, int> parts[] = {
            {&body, int(std::size(BODIES))}, {&skin, int(std::size(SKINS))}, {&jaw, count("jaws")}, {&eyes, count("eyes")},
            {&iris, int(std::size(IRISES))}, {&brows, count("brows")}, {&nose, count("noses")}, {&mouth, count("mouths")},
            {&hair, count("hair")}, {&hairColor, int(std::size(HAIR_COLORS))}, {&beard, count("beards")}, {&glasses, count("glasses")},
            {&extra, count("extras")}, {&age, count("ages")}, {&shirt, SHIRTS}};
        for (int i = 0; auto [part, choices] : parts) *part = digits.mid(i++, 1).toInt(nullptr, 36) % choices;
    }
};

QString Text(const char* section, int index) { return Pictures::Section(section)[index].text(); }

void DrawTorso(Drawing& drawing, const Face& face, const QColor& skin, const Tones& tones) {
    enum { RoundCollar, VNeck, Polo, OtherSleeves, CentreBand, Stripes };
    const auto [neck, arm] = BODIES[face.body];
    const auto path = [](QString text, auto... numbers) {
        ((text = text.arg(numbers)), ...);
        return text;
    };
    const QString arms = path("C%1 213 %2 214 %3 228C%4 235 %5 241 ", neck + 20, arm - 26, arm - 8, arm + 2, arm + 6) + path("%1 248", arm + 8);

    drawing.Symbol(path("c=M0 205L%1 204", neck + 6) + arms + "L0 248", tones);
    if (face.shirt == OtherSleeves)
        drawing.Symbol(path("i*M%1 204", neck + 6) + arms + path("L%1 248C%2 240 %3 222 %4 204Z", arm - 30, arm - 32, neck + 24, neck + 6), tones);
    if (face.shirt == CentreBand) drawing.Symbol("p=M0 205L15 205L15 248L0 248", tones);
    if (face.shirt == Stripes)
        for (auto [x, y] : {std::pair(6, 205), std::pair(32, 214), std::pair(58, 220)})
            drawing.Symbol(path("p*M%1 %2L%3 %2L%3 248L%1 248Z", x, y, x + 13), tones);

    QString inside = path("C%1 222 12 229 0 229", neck + 2), outside = path("C%1 229 14 236 0 236", neck + 7);
    if (face.shirt == VNeck) inside = "L0 238", outside = "L0 250";
    if (face.shirt == Polo) inside = "L0 228", outside = "L0 236";
    const bool hasContrast = face.shirt == VNeck || face.shirt == Polo || face.shirt == OtherSleeves;
    drawing.Symbol((hasContrast ? "p" : "i") + path("=M0 200L%1 205L%2 208", neck + 9, neck + 16) + outside, tones);
    if (face.shirt == Polo) drawing.Symbol(path("p*M%1 199L%2 209L22 242L0 228Z", neck + 5, neck + 18), tones);
    drawing.Shape(path("=M0 150L%1 150L%1 190C%1 199 %2 202 %3 205", neck, neck + 4, neck + 9) + inside, skin);
}

}

void Art::DrawPortrait(QPainter& painter, const QString& digits, const QColor& club) {
    const Face face(digits);
    const bool isWoman = face.body >= WOMEN_FROM;
    const QColor skin = SKINS[face.skin], hair = HAIR_COLORS[face.hairColor];
    const double dusk = 1 - Brightness(skin);
    const QColor shade = Mix(skin, "#52131f", 0.13 + 0.12 * dusk), soft = Mix(skin, "#52131f", 0.2 + 0.12 * dusk), lash = Mix(skin, "#140a0a", 0.85);
    const Tones tones{
        {'h', {hair, 11}},
        {'b', {Shadow(hair, 0.25)}},
        {'f', {Mix(hair, skin, 0.42)}},
        {'s', {Mix(hair, skin, 0.6)}},
        {'v', {Mix(hair, skin, 0.4), 2.4}},
        {'x', {Mix(hair, WHITE, 0.16), 4}},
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
    const QString jaw = Text("jaws", face.jaw);
    const auto& hairstyle = Pictures::Section("hair")[face.hair].parts;
    const int neck = BODIES[face.body].neck, chin = int(PathOf("M55 104" + jaw).currentPosition().y());

    Drawing drawing(painter);
    drawing.Place(PORTRAIT_SIZE / 2, -8, 1.07, [&] {
        drawing.Symbol(hairstyle[0], tones);
        DrawTorso(drawing, face, skin, tones);
        drawing.Shape(QString("=M0 150L%1 150L%1 %2C%3 %4 10 %5 0 %5").arg(neck).arg(chin - 2).arg(neck - 6).arg(chin + 13).arg(chin + 18), shade);
        drawing.Both([&] {                              // ears
            drawing.Disc(56, 122, 9, skin, 13);
            drawing.Disc(57, 122, 4.5, shade, 8);
        });
        drawing.Shape("=" + (SKULL + jaw), skin);
        drawing.Shape(SKULL + jaw + QString("C30 %1 44 146 44 112C44 76 28 50 0 40Z").arg(chin - 14), shade);

        drawing.Symbol(Text("ages", face.age), tones);
        const auto drawBeard = [&] { drawing.Symbol(Text("beards", face.beard).replace("{jaw}", jaw), tones); };
        drawBeard();
        if (face.beard == LONG_BEARD) drawing.Place(0, 18, 1, drawBeard);

        const auto& eye = Pictures::Section("eyes")[face.eyes].parts;
        const double iris = eye[2].toDouble();
        const QColor brow = Brightness(hair) > 0.5 ? Mix(hair, "#4a2c1a", 0.6) : Mix(hair, "#140a0a", 0.3);
        drawing.Both([&] {
            drawing.Place(24, 122, 1, [&] {
                drawing.Shape(eye[0], Mix(WHITE, skin, 0.12));
                drawing.Disc(0, -0.5, iris, IRISES[face.iris]);
                drawing.Disc(0, -0.5, iris * 0.55, "#140e0d");
                drawing.Line(eye[1], lash, 3.8);
                if (isWoman) drawing.Line("M11 -2L17 -6", lash, 3);
            });
            drawing.Place(24, 103, isWoman ? 0.88 : 1, [&] { drawing.Shape(Text("brows", face.brows), brow); });
        });
        for (const double x : {-21.6, 26.4}) drawing.Disc(x, 119, 1.7, WHITE);      // the light in both eyes
        drawing.Shape(Text("noses", face.nose), soft);

        // A beard hides the line on the chin, and a mere mouth line would drown in a full one.
        QString mouth = Text("mouths", face.mouth);
        const bool isFullBeard = face.beard == 2 || face.beard == 3 || face.beard == 6;
        if (face.beard > 1 && mouth.startsWith('e')) mouth = (isFullBeard ? QString(FULL_LIPS) + ";" : "") + mouth.section(';', 0, 0);
        for (auto& symbol : {mouth, hairstyle.back(), Text("extras", face.extra), Text("glasses", face.glasses)}) drawing.Symbol(symbol, tones);
    });
}
