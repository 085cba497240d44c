// The great stage before its red curtain. In free games a painted one hangs there: a river valley in spring.
#include "media/parts/Architecture.h"
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

static void redCloth(cairo_t* c, double width) {
    for (double x = -14; x < width + 10; x += 30)
        painted(plate(x, 0, 30, 570), along({x, 0}, {x + 30, 0}, {0x6c0814, 0xe82838, 0xb81024, 0x4c040c}))(c);
    filled(down(0, 570, {{0, {0x20020a, .7}}, {.3, {0x20020a, 0}}, {1, {0x20020a, .4}}}))(c);
    for (const double y : {430., 446.}) painted(plate(0, y, width, 5), {0xffd050, .8})(c);
}

// It overlaps the other half, whose edge has the same golden fringe.
void curtainHalf(cairo_t* under, Size size, bool right) {
    redCloth(under, size.w);
    Figure gold(under, size);
    const double edge = right ? 8 : size.w - 8;
    gold.add(matter::cast(metal::gold), wire({{edge, -10}, {edge, 580}}, 9));
    for (double y = 34; y < 570; y += 72) silkTassel(gold, {edge + (right ? 15 : -15), y}, 46, 0xffc038);
    for (const Point share : Line(".24,118 .64,204 .24,290 .64,376")) {  // embroidered plum blossoms
        const Point at{(right ? 1 - share.x : share.x) * size.w, share.y};
        gold.add(matter::cast(metal::gold), together({ring(at, 47, 43), ring(at, 39, 37)}));
        blossom(gold, at, 33, 0xffb830);
        for (int i = 0; i < 10; i++) gold.add(matter::cast(metal::gold), disc(at + dial(i * pi / 5, 41), 2.6));
    }
    place(under, gold.canvas, 2);
}

static void crane(Figure& figure, Point at, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, std::abs(size)), at); };
    figure.mark(laid(together({leaf({0, 0}, {-34, -26}, 9, 5), leaf({4, 0}, {30, -30}, 9, -5)})), white);
    figure.mark(laid(together({leaf({-34, -26}, {-22, -20}, 4), leaf({30, -30}, {19, -22}, 4), strand("10,2 26,4 38,-4", 4, 2.6),
                               strand("-6,4 -30,12", 2, 1)})), 0x283048);
    figure.mark(laid(oval({0, 2}, 15, 5)), white);
    figure.mark(laid(disc({39, -5}, 3.4)), 0xf02838);
}

static void paintedCloth(Layer& scene) {
    sky(scene, {0x58c8e0, 0xffe8c0, 0xffb898}, {{480, 300}, 0xfff0b0, .7}, {.colour = white, .amount = .3, .lowest = 200});
    ridge(scene, {.y = 150, .height = 130, .width = 120, .crest = 0x38a0b0, .foot = 0xc8f0e0, .fade = 170, .seed = 5});
    ridge(scene, {.y = 270, .height = 90, .width = 150, .crest = 0x1c8878, .foot = 0xa8e8b0, .fade = 150, .seed = 9});
    sea(scene, {400, 570, 0x78d0d8, 0x1868a0, {480, 300}, 0xfff0c0});
    Figure spring(scene);
    for (const Line& bough : {Line("-10,330 40,230 30,120 110,60 210,34"), Line("970,330 920,230 930,120 850,60 750,34"),
                              Line("-10,500 30,450 96,430"), Line("970,500 930,450 864,430")})
        bloomingBough(spring, bough, 14, 13, 0xf84880);
    for (const Point at : Line("62,190 320,40 640,46 900,196")) crane(spring, at, at.x < 480 ? 1 : -1);
    place(scene, spring.canvas, 2);
}

void scene(cairo_t* under, bool free) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    free ? paintedCloth(scene) : redCloth(scene, sceneWidth);
    glowSpot(scene, {480, 60}, 330, {0xffe0a0, free ? .25 : .5});
    Figure stage(scene);
    stage.add(matter::wood, plate(-10, 480, 980, 100), down(480, 570, {0xe09850, 0x6c3014}), [](cairo_t* c) {
        for (double x = -200; x < 1160; x += 56) drawn(curve({{480 + (x - 480) * .8, 478}, {x, 570}}), {0x401808, .7}, 2)(c);
    });
    if (free)
        for (const bool right : {false, true}) curtain(stage, right ? 862 : -24, right ? 984 : 98, -20, 520, 0xd0182c, !right ? true : false);
    // The gilded posts and what hangs between them.
    for (const double x : {10., 950.}) {
        column(stage, {{x, 560}, 560, 34, 0xd02030, 0x6c0814, &metal::gold});
        for (const double y : {150., 236.}) paperLamp(stage, {x + (x < 480 ? 40 : -40), y}, 20, 0xffb020, true);
    }
    for (double x = -16; x < 970; x += 62) {
        const Shape swag = blob({{x, -14, corner}, {x + 66, -14, corner}, {x + 60, 6}, {x + 33, 15}, {x + 6, 6}});
        stage.add(matter::silk, swag, down(-14, 15, {0xff5058, 0xa00c1c}));
        stage.add(matter::cast(metal::gold), wire({{x, -4}, {x + 12, 11}, {x + 33, 17}, {x + 54, 11}, {x + 66, -4}}, 3.4));
    }
    place(scene, stage.canvas, 3);
    grade(scene, .14, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_undravelplus
