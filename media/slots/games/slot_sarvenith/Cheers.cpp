// The figures that cheer beside the amount won: a dragon that guards gold, and a lady with a falcon on her glove.
#include "media/parts/Cheering.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

static void claw(Figure& figure, Point shoulder, Point elbow, Point paw) {
    // The disc's radius of 14 is half the width of 28 that both parts of the arm have at the
    // elbow, so it rounds the bend without a bulge. The scales darken with y, between 160 and 260.
    figure.add(matter::hide, together({strand({shoulder, elbow}, 44, 28), disc(elbow, 14), strand({elbow, paw}, 28, 20)}), 0xd86020,
               scales({paw.x - 20, paw.y - 60}, {shoulder.x + 30, shoulder.y + 40}, 8, 1,
                      [](Point at) { return mix(0xf89040, 0xb04414, smooth(160, 260, at.y)); }));
    for (const double x : {-20., -6., 8.}) {
        const Point toe = paw + Point{x, 4};
        figure.add(matter::hide, strand({paw, toe, toe + Point{-2, 12}}, 20, 13), 0xf08030);
        // The horn starts at 10 below the toe's joint while the toe runs on to 12, so the two
        // overlap and no gap shows.
        figure.add(matter::horn, strand({toe + Point{-2, 10}, toe + Point{-6, 22}, toe + Point{-2, 32}}, 10, 1), 0xfff0d0);
    }
}

// The dragon rises and looks to the left.
void dragonRises(Figure& figure) {
    // The wing and the spines come before the neck, which hides their roots. The head follows the
    // flames and covers the place where they begin, and the claw lies in front of everything.
    dragonWing(figure, {244, 206}, 2.55, -.22);
    const Line neck = "240,126 278,156 270,200 240,240 232,330";
    for (const Point at : placesAlong("262,96 296,146 294,200 284,240", 22)) figure.add(matter::horn, leaf(at - Point{14, 0}, at + Point{16, -8}, 9),
            0x20b8a0);
    figure.add(matter::hide, strand(neck, 58, 150), 0xe87428, [](cairo_t* c) {
        scales({120, 80}, {300, 340}, 11, 1.5, [](Point at) { return mix(0xf89040, 0x982c10, smooth(200, 310, at.x)); })(c);
        const Line belly = "218,140 248,164 238,204 204,242 190,330";
        // The pale belly is painted over the scales. Strand and rungs are given the same widths,
        // 26 to 84, so the cross lines end at the belly's edges as it broadens; change them
        // together.
        painted(strand(belly, 26, 84), 0xffe0a0)(c);
        drawn(rungs(belly, 26, 84, 12), 0xb86820, 2.4)(c);
    });
    figure.mark(placed([&](cairo_t* c) {
        // One flame shape at three sizes, scaled about its own origin, so all three start from the
        // same spot. The largest must come first, or it would cover the hotter colours: the tip at
        // -60 becomes -44.4 and then -26.4.
        for (const auto& [colour, reach] : {std::pair{0xff5410u, 1.}, {0xffb428u, .74}, {0xfff8c0u, .44}})
            painted(scaled(blob("4,0 | -16,-2 -34,6 -52,0 | -46,10 -60,18 | -44,20 -50,34 | -32,26 -26,40 | -16,24 -6,22 | 2,10"), {0, 0}, reach, reach),
                    colour)(c);
    }, {184, 150}, 1.15));
    dragonHead(figure, {232, 126}, 1.34, .42);
    claw(figure, {226, 268}, {170, 262}, {150, 200});
}

