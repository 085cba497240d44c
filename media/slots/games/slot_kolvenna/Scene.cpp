// The background of the reels: snowy market stalls by day and, in free games, in a frosty night under lamps.
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

// The shapes are in units of `half`, with the origin at the eaves. The shaft is 15 units high:
// with a half of 26 that is 390, so even the tower whose eaves are at 64 goes down to 454, behind
// the snow that begins between 410 and 430.
static void onionTower(Figure& town, Point eaves, double half, Colour dome) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), eaves); };
    town.add(matter::paper, placed(plate(-.7, 0, 1.4, 15)),
             along(eaves - Point{half * .7, 0}, eaves + Point{half * .7, 0}, {0xfff8f0, 0xf0dccc, 0xb098a8}), [&](cairo_t* c) {
        plaster({eaves.x - half, eaves.y, 2 * half, half * 15}, half * .3, int(eaves.x))(c);
        // This gives five windows, at .4, 3, 5.6, 8.2 and 10.8; the next step, 13.4, fails the
        // test.
        for (double y = .4; y < 12; y += 2.6) painted(placed(plate(-.22, y, .44, 1, .22)), 0xe89030)(c);
    });
    town.add(matter::lacquered, placed(blob("0,-2.2 | .3,-1.6 1,-.8 .7,0 | -.7,0 | -1,-.8 -.3,-1.6")), dome,
             drawn(placed(together({curve("0,-2 -.4,-.9 -.2,0"), curve("0,-2 .5,-.9 .3,0")})), 0xffe060, half * .16));
}

static void stall(Figure& town, double x, Colour awning) {
    town.add(matter::wood, plate(x - 62, 290, 124, 170), 0x985028,
             all({drawn(rungs({{x, 400}, {x, 460}}, 130, 130, 4, 0), 0x482008, 2),
                  painted(plate(x - 50, 300, 100, 92), down(300, 392, {0x582810, 0xffc060}))}));
    // The dolls stand at 394, right at the lower end of the lit opening. The taller one's head, at
    // 394 - 44 = 350, stays clear of the awning, which hangs down to 316.
    for (const double along : {-12., 18.}) nestingDoll(town, {x + along, 394}, along < 0 ? .44 : .34, awning, 0xffb820, 0, 0);
    // Seven strips of 20 cover x - 70 to x + 70. They start and end with white: -3 % 2 is -1,
    // which counts as true just like 1.
    for (int i = -3; i < 4; i++) town.add(matter::cloth, plate(x + i * 20 - 10, 270, 20, 46, 9), i % 2 ? white : awning);
    town.add(matter::petal, blob({{x - 76, 282}, {x - 40, 250}, {x, 238}, {x + 40, 250}, {x + 76, 282}, {x, 278}}), 0xf4faff);
}

// A painted horse on its gilded pole.
static void carouselHorse(Figure& figure, Point at, double size, Colour coat, Colour saddle) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    figure.add(matter::cast(metal::gold), placed(wire("2,-90 2,60", 5)));
    // The legs come before the body, which covers their upper ends, and their darker coat sets
    // them back. The pole lies behind both.
    figure.add(matter::lacquered, placed(together({strand("-18,4 -30,20 -20,34", 11, 6), strand("-12,6 -10,26 -20,38", 10, 6),
                                                   strand("18,4 32,14 26,30", 11, 6), strand("14,6 18,24 10,36", 10, 6)})), coat * .85);
    figure.add(matter::lacquered, placed(blob("-26,-6 -10,-12 8,-10 18,-22 16,-40 24,-54 | 32,-50 44,-36 | 38,-30 30,-32 30,-8 22,10 -2,12 -24,10")), coat);
    figure.add(matter::fur, placed(together({strand("20,-54 8,-40 10,-20", 9, 5), strand("-26,0 -40,8 -38,26", 11, 4)})), 0xffc030);
    figure.add(matter::cloth, placed(blob("-12,-14 2,-12 12,-12 | 14,6 | -12,8 |")), saddle, drawn(placed(curve("-12,6 14,4")), 0xffd850, 3 * size));
    figure.mark(placed(disc({30, -44}, 2.6)), 0x201018);
}

