// Dunes at noon, the oasis under stars, and the thief's hideout.
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_pastrevo {

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const bool night = freeGames;
    sky(scene, night ? Tones{0x080c38, 0x242878, 0x6c48a0, 0x6c48a0} : Tones{0x1890e0, 0x98e4f0, 0xfff4c8, 0xfff4c8},
        {{270, 30}, night ? 0x98a8ffu : 0xfffce0u, night ? .4 : .9},
        {.colour = white, .amount = night ? 0 : .12, .lowest = 140});
    if (night) stars(scene, 260, 220);
    for (int i = 0; i < 4; i++)
        ridge(scene, {.y = 170. + i * 95, .height = 34. + i * 6, .width = 260,
                      .crest = night ? mix(0x7870c0, 0x504898, i / 3.) : mix(0xffe4a0, 0xffc060, i / 3.),
                      .foot = night ? 0x241c58u : 0xc87028u, .fade = 120, .roughness = 0, .seed = 3 + i});
    if (night) painted(oval({480, 470}, 560, 70), down(400, 540, {0x48c8d8, 0x103878}))(scene);
    Figure palms(scene);
    datePalm(palms, {8, 480}, {50, 120}, 104);
    datePalm(palms, {950, 490}, {912, 100}, 112);
    datePalm(palms, {905, 500}, {944, 300}, 70);
    if (night) tint(palms.canvas, filled({0x141060, .45}));
    place(scene, palms.canvas, 2);
    Figure lamps(scene);
    for (const Point hook : night ? Line("24,200 936,170 22,330") : Line{}) {
        glowSpot(scene, hook + Point{0, 26}, 60, {0xffb040, .6});
        lantern(lamps, hook, 14);
    }
    lamps.canvas.put(scene);
    grade(scene, .15, 1.06, .25);
    scene.put(under);
}

// Hewn into the rock, with a lit doorway.
static void rockFront(Figure& front, Colour stone) {
    const auto part = [&](const Shape& shape,
                          double depth) { front.add({.depth = depth, .ambient = .62, .diffuse = .5, .rim = .3}, shape,
                                                    down(60, 330, {{0, stone}, {1, stone * .72}})); };
    part(plate(366, 146, 228, 190, 2), 2);
    const Shape doorway = plate(446, 206, 68, 130, 3);
    front.mark(doorway, down(206, 336, {0xffe9a0, 0xff9c30, 0x9c3c10}));
    front.add(matter::stone, drawn(doorway, stone * 1.1, 7));
    for (const double x : {384., 426., 534., 576.}) {
        part(plate(x - 9, 172, 18, 158, 3), 3);
        part(together({plate(x - 14, 162, 28, 11, 2), plate(x - 13, 322, 26, 12, 2)}), 4);
    }
    part(plate(358, 146, 244, 16, 2), 5);
    part(facet("362,145 480,92 598,145"), 3);
    front.add(matter::stone, star({480, 126}, 8, 13, 8), 0x18b898);
    part(together({plate(352, 334, 256, 10, 2), plate(338, 343, 284, 10, 2)}), 4);
}

// The thief keeps watch behind his boulders, sack on his shoulder.
static void lookout(Layer& scene) {
    placed([](cairo_t* c) { symbolAt(c, thief, 0, {136, 122}); }, {412, 238})(scene);
    Layer boulders = scene.blank();
    painted(together({facet("410,374 416,350 434,338 458,344 472,338 488,350 492,374"), facet("474,378 480,352 500,340 528,346 542,362 546,378")}),
            down(336, 380, {0xf0a468, 0x8c4c38}))(boulders);
    carve(boulders, {.width = 24, .ledge = 18, .light = 0xffd098, .shade = 0x3c1828, .strength = .6});
    place(scene, boulders, 3);
}

void hideout(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, {0x060a30, 0x1c2470, 0x5c3c90, 0x5c3c90}, {{480, 20}, 0x90a0ff, .3}, {});
    stars(scene, 240, 200);
    Layer rock = scene.blank();
    painted(facet("-10,-10 250,-10 236,28 268,52 282,84 340,96 352,74 420,66 480,58 548,68 604,72 622,98 676,82 694,48 726,26 716,-10 970,-10 970,400 -10,400"), around({480, 330}, 560, {0xf08c50, 0x9c4844, 0x3c1c40}))(rock);
    carve(rock, {.width = 54, .ledge = 60, .light = 0xffb080, .shade = 0x280c28, .strength = .4});
    place(scene, rock, 0);

    painted(blob("-20,330 | 240,322 480,334 720,322 980,330 | 980,590 | -20,590 |"), around({480, 360}, 600, {0xffc070, 0xb86c40, 0x4c2838}),
            sand({.horizon = 312, .bottom = sceneHeight, .light = 0xffe0a0, .shade = 0x4c1c28}))(scene);
    Figure camp(scene);
    rockFront(camp, 0xd87c50);
        for (const Point hook : Line("70,96 196,128 764,128 890,96")) {
        glowSpot(scene, hook + Point{0, 32}, 110, {0xffb040, .5});
        camp.mark(plate(hook.x - 1, 0, 2, hook.y), 0x28140c);
        lantern(camp, hook, 17);
    }
    place(scene, camp.canvas, 3);
    lookout(scene);
    Figure fire(scene);
    bonfire(fire, {480, 408}, 62, 58);
    place(scene, fire.canvas);
    glowSpot(scene, {480, 372}, 240, {0xff9030, .4});
    grade(scene, .15, 1.06, .35);
    scene.put(under);
}

}  // namespace art::slot_pastrevo
