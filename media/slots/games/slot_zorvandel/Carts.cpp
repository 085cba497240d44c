/*
 * Draws two racing carts, a bathtub and a barrel, each with a bearded driver who holds something
 * up. racingTub and barrelWaving build the cart and leave that object to a callback, which gets
 * the place of the driver's hand; bathtubCart passes a duck, barrelCart a flag. The raised arm
 * must therefore be worked out before the object is drawn. One phase moves the bump, the scarf,
 * the arm and the wheels together. The outline comes last and is added by the two cart functions,
 * not by the shared ones.
 */
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

void spokedWheel(Figure& figure, Point hub, double radius, double turn) {
    // Above a radius of 30 the wheel has 16 spokes and a pale tyre, otherwise 8 and a dark one.
    // The spokes end at .8 of the radius, where the chrome ring from .7 to .81 is drawn over them
    // and hides their ends.
    const int spokes = radius > 30 ? 16 : 8;
    for (int i = 0; i < spokes; i++) figure.mark(drawn(curve({hub, polar(hub, turn + i * fullTurn / spokes, radius * .8)}), 0xe0e8f8, 1.2 + radius / 50));
    figure.add(matter::wax, ring(hub, radius, radius * .78), radius > 30 ? 0xfff4e0 : 0x484858);
    figure.add(matter::cast(metal::chrome), ring(hub, radius * .81, radius * .7));
    figure.add(matter::lacquered, disc(hub, radius * .22), 0xe83020);
}

// A driver as seen above the rim of his cart. He wears raised goggles and a scarf, and steers with one hand.
static void driver(Figure& figure, const Actor& him, const Hue& beard, const Hue& jacket, Colour scarf, double flutter) {
    const Face& who = him.face;
    const double u = who.size;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.centre + Point{x, y} * u, sharp); };
    // The two tails of the scarf are drawn first because they fly behind the driver. The flutter
    // shifts just two of a tail's five points, so the end at the neck stays still.
    for (const double end : {0., .34})
        figure.add(matter::silk, strand({at(-.2, 1.7), at(-1.1, 1 + end), at(-1.7, 1.3 + end + .06 * flutter), at(-2.3, .7 + end), at(-3, 1 + end - .1 * flutter)},
                                        u * .34, u * .2), scarf);
    neck(figure, who, him.at(0, .1).y, u);
    figure.add(matter::hide, him.covering(toTheThroat), across(him.at(-1.2, 0), him.at(1.2, 1), jacket),
               drawn(curve({him.at(0, 0), him.at(.04, .9)}), alpha(white, .8), u * .16));
    figure.add(matter::silk, wire({him.at(-.55, -.02), him.at(0, .07), him.at(.55, -.02)}, u * .5), scarf);
    face(figure, who);
    trimmedBeard(figure, who, beard);
    moustache(figure, who, beard);
    figure.add(matter::hide, blob({at(-1.04, .36, true), at(-1.12, -.5), at(-.78, -1.3), at(0, -1.54), at(.78, -1.3), at(1.1, -.5), at(1.02, .1, true),
                                   at(.84, -.5), at(0, -.76), at(-.82, -.42)}),
               across(at(-1, -1.6), at(1, .3), jacket));
    figure.add(matter::cloth, wire({at(-1.06, -.72), at(0, -.98), at(1.06, -.72)}, u * .2), 0x28283c);
    for (const double side : {-.42, .46}) {
        figure.add(matter::cast(metal::chrome), oval(at(side, -.96), u * .42, u * .35));
        figure.add(matter::glass, oval(at(side, -.96), u * .31, u * .25), down(at(0, -1.2).y, at(0, -.7).y, {0xe0faff, 0x28a0f0}));
    }
    // The steering arm goes on last, over the jacket. The other arm is left to the caller, which
    // draws it on top of what it holds.
    const Point shoulder = him.shoulder(-1), elbow = shoulder + Point{-.7, 1.1} * u;
    raisedArm(figure, {.joints = {shoulder, elbow, elbow + Point{.9, 1.2} * u}, .width = u * .84, .cloth = jacket, .skin = who.skin, .cuff = scarf,
                       .palm = Palm::clenched});
}

