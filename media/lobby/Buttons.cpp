#include "media/lobby/Buttons.h"

namespace art {

static Area within(Size size) { return {3, 2, size.w - 6, size.h - 7}; }  // the shadow needs the rest

void bareButton(cairo_t* c, const BrandLook& brand, const Hue& hue, bool pressed, double corner, Size size) {
    button(c, within(size), {.hue = hue, .pressed = pressed, .metal = &brand.metal, .corner = corner});
}

void startButton(cairo_t* c, const BrandLook& brand, bool pressed, Size size) {
    const Area area = within(size);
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
    const double edge = 4, wide = std::min(size.w, size.h) - 2 * edge;
    const Area area{edge, edge - 1, wide, wide};
    const Drawing middle = [&](cairo_t* c) { sign(c, glyph, area.middle(), wide * .25); };
    button(c, area, {.hue = hue, .pressed = pressed, .metal = &brand.metal, .corner = wide / 2, .sign = middle});
}

void pageArrow(cairo_t* c, const BrandLook& brand, bool pressed, Size size, double turn) {
    const Size made = size.w > size.h ? Size{92, 64} : Size{64, 92};
    const auto chevron = [&](const char* corners) {
        return moved(turned(facet(corners), {32, 46}, turn), {made.w / 2 - 32, made.h / 2 - 46});
    };
    fit(c, made, size, [&](cairo_t* c) {
        const Colour body = Colour(brand.ground) * (pressed ? .7 : 1.25);
        Figure p(c, made);
        p.add(matter::forged(brand.metal, 5), chevron("7,10 29,5 59,46 29,87 7,82 29,46"), pressed ? 0xc8a890 : white);
        p.add(matter::enamel, chevron("15,14 26.5,11.5 52,46 26.5,80.5 15,78 37,46"),
              down(10, 82, {{0, mix(body, white, .12)}, {.5, body}, {1, body * .45}}));
        p.outline({0x0a0414, .9}, 1.2);
        if (!pressed) shadow(c, p.canvas, {brand.accent, .5}, {0, 0}, 3);
        p.canvas.put(c);
    });
}

void wordsWithin(cairo_t* c, const Words& words, const Area& room, double size, const Ink& ink) {
    Font font{words.heavy, size, .3};
    std::vector<std::string> lines{words.text};
    if (fitted(words.text, font, room.w).size < size * .72) {
        font.size = size * .76;
        while (wrapped(words.text, font, room.w).size() > 2) font.size -= .5;
        lines = wrapped(words.text, font, room.w);
    }
    for (const std::string& line : lines) font = fitted(line, font, Size{room.w, room.h});
    for (double y = room.middle().y - double(lines.size() - 1) * font.size * .6; const std::string& line : lines) {
        label(c, line, font, {room.middle().x, y}, ink);
        y += font.size * 1.2;
    }
}

}  // namespace art
