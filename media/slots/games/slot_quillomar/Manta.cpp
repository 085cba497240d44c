#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

void manta(Figure& figure, double phase) {
    figure.light = moonLight();
    quillomar(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::seaSilver);
    figure.outline({0x04082a, .95}, 1.1);
    figure.halo({75, 58}, 74, {{0, alpha(seaGreen, .8)}, {.55, alpha(seaGreen, .3)}, {1, alpha(seaGreen, 0)}});
}

static const Colour skin = 0x2450b8;

// One cell of her back; neighbours in a reel fit together.
void starryBack(Figure& figure, double phase) {
    figure.light = moonLight();
    figure.add(
        {.relief = Relief::bevelled, .edge = 3, .depth = .6, .ambient = .9, .diffuse = .3, .gloss = .2, .rim = .4},
        plate(2, 1, 146, 132, 6), down(0, 134, {{0, skin}, {.5, 0x2f68d0}, {1, skin}}), [&](cairo_t* c) {
            for (int i = 0; i < 4; i++) {
                double y = i * 44 - 16;
                painted(blob({{-8, y + 26, corner},
                              {40, y + 8},
                              {75, y},
                              {110, y + 8},
                              {158, y + 26, corner},
                              {110, y + 18},
                              {75, y + 12},
                              {40, y + 18}}),
                        alpha(0xdff4ff, .2))(c);
            }
            Dice random(8);
            for (int i = 0; i < 130; i++)
                painted(disc({random.between(4, 146), random.between(4, 130)}, random.between(.4, 1.1)),
                        {0xd0f0ff, random.between(.3, .9)})(c);
        });
    // Her own shape, as the stars draw it.
    const Shape herself = mantaShape({75, 62}, 64, .2);
    figure.smudge(drawn(herself, alpha(seaGreen, .8), 7), 4);
    figure.mark(painted(herself, around({75, 50}, 70, {{0, {0x9cf8ff, .55}}, {1, {0x1c48b0, .5}}}), drawn(herself, {0xe8ffff, .95}, 2.4)));
    const Point stars[] = {{75, 20}, {46, 34}, {104, 34}, {22, 58},   {128, 58}, {60, 66},
                           {90, 66}, {75, 92}, {40, 100}, {110, 100}, {75, 118}};
    const int lines[][2] = {{0, 1}, {0, 2}, {1, 3}, {2, 4}, {1, 5}, {2, 6}, {5, 7}, {6, 7}, {7, 8}, {7, 9}, {7, 10}};
    figure.shine([&](cairo_t* c) {
        for (auto& line : lines)
            drawn(curve({{stars[line[0]].x, stars[line[0]].y}, {stars[line[1]].x, stars[line[1]].y}}),
                  alpha(seaGreen, .7), 1.2)(c);
    });
    for (int i = 0; i < 11; i++)
        glowingStar(figure, stars[i],
                    (i % 2 ? 3 : 4.4) * (1 + .3 * std::sin(i * 2. + fullTurn * phase) * pulse(phase)));
    figure.add(matter::cast(metal::seaSilver), drawn(plate(2.4, 1.4, 145.2, 131.2, 6), 0xffffff, 2.6));
}

}  // namespace art::slot_quillomar
