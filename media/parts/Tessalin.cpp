#include "media/parts/Tessalin.h"

#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"

namespace art {

void tessalin(Figure& figure, const Stance& stance) {
    constexpr Hue hair{0x606888, 0x242840, 0x0c0c1c};
    const auto& [phase, leap, blade, smile] = stance;
    const Face look{.centre = {72, 58}, .size = 26, .skin = 0xffd4ac, .iris = 0x38803c, .lidColour = 0x98a048, .eyeSize = 1.12,
                    .closed = moment(phase, .6, .2), .smile = smile, .turn = glance(-.3, phase), .frown = .4, .wry = -.5};
    const Paint coat = along({30, 0}, {120, 0}, {0xffffff, 0xd0d8e8});
    const double wind = 6 * swing(phase), lift = 34 * leap;
    figure.twins(matter::cloth, strand({{58, 240}, {42 - lift * .4, 300 - lift * .6}, {44, 346 - lift}}, 38, 20), 0x283858);
    figure.twins(matter::hide, moved(blob("33,336 | 55,336 | 56,372 | 16,372 | 20,361 33,356"), {0, -lift}), 0x30201c);
    tail(figure, {{66, 16}, {40, 8}, {20, 30 + wind}, {16, 60}, {14 - wind, 96}}, 21, 4, hair);
    figure.add(matter::cloth, blob({{46, 180, corner}, {102, 180, corner}, {118, 240}, {132 + wind, 292 - lift, corner},
                                    {96, 306 - lift * .7}, {54, 306 - lift * .7}, {16 + wind, 290 - lift, corner}, {32, 236}}),
               coat, all({folds({74, 150}, .9, 170, 9, {0x6878a8, .3}, {0xffffff, .4}), drawn(curve("94,190 92,250 98,310"), 0xd82828, 5)}));
    neck(figure, look, 104, 20);
    figure.add(matter::cloth, blob("30,112 58,98 | 72,116 | 86,98 | 116,112 108,150 102,190 | 46,190 | 38,150"), coat,
               drawn(together({curve("57,98 76,128 98,160"), curve("87,98 74,122")}), 0xd82828, 5));
    figure.add(matter::silk, plate(43, 178, 62, 22, 5), 0xe83028, drawn(rungs("74,180 74,200", 64, 64, 3, .05), {0x700810, .5}, 1.4));
    for (const double far : {0., 16.})
        figure.add(matter::silk, strand({{56, 194}, {40 + far, 226}, {24 + far + wind * 2, 268 - far - lift}}, 10, 16), 0xe83028);
    ears(figure, look);
    face(figure, look);
    partedHair(figure, look, hair, .5);
    knot(figure, {68, 14}, 13, 11, hair);
    figure.add(matter::silk, wire("56,21 68,22 80,19", 5), 0xe83028);
    figure.add(matter::cloth, together({strand("38,120 32,156 66,166 104,156", 27, 19), disc({39, 120}, 13.5)}), coat);
    figure.add(matter::cloth, wire("108,120 122,150", 24), coat);
    constexpr Point grip{117, 148};
    const double tilt = blade + .05 * swing(phase) - .12 * leap;
    const auto sword = [&](const Shape& shape) { return turned(shape, grip, tilt); };
    figure.add(matter::chased(metal::silver, 4), sword(blob("114,130 | 119,60 127,3 | 131,18 128,62 123,130 |")));
    figure.add(matter::cloth, sword(wire("118,132 115,172", 8)), 0x902020);
    figure.add(matter::cast(metal::gold), sword(oval({118, 131}, 13, 4.4)));
    figure.add(matter::skin, fist({{106, 162}, -.3, 21, look.skin, -1}));
    figure.add(matter::skin, fist({{126, 147}, pi + .2, 21, look.skin}));
    figure.lamp(grip + dial(tilt + .06, 108 - 60 * pulse(phase)), 12, {0xffffff, .8});
}

}  // namespace art
