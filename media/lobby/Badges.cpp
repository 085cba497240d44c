/*
 * Draws a framed plate without words, and ribbons that pair a small sign with a text. Both ribbons
 * share one routine and differ only in hue and in the function that draws the sign. Metal and sign
 * are put on the canvas first and the words are written over them.
 */
#include "media/lobby/Badges.h"

#include "media/parts/Panels.h"

namespace art {

void jackpotPlate(cairo_t* c, Size size) {
    // The field leaves a rim of 4.5 at the sides and 3.6 above and below.
    panel(c, {2, 1, size.w - 4, size.h - 4}, 13, {0xff9a84, 0xc81c34, 0x5a061c}, {.width = 2.4});
    field(c, {6.5, 4.6, size.w - 13, size.h - 11.2}, 9);
}

static void hourglass(Figure& p, Point at) {
    p.add(matter::gem, moved(facet("-6,-8 6,-8 1,0 6,8 -6,8 -1,0"), at), 0xe8f6ff);
    p.mark(moved(together({facet("-3.4,-4 3.4,-4 0,0"), facet("-5,7.4 5,7.4 0,2.4")}), at), 0xf0a02a);
    p.add(matter::cast(metal::gold), moved(together({wire("-7,-8.6 7,-8.6", 2.6), wire("-7,8.6 7,8.6", 2.6)}), at));
}

static void spanner(Figure& p, Point at) {
    const Shape jaw = facet("-5,-11 -2,-11 -2,-7.2 2,-7.2 2,-11 5,-11 5,-6 2,-3 -2,-3 -5,-6");
    // The tool is built upright around {0, 0}, then turned by 45 degrees and only then moved;
    // turning it after the move would swing it away from `at`.
    const Shape tool = together({jaw, wire("0,-3 0,8", 3.6), disc({0, 8.4}, 3.4)});
    p.add(matter::forged(metal::seaSilver, 1.4), moved(turned(tool, {0, 0}, pi / 4), at));
}

// A plate with a sign at its left end, followed by words. The plate lies at the picture's upper edge, so that it
// doesn't cover a tile's title.
static void ribbon(cairo_t* c, Size size, const Hue& hue, const Words& words, void (*sign)(Figure&, Point)) {
    const double top = 1, bottom = size.h * .58, middle = (top + bottom) / 2;
    Figure p(c, size);
    p.add(matter::forged(metal::gold, 2.2), plate(4, top, size.w - 8, bottom - top, 7));
    p.mark(plate(6.5, top + 2.5, size.w - 13, bottom - top - 5, 5), glazed(top, bottom, hue));
    sign(p, {20, middle});
    place(c, p.canvas, 1.6);
    const double left = 31, right = size.w - 10;
    // The font starts at about a third of the height and is fitted to the room right of the sign,
    // so long translations get smaller letters.
    const Font font = fitted(words.text, {words.heavy, size.h * .34, .2}, {right - left, bottom - top - 7});
    label(c, words.text, font, words.place(font, {(left + right) / 2, middle}),
          {.fill = {{0, white}, {1, mix(hue.light, white, .5)}}, .line = hue.deep * .4, .lineWidth = 1.6, .drop = 1.2});
}

void comingSoonRibbon(cairo_t* c, const Words& words, Size size) { ribbon(c, size, hue::blue, words, hourglass); }

void maintenancePlate(cairo_t* c, const Words& words, Size size) {
    ribbon(c, size, {0xffe88a, 0xd8800c, 0x6a2c04}, words, spanner);
}

}  // namespace art
