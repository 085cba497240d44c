// The game's tile in the lobby: an elephant with spread ears, before the setting sun.
#include "media/lobby/tiles/GameTile.h"

namespace art::slot_cadrivex {

namespace {

const Tones hideTones{0xc4b8bc, 0x86788a, 0x4c4058};
const Tones ivory{0xfffbe8, 0xf4dca8, 0xa8784a};

void settingSun(Figure& p) {
    const Shape disk = disc({90, 60}, 58);
    p.mark(disk, around({90, 40}, 68, {0xfffbd0, 0xffe05a, 0xff9a1e, 0xe0401a}));
    p.mark([&](cairo_t* c) {
        // Clipping is needed because the bars are 180 wide and would run past the sun. They
        // thicken towards the bottom: 1.2 at y 84, 3.2 at 94 and 5.2 at 104.
        clipped(disk, [](cairo_t* c) {  // bars of evening haze
            for (double y : {84., 94., 104.}) painted(plate(0, y, 180, (y - 78) * .2, 0), {0x8a2410, .5})(c);
        })(c);
    });
}

// Each fold is a dark line with a thinner light one 1.4 below it, which makes it look pressed in.
// `step` must be above 0 or the loop would not end. For the trunk, 62 to 122 in steps of 6.5 gives
// ten folds.
void wrinkles(cairo_t* c, double top, double bottom, double step) {
    for (double y = top; y < bottom; y += step) {
        drawn(curve({{62, y - 2}, {90, y + 3}, {118, y - 2}}), {0x3a2c40, .42}, 1.2)(c);
        drawn(curve({{62, y - .6}, {90, y + 4.4}, {118, y - .6}}), {0xf4dcd4, .30}, .8)(c);
    }
}

// Only the left ear is described; `addPair` supplies its mirror image. The skin lies on top of the
// hide and is smaller, so that a rim of hide stays visible.
void ears(Figure& p) {
    Shape ear = blob("72,24 54,10 30,10 11,25 5,48 12,74 30,95 47,94 60,78 70,60");
    Shape inside = blob("66,32 52,21 32,20 18,32 14,50 20,71 33,85 45,83 56,70 64,54");
    p.addPair(matter::hide, ear, along({10, 14}, {66, 90}, hideTones));
    p.addPair(matter::skin, inside, along({12, 26}, {66, 70}, {0xd0a09c, 0x9c6c74, 0x5a3a50}), [](cairo_t* c) {
        for (double bend : {-16., -2., 12., 26.})
              drawn(curve({{64, 46}, {44, 44 + bend}, {18, 40 + 2 * bend}}), {0x5a3048, .35}, 1.4)(c);
    });
}

void tusks(Figure& p) {
    p.addPair(matter::porcelain, strand("72,76 66,96 52,109 33,108", 12, 2), along({70, 76}, {34, 110}, ivory));
}

// The trunk is added before the skull, whose lower edge then covers the trunk's upper end.
void head(Figure& p) {
    Shape trunk = strand("90,52 90,80 89,102 95,117 109,120 117,110", 38, 10);
    Shape skull = blob("90,6 109,9 122,24 122,46 113,66 103,82 90,86 77,82 67,66 58,46 58,24 71,9");
    p.add(matter::hide, trunk, down(50, 124, {0xb4a0a4, 0x8f7c86, 0x6a5868}),
          [](cairo_t* c) { wrinkles(c, 62, 122, 6.5); });
    p.add(matter::hide, skull, down(6, 88, {0xd6c4c0, 0xa8949c, 0x8f7c86}), [](cairo_t* c) { wrinkles(c, 66, 84, 6); });
}

void eyes(Figure& p) {
    p.addPair(matter::hide, oval({70, 47}, 7.4, 6, .5), 0x6a5666);
    p.mark(together({oval({70.5, 48}, 4.6, 4), oval({109.5, 48}, 4.6, 4)}), 0x1c0c14);
    // Both gleams sit 1.5 to the left of their pupils, as if from one lamp. They are therefore
    // written out and not added as a mirrored pair, which would turn one of them round.
    p.mark(together({disc({69, 46.4}, 1.6), disc({108, 46.4}, 1.6)}), 0xffffff);
}

// The elephant's headpiece of bronze and beads.
void headpiece(Figure& p) {
    Shape frame = blob("90,3 | 104,12 107,24 | 99,34 90,47 | 81,34 73,24 | 76,12");
    Shape inside = blob("90,9 | 99,15 101,24 | 95,32 90,40 | 85,32 79,24 | 81,15");
    p.add(matter::forged(metal::oldBronze, 2.4), frame);
    p.add(matter::enamel, inside, down(8, 40, {0xff7a3a, 0xd0281c, 0x7a1020}));
    p.add(matter::gem, oval({90, 22}, 5.4, 6.6), around({89, 20}, 8, {0xc8fff4, 0x28c0b0, 0x0a5a64}));
    for (int i = 0; i < 9; i++) {
        // `t` runs from -1 to 1, so the gems hang on a parabola: the fifth sits at 90,17 and the
        // outer two at 59,30 and 121,30. Even numbers are red, which puts red at both ends and in
        // the middle.
        double t = i / 8. * 2 - 1;
        p.add(matter::gem, disc({90 + t * 31, 17 + 13 * t * t}, 2.9), i % 2 ? 0xf2dfa5 : 0xe8442a);
    }
}

// The order is the stacking: the head must follow ears and tusks to hide their roots, and the
// headpiece comes last because it lies on the forehead.
void tilePicture(Figure& p) {
    settingSun(p);
    ears(p);
    tusks(p);
    head(p);
    eyes(p);
    headpiece(p);
}

}  // namespace

TileLook tile() {
    return {"slot_cadrivex", "Acacia Drumbeat", 0x6e3a0c, 0xf2dfa5, metal::copper, tilePicture, typeface::saloon, "草原鼓声"};
}

}  // namespace art::slot_cadrivex
