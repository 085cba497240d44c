/*
 * Paints a dancer in flat layers, where each p.add lies over what came before, so the order of
 * calls decides what hides what: shoes and body, skirt and pleats, bodice, sash, belt and collar,
 * then arms and the head with its crown. Most clothing is placed with who.at, in coordinates of
 * the torso, so it follows the pose, while the lower skirt uses fixed points. The arm poses are
 * set before the sash because one of its ends hangs from the lower wrist. The hands are painted by
 * dancersHand, since the poses ask for Grasp::none.
 */
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// A dancer's hand, whose fingers spread like a fan and bend back.
static Drawing dancersHand(const Hand& hand) {
    // The drawing runs after this function has returned, so it captures a copy of the hand; the
    // inner lambdas are used at once and may hold references.
    return [=](cairo_t* c) {
        const double size = hand.length * 1.3, back = -hand.thumb;
        const Colour skin = mix(hand.skin, 0xfff0dc, .14), line = alpha(mix(hand.skin * .66, 0x9c2c20, .3), .6);
        // Turns hand coordinates into points: x runs from the wrist along the hand, y across it
        // towards the thumb, both in units of size. A thumb of -1 flips y, so one set of numbers
        // serves both hands.
        const auto at = [&](double x, double y) { return LinePoint(polar(polar(hand.wrist, hand.angle, x * size), hand.angle + pi / 2,
              y * hand.thumb * size)); };
        // The wider dark stroke goes first and shows as an outline of .15 width on either side of
        // the skin.
        const auto finger = [&](const Line& bones, double width) {
            drawn(curve(bones), line, width * 1.3)(c);
            drawn(curve(bones), skin, width)(c);
        };
        // Finger 0, next to the thumb, is drawn last and so lies on top. The lean away from the
        // thumb is -.2, .1, .4 and .7 radians for fingers 0 to 3, and the last bone bends .8
        // further back.
        for (int i = 3; i >= 0; --i) {
            const double angle = hand.angle + back * (i * .3 - .2);
            const Point root = at(.44, .15 - i * .1), middle = polar(root, angle, size * .3);
            finger({root, middle, polar(middle, angle + back * .8, size * .32)}, size * .12);
        }
        // The palm comes after the fingers to cover their roots at .44, and the thumb after the
        // palm so that it crosses it.
        painted(blob({at(-.06, -.12), at(.2, -.2), at(.46, -.22), at(.54, 0), at(.46, .2), at(.2, .18), at(-.06, .12)}), skin)(c);
        finger({at(.14, .16), at(.36, .34), at(.56, .28)}, size * .13);
    };
}

