#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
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

// Towers with lit windows, which get higher towards both sides.
void skyline(Layer& picture, SeededRandom& random, double width, double tallest, Colour colour) {
    for (double x = -10; x < 960;) {
        const double wide = width * random.between(.7, 1.3), side = std::abs(x + wide / 2 - 480) / 480;
        const double top = 470 - tallest * random.between(.45, 1) * lerp(.5, 1, side), pane = width * .11;
        const Paint wall = down(top, floorLine, {{0, colour}, {1, mix(colour, 0xff5a9a, .35)}});
        const double lit = x + wide / 2 < 480 ? .78 : 0;  // the sunset lights the edge that is nearer to the middle
        painted(plate(x, top, wide, floorLine - top), wall, plaster({x, top, wide, floorLine - top}, width * .3, int(x)))(picture);
        painted(plate(x + wide * lit, top, wide * .22, floorLine - top),
                down(top, floorLine, {{0, mix(colour, 0xffa0b0, .4)}, {1, mix(colour, 0xff7aa0, .7)}}))(picture);
        painted(plate(x - 1.5, top - 2, wide + 3, 4), mix(colour, 0xffb0c0, .3))(picture);
        // Wide roofs have tanks and warm garden lights.
        if (const double tank = x + wide * random.between(.1, .6); wide > 30) {
            painted(plate(tank, top - wide * .2, wide * .22, wide * .2, 2), mix(colour, 0xffa0b0, .25))(picture);
            for (double lamp = x + 4; lamp < x + wide - 2; lamp += 8) glowSpot(picture, {lamp, top - 2}, 6, {0xffc070, .8});
        }
        if (const double kind = random.between(0, 1); kind < .4) {
            painted(plate(x + wide * .2, top - wide * .3, wide * .6, wide * .31), wall)(picture);
            painted(facet({{x + wide * .42, top}, {x + wide / 2, top - wide * 1.1}, {x + wide * .58, top}}), wall)(picture);
            glowSpot(picture, {x + wide / 2, top - wide * 1.1}, 7, 0xff5a6a);
        } else if (kind < .6) {
            painted(plate(x, top, wide, 2.4), kind < .5 ? 0x5af0ff : 0xff8ad0)(picture);
        }
        for (double y = top + pane * 1.5; y < floorLine; y += pane * 2.1)
            for (double left = x + pane + (lit > 0 ? 0 : wide * .22); left < x + wide * (lit > 0 ? .78 : 1) - pane * 1.2; left += pane * 1.7)
                painted(plate(left, y, pane, pane * 1.3), random.between(0, 1) < .4 ? Colour{0xffe0a8, random.between(.4, 1)} : Colour{0x1c0430, .35})(picture);
        x += wide + random.between(0, width * .25);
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

void cocktail(Figure& p, Point foot, Colour drink) {
    const auto laid = [&](const Shape& shape) { return moved(shape, foot); };
    p.mark(drawn(laid(curve("0,-2 0,-36")), 0xffffff, 4));
    p.add(matter::glass, laid(oval({0, -1}, 17, 4.4)), 0xfff4fa);
    p.add(matter::glass, laid(facet("-27,-72 27,-72 0,-34")), {0xffe8f4, .6});
    p.add(matter::gem, laid(facet("-20,-65 20,-65 0,-38")), drink);
    p.add(matter::lacquered, laid(disc({21, -75}, 6)), 0xe8143c);
}

void table(Layer& picture, Point top, double zoom) {
    placed([](cairo_t* c) {
        Figure p(c, Area{-130, -100, 260, 250});
        p.add(matter::silk, blob("-96,0 | 96,0 | 106,130 | -106,130 |"), down(0, 130, {0xff5aa8, 0x8a1458}),
              folds({0, -260}, .6, 400, 12, {0x4a0630, .5}, {0xffb0dc, .4}));
        p.add(matter::cloth, oval({0, 0}, 98, 20), 0xffe8dc);
        cocktail(p, {-38, 2}, 0xff3f9d);
        cocktail(p, {30, 6}, 0xffb83a);
        bow(p, {0, 44}, 34, 0xffe0a8);
        place(c, p.canvas, 4);
    }, top, zoom)(picture);
}

// The terrace's tiles, which run towards the city, with its light on them.
void tiles(cairo_t* c) {
    const auto at = [](double column, double row) {
        const double near = row * row / 25;
        return Point{480 + column * lerp(58, 128, near), floorLine + 4 + 92 * near};
    };
    for (int row = 0; row < 5; ++row)
        for (int column = -9; column < 9; ++column)
            painted(facet({at(column, row), at(column + 1, row), at(column + 1, row + 1), at(column, row + 1)}),
                    (row + column) % 2 ? Colour{0xff9ac8, .2} : Colour{0x1c0424, .3})(c);
    for (const double x : {250., 480., 730.})
        placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0xffc080, .4}}, {1, {0xffc080, 0}}})), {x, floorLine + 40}, 130, 30)(c);
}

}  // namespace roof

