// The peacock. Its whole fan is always visible, and each eye on the fan is a small lamp.
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void peacockEye(Figure& figure, Point middle, double angle, double size) {
    // Every layer is an oval on the feather's axis. A negative shift goes against the angle, which
    // for the fan means towards the root, so the inner layers sit lower and lower: the last one,
    // at -.3, is 3 units off the middle for a size of 10.
    const auto ovalAt = [&](double out, double rx, double ry) { return oval(middle + dial(angle, out * size), rx * size, ry * size, angle); };
    figure.add(matter::feather, together({ovalAt(-.1, 1.16, 1.4), leaf(middle - dial(angle, 2.6 * size), middle + dial(angle, 1.6 * size), size)}),
               around(middle, size * 1.8, {0xe8ff70, 0x80e048, 0x18a060}));
    figure.add(matter::enamel, ovalAt(-.04, .92, 1.1), around(middle, size * 1.2, {0xfff080, 0xffb020, 0xd87010}));
    figure.add(matter::gem, ovalAt(-.12, .68, .8), 0x20e8f0, painted(ovalAt(-.26, .44, .52), 0x2020b0));
    figure.mark(ovalAt(-.3, .14, .2), 0xffe890);
}

// A fan whose feathers reach from the root to an oval.
struct Fan {
    // All feathers start at root. The rim is part of an oval around middle, which need not lie at
    // the root.
    Point root, middle;
    // The first two are the radii of the rim. eye is the size of the outermost eyes, and the width
    // and spacing of the feathers follow from it.
    double halfWidth, halfHeight, eye;
    int rows;
    double step;  // distance between two rows of eyes, as a share of the way from root to rim
};

static void fan(Figure& figure, const Fan& fan, double phase) {
    Line rim;
    // Angle 0 is the top of the oval. The steps give 31 points from -2.25 to 2.25, about 129
    // degrees to each side, and leave the bottom open. The limit of 2.26 gives rounding errors
    // some room, so that the last point is not lost.
    for (double angle = -2.25; angle < 2.26; angle += .15) rim.push_back(fan.middle + Point{fan.halfWidth * std::sin(angle), -fan.halfHeight * std::cos(angle)});
    bool bright = false;
    for (const Point tip : placesAlong(rim, fan.eye * .8)) {
        // Bright feathers reach .97 of the way to the rim and the darker ones .94, which gives the
        // fan a jagged edge.
        bright = !bright;
        figure.add(matter::feather, leaf(fan.root, between(fan.root, tip, bright ? .97 : .94), fan.eye * .62),
                   along(fan.root, tip, bright ? Tones{0x084c50, 0x10a880, 0xb0f050} : Tones{0x063c48, 0x0c8878, 0x58d858}));
    }
    for (int row = 0; row < fan.rows; row++) {
        // Row 0 is the outermost, and later rows lie over it. The standing peacock has five rows
        // at shares .93, .785, .64, .495 and .35, with sizes from 9.4 down to about 4.9. Both
        // values must stay above zero, so there can be at most nine rows, and fewer with a large
        // step.
        const double share = .93 - row * fan.step, size = fan.eye * (1 - row * .12);
        Line places;
        for (const Point at : rim) places.push_back(between(fan.root, at, share));
        // The rim is spaced anew for each row, because the shrunken points would crowd together
        // while the distance has to suit the size of the eyes.
        places = placesAlong(places, size * 2.75);
        // Odd rows put their eyes halfway between two places, so they have one eye fewer and must
        // stop before the last place. Adding on the left, and not subtracting from size(), keeps
        // an empty list from wrapping around.
        for (size_t i = 0; i + row % 2 < places.size(); i++) {
            const Point at = row % 2 ? between(places[i], places[i + 1], .5) : places[i];
            // dial counts its angles from straight up, angleOf from the x axis; the quarter turn
            // converts one into the other, so that the eye points away from the root.
            const double angle = angleOf(fan.root, at) + pi / 2;
            peacockEye(figure, at, angle, size);
            // The first pulse is common to the fan, the second runs .17 further for each eye along
            // the row, so neighbours flash at different moments.
            figure.shine(at - dial(angle, size * .2), size * 1.2, {0xfff0b0, .8 * pulse(phase) * pulse(phase + .17 * double(i), 2)});
        }
    }
}

