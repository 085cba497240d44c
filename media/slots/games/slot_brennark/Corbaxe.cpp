// Corbaxe, the axeman. He is as tall as Tessalin, but much broader.
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/SeatedLegs.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// The axe, its shaft from `foot` to `head`. The blades are laid out around 0, 0 and then moved to `head`.
static void axe(Figure& figure, Point foot, Point head) {
    // The blades are outlined for an upright shaft. A shaft that points straight up the page has
    // the angle -pi / 2, so `turn` is 0 for it.
    const double turn = angleOf(foot, head) + pi / 2;
    // Parts are turned about 0, 0 first and moved afterwards. In the other order they would swing
    // away from the end of the shaft.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), head); };
    figure.add(matter::wood, wire({foot, head}, 8), 0x8c5428, drawn(rungs({foot, between(foot, head, .3)}, 9, 9, 6), 0xd8a050, 1.6));
    // One outline serves both sides: a `side` of -1 mirrors it, so x from 3 to 42 becomes -3 to
    // -42. The shaft reaches 4 to each side, so a blade that begins at 3 leaves no gap.
    for (const double side : {-1., 1.})
        figure.add(matter::chased(metal::steel, 7), placed(scaled(blob("3,6 | 16,-4 26,-22 | 42,10 26,50 | 16,32 3,26 |"), {0, 0}, side, 1)));
    // Added last, so that the bronze covers the seams where the blades meet the shaft.
    figure.add(matter::forged(metal::bronze, 3), placed(together({plate(-9, 2, 18, 28, 4), disc({0, -4}, 6)})));
}

