/*
 * Draws four of the reel symbols, a clock, a mirror, an armchair and a spider, each as a still
 * picture for one value of phase. The functions add shapes to the Figure they are handed, with the
 * parts at the back first, and put the outline round them near the end. They keep nothing between
 * calls, so the same phase gives the same picture. Where a whole object rocks or hops, a local
 * helper sends its moving parts through one common turn.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

void midnightClock(Figure& figure, double phase) {
    // The pivot lies near the foot of the case, so the clock rocks on its base. Whatever rocks
    // must go through this helper, the hour marks too. The shine, the name plate and the halo do
    // not, and they stay still.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 108}, .05 * swing(phase, 3)); };
    const Point middle{75, 62};
    figure.add(matter::silk, placed(scaled(batShape({75, 62}, 72), middle, 1, 1.3)), down(20, 100, {0xb060f0, 0x5820a0}));
    figure.add(matter::lacquer(4), placed(blob("75,2 | 88,18 110,28 | 114,60 112,110 | 38,110 | 36,60 40,28 | 62,18")), down(2, 110, {0xc87040, 0x5a2418}));
    figure.add(matter::cast(metal::gold), placed(together({disc(middle, 38), disc({75, 15}, 5), disc({40, 26}, 5), disc({110, 26}, 5)})));
    figure.add(matter::enamel, placed(disc(middle, 32)), around(middle, 34, {0xfffff0, 0xfff0b8, 0xf8c060}), [&](cairo_t* c) {
        // Hours 0, 3, 6 and 9 leave no remainder, so their marks start at radius 22 instead of 25
        // and are 3.6 wide instead of 2. They all end at 29, inside the enamel's radius of 32.
        for (int hour = 0; hour < 12; hour++)
            drawn(placed(curve({middle + dial(hour * pi / 6, hour % 3 ? 25 : 22), middle + dial(hour * pi / 6, 29)})), 0x381848, hour % 3 ? 2 : 3.6)(c);
    });
    // The long hand makes one whole turn as phase runs from 0 to 1, so the end of the cycle meets
    // its start. The short hand keeps angle 0, and the offset of .14 holds the long one clear of
    // it at the start.
    figure.add(matter::lacquer(1), placed(together({leaf(middle, middle + dial(fullTurn * smooth(0, 1, phase) - .14, 29), 3),
                                                    leaf(middle, middle + dial(0, 20), 5), disc(middle, 4.4)})), 0x30103c);
    figure.shine(middle, 44, {0xffd060, .5 * pulse(phase, 3)});
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x140624, .95});
    figure.halo(middle, 70, {{0, {0xff9a2e, .9}}, {1, {0xff9a2e, 0}}});
}

// A little ghost looks out of the mirror and waves.
void mirror(Figure& figure, double phase) {
    const double peep = 5 * pulse(phase), wave = 4 * swing(phase, 2);
    const Matter silver = matter::cast(metal::silver);
    // The beads are 20 degrees apart on the same 45 by 54 oval as the frame, with the first at the
    // top, {75, 14}. Each third one is larger. The frame is added after them and covers their
    // inner halves.
    for (int i = 0; i < 18; i++) figure.add(silver, disc({75 + 45 * std::sin(i * pi / 9), 68 - 54 * std::cos(i * pi / 9)}, i % 3 ? 6 : 8.5));
    figure.add(matter::forged(metal::silver, 4), oval({75, 68}, 45, 54));
    figure.add(matter::glass, oval({75, 68}, 36, 45), down(22, 114, {0x38c8c8, 0x105878}));
    // The clip is outside the shift by peep, so the ghost rises while its window stays on the
    // glass. With the two swapped, the clip would move along with the ghost.
    figure.add(matter::pearl, clipped(oval({75, 68}, 36, 45), placed([&](cairo_t* c) {
        painted(together({blob("75,40 93,50 97,80 104,122 | 46,122 | 53,80 57,50"), wire({{94, 84}, {103, 70 + wave}}, 9),
                          wire({{56, 84}, {47, 70 - wave}}, 9)}), down(40, 120, {0xffffff, 0x90e8e0}))(c);
        painted(together({oval({67, 61}, 3.6, 5.4), oval({83, 61}, 3.6, 5.4), oval({75, 75}, 4, 3 + peep * .6)}), 0x143050)(c);
        painted(together({disc({61, 70}, 3.6), disc({89, 70}, 3.6)}), {0xff88a8, .6})(c);
    }, {0, -peep})));
    figure.add(silver, batShape({75, 13}, 28));
    cabochon(figure, {75, 122}, 7, 7, 0xb040f0, metal::silver);
    figure.outline({0x0c1428, .95});
}

void armchair(Figure& figure, double phase) {
    const double hop = -5 * pulse(phase, 2);
    // The hop comes first and then the turn about the feet. Each part of the chair has to pass
    // through here, or it would be left behind in the air.
    const auto placed = [&](const Shape& shape) { return turned(moved(shape, {0, hop + 2}), {75, 120}, .07 * swing(phase)); };
    const Paint velvet = down(8, 112, {0xff5058, 0xc81030, 0x8a0828});
    const Shape back = blob("75,8 96,14 114,14 116,36 106,60 104,92 | 46,92 | 44,60 34,36 36,14 54,14"), leg = strand("40,104 32,114 37,122 31,127", 12, 6);
    figure.add(matter::cast(metal::gold), placed(together({leg, mirrored(leg), scaled(back, {75, 60}, 1.1, 1.08)})));
    figure.add(matter::silk, placed(back), velvet, [&](cairo_t* c) {
        // Both sets of diagonals step by 24 and cover 64 across in 80 down, so they cross 15 apart
        // in height, at y 18, 33, 48, 63 and 78. The start at -30 lets them reach the left edge of
        // the back.
        for (double x = -30; x < 130; x += 24)
            drawn(placed(together({curve({{x + 9, 8}, {x + 73, 88}}), curve({{x + 73, 8}, {x + 9, 88}})})), {0x580418, .55}, 1.6)(c);
    });
    for (const Point at : Line("59,33 83,33 71,48 95,48 47,18 71,18 95,18 59,63 83,63")) figure.add(matter::cast(metal::gold), placed(disc(at, 2.2)));
    figure.add(matter::silk, placed(plate(34, 92, 82, 16, 4)), 0x980c28, drawn(placed(curve("34,106 116,106")), 0xffc848, 4));
    figure.add(matter::silk, placed(plate(44, 78, 62, 20, 9)), 0xf83848);
    const Shape arm = together({disc({33, 72}, 14), plate(28, 72, 18, 34, 5)});
    for (const Shape& side : {arm, mirrored(arm)}) figure.add(matter::silk, placed(side), velvet);
    for (const double x : {33., 117.}) figure.add(matter::cast(metal::gold), placed(star({x, 72}, 8, 7, 4.6)));
    figure.outline({0x280410, .95});
}

void spiderBrooch(Figure& figure, double phase) {
    std::vector<Shape> web;
    for (const double far : {26., 44., 62.}) web.push_back(star({75, 67}, 8, far, far * .86));
    figure.mark(drawn(together(web), {0xe0d8ff, .45}, 1.1));
    int number = 0;
    for (Line leg : {Line("68,42 52,24 | 56,6"), Line("66,46 38,34 | 20,48"), Line("66,52 34,58 | 18,86"), Line("68,58 40,80 | 38,120")}) {
        // The leg is a copy, so its joints can be moved freely. Joint 0 stays at the body, joint 1
        // moves by 2 and the foot by 4 times the swing, and neighbouring legs go opposite ways.
        // Where the swing is 1, the second leg's foot goes from y 48 to 52.
        for (std::size_t joint = 1; joint < leg.size(); joint++) leg[joint].y += (number % 2 ? 2. : -2.) * double(joint) * swing(phase, 2);
        figure.addPair(matter::cast(metal::gold), together({wire({leg[0], leg[1]}, 6), strand({leg[1], leg[2]}, 5.4, 2.4)}));
        figure.addPair(matter::pearl, disc(leg[1], 4.2), 0xfff4f0);
        number++;
    }
    figure.add(matter::forged(metal::gold, 3), oval({75, 88}, 27, 32));
    cutGem(figure, "66,62 84,62 97,78 97,98 84,114 66,114 53,98 53,78", 0x18d878);
    cabochon(figure, {75, 46}, 14, 14, 0xb040f0, metal::gold);
    figure.addPair(matter::gem, disc({69, 33}, 4), 0xff3040);
    figure.outline({0x1c0c04, .9});
}

}  // namespace art::slot_harrowel
