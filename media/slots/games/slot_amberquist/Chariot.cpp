/*
 * Draws a charioteer behind a rearing horse, from back to front: cloak, shaft, horse, driver,
 * reins and arm, and last the car, which hides the driver's lower body. One jolt moves driver and
 * car together, while the horse has a placement of its own. The reins join the two, with one end
 * at the fist and the other at the horse's mouth.
 */
#include "media/parts/Beards.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// The body takes the jolt but the wheel doesn't, so the car seems to bounce on its axle. The rings
// cover the ends of the spokes, which reach 27, and the gold one leaves blue showing from 25 to
// 30.
static void car(Figure& figure, Point jolt, double turn) {
    const Point hub{34, 98};
    const Matter gold = matter::cast(metal::gold);
    figure.add(matter::enamel, moved(blob("2,96 | 6,88 18,80 | 30,78 50,74 66,62 | 74,64 72,84 60,100 |"), jolt), around({44, 78}, 50, {0xff7058, 0xd01c28, 0x680818}));
    figure.add(gold, moved(wire("4,90 18,80 50,74 68,61 76,62", 5.4), jolt));
    sunDisc(figure, Point{58, 84} + jolt, 9, metal::gold, 0xffa018);
    for (int i = 0; i < 8; i++) figure.add(gold, strand({hub, hub + dial(i * pi / 4 + turn, 27)}, 6, 4));
    figure.add(matter::lacquered, ring(hub, 33, 25), 0x2c54d8);
    figure.add(gold, ring(hub, 34, 30));
    cabochon(figure, hub, 7.4, 7.4, 0xffa018, metal::gold);
}

// The chariot's white horse rears as the driver throws himself into the reins.
void chariot(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    // Negative y is up, so a pulse of 1 lifts the car by 2.
    const Point jolt{0, -2 * pulse(phase, 3)};
    const double wind = 4 * swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return moved(shape, jolt); };
    const Face him{.centre = Point{44, 34} + jolt, .size = 14.5, .skin = 0xe8a070, .iris = 0x503018, .smile = 1, .man = true, .jaw = 1.1, .chin = .1,
                   .mood = Mood::laughing, .turn = .45, .frown = .6};
    // The wind is added to one corner of the hem and taken from the next, so the edge ripples
    // instead of shifting as a whole.
    figure.add(matter::silk, placed(blob({{38, 50, corner}, {22, 44 + wind}, {2, 52 - wind, corner}, {8, 62}, {-2, 76 + wind, corner}, {18, 80},
                                          {40, 76, corner}})),
               down(42, 80, {0xc078ff, 0x6820b8}));
    figure.add(matter::wood, placed(strand("50,92 74,90 92,80", 6, 4)), 0x8c4c20);
    // Maps the horse's coordinates to the symbol's. The harness goes through it too and so follows
    // the horse as it rocks.
    const Placement horse{Point{46, 0}, .72, .03 * swing(phase, 2)};
    rearingHorse(figure, {.coat = {0xffffff, 0xf0ecf0, 0xa8a0c0}, .mane = {0xfff0c0, 0xe8b850, 0x8c5c18}, .muzzle = 0x9a7880, .gape = 1, .wind = swing(phase,
                                                                                                              2)}, horse,
                 all({drawn(horse(curve("56,46 74,62 94,64 104,58")), 0xd81c2c, 5), drawn(horse(curve("60,48 66,72 62,94")), 0xd81c2c, 5)}));
    // Where the head sits on the horse, found through `horse` so that bridle and reins move with
    // it. Its scale is .72 * .44, about .32 of the head's own size.
    const Placement poll{horse(85, 16), .72 * .44, -.12};
    bridle(figure, poll, 0xd81c2c, metal::gold);
    figure.add(matter::cloth, placed(blob("26,84 | 30,58 40,50 54,52 | 64,64 62,84 |")), 0xfff4e0);
    figure.add(gold, placed(blob("30,60 | 42,58 56,56 | 62,68 58,82 32,82 |")));
    neck(figure, him, 54 + jolt.y, 12);
    face(figure, him);
    trimmedBeard(figure, him, hairHue::black);
    // The plumes fan out from one root, which the helmet drawn next covers.
    for (int i = 0; i < 7; i++)
        figure.add(matter::feather, placed(leaf({44, 20}, Point{44, 20} + dial(-1.9 + i * .34, 17), 4.4)), i % 2 ? 0xff6a48 : 0xe02020);
    figure.add(gold, placed(blob("28,38 | 27,24 34,15 46,13 57,18 61,28 | 61,38 | 56,28 44,25 33,29 | 32,46 |")));
    // Shared by reins and arm, so the hand can't lose its hold. The reins' middle point is lowered
    // by 5 to let them sag, and the hand comes after them to close over their end.
    const Point fist = Point{74, 62} + jolt;
    figure.add(matter::hide, strand({fist, between(fist, poll(46, 76), .5) + Point{0, 5}, poll(46, 76)}, 2.6, 2.2), 0x5c2c10);
    figure.add(matter::skin, all({arm({Point{56, 62} + jolt, Point{62, 74} + jolt, fist}, 10, him.skin), art::fist({fist - Point{3, 1}, -.5, 12,
                                                                                                                    him.skin})}));
    // The wheel follows a swing, so it rocks to and fro by up to .7 times its value and doesn't
    // spin.
    car(figure, jolt, .7 * swing(phase));
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_amberquist
