/*
 * Draws two animated symbols, a woman with a raised hammer and a monkey with a golden key. Each is
 * painted from back to front, so the order of the calls decides what overlaps what, and a held
 * object is drawn before the hand that closes over it. Movement comes from the phase alone, with
 * no state kept between frames.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

void lampMaker(Figure& figure, double phase) {
    const Cheerer her{.face = {.centre = {70, 58}, .size = 22, .skin = 0xe8a878, .iris = 0xc07818, .lidColour = 0xe08020, .eyeSize = .9,
                               .closed = moment(phase, .5, .2),
                               .smile = 1, .skull = Skull::round, .nose = Nose::straight, .chin = .06, .turn = glance(.28, phase), .frown = -.4, .wry = .5},
                      .cloth = {0x78f0e8, 0x18b8b8, 0x086878}, .sleeve = .74, .cuff = 0xffa818};
    // Magnifies what follows by showing only 122 units of width. The nameplate and the fade need
    // the full view again, hence the reset further down.
    figure.view({15, 13}, 122);
    const double bounce = 2 * swing(phase, 2);
    for (const Point at : Line("70,22 55,22 86,22 42,31 98,31 33,45 107,45 31,61 109,61 36,76 104,76")) {
        // Lower curls swing further: with bounce at 2, one at y 22 moves by .08 and one at y 76 by
        // 2.24, so the hair seems fixed at the crown.
        const Point curl = at + Point{0, bounce * (at.y - 20) / 50};
        figure.add(matter::fur, disc(curl, 12.5), around(curl - Point{4, 5}, 20, {0xc07048, 0x6c3020, 0x28100c}),
                   drawn(together({arc(curl, 8.4, 2.6, 6), arc(curl, 4.4, 2, 6.4)}), {0xf0a070, .6}, 1.3));
    }
    // The same elbow and wrist go to gripOf and to raisedArm; if they differed, the hammer would
    // leave the hand.
    const Point elbow{2.7, 2.2}, wrist{2.1, .5 - .4 * pulse(phase, 3)}, grip = gripOf(her, elbow, wrist);
    const auto held = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .16), grip); };
    figure.add(matter::wood, held(wire("0,16 0,-26", 5.4)), 0xc88038);
    figure.add(matter::cast(metal::silver), held(blob("-15,-38 | 10,-37 20,-29 | 10,-24 -15,-24 |")));
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
    trunk(figure, her, 134, drawn(curve("54,92 70,106 86,92"), 0xffa818, 6));
    {
        // Nothing reads this object. It acts through its lifetime, so the block decides which
        // drawings belong to the enlarged head, and it has to end before the view is reset.
        const LargeHead head(figure, her.face, 1.06, .15);
        face(figure, her.face);
        hairBefore(figure, her.face, {{0xc88058, 0x6c3020, 0x28100c}, Haircut::bun, .2});
        figure.add(matter::hide, strand("42,42 70,34 98,42", 7.4, 7.4), 0x9c5824);
        for (const double x : {57.5, 83.5}) {
            figure.add(matter::cast(metal::gold), disc({x, 33}, 12.5));
            figure.add(matter::glass, disc({x, 33}, 9), along({x - 8, 25}, {x + 8, 41}, {0xd8ffff, 0x38c8f0, 0x1860b8}));
            figure.mark(together({leaf({x - 5, 34}, {x + 2, 26}, 1.8), disc({x + 4, 37}, 1.4)}), {0xffffff, .9});
        }
    }
    figure.view();
    // The plate ends at y 116 in the full view. The nameplate and the outline follow the fade so
    // that it does not touch them.
    fade(figure.canvas, painted(plate(-10, -10, 170, 126), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240c08, .95});
}

void monkey(Figure& figure, double phase) {
    // The gradient runs in the figure's coordinates, not per part, so tail, body, arm and head
    // match in tone where they meet.
    const Paint fur = down(20, 128, {0xc07838, 0x7c4018}), bare = Paint(0xffd8a8);
    const double jingle = .25 * swing(phase, 3);
    figure.add(matter::fur, strand("50,118 22,116 12,96 20,82 30,88 24,96", 9, 4), fur);
    figure.add(matter::fur, blob("64,74 86,86 92,118 80,128 48,128 36,118 42,86"), fur, painted(oval({64, 108}, 13, 20), bare));
    for (const double side : {-1., 1.}) {
        // The shape is the left half of the waistcoat. A side of 1 leaves it as it is and -1
        // mirrors it about x = 64, so its outer edge at 37 lands on 91.
        figure.add(matter::silk, scaled(blob("46,80 | 58,82 | 55,100 48,114 | 37,110 | 39,92"), {64, 0}, side, 1), 0x8830d8);
        figure.add(matter::fur, disc({64 + side * 32, 52}, 12), fur, painted(disc({64 + side * 33, 52}, 7), 0xf8b090));
    }
    figure.add(matter::fur, strand("84,88 102,96 116,82", 12, 9), fur);
    // The key turns about (117, 80), almost the middle of the paw drawn over it, so it rocks
    // within the grip.
    const auto held = [&](const Shape& shape) { return turned(shape, {117, 80}, .12 + jingle); };
    figure.add(matter::cast(metal::gold),
               held(together({wire("117,46 117,116", 6), plate(117, 100, 15, 5.4, 1), plate(117, 110, 15, 5.4, 1), ring({117, 27}, 9, 4.4),
                                                        ring({108, 39}, 9, 4.4), ring({126, 39}, 9, 4.4)})));
    figure.add(matter::skin, oval({116, 80}, 8, 7), bare);
    figure.add(matter::fur, oval({64, 52}, 30, 29), fur);
    figure.add(matter::skin, together({oval({53, 48}, 13, 14), oval({75, 48}, 13, 14), oval({64, 65}, 21, 14)}), bare);
    for (const double x : {54., 74.})
        eyeIn(figure, {.centre = {x + 1.4, 48}, .radius = 4.8, .bright = 0xb06820, .dark = 0x301408, .lid = 0xf0c090,
                       .closed = moment(phase, .5, .25)}, oval({x, 48}, 6.4, 7.4));
    figure.mark(together({disc({61.5, 59}, 1.3), disc({66.5, 59}, 1.3)}), 0x5c2810);
    figure.mark(painted(blob("51,64 | 64,67 77,64 | 71,73 64,75 57,73"), 0x6a1018, painted(plate(52, 63, 24, 6), white)));
    figure.add(matter::cloth, blob("46,29 | 48,9 | 70,5 | 77,25 | 62,29"), down(5, 30, {0xff4840, 0xb00c20}));
    // The tassel's end uses the key's jingle, so both move in step: a jingle of .25 shifts it by
    // 3.
    figure.add(matter::silk, strand({{59, 7}, {45, 9}, {39 + jingle * 12, 25}}, 1.6, 5), 0xffd048);
    figure.outline({0x280e04, .95});
}

}  // namespace art::slot_elmaquin
