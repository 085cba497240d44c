/*
 * Draws button pictures and the words on them. The button functions choose a colour, corner and
 * sign, and leave the body to `button`, inside an area that `within` or `roundButton` makes
 * smaller than the picture. Signs are drawings that refer to the caller's own variables, so they
 * may only run before that caller returns. `wordsWithin` stands apart and works on an area it is
 * given.
 */
#include "media/lobby/Buttons.h"

namespace art {

// Margins are 3 at the sides, 2 above and 5 below: a height of 50 leaves a button from 2 to 45.
static Area within(Size size) { return {3, 2, size.w - 6, size.h - 7}; }  // leaves room for the button's shadow

void bareButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, double corner, Size size) {
    button(c, within(size), {.hue = hue, .pressed = pressed, .metal = &brand.metal, .corner = corner});
}

void litButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, Size size) {
    bareButton(c, brand, hue, pressed, 8, size);
    const Shape rim = plate(within(size).grown(-2), 7);
    // The glow is blurred in its own layer, so that the button below stays sharp; the thin line
    // then goes on top.
    Layer light(c, {0, 0, size.w, size.h});
    drawn(rim, 0xffe04a, 8)(light);
    blur(light, 1.6);
    light.put(c);
    drawn(rim, 0xfffce0, 3)(c);
}

void startButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size) {
    const Area area = within(size);
    // The shade is higher than the button (.62 of its height each way), so it is clipped to a
    // plate 4 units inside the edge.
    const Drawing shade = placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0x02300c, .62})), area.middle(), area.w * .42, area.h * .62);
    button(c, area, {.hue = act::start, .pressed = pressed, .metal = &brand.metal, .corner = 14, .sign = clipped(plate(area.grown(-4), 10), shade)});
}

void playButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size) {
    const Drawing triangle = [&](cairo_t* c) {
        sign(c, painted(blob("-.8,-.9 | .9,0 | -.8,.9 |"), white), {size.w - 21, size.h * .47}, 9);
    };
    button(c, within(size),
           {.hue = hue::green, .pressed = pressed, .metal = &brand.metal, .corner = 8, .sign = triangle});
}

void wideButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size) {
    const Drawing middle = [&](cairo_t* c) { sign(c, glyph, {size.w / 2, size.h * .47}, size.h * .31); };
    button(c, within(size), {.hue = hue, .pressed = pressed, .metal = &brand.metal, .sign = middle});
}

void roundButton(cairo_t* c, const BrandLook& brand, const Drawing& glyph, const Hue& hue, bool pressed, Size size) {
    // A 64 x 64 picture gives a circle 56 wide at 4,3, with 5 units left below it.
    const double edge = 4, wide = std::min(size.w, size.h) - 2 * edge;
    const Area area{edge, edge - 1, wide, wide};
    const Drawing middle = [&](cairo_t* c) { sign(c, glyph, area.middle(), wide * .25); };
    button(c, area, {.hue = hue, .pressed = pressed, .metal = &brand.metal, .corner = wide / 2, .sign = middle});
}

void pageArrow(cairo_t* c, const BrandLook& brand, bool pressed, Size size, double turn) {
    const Drawing chevron = [&](cairo_t* c) {
        // Turned about its own middle before it is placed, so it stays centred whichever way it
        // points.
        const Shape arrow = turned(facet("-.85,-1.25 -.1,-1.25 .85,0 -.1,1.25 -.85,1.25 .1,0"), {0, 0}, turn);
        sign(c, painted(arrow, white), {size.w / 2, size.h * .48}, std::min(size.w, size.h) * .25);
    };
    button(c, within(size), {.hue = hue::blue, .pressed = pressed, .metal = &brand.metal, .corner = 18, .sign = chevron});
}

void wordsWithin(cairo_t* c, const Words& words, const Area& room, double size, const Ink& ink) {
    Font font{words.heavy, size, .3};
    std::vector<std::string> lines{words.text};
    if (fitted(words.text, font, room.w).size < size * .72) {
        // At size 30, words that would shrink below 21.6 start again at 22.8 and shrink until two
        // lines hold them.
        font.size = size * .76;
        while (wrapped(words.text, font, room.w).size() > 2) font.size -= .5;
        lines = wrapped(words.text, font, room.w);
    }
    // The font is handed from line to line, so both lines end up with the same size.
    for (const std::string& line : lines) font = fitted(line, font, Size{room.w, room.h});
    // Centres the lines as a block: two lines of size 20 stand 12 above and 12 below the middle.
    for (double y = room.middle().y - double(lines.size() - 1) * font.size * .6; const std::string& line : lines) {
        label(c, line, font, {room.middle().x, y}, ink);
        y += font.size * 1.2;
    }
}

}  // namespace art
