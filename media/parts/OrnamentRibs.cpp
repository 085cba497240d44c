// The ribs of the fans behind jackpots. Each rib begins behind the amount, so only its upper half is seen.
#include "media/paint/Noise.h"
#include "media/parts/JackpotOrnaments.h"
#include "media/parts/Wings.h"

namespace art::ornament {

// Wraps `number` round the list, so with three colours rib 4 gets colour 1. The list must hold at
// least one entry, since the remainder is taken by its size.
template <class Value>
static const Value& of(const std::vector<Value>& all, int number) { return all[std::size_t(number) % all.size()]; }

// The random row is seeded by the rib's number, so a crystal keeps its shape each time it is
// drawn. Length, half width and lean are drawn in that order; another order or an extra draw would
// change every crystal. The foot is at the origin and the tip at negative y, as in the other ribs
// here.
Rib crystal(const std::vector<Colour>& colours) {
    return [=](Figure& fan, double length, int number) {
        SeededRandom random(number + 5);
        const double far = length * random.between(.8, 1.02), half = random.between(24, 38), neck = far - half * 1.5, lean = random.between(-.3, .3) * half;
        const Colour ice = of(colours, number);
        const Point tip{lean, -far}, left{-half, -neck}, right{half, -neck * .97}, edge{lean * .7, -neck * .93};
        // The outline is filled first, then four faces are painted over it. They meet in `edge`, a
        // little below the shoulders, which makes the flat outline look cut.
        fan.add(matter::gem, facet({{-half * .7, 0}, left, tip, right, {half * .7, 0}}), ice, [=](cairo_t* c) {
            painted(facet({{0, 0}, edge, left, {-half * .7, 0}}), along({0, 0}, {0, -far}, {{0, ice * .45}, {1, mix(ice, white, .35)}}))(c);
            painted(facet({{0, 0}, edge, right, {half * .7, 0}}), along({0, 0}, {0, -far}, {{0, ice * .3}, {1, ice * .8}}))(c);
            painted(facet({left, tip, edge}), mix(ice, white, .75))(c);
            painted(facet({right, tip, edge}), mix(ice, white, .25))(c);
            drawn(curve({{0, 0}, {edge, corner}, tip}), {0xffffff, .85}, 2)(c);
        });
    };
}

// Odd ribs are 88% as long as even ones, so neighbouring tips don't lie on one circle.
Rib plume(const std::vector<Hue>& hues, bool withEyes) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double far = length * (number % 2 ? .88 : 1);
        feather(fan, {{0, -far * .3}, {0, -far}, 36, hue.deep, hue.light, 4});
        if (!withEyes) return;
        // Largest first, so that each smaller oval lies on the one before. The centres are 31.8,
        // 33 and 34.2 below the tip, which leaves a wider band showing above than below.
        for (const auto& [size, colour] : {std::pair{21., 0xffd040u}, {15., 0x18c8a0u}, {9., 0x1830b0u}})
            fan.add(matter::enamel, oval({0, -far + 36 - size * .2}, size * .8, size), colour);
    };
}

// `bend` changes sides with the parity of the number, so neighbouring fronds sway apart.
Rib frond(const std::vector<Hue>& hues) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double far = length * (number % 2 ? .86 : 1), bend = number % 2 ? 14 : -14;
        std::vector<Shape> leaves;
        for (double up = .42; up < .97; up += .058)
            for (const double side : {-1., 1.}) {
                // The stalks follow a parabola, bend * up². The stem added below keeps to it: at
                // .55 of the length it is .3 of the bend aside, at .95 it is .9. Change both
                // together, or the leaflets come off the stem.
                const Point stalk{bend * up * up, -far * up};
                // Leaflets shrink towards the tip: they reach about 66 sideways at up = .42, but
                // only 22 at .942, the last step.
                leaves.push_back(leaf(stalk, stalk + Point{side * 84 * (1.2 - up), -60 * (1.32 - up)}, 9, side * 4));
            }
        leaves.push_back(leaf({bend * .8, -far * .88}, {bend, -far}, 10));
        fan.add(matter::leaf, together(std::move(leaves)), along({0, -far * .4}, {0, -far}, {{0, hue.deep}, {.5, hue.body}, {1, hue.light}}));
        fan.add(matter::leaf, wire({{0, 0}, {bend * .3, -far * .55}, {bend * .9, -far * .95}}, 5), hue.light);
    };
}

