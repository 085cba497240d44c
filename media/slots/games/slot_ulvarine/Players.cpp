/*
 * Draws the two footballers, the striker as an animated symbol and the goalkeeper in any pose
 * between crouching and flying. The keeper's joints are given around his belt, and the caller
 * passes a function that puts them into the picture, so one body serves both the frames of the
 * dive and the still figure. Both players share the same hair, which is measured in head sizes.
 */
#include "media/paint/Text.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

static void shortHair(Figure& figure, Point head, double size, Colour dark, Colour light) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), head); };
    figure.add(matter::fur, laid(blob("-1.02,-.1 | -1.12,-.9 -.6,-1.52 .3,-1.62 1.05,-1.05 1.02,-.1 | .82,-.72 | 0,-.86 -.82,-.72 |")), dark);
    // Five locks start at x -.75, -.42, -.09, .24 and .57, and all lean to the same side. The
    // square of x lowers the outer tips: they reach 1.55 head sizes up at the left end, but 1.8
    // near the middle.
    for (double x = -.75; x < .7; x += .33)
        lock(figure, {head + Point{x, -.85} * size, head + Point{x + .45, -1.8 + x * x * .45} * size, size * .24, -size * .12, dark, light});
}

void striker(Figure& figure, double phase) {
    const Face him{.centre = {66, 46}, .size = 22, .skin = 0xe0a070, .iris = 0x6a3c18, .eyeSize = 1.05, .closed = moment(phase, .5, .25),
                   .smile = 1, .man = true, .turn = glance(.3, phase), .wry = .5};
    // Negative is upwards. Elbow, wrist and wristband all add this value; a part without it would
    // come off the moving arm.
    const double cheer = -5 * pulse(phase, 3);
    const Paint shirt = down(76, 130, {0xff4c44, 0xc00c28});
    const Point wrist{126, 49 + cheer};
    // Arm and neck come before the shirt, which covers the shoulder and the base of the neck.
    figure.add(matter::skin, all({arm({{108, 92}, {130, 82 + cheer}, wrist}, 19, him.skin), fist({wrist, -pi / 2, 27, him.skin, -1})}));
    figure.add(matter::cloth, plate(118, 51 + cheer, 17, 7, 2), white);
    neck(figure, him, 92, 11);
    figure.add(matter::silk, blob("12,128 | 16,100 34,85 54,79 | 66,94 | 78,79 | 98,81 113,77 | 123,98 | 108,108 | 108,128 |"), shirt, [](cairo_t* c) {
        for (const double x : {30., 88.}) painted(plate(x, 76, 11, 56), {0xffffff, .92})(c);
        drawn(curve("53,78 | 66,95 | 79,78"), white, 7)(c);
        drawn(curve("112,76 123,99"), white, 7)(c);
        painted(lettering("10", {typeface::heavy, 27}, {65, 114}), 0xffe048)(c);
    });
    // The ears go before the face, so that it covers their inner halves.
    for (const double side : {-1., 1.}) figure.add(matter::skin, oval({66 + side * 22.5, 48}, 4, 6.5), him.skin);
    face(figure, him);
    shortHair(figure, him.centre, him.size, 0x1c1018, 0x64403c);
    figure.outline({0x24080c, .95});
}

