#include "media/lobby/Buttons.h"

namespace lobby {

using namespace art;

namespace {

const double room = 3;      // for the shadow
const double corner = 14;

void skin(cairo_t* c, Size size, const Hue& hue, St state, const std::string& text, double textSize, const Draw& sign = nullptr) {
    button(c, room, room - 1, size.w - 2 * room, size.h - 2 * room - 1, corner, text, textSize, hue, state, sign);
}

}  // namespace

Layer textButton(const std::string& text, const Hue& hue, St state, Size size) {
    Layer l = sheet(size);
    Font font = fitted(text, {UIB, size.h * .46, .6}, size.w - 40);
    skin(l.c, size, hue, state, text, font.size);
    return l;
}

Layer wideButton(Glyph sign, const Hue& hue, St state, Size size) {
    Layer l = sheet(size);
    skin(l.c, size, hue, state, "", 0, [&](cairo_t* c) { sign(c, {size.w / 2, size.h * .47}, size.h * .31); });
    return l;
}

Layer roundButton(Glyph sign, const Hue& hue, St state, Size size) {
    const double edge = 4, wide = std::min(size.w, size.h) - 2 * edge;
    const P middle{edge + wide / 2, edge - 1 + wide / 2};
    Layer l = sheet(size);
    button(l.c, edge, edge - 1, wide, wide, wide / 2, "", 0, hue, state, [&](cairo_t* c) { sign(c, middle, wide * .25); });
    return l;
}

Layer pageArrow(const Brand& brand, St state, Size size) {
    const Size made{64, 92};
    return atSize(made, size, [&] {
        const bool pressed = state == St::Down;
        const C body = mul(hex(brand.ground), pressed ? .7 : 1.25);
        const Stops glaze{{0, mix(body, hex(0xffffff), .12)}, {.5, body}, {1, mul(body, .45)}};
        Shape rim = facet("7,10 29,5 59,46 29,87 7,82 29,46");
        Shape inside = facet("15,14 26.5,11.5 52,46 26.5,80.5 15,78 37,46");
        Picture p(made.w, made.h);
        p.add(matter::forged(metal::gold, 5), rim, plain(pressed ? 0xc8a890 : 0xffffff));
        p.add(matter::enamel, inside, down(10, 82, glaze));
        Layer arrow = p.finished(hex(0x0a0414, .9), 1.2);

        Layer l = sheet(made);
        if (!pressed) shadow(l.c, arrow, hex(brand.accent, .5), 0, 0, 3);
        arrow.put(l.c);
        return l;
    });
}

}  // namespace lobby
