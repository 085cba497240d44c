/*
 * Draws six of the game's reel symbols, with one function per symbol that gives the picture for a
 * moment `phase` of its animation. Each function builds its picture from back to front, so a later
 * part covers an earlier one and the order of the calls decides what lies in front. Movement comes
 * from `phase` alone and nothing is kept between calls, so a frame can be drawn without the ones
 * before it. The outline comes last, when the silhouette is complete.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

void rainbowPot(Figure& figure, double phase) {
    // The band covers radius 46 to 69, so its feet stand at x 6 to 29 and 121 to 144. The clouds
    // around x 20 and 130 are added afterwards to hide these cut ends.
    figure.mark(rainbow({75, 73}, 69, 23));
    for (double x : {20., 130.})
        figure.add(matter::wax, together({disc({x - 6, 79}, 10), disc({x + 6, 79}, 10), disc({x, 71}, 11)}), down(60, 90, {0xffffff, 0xc8dcff}));
    // The gold goes in before the pot, whose front then hides the lower coins. The pulse only
    // stretches the heap upwards, so the coins seem to swell out of the mouth.
    goldHeap(figure, {75, 55}, 42, 1 + .6 * pulse(phase, 2));
    pot(figure, {75, 56}, 40, metal::iron);
    figure.shine({75, 40}, 36, {0xfff0a0, .2 + .5 * pulse(phase, 2)});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x140c24, .95});
}

void ringWithHands(Figure& figure, double phase) {
    const Matter silver = matter::cast(metal::silver), gold = matter::cast(metal::gold);
    const double beat = pulse(phase, 3);
    figure.add(silver, wire("24,66 20,92 42,117 75,124 108,117 130,92 126,66", 11));
    // Crown and pearls rise by the same 2 * beat by which the heart below grows, so they stay
    // together as it beats.
    figure.add(gold, moved(blob("60,44 | 50,16 | 64,27 | 75,8 | 86,27 | 100,16 | 90,44 |"), {0, -2 * beat}));
    for (Point tip : Line("50,15 75,9 100,15")) pearl(figure, tip + Point{0, -2 * beat}, 4);
    figure.add(gold, heart({75, 66}, 31 + 2 * beat));
    // The gem is 6 smaller than the gold heart and grows with it, which keeps the gold rim even.
    figure.add(matter::gem, heart({75, 66}, 25 + 2 * beat), around({66, 56}, 40, {0xff9aa8, 0xf0184c, 0x7a0428}));
    std::vector<Shape> hand{blob("22,58 36,53 47,60 46,78 34,80 22,74"), wire("34,57 42,48 51,45", 6.5)};
    // Lower fingers reach further in, from x 56 for the first to 62 for the fourth, because the
    // heart narrows towards its tip.
    for (int i = 0; i < 4; i++) hand.push_back(wire({{40, 62 + i * 4.6}, {49, 61 + i * 6.6}, {56. + i * 2, 61 + i * 7.6}}, 5.4));
    figure.addPair(silver, together(hand));
    figure.addPair(gold, turned(plate(14, 54, 12, 26, 4), {20, 67}, .2));
    figure.outline({0x1c1030, .95});
}

void horseshoe(Figure& figure, double phase) {
    // Iron, groove and nails must all go through `placed` to swing as one piece about {75, 70}.
    // The star in the middle stays out of it and keeps upright.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, .18 * swing(phase, 2)); };
    const Line bow = "42,18 39,32 29,62 39,98 75,114 111,98 121,62 111,32 108,18";
    figure.add(matter::forged(metal::copper, 6), placed(together({strand(bow, 25, 25), plate(24, 8, 33, 17, 4), plate(93, 8, 33, 17, 4)})));
    figure.mark(drawn(placed(curve("37,38 29,62 39,98 75,114 111,98 121,62 113,38")), {0x4a1408, .6}, 5));
    for (Point nail : Line("35,42 29,66 37,94 59,111 91,111 113,94 121,66 115,42"))
        figure.add(matter::chased(metal::silver, 3), placed(plate(nail.x - 4, nail.y - 4, 8, 8, 1.5)));
    figure.add(matter::chased(metal::gold, 6), star({75, 60}, 4, 22 + 6 * pulse(phase, 2), 6.5));
    figure.outline({0x2c0c04, .95});
}

void luckyClover(Figure& figure, double phase) {
    // The stem starts at the middle of the clover and is added first, so that the leaves cover its
    // upper end.
    figure.add(matter::leaf, strand("75,64 76,98 84,118 97,128", 6, 8), 0x48b030);
    clover(figure, {75, 63}, 61 + 2 * pulse(phase, 2), 4, pi / 4 + .1 + .25 * swing(phase));
    bead(figure, {75, 63}, 5, 0xffd63c);
    drop(figure, {104, 28}, 15, 0xb0ffd8);
    figure.outline({0x04280e, .95});
}

void harp(Figure& figure, double phase) {
    for (int i = 0; i < 8; i++) {
        // Strings shorten from 92 (20 to 112) at i = 0 to about 9 at i = 7. Only the middle point
        // bends, so the ends stay fixed, and adding i to the angle keeps neighbours out of step.
        // The sine makes four whole turns per unit of phase, so it ends where it began.
        const double x = 45 + i * 9., top = 20 + i * 2.4, foot = 112 - i * 9.4, bend = 3 * std::sin(phase * 8 * pi + i) * pulse(phase);
        figure.mark(drawn(curve({{x, top}, {x + bend, (top + foot) / 2}, {x, foot}}), i % 3 ? 0xfff4d8 : 0xff7a6a, 1.7));
    }
    const Matter gold = matter::cast(metal::gold);
    // The frame comes after the strings to cover their ends. At x 45 the edge of this box lies
    // near y 111, and the string runs on to 112.
    figure.add(matter::forged(metal::gold, 6), facet("40,116 116,36 129,44 70,126 44,126"), white,
               drawn(curve("58,116 70,106 76,94 88,88 94,74 106,66 112,52"), 0x9a5a14, 2));
    figure.add(gold, strand("46,122 28,88 24,50 34,18", 11, 13));
    figure.add(gold, strand("26,16 50,13 76,26 100,34 120,28", 16, 13));
    figure.add(gold, together({disc({26, 16}, 11), disc({123, 31}, 10), plate(34, 121, 46, 9, 4)}));
    for (Point at : Line("26,16 123,31")) bead(figure, at, 5.4, 0x18c868);
    for (Point at : Line("48,13 62,18 76,26 91,32 106,33")) bead(figure, at, 2.2, 0xfff8e0);
    figure.outline({0x341802, .95});
}

// A knot of one band in three arcs that pass over and under each other, and a ring through them.
void trinityKnot(Figure& figure, double phase) {
    const Point middle{75, 78};
    const double turn = .2 * swing(phase);
    const auto tip = [&](int i) { return middle + dial(turn + i * 2 * pi / 3, 66); };
    const auto bow = [&](int i, double from, double to) {
        // The centre of the arc lies 1.25 times as far out as the midpoint of the two tips: 41.25
        // from the middle instead of 33.
        const Point a = tip(i), b = tip(i + 1), out = between(a, b, .5) - middle, centre = middle + out * 1.25;
        // Adding 4 * pi keeps the first operand of fmod positive, so the sweep has the same sign
        // for all three arcs, wherever the angles wrap around.
        const double start = angleOf(centre, a), sweep = -std::fmod(start - angleOf(centre, b) + 4 * pi, 2 * pi);
        Line line;
        for (int k = 0; k <= 10; k++) line.push_back(polar(centre, start + sweep * lerp(from, to, k / 10.), distance(centre, a)));
        return line;
    };
    const auto band = [&](const Line& line) {
        // Three strands of falling width leave a dark edge of 1.3 and a pale rim of 2.2 on either
        // side of the coloured core.
        figure.mark(strand(line, 15, 15), 0x0c1448);
        figure.mark(strand(line, 12.4, 12.4), 0xe0ecff);
        figure.mark(strand(line, 8, 8), around(middle, 70, {0x68d8ff, 0x2c7cf8, 0x3c40d8}));
    };
    figure.add(matter::cast(metal::gold), ring(middle, 47, 38));
    for (int i = 0; i < 3; i++) band(bow(i, 0, 1));
    // After the first loop the last arc would lie on top at all its crossings. Repeating the
    // stretch from .27 to .5 of each arc lifts it there, which weaves the knot.
    for (int i = 0; i < 3; i++) band(bow(i, .27, .5));
    // The bands are flat marks and get their relief here, so this must follow them. The cabochons
    // come later and keep their own shading.
    illuminate(figure.canvas, {.relief = Relief::bevelled, .edge = 4, .depth = .7, .ambient = .86, .diffuse = .4, .gloss = .5, .bump = 1.2});
    for (int i = 0; i < 3; i++) cabochon(figure, tip(i), 5.5, 5.5, 0x48e8ff, metal::silver);
    figure.shine(middle, 44, {0x9ae8ff, .6 * pulse(phase, 2)});
    figure.outline({0x080c38, .95});
}

}  // namespace art::slot_lantrevis
