/*
 * Draws five of the slot's symbols, along with the head and ticket that they share with other
 * drawings or repeat. The symbol functions take a phase, from which they work out the moving
 * parts, then add pieces from back to front and finish with one outline around the whole. The
 * helpers add no outline, so the caller decides when the figure is complete. Pieces that move
 * together go through one local transform, which keeps them joined at any phase.
 */
#include "media/parts/Dolls.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Maple.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

// Puts the body between two layers of hair: back hair, body, face, front hair, then the hat over
// all of them. The callback runs once, in the middle, so whatever must lie over the face or hat
// has to be added after this function returns.
void stationmistressHead(Figure& figure, const Face& her, const std::function<void()>& body) {
    const Hair copper{{0xffb868, 0xe86c20, 0x8a2c10}, Haircut::bun, -.4};
    hairBehind(figure, her, copper);
    body();
    face(figure, her);
    hairBefore(figure, her, copper);
    // Hat shapes are written in head sizes around the origin, so they are tilted and scaled there
    // before being moved above the face. Leaving out the small tilt, the badge at (0, -.62) on a
    // face of size 26 centred at y 64 lands at 64 - 20.8 - 16.1, about 27.
    const auto worn = [&](const Shape& shape) { return moved(scaled(turned(shape, {0, 0}, -.07), {0, 0}, her.size, her.size),
        her.centre + Point{0, -.8 * her.size}); };
    const Matter brass = matter::cast(metal::brass);
    figure.add(matter::cloth, worn(blob("-1.08,-.02 | -1.4,-.62 -.86,-1.02 0,-1.14 .86,-1.02 1.4,-.62 1.08,-.02 | 0,-.14")),
               down(her.centre.y - 1.9 * her.size, her.centre.y - .8 * her.size, {0xff7860, 0xe02030, 0xa01020}));
    figure.add(matter::lacquered, worn(blob("-1.1,-.02 | 0,-.16 1.1,-.02 | .84,.3 0,.4 -.84,.3")), 0x302c48);
    figure.add(brass, worn(together({wire("-1.1,-.06 0,-.2 1.1,-.06", .13), disc({0, -.62}, .2), leaf({0, -.6}, {-.66, -.72}, .12),
                                     leaf({0, -.6}, {.66, -.72}, .12)})));
}

void stationmistress(Figure& figure, double phase) {
    // The bob is applied to the centre of the face, and the hat follows because it is placed from
    // that centre. The shirt, tie and buttons have fixed coordinates and stay still.
    const Face her{.centre = {62, 64 - 2 * pulse(phase, 2)}, .size = 26, .lips = 0xc82038, .iris = 0x38a058, .eyeSize = .9, .closed = moment(phase, .5, .22),
        .smile = 1,
                   .skull = Skull::slender, .nose = Nose::straight, .turn = glance(.3, phase)};
    const Hue coat{0x88b0ff, 0x3060d8, 0x142878};
    stationmistressHead(figure, her, [&] {
        dollTrunk(figure, her, 131, coat, all({painted(facet("50,96 74,96 62,120"), white), painted(facet("58,102 66,102 68,124 62,132 56,124"), 0xe82830),
                                               painted(together({disc({42, 118}, 3.4), disc({82, 118}, 3.4)}), 0xffd050)}));
    });
    // The hand stays put while the paddle swings about it at a distance of 44. The arm is added
    // after the handle, so that the hand lies over it.
    const Point hand{114, 106}, paddle = hand + dial(.08 + .14 * swing(phase, 2), 44);
    figure.add(matter::wood, wire({hand + Point{-1, 14}, paddle}, 6), white);
    figure.add(matter::enamel, disc(paddle, 20), white, painted(disc(paddle, 13.6), 0x20c058));
    holdingArm(figure, {88, 112}, {104, 126}, hand, 16, her.skin, coat.body);
    figure.outline({0x1c0c14, .95});
}

