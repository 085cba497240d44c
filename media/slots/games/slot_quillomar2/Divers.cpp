// Symbols: the animals that live in the bay, and a diver.
#include "media/parts/Busts.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Reef.h"
#include "media/parts/Scales.h"
#include "media/parts/Shades.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

// The manta is drawn through a view of its own. The empty view() then restores the usual measure,
// in which the outline's width and the halo's place are given.
void starryManta(Figure& figure, double phase) {
    figure.view({4, -8}, 142);
    quillomar(figure, phase);
    figure.view();
    figure.outline({0x04103c, .95});
    figure.halo({75, 74}, 72, {{0, {0xffd0e0, .75}}, {.6, {0xffd0e0, .25}}, {1, {0xffd0e0, 0}}});
}

// Shows the diver from the chest up. The face keeps the centre (86, 130) that the fixed parts of
// helmet are drawn for, and the view, not the face, fits her to the symbol. The blink, the glance
// and the lifted hand all follow phase.
void helmetDiver(Figure& figure, double phase) {
    const Face her{.centre = {86, 130}, .size = 41, .skin = 0xf8bc8c, .blush = 0xff6848, .lips = 0xe04848, .iris = 0x18a0b8, .lidColour = 0xd89070,
                   .eyeSize = .9, .closed = moment(phase, .5, .2), .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .brows = 1.6, .mouth = .84, .turn = glance(.24, phase), .wry = .3};
    constexpr Hue suit{0xffd080, 0xd88830, 0x6c3408};
    figure.view({-17, 64}, 206);
    figure.add(matter::cloth, blob("26,260 | 14,228 38,202 86,190 146,200 172,222 160,260 |"), across({10, 200}, {170, 240}, suit),
               drawn(together({curve("34,212 40,236 36,260"), curve("138,212 132,236 136,260")}), alpha(suit.deep, .5), 3));
    helmet(figure, her);
    // The pearl that the diver holds up beside the window of her helmet.
    const Point found{160, 150 - 5 * pulse(phase, 2)}, wrist = found + Point{-1, 44};
    figure.add(matter::cloth, strand({{144, 262}, {152, 226}, wrist}, 40, 29), across({130, 200}, {176, 220}, suit),
               drawn(curve("130,226 150,220 172,228"), alpha(suit.deep, .55), 3));
    figure.add(matter::cast(metal::gold), wire({wrist + Point{-15, -2}, wrist + Point{15, 0}}, 8));
    pearl(figure, found, 22, 0xffe8f4);
    // Painted after the pearl, so that the fingers lie over its lower edge.
    figure.add(matter::skin, fist({wrist - Point{0, 4}, -pi / 2, 36, 0xe84838, -1}));
    // The usual view has to be back before the lower end is finished and the outline drawn, as
    // neither is meant in the bust's measure.
    figure.view();
    endBelow(figure);
    figure.outline({0x28100a, .95});
}

