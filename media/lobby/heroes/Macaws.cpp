/*
 * Draws a perched macaw in two colourings from one shared recipe. Each public function fills a
 * Plumage and hands it to macaw, which adds tail, body, raised wing, head and claws in that order,
 * so later parts lie over earlier ones. The calm flag changes the pose and leaves the colours
 * alone.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace {

struct Plumage {
    Hue body;
    std::uint32_t tail[4], wing[4];  // colours; the wing's go from its tips to its shoulder
    bool calm = false;               // the macaw holds its wing low, and cocks its head
};

// A macaw that looks to the right, with its claws around a branch at 0,-208.
void macaw(Figure& p, const Plumage& of) {
    constexpr double size = 1.45;
    // Maps the bird's own coordinates to the figure: the middle of a toe at y 41 lands on 41 *
    // 1.45 - 266 = -206.6, about the height of the branch. Outlines take the same route through
    // laid.
    const auto at = [](double x, double y) { return Point{x * size, y * size - 266}; };
    const auto laid = [&](const char* points) { return moved(scaled(blob(points), {0, 0}, size, size), at(0, 0)); };
    for (int i = 0; i < 4; ++i) feather(p, {at(-18 + i * 5, 18), at(-66 + i * 13, 168 + i * 5), 9 * size, Colour(of.tail[i]) * .8, of.tail[i]});
    p.add(matter::feather, laid("-30,30 -38,-20 -22,-70 4,-92 30,-84 36,-60 26,-20 12,24 -8,42"),
          lit(at(0, -30), 90, of.body), plumage(at(-44, -96), at(44, 46), 10 * size, 9 * size, [&](Point) { return of.body.body; }));
    const auto& rows = of.wing;
    // Calm lowers the wrist from -62 to -46 and narrows the fan from 1.94 to 1.55 radians. The
    // length is not multiplied by size, so it stays at 114 when size changes.
    raisedWing(p, {.root = at(-2, -32), .wrist = at(-40, of.calm ? -46 : -62), .from = of.calm ? -1.3 : -.66, .to = of.calm ? -2.85 : -2.6, .length = 114,
                   .rows = {rows[0], rows[1], rows[2], rows[3]}, .arm = of.body});
    const auto face = [&](Figure& p) {
    p.add(matter::porcelain, laid("8,-82 22,-90 36,-78 34,-60 18,-58 8,-68"), 0xfff4ea);
    p.add(matter::horn, laid("26,-64 | 44,-52 38,-38 24,-52 |"), 0x2a2024);  // the lower beak, open to laugh
    p.mark(laid("29,-62 | 46,-56 40,-48 29,-55 |"), 0xff6a80);
    p.add(matter::horn, laid("26,-88 | 44,-86 58,-70 54,-44 | 46,-58 30,-62 |"), along(at(26, -88), at(54, -44), {0xfff0d8, 0xd8c0a0, 0x3a2a2c}));
    merryEye(p, {.at = at(22, -74), .size = 10, .iris = 0xe0a010, .lid = 0xf0e0d0, .gaze = {.1, .1}, .hooded = .08});
    };
    posed(p, face, at(12, -68), at(12, -68), of.calm ? .14 : 0);
    for (const double claw : {-9., 9.})
        for (const double toe : {-4., 0., 4.}) p.add(matter::horn, strand({at(claw + toe * .5, 34), at(claw + toe, 41), at(claw + toe * 1.3, 48)}, 6.5, 4), 0x6a5c68);
}

}  // namespace

void scarletMacaw(Figure& p) {
    macaw(p, {{0xff8a6a, 0xf0281c, 0xa80c14}, {0x1a5ad8, 0xe01c2c, 0x1a8af0, 0xff3a2a}, {0x1450c8, 0x1a8af0, 0x3cc84a, 0xffd02a}});
}

void goldenMacaw(Figure& p) {
    macaw(p, {{0xffe88a, 0xffb81a, 0xc87408}, {0x0c3ca8, 0x1a6ad8, 0x0c4ac0, 0x2a9af0}, {0x0a2c90, 0x1450c8, 0x1a8af0, 0x3cc8d8}, true});
}

}  // namespace art::greeter
