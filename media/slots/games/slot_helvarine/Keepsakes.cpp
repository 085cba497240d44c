/*
 * Draws the flowers and still lifes among the symbols, in cells centred near {75, 75}. Each symbol
 * is built from back to front, since later shapes cover earlier ones, and gets its outline once
 * its parts are in place. The woolly star is the shared ornament: it is the whole flower of one
 * symbol and the badge on the bell and the hat. Of the symbols here only the bell uses its phase.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

// Two layers of six petals, the upper one a fifth shorter and turned by half a step, 30 degrees,
// so that its petals fall into the gaps of the lower. Every measure is a share of the radius, so
// one drawing serves at 13 as well as at 59.
void woollyStar(Figure& figure, Point heart, double radius) {
    for (int layer = 0; layer < 2; layer++)
        for (int i = 0; i < 6; i++)
            figure.add(matter::petal, leaf(heart, polar(heart, (i + layer * .5) * pi / 3 + .2, radius * (layer ? .8 : 1)), radius * .21),
                       around(heart, radius, layer ? Tones{0xe0ecd8, 0xffffff} : Tones{0xa8c8b8, 0xf0f8ff}));
    // Six of the discs form a ring, and the seventh, at distance 0, fills the middle.
    for (int i = 0; i < 7; i++) figure.add(matter::fur, disc(polar(heart, i * pi / 3, i < 6 ? radius * .18 : 0), radius * .1), 0xffd838);
}

// The angle is in radians with y pointing down, so -pi / 2 stands upright. The star must be wide
// enough to hide the end of the tube: at length 20 the tube opens to 11, and the star's inner
// corners lie 6.4 from the centre.
void gentian(Figure& figure, Point stalk, double angle, double length) {
    const Point mouth = polar(stalk, angle, length);
    figure.add(matter::petal, strand({stalk, mouth}, length * .2, length * .55), along(stalk, mouth, {0x289858, 0x2048d8}));
    figure.add(matter::petal, star(mouth, 5, length * .56, length * .32, angle),
               around(mouth, length * .56, {0x101870, 0x2868ff, 0x78b8ff}), painted(disc(mouth, length * .09), white));
}

void goldenBell(Figure& figure, double phase) {
    const double toll = .2 * swing(phase, 2);
    // The parts of the bell turn about {75, 26}, where it hangs from the ribbon. Any new part that
    // should swing with it has to go through this.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 26}, toll); };
    figure.add(matter::cloth, strand("14,8 44,20 75,24 106,20 136,8", 17, 17), 0xe02830,
               drawn(together({curve("14,2 44,14 75,18 106,14 136,2"), curve("14,14 44,26 75,30 106,26 136,14")}), 0xfff4e0, 1.6));
    for (const Point at : Line("24,12 46,20 104,20 126,12")) figure.mark(star(at, 6, 5, 2.4), white);
    figure.add(matter::cast(metal::gold), placed(plate(66, 12, 18, 26, 4)));
    figure.mark(placed(oval({75, 95}, 37, 9)), 0x4a2404);
    // The clapper moves less than the bell: at a toll of .2 the mouth shifts nearly 14 to the left
    // and the clapper 8, so it seems to lag. It is added before the body, which covers its top.
    figure.add(matter::cast(metal::silver), disc({75 - toll * 40, 99}, 8));
    figure.add(matter::cast(metal::gold), placed(blob("54,32 | 96,32 | 110,48 114,72 112,94 | 75,90 38,94 | 36,72 40,48")));
    figure.add(matter::forged(metal::gold, 2), placed(wire("38,92 75,88 112,92", 7)));
    // The star takes a point, not a shape, so its place is worked out about the same pivot: 35
    // below it, {75, 61} at rest.
    woollyStar(figure, polar({75, 26}, pi / 2 + toll, 35), 20);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x281004, .95});
    figure.halo({75, 64}, 68, {{0, {0xfff0a0, .9}}, {1, {0xfff0a0, 0}}});
}

void cheese(Figure& figure, double) {
    const auto holes = [](const char* places) {
        std::vector<Drawing> each;
        // The sizes come from the sine of x, between 3 and 6.2 across, so the holes look irregular
        // yet stay the same in every frame. Each has its own gradient, dark above and light below,
        // which makes it look hollow.
        for (const Point at : Line(places))
            each.push_back(painted(oval(at, 4.6 + std::sin(at.x) * 1.6, 5.4 + std::sin(at.x) * 1.6), down(at.y - 6, at.y + 6, {0xb87008, 0xf8c838})));
        return all(each);
    };
    figure.add(matter::lacquer(3), oval({75, 104}, 70, 24), 0xa86030);
    figure.add(matter::lacquer(5), blob("14,48 | 136,48 | 136,88 | 112,106 75,111 38,106 14,88 |"), along({14, 0}, {136, 0}, {0xffb030, 0xf08818, 0xb85810}));
    figure.add(matter::lacquer(3), oval({75, 46}, 61, 26), 0xffc848, drawn(oval({75, 46}, 50, 19), {0xc86810, .6}, 1.6));
    // Paints the missing wedge in the colour of the board before the cut faces and the loose slice
    // are set into it.
    figure.mark(facet("72,46 124,62 124,102 66,114"), 0xa86030);
    figure.add(matter::paper, facet("72,46 124,62 124,101 72,86"), 0xffe880, holes("84,62 100,80 114,70 82,80 116,92"));
    figure.add(matter::paper, facet("72,46 72,86 62,111 62,72"), 0xe8c048);
    figure.add(matter::paper, facet("70,106 124,92 134,104"), 0xfff4b0);
    figure.add(matter::paper, facet("70,106 134,104 134,124 70,126"), 0xffe070, holes("82,116 102,113 122,117"));
    figure.add(matter::wood, wire("50,44 46,6", 2.6), 0xfff0d0);
    figure.add(matter::cloth, blob("47,6 | 62,4 78,10 | 66,14 78,22 | 62,20 49,24 |"), 0xe82830);
    figure.outline({0x301404, .95});
}

void edelweiss(Figure& figure, double) {
    for (const Point tip : Line("12,108 138,106 30,126 122,126")) greenLeaf(figure, {75, 104}, tip, 10, silverGreen);
    figure.add(matter::leaf, strand("76,131 72,100 75,70", 7, 6), 0x88c090);
    woollyStar(figure, {75, 61}, 59);
    figure.outline({0x0c2820, .95});
}

void feltHat(Figure& figure, double) {
    const Paint felt = down(20, 120, {0xb8c0d0, 0x687490});
    // Both feathers start at {98, 84}, so the crown added later hides their quills.
    feather(figure, {{98, 84}, {138, 6}, 11, 0xc81820, 0xffb030, -7});
    feather(figure, {{98, 84}, {114, 14}, 7, 0x182868, 0x48b8f8, -5});
    figure.add(matter::cloth, blob("6,106 | 30,86 80,78 126,72 140,78 126,104 76,120 34,118"), felt);
    figure.add(matter::cloth, blob("32,96 | 42,52 54,26 70,32 88,22 102,48 114,88 | 76,104"), felt, painted(leaf({70, 30}, {64, 66}, 5), {0x283050, .35}));
    for (const double y : {0., 7.})
        figure.add(matter::cloth, moved(wire("35,86 74,93 111,79", 6.4), {0, y}), 0xe02830,
                   drawn(moved(rungs("35,86 74,93 111,79", 9, 9, 12, .8), {0, y}), 0xfff4e0, 1.5));
    figure.add(matter::cloth, blob("86,114 | 112,92 138,72 | 138,92 120,110"), 0x98a0b8);
    woollyStar(figure, {97, 85}, 17);
    figure.outline({0x101828, .95});
}

}  // namespace art::slot_helvarine
