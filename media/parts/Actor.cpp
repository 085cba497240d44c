/*
 * Builds a person from a few pose numbers, measured in half widths of the face. `Actor::at` maps
 * trunk coordinates to the canvas, and the shoulders, the skin and the outline of clothes go
 * through it, so they bend together. Arms start from those shoulders: `jointsOf` solves the elbow,
 * `handOf` sets the hand on the resulting wrist, and `drawArm` dresses both. `body` and `head` are
 * separate calls, so clothes can be drawn between them.
 */
#include "media/parts/Actor.h"

#include "media/parts/Dolls.h"
#include "media/parts/Sleeves.h"

#include <ranges>

namespace art {

namespace {

// Interpolates between the two rows around `y`. For a man at y = .1 these are .06 and .14, so t =
// .5 and the result is 1.43 times `build`. Beyond the table the nearest pair is used with t
// outside 0 to 1. The rows must stay sorted by y.
double halfWidth(const Actor& who, double y) {
    struct Measure {
        double y, man, woman;
    };
    constexpr Measure all[] = {{-.12, .5, .36}, {0, .94, .78}, {.06, 1.36, 1.1}, {.14, 1.5, 1.2}, {.26, 1.42, 1.1}, {.38, 1.34, 1.12},
                               {.64, 1.14, .78}, {.82, 1.14, 1.02}, {1, 1.18, 1.2}, {1.3, 1.2, 1.3}};
    for (std::size_t i = 1; i < std::size(all); ++i)
        if (y <= all[i].y || i + 1 == std::size(all)) {
            const double t = (y - all[i - 1].y) / (all[i].y - all[i - 1].y);
            return who.build * lerp(who.face.man ? all[i - 1].man : all[i - 1].woman, who.face.man ? all[i].man : all[i].woman, t);
        }
    return 1;
}

// `body` and `head` share this value, so the hair behind keeps the scale of the face in front.
constexpr double headZoom = 1.03;  // heads of adults are drawn only a little larger than in reality

}  // namespace

Point Actor::neck() const { return face.centre + Point{-std::sin(tilt) * 1.5 - face.turn * .25, 1.78} * u(); }

Point Actor::at(double x, double y) const {
    // The bow is zero at the neck and the hips and greatest halfway, so it bends the spine without
    // moving either end.
    const Point spine = neck() + Point{hips.x * y + spineBow * std::sin(pi * std::clamp(y, 0., 1.)), hips.y * y} * u();
    // The slope turns round on the way down: with a lower right shoulder, the right hip is higher.
    // A `shoulderDrop` of .26 gives a slope of .1 at the neck and -.08 at the hips.
    const double slope = lerp(shoulderDrop, -shoulderDrop * .8, std::clamp(y, 0., 1.)) / 2.6, width = x * halfWidth(*this, y) * u();
    return spine + Point{width, width * slope};
}

Point Actor::shoulder(double side) const { return at(side * .86, .13); }
// The root makes arms grow more slowly than the trunk: a `build` of 1.44 widens them by 1.2.
double Actor::armWidth() const { return u() * (face.man ? .84 : .72) * std::sqrt(build); }

// Runs along the neckline from left to right, down the right side, along the hem or skirt, and up
// the left side. The neckline must not be empty. Skirt points must run from right to left and are
// canvas positions, since they don't pass through `at`.
Shape Actor::covering(const Line& neckline, double hem, double loose, const Line& skirt) const {
    Line line;
    const LinePoint& end = neckline.back();
    // Covers the left shoulder at least as far outwards as the right one.
    if (end.x > -neckline.front().x) line.push_back(at(-end.x, end.y));
    for (const LinePoint& node : neckline) line.push_back({at(node.x, node.y), node.corner});
    constexpr double heights[] = {.14, .26, .38, .5, .64, .82, 1., 1.16};
    // Side points too close to the neckline's end or the hem are dropped. `toTheThroat` ends at
    // .14, so with a hem of 1 only the heights from .26 to .82 remain.
    const double from = neckline.back().y + .05, to = hem - .04;
    for (const double y : heights)
        if (y > from && y < to) line.push_back(at(loose, y));
    if (skirt.empty()) {
        line.push_back({at(loose, hem), corner});
        line.push_back({at(-loose, hem), corner});
    }
    line.insert(line.end(), skirt.begin(), skirt.end());
    for (const double y : std::views::reverse(heights))
        if (y > from && y < to) line.push_back(at(-loose, y));
    return blob(line);
}

Joints jointsOf(const Actor& who, const ArmPose& pose) {
    const Point from = who.shoulder(pose.side), wanted = who.neck() + pose.hand * who.u();
    // Both bones have the same length. The reach stops just short of two bones, so a hand placed
    // too far away is pulled back along its line and the root below stays real.
    const double bone = who.u() * (who.face.man ? 2.3 : 2.15) * pose.length, reach = std::min(distance(from, wanted), bone * 1.97), angle = angleOf(from, wanted);
    // Half the reach and one bone form a right triangle: a bone of 2 and a reach of 2.4 put the
    // elbow 1.6 off the line.
    const double out = std::sqrt(bone * bone - reach * reach / 4);
    // Of the two possible elbows, the one that lies farther outwards and lower looks natural.
    const Point middle = polar(from, angle, reach / 2), bends[] = {polar(middle, angle - pi / 2, out), polar(middle, angle + pi / 2, out)};
    const auto ease = [&](Point elbow) { return pose.bow * (.6 * pose.side * elbow.x + elbow.y); };
    return {from, ease(bends[0]) > ease(bends[1]) ? bends[0] : bends[1], polar(from, angle, reach)};
}

Hand handOf(const Actor& who, const ArmPose& pose) {
    const Joints bent = jointsOf(who, pose);
    const double angle = angleOf(bent.elbow, bent.wrist) + pose.turn;
    // The automatic side depends on whether the hand points right or left, because the upper side
    // changes when the hand turns over.
    const double thumb = pose.thumb != 0 ? pose.thumb : std::cos(angle) > 0 ? -1 : 1;
    return {polar(bent.wrist, angle, -who.u() * .08), angle, who.u() * (who.face.man ? 1.75 : 1.5), who.face.skin, thumb, .2};
}

void drawArm(Figure& p, const Actor& who, const ArmPose& pose) {
    const Joints bent = jointsOf(who, pose);
    Hand hand = handOf(who, pose);
    const bool gloved = pose.glove.a > 0;
    // This must come before `arm` is built, since the hand's drawing and the arm's skin both take
    // their colour from here.
    if (gloved) hand.skin = pose.glove;
    DressedArm arm{.joints = bent, .width = who.armWidth(), .skin = hand.skin,
                   .hand = pose.grasp == Grasp::open       ? openHand(hand)
                           : pose.grasp == Grasp::closed   ? fist(hand)
                           : pose.grasp == Grasp::pinching ? pinch(hand)
                                                            : Drawing([](cairo_t*) {}),
                   .cloth = sleeveOf(bent, pose.cloth, pose.side < 0), .covered = pose.sleeve, .cuff = pose.cuff, .flare = pose.flare};
    if (gloved) {  // the glove reaches above the elbow, where the bare arm or a sleeve comes out
        arm.width *= .85;
        arm.covered = .36;
        arm.cuff = mix(pose.glove, white, .3);
        arm.flare = .85;
        // Without a sleeve, the covered part above the glove stands for the bare upper arm, so it
        // takes the colour and weave of skin. With one, `pose.cloth` stays, but the fixed .36
        // replaces the sleeve's length.
        if (pose.sleeve == 0) arm.cloth = who.face.skin, arm.weave = matter::skin;
    }
    dressedArm(p, arm);
}

void body(Figure& p, const Actor& who) {
    {
        const Leaning leaning(p, who.face, who.tilt);
        const LargeHead large(p, who.face, headZoom);
        hairBehind(p, who.face, who.hair);
    }
    const double u = who.u(), thick = who.face.man ? .52 : .4;
    const Colour skin = who.face.skin, shade = inShade(skin);
    // The chin and the neck's pit shift against the lean, the pit farther, so the neck follows a
    // tilted head.
    const Point chin = who.face.centre + Point{-std::sin(who.tilt) * .8 - who.face.turn * .12, .8} * u, pit = who.neck();
    const auto at = [&](double x, double y) { return LinePoint(who.at(x, y)); };
    // Goes down the left side and up the right one; the sharp corners at the hips close the trunk
    // with a straight lower edge.
    Line outline{chin + Point{-thick, -.1} * u, pit + Point{-thick * 1.04, -.42} * u, at(-.62, .005), at(-.92, .05), at(-1, .14), at(-1, .26), at(-1, .38),
                 at(-1, .64), at(-1, .82),
                 {who.at(-1, 1), corner}, {who.at(1, 1), corner}, at(1, .82), at(1, .64), at(1, .38), at(1, .26), at(1, .14), at(.92, .05), at(.62, .005),
                 pit + Point{thick * 1.04, -.42} * u, chin + Point{thick, -.1} * u};
    p.add(matter::skin, blob(outline), along(who.at(-1, 0), who.at(1.1, .5), {{0, mix(skin, 0xfff0dc, .35)}, {.5, skin}, {1, mix(skin, shade, .45)}}),
          [&](cairo_t* c) {
        dab(between(chin, pit, .42), u * .9, u * .42, alpha(shade, .85), -.1)(c);  // the chin's shadow on the neck
        for (const double side : {-1., 1.}) {
            // Both streaks follow the line of the shoulder, so they tilt with it. The light one
            // lies just above the dark one, which makes a raised ridge.
            const double angle = angleOf(who.at(side * .12, .06), who.at(side * .8, .03));
            dab(who.at(side * .42, .075), u * .5, u * .05, alpha(shade, .6), angle)(c);
            dab(who.at(side * .42, .055), u * .5, u * .045, {0xfff4e4, .7}, angle)(c);
        }
        dab(pit + Point{0, u * .06}, u * .14, u * .1, alpha(shade, .55))(c);
        if (!who.face.man) dab(who.at(0, .3), u * .07, u * .42, alpha(shade, .6))(c);
    });
}

void head(Figure& p, const Actor& who, const Drawing& within) {
    const Leaning leaning(p, who.face, who.tilt);
    const LargeHead large(p, who.face, headZoom);
    if (who.hair.cut == Haircut::cropped || who.hair.cut == Haircut::bun) ears(p, who.face);
    face(p, who.face);
    hairBefore(p, who.face, who.hair);
    // Drawn last, over face and hair, and still within the head's lean and zoom.
    if (within) within(p.canvas);
}

// The discs round off the joints and match the strands' ends: for a width of 10, the strands are 7
// wide at the knee and the disc's radius is 3.5.
Shape leg(Point hip, Point knee, Point ankle, double width) {
    return together({disc(hip, width * .5), strand({hip, between(hip, knee, .5), knee}, width, width * .7), disc(knee, width * .35),
                     strand({knee, between(knee, ankle, .3), ankle}, width * .7, width * .42), disc(ankle, width * .21)});
}

void shoe(Figure& p, Point ankle, double angle, double length, const Hue& leather) {
    // x runs from the ankle towards the toe and y towards the sole. The sign flips for shoes that
    // point left, otherwise their soles would face upwards.
    const auto at = [&](double x, double y) { return LinePoint(polar(polar(ankle, angle, x * length), angle + pi / 2, y * length * (std::cos(angle) < 0 ? -1 : 1))); };
    p.add(matter::wax, blob({at(-.3, -.12), at(.1, -.2), at(.4, -.02), at(.86, .06), at(.9, .26), at(.3, .3), at(-.34, .28)}),
          across(at(0, -.2), at(.1, .3), leather));
}

}  // namespace art
