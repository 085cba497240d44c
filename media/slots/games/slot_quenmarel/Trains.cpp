/*
 * Builds up railway pictures by laying shapes over one another from back to front, so the order of
 * calls decides what hides what. Movement comes from the phase alone and nothing is kept between
 * frames, so a frame can be drawn in any order. The steam, the wheels and the wagons are helpers
 * that add to the caller's figure. The bare engine has no outline either: a finished picture draws
 * its outline last, when the nameplate or the sparks are already there.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/JollyFace.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

void steam(Figure& figure, Point centre, double radius) {
    // A puff of steam, which is shaded like a ball and gets thinner towards its edge.
    const auto puff = [&](Point at, double size) {
        figure.smudge(disc(at + Point{.1, .16} * size, size * .9), {0x8898c8, .3}, size * .16);
        figure.smudge(disc(at, size * .92), around(at - Point{.3, .4} * size, size * 1.5, {{0, white}, {.5, {0xf4f6ff, .96}}, {1, {0xc0c8e8, .85}}}),
                      size * .12);
    };
    // Six steps of 1.05 radians make 6.3, just over a full turn, so the ring closes. The radius is
    // also added to the angle: steam that swells from 13 to 16 rolls round by 3 radians as it
    // grows.
    for (int i = 0; i < 6; i++) puff(polar(centre, i * 1.05 + radius, radius * .56), radius * (.36 + .1 * (i % 3)));
    puff(centre - Point{.1, .1} * radius, radius * .58);
}

// One value, the rattle, lifts the lid and swells both clouds, so the steam bursts out just as the
// lid jumps. The handle, spout and wheels come before the boiler, which covers the ends where they
// join it.
void kettleEngine(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    const double rattle = 3 * pulse(phase, 3);
    figure.add(brass, wire("44,44 44,18 75,6 106,18 106,44", 5));
    figure.add(matter::wood, wire("62,8 75,6 88,8", 8), 0x6a3014);
    steam(figure, {132, 16}, 13 + rattle);
    steam(figure, {18, 26}, 9 + rattle);
    figure.add(brass, strand("108,76 126,62 130,32", 20, 10));
    figure.addPair(matter::cast(metal::iron), plate(24, 82, 15, 30, 5));
    figure.add(matter::lacquered, blob("75,30 106,38 120,68 114,98 | 36,98 | 30,68 44,38"), down(30, 98, {0x48e0b0, 0x0c8068}),
               drawn(curve("28,56 75,48 122,56"), 0xffe090, 3));
    figure.add(brass, moved(together({blob("54,35 | 62,26 75,24 88,26 96,35 |"), disc({75, 20}, 5)}), {0, -rattle}));
    figure.add(brass, ring({75, 68}, 21, 15));
    figure.add(matter::glass, disc({75, 68}, 15.5), around({75, 68}, 16, {0xffffff, 0xfff090, 0xffa020}));
    figure.addPair(matter::gem, disc({44, 78}, 5.4), 0xff4030);
    figure.add(matter::lacquer(3), facet("38,92 112,92 124,110 75,118 26,110"), 0xe83028,
               drawn(together({curve("50,94 42,114"), curve("63,94 59,118"), curve("75,94 75,118"), curve("87,94 91,118"),
                               curve("100,94 108,114")}), 0x500c0c, 3));
    figure.add(brass, plate(28, 88, 94, 7, 3));
    figure.shine({75, 68}, 40, {0xfff0a0, .5 * pulse(phase, 2)});
}

// The engine comes without an outline, so the nameplate can be laid on it first and one edge then
// runs round both.
void wildEngine(Figure& figure, double phase) {
    kettleEngine(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::brass, {75, 119});
    figure.outline({0x0c1c14, .95});
}

// The star has eight points and looks the same after an eighth of a turn. It turns by pi / 4 while
// the phase goes from 0 to 1, so the loop closes without a jump.
static void spokedWheel(Figure& figure, Point hub, double radius, double phase) {
    figure.add(matter::cast(metal::iron), disc(hub, radius));
    figure.add(matter::lacquered, together({ring(hub, radius * .86, radius * .68), star(hub, 8, radius * .8, radius * .2, pi / 4 * phase)}), 0xf03828);
    rivet(figure, hub, radius * .22, metal::brass);
}

static void coinWagon(Figure& figure, double left, double phase) {
    const double jolt = 2 * swing(phase);
    // The rows hold 3, 4, 5 and 6 coins from the top down, each shifted by about half a coin. The
    // jolt is multiplied by the row: the bottom row lies still and the top one moves by the whole
    // jolt. The wagon's side, added afterwards, hides the lower edge of the bottom row.
    for (int row = 3; row >= 0; row--)
        for (int i = 0; i < 6 - row; i++)
            figure.add(matter::forged(metal::gold, 2.4), oval({left + 16 + i * 14.5 + row * 7, 132 - row * (10 + jolt / 3)}, 11, 8, std::sin(i * 5. + row)));
    figure.add(matter::lacquer(4), facet({{left, 134}, {left + 104, 134}, {left + 97, 186}, {left + 7, 186}}), down(134, 186, {0x3878e0, 0x183488}),
               painted(star({left + 52, 162}, 5, 15, 7), 0xffd860));
    figure.add(matter::cast(metal::brass), plate(left - 3, 131, 110, 8, 4));
    for (double x : {24., 80.}) spokedWheel(figure, {left + x, 193}, 17, phase);
}

void wholeTrain(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    // A puff's place, size and roll depend only on its distance. At phase 1 puff 0 is where puff 1
    // was at phase 0, at x 316, so the loop has no seam. The last puff shrinks away as it nears
    // distance 6. Counting down lays the newer puffs over the older ones.
    for (int i = 5; i >= 0; i--) {  // steam that is blown back over the wagons
        const double far = i + phase, size = (14 + far * 3) * smooth(6, 4.6, far) + 1;
        const Point at{372 - far * 56, 74 - 1.5 * far + 3 * std::sin(far * 2)};
        std::vector<Shape> rolls{disc(at, size * .8)};
        for (int roll = 0; roll < 6; roll++) rolls.push_back(disc(polar(at, roll * 1.05 + far, size * .62), size * .44));
        figure.add(matter::porcelain, together(rolls), around(at - Point{size * .4, size * .5}, size * 1.7, {0xffffff, 0xf4f0ff, 0xa898d8}));
    }
    // The front rail covers y 205 to 211. The engine's wheels reach down to 186 + 25 = 211 and the
    // wagons' to 193 + 17 = 210, so a change to a hub or a radius lifts the wheels off it.
    figure.add(matter::cast(metal::gold), together({wire("-10,208 410,208", 6), wire("-10,180 380,180", 5)}));
    coinWagon(figure, 6, phase);
    coinWagon(figure, 122, phase + .5);
    figure.add(brass, wire("272,112 268,78 304,62 340,78 336,112", 6));
    figure.add(matter::wood, wire("290,65 304,62 318,65", 10), 0x6a3014);
    figure.add(brass, strand("346,156 372,134 382,84", 28, 13));
    figure.add(matter::lacquered, blob("304,94 344,106 362,144 356,182 | 250,182 | 244,144 264,106"), down(94, 182, {0x48e0b0, 0x0c8068}),
               drawn(curve("240,158 304,164 366,158"), 0xffe090, 4));
    figure.add(brass, moved(together({blob("280,100 | 290,89 304,87 318,89 328,100 |"), disc({304, 82}, 6)}), {0, -3 * pulse(phase, 2)}));
    figure.add(brass, ring({312, 136}, 33, 26));
    figure.add(matter::glass, disc({312, 136}, 26.5), around({312, 136}, 30, {0xfff8d0, 0xffdc60, 0xff9018}));
    jollyFace(figure, {.middle = {315, 136}, .size = 20, .laughs = pulse(phase)});
    figure.add(matter::lacquer(3), facet("356,174 374,174 396,206 356,206"), 0xe83028);
    for (double x : {272., 330.}) spokedWheel(figure, {x, 186}, 25, phase);
    // Both ends of the rod get the same offset, so it stays level and 58 long while it goes round
    // once in a loop.
    const Point crank = dial(fullTurn * phase, 11);
    figure.add(matter::cast(metal::silver), wire({Point{272, 186} + crank, Point{330, 186} + crank}, 6));
    // The step of .37 spreads the sparks over their flight. At phase 0 spark 1 has t = .37: it is
    // 22 left of its start at 262, about 31 up, and its points have shrunk from 7 to 4.4.
    for (int i = 0; i < 14; i++) {  // sparks from the wheels
        const double t = std::fmod(phase + i * .37, 1.), x = (i % 2 ? 262. : 318.) - t * 60;
        figure.mark(star({x, 206 - 34 * std::sin(pi * t) * (.4 + .6 * (i % 3))}, 4, 7 * (1 - t), 2), i % 2 ? 0xfff0a0 : 0xffb030);
    }
    figure.outline({0x14100c, .95});
}

void signalLamp(Figure& figure, double phase) {
    // Every part of the lamp is turned by the same angle about a point in its handle, so it swings
    // as one piece. The nameplate is not turned and stays level.
    const auto placed = [sway = .14 * swing(phase, 2)](const Shape& shape) { return turned(shape, {75, 8}, sway); };
    const Matter brass = matter::cast(metal::brass);
    figure.add(brass, placed(wire("46,50 44,20 75,6 106,20 104,50", 4.4)));
    figure.add(brass, placed(together({plate(63, 18, 24, 16, 3), oval({75, 19}, 18, 5)})));
    // The side lights come before the housing, which covers their inner edges: the green one
    // reaches x 45 and the housing starts at 40.
    figure.add(matter::gem, placed(oval({36, 68}, 9, 19)), 0x30e870);
    figure.add(matter::gem, placed(oval({114, 68}, 9, 19)), 0xffc828);
    figure.add(matter::lacquered, placed(blob("40,100 | 40,46 54,32 96,32 110,46 110,100 |")), down(30, 100, {0x586898, 0x202848}));
    figure.add(brass, placed(together({plate(33, 96, 84, 11, 4), ring({75, 67}, 31, 24)})));
    figure.add(matter::gem, placed(disc({75, 67}, 24.5)), around({75, 67}, 25, {{0, 0xfffbe0}, {.3 + .3 * pulse(phase, 2), 0xff6838}, {1, 0xc80818}}),
               drawn(placed(together({disc({75, 67}, 11), disc({75, 67}, 18)})), {0xffffff, .3}, 1.4));
    nameplate(figure, "SCATTER", scatterViolet, metal::brass, {75, 119});
    figure.outline({0x140c14, .95});
}

}  // namespace art::slot_quenmarel