// A moray, which shoots out of its hole in the reef.
void moray(Figure& figure, double phase) {
    // For a pulse from 0 to 1 the gape goes from 9 to 17, so the mouth is never quite closed and
    // the teeth stay visible.
    const double gape = 9 + 8 * pulse(phase, 2), sway = 4 * swing(phase);
    const Drawing markings = spots(80, {20, 6}, {146, 134}, 1.6, 4.4, {0x0c5444, .7}, 8);
    // Shifts a whole shape of the head sideways. Fin and body instead add sway to their upper
    // points alone, so the neck bends while its foot stays in the hole.
    const auto nods = [&](const Shape& shape) { return moved(shape, {sway, 0}); };
    // The fin runs down the moray's whole back.
    const Shape fin = blob({{64 + sway, 20, corner}, {82 + sway, 1}, {98 + sway, 10}, {116 + sway, 3}, {126, 20}, {143, 26}, {141, 46}, {150, 62}, {142, 80},
                            {146, 100}, {134, 126, corner}, {104, 90}, {96, 40}});
    // The fin is painted before the body, which covers its inner edge and leaves the part along
    // the back in view.
    figure.add(matter::petal, fin, around({90, 60}, 78, {0xff5c28, 0xff9c28, 0xffe45c}),
               drawn(together({curve("92,34 104,4"), curve("104,38 126,16"), curve("112,50 142,34"), curve("116,66 148,60"), curve("114,84 146,84"),
                               curve("112,100 142,108")}), {0xb02c10, .6}, 2.4));
    figure.add(matter::hide, blob({{50 + sway, 72}, {76 + sway, 24}, {104 + sway, 22}, {125, 46}, {132, 82}, {126, 132, corner}, {62, 132, corner},
                                   {74, 104}, {70, 88}}),
               along({60, 60}, {134, 84}, {{0, 0xfff098}, {.28, 0xb8f078}, {.5, 0x28c080}, {1, 0x065c5c}}), markings);
    figure.mark(drawn(together({curve("74,108 90,112 108,106"), curve("74,120 92,124 112,118")}), {0x0c5444, .35}, 2.4));
    // The jaws.
    figure.mark(nods(blob({{18, 62, corner}, {50, 56}, {78, 66, corner}, {70, 84 + gape * .3}, {26, 74 + gape, corner}})), 0x7c0c34);
    figure.add(matter::wax, nods(blob({{34, 71 + gape * .7}, {54, 66 + gape * .4}, {70, 74}, {56, 82 + gape * .6}, {38, 80 + gape}})), 0xff6c90);
    // The lower jaw swings about its hinge at (78, 66), the one point here that also belongs to
    // the mouth and takes no gape. The tip takes the full gape and the middle half of it: at 17
    // they lie at y 87 and 83.5.
    figure.add(matter::hide, nods(blob({{16, 70 + gape, corner}, {36, 78 + gape}, {58, 75 + gape * .5}, {78, 66, corner}, {88, 84}, {66, 98 + gape * .3},
                                        {38, 96 + gape}, {18, 86 + gape}})), down(74, 106, {0xd8f898, 0x6cd06c, 0x148868}), markings);
    // The upper jaw has no gape in it, so the head holds still while the mouth works. It comes
    // after the lower jaw and covers the joint at the hinge.
    figure.add(matter::hide, nods(blob("3,58 | 4,44 18,36 36,30 50,12 72,7 94,18 102,44 92,68 | 76,64 54,61 32,63 14,70 |")),
               along({20, 8}, {70, 76}, {0xe0ffa0, 0x50d880, 0x0c8470}), markings);
    // Five teeth hang from the upper jaw, the second longer as a fang, and four stand in the
    // lower. The lower ones take less of the gape towards the hinge, 1 for the first and .61 for
    // the fourth, to stay on the jaw as it opens.
    for (int i = 0; i < 5; i++) {
        const double x = 15 + 11. * i, high = i == 1 ? 15 : 10;
        figure.add(matter::porcelain, nods(facet({{x - 4, 65.5 - i}, {x + 4, 65. - i}, {x - 1, 65. - i + high}})), white);
        if (i < 4) figure.add(matter::porcelain, nods(facet({{x + 4, 77 + gape * (1 - i * .13)}, {x + 12, 77 + gape * (.95 - i * .13)},
                                                             {x + 7, 66 + gape * (1 - i * .13)}})), white);
    }
    for (const bool near : {false, true}) {  // the far eye is visible above the moray's brow
        // Sway is added by hand here, since nods takes shapes and the eye is placed by a point.
        // Without it the eyes would slide over the moving head.
        const Point at = near ? Point{60 + sway, 36} : Point{34 + sway, 30};
        const double size = near ? 13 : 8.5;
        figure.add(matter::hide, disc(at, size + 3.4), 0x1c9c74);
        roundEye(figure, {.centre = at, .radius = size, .bright = 0xfff060, .dark = 0xff7c0c, .lid = 0x28b078, .pupil = .42, .slit = .55,
                          .closed = moment(phase, .75, .2)});
    }
    // The brow comes after the eyes, to overlap the top of the lids.
    figure.add(matter::hide, nods(wire("46,25 60,20 76,26", 6)), 0x0c7864);
    figure.mark(nods(oval({12, 49}, 2.6, 2)), 0x063c34);
    // The rim of the hole from which the moray comes.
    figure.add(matter::stone, blob("36,140 | 40,118 54,108 68,118 84,114 98,122 112,112 130,108 146,122 150,140 |"),
               down(106, 136, {0xc8a0e0, 0x6c4c9c, 0x2c1c54}));
    anemone(figure, {50, 126}, 20, 0xff70b0, swing(phase, 2));
    figure.outline({0x042c30, .95});
}

