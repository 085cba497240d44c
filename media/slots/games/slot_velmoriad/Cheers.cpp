// A forest spirit with an owl, who stands beside the reels, and a fox on his hind legs, who cheers beside the amount
// won.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Fur.h"
#include "media/parts/Garments.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

// Parts are added from back to front, and the order carries the picture: the gown lies under its
// leaves, and the owl under the hand that holds it.
void spiritCheers(Figure& figure) {
    constexpr Hue moss{0x88f0a0, 0x189868, 0x064a40};
    constexpr LeafColours leaves{0x064a3c, 0x6ce880};
    // Body measures are multiples of `u`, counted from the neck by `at`. Leaf lengths, blossoms,
    // the lamp and the owl's zoom are plain numbers, so a new `u` needs new values for these too.
    constexpr double u = 22;
    const Actor her{.face = {.centre = {92, 116}, .size = u, .skin = 0xffe4cc, .turn = .24}, .hips = {-.1, 4.4}, .build = 1.1};
    const auto at = [&](double x, double y) { return her.neck() + Point{x, y} * u; };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, her, pose, {.86, moss, 0xc8ff90, 1.3}); };
    // This call draws the arm at once and also returns a point; the glowing seed is centred 26
    // above it and 2 to the left. The seed itself waits until the end, so that nothing covers it.
    const Point seed = arm({.side = -1, .hand = {-2.6, -1.4}}) - Point{2, 26};
    gown(figure, her, moss, 0xc8ff90, 3);
    // The lowest row comes first, so higher rows overlap it like roof tiles. Rows widen downwards:
    // the outermost root is .9 * 22 = 19.8 from the middle in row 0 and 1.74 * 22 = 38.3 in row 4.
    for (int row = 4; row >= 0; row--)  // the spirit's skirt is made of leaves
        for (int i = -3; i <= 3; i++) {
            const Point root = at(i * (.3 + row * .07), 4.1 + row * 1.7);
            greenLeaf(figure, root, root + Point{i * 5., 44}, 12, leaves, i * 2.);
        }
    for (const double x : {-.5, 0., .5}) blossom(figure, her.at(x, .1 + .1 * (x == 0)), 7, x == 0 ? 0xff8ab0 : 0xd8c8ff);
    zoomed(figure, {75, 62}, her.face.centre, u / 24, [](Figure& it) { spiritHead(it, .1, 1, .24); });
    // The pose is kept because it is used twice: `gripOf` gives the place of the hand before the
    // arm exists, the owl and its branch are drawn there, and then the arm goes over them.
    const ArmPose perch{.side = 1, .hand = {2.9, 1}, .grasp = Grasp::closed};
    zoomed(figure, {75, 122}, gripOf(her, perch) - Point{0, 8}, .46, [](Figure& it) { owl(it, 0); });
    arm(perch);
    figure.lamp(seed, 30, {0xc8ff70, .9});
    figure.add(matter::glass, leaf(seed + Point{0, 13}, seed - Point{0, 18}, 9), 0xf8ffb0);
}

// The tail comes first so that the body hides its root; paws, neck fur and head follow, and the
// coin is stamped in front of them all.
void foxCheers(Figure& figure) {
    constexpr std::uint32_t orange = 0xff8420, rust = 0xc84414;
    const Coat red{.colours = {0xffc070, 0xb03c10}, .length = 9, .direction = awayFrom({210, 60})};
    const Paint coat = down(150, 330, {0xffa040u, orange, rust});
    // The fox's tail stands up behind him.
    const Line brush = "226,322 290,290 294,220 262,176";
    figure.add(matter::fur, strand(brush, 30, 50), coat, all({hairs(500, {220, 160}, {300, 330}, red), painted(disc({262, 178}, 26), 0xfffaf2)}));
    figure.add(matter::fur, oval({262, 182}, 25, 28), 0xfffaf2, hairs(200, {230, 150}, {290, 210},
                                                                      {.colours = {0xffffff, 0xd0b0b8}, .length = 9, .direction = awayFrom({262, 230})}));
    figure.add(matter::fur, blob("180,170 208,160 236,170 242,206 234,250 252,300 256,340 | 160,340 | 164,300 182,250 174,206"), coat,
               all({hairs(700, {160, 160}, {254, 330}, red, 3), painted(blob("184,176 208,170 232,176 228,260 208,300 188,260"), 0xfff4e8)}));
    // The colour runs from elbow to wrist, orange up to about a third and dark from .62 on, so it
    // follows the arm however this is bent.
    const auto paw = [&](const Joints& arm) {  // the paws are black
        raisedPaw(figure, arm, 20, along(arm.elbow, arm.wrist, {{0, 0xffa040}, {.3, orange}, {.62, 0x5c2418}, {1, 0x4c1c18}}), 0xff9080,
                  hairs(160, {120, 90}, {300, 240}, red, 5));
    };
    paw({{234, 204}, {272, 206}, {282, 150}});
    paw({{182, 206}, {146, 214}, {134, 160}});
    // Seven tufts spread .28 apart on both sides of `pi`, which the fourth one (i = 3) hits
    // exactly. Their lengths alternate between 56 and 68, which makes the edge ragged.
    for (int i = 0; i < 7; i++)  // the thick fur at the fox's neck
        figure.add(matter::fur, leaf({208, 160}, Point{208, 160} + dial(pi - .84 + i * .28, 56 + i % 2 * 12), 14), i % 2 ? 0xfffaf2 : 0xffeee0);
    // The head is the reel symbol itself, so a change to `fox` shows here too. Its point {75, 70}
    // lands on {208, 108}, over the upper ends of the neck tufts.
    zoomed(figure, {75, 70}, {208, 108}, 1.02, [&](Figure& figure) { fox(figure, .1); });
    figure.stamp([](cairo_t* c) { starCoin(c, {134, 128}, 24, {.3, .4, .2}); });
}

}  // namespace art::slot_velmoriad