// Paints from back to front, so the order of the calls decides what covers what. Most lengths on
// the body are multiples of `u`, counted from the neck; the horn and its foam are placed in plain
// picture units around the fist.
void corbaxe(Figure& figure, const Stance& stance) {
    constexpr Hue hair{0x7c5c50, 0x3c2820, 0x140c0a}, red{0xe85848, 0xa42420, 0x480c10}, trousers{0x907060, 0x50382c, 0x20140c}, leather{0x80503c, 0x3c2018, 0x180c08};
    // The names are bound by position, so they must keep to the order and number of the members of
    // `Stance`.
    const auto& [phase, leap, blade, smile, guard, raised, repose] = stance;
    const bool seated = repose == Repose::seated;
    constexpr double u = 23, standing = 12;
    // `ground` is how far below the neck the feet stand, in units of `u`: 12 upright, 10.1 on full
    // guard, 8.2 seated.
    const double ground = seated ? 8.2 : standing - 1.9 * guard, wind = .3 * swing(phase), lift = 2.2 * leap;
    // What `ground` loses is added to the height of the head, so the feet stay at one level while
    // the knees bend. On full guard the head's centre sinks from 48 to 48 + 1.9 * 23 = 91.7. In a
    // leap it rises by half of `lift`.
    const Actor him{.face = {.centre = {75, 48 + (standing - ground - .5 * lift) * u}, .size = u, .skin = 0xd89468, .iris = 0x8c4818, .lashes = 0x180c08,
                             .eyeSize = .8, .closed = moment(phase, .6, .2), .smile = smile, .man = true, .skull = Skull::square, .nose = Nose::broad,
                             .jaw = 1.1, .mood = smile > .7 ? Mood::laughing : guard > .5 ? Mood::scowling : Mood::plain, .turn = .34, .frown = 1 - smile},
                    .hips = {seated ? -.5 : -1.2 * guard, 4.3}, .shoulderDrop = .3 * guard, .spineBow = .3 * guard, .build = 1.34};
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };

    // A wolf's skin hangs from the axeman's shoulders.
    const double low = seated ? 6.6 : 9;
    figure.add(matter::fur, blob({at(-1.9, -.1, true), at(1.9, -.1, true), at(2.5 - wind, 4), at(2.9 - wind, low, true), at(1.8, low - .7), at(.8, low + .2, true),
                                  at(-.2, low - .6), at(-1.3, low + .3, true), at(-2.1, low - .6), at(-3.1 - wind, low - .1, true), at(-2.6, 4)}),
               down(at(0, 0).y, at(0, 9).y, {0xa89088, 0x5c4c4c, 0x2c2024}), folds(at(0, -2), 1, 260, 15, {0x100c10, .5}, {0xd8c8b8, .4}));
    // The feet leave the ground unevenly in a leap: the right one is drawn up by 1.1 of `lift`,
    // the left one by .3, both on top of the rise of the whole body.
    Stride left{-1, {-1.5 - .3 * leap, ground - .3 * lift}, 2.6, 0, 1.9}, right{1, {1.5, ground - 1.1 * lift}, .3, 0, 1.9};
    // The axeman lunges.
    if (guard > .5) left = {-1, {-6.3, ground - .3 * lift}, .3, 1, 1.9}, right = {1, {2.8, ground - 1.1 * lift}, .1, 1, 2.1};
    // Handed to `bootedLegs` to dress a leg. `Joints` has the names of an arm, so here `elbow` is
    // the knee and `wrist` the ankle; the fur starts .4 of the way down between them.
    const auto furBoot = [&](const Joints& leg) {
        const Line shaft{between(leg.elbow, leg.wrist, .4), leg.wrist};
        figure.add(matter::fur, strand(shaft, u * 1.35, u * 1.1), leather.light, drawn(rungs(shaft, u * 1.4, u * 1.2, 3), 0x28140c, u * .12));
    };
    bootedLegs(figure, him, {seated, {{{1, {2.9, 4.7}, {3.5, ground - .2}, .1, 2}, {-1, {1.4, 5}, {1.3, ground + .1}, .4, 2.1}}}, {left, right}, trousers, leather,
                             furBoot});
    neck(figure, him.face, him.at(0, .04).y, u);
    const double hem = 7 - .5 * guard;
    const Line lap{at(1.7, 4), at(2.3, 4.1, true), at(2.1, 5.4, true), at(.8, 5.9), at(.2, 6, true), at(-.8, 5.8), at(-2, 6, true), at(-1.9, 4.8)};
    // Seated, the lower edge follows the lap. Otherwise it is a hanging hem that sways with `wind`
    // and spreads with `guard`.
    figure.add(matter::cloth, him.covering(toTheThroat, 1, 1.04, seated ? lap : Line{at(1.9, 5.6), at(2.1 + .5 * guard + wind, hem, true), at(0, hem + .4),
                                                                  at(-2.1 - .5 * guard + wind, hem, true), at(-1.9, 5.6)}),
               across(him.at(-1.3, 0), at(1.6, 7), red), folds(him.at(0, .5), 1.1, u * 6, 11, {0x300408, .4}, {0xff8070, .3}));
    figure.add(matter::forged(metal::iron, 4), him.covering({{-.8, .08, corner}, {0, .17}, {.8, .08, corner}, {.86, .2}}, .74, .9), white,
               all({drawn(curve({him.at(0, .1), him.at(0, .8)}), {0, .4}, 2), drawn(curve({him.at(-1, .32), him.at(0, .46), him.at(1, .32)}), {0, .4}, 2.4)}));
    figure.add(matter::hide, wire({him.at(-.94, .86), him.at(0, .92), him.at(.94, .86)}, u * .74), 0x70401c);
    figure.add(matter::forged(metal::bronze, 4), disc(him.at(0, .92), u * .6), white, painted(star(him.at(0, .92), 8, u * .42, u * .2), 0x5c2010));

    const auto shoulder = [&](double side) {
        const Point top = him.shoulder(side) + Point{side * .06, -.1} * u;
        figure.add(matter::forged(metal::iron, 4), oval(top, u * .92, u * .74, side * .5), white, drawn(oval(top, u * .56, u * .4, side * .5), {0, .4}, 1.8));
        figure.add(matter::forged(metal::bronze, 2), disc(top, u * .2));
    };
    // Takes the pose by value and fills in what both arms share, so callers give just the side and
    // the hand. The shoulder plate comes last and covers the top of the sleeve.
    const auto arm = [&](ArmPose pose) {
        pose.grasp = Grasp::closed, pose.sleeve = .42, pose.cloth = red, pose.cuff = 0x70401c;
        drawArm(figure, him, pose);
        // The joints are worked out from the same pose that was drawn, which keeps the hide guard
        // on the forearm.
        const Joints bent = jointsOf(him, pose);
        const Line guardOfHide{between(bent.elbow, bent.wrist, .36), between(bent.elbow, bent.wrist, .86)};
        figure.add(matter::hide, strand(guardOfHide, u * .98, u * .8), 0x5c3018, drawn(rungs(guardOfHide, u, u * .9, 3), 0xd8a040, 2));
        shoulder(pose.side);
    };
    // Both fists hold the axe across the chest. While the axeman drinks, only one fist does.
    const double tilt = .62 + blade + .04 * swing(phase);
    // `raised` is blended in after `guard` and so outweighs it: at 1 the hand is at 2.2, 2.6
    // whatever the guard.
    const Point upper = between(between(Point{2.1, 1.7}, Point{2.9, .9}, guard), Point{2.2, 2.6}, raised);
    const ArmPose near{.side = 1, .hand = upper};
    const Point grip = gripOf(him, near);
    // The far hand depends on the near grip, which must be known first. With both fists on the axe
    // it goes 2.6 units down the shaft, and that point is turned back from picture units into
    // units from the neck. The last offset shifts the wrist so that the fist meets the shaft.
    const ArmPose far{.side = -1, .hand = raised > .5 ? Point{-2.5, -1.6} : seated ? Point{.3, 4} : (grip - dial(tilt, 2.6 * u) - him.neck()) * (1 / u) + Point{-.6, -.2}};
    // `leaning` lives just as long as this call, so the axe and the arms are not drawn within it.
    const auto head = [&] {
        const Leaning leaning(figure, him.face, him.tilt);
        ears(figure, him.face);
        face(figure, him.face);
        partedHair(figure, him.face, hair, .2);
        beard(figure, him.face, hair, .55);
        hairBun(figure, him.face.centre - Point{.1, 1.5} * u, u * .44, u * .34, hair);
    };
    // When he drinks, the horn and its arm go behind the head. Otherwise the head comes first, and
    // the axe and both arms pass in front of it.
    if (raised > .5) {  // foam on his drinking horn
        const Point horn = gripOf(him, far);
        figure.add(matter::horn, strand({horn + Point{4, -42}, horn + Point{0, -12}, horn + Point{-14, 18}, horn + Point{-44, 34}, horn + Point{-64, 24}}, 36, 4),
                   along(horn - Point{50, 0}, horn + Point{18, 0}, {0xfff4d8, 0xe0b070, 0x7c4820}));
        figure.add(matter::cast(metal::gold), wire({horn + Point{-14, -40}, horn + Point{22, -42}}, 8));
        for (const Point foam : Line("-8,-47 4,-51 15,-48")) figure.add(matter::petal, disc(horn + foam, 7.5), 0xfffaf0);
        arm(far);
        head();
    } else {
        head();
    }
    // The shaft runs through the near fist, 4.2 units down and 4.4 up. It is drawn before the
    // fists that hold it, so that the fingers close over the wood.
    axe(figure, grip - dial(tilt, 4.2 * u), grip + dial(tilt, 4.4 * u));
    // This must stay the exact opposite of the test above, or the far arm would be drawn twice or
    // left out.
    if (raised <= .5) arm(far);
    arm(near);
}

}  // namespace art::slot_brennark
