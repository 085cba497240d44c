// The cow and the cock, on the reels and beside what is won.
#include "media/parts/Cheering.h"
#include "media/parts/Fowl.h"
#include "media/parts/LongFace.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

// The body and the head are separate masses, so both take their hide and patch colours from here;
// a change of milk in one place alone would show as a seam at the neck.
static constexpr Colour milk = 0xfff8f4, patch = 0x3c2c3c, rose = 0xff9cb0, red = 0xe82030, gold = 0xffc030;

// Shapes a head in the joint's own frame, with every offset multiplied by size, so one set of
// proportions serves both cows: 35 for the chewing one and 50 for the glad one. At size 35 the
// bend of the horn at (.9, -1.04, 0) comes to (31.5, -36.4, 0).
static void cowsHead(Sculpture& cow, const Joint& joint, double size, double closed, double laugh) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& hide = longFace(cow, {.joint = joint, .size = size, .coat = milk, .muzzle = rose, .iris = 0xa05c20, .face = .92, .broad = 1.3, .ear = .8,
                                  .fall = 1.5, .eye = 1.12, .closed = closed, .laugh = laugh, .teeth = false});
    // The patches are dyed into the mass that longFace returns, so that reference has to be kept
    // until here.
    hide.dye(at(-.62, -.3, .4), at(.6, .74, .9), patch, .14).dye(at(.86, -.74, .2), at(.4, .36, .9), patch, .14);
    // Each horn goes outwards, then bends up and slightly back in, thinning from .2 to .04 of
    // size. Negative y is up.
    for (const double side : {-1., 1.})
        cow.mass(finish::horn).on(joint).chain({{at(side * .5, -.74, -.1), .2 * size}, {at(side * .9, -1.04, 0), .17 * size},
                                                {at(side * .84, -1.46, .12), .04 * size}}, 0xffe8b8);
    // The lock with lean 0 falls straight down the middle of the brow, since lean multiplies each
    // x.
    for (const double lean : {-.5, .5, 0.}) cow.mass(finish::hair, .06 * size).on(joint)
        .chain({{at(lean * .5, -.94, 0), .17 * size}, {at(lean, -.84, .6), .15 * size}, {at(lean * 1.3, -.5, .84), .03 * size}}, 0xf0a040);
}

// The profile and the ball's offset grow by the same size, so the clapper keeps its place at the
// mouth of the bell. At .6 it sits 9 units below the given point with radius 3.6, and the rim lies
// at 8.4.
static void bell(Sculpture& cow, Vec at, double size) {
    cow.mass(finish::metal, 1).turnery(scaled(blob("0,-24 | 9,-23 14,-14 18,10 24,14 | 0,14 |"), {0, 0}, size, size), at, gold)
        .ball(at + Vec{0, 15, 0} * size, 6 * size, gold);
}

// Whose milk it is: she chews a daisy.
void dairyCow(Figure& figure, double phase) {
    // One value drives the mouth, the stalk and the blossom, so they move in time. The laugh goes
    // from .2 when chew is 0 to .5 when it is 1.
    const double chew = pulse(phase, 3);
    Sculpture cow;
    cow.mass(finish::fur, 10).ball({75, 132, -16}, {52, 38, 28}, milk).dye({112, 120, 0}, {26, 26, 40}, patch, .14);
    cow.mass(finish::leather, 2).chain({{{40, 106, 0}, 6}, {{60, 117, 20}, 7}, {{90, 117, 20}, 7}, {{110, 106, 0}, 6}}, red);
    bell(cow, {75, 122, 28}, .6);
    cowsHead(cow, Joint({75, 58, 16}, {.turn = .28 - .5 * pulse(phase), .nod = .02, .tilt = .05}), 35, moment(phase, .5, .25), .2 + .3 * chew);
    // The cow goes into the figure before the daisy, which therefore lies over her muzzle, and the
    // outline waits until both are there.
    cow.put(figure);
    // The middle point stays put while the end moves with the blossom, so the stalk bends and the
    // flower stays 4 units from its end in x and y.
    figure.add(matter::leaf, wire({{98, 100 + 3 * chew}, {114, 104}, {126, 92 + 3 * chew}}, 3.6), 0x48b030);
    blossom(figure, {130, 88 + 3 * chew}, 17, 0xffffff, 9, .3 * swing(phase));
    figure.outline({0x241018, .95});
}