void grinningShark(Figure& figure, double phase) {
    const double beat = swing(phase), jaw = 5 * pulse(phase, 2);
    const Paint back = down(40, 140, {0x8cd4ff, 0x2c80dc, 0x144c9c});
    // The point where the tail meets the body is fixed and the tips move most, so the fin beats
    // without coming away. It is painted before the body, which hides the joint.
    figure.add(matter::hide, blob({{52, 92, corner}, {26, 60 - 10 * beat}, {4, 30 - 14 * beat, corner}, {16, 78 - 6 * beat},
                                   {2, 136 - 14 * beat, corner}, {34, 110 - 4 * beat}}), back);
    figure.add(matter::hide, blob("128,56 | 138,24 162,4 | 164,30 184,52 |"), back);
    figure.add(matter::hide, blob("40,96 | 90,62 150,46 216,46 276,62 312,88 | 292,104 | 240,126 170,136 100,118 |"), back);
    figure.add(matter::hide, blob("62,100 | 130,112 210,110 | 290,102 | 240,128 170,137 100,118 |"), down(100, 138, {0xffffff, 0xb4dcf4}));
    // This fin follows the body and the pale belly, so it lies on the near side, while the one on
    // the back was painted first and rises from behind.
    figure.add(matter::hide, blob("176,116 | 156,142 124,168 | 172,158 214,120 |"), back);
    for (const double x : {190., 199., 208.}) figure.mark(drawn(curve({{x, 72}, {x - 6, 86}, {x, 101}}), {0x0c3474, .8}, 3));
    // The shark's wide grin.
    const Shape mouth = blob({{222, 96, corner}, {250, 102}, {296, 94, corner}, {282, 112 + jaw}, {252, 120 + jaw}, {232, 112}});
    figure.mark(mouth, 0x7c1434);
    // The teeth are drawn too large and cut to the mouth: the last upper one reaches x 299.8, past
    // the corner at 296, and the lower ones start at 126 + jaw, below the lip. Their step of 9.4
    // is less than their width of 10, so no gap shows at the gums.
    figure.mark(clipped(mouth, [&](cairo_t* c) {
        for (int i = 0; i < 8; ++i) {
            const double x = 224 + 9.4 * i;
            painted(facet({{x, 92}, {x + 10, 92}, {x + 5, 108}}), white)(c);
            painted(facet({{x - 4, 126 + jaw}, {x + 6, 126 + jaw}, {x + 1, 111 + jaw}}), 0xe4f0ff)(c);
        }
    }));
    // Drawn over the upper edge of the mouth, to give the cut teeth a clean lip.
    figure.add(matter::hide, drawn(curve({{220, 94}, {250, 101}, {298, 92}}), 0x1c58a8, 3.4));
    roundEye(figure, {.centre = {248, 76}, .radius = 10.5, .bright = 0xffe46c, .dark = 0xd8780c, .lid = 0x2c70c0, .closed = moment(phase, .5, .2)});
    figure.add(matter::hide, wire("234,64 248,60 264,68", 5), 0x1c58a8);
    figure.outline({0x06143c, .95});
}

}  // namespace art::slot_quillomar2
