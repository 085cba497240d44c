/*
 * Builds the frame from bottom to top: enamel, raised metal, mouldings, then inlays and corners.
 * Each step collects its shapes in a layer of its own, casts that layer's shadow on the target and
 * puts the layer over it, so the order of the calls decides what covers what. Ornament and inlays
 * take their places from the same side lines and the same rounded count, which keeps them in step.
 * The crest is drawn by a separate call, through the same last step as the corners.
 */
#include "media/parts/ReelFrame.h"

namespace art {

// Under the even-odd rule the inner plate cuts a hole out of the outer one. Both offsets count
// outwards from the area, so a negative `inner` lies inside it.
static Shape ringAround(const Area& a, double outer, double inner) {
    return {[=](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        plate(a.x - outer, a.y - outer, a.w + 2 * outer, a.h + 2 * outer, 8 + outer)(c);
        plate(a.x - inner, a.y - inner, a.w + 2 * inner, a.h + 2 * inner, std::max(2., 5 + inner))(c);
    }};
}

static Layer roomFor(cairo_t* c, const Area& a) { return Layer(c, a.grown(frameBand + frameMargin)); }

static void enamelBand(cairo_t* c, const Area& a, const FrameLook& look) {
    Layer band = roomFor(c, a);
    painted(ringAround(a, frameBand, 1), down(a.y - frameBand, a.y + a.h + frameBand, look.enamel))(band);
    // Both shadows are cast before the band is put down, so they end up beneath it.
    shadow(c, band, alpha(look.glow, .55), {0, 0}, 10);
    shadow(c, band, {0x01020a, .9}, {0, 5}, 6);
    illuminate(band,
        {.relief = Relief::puffed, .depth = .5, .ambient = .5, .diffuse = .55, .gloss = .3, .focus = 14, .rim = .5});
    band.put(c);
}

struct Side {
    Point from, to;
};

// The middle lines of the band's four sides, without the corners.
static std::vector<Side> sidesOf(const Area& a) {
    // A side keeps 36 units clear at both ends: with a width of 500 it is 428 long. `off` is 10.1,
    // just outside the middle of the band.
    const double off = frameBand / 2 + .6, clear = 36;
    const double right = a.x + a.w, bottom = a.y + a.h;
    return {{{a.x + clear, a.y - off}, {right - clear, a.y - off}},
            {{a.x + clear, bottom + off}, {right - clear, bottom + off}},
            {{a.x - off, a.y + clear}, {a.x - off, bottom - clear}},
            {{right + off, a.y + clear}, {right + off, bottom - clear}}};
}

static void metalRelief(cairo_t* c, const Area& a, const FrameLook& look) {
    Layer relief = roomFor(c, a);
    for (const Side& side : sidesOf(a)) {
        const double length = distance(side.from, side.to);
        // Rounding gives whole pieces, which are then stretched to fill the side: 428 units at a
        // repeat of 40 make 11 pieces of 38.9.
        const int pieces = int(std::lround(length / look.repeat));
        for (int i = 0; i < pieces; i++) {
            Point start = between(side.from, side.to, double(i) / pieces);
            Shape piece =
                turned(moved(look.relief(length / pieces, i), {start.x, start.y}), start, angleOf(side.from, side.to));
            painted(piece, white)(relief);
        }
    }
    shadow(c, relief, {0x050416, .8}, {0, 1}, .8);
    illuminate(relief, {.relief = Relief::puffed, .depth = 1, .soft = .2, .metal = look.metal, .tint = 0});
    relief.put(c);
}

static void mouldings(cairo_t* c, const Area& a, const FrameLook& look) {
    struct Ring {
        double outer, inner;
    };
    // The first ring, from 21.2 to 16.4, covers the band's outer edge at 19. The second, from 4 to
    // -1.2, covers the inner edge at 1 and reaches a little over the reels.
    for (Ring ring : {Ring{frameBand + 2.2, frameBand - 2.6}, Ring{4, -1.2}}) {
        Layer metal = roomFor(c, a);
        painted(ringAround(a, ring.outer, ring.inner), white)(metal);
        shadow(c, metal, {0x05020f, .8}, {0, 1.2}, 1.6);
        illuminate(metal, {.relief = Relief::puffed, .depth = 1, .soft = .25, .metal = look.metal, .tint = 0});
        metal.put(c);
    }
}

static void inlaysAndCorners(Figure& figure, const Area& a, const FrameLook& look) {
    if (look.inlay)
        for (const Side& side : sidesOf(a)) {
            const int pieces = int(std::lround(distance(side.from, side.to) / look.repeat));
            // Both ends are included, so 11 pieces get 12 inlays, one at each joint and one at
            // each end.
            for (int i = 0; i <= pieces; i++) look.inlay(figure, between(side.from, side.to, double(i) / pieces), i);
        }
    const double off = frameBand / 2;
    for (bool right : {false, true})
        for (bool bottom : {false, true})
            look.corner(figure, {right ? a.x + a.w + off : a.x - off, bottom ? a.y + a.h + off : a.y - off},
                        {right ? -1. : 1., bottom ? -1. : 1.});
}

// The light and the contact strength have to be set before `draw` runs. The shadow is taken from
// the finished figure, so parts that touch cast one shadow together.
static void standingOut(cairo_t* c, const Area& room, const Light& light, const std::function<void(Figure&)>& draw) {
    Figure figure(c, room);
    figure.light = light;
    figure.contact.strength = .6;
    draw(figure);
    shadow(c, figure.canvas, {0x02020c, .65}, {0, 2.4}, 2.6);
    figure.canvas.put(c);
}

void reelFrame(cairo_t* c, const Area& a, const FrameLook& look, const Light& light) {
    enamelBand(c, a, look);
    metalRelief(c, a, look);
    mouldings(c, a, look);
    standingOut(c, a.grown(frameBand + frameMargin), light, [&](Figure& figure) { inlaysAndCorners(figure, a, look); });
}

void reelCrest(cairo_t* c, Point centre, const FrameLook& look, const Light& light) {
    standingOut(c, {centre.x - 110, centre.y - 50, 220, 100}, light,
                [&](Figure& figure) { look.crest(figure, centre); });
}

}  // namespace art
