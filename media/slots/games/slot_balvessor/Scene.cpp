// The background of the reels: a white castle above rice terraces. Free games are played in its courtyard, by
// torchlight.
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_balvessor/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_balvessor {

static void terraces(Layer& scene) {
    sky(scene, {0x58a0e8, 0xffe8b8, 0xffd890}, {{860, 60}, 0xfff0c0, .8}, {.colour = white, .amount = .35, .lowest = 160});
    ridge(scene, {.y = 130, .height = 60, .width = 220, .crest = 0x7890c8, .foot = 0xd8dcd8, .fade = 130, .roughness = .3, .seed = 6});
    // Terraces are laid from far to near, each over the foot of the one before. Their distance
    // grows from about 22 to 52 units, which gives the depth: y runs from 170 to 540.
    for (int step = 0; step < 11; step++) {
        const double y = 170 + step * (20 + step * 1.7);
        // The fields repeat in threes: green, flooded, ripe.
        const Colour field = step % 3 == 1 ? 0xa8d8e8 : step % 3 ? 0xf8d048 : 0x98c840;
        // Bank and field share a seed and so have the same contour. The bank lies 5 units higher
        // and shows as a dark edge above its field. The seed changes after every third step.
        ridge(scene, {.y = y - 5, .height = 22, .width = 190, .crest = 0x386020, .foot = 0x386020, .roughness = 0, .seed = 3 + step / 3});
        ridge(scene, {.y = y, .height = 22, .width = 190, .crest = mix(field, white, .25), .foot = field * .7, .fade = 40, .roughness = 0,
                      .seed = 3 + step / 3});
    }
    // The near things get a figure of their own, so that the outline goes round them and not round
    // the terraces.
    Figure near(scene);
    whiteCastle(near, {62, 176}, 1.25, 0xfff8ec, 0x283050);
    for (int i = 0; i < 6; i++)
        for (const double side : {-1., 1.}) {
            // Six ears on each side step 9 inwards and 36 down. Multiplying by `side` mirrors
            // them, and their heads lean into the picture.
            const double x = 480 + side * (486 - i * 9), y = 300. + i * 36;
            riceEar(near, {{x, y + 150}, {x - side * 4, y + 30}, {x - side * 26, y}, {x - side * 48, y + 26}}, 11);
        }
    // A banner with the castle's crest on each side of the picture.
    for (const auto& [x, y, length] : {std::tuple{20., 204., 290.}, {940., 150., 236.}}) {
        near.add(matter::wood, wire({{x - 19, 580}, {x - 19, y - 10}}, 5), 0x3c2420);
        // The cloth is 38 wide from x - 17, so its middle is x + 2, where both crests sit. The
        // gradient runs between the same two edges.
        near.add(matter::silk, plate(x - 17, y, 38, length, 2), along({x - 17, 0}, {x + 21, 0}, {0xff6848, 0xc81c18, 0x780c14}),
                 all({painted(crest({x + 2, y + 36}, 16), 0xfff4d8), painted(crest({x + 2, y + 82}, 16), 0xfff4d8),
                      painted(together({plate(x - 17, y + length - 34, 38, 7), plate(x - 17, y + length - 21, 38, 3)}), 0xffd050)}));
    }
    near.add(matter::wood, together({strand("972,60 936,44 900,26 860,34 838,26", 15, 3), strand("936,44 926,20 906,4", 7, 2)}), 0x6c4030);
    for (const Point at : Line("950,20 924,34 900,22 944,56 876,36 916,8")) blossom(near, at, 13, 0xffb0d0, 5, at.x);
    near.outline({0x200c10, .8});
    place(scene, near.canvas, 2);
}

static void yard(Layer& scene) {
    sky(scene, {0x080c30, 0x282060, 0x783838}, {{880, 50}, 0xc0d0ff, .5}, {.colour = 0x302858, .amount = .3, .lowest = 160});
    stars(scene, 90, 150);
    fullMoon(scene, {896, 48}, 30);
    Figure walls(scene);
    // Foot and size are the same as in the daylight scene, so the castle stays in its place when
    // the scene changes; only its colours differ.
    whiteCastle(walls, {62, 176}, 1.25, 0x9890c0, 0xffc048);
    walls.add(matter::paper, plate(-10, 180, 980, 190), down(180, 370, {0x786088, 0xd89868}), weathered({-10, 180, 980, 190}, 15, 4));
    // The coping overlaps the top 10 units of the wall and must be added after it.
    walls.add(matter::lacquer(3), plate(-10, 160, 980, 30), 0x184858, [](cairo_t* c) {
        for (double x = 0; x < 960; x += 12) drawn(curve({{x, 160}, {x, 190}}), {0x041820, .6}, 2)(c);
    });
    walls.add(matter::stone, plate(-10, 370, 980, 210), down(370, 570, {0x8c6058, 0x382028}),
              cobbles({.horizon = 360, .bottom = 570, .light = 0xffc088, .shade = 0x100810}));
    // The two fires stand at equal distances from the middle, 480. The glow further down uses the
    // same two positions.
    for (const double x : {24., 936.}) {
        walls.add(matter::silk, plate(x - 19, 196, 38, 110), 0xc82018, painted(crest({x, 232}, 15), 0xfff4d8));
        walls.add(matter::cast(metal::iron),
                  together({wire({{x - 16, 480}, {x + 10, 400}}, 4), wire({{x + 16, 480}, {x - 10, 400}}, 4),
                            facet({{x - 22, 384}, {x + 22, 384}, {x + 12, 408}, {x - 12, 408}})}));
        // The fire starts 2 units below the bowl's rim at 384, so it seems to burn inside.
        bonfire(walls, {x, 386}, 40, 64);
    }
    walls.canvas.put(scene);
    // The glow lies over the finished walls; before `put` they would cover it.
    for (const double x : {24., 936.}) glowSpot(scene, {x, 360}, 150, {0xff8028, .55});
    motes(scene, 70, {0, 100}, {960, 460}, {0xff9030, 0xffd060}, 3);
}

void scene(cairo_t* under, bool courtyard) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Both scenes fill the same layer. It is graded as a whole and only then put on `under`, so
    // the grading does not touch what was there before.
    courtyard ? yard(scene) : terraces(scene);
    grade(scene, .15, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_balvessor
