/*
 * Paints a night skyline as two rows of towers, the hazy far row first and the clear near row over
 * it, with mist after each. For every tower the loop picks a place, a size and a kind; one
 * function then paints roof and walls, and another adds the windows. Wall and window colours pass
 * through a haze function made for each row. One random sequence serves both rows, so an extra
 * draw changes the towers after it.
 */
#include "media/lobby/places/NightTowers.h"

#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

// Kinds of towers: brick flats with a tank on the roof; offices with long windows, whose upper floors are smaller; and
// glass towers with lit stairs.
enum class Build { flats, offices, glass };

void windows(Layer& picture, const Area& front, double street, Build build, const std::function<Colour(Colour)>& hazed, SeededRandom& random) {
    const Colour dark = hazed(0x12172a), warm = hazed(0xe8a050), cool = hazed(0x78b0d8);
    const double first = front.x + 6, room = front.w - 12, top = front.y + 12, foot = street - 66;
    // Glass fronts draw one random number, which puts the lit strip's left edge 30 to 60 percent
    // across; the other kinds draw one for each window.
    if (build == Build::glass) {
        for (double x = first; x < first + room - 4; x += 8.5)
            painted(plate(x, top, 5.4, foot - top), down(top, foot, {{0, mix(dark, cool, .5)}, {1, dark}}))(picture);
        painted(plate(first + room * random.between(.3, .6), top, 4.4, foot - top), down(top, foot, {{0, hazed(0xb8f0e8)}, {1, hazed(0x2c6a78)}}))(picture);
        return;
    }
    const bool flats = build == Build::flats;
    for (double y = top; y < foot - 8; y += flats ? 15 : 12) {
        if (!flats) painted(plate(first, y, room, 5.4), dark)(picture);
        for (double x = first; x < first + room - 5; x += 12) {
            const double lamp = random.between(0, 1);
            const bool lit = lamp < .42;
            // The fourth power keeps most lit flats warm: a lamp of .21 gives .06 of the cool
            // colour, one of .4 about .82. Unlit office panes need no paint, as the dark band is
            // already there.
            if (flats || lit)
                painted(plate(x, y, flats ? 6.4 : 12, flats ? 9 : 5.4), lit ? mix(warm, cool, flats ? std::pow(lamp / .42, 4) : .75) : dark)(picture);
            if (lit) glowSpot(picture, {x + 3, y + 4}, 12, {0xffa050, flats ? .12 : .05});
        }
    }
}

void tower(Layer& picture, const Area& front, double street, Build build, const std::function<Colour(Colour)>& hazed, SeededRandom& random) {
    // Indexed by the kind, so the order must follow the enum's.
    const Colour walls[] = {0x4a3438, 0x3c4458, 0x24425a};
    const Colour wall = walls[int(build)], ledge = hazed(mix(wall, 0x8a98b8, .3));
    const auto block = [&](const Area& a) {
        const double side = a.w * .24, right = a.x + a.w, foot = a.y + a.h;
        painted(plate(a), down(a.y, street, {{0, hazed(wall * .5)}, {1, hazed(wall)}}), plaster(a, 16, int(a.x)))(picture);
        painted(facet({{right, a.y}, {right + side, a.y + side * .5}, {right + side, foot}, {right, foot}}), hazed(wall * .25))(picture);
        painted(plate(a.x - 2, a.y - 3, a.w + 4, 5), ledge)(picture);
    };
    const double middle = front.x + front.w / 2;
    // The narrow tier comes first, 44.4 high, then the wider one, 22.2 high. Both stand on the
    // front's top edge, so the wider hides the narrower's foot.
    if (build == Build::offices)
        for (const double share : {.4, .7}) block({middle - front.w * share / 2, front.y - 74 * (1 - share), front.w * share, 74 * (1 - share)});
    if (build == Build::flats) painted(plate(front.x + front.w * .2, front.y - 18, front.w * .32, 16, 3), hazed(0x2a2026))(picture);
    if (build == Build::glass)
        painted(facet({{front.x, front.y}, {front.x + front.w, front.y - 34}, {front.x + front.w, front.y}}),
                down(front.y - 34, front.y, {{0, ledge}, {1, hazed(wall * .5)}}))(picture);
    block(front);
    windows(picture, front, street, build, hazed, random);
    const Point mast = build == Build::glass ? Point{front.x + front.w - 2, front.y - 34} : Point{middle, front.y - 44};
    if (build != Build::flats) {
        drawn(curve({mast, mast - Point{0, 30}}), hazed(0x141828), 1.8)(picture);
        glowSpot(picture, mast - Point{0, 30}, 8, {0xff4a3a, .9});
    }
}

}  // namespace

void nightTowers(Layer& picture, double street) {
    SeededRandom random(3);
    int next = 0;
    for (const double haze : {.5, 0.}) {
        const auto hazed = [haze](Colour colour) { return mix(colour, 0x5a4888, haze); };
        for (double left = -20; left < 960; left += random.between(62, 104)) {
            // y grows downwards, so the 110 makes towers near x 450 lower than those at the edges.
            // The far row stands 45 higher, to show above the near one.
            const double top = random.between(60, 190) + 110 * (1 - std::abs(left - 450) / 480) - haze * 90;
            // The kinds go 0, 2, 1 in turn: flats, glass, offices.
            tower(picture, {left, top, random.between(56, 84), street - top}, street, Build(next++ * 2 % 3), hazed, random);
        }
        mist(picture, 130, street, 0x7a5098, .6);
    }
}

}  // namespace art
