/*
 * Paints a leaping horse on its pole from back to front, with all motion worked out from phase, so
 * nothing is kept between frames. The far legs and the tail come before the body, the near legs,
 * mane and tack after it. carouselHorse turns the drawing into a reel symbol by adding a name
 * plate and then the outline, which leaves the bare horse free for the lobby tile and the win
 * scenery.
 */
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

void leapingHorse(Figure& figure, double phase) {
    const double rise = -4 * pulse(phase, 2), stride = swing(phase, 2);
    // The pole does not go through this, so it stands still while the horse slides along it. Parts
    // placed by points instead of shapes, such as the mane and the stone, must add rise
    // themselves.
    const auto up = [&](const Shape& shape) { return moved(shape, {0, rise}); };
    const Paint coat = down(14, 108, {0xffffff, 0xf4ecfc, 0xc0b0e0});
    const auto leg = [&](Line bones, double width, const Paint& paint, double swingBy) {
        const Point hip = bones.front(), hoof = bones.back();
        // The turn comes before the lift because hip is a point of the resting horse. The hoof
        // turns about the same hip by the same angle, so it stays on the end of the leg.
        figure.add(matter::porcelain, up(turned(strand(bones, width, 5.4), hip, swingBy)), paint);
        figure.add(matter::cast(metal::gold), up(turned(disc(hoof, 4.2), hip, swingBy)));
    };
    figure.add(matter::cast(metal::gold), wire("80,3 80,112", 5.6), white, [](cairo_t* c) {
        for (double y = 0; y < 116; y += 7) drawn(curve({{76, y}, {84, y + 5}}), 0xa04010, 1.3)(c);
    });
    leg("56,70 38,80 24,78 13,86", 13, 0xb8a8d8, .1 * stride);
    leg("104,72 108,88 120,94 122,106", 16, 0xb8a8d8, -.1 * stride);
    for (int i = 0; i < 4; i++)
        figure.add(matter::silk, up(strand({{112, 56}, {126, 46. + i * 3}, {136. - i * 2, 58. + i * 4}, {144. - i * 5 + 2 * stride, 70. + i * 6}}, 10, 2)),
                   i % 2 ? 0xff8cc4 : 0xf0307c);
    figure.add(matter::porcelain, up(blob("33,17 47,13 60,28 68,48 90,52 108,49 119,61 113,78 92,82 64,83 47,72 43,52 39,41 | 28,47 19,49 14,42 22,30")), coat);
    leg("56,72 36,64 | 28,66 | 30,82", 15, coat, -.14 * stride);
    leg("106,68 116,82 130,84 139,96", 21, coat, .1 * stride);
    // Dividing by 5. and not by 5 spreads the six roots over the whole neck, from {43, 13} to {63,
    // 44}; the third is at {51, 25.4}. The tips shift from 5 above their root to 3 below it.
    for (int i = 0; i < 6; i++) {
        const Point root = between({43, 13}, {63, 44}, i / 5.) + Point{0, rise};
        lock(figure, {root, root + Point{17. + stride, -5. + i * 1.6}, 5.4, -3, 0xd81868, 0xff9cd0});
    }
    figure.add(matter::porcelain, up(leaf({40, 19}, {38, 4}, 4.2)), white);
    lock(figure, {{38, 15 + rise}, {25, 19 + rise}, 4, 2, 0xd81868, 0xff9cd0});
    figure.add(matter::enamel, up(blob("66,47 | 82,52 100,48 | 99,68 83,77 67,68")), down(48, 78, {0x38e0e0, 0x0a78b0}),
               drawn(up(curve("67,50 69,67 83,74 97,67 98,50")), 0xffd850, 3));
    figure.add(matter::lacquered, up(blob("66,42 | 74,49 90,49 99,41 | 95,55 83,61 71,55")), 0x7c2ce0);
    figure.add(matter::cast(metal::gold), up(together({wire("44,58 52,61 64,52", 4), wire("20,33 28,45", 2.2), wire("41,20 38,40 25,41", 2)})));
    cabochon(figure, {51, 62 + rise}, 4.4, 4.4, 0xff2c78, metal::gold);
    figure.mark(up(together({oval({32, 28}, 2.7, 3.2), disc({18.5, 41}, 1.3)})), 0x241040);
    figure.mark(up(disc({31.2, 26.8}, 1)), white);
}

void carouselHorse(Figure& figure, double phase) {
    leapingHorse(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::chrome, {75, 118});
    figure.outline({0x24083c, .95});
}

}  // namespace art::slot_rostavel