// The stops at .48 and .52 turn the light body dark almost at once, so the leaf seems folded along
// its middle rib.
Rib broadLeaf(const std::vector<Hue>& hues) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double far = length * (number % 2 ? .88 : 1), half = 48, low = far * .44;
        fan.add(matter::leaf, leaf({0, -low}, {0, -far}, half), along({-half, 0}, {half, 0}, {{0, hue.light}, {.48, hue.body}, {.52, hue.deep}, {1, hue.body}}), [=](cairo_t* c) {
            drawn(curve({{0, -low}, {0, -far}}), alpha(hue.light, .9), 3.4)(c);
            for (double up = low + 14; up < far - 12; up += 17)
                for (const double side : {-1., 1.}) drawn(curve({{0, -up}, {side * half, -up - 20}}), alpha(hue.light, .6), 1.8)(c);
        });
    };
}

// The tones start at 45% of the length, because what lies below is hidden and would use up the
// first colours unseen.
Rib petal(const Tones& fromFoot) {
    return [=](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .86 : 1), half = 50;
        fan.add(matter::petal, blob({{0, 0, corner}, {-half, -far * .62}, {-half * .8, -far * .84}, {0, -far, corner}, {half * .8, -far * .84}, {half, -far * .62}}),
                along({0, -far * .45}, {0, -far}, fromFoot), [=](cairo_t* c) {
                    // The streaks spread out and gather again: the outermost is 30 from the middle
                    // at 66% of the length, and 9 at 95%.
                    for (const double x : {-.6, -.3, 0., .3, .6}) drawn(curve({{0, 0}, {x * half, -far * .66}, {x * half * .3, -far * .95}}), {0xffffff, .4}, 2)(c);
                });
    };
}

// The width grows with the length, unlike that of the other ribs, so folds of any size close up
// equally in the fan. A length of 500 gives a half width of 54. There is no change between odd and
// even ribs either, so the hems join into one arc.
Rib fold(const std::vector<Hue>& hues, const Matter& stuff, Colour hem) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double half = length * .108, neck = length * .93;
        fan.add(stuff, blob({{0, 0, corner}, {-half, -neck, corner}, {-half * .6, -length * .99}, {0, -length * 1.015}, {half * .6, -length * .99}, {half, -neck, corner}}),
                along({-half, 0}, {half, 0}, {{0, hue.deep}, {.4, hue.light}, {.62, hue.body}, {1, hue.deep}}), [=](cairo_t* c) {
                    // The upper line lies at .93, where the cloth has its corners, and is the
                    // broad one; the lower one at .8 is a thin trimming.
                    for (const double up : {.93, .8}) drawn(curve({{-half, -length * up}, {0, -length * (up + .03)}, {half, -length * up}}), hem, up > .9 ? 7 : 3)(c);
                });
    };
}

// The paint of a round rib, with light on its left.
static Paint rounded(double half, const Hue& hue) { return along({-half, 0}, {half, 0}, {{0, hue.body}, {.26, hue.light}, {.6, hue.body}, {1, hue.deep}}); }

// Lengths go round in threes: 1, .84 and .93. A `joint` of 0 means a pipe with a dark mouth and a
// gold collar; a positive one is the distance between the rings of a jointed cane.
Rib pipe(const std::vector<Hue>& hues, double joint) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double far = length * (number % 3 == 1 ? .84 : number % 3 ? .93 : 1), half = 20;
        fan.add(matter::lacquered, plate(-half, -far, 2 * half, far, 8), rounded(half, hue), [=](cairo_t* c) {
            // This must return before the loop, which would never advance with a joint of 0.
            if (joint == 0) return drawn(oval({0, -far + 34}, 9, 17), hue.deep * .5, 5)(c);
            // The first ring is at 12, 32 or 52, depending on the number, so the rings of
            // neighbours don't line up.
            for (double up = 12 + 20 * (number % 3); up < far; up += joint) {
                drawn(curve({{-half, -up}, {0, -up - 3}, {half, -up}}), hue.deep * .7, 4)(c);
                drawn(curve({{-half, -up - 4}, {0, -up - 7}, {half, -up - 4}}), alpha(hue.light, .9), 3)(c);
            }
        });
        if (joint == 0) fan.add(matter::cast(metal::gold), plate(-half - 3, -far - 3, 2 * half + 6, 11, 5));
    };
}

