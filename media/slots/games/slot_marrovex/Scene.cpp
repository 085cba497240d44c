// The background of the reels: a harbour on the clouds, with piers, boats and a lighthouse.
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

static void lighthouse(Figure& figure, double x, double foot, double height, Colour glow) {
    // All widths follow from the height. The scene's tower, with foot 420 and height 300, has its
    // top at 120, a half width of 39 and its lamp at about y 75.
    const double top = foot - height, half = height * .13, lamp = top - half * 1.15;
    const Matter brass = matter::forged(metal::brass, 2);
    figure.add(matter::stone, blob({{x - half, foot, corner}, {x - half * .7, top, corner}, {x + half * .7, top, corner}, {x + half, foot, corner}}),
               along({x - half, 0}, {x + half, 0}, {{0, 0x4c2c64}, {.28, 0xd8b8c8}, {.5, 0xfffaf0}, {.74, 0xffd8a8}, {1, 0x9c5050}}), [&](cairo_t* c) {
                   for (int i = 0; i < 4; i++)
                       painted(plate(x - half * 1.2, top + height * (.06 + i * .25), half * 2.4, height * .12),
                               along({x - half, 0}, {x + half, 0}, {{0, 0x480c30}, {.3, 0xb01c38}, {.5, 0xff5848}, {.74, 0xd83830}, {1, 0x701428}}))(c);
                   for (double y = top + 10; y < foot; y += 15) {  // rows of bricks that bend around the tower
                       drawn(curve({{x - half, y - 4}, {x, y + 3}, {x + half, y - 4}}), {0x2c1038, .3}, 1.3)(c);
                       // The rows are 15 apart, an odd number, so int(y) is even and odd by turns
                       // and the joints of every other row move by .2 of the half width. With an
                       // even step the joints would stand in line.
                       for (const double joint : {-.7, -.3, .1, .5}) drawn(curve({{x + half * (joint + int(y) % 2 * .2), y + 2},
                               {x + half * (joint + int(y) % 2 * .2), y + 15}}), {0x2c1038, .26}, 1.2)(c);
                   }
               });
    for (int i = 0; i < 3; i++) {  // windows with light in them
        // The windows share the bands' step of a quarter of the height but start at .2, just below
        // a band that ends at .18. They therefore lie on the pale stone between the bands.
        const Area window{x - half * .2, top + height * (.2 + i * .25), half * .42, half * .7};
        figure.mark(plate(window.grown(2), half * .3), 0x4c1c30);
        figure.mark(plate(window, half * .24), down(window.y, window.y + window.h, {0xffffd0, 0xffb030}));
        figure.lamp(window.middle(), half * .7, alpha(glow, .6));
    }
    figure.add(matter::glass, plate(x - half * .56, lamp - half * .75, half * 1.12, half * 1.6, 3),
               around({x, lamp}, half * 1.1, {{0, white}, {.45, mix(glow, white, .5)}, {1, mix(glow, 0xff8020, .5)}}));
    // The bars go over the glass, so they must be added after it.
    for (const double bar : {-.54, -.18, .18, .54}) figure.add(brass, plate(x + bar * half - 1.4, lamp - half * .8, 2.8, half * 1.7, 1));
    figure.add(matter::cast(metal::copper), blob({{x - half * .86, lamp - half * .74, corner}, {x - half * .5, lamp - half * 1.3}, {x, lamp - half * 1.6},
                                                  {x + half * .5, lamp - half * 1.3},
                                                  {x + half * .86, lamp - half * .74, corner}}));
    figure.add(brass, together({disc({x, lamp - half * 1.66}, 4.4), wire({{x, lamp - half * 1.6}, {x, lamp - half * 2.2}}, 2.4),
                                plate(x - half * 1.06, top - 6, half * 2.12, 8, 3),
                                wire({{x - half, top - half * .5}, {x + half, top - half * .5}}, 2.6)}));
    for (double rail = -1; rail <= 1.01; rail += .25) figure.add(brass, wire({{x + rail * half, top - 4}, {x + rail * half, top - half * .5}}, 2));
    figure.lamp({x, lamp}, half * 2.2, alpha(glow, .9));
}

// A lamp's beam: two cones of light that fade out over the clouds.
static void beam(Layer& scene, Point lamp, Colour glow) {
    // The beams get a layer of their own so that the blur softens them and not the scene. Adding
    // that layer can only brighten what lies below.
    Layer light = scene.blank();
    for (const double angle : {-.16, pi - .3})
        painted(facet({lamp, polar(lamp, angle - .085, 900), polar(lamp, angle + .085, 900)}),
                around(lamp, 620, {{0, alpha(glow, .95)}, {.4, alpha(glow, .45)}, {1, alpha(glow, 0)}}))(light);
    blur(light, 3);
    light.put(scene, .85, CAIRO_OPERATOR_ADD);
}

