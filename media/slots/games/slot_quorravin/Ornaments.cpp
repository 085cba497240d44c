/*
 * Draws the ornaments that the slot's other drawings reuse: a compass, a coin with a square hole,
 * a tassel and a cloud scroll. Their measures are fractions of a radius, length or half width, so
 * they keep their proportions at different sizes. Later layers cover the joins of earlier ones, so
 * the order of the add and mark calls matters.
 */
#include "media/slots/games/slot_quorravin/Ornaments.h"

namespace art::slot_quorravin {

// The signs of the eight directions, each of three lines that are whole or broken.
static Shape trigrams(Point centre, double radius) {
    std::vector<Shape> bars;
    for (int sign = 0; sign < 8; sign++)
        for (int line = 0; line < 3; line++) {
            const double y = -.68 + line * .07;
            const Shape bar = sign >> line & 1 ? plate(-.15, y, .3, .042) : together({plate(-.15, y, .125, .042), plate(.025, y, .125, .042)});
            bars.push_back(turned(bar, {0, 0}, sign * pi / 4));
        }
    return moved(scaled(together(bars), {0, 0}, radius, radius), centre);
}

void compass(Figure& figure, Point centre, double radius, double needle) {
    const double fine = radius * .02;
    figure.add(matter::forged(metal::gold, radius * .07), disc(centre, radius));
    figure.add(matter::enamel, disc(centre, radius * .92), cinnabar * .9, [&](cairo_t* c) {
        for (int i = 0; i < 48; i++)
            drawn(curve({polar(centre, i * pi / 24, radius * (i % 2 ? .85 : .76)), polar(centre, i * pi / 24, radius)}), 0xffd878, fine)(c);
        painted(disc(centre, radius * .75), 0x1c1014, painted(trigrams(centre, radius), 0xffd060))(c);
    });
    // The outer ring, .78 to .73, hides the edge of the dark disc at .75 and the inner ends of the
    // long marks at .76. The inner ring frames the glass.
    figure.add(matter::cast(metal::gold), together({ring(centre, radius * .78, radius * .73), ring(centre, radius * .46, radius * .39)}));
    figure.add(matter::glass, disc(centre, radius * .39), around(centre, radius * .4, {0x38d898, 0x0a6448, 0x043020}));
    const auto half = [&](double angle) { return facet({centre + dial(angle, radius * .7), centre + dial(angle + pi / 2, radius * .11),
                                                        centre + dial(angle - pi / 2, radius * .11)}); };
    figure.shine(painted(half(needle), 0x4ee4a6), radius * .08);
    figure.add(matter::chased(metal::silver, 3), half(needle + pi));
    figure.add(matter::gem, half(needle), 0x9affd8);
    figure.add(matter::cast(metal::gold), disc(centre, radius * .08));
}

void cashCoin(Figure& figure, Point centre, double radius) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, radius, radius), centre); };
    std::vector<Shape> raised{placed(ring({0, 0}, 1, .84)), placed(plate(-.3, -.3, .6, .6, .04))};
    for (int i = 0; i < 4; i++)
        raised.push_back(placed(turned(together({plate(-.19, -.72, .38, .07), plate(-.14, -.58, .28, .07), plate(-.19, -.44, .38, .07),
                                                 plate(-.04, -.76, .08, .36)}), {0, 0}, i * pi / 2)));
    figure.add(matter::forged(metal::gold, 2), disc(centre, radius), 0xd0a070);
    figure.add(matter::forged(metal::gold, 1.6), together(raised));
    // Marked last, on top of the raised square. The hole is .38 wide and the square .6, which
    // leaves a border of .11 on each side.
    figure.mark(placed(plate(-.19, -.19, .38, .38)), 0x2c0c06);
}

void tassel(Figure& figure, Point knot, double length, double sway) {
    // The turn is about the origin, where the knot still is at that point. Turned after the move,
    // the tassel would swing away from its knot.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, length, length), {0, 0}, sway), knot); };
    figure.add(matter::silk, placed(blob("-.1,.16 | .1,.16 | .18,.6 .22,1 | -.22,1 | -.18,.6")), cinnabar,
               drawn(placed(together({curve("-.05,.2 -.12,1"), curve("0,.2 0,1"), curve("0.05,.2 .12,1")})), {0x6a0410, .6}, length * .025));
    figure.add(matter::cast(metal::gold), placed(oval({0, .14}, .15, .14)));
}

Shape cloudScroll(Point centre, double halfWidth) {
    const Shape curl = together({strand("0,.34 -.4,.3 -.8,.26 -.92,0 -.72,-.18 -.5,-.06 -.6,.08", .16, .1),
                                 strand("0,-.44 -.24,-.38 -.36,-.16 -.24,.06 -.08,0 -.12,-.14", .16, .1)});
    // The curl is only the left half. With its thickness it reaches about -1, so the mirrored pair
    // extends about halfWidth to each side of the centre.
    return moved(scaled(together({curl, mirrored(curl, 0)}), {0, 0}, halfWidth, halfWidth), centre);
}

}  // namespace art::slot_quorravin