Rib cane(const std::vector<Colour>& stripes) {
    return [=](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .86 : 1), half = 20;
        const Colour colour = of(stripes, number);
        fan.add(matter::lacquered, plate(-half, -far, 2 * half, far, half), rounded(half, {white, 0xfff4f4, 0xd8b8c8}), [=](cairo_t* c) {
            // Each stripe is 18 high and the step is 34, which leaves 16 of the pale rod between
            // two. The right end lies 22 higher than the left, which gives the slant.
            for (double up = 0; up < far + 40; up += 34) painted(facet({{-half, -up}, {half, -up - 22}, {half, -up - 40}, {-half, -up - 18}}), colour)(c);
        });
    };
}

// `metal` is held by reference while the rest is copied, so the tones must live as long as the
// returned rib; don't pass a temporary. Even numbers give broad straight rays, odd ones shorter
// wavy ones that taper from 34 to 2.
Rib ray(const Tones& metal) {
    return [=, &metal](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .78 : 1), half = number % 2 ? 17 : 34;
        if (number % 2) fan.add(matter::chased(metal, 8), strand({{0, 0}, {9, -far * .5}, {-11, -far * .76}, {0, -far}}, 2 * half, 2));
        else fan.add(matter::chased(metal, 12), facet({{-half * .5, 0}, {-half, -far * .66}, {0, -far}, {half, -far * .66}, {half * .5, 0}}));
    };
}

// `metal` is held by reference here too, and must outlive the rib.
Rib blade(const Tones& metal, Colour grip) {
    return [=, &metal](Figure& fan, double length, int number) {  // the grip lies at the outer end
        const double far = length * (number % 2 ? .87 : 1), guard = far - 74;
        fan.add(matter::chased(metal, 7), plate(-14, -guard, 28, guard));
        // The grip reaches from 6 to 76 below the outer end, so it overlaps the blade by 2. The
        // gold guard, added last, covers that seam.
        fan.add(matter::lacquer(4), plate(-13, -far + 6, 26, 70, 7), grip, [=](cairo_t* c) {
            for (double up = guard; up < far; up += 16) painted(facet({{-11, -up}, {0, -up - 7}, {11, -up}, {0, -up + 7}}), mix(grip, white, .7))(c);
        });
        fan.add(matter::cast(metal::gold), together({plate(-34, -guard - 6, 68, 13, 6), plate(-17, -far, 34, 15, 6)}));
    };
}

// Three flames, one inside the other, from the largest and deepest to the smallest and lightest.
// All start at half the length. The height shrinks less than the width: the middle flame has 72%
// of the width but about 80% of the height.
Rib tongue(const Hue& fire) {
    return [=](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .84 : 1), lean = number % 2 ? 22 : -22, low = far * .5;
        for (const auto& [size, colour] : {std::pair{1., fire.deep}, {.72, fire.body}, {.42, fire.light}}) {
            const double high = (far - low) * (.3 + .7 * size), half = 62 * size;
            // Turns flame coordinates into points: `x` in half widths, `up` from 0 at the foot to
            // 1 at the tip. The sine sways the flame one way near .36 and back at the tip: with a
            // lean of -22 the largest flame is about 22 to the left there, and its tip 21 to the
            // right.
            const auto at = [&](double x, double up, bool sharp = false) { return LinePoint(x * half + lean * std::sin(up * 4.4) * size, -low - high * up, sharp); };
            fan.add(matter::wax, blob({at(0, -.1), at(-1, .14), at(-.9, .4), at(-.42, .7), at(0, 1, true), at(.2, .72), at(.76, .42), at(1, .16)}),
                    along({0, -low}, {0, -low - high}, {{0, mix(colour, white, .25)}, {1, colour}}));
        }
    };
}

