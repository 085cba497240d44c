// The hero. His fan is always whole, and each of its eyes a small lamp.
#include "media/parts/Cheering.h"
#include "media/parts/Fowl.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void peacockEye(Figure& figure, Point middle, double way, double size) {
    const auto put = [&](double out, double rx, double ry) { return oval(middle + dial(way, out * size), rx * size, ry * size, way); };
    figure.add(matter::feather, together({put(-.1, 1.16, 1.4), leaf(middle - dial(way, 2.6 * size), middle + dial(way, 1.6 * size), size)}),
               around(middle, size * 1.8, {0xe8ff70, 0x80e048, 0x18a060}));
    figure.add(matter::enamel, put(-.04, .92, 1.1), around(middle, size * 1.2, {0xfff080, 0xffb020, 0xd87010}));
    figure.add(matter::gem, put(-.12, .68, .8), 0x20e8f0, painted(put(-.26, .44, .52), 0x2020b0));
    figure.mark(put(-.3, .14, .2), 0xffe890);
}

// A fan whose feathers reach from the root to an oval.
struct Fan {
    Point root, middle;
    double halfWidth, halfHeight, eye;
    int rows;
    double step;  // from row to row, as a share of the way
};

static void fan(Figure& figure, const Fan& fan, double phase) {
    Line rim;
    for (double way = -2.25; way < 2.26; way += .15) rim.push_back(fan.middle + Point{fan.halfWidth * std::sin(way), -fan.halfHeight * std::cos(way)});
    bool bright = false;
    for (const Point tip : placesAlong(rim, fan.eye * .8)) {
        bright = !bright;
        figure.add(matter::feather, leaf(fan.root, between(fan.root, tip, bright ? .97 : .94), fan.eye * .62),
                   along(fan.root, tip, bright ? Tones{0x084c50, 0x10a880, 0xb0f050} : Tones{0x063c48, 0x0c8878, 0x58d858}));
    }
    for (int row = 0; row < fan.rows; row++) {
        const double share = .93 - row * fan.step, size = fan.eye * (1 - row * .12);
        Line places;
        for (const Point at : rim) places.push_back(between(fan.root, at, share));
        places = placesAlong(places, size * 2.75);
        for (size_t i = 0; i + row % 2 < places.size(); i++) {
            const Point at = row % 2 ? between(places[i], places[i + 1], .5) : places[i];
            const double way = angleOf(fan.root, at) + pi / 2;
            peacockEye(figure, at, way, size);
            figure.shine(at - dial(way, size * .2), size * 1.2, {0xfff0b0, .8 * pulse(phase) * pulse(phase + .17 * double(i), 2)});
        }
    }
}

// From the crest at 92 down to his feet at 366, his head at (75, 134).
static void body(Figure& figure, double phase) {
    constexpr Colour blue = 0x1c68ff, sky = 0x48c0ff, gold = 0xffc430;
    Sculpture bird;
    for (const double side : {-1., 1.}) {
        bird.mass(finish::horn, 2).chain({{{75 + side * 13, 304, 0}, 3.4}, {{75 + side * 14, 350, 0}, 3}, {{75 + side * 24, 362, 10}, 2.4}},
                                         0xf0b040).limb({75 + side * 14, 352, 0}, 3, {75 + side * 6, 364, 10}, 2.4, 0xf0b040);
        for (int i = 4; i >= 0; i--) {
            const double a = side * (.5 - i * .12 + .06 * pulse(phase, 2));
            bird.mass(finish::feather, 2).ball({75 + side * 26 + std::sin(a) * 38, 224 + i * 4. + std::cos(a) * 38, 4 - i * 2.}, {8.4, 38, 5},
                                               i % 2 ? Colour(0x10b098) : gold, -a);
        }
    }
    Mass& breast = bird.mass(finish::feather, 12);
    breast.ball({75, 256, 0}, {36, 56, 30}, blue).chain({{{75, 220, 6}, 27}, {{75, 188, 10}, 16}, {{75, 158, 10}, 12}, {{75, 138, 8}, 13}}, blue)
        .dye({75, 306, 20}, {50, 42, 60}, 0x10b8a0, .8);
    plumage(breast, 11, 0x1028a0, [](Vec at) { return at.y > 196; });
    const Joint joint({75, 132, 14}, {.turn = .3 * swing(phase) + .22, .tilt = .06 * swing(phase, 2)});
    Mass& head = fowlHead(bird, {.joint = joint, .size = 24, .plumage = blue, .face = sky, .beak = gold, .length = .8, .deep = .3, .hook = .2,
                                 .open = 0, .iris = 0xd87810, .eye = 1.26, .closed = moment(phase, .5, .3)});
    for (const double side : {-1., 1.}) head.dye({side * 13, -3, 18}, {12, 11, 14}, 0xe8f8ff, .2);
    for (int i = -2; i <= 2; i++) {
        const double a = i * .36;
        const Vec tip{std::sin(a) * 40, -std::cos(a) * 40, -2};
        bird.mass(finish::metal).on(joint).limb({std::sin(a) * 12, -std::cos(a) * 18, 0}, 1.1, tip, .9, gold);
        bird.mass({.gloss = 1.2, .focus = 80, .glow = .25}).on(joint).ball(tip, {4.6, 7, 3.6}, i % 2 ? gold : Colour(0x20d8f0), a);
    }
    bird.put(figure);
    beadString(figure, "54,196 64,212 75,218 86,212 96,196", 4, {0xffd040, 0xff3060});
    cabochon(figure, {75, 224}, 6.4, 8.4, 0xf82050, metal::gold);
}

void peacock(Figure& figure, double phase) {
    fan(figure, {{75, 100}, {75, 62}, 69, 60, 7.5, 3, .22}, phase);
    zoomed(figure, {75, 134}, {75, 62}, .92, [&](Figure& figure) { body(figure, phase); });
}

void standingPeacock(Figure& figure, double phase) {
    fan(figure, {{75, 258}, {75, 136}, 66, 131, 9.4, 5, .145}, phase);
    body(figure, phase);
    for (const double x : {20., 130.}) oilLamp(figure, {x, 350}, 17);
}

void dancingPeacock(Figure& figure) {
    fan(figure, {{84, 266}, {84, 160}, 81, 138, 11, 5, .15}, 0);
    zoomed(figure, {75, 134}, {84, 150}, 1.4, [](Figure& figure) { body(figure, 0); });
}

}  // namespace art::slot_pavrenole
