// The background of the reels: a sunken harbour in green water and, in free games, a wreck on the sea floor.
#include "media/parts/Cheering.h"
#include "media/parts/Reef.h"
#include "media/parts/Rock.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

// At the left the side of a wreck with lit portholes, at the right an octopus in its grotto.
static void sunkenHarbour(Layer& scene) {
    // Collects the wreck, the diver and the octopus in a figure of its own, which goes to the
    // scene at the end. The hull begins at x -20 and the grotto ends at 980, beyond the screen, so
    // their outer edges stay out of sight.
    Figure near(scene);
    const Shape hull = blob("-20,40 | 40,60 74,120 86,240 78,380 50,520 20,600 | -20,600 |");
    near.add(matter::wood, hull, along({-20, 0}, {90, 0}, {0x6c8c70, 0x3c5c4c, 0x14302c}), [](cairo_t* c) {
        for (double y = 60; y < 600; y += 34) drawn(curve({{-20, y - 20}, {40, y}, {96, y + 26}}), {0x08201c, .8}, 3)(c);
    });
    // A diver looks out of the wreck's middle porthole.
    pasted(near, {150, 134}, {27, 270}, .4, [](Figure& diver) { divingHelmet(diver, 0); });
    // The heights leave a gap around y 270 for the diver. The glow is laid down before the
    // porthole so that the brass ring stays crisp on top of it.
    for (const double y : {104., 186., 354., 434.}) {
        glowSpot(near.canvas, {22, y}, 50, {0xffb840, .5});
        porthole(near, {22, y}, 18);
    }
    const Shape grotto = blob("980,40 | 920,66 884,130 872,240 884,370 910,500 940,600 | 980,600 |");
    near.add(matter::stone, grotto, along({870, 0}, {980, 0}, {0x78a890, 0x345c54, 0x102c2c}), brokenRock({860, 30, 120, 570}, 34, 1, 4));
    near.mark(blob("980,130 | 930,140 900,196 906,300 930,350 980,356 |"), 0x061818);
    // The octopus is small enough to be seen whole between the reels' frame and the edge of the screen.
    pasted(near, {1100, 640}, {668, 283}, .7, [](Figure& guest) {
        for (const char* arm : {"920,286 900,340 922,400 906,470", "934,290 940,350 926,410 940,470 930,520", "946,286 968,330 950,390 962,450"}) {
            std::vector<Shape> suckers;
            // The suckers follow the same line as the arm, 11 apart and shifted a little to one
            // side, so changing the arm's points moves them along. The arms are painted before the
            // head, which covers their upper ends.
            for (const Point at : placesAlong(arm, 11)) suckers.push_back(disc(at + Point{-3, 3}, 3));
            guest.add(matter::wax, strand(arm, 22, 7), 0xa050e0, painted(together(suckers), 0xffc8f0));
        }
        guest.add(matter::wax, blob("934,170 958,182 964,220 956,252 962,284 934,300 906,284 912,252 904,220 910,182"),
                  around({922, 204}, 84, {0xf8b0ff, 0xb050e8, 0x581c90}), spots(12, {912, 172}, {956, 204}, 2, 4, {0xffd8ff, .7}));
        for (const double side : {-1., 1.}) livelyEye(guest, {934 + side * 13, 232}, 11.5, 0xffa820, 0x9040c8, {-.2, .1});
        laughingMouth(guest, {934, 258}, 13, .8);
    });
    place(scene, near.canvas, 4);
}

// Draws a symbol on a layer of its own and tints it there, so that the haze colours the thing and
// not the water around it. The haze's opacity tells how far off it seems: the sunken ship takes
// .55, the submarine near it .3.
static void farOff(Layer& scene, const SymbolArt& thing, Point at, double size, Colour haze) {
    placed([&](cairo_t* c) {
        Layer picture = drawnSymbol(c, thing);
        tint(picture, filled(haze));
        // {75, 67} is the middle of a symbol, so subtracting it times the size centres the drawing
        // on the given point. The submarine at {480, 300} with size 2.4 starts at about {300,
        // 139}.
        picture.put(c);
    }, at - Point{75, 67} * size, size)(scene);
}

// The flag picks between two moods of one scene: pale green water with the harbour on both sides,
// or dark blue water with the wreck in the distance. Both are painted from far to near on one
// layer, and the grading is applied to the finished picture before it reaches the caller's canvas.
void scene(cairo_t* under, bool deep) {
    // The light stands 40 above the top edge. The sky and the rays both take it from here, so they
    // agree on where the light comes from.
    const SunOrMoon light{{480, -40}, deep ? 0x48c8e8u : 0xe0ffb0u, .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, deep ? Tones{0x0c5070, 0x062c4c, 0x03142c} : Tones{0x58d0a0, 0x1c8c74, 0x0a4440}, light, {});
    rays(scene, light.at, light.halo, .5, 720);
    ridge(scene, {.y = 500, .height = 18, .crest = deep ? 0x28587cu : 0x88b878u, .foot = deep ? 0x08203cu : 0x285c48u});
    if (deep) {
        farOff(scene, wreck, {130, 330}, 3.4, {0x083858, .55});
        farOff(scene, submarine, {880, 130}, 1.1, {0x083858, .3});
    } else {
        farOff(scene, submarine, {480, 300}, 2.4, {0x1c8c74, .5});
        sunkenHarbour(scene);
    }
    Figure life(scene);
    // Even numbers grow at the left edge and odd ones at the right, stepping inwards and getting
    // shorter: the first stands at x 8 with height 230, the last at x 887 with height 76. The
    // middle stays free for the reels.
    for (int i = 0; i < 8; i++) kelp(life, {i % 2 ? 950. - i * 9 : 8. + i * 9, 560}, (deep ? 400. : 230.) - i * 22, 0x08482c, deep ? 0x28b898 : 0x88d848, i);
    coral(life, {46, 520}, 110, 0xff7058, 3);
    seaFan(life, {920, 520}, 120, 0xff9a5c, 5);
    // The points keep to x 84 and less or 872 and more, outside the reels. Sizes come from y
    // again, so y 30 gives 7.
    for (Point at : Line("22,30 46,66 30,110 930,44 908,88 938,130 84,20 872,22")) bubble(life, at, 5 + std::fmod(at.y, 7));
    place(scene, life.canvas, 2);
    motes(scene, 70, {0, 0}, {960, 520}, {deep ? 0x78e8ffu : 0xf0ffc8u}, 3);
    grade(scene, .2, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_abrentil
