// The background of the bonus: a cave on the sea floor, where sunlight falls on treasure.
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

constexpr Point heart{480, 270};

// Each column gets nine bubbles, the first at y 520 and bubble i higher by i times a fresh random
// step. The last one (i = 8) therefore ends between y 72 and y 200. The fixed seed gives the same
// bubbles for the same columns at every drawing.
void risingBubbles(Figure& water, std::initializer_list<double> columns) {
    SeededRandom random(8);
    for (const double x : columns)
        for (int i = 0; i < 9; i++) bubble(water, {x + random.between(-14, 14), 520 - i * random.between(40, 56)}, random.between(3, 8));
}

static void hoard(Layer& scene) {
    Figure heap(scene);
    heap.add(matter::stone, blob("120,590 | 190,540 300,486 400,462 480,456 560,462 660,486 770,540 840,590 |"), down(456, 570, {0xf0c070, 0x8c5434}));
    SeededRandom random(12);
    for (int i = 0; i < 260; i++) {
        const double x = random.between(-1, 1), y = random.between(0, 1);
        // The heap widens downwards: at y = 0 it reaches 150 to either side of 480, at y = 1 it
        // reaches 340. The term with x * x lowers the sides, so x = 1, y = 1 lands at (820, 590)
        // but x = 0, y = 1 at (480, 570).
        const Point at{480 + x * (150 + 190 * y), 462 + 108 * y + 20 * x * x};
        // The multiples of nine are odd and even in turn, so `i % 2` alternates the two pearl
        // colours.
        if (i % 9 == 0)
            pearl(heap, at, random.between(6, 11), i % 2 ? 0xfff2ea : 0xffc0dc);
        else
            heap.stamp([at, tilt = random.between(.2, 1.1), towards = random.between(0, 6)](cairo_t* c) { starCoin(c, at, 12, {tilt, towards, towards}); });
    }
    place(scene, heap.canvas, 4);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(around(heart, 600, {{0, 0x48d0f8}, {.3, 0x1884d0}, {.65, 0x0c3c90}, {1, 0x081450}}))(scene);
    for (int plane = 0; plane < 3; plane++) {
        // Runs 0, .5, 1 from the farthest rocks to the nearest, which are lower, darker and less
        // misty.
        const double near = plane / 2.;
        sideRocks(scene, {.y = 500, .rise = 300 - 60 * near, .free = 290 + 50 * near, .width = 80, .crest = mix(0x1c68b4, 0x102c70, near),
                          .foot = mix(0x1458a0, 0x081448, near), .seed = 6 + 4 * plane});
        mist(scene, 200, 480, 0x3898d8, .2 - .08 * near, 30 + plane);
    }
    rays(scene, {480, -60}, 0xb0f4ff, .8, 620, 61);
    hoard(scene);
    Figure reef(scene);
    // Positions are measured outwards from the middle, so 462 gives x = 18 and x = 942. The fans
    // and corals take another seed on each side, which keeps the right from being an exact mirror
    // image.
    for (const double side : {-1., 1.}) {
        const auto x = [&](double out) { return 480 + side * out; };
        kelp(reef, {x(462), 580}, 380, 0x0c4c6c, 0x38d0a0, 5);
        seaFan(reef, {x(410), 580}, 150, 0xe850d0, side > 0 ? 4 : 9);
        coral(reef, {x(340), 590}, 110, 0xff6a50, side > 0 ? 7 : 2);
        tubeSponge(reef, {x(452), 590}, 96, 0xffb830);
        anemone(reef, {x(296), 574}, 30, 0x80f8d0);
    }
    risingBubbles(reef, {22, 60, 250, 706, 900, 940});
    place(scene, reef.canvas, 3);
    motes(scene, 90, {20, 20}, {940, 540}, {white, 0xa0f0ff}, 4, 3);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

}  // namespace art::slot_quillomar2
