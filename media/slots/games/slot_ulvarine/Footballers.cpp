/*
 * Draws two footballers in lively poses: a striker from the chest up with a raised fist, and a
 * goalkeeper at full length. The goalkeeper is described once, in body coordinates around his
 * belt, and each caller hands in a function that places these joints in its picture. So one body
 * serves both the frames of the dive and the fixed leap with the ball. What is added later lies in
 * front, which makes the order of the calls part of the drawing.
 */
#include "media/paint/Text.h"
#include "media/parts/Actor.h"
#include "media/parts/Beards.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

static void shortHair(Figure& figure, Point head, double size, Colour dark, Colour light) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), head); };
    figure.add(matter::fur, laid(blob("-1.02,-.1 | -1.12,-.9 -.6,-1.52 .3,-1.62 1.05,-1.05 1.02,-.1 | .82,-.72 | 0,-.86 -.82,-.72 |")), dark);
    // Five locks, from x = -.75 to .57, each leaning .45 to the right. The term with x squared
    // makes the tips highest near the middle: -1.80 at x = -.09, but -1.55 at x = -.75.
    for (double x = -.75; x < .7; x += .33)
        lock(figure, {head + Point{x, -.85} * size, head + Point{x + .45, -1.8 + x * x * .45} * size, size * .24, -size * .12, dark, light});
}

void striker(Figure& figure, double phase) {
    const Face him{.centre = {66, 46}, .size = 22, .skin = 0xe0a070, .iris = 0x6a3c18, .eyeSize = .88, .closed = moment(phase, .5, .25),
                   .smile = 1, .man = true, .turn = glance(.3, phase), .wry = .5};
    // Elbow, wrist, fist and cuff share this offset while the shoulder stays, so the arm pumps
    // without coming away from the shirt.
    const double lift = -5 * pulse(phase, 3);
    const Paint shirt = down(76, 130, {0xff4c44, 0xc00c28});
    const Point wrist{126, 49 + lift};
    figure.add(matter::skin, all({arm({{108, 92}, {130, 82 + lift}, wrist}, 19, him.skin), fist({wrist, -pi / 2, 27, him.skin, -1})}));
    figure.add(matter::cloth, plate(118, 51 + lift, 17, 7, 2), white);
    neck(figure, him, 92, 11);
    figure.add(matter::silk, blob("12,128 | 16,100 34,85 54,79 | 66,94 | 78,79 | 98,81 113,77 | 123,98 | 108,108 | 108,128 |"), shirt, [](cairo_t* c) {
        for (const double x : {30., 88.}) painted(plate(x, 76, 11, 56), {0xffffff, .92})(c);
        drawn(curve("53,78 | 66,95 | 79,78"), white, 7)(c);
        drawn(curve("112,76 123,99"), white, 7)(c);
        painted(lettering("10", {typeface::heavy, 27}, {65, 114}), 0xffe048)(c);
    });
    {
        // The block bounds the life of `head`. The parts of the head belong inside it, and the
        // outline after it.
        const LargeHead head(figure, him, 1.05, .2);
        for (const double side : {-1., 1.}) figure.add(matter::skin, oval({66 + side * 22.5, 48}, 4, 6.5), him.skin);
        face(figure, him);
        trimmedBeard(figure, him, hairHue::black);
        shortHair(figure, him.centre, him.size, 0x1c1018, 0x64403c);
    }
    figure.outline({0x24080c, .95});
}

