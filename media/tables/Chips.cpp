#include "media/tables/Chips.h"

#include "media/paint/Text.h"

namespace art {

static constexpr Colour bodies[] = {0xe9ecf4, 0xe0243c, 0x1f6ae0, 0x1c9a44, 0x20222e,
                                    0x7c2fd4, 0xf08a14, 0xe83c9a, 0x12a6b4};

struct ChipLook {
    Colour body, inserts;
    Tones middle;
    const Tones* ring;
    Ink ink;
};

static Tones middleOf(Colour body) {
    return {{0, body * .62}, {.5, mix(body, white, .04)}, {1, mix(body, white, .28)}};
}

static ChipLook lookOf(ChipColour colour, double textSize) {
    const Colour body = bodies[std::size_t(colour)];
    if (colour == ChipColour::white) {
        const Tones blue{{0, 0x22386e}, {1, 0x16244e}};
        return {body,
                0x3a62c0,
                middleOf(body),
                &metal::silver,
                {.fill = blue, .line = {0xffffff, .8}, .lineWidth = textSize * .05, .shade = {0, 0}, .drop = 0}};
    }
    return {body,
            0xfdf8ee,
            middleOf(body),
            &metal::gold,
            {.fill = {{0, white}, {1, 0xfff0d0}},
             .line = alpha(body * .25, .9),
             .lineWidth = textSize * .07,
             .shade = {0, .4},
             .drop = textSize * .06}};
}

static Drawing blank(Point at, double r, const ChipLook& look) {
    std::vector<Drawing> parts{painted(disc(at, r), look.body)};
    for (int i = 0; i < 8; i++) {
        const double middle = i * pi / 4 + .2, half = .16;
        const Shape insert{[=](cairo_t* c) {
            cairo_arc(c, at.x, at.y, r, middle - half, middle + half);
            cairo_arc_negative(c, at.x, at.y, r * .72, middle + half * 1.05, middle - half * 1.05);
            cairo_close_path(c);
        }};
        parts.push_back(painted(insert, look.inserts));
    }
    return all(parts);
}

// The sunken middle with its rays. `q` is its radius.
static void inlay(cairo_t* c, Point at, double r, double q, const ChipLook& look) {
    Layer ring(c, Area{at.x, at.y, 0, 0}.grown(r)), middle = ring.blank();
    painted(disc(at, q + r * .07), white)(ring);
    illuminate(ring, matter::forged(*look.ring, r * .05));
    ring.put(c);
    painted(disc(at, q), down(at.y - q, at.y + q, look.middle))(middle);
    for (int i = 0; i < 24; i++)
        painted(facet({at, polar(at, i * pi / 12, q), polar(at, (i + .5) * pi / 12, q)}), {0xffffff, .07})(middle);
    innerShadow(middle, {0, .75}, {0, r * .04}, r * .05, 1.1);
    middle.put(c);
}

// `thickness` is how much of the edge shows from the player's seat.
static void body(cairo_t* c, Point at, double r, const ChipLook& look, double thickness) {
    Layer edge(c, Area{at.x, at.y, 0, 0}.grown(r * (1 + thickness) + 2)), top = edge.blank();
    blank({at.x, at.y + r * thickness}, r, look)(edge);
    shadow(c, edge, {0x010208, .7}, {r * .03, r * .10}, r * .10, 1.1);
    tint(edge, filled(along({at.x - r, 0}, {at.x + r, 0}, {{0, {0, .35}}, {.3, {0, .25}}, {1, {0, .65}}})));
    edge.put(c);
    blank(at, r, look)(top);
    illuminate(top, {.relief = Relief::bevelled,
                     .edge = r * .09,
                     .depth = .8,
                     .ambient = .70,
                     .diffuse = .55,
                     .gloss = .35,
                     .focus = 22,
                     .soft = .35});
    top.put(c);
}

static void gloss(cairo_t* c, Point at, double r) {
    painted(oval({at.x - r * .08, at.y - r * .40}, r * .74, r * .48),
            down(at.y - r, at.y + r * .08, {{0, {0xffffff, .30}}, {1, {0xffffff, 0}}}))(c);
}

void blankChip(cairo_t* c, Point at, double r, Colour colour, double thickness) {
    const ChipLook look{colour, 0xfdf8ee, {0xe8dcc0, 0xfff9ea, 0xffffff}, &metal::gold, {}};
    body(c, at, r, look, thickness);
    inlay(c, at, r, r * .78, look);
    // Lies behind the value, if the chip has one.
    painted(star(at, 8, r * .56, r * .27), alpha(mix(colour, 0xd8b060, .5), .3))(c);
    gloss(c, at, r);
}

void chip(cairo_t* c, Point at, double r, const std::string& value, ChipColour colour) {
    const Font font = fitted(value, {typeface::heavy, r * .66}, r * 1.04);
    const ChipLook look = lookOf(colour, font.size);
    body(c, at, r, look, .13);
    inlay(c, at, r, r * .63, look);
    label(c, value, font, at, look.ink);
    gloss(c, at, r);
}

void chipStack(cairo_t* c, Point foot, double radius, const std::string& value, ChipColour colour, int count) {
    for (int i = 0; i < count; i++)
        chip(c, {foot.x, foot.y - i * radius * .27}, radius, i + 1 < count ? "" : value, colour);
}

}  // namespace art
