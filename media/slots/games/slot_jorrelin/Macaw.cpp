/*
 * Paints a macaw on its perch for the given phase. Tail and rear wing feathers go first, then
 * perch and body, then the nearer feathers, feet, face, beak and eye, each over what came before.
 * Flap and squawk follow the same pulse, so wings and beak move together, while the eyelid has its
 * own moment in the phase.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

void macaw(Figure& figure, double phase) {
    const double flap = .4 * pulse(phase, 2), squawk = 4 * pulse(phase, 2);
    for (int i = 0; i < 3; i++) feather(figure, {{74, 88}, {100. + i * 15, 131. - i * 6}, 7, 0x0c3ca8, 0x38b8ff, 3});
    for (int i = 0; i < 7; i++) {
        const Point shoulder{76, 62};
        // The flap grows with i, so the wing opens like a fan from a first feather that keeps
        // still: at a flap of .4 the last one turns by .3, from .65 to .35.
        feather(figure, {shoulder, shoulder + dial(1.85 - i * .2 - flap * i / 8, 60 + i * 1.2), 9, 0x1c8cf0, 0x1438b8, -3});
    }
    figure.add(matter::wood, strand("12,112 50,107 92,110", 9, 7), 0x8a5428);
    figure.add(matter::feather, blob("52,10 72,16 80,40 90,66 86,94 68,104 46,92 36,66 36,30"), down(10, 100, {0x48e090, 0x28b0f8, 0x1464e0}),
               painted(blob("30,36 56,34 64,52 66,78 70,108 30,108"), 0xffc01c,
                       plumage({30, 52}, {76, 106}, 8, 8, [](Point at) { return mix(0xffe040, 0xff8c14, (at.y - 50) / 56); })));
    for (int i = 0; i < 5; i++) feather(figure, {{70, 54}, Point{70, 54} + dial(2.7 - i * .33 - flap * i / 6, 36), 8, 0x68e0ff, 0x1c84f0});
    for (double x : {53., 67.}) figure.add(matter::horn, together({wire({{x, 100}, {x - 3, 111}}, 4), wire({{x, 100}, {x + 3, 112}}, 4)}), 0x585868);
    figure.add(matter::skin, blob("38,22 52,18 62,28 58,44 44,48"), 0xfffaf4,
               drawn(together({curve("44,36 52,38 59,33"), curve("45,41 52,42 58,38")}), 0x241c2c, 1));
    // Squawk lowers just the two tip points, so the lower beak swings from its root, which the
    // upper beak then covers.
    figure.add(matter::horn, blob({{42, 38, corner}, {44, 52}, {33, 53 + squawk}, {26, 43 + squawk, corner}}), 0x242030);
    figure.add(matter::lacquered, blob("40,19 | 24,20 14,34 19,56 | 26,41 42,40 |"), down(18, 56, {0x6c6880, 0x201c2c}));
    roundEye(figure, {.centre = {51, 28}, .radius = 5.4, .bright = 0xfff8a0, .dark = 0xe0a818, .lid = 0xf0e8e0, .closed = moment(phase, .5, .2)});
    figure.outline({0x081030, .95});
}

}  // namespace art::slot_jorrelin
