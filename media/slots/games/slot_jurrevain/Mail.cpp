/*
 * Draws the things made of paper and the postbag. airmailStripes returns a drawing to be run
 * later, and envelope uses it for its border; wingedBadge in turn calls envelope for the letters
 * that stick out of the bag. The two symbols repeat with their phase, and their moving parts take
 * their motion from pulse and swing.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

Drawing airmailStripes(const Area& over, double width) {
    // The area and the width are captured by value, because the drawing runs after this function
    // has returned. The count starts inside, so each run begins with blue.
    return [=](cairo_t* c) {
        int number = 0;
        // A stripe's top lies over.h further right than its foot, so the first foot starts that
        // far to the left and its top meets the corner. The width must be above 0, or the loop
        // would not advance.
        for (double x = over.x - over.h; x < over.x + over.w; x += 2 * width)
            painted(facet({{x + over.h, over.y}, {x + over.h + width, over.y}, {x + width, over.y + over.h}, {x, over.y + over.h}}),
                    number++ % 2 ? 0xe82030 : 0x1850d0)(c);
    };
}

void envelope(Figure& figure, Point middle, double halfWidth, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, halfWidth, halfWidth), {0, 0}, turn), middle); };
    // The stripes are laid out level, not turned with the sheet. Their area reaches 1.3 half
    // widths from the middle, beyond the sheet's corners at about 1.2, so they cover it at any
    // turn. The inner plate leaves .18 of them showing on each side.
    figure.add(matter::paper, laid(plate(-1, -.66, 2, 1.32, .06)), 0xfffaf0,
               all({airmailStripes(Area{middle.x, middle.y, 0, 0}.grown(halfWidth * 1.3), halfWidth * .2),
                    painted(laid(plate(-.82, -.48, 1.64, .96)), 0xfffaf0),
                    drawn(laid(curve("-.82,-.48 0,.14 | .82,-.48")), 0x9890a0, halfWidth * .06)}));
}

void flightMap(Figure& figure, double phase) {
    const Shape sheet = facet("10,20 52,10 96,22 140,12 140,108 96,118 52,106 10,116");
    const Line route = "32,88 44,56 76,62 98,44 116,38";
    figure.add(matter::paper, sheet, 0x98e8f0, [&](cairo_t* c) {
        // The pale stroke is 6 wide and the green fill covers its inner half, which leaves a beach
        // of 3 around each island.
        for (const char* island : {"10,78 30,70 52,80 50,98 24,108", "96,30 116,22 138,34 130,56 106,52", "44,24 66,22 72,38 52,42", "70,82 86,78 90,92 76,98"})
            all({drawn(blob(island), 0xfff0b0, 6), painted(blob(island), 0x58b848)})(c);
        painted(plate(52, 0, 44, 134), {0x103860, .18})(c);
        drawn(sheet, 0xfff4dc, 9)(c);
        for (const Point at : placesAlong(route, 8)) painted(disc(at, 2.3), 0xe01828)(c);
    });
    for (const Point end : {route.front(), route.back()}) {
        // Only the head of the pin rises and sinks; its point stays on the end of the route.
        const Point head = end - Point{0, 13 + 3 * pulse(phase, 2)};
        figure.add(matter::lacquered, together({disc(head, 7.4), facet({head + Point{-6, 4}, head + Point{6, 4}, end})}), 0xf02830,
                   painted(disc(head, 2.6), white));
    }
    const Point compass{114, 102};
    figure.add(matter::forged(metal::brass, 4), disc(compass, 27));
    figure.mark(painted(disc(compass, 21), 0xfffaf0, painted(star(compass, 8, 19, 7), 0xa8b8d0)));
    // Both needles get the same swing on top of angles half a turn apart, so they stay in one
    // line.
    for (const double end : {0., pi})
        figure.add(matter::enamel, turned(moved(facet("-4.6,0 0,-19 4.6,0"), compass), compass, end + .5 + .8 * swing(phase, 2)),
                   end > 0 ? 0x1850d0 : 0xe82030);
    figure.outline({0x102038, .95});
}

// The aviators' badge with wings, on a postbag that is too full.
void wingedBadge(Figure& figure, double phase) {
    const double beat = .14 * pulse(phase, 2);
    // Counting down puts the longest feather, 68, on top of the shorter ones, the last of which is
    // 38.
    for (int i = 5; i >= 0; i--) {
        const Shape quill = leaf({56, 62}, Point{56, 62} + dial(-.78 - i * .26 + beat, 68 - i * 6.), 8, 3);
        figure.addPair(matter::enamel, quill, i % 2 ? 0x2c78e8 : 0xffffff, drawn(quill, 0xffc840, 3));
    }
    // The letters come before the bag, so its leather hides the lower edges of the outer two. The
    // beat tilts those two in opposite directions.
    envelope(figure, {58, 36}, 20, -.34 + beat);
    envelope(figure, {94, 34}, 20, .3 - beat);
    envelope(figure, {76, 28 - 4 * pulse(phase, 2)}, 20, .04);
    figure.add(matter::hide, blob("40,46 | 110,46 | 120,92 110,124 75,129 40,124 30,92 |"), down(46, 128, {0xc87838, 0x70341c}));
    const Shape flap = blob("36,44 | 114,44 | 118,74 98,92 75,98 52,92 32,74 |");
    figure.add(matter::hide, flap, down(44, 98, {0xf0a860, 0x9c5428}), drawn(scaled(flap, {75, 68}, .9, .86), 0xffe8b8, 1.8));
    figure.add(matter::cast(metal::gold), disc({75, 84}, 17));
    figure.add(matter::enamel, disc({75, 84}, 13), 0x1850d0, painted(star({75, 84}, 5, 11, 4.6), white));
    figure.mark(star({66, 76}, 4, 11 + 5 * pulse(phase), 2), {0xffffff, .95});
    figure.outline({0x2c1404, .95});
}

}  // namespace art::slot_jurrevain
