/*
 * Draws the bees' symbols and the cheering queen from layered shapes, where a later part lies over
 * an earlier one. Small builders for crown, wings, stripes, face and worker bee take a place and a
 * size, and the larger pictures put them together around x 75. One phase is handed down to the
 * moving parts so that they stay in step. crownedHive and queen draw no outline, so goldenHive and
 * queenBee can add a name plate first and then outline the whole, while queenCheers enlarges both
 * without a plate.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

static void beeCrown(Figure& figure, Point foot, double size) {
    // Scaling comes before the move, or the foot itself would be scaled away from its place.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::cloth, laid(oval({0, -8}, 16, 11)), 0xd01848);
    figure.add(matter::forged(metal::gold, 2), laid(facet("-17,0 -23,-19 -10,-9 0,-23 10,-9 23,-19 17,0")));
    // These tips repeat three points of the gold facet above; change both lists together.
    for (const Point tip : Line("-23,-19 0,-23 23,-19")) pearl(figure, foot + tip * size, 3.2 * size);
    bead(figure, foot + Point{0, -6} * size, 3.4 * size, 0x28b8ff);
}

// The centre lies half a length from the root and the long radius is half a length too, so one end
// stays on the root at whatever angle.
static Shape beeWing(Point root, double angle, double length) { return oval(root + dial(angle, length / 2), length * .27, length / 2, angle); }

static void beeWings(Figure& figure, Point root, double length, double beat) {
    for (const auto& [angle, share] : {std::pair{-1.5, .78}, {-.85, 1.}}) {
        const double turn = angle + .2 * beat;
        figure.addPair(matter::glass, beeWing(root, turn, length * share), around(root, length, {0x88c8f8, 0xf0fcff}),
                       drawn(together({curve({root, root + dial(turn + .14, length)}), curve({root, root + dial(turn - .14, length)})}), {0x4888d0, .6}, 1.1));
    }
}

static Drawing beeStripes(double top, double pitch) {
    // Captured by value, because the drawing runs after this function has returned.
    return [=](cairo_t* c) {
        // From 66 with a pitch of 20 the stripes lie at 66, 86, 106 and 126, each 9.2 thick.
        for (double y = top; y < 134; y += pitch) drawn(curve({{20, y - 8}, {75, y + 3}, {130, y - 8}}), 0x301808, pitch * .46)(c);
    };
}

static void beeFace(Figure& figure, Point middle, double radius, Colour iris, double blink) {
    figure.add(matter::wax, oval(middle, radius, radius * .9), around(middle - Point{6, 8}, radius * 1.4, {0xfff8a8, 0xffd028, 0xf09808}));
    for (const double side : {-1., 1.}) {
        const Point eye = middle + Point{side * .4, -.06} * radius;
        figure.smudge(disc(middle + Point{side * .66, .38} * radius, radius * .18), {0xff5848, .7}, 1.6);
        eyeIn(figure, {.centre = eye - Point{side * .6, -.6}, .radius = radius * .21, .bright = iris, .dark = iris * .25, .lid = 0xf0b028,
                       .closed = blink}, oval(eye, radius * .28, radius * .35));
    }
    figure.mark(moved(scaled(blob("-.3,.42 | 0,.48 .3,.42 | 0,.7"), {0, 0}, radius, radius), middle), 0xc81838);
}

void workerBee(Figure& figure, Point middle, double size, double turn) {
    // Scale and turn work about the bee's own middle, before the move, so it turns on the spot.
    // Unturned, its head points right.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), middle); };
    figure.add(matter::glass, laid(together({beeWing({0, -3}, -.5, 13), beeWing({0, -3}, .3, 13)})), 0xe0f4ff);
    figure.add(matter::wax, laid(oval({0, 0}, 10, 6.6)), 0xffd020,
               painted(laid(together({plate(-6.4, -8, 3, 16), plate(-.6, -8, 3, 16), disc({10, 0}, 4.4)})), 0x301808));
}

void crownedHive(Figure& figure, double phase) {
    for (int coil = 0; coil < 6; coil++) {
        // The coils follow a dome: half is 55 at coil 0 and about 25 at coil 5. The divisor 5.6
        // must stay above the last coil's number, or the root is taken of a negative number.
        const double half = 55 * std::sqrt(1 - std::pow(coil / 5.6, 2)), y = 101 - coil * 13.5;
        figure.add(matter::lacquered, wire({{84 - half, y - 1}, {75, y + 2}, {66 + half, y - 1}}, 18), down(y - 10, y + 11, {0xfff0a0, 0xffc020, 0xd87808}),
                   drawn(rungs({{75 - half, y}, {75 + half, y}}, 20, 20, int(half / 6)), {0xa05408, .5}, 1.2));
    }
    const Shape door = blob("61,108 | 62,86 75,76 88,86 89,108 |");
    figure.mark(painted(door, 0x401404, filled(fading({75, 106}, 24, {0xffd040, .5 + .5 * pulse(phase, 2)}))));
    beeCrown(figure, {75, 30 - 3 * pulse(phase, 2)}, 1.05);
    // Sideways the bees swing twice for each swing up and down, so they hover along a figure of
    // eight.
    for (const double side : {-1., 1.}) workerBee(figure, {75 + side * 56 + 4 * swing(phase, 2), 44 + side * 8 + 8 * swing(phase)}, 1.1, side * -.4);
}

void goldenHive(Figure& figure, double phase) {
    crownedHive(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x3c1802, .95});
}

// The queen is slim and haughty, in velvet, with a sceptre.
void queen(Figure& figure, double phase, double arms) {
    beeWings(figure, {58, 76}, 48 + 16 * arms, swing(phase, 4));
    figure.add(matter::wax, blob("75,82 90,92 86,104 96,118 88,134 62,134 54,118 64,104 60,92"), 0xffd040, [](cairo_t* c) {
        for (double y = 94; y < 140; y += 13) drawn(curve({{40, y - 5}, {75, y + 3}, {110, y - 5}}), 0x7828b8, 6)(c);
    });
    // At arms 0 the right hand is at 109,100, and at arms 1 at 119,50. Arm, sceptre and gem take
    // their places from here, so they rise together.
    const auto hand = [&](double side) { return Point{75 + side * (34 + 10 * arms), 100 - 50 * arms}; };
    for (const double side : {-1., 1.}) figure.add(matter::wax,
            together({wire({{75 + side * 14, 92}, {75 + side * (30 + 6 * arms), 98 - 8 * arms}, hand(side)}, 6), disc(hand(side), 5.4)}), 0x3c2010);
    figure.add(matter::cast(metal::gold), wire({hand(1) + Point{-2, 16}, hand(1) + Point{3, -30}}, 4));
    figure.add(matter::gem, heart(hand(1) + Point{4, -36}, 8), 0xff3070);
    figure.add(matter::silk, star({75, 84}, 11, 34, 25, .14), around({75, 84}, 34, {0xd880ff, 0x7020b0, 0x380c68}),
               drawn(star({75, 84}, 11, 30, 22, .14), 0xffd860, 2.4));
    figure.addPair(matter::wax, together({wire({{60, 34}, {48, 18}, {37, 15 + 2 * swing(phase, 2)}}, 2.6), heart({35, 16 + 2 * swing(phase, 2)}, 6)}), 0xe83878);
    beeFace(figure, {75, 55}, 27, 0xa860f8, moment(phase, .5, .25));
    for (const double side : {-1., 1.}) {  // painted lids and long lashes
        // This is where beeFace puts the eyes: .4 * 27 = 10.8 to the side, and 55 - .06 * 27 =
        // 53.4. If the face's middle or radius changes, these numbers must follow.
        const Point eye{75 + side * 10.8, 53.4};
        // The plate ends 5.6 above the eye's middle, so just the top of the larger oval is
        // painted, as a lid.
        figure.mark(clipped(plate(eye.x - 12, eye.y - 14, 24, 8.4), painted(oval(eye, 8.6, 10.6), 0xb050e0)));
        figure.mark(drawn(curve({eye + Point{-7.6, -4.4}, eye + Point{0, -6.4}, eye + Point{7.6, -4.4}}), 0x280c30, 2.2));
        for (int i = 0; i < 3; i++) figure.mark(drawn(curve({eye + Point{side * (3.5 + i * 2), -5.6 + i * .7}, eye + Point{side * (8. + i * 3), -10. + i * 2}}),
                                                      0x280c30, 1.7));
        figure.mark(drawn(curve({eye + Point{-side * 5, -15}, eye + Point{side * 3, -18}, eye + Point{side * 9, -15}}), 0x60200c, 1.9));
    }
    beeCrown(figure, {75, 34}, 1.1);
}

void queenBee(Figure& figure, double phase) {
    figure.view({16, 2.6}, 118);
    queen(figure, phase, 0);
    figure.view();
    // The plate ends at y 116. The fade has to come before the name plate, which reaches lower and
    // must stay whole.
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x28102c, .95});
}

void queenCheers(Figure& figure) {
    zoomed(figure, {75, 100}, {90, 276}, 1.46, [](Figure& figure) { crownedHive(figure, 0); });
    zoomed(figure, {75, 70}, {90, 122}, 1.34, [](Figure& figure) { queen(figure, 0, 1); });
    // The queen's own mouth is near 75,70, which the zoom above moves to 90,122, so the laughing
    // mouth has to be drawn after her to cover it.
    laughingMouth(figure, {90, 116}, 13, .9);
    for (const Point at : Line("30,206 162,196 18,240 170,234 22,24 150,262 34,284")) workerBee(figure, at, 1.1 + at.y * .001, at.x < 90 ? .3 : -.3);
}

void drummer(Figure& figure, double phase) {
    beeWings(figure, {56, 54}, 52, swing(phase, 5));
    figure.add(matter::fur, star({75, 72}, 34, 42, 38), 0xffc018,
               all({beeStripes(66, 20), hairs(260, {30, 30}, {120, 116}, {.colours = {0xffe880, 0x503010}, .direction = awayFrom({75, 60})})}));
    figure.addPair(matter::wax, together({wire("66,22 60,10 52,7", 2.4), disc({51, 7}, 4)}), 0x503018);
    beeFace(figure, {75, 38}, 24, 0x48b8ff, 0);
    // Covers the small mouth of beeFace, which lies between 38 + .42 * 24 = 48 and 38 + .7 * 24 =
    // 55.
    figure.mark(painted(blob("62,46 | 75,49 88,46 | 84,60 66,60"), 0x801428,
                        all({painted(oval({75, 60}, 8, 5), 0xff6880), painted(plate(64, 45, 22, 4), white)})));
    figure.add(matter::lacquered, blob("41,92 | 109,92 | 109,120 | 75,130 41,120 |"), along({41, 0}, {109, 0}, {0x58b0ff, 0x1858d8, 0x0c2c90}),
               drawn(curve("41,96 | 52,124 | 63,102 | 75,128 | 87,102 | 98,124 | 109,96"), white, 2.2));
    figure.add(matter::lacquer(2), together({oval({75, 92}, 36, 12), wire("41,120 75,128 109,120", 5)}), 0xe82838, painted(oval({75, 91}, 31, 8.6), 0xfff4dc));
    for (const double side : {-1., 1.}) {
        // The tip moves between 24 above the hand and 4 below it, three times while phase goes
        // from 0 to 1. The side's sign sets the sticks against each other: at phase 0 the right
        // one is down and the left one up.
        const Point hand{75 + side * 42, 70}, tip = hand + Point{-side * 16, -24 + (1 + side * std::cos(phase * 3 * fullTurn)) * 14};
        figure.add(matter::wood, together({wire({hand, tip}, 3.6), disc(tip, 4.6)}), 0xfff0c8);
        figure.add(matter::wax, disc(hand, 7), white);
    }
    figure.outline({0x201004, .95});
}

}  // namespace art::slot_hollomere
