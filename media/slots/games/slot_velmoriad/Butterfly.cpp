/*
 * Draws a golden butterfly whose wings beat with `phase`. Two constant tables describe the left
 * upper and left lower wing; one routine turns such a table into cells, veins and a dark border,
 * and the wing code lays that over a colour gradient and adds it twice, once mirrored about x =
 * 75. The entry function works from back to front: wings, a soft glow, the body, and last the
 * outline around the whole figure. The glow therefore falls on the wings and not on the gold.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

namespace {

struct WingLook {
    Shape outline;
    Point root;
    // Every distance in the pattern is a share of `reach`, measured from `root`, so a changed
    // reach moves cells, veins and dots together but leaves the outline as it is.
    double reach;
    int cells;
    // Radians with y growing downwards: 3.28 to 4.18 runs from just above straight left to steeply
    // up, and 2.02 to 3.0 from steeply down to nearly left.
    double from, to;  // the angles between which the veins spread
    double edge;      // width of the dark border
    Tones tones;
    Colour light;  // colour of the cells
};

const WingLook upper{
    .outline = blob("74,62 60,36 36,10 12,6 5,18 10,40 22,60 44,72 68,72"),
    .root = {72, 66},
    .reach = 92,
    .cells = 7,
    .from = 3.28,
    .to = 4.18,
    .edge = 8,
    .tones = {{0, 0xf4ffff}, {.2, 0x9af4ff}, {.45, 0x22b4f2}, {.7, 0x3a50e6}, {.86, 0x5a1fb0}, {1, 0x1b0b48}},
    .light = 0xa8f6ff};
const WingLook lower{.outline = blob("73,70 50,72 30,80 22,96 30,112 34,126 42,116 54,112 66,96"),
                     .root = {72, 74},
                     .reach = 64,
                     .cells = 5,
                     .from = 2.02,
                     .to = 3.0,
                     .edge = 7,
                     .tones = {{0, 0xfff0ff}, {.25, 0xf3a8ff}, {.55, 0xb44af0}, {.8, 0x5a20b4}, {1, 0x1b0b48}},
                     .light = 0xffc8ff};

Drawing pattern(const WingLook& wing) {
    auto at = [&](double angle, double share) { return polar(wing.root, angle, wing.reach * share); };
    std::vector<Drawing> parts;
    // Cells sit at the middle of their step and veins at the step's ends, so every cell has a vein
    // on both sides. The upper wing's first cell lies at 3.28 + .9 * .5 / 7 = 3.344, between veins
    // at 3.28 and 3.409.
    for (int i = 0; i < wing.cells; i++) {
        const double angle = lerp(wing.from, wing.to, (i + .5) / wing.cells);
        const Tones glow{{0, {0xffffff, 0}}, {.6, alpha(wing.light, .5)}, {1, {0xffffff, .8}}};
        parts.push_back(painted(leaf(at(angle, .34), at(angle, .78), wing.reach * .055),
                                around(wing.root, wing.reach * .34, wing.reach * .78, glow)));
    }
    for (int i = 0; i <= wing.cells; i++) {
        const double angle = lerp(wing.from, wing.to, double(i) / wing.cells);
        parts.push_back(
            drawn(curve({wing.root, at(angle + .1, .4), at(angle, .7), at(angle - .03, 1.1)}), {0x140838, .8}, 1));
    }
    // The border follows the veins because these run on to 1.1 of the reach; the pale dots come
    // later still, so that they lie on the dark edge.
    parts.push_back(drawn(wing.outline, 0x12072e, wing.edge));
    for (int i = 0; i < wing.cells; i++)
        parts.push_back(painted(disc(at(lerp(wing.from, wing.to, (i + .5) / wing.cells), .87), 1.7), 0xd8ffff));
    return all(parts);
}

void wings(Figure& figure, double beat) {
    constexpr Matter film{
        .depth = .22, .ambient = .85, .diffuse = .5, .gloss = .35, .focus = 12, .rim = .7, .bump = 1.6, .soft = 1};
    // The lower wing goes first and the upper one overlaps it.
    for (const WingLook* wing : {&lower, &upper}) {
        const Drawing flat = painted(wing->outline, around(wing->root, 4, wing->reach, wing->tones), pattern(*wing));
        // While the wings close towards the viewer, they look narrower.
        const double open = 1 - .45 * beat;
        // The shift keeps x = 75 in place while the width shrinks. With `beat` 1, `open` is .55,
        // and a point at x = 5 lands at 33.75 + 2.75 = 36.5; its mirror image lands at 113.5,
        // equally far from the middle.
        figure.add(film, placed(flat, {75 * (1 - open), 0}, open, 1));
        figure.add(film, placed(flat, {75 * (1 + open), 0}, -open, 1));
    }
}

void body(Figure& figure) {
    Matter gold = matter::cast(metal::gold);
    gold.tint = .25;
    // The feelers come before the gold parts, so the head's disc covers their lower ends at {74,
    // 44}.
    figure.markPair(
        all({drawn(curve("74,44 69.5,27.5 54,17"), 0xe8b04a, 1.4), painted(disc({54, 17}, 2.4), 0xffe9a0)}));
    figure.add(gold, blob("75,74 80,84 79,104 75,116 71,104 70,84"), 0xffd98a, [](cairo_t* c) {
        for (int i = 0; i < 6; i++)
            drawn(curve({{69, 84. + i * 5}, {75, 86.5 + i * 5}, {81, 84. + i * 5}}), {0x4a2408, .7}, 1)(c);
    });
    figure.add(gold, oval({75, 65}, 7, 12), 0xffe0a0);
    figure.add(gold, disc({75, 48}, 6), 0xffe0a0);
}

}  // namespace

void butterfly(Figure& figure, double phase) {
    figure.contact.strength = .4;
    wings(figure, pulse(phase, 3));
    figure.shine({75, 66}, 34, {0x8ff4ff, .55});
    body(figure);
    figure.outline({0x0c0626, .9}, 1);
}

}  // namespace art::slot_velmoriad
