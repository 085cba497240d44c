// The figure at the left of the amount won: a blue god who beats a drum.
#include "media/parts/Actor.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// Builds a cheering figure from parts that exist elsewhere: a body with robe and arms, and over it
// the head of blueGod() and the drum. The Actor holds the measures, so neck, robe, head and arms
// all follow from its one face and size.
void blueGodCheers(Figure& figure) {
    constexpr Hue robe{0xc088ff, 0x7030d0, 0x2c1070};
    constexpr Colour gold = 0xffd850;
    constexpr double u = 23;
    const Actor him{.face = {.centre = {102, 104}, .size = u, .skin = 0x58a8ff, .man = true, .turn = .2}, .hips = {0, 4.5}, .build = 1.4};
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::silk, him.covering(toTheThroat, 1.3, 1.06), across(him.at(-1.2, 0), him.at(1.2, 1.2), robe),
               all({drawn(curve({him.at(-.5, -.08), him.at(0, .4)}), gold, u * .34),
                    drawn(curve({him.at(.5, -.08), him.at(0, .4), him.at(-.6, .8)}), gold, u * .34)}));
    // Head and drum are drawn with fixed second arguments, so they hold still here. The arms come
    // last, in front of both.
    zoomed(figure, {75, 72}, him.face.centre, .78, [](Figure& it) { blueGod(it, .17); }, .06);
    zoomed(figure, {75, 70}, {104, 282}, 1.24, [](Figure& it) { drum(it, 0); });
    for (const double side : {-1., 1.})
        drawArm(figure, him, {.side = side, .hand = {side * 3.4, 2.4}, .bow = -1, .grasp = Grasp::closed, .sleeve = .86, .flare = 1.3, .cloth = robe,
                              .cuff = gold, .length = .8});
}

}  // namespace art::slot_zelminor
