// The knight on his charger as it rears, and the bride who waves her wreath at him.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

// Striped, with the swan's colours below its point.
static void lance(Figure& figure, Point foot, Point tip) {
    figure.add(matter::silk, blob({{tip + Point{-1, 14}, corner}, {tip + Point{30, 6}}, {tip + Point{78, 20}, corner}, {tip + Point{56, 32}, corner},
                                   {tip + Point{76, 50}, corner}, {tip + Point{28, 42}}, {tip + Point{-3, 54}, corner}}),
               down(tip.y, tip.y + 54, {0x78b8ff, 0x1c50d0}));
    swan(figure, tip + Point{26, 38}, .5);
    figure.add(matter::lacquered, strand({foot, tip}, 9, 6), white, drawn(rungs({foot, tip}, 13, 13, 15, .5), 0xd81c38, 5));
    figure.add(matter::chased(metal::silver, 3), leaf(tip + Point{0, 6}, tip + Point{2, -20}, 6));
}

void triumphantKnight(Figure& figure) {
    constexpr Hue mail{0xffffff, 0xb8c4dc, 0x58688c}, tabard{0x70b0ff, 0x1c50d0, 0x0c2470};
    constexpr double u = 15;
    const Actor him{.face = swanKnight({76, 104}, u, 1, .34), .tilt = -.06, .hips = {-.7, 4.1}, .build = 1.24};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(him.neck() + Point{x, y} * u, sharp); };
    const Reach raised{.side = -1, .hand = {-1.9, -2}, .grasp = Grasp::closed, .sleeve = .86, .cloth = mail, .cuff = 0xffd050},
        riding{.side = 1, .hand = {1.7, 2.5}, .grasp = Grasp::closed, .sleeve = .86, .cloth = mail, .cuff = 0xffd050};
    const Point held = gripOf(him, raised);
    lance(figure, held + Point{-14, 150}, held + Point{4, -46});
    reach(figure, him, raised);

    // His charger rears in its colours.
    const Horse charger{.coat = {0xffffff, 0xe8ecfa, 0x98a0c8}, .mane = {0xfff4d0, 0xe8c060, 0x987038}, .muzzle = 0x9c8890, .gape = 1, .wind = 1};
    const Posture put{{-26, 88}, 1.86, .06};
    const Shape caparison = put(blob("58,38 | 92,30 102,52 96,80 78,88 62,104 48,112 20,108 10,90 22,66"));
    rearingHorse(figure, charger, put, all({painted(caparison, across(put(20, 60), put(100, 90), tabard)), drawn(caparison, 0xffd860, 8)}));
    swan(figure, put(38, 90), .9);
    const Posture poll{put(85, 16), put.size * .44, put.turn - .12};
    bridle(figure, poll, 0xd81c38, metal::gold);
    for (const double turn : {-.8, -.35, .1}) feather(figure, {poll(2, 0), poll(2, 0) + dial(turn, 34), 7, 0x1c50d0, 0x90c8ff, -3});

    figure.add(matter::hide, oval(him.at(0, 1.04), u * 1.9, u * .7, -.5), 0x8c4820);
    stride(figure, him, {.side = 1, .ankle = {1.2, 8}, .toes = .1, .bow = 1, .width = 1.8},
           {0xff7080, 0xd02038, 0x701020}, {0xd89058, 0x8c4820, 0x401808});
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::cast(metal::silver), him.covering(toTheThroat, 1.1));
    figure.add(matter::cloth, him.covering({{-.62, .03, corner}, {0, .14}, {.62, .03, corner}, {.7, .2}}, 1, .9, {at(1.3, 4.9), at(-1.8, 5)}),
               across(him.at(-1, 0), at(1.4, 6), tabard));
    swan(figure, him.at(.06, .52), .6);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::silver), oval(him.shoulder(side) - Point{0, .1 * u}, u * .86, u * .72, side * .5));
    figure.add(matter::hide, wire({him.at(-.97, .82), him.at(0, .87), him.at(.97, .82)}, u * .36), 0x8c4820);
    {
        const Leaning leaning(figure, him.face, him.tilt);
        helmetedHead(figure, him.face);
    }
    const Point rein = gripOf(him, riding);
    figure.add(matter::hide, strand({rein, between(rein, poll(46, 76), .5) + Point{0, 10}, poll(46, 76)}, 4, 4), 0xd81c38);
    reach(figure, him, riding);
}

// Roses in a ring.
static void wreath(Figure& figure, Point middle, double radius, int count, double size) {
    for (int i = 0; i < count; i++) {
        const Point at = middle + dial(i * fullTurn / count, radius);
        for (const double turn : {-.6, .6}) greenLeaf(figure, at, polar(at, angleOf(middle, at) + turn, size * 1.6), size * .45);
        rose(figure, at, size, i % 2 ? 0xfff0f0 : 0xf02850, i);
    }
}

void cheeringBride(Figure& figure) {
    constexpr Hue rosy{0xffb8d0, 0xe83878, 0x880c44};
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Cut::waves, 0};
    const Actor her{.face = {.centre = {216, 112}, .size = 22, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = .9, .smile = 1, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = -.34, .frown = -.4, .rouge = .15},
                    .hair = golden, .hips = {-.1, 4.4}, .build = 1.1};
    veil(figure, her, {0xffffff, 0xe0e8ff, 0xa0b0e0}, 10);
    hairBehind(figure, her.face, golden);
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, her, reach, {.5, rosy, 0xffe080, 1.2}); };
    const Point hand = arm({.side = -1, .hand = {-2.4, -1.5}, .grasp = Grasp::closed});
    wreath(figure, hand - Point{0, 20}, 20, 8, 8);
    gown(figure, her, rosy, 0xffe080);
    arm({.side = 1, .hand = {.7, 1.7}, .thumb = -1});  // on her heart
    beadString(figure, {her.at(-.56, .04), her.at(-.3, .15), her.at(0, .19), her.at(.3, .15), her.at(.56, .04)}, 3, {0xfff4ec});
    face(figure, her.face);
    hairBefore(figure, her.face, golden);
    const auto on = [&](double x, double y) { return Node(her.face.centre + Point{x, y} * her.u()); };
    int number = 0;
    for (const Point at : placesAlong({on(-1.1, -.7), on(-.7, -1.3), on(0, -1.6), on(.7, -1.3), on(1.1, -.7)}, 12)) {
        greenLeaf(figure, at, polar(at, angleOf(her.face.centre, at) + .8, 12), 4);
        rose(figure, at, 6.6, number % 2 ? 0xfff0f0 : 0xf02850, number);
        number++;
    }
}

}  // namespace art::slot_dervanth