// The arm with which the driver doesn't steer. It is stretched upwards.
static RaisedArm proudArm(const Actor& him, const Hue& jacket, Colour cuff, double higher) {
    const double u = him.u();
    // y grows downwards, so the negative terms lift. The elbow rises by .2 u and the hand by .2 u
    // more: the hand is .8 u above the shoulder when higher is 0 and 1.2 u when it is 1.
    const Point shoulder = him.shoulder(1), elbow = shoulder + Point{1.5, .62 - .2 * higher} * u;
    return {.joints = {shoulder, elbow, elbow + Point{.3, -1.42 - .2 * higher} * u}, .width = u * .84, .cloth = jacket, .skin = him.face.skin, .cuff = cuff,
            .palm = Palm::clenched};
}

static void rubberDuck(Figure& figure, Point foot, double size) {
    // The outlines are in units of the duck's size with the foot at the origin, so they are scaled
    // before they are moved. The paint doesn't pass through here and has to apply foot and size
    // itself.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Paint yellow = around(foot + Point{-.2, -1.5} * size, 2.2 * size, {0xfff890, 0xffd818, 0xf09808});
    figure.add(matter::lacquered, placed(blob("-1.1,-.86 | -.94,-.24 -.4,.04 .4,.04 .92,-.3 .88,-.8 .2,-.86 -.5,-.62")), yellow,
               drawn(placed(curve("-.5,-.36 -.1,-.14 .36,-.4")), {0xc87008, .8}, size * .1));
    figure.add(matter::lacquered, placed(disc({.34, -1.26}, .56)), yellow);
    figure.add(matter::lacquered, placed(blob(".78,-1.36 | 1.34,-1.3 | 1.3,-1.08 .8,-.98 |")), 0xff6818);
    figure.mark(all({painted(placed(disc({.5, -1.4}, .15)), 0x181420), painted(placed(disc({.46, -1.46}, .06)), white)}));
}

void racingTub(Figure& figure, double phase, const Trophy& trophy) {
    const double bump = -4 * pulse(phase, 3);
    constexpr Hue red{0xff8868, 0xe02c20, 0x780c14};
    // Pipes, driver, foam and tub ride on the bump. The wheels don't, so they stay on the ground
    // while the tub hops.
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::cast(metal::chrome), up(wire("20,76 16,34 24,18 36,20", 4.4)));
    figure.add(matter::cast(metal::chrome), up(oval({39, 24}, 9, 4.4, -.7)));
    const Actor him{.face = {.centre = {60, 27 + bump}, .size = 15.6, .skin = 0xf0b084, .iris = 0x2c7c98, .lashes = 0x585464, .eyeSize = .82,
                             .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .jaw = 1.08, .chin = .1, .brows = 1.3, .turn = .3, .frown = -.1},
                    .hips = {0, 3.4}, .build = 1.24};
    // The driver holds up his trophy.
    const RaisedArm proud = proudArm(him, red, 0xffc020, pulse(phase, 3));
    // The order makes the grip: first the trophy, then the driver, then the arm, whose fist closes
    // over it. The side of the tub comes later still and hides the driver's lower body.
    trophy(figure, gripOf(proud));
    driver(figure, him, hairHue::grey, red, 0xffc020, 3 * swing(phase, 3));
    raisedArm(figure, proud);
    foam(figure, {{22, 76 + bump}, {44, 78 + bump}, {92, 78 + bump}, {128, 76 + bump}}, 6);
    figure.add(matter::porcelain, up(blob("12,82 | 140,82 | 132,100 112,112 75,114 38,112 18,100")), down(80, 114, {0xffffff, 0xb8d8f0}),
               painted(up(plate(0, 91, 150, 7)), 0xe83020));
    figure.add(matter::porcelain, up(plate(6, 77, 140, 9, 4.5)), white);
    figure.add(matter::enamel, up(disc({76, 97}, 12)), 0xffd020, drawn(up(curve("72,92 77,89 | 77,105")), 0x20182c, 3.4));
    // From phase 0 to 1 a wheel makes half a turn, which is four gaps between its 8 spokes, so the
    // end of the movement joins its beginning.
    for (const double x : {38., 114.}) spokedWheel(figure, {x, 115}, 18, phase * pi);
}