// She rings her own bell.
void gladCow(Figure& figure) {
    Sculpture cow;
    Mass& body = cow.mass(finish::fur, 20);
    body.ball({214, 310, -10}, {66, 76, 50}, milk).ball({210, 222, 0}, {48, 52, 38}, milk).dye({254, 290, 20}, {36, 46, 60}, patch, .14)
        .dye({170, 250, 20}, {24, 30, 60}, patch, .14).dye({206, 320, 40}, {34, 40, 30}, rose, .6);
    foreleg(cow, {246, 214, 4}, {284, 212, 8}, {286, 150, 16}, 31, milk);
    cow.mass(finish::leather, 2).chain({{{166, 192, 0}, 9}, {{188, 208, 34}, 11}, {{228, 208, 34}, 11}, {{252, 192, 0}, 9}}, red);
    bell(cow, {204, 246, 50}, 1.05);
    // This hoof ends at z 56, in front of the bell at z 50 and a little below and beside it.
    foreleg(cow, {176, 222, 14}, {146, 262, 40}, {176, 268, 56}, 31, milk);
    cowsHead(cow, Joint({210, 124, 30}, {.turn = -.32, .nod = -.05, .tilt = -.1}), 50, -.1, 1);
    cow.put(figure);
    // Only the first entry names std::pair; the list takes its element type from it, which is why
    // the radii are written as doubles. The blossoms lie above the raised hoof at (286, 150).
    for (const auto& [at, size] : {std::pair{Point{296, 118}, 15.}, {{276, 110}, 14.}, {{290, 96}, 16.}}) blossom(figure, at, size, white, 8);
}

// Head thrown back, he wakes the whole county.
void crowingCock(Figure& figure) {
    Sculpture cock;
    for (int i = 0; i < 8; i++) {  // his tail sweeps over the gold
        // The angle counts from straight up, negative to the left. Feather 0 has -2.2 and 62,
        // which puts its middle near (12, 303); feather 7 has -.45 and 83, near (26, 191). The
        // same angle turns each feather along its ray, and z rises by 2 so that neighbours don't
        // share a depth.
        const double a = -2.2 + i * .25, far = 62 + i * 3.;
        cock.mass(finish::feather, 2).ball({62 + std::sin(a) * far, 266 - std::cos(a) * far, -34 + i * 2.}, {13, 52, 5},
                                           i % 2 ? Colour(0x0c8068) : Colour(0x20c0b0), a);
    }
    for (const double side : {-1., 1.})
        fowlWing(cock, {}, {.shoulder = {88 + side * 34, 214, -14}, .length = side < 0 ? 140. : 100., .side = side, .angle = side < 0 ? 1.75 : 1.6, .spread = side < 0 ? 1.5 : 1.35,
                            .near = gold, .middle = 0xf86818, .far = 0xa82010, .feathers = 8});
    Mass& body = cock.mass(finish::feather, 20);
    // Body and neck are one mass, so they join without an edge. The neck ends at (92, 110), just
    // under the joint that carries the head.
    body.ball({84, 262, 0}, {58, 52, 46}, 0xff8c14).chain({{{96, 236, 8}, 40}, {{100, 184, 12}, 30}, {{94, 136, 8}, 23}, {{92, 110, 8}, 22}},
                                                          0xff9c20).dye({80, 296, 20}, {80, 50, 80}, 0xc02c10, .9);
    // Plumage grows only below y 206. The neck above it is left to the cape, whose longer row
    // comes down to about 214 in front and so covers the border.
    plumage(body, 17, 0xa83808, [](Vec at) { return at.y > 206; });
    for (const double row : {1., 0.})  // the golden cape around his neck
        for (int i = 0; i < 9; i++) {
            // The second row is shifted by half a step, .2, so its feathers lie behind the gaps of
            // the shorter one. In front the rows end near 214 and 198.
            const double a = (i - 4 + row * .5) * .4, foot = 190 + row * 16 + 8 * std::cos(a);
            cock.mass(finish::feather, 2).chain({{{96 + std::sin(a) * 20, 132, 8 + std::cos(a) * 20}, 9},
                                                 {{99 + std::sin(a) * 34, 164, 10 + std::cos(a) * 34}, 9},
                    {{100 + std::sin(a) * 44, foot, 10 + std::cos(a) * 40}, 2}}, (i + int(row)) % 2 ? gold : Colour(0xffe878));
        }
    // Head, comb and wattles all hang on this joint; turning it moves them together.
    const Joint neck({90, 96, 18}, {.turn = .62, .nod = -.3, .tilt = .06});
    Mass& head = fowlHead(cock, {.joint = neck, .size = 34, .plumage = gold, .beak = 0xffb020, .length = 1.1, .deep = .36, .hook = .2, .open = .9,
                                 .iris = 0xd86010, .eye = 1.05});
    head.dye({0, 10, 26}, {40, 16, 20}, 0xf04030, .4);
    // The teeth fan from front to back, and the highest is the third: the tips lie at -40.8,
    // -47.8, -49.2, -42.2 and -35.2.
    for (int i = 0; i < 5; i++) cock.mass(finish::wet, 4).on(neck).limb({0, -24, 22. - i * 11}, 9, {0, -52 + std::abs(i - 1.6) * 7, 26. - i * 15}, 7,
                                                                        red);
    for (const double side : {-1., 1.}) cock.mass(finish::wet, 3).on(neck).limb({side * 7, 20, 30}, 5, {side * 8, 42, 30}, 9, red);
    cock.put(figure);
}

void cheer(SlotLook& look) {
    look.winner = cheering(crowingCock);
    look.companion = cheering(gladCow);
}

}  // namespace art::slot_nellovar
