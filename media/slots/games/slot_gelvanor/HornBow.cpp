/*
 * Draws a leaning bow with an arrow on its string, both moving with `phase`. Points are written
 * for an upright bow around `grip`, and `bowPlace` turns them, so every part leans by the same
 * angle. `hornBow` derives one `bent` from the phase and gives it to the horns, the string and the
 * arrow, which keeps them joined as the bow draws. The string goes in first, then limbs, handle
 * and bands, and the arrow last.
 */
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Point grip{100, 58};
static const double lean = -.42;

// Turns an upright point about the grip by `lean`, about 24 degrees, and keeps its distance from
// the grip.
static Point bowPlace(double x, double y) { return polar(grip, angleOf(grip, {x, y}) + lean, distance(grip, {x, y})); }

static Line placedLine(Line line) {
    for (Point& at : line) at = bowPlace(at.x, at.y);
    return line;
}

// The middle line of the bow's horn on one side of the grip: `side` is -1 above and 1 below. `bent` pulls the horn's
// tip back.
static Line horn(int side, double bent) {
    // With `bent` 1 the pull is 9, so the lower tip lies at {51, 118.5} before the lean.
    const double pull = 9 * bent;
    return placedLine({{grip.x + 1, grip.y + side * 8.},
                       {grip.x + 2 - pull * .2, grip.y + side * 24.},
                       {grip.x - 11 - pull * .6, grip.y + side * 42.},
                       {grip.x - 30 - pull, grip.y + side * 53.},
                       {grip.x - 41 - pull, grip.y + side * (58. - pull * .3)},
                       {grip.x - 40 - pull, grip.y + side * (65. - pull * .5)}});
}

static void limb(Figure& figure, int side, double bent) {
    const auto line = horn(side, bent);
    Drawing ridges = drawn(rungs(line, 20, 6, 12, .3), {0x4a2a18, .6}, 1.5);
    Matter matter = matter::horn;
    matter.bump = 2;
    figure.add(matter, strand(line, 18, 6),
               along(line.front(), line.back(), {{0, 0x7a4a30}, {.35, 0xe0b478}, {.75, 0xfff0cc}, {1, 0x6a4a34}}),
               ridges);
    // The disc sits on the same end point that `hornBow` ties the string to, so it covers the
    // joint.
    figure.add(matter::cast(metal::oldBronze), disc(line.back(), 3.6));
}

static void arrow(Figure& figure, Point nock, Point tip) {
    const double angle = angleOf(nock, tip);
    figure.add(matter::wood, strand({nock, tip}, 4, 4), 0xf0c080);
    for (int side : {-1, 1})
        for (int i = 0; i < 3; i++) {
            // Roots lie 19, 15 and 11 from the nock and ends 2, -3 and -8, so the feathers slant
            // backwards.
            Point root = polar(nock, angle, 19. - i * 4),
                  end = polar(polar(nock, angle, 2. - i * 5), angle + pi / 2, side * 11.);
            feather(figure, {root, end, 4.4, i & 1 ? chalk : azure, i & 1 ? white : 0xa8f0ff});
        }
    // The third corner of the head lies 1 behind `tip`, ahead of the two barbs at 7, which makes
    // the notch.
    Point head = polar(tip, angle, 16), back = polar(tip, angle, -7);
    figure.add(
        {.relief = Relief::chiselled, .edge = 5, .depth = .9, .soft = .25, .metal = &metal::oldBronze, .tint = 0},
        facet({head, polar(back, angle + pi / 2, 9.5), polar(tip, angle, -1), polar(back, angle - pi / 2, 9.5)}));
}

void hornBow(Figure& figure, double phase) {
    figure.view({3, 13}, 143);
    figure.light = seaLight();
    const double bent = .6 + .7 * pulse(phase, 2);
    const Point upper = horn(-1, bent).back(), lower = horn(1, bent).back();
    const Point nock = bowPlace(grip.x - 64 - 13 * bent, grip.y);
    // The wide dark line goes under the narrow light one and leaves .7 of dark on each side.
    figure.mark(drawn(together({curve({upper, nock}), curve({nock, lower})}), 0x2a1a20, 3.4));
    figure.mark(drawn(together({curve({upper, nock}), curve({nock, lower})}), 0xfff4dc, 2));
    for (int side : {-1, 1}) limb(figure, side, bent);
    const Line handle = placedLine({{grip.x, grip.y - 15}, {grip.x + 2, grip.y}, {grip.x, grip.y + 15}});
    figure.add(matter::cloth, strand(handle, 18, 18), 0xe0402c,
               drawn(rungs(handle, 18, 18, 7, .2), {0x6a0c18, .8}, 1.2));
    for (double y : {-15., 15.}) {
        Point a = bowPlace(grip.x - 10, grip.y + y), b = bowPlace(grip.x + 10, grip.y + y);
        figure.add(matter::cast(metal::oldBronze), strand({a, b}, 6, 6));
    }
    // Nock and tip both move by 13 * `bent`, so the arrow keeps its length of 96.
    arrow(figure, nock, bowPlace(grip.x + 32 - 13 * bent, grip.y));
    figure.outline({0x1c0c14, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
