// They may stay up tonight: a boy with cymbals, a girl who dances with a ribbon.
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// Draws two children in motion, with the phase as the one thing that changes. Both hand their head
// position to childFace(), then lay the front hair over the finished face; what belongs behind the
// head must be added before that call. Hands come near the end, so that they lie over what they
// hold. This hue colours the hair of both.
constexpr Hue blackHair{0x585878, 0x202034, 0x0a0a14};

// As round as a clay doll's.
static void childFace(Figure& figure, Point centre, double r, double closed) {
    const Colour skin = 0xffdcb8, rose = 0xff5a50;
    // Face coordinates: the centre is the origin, 1 is the radius r, and y points down, so the
    // brows have negative y and the mouth positive.
    const auto at = [&](double x, double y) { return centre + Point{x, y} * r; };
    // The ears go in before the head, which covers their inner halves.
    for (const double side : {-1., 1.}) figure.add(matter::skin, oval(at(side * 1.04, .16), r * .18, r * .24), mix(skin, rose, .2));
    figure.add(matter::skin, blob({at(0, -.96), at(.7, -.76), at(1.04, 0), at(.86, .62), at(.4, .9), at(0, .96), at(-.4, .9), at(-.86, .62),
                                   at(-1.04, 0), at(-.7, -.76)}),
               around(at(-.3, -.3), r * 1.7, {{0, white}, {.5, skin}, {1, mix(skin, rose, .3)}}));
    for (const double side : {-1., 1.}) {
        figure.smudge(disc(at(side * .66, .4), r * .2), alpha(rose, .75), r * .07);
        figure.mark(drawn(curve({at(side * .3, -.36), at(side * .48, -.45), at(side * .68, -.36)}), 0x281418, r * .07));
    }
    eyePair(figure, {.centre = at(0, .02), .radius = r * .235, .bright = 0x9a5a28, .dark = 0x2c1008, .lid = skin, .rim = 0x281018,
                     .pupil = .56, .rimWidth = r * .05, .closed = closed}, r * .94);
    figure.mark(oval(at(0, .28), r * .07, r * .05), 0xf09070);
    const Shape mouth = blob({{at(-.24, .44), corner}, at(0, .49), {at(.24, .44), corner}, at(.14, .66), at(-.14, .66)});
    figure.mark(painted(mouth, 0x98182c, painted(oval(at(0, .7), r * .16, r * .12), 0xff8088)));
}

static void cymbal(Figure& figure, Point middle, double turn) {
    // Turns the cymbal about its own centre and then moves it into place. The other way round, the
    // turn would carry it along an arc around the origin.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), middle); };
    figure.add(matter::forged(metal::gold, 2), laid(oval({0, 0}, 15, 29)), 0xffe898);
    figure.mark(drawn(laid(together({oval({0, 0}, 11.4, 23), oval({0, 0}, 8, 17)})), {0x8a4c08, .55}, 1.4));
    figure.add(matter::cast(metal::gold), laid(oval({0, 0}, 5.4, 10)));
}

void boy(Figure& figure, double phase) {
    // One value brings both cymbals inwards. They rest 55 from the middle, and a clash of 13 would
    // leave them at 42.
    const double clash = 13 * pulse(phase, 2);
    const Point head{75, 54};
    figure.add(matter::silk, blob("20,134 | 28,106 52,92 98,92 122,106 130,134 |"), down(92, 134, {0xfff070, 0xf0a010}),
               drawn(together({curve("75,90 75,134"), curve("64,108 86,108"), curve("64,121 86,121")}), 0xd82018, 3.4));
    // An oval of hair slightly larger than the face goes behind it and shows as a dark edge around
    // the head.
    figure.add(matter::silk, oval(head + Point{0, -6}, 39, 36), blackHair.light);
    childFace(figure, head, 37, moment(phase, .5, .3));
    // Shaven but for three tufts.
    tresses(figure, blob("50,25 | 58,14 75,10 92,14 100,25 | 88,30 75,38 62,30"), blackHair, {"75,10 62,13 51,24", "75,10 75,22 75,38", "75,10 88,13 99,24"});
    figure.add(matter::silk, leaf({75, 14}, {75 + 3 * swing(phase), -4}, 7), blackHair.body);
    for (const double side : {-1., 1.}) {
        knot(figure, {75 + side * 38, 26}, 11, 10, blackHair);
        bow(figure, {75 + side * 37, 34}, 8, 0xff2838, swing(phase));
    }
    // The red band is added after the upright tuft and covers its base, as if it tied it.
    figure.add(matter::silk, plate(67, 6, 16, 6, 3), 0xff2838);
    for (const double side : {-1., 1.}) {
        // Cymbal and fist both take their place from this point, so the hand stays on the cymbal
        // through the clash. The fist follows the cymbal to lie in front of it.
        const Point at{75 + side * (55 - clash), 100};
        cymbal(figure, at, side * .22);
        figure.add(matter::skin, fist({at + Point{side * 17, 11}, side > 0 ? pi + .5 : -.5, 23, 0xffdcb8, side}));
    }
    figure.outline({0x281004, .95});
}

void girl(Figure& figure, double phase) {
    const double wave = 6 * swing(phase);
    const Point head{66, 62};
    // Every second point of the ribbon moves with wave, and the one at 38 moves against it, so the
    // bends swell and shrink in turn. The first point is fixed because it lies at the hand.
    const Line silk{{106, 116}, {140, 100 + wave}, {122, 66}, {143, 38 - wave}, {118, 13}, {92, 14 + wave * .5}};
    // Added first, so the ribbon flies behind the girl.
    figure.add(matter::silk, strand(silk, 16, 10), along({112, 118}, {100, 10}, {0x18d8c8, 0x90fff0}), drawn(curve(silk), {0x0c7878, .5}, 1.8));
    // The hair at the back must come before dress and face, as both lie over it.
    mantle(figure, oval(head + Point{0, -5}, 39, 37), {head.x - 39, head.y - 42, 78, 74}, blackHair);
    for (const double side : {-1., 1.}) {
        const Point bun = head + Point{side * 33, -32};
        knot(figure, bun, 16, 15, blackHair);
        ribbon(figure, {bun + Point{side * 4, 14}, bun + Point{side * 14, 30}, bun + Point{side * 10 + wave * .5, 50}}, 6, 0x18d8c8);
    }
    figure.add(matter::silk, blob("20,134 | 28,112 50,98 | 66,112 | 82,98 104,112 114,134 |"), down(98, 134, {0xff90c8, 0xf03890}),
               drawn(together({curve("50,98 66,114"), curve("82,98 66,114 52,134")}), white, 5));
    childFace(figure, head, 36, moment(phase, .5, .3));
    // The fringe follows childFace() so that it falls over the forehead.
    tresses(figure, blob("27,62 | 28,36 46,22 66,20 86,22 104,36 105,62 | 98,44 84,40 | 66,33 | 48,40 34,44"), blackHair,
            {"66,20 44,24 30,40 28,60", "66,33 50,38 36,44 30,58", "66,33 82,38 96,44 102,58", "66,20 88,24 102,40 104,60"});
    figure.mark(leaf({66, 38}, {66, 47}, 2.6), 0xe82030);
    for (const double side : {-1., 1.}) blossom(figure, head + Point{side * 25, -28}, 10, 0xffd040);
    // The fist closes over the fixed start of the ribbon and does not move with the phase either.
    figure.add(matter::skin, fist({{97, 124}, -.75, 23, 0xffdcb8, -1}));
    figure.outline({0x280818, .95});
}

}  // namespace art::slot_zelminor
