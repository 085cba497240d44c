// Dunes at noon, the oasis under stars, and the thief's hideout.
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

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

// On tiptoe out of the temple, a sack on his back.
static void sneakingThief(Figure& figure) {
    const Hue robe{0xa080f0, 0x5838b0, 0x201050};
    figure.add(matter::cloth, blob("84,48 112,34 142,50 150,84 136,116 104,118 86,90"), along({84, 0}, {150, 0}, {0xf0d090, 0xc89048, 0x6c3c18}),
               drawn(together({curve("100,52 108,80 100,112"), curve("124,46 126,80 120,114")}), {0x6c3c18, .5}, 2));
    for (const Point at : Line("104,36 118,32 130,38")) figure.add(matter::forged(metal::gold, 2), disc(at, 8));
    const auto leg = [&](const Line& bones, double turn) {
        figure.add(matter::cloth, strand(bones, 34, 15), along({30, 0}, {110, 0}, {0x5070d0, 0x182868}));
        figure.add(matter::hide, moved(turned(blob("-8,-8 | 8,-8 | 10,4 24,2 32,-8 | 30,10 -8,10 |"), {0, 0}, turn), bones.back()), 0xc83028);
    };
    leg("84,126 104,152 98,176", .1);
    leg("62,126 38,146 44,172", -.5);
    figure.add(matter::cloth, blob("52,66 92,62 104,92 102,134 | 48,138 | 44,98"),
               along({44, 0}, {104, 0}, {{0, robe.light}, {.5, robe.body}, {1, robe.deep}}), drawn(curve("94,70 50,116"), 0xe03038, 9));
    raisedArm(figure, {{{92, 78}, {112, 72}, {110, 46}}, 16, robe, 0xe0a070, 0xe03038, Palm::clenched});
    raisedArm(figure, {{{54, 80}, {28, 92}, {22, 68}}, 16, robe, 0xe0a070, 0xe03038});
    zoomed(figure, {74, 56}, {66, 38}, .78, [&](Figure& figure) { thiefsHead(figure, -2.4); });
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
    glowSpot(scene, {480, 250}, 120, {0xffc060, .6});
    contactShade({482, 338}, 62, 9, {0x301018, .7})(scene);
    placed(mirrored([](cairo_t* c) {
        Figure thief(c, Size{160, 190});
        sneakingThief(thief);
        thief.outline({0x140828, .95}, 1.4);
        place(c, thief.canvas, 3);
    }, 80), {400, 156})(scene);
    Figure fire(scene);
    for (const Point ember : Line("594,398 364,398")) {
        contactShade(ember + Point{0, 6}, 50, 11, {0x301018, .7})(scene);
        bonfire(fire, ember, 58, 74);
        fire.add(matter::wood, strand({ember + Point{-26, 1}, ember + Point{26, -1}}, 12, 11), 0x7c3c18);
        for (int i = -3; i <= 3; i++) fire.add(matter::stone, oval(ember + Point{i * 12., 10 - i * i * .9}, 8, 6.4), i % 2 ? 0xb08878 : 0x8c6c68);
    }
    place(scene, fire.canvas);
    for (const Point ember : Line("594,370 364,370")) glowSpot(scene, ember, 230, {0xff9030, .45});
    grade(scene, .15, 1.06, .35);
    scene.put(under);
}

}  // namespace art::slot_pastrevo
