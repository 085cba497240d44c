// Snowy stalls by day and, in free games, in a frosty night with a bonfire.
#include "media/parts/Bulbs.h"
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

static void onionTower(Figure& town, Point eaves, double half, Colour dome) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), eaves); };
    town.add(matter::paper, put(plate(-.7, 0, 1.4, 15)),
             along(eaves - Point{half * .7, 0}, eaves + Point{half * .7, 0}, {0xfff8f0, 0xf0dccc, 0xb098a8}), [&](cairo_t* c) {
        plaster({eaves.x - half, eaves.y, 2 * half, half * 15}, half * .3, int(eaves.x))(c);
        for (double y = .4; y < 12; y += 2.6) painted(put(plate(-.22, y, .44, 1, .22)), 0xe89030)(c);
    });
    town.add(matter::lacquered, put(blob("0,-2.2 | .3,-1.6 1,-.8 .7,0 | -.7,0 | -1,-.8 -.3,-1.6")), dome,
             drawn(put(together({curve("0,-2 -.4,-.9 -.2,0"), curve("0,-2 .5,-.9 .3,0")})), 0xffe060, half * .16));
}

static void stall(Figure& town, double x, Colour awning) {
    town.add(matter::wood, plate(x - 62, 290, 124, 170), 0x985028,
             all({drawn(rungs({{x, 400}, {x, 460}}, 130, 130, 4, 0), 0x482008, 2),
                  painted(plate(x - 50, 300, 100, 92), down(300, 392, {0x582810, 0xffc060}))}));
    for (const double along : {-18., 14.}) nestingDoll(town, {x + along, 394}, along < 0 ? .5 : .38, awning, 0xffb820, 0, 0);
    for (int i = -3; i < 4; i++) town.add(matter::cloth, plate(x + i * 20 - 10, 270, 20, 46, 9), i % 2 ? white : awning);
    town.add(matter::petal, blob({{x - 76, 282}, {x - 40, 250}, {x, 238}, {x + 40, 250}, {x + 76, 282}, {x, 278}}), 0xf4faff);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c1040, 0x283888, 0x6848a0} : Tones{0x48a8e8, 0xc8ecff, 0xffe8e0},
        {{620, 30}, night ? 0x88a8ffu : 0xfff8e8u, .5}, {.colour = white, .amount = night ? 0 : .3});
    if (night) stars(scene, 160, 300);
    Figure town(scene);
    town.add(matter::stone, [](cairo_t* c) {  // the old town's wall
        painted(plate(-10, 336, 980, 110), down(336, 440, {0xd87868, 0x8c3c48}), ashlar({-10, 336, 980, 110}, 28))(c);
        for (double x = -4; x < 970; x += 28) painted(moved(facet("0,0 0,-20 9,-12 18,-20 18,0"), {x, 337}), 0xd07060)(c);
    });
    int number = 0;
    for (const Point at : Line("30,150 120,70 250,80 350,64 610,66 710,80 840,70 930,140"))
        onionTower(town, at, 26, number % 3 == 0 ? 0xe83040 : number % 3 == 1 ? 0x20a868 : 0x2878e0), number++;
    town.add(matter::petal, blob("-20,430 | 480,410 980,430 | 980,590 | -20,590 |"), down(410, 570, {0xffffff, 0xc8dcf4}),
             sand({.horizon = 404, .bottom = 580, .light = white, .shade = 0x5878b8}));
    stall(town, 28, 0xe82030);
    stall(town, 932, 0x1868d0);
    if (night) tint(town.canvas, filled({0x181860, .45}));
    for (const Line& cable : {Line("0,196 40,214 110,200"), Line("850,200 920,214 960,196")}) bulbString(town, cable, 20, 5, {0xffd040, 0xff5060, 0x50e0f0});
    if (night)
        for (const double x : {32., 928.}) {  // in an iron bowl on legs
            for (const double side : {-1., 0., 1.}) town.add(matter::cast(metal::steel), wire({{x + side * 14, 440}, {x + side * 26, 496}}, 5));
            bonfire(town, {x, 432}, 42, 66);
            town.add(matter::cast(metal::steel), blob({{x - 34, 424, corner}, {x + 34, 424, corner}, {x + 20, 450}, {x - 20, 450}}), 0x585868);
        }
    place(scene, town.canvas, 3);
    for (const double x : {70., 890.})  // from the samovars
        plume(scene, {.foot = {x, 268}, .height = 190, .width = 90, .drift = x < 480 ? 40. : -40., .lit = night ? 0xa0a8e0 : 0xffffff,
                      .shaded = night ? 0x303878 : 0xb0c8e8, .strength = .6, .seed = int(x)});
    motes(scene, 170, {0, 0}, {960, 520}, {white}, 4);
    grade(scene, .12, 1.06, .22);
    scene.put(under);
}

}  // namespace art::slot_kolvenna
