#include "media/parts/ReelFrame.h"

namespace art {

static const C white = hex(0xffffff);

static Shape ringAround(const Area& a, double outer, double inner) {
    return [=](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        rrect(c, a.x - outer, a.y - outer, a.w + 2 * outer, a.h + 2 * outer, 8 + outer);
        rrect(c, a.x - inner, a.y - inner, a.w + 2 * inner, a.h + 2 * inner, std::max(2., 5 + inner));
    };
}

static Layer roomFor(const Area& a) {
    const double m = frameBand + frameMargin;
    return Layer(a.x - m, a.y - m, a.w + 2 * m, a.h + 2 * m);
}

static void enamelBand(cairo_t* c, const Area& a, const FrameLook& look) {
    Layer band = roomFor(a);
    painted(ringAround(a, frameBand, 1), down(a.y - frameBand, a.y + a.h + frameBand, look.enamel))(band.c);
    shadow(c, band, al(look.glow, .55), 0, 0, 10);
    shadow(c, band, hex(0x01020a, .9), 0, 5, 6);
    lit(band, {.body = Body::Puff, .depth = .5, .amb = .5, .dif = .55, .spec = .3, .shin = 14, .rim = .5});
    band.put(c);
}

struct Side {
    P from, to;
};

// The middle lines of the band, free of the corners.
static std::vector<Side> sidesOf(const Area& a) {
    const double off = frameBand / 2 + .6, clear = 36;
    const double right = a.x + a.w, bottom = a.y + a.h;
    return {{{a.x + clear, a.y - off}, {right - clear, a.y - off}}, {{a.x + clear, bottom + off}, {right - clear, bottom + off}},
        {{a.x - off, a.y + clear}, {a.x - off, bottom - clear}}, {{right + off, a.y + clear}, {right + off, bottom - clear}}};
}

static void metalRelief(cairo_t* c, const Area& a, const FrameLook& look) {
    Layer relief = roomFor(a);
    for (const Side& side : sidesOf(a)) {
        const double length = distance(side.from, side.to);
        const int pieces = int(std::lround(length / look.repeat));
        for (int i = 0; i < pieces; i++) {
            P start = between(side.from, side.to, double(i) / pieces);
            Shape piece = turned(moved(look.relief(length / pieces, i), start.x, start.y), start, angleOf(side.from, side.to));
            painted(piece, plain(white))(relief.c);
        }
    }
    shadow(c, relief, hex(0x050416, .8), 0, 1, .8);
    lit(relief, {.body = Body::Puff, .depth = 1, .soft = .2, .metal = look.metal, .tint = 0});
    relief.put(c);
}

static void mouldings(cairo_t* c, const Area& a, const FrameLook& look) {
    struct Ring {
        double outer, inner;
    };
    for (Ring ring : {Ring{frameBand + 2.2, frameBand - 2.6}, Ring{4, -1.2}}) {
        Layer metal = roomFor(a);
        painted(ringAround(a, ring.outer, ring.inner), plain(white))(metal.c);
        shadow(c, metal, hex(0x05020f, .8), 0, 1.2, 1.6);
        lit(metal, {.body = Body::Puff, .depth = 1, .soft = .25, .metal = look.metal, .tint = 0});
        metal.put(c);
    }
}

static void inlaysAndCorners(Figure& figure, const Area& a, const FrameLook& look) {
    if (look.inlay)
        for (const Side& side : sidesOf(a)) {
            const int pieces = int(std::lround(distance(side.from, side.to) / look.repeat));
            for (int i = 0; i <= pieces; i++) look.inlay(figure, between(side.from, side.to, double(i) / pieces), i);
        }
    const double off = frameBand / 2;
    for (bool right : {false, true})
        for (bool bottom : {false, true})
            look.corner(
                figure, {right ? a.x + a.w + off : a.x - off, bottom ? a.y + a.h + off : a.y - off}, {right ? -1. : 1., bottom ? -1. : 1.});
}

// Parts are drawn in a figure of their own, which begins at zero.
static void placed(cairo_t* c, P origin, double w, double h, const Light& light, const std::function<void(Figure&)>& draw) {
    Figure figure(w, h);
    figure.li = light;
    figure.occA = .6;
    draw(figure);
    cairo_save(c);
    cairo_translate(c, origin.x, origin.y);
    shadow(c, figure.acc, hex(0x02020c, .65), 0, 2.4, 2.6);
    figure.acc.put(c);
    cairo_restore(c);
}

void reelFrame(cairo_t* c, const Area& a, const FrameLook& look, const Light& light) {
    enamelBand(c, a, look);
    metalRelief(c, a, look);
    mouldings(c, a, look);
    const double m = frameBand + frameMargin;
    placed(c, {a.x - m, a.y - m}, a.w + 2 * m, a.h + 2 * m, light, [&](Figure& figure) {
        inlaysAndCorners(figure, {m, m, a.w, a.h}, look);
    });
}

void reelCrest(cairo_t* c, P centre, const FrameLook& look, const Light& light) {
    placed(c, {centre.x - 110, centre.y - 50}, 220, 100, light, [&](Figure& figure) { look.crest(figure, {110, 50}); });
}

}  // namespace art
