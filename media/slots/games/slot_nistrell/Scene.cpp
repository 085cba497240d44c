// The square under its sugar roofs; at night, in free games, its chocolate fountains run.
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"
#include "media/parts/Bulbs.h"
#include "media/slots/games/slot_nistrell/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_nistrell {

static void sugarHouse(Figure& figure, Point foot, double width, double height, Colour wall, Colour window) {
    const double left = foot.x - width / 2, eaves = foot.y - height;
    figure.add(matter::paper, facet({{left, foot.y}, {left, eaves}, {foot.x, eaves - width * .6}, {left + width, eaves}, {left + width, foot.y}}), wall, [&](cairo_t* c) {
        for (double y = eaves + 6; y < foot.y - 30; y += 46)
            for (const double x : {.16, .6}) painted(plate(left + width * x, y, width * .24, 27, 9), window, drawn(plate(left + width * x, y, width * .24, 27, 9), white, 4))(c);
    });
    const Line roof{{left - 5, eaves + 3}, {foot.x, eaves - width * .6, corner}, {left + width + 5, eaves + 3}};
    figure.add(matter::wax, moved(wire(roof, 13), {0, 5}), 0x6c3014);
    figure.add(matter::wax, wire(roof, 11), white);
    peppermint(figure, {foot.x, eaves - width * .2}, width * .11);
}

static void fountain(Figure& figure, Point foot) {
    for (int tier = 0; tier < 4; tier++) {
        const double half = 66. - tier * 14, y = foot.y - tier * 58;
        figure.add(matter::cast(metal::gold), blob({{foot.x - half, y - 14, corner}, {foot.x + half, y - 14, corner}, {foot.x + half * .6, y + 4}, {foot.x, y + 10}, {foot.x - half * .6, y + 4}}));
        figure.add(matter::lacquered, blob({{foot.x - half + 12, y - 12, corner}, {foot.x - half + 15, y - 58}, {foot.x, y - 78}, {foot.x + half - 15, y - 58}, {foot.x + half - 12, y - 12, corner}}), 0x8c4420,
                   folds({foot.x, y - 130}, .9, 130, 9, {0x301004, .5}, {0xe09860, .5}));
    }
}

void scene(cairo_t* under, bool fountainNight) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, fountainNight ? Tones{0x140830, 0x582068, 0xc04880} : Tones{0x70c0f8, 0xffd8e8, 0xfff0d0}, {{700, 40}, fountainNight ? 0xff9ab8u : 0xfff8e0u, .5},
        {.colour = fountainNight ? 0x683080u : 0xffc8e0u, .amount = .45, .lowest = 200});
    if (fountainNight) stars(scene, 120, 160);
    constexpr std::uint32_t walls[] = {0xffb0c8, 0xf0c078, 0xa8e8c8, 0xc88850, 0xd0b8f8};
    const Colour window = fountainNight ? 0xffd860 : 0x68301c;
    Figure town(scene);
    for (int i = 0; i < 11; i++) sugarHouse(town, {20. + i * 92, 430}, 92, 300. + (i * 3 % 4) * 18, walls[i % 5], window);
    for (const double x : {36., 924.}) sugarHouse(town, {x, 450}, 104, 170, walls[x < 480 ? 4 : 2], window);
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
        for (const Line& cable : {Line("-10,90 60,130 160,110"), Line("800,110 900,130 970,90")}) bulbString(square, cable, 24, 5, {0xff9ab8, 0xffe070, 0x90f0d0});
    place(scene, square.canvas, 2);
    motes(scene, 60, {0, 0}, {960, 480}, {0xffffff, 0xff9ab8}, 3);
    grade(scene, .12, 1.05, .25);
    scene.put(under);
}

}  // namespace art::slot_nistrell
