/*
 * Paints a fish with a lantern on a rod, back to front. The tail, back and belly fins come first
 * so that the body hides their roots; the mouth, breast fin, eye and lantern lie on top. One phase
 * drives it all: a quick wag moves the fins, and the jaw opens in the same beat as the lamp
 * flares.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Colour lilac = 0xc07af8, violet = 0x7a34d0, plum = 0x32106e, lamp = 0xffe070;

// A fin of soft rays; `spread` opens it.
static void fin(Figure& figure, Point root, double angle, double length, double width, int rays) {
    for (int i = 0; i < rays; i++) {
        // The rays run from -.5 to .5 of the width. A single ray gets 0, which also avoids a
        // division by zero. The outermost rays are .875 of the middle one's length, so the fin has
        // a round edge.
        double t = rays > 1 ? double(i) / (rays - 1) - .5 : 0;
        Point tip = polar(root, angle + t * width, length * (1 - .5 * t * t));
        figure.add(matter::petal, leaf(root, tip, length * .17),
                   along(root, tip, {{0, plum}, {.5, violet}, {1, 0xff9ae8}}));
    }
}

static void body(Figure& figure) {
    Shape trunk = blob("20,74 28,52 48,36 74,32 98,42 114,60 122,74 114,92 96,110 70,120 44,114 26,100");
    Clay clay(figure);
    clay.mass(trunk, .8).swell(oval({50, 62}, 17, 16), 3);
    clay.finish(
        {.depth = .75, .ambient = .7, .diffuse = .58, .gloss = .4, .focus = 16, .rim = 1.2, .bump = .5},
        [](cairo_t* c) {
            // The colour depends on height: lilac down to y 36, violet at 84 and plum from 118.
            scales({14, 26}, {130, 126}, 9, 0, [](Point at) {
                return mix(lilac, mix(violet, plum, smooth(84, 118, at.y)), smooth(36, 84, at.y));
            })(c);
            // Laid over the scales to smooth the face; it fades out to the right, so no edge shows
            // on the flank.
            painted(blob("18,60 40,34 64,40 70,70 62,96 36,112 16,90"),
                    along({20, 50}, {76, 80}, {{0, lilac}, {.6, alpha(violet, .95)}, {1, alpha(violet, 0)}}))(c);
            painted(oval({52, 122}, 36, 18), around({52, 122}, 36, {{0, {0xffc0f0, .8}}, {1, {0xffc0f0, 0}}}))(c);
        });
}

static void mouth(Figure& figure, double open) {
    const double drop = 7 * open;
    // Only the four lower points move with the drop. The corners and the upper lip stay, so the
    // mouth opens by its jaw.
    Shape gape = blob({{17, 78, corner},
                       {34, 83},
                       {56, 81},
                       {72, 74, corner},
                       {70, 92 + drop},
                       {54, 104 + drop},
                       {34, 103 + drop},
                       {20, 92 + drop}});
    // The stroke comes first and the filling covers its inner half, which leaves a thin dark lip.
    figure.mark(drawn(gape, 0x1c0838, 3));
    figure.mark(
        painted(gape, down(78, 106, {{0, 0x2a0626}, {1, 0xc02c6a}}), painted(oval({46, 105 + drop}, 17, 9), 0xff7aa0)));
    // The root sits at y and the length has a sign: positive teeth hang down, negative ones stand
    // up.
    auto tooth = [&](double x, double y, double length) {
        figure.add(matter::horn, blob({{x - 3, y, corner}, {x + 3, y, corner}, {x + .6, y + length, corner}}),
                   0xfffbe8);
    };
    const double upper[][2] = {{24, 80}, {33, 82.6}, {43, 83}, {53, 81.6}, {63, 78.4}};
    // The middle tooth is known by its x of 43 and made shorter. When it is moved in the table,
    // the test has to change too.
    for (auto& at : upper) tooth(at[0], at[1], at[0] == 43 ? 8 : 10);
    const double lower[][2] = {{28, 98}, {38, 103}, {49, 104}, {60, 99}};
    // The lower teeth get the same drop as the jaw, or they would come loose from it.
    for (auto& at : lower) tooth(at[0], at[1] + drop, -10);
}

// The ship's lantern that the fish carries on its rod.
static void lantern(Figure& figure, double swingNow, double flare) {
    // The swing is taken off again for the lamp: the rod's tip sways by 3, but the lamp stays at x
    // 22. The fixed halo in lanternFish relies on that.
    const Point hook{22 + 3 * swingNow, 20}, lampAt{hook.x - 3 * swingNow, 35};
    figure.add(matter::hide, strand({{66, 36}, {60, 16}, {42, 6}, hook}, 5.5, 2),
               along({66, 36}, hook, {{0, violet}, {1, lilac}}));
    for (double y : {-10.5, 9.})
        figure.add(matter::forged(metal::seaSilver, 1.5), plate(lampAt.x - 8, lampAt.y + y, 16, 3.4, 1.6));
    figure.add({.depth = .6, .ambient = 1, .diffuse = .3, .gloss = .6, .rim = 0},
               plate(lampAt.x - 6.6, lampAt.y - 8, 13.2, 18, 5),
               around({lampAt.x, lampAt.y + 2}, 12, {{0, 0xffffff}, {.5, lamp}, {1, 0xf09018}}));
    for (double x : {-6., 0., 6.})
        figure.add(matter::cast(metal::seaSilver), plate(lampAt.x + x - .8, lampAt.y - 9, 1.6, 19, .8));
    // The roof comes last and its peak at y 19 covers the tip of the rod at 20.
    figure.add(
        matter::forged(metal::seaSilver, 2),
        blob({{lampAt.x - 9, lampAt.y - 9, corner}, {lampAt.x, lampAt.y - 16}, {lampAt.x + 9, lampAt.y - 9, corner}}));
    figure.shine(lampAt, 22 + 10 * flare, alpha(lamp, .55 + .4 * flare));
}

void lanternFish(Figure& figure, double phase) {
    figure.view({6, 2}, 148);
    figure.light = moonLight();
    const double wag = swing(phase, 3);
    fin(figure, {112, 76}, .1 * wag, 36, 1.7, 7);
    fin(figure, {82, 38}, -1.1 + .1 * wag, 30, 1.2, 6);
    fin(figure, {76, 112}, 1.2 - .1 * wag, 20, .9, 4);
    body(figure);
    mouth(figure, pulse(phase, 2));
    fin(figure, {88, 84}, .35 + .25 * wag, 26, 1.2, 5);
    roundEye(figure, {.centre = {48, 59},
                      .radius = 13,
                      .bright = 0xffe25a,
                      .dark = 0xf0780c,
                      .lid = lilac,
                      .rim = 0x1c0838,
                      .pupil = .5,
                      .rimWidth = 2,
                      .closed = moment(phase, .6, .2)});
    lantern(figure, swing(phase, 2), pulse(phase, 2));
    figure.outline({0x12042e, .95}, 1.1);
    figure.halo({22, 35}, 30, {{0, alpha(lamp, .9)}, {.5, alpha(lamp, .3)}, {1, alpha(lamp, 0)}});
}

}  // namespace art::slot_quillomar
