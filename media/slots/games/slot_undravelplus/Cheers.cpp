// The figures that cheer beside the amount won: Undravel behind her fan, and a scholar.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Menswear.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

// Drawn from back to front: hair, the thrown arm with its silk, gown, head, fan, and the hand that
// holds the fan. The sash and the ribbon are placed with her.at, so they follow her pose.
void starCheers(Figure& figure) {
    constexpr Hue rose{0xffa8c8, 0xf02c70, 0x88104c};
    constexpr Colour jade = 0x30d8c8;
    constexpr double u = 21.5;
    const Hair hair{hairHue::black, Haircut::waves, 0};
    const Actor her{.face = {.centre = {96, 116}, .size = u, .skin = 0xfff0e6, .turn = .3}, .hair = hair, .tilt = .1, .hips = {-.5, 4.3}, .shoulderDrop = .25, .spineBow = .3, .build = 1.12};
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.92, rose, jade, 1.35}); };
    hairBehind(figure, her.face, hair);
    // The arm returns the point where the thrown silk begins, so it must be drawn first. Since
    // both come before the gown, they lie behind it.
    const Point thrown = arm({.side = -1, .hand = {-2.6, -1.5}});
    flyingSilk(figure, {thrown, thrown + Point{-14, -36}, thrown + Point{16, -62}, thrown + Point{50, -52}, thrown + Point{84, -72},
                        thrown + Point{116, -56}}, 28, rose.body);
    gown(figure, her, rose, jade, 3);
    figure.add(matter::silk, wire({her.at(-.98, .72), her.at(0, .78), her.at(.98, .72)}, u * .8), jade);
    ribbon(figure, {her.at(.1, .82), her.at(0, 1.5), her.at(.2, 2.2)}, u * .5, jade);
    cabochon(figure, her.at(.1, .78), u * .34, u * .3, 0xfff0b0, metal::gold);
    // crownedHead draws a face of size 27 around {72, 69}, so u / 27, about .8, brings it to the
    // size of this body. A new size there needs a new divisor here.
    zoomed(figure, {72, 70}, her.face.centre, u / 27, [](Figure& it) { crownedHead(it, .32); }, her.tilt);
    // gripOf finds the hand without drawing the arm, so the fan can be painted first and the
    // fingers close over it.
    const ArmPose fanning{.side = 1, .hand = {1.9, 1}, .grasp = Grasp::closed};
    zoomed(figure, {75, 118}, gripOf(her, fanning), .62, [](Figure& it) { foldingFan(it, 0); }, .7);
    arm(fanning);
}

void scholarCheers(Figure& figure) {
    constexpr Hue blue{0xa0d8ff, 0x3070e0, 0x102870};
    constexpr double u = 21.5;
    const Actor him{.face = {.centre = {206, 112}, .size = u, .skin = 0xfff0e6, .man = true, .turn = -.3}, .tilt = -.12, .hips = {.45, 4.4}, .shoulderDrop = -.25, .spineBow = -.25, .build = 1.2};
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, him, pose, {.9, blue, white, 1.5}); };
    longCoat(figure, him, blue, white);
    figure.add(matter::silk, wire({him.at(-.98, .78), him.at(0, .84), him.at(.98, .78)}, u * .6), 0xffd060);
    cabochon(figure, him.at(0, .84), u * .36, u * .3, 0x30d8a8, metal::gold);
    // Here the divisor is 28 and the anchor {72, 68}, the size and centre of the face in
    // scholarHead.
    zoomed(figure, {72, 68}, him.face.centre, u / 28, [](Figure& it) { scholarHead(it, -.34); }, him.tilt);
    const ArmPose writing{.side = 1, .hand = {2.6, -1.2}, .grasp = Grasp::closed};
    // The brush runs through the fist, from 26 below the grip to 34 above it, and the arm is drawn
    // afterwards to cover the shaft.
    const Point grip = gripOf(him, writing);
    figure.add(matter::wood, wire({grip + Point{-4, 26}, grip + Point{5, -34}}, 6), 0xf0c068);
    figure.add(matter::fur, leaf(grip + Point{4, -30}, grip + Point{9, -62}, 8), down(grip.y - 62, grip.y - 30, {0xe01838, 0xfff8f0}));
    arm(writing);
    arm({.side = -1, .hand = {-.4, 1.9}, .thumb = 1});
}

}  // namespace art::slot_undravelplus
