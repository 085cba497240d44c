/*
 * Draws a shaggy cow with a lamb, a bell and a fringe over her eyes. highlandCow lays down the
 * trunk, the lamb, the bell on its strap and then the head, so that the head covers the strap's
 * left end. Fur is made in two layers: fine hairs painted over a modelled mass, and single locks
 * laid on top, from the lowest or outermost to the one that should lie uppermost.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Fur.h"
#include "media/parts/Hair.h"

namespace art::greeter {

namespace highland {

constexpr Hue coat{0xffd890, 0xd87828, 0x6a2410}, horn{0xfffbe8, 0xf0d8a8, 0x8a6440}, nose{0xffd0c8, 0xe88888, 0x8a3c4c};

Drawing shaggy(Point from, Point to, int seed) {
    // The direction swings between 1.2 and 1.8 with the place, so neighbouring hairs bend together
    // in waves.
    const auto wind = [](Point at) { return 1.5 + std::sin(at.x * .03 + at.y * .02) * .3; };
    return hairs(1300, from, to, {.colours = {0xa84c18, 0xe08a34, 0xf8bc68}, .length = 30, .thickness = 1.2, .strength = .34, .direction = wind}, seed);
}

void trunk(Figure& p) {
    hairTail(p, {{96, -190}, {126, -204}, {142, -180}, {142, -146}, {132, -116}}, 17, 6, coat);
    const auto hoof = [&](Point foot) {
        p.add(matter::horn, blob({foot + Point{-17, -12}, foot + Point{17, -12}, foot + Point{25, 8}, {foot + Point{21, 15}, corner}, {foot + Point{-21, 15}, corner}, foot + Point{-25, 8}}), lit(foot - Point{8, 4}, 28, {0xb89a90, 0x64483f, 0x2a1814}));
        p.mark(drawn(curve({foot + Point{0, -6}, foot + Point{0, 13}}), {0x0c0608, .8}, 2.4));
    };
    const auto legs = [&](std::initializer_list<double> places, double foot, const Hue& tone) {
        Clay body(p);
        for (const double x : places) body.mass(blob({{x - 27, -130}, {x + 27, -130}, {x + 24, -60}, {x + 21, foot - 14}, {x - 21, foot - 14}, {x - 24, -60}}), .7);
        // Only the near pair, with its foot at 0, gets the trunk, in the same clay as the legs, so
        // they grow out of it without a seam. The far pair at -8 stays two bare legs behind it.
        if (foot > -4) body.mass(blob({{-60, -194}, {-20, -206}, {50, -212}, {102, -190}, {127, -142}, {112, -88}, {20, -64}, {-62, -80}, {-84, -134}}), .7);
        body.finish(matter::fur, all({filled(lit({10, -140}, 130, tone)), shaggy({-90, -230}, {130, 0}, 7)}));
        for (const double x : places) {
            hoof({x, foot - 14});
            // These locks start 36 above the hoof's centre and end 2 below it, and spread outwards
            // by 1.3, so they cover the join of leg and hoof.
            for (const double aside : {-17., -6., 6., 17.})
                lock(p, {.root = {x + aside, foot - 50}, .tip = {x + aside * 1.3, foot - 12}, .halfWidth = 9, .bend = 2, .rootColour = coat.body, .tipColour = coat.light});
        }
    };
    // The far pair must come first, as the trunk in the next call covers its tops; it is darker
    // and 8 higher to look further off.
    legs({-12, 54}, -8, {coat.body, mix(coat.body, coat.deep, .5), coat.deep});
    legs({-52, 92}, 0, coat);
    const auto strands = [&](Point root, Point fall, int i) {
        lock(p, {.root = root, .tip = root + fall, .halfWidth = 10, .bend = 5, .rootColour = mix(coat.body, coat.deep, .12),
                 .tipColour = i % 2 ? coat.light : mix(coat.body, coat.light, .4)});
    };
    for (int row = 3; row >= 0; --row)  // the coat's locks follow the curve of her body
        for (int i = 0; i < 15; ++i) {
            // The rows run from the lowest up, so that each row covers the roots of the one below.
            // For the middle lock, i 7, the angle is 0 and the root falls at y -115.8 in row 3 and
            // at -196.4 in row 0. The term i * 7 % 5 * 3 varies the length without chance: 34, 40,
            // 46, 37, 43, and again.
            const double angle = lerp(-1.25, 1.25, i / 14.), out = .1 + row * .28;
            strands(Point{26, -206} + Point{std::sin(angle) * 98, (1 - std::cos(angle)) * 46 + out * 96 * std::cos(angle * .8)},
                    {std::sin(angle) * 10 + 4, 34. + i * 7 % 5 * 3}, i);
        }
    // The neck rises out of the shoulders.
    Clay(p).mass(blob("-84,-250 -20,-276 26,-250 50,-204 44,-150 0,-104 -54,-112 -88,-160"), .7)
        .finish(matter::fur, all({filled(lit({-30, -210}, 100, coat)), shaggy({-100, -290}, {60, -90}, 5)}));
    // The squared term pulls the lower locks back along the neck's curve: the last has x 31.6
    // instead of 46.
    for (int i = 0; i < 7; ++i) strands({lerp(14, 46, i / 6.) - i * i * .4, -252. + i * 17}, {17, 30}, i);
}

void head(Figure& p) {
    // highlandCow turns the head about this same point, so the two values must stay equal.
    const Point brow{-38, -238};
    for (const double side : {-1., 1.}) {
        // Horns and ears start at 40 and 46 from the middle, inside the skull's half-width of 54,
        // and are added before it so that it hides their roots.
        p.add(matter::horn, strand({brow + Point{side * 40, -18}, brow + Point{side * 80, -22}, brow + Point{side * 98, -56}, brow + Point{side * 84, -102}},
                                   31, 3), across(brow + Point{side * 50, -70}, brow + Point{side * 96, 0}, horn));
        p.add(matter::fur, leaf(brow + Point{side * 46, 6}, brow + Point{side * 104, 30}, 20, side * 10), lit(brow + Point{side * 70, 10}, 40, coat));
        for (int i = 0; i < 5; ++i)
            lock(p, {.root = brow + Point{side * (58 + i * 9.), 16 + i * 2.6}, .tip = brow + Point{side * (60 + i * 10.), 40 + i % 2 * 6. + i * 1.4}, .halfWidth = 7,
                     .rootColour = coat.body, .tipColour = coat.light});
    }
    Clay(p).mass(blob({brow + Point{-48, -34}, brow + Point{0, -50}, brow + Point{48, -34}, brow + Point{54, 16}, brow + Point{38, 70}, brow + Point{-38, 70},
                       brow + Point{-54, 16}}), .75).mass(oval(brow + Point{0, 80}, 47, 33), .8)
        .finish(matter::fur, all({filled(lit(brow + Point{0, 10}, 80, coat)), shaggy(brow - Point{60, 60}, brow + Point{60, 70}, 9),
                                  dab(brow + Point{0, 82}, 60, 36, nose.body), dab(brow + Point{0, 82}, 52, 32, nose.body)}));
    laugh(p, {.lip = {brow + Point{-32, 92}, brow + Point{0, 99}, brow + Point{34, 90}}, .depth = 23, .teeth = .24});
    for (const double side : {-1., 1.}) p.mark(oval(brow + Point{side * 20, 74}, 9, 6, side * .5), 0x4a1420);
    p.smudge(oval(brow + Point{-10, 62}, 16, 5), {0xffffff, .8}, 2.4);
    for (const double side : {-1., 1.})
        merryEye(p, {.at = brow + Point{side * 28, 24}, .size = 18, .iris = 0x8a4a1c, .lid = coat.body, .gaze = {-.12, .04}, .hooded = .04});
    // The cow's fringe parts just above the eyes.
    for (const int i : {-6, 6, -5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0}) {
        // The order of i goes from the outside in, so the middle lock ends up on top. The square
        // lowers the outer roots along the skull: i 6 starts at (45.6, -32) from the brow and i 0
        // at (0, -50).
        const Point root = brow + Point{i * 7.6, -50 + i * i * .5};
        // For a negative odd i, i % 2 is -1, so the third point lies at 33 for -5 but at 43 for 5,
        // and the two sides differ. As a condition -1 still counts as true, so the colours
        // alternate alike on both.
        hairTail(p, {root, root + Point{i * 2.4 - 3, 18}, root + Point{i * 4.2 - 4, 38. + i % 2 * 5}, root + Point{i * 6.4 - 2, 52. - std::abs(i) % 3 * 5}}, 24, 2,
                 {mix(coat.light, white, .2), i % 2 ? coat.body : mix(coat.body, coat.light, .4), coat.deep});
    }
}

}  // namespace highland

// A cow who carries a lamb through the heather.
void highlandCow(Figure& p) {
    highland::trunk(p);
    posed(p, lamb, {0, 0}, {88, -192}, .1, .8);
    // A bell swings from her neck.
    const Point bell{2, -96};
    p.add(matter::wax, strand({{-76, -190}, {-46, -130}, {-4, -116}, {30, -134}, {44, -176}, {40, -230}}, 13, 13), 0xd8283c);
    p.add(matter::cast(metal::brass), moved(turned(blob("-24,20 | -17,6 -15,-12 0,-22 15,-12 17,6 24,20 |"), {0, 0}, -.4), bell));
    // The ball is not turned with the bell: (10, 23) is about what (0, 25) becomes when turned by
    // -.4, so a new tilt needs a new offset here.
    p.add(matter::cast(metal::brass), disc(bell + Point{10, 23}, 7));
    posed(p, highland::head, {-38, -238}, {-42, -262}, .1);
}

}  // namespace art::greeter
