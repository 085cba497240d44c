/*
 * Draws five lucky charms as animated symbols. Each function builds its charm from back to front,
 * since later parts cover earlier ones, and sets the outline last so that it surrounds the whole
 * figure. The phase is the only input that changes the picture: it drives the swaying, or the turn
 * of the compass. Parts that belong together repeat the same angle or share one turning lambda,
 * and must keep doing so or they drift apart during the movement.
 */
#include "media/paint/Text.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

void redEnvelope(Figure& figure, double phase) {
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, .12 + .1 * swing(phase, 2)); };
    // The coins come first, so that the envelope covers their lower halves and they seem to stick
    // out of it.
    for (double x : {66., 96.}) cashCoin(figure, {x, 21 + (x - 66) * .2 - 3 * pulse(phase, 2)}, 15);
    figure.add(matter::paper, turned(plate(32, 26, 70, 98, 5), {75, 120}, -.2), 0xa80c20);
    figure.add(matter::lacquer(3), placed(plate(38, 24, 78, 102, 6)), down(24, 126, {0xff4438, 0xd8142c, 0xa80820}),
               all({drawn(placed(plate(43, 29, 68, 92, 3)), 0xffc850, 1.4), painted(placed(cloudScroll({77, 112}, 20)), 0xffc850)}));
    const Shape flap = placed(blob("38,26 | 116,26 | 116,42 | 77,56 38,42 |"));
    figure.add(matter::lacquer(3), flap, 0xf83438, drawn(flap, 0xffc850, 3.4));
    // An inner radius of 20.5 is 29 * cos 45°, which makes the four-pointed star a square standing
    // on its corner.
    figure.add(matter::forged(metal::gold, 2.4), placed(star({77, 78}, 4, 29, 20.5)));
    // The font and size are given twice, for measuring and for drawing; if they differ, the
    // character is no longer centred.
    figure.mark(placed(lettering("福", {"Noto Serif CJK SC Bold", 28}, centred("福", {"Noto Serif CJK SC Bold", 28}, {77, 78}))), 0xb00c1c);
    figure.outline({0x340408, .95});
}

void ringedCompass(Figure& figure, double phase) {
    figure.add(matter::lacquer(4), plate(16, 8, 118, 118, 14), down(8, 126, {0x3c3448, 0x14101c}));
    for (Point at : Line("27,19 123,19 27,115 123,115")) bead(figure, at, 4, 0x4ee4a6);
    // One full turn, so the compass ends at the angle .6 at which it began.
    compass(figure, {75, 67}, 58, .6 + 2 * pi * smooth(0, 1, phase));
    figure.outline({0x140808, .95});
}

void tiedCoins(Figure& figure, double phase) {
    const Point knot{75, 62};
    for (double side : {-1., 1.}) tassel(figure, {75 + side * 2, 86}, 42, side * -.14 + .2 * swing(phase, 2));
    for (int i = 0; i < 3; i++) cashCoin(figure, knot + dial(i * 2 * pi / 3 + .08 * swing(phase, 2), i ? 38 : 27), 31);
    // A second loop, so that each ribbon lies above all three coins. It repeats the angle and
    // distance of the coins (27 for the first, 38 for the others) to end at their centres.
    for (int i = 0; i < 3; i++)
        figure.add(matter::silk, wire({knot, knot + dial(i * 2 * pi / 3 + .08 * swing(phase, 2), i ? 38 : 27)}, 7), cinnabar);
    for (int i = 0; i < 4; i++) figure.add(matter::silk, ring(knot + dial(i * pi / 2 + pi / 4, 9), 8, 3), 0xff3838);
    bead(figure, knot, 6, 0x38d890);
    figure.outline({0x301402, .95});
}

void bottleGourd(Figure& figure, double phase) {
    const double tilt = .2 + .14 * swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return turned(shape, {72, 84}, tilt); };
    figure.add(matter::wood, placed(blob("66,20 | 63,7 | 72,4 81,7 | 78,20 |")), 0x7a3c18);
    // Only the shapes are turned. The centre of the colours stays at (58, 60), so the light keeps
    // its direction while the gourd sways.
    figure.add(matter::lacquered, placed(blob("64,17 | 80,17 | 84,25 96,38 94,52 88,61 104,71 114,94 102,120 72,129 42,120 30,94 40,71 56,61 50,52 48,38 60,25")),
               around({58, 60}, 80, {0xffd878, 0xf88c20, 0xb8440c}),
               painted(placed(together({cloudScroll({72, 98}, 28), cloudScroll({72, 41}, 14)})), {0x7a1c08, .75}));
    figure.add(matter::cast(metal::gold), placed(wire("62,18 82,18", 5)));
    figure.add(matter::silk, placed(wire("55,60 72,64 89,60", 6.5)), cinnabar);
    figure.add(matter::silk, wire("92,64 114,62 125,76", 3), cinnabar);
    tassel(figure, {125, 78}, 38, -.2 * swing(phase, 2));
    bead(figure, {124, 74}, 4.6, 0x38d890);
    bow(figure, {84, 65}, 15, cinnabar);
    figure.outline({0x341002, .95});
}

void featherFan(Figure& figure, double phase) {
    const Point root{75, 94};
    const double wave = .16 * swing(phase, 2);
    // From the outermost feathers to the middle, which therefore lies on top. The outer ones are
    // shorter: about 71 units at 1.05 against 89 at 0.
    for (double out : {1.05, .78, .52, .26, 0.})
        for (double side : {-1., 1.}) {
            const Point tip = root + dial(side * out + wave, 89 - 17 * out);
            feather(figure, {root, tip, 12, 0xb8b0e8, 0xffffff});
            figure.add(matter::feather, leaf(between(root, tip, .74), tip, 6.4), 0x6a48c8);
        }
    // The handle points to pi + wave, opposite the feathers, so the fan sways around its root as
    // one piece.
    figure.add(matter::lacquered, strand({root, root + dial(pi + wave, 34)}, 9, 11), 0x7a2416);
    figure.add(matter::cast(metal::gold), together({turned(cloudScroll(root + Point{0, -6}, 27), root, wave), disc(root + dial(pi + wave, 32), 6)}));
    cabochon(figure, root + dial(wave, 6), 7, 7, 0x38d890, metal::gold);
    figure.outline({0x1c1038, .95});
}

}  // namespace art::slot_quorravin
