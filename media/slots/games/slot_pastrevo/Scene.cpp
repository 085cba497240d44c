// Dunes at noon, the oasis under stars, and the thief's cave.
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_pastrevo {

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const bool night = freeGames;
    sky(scene, night ? Tones{0x080c38, 0x242878, 0x6c48a0, 0x6c48a0} : Tones{0x1890e0, 0x98e4f0, 0xfff4c8, 0xfff4c8}, {{270, 30}, night ? 0x98a8ffu : 0xfffce0u, night ? .4 : .9},
        {.colour = white, .amount = night ? 0 : .12, .lowest = 140});
    if (night) stars(scene, 260, 220);
    for (int i = 0; i < 4; i++)
        ridge(scene, {.y = 170. + i * 95, .height = 34. + i * 6, .width = 260, .crest = night ? mix(0x7870c0, 0x504898, i / 3.) : mix(0xffe4a0, 0xffc060, i / 3.),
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

void cave(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(around({480, 260}, 620, {0xc87840, 0x5c2c30, 0x1c0c20}))(scene);
    carve(scene, {.width = 90, .ledge = 70, .light = 0xffc080, .shade = 0x180818, .strength = .4});
    const Shape mouth = blob("480,104 | 540,150 560,210 556,330 | 404,330 | 400,210 420,150");
    painted(mouth, down(104, 330, {0x101860, 0x6858c0, 0xf0b078}), spots(30, {400, 100}, {560, 240}, .6, 1.5, white))(scene);
    painted(blob("-20,340 | 240,318 480,326 720,318 980,340 | 980,590 | -20,590 |"), down(318, 570, {0xd89850, 0x6c3828}))(scene);
    Figure hoard(scene);
    hoard.add(matter::forged(metal::copper, 3), drawn(mouth, white, 11));
    hoard.add(matter::cloth, facet("330,400 630,400 720,560 240,560"), 0xa81c30,
              all({drawn(facet("344,410 616,410 694,550 266,550"), 0xffc850, 5), drawn(facet("480,420 620,476 480,542 340,476"), 0x18b898, 8)}));
    Dice dice(4);
    for (const Point heap : Line("40,520 920,520 230,340 730,340")) {
        const double half = heap.y / 5;
        hoard.add(matter::cloth, blob({{heap + Point{-half, 14}, corner}, heap - Point{0, half * .5}, {heap + Point{half, 14}, corner}}), 0xe8a418);
        for (int i = 0; i < 36; i++) {
            const double across = dice.between(-1, 1);
            hoard.add(matter::forged(metal::gold, 1.5), oval(heap + Point{across * half, 14 - dice.between(0, half * .6) * (1 - across * across)}, 8, 5, across * .6));
        }
    }
    for (double x = 0; x < 980; x += 46) hoard.add(matter::stone, facet({{x - 30, -6}, {x + 30, -6}, {x + dice.between(-6, 6), dice.between(30, 90)}}), 0x5c3030);
    for (const Point hook : Line("70,110 200,130 760,130 890,110")) {
        glowSpot(scene, hook + Point{0, 32}, 110, {0xffb040, .55});
        hoard.mark(plate(hook.x - 1, 0, 2, hook.y), 0x28140c);
        lantern(hoard, hook, 17);
    }
    place(scene, hoard.canvas, 3);
    grade(scene, .15, 1.06, .35);
    scene.put(under);
}

}  // namespace art::slot_pastrevo