// The goalkeeper, upright, with his belt at (0, 0). `stretch` 0: crouched on his toes, with spread arms; 1: stretched
// out.
static void keeper(Figure& figure, const std::function<Point(Point)>& place, double stretch, double size) {
    // Blends the two poses, mirrors x by `side` and only then places the joint. At stretch .5 the
    // right wrist lies midway between (62, -54) and (19, -98), at (40.5, -76).
    const auto at = [&](Point ready, Point flying, double side) {
        const Point joint = between(ready, flying, stretch);
        return place({joint.x * side, joint.y});
    };
    const Colour skin = 0xf4b888, navy = 0x1c2448;
    const Point chest = place({0, -34});
    constexpr Colour jerseyGreen = 0xb8e818;
    const Paint jersey = around(chest - Point{10, 14} * size, 60 * size, {0xf0ff90, 0xb8e818, 0x608c08});
    for (const double side : {-1., 1.}) {
        // The flying pose contains `side`, so the legs differ in the air: one foot is drawn up to
        // (14, 56) while the other stretches to (-4, 88). In the crouch they mirror each other.
        const Point hip = at({11, 0}, {8, 4}, side), knee = at({25, 30}, {13 + side * 13, 38 - side * 6}, side),
                    foot = at({21, 63}, {9 + side * 5, 72 - side * 16}, side), toe = at({36, 68}, {13 + side * 5, 84 - side * 16}, side);
        // The difference of two placed points keeps the direction of the shift and drops the
        // position, so the calf bulges outwards at whatever angle the body lies.
        const Point calf = between(knee, foot, .42) + (place({side * 3, 0}) - place({0, 0}));
        figure.add(matter::skin, all({arm({hip, knee, between(knee, foot, .3)}, 28 * size, skin), painted(disc(knee, 9.5 * size), mix(skin, white, .14))}));
        figure.add(matter::cloth, together({strand({between(knee, foot, .16), calf}, 18 * size, 20 * size), strand({calf, foot}, 20 * size, 12 * size)}), jersey,
                   drawn(curve({between(knee, foot, .14), between(knee, foot, .24)}), navy, 22 * size));
        shoe(figure, foot, angleOf(foot, toe), 23 * size, {0x7080b8, 0x202850, 0x080c20});
        figure.add(matter::cloth, strand({place({side * 8, -8}), hip, between(hip, knee, .74)}, 27 * size, 31 * size), navy,
                   drawn(curve({between(hip, knee, .1) + Point{side * 7, 0} * size, between(hip, knee, .74) + Point{side * 9, 0} * size}), jerseyGreen, 3 * size));
    }
    const auto reach = [&](double side) {
        const Point shoulder = at({21, -46}, {17, -46}, side), elbow = at({46, -28}, {31, -70}, side), wrist = at({62, -54}, {19, -98}, side);
        const double angle = angleOf(elbow, wrist);
        const Point hand = polar(wrist, angle, 10 * size);
        figure.add(matter::cloth, together({disc(shoulder, 11 * size), strand({shoulder, between(shoulder, elbow, .5), elbow}, 23 * size, 18 * size),
                disc(elbow, 9 * size),
                                            strand({elbow, between(elbow, wrist, .35), wrist}, 18 * size, 12 * size)}), jersey,
                   drawn(curve({between(elbow, wrist, .8), between(elbow, wrist, .96)}), navy, 20 * size));
        std::vector<Shape> glove{oval(hand, 14 * size, 13 * size, angle)}, ribs;
        for (int finger = -2; finger <= 2; finger++) {
            const Point tip = polar(hand, angle + finger * .42, (finger == -2 || finger == 2 ? 21 : 26) * size);
            glove.push_back(wire({hand, tip}, 8.6 * size));
            ribs.push_back(curve({between(hand, tip, .5), tip}));
        }
        figure.add(matter::wax, together(glove), white, all({painted(disc(hand, 8 * size), 0xff6414), drawn(together(ribs), {0xff6414, .8}, 2 * size)}));
    };
    // One arm is drawn before the torso and the other at the very end, so the first passes behind
    // body and head and the second in front.
    reach(-1);
    figure.add(matter::skin, strand({place({0, -46}), place({0, -64})}, 15 * size, 13 * size), skin * .86);
    figure.add(matter::silk, blob({place({0, -56}), place({16, -56}), place({27, -46}), place({22, -22}), {place({19, 2}), corner}, {place({-19, 2}), corner},
                                   place({-22, -22}), place({-27, -46}), place({-16, -56})}),
               jersey, all({painted(facet({place({-30, -38}), place({0, -26}), place({30, -38}), place({30, -28}), place({0, -16}), place({-30, -28})}),
                       navy),
                            drawn(together({curve({place({-16, -12}), place({-6, -4})}), curve({place({17, -14}), place({8, -4})}),
                                            curve({place({-20, -50}), place({-12, -44})})}),
                                  {0x486c08, .6}, 2 * size)}));
    const Face him{.centre = place({0, -75}), .size = 17 * size, .skin = skin, .iris = 0x3c78b0, .eyeSize = .9, .smile = .9, .man = true,
                   .jaw = 1.1, .turn = .3,
                   .frown = .2, .wry = .3};
    for (const double side : {-1., 1.}) figure.add(matter::skin, oval(onHead(him, side * 1.02, .1), him.size * .2, him.size * .3), skin);
    face(figure, him);
    trimmedBeard(figure, him, hairHue::brown);
    shortHair(figure, him.centre, him.size, 0x8a3c10, 0xf09838);
    reach(1);
}

void keeperDives(cairo_t* c, int frame) {
    // Frames run from 0 to diveFrames - 1 and give t from 0 to 1, so diveFrames must be at least
    // 2. The power of .55 makes him tip over early: at t = .25 the lean is already .61, where a
    // steady turn would give .28.
    const double t = double(frame) / (diveFrames - 1), lean = lerp(-.1, 1.42, std::pow(t, .55));
    // The goalkeeper flies past the middle target, then over the low targets, and stays inside the goal.
    const Point belt{lerp(91, 120, t), 110 - 16 * t};
    // The back bends, so that hands and feet are higher than the belt.
    const auto arched = [&](double y) { return lean + .3 * t * y / 80; };
    if (frame == 0) painted(oval({91, 176}, 44, 7), {0x021804, .45})(c);
    Figure figure(c, Size{300, 190});
    // x runs across the body and -y along it, towards the head. The factor .9 scales the distances
    // between the joints, and the size of .9 the thickness of the limbs, which `place` does not
    // affect; change both together.
    keeper(figure, [&](Point joint) { return belt + (dial(arched(joint.y) + pi / 2, joint.x) + dial(arched(joint.y), -joint.y)) * .9; }, smooth(0, .6, t),
           .9);
    figure.outline({0x0c1424, .95});
    figure.canvas.put(c);
}

void keeperInTheAir(Figure& figure) {
    // A fixed lean without the arch of the dive, fully stretched. The point between the wrists
    // falls near (135, 40), so the ball, drawn last, lies in front of the fingers.
    keeper(figure, [](Point joint) { return Point{72, 80} + (dial(1.0 + pi / 2, joint.x) + dial(1.0, -joint.y)) * .76; }, 1, .8);
    football(figure, {157, 22}, 16, white, 0x1c2038);
}

}  // namespace art::slot_ulvarine
