#include "media/parts/Crowns.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

// A ripe one, with golden eyes in two spirals.
void pineappleAlone(Figure& figure, double phase) {
    const double hop = pulse(phase, 2), sway = .06 * swing(phase, 2);
    constexpr Colour ripe = 0xffb818, husk = 0xa85808;
    Sculpture king;
    const Joint joint({75, 78, 0}, {.turn = .22 - .4 * pulse(phase), .tilt = sway});
    for (const double row : {1., 0.})
        for (int i = -3; i <= 3; i++) {
            const double a = (i + row * .5) * .46, far = 36 - row * 6;
            king.mass(finish::silk, 1).on(joint).chain({{{i * 3., -34, -8 - row * 8}, 7},
                                                        {{std::sin(a) * far * .5, -36 - std::cos(a) * far * .6, -6 - row * 8}, 6.6},
                    {{std::sin(a) * far, -34 - std::cos(a) * far, -row * 8}, 1}},
                                                       (i + int(row)) % 2 ? Colour(0x28a848) : Colour(0x70d840));
        }
    Mass& body = king.mass(finish::lacquer, 6).on(joint);
    body.ball({0, 0, 0}, {47, 42, 42}, ripe).pattern([=](Vec at, Colour before) {
        const double round = std::atan2(at.x, at.z) * 3.6, high = at.y / 13, a = round + high, b = round - high;
        const double edge = std::min(std::abs(a - std::round(a)), std::abs(b - std::round(b)));
        return mix(husk, mix(before, 0xfff070, smooth(.2, .5, edge)), smooth(.03, .12, edge));
    });
    jollyFace(king, body, joint, {.middle = {0, -1}, .size = 30, .blush = 0xff5030, .closed = moment(phase, .25, .2), .laughs = hop}, 0xffd040);
    crown(king, {.brim = joint.at({0, -33 - 6 * hop, 2}, {.nod = .16}), .radius = 29, .height = 23});
    king.put(figure);
}

void pineapple(Figure& figure, double phase) {
    pineappleAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver);
    figure.outline({0x241802, .95});
}

}  // namespace art::slot_vessarop
