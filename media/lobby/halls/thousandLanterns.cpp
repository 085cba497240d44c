/*
 * Paints a night river over which lanterns rise in a long curve. Both skyLantern and stupa shape
 * their figures in small units and let laid scale and move them into place. Everything that
 * belongs above the shore, lanterns included, is painted before the water, because reflect can
 * only work on what is already there. The elephant comes last, so neither the reflection nor the
 * grading touches it. Scenes before the lobby get another picture.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace lanterns {

// A paper balloon with a flame in its mouth.
void skyLantern(Layer& picture, Point at, double size, double lean) {
    glowSpot(picture, at, size * 1.9, {0xff8a2a, .6});
    // Below 9 a lantern stays a plain spot in its glow. In the loop further down this holds at
    // least for the first 16, i from 0 to 15.
    if (size < 9) return painted(oval(at, size * .4, size * .5), 0xffd070)(picture);
    // In these units 1 is half the size, so a lantern of 96 has its mouth 45.6 below its middle
    // before it leans. Line widths are not scaled here and need the size as a factor.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size / 2, size / 2), {0, 0}, lean), at); };
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size));
    p.add({.depth = .3, .ambient = 1, .diffuse = .2, .gloss = .1, .rim = .2}, laid(blob("-.6,.94 | -.86,0 -.74,-.8 0,-1.06 .74,-.8 .86,0 .6,.94 | 0,1.06")),
          around(at + Point{0, size * .36}, size * .95, {{0, 0xfffbd8}, {.34, 0xffd060}, {.7, 0xff8a28}, {1, 0xb83c18}}), [&](cairo_t* c) {
        for (const double x : {-.5, 0., .5}) drawn(laid(curve({{x * .7, -1}, {x * 1.1, -.2}, {x * .8, 1}})), {0xa83c10, .4}, size * .016)(c);
    });
    p.mark(laid(oval({0, .95}, .58, .11)), 0xfffbe0);
    p.mark(laid(leaf({0, 1}, {0, .6}, .12)), white);
    p.outline({0x5a1408, .8}, .9);
    p.canvas.put(picture);
}

void stupa(Layer& picture, Point foot, double size) {
    Figure p(picture, Area{foot.x - size, foot.y - size * 2.6, size * 2, size * 2.8});
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Matter gold = matter::cast(metal::gold);
    // Each step is .09 shorter at either end and rises .12, less than its height of .13, so no gap
    // shows.
    for (int i = 0; i < 4; ++i) p.add(gold, laid(plate(-.62 + i * .09, -.13 - i * .12, 1.24 - i * .18, .13, .03)));
    p.add(gold, laid(blob("-.36,-.48 | -.34,-.8 -.2,-1.02 -.12,-1.14 | .12,-1.14 | .2,-1.02 .34,-.8 .36,-.48 |")));
    for (int i = 0; i < 7; ++i) p.add(gold, laid(oval({0, -1.17 - i * .1}, .15 - i * .018, .06)));
    p.add(gold, laid(strand("0,-1.8 0,-2.4", .07, .01)));
    p.outline({0x3a1408, .9}, 1);
    shadow(picture, p.canvas, {0xffc050, .8}, {0, 0}, 10);
    p.canvas.put(picture);
}

}  // namespace lanterns

void thousandLanterns(Layer& picture, Scene scene) {
    using namespace lanterns;
    if (beforeLobby(scene)) return lotusRiver(picture, scene);
    constexpr double shore = 446;
    filled(down(60, shore, {0x160c5c, 0x4a2498, 0xc0408c, 0xffa070}))(picture);
    stars(picture, 110, 260);
    ridge(picture, {.y = shore - 16, .height = 22, .width = 120, .crest = 0x7a3c8a, .foot = 0x4a2468, .fade = 30, .seed = 7});
    for (const auto& [x, size] : {std::pair{196., 30.}, {300., 22.}, {668., 26.}}) {  // distant temples, in the dark
        painted(facet({{x - size * .6, shore}, {x - size * .2, shore - size}, {x, shore - size * 2.6}, {x + size * .2, shore - size}, {x + size * .6,
                shore}}), 0x6a2c78)(picture);
    }
    jackpotLight(picture, 0x05021c, .3);
    // The water starts at the shore and later covers the lowest 8 of the stupa.
    stupa(picture, {58, shore + 8}, 76);
    SeededRandom random(19);
    for (int i = 0; i < 74; ++i) {  // lanterns come nearer and nearer along one great curve
        // Sway aside, the curve climbs from (10, 420) at t = 0 to about (872, 119) at t = 1, while
        // the scatter grows from 40 to 100.
        const double t = std::pow(i / 73., .8), spread = 40 + 60 * t;
        const Point at = Point{lerp(10, 872, t) + 26 * std::sin(i * 2.2), 420 - 300 * std::pow(t, .55) - 30 * std::sin(t * 3.1)} + Point{random.between(-1, 1),
                random.between(-1, 1)} * spread;
        // Keeps x 350 to 610 free above y 170. A skipped lantern draws no random numbers for its
        // size and lean, so a change here also shifts the lanterns that follow.
        const bool behindWords = at.y < 170 && std::abs(at.x - 480) < 130;
        if (i < 72 && !behindWords) skyLantern(picture, at, 5 + 40 * t * t * random.between(.6, 1.2), random.between(-.16, .16));
    }
    skyLantern(picture, {780, 222}, 52, -.1);
    skyLantern(picture, {72, 168}, 62, .1);
    skyLantern(picture, {886, 172}, 96, .12);
    painted(plate(0, shore, 960, 200), down(shore, 640, {0x8a3c78, 0x2a1048}))(picture);
    reflect(picture, shore, .75, 5);
    SeededRandom waves(4);
    for (const auto& [x, half] : {std::pair{60., 46.}, {250., 60.}, {480., 110.}, {700., 70.}, {898., 60.}}) glitter(picture, waves, x, 470, 580, half,
            {0xffb84a, .8}, 46);
    grade(picture, .06, 1.1, 0);
    wade(picture, greeter::templeElephant, {912, 540}, .42, 0x1c1030, {0xffe0a0, .7});
}

}  // namespace art::hall
