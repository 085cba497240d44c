#include "media/parts/Ranks.h"

#include "media/paint/Text.h"

namespace art {

static const Hue hues[] = {{0xff7a6a, 0xd81f3c, 0x6a0a2c}, {0xc48aff, 0x7a2ee0, 0x34107a}, {0x7af0c0, 0x12a070, 0x064a44},
                           {0x8ac8ff, 0x1f6ee8, 0x0e2a80}, {0xffc46a, 0xe87a1a, 0x7a2c0a}, {0xf0ff9a, 0x98c418, 0x3c560a}};
// The letter Q is an O with the same tail in every typeface.
static const char* const texts[] = {"A", "K", "O", "J", "10", "9"};
constexpr int ace = 0, queen = 2, jack = 3, nine = 5;
constexpr Size room{120, 105};  // letters are smaller than the pictures on the reels

// ---------------------------------------------------------------- letters in type

// In the typeface `romance` the K looks like an R, so another typeface replaces all its letters. In `sweet` only the A
// is replaced, since it looks like an arch.
static const char* readable(int rank, const Typeface& face) {
    const std::string_view ranks = face.rankFace;
    if (ranks == typeface::romance.rankFace) return "Vollkorn Black Italic";
    return ranks == typeface::sweet.rankFace && rank == ace ? typeface::sport.rankFace : face.rankFace;
}

// The tail of the Q, from inside the bowl across its rim. The tail must be clear in every typeface.
static Shape tailOf(const Area& bowl) {
    const Point middle = bowl.middle();
    return strand({middle + Point{bowl.w * .08, bowl.h * .14}, middle + Point{bowl.w * .3, bowl.h * .34},
                   middle + Point{bowl.w * .52, bowl.h * .46}}, 16, 21);
}

// Sets a letter in type, as large as it fits and with thickened strokes. Returns the area of its ink.
static Area typed(Layer& sheet, int rank, const Typeface& face) {
    // The typeface `brush` has a 9 that looks like a 2, so a turned 6 replaces it.
    const bool turns = rank == nine && face.rankFace == std::string_view(typeface::brush.rankFace);
    const std::string text = turns ? "6" : texts[rank];
    const bool two = text.size() > 1;
    const double narrowing = two ? .84 : 1;  // moves the two figures of the 10 closer together
    Font font{readable(rank, face), 128, two ? 2 * face.swell - 11 : 0.};
    Area ink = inkOf(text, font);
    const bool leans = std::string_view(font.face).ends_with("Italic");
    if (rank == jack && ink.w < (leans ? .7 : .52) * ink.h) {  // a slender J would look like a 1
        font.face = leans ? "Roboto Slab Bold Italic" : typeface::saloon.rankFace;
        ink = inkOf(text, font);
    }
    const double zoom = std::min((room.h - 2 * face.swell) / ink.h, (room.w - 2 * face.swell) / (ink.w * narrowing));
    font.size *= zoom;
    font.track *= zoom;
    const double baseLine = symbolHeight / 2 - (ink.y + ink.h / 2) * zoom;
    const Point middle{symbolWidth / 2, symbolHeight / 2};
    const Shape letter = turned(scaled(onBaseLine(text, font, {middle.x, baseLine}), middle, narrowing, 1), middle, turns ? pi : 0);
    drawn(letter, white, 2 * face.swell)(sheet);
    painted(letter, white)(sheet);
    const Size size{ink.w * zoom * narrowing, ink.h * zoom};
    const Area place{(symbolWidth - size.w) / 2, (symbolHeight - size.h) / 2, size.w, size.h};
    if (rank == queen) painted(tailOf(place), white)(sheet);
    return place;
}

// ---------------------------------------------------------------- letters of sticks

// A closed line around an oval. Its end overlaps its beginning, at the lower right.
static Line loop(Point middle, double rx, double ry) {
    Line line;
    for (int i = 0; i <= 17; i++) line.push_back(middle + Point{rx * std::cos(pi * (.25 + i / 8.)), ry * std::sin(pi * (.25 + i / 8.))});
    return line;
}

constexpr double strokesHeight = 82;

static std::vector<Line> strokesOf(int rank) {
    switch (rank) {
        case ace:
            return {"54,84 97,84", "73,26 41,107", "77,26 109,107"};
        case 1:
            return {"104,27 54,70", "70,62 107,107", "49,26 49,108"};
        case queen:
            return {loop({73, 65}, 34, 37), "78,80 110,109"};
        case jack:
            return {"92,30 92,78 84,99 67,107 49,100 42,84", "66,28 110,28"};
        case 4:
            return {"28,43 45,27", "46,27 46,108", loop({96, 67}, 22, 40)};
        default:
            return {"102,54 100,78 88,98 62,107", loop({75, 52}, 27, 25)};
    }
}

// ---------------------------------------------------------------- letters of both kinds

static void dress(Layer& piece, const Surface& surface, const RankLetter& letter, const Light& light) {
    if (surface.paint) tint(piece, surface.paint(letter));
    illuminate(piece, surface.matter, light);
}

static void addPiece(Figure& figure, Layer piece, const RankLetter& letter, const RankLook& look) {
    const bool rimmed = look.rim.width > 0;
    if (rimmed) {
        Layer face = inset(piece, look.rim.width);
        dress(piece, look.rim.surface, letter, figure.light);
        figure.lay(piece);
        piece = std::move(face);
    }
    dress(piece, look.face, letter, figure.light);
    if (rimmed) innerShadow(piece, {0x05020f, .75}, {0, 1.6}, 1.6, 1.2);
    figure.lay(piece);
}

static void addSticks(Figure& figure, const RankLetter& letter, const RankLook& look) {
    RankLetter part = letter;
    Layer piece = figure.canvas.blank();
    for (const Line& stroke : letter.strokes) {
        painted(look.stick.cut(stroke), white)(piece);
        if (!look.stick.apart) continue;
        part.strokes = {stroke};
        addPiece(figure, std::move(piece), part, look);
        piece = figure.canvas.blank();
    }
    if (!look.stick.apart) addPiece(figure, std::move(piece), letter, look);
}

// A streak of light that crosses the letter once.
static void glint(Figure& figure, double phase) {
    if (phase <= 0 || phase >= 1) return;
    const double x = lerp(-40, 190, phase);
    figure.shine(painted(plate(0, 0, symbolWidth, symbolHeight),
                         along({x - 18, 0}, {x + 18, 12}, {{0, {0xffffff, 0}}, {.5, {0xffffff, .7}}, {1, {0xffffff, 0}}})));
}

void rankLetter(Figure& figure, int rank, const Typeface& face, const RankLook& look, double phase) {
    const double zoom = 1 + .12 * std::sin(pi * phase);  // the letter grows during a win
    figure.view({(symbolWidth - symbolWidth / zoom) / 2, (symbolHeight - symbolHeight / zoom) / 2}, symbolWidth / zoom);

    const Point middle{symbolWidth / 2, symbolHeight / 2};
    RankLetter letter{rank, hues[rank], {middle.x - room.w / 2, middle.y - room.h / 2, room.w, room.h}, strokesOf(rank)};
    if (look.stick.cut) {
        for (Line& stroke : letter.strokes)
            for (LinePoint& node : stroke) node = {middle + (node - middle) * ((room.h - look.stick.width) / strokesHeight), node.corner};
        addSticks(figure, letter, look);
    } else {
        Layer piece = figure.canvas.blank();
        letter.ink = typed(piece, rank, face);
        addPiece(figure, std::move(piece), letter, look);
    }
    if (look.finish) look.finish(figure, letter);
    if (look.foot && rank != queen) {  // an ornament would hide the tail of the Q
        // The ornament leaves the hook of the J free, which would look like a 1 without it.
        const double half = letter.ink.w / 2 + 2, aside = rank == jack ? half : 0;
        look.foot(figure, {.left = std::max(13., middle.x - half + aside),
                           .right = std::min(137., middle.x + half + aside * .4),
                           .y = letter.ink.y + letter.ink.h,
                           .rank = rank,
                           .phase = phase,
                           .light = letter.hue.light,
                           .deep = letter.hue.deep});
    }
    glint(figure, phase);
    figure.outline(alpha(mix(letter.hue.deep * .35, 0x0c0618, .5), .95), 1.2);
}

}  // namespace art
