#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

// Eyes and a laugh on its upper rings, under a sun hat.
static void windFace(Figure& figure, Point at, double phase, Colour hatband) {
    eyePair(figure, {.centre = at, .radius = 9, .bright = 0x58c8ff, .dark = 0x183890, .lid = 0xd8f0ff, .pupil = .55, .closed = moment(phase, .5, .3)}, 34);
    for (const double side : {-1., 1.}) figure.smudge(disc(at + Point{side * 32, 16}, 8), {0xff7090, .7}, 2);
    figure.mark(painted(moved(blob({{-20, 15, corner}, {0, 18}, {20, 15, corner}, {12, 33 + 4 * pulse(phase, 2)},
                                    {-12, 33 + 4 * pulse(phase, 2)}}), at), 0x601838,
                        all({painted(oval(at + Point{0, 36}, 11, 8), 0xff7088), painted(plate(at.x - 16, at.y + 13, 32, 9, 3), white)})));
    const auto hat = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.08 + .08 * swing(phase, 2)), at + Point{0, -28}); };
    figure.add(matter::cloth, hat(oval({0, 0}, 68, 13)), 0xffdc80, drawn(hat(together({oval({0, 0}, 58, 10), oval({0, 0}, 46, 7)})), {0xa86818, .5}, 1));
    figure.add(matter::cloth, hat(blob("-31,0 | -26,-22 0,-29 26,-22 31,0 | 0,5")), 0xffe498, drawn(hat(curve("-32,-5 0,0 32,-5")), hatband, 9));
    blossom(figure, at + Point{26, -36}, 12, 0xff5880);
}

void laughingWind(Figure& figure, double phase) {
    const Funnel funnel{{75, 50}, 316, 64, {0xffffff, 0xa8e4f8, 0x5088d8}, phase};
    foam(figure, "34,368 75,364 116,368", 11);
    whirlwind(figure, funnel);
    for (int i = 0; i < 5; i++) {
        const double share = .32 + i * .13;
        const Point at = funnel.middleAt(share) + Point{(funnel.halfWidthAt(share) + 12) * swing(phase + i * .4), 0};
        i % 2 ? greenLeaf(figure, at, polar(at, i + fullTurn * phase, 26), 7) : scallop(figure, at, 15, i + fullTurn * phase, 0xffa078);
    }
    windFace(figure, {75, 66}, phase, 0xf04858);
}

void strollingWind(Figure& figure, double phase) {
    for (const double side : {-1., 1.}) {
        const Point heel{72 + side * 30 * swing(phase + .25), 372 - 16 * std::max(0., side * swing(phase))};
        figure.add(matter::cloth, wire({{75, 290}, {(heel.x + 75) / 2 + 8, 330}, heel}, 9), 0xb8e8f8);
        figure.add(matter::lacquer(2), plate(heel.x - 11, heel.y + 6, 46, 8, 4), 0xff7028);
        figure.add(matter::cloth, oval(heel + Point{11, 1}, 19, 8), 0xe0f8ff,
                   drawn(curve({heel + Point{4, 9}, heel + Point{16, -8}, heel + Point{22, 9}}), 0xe82858, 4));
    }
    figure.view({0, 5 * pulse(phase, 2) - 8}, 150);
    whirlwind(figure, {{75, 54}, 236, 62, {0xf8f0ff, 0xc8b8f8, 0x7060d0}, phase});
    windFace(figure, {77, 70}, phase, 0x18b0b8);
    figure.outline({0x181848, .95});
}

}  // namespace art::slot_islavent