// A dancer in gold, velvet and batik, with a flying sash.
void courtDancer(Figure& p) {
    constexpr Hue batik{0xffc070, 0x9a3a18, 0x3a1008}, velvet{0x7af0d0, 0x0a9a84, 0x03403c}, sash{0xffa0c0, 0xe02060, 0x6a0830};
    Actor who{.face = {.centre = {-14, -338}, .size = 22, .skin = 0xd89860, .blush = 0xe05a48, .lips = 0xd01c30, .iris = 0x4a2410, .lidColour = 0xc8782c,
                       .eyeSize = .9, .skull = Skull::slender, .chin = .1, .mood = Mood::laughing,
                       .turn = -.2, .wing = 2},
              .hair = {hairHue::black, Haircut::bun, 0}, .tilt = .24, .hips = {1.7, 4.7}, .shoulderDrop = .5, .spineBow = -.7, .build = 1.32};
    for (const auto& [ankle, angle] : {std::pair{Point{50, -8}, .3}, {Point{-50, -10}, pi - .3}}) shoe(p, ankle, angle, 30, {0xfff4b0, 0xffb828, 0x9a500c});
    body(p, who);
    // The skirt is wound tightly round her legs, with its pleats in front.
    p.add(matter::silk, who.covering({{-1.03, .8}, {0, .9}, {1.03, .8}}, 1.2, 1.06,
          {{66, -150}, {64, -80}, {76, -8, corner}, {26, -3}, {-24, -6}, {-76, -14, corner}, {-54, -92}, {-24, -150}}),
          across({-60, -190}, {76, -40}, batik), [&](cairo_t* c) {
              // Odd rows shift by 10, half the spacing of 20, so the motifs are staggered.
              for (int row = 0; row < 14; ++row)
                  for (int i = 0; i < 8; ++i) {
                      const Point at{-72 + i * 20. + row % 2 * 10, -206 + row * 15.};
                      drawn(disc(at, 5.4), {0xffd890, .75}, 1.5)(c);
                      painted(star(at, 4, 4.6, 1.5), {0xffd890, .8})(c);
                  }
              for (const double x : {-14., 34.}) drawn(curve({{24, -190}, {x + 10, -100}, {x * 1.6 - 12, -14}}), alpha(batik.deep, .55), 7)(c);
          });
    // Counts down so that each pleat overlaps the one to its right. Hems are 24 wide and 15.3
    // apart, which leaves an overlap of 8.7.
    for (const int i : {2, 1, 0}) {
        const double x = i * 9.;
        p.add(matter::silk, blob({{who.at(-.1, .92), corner}, {who.at(.3, .92), corner}, {14 + x * .9, -110}, {x * 1.7 - 4, -5, corner},
              {-28 + x * 1.7, -7, corner}, {x * .9 - 4, -110}}),
              across({0, -100}, {40, -80}, {0xfff0c0, 0xe8a850, 0x8a4418}));
    }
    p.add(matter::silk, who.covering(toTheThroat, 1.02, 1.05), across(who.at(-1, .1), who.at(1.2, .8), velvet), [&](cairo_t* c) {
        for (int row = 0; row < 9; ++row)
            for (const double x : {-.75, -.25, .25, .75}) painted(star(who.at(x + row % 2 * .25, .12 + row * .1), 4, 4.4, 1.4), {0xffe890, .8})(c);
    });
    p.add(matter::cast(metal::gold), strand({who.at(-.3, .02), who.at(0, .5), who.at(.05, 1)}, 7, 7));
    const ArmPose high{.side = 1, .hand = {3.6, -2.1}, .turn = -.5, .grasp = Grasp::none, .sleeve = .9, .cloth = velvet, .cuff = 0xffc83a, .thumb = -1, .length = 1.18},
        low{.side = -1, .hand = {-4.5, .6}, .turn = .35, .grasp = Grasp::none, .sleeve = .9, .cloth = velvet, .cuff = 0xffc83a, .thumb = 1, .length = 1.18};
    // The sash runs from her waist over one wrist.
    const Point wrist = jointsOf(who, low).wrist;
    // Draws one loose end of the sash, tapering from root to tip. The darker crease is the same
    // path lowered by 14% of the root width, 2.8 for a root of 20.
    const auto flies = [&](const Line& path, double root, double tip) {
        Line fold = path;
        for (LinePoint& at : fold) at.y += root * .14;
        p.add(matter::silk, strand(path, root, tip), along(path.front(), path.back(), {{0, sash.light}, {.35, sash.body}, {.65, sash.light}, {1, sash.body}}), drawn(curve(fold), alpha(sash.deep, .6), 2.4));
    };
    flies({who.at(.8, .92), who.at(1.4, .8), who.at(2, .86), who.at(2.7, .7)}, 20, 5);
    flies({who.at(.8, .92), who.at(1.3, 1.02), who.at(1.8, 1.16), who.at(2.5, 1.12)}, 17, 4);
    // The middle point is pushed 34 down so the sash sags between waist and wrist. It goes in
    // before the arms, so the forearm and bangles cover its end.
    ribbon(p, {who.at(-.9, .92), between(who.at(-1, .9), wrist, .5) + Point{-4, 34}, wrist + Point{6, 4}}, 14, sash.body);
    flies({wrist + Point{0, 2}, wrist + Point{-6, 34}, wrist + Point{10, 66}, wrist + Point{-10, 104}}, 15, 5);
    // The belt has to follow the sash, as it hides where the ends start at the waist.
    p.add(matter::cast(metal::gold), strand({who.at(-1.06, .88), who.at(0, .96), who.at(1.06, .88)}, 13, 13));
    p.add(matter::gem, oval(who.at(0, .95), 8, 7), 0xff2a4a);
    for (int row = 1; row >= 0; --row)
        p.add(matter::cast(metal::gold), strand({who.at(-.6, .02 + row * .02), who.at(0, .12 + row * .08), who.at(.6, .02 + row * .02)}, 8, 8),
              row == 1 ? Paint(0xff5a6a) : white);
    for (const ArmPose& pose : {low, high}) {
        const Joints arms = jointsOf(who, pose);
        drawArm(p, who, pose);
        p.add(matter::skin, dancersHand(handOf(who, pose)));
        // Each band is a short wire square to the bone, at fraction t of its length. Comparing t
        // with .5 exactly works because it is the same literal, and picks the wider band for the
        // upper arm. The local across hides the paint function of that name in this loop.
        for (const auto& [a, b, t] : {std::tuple{arms.shoulder, arms.elbow, .5}, {arms.elbow, arms.wrist, .88}, {arms.elbow, arms.wrist, 1.}}) {
            const double across = angleOf(a, b) + pi / 2, half = t == .5 ? 10 : 7;
            p.add(matter::cast(metal::gold), wire({polar(between(a, b, t), across, half), polar(between(a, b, t), across, -half)}, t == .5 ? 10 : 5));
        }
    }
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), leaf(who.at(side * .4, .03), who.at(side * 1.3, .1), 12));
    // The callback ignores the context it is given and adds whole shapes to the figure. Its
    // coordinates go through onHead, so the crown keeps to the face's pose.
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
        for (const double side : {-1., 1.})
            p.add(matter::cast(metal::gold), blob({{at(side * .9, -.7), corner}, at(side * 1.4, -1.1), {at(side * 1.7, -1.9), corner},
                  at(side * 1.2, -1.7),
                                                   {at(side * .7, -1.3), corner}}));
        p.add(matter::cast(metal::gold), blob({{at(-1.1, -.56), corner}, at(-.5, -.86), at(.5, -.86), {at(1.1, -.56), corner}, at(1.06, -1.2), at(.6, -1.6),
                                               {at(.34, -1.7), corner}, at(.2, -2.2), {at(0, -2.8), corner},
                                               at(-.2, -2.2), {at(-.34, -1.7), corner}, at(-.6, -1.6), at(-1.06, -1.2)}));
        // The square of i lowers the outer gems along the curve of the crown: bases run from -.9
        // in the middle to -.74 at the ends. For negative odd i, i % 2 is -1, which still counts
        // as true, so the colours are symmetrical.
        for (int i = -2; i <= 2; ++i)
            p.add(matter::gem, leaf(at(i * .36, -.9 + i * i * .04), at(i * .36, -1.4 + i * i * .06), 5), i % 2 ? 0xff2a4au : 0x14c8a0u);
        for (int i = 0; i < 6; ++i) p.add(matter::petal, disc(at(1.12 + i % 2 * .06, -.3 + i * .3), 4.6), 0xfffaf0);
        blossom(p, at(1.12, -.46), 9, 0xff5a7a);
    });
}

}  // namespace art::greeter
