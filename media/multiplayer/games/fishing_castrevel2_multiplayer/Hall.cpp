// The banquet hall under the sea: columns, a window that still lets the day in, and a table laid for nobody.
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"

namespace art::fishing_castrevel2_multiplayer {

constexpr Point vanishing{480, 262};

static Shape lancet(double x, double top, double bottom, double half) {
    return blob({{x - half, bottom, corner}, {x - half, top + half * 1.5, corner}, {x - half * .62, top + half * .5}, {x, top - half * .3, corner},
                 {x + half * .62, top + half * .5}, {x + half, top + half * 1.5, corner}, {x + half, bottom, corner}});
}

static void farWall(cairo_t* c) {
    Figure wall(c);
    wall.add(matter::stone, plate(250, 20, 460, 380), down(20, 400, {0x2c7cc0, 0x184a8c}), [](cairo_t* c) {
        for (double y = 40; y < 400; y += 24) drawn(curve({{250, y}, {710, y}}), {0x0c2c64, .35}, 1.4)(c);
    });
    for (const double x : {330., 630.}) {
        wall.mark(lancet(x, 130, 352, 34), down(120, 352, {0xe8fff8, 0x7ae0f0, 0x2c90d0}));
        wall.add(matter::stone, drawn(lancet(x, 130, 352, 34), 0x3c7cb8, 7));
        for (const double y : {210., 270.}) wall.mark(drawn(curve({{x - 32, y}, {x + 32, y}}), 0x1c4c88, 3));
        wall.mark(drawn(curve({{x, 120}, {x, 350}}), 0x1c4c88, 3));
    }
    roseWindow(wall, {480, 168}, 84, {0x8affe8, 0x6ac8ff, 0xffe08a, 0xff9ab8, 0xa8a0ff}, metal::seaSilver);
    wall.canvas.put(c);
    glowSpot(c, {480, 168}, 300, {0x8af0ff, .5});
}

static void vault(cairo_t* c) {
    Figure ribs(c);
    for (const double depth : {1., .62, .38}) {
        const double half = 470 * depth, foot = vanishing.y - 40 * depth, top = vanishing.y - 330 * depth;
        ribs.add(matter::stone, drawn(curve({{480 - half, foot}, {480 - half * .8, lerp(foot, top, .55)}, {480 - half * .4, lerp(foot, top, .9)}, {480, top, corner},
                                             {480 + half * .4, lerp(foot, top, .9)}, {480 + half * .8, lerp(foot, top, .55)}, {480 + half, foot}}),
                                      mix(0x4c90c8, 0x0c2c68, depth), 26 * depth));
    }
    ribs.canvas.put(c, .8);
}

static void columns(cairo_t* c, double depth, Colour light, Colour dark) {
    Figure pair(c);
    for (const double side : {-1., 1.})
        column(pair, {.foot = {480 + side * 452 * depth, vanishing.y + 330 * depth}, .height = 560 * depth, .width = 76 * depth, .light = light, .dark = dark, .metal = &metal::seaSilver});
    pair.canvas.put(c);
}

static void banquet(cairo_t* c) {
    Figure table(c);
    table.add(matter::cloth, blob("392,386 | 568,386 | 700,520 | 716,660 | 244,660 | 260,520 |"), down(386, 640, {0x3a5ca8, 0x2c2c74}), folds({480, 300}, 2.4, 420, 19, {0x0c1040, .4}, {0x8aa8f0, .25}));
    table.add(matter::cloth, facet("396,380 564,380 694,516 266,516"), down(380, 516, {0x5a8cc8, 0x4858a8}));
    table.add(matter::cast(metal::seaSilver), drawn(curve("266,516 694,516"), white, 4));
    for (const auto& [x, y, size] : {std::tuple{430., 408., 9.}, {530., 410., 9.}, {396., 440., 13.}, {566., 442., 13.}, {352., 484., 18.}, {610., 486., 18.}}) {
        table.add(matter::cast(metal::seaSilver), oval({x, y}, size, size * .36));
        table.add(matter::porcelain, oval({x, y - 1}, size * .7, size * .22), 0xa8c8e8);
    }
    candelabra(table, {480, 448}, 92, metal::seaSilver);
    table.canvas.put(c);
}

static void growth(cairo_t* c) {
    Figure reef(c);
    for (const auto& [x, height, kind] : {std::tuple{18., 150., 0}, {70., 96., 2}, {112., 66., 3}, {944., 160., 2}, {894., 104., 0}, {848., 70., 1}, {150., 44., 1}, {806., 44., 3}}) {
        const Colour colour = Colour(std::array{0xff6a58u, 0xa868f0u, 0xffb838u, 0xf058b0u}[std::size_t(kind)]) * .8;
        const Point root{x, 646};
        if (kind == 0) coral(reef, root, height, colour, int(x));
        if (kind == 1) tubeSponge(reef, root, height, colour);
        if (kind == 2) seaFan(reef, root, height, colour, int(x));
        if (kind == 3) anemone(reef, root, height * .7, colour);
    }
    for (const double x : {40., 920.}) kelp(reef, {x, 650}, 240, 0x0c4a50, 0x3cb088, int(x));
    reef.outline({0x04102c, .7});
    place(c, reef.canvas, 4);
}

void hall(cairo_t* c) {
    Layer water(c);
    sky(water, {0x3ca0e0, 0x1a64b0, 0x0f3f84, 0x0a2660}, {{480, 120}, 0x9af4ff, .5}, {.colour = black});
    water.put(c);
    farWall(c);
    const auto haze = [&](double strength) {
        Layer veil = water.blank();
        mist(veil, -200, 760, 0x2a84c8, strength);
        veil.put(c);
        filled({0x1a5ca8, strength * .45})(c);
    };
    columns(c, .44, 0x5c9cd0, 0x2a5c98);
    haze(.4);
    vault(c);
    columns(c, .66, 0x4c88c0, 0x1c4880);
    haze(.34);
    banquet(c);
    columns(c, 1.02, 0x3c70b0, 0x10305c);
    haze(.26);
    growth(c);
    Layer light = water.blank();
    rays(light, {480, -120}, 0xc8fff8, .5, 620);
    light.put(c, 1, CAIRO_OPERATOR_ADD);
    filled(around({480, 300}, 640, {{0, {0x081c4c, 0}}, {.6, {0x081c4c, .12}}, {1, {0x04103a, .75}}}))(c);
}

}  // namespace art::fishing_castrevel2_multiplayer