// The fair by night: lamps over the stalls, hearts of honey cake, and a carousel.
static void nightFair(Figure& town) {
    for (const double x : {18., 44., 916., 942.}) {
        town.mark(wire({{x, 214}, {x, 232}}, 1.6), 0x402010);
        town.add(matter::glass, oval({x, 240}, 9, 10), around({x, 238}, 12, {0xffffe0, 0xffc040, 0xe86818}));
        town.lamp({x, 240}, 46, {0xffb040, .8});
    }
    for (const double y : {300., 322.})
        for (const double x : {12., 34., 54.}) {
            town.add(matter::wood, heart({x, y}, 10), 0xa85420);
            town.mark(drawn(heart({x, y}, 7.6), white, 1.5));
        }
    // The carousel stands in front of the right stall.
    town.mark(plate(880, 300, 100, 190), along({880, 0}, {960, 0}, {0x7c1c48, 0xd84868}));
    for (const auto& [at, size, coat] : {std::tuple{Point{926, 388}, .78, 0xfff4ecu}, {{910, 468}, .8, 0x58c8e8u}}) carouselHorse(town, at, size, coat,
                                                                                                                                  0xe02848);
    // The seven strips of the roof share their tip at 930 and stand 16 apart. The first begins at
    // 874 and the last ends at 890 + 96 = 986, which puts the tip over the middle.
    for (int i = 0; i < 7; i++)
        town.add(matter::silk, blob({{930, 246, corner}, {874. + i * 16, 308, corner}, {882. + i * 16, 322}, {890. + i * 16, 308, corner}}),
                 i % 2 ? 0xfff4e8 : 0xe82840);
    for (int i = 0; i < 6; i++) bulb(town, {880. + i * 16, 316}, 4, i % 2 ? 0xffe060 : 0x60f0ff);
}

void scene(cairo_t* under, bool night) {
    // The whole picture is built up in this layer and reaches `under` only with put() at the end.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c1040, 0x283888, 0x6848a0} : Tones{0x48a8e8, 0xc8ecff, 0xffe8e0},
        {{620, 30}, night ? 0x88a8ffu : 0xfff8e8u, .5}, {.colour = white, .amount = night ? 0 : .3});
    if (night) stars(scene, 160, 300);
    Figure town(scene);
    town.add(matter::stone, [](cairo_t* c) {  // the old town's wall
        painted(plate(-10, 336, 980, 110), down(336, 440, {0xd87868, 0x8c3c48}), ashlar({-10, 336, 980, 110}, 28))(c);
        // The battlements stand at 337, one unit into the wall, so that no gap shows along its
        // upper edge.
        for (double x = -4; x < 970; x += 28) painted(moved(facet("0,0 0,-20 9,-12 18,-20 18,0"), {x, 337}), 0xd07060)(c);
    });
    int number = 0;
    for (const Point at : Line("30,150 120,70 250,80 350,64 610,66 710,80 840,70 930,140"))
        onionTower(town, at, 26, number % 3 == 0 ? 0xe83040 : number % 3 == 1 ? 0x20a868 : 0x2878e0), number++;
    town.add(matter::petal, blob("-20,430 | 480,410 980,430 | 980,590 | -20,590 |"), down(410, 570, {0xffffff, 0xc8dcf4}),
             sand({.horizon = 404, .bottom = 580, .light = white, .shade = 0x5878b8}));
    stall(town, 28, 0xe82030);
    stall(town, 932, 0x1868d0);
    town.stamp(placed([](cairo_t* c) {
        Figure bear(c, Area{-20, -20, 180, 230});
        accordionBear(bear, .2);
        bear.outline({0x180810, .95}, 1.4);
        bear.canvas.put(c);
    }, {8, 410}, .39));  // below the numbers of the pay lines
    // By night the carousel, from x 880 to 980, takes the place of this doll.
    if (!night) nestingDoll(town, {934, 484}, .72, 0xe82030, 0xffb820, 0, 0);
    // The tint darkens what is already in the town. The strings of bulbs and nightFair() must
    // therefore come after it; drawn earlier, their lights would be dulled as well.
    if (night) tint(town.canvas, filled({0x181860, .45}));
    for (const Line& cable : {Line("0,196 40,214 110,200"), Line("850,200 920,214 960,196")}) bulbString(town, cable, 20, 5, {0xffd040, 0xff5060, 0x50e0f0});
    if (night) nightFair(town);
    // From here on, things go onto the layer and no longer into the town, so that steam and motes
    // drift in front of the buildings.
    place(scene, town.canvas, 3);
    // Both plumes drift towards the middle of the picture, away from its edges. Each takes its x
    // as the seed, 70 or 890, so that they need not look alike.
    for (const double x : {70., 890.})  // steam from the samovars
        plume(scene, {.foot = {x, 268}, .height = 190, .width = 90, .drift = x < 480 ? 40. : -40., .lit = night ? 0xa0a8e0 : 0xffffff,
                      .shaded = night ? 0x303878 : 0xb0c8e8, .strength = .6, .seed = int(x)});
    motes(scene, 170, {0, 0}, {960, 520}, {white}, 4);
    grade(scene, .12, 1.06, .08);
    // The two cheering pictures come after grade(), which therefore leaves their colours as they
    // are.
    placed(cheering(motherCheers, 0x240810), {-10, 245}, .75)(scene);
    placed(cheering(bearCheers, 0x240810), {750, 245}, .75)(scene);
    scene.put(under);
}

}  // namespace art::slot_kolvenna