void roofTerrace(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x160428}, {.28, 0x440c50}, {.52, 0xa81c70}, {.7, 0xe8707a}, {1, 0xf0b088}}, {{480, 440}, 0xff9090, .3},
        {.colour = 0x8a2c7a, .amount = .3, .stretch = 4.4, .lowest = 380, .seed = 19});
    stars(picture, 260, 240);
    const bool login = scene == Scene::login || scene == Scene::loading;
    const Point moon = login ? Point{806, 160} : Point{896, 190};  // in a lobby the moon stands beside its buttons
    glowSpot(picture, moon, 150, {0xffd0c0, .5});
    painted(crescent(moon, login ? 40 : 32, .5, .24), 0xfff4dc)(picture);
    for (const auto& [x, angle] : {std::pair{250., .3}, {730., -.36}}) {
        const Point lamp{x, 470};
        added(painted(facet({lamp, lamp + dial(angle - .05, 560), lamp + dial(angle + .05, 560)}), fading(lamp, 560, {0xffd0e8, .4})))(picture);
    }
    SeededRandom random(12);
    for (const auto& [x, y, colour, reach] : {std::tuple{902., 64., 0x6affe8u, 54.}, {742., 210., 0xffd860u, 52.}, {230., 150., 0xffd860u, 60.},
                                              {92., 96., 0x6affe8u, 44.}})
        for (int ray = 0; ray < 30; ++ray) {
            const Point heart{x, y}, tip = heart + dial(ray * .2094, reach * random.between(.6, 1));
            added(drawn(curve({between(heart, tip, .35), tip}), along(heart, tip, {{.35, {colour, 0}}, {1, {colour, .9}}}), 1.6))(picture);
            glowSpot(picture, tip, 6, {colour, .9});
        }
    roof::skyline(picture, random, 26, 190, 0x7a2474);
    mist(picture, 400, 500, 0xe86a90, .36);
    roof::skyline(picture, random, 42, 250, 0x44104e);
    roof::skyline(picture, random, 62, 170, 0x1c0630);
    // Only the city is blurred. Everything in front of it stays sharp.
    if (scene == Scene::lobby) finishPlace(picture, scene, 0x3a0b33);
    motes(picture, 90, {0, 400}, {960, 548}, {0xffe0a8, 0xffd060, 0x6af0ff}, 9);

    Figure rail(picture, {0, 400, 960, 240});
    roof::railing(rail);
    place(picture, rail.canvas, 2);
    painted(plate(0, roof::floorLine + 4, 960, 92), down(roof::floorLine, 640, {0x6a1c54, 0x2a0826}))(picture);
    reflect(picture, roof::floorLine + 4, .36, 0);
    roof::tiles(picture);

    Figure p(picture, {0, 300, 960, 380});
    const bool marked = scene == Scene::login;  // behind the login, the logo has a ribbon of its own
    for (double x = 0; x < 960; x += 240)
        if (!marked || std::abs(x + 120 - 480) > 120) ribbon(p, motif::sagging({x, 462}, {x + 240, 462}, 34), 13, 0xff3f9d);
    for (double x = 0; x <= 960; x += 240)
        if (!marked || x != 480) bow(p, {x, 462}, 30, 0xff5aa8);
    if (!login) {  // a pot of roses, in the place where the poodle stands at the login
        for (int i = 0; i < 12; ++i) greenLeaf(p, {96, 548}, Point{96, 548} + dial((i - 5.5) * .27, random.between(84, 116)), 15);
        p.add(matter::porcelain, blob("40,548 | 152,548 | 142,606 126,650 | 66,650 | 50,606"), glazed(548, 650, hue::teal));
        p.add(matter::cast(metal::gold), wire({{40, 552}, {152, 552}}, 12));
        for (const Point at : {Point{60, 500}, {128, 494}, {94, 474}, {50, 538}, {142, 534}, {96, 524}}) rose(p, at, 25, at.y < 510 ? 0xff5a9a : 0xe8205a, at.x);
    }
    place(picture, p.canvas, 4);
    if (login) roof::table(picture, {832, 528}, 1);
    if (scene == Scene::lobby) roof::table(picture, {880, 480}, .68);
    motif::bulbString(picture, motif::sagging({-10, 30}, {500, -8}, 54), 46, 6.5);
    motif::bulbString(picture, motif::sagging({460, -8}, {970, 30}, 54), 46, 6.5);
    if (scene == Scene::lobby) return;  // in the lobby, the poodle has a picture of her own beside the list
    finishPlace(picture, scene, 0x3a0b33);
    const auto poodle = [&](Point foot, double zoom) { putHero(picture, greeter::roofPoodle, foot, zoom, 0x26061c, {0xffb0e0, .6}); };
    if (!login) return poodle({896, 560}, -.44);
    greeter::putCritter(picture, greeter::whiteKitten, {694, 632}, -.9, 0x26061c, {0xffb0e0, .6});
    scene == Scene::loading ? poodle({110, 630}, -.64) : poodle({130, 630}, .92);
}

}  // namespace art
