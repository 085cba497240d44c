#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Cloth.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace roof {

constexpr double floorLine = 548;

// Towers that rise towards both sides, with their windows lit.
void skyline(Layer& picture, Dice& dice, double width, double tallest, Colour colour) {
    for (double x = -10; x < 960;) {
        const double wide = width * dice.between(.7, 1.3), side = std::abs(x + wide / 2 - 480) / 480;
        const double top = 470 - tallest * dice.between(.45, 1) * lerp(.5, 1, side), pane = width * .11;
        const Paint wall = down(top, floorLine, {{0, colour}, {1, mix(colour, 0xff5a9a, .35)}});
        const double lit = x + wide / 2 < 480 ? .78 : 0;  // the sunset reaches round the corner
        painted(plate(x, top, wide, floorLine - top), wall, plaster({x, top, wide, floorLine - top}, width * .3, int(x)))(picture);
        painted(plate(x + wide * lit, top, wide * .22, floorLine - top),
                down(top, floorLine, {{0, mix(colour, 0xffa0b0, .4)}, {1, mix(colour, 0xff7aa0, .7)}}))(picture);
        painted(plate(x - 1.5, top - 2, wide + 3, 4), mix(colour, 0xffb0c0, .3))(picture);
        if (const double tank = x + wide * dice.between(.1, .6); wide > 30) {  // what stands on roofs: tanks and warm garden lights
            painted(plate(tank, top - wide * .2, wide * .22, wide * .2, 2), mix(colour, 0xffa0b0, .25))(picture);
            for (double lamp = x + 4; lamp < x + wide - 2; lamp += 8) glowSpot(picture, {lamp, top - 2}, 6, {0xffc070, .8});
        }
        if (const double kind = dice.between(0, 1); kind < .4) {
            painted(plate(x + wide * .2, top - wide * .3, wide * .6, wide * .31), wall)(picture);
            painted(facet({{x + wide * .42, top}, {x + wide / 2, top - wide * 1.1}, {x + wide * .58, top}}), wall)(picture);
            glowSpot(picture, {x + wide / 2, top - wide * 1.1}, 7, 0xff5a6a);
        } else if (kind < .6) {
            painted(plate(x, top, wide, 2.4), kind < .5 ? 0x5af0ff : 0xff8ad0)(picture);
        }
        for (double y = top + pane * 1.5; y < floorLine; y += pane * 2.1)
            for (double left = x + pane + (lit > 0 ? 0 : wide * .22); left < x + wide * (lit > 0 ? .78 : 1) - pane * 1.2; left += pane * 1.7)
                painted(plate(left, y, pane, pane * 1.3), dice.between(0, 1) < .4 ? Colour{0xffe0a8, dice.between(.4, 1)} : Colour{0x1c0430, .35})(picture);
        x += wide + dice.between(0, width * .25);
    }
}

void railing(Figure& p) {
    p.add(matter::cast(metal::roseGold), [](cairo_t* c) {
        for (double x = 0; x <= 960; x += 60) {
            drawn(curve({{x, 462}, {x, floorLine}}), white, 4)(c);
            drawn(oval({x + 30, 506}, 28, 40), white, 2.4)(c);
            drawn(heart({x + 30, 506}, 11), white, 2.2)(c);
        }
    });
    for (double y : {456., floorLine - 6}) p.add(matter::cast(metal::roseGold), plate(-10, y, 980, 10));
}

// A peony of gold that fills the sky; its trails bend down and die behind the roofs.
void peony(Layer& picture, Point heart, double reach, Dice& dice) {
    glowSpot(picture, heart, reach * 1.8, {0xff8a5a, .3});
    for (int ray = 0; ray < 60; ++ray) {
        const double way = ray * 2.39996, out = reach * (ray % 3 == 2 ? dice.between(.4, .66) : dice.between(.84, 1.06));
        const auto at = [&](double t) { return heart + dial(way, out * t) + Point{0, reach * .3 * t * t}; };
        const Colour colour = ray % 4 == 1 ? Colour(0xff7a9a) : Colour(0xffb838);
        painted(strand({at(.12), at(.5), at(.8), at(1)}, 1, 6.4), along(at(.12), at(1), {{0, alpha(colour, 0)}, {.5, alpha(colour, .8)}, {1,
                0xfff0b8}}))(picture);
        glowSpot(picture, at(1), 12, {0xffa030, .8});
        painted(disc(at(1), 3), 0xffffff)(picture);
        for (int fall = 1; fall < 5; ++fall) painted(disc(at(1) + Point{dice.between(-3, 3), fall * 11.}, 2.2 - fall * .4), alpha(colour,
                .8 - fall * .16))(picture);
    }
    glowSpot(picture, heart, reach * .3, {0xffe0a0, .6});
}

}  // namespace roof

void roofTerrace(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x24083c}, {.28, 0x6a1468}, {.52, 0xe8348e}, {.7, 0xffb08a}, {1, 0xffe0a8}}, {{480, 440}, 0xffb0a0, .4},
        {.colour = 0xc84898, .amount = .35, .stretch = 4.4, .lowest = 380, .seed = 19});
    stars(picture, 260, 240);
    Dice dice(12);
    roof::peony(picture, {808, 186}, 168, dice);
    roof::skyline(picture, dice, 26, 190, 0xa03488);
    mist(picture, 400, 500, 0xff90a8, .45);
    roof::skyline(picture, dice, 42, 250, 0x5c1868);
    roof::skyline(picture, dice, 62, 170, 0x2c0c44);
    motes(picture, 90, {0, 400}, {960, 548}, {0xffe0a8, 0xffd060, 0x6af0ff}, 9);

    Figure rail(picture, {0, 400, 960, 240});
    roof::railing(rail);
    innerShadow(rail.canvas, {0xffd890, .9}, {-1.4, 1.6}, .8);
    place(picture, rail.canvas, 2);
    painted(plate(0, roof::floorLine + 4, 960, 92), down(roof::floorLine, 640, {0x6a1c54, 0x2a0826}))(picture);
    reflect(picture, roof::floorLine + 4, .36, 0);

    Figure p(picture, {0, 300, 960, 380});
    for (double x = 0; x < 960; x += 240) ribbon(p, motif::sagging({x, 462}, {x + 240, 462}, 34), 13, 0xff3f9d);
    for (double x = 0; x <= 960; x += 240) bow(p, {x, 462}, 30, 0xff5aa8);
    for (int i = 0; i < 12; ++i) greenLeaf(p, {96, 548}, Point{96, 548} + dial((i - 5.5) * .27, dice.between(84, 116)), 15);
    p.add(matter::forged(metal::roseGold, 12), blob("44,548 | 148,548 | 134,606 112,626 | 124,650 | 68,650 | 80,626 | 58,606"));
    for (const Point at : {Point{60, 500}, {128, 494}, {94, 474}, {50, 538}, {142, 534}, {96, 524}}) rose(p, at, 25, at.y < 510 ? 0xff5a9a : 0xe8205a, at.x);
    place(picture, p.canvas, 4);
    settle(picture, scene, 0x3a0b33);
    enter(picture, scene, {{greeter::roofLady, {142, 632}, 1.02}, 0x26061c, {0xffd080, 1}});
}

}  // namespace art
