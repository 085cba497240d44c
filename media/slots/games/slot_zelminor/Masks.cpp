// Symbols: masks of two gods of fortune. One roars, the other laughs.
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

void redGod(Figure& figure, double phase) {
    // `jaw` is added to the chin, the lower lip and the tongue alike. A part of the lower face
    // that leaves it out stays behind when the god roars.
    const double jaw = 5 * pulse(phase, 2), nod = 2 * swing(phase, 2);
    mane(figure, {.centre = {75, 82}, .width = 70, .top = 30, .bottom = 50, .count = 20, .halfWidth = 9, .rootColour = 0x301018,
                  .tipColour = 0x90384c, .sway = 4 * swing(phase)});
    // The crown, with pompoms on wires.
    for (const Point at : Line("27,24 47,13 75,10 103,13 123,24")) {
        // The shift grows with the distance from the middle. The outer balls move 1.6 times `nod`
        // in opposite directions, and the middle one stays still.
        const Point ball = at + Point{nod * (at.x - 75) / 30, 0};
        // The wire's foot does not move. Crown and face are drawn later and hide it.
        figure.add(matter::cast(metal::gold), wire({{75 + (at.x - 75) * .6, 44}, ball}, 2.4));
        // Green at x 27, 75 and 123 and white between them, so the colours alternate.
        bead(figure, ball, 7.6, at.x == 75 || at.x == 27 || at.x == 123 ? 0x38e0c0 : 0xffffff);
    }
    figure.add(matter::forged(metal::gold, 3), blob("28,50 | 30,28 44,34 | 54,18 64,28 | 75,12 86,28 | 96,18 106,34 | 120,28 122,50 | 75,38"));
    cabochon(figure, {75, 31}, 7, 8, 0x30d0a8, metal::gold);
    // addPair is given the left ear and adds its mirror image on the right.
    figure.addPair(matter::lacquered, blob("34,56 18,50 12,66 20,86 34,88"), 0xd01828);
    figure.add(matter::lacquered, blob({{75, 38}, {112, 46}, {119, 72}, {108, 100}, {75, 114 + jaw}, {42, 100}, {31, 72}, {38, 46}}),
               around({64, 56}, 74, {0xff7858, 0xf02028, 0xa00818}));
    figure.addPair(matter::lacquered, oval({47, 83}, 12, 10), 0xff5040);
    eyePair(figure, {.centre = {75, 66}, .radius = 10.4, .bright = 0xffe040, .dark = 0xe07010, .lid = 0xb01020, .pupil = .42,
                     .closed = moment(phase, .5, .2)}, 38);
    for (const double side : {-1., 1.})
        figure.add(matter::cast(metal::gold),
                   strand({{75 + side * 8, 58}, {75 + side * 22, 49}, {75 + side * 36, 52}, {75 + side * 44, 40 - 2 * nod * side}}, 8, 2));
    figure.add(matter::lacquered, together({oval({75, 82}, 11, 8.6), disc({64, 85}, 6), disc({86, 85}, 6)}), 0xff4838);
    // The corners and the upper lip are fixed, so the mouth opens downwards.
    const Shape mouth = blob({{48, 93, corner}, {75, 97}, {102, 93, corner}, {92, 106 + jaw}, {75, 110 + jaw}, {58, 106 + jaw}});
    // Teeth and tongue are larger than the part to be seen and are painted as the mouth's filling.
    // The tongue moves with the lower lip, the teeth stay with the upper one.
    figure.mark(painted(mouth, 0x4c0410,
                        all({painted(plate(50, 90, 50, 10), white), drawn(rungs("50,95 100,95", 12, 12, 7, 0), {0x8890a8, .8}, 1),
                             painted(oval({75, 112 + jaw}, 14, 7), 0xff7890)})));
    figure.mark(drawn(mouth, 0xffd050, 2.6));
    // The tusks come after the golden lip, so they stand in front of it.
    for (const double side : {-1., 1.}) figure.add(matter::porcelain, leaf({75 + side * 22, 104}, {75 + side * 25, 86}, 4, side * 2), 0xfffae8);
    figure.mark(leaf({75, 60}, {75, 44}, 3.6), 0xffe070);
    figure.outline({0x300408, .95});
}

