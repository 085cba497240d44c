/*
 * Draws three of the slot's symbols, and the smoke and the small bottles that other pictures can
 * borrow. The functions keep no state: they paint into the caller's figure, from back to front, so
 * moving a statement changes what covers what. The symbols put their outline after their last
 * part. Movement comes from the phase alone, through swing and pulse.
 */
#include "media/parts/Flames.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// Lays a wide, tapering glow along the path and two thinner wisps over it. The path must hold at
// least one point, since its front and back are read.
void greenSmoke(Figure& figure, const Line& path, double width) {
    const Paint fumes = along(path.front(), path.back(), {0x68f058, 0xe8ffa0});
    figure.smudge(strand(path, width * 1.3, width * .5), {0x78ff58, .75}, width * .24);
    for (const double side : {-1., 1.}) {
        Line wisp = placesAlong(path, width);
        // The two wisps are pushed opposite ways along the diagonal, so they part and cross again.
        // At i = 0 the sine is 0 and both start from the same point; with a width of 20 the push
        // is at most 5.2 in x and in y.
        for (std::size_t i = 0; i < wisp.size(); i++) wisp[i] = wisp[i] + Point{1, 1} * (side * width * .26 * std::sin(double(i) * 1.3));
        figure.smudge(strand(wisp, width * .5, 1), fumes, .5);
    }
}

void phial(Figure& figure, Point foot, double size, Colour brew, int kind) {
    constexpr const char* bodies[] = {"-.14,-1 | .14,-1 | .14,-.7 .4,-.42 .3,0 | -.3,0 | -.4,-.42 -.14,-.7",
                                      "-.12,-1 | .12,-1 | .12,-.62 | .42,0 | -.42,0 | -.12,-.62 |",
                                      "-.12,-1 | .12,-1 | .12,-.84 .24,-.7 .24,0 | -.24,0 | -.24,-.7 -.12,-.84"};
    // The bodies are drawn at height 1 with the middle of their base at the origin, so they must
    // be scaled before they are moved to the foot. With foot y 130 and size 36 the glass reaches
    // up to 94, and the cork to about 89.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::wood, laid(plate(-.1, -1.13, .2, .16)), 0xc88848);
    // The kind wraps round after three bodies, so 3 looks like 0; it must not be negative. The
    // brew is one plate wider than all three bodies, with its surface at .52 of the height.
    figure.add(matter::glass, laid(blob(bodies[kind % 3])), 0xb8e0dc,
               painted(laid(plate(-1, -.52, 2, 1)), down(foot.y - size * .5, foot.y, {{0, mix(brew, white, .35)}, {1, brew * .7}})));
}

void copperStill(Figure& figure, double phase) {
    const Matter copper = matter::cast(metal::copper);
    figure.add(matter::cast(metal::iron), together({wire("26,100 18,129", 5), wire("78,100 86,129", 5)}));
    // The middle flame comes last, so that the tallest one stands in front of its neighbours.
    for (const double x : {38., 66., 52.}) flame(figure, {x, 130}, x == 52 ? 30 : 22, swing(phase, 3));
    figure.add(copper, strand("54,22 84,9 112,18 121,40", 13, 6));
    for (int turn = 0; turn < 4; turn++) figure.add(copper, wire({{108, 46. + turn * 9}, {121, 46. + turn * 9}, {135, 40. + turn * 9}}, 7));
    figure.add(copper, wire("121,74 121,82", 5));
    figure.add(copper, oval({52, 78}, 42, 32));
    figure.add(copper, blob("52,5 | 60,17 73,30 66,44 63,52 | 41,52 | 38,44 31,30 44,17"));
    figure.add(matter::cast(metal::brass), together({wire("38,50 66,50", 6), wire("11,80 52,88 93,80", 5)}));
    ring(figure, {52, 76}, 14, 4, metal::brass);
    figure.add(matter::glass, disc({52, 76}, 11.5), around({52, 80}, 14, {0xf0ffa0, 0x28c848}));
    phial(figure, {121, 130}, 36, 0xe848d8, 0);
    figure.outline({0x2c0c04, .95});
    figure.shine({52, 76}, 24, {0xc0ff3c, .6 * pulse(phase, 2)});
}

// Glass, sand, rods and caps all go through laid and thus sway as one about {75, 67}; a part left
// out would stand still. The colour ramp of the sand is not turned with them.
void hourglass(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 67}, .16 + .14 * swing(phase)); };
    figure.add(matter::glass, laid(blob("50,18 | 100,18 | 101,40 80,64 80,70 101,94 100,116 | 50,116 | 49,94 70,70 70,64 49,40")), 0xb8e8f8,
               painted(laid(together({blob("40,38 | 75,42 110,38 | 75,70 |"), plate(73.6, 66, 2.8, 40),
                                      blob("40,118 | 58,104 75,91 | 92,104 110,118 |")})), down(36, 118, {0xff78d8, 0xc020b0})));
    for (const double x : {41., 109.})
        figure.add(matter::cast(metal::brass), laid(together({wire({{x, 18}, {x, 116}}, 5), oval({x, 67}, 6, 9), disc({x, 32}, 4.6), disc({x, 102}, 4.6)})));
    // The caps follow the rods because they hide the rod ends: the rods run from 18 to 116, the
    // caps cover 10 to 22 and 112 to 124.
    for (const double y : {10., 112.})
        figure.add(matter::lacquer(4), laid(plate(32, y, 86, 12, 5)), 0x3858c8, painted(laid(plate(30, y + 4.6, 90, 2.8)), 0xffd860));
    figure.outline({0x10143c, .95});
}

void mortar(Figure& figure, double phase) {
    const Paint marble = down(54, 130, {0xffffff, 0xb0b8d8});
    figure.add(matter::porcelain, blob("52,110 | 98,110 | 108,129 | 42,129 |"), marble);
    figure.add(matter::porcelain, oval({75, 60}, 56, 15), marble, painted(oval({75, 61}, 49, 11), 0x383058));
    sprig(figure, "52,64 36,42 22,20", 19, {0x187828, 0xb0f850}, 2 * swing(phase, 2));
    figure.add(matter::cloth, blob("32,68 50,54 68,46 90,56 118,68 75,76"), 0xff8828, spots(90, {30, 44}, {120, 76}, .8, 1.8, 0xffe060));
    // The pestle turns about its lower end, so it stays in the powder while the knob, some 70
    // away, moves about 17 at a pulse of 1.
    figure.add(matter::cast(metal::brass), turned(together({strand("80,72 116,16", 24, 11), disc({118, 13}, 9)}), {80, 72}, -.25 * pulse(phase, 2)));
    // The front wall comes after powder and pestle, so that they seem to stand inside the bowl.
    figure.add(matter::porcelain, blob("18,60 | 44,71 75,74 106,71 132,60 | 124,92 100,114 50,114 26,92"), marble,
               all({drawn(curve("18,67 44,78 75,81 106,78 132,67"), 0x6838c8, 5),
                    drawn(together({disc({75, 99}, 12), facet("75,87 85.4,105 64.6,105")}), 0x6838c8, 2.2)}));
    figure.outline({0x18142c, .95});
}

}  // namespace art::slot_mervalot
