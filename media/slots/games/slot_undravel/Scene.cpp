// The canal under willows and, in free games, under plum blossom at dusk.
#include "media/paint/Noise.h"
#include "media/parts/Eaves.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

static void willow(Layer& scene, double x) {
    Dice random{int(x)};
    for (int twig = 0; twig < 26; twig++) {
        const double from = x + random.between(-110, 110), length = random.between(90, 280) - std::abs(from - x);
        for (double y = 0; y < length; y += 7) {
            const Point at{from + y * y * .0003, y};
            painted(leaf(at, at + Point{random.between(-8, 8), 16}, 2.2), mix(0x2c8038, 0xd0f070, random.between(0, 1)))(scene);
        }
    }
}

void scene(cairo_t* under, bool dusk) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, dusk ? Tones{0x301868, 0xd8487c, 0xffa850} : Tones{0x38a8d0, 0xa8e4e0, 0xffe8b8}, {{600, 40}, 0xffe0b0, .6}, {.colour = white, .amount = .3});
    ridge(scene, {.y = 70, .height = 36, .crest = dusk ? 0x784880u : 0x88b8b0u, .foot = dusk ? 0xf09888u : 0xe8f0d8u, .fade = 200});
    for (const double far : {.66, .3})  // hills behind hills, each in the haze of the next
        ridge(scene, {.y = 360 - far * 190, .height = 40 + far * 30, .width = 170 + far * 90,
                      .crest = mix(dusk ? 0x3c1c68 : 0x2c8458, dusk ? 0xc04880 : 0x88c4a0, far), .foot = dusk ? 0xf07058u : 0xc0e0b0u,
                      .fade = 130, .roughness = .15, .seed = int(far * 40)});
    mist(scene, 300, 420, dusk ? 0xff9878 : 0xf4f8e8, dusk ? .35 : .3);
    sea(scene, {390, 570, dusk ? 0xc06878u : 0x58c8b8u, dusk ? 0x281848u : 0x0c5c5cu, {920, 40}, 0xffe8c0});
    Figure quay(scene);
    for (const double x : {10., 950.}) {
        quay.add(matter::stone, plate(x - 90, 372, 180, 34), 0x98a098, drawn(rungs({{x - 90, 389}, {x + 90, 389}}, 34, 34, 7, 0), 0x485050, 1.4));
        const Point window{x < 480 ? 28. : 932., 318};
        quay.add(matter::paper, plate(x - 70, 250, 140, 124), 0xffdca8, plaster({x - 70, 250, 140, 124}, 16, int(x)));
        quay.mark(disc(window, 24), around(window - Point{0, 6}, 30, dusk ? Tones{0xfff0a0, 0xffa030} : Tones{0xffe8b0, 0xb87850, 0x5c3838}));
        std::vector<Shape> lattice{ring(window, 25, 21), ring(window, 9, 6.6)};
        for (int i = 0; i < 8; i++) lattice.push_back(wire({window + dial(i * pi / 4, 8), window + dial(i * pi / 4, 23)}, 2.6));
        quay.add(matter::lacquered, together(lattice), 0x9c3020);
        tiledRoof(quay, {x, 262}, 100, 44, 0x485060);
        quay.add(matter::wood, blob({{x - 70, 440, corner}, {x, 452}, {x + 70, 440, corner}, {x + 40, 470}, {x - 40, 470}}), 0x884820);
    }
    if (dusk) tint(quay.canvas, down(180, 450, {{0, {0x381860, .5}}, {.5, {0x782858, .3}}, {1, {0x281048, .55}}}));
    for (const double x : {54., 906.}) paperLamp(quay, {x, 280}, 10, 0xe82828, dusk);
    if (dusk)
        for (const Line& bough : {Line("-10,200 30,110 110,40 330,6"), Line("970,210 930,110 850,40 630,6")}) bloomingBough(quay, bough, 14, 12, 0xf83870);
    place(scene, quay.canvas, 3);
    if (dusk)
        for (const double x : {28., 932.}) {  // lamplight in the rooms, and on the canal
            Dice random{int(x)};
            glowSpot(scene, {x, 318}, 110, {0xff9838, .75});
            for (const double lamp : {-18., 26.}) glowSpot(scene, {x < 480 ? x + lamp : x - lamp, 288}, 46, {0xff5030, .6});
            glitter(scene, random, x, 408, 560, 56, 0xffb860, 90);
        }
    else
        for (const double x : {30., 930.}) {
            plume(scene, {.foot = {x < 480 ? 34. : 926., 222}, .height = 190, .width = 76, .drift = x < 480 ? 50. : -50.,  // somebody cooks
                          .lit = white, .shaded = 0xa8c0b8, .strength = .6, .seed = 5});
            willow(scene, x);
        }
    grade(scene, .12, 1.06, .22);
    scene.put(under);
}

}  // namespace art::slot_undravel
