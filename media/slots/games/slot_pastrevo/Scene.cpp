// Dunes at noon, the oasis under stars, and the thief's hideout.
#include "media/parts/Faces.h"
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

// The thief nods off beside his fire, legs crossed and arms folded.
static void sleeper(Figure& figure, Point seat) {
    const auto at = [seat](const Shape& shape) { return moved(shape, seat); };
    const Colour robe = 0x7048d0, trousers = 0x3c2c78, sash = 0xe83038;
    for (const double side : {-1., 1.}) figure.add(matter::cloth, at(strand({{side * 8, 22}, {side * 36, 20}, {side * 12, 34}}, 22, 15)), trousers);
    for (const double side : {-1., 1.}) figure.add(matter::hide, at(oval({side * 15, 37}, 10, 5.4)), 0xb87038);
    figure.add(matter::cloth, at(blob("-19,27 | -25,2 -17,-18 17,-18 25,2 19,27 |")),
               down(seat.y - 20, seat.y + 28, {{0, mix(robe, white, .2)}, {1, robe * .7}}),
               painted(at(plate(-30, 14, 60, 9)), sash));
    for (const double side : {1., -1.})
        figure.add(matter::cloth, at(strand({{side * 19, -11}, {side * 27, 7}, {side * -8, 8}}, 14, 10)), mix(robe, white, .15));
    for (const double side : {-1., 1.}) figure.add(matter::skin, at(oval({side * 14, 7.5}, 5.6, 4.6)), 0xd89460);
    const Face him{.centre = seat + Point{2, -33}, .size = 14, .skin = 0xd89460, .closed = 1, .man = true, .turn = .25, .nod = .25};
    face(figure, him);
    figure.add(matter::silk, at(blob("-13,-31 | 2,-27 17,-31 | 15,-17 3,-10 -10,-17")), sash);
    for (const double rise : {0., 7.})
        figure.add(matter::cloth, at(strand({{-14 + rise * .3, -43 - rise}, {2, -48 - rise}, {18 - rise * .3, -43 - rise}}, 11, 10)),
                   mix(robe, white, .1 + rise * .02));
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
    sleeper(camp, {436, 338});
    bonfire(camp, {518, 366}, 52, 58);
    for (const Point hook : Line("70,96 196,128 764,128 890,96")) {
        glowSpot(scene, hook + Point{0, 32}, 110, {0xffb040, .5});
        camp.mark(plate(hook.x - 1, 0, 2, hook.y), 0x28140c);
        lantern(camp, hook, 17);
    }
    place(scene, camp.canvas, 3);
    glowSpot(scene, {518, 350}, 240, {0xff9030, .4});
    grade(scene, .15, 1.06, .35);
    scene.put(under);
}

}  // namespace art::slot_pastrevo
