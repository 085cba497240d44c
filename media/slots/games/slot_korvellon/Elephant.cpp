/*
 * Draws the white elephant as a moving head for the reels and as a still, full figure with coins
 * flying from his trunk. Both work from back to front and repeat the same hide tones, pink ears,
 * green forehead cloth and orchid garland, so they read as one animal. In the symbol the phase
 * drives ears, trunk and eyelids; the rest holds still.
 */
#include "media/parts/Coins.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

void whiteElephant(Figure& figure, double phase) {
    const Paint hide = around({62, 36}, 96, {0xffffff, 0xe8e0f4, 0xa898c8});
    const double flap = 1 - .1 * pulse(phase, 2), lift = 10 * pulse(phase);
    figure.add(matter::hide, blob("34,126 | 38,92 75,70 112,92 116,126 |"), hide);
    // The colour depends on whether the whole part of x is odd, not on a count. Moving the garland
    // or changing the spacing of 16 therefore also changes which flowers are violet.
    for (Point at : placesAlong("34,88 44,112 75,120 106,112 116,88", 16)) orchid(figure, at, 12, 1, int(at.x) % 2 ? 0xc838e8 : 0xff58a8);
    // The ear is narrowed about its root at x 54, so it flaps without leaving the head. At .9 its
    // outer edge goes from x 5 to 9.9.
    const Shape ear = scaled(blob("54,30 34,18 12,26 5,50 16,74 34,88 50,72"), {54, 50}, flap, 1);
    figure.addPair(matter::hide, ear, hide, painted(scaled(ear, {44, 50}, .72, .72), {0xff9ab8, .7}));
    figure.addPair(matter::porcelain, strand("60,76 54,94 40,100", 9, 2), 0xfff0c0);
    // The first two points hold the trunk to the head, and the others rise more the nearer they
    // are to the tip. A lift of 10 raises them by 4, 10 and 16.
    const Line trunk{{75, 56}, {75, 84}, {80, 104 - lift * .4}, {96, 108 - lift}, {106, 94 - lift * 1.6}};
    // Head and trunk are joined into one shape, so no edge shows between them. The folds are
    // clipped to the area below y 66, which keeps them off the forehead.
    figure.add(matter::hide, together({blob("75,18 88,13 102,26 104,50 96,72 75,82 54,72 46,50 48,26 62,13"), strand(trunk, 32, 10)}), hide,
               clipped(plate(60, 66, 60, 60), drawn(rungs(trunk, 26, 9, 13), {0x7868a0, .45}, 1.2)));
    for (double x : {58., 92.})
        eyeIn(figure, {.centre = {x, 53}, .radius = 4.6, .bright = 0xc88038, .dark = 0x3c1808, .lid = 0xd8c8e8,
                       .closed = moment(phase, .5, .25)}, oval({x, 52.5}, 6.4, 5.6));
    const Shape cloth = blob("52,20 | 62,10 88,10 98,20 | 90,38 75,58 | 60,38");
    figure.add(matter::silk, cloth, 0x18a878, drawn(cloth, 0xffc850, 6));
    figure.add(matter::chased(metal::gold, 3), star({75, 28}, 8, 13, 8));
    bead(figure, {75, 28}, 5, 0xf01848);
    figure.outline({0x241440, .95});
}

// The elephant in full figure, with a garland round his neck and gold coming out of his trunk.
void elephantSprays(Figure& figure) {
    const Tones skin{0xffffff, 0xe8e0f4, 0xa898c8};
    const auto part = [&](const Shape& shape, Point light, double reach) { figure.add(matter::hide, shape, around(light, reach, skin)); };
    // The coins go first, behind the animal. The arc starts at {128, 66}, just above the tip of
    // the trunk, peaks near y 22 and comes down on the left, with the radius growing from 7 to
    // 11.5.
    for (int i = 0; i < 6; i++)  // coins that fly out of his trunk in an arc
        starCoin(figure.canvas, Point{78, 66} + Point{50 * std::cos(i * .5), -44 * std::sin(i * .5)}, 7 + i * .9, {.5 + i * .37, i * 1.1, i * .9});
    part(strand("18,250 2,270 6,300", 9, 5), {10, 260}, 40);
    for (const double x : {36., 132.}) part(plate(x - 17, 262, 34, 84, 12), {x - 8, 270}, 70);
    part(blob("12,254 22,206 70,184 128,196 152,240 146,296 84,312 24,298"), {60, 210}, 120);
    // These nearer legs follow the body and overlap it; the other pair was laid before the body
    // and comes out from under it.
    for (const double x : {62., 108.}) {
        part(plate(x - 20, 268, 40, 80, 14), {x - 8, 274}, 76);
        for (const double toe : {-11., 0., 11.}) figure.add(matter::horn, oval({x + toe, 343}, 5, 6), 0xffe8c0);
    }
    const Shape saddle = blob("34,196 | 72,182 112,190 | 118,262 74,272 32,258 |");
    figure.add(matter::silk, saddle, along({34, 190}, {118, 270}, {0xff5890, 0xa81058}), drawn(saddle, 0xffc850, 8));
    figure.add(matter::chased(metal::gold, 3), star({75, 228}, 8, 17, 10));
    const Line trunk = "100,158 118,186 142,182 148,148 136,112 128,78";
    for (const double side : {-1., 1.}) {
        const Shape ear = side < 0 ? blob("76,112 46,96 18,108 10,144 30,178 62,184 80,158") : blob("116,112 140,100 158,116 160,146 148,168 128,172 116,152");
        // One light at {40, 120} serves both ears. The right one begins some 76 away, with a reach
        // of 90, and so falls almost wholly into the dark tone.
        part(ear, {40, 120}, 90);
        figure.mark(scaled(ear, {side < 0 ? 50. : 136., 142}, .7, .72), {0xff9ab8, .65});
    }
    part(together({blob("96,92 124,100 134,130 126,162 100,176 74,164 64,132 72,102"), strand(trunk, 36, 13)}), {88, 110}, 84);
    // The folds follow the trunk but start at {110, 172}, further along than its root at {100,
    // 158}, so they don't cross the face.
    figure.mark(drawn(rungs("110,172 142,182 148,148 136,112 128,78", 22, 11, 15), {0x7868a0, .5}, 1.4));
    figure.add(matter::porcelain, strand("84,164 78,186 92,198", 10, 2), 0xfff0c0);
    // The elephant's eyes are shut with laughter.
    for (const double x : {84., 113.}) figure.mark(drawn(curve({{x - 8, 134}, {x, 126}, {x + 8, 134}}), 0x2c1838, 4));
    figure.mark(painted(blob("88,168 | 100,174 114,166 | 106,184 94,184 |"), 0xc03060));
    const Shape cloth = blob("76,98 | 88,84 112,84 122,98 | 112,120 99,136 | 86,120 |");
    figure.add(matter::silk, cloth, 0x18a878, drawn(cloth, 0xffc850, 5));
    bead(figure, {99, 104}, 6, 0xf01848);
    for (Point at : placesAlong("54,180 70,206 100,214 128,204 142,190", 17)) orchid(figure, at, 12, 1, int(at.x) % 2 ? 0xc838e8 : 0xff58a8);
}

}  // namespace art::slot_korvellon
