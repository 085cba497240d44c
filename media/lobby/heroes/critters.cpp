#include "media/lobby/heroes/critters.h"

#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Faces.h"
#include "media/parts/Ground.h"
#include "media/parts/Water.h"

namespace art::greeter {

void seaSerpent(Figure& p) {
    constexpr Hue hide{0xd0ffa8, 0x30bc80, 0x0a4858}, fin{0xfff0a0, 0xff8a3c, 0xb0304a};
    const auto crest = [&](Point root, double way, double length) {
        p.add(matter::petal, leaf(root, root + dial(way, length), length * .42), lit(root, length, fin));
    };
    for (const double way : {.2, 1.1}) crest({154, -40}, way, 34);
    p.add(matter::hide, strand({{146, 6}, {146, -20}, {156, -44}}, 17, 7), hide.body);
    for (const auto& [x, high] : {std::pair{108., 26.}, {58., 44.}}) {
        for (const double off : {-12., 0., 12.}) crest({x + off, -high - 2 + std::abs(off) * .4}, off * .03, 21);
        const Line hump{{x - 24, 6}, {x - 17, -high * .7}, {x, -high}, {x + 17, -high * .7}, {x + 24, 6}};
        p.add(matter::hide, strand(hump, 25, 22), lit({x - 6, -high}, 40, hide), drawn(rungs(hump, 25, 22, 9), alpha(hide.deep, .35), 1.6));
    }
    for (const auto& [x, y] : {std::pair{26., -40.}, {25., -62.}, {18., -84.}}) crest({x - 4, y}, 1.2, 24);
    for (const double side : {-1., 1.}) p.add(matter::horn, strand({{side * 13 - 2, -126}, {side * 16 + 4, -142}, {side * 16 + 12, -150}}, 10, 2), 0xffe8b0);
    Clay(p).mass(strand({{4, 8}, {16, -34}, {2, -88}}, 44, 36), .85).mass(oval({-4, -108}, 33, 26), .85).mass(oval({-34, -98}, 25, 18), .8)
        .finish(matter::hide, all({filled(lit({-10, -84}, 84, hide)), dab({-8, -34}, 13, 50, 0xffffc0), dab({-40, -90}, 22, 9, 0xf4ffc0)}));
    laugh(p, {.lip = "-56,-96 -40,-89 -18,-90 0,-99", .depth = 16, .teeth = .1});
    for (const double x : {-50., -40.}) p.mark(oval({x, -108}, 2.6, 2), 0x0a3c48);
    merryEye(p, {.at = {-22, -120}, .size = 12, .iris = 0xff8a14, .lid = hide.body, .gaze = {-.1, 0}, .hooded = .04});
    merryEye(p, {.at = {6, -117}, .size = 13, .iris = 0xff8a14, .lid = hide.body, .gaze = {-.1, 0}, .hooded = .04});
    p.smudge(oval({8, -100}, 7, 5), {0xff6a6a, .6}, 2.6);
    for (const auto& [x, half] : {std::pair{6., 28.}, {58., 38.}, {108., 38.}, {146., 16.}}) foam(p, {{x - half, 5}, {x, 9}, {x + half, 5}}, 6, int(x));
}

void butterfly(Figure& p, Point at, double size, Colour colour) {
    for (const double side : {-1., 1.}) {
        p.add(matter::petal, leaf(at, at + Point{side * size, -size * .9}, size * .42), colour);
        p.add(matter::petal, leaf(at, at + Point{side * size * .8, size * .6}, size * .3), mix(colour, white, .5));
    }
    p.mark(strand({at - Point{0, size * .5}, at + Point{0, size * .5}}, 3, 2), 0x2a1418);
}

void gull(Figure& p, Point breast, double span, double lean) {
    const double size = std::abs(span) / 2;
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, span / 2, size), {0, 0}, lean), breast); };
    const Paint plumes = down(breast.y - size * .6, breast.y + size * .3, {0xffffff, 0xf0f4ff, 0xa8b4d0});
    p.add(matter::feather, laid(blob(".1,0 | .3,-.36 .62,-.5 | 1,-.36 | .66,-.26 .4,.06 .16,.14 |")), plumes,
            painted(laid(blob(".74,-.6 | 1.1,-.4 | .76,-.2 |")), 0x3a4058));
    p.add(matter::feather, laid(blob(".34,.06 | .56,.02 .52,.16 | .3,.16 |")), plumes);
    p.add(matter::feather, laid(blob("-.4,-.04 -.3,-.14 -.16,-.1 .1,-.08 .38,.08 .1,.18 -.2,.12")), plumes);
    p.add(matter::feather, laid(blob("-.12,-.02 | -.1,-.4 -.34,-.7 | -.66,-.74 | -.42,-.5 -.3,-.1 |")), plumes,
            painted(laid(blob("-.5,-.9 | -.8,-.8 | -.48,-.56 |")), 0x3a4058));
    p.mark(laid(facet("-.38,-.08 -.52,-.01 -.37,0")), 0xff9a1c);
    p.mark(laid(disc({-.3, -.05}, .03)), 0x14101c);
}

void joins(Layer& picture, Hero& who, Point foot, double zoom, Colour line, Colour light) {
    contactShade(foot, 46 * std::abs(zoom), 9 * std::abs(zoom), {0x060412, .6})(picture);
    enter(picture, who, foot, zoom, line, light);
}

}  // namespace art::greeter
