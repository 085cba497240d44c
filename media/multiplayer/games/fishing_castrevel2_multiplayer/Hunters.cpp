/*
 * Draws four sea creatures, each as one pose for a given `phase` of its swimming cycle. The
 * functions keep no state: the same phase gives the same pose, and motion comes from shifting,
 * turning or squeezing a few points. Look.cpp calls them with phases from 0 up to just below 1 and
 * adds the outline afterwards, so every movement has to return to its start after a phase of 1.
 * Parts are added from back to front, and much of the order serves to hide where fins and tails
 * join the body.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"

namespace art::fishing_castrevel2_multiplayer {

void eel(Figure& figure, double phase) {
    const double ripple = fullTurn * phase;
    Line crest{{132, 17, corner}};
    // The points run from the head to the tail, 1.4 radians apart, so a wave travels along the fin
    // and does not lift it all at once. The cube keeps the fin high for long: without the wave y
    // is 11 at the head, only 12.1 at `i` 5, and 23 at the tail.
    for (int i = 0; i <= 11; ++i) crest.push_back({124. - 10 * i, lerp(11, 23, std::pow(i / 11., 3)) + 2 * std::sin(ripple + i * 1.4)});
    crest.insert(crest.end(), {{0, 29, corner}, {20, 31}, {80, 36}, {132, 34, corner}});
    figure.add(matter::silk, blob(crest), down(8, 36, {0x68f0a0, 0x0c8a6a}), [](cairo_t* c) {
        for (double x = 6; x < 134; x += 6) drawn(curve({{x, 6}, {x + 4, 22}}), {0x045040, .5}, 1)(c);
    });
    figure.add(matter::wax, strand("146,27 120,27 80,28 40,28 6,29", 25, 1), down(14, 42, {{0, 0x1c7a78}, {.5, 0x3cd8a0}, {1, 0xf8f4b0}}),
               all({spots(80, {10, 16}, {130, 32}, 1, 3, {0x06404c, .8}), spots(30, {10, 20}, {130, 34}, .8, 1.6, {0xf8ff9a, .9}, 9)}));
    // Only the lower jaw and the lower corner of the mouth take `gape`; the teeth hang from the
    // upper jaw and stay still.
    const double gape = 3 * pulse(phase);
    figure.add(matter::wax, blob({{134, 33, corner}, {148, 35 + gape}, {160, 37 + gape, corner}, {150, 42 + gape}, {134, 41}}), 0xc8e890);
    figure.mark(blob({{136, 31, corner}, {162, 29, corner}, {159, 36 + gape, corner}, {140, 35, corner}}), 0x7a1438);
    for (double x = 144; x < 160; x += 5) figure.mark(facet({{x, 30}, {x + 3.4, 30}, {x + 1.7, 34.5}}), white);
    figure.add(matter::wax, blob("163,29 | 154,18 138,13 122,16 124,38 136,33 |"), down(12, 36, {0x2c9a88, 0x48e0a8}),
               spots(14, {124, 14}, {146, 28}, 1, 2.4, {0x06404c, .8}));
    roundEye(figure, {.centre = {144, 21}, .radius = 4.4, .bright = 0xffe040, .dark = 0xe05a10, .lid = 0x2c9a88, .slit = .5});
}

// A swordfish whose sword has a hilt.
void swordfish(Figure& figure, double phase) {
    const Paint coat = down(14, 58, {{0, 0x8c1040}, {.45, 0xf84858}, {.62, 0xfff0dc}, {1, 0xffffff}});
    // The tail is squeezed lengthwise about (24, 36), a point that the body covers later, so the
    // joint stays hidden while the tail beats.
    figure.add(matter::wax, scaled(blob("20,36 | 10,18 0,4 | 14,14 28,31 | 28,41 14,58 0,68 | 10,54 |"), {24, 36}, .8 + .2 * swing(phase),
                                   1), down(4, 68, {0xf86058, 0x9c1440}));
    figure.add(matter::silk, blob("104,24 | 100,8 88,2 74,4 | 72,12 58,16 52,27 |"), down(0, 28, {0xffb060, 0xd82848}), [](cairo_t* c) {
        for (double x = 58; x < 106; x += 6) drawn(curve({{x, 26}, {x - 7, 2}}), {0x5c0c28, .5}, 1)(c);
    });
    figure.add(matter::wax, leaf({86, 48}, {70, 66 + 3 * swing(phase)}, 5, 3), 0xd02c50);
    figure.add(matter::forged(metal::steel, 2), facet("122,33 183,35.4 122,39"));
    // The body goes on after the tail, the back fin, the belly fin and the sword, and covers their
    // roots. The hilt and the side fin follow it and lie in front.
    figure.add(matter::wax, blob("130,36 | 118,24 94,19 62,22 36,31 20,35 | 20,38 | 40,45 70,52 102,51 122,44"), coat,
               drawn(curve("24,37 66,38 108,37"), {0xffffff, .7}, 1.6));
    // The arc reaches 1.9 radians to either side of straight ahead, so it ends near (125, 27) and
    // (125, 45). The two knobs below sit on these ends.
    figure.add(matter::cast(metal::gold), drawn(arc({128, 36}, 10, -1.9, 1.9), white, 3.4));
    figure.add(matter::cast(metal::gold), together({disc({125, 26}, 3), disc({125, 46}, 3), plate(122, 32, 10, 8, 3)}));
    figure.add(matter::wax, leaf({96, 42}, {76, 52 + 4 * swing(phase, 2)}, 4), 0xf05860);
    roundEye(figure, {.centre = {108, 32}, .radius = 4.8, .bright = 0xffd040, .dark = 0x9a4c08, .lid = 0xc82c50});
    figure.mark(drawn(curve("100,25 107,25 114,28"), 0x40041c, 2));
}

// A ray patterned like a carpet.
void ray(Figure& figure, double phase) {
    // `reach` is the distance from the middle line, y 52, to a wing tip. What lies off that line
    // on the wings is scaled by `reach / 49`, or the fringe and the stars would slip off as the
    // wings close.
    const double reach = 49 - 13 * pulse(phase);
    figure.add(matter::wax, strand({{44, 52}, {24, 52 + 4 * swing(phase)}, {2, 52 - 5 * swing(phase)}}, 7, 1.6), 0x8a1c3c);
    // Gives the outline shrunk about (96, 52). The body uses it at full size and the two borders
    // at .86 and .73, so they follow the wings at each phase.
    const auto edge = [&](double size) {
        const auto at = [&](double x, double y) { return Point{96 + (x - 96) * size, 52 + y * reach / 49 * size}; };
        return blob({at(154, 0), at(142, -13), at(122, -21), at(102, -36), {at(84, -49), corner}, at(70, -28), {at(44, -12), corner},
                     {at(44, 12), corner}, at(70, 28), {at(84, 49), corner}, at(102, 36), at(122, 21), at(142, 13)});
    };
    for (const double side : {-1., 1.})
        for (double along = 0; along <= 1; along += .1) {
            const Point from{lerp(82, 44, along), 52 + side * lerp(46, 12, std::pow(along, .8)) * reach / 49};
            figure.mark(drawn(curve({from, from + Point{-10, side * 3}}), 0xffd860, 2.2));
        }
    figure.add(matter::cloth, edge(1), around({104, 52}, 62, {0xf05868, 0xb81c44, 0x6a0c34}), [&](cairo_t* c) {
        drawn(edge(.86), 0xffc840, 2.6)(c);
        drawn(edge(.73), 0x2cb8b0, 2)(c);
        for (const double x : {74., 96., 118.}) {
            painted(facet({{x - 8, 52}, {x, 43}, {x + 8, 52}, {x, 61}}), 0xffd860)(c);
            painted(facet({{x - 4, 52}, {x, 47.5}, {x + 4, 52}, {x, 56.5}}), 0x1c508c)(c);
        }
        for (const double side : {-1., 1.}) painted(star({88, 52 + side * 21 * reach / 49}, 4, 6, 2.4), 0xffe8a0)(c);
    });
    for (const double y : {44., 60.}) {
        figure.add(matter::wax, oval({136, y}, 7, 5.4), 0xc02c48);
        roundEye(figure, {.centre = {138, y}, .radius = 3.8, .bright = 0xffe86a, .dark = 0xb86a10, .lid = 0xc02c48});
    }
}

// An anglerfish, whose lure is a lantern with a candle.
void angler(Figure& figure, double phase) {
    // `jaw` moves the lower half of the mouth with its teeth. `bob` moves the tip of the stalk and
    // the lantern; cap, glass, flame, base and light all have to take the same `bob`, or the
    // lantern would come apart.
    const double jaw = 5 * pulse(phase), bob = 2.4 * swing(phase);
    const Paint hide = around({76, 42}, 66, {0x9a7ad8, 0x5a3a9a, 0x281850});
    figure.add(matter::silk, scaled(blob("24,58 | 10,40 1,36 | 6,58 | 1,82 10,76 |"), {24, 58}, .75 + .25 * swing(phase), 1), 0x7a58c0);
    figure.add(matter::silk, blob("74,28 | 62,12 44,16 | 38,36 |"), 0x7a58c0);
    figure.add(matter::hide, drawn(curve({{78, 30}, {82, 10}, {104, 3}, {119, 14 + bob}}), 0x4a2c88, 3.4));
    figure.add(matter::hide, blob({{16, 58}, {34, 34}, {66, 23}, {96, 30}, {114, 46, corner}, {104, 56}, {92, 64}, {108, 72 + jaw},
                                   {118, 74 + jaw, corner}, {104, 94 + jaw * .6}, {72, 97}, {38, 86}}), hide,
               leather({14, 20}, {120, 100}, 9, 0x1c0c3c, .3));
    figure.mark(blob({{113, 47, corner}, {96, 52}, {84, 62}, {96, 72 + jaw}, {117, 74 + jaw, corner}, {106, 62}}), 0x5a0c2c);
    for (int i = 0; i < 5; ++i) {
        // The rows spread towards the front. With `jaw` at 0 the hindmost upper tip is at 65 and
        // the lower at 62, so they interlock, while at `i` 4 the tips are at 56.2 and 65.6.
        const double x = 92 + 5.2 * i, top = 57 - i * 2.2, bottom = 69 + jaw + i * .9;
        figure.mark(facet({{x - 2.6, top - 2}, {x + 2.6, top - 3}, {x + .6, top + 8}}), 0xfff8e0);
        figure.mark(facet({{x - 1, bottom + 2}, {x + 4, bottom + 2}, {x + 1.6, bottom - 7}}), 0xfff8e0);
    }
    figure.add(matter::silk, leaf({58, 68}, {38, 76 + 6 * swing(phase, 2)}, 8), 0x9a7ad8);
    roundEye(figure, {.centre = {88, 42}, .radius = 7, .bright = 0xe0ff6a, .dark = 0x5a9a10, .lid = 0x6a48b0});
    figure.mark(drawn(curve("78,32 88,31 97,37"), 0x1c0c3c, 3));
    figure.add(matter::forged(metal::brass, 1.6), plate(112, 12 + bob, 15, 4, 1.5));
    figure.add(matter::glass, plate(113, 15 + bob, 13, 18, 4), 0xffd870);
    flame(figure, {119.5, 31 + bob}, 14, .4 * swing(phase, 3));
    figure.add(matter::forged(metal::brass, 1.6), plate(111, 31 + bob, 17, 4, 1.5));
    figure.lamp({119, 24 + bob}, 24, {0xffb838, .6});
}

}  // namespace art::fishing_castrevel2_multiplayer