// The peacock's head, around (0, 0) and 48 units wide.
static void head(Figure& figure, double phase) {
    // Five crest feathers, 42, 40 and 38 units long from the middle outwards. For i = -1 the
    // remainder is -1, which still counts as true, so the colours are the same on both sides.
    for (int i = -2; i <= 2; i++) {
        const double angle = i * .37 + .05 * swing(phase, 2);
        const Point tip = dial(angle, 42 - std::abs(i) * 2);
        figure.add(matter::cast(metal::gold), wire({dial(angle, 12), tip}, 1.8));
        figure.add(matter::gem, leaf(tip - dial(angle, 4), tip + dial(angle, 13), 5.4), i % 2 ? 0xffc828 : 0x20d8f8);
        figure.mark(disc(tip + dial(angle, 3), 2), i % 2 ? 0xd03010 : 0x1828a8);
    }
    figure.add(matter::feather, blob("0,-21 15,-17 24,-3 18,13 0,21 -18,13 -24,-3 -15,-17"), around({-8, -14}, 42, {0xb8f8ff, 0x48c0ff, 0x2060f0}),
               all({dab({-15, 11}, 8, 6, {0xff70b0, .8}), dab({15, 11}, 8, 6, {0xff70b0, .8})}));
    for (const double side : {-1., 1.}) {
        livelyEye(figure, {side * 10.4, -1}, 8.6, 0xd07010, 0x28b8e8, {.06, .1}, .14 + .8 * moment(phase, .5, .3));
        for (const double angle : {.5, .9, 1.3})  // lashes
            figure.mark(strand({Point{side * 10.4, -1} + dial(side * angle, 8.8), Point{side * 10.4, -2.4} + dial(side * (angle + .1), 14)}, 2.4, .8), 0x101048);
        // The second pair of angles is the first one mirrored: an angle a on the left becomes -pi
        // - a on the right, so -.95 pi turns into -.05 pi.
        figure.mark(drawn(arc({side * 10.4, -1}, 9.2, side < 0 ? -pi * .95 : -pi * .75, side < 0 ? -pi * .25 : -pi * .05), 0x101048, 1.8));
    }
    figure.add(matter::horn, blob("-6,6 | 0,3.4 6,6 | 4,13 0,19 -4,13"), around({-2, 6}, 15, {0xfff0a0, 0xffb828, 0xd87010}));
    figure.mark(drawn(curve("-4.4,9.6 0,11.6 4.4,9.6"), 0x883808, 1.1));
    figure.add(matter::gem, leaf({0, -19}, {0, -10}, 3), 0xff2858);
}

// The peacock from the crest at y 92 down to the feet at 366, with the head at (75, 134).
static void body(Figure& figure, double phase) {
    // The legs start at y 306, inside the body, which ends at 314 and is added later, so it hides
    // the joints.
    for (const double side : {-1., 1.}) {
        figure.add(matter::horn, wire({{75 + side * 13, 306}, {75 + side * 14, 352}, {75 + side * 24, 362}}, 5.4), 0xf0b040);
        figure.add(matter::horn, wire({{75 + side * 14, 352}, {75 + side * 4, 363}}, 4.6), 0xf0b040);
    }
    for (const double side : {-1., 1.})
        for (int i = 4; i >= 0; i--) {
            // The lowest feather is drawn first and the upper ones overlap it. At rest, on the
            // right side, i = 4 runs from (99, 234) to (105, 330) and i = 0 from (99, 222) to
            // (129, 290).
            const Point wing{75 + side * 24, 222. + i * 3};
            const Point tip = wing + Point{side * (30 - i * 6 + 5 * pulse(phase, 2)), 68. + i * 7};
            feather(figure, {wing, tip, 9, i % 2 ? 0x086878 : 0xb86010, i % 2 ? 0x60f0d0 : 0xffe080, side * -3});
        }
    figure.add(matter::feather, blob("66,138 84,138 85,160 90,188 105,214 110,248 100,288 75,314 50,288 40,248 45,214 60,188 65,160"),
               along({40, 180}, {112, 210}, {0x50d8ff, 0x1870ff, 0x2028b8}),
               plumage({20, 130}, {126, 334}, 9, 8, [](Point at) { return mix(mix(0x48d0ff, 0x2060f8, smooth(30, 120, at.x + (at.y - 200) * .2)), 0x18c8a0,
                       smooth(226, 312, at.y)); }));
    figure.shine(drawn(curve("70,150 69,172 62,196 52,214"), {0xc0f8ff, .6}, 5), 2);
    beadString(figure, "54,196 64,210 75,215 86,210 96,196", 4, {0xffd040, 0xff3060});
    cabochon(figure, {75, 221}, 6.4, 8.4, 0xf82050, metal::gold);
    // The head is drawn around its own origin, which lands on (75, 134), so it nods there while
    // the neck stays still.
    zoomed(figure, {0, 0}, {75, 134}, 1, [&](Figure& figure) { head(figure, phase); }, .06 * swing(phase, 2));
}

void peacock(Figure& figure, double phase) {
    fan(figure, {{75, 100}, {75, 62}, 69, 60, 7.5, 3, .22}, phase);
    // The head at (75, 134) is moved onto the middle of the fan. At this scale the feet would come
    // to y 275, far below the fan.
    zoomed(figure, {75, 134}, {75, 62}, .92, [&](Figure& figure) { body(figure, phase); });
}

void standingPeacock(Figure& figure, double phase) {
    fan(figure, {{75, 258}, {75, 136}, 66, 131, 9.4, 5, .145}, phase);
    body(figure, phase);
    for (const double x : {20., 130.}) oilLamp(figure, {x, 350}, 17);
}

// The phase is fixed at 0, so this is a still picture.
void dancingPeacock(Figure& figure) {
    fan(figure, {{84, 266}, {84, 160}, 81, 138, 11, 5, .15}, 0);
    zoomed(figure, {75, 134}, {84, 150}, 1.4, [](Figure& figure) { body(figure, 0); });
}

}  // namespace art::slot_pavrenole
