// The square under its sugar roofs; at night, in free games, its chocolate fountains run.
#include "media/parts/Cloth.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Bulbs.h"
#include "media/slots/games/slot_nistrell/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_nistrell {

// Icing that has run down from an edge, a drop now and then further than the others.
static Shape drips(double left, double right, double y, double reach) {
    std::vector<Shape> drops{plate(left, y - 5, right - left, 10, 5)};
    int number = int(left);
    for (double x = left + 5; x < right - 3; x += 10) drops.push_back(wire({{x, y}, {x, y + reach * (.35 + .65 * (++number * 7 % 5) / 4.)}}, 9));
    return together(std::move(drops));
}

static void sugarHouse(Figure& figure, Point foot, double width, double height, Colour wall, Colour window, bool lit) {
    const double left = foot.x - width / 2, eaves = foot.y - height;
    const Area front{left, eaves - width * .6, width, height + width * .6};
    const Paint rounded = along({left, 0}, {left + width, 0}, {{0, mix(wall, white, .35)}, {.45, wall}, {1, saturated(wall, 1.25) * .66}});
    figure.add(matter::paper, facet({{left, foot.y}, {left, eaves}, {foot.x, eaves - width * .6}, {left + width, eaves},
                                     {left + width, foot.y}}), rounded, [&](cairo_t* c) {
        plaster(front, width * .2, int(foot.x))(c);
        filled(down(eaves - 8, eaves + 46, {{0, alpha(wall * .25, .6)}, {1, alpha(wall * .25, 0)}}))(c);  // the roof's shade
        for (double y = eaves + 22; y < foot.y - 30; y += 52)
            for (const double x : {.14, .58}) {
                const Area pane{left + width * x, y, width * .28, 30};
                if (lit) glowSpot(c, pane.middle(), 30, alpha(window, .7));
                painted(plate(pane, 10), down(y, y + 30, {{0, mix(window, white, .35)}, {1, window * .75}}))(c);
                drawn(together({curve({{pane.middle().x, y}, {pane.middle().x, y + 30}}),
                                curve({{pane.x, y + 15}, {pane.x + pane.w, y + 15}})}), {0xffffff, .8}, 2)(c);
                drawn(plate(pane, 10), white, 4)(c);
            }
    });
    for (double y = eaves + 55; y < foot.y - 10; y += 52) figure.add(matter::wax, drips(left + width * .1, left + width * .46, y, 7), white);
    const Line roof{{left - 5, eaves + 3}, {foot.x, eaves - width * .6, corner}, {left + width + 5, eaves + 3}};
    figure.add(matter::wax, moved(wire(roof, 16), {0, 7}), 0x7c3818);
    figure.add(matter::wax, together({wire(roof, 12), drips(left - 6, left + width * .2, eaves + 4, 17),
                                      drips(left + width * .8, left + width + 6, eaves + 4, 17)}), white);
    int number = 0;
    for (const Point at : placesAlong({roof[0], roof[1], roof[2]}, 17))
        figure.add(matter::gem, disc(at, 3.6), std::array<std::uint32_t, 4>{0xff4878, 0x38c8f0, 0xffd030, 0x58d878}[std::size_t(number++ % 4)]);
    peppermint(figure, {foot.x, eaves - width * .2}, width * .11);
}

static void fountain(Figure& figure, Point foot) {
    for (int tier = 0; tier < 4; tier++) {
        const double half = 66. - tier * 14, y = foot.y - tier * 58;
        figure.add(matter::cast(metal::gold),
                   blob({{foot.x - half, y - 14, corner}, {foot.x + half, y - 14, corner}, {foot.x + half * .6, y + 4}, {foot.x, y + 10},
                         {foot.x - half * .6, y + 4}}));
        figure.add(matter::lacquered, blob({{foot.x - half + 12, y - 12, corner}, {foot.x - half + 15, y - 58}, {foot.x, y - 78},
                                            {foot.x + half - 15, y - 58}, {foot.x + half - 12, y - 12, corner}}), 0x8c4420,
                   folds({foot.x, y - 130}, .9, 130, 9, {0x301004, .5}, {0xe09860, .5}));
    }
}

void scene(cairo_t* under, bool fountainNight) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, fountainNight ? Tones{0x140830, 0x582068, 0xc04880} : Tones{0x3ca0f0, 0xa8e0ff, 0xfff0d0},
        {{700, 40}, fountainNight ? 0xff9ab8u : 0xfff8e0u, .5},
        {.colour = fountainNight ? 0x683080u : 0xffc8e0u, .amount = .45, .lowest = 200});
    if (fountainNight) stars(scene, 120, 160);
    constexpr std::uint32_t walls[] = {0xff7ca4, 0xf8b048, 0x68d8a8, 0xc07438, 0xa888f0};
    const Colour window = fountainNight ? 0xffd860 : 0x68301c;
    Figure far(scene);
    for (int i = 0; i < 11; i++) sugarHouse(far, {20. + i * 92, 430}, 92, 300. + (i * 3 % 4) * 18, walls[i % 5], window, fountainNight);
    far.canvas.put(scene);
    mist(scene, 60, 440, fountainNight ? 0x8c3c90 : 0xffd0d8, .3);
    Figure town(scene);
    for (const double x : {36., 924.}) sugarHouse(town, {x, 450}, 104, 170, walls[x < 480 ? 4 : 2], window, fountainNight);
    for (double y = 440; y < 570; y += 33)
        for (double x = -20; x < 960; x += 56) town.add(matter::chased(metal::copper, 6), plate(x, y, 55, 32, 3), 0xa07060);
    if (fountainNight) tint(town.canvas, filled({0x281050, .5}));
    town.canvas.put(scene);
    Figure square(scene);
    for (const double x : {34., 926.}) {
        if (fountainNight) {
            glowSpot(scene, {x, 360}, 170, {0xffa060, .6});
            fountain(square, {x, 480});
            continue;
        }
        square.add(matter::porcelain, wire({{x, 500}, {x, 380}}, 7), white);
        peppermint(square, {x, 372}, 31);
        bow(square, {x, 414}, 17, 0x30c860);
    }
    if (fountainNight)
        for (const Line& cable : {Line("-10,90 60,130 160,110"), Line("800,110 900,130 970,90")})
            bulbString(square, cable, 24, 5, {0xff9ab8, 0xffe070, 0x90f0d0});
    place(scene, square.canvas, 2);
    motes(scene, 60, {0, 0}, {960, 480}, {0xffffff, 0xff9ab8}, 3);
    grade(scene, .12, 1.05, .25);
    scene.put(under);
}

}  // namespace art::slot_nistrell
