#include "media/lobby/places/Crowd.h"

#include "media/parts/Faces.h"

#include <array>

namespace art {

namespace {

constexpr Hue silks[] = {hue::pink, hue::teal, hue::amber, hue::violet, hue::green, hue::red, hue::blue};

// What is round and lit from the upper left.
Paint rounded(Point middle, double size, const Hue& hue) {
    return around(middle - Point{.4, .5} * size, size * 1.8, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}});
}

}  // namespace

void reveller(cairo_t* c, Point head, double size, int who) {
    constexpr Colour skins[] = {0xffd2ac, 0xd89460, 0xf4b888, 0x9a5c36}, hairs[] = {0x4a2418, 0xe8a040, 0x241820, 0xb84820, 0x6a3820};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(head + Point{x, y} * size, sharp); };
    const Colour skin = skins[who % 4], hair = hairs[who * 3 % 5];
    const Hue &shirt = silks[who % 7], &hat = silks[(who + 3) % 7];
    const Hue flesh{mix(skin, white, .35), skin, mix(skin, 0x8a2c1c, .4)};
    for (const double side : {-1., 1.}) {
        const bool waves = (who + int(side)) % 3 != 0;
        const Node hand = waves ? at(side * 1.62, -.5) : at(side * 1.3, 3.5);
        drawn(curve({at(side * .8, 1.9), waves ? at(side * 1.45, 1.2) : at(side * 1.42, 2.6), hand}), mix(shirt.body, shirt.deep, .3), size * .56)(c);
        painted(disc(hand, size * .4), rounded(hand, size * .4, flesh))(c);
    }
    if (who % 2) painted(blob({at(0, -1.3), at(1.2, -.6), at(1.35, 2), at(-1.35, 2), at(-1.2, -.6)}), hair)(c);
    for (const double side : {-1., 1.}) painted(strand({at(side * .5, 3.6), at(side * .55, 5.2)}, size * .8, size * .7), silks[(who + 5) % 7].deep)(c);
    // Shoulders, a waist with a sash, and a shirt that is open at the neck or striped.
    const Shape trunk = blob({at(-.98, 4.1, true), at(-.74, 3), at(-1.16, 1.8), at(-.6, 1.2), at(.6, 1.2), at(1.16, 1.8), at(.74, 3), at(.98, 4.1, true)});
    painted(trunk, rounded(at(0, 2.2), size * 1.3, shirt), [&](cairo_t* c) {
        if (who % 2) painted(facet({at(-.5, 1), at(.5, 1), at(0, 2)}), flesh.body)(c);
        else
            for (const double y : {1.75, 2.3}) drawn(curve({at(-1.3, y), at(0, y + .16), at(1.3, y)}), {0xffffff, .75}, size * .2)(c);
        painted(plate(head.x - size * 1.2, head.y + size * 3.3, size * 2.4, size), silks[(who + 5) % 7].body)(c);
        drawn(curve({at(-1, 3.1), at(0, 3.2), at(1, 3.1)}), hat.light, size * .34)(c);
    })(c);
    painted(disc(at(0, -.2), size * 1.12), hair)(c);
    painted(oval(head, size, size * 1.02), rounded(head, size, flesh))(c);
    painted(blob({at(-1.06, .1, true), at(-1.02, -.8), at(0, -1.3), at(1.02, -.8), at(1.06, .1, true), at(.7, -.5), at(-.1, -.62), at(-.7, -.4)}),
            along(at(-1, -1), at(1, 0), {{0, mix(hair, white, .35)}, {1, hair}}))(c);
    for (const double side : {-1., 1.}) {
        dab(at(side * .6, .42), size * .34, size * .26, {0xff5a5a, .6})(c);
        if (who % 5 == 0) {
            drawn(curve({at(side * .4 - .2, .12), at(side * .4, -.1), at(side * .4 + .2, .12)}), 0x2a1018, size * .13)(c);
            continue;
        }
        painted(oval(at(side * .4, .04), size * .2, size * .25), 0x1c0c18)(c);
        painted(disc(at(side * .4 - .07, -.06), size * .09), white)(c);
    }
    if (who % 2 == 0)  // a man's beard
        painted(blob({at(-1, .1, true), at(-.96, .7), at(-.5, 1.16), at(0, 1.28), at(.5, 1.16), at(.96, .7), at(1, .1, true),
                      at(.6, .36), at(0, .26), at(-.6, .36)}),
                mix(hair, 0x181018, .2))(c);
    painted(blob({at(-.38, .42, true), at(0, .5), at(.38, .42, true), at(.22, .8), at(-.22, .8)}), 0x8a1428)(c);
    painted(blob({at(-.3, .44, true), at(0, .5), at(.3, .44, true), at(0, .62)}), white)(c);
    if (who % 3 == 1) {  // a paper hat
        painted(facet({at(-.62, -.86), at(.62, -.86), at(.1, -2.2)}), along(at(-.6, -1), at(.6, -1), {{0, hat.light}, {1, hat.body}}))(c);
        painted(disc(at(.1, -2.2), size * .24), white)(c);
    } else if (who % 7 == 3) {  // a sun hat
        painted(oval(at(0, -.82), size * 1.7, size * .36), 0xe8a83c)(c);
        painted(blob({at(-.8, -.84, true), at(-.6, -1.6), at(.6, -1.6), at(.8, -.84, true)}), 0xffd878)(c);
    }
}

