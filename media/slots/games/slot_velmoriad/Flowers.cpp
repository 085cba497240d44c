/*
 * Draws the two flower symbols and the vine that decorates the foot of a letter. Both flowers put
 * leaves at the back, then petals that sway and swell with `phase`, then a glow and small shining
 * details, and close with an outline around all of it. The vine is first computed as a row of
 * seven points, and these same points then carry the stem, the leaves and the bloom, so the parts
 * stay joined when the letter's width changes.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

void blueFlower(Figure& figure, double phase) {
    constexpr LeafColours leaves{0x0c4a44, 0x49d69a};
    constexpr Point heart{75, 67};
    const Petal outer{.from = 4,
                      .to = 63,
                      .halfWidth = 15,
                      .tones = {{0, 0x0a1060}, {.5, 0x1a30b8}, {.85, 0x2f6cff}, {1, 0x8ad0ff}},
                      .fullest = .62};
    // The inner petals grow from 54 to 58 as the pulse goes from 0 to 1, and so stay shorter than
    // the outer ones, which end at 63.
    const Petal inner{.from = 3,
                      .to = 54 + 4 * pulse(phase, 2),
                      .halfWidth = 14,
                      .tones = {{0, 0x2a18a0}, {.3, 0x1f50e8}, {.72, 0x3fa8ff}, {.92, 0x9ae4ff}, {1, 0xf4ffff}},
                      .fullest = .6};
    const double turn = .16 * swing(phase);
    for (double side : {-1., 1.}) {
        greenLeaf(figure, {75, 70}, {75 + side * 63, 100}, 13, leaves, side * -3);
        greenLeaf(figure, {75, 70}, {75 + side * 53, 28}, 11, leaves, side * 2);
    }
    // This follows the leaves on purpose of order: the setting is in force for the petals and what
    // comes after them.
    figure.contact = {.blur = 3, .strength = .7, .offset = {1.2, 2.2}};
    // The extra pi / 6 puts the outer petals into the gaps between the inner ones. They also turn
    // half as far, so the two rings shift against each other as the flower sways.
    for (int i = 0; i < 6; i++) petal(figure, heart, turn / 2 + i * pi / 3 + pi / 6 - pi / 2, outer);
    for (int i = 0; i < 6; i++) petal(figure, heart, turn + i * pi / 3 - pi / 2, inner);
    figure.shine(heart, 24 + 8 * pulse(phase, 2), 0xfff2a8);
    for (int i = 0; i < 8; i++) {
        // The stamens end at 15 and 18 in turn. They share the inner petals' `turn`, and their
        // inner ends vanish under the gem that is added afterwards.
        const Point tip = polar(heart, turn + i * pi / 4 + .2, 15 + 3 * (i & 1));
        figure.mark(drawn(curve({heart, tip}), 0xfff0b0, 1.3));
        bead(figure, tip, 2.9, 0xffc23a);
    }
    figure.add(matter::gem, disc(heart, 6.5), around(heart, 7, {0xfffbd0, 0xf0a020}));
    figure.outline({0x070a30, .95});
}

void redFlower(Figure& figure, double phase) {
    constexpr Point heart{75, 64};
    for (double side : {-1., 1.}) {
        greenLeaf(figure, {75, 72}, {75 + side * 67, 92}, 14, summerGreen, side * -4);
        greenLeaf(figure, {75, 80}, {75 + side * 31, 130}, 12, summerGreen, side * -2);
    }
    rose(figure, heart, 56 + 2.5 * pulse(phase, 2), 0xf0304e, .1 * swing(phase));
    figure.shine(heart, 15 + 14 * pulse(phase, 2), {0xffc060, .6});
    // The dewdrops have fixed places: they do not follow the rose when it sways or swells.
    for (Point dew : {Point{44, 44}, {104, 78}, {60, 94}})
        figure.add(matter::gem, oval(dew, 3.6, 3.9),
                   around(dew + Point{1, 1}, 4, {{0, {0xffb0c0, .9}}, {1, {0xb01848, .9}}}));
    figure.outline({0x26040f, .95});
}

// A vine with leaves and one small bloom at the foot of each letter.
void vineAndBloom(Figure& figure, const Foot& foot) {
    constexpr LeafColours leaves{0x0c4a44, 0x6fe8a4};
    // The rank shifts the wave and picks the bloom's end of the vine, so neighbouring ranks differ
    // while one rank looks the same in every frame.
    const int seed = foot.rank + 1;
    // The wave keeps the points between 12 above and 2 below `foot.y`, and the first one is lifted
    // by 6 more. For rank 0 that first point lies 5 + 5.9 + 6 = 16.9 above it.
    Line vine;
    for (int i = 0; i <= 6; i++)
        vine.push_back(
            {lerp(foot.left, foot.right, i / 6.), foot.y - 5 - 7 * std::sin(i * 1.9 + seed) - (i == 0 ? 6 : 0)});
    figure.add(matter::leaf, strand(vine, 3.4, 2), along(vine.front(), vine.back(), {0x2a7a5a, 0x8ae8a0}));
    for (int i = 0; i <= 6; i++) {
        // Leaves alternate between left and right. `up` is `pi` for i = 0 and i = 6, the two ends
        // of the vine, and turns their leaves to hang down.
        const double side = i & 1 ? 1 : -1, up = i % 3 == 0 && i % 2 == 0 ? pi : 0;
        const Point at = vine[std::size_t(i)];
        greenLeaf(figure, at, polar(at, -pi / 2 + side * (.95 + .08 * swing(foot.phase, 2)) + up, 14), 5.4, leaves);
    }
    // An odd seed puts the bloom on the second point, an even one on the last but one; rank 0
    // gives seed 1 and so the left side.
    blossom(figure, vine[seed % 2 ? 1 : 5] + Point{0, -2}, 11, mix(foot.light, white, .1), 5, .4 * swing(foot.phase));
}

}  // namespace art::slot_velmoriad
