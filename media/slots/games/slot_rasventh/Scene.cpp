// The background of the reels: the bamboo around a fencing school. In free games, a waterfall by moonlight.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

// A waterfall that breaks over two ledges, with strands of every width in the moonlight.
static void waterfall(Layer& scene, double x) {
    constexpr double top = 40, foot = 470;
    // The seed depends on x, so the falls at 35 and 925 differ from each other, yet each looks the
    // same whenever it is painted.
    SeededRandom random(int(x) + 3);
    // The rock has its own layer, so the carving works on it without touching the sky behind.
    Layer rock = scene.blank();
    painted(blob({{x - 74, top - 20, corner}, {x + 74, top - 20, corner}, {x + 66, 200}, {x + 84, 340}, {x + 96, foot, corner}, {x - 96, foot, corner},
                  {x - 84, 340}, {x - 66, 200}}), down(top, foot, {0x2c4c7c, 0x142848}))(rock);
    carve(rock, {.width = 22, .ledge = 30, .light = 0x7ca8d8, .shade = 0x081430, .seed = int(x) + 5});
    rock.put(scene);
    Layer water = scene.blank();
    painted(blob({{x - 36, top, corner}, {x + 34, top, corner}, {x + 30, 190}, {x + 46, 330}, {x + 52, foot, corner}, {x - 54, foot, corner}, {x - 44, 330},
                  {x - 32, 190}}), along({x - 50, 0}, {x + 50, 0}, {{0, {0x2c6cb0, .7}}, {.4, {0x8cc8f4, .95}}, {1, {0x2858a0, .7}}}))(water);
    for (int i = 0; i < 170; i++) {
        // The strands spread as the fall widens: `spread` is .72 at the top and about 1.1 at y
        // 430, the lowest start. `from` is scaled by it and lies left or right of the middle.
        const double y = random.between(top, foot - 40), spread = .72 + .42 * (y - top) / (foot - top), from = random.between(-40, 40) * spread;
        // `out` has the sign of `from`, so each strand drifts away from the middle as it falls.
        const double length = random.between(30, 120), out = from * random.between(.02, .16);
        painted(strand({{x + from, y}, {x + from + out * .4, y + length * .5}, {x + from + out, y + length}}, .4, random.between(.8, 4.4)),
                alpha(mix(0x4c94dc, white, random.between(0, 1)), random.between(.2, .8)))(water);
    }
    // Softens the strands while they are still apart from the rock, which stays sharp.
    blur(water, .7);
    water.put(scene);
    // The vapour hides the two ledges, near the heights where the outlines of rock and water bend.
    for (const double y : {192., 334.})
        vapour(scene, {.middle = {x, y}, .halfWidth = 52, .halfHeight = 15, .lit = white, .shaded = 0x98c8f0, .strength = .85, .seed = int(y + x)});
}

