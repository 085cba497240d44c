// The meadow under its peaks by day and, in free games, in the red of the evening.
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static void peak(Layer& scene, Point top, double half, bool evening) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), top); };
    Layer rock = scene.blank();
    painted(put(facet("0,0 .16,.14 .24,.13 .5,.5 .62,.52 1.3,1.5 -1.3,1.5 -.6,.56 -.44,.44 -.3,.24 -.2,.22")), evening ? 0x8a4878 : 0x6884b8, [&](cairo_t* c) {
        painted(put(facet("-.6,-.1 .6,-.1 .5,.46 .34,.38 .26,.54 .12,.38 0,.58 -.12,.4 -.28,.54 -.34,.4 -.5,.48")), evening ? 0xffb098 : 0xffffff)(c);
        painted(put(facet("0,0 .06,.24 -.04,.4 .14,.7 .06,1.5 1.4,1.5 1,0")), {0x283888, .3})(c);
    })(rock);
    carve(rock, {.width = 24, .ledge = 36, .light = evening ? 0xffc0a0u : 0xffffffu, .shade = 0x384880, .strength = .3});
    rock.put(scene);
}

static void fir(Figure& meadow, Point foot, double height) {
    for (int tier = 0; tier < 4; tier++) {
        const double half = height * (.26 - tier * .05), y = foot.y - tier * height * .2;
        meadow.add(matter::leaf, blob({{foot.x - half, y, corner}, {foot.x, y - height * .38, corner}, {foot.x + half, y, corner},
                                       {foot.x, y + 5}}), down(y - height * .38, y, {0x48a858, 0x14583c}));
    }
}

void scene(cairo_t* under, bool evening) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, evening ? Tones{0x582878, 0xf85850, 0xffb060, 0xffb060} : Tones{0x1c78e8, 0x90d0ff, 0xe0f4ff, 0xe0f4ff},
        {{240, 30}, evening ? 0xff9050u : 0xfff8d8u, .6},
        {.colour = evening ? 0xff9888u : 0xffffffu, .amount = .35, .lowest = 200});
    for (const auto& [top, half] : {std::pair{Point{290, 14}, 200.}, {{680, 6}, 210.}, {{480, 60}, 190.}, {{84, 16}, 190.}, {{880, 26}, 190.}})
        peak(scene, top, half, evening);
    ridge(scene, {.y = 260, .height = 26, .width = 260, .crest = evening ? 0x988838u : 0x98dc50u, .foot = evening ? 0x284828u : 0x289038u,
                  .fade = 280, .roughness = 0});
    clipped(plate(0, 280, sceneWidth, 300),
            turf({.horizon = 250, .bottom = sceneHeight, .light = evening ? 0xffd070u : 0xe8ff90u, .shade = evening ? 0x182c20u : 0x0c5c30u}))(scene);
    Figure meadow(scene);
    Dice random(7);
    for (const Point foot : Line("44,280 14,330 920,270 948,340")) fir(meadow, foot, foot.y * .42);
    for (int i = 0; i < 60; i++) {
        const double x = random.between(0, 140);
        const Point at{i % 2 ? x : 960 - x, 350 + i * 2.6};
        i % 3 == 0 ? woollyStar(meadow, at, 13) : i % 3 == 1 ? gentian(meadow, at, -1.4, 15) : blossom(meadow, at, 8, i % 4 < 2 ? 0xff5a4c : 0xffe040);
    }
    if (evening) tint(meadow.canvas, filled({0x701c30, .25}));
    place(scene, meadow.canvas, 2);
    grade(scene, .14, 1.06, .22);
    scene.put(under);
}

}  // namespace art::slot_helvarine
