/*
 * Draws animated symbols as layered flat shapes, with coordinates up to about 150 across and 130
 * down. A phase drives the motion, and pieces are added from back to front, so the order of the
 * calls decides what covers what. prospectorHead and muleAlone stop before the outline: prospector
 * and mule add the rest of the body and then outline the whole, and a larger drawing can take the
 * bare head or mule at its own scale. An outline follows the last solid piece of a figure.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Flames.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

// The prospector's head with its beard, and a hat that hops.
void prospectorHead(Figure& figure, double phase, double turn) {
    // The centre {72, 60} and the size 23 are also written out where the head is reused: callers
    // zoom about {72, 60} by u / 23. If either changes here, those calls must change too.
    const Face him{.centre = {72, 60}, .size = 23, .skin = 0xf4b488, .iris = 0x58a048, .lashes = 0x783818, .closed = moment(phase, .5, .22),
                   .smile = 1, .man = true, .turn = turn};
    for (const double x : {48., 96.}) figure.add(matter::skin, oval({x, 62}, 5, 8), him.skin);
    // The object needs a name so that it lives until the head is finished. The lean follows a
    // cosine, .08 at phase 0, -.08 at .5 and .08 again at 1, so the loop closes without a jump.
    const Leaning head(figure, him, .08 * std::cos(fullTurn * phase));
    face(figure, him);
    // The beard comes before mouth, moustache and nose, which lie on top of it. Its hairs point
    // away from a spot above the mouth and so fan out downwards.
    figure.add(matter::fur, blob("48,62 | 56,76 72,80 88,76 96,62 | 102,88 | 96,90 94,106 | 86,106 72,126 | 58,106 50,106 | 48,90 42,88 |"),
               down(62, 126, {0xffa850, 0xc05418}),
               hairs(320, {42, 62}, {102, 126}, {.colours = {0xffd890, 0x803010}, .length = 9, .direction = awayFrom({72, 50})}));
    laughingMouth(figure, {72, 84}, 14, .5 + .5 * pulse(phase, 3));
    figure.add(matter::cast(metal::gold), plate(74, 83, 6, 6, 1.5));
    // One half of the moustache is drawn and mirrored about x = 72: for side -1 its end at x 49
    // lands at 72 + 23 = 95.
    for (const double side : {-1., 1.}) figure.add(matter::fur, scaled(strand("72,76 60,79 49,86", 9, 2), {72, 0}, side, 1), 0xf89038);
    figure.add(matter::skin, oval({72, 70}, 6.4, 5.4), 0xf88870);
    // Crown, band and brim all pass through this one function, so they tilt and hop together. A
    // piece added without it would stay behind when the hat rises.
    const auto hat = [&](const Shape& shape) { return moved(turned(shape, {72, 40}, -.08), {0, -3 * pulse(phase, 2)}); };
    figure.add(matter::hide, hat(blob("46,38 | 50,14 62,8 73,12 86,8 96,16 98,38 |")), down(8, 40, {0xd8a868, 0x986030}),
               painted(hat(plate(40, 26, 64, 8)), 0x28a0a0));
    figure.add(matter::hide, hat(blob("16,44 | 40,34 72,32 104,34 128,42 | 106,48 | 100,43 | 94,47 72,43 40,48")), 0xb87c40);
}

void prospector(Figure& figure, double phase) {
    figure.add(matter::cloth, blob("14,129 | 24,102 72,88 120,102 130,129 |"), 0xe03028, [](cairo_t* c) {
        // The ten steps from 0 to 126 each give one upright and one level thread of the check. The
        // level ones start at y 80, so just those at 94, 108 and 122 cross the lower shirt.
        for (double at = 0; at < 140; at += 14) drawn(together({curve({{at, 86}, {at, 130}}), curve({{0, 80 + at}, {150, 80 + at}})}), {0x380810, .4}, 5)(c);
        drawn(together({curve("40,94 44,130"), curve("104,94 100,130")}), 0x2858a8, 9)(c);
    });
    prospectorHead(figure, phase, .08);
    figure.add(matter::cloth, wire("110,106 124,122", 19), 0xc82820);
    figure.add(matter::skin, openHand({{125, 118}, -1.6, 30, 0xf4b488, -1, .2}));
    // The nugget hops above the open palm at y 118: a pulse of 1 lifts its centre from 84 to 76.
    nugget(figure, {125, 84 - 8 * pulse(phase, 2)}, 16);
    figure.outline({0x240c04, .95});
}

// One gradient in the figure's coordinates serves ears, head and legs, so the light runs across
// them as over a single coat instead of starting anew on each piece.
static const Paint muleCoat = around({62, 30}, 104, {0xf0c898, 0xb88058, 0x7c4c38});
constexpr Colour muleDark = 0x4c2c28;

// The mule without his hooves: one ear listens, the other one hangs down, and he chews a daisy.
void muleAlone(Figure& figure, double phase) {
    // The same twitch moves the tips of both ears, the end of the daisy's stalk and its blossom.
    // Stalk and blossom must share it, or the flower would come off.
    const double twitch = 5 * pulse(phase, 2);
    const auto ear = [&](const Line& edge, const Line& inside) {
        figure.add(matter::fur, blob(edge), muleCoat);
        figure.add(matter::fur, blob(inside), 0xffb4b8);
    };
    ear({{54, 40, corner}, {37, 28}, {31, 9 + twitch}, {36, 2 + twitch, corner}, {54, 9}, {70, 32, corner}},
        {{56, 32, corner}, {43, 22}, {38, 9 + twitch, corner}, {51, 13}, {63, 29, corner}});
    ear({{82, 30, corner}, {98, 12}, {120, 10}, {134, 26 + twitch}, {138, 44 + twitch, corner}, {122, 40}, {96, 42, corner}},
        {{92, 33, corner}, {102, 20}, {118, 19}, {130, 36 + twitch, corner}, {114, 32}, {98, 37, corner}});
    figure.add(matter::cloth, blob("26,129 | 36,100 75,88 114,100 124,129 |"), 0x18a8b0,
               drawn(curve("26,120 | 36,110 | 46,120 | 104,120 | 114,110 | 124,120"), 0xffd050, 4));
    figure.add(matter::fur, blob("75,22 101,29 112,52 106,80 96,104 | 54,104 | 44,80 38,52 49,29"), muleCoat,
               all({dab({56, 52}, 17, 18, {0xfff4e0, .9}), dab({94, 52}, 17, 18, {0xfff4e0, .9})}));
    // The locks go from the outside in, so that the middle one lies on top. It is also the
    // longest: its tip reaches y 42, while at i = 3 the tip ends at 42 - 9 * 1.6 = 27.6.
    for (const int i : {-3, 3, -2, 2, -1, 1, 0}) lock(figure, {{75. + i * 3.4, 19}, {76. + i * 7.4, 42. - i * i * 1.6}, 7, i * 1., muleDark * .7, 0x98604c});
    figure.add(matter::fur, blob("75,74 100,79 115,97 107,117 75,127 43,117 35,97 50,79"), around({64, 84}, 54, {0xffffff, 0xf8e8d4, 0xc8a090}));
    figure.add(matter::lacquer(1.5), together({wire("47,80 75,73 103,80", 5), wire("47,80 40,58", 4), wire("103,80 110,58", 4)}), 0xe83828);
    figure.markPair(painted(oval({60, 88}, 4.4, 5.8, .5), 0x8c5048));
    laughingMouth(figure, {76, 101}, 23, .5 + .3 * pulse(phase, 4), -.05);
    // The mule shows his teeth.
    for (const double x : {69.4, 77.}) figure.add(matter::porcelain, plate(x, 99, 7.4, 8.4, 2), white);
    figure.add(matter::leaf, wire({{94, 103}, {108, 100}, {122, 90 + twitch}}, 2.6), 0x48a038);
    blossom(figure, {124, 87 + twitch}, 12, white, 8);
    const double shut = moment(phase, .5, .25);
    // The lids keep a rest value of .12, which gives the mule his sleepy look; a full blink brings
    // them to .12 + .8 = .92.
    for (const double x : {57., 93.}) livelyEye(figure, {x, 55}, 12.4, 0x9c5820, 0xc08860, {.16, .12}, .12 + .8 * shut);
    figure.add(matter::fur, together({leaf({43, 42}, {67, 37}, 3, -3), leaf({107, 40}, {84, 35}, 3, 3)}), muleDark);
}

void mule(Figure& figure, double phase) {
    muleAlone(figure, phase);
    for (const double side : {-1., 1.}) {  // the mule's hooves, which lie on the edge in front of him
        // Side -1 gives the left leg and 1 the right one, which ends at x 129, y 118. The hoof
        // begins at y 114 and so covers the end of the leg.
        figure.add(matter::fur, strand({{75 + side * 40, 102}, {75 + side * 52, 106}, {75 + side * 54, 118}}, 17, 15), muleCoat);
        figure.add(matter::lacquered, blob({{75 + side * 54 - 9, 114, corner}, {75 + side * 54 + 9, 114, corner}, {75 + side * 54 + 12, 129, corner},
                                            {75 + side * 54 - 12, 129, corner}}), muleDark);
    }
    figure.outline({0x1c0c10, .95});
}

void pan(Figure& figure, double phase) {
    // Rim, hollow and water share this angle, so the pan tilts as one piece. With swing between -1
    // and 1 it runs from -.34 to -.1 and never comes level.
    const double turn = -.22 + .12 * swing(phase, 2);
    figure.add(matter::cast(metal::copper), oval({75, 76}, 64, 46, turn));
    figure.add(matter::forged(metal::copper, 5), oval({75, 66}, 68, 45, turn));
    figure.mark(painted(oval({75, 66}, 60, 38, turn), along({40, 30}, {100, 104}, {0x582410, 0xe08850}),
                        drawn(together({oval({75, 69}, 54, 33, turn), oval({75, 72}, 49, 29, turn)}), {0x381408, .6}, 1.4)));
    // The water slides up to 4 to either side while the ring of light on it keeps its centre, and
    // that makes it seem to slosh in the pan.
    figure.add(matter::glass, oval({77 + 4 * swing(phase, 2), 77}, 45, 25, turn), down(52, 102, {0x80f0ff, 0x1880d0}),
               drawn(oval({77, 77}, 36, 18, turn), {0xffffff, .5}, 1.4));
    // The x coordinate doubles as the last argument, so the nuggets differ from each other but
    // stay the same from frame to frame.
    for (const Point at : Line("52,84 100,70 92,88 64,94")) nugget(figure, at, 8, at.x);
    nugget(figure, {74, 70 - 10 * pulse(phase, 2)}, 17);
    for (const Point at : Line("24,104 14,112")) drop(figure, at + Point{0, 4 * pulse(phase, 2)}, 13, 0x70e0ff);
    figure.outline({0x240c04, .95});
}

void minersLamp(Figure& figure, double phase) {
    figure.add(matter::cast(metal::steel), wire("46,44 48,16 75,5 102,16 104,44", 3.4));
    figure.addPair(matter::lacquered, wire("52,112 40,102 40,52 46,40 62,36", 7), 0x28b068);
    figure.add(matter::glass, blob("62,46 | 88,46 | 99,74 90,102 | 60,102 | 51,74"), around({75, 78}, 34, {0xfffce0, 0xffd858, 0xf09020}));
    // The flame goes over the glass and the crossed wires go over the flame, so the fire appears
    // to burn inside the cage.
    flame(figure, {75, 96}, 38, swing(phase, 3));
    figure.mark(drawn(together({curve("53,62 75,80 94,96"), curve("97,62 75,80 56,96")}), 0x384040, 1.6));
    figure.add(matter::lacquered, together({blob("56,48 | 62,34 64,22 | 86,22 | 88,34 94,48 |"), plate(59, 17, 32, 7, 3)}), 0x28b068);
    figure.add(matter::lacquered, blob("56,102 | 94,102 | 108,112 110,128 | 40,128 | 42,112"), 0x28b068);
    figure.add(matter::cast(metal::gold), together({plate(55, 98, 40, 7, 3), plate(55, 44, 40, 5, 2), disc({75, 116}, 5)}));
    figure.outline({0x08200c, .95});
    // The glow fades to an alpha of 0 at its rim, so no edge shows while the radius breathes.
    figure.halo({75, 74}, 56 + 6 * pulse(phase, 3), {{0, {0xffd050, .9}}, {1, {0xffd050, 0}}});
}

void kettle(Figure& figure, double phase) {
    // Lid and steam take the same offset, so the puffs jump whenever the lid does.
    const double rattle = 4 * pulse(phase, 4);
    const Paint enamel = down(46, 112, {0x68b0ff, 0x2058d0});
    bonfire(figure, {78, 126}, 92, 44, swing(phase, 2));
    figure.add(matter::cast(metal::steel), wire("50,62 52,26 80,14 108,26 110,62", 4));
    figure.add(matter::wood, wire("68,15 92,15", 9), 0xc07030);
    figure.add(matter::lacquered, strand("50,96 30,86 26,66 14,54", 20, 9), enamel);
    figure.add(matter::lacquered, blob("56,52 | 104,52 | 120,78 122,108 | 80,114 38,108 | 40,78"), enamel,
               all({spots(60, {38, 52}, {122, 112}, .6, 1.3, white), drawn(curve("38,100 80,106 122,100"), white, 4)}));
    figure.add(matter::lacquered, moved(together({blob("54,54 | 62,44 80,40 98,44 106,54 |"), disc({80, 36}, 5.4)}), {0, -rattle}), 0xf0f4ff);
    // Each log starts on its own side, 44 from the middle, and ends 14 beyond it, so the two cross
    // in front of the fire.
    for (const double side : {-1., 1.}) figure.add(matter::wood, wire({{78 + side * 44, 125}, {78 - side * 14, 119}}, 9), 0x985028);
    // The puffs rise from the spout's mouth at {14, 54} and grow on the way: radius 4.4 at y 42,
    // then 6.2 at y 30 and 8 at y 18.
    for (int i = 0; i < 3; i++) figure.add(matter::cloth, disc({14. + i * 4, 42 - i * 12 - rattle}, 4.4 + i * 1.8), 0xf0f4ff);
    figure.outline({0x0c1030, .95});
}

}  // namespace art::slot_wystravel
