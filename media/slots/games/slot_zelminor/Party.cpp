// The blue god drums for what is won.
#include "media/parts/Brandeval.h"
#include "media/parts/Cheering.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

void blueGodCheers(Figure& figure) {
    constexpr Hue robe{0xc088ff, 0x7030d0, 0x2c1070};
    constexpr Colour gold = 0xffd850;
    constexpr double u = 23;
    // The actor supplies the measures for arms, neck and robe. His face is never drawn from it:
    // the mask of blueGod is set on its centre below.
    const Actor him{.face = {.centre = {102, 104}, .size = u, .skin = 0x58a8ff, .man = true, .turn = .2}, .hips = {0, 4.5}, .build = 1.4};
    const auto arm = [&](Reach reach) {
        // The pose must be complete before gripOf reads it. The stick is then drawn before the
        // arm, so that the fist closes over it.
        reach.grasp = Grasp::closed, reach.sleeve = .86, reach.flare = 1.3, reach.cloth = robe, reach.cuff = gold;
        const Point grip = gripOf(him, reach);
        const Point tip = grip + (reach.side < 0 ? Point{34, -44} : Point{-36, 26});
        // The factor 1.3 carries the stick past the grip by 30 percent of its length from the tip,
        // so the handle shows behind the fist.
        drumstick(figure, between(tip, grip, 1.3), tip, 8);
        art::reach(figure, him, reach);
    };
    arm({.side = -1, .hand = {-2.5, -1.4}});
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::silk, him.covering(toTheThroat, 1.3, 1.06), across(him.at(-1.2, 0), him.at(1.2, 1.2), robe),
               all({drawn(curve({him.at(-.5, -.08), him.at(0, .4)}), gold, u * .34), drawn(curve({him.at(.5, -.08), him.at(0, .4), him.at(-.6, .8)}), gold, u * .34)}));
    // The symbols are reused at a fixed phase, which keeps them still.
    zoomed(figure, {75, 72}, him.face.centre, .78, [](Figure& it) { blueGod(it, .17); }, .06);
    zoomed(figure, {75, 70}, {106, 266}, 1.16, [](Figure& it) { drum(it, 0); });
    // Drawn after the drum, so that this arm reaches in front of it.
    arm({.side = 1, .hand = {2.5, 1.6}});
}

}  // namespace art::slot_zelminor