void stationClock(Figure& figure, double phase) {
    const Point hub{82, 76};
    const Matter iron = matter::lacquered;
    figure.add(iron, together({plate(8, 4, 9, 78, 4), wire("14,12 132,12", 6), wire("14,66 24,36 50,16", 4), ring({27, 25}, 8, 4.6),
                               disc({134, 12}, 6), plate(76, 12, 12, 16)}), 0x18906c);
    figure.add(matter::cast(metal::brass), disc(hub, 53));
    figure.add(matter::paper, disc(hub, 44), around(hub, 46, {0xffffff, 0xfff0c8}), [=](cairo_t* c) {
        // Every third mark is a quarter: it starts at 30 instead of 35 and is drawn twice as
        // thick. All marks end at 40, inside the face of radius 44.
        for (int i = 0; i < 12; i++) drawn(curve({hub + dial(i * pi / 6, i % 3 ? 35 : 30), hub + dial(i * pi / 6, 40)}), 0x282030, i % 3 ? 2.2 : 4.4)(c);
    });
    // Adding pi to a hand's angle puts its short tail on the far side of the hub. The short hand
    // stands still, and the long one makes a full turn as phase goes from 0 to 1, so it ends where
    // it began.
    figure.add(iron, together({leaf(hub + dial(-1 + pi, 6), hub + dial(-1, 26), 4.6),
                               leaf(hub + dial(1 + pi + fullTurn * phase, 8), hub + dial(1 + fullTurn * phase, 38), 3.6)}), 0x282038);
    figure.add(iron, disc(hub, 5), 0xe82830);
    figure.outline({0x1c1404, .95});
}

void suitcase(Figure& figure, double phase) {
    // Every piece of the case passes through this transform, which rocks it about (75, 24), near
    // the handle. A piece added without it would stay still while the rest moves.
    const auto placed = [rock = -.07 + .08 * swing(phase, 2)](const Shape& shape) { return turned(shape, {75, 24}, rock); };
    const Matter brass = matter::cast(metal::brass);
    figure.add(matter::hide, placed(wire("56,38 58,20 75,15 92,20 94,38", 8)), 0x7a3814);
    figure.add(matter::lacquer(7), placed(plate(12, 34, 124, 86, 11)), down(34, 120, {0xf0a858, 0xb05c20}),
               drawn(placed(plate(18, 40, 112, 74, 7)), {0xffe8b8, .7}, 1.2));
    for (double x : {30., 106.}) {
        figure.add(matter::lacquer(2), placed(plate(x, 33, 12, 88, 2)), 0x6a2c10);
        figure.add(brass, drawn(placed(plate(x - 2, 58, 16, 14, 3)), white, 3.4));
    }
    figure.add(brass, placed(together({disc({19, 113}, 8), disc({129, 113}, 8), disc({19, 41}, 8), disc({129, 41}, 8), plate(67, 34, 16, 13, 3)})));
    figure.add(matter::paper, placed(disc({62, 72}, 16)), 0xfff4dc, painted(placed(mapleLeaf({62, 72}, 12)), 0xe83018));
    figure.add(matter::paper, placed(turned(plate(68, 88, 32, 20, 3), {84, 98}, -.2)), 0x28a8e0, painted(placed(facet("72,107 80,93 85,100 90,92 98,102")), white));
    figure.add(matter::paper, placed(star({91, 64}, 8, 11, 8)), 0x48c858);
    figure.outline({0x241004, .95});
}

