#include "media/parts/Ranks.h"
#include "media/parts/Controls.h"
#include "media/parts/Motion.h"

namespace art {

struct Enamel {
    const char* text;
    C light, body, deep;
};

static const Enamel ranks[rankCount] = {
    {"A", hex(0xff7a6a), hex(0xd81f3c), hex(0x6a0a2c)},
    {"K", hex(0xc48aff), hex(0x7a2ee0), hex(0x34107a)},
    {"Q", hex(0x7af0c0), hex(0x12a070), hex(0x064a44)},
    {"J", hex(0x8ac8ff), hex(0x1f6ee8), hex(0x0e2a80)},
    {"10", hex(0xffc46a), hex(0xe87a1a), hex(0x7a2c0a)},
    {"9", hex(0x7aeaff), hex(0x1494b8), hex(0x0a3a66)},
};

// A glyph fitted into the symbol, and the box of its ink.
struct Glyph {
    std::string text;
    Font font;
    double narrowing;  // two figures stand a little closer
    double width, height, baseLine;
};

static Glyph fitted(const std::string& text) {
    Glyph glyph{text, {DISPLAY, 128, text.size() > 1 ? -5. : 0.}, text.size() > 1 ? .84 : 1, 0, 0, 0};
    Ext box = textBox(text, glyph.font);
    const double fit = std::min(106 / box.h, 126 / (box.w * glyph.narrowing));
    glyph.font.size *= fit;
    glyph.font.track *= fit;
    box = textBox(text, glyph.font);
    glyph.width = box.w * glyph.narrowing;
    glyph.height = box.h;
    glyph.baseLine = symbolHeight / 2 - box.h / 2 - box.y;
    return glyph;
}

static Shape outlineOf(const Glyph& glyph) {
    return [=](cairo_t* c) {
        cairo_matrix_t before;
        cairo_get_matrix(c, &before);
        cairo_translate(c, symbolWidth / 2, 0);
        cairo_scale(c, glyph.narrowing, 1);
        textPath(c, glyph.text, glyph.font, 0, glyph.baseLine);
        cairo_set_matrix(c, &before);
    };
}

static Layer swollenBody(const Glyph& glyph, double scale) {
    Layer body(0, 0, symbolWidth, symbolHeight, scale);
    drawn(outlineOf(glyph), hex(0xffffff), 6)(body.c);
    painted(outlineOf(glyph), plain(hex(0xffffff)))(body.c);
    return body;
}

static Layer enamelIn(const Layer& hollow, const Glyph& glyph, const Enamel& colours) {
    Layer enamel(hollow);
    const double top = symbolHeight / 2 - glyph.height / 2;
    cairo_set_operator(enamel.c, CAIRO_OPERATOR_ATOP);
    lin(enamel.c, 0, top, 0, top + glyph.height, {{0, colours.light}, {.5, colours.body}, {1, colours.deep}});
    cairo_paint(enamel.c);
    lit(enamel, matter::enamel());
    inner(enamel, hex(0x05020f, .9), 0, 1.8, 1.8, 1.25);
    return enamel;
}

static Layer hairline(const Layer& hollow, C colour) {
    Plane distances = edt(hollow.alpha());
    for (float& value : distances.v) value = float(std::clamp(1.15 - std::abs(value / hollow.k - 4.3) * 2.2, 0., 1.));
    gauss(distances, .25 * hollow.k);
    return tinted(distances, hollow, colour);
}

// A streak of light that crosses the enamel once.
static void glint(Layer& enamel, double phase) {
    if (phase <= 0 || phase >= 1) return;
    const double x = lerp(-40, 190, phase);
    cairo_set_operator(enamel.c, CAIRO_OPERATOR_ATOP);
    lin(enamel.c, x - 18, 0, x + 18, 12, {{0, hex(0xffffff, 0)}, {.5, hex(0xffffff, .85)}, {1, hex(0xffffff, 0)}});
    cairo_paint(enamel.c);
}

Layer rankLetter(int rank, const Stops& metal, const Ornament& ornament, double scale, double phase) {
    const Enamel& colours = ranks[rank];
    const Glyph glyph = fitted(colours.text);
    Figure figure(symbolWidth, symbolHeight, scale);

    Layer body = swollenBody(glyph, scale);
    const Layer hollow = inset(body, 4.6);
    Mat rim = matter::metal(metal, 3.4);
    rim.soft = .45;
    lit(body, rim);
    body.put(figure.acc.c);

    Layer enamel = enamelIn(hollow, glyph, colours);
    glint(enamel, phase);
    enamel.put(figure.acc.c);
    const Layer line = hairline(hollow, mix(ramp(metal, .86), hex(0xffffff), .2));
    shadow(figure.acc.c, line, al(mul(colours.deep, .4), .8), 0, .8, .5);
    line.put(figure.acc.c);

    const double middle = symbolWidth / 2, half = glyph.width / 2 + 2;
    ornament(figure,
        {std::max(13., middle - half), std::min(137., middle + half), symbolHeight / 2 + glyph.height / 2, rank, phase, colours.light,
            colours.deep});
    figure.outline(hex(0x140626, .95), 1.2);
    return std::move(figure.acc);
}

void addRanks(std::vector<Symbol>& symbols, const std::vector<const char*>& textures, const Stops& metal, const Ornament& ornament) {
    for (int rank = 0; rank < rankCount; rank++)
        symbols.push_back({textures[size_t(rank)],
            [=, curve = &metal](double scale, double phase) { return rankLetter(rank, *curve, ornament, scale, phase); }});
}

}  // namespace art
