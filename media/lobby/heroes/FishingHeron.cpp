/*
 * Draws a heron on one leg with a fish in its beak, adding shapes from back to front: legs, tail
 * feathers, body, plumes, wing, crest and head details. The beak is split around its catch: the
 * lower half comes before the fish and the upper half after it, so the fish appears gripped. The
 * eye is last, over the dark cap.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// A heron with a fish, looking to the right. It is about 390 high, and its beak ends 160 to the right of its foot.
void fishingHeron(Figure& p) {
    constexpr Hue plume{0xffffff, 0xc0cce8, 0x5a6a9c}, horn{0xfff0a0, 0xf0a020, 0x8a4808};
    constexpr Colour slate = 0x2c3a64, ink = 0x1c2444;
    // The heron stands on one leg; the other is drawn up.
    p.add(matter::horn, strand({{24, -160}, {50, -108}, {36, -62}}, 13, 8), lit({40, -110}, 50, horn));
    p.add(matter::horn, oval({49, -107}, 7, 13, -.1), horn.body);
    for (const double toe : {-16., 0., 14.}) p.add(matter::horn, strand({{36, -64}, {40 + toe * .5, -50}, {33 + toe, -36}}, 6, 2.6), horn.body);
    p.add(matter::horn, strand({{-2, 0}, {-6, -78}, {2, -156}}, 9, 13), lit({0, -70}, 60, horn));
    p.add(matter::horn, oval({-6, -78}, 7, 14), horn.body);
    for (const double toe : {-30., 12., 34.}) p.add(matter::horn, strand({{-2, -3}, {toe * .6, 0}, {toe, 7}}, 8, 3), horn.body);
    // These come before the body, which hides their roots at y -170. Alternating tones keep
    // neighbours apart.
    for (int i = 0; i < 6; ++i) feather(p, {{-34. + i * 5, -170}, {-66. + i * 9, -92. - i * 3}, 10, slate, i % 2 ? 0x7a8cbc : 0x5a6ea4});
    // Body, neck and head are one shape.
    const Line neck{{30, -214}, {58, -244}, {52, -286}, {24, -318}, {32, -352}, {58, -366}};
    // The neck's line starts inside the body and narrows from 62 to 27 toward the head; finishing
    // the three masses together lets one gradient and the markings run across all of them.
    Clay(p).mass(blob("-50,-138 -48,-186 -22,-232 18,-254 54,-240 62,-206 44,-166 10,-140 -24,-128"), .8).mass(strand(neck, 62, 27), .85)
        .mass(oval({64, -366}, 29, 19, .12), .9).finish(matter::feather, all({filled(across({-40, -300}, {76, -180}, plume)), [&](cairo_t* c) {
            drawn(curve({{10, -262}, {34, -292}, {8, -318}, {20, -356}}), {0x7a8cbc, .5}, 17)(c);  // grey down the back of its neck
            drawn(curve({{62, -236}, {64, -286}, {38, -318}, {46, -346}}), alpha(white, .8), 9)(c);
            for (const Point at : placesAlong({{46, -204}, {70, -244}, {64, -284}, {37, -314}, {42, -342}}, 12)) painted(leaf(at, at + Point{-2, 13}, 3), ink)(c);
            dab({66, -350}, 22, 7, {0x8a98c4, .7})(c);
        }}));
    // Odd plumes start 6 lower than even ones, which breaks up the row of roots.
    for (int i = 0; i < 7; ++i) feather(p, {{26. + i * 5, -216. + i % 2 * 6}, {34. + i * 5, -150 - i * 5.}, 4.5, 0xa8b8e0, white, 3});  // plumes on its breast
    raisedWing(p, {.root = {22, -200}, .wrist = {-14, -288}, .from = .12, .to = -2.1, .length = 136, .rows = {0x4a5e98, 0x8aa0d4, 0xc8d6f4, 0xc8d6f4},
                   .arm = {0xffffff, 0xa8bce4, 0x5a6a9c}});
    // The three crest strands share the root {62, -380}, and the cap added after them covers it.
    for (const auto& [dx, dy] : {std::pair{-78., 2.}, {-88., 22.}, {-70., 36.}})
        p.add(matter::feather, strand({{62, -380}, {62 + dx * .5, -384 + dy * .3}, {62 + dx, -372 + dy}}, 9, 1.4), ink);
    p.add(matter::feather, blob("36,-372 | 44,-386 66,-390 90,-374 | 66,-374 |"), ink);
    // A silver fish across its beak.
    p.add(matter::horn, blob("84,-358 | 116,-350 148,-330 | 112,-340 82,-350 |"), 0xd87814);
    // The fish is drawn lying flat around the origin, then turned by .9 and moved to the beak, so
    // every part of it must pass through here. Its eye at {20, -1} lands near {143.2, -323}, below
    // the beak.
    const auto laid = [](const Shape& shape) { return moved(turned(shape, {0, 0}, .9), {130, -338}); };
    p.add(matter::gem, laid(blob("-24,0 | -46,-15 | -38,0 | -46,15 |")), 0x6ab0d8);
    p.add(matter::gem, laid(blob("-30,0 -4,-14 22,-9 33,2 18,11 -8,12")), across({116, -360}, {146, -316}, {0xffffff, 0xa8d8f0, 0x3a70a8}));
    p.mark(laid(disc({20, -1}, 4)), white);
    p.mark(laid(disc({21, -1}, 2.4)), 0x0c1428);
    // This must stay after the fish, since it crosses over the body to hold it.
    p.add(matter::horn, blob("82,-376 | 118,-368 162,-338 | 116,-350 84,-357 |"), along({82, -376}, {160, -340}, {0xffe890, 0xff9a20, 0xc85a10}));
    merryEye(p, {.at = {74, -368}, .size = 7.5, .iris = 0xffc81c, .lid = plume.body, .gaze = {.3, .2}, .hooded = .2, .lean = .25});
}

}  // namespace art::greeter