void ladyCheers(Figure& figure) {
    constexpr Hue green{0x68f0a8, 0x109858, 0x064830};
    constexpr Colour gold = 0xffd860;
    // Sizes on the lady are multiples of this unit, which is also the size of her face, so crown,
    // sash and glove keep their proportions when it changes.
    constexpr double u = 22;
    const Hair hair{{0xffb868, 0xd8501c, 0x802010}, Haircut::waves, .3};
    const Actor her{.face = {.centre = {214, 112}, .size = u, .skin = 0xffc89c, .lips = 0xd02838, .iris = 0x38a0e0, .lidColour = 0x50a878,
                             .eyeSize = .88, .smile = 1,
                             .skull = Skull::slender, .nose = Nose::straight, .slant = .07, .brows = 1.25, .mood = Mood::laughing, .turn = -.34, .frown = -.2,
                             .wing = 1.3, .rouge = .2},
                    .hair = hair, .tilt = -.04, .hips = {.1, 4.4}, .build = 1.12};
    // Turns face units into figure units, counted from the middle of the face. The crown's peak at
    // (0, -1.1) lands at {214, 87.8}.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(her.face.centre + Point{x, y} * u, sharp); };
    // Closes the hand whatever the pose says. The pose is taken by value, so the caller's own copy
    // is left as it was.
    const auto arm = [&](ArmPose pose) {
        pose.grasp = Grasp::closed;
        return sleevedArm(figure, her, pose, {.9, green, gold});
    };
    veil(figure, her, {0xff9878, 0xc02830, 0x600c18}, 10);
    hairBehind(figure, her.face, hair);
    // This arm comes before the gown, which covers its shoulder. The arm with the glove is added
    // after the head instead, so that it stays in front.
    arm({.side = 1, .hand = {2, 3.4}});
    gown(figure, her, green, gold, 3);
    figure.add(matter::silk, her.covering({{-.5, .3, corner}, {0, .36}, {.5, .3, corner}, {.56, .4}}, .74, .6), 0xd83040, [&](cairo_t* c) {
        // Four gold crosses. The two lines of a cross run between the same heights, .07 apart, in
        // opposite directions. Their points come from the body's own coordinates and follow its
        // pose.
        for (const double y : {.42, .5, .58, .66})
            drawn(together({curve({her.at(-.3, y), her.at(.3, y + .07)}), curve({her.at(.3, y), her.at(-.3, y + .07)})}), gold, u * .09)(c);
    });
    head(figure, her);
    figure.add(matter::cast(metal::gold), together({wire({on(-1.02, -.8), on(-.5, -1.12), on(0, -1.1, true), on(.5, -1.12), on(1.02, -.8)}, u * .16),
                                                    leaf(on(0, -1.1), on(0, -1.8), u * .26)}));
    bead(figure, on(0, -1.22), u * .16, 0x20d080);
    // The glove on which the lady's falcon has landed.
    const ArmPose perch{.side = -1, .hand = {-2.7, .9}, .grasp = Grasp::closed, .thumb = 1};
    arm(perch);
    const auto& [shoulder, elbow, wrist] = jointsOf(her, perch);
    const Point fist = gripOf(her, perch);
    // The cuff begins .4 of the way from elbow to wrist and narrows towards the fist, where a disc
    // covers the hand. The gold bands sit at .46 and .56, just inside the cuff's edge.
    figure.add(matter::hide, together({strand({between(elbow, wrist, .4), fist}, u * 1.2, u * .8), disc(fist, u * .56)}), 0xb87030,
               drawn(rungs({between(elbow, wrist, .46), between(elbow, wrist, .56)}, u * 1.4, u * 1.4, 2), gold, u * .14));
    // The bird's place is worked out from the fist, so a changed pose carries it along.
    zoomed(figure, {118, 94}, fist - Point{0, 8}, .84, [](Figure& bird) {
        for (const double side : {-1., 1.})
            for (int i = 4; i >= 0; i--)
                bird.add(matter::feather, leaf({120 + side * 6, 66}, Point{120, 66} + dial(side * (.3 + i * .24), 58. - i * 6), 8),
                         down(6, 80, {0xc8d4f8, 0x485080}));
        falcon(bird, 0);
    });
}

}  // namespace art::slot_sarvenith
