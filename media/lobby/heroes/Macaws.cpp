#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace {

struct Plumage {
    Hue body;
    Colour middle, tips;  // of the wings
};

void wingUp(Figure& p, Point shoulder, double side, double spread, double length, const Plumage& of) {
    for (int row = 0; row < 3; ++row)
        for (int i = 8 - row; i >= 0; --i) {
            const double way = side * (.1 + i * spread / 8), reach = (length - row * length * .27) * (1 - i * .03);
            const Colour colour = row == 0 ? of.tips : row == 1 ? of.middle : of.body.body;
            feather(p, {shoulder, shoulder + dial(way, reach), length * .1, colour * .6, i % 2 ? colour : mix(colour, white, .25), side * -9});
        }
}

// A head that looks along `lean`, with a bare white cheek.
void parrotHead(Figure& p, Point at, double size, double lean, const Hue& crown, bool laughs) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    const Hue horn{0xffffff, 0xf0dcc0, 0x8a7468};
    if (laughs) {
        p.add(matter::horn, laid(blob("0.5,.5 | .9,.62 1.16,.96 | .8,1.06 .4,.9 |")), lit(on(.8, .8), size * .4, {0x8a8098, 0x3a3448, 0x0c0a14}));
        p.mark(laid(oval({.72, .56}, .26, .14, .5)), 0xff6a80);
    }
    Clay(p).mass(laid(disc({0, 0}, 1)), .85).finish(matter::feather, all({filled(lit(at, size, crown)), plumage(at - Point{size * 1.2, size * 1.2},
            at + Point{size * 1.2, size * 1.2}, size * .26, size * .2, [&](Point q) { return mix(mix(crown.light, crown.body, .6), crown.deep,
                                                                                                 smooth(-.6, 1.2,
                                                                                                         ((q.x - at.x) + (q.y - at.y)) / size / 1.4)); })}));
    p.add(matter::feather, laid(blob(".1,-.44 .62,-.5 .86,0 .66,.56 .14,.44 -.06,0")), 0xfffaf4, [&](cairo_t* c) {
        for (const double y : {-.06, .12, .3}) drawn(laid(curve({{.06, y + .1}, {.4, y + .16}, {.7, y + .04}})), 0x8a1424, size * .035)(c);
    });
    merryEye(p, {.at = on(.34, -.16), .size = size * .25, .iris = 0xffc020, .lid = white, .gaze = {.1, .1}, .hooded = .06});
    p.add(matter::horn, laid(blob(".56,-.5 | 1,-.56 1.5,-.2 1.6,.4 | 1.5,.7 | 1.34,.36 1.06,.26 .7,.4 |")), lit(on(.9, -.1), size * .7, horn));
}

void tailFeathers(Figure& p, Point root, double way, const Plumage& of) {
    for (const int i : {-2, 2, -1, 1, 0})
        feather(p, {root, root + dial(way + i * .07, 168 - std::abs(i) * 24.), 12, (i % 2 ? of.tips : of.body.body) * .6, i % 2 ? of.tips : of.body.body});
}

void feet(Figure& p, Point at, double down) {
    for (const double side : {-1., 1.})
        for (const int i : {-1, 0, 1})
            p.add(matter::horn, strand({at + Point{side * 17, 0}, at + Point{side * 17 + i * 8., 13 * down}, at + Point{side * 17 + i * 9., 25 * down}}, 9,
                                       4), 0x4a4458);
}

}  // namespace

// Landing, both wings flung up. Its feet are at 0,0.
void landingMacaw(Figure& p) {
    const Plumage of{{0xffa080, 0xe8202c, 0x6a0820}, 0xffc828, 0x1c60e0};
    wingUp(p, {-18, -150}, -1, 1.25, 170, of);
    tailFeathers(p, {-8, -34}, pi + .24, of);
    Clay(p).mass(blob("-26,-180 20,-184 40,-120 26,-40 0,-14 -28,-36 -40,-110"), .9).finish(matter::feather, all({filled(lit({0, -110}, 70, of.body)),
        plumage({-50, -200}, {60, -10}, 17, 13, [&](Point at) { return mix(mix(of.body.light, of.body.body, .6), of.body.deep, smooth(-30, 50, at.x)); })}));
    feet(p, {0, -18}, 1);
    wingUp(p, {20, -156}, 1, 1.1, 158, of);
    parrotHead(p, {14, -200}, 36, -.1, of.body, true);
}

// It hangs from its branch at 0,-300 by both feet, and laughs over the fruit that it has stolen.
void hangingMacaw(Figure& p) {
    const Plumage of{{0x9af0ff, 0x1490e8, 0x0c2a7a}, 0x2ad08a, 0xffb414};
    tailFeathers(p, {0, -280}, .16, of);
    Clay(p).mass(blob("-22,-292 22,-292 42,-220 34,-140 0,-116 -34,-140 -42,-220"), .9).finish(matter::feather,
                                                                                               all({filled(lit({0, -210}, 80, {0xfff0a0, 0xffb414, 0xa8580c})),
        plumage({-50, -300}, {50, -110}, 17, 13, [](Point at) { return mix(0xffe070, 0xd87808, smooth(-30, 50, at.x)); })}));
    for (const double side : {-1., 1.})
        for (int i = 0; i < 6; ++i)
            feather(p, {{side * 36, -176. - i * 10}, Point{side * 36, -176. - i * 10} + dial(side * (2 - i * .1), 92 - i * 9.), 13, of.body.deep,
                        i % 2 ? of.body.body : of.body.light, side * 6});
    feet(p, {0, -288}, -1);
    parrotHead(p, {-4, -98}, 37, pi - .3, of.body, true);
    for (int i = -1; i <= 1; ++i) p.add(matter::horn, strand({{48, -128}, {62 + i * 9., -112}, {64 + i * 11., -92}}, 8, 4), 0x4a4458);
    p.add(matter::wax, disc({64, -86}, 22), lit({64, -86}, 22, {0xffe07a, 0xff7a2a, 0xa82c14}));
    p.add(matter::leaf, leaf({64, -106}, {84, -122}, 6), 0x3aa84a);
}

}  // namespace art::greeter
