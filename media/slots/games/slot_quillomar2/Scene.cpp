// The background of the reels: a sunlit bay. During a fever (spins in which a won symbol stays on the reels) it is the
// deep sea with sharks.
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_quillomar2 {

namespace {

// Everything that differs between the normal bay and the fever. The drawing functions take their
// colours from here, so both pictures share one composition.
struct Bay {
    Tones water;
    Colour light, far, near, sand;
    double sun;
};

const Bay byDay{{{0, 0x38d0ff}, {.2, 0x18a8f0}, {.5, 0x1080d8}, {1, 0x0a56a0}}, 0xa0f0ff, 0x28a0e0, 0x0c5c98, 0xffe6b4, .32};
const Bay inFever{{{0, 0x1c5cb0}, {.3, 0x0c3484}, {.7, 0x061c54}, {1, 0x030c2c}}, 0x7cb8ff, 0x14408c, 0x04143c, 0x3c5c94, .45};

void sandyFloor(Layer& scene, const Bay& bay) {
    ridge(scene, {.y = 500, .height = 14, .width = 260, .crest = bay.sand, .foot = mix(bay.sand, bay.near, .55), .fade = 90, .roughness = 0, .seed = 5});
    Layer ripples(scene, {0, 470, sceneWidth, 100});
    perPixel(ripples, [&](double x, double y) {
        // Bright veins run where the noise is near .5 and vanish once it is 1/7 or more away. A
        // noise of .55 gives 1 - .05 * 7 = .65, which the square below lowers to about .42.
        // Dividing x by 60 but y by 13 stretches the veins sideways.
        const double vein = 1 - std::min(1., std::abs(fractalNoise(x / 60, y / 13, 3, 23) - .5) * 7);
        return alpha(bay.light, .5 * vein * vein * smooth(486, 512, y));
    }, true);
    // Adding the light can only brighten the sand, never darken it.
    ripples.put(scene, 1, CAIRO_OPERATOR_ADD);
}

// The reef at the left edge of the picture, with corals, sponges and a shell. Its mirror image stands at the right
// edge.
Layer reefAtEdge(Layer& scene, const Bay& bay, int seed) {
    Figure reef(scene, {0, 0, 190, sceneHeight});
    // Share of a colour that survives the water: .4 + .6 * .32 = .592 by day and .67 in the fever.
    // The rest is the tone of the near water, so the reef fits into either picture.
    const double glow = .4 + .6 * bay.sun;
    const auto lively = [&](std::uint32_t colour) { return mix(bay.near, colour, glow); };
    kelp(reef, {22, 520}, 330, bay.near, lively(0x4ce08c), seed);
    seaFan(reef, {44, 470}, 120, lively(0xf06cd8), seed + 1);
    reef.add(matter::stone, blob("-20,470 26,452 66,478 104,520 128,570 | -20,600 |"), along({0, 440}, {120, 570}, {{0, bay.far}, {1, bay.near}}));
    coral(reef, {84, 520}, 84, lively(0xff6a5c), seed + 2);
    tubeSponge(reef, {30, 492}, 66, lively(0xffc83c));
    anemone(reef, {62, 500}, 30, lively(0x7cf0c0));
    scallop(reef, {112, 558}, 18, -1.1, lively(0xffb0c8));
    // The canvas is a member of a local object, which a plain return would not move by itself.
    return std::move(reef.canvas);
}

void sharksFarAway(Layer& scene) {
    struct Swimmer {
        Point at;
        double zoom;
    };
    for (const auto& [at, zoom] : {Swimmer{{40, 120}, .5}, {{690, 66}, .62}}) {
        // Each shark is drawn solid on a layer of its own and then laid down at .34 as a whole.
        // Drawn faintly part by part, its overlapping parts would show through each other.
        Layer shark(scene);
        placed([](cairo_t* c) {
            Figure figure(c, Area{0, 0, 320, 180});
            grinningShark(figure, .2);
            figure.canvas.put(c);
        }, at, zoom)(shark);
        shark.put(scene, .34);
    }
}

}  // namespace

// Paints from back to front: water, rocks, distant animals, light, sand, reef, bubbles. Both moods
// take the same path; the flag selects the colours and decides whether sharks or young mantas
// appear.
void scene(cairo_t* under, bool fever) {
    const Bay& bay = fever ? inFever : byDay;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, bay.water, {{480, 10}, bay.light, bay.sun}, {});
    for (int plane = 0; plane < 3; ++plane) {
        const double near = plane / 2.;
        sideRocks(scene, {.y = 430 + 30 * near, .rise = 230 - 60 * near, .free = 170 + 50 * near, .width = 70,
                          .crest = mix(mix(bay.far, bay.near, near * .7), bay.light, .22), .foot = mix(bay.far, bay.near, .3 + near * .6),
                          .seed = 6 + 4 * plane});
        mist(scene, 240, 470, mix(bay.light, bay.far, .6), .26 - .08 * near, 30 + plane);
    }
    // The left manta is larger and higher (size 62 at y 96) than the right one (size 38 at y 150).
    for (const double x : {250., 690.}) painted(mantaShape({x, x < 400 ? 96. : 150}, x < 400 ? 62 : 38, .3), alpha(bay.near, .45))(scene);
    if (fever) sharksFarAway(scene);
    rays(scene, {480, -60}, bay.light, bay.sun * .8, 460, 61);
    sandyFloor(scene, bay);
    reefAtEdge(scene, bay, 12).put(scene);
    // The second reef is also drawn for the left edge and then mirrored across the middle. Its own
    // seed, 31 instead of 12, makes the two sides differ. The lambda owns the finished layer, so
    // the shape does not depend on a temporary.
    mirrored(Shape{[side = reefAtEdge(scene, bay, 31)](cairo_t* c) { side.put(c); }}, sceneWidth / 2)(scene);
    Figure air(scene, {0, 0, sceneWidth, sceneHeight});
    SeededRandom random(6);
    for (const double x : {36., 150., 812., 926.})
        for (int i = 0; i < 8; ++i) bubble(air, {x + random.between(-10, 10), 480 - i * random.between(34, 50)}, random.between(2, 6), bay.light);
    air.canvas.put(scene, .85);
    motes(scene, 70, {0, 60}, {960, 540}, {bay.light, 0xffd0e0}, 3.4);
    grade(scene, .16, 1.08, .08);
    // These come after the grading, so they keep the plain colours of the symbol.
    if (!fever)  // two young mantas play above the reels
        for (const Point at : Line("104,1 800,1")) placed([](cairo_t* c) { drawnSymbol(c, starryManta).put(c); }, at, .36)(scene);
    scene.put(under);
}

}  // namespace art::slot_quillomar2
