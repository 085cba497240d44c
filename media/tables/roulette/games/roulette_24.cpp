// Day and night: an observatory.
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_24 {

namespace {

const Tones midnight{0x7a5ad0, 0x3a2484, 0x170a40};

void heavens(cairo_t* c) {
    painted(crescent({34, 40}, 17, .6, .4), woven)(c);
    painted(disc({92, 88}, 11), woven)(c);
    for (int i = 0; i < 12; i++)
        painted(facet({polar({92, 88}, i * pi / 6 - .1, 14), polar({92, 88}, i * pi / 6, 24),
                       polar({92, 88}, i * pi / 6 + .1, 14)}),
                woven)(c);
    for (const Point at : {Point{88, 26}, {62, 62}, {26, 96}}) painted(star(at, 4, 7, 2), woven)(c);
}

void telescope(Figure& figure) {
    const Matter brass = matter::cast(metal::gold);
    for (const char* leg : {"28,30 17,50", "28,30 28,51", "28,30 39,50"}) figure.add(brass, wire(leg, 3));
    figure.add(matter::lacquered, turned(plate(8, 18, 26, 11, 3), {27, 24}, -.5),
               down(14, 34, {0xb49aff, 0x5a3fb4, 0x241458}));
    figure.add(brass, turned(plate(30, 15.5, 17, 16, 3), {27, 24}, -.5));
    figure.add(brass, turned(plate(4, 19.5, 6, 8, 2), {27, 24}, -.5));
    figure.outline({0x180c34, .95}, 1.4);
}

Drawing rod(const Shape& line, const Tones& metal, double width) {
    return all({drawn(line, toneAt(metal, .1), width), drawn(line, toneAt(metal, .5), width * .72), drawn(line, toneAt(metal, .92), width * .28)});
}

// Rings of the heavens around an axis, seen from their side.
void armillary(cairo_t* c) {
    const Shape band = ring({}, 49, 41);
    painted(band, around({}, 41, 49, {{0, toneAt(metal::gold, .2)}, {.5, toneAt(metal::gold, .8)}, {1, toneAt(metal::gold, .3)}}))(c);
    for (int hour = 0; hour < 24; hour++) drawn(curve({polar({}, hour * pi / 12, 42.5), polar({}, hour * pi / 12, hour % 2 ? 45 : 47.5)}), 0x3a1c04, 1.3)(c);
    cairo_save(c);
    cairo_rotate(c, -.4);
    for (const double tropic : {-19., 19.}) rod(oval({0, tropic}, 37, 9), metal::silver, 3)(c);
    rod(oval({}, 13, 41), metal::silver, 3.4)(c);
    rod(oval({}, 41, 13), metal::gold, 5)(c);
    rod(oval({}, 41, 13, .42), metal::roseGold, 3.4)(c);
    rod(curve("0,-41 0,41"), metal::gold, 3.6)(c);
    cairo_restore(c);
}

void goldenSun(Figure& p, Point at) {
    p.add(matter::chased(metal::gold, 4), star(at, 16, 34, 20));
    p.add(matter::gem, disc(at, 19), around(at + Point{-5, -6}, 26, {0xfffbc8, 0xffc83a, 0xf0801a}));
    p.lamp(at, 44, {0xffb84a, .45});
}

void silverMoon(Figure& p, Point at) {
    Shape crescent{[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, at.x, at.y, 28, pi * 1.22, pi * 2.48);
        cairo_arc_negative(c, at.x - 4, at.y + 10, 22, pi * 2.38, pi * 1.36);
        cairo_close_path(c);
    }};
    p.add(matter::forged(metal::seaSilver, 7), crescent);
    p.add(matter::chased(metal::seaSilver, 3), star(at + Point{5, -3}, 5, 8, 3.4));
    p.lamp(at, 38, {0xa8b8ff, .4});
}

// A sun on the left rim, a moon on the right.
void hero(Figure& p) {
    goldenSun(p, {42, 40});
    silverMoon(p, {138, 36});
    const WheelLook dusk{.pockets = 25,
                         .metal = metal::gold,
                         .rim = {0xb088ff, 0x5a3fb4, 0x241258},
                         .cone = {0xffe0a0, 0xc07ad0, 0x3a2488},
                         .red = 0xf0902a,
                         .black = 0x2a2070,
                         .zero = 0xf4ecff};
    wheelAtRest(p, dusk, {90, 76}, 66, 13);
}

}  // namespace

GameLook tile() { return {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, hero, typeface::myth, "日月轮盘",
                          "Roulette Ngày Đêm", {}, "รูเล็ต วันและคืน"}; }

roulette::Look look() {
    return {{"roulette_24", 0x6a4cc8, 0x22104e, 0xffb84a, &metal::gold, wooden(midnight), heavens, typeface::myth},
            midnight, telescope, {}, armillary};
}

}  // namespace art::roulette_24