// Paints the background from far to near, with `night` choosing colours and some of the contents:
// the moon and waterfalls by night, the pale far canes, rays and nearest canes by day. The local
// layer hides the function's own name.
void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c1848, 0x285898, 0x4888b0} : Tones{0x28806c, 0xa8d078, 0xfff0a0},
        {{night ? 340. : 250., night ? 24. : 60.}, night ? 0xc0e0ffu : 0xffd070u, night ? .7 : .95}, {.colour = white, .amount = .15});
    if (night) fullMoon(scene, {340, 26}, 20);
    ridge(scene, {.y = 70, .height = 50, .width = 120, .crest = night ? 0x284878u : 0x4c9078u, .foot = night ? 0x102040u : 0xd8e898u,
                  .fade = 260, .roughness = .4});
    // The falls end at 470, below the ridge at 450 and the ground, which are painted later and
    // cover their feet.
    if (night)
        for (const double x : {35., 925.}) waterfall(scene, x);
    if (night)
        for (const double x : {35., 925.})  // spray
            vapour(scene, {.middle = {x, 452}, .halfWidth = 130, .halfHeight = 64, .lit = white, .shaded = 0x88b8e8, .strength = .8});
    ridge(scene, {.y = 450, .height = 6, .crest = night ? 0x58a0d0u : 0xc8d080u, .foot = night ? 0x184070u : 0x506830u});
    // The sand begins at 446 but is clipped at 456, so its farthest strip does not show.
    clipped(plate(0, 456, sceneWidth, 120),
            sand({.horizon = 446, .bottom = 570, .light = night ? 0xb0e0ffu : 0xfff8d0u, .shade = night ? 0x0c2858u : 0x685838u}))(scene);
    mist(scene, 330, 500, night ? 0xd0f0ff : 0xffe8b0, .6);
    if (!night) {  // far canes are pale in the mist
        Figure far(scene);
        SeededRandom spread(12);
        for (int i = 0; i < 26; i++) {
            // Odd canes go to the left 200 units and even ones to the right 200, which keeps the
            // middle clear behind the reels.
            const double x = i % 2 ? spread.between(0, 200) : spread.between(760, 960);
            far.mark(strand({{x, 460}, {x + spread.between(-10, 10), -10}}, 7, 5), {0xf0d890, .5});
        }
        far.canvas.put(scene);
        rays(scene, {250, 40}, 0xffe090, .6, 900);
    }
    Figure grove(scene);
    SeededRandom random(4);
    for (const double x : {8., 120., 210., 750., 840., 950.}) {
        const double lean = random.between(-18, 18);
        bambooCane(grove, {x, 520}, {x + lean, -10}, random.between(11, 17));
        // Leaves sit on the leaning cane: at y 0 they are shifted by the full `lean`, at 260 by
        // half of it. The angles .5 and 2.6 are nearly mirror images, as pi - .5 is 2.64.
        for (double y = random.between(0, 40); y < 330; y += 74) bambooLeaves(grove, {x + lean * (1 - y / 520), y}, random.between(0, 1) < .5 ? .5 : 2.6, 50);
    }
    // The tint must come before the grove is placed, so that it colours only these canes.
    tint(grove.canvas, filled(night ? Colour(0x0c2058, .55) : Colour(0x0c4038, .3)));
    place(scene, grove.canvas, 3);
    if (!night) {  // the nearest canes, as thick as an arm
        Figure near(scene);
        // One thick cane stands at each side, and comparing x with 480 turns its leaves the other
        // way on the right.
        for (const auto& [x, lean, wide] : {std::tuple{40., -10., 27.}, {922., 12., 27.}}) {
            bambooCane(near, {x, 590}, {x + lean, -20}, wide);
            for (const double y : {150., 290., 430.}) bambooLeaves(near, {x, y}, x < 480 ? .5 : 2.6, 84);
            bambooLeaves(near, {x, 220}, x < 480 ? 2.5 : .6, 70);
        }
        place(scene, near.canvas, 5);
    }
    Figure school(scene);  // pandas on canes at both sides, and below them a panda and the old master
    // The cane passes just under y 190, where the panda sits. The comparison makes the right panda
    // sleep while the left one is awake.
    for (const double x : {46., 914.}) {
        bambooCane(school, {x - 62, 196}, {x + 62, 192}, 13);
        panda(school, {x, 190}, 21, x > 480);
    }
    // The shadow comes before the panda that sits on it.
    school.smudge(oval({48, 486}, 46, 8), {0x0c2810, .6}, 4);
    panda(school, {47, 484}, 42, false);  // the oldest panda wears a red band, as the pupils do
    // The head's middle is at 484 - 2.4 * 42, about 383, so the band crosses the forehead. Moving
    // or resizing the panda means moving the band too.
    school.add(matter::silk, wire("8,362 47,348 86,362", 9), 0xe83028);
    pasted(school, {300, 440}, {874, 350}, -.64, merryMaster);
    place(scene, school.canvas, 5);
    // Grading waits until everything is in the scene, so that near and far parts get the same
    // treatment.
    grade(scene, .14, 1.1, .05);
    scene.put(under);
}

}  // namespace art::slot_rasventh
