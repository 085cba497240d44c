/*
 * Draws one captain in many poses, from back to front: tail of hair, legs, coat and sash, head,
 * then sword and sword arm. Lengths are mostly multiples of `u`, half the width of her face,
 * counted from the neck. The pose is settled first in `her`, and later parts are placed by it. The
 * sword depends on the hand: the arm's pose gives the grip, and the grip places the blade, the
 * second hand and the glint.
 */
#include "media/parts/Tessalin.h"

#include "media/parts/SeatedLegs.h"
#include "media/parts/Strides.h"
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"

namespace art {

void tessalin(Figure& figure, const Stance& stance) {
    constexpr Hue hair{0x606888, 0x242840, 0x0c0c1c}, white{0xffffff, 0xeef0fa, 0x98a0c8}, trousers{0x6078b8, 0x2c3c70, 0x141c3c},
        leather{0x8c5c40, 0x482c1c, 0x1c100c};
    constexpr Colour red = 0xe02828;
    // These names take the fields of `Stance` by position, so the two lists must keep the same
    // order.
    const auto& [phase, leap, blade, smile, guard, raised, repose] = stance;
    const bool seated = repose == Repose::seated;
    constexpr double u = 22, standing = 12.35;  // `standing` is the height from the neck to the ankles
    // `ground` is the distance from neck to feet. Bending the knees shortens it, and the head
    // sinks by as much, so the feet stay where they were: a full `guard` takes 2.2 units off and
    // lowers the face by 48.4.
    const double ground = seated ? 8.2 : standing - 2.2 * guard, wind = .3 * swing(phase), lift = 2.4 * leap;
    const Actor her{.face = {.centre = {70, 48 + (standing - ground - .5 * lift) * u}, .size = u, .skin = 0xffd0a4, .iris = 0x38803c, .lidColour = 0x98a048,
                             .eyeSize = .74, .closed = moment(phase, .6, .2), .smile = smile, .skull = Skull::slender, .nose = Nose::straight,
                             .chin = .16, .mood = guard > .5 ? Mood::scowling : Mood::plain,
                             .turn = glance(.3 + .2 * guard, phase), .frown = .4 * (1 - smile) + .6 * guard, .wry = .4},
                    .tilt = .03, .hips = {seated ? -.5 : -1.3 * guard, 4.4}, .shoulderDrop = .3 * guard, .spineBow = .3 * guard, .build = 1.08};
    const auto at = [&](double x, double y) { return her.neck() + Point{x, y} * u; };

    const Point crown = her.face.centre + Point{-.25, -1.5} * u;
    hairTail(figure, {crown, crown + Point{-1.2, -.1 + wind * .5} * u, crown + Point{-1.9, 1.4 + wind} * u, crown + Point{-1.7 - wind, 3.6} * u}, u * .8, u * .16, hair);

    // In a leap the head rises by .5 of `lift`, and the ankles rise further because they also come
    // nearer to the neck: the left by .8 in all, the right by 1.7.
    Stride left{-1, {-1 - .4 * leap, ground - .3 * lift}, 2.6}, right{1, {1.1, ground - 1.2 * lift}, .3};
    // Past one half, `guard` swaps the feet for those of the lunge, and the same threshold
    // switches the mood and the grip with both hands. The other effects of `guard` grow gradually.
    if (guard > .5) left = {-1, {-6.7, ground - .3 * lift}, .3, 1}, right = {1, {2.5, ground - 1.2 * lift}, .1, 1, 1.75};  // a lunge
    // `Joints` has the names of an arm: here `elbow` is the knee and `wrist` the ankle. The boot's
    // shaft starts about a third of the way down the shin.
    const auto boot = [&](const Joints& leg) {
        const Line shaft{between(leg.elbow, leg.wrist, .34), leg.wrist};
        figure.add(matter::hide, strand(shaft, u * 1.1, u * .86), leather.body, drawn(rungs({shaft[0], between(shaft[0], shaft[1], .2)}, u * 1.2, u * 1.2, 2), 0xe8b040, u * .14));
    };
    bootedLegs(figure, her, {seated, {{{1, {2.7, 4.7}, {3.2, ground - .2}, .1, 1.7}, {-1, {1.5, 5}, {1.5, ground + .1}, .4, 1.8}}}, {left, right}, trousers, leather,
                             boot});

    neck(figure, her.face, her.at(0, .15).y, u * .74);
    // Her coat opens over the knees.
    const double hem = 8.1 - .7 * guard, wide = 1.75 + .9 * guard + .3 * leap;
    const Line lap{at(1.4, 4), {at(2.1, 4.1), corner}, {at(2, 5.2), corner}, at(1, 5.7), {at(.4, 5.9), corner}, at(-.5, 5.6), {at(-1.7, 6), corner}, at(-1.6, 4.8)};
    // The red trim repeats the corners of the hem used in `lap` and in the standing outline below.
    // Change them together, or the trim leaves the edge of the coat.
    const Shape trim = seated ? curve({at(2, 5.2), at(1, 5.7), at(.4, 5.9), at(-.5, 5.6), at(-1.7, 6)})
                              : together({curve({at(wide + wind, hem), at(.5, hem + .25)}), curve({at(-.2, hem + .3), at(-wide + wind, hem - .1)})});
    const Shape coat = her.covering({{-.6, .0, corner}, {0, .2, corner}, {.6, .0, corner}, {1, .1}}, 1, 1.05, seated ? lap : Line{
                                     {at(1.6 + .4 * guard, 5.8)}, {at(wide + wind, hem), corner}, {at(.5, hem + .25), corner}, {at(.2, 5.6), corner},
                                     {at(-.2, hem + .3), corner}, {at(-wide + wind, hem - .1), corner}, {at(-1.6 - .4 * guard, 5.8)}});
    figure.add(matter::cloth, coat, across(her.at(-1.3, 0), at(1.6, 7), white),
               all({folds(her.at(0, .55), 1.1, u * 7, 11, {0x5868a0, .28}, {0xffffff, .5}), drawn(trim, red, u * .2),
                    drawn(curve({her.at(.55, 0), her.at(0, .26), her.at(-.3, .7)}), red, u * .24)}));
    // Two loose ends of the sash hang from one knot. Just their tips take the wind; the one with
    // the larger `fall` hangs further out and ends higher.
    for (const double fall : {.2, 1.}) {
        const Point bow = her.at(-.5, .8);
        figure.add(matter::silk, strand({bow, bow + Point{-.3 - fall * .5, 1.6} * u, bow + Point{-.5 - fall + wind, 3.3 - fall * .4} * u}, u * .4, u * .7), red);
    }
    figure.add(matter::silk, wire({her.at(-.98, .74), her.at(0, .79), her.at(.98, .74)}, u * .74), red,
               drawn(curve({her.at(-1, .76), her.at(0, .81), her.at(1, .76)}), {0x700810, .5}, u * .07));
    figure.add(matter::forged(metal::gold, 2), disc(her.at(.1, .79), u * .36));

    // The pose is taken by value, so the sleeve and the closed hand are filled in here without
    // touching the caller's pose.
    const auto arm = [&](ArmPose pose) {
        pose.grasp = Grasp::closed, pose.sleeve = .84, pose.cloth = white, pose.cuff = red;
        drawArm(figure, her, pose);
    };
    const bool both = guard > .5;  // both hands hold the hilt
    // A free left arm goes behind the head and the sword. When it helps to hold the hilt it is
    // drawn after the sword instead, further down.
    if (!both) arm({.side = -1, .hand = seated ? Point{1.1, 4} : Point{-1.6, 3.7}});
    {
        // The block ends the lean before the sword is drawn, so that the tilt of the head does not
        // move the grip.
        const Leaning leaning(figure, her.face, her.tilt);
        ears(figure, her.face);
        face(figure, her.face);
        partedHair(figure, her.face, hair, .5);
        hairBun(figure, crown - Point{0, u * .08}, u * .52, u * .4, hair);
        figure.add(matter::silk, wire({crown + Point{-.45, .22} * u, crown + Point{0, .28} * u, crown + Point{.45, .2} * u}, u * .2), red);
    }

    // `guard` moves the hand forward and up a little, then `raised` draws it from there towards a
    // place above the neck. With `guard` 1 and `raised` .5 it is wanted at 2.5,-.75.
    const ArmPose hold{.side = 1, .hand = between(between(Point{2.3, 2.1}, Point{2.8, 1.5}, guard), Point{2.2, -3}, raised)};
    const Point grip = gripOf(her, hold);
    const double tilt = .16 + .62 * guard + blade + .05 * swing(phase) - .12 * leap;
    // The sword is designed upright with the grip at 0,0 and the point at negative y. It must be
    // turned before it is moved, or it would swing around the figure's origin and leave the hand.
    const auto sword = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, .94, .94), {0, 0}, tilt), grip); };
    const Line hilt{{0, -14}, {0, both ? 46. : 24}};
    figure.add(matter::chased(metal::silver, 4), sword(blob("-6,-16 | -5,-70 3,-132 | 10,-108 8,-60 6,-16 |")));
    figure.add(matter::cloth, sword(wire(hilt, 8.4)), 0x902020, drawn(sword(rungs(hilt, 10, 10, 6)), 0xffc850, 1.6));
    figure.add(matter::cast(metal::gold), sword(oval({0, -15}, 14, 4.8)));
    // The second hand belongs 33 units behind the first, on a hilt that is lengthened to 46 * .94,
    // about 43, for it. A pose counts from the neck in units of `u`, hence the way back from
    // figure units.
    if (both) arm({.side = -1, .hand = (grip - dial(tilt, 1.5 * u) - her.neck()) * (1 / u) + Point{-.7, 0}});
    arm(hold);
    // The glint slides along the blade: it is 104 units from the grip when the pulse is 0 and 44
    // when it is 1. The point is about 124 away.
    figure.lamp(grip + dial(tilt, 104 - 60 * pulse(phase)), 12, {0xffffff, .8});
}

}  // namespace art
