// The background of the reels: a country station in autumn. In free games a train crosses a viaduct by night.
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Maple.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

// Maples whose crowns are round bunches of leaves, from yellow in the light to red below.
static void mapleTrees(Layer& scene) {
    Figure trees(scene);
    // A fixed seed gives the same leaves in the same places on every redraw.
    SeededRandom random(6);
    for (const double x : {52., 912.}) trees.add(matter::wood, strand({{x, 470}, {x + 4, 330}, {x - 4, 190}}, 34, 18), 0x7a3c20);
    for (const Point crown : Line("24,392 938,392 84,300 876,300 14,268 950,268 78,176 884,176 12,146 950,146 64,82 900,82")) {
        // The colour hangs on the height of the crown: 392, 300, 268 and 176 divide by 4 and turn
        // red, while 146 and 82 leave 2 and stay yellow. Shifting a crown by a unit or two can
        // therefore change its colour.
        const bool red = int(crown.y) % 4 == 0;
        trees.add(matter::petal, star(crown, 15, 72, 62, crown.x),
            around(crown - Point{22, 30}, 108, red ? Tones{0xffb040, 0xf06020, 0xb02c18} : Tones{0xffe468, 0xffa020, 0xd85c14}),
                  [&](cairo_t* c) {
                      for (int i = 0; i < 16; i++) {
                          const Point at = crown + dial(random.between(0, 2 * pi), random.between(8, 62));
                          painted(mapleLeaf(at, random.between(9, 14), random.between(0, 6)),
                              at.y < crown.y ? Colour(0xfff0a0, .6) : Colour(red ? 0x901c10 : 0xc04410, .4))(c);
                      }
                  });
    }
    place(scene, trees.canvas, 3);
}

static void platform(Layer& scene) {
    Figure figure(scene);
    figure.add(matter::stone, plate(-10, 440, 980, 140), down(440, 570, {0xe0c090, 0x8c6844}), ashlar({-10, 440, 980, 140}, 62));
    // Pickets are 16 wide and repeat every 22, which leaves gaps of 6. Their feet at 444 reach 4
    // units below the platform's top edge, so no sky shows under them.
    for (double x = 4; x < 960; x += 22) figure.add(matter::paper, facet({{x, 444}, {x, 390}, {x + 8, 380}, {x + 16, 390}, {x + 16, 444}}), 0xfff4e0);
    for (double x : {42., 918.}) lampPost(figure, {x, 480}, 300, metal::iron, 0xffd880);
    // Forty pieces of 24 units span 960. They start at y -4, above the top of the picture, and
    // come last so that they hang in front of the lamp posts.
    for (int i = 0; i < 40; i++) {
        const double x = i * 24.;
        figure.add(matter::paper, facet({{x, -4}, {x + 24, -4}, {x + 24, 22}, {x + 12, 34}, {x, 22}}), i % 2 ? 0xfff0d0 : 0x188868);
    }
    place(scene, figure.canvas, 3);
}

// Sleepy houses in the valley, seen through the arches.
static void village(Layer& scene) {
    Figure houses(scene);
    for (int i = 0; i < 14; i++)
        for (const double side : {-1., 1.}) {
            // The integer division i / 7 makes two rows of seven, the lower one painted later and
            // thus in front. Each i gives a mirrored pair: i = 8 stands at x 24 and 936, with y =
            // 398 + 44 + 9 = 451. The innermost houses are at 174 and 786, so the middle of the
            // valley stays open.
            const double x = 480 + side * (486 - i % 7 * 30), y = 398 + i / 7 * 44 + i * 5 % 3 * 9, wide = 34;
            houses.add(matter::paper, plate(x - wide / 2, y, wide, 120), i % 2 ? 0x584888 : 0x403c78);
            houses.add(matter::wood, facet({{x - wide * .66, y + 2}, {x, y - 24}, {x + wide * .66, y + 2}}), i % 3 ? 0x8c3848 : 0x2c6078);
            for (const double pane : {-9., 4.}) houses.mark(plate(x + pane, y + 12, 7, 11, 1), 0xffd868);
        }
    houses.outline({0x0c0c28, .8});
    place(scene, houses.canvas, 2);
}