// Around his belt, upright. `stretch` 0: crouched, arms wide; 1: at full length.
static void keeper(Figure& figure, const std::function<Point(Point)>& place, double stretch, double size) {
    // Blends the two poses first and mirrors x afterwards. A flying pose may itself depend on the
    // side, which makes the legs uneven: at full stretch the knees are at {24, 32} and {-2, 40}.
    // Since `place` moves points but not widths, the caller must pass a `size` that suits its
    // scale.
    const auto at = [&](Point ready, Point flying, double side) {
        const Point joint = between(ready, flying, stretch);
        return place({joint.x * side, joint.y});
    };
    const Paint jersey = Paint(0xc8f820), skin = Paint(0xf4b888);
    for (const double side : {-1., 1.}) {
        const Point hip = at({10, 4}, {8, 4}, side), knee = at({34, 34}, {13 + side * 11, 36 - side * 4}, side),
                    foot = at({38, 70}, {9 + side * 5, 68 - side * 12}, side);
        figure.add(matter::skin, strand({hip, knee}, 18 * size, 14 * size), skin);
        figure.add(matter::cloth, together({strand({knee, foot}, 14 * size, 10 * size), disc(knee, 7 * size)}), jersey);
        figure.add(matter::lacquered, wire({foot, at({50, 74}, {13 + side * 5, 80 - side * 12}, side)}, 11 * size), 0xff4c28);
        // The shorts cover the upper 68 % of each thigh, so they have to follow the leg.
        figure.add(matter::cloth, strand({place({side * 6, -4}), between(hip, knee, .68)}, 23 * size, 21 * size), 0x1c2448);
    }
    for (const double side : {-1., 1.}) {
        const Point shoulder = at({17, -44}, {16, -46}, side), elbow = at({42, -30}, {30, -68}, side), wrist = at({58, -50}, {17, -94}, side);
        // The hand lies 8 beyond the wrist in the direction of the forearm, and so the glove turns
        // with the arm.
        const Point hand = polar(wrist, angleOf(elbow, wrist), 8 * size);
        // A bent elbow with its pad, and a cuff.
        figure.add(matter::cloth, strand({shoulder, between(shoulder, elbow, .5), elbow}, 20 * size, 14 * size), jersey);
        figure.add(matter::cloth, strand({elbow, between(elbow, wrist, .35), wrist}, 15 * size, 10 * size), jersey,
                   drawn(curve({between(elbow, wrist, .86), between(elbow, wrist, .98)}), 0x1c2448, 16 * size));
        figure.add(matter::cloth, oval(elbow, 7.4 * size, 6 * size, angleOf(shoulder, wrist)), 0x1c2448);
        std::vector<Shape> glove{disc(hand, 8.5 * size)};
        for (int finger = -2; finger <= 2; finger++) glove.push_back(wire({hand, polar(hand, angleOf(elbow, wrist) + finger * .42, 15 * size)}, 5 * size));
        figure.add(matter::wax, together(glove), white, painted(disc(hand, 5 * size), 0xff6414));
    }
    // The shirt comes after the limbs to hide the shoulders and the waist of the shorts. Only the
    // two points of the hem are sharp corners.
    figure.add(matter::silk, blob({place({0, -53}), place({20, -48}), place({20, -24}), {place({17, 0}), corner}, {place({-17, 0}), corner},
                                   place({-20, -24}), place({-20, -48})}),
               jersey, all({painted(facet({place({-22, -34}), place({0, -22}), place({22, -34}), place({22, -25}), place({0, -13}),
                                           place({-22, -25})}), 0x1c2448)}));
    const Face him{.centre = place({0, -66}), .size = 13 * size, .skin = 0xf4b888, .eyeSize = 1.15, .smile = .1, .man = true, .turn = -.2, .frown = .9};
    face(figure, him);
    shortHair(figure, him.centre, him.size, 0x8a3c10, 0xf09838);
}

void keeperDives(cairo_t* c, int frame) {
    // `frame` runs from 0 to diveFrames - 1, so t goes from 0 to 1, and there must be more than
    // one frame. The power makes him tip over early: at t .25 the lean is already .66 of its final
    // 1.42.
    const double t = double(frame) / (diveFrames - 1), lean = 1.42 * std::pow(t, .55);
    const Point belt{150 - 34 * t, 102 - 14 * t};  // over the low targets, whose numbers stay in sight, and within the post
    const auto arched = [&](double y) { return lean + .3 * t * y / 80; };  // the back bends, hands and feet are highest
    // The shadow belongs only to the first frame, where he still stands. It is painted straight on
    // the target, so the outline does not run around it.
    if (frame == 0) painted(oval({150, 180}, 56, 7), {0x021804, .4})(c);
    Figure figure(c, Size{300, 190});
    // Turns x and y of a joint into two steps at right angles, both tilted by the lean at that
    // height. In frame 0 the lean is 0 and he is upright.
    keeper(figure, [&](Point joint) { return belt + dial(arched(joint.y) + pi / 2, joint.x) + dial(arched(joint.y), -joint.y); }, smooth(0, .6, t), 1);
    figure.outline({0x0c1424, .95});
    // The figure has a canvas of its own, which must be put on the target after the outline is
    // done.
    figure.canvas.put(c);
}

void keeperInTheAir(Figure& figure) {
    // Distances shrink to .76 but limbs only to .8, so he looks slightly sturdier here than in the
    // dive. The lean is fixed, and the back does not bend.
    keeper(figure, [](Point joint) { return Point{72, 80} + (dial(1.0 + pi / 2, joint.x) + dial(1.0, -joint.y)) * .76; }, 1, .8);
    football(figure, {157, 22}, 16, white, 0x1c2038);
}

}  // namespace art::slot_ulvarine