void spectator(cairo_t* c, Point head, double size, int who, Colour light) {
    constexpr Colour furs[] = {0x9a5a34, 0xf0dcc8, 0xd8782c, 0x8a8498, 0x5a3a30, 0xe8b070};
    const auto at = [&](double x, double y, bool sharp = false) { return Node(head + Point{x, y} * size, sharp); };
    const Colour fur = furs[who * 5 % 6];
    const Hue coat{mix(fur, light, .55), fur, mix(fur, 0x2a0c1c, .6)}, &silk = silks[who % 7];
    const auto lit = [&](Point middle, double wide) { return around(middle - Point{0, wide}, wide * 2.2,
        {{0, coat.light}, {.45, coat.body}, {1, coat.deep}}); };
    for (const double side : {-1., 1.}) switch (who % 4) {
            case 0: painted(disc(at(side * .76, -.74), size * .42), lit(at(side * .76, -.74), size * .4))(c); break;
            case 1: painted(leaf(at(side * .3, -.6), at(side * .62, -2.5), size * .32), lit(at(side * .5, -1.6), size))(c); break;
            default: painted(facet({at(side * .98, -.2), at(side * .9, -1.5), at(side * .16, -.8)}), lit(at(side * .7, -1), size * .5))(c);
        }
    painted(blob({at(-1.7, 3.4, true), at(-1.5, 1.7), at(-.7, .8), at(.7, .8), at(1.5, 1.7), at(1.7, 3.4, true)}),
            down(at(0, .8).y, at(0, 3).y, {{0, silk.body}, {1, silk.deep}}))(c);
    painted(oval(head, size * 1.08, size), lit(head, size))(c);
    if (who % 5 == 2) {  // a top hat
        painted(oval(at(0, -.7), size * 1.2, size * .26), 0x2a2040)(c);
        painted(blob({at(-.7, -.7, true), at(-.78, -2, true), at(.78, -2, true), at(.7, -.7, true)}), along(at(-.7, 0), at(.7, 0), {0x5a4a80, 0x1c1630}))(c);
        drawn(curve({at(-.72, -.92), at(.72, -.92)}), silk.body, size * .26)(c);
    } else if (who % 3 == 1) {  // a bow
        for (const double side : {-1., 1.})
            painted(blob({at(0, -.8, true), at(side * .72, -1.24), at(side * .8, -.5)}), rounded(at(side * .5, -.9), size * .5, silk))(c);
        painted(disc(at(0, -.84), size * .2), silk.light)(c);
    }
}

}  // namespace art
