#include "media/lobby/Badges.h"

#include "media/parts/Buttons.h"
#include "media/parts/Panels.h"

namespace art {

void jackpotPlate(cairo_t* c, Size size) {
    panel(c, {2, 1.5, size.w - 4, size.h - 5}, size.h * .38, {0xff9a84, 0xc81c34, 0x5a061c}, {.width = 2.6});
    field(c, {7, 5.6, size.w - 14, size.h - 13.2}, size.h * .26);
}

void playersPill(cairo_t* c, Size size) {
    const Shape pill = plate(1, 1, size.w - 2, size.h - 2, size.h / 2);
    painted(pill, down(0, size.h, {{0, {0x0a0c20, .92}}, {1, {0x1a2048, .92}}}))(c);
    drawn(pill, {0x7cf0b0, .55}, 1)(c);
    const Point head{size.h * .52, size.h * .34};
    Figure player(c, size);
    player.add(matter::gem, moved(blob("-7,13 | -6,7 0,5 6,7 7,13 |"), head), 0x3fe07a);
    player.add(matter::gem, disc(head, 4.6), 0x6af09a);
    player.canvas.put(c);
}

void newSeal(cairo_t* c, Size size) { badge(c, {size.w / 2, size.h / 2 - 1}, size.w * .44, "NEW", hue::red); }

void hotSeal(cairo_t* c, Size size) {
    const Size made{56, 56};
    fit(c, made, size, [&](cairo_t* c) {
        const Shape flame = blob("28,28 | 19,26 16,18 22,11 | 24,14 | 25,8 30,3 | 32,10 39,14 38,24");
        Figure p(c, made);
        p.add(matter::gem, flame, down(3, 28, {0xff3a1a, 0xff7a1e}));
        p.add(matter::gem, scaled(flame, {28, 27}, .56, .56), down(14, 28, {0xffc83a, 0xfffbd0}));
        p.outline(0x5a1404, .8);
        badge(c, {28, 27}, 24.6, "", hue::amber);
        cairo_translate(c, 0, 1);
        place(c, p.canvas, 1);
        label(c, "HOT", {typeface::heavy, 12.5}, {28, 35},
              {.fill = {{0, white}, {1, 0xfff0c0}}, .line = 0x5a1c02, .lineWidth = 1.2, .shade = {0, .4}, .drop = 1});
    });
}

// ---------------------------------------------------------------- games that rest

static void hourglass(Figure& p, Point at) {
    p.add(matter::gem, moved(facet("-6,-8 6,-8 1,0 6,8 -6,8 -1,0"), at), 0xe8f6ff);
    p.mark(moved(together({facet("-3.4,-4 3.4,-4 0,0"), facet("-5,7.4 5,7.4 0,2.4")}), at), 0xf0a02a);
    p.add(matter::cast(metal::gold), moved(together({wire("-7,-8.6 7,-8.6", 2.6), wire("-7,8.6 7,8.6", 2.6)}), at));
}

static void spanner(Figure& p, Point at) {
    const Shape jaw = facet("-5,-11 -2,-11 -2,-7.2 2,-7.2 2,-11 5,-11 5,-6 2,-3 -2,-3 -5,-6");
    const Shape tool = together({jaw, wire("0,-3 0,8", 3.6), disc({0, 8.4}, 3.4)});
    p.add(matter::forged(metal::seaSilver, 1.4), moved(turned(tool, {0, 0}, pi / 4), at));
}

// A ribbon with a sign at its left end and words behind it.
static void ribbon(cairo_t* c, Size size, const Hue& hue, const std::string& words, void (*sign)(Figure&, Point)) {
    const double top = size.h * .18, bottom = size.h * .84, middle = (top + bottom) / 2;
    Figure p(c, size);
    p.twins(matter::cloth, facet({{0, top + 8}, {26, top + 8}, {26, bottom + 6}, {0, bottom + 6}, {9, middle + 7}}),
            hue.deep);
    p.add(matter::forged(metal::gold, 2.4), plate(12, top, size.w - 24, bottom - top, 6));
    p.mark(plate(15, top + 3, size.w - 30, bottom - top - 6, 4), glazed(top, bottom, hue));
    sign(p, {30, middle});
    place(c, p.canvas, 2);
    label(c, words, fitted(words, {typeface::heavy, size.h * .32, .2}, size.w - 78), {size.w / 2 + 12, middle},
          {.fill = {{0, white}, {1, mix(hue.light, white, .5)}}, .line = hue.deep * .4, .lineWidth = 1.6, .drop = 1.4});
}

void comingSoonRibbon(cairo_t* c, const std::string& words, Size size) { ribbon(c, size, hue::blue, words, hourglass); }

void maintenancePlate(cairo_t* c, const std::string& words, Size size) {
    ribbon(c, size, {0xffe88a, 0xd8800c, 0x6a2c04}, words, spanner);
}

}  // namespace art
