// The spirit celebrates what is won; the owl has come to her.
#include "media/parts/Cheering.h"
#include "media/parts/Garments.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

void spiritCheers(Figure& figure) {
    constexpr Hue moss{0x88f0a0, 0x189868, 0x064a40};
    constexpr LeafColours leaves{0x064a3c, 0x6ce880};
    constexpr double u = 22;
    const Actor her{.face = {.centre = {92, 116}, .size = u, .skin = 0xffe4cc, .turn = .24}, .hips = {-.1, 4.4}, .build = 1.1};
    const auto at = [&](double x, double y) { return her.neck() + Point{x, y} * u; };
    // The lambda draws as well as computes, so the place of each call decides what the arm covers:
    // the first arm lies behind the gown, the second in front of the owl.
    const auto arm = [&](const Reach& reach) { return sleevedArm(figure, her, reach, {.86, moss, 0xc8ff90, 1.3}); };
    const Point seed = arm({.side = -1, .hand = {-2.6, -1.4}}) - Point{2, 26};
    gown(figure, her, moss, 0xc8ff90, 3);
    // Within a row the tips spread by 5 for each step from the middle, so the skirt flares while
    // the middle leaf hangs straight.
    for (int row = 4; row >= 0; row--)  // its skirt is leaves
        for (int i = -3; i <= 3; i++) {
            const Point root = at(i * (.3 + row * .07), 4.1 + row * 1.7);
            greenLeaf(figure, root, root + Point{i * 5., 44}, 12, leaves, i * 2.);
        }
    // The exact comparison works because 0 comes straight from the list; it sets the middle
    // blossom lower and makes it pink.
    for (const double x : {-.5, 0., .5}) blossom(figure, her.at(x, .1 + .1 * (x == 0)), 7, x == 0 ? 0xff8ab0 : 0xd8c8ff);
    zoomed(figure, {75, 62}, her.face.centre, u / 24, [](Figure& it) { spiritHead(it, .1, 1, .24); });
    const Reach perch{.side = 1, .hand = {2.9, 1}, .grasp = Grasp::closed};
    // The owl's point {75, 122} lies on its branch and lands 8 above the grip, so the closed hand
    // drawn next seems to hold the branch.
    zoomed(figure, {75, 122}, gripOf(her, perch) - Point{0, 8}, .46, [](Figure& it) { owl(it, 0); });
    arm(perch);
    // The light goes beneath the glass seed, which is 31 long and reaches a little further up than
    // down.
    figure.lamp(seed, 30, {0xc8ff70, .9});
    figure.add(matter::glass, leaf(seed + Point{0, 13}, seed - Point{0, 18}, 9), 0xf8ffb0);
}

}  // namespace art::slot_velmoriad
