#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Fur.h"
#include "media/parts/Hair.h"

namespace art::greeter {

namespace highland {

constexpr Hue coat{0xffd890, 0xd87828, 0x6a2410}, horn{0xfffbe8, 0xf0d8a8, 0x8a6440}, nose{0xffd0c8, 0xe88888, 0x8a3c4c};

Drawing shaggy(Point from, Point to, int seed) {
    const auto wind = [](Point at) { return 1.5 + std::sin(at.x * .03 + at.y * .02) * .3; };
    return hairs(1300, from, to, {.colours = {0xa84c18, 0xe08a34, 0xf8bc68}, .length = 30, .thickness = 1.2, .strength = .34, .direction = wind}, seed);
}

void limb(Figure& p, Point hip, Point knee, Point foot) {
    const double way = angleOf(knee, foot);
    p.add(matter::fur, together({strand({hip, between(hip, knee, .5), knee}, 74, 46), disc(knee, 23), strand({knee, foot}, 46, 30)}), lit(knee - Point{8, 16}, 70, coat),
          shaggy(knee - Point{60, 60}, knee + Point{60, 60}, 4));
    for (const double aside : {-13., -4., 5., 14.}) {
        const Point root = polar(between(knee, foot, .5), way + pi / 2, aside);
        lock(p, {.root = root, .tip = polar(root, way + .1, distance(knee, foot) * .5 + 6), .halfWidth = 8, .bend = 3, .rootColour = coat.body, .tipColour = coat.light});
    }
    const auto hoof = [&](double along, double aside, bool sharp) { return Node(polar(polar(foot, way, along), way + pi / 2, aside), sharp); };
    p.add(matter::horn, blob({hoof(-4, -16, false), hoof(-4, 16, false), hoof(22, 21, true), hoof(22, -21, true)}), lit(foot, 20, {0x9a8078, 0x4a3430, 0x1c1014}));
}

void trunk(Figure& p) {
    tail(p, {{96, -194}, {130, -208}, {150, -184}, {152, -148}, {140, -116}}, 17, 6, coat);
    limb(p, {104, -112}, {116, -66}, {112, -26});
    limb(p, {-12, -104}, {-16, -66}, {-18, -26});
    limb(p, {74, -104}, {86, -60}, {78, -18});
    Clay(p).mass(blob({{-60, -204}, {20, -214}, {98, -204}, {122, -150}, {100, -84}, {20, -70}, {-56, -76}, {-82, -134}}), .7).finish(matter::fur,
            all({filled(lit({10, -160}, 120, coat)), shaggy({-90, -230}, {130, -50}, 7)}));
    for (int row = 0; row < 3; ++row)  // her coat hangs in tiers, and flies
        for (int i = 0; i < 13; ++i) {
            const Point root{-62 + i * 13.6 + row % 2 * 6, -168 + row * 34. - std::abs(i - 6) * 1.5};
            lock(p, {.root = root, .tip = root + Point{20. + i % 3 * 7, 44. + i * 7 % 5 * 4}, .halfWidth = 10, .bend = 7,
                     .rootColour = mix(coat.body, coat.deep, .12), .tipColour = i % 2 ? coat.light : mix(coat.body, coat.light, .4)});
        }
    limb(p, {-46, -112}, {-56, -62}, {-54, -18});
}

void head(Figure& p) {
    const Point brow{-38, -238};
    for (const double side : {-1., 1.}) {
        p.add(matter::horn, strand({brow + Point{side * 42, -12}, brow + Point{side * 92, -18}, brow + Point{side * 116, -52}, brow + Point{side * 108, -92}},
                                   29, 3), across(brow + Point{side * 60, -60}, brow + Point{side * 110, 0}, horn));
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
    merryEye(p, {.at = brow + Point{30, 16}, .size = 17, .iris = 0x8a4a1c, .lid = coat.body, .gaze = {-.15, 0}, .hooded = .06, .lean = .35});
    merryEye(p, {.at = brow + Point{-30, 18}, .size = 15, .iris = 0x8a4a1c, .lid = coat.body, .hooded = 1});
    // Her fringe, blown to the left; one eye looks through.
    for (int i = 0; i < 11; ++i) {
        const Point root = brow + Point{44 - i * 9., -46 + std::abs(i - 5) * 1.6};
        tail(p, {root, root + Point{-8 - i * 2., 24}, root + Point{-26 - i * 2.4, 46 + i % 3 * 7.}, root + Point{-48 - i * 2., 48 + i % 2 * 14.}}, 22, 2,
             {mix(coat.light, white, .2), i % 2 ? coat.body : mix(coat.body, coat.light, .4), coat.deep});
    }
}

}  // namespace highland

// She leaps through the heather with a lamb on her back.
void highlandCow(Figure& p) {
    posed(p, lamb, {0, 0}, {98, -194}, .24, .9);
    highland::trunk(p);
    // A bell swings from her neck.
    const Point bell{2, -96};
    p.add(matter::wax, strand({{-76, -190}, {-46, -130}, {-4, -116}, {30, -134}, {44, -176}, {40, -230}}, 13, 13), 0xd8283c);
    p.add(matter::cast(metal::brass), moved(turned(blob("-24,20 | -17,6 -15,-12 0,-22 15,-12 17,6 24,20 |"), {0, 0}, -.4), bell));
    p.add(matter::cast(metal::brass), disc(bell + Point{10, 23}, 7));
    posed(p, highland::head, {-38, -238}, {-42, -262}, .1);
}

}  // namespace art::greeter
