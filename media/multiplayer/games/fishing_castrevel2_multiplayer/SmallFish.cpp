/*
 * Paints four small swimmers, each from nothing but a figure and a phase. No function keeps
 * anything between calls, so the pictures of a stroke can be made in any order. Pieces are added
 * from back to front: tails, trains and spines first, then the wax body that covers their roots,
 * then the eye and the small marks. Movement comes from offsets computed from `phase`, while the
 * roots of tails and fins stay on fixed points so that they do not come loose from the body.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"

namespace art::fishing_castrevel2_multiplayer {

// Narrows a tail that is seen from the side, when it beats towards the viewer or away.
static Shape beating(Shape tail, Point root, double phase) { return scaled(std::move(tail), root, .78 + .22 * swing(phase), 1); }

// A small fish in a livery, half gold and half purple.
void minnow(Figure& figure, double phase) {
    // The livery runs from x = 8 to x = 54, so its stops at .42 and .58 fall at about 27 and 35.
    // The change from gold to purple thus takes only some 8 units in the middle of the body.
    const Paint livery = along({8, 0}, {54, 0}, {{0, 0xffe040}, {.42, 0xffb428}, {.58, 0xf04890}, {1, 0xb030d8}});
    figure.add(matter::silk, beating(blob("16,14 | 9,5 1,1 | 5,14 | 1,27 9,23 |"), {16, 14}, phase), 0xffd838);
    figure.add(matter::silk, blob("43,7 | 36,0 22,1 | 17,8 |"), livery);
    figure.add(matter::wax, blob("58,15 50,6 36,3 21,6 11,12 | 11,16 | 21,22 36,26 51,23"), livery,
               painted(blob("56,18 40,21 20,18 | 20,28 56,28 |"), {0xfff4e0, .75}));
    figure.add(matter::silk, leaf({38, 17}, {28, 22 + 2 * swing(phase, 2)}, 3), 0xffe060);
    figure.mark(disc({49, 12}, 3.9), white);
    figure.mark(disc({49.8, 12}, 2.4), 0x0a1430);
}

// A goldfish with the train of a ball gown.
void veiltail(Figure& figure, double phase) {
    const Paint veil = along({0, 0}, {40, 0}, {{0, {0xfff0d8, .9}}, {.5, 0xffa860}, {1, 0xf04818}});
    const double wave = 4 * swing(phase);
    // Paints one veil from the body at {38, 26} to a hem near the left edge. For `train(34, 47,
    // 2)` without wave the upper edge passes {24, 34} and {6, 45}, the hem starts at {1, 47}, and
    // the lower edge returns through {18, 48.5}. Only the hem takes `wave`, so the root holds
    // still.
    const auto train = [&](double from, double to, double lift) {
        const Line tip{{38, 26, corner}, {24, from}, {6, to - lift}, {1, to + wave, corner}, {9, to + 6 - wave}, {18, (from + to) / 2 + 8}, {36, 31, corner}};
        figure.add(matter::silk, blob(tip), veil, [&](cairo_t* c) {
            for (double t = 0; t <= 1; t += .2) drawn(curve({{38, 28}, {20, lerp(from, to, .3 + .4 * t) + 4 * t}, {3, to + 9 * t}}), {0xc83010, .35}, .8)(c);
        });
    };
    // The middle train comes last and lies over the other two. In the second, `from` is greater
    // than `to`, so it rises towards its hem.
    train(34, 47, 2), train(14, 7, 5), train(24, 26, 3);
    figure.add(matter::silk, blob({{58, 15, corner}, {52, 4 + wave / 2}, {38, 3}, {34, 14, corner}}), veil);
    figure.add(matter::wax, blob("75,28 68,17 54,12 40,17 32,28 42,40 56,43 69,38"), around({58, 20}, 34, {0xffe08a, 0xff7a1c, 0xd82c10}),
               [](cairo_t* c) { scales({34, 14}, {62, 42}, 6, pi, [](Point at) { return mix(0xff8a28, 0xe03812, at.y / 46); })(c); });
    figure.add(matter::silk, leaf({56, 36}, {42, 48 + wave / 2}, 5), 0xffb070);
    roundEye(figure, {.centre = {66, 24}, .radius = 4.2, .bright = 0xffe040, .dark = 0xc86010, .lid = 0xff7a1c, .closed = moment(phase, .5, .2)});
    figure.mark(drawn(curve("75,30 71,32 69,31"), 0x901808, 1.3));
}

// The puffer fish swells with every stroke.
void puffer(Figure& figure, double phase) {
    // The swelling scales the spines and the body together. Tail, fin, eye and mouth have fixed
    // places and do not grow.
    const double size = 1 + .07 * pulse(phase);
    const Point middle{37, 33};
    figure.add(matter::silk, scaled(leaf({12, 33}, {1, 33}, 8), {12, 33}, 1, .7 + .3 * swing(phase, 2)), 0xff9a3a);
    // Twenty spines stand 18 degrees apart. Each starts at 23, inside the body's radii of 27 and
    // 25, so the body that is added next hides the roots.
    for (int i = 0; i < 20; ++i) {
        const double angle = i * 2 * pi / 20 + .1;
        figure.add(matter::horn, leaf(polar(middle, angle, 23 * size), polar(middle, angle, 31.5 * size), 2.2), 0xfff0b0);
    }
    figure.add(matter::wax, oval(middle, 27 * size, 25 * size), down(8, 58, {{0, 0xb87818}, {.4, 0xffc82c}, {.66, 0xfff4c8}, {1, 0xffffff}}),
               all({spots(26, {12, 8}, {58, 30}, 1.4, 3.4, {0x7a4408, .75}), painted(oval({48, 48}, 20, 10), {0xffffff, .5})}));
    figure.add(matter::silk, leaf({30, 36}, {19, 36 + 5 * swing(phase, 3)}, 5), 0xff9a3a);
    roundEye(figure, {.centre = {51, 26}, .radius = 5.4, .bright = 0x6af0e0, .dark = 0x0a6478, .lid = 0xe0a020});
    figure.add(matter::skin, oval({64, 36}, 3.6, 4.4), 0xff8a7a);
    figure.mark(oval({65, 36}, 1.4, 2), 0x7a1c20);
}

// A seahorse that looks like a chess knight.
void seahorse(Figure& figure, double phase) {
    const double curl = 2 * swing(phase);
    const Paint coat = along({10, 6}, {46, 84}, {0xfff0b8, 0xf0b040, 0xb86818});
    // The four rays of the back fin spread about half a radian to either side of pi, which points
    // backwards.
    for (int i = 0; i < 4; ++i)
        figure.add(matter::silk, leaf({17, 44}, polar({17, 44}, pi - .5 + i * .34 + .14 * swing(phase, 3), 15), 3.2), {0x7af0e0, .95});
    // Only the last three points take `curl`; the upper ones stay put where the tail meets the
    // trunk. The rungs below use this same line and so follow the curl.
    const Line tail{{27, 54}, {21, 67}, {26, 80}, {37 + curl, 82}, {41 + curl, 74}, {35 + curl, 71}};
    figure.add(matter::wax, strand(tail, 15, 3.4), coat, drawn(rungs(tail, 15, 3, 11), {0x8a4810, .6}, 1));
    const Line trunk = "30,22 26,34 28,46 25,58";
    figure.add(matter::wax, blob("24,22 36,18 40,30 42,44 36,56 26,62 17,54 16,40 19,30"), coat,
               all({painted(blob("32,24 44,26 46,46 34,60 30,46"), {0xfff8e0, .85}), drawn(rungs(trunk, 32, 30, 8), {0x8a4810, .5}, 1)}));
    // The crest goes in before the head, which then covers the spines' roots.
    for (const double angle : {-2.7, -2.2, -1.7}) figure.add(matter::horn, leaf(polar({28, 16}, angle, 8), polar({28, 16}, angle, 17), 3), 0xe0483c);
    figure.add(matter::wax, together({oval({30, 16}, 11, 9.4, .2), strand("34,18 43,23 51,25", 9, 5), oval({51.5, 25}, 2.4, 4, .1)}), coat);
    roundEye(figure, {.centre = {33, 14}, .radius = 3.6, .bright = 0x58d8ff, .dark = 0x0c3c8c, .lid = 0xf0b040, .closed = moment(phase, .5, .2)});
}

}  // namespace art::fishing_castrevel2_multiplayer
