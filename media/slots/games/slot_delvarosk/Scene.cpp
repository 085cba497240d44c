// The background of the reels: a harbour on the morning before a squall. Free games are played inside the storm.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_delvarosk {

// Adds the storm on top of the finished shore: tentacles rising at both sides, then lightning,
// then rain across everything.
static void squall(Layer& scene) {
    Figure arms(scene);
    for (const char* arm : {"10,580 40,440 14,330 44,240 24,196", "950,580 916,450 946,350 920,270 942,226", "110,600 60,520 80,470"}) tentacle(arms, arm, 60);
    place(scene, arms.canvas, 3);
    // The bolt gets a layer of its own, so that its shape can cast a pale blue glow. The glow is
    // added to the scene first, and the white bolt goes on top.
    Layer bolt = scene.blank();
    drawn(together({curve("930,-4 | 900,40 | 922,52 | 890,110 | 908,116 | 884,190"), curve("900,40 | 860,62 | 850,90")}), white, 3)(bolt);
    shadow(scene, bolt, 0xa8c0ff, {0, 0}, 12, 4, CAIRO_OPERATOR_ADD);
    bolt.put(scene);
    // The fixed seed gives the same rain every time the scene is drawn.
    SeededRandom random(2);
    for (int i = 0; i < 500; i++) {
        const Point at{random.between(0, 1000), random.between(-20, 570)};
        drawn(curve({at, at + Point{-10, 26}}), {0xd0e8ff, random.between(.1, .4)}, 1)(scene);
    }
}

// Paints from far to near into a layer of its own, which is put onto the target at the very end.
// The storm flag changes colours and swaps the jetty, trawler and gulls for the squall.
void scene(cairo_t* under, bool storm) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, storm ? Tones{0x0c1024, 0x283858, 0x305860} : Tones{0x1c64b8, 0x64bce8, 0xffd088}, {{700, 190}, storm ? 0x7088d0u : 0xffd890u, .75},
        {.colour = storm ? 0x101428u : 0xffe8d0u, .amount = storm ? .65 : .42, .lowest = 220});
    sea(scene, {.horizon = 210, .bottom = 570, .far = storm ? 0x204858u : 0x48b0c8u, .near = storm ? 0x06141cu : 0x08507cu,
                .lamp = {900, 150}, .light = storm ? 0x90c0e0u : 0xffc890u});
    Figure shore(scene);
    beacon(shore, {44, 168}, 1.36);
    shore.add(matter::stone, facet("-10,164 40,160 84,168 120,230 -10,270"), storm ? 0x505868u : 0x907868u, leather({0, 160}, {120, 270}, 18, 0x101420, .28));
    foam(shore, "0,268 60,250 120,232", 7);
    if (!storm) {
        shore.add(matter::wood, plate(1, 360, 38, 220, 7), 0x785030);
        for (const double y : {384., 393., 402.}) rope(shore, {{0, y}, {20, y + 4}, {40, y}}, 9);
        buoyRing(shore, {20, 450}, 27, .6);
        boat(shore, {932, 198}, .46, -.1);
        for (const Point at : Line("880,50 920,84 850,100 310,30")) shore.mark(drawn(moved(curve("-14,0 -7,-5 0,1 | 7,-5 14,0"), at), white, 2.4));
    }
    // The shore has to be placed before the sunbeam, whose light is added to what is already
    // there.
    place(scene, shore.canvas, 2);
    added(painted(facet("44,50 520,-10 520,100"), along({44, 0}, {520, 0}, {{0, {0xffe8a0, .7}}, {1, {0xffe8a0, 0}}})))(scene);
    glowSpot(scene, {44, 50}, 70, {0xffd870, .8});
    if (storm) squall(scene);
    mist(scene, 170, 280, storm ? 0xc0d0d8u : 0xffe8c8u, .25);
    // Grading comes before the two characters are placed, so they keep their own colours in either
    // weather.
    grade(scene, .15, 1.2, .08);
    placed(cheering(squidWithItsCatch, 0x180828), {-36, 289}, .62)(scene);
    placed(cheering(laughingCaptain, 0x180828), {754, 201}, .88)(scene);
    scene.put(under);
}

}  // namespace art::slot_delvarosk
