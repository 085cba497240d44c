// A lady in a box of the opera, seen from the hips up.
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/parts/Treasure.h"

namespace art::greeter {

// The gown is laid over the body first, then roses and pearls over the gown. The opera glasses are
// built from the hand's position and finished before their arm is drawn, so the glove closes over
// the handle. The head comes last, and its jewels are placed in the face's own coordinates.
void operaLady(Figure& p) {
    constexpr Hue gown{0x8affe0, 0x0ca890, 0x064a50};
    Actor who{.face = {.centre = {0, -226}, .size = 32, .skin = 0xffccaa, .lips = 0xd81c3c, .iris = 0x3a7a3a, .lidColour = 0x2a8a80, .eyeSize = .9,
                       .skull = Skull::round, .nose = Nose::straight,
                       .mood = Mood::laughing, .turn = .2, .wing = 1.6},
              .hair = {hairHue::auburn, Haircut::bun, .4}, .tilt = .2, .hips = {-.9, 4.8}, .shoulderDrop = .3, .spineBow = .3, .build = 1.24};
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.05),
          across(who.at(-1, .2), who.at(1, 1), gown),
          folds(who.at(0, -.2), 1.2, 220, 11, alpha(gown.deep, .6), alpha(gown.light, .5)));
    // The garland hangs lower in the middle: .24 + .06 = .30 at x 0, against .24 + .4 * .06 = .264
    // at x .6 to either side.
    for (const double x : {-.6, -.3, 0., .3, .6}) rose(p, who.at(x, .24 + (1 - std::abs(x)) * .06), 8, 0xff5a8a, x);
    for (int row = 0; row < 2; ++row)
        for (const Point at : placesAlong({who.at(-.4, -.03 + row * .03), who.at(0, .1 + row * .06), who.at(.4, -.03 + row * .03)}, 9)) pearl(p, at, 4);
    constexpr Colour glove = 0xf4f0ff;
    const ArmPose glasses{.side = -1, .hand = {-2., -.4}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .length = .95};
    // The lenses stand 76 above the wrist, and the handle reaches 84 down from them, so it ends 8
    // below the wrist and passes through the closed hand.
    const Point lens = handOf(who, glasses).wrist + Point{2, -76};  // opera glasses on a handle
    p.add(matter::cast(metal::gold), wire({lens + Point{14, 4}, lens + Point{2, 84}}, 6));
    p.add(matter::cast(metal::gold), plate(lens.x - 12, lens.y - 13, 30, 8, 3));  // the glasses' bridge
    for (const double x : {-18., 18.}) {
        const Point glass = lens + Point{x, 0};
        p.add(matter::forged(metal::gold, 3), strand({glass + Point{9, -22}, glass + Point{2, -4}}, 19, 28), 0xfff0c8);
        p.add(matter::cast(metal::gold), disc(glass, 16.5));
        p.mark(disc(glass, 12), around(glass + Point{3, 4}, 16, {{0, 0x4a6ad8}, {.6, 0x14205c}, {1, 0x060820}}));
        p.mark(oval(glass - Point{4, 5}, 4.6, 2.6, -.7), {0xffffff, .9});
    }
    drawArm(p, who, glasses);
    // One hand throws a rose to the stage.
    drawArm(p, who, {.side = 1, .hand = {2.6, -2.2}, .turn = .1, .sleeve = .4, .cloth = gown, .glove = glove, .length = 1});
    // The rose's distance from the neck is measured in who.u(), not tied to the throwing hand, so
    // a new arm pose leaves it where it is.
    const Point thrown = who.neck() + Point{3, -5.4} * who.u();
    greenLeaf(p, thrown, thrown + Point{-30, 34}, 5);
    rose(p, thrown, 15, 0xff1c3a);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
        p.add(matter::cast(metal::gold), strand({at(-.9, -1.05), at(0, -1.5), at(.9, -1.05)}, 6, 6));
        // The beads shrink from 6.6 in the middle to 3.6 at the ends.
        for (int i = -3; i <= 3; ++i) bead(p, at(i * .27, -1.62 + i * i * .045), 6.6 - std::abs(i), 0x14d0b0);
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .72), 7, 0x14d0b0);
    });
}

}  // namespace art::greeter