void teaTrolley(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    // One value lifts the lid and drives the steam. The steam rises and grows by the same amount,
    // so its lower edge stays put: 20 + 10 at rest and 18 + 12 at a rattle of 2 both give 30.
    const double rattle = 2 * pulse(phase, 3);
    figure.add(brass, together({wire("8,44 20,48 24,62 24,114", 4.4), wire("130,62 130,114", 4.4)}));
    for (double y : {64., 102.}) figure.add(matter::lacquer(3), plate(19, y, 116, 8, 3), 0xc87838);
    figure.add(matter::porcelain, together({ring({38, 42}, 12, 7.6), strand("74,52 86,44 92,28", 11, 5)}), 0xf4f8ff);
    figure.add(matter::porcelain, blob("46,64 | 37,46 46,27 60,23 74,27 83,46 74,64 |"), 0xf4f8ff,
               all({painted(star({60, 46}, 6, 11, 6), 0x2868e0), drawn(curve("38,33 60,31 82,33"), 0x2868e0, 2.4)}));
    figure.add(matter::porcelain, moved(together({oval({60, 24}, 13, 5), disc({60, 17}, 4)}), {0, -rattle}), 0x3878e8);
    figure.add(matter::porcelain, together({blob("98,45 | 122,45 | 119,57 110,62 101,57"), ring({124, 52}, 6, 3.4), oval({110, 62}, 16, 2.6)}), 0xffb8d0);
    steam(figure, {104, 20 - rattle}, 10 + rattle);
    figure.add(matter::cloth, plate(38, 84, 46, 18, 3), 0xffe0a0, painted(plate(38, 92, 46, 4), 0xe83860));
    figure.add(matter::wax, blob("37,88 40,80 82,80 85,88 76,90 68,86 60,90 50,86"), 0xff98c0);
    figure.add(matter::gem, together({disc({50, 78}, 3.6), disc({72, 78}, 3.6)}), 0xe81830);
    for (Point bun : Line("98,95 116,95 107,85")) figure.add(matter::wax, oval(bun, 9.4, 7), 0xe89838);
    // The spokes reach 11 units, past the rim's inner radius of 9, and so join it. Half a turn per
    // cycle is enough, because a star of six points looks the same after every sixth of a turn.
    for (double x : {28., 126.}) figure.add(brass, together({ring({x, 118}, 13, 9), star({x, 118}, 6, 11, 2, pi * phase)}));
    figure.outline({0x1c1010, .95});
}

void ticket(Figure& figure, Point middle, double turn, Colour colour) {
    // The ticket is written around its own centre, so it is turned first and moved afterwards.
    // Paper and print share this transform.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), middle); };
    figure.add(matter::paper, placed(blob("-36,-21 | 36,-21 | 36,-6 | 31,0 36,6 | 36,21 | -36,21 | -36,6 | -31,0 -36,-6 |")), colour,
               all({drawn(placed(plate(-28, -16, 56, 32, 2)), 0x8a1c14, 1.6),
                    drawn(placed(together({curve("-4,-7 21,-7"), curve("-4,0 21,0"), curve("-4,7 12,7")})), 0x8a1c14, 2.6),
                    painted(placed(star({-16, 0}, 5, 9, 4)), 0x501008)}));
}

void ticketPunch(Figure& figure, double phase) {
    const Point pivot{76, 66};
    const double gape = .12 * (1 - pulse(phase, 2));
    ticket(figure, {46, 44}, -.7, 0x88e0b0);
    ticket(figure, {46, 36}, -.15, 0xffe070);
    for (double side : {-1., 1.}) {
        // Both halves come from one shape, flipped by side before it is turned. At full gape they
        // stand at .62 and .86; when pulse reaches 1 the gape is 0 and both turn by .74, which
        // closes the punch.
        const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, 1, side), {0, 0}, .74 + side * gape), pivot); };
        figure.add(matter::cast(metal::silver), placed(together({strand("-34,-8 -18,-13 0,0 24,12 44,16", 15, 9), disc({-33, -6}, 7)})));
        figure.add(matter::lacquered, placed(wire("28,13 48,17 68,12", 13)), 0x2878e8);
    }
    rivet(figure, pivot, 8, metal::brass);
    // The chads drop by up to 5 units on the same pulse that closes the jaws, so the two movements
    // keep time.
    for (Point chad : Line("24,88 40,104 20,114")) figure.add(matter::paper, star(chad + Point{0, 5 * pulse(phase, 2)}, 5, 8, 3.6, chad.x), 0xffe070);
    figure.outline({0x14101c, .95});
}

}  // namespace art::slot_quenmarel
