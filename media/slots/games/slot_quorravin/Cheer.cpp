/*
 * Draws a bearded man in a green robe with a compass at his chest, and fills in the two
 * celebration figures of a SlotLook. The man is built around one Actor: coat, face, beard and arms
 * take their places from it, so a change to his face centre moves them together. Paint order is
 * depth order, from the coat at the back to the sleeves and hands in front.
 */
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/parts/Gems.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

void compassMaker(Figure& figure) {
    constexpr Hue robe{0x60e0b0, 0x187858, 0x043828}, snow{0xffffff, 0xe8ecf8, 0xa8b0cc};
    constexpr Colour gold = 0xffd050;
    constexpr double u = 22;
    const Actor he{.face = {.centre = {96, 110}, .size = u, .skin = 0xe8ac7c, .blush = 0xf05840, .iris = 0x604020, .lashes = 0xd0d0d8, .eyeSize = .8, .man = true,
                            .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .3},
                   .tilt = .05, .hips = {-.1, 4.5}, .build = 1.32};
    // Turns head units into figure units: on(0, -1.74), the top of the cap, lies 1.74 * 22 = 38.28
    // above the face centre, at y 71.72.
    const auto on = [&](double x, double y, bool sharp = false) { return Node(he.face.centre + Point{x, y} * u, sharp); };
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, he, reach, {.9, robe, gold, 1.5}); };
    longCoat(figure, he, robe, gold);
    for (const double x : {-1.5, -.8, .5, 1.2})  // folds below his sash
        figure.mark(leaf(he.at(x * .5, .94), he.neck() + Point{x * 1.5, 10.4} * u, u * .14, x * 2), alpha(robe.deep, .6));
    figure.add(matter::silk, wire({he.at(-.98, .8), he.at(0, .86), he.at(.98, .8)}, u * .6), 0xa82028);
    face(figure, he.face);
    beard(figure, he.face, snow, 1.1);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), ring(onHead(he.face, side * .44, 0), u * .4, u * .31));
        figure.mark(disc(onHead(he.face, side * .44, 0), u * .31), {0xc0f4ff, .25});
    }
    figure.add(matter::silk, blob({on(-1.06, -.6, true), on(-.96, -1.4), on(0, -1.74), on(.96, -1.4), on(1.06, -.6, true), on(0, -.9)}), 0x282038,
               drawn(curve({on(-1.06, -.66), on(0, -.96), on(1.06, -.66)}), gold, u * .16));
    bead(figure, on(0, -1.74), u * .2, 0xe02030);
    compass(figure, he.neck() + Point{0, 2.2} * u, 30, .6);
    for (const double side : {-1., 1.}) arm({.side = side, .hand = {side * 1.7, 3.1}, .grasp = Grasp::closed});
}

void cheer(SlotLook& look) {
    look.winner = cheering(leapingCarp, 0x04242c);
    look.companion = cheering([](Figure& figure) {
        // The compass goes in first so that the toad sits in front of it. It spans x 134 to 298,
        // just inside the 300 units of the frame.
        compass(figure, {216, 112}, 82, .9);
        gladToad(figure);
    }, 0x04241a);
}

}  // namespace art::slot_quorravin