void bathtubCart(Figure& figure, double phase) {
    racingTub(figure, phase, [](Figure& it, Point hand) { rubberDuck(it, hand - Point{2, 4}, 15); });
    figure.outline({0x141834, .95});
}

void barrelWaving(Figure& figure, double phase, const Trophy& trophy) {
    const double bump = -4 * pulse(phase, 3);
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::lacquer(2), up(facet("30,72 8,36 4,38 10,90")), 0x2080f0);
    const Actor him{.face = {.centre = {64, 24 + bump}, .size = 15, .skin = 0xb87848, .iris = 0x6c3c18, .eyeSize = .8, .smile = .9, .man = true,
                             .skull = Skull::round, .nose = Nose::broad, .jaw = 1.14, .chin = .08, .mouth = 1.1, .turn = .36, .frown = .7},
                    .hips = {0, 3.4}, .build = 1.34};
    constexpr Hue blue{0x78c0ff, 0x2080f0, 0x0c3c90};
    const RaisedArm waving = proudArm(him, blue, 0xffd020, pulse(phase, 3));
    trophy(figure, gripOf(waving));
    driver(figure, him, hairHue::black, blue, 0xffd020, 3 * swing(phase, 3));
    raisedArm(figure, waving);
    figure.add(matter::lacquered, up(blob("122,70 | 140,78 147,88 140,98 122,106 |")), 0x2080f0);
    figure.add(matter::wood, up(blob("16,72 | 70,64 124,72 | 124,106 | 70,115 16,106 |")), down(64, 115, {0xf0b060, 0xb86828, 0x7c3c14}), [&](cairo_t* c) {
        for (double y = -16; y < 18; y += 8) drawn(up(curve({{16, 89 + y * .7}, {70, 89 + y}, {124, 89 + y * .7}})), {0x4c2008, .7}, 1.3)(c);
    });
    for (const double x : {26., 48., 94., 114.}) {
        // A hoop is shorter the farther it is from the barrel's middle at x = 70, to follow the
        // bulge: half is about 23.5 at x = 48 and 19.1 at x = 26.
        const double half = 25 - std::pow(x - 70, 2) / 330;
        figure.add(matter::forged(metal::steel, 1.5), up(plate(x - 3, 89 - half, 6, 2 * half, 2)));
    }
    // The wheels differ in size but stand on the same ground, y 132: 110 + 22 and 116 + 16. Keep
    // these sums equal.
    spokedWheel(figure, {40, 110}, 22, phase * pi);
    spokedWheel(figure, {112, 116}, 16, phase * pi);
}

void barrelCart(Figure& figure, double phase) {
    barrelWaving(figure, phase, [](Figure& it, Point hand) {  // the driver waves a small chequered flag
        // Taking away -3 moves the top to the right of the hand, and 32 moves it up. The chequers
        // below start at top.x - 2 because the cloth's lower left corner lies there.
        const Point top = hand - Point{-3, 32};
        it.add(matter::wood, wire({hand + Point{-1, 8}, top}, 3), 0xe0a050);
        it.add(matter::silk, facet({top, top + Point{26, 3}, top + Point{25, 21}, top + Point{-2, 18}}), white, chequers({top.x - 2, top.y, 28, 21}, 6));
    });
    figure.outline({0x28140c, .95});
}

}  // namespace art::slot_zorvandel
