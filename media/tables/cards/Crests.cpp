/*
 * Models crests from overlapping metal shapes and draws them at the size wanted. The crest
 * functions only add shapes to a figure, within 0 to 100 units. `stitch` supplies that figure,
 * outlines it once the crest is complete, and scales the result into place.
 */
#include "media/tables/cards/Crests.h"

namespace art {

namespace crest {

namespace {

const Matter gold = matter::forged(metal::gold, 2.4), wired = matter::cast(metal::gold);

}  // namespace

void laurelAndSword(Figure& figure) {
    constexpr Point heart{50, 52};
    for (const bool left : {false, true})
        for (int i = 0; i < 9; i++) {
            // The angle falls from about 1.29 for the first stalk to -.87 for the ninth. Each
            // stalk carries two leaves, which shrink from 17 to 13 units along the branch. The
            // left branch is the right one mirrored at x 50.
            const double angle = pi / 2 - .28 - i * .27;
            const Point stalk = polar(heart, angle, 38);
            for (const double side : {-.62, .5}) {
                const Shape blade = leaf(stalk, polar(stalk, angle - pi / 2 + side, 17 - i * .5), 3.8);
                figure.add(gold, left ? mirrored(blade, 50) : blade);
            }
        }
    figure.add(gold, facet("50,4 55,12 55,64 45,64 45,12"), white, drawn(curve("50,10 50,62"), {0x5a3004, .7}, 1.6));
    figure.add(wired, together({wire("31,67 50,64 69,67", 6), strand("50,66 50,86", 6, 5), disc({50, 90}, 5.5), disc({31, 67}, 4), disc({69, 67}, 4)}));
}

void crownAndKey(Figure& figure) {
    figure.add(gold, blob("20,52 | 12,20 | 33,36 | 50,8 | 67,36 | 88,20 | 80,52 | 50,56"));
    for (const Point tip : {Point{12, 19}, {50, 8}, {88, 19}}) figure.add(wired, disc(tip, 5));
    figure.add(gold, blob("19,54 | 50,58 81,54 | 80,65 | 50,69 20,65 |"));
    for (const Point at : {Point{32, 60}, {50, 62}, {68, 60}}) figure.add(matter::gem, disc(at, 3.6), at.x == 50 ? 0xe0203c : 0x2f8ae0);
    figure.add(wired, together({ring({17, 84}, 10, 5.5), wire("26,84 84,84", 5), wire("70,84 70,94", 5), wire("80,84 80,96", 5)}));
}

void scales(Figure& figure) {
    figure.add(wired, together({strand("50,14 50,86", 5, 8), oval({50, 90}, 20, 5), disc({50, 12}, 5.5)}));
    figure.add(wired, wire("14,27 34,22 50,24 66,22 86,27", 5));
    for (const double x : {14., 86.}) {
        for (const double side : {-13., 13.}) figure.add(wired, wire({{x, 28}, {x + side, 60}}, 1.8));
        figure.add(gold, blob({{x - 17, 60, corner}, {x, 62}, {x + 17, 60, corner}, {x + 9, 70}, {x - 9, 70}}));
    }
}

}  // namespace crest

void stitch(cairo_t* c, void (*crest)(Figure&), Point middle, double size, double strength) {
    Layer sheet(c);
    const Drawing relief = [=](cairo_t* c) {
        Figure figure(c, Area{-3, -3, 106, 106});
        crest(figure);
        figure.outline({0x2a1404, .7}, 1.2);
        place(c, figure.canvas, 2);
    };
    // The crest's corner lies half a size up and left of `middle`: with size 50 around 100,100 it
    // starts at 75,75, at half scale.
    placed(relief, middle - Point{size, size} * .5, size / 100)(sheet);
    // The strength applies to the finished sheet, so overlapping parts don't show through each
    // other.
    sheet.put(c, strength);
}

}  // namespace art
