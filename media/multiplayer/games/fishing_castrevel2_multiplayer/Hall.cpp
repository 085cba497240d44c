// A hall under the sea, in the dark but for one great window.
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "records/multiplayer/Fishing.h"

namespace art::fishing_castrevel2_multiplayer {

// A place in the hall: to the right of its middle line, above the floor, and how far away; 1 is at the lower edge.
static Point at(double right, double up, double away) { return {480 + right / away, 262 + (378 - up) / away}; }

constexpr Point windowAt{480, 232};

static void farWall(cairo_t* c) {
    Figure wall(c);
    wall.add(matter::stone, plate(150, -20, 660, 424), down(0, 404, {0x143a70, 0x0a2450}), [](cairo_t* c) {
        for (int row = 0; row < 18; ++row)
            for (double x = 150 + row % 2 * 26; x < 820; x += 52) drawn(plate(x, 24. * row - 20, 52, 24), {0x04102c, .4}, 1.4)(c);
    });
    wall.canvas.put(c);
}

static void marble(cairo_t* c) {
    painted(facet({at(-2200, 0, 2.9), at(2200, 0, 2.9), {960, 640}, {0, 640}}), down(392, 640, {0x3a78b0, 0x2a5a98}))(c);
    for (int row = 0; row < 16; ++row)
        for (int column = -16; column < 16; ++column) {
            const double far = 2.9 / (1 + row * .13), near = 2.9 / (1 + (row + 1) * .13), left = 130. * column;
            if ((row + column) % 2) painted(facet({at(left, 0, far), at(left + 130, 0, far), at(left + 130, 0, near), at(left, 0, near)}), {0x0c2c64, .62})(c);
        }
}

static void columns(cairo_t* c, double away, Colour light, Colour dark) {
    Figure pair(c);
    const Point capital = at(452, 575, away);
    for (const double side : {-1., 1.})
        column(pair, {.foot = at(side * 452, 0, away), .height = 570 / away, .width = 74 / away, .light = light, .dark = dark, .metal = &metal::oldBronze});
    const double rise = 210 / away, half = capital.x - 480;
    pair.add(matter::stone, drawn(curve({{480 - half, capital.y}, {480 - half * .86, capital.y - rise * .5},
                                         {480 - half * .45, capital.y - rise * .86}, {480, capital.y - rise, corner},
                                         {480 + half * .45, capital.y - rise * .86}, {480 + half * .86, capital.y - rise * .5},
                                         {480 + half, capital.y}}), light, 26 / away));
    pair.canvas.put(c);
}

static void growth(cairo_t* c) {
    Figure reef(c);
    for (const double x : {30., 64., 906., 938.}) kelp(reef, {x, 650}, x < 50 || x > 920 ? 290 : 190, 0x0c4a50, 0x4cc890, int(x));
    enum Kind { branch, sponge, fan, flower };
    for (const auto& [x, height, kind, colour] : {std::tuple{10., 150., fan, 0xa868f0u}, {950., 170., fan, 0xf058b0u},
                                                  {74., 96., branch, 0xff6a58u}, {886., 110., branch, 0xffb838u},
                                                 {122., 62., sponge, 0xffc040u}, {842., 58., sponge, 0xa868f0u},
                                                 {158., 40., flower, 0xf058b0u}, {806., 44., flower, 0xff7a5au}}) {
        const Point root{x, 648};
        if (kind == branch) coral(reef, root, height, colour, int(x));
        if (kind == sponge) tubeSponge(reef, root, height, colour);
        if (kind == fan) seaFan(reef, root, height, colour, int(x));
        if (kind == flower) anemone(reef, root, height, colour);
    }
    reef.outline({0x04102c, .8});
    place(c, reef.canvas, 4);
}

// So far behind the fish that it is soft and dim.
static void depths(cairo_t* c) {
    filled(down(0, 640, {0x0c3468, 0x0a2858, 0x061838}))(c);
    const auto haze = [c](double strength) {
        Layer veil(c);
        mist(veil, -200, 760, 0x1c5ca0, strength * .6);
        veil.put(c);
        filled({0x0c2c60, strength * .6})(c);
    };
    farWall(c);
    marble(c);
    haze(.16);
    columns(c, 2.1, 0x3c68a0, 0x122c5c);
    haze(.16);
    columns(c, 1.5, 0x2c5890, 0x0c2450);
    glowSpot(c, windowAt, 260, {0xffc050, .6});
}

// What it sends down through the water.
static void threeBeams(cairo_t* c) {
    Layer beams(c);
    for (const auto& [lean, half] : {std::pair{-1., 96.}, {0., 120.}, {1., 96.}}) {
        const double foot = 480 + lean * 400;
        painted(facet({{windowAt.x + lean * 60 - 46, windowAt.y}, {windowAt.x + lean * 60 + 46, windowAt.y}, {foot + half, 660}, {foot - half, 660}}),
                down(windowAt.y, 640, {{0, {0xffd880, .55}}, {.5, {0xffd090, .2}}, {1, {0xa0d8ff, .03}}}))(beams);
    }
    blur(beams, 9);
    beams.put(c);
}

// What the guests left behind: heaps of gold, a helmet, and a sword that nobody draws.
static void hoard(cairo_t* c) {
    Figure gold(c);
    Dice dice(14);
    for (const auto& [x, foot, half] : {std::tuple{236., 604., 104.}, {716., 612., 120.}})
        for (int i = 0; i < 110; ++i) {
            const double across = dice.between(-1, 1), up = dice.between(0, 1) * (1 - across * across);
            const Point at{x + across * half, foot - up * half * .5};
            gold.mark(oval(at + Point{0, 2}, 11, 5.4, across * .5), 0x6a3c10);
            gold.mark(painted(oval(at, 11, 5, across * .5), along(at - Point{11, 4}, at + Point{11, 4}, {0xfff4b0, 0xf0b030, 0xa86410})));
        }
    gold.add(matter::cast(metal::steel), blob("690,566 | 690,528 714,506 742,516 752,546 | 752,570 724,560 |"));
    gold.mark(together({plate(704, 534, 36, 6, 3), plate(719, 534, 6, 26, 3)}), 0x10182c);
    gold.add(matter::silk, strand("716,508 696,488 670,492", 14, 4), 0xd82c48);
    gold.add(matter::chased(metal::silver, 2), facet("262,560 270,560 268,446 266,438 264,446"));
    gold.add(matter::cast(metal::gold), together({wire("246,552 286,552", 7), wire("266,552 266,576", 6)}));
    for (const auto& [x, y, colour] : {std::tuple{206., 572., 0xff3c5cu}, {292., 584., 0x3ce0a0u}, {662., 590., 0x58a0ffu}, {776., 580., 0xff3c5cu}})
        cutGem(gold, {{x - 10, y}, {x - 5, y - 9}, {x + 5, y - 9}, {x + 10, y}, {x, y + 11}}, colour, .4);
    place(c, gold.canvas, 5);
    filled({0x0c3c84, .16})(c);
}

void hall(cairo_t* c) {
    Layer far(c);
    depths(far);
    blur(far, .9);
    far.put(c);
    filled(around(windowAt, 640, {{0, {0x061a50, 0}}, {.2, {0x061a50, .1}}, {.5, {0x04123c, .6}}, {1, {0x020824, .9}}}))(c);
    threeBeams(c);
    Figure window(c, Area{windowAt.x, windowAt.y, 0, 0}.grown(150));
    roseWindow(window, windowAt, 126, {0xffe070, 0xffa838, 0xff7a38, 0xfff4b0, 0xffc050}, metal::gold);
    window.canvas.put(c);
    glowSpot(c, windowAt, 300, {0xff9a28, .6});
    hoard(c);
    columns(c, .98, 0x1c4070, 0x050f28);
    growth(c);
    filled(around({480, 300}, 640, {{0, {0x040e30, 0}}, {.55, {0x040e30, .15}}, {1, {0x020820, .75}}}))(c);
}

// ---- what moves in it

static void coralledChandelier(Figure& figure) {
    const Point hook{125, 0};
    chandelier(figure, hook, 98, 190, metal::gold);
    for (const auto& [x, y, height, colour] : {std::tuple{44., 100., 30., 0xff6a8au}, {92., 116., 24., 0xffb838u},
                                               {164., 116., 28., 0xf058b0u}, {208., 98., 26., 0xff7a5au}})
        coral(figure, {x, y}, height, colour, int(x), x < 125 ? -.4 : .4);
}

// Light gathers where waves meet: along the borders of cells. Seamless on all sides.
static Colour rippleAt(double x, double y, double side) {
    constexpr int cells = 5;
    const double cell = side / cells, bentX = x + 7 * std::sin(2 * pi * y / side), bentY = y + 7 * std::sin(2 * pi * x / side);
    double nearest = side, second = side;
    for (int column = int(std::floor(bentX / cell)) - 1, right = column + 3; column < right; ++column)
        for (int row = int(std::floor(bentY / cell)) - 1, below = row + 3; row < below; ++row) {
            Dice random((column + 2 * cells) % cells * cells + (row + 2 * cells) % cells);
            const double away = distance({bentX, bentY}, Point{(column + random.between(.1, .9)) * cell, (row + random.between(.1, .9)) * cell});
            second = std::min(second, std::max(nearest, away));
            nearest = std::min(nearest, away);
        }
    const double border = 1 - (second - nearest) / cell;
    return alpha(0xb8fff4, .3 * std::pow(std::clamp(border, 0., 1.), 6));
}

void addLights(Gallery& gallery) {
    using namespace multiplayer::fishing;
    gallery.add(chandelierPicture.key, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        coralledChandelier(figure);
        figure.outline({0x081040, .8});
        figure.canvas.put(c);
    });
    gallery.add(ripplePicture.key, [](cairo_t* c, const Wanted& wanted) {
        Layer net(c);
        perPixel(net, [&](double x, double y) { return rippleAt(x, y, wanted.size.w); });
        net.put(c);
    });
    gallery.add(beamPicture.key, [](cairo_t* c, const Wanted& wanted) {
        Layer beam(c);
        perPixel(beam, [&](double x, double y) {
            const double across = std::abs(2 * x / wanted.size.w - 1), along = y / wanted.size.h;
            return alpha(0xb0f4ff, std::pow(smooth(1, 0, across), 1.4) * smooth(0, .12, along) * std::pow(1 - along, 1.3) * (.75 + .25 * noise(x / 9, 1)));
        });
        beam.put(c);
    });
    gallery.add(glowPicture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        painted(disc(middle, middle.x), around(middle, middle.x, {{0, {0xffd890, .9}}, {.25, {0xff9a3c, .4}}, {1, {0xff7a20, 0}}}))(c);
    });
    gallery.add(bubblePicture.key, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        bubble(figure, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w / 2 - 2);
        figure.canvas.put(c);
    });
}

}  // namespace art::fishing_castrevel2_multiplayer
