// Who lives in the bay, and who comes down to it.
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

void starryManta(Figure& figure, double phase) {
    figure.view({4, -8}, 142);
    quillomar(figure, phase);
    figure.view();
    figure.outline({0x04103c, .95});
    figure.halo({75, 74}, 72, {{0, {0xffd0e0, .75}}, {.6, {0xffd0e0, .25}}, {1, {0xffd0e0, 0}}});
}

void helmetDiver(Figure& figure, double phase) {
    const Face her{.centre = {86, 130}, .size = 41, .skin = 0xf8bc8c, .blush = 0xff6848, .lips = 0xe04848, .iris = 0x18a0b8, .lidColour = 0xd89070,
                   .eyeSize = .9, .closed = moment(phase, .5, .2), .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .brows = 1.6, .mouth = .84, .turn = glance(.24, phase), .wry = .3};
    constexpr Hue suit{0xffd080, 0xd88830, 0x6c3408};
    figure.view({-17, 64}, 206);
    figure.add(matter::cloth, blob("26,260 | 14,228 38,202 86,190 146,200 172,222 160,260 |"), across({10, 200}, {170, 240}, suit),
               drawn(together({curve("34,212 40,236 36,260"), curve("138,212 132,236 136,260")}), alpha(suit.deep, .5), 3));
    helmet(figure, her);
    // What she found, beside her window.
    const Point found{160, 150 - 5 * pulse(phase, 2)}, wrist = found + Point{-1, 44};
    figure.add(matter::cloth, strand({{144, 262}, {152, 226}, wrist}, 40, 29), across({130, 200}, {176, 220}, suit),
               drawn(curve("130,226 150,220 172,228"), alpha(suit.deep, .55), 3));
    figure.add(matter::cast(metal::gold), wire({wrist + Point{-15, -2}, wrist + Point{15, 0}}, 8));
    pearl(figure, found, 22, 0xffe8f4);
    fist(figure, {wrist - Point{0, 4}, -pi / 2, 36, 0xe84838, -1});
    figure.view();
    endBelow(figure);
    figure.outline({0x28100a, .95});
}

void grinningShark(Figure& figure, double phase) {
    const double beat = swing(phase), jaw = 5 * pulse(phase, 2);
    const Paint back = down(40, 140, {0x8cd4ff, 0x2c80dc, 0x144c9c});
    figure.add(matter::hide, blob({{52, 92, corner}, {26, 60 - 10 * beat}, {4, 30 - 14 * beat, corner}, {16, 78 - 6 * beat},
                                   {2, 136 - 14 * beat, corner}, {34, 110 - 4 * beat}}), back);
    figure.add(matter::hide, blob("128,56 | 138,24 162,4 | 164,30 184,52 |"), back);
    figure.add(matter::hide, blob("40,96 | 90,62 150,46 216,46 276,62 312,88 | 292,104 | 240,126 170,136 100,118 |"), back);
    figure.add(matter::hide, blob("62,100 | 130,112 210,110 | 290,102 | 240,128 170,137 100,118 |"), down(100, 138, {0xffffff, 0xb4dcf4}));
    figure.add(matter::hide, blob("176,116 | 156,142 124,168 | 172,158 214,120 |"), back);
    for (const double x : {190., 199., 208.}) figure.mark(drawn(curve({{x, 72}, {x - 6, 86}, {x, 101}}), {0x0c3474, .8}, 3));
    // His grin goes from ear to ear.
    const Shape mouth = blob({{222, 96, corner}, {250, 102}, {296, 94, corner}, {282, 112 + jaw}, {252, 120 + jaw}, {232, 112}});
    figure.mark(mouth, 0x7c1434);
    figure.mark(clipped(mouth, [&](cairo_t* c) {
        for (int i = 0; i < 8; ++i) {
            const double x = 224 + 9.4 * i;
            painted(facet({{x, 92}, {x + 10, 92}, {x + 5, 108}}), white)(c);
            painted(facet({{x - 4, 126 + jaw}, {x + 6, 126 + jaw}, {x + 1, 111 + jaw}}), 0xe4f0ff)(c);
        }
    }));
    figure.add(matter::hide, drawn(curve({{220, 94}, {250, 101}, {298, 92}}), 0x1c58a8, 3.4));
    roundEye(figure, {.centre = {248, 76}, .radius = 10.5, .bright = 0xffe46c, .dark = 0xd8780c, .lid = 0x2c70c0, .closed = moment(phase, .5, .2)});
    figure.add(matter::hide, wire("234,64 248,60 264,68", 5), 0x1c58a8);
    figure.outline({0x06143c, .95});
}

}  // namespace art::slot_quillomar2
