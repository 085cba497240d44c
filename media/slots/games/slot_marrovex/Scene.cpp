// Piers, boats and a lighthouse, moored to the clouds.
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

static void lighthouse(Figure& figure, double x, double foot, double height, Colour glow) {
    const double top = foot - height, half = height * .13;
    figure.add(matter::stone, blob({{x - half, foot, corner}, {x - half * .62, top, corner}, {x + half * .62, top, corner}, {x + half, foot, corner}}),
               along({x - half, 0}, {x + half, 0}, {0xffffff, 0xd8c4c8, 0x786088}), [&](cairo_t* c) {
                   for (int i = 0; i < 4; i++) painted(plate(x - half * 1.2, top + height * (.1 + i * .25), half * 2.4, height * .12), {0xd83c34, .92})(c);
               });
    figure.add(matter::forged(metal::brass, 2), plate(x - half * .9, top - 5, half * 1.8, 8, 3));
    figure.add(matter::glass, plate(x - half * .5, top - half * 1.3, half, half * 1.2, 3),
               around({x, top - half * .7}, half, {{0, white}, {.5, mix(glow, white, .4)}, {1, glow}}));
    figure.add(matter::cast(metal::copper), blob({{x - half * .75, top - half * 1.2}, {x, top - half * 2.1}, {x + half * .75, top - half * 1.2}}));
    figure.lamp({x, top - half * .7}, half * 4, alpha(glow, .7));
}

// A boat under a balloon of its own.
static void airBoat(Figure& figure, Point keel, double size, Colour silk) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(keel + Point{x, y} * size, sharp); };
    figure.add(matter::silk, blob({at(-1.1, -1.6), at(-.6, -2.1), at(.6, -2.1), at(1.1, -1.6), at(.5, -1.16), at(-.5, -1.16)}),
               down(at(0, -2.1).y, at(0, -1.1).y, {{0, mix(silk, white, .5)}, {.5, silk}, {1, silk * .5}}),
               drawn(together({curve({at(-.4, -2.2), at(-.5, -1.6), at(-.3, -1)}), curve({at(.4, -2.2), at(.5, -1.6), at(.3, -1)})}),
                     {0xffffff, .5}, size * .06));
    for (const double x : {-.6, .6}) figure.mark(drawn(curve({at(x * .8, -1.26), at(x, -.34)}), 0x54300c, size * .04));
    figure.add(matter::wood, blob({at(-1, -.4, true), at(1, -.4, true), at(.7, .06), at(-.7, .06)}), 0xa05c28,
               drawn(curve({at(-1, -.2), at(0, -.1), at(1, -.2)}), 0x58280c, size * .05));
}

static void pier(Figure& figure, double left, double right, double y) {
    for (double x = left + 12; x < right; x += 46) figure.add(matter::wood, plate(x, y, 9, 60, 2), 0x6c4020);
    figure.add(matter::wood, plate(left, y - 8, right - left, 12, 3), 0xb07840, [&](cairo_t* c) {
        for (double x = left + 14; x < right; x += 15) drawn(curve({{x, y - 9}, {x, y + 6}}), {0x4c240c, .8}, 1.5)(c);
    });
}

void scene(cairo_t* under, const Hue& colours) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Colour haze = mix(colours.light, white, .35), glow = 0xffd860;
    sky(scene, {{0, colours.deep}, {.45, colours.body}, {1, colours.light}}, {{610, 250}, haze, .6},
        {.colour = haze, .amount = .25, .stretch = 5, .lowest = 260});
    stars(scene, 150, 300);
    Dice random(7);
    for (int i = 0; i < 16; i++) {  // those that are lit already
        const Point at{random.between(10, 950), random.between(8, 150)};
        glowSpot(scene, at, 16, {0xfff0a8, .6});
        painted(star(at, 4, random.between(6, 11), 2.2), 0xfffae0)(scene);
    }
    for (int row = 0; row < 4; row++) {
        Figure bank(scene);
        const double y = 250 + row * 92;
        if (row == 1) airBoat(bank, {905, y - 46}, 46, 0x28a0b8);
        if (row == 2) {
            lighthouse(bank, 64, y - 14, 304, glow);
            pier(bank, -10, 150, y - 10);
            pier(bank, 890, 980, y - 18);
            lampPost(bank, {118, y - 14}, 120, metal::brass, glow);
            lampPost(bank, {934, y - 22}, 130, metal::brass, glow);
        }
        if (row == 3) airBoat(bank, {44, y - 62}, 42, 0xe8a030);
        place(scene, bank.canvas, 2);
        const Colour lit = mix(haze, white, .5 + row * .1), shaded = mix(colours.body, haze, .3 + row * .08);
        painted(plate(-10, y + 30, 980, 400), down(y + 30, y + 110, {{0, alpha(shaded, 0)}, {1, shaded}}))(scene);
        for (int i = 0; i < 6; i++)
            vapour(scene, {.middle = {i * 190. - 20 + row % 2 * 95, y + 56}, .halfWidth = 200, .halfHeight = 84, .lit = lit, .shaded = shaded, .strength = 1,
                           .seed = row * 6 + i});
    }
    grade(scene, .14, 1.08, .3);
    scene.put(under);
}

}  // namespace art::slot_marrovex