void blueGod(Figure& figure, double phase) {
    const double laugh = 2.5 * pulse(phase, 3);
    // A fan of feathers stands behind the god's hat.
    for (int i = -4; i <= 4; i++) {
        // Nine feathers, .27 radians apart, spread around the vertical, each step outwards 3
        // shorter: 62 in the middle, 50 at the ends. The swing is multiplied by `i`, so the fan
        // opens and closes around a still middle feather.
        const Point tip = polar({75, 62}, -pi / 2 + i * .27 + .03 * swing(phase) * i, 62 - std::abs(i) * 3.);
        // An odd `i` gives a pink tip and an even one a yellow tip. This holds left of the middle
        // too, as -3 % 2 is -1 and counts as true.
        figure.add(matter::feather, leaf({75, 50}, tip, 8.6), along({75, 50}, tip, {0x1858d8, 0x48d0ff, i % 2 ? 0xff58a8u : 0xffe060u}));
    }
    figure.addPair(matter::lacquered, blob("40,62 26,58 22,74 26,100 34,104 40,88"), 0x3888f0);
    figure.addPair(matter::cast(metal::gold), disc({29, 106}, 4.4));
    // Moves up by .4 of the laugh, 1 at most if the pulse ends at 1.
    figure.add(matter::lacquered, oval({75, 74 - laugh * .4}, 38, 36), around({64, 58}, 60, {0x98e0ff, 0x2c80f0, 0x1038b0}));
    figure.add(matter::silk, blob("40,52 | 46,34 75,28 104,34 110,52 | 75,44"), 0x2838a8, drawn(curve("40,50 75,42 110,50"), 0xffd850, 5));
    cabochon(figure, {75, 38}, 7.6, 7, 0xff4878, metal::gold);
    figure.add(matter::fur, blob({{36, 82, corner}, {50, 90}, {75, 84}, {100, 90}, {114, 82, corner}, {112, 106}, {94, 122},
                                  {75 + 3 * swing(phase), 133, corner}, {56, 122}, {38, 106}}), down(82, 132, {0xffffff, 0xc8d8f0}),
               drawn(together({curve("52,92 54,106 62,120"), curve("64,94 66,112 72,126"), curve("98,92 96,106 88,120"),
                               curve("86,94 84,112 78,126")}), {0x6878b0, .5}, 1.6));
    for (const double side : {-1., 1.}) {
        // The upper part of a circle makes an eye squeezed shut by laughter, so this god needs no
        // blink.
        figure.mark(drawn(arc({75 + side * 17, 73}, 9.4, pi + .25, 2 * pi - .25), 0x0c1850, 4));  // laughing eyes
        figure.add(matter::fur, leaf({75 + side * 6, 60}, {75 + side * 35, 62 + laugh}, 5, -side * 5), white);
        figure.smudge(disc({75 + side * 27, 81}, 6), {0xff60a0, .7}, 2);
    }
    figure.add(matter::lacquered, oval({75, 80}, 8.4, 7), 0x58a8ff);
    const Shape mouth = blob({{60, 93, corner}, {75, 95}, {90, 93, corner}, {84, 102 + laugh}, {75, 105 + laugh}, {66, 102 + laugh}});
    figure.mark(painted(mouth, 0x600820, painted(oval({75, 106 + laugh}, 8, 5), 0xff7890)));
    // The moustache comes after the mouth and lies over its upper lip. Its ends rise with the
    // laugh, and starting at x 74 makes it overlap its mirror image.
    figure.addPair(matter::fur, leaf({74, 89}, {42, 96 - laugh}, 5, 5), white);
    figure.outline({0x080c38, .95});
}

}  // namespace art::slot_zelminor