// `side` mirrors the whole arm. The disc of radius 7 rounds off the curled end, where the strand
// is 14 wide.
Rib arm(const Hue& hide) {
    return [=](Figure& fan, double length, int number) {
        const double side = number % 2 ? 1 : -1, far = length * (number % 2 ? .9 : 1);
        const Line spine{{0, 0}, {side * 12, -far * .5}, {-side * 16, -far * .78}, {side * 6, -far * .95}, {side * 30, -far * .94}, {side * 30, -far * .85}};
        fan.add(matter::hide, together({strand(spine, 62, 14), disc(spine.back(), 7)}), along({-30, 0}, {30, 0}, {{0, hide.light}, {.5, hide.body}, {1, hide.deep}}));
        for (const double up : {.5, .58, .66, .74, .81, .87})
            fan.add(matter::wax, disc({side * (up < .7 ? 16 : 0) - side * 2, -far * up}, 13 * (1.3 - up)), mix(hide.light, white, .5));
    };
}

Rib coral(const std::vector<Hue>& hues) {
    return [=](Figure& fan, double length, int number) {
        const Hue& hue = of(hues, number);
        const double far = length * (number % 2 ? .86 : 1);
        std::vector<Shape> branches{strand({{0, 0}, {5, -far * .6}, {-3, -far}}, 32, 17)};
        // Start and end of each branch as parts of the length, and its reach sideways. The middle
        // point already has 80% of that reach, so a branch first bends out, then climbs.
        for (const auto& [from, to, out] : {std::tuple{.5, .74, 34.}, {.62, .86, -36.}, {.74, .94, 26.}, {.84, 1., -20.}})
            branches.push_back(strand({{0, -far * from}, {out * .8, -far * (from + to) / 2}, {out, -far * to}}, 23, 15));
        fan.add(matter::wax, together(std::move(branches)), along({0, -far * .4}, {0, -far}, {{0, hue.deep}, {.5, hue.body}, {1, hue.light}}));
    };
}

Rib ear(const Hue& corn) {
    return [=](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .86 : 1);
        // The paint is laid out in the rib's coordinates, not the grain's, so one paint serves all
        // grains and they grow lighter towards the tip.
        const Paint ripe = along({0, -far * .5}, {0, -far}, {{0, corn.deep}, {.4, corn.body}, {1, corn.light}});
        fan.add(matter::leaf, wire({{0, 0}, {0, -far * .7}}, 6), corn.body);
        for (double up = far * .54; up < far - 20; up += 17)
            for (const double side : {-1., 1.}) {
                fan.add(matter::wax, leaf({0, -up}, {side * 21, -up - 27}, 9), ripe);
                // The awn starts exactly at the tip of its grain.
                fan.mark(drawn(curve({{side * 21, -up - 27}, {side * 30, -up - 52}}), alpha(corn.light, .9), 1.8));
            }
        fan.add(matter::wax, leaf({0, -far + 28}, {0, -far}, 9), ripe);
    };
}

Rib bolt(const Hue& light) {
    return [=](Figure& fan, double length, int number) {
        const double far = length * (number % 2 ? .8 : 1), side = number % 2 ? 1 : -1, half = 40;
        // Multiplying by `side` mirrors the zigzag on even numbers; the tip is 12 to the left on
        // odd ribs and 12 to the right on even ones.
        const auto at = [&](double x, double up) { return LinePoint(side * x * half, -far * up, corner); };
        fan.add(matter::lacquer(5), facet({at(-.5, 0), at(-1, .62), at(.1, .62), at(-.8, .82), at(.1, .82), at(-.3, 1), at(1.1, .74), at(.3, .74), at(1.2, .54), at(.5, .54), at(.8, 0)}),
                along({0, -far * .4}, {0, -far}, {{0, light.deep}, {.5, light.body}, {1, light.light}}));
    };
}

}  // namespace art::ornament