// A boat under a balloon of its own.
static void airBoat(Figure& figure, Point keel, double size, Colour silk) {
    // Coordinates are multiples of the boat's size, measured from the keel, with negative y above
    // it. At size 15 the balloon's outline points lie up to 16.5 to either side and 31.5 above the
    // keel.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(keel + Point{x, y} * size, sharp); };
    figure.add(matter::silk, blob({at(-1.1, -1.6), at(-.6, -2.1), at(.6, -2.1), at(1.1, -1.6), at(.5, -1.16), at(-.5, -1.16)}),
               down(at(0, -2.1).y, at(0, -1.1).y, {{0, mix(silk, white, .5)}, {.5, silk}, {1, silk * .5}}),
               drawn(together({curve({at(-.4, -2.2), at(-.5, -1.6), at(-.3, -1)}), curve({at(.4, -2.2), at(.5, -1.6), at(.3, -1)})}),
                     {0xffffff, .5}, size * .06));
    // The ropes end at -.34, a little below the hull's upper edge at -.4, and the hull drawn later
    // hides their ends.
    for (const double x : {-.6, .6}) figure.mark(drawn(curve({at(x * .8, -1.26), at(x, -.34)}), 0x54300c, size * .04));
    figure.add(matter::cast(metal::gold), drawn(curve({at(-1.06, -1.62), at(0, -1.46), at(1.06, -1.62)}), white, size * .09));
    figure.lamp(at(0, -.5), size * .8, {0xffd060, .75});
    figure.add(matter::wood, blob({at(-1, -.4, true), at(1, -.4, true), at(.7, .06), at(-.7, .06)}), 0xa05c28,
               drawn(curve({at(-1, -.2), at(0, -.1), at(1, -.2)}), 0x58280c, size * .05));
}

static void pier(Figure& figure, double left, double right, double y) {
    // The posts start inside the deck, which covers y - 8 to y + 4 and is added after them. A pier
    // from -10 to 150 gets four posts, at 2, 48, 94 and 140.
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
    // A fixed seed gives the same stars on each redraw. Position and size come from one sequence,
    // so one more draw in the loop would shift all the stars after it.
    SeededRandom random(7);
    for (int i = 0; i < 16; i++) {  // stars that the pilots have already lit
        const Point at{random.between(10, 950), random.between(8, 150)};
        glowSpot(scene, at, 16, {0xfff0a8, .6});
        painted(star(at, 4, random.between(6, 11), 2.2), 0xfffae0)(scene);
    }
    // Rows go from far to near, at y 250, 342, 434 and 526. A row places its figures, then their
    // glow, then its haze and clouds, which so lie over the feet of its own figures and over the
    // rows behind.
    for (int row = 0; row < 4; row++) {
        Figure bank(scene);
        const double y = 250 + row * 92;
        if (row == 1) airBoat(bank, {941, y - 40}, 15, 0x18c8c0);
        if (row == 2) {
            // The beam goes straight into the scene, while tower and piers wait in the bank until
            // it is placed. The light therefore lies behind them.
            beam(scene, {72, 84}, 0xffe8a0);
            lighthouse(bank, 72, y - 14, 300, glow);
            pier(bank, -10, 150, y - 10);
            pier(bank, 890, 980, y - 18);
            lampPost(bank, {126, y - 14}, 120, metal::brass, glow);
            lampPost(bank, {941, y - 22}, 130, metal::brass, glow);
        }
        place(scene, bank.canvas, 2);
        if (row == 1) glowSpot(scene, {941, y - 48}, 20, {0xffd060, .7});
        if (row == 2) {
            // These spots repeat by hand where the figures' lights are: the windows' middles come
            // out near y 194, 269 and 344, and a post with foot 420 and height 120 has its lamp at
            // 300. Whoever moves the tower or a post has to move its spots too.
            glowSpot(scene, {72, 88}, 110, {0xffe0a0, .9});
            for (const Point window : Line("72,196 72,271 72,346")) glowSpot(scene, window, 30, {0xffc050, .6});
            for (const Point post : Line("126,300 941,282")) glowSpot(scene, post, 60, {0xffd060, .7});
        }
        // Both colours grow paler with the row: lit goes from .5 to .8 towards white, shaded from
        // .3 to .54 towards the haze.
        const Colour lit = mix(haze, white, .5 + row * .1), shaded = mix(colours.body, haze, .3 + row * .08);
        painted(plate(-10, y + 30, 980, 400), down(y + 30, y + 110, {{0, alpha(shaded, 0)}, {1, shaded}}))(scene);
        // Clouds are 190 apart, and odd rows are moved by half of that to cover the gaps of the
        // row behind. The seed runs from 0 to 23, so no two clouds share one.
        for (int i = 0; i < 6; i++)
            vapour(scene, {.middle = {i * 190. - 20 + row % 2 * 95, y + 56}, .halfWidth = 200, .halfHeight = 84, .lit = lit, .shaded = shaded, .strength = 1,
                           .seed = row * 6 + i});
    }
    grade(scene, .14, 1.08, .08);
    // This glow and the pilot come after the grading and keep their own colours.
    glowSpot(scene, {64, 412}, 100, {0xffe8a8, .6});
    pilot(scene, dessavell, {0, 362}, .43);  // the pilot in blue flies in front of the red tower
    scene.put(under);
}

}  // namespace art::slot_marrovex
