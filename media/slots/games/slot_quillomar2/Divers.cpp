// Who lives in the bay, and who comes down to it.
#include "media/parts/Busts.h"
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

}  // namespace art::slot_quillomar2
