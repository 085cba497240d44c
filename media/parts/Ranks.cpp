#include "media/parts/Ranks.h"

#include "media/paint/Text.h"

namespace art {

static const Hue enamels[] = {{0xff7a6a, 0xd81f3c, 0x6a0a2c}, {0xc48aff, 0x7a2ee0, 0x34107a},
                              {0x7af0c0, 0x12a070, 0x064a44}, {0x8ac8ff, 0x1f6ee8, 0x0e2a80},
                              {0xffc46a, 0xe87a1a, 0x7a2c0a}, {0xf0ff9a, 0x98c418, 0x3c560a}};
static const char* const texts[] = {"A", "K", "O", "J", "10", "9"};  // the queen gets a tail of her own
constexpr int ace = 0, queen = 2, jack = 3;

// A letter fitted into the symbol, and the size of its ink.
struct Glyph {
    Shape shape;
    Size size;
};

// The joined letters of romance write a K like an R, the round ones of sweet an A like an arch.
static const char* readable(const std::string& text, const Typeface& face) {
    const std::string_view ranks = face.ranks;
    if (ranks == typeface::romance.ranks) return "Vollkorn Black Italic";
    return ranks == typeface::sweet.ranks && text == texts[ace] ? typeface::sport.ranks : face.ranks;
}

static Glyph glyphOf(const std::string& text, const Typeface& face) {
    const bool two = text.size() > 1;
    const double narrowing = two ? .84 : 1;  // two figures stand a little closer
    Font font{readable(text, face), 128, two ? 2 * face.swell - 11 : 0.};
    Area ink = inkOf(text, font);
    const bool leans = std::string_view(font.face).ends_with("Italic");
    if (text == texts[jack] && ink.w < (leans ? .7 : .52) * ink.h) {  // so slender that he would be read as a one
        font.face = leans ? "Roboto Slab Bold Italic" : typeface::saloon.ranks;
        ink = inkOf(text, font);
    }
    const double fit = std::min((112 - 2 * face.swell) / ink.h, (132 - 2 * face.swell) / (ink.w * narrowing));
    font.size *= fit;
    font.track *= fit;
    const double baseLine = symbolHeight / 2 - (ink.y + ink.h / 2) * fit;
    return {scaled(onBaseLine(text, font, {symbolWidth / 2, baseLine}), {symbolWidth / 2, 0}, narrowing, 1),
            {ink.w * fit * narrowing, ink.h * fit}};
}

static Layer enamelIn(const Layer& hollow, double height, const Hue& hue) {
    const double top = symbolHeight / 2 - height / 2;
    Layer enamel(hollow);
    tint(enamel, filled(down(top, top + height, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}})));
    lit(enamel, matter::enamel);
    innerShadow(enamel, {0x05020f, .9}, {0, 1.8}, 1.8, 1.25);
    return enamel;
}

static Layer hairline(const Layer& hollow, Colour colour) {
    const float scale = float(hollow.scale());
    Plane line = distanceInside(hollow.coverage());
    for (float& value : line.values) value = std::clamp(1.15f - std::abs(value / scale - 4.3f) * 2.2f, 0.f, 1.f);
    blur(line, .25 * scale);
    return coloured(line, hollow, colour);
}

// A streak of light that crosses the enamel once.
static void glint(Layer& enamel, double phase) {
    if (phase <= 0 || phase >= 1) return;
    const double x = lerp(-40, 190, phase);
    tint(enamel,
         filled(along({x - 18, 0}, {x + 18, 12}, {{0, {0xffffff, 0}}, {.5, {0xffffff, .85}}, {1, {0xffffff, 0}}})));
}

// The letter swollen by a round stroke, in a rim of metal.
static void enamelled(Figure& figure, const Shape& shape, double height, const Hue& hue, double swell, const Tones& metal, double phase) {
    Layer body = figure.canvas.blank();
    drawn(shape, white, 2 * swell)(body);
    painted(shape, white)(body);
    const Layer hollow = inset(body, 4.6);
    Matter rim = matter::forged(metal, 3.4);
    rim.soft = .45;
    lit(body, rim);
    body.put(figure.canvas);

    Layer enamel = enamelIn(hollow, height, hue);
    glint(enamel, phase);
    enamel.put(figure.canvas);
    const Layer line = hairline(hollow, mix(toneAt(metal, .86), white, .2));
    shadow(figure.canvas, line, alpha(hue.deep * .4, .8), {0, .8}, .5);
    line.put(figure.canvas);
}

// From within the bowl across its rim: in no face may it be lost.
static Shape tailOf(Size bowl) {
    const Point middle{symbolWidth / 2, symbolHeight / 2};
    return strand({middle + Point{bowl.w * .06, bowl.h * .14}, middle + Point{bowl.w * .3, bowl.h * .33},
                   middle + Point{bowl.w * .54, bowl.h * .45}}, 15, 20);
}

void rankLetter(Figure& figure, int rank, const Typeface& face, const Tones& metal, const RankOrnament& ornament,
                double phase) {
    const Hue& hue = enamels[rank];
    const auto [glyph, size] = glyphOf(texts[rank], face);
    enamelled(figure, glyph, size.h, hue, face.swell, metal, phase);

    if (rank == queen) {  // nothing may hide her tail
        enamelled(figure, tailOf(size), 2 * size.h, hue, 3, metal, phase);
    } else {
        // A jack without his hook would be a one.
        const double middle = symbolWidth / 2, half = size.w / 2 + 2, aside = rank == jack ? half : 0;
        ornament(figure, {.left = std::max(13., middle - half + aside),
                          .right = std::min(137., middle + half + aside * .4),
                          .y = symbolHeight / 2 + size.h / 2,
                          .rank = rank,
                          .phase = phase,
                          .light = hue.light,
                          .deep = hue.deep});
    }
    figure.outline({0x140626, .95}, 1.2);
}

}  // namespace art