// A sleeping car, with passengers who drink tea behind lit windows.
static void sleepingCar(Figure& train, double left) {
    const Matter brass = matter::cast(metal::brass);
    train.add(matter::lacquered, blob({{left, 200, corner}, {left + 8, 182}, {left + 130, 176}, {left + 150, 176, corner}, {left + 150, 204, corner}}), 0x28405c);
    train.add(matter::lacquer(4), plate(left + 3, 200, 150, 86, 5), down(200, 286, {0xf05038, 0x8c1c1c}));
    for (const double x : {left + 13, left + 55}) {
        train.add(brass, plate(x - 3, 209, 38, 44, 7));
        train.mark(plate(x, 212, 32, 38, 5), around({x + 16, 224}, 34, {0xfffbd0, 0xffd058, 0xf09030}));
        train.mark(together({disc({x + 16, 231}, 7.4), plate(x + 5, 238, 22, 12, 6)}), 0x702c30);
        train.mark(plate(x, 212, 32, 6), 0x20785c);
    }
    train.add(brass, plate(left, 262, 154, 6, 3));
    for (const double x : {left + 26, left + 76}) train.add(matter::forged(metal::iron, 4), disc({x, 287}, 13)), rivet(train, {x, 287}, 4, metal::brass);
}

// The village goes straight onto the scene, while the bridge is built on its own canvas. Cutting
// the arches out of that canvas therefore lets the houses show through.
static void viaduct(Layer& scene) {
    village(scene);
    Figure bridge(scene);
    bridge.add(matter::stone, plate(-10, 300, 980, 280), down(300, 570, {0x9088b8, 0x302c58}), ashlar({-10, 300, 980, 280}, 30));
    Layer arches = bridge.canvas.blank();
    // Openings are 76 wide every 110, which leaves piers of 34. The radius 38 is half the width
    // and rounds the top; the lower end, at 636, falls below the stone, so the arches stay open at
    // the bottom.
    for (double x = 0; x < 960; x += 110) painted(plate(x + 2, 336, 76, 300, 38), white)(arches);
    // DEST_OUT erases the bridge wherever the arches layer is opaque, so the white itself never
    // shows. The cut comes before the outline, which is then added to the finished shape.
    bridge.canvas.merge(arches, CAIRO_OPERATOR_DEST_OUT);
    bridge.add(matter::stone, plate(-10, 292, 980, 14), 0xa8a0c8);
    sleepingCar(bridge, 866);
    bridge.outline({0x140c28, .8});
    bridge.canvas.put(scene);
    glowSpot(scene, {906, 232}, 90, {0xffc050, .45});
    plume(scene, {.foot = {46, 190}, .height = 150, .width = 150, .drift = -40, .lit = 0xe0dcff, .shaded = 0x484c90, .strength = .85});
    placed(cheering(roaringEngine, 0x0c1c14), {1, 134}, .5)(scene);
    // This glow belongs to the engine's window: (86, 206) at half size, shifted by (1, 134), is
    // (44, 237). Moving or scaling the engine means working this point out again.
    glowSpot(scene, {44, 237}, 84, {0xffd870, .5});
}

// Builds the picture from back to front on a layer and puts it onto under at the end. By night the
// engine is part of the viaduct and gets graded with it; by day engine and woman are added after
// grade, which leaves their colours untouched.
void scene(cairo_t* under, bool night) {
    const SunOrMoon light = night ? SunOrMoon{{900, 150}, 0x98b8ff, .6} : SunOrMoon{{300, 110}, 0xffe0a0};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x080c30, 0x202c68, 0x484888} : Tones{0x58a8e0, 0xffe0b0, 0xffc080}, light,
        {.colour = night ? 0x384078u : 0xfff8ecu, .amount = .4, .lowest = 240});
    if (night) stars(scene, 160, 280), fullMoon(scene, light.at, 34);
    ridge(scene, {.y = 240, .height = 44, .crest = night ? 0x2c3068u : 0xe09858u, .foot = night ? 0x181c48u : 0xc07048u});
    ridge(scene, {.y = 340, .height = 34, .crest = night ? 0x1c2048u : 0xd86828u, .foot = night ? 0x0c0c28u : 0x7a4818u, .seed = 5});
    if (!night) mapleTrees(scene);
    night ? viaduct(scene) : platform(scene);
    SeededRandom random(6);
    for (int i = 0; i < 36 && !night; i++)
        painted(mapleLeaf({random.between(0, 960), random.between(40, 500)}, random.between(6, 11), random.between(0, 6)), i % 2 ? 0xe84818 : 0xffb020)(scene);
    grade(scene, .2, 1.06, .08);
    if (!night) {  // the stationmistress and her engine at the platform
        placed(cheering(roaringEngine, 0x0c1c14), {3, 364}, .44)(scene);
        Figure woman(scene);
        // The size {300, 480} is the area on which gladStationmistress draws and has to match it.
        pasted(woman, {300, 480}, {881, 395}, .85, gladStationmistress);
        place(scene, woman.canvas, 3);
    }
    scene.put(under);
}

}  // namespace art::slot_quenmarel
