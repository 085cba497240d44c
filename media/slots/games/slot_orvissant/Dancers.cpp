#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

void maskHead(Figure& figure, double phase) {
    const double laugh = 3 * pulse(phase, 3), hop = 3 * pulse(phase, 2);
    const Paint paper = around({68, 54}, 62, {0xffe4c4, 0xf6c090, 0xd08858});
    figure.twins(matter::cast(metal::gold), wire({{44, 36}, {22, 32 + hop}}, 3.4));
    figure.twins(matter::enamel, oval({18, 32 + hop}, 13, 8), 0x14a078, drawn(oval({18, 32 + hop}, 13, 8), 0xffd860, 4));
    figure.twins(matter::wax, oval({32, 74}, 8, 15), paper);
    figure.add(matter::wax, blob("75,28 104,36 117,66 114,94 75,112 36,94 33,66 46,36"), paper);
    figure.twinMarks(painted(disc({47, 78}, 13), fading({47, 78}, 13, 0xff4860)));
    figure.twinMarks(drawn(curve("48,65 57,58 66,65"), 0x2c1010, 3.4));
    figure.twinMarks(painted(leaf({44, 55}, {67, 51}, 2.6, -4), 0x2c1010));
    figure.add(matter::wax, oval({75, 73}, 7.4, 5.6), 0xf0a078);
    figure.mark(painted(blob({{55, 82, corner}, {75, 85}, {95, 82, corner}, {87, 96 + laugh}, {75, 100 + laugh}, {63, 96 + laugh}}), 0x780818,
                        all({painted(oval({75, 101 + laugh}, 12, 8), 0xff6878), painted(oval({75, 83}, 18, 5.4), white)})));
    figure.twins(matter::silk, strand({{73, 80}, {58, 79}, {46, 88}, {40, 100 - laugh}}, 5, 1), 0x20101c);
    figure.add(matter::silk, blob("38,48 | 42,30 75,22 108,30 112,48 | 75,41"), down(22, 48, {0x28c890, 0x087050}),
               drawn(curve("38,48 75,41 112,48"), 0xffd860, 6));
    ingot(figure, {75, 20 - hop * .6}, 30, metal::gold);
}

void laughingMask(Figure& figure, double phase) {
    maskHead(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x380c08, .95});
}

}  // namespace art::slot_orvissant
