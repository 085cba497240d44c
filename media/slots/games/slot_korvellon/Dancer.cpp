#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static void spireCrown(Figure& figure) {
    const Matter gold = matter::cast(metal::gold);
    figure.twins(matter::chased(metal::gold, 3), blob("55,54 | 44,48 34,34 | 36,52 28,54 | 36,66 33,72 | 46,80 52,94 | 55,76"));
    figure.add(gold, strand("75,26 75,2", 8, 1));
    for (int tier = 3; tier >= 0; tier--) figure.add(matter::chased(metal::gold, 3), oval({75, 42 - tier * 7.}, 21 - tier * 4.8, 6 - tier * .6));
    figure.add(matter::forged(metal::gold, 2), blob("50,62 | 50,47 | 64,42 75,35 | 86,42 100,47 | 100,62 | 88,53 75,56 | 62,53"));
    cabochon(figure, {75, 47}, 3.4, 4.4, 0xf01848, metal::gold);
    for (double x : {56., 65., 85., 94.}) bead(figure, {x, 48 + std::abs(x - 75) * .16}, 2.2, 0x20d890);
}

void dancer(Figure& figure, double phase) {
    const Face her{.centre = {75, 73}, .size = 24, .skin = 0xf4bc8c, .iris = 0x5a2c10, .lidColour = 0xd89820, .eyeSize = 1.08,
                   .closed = moment(phase, .5, .22), .smile = .7, .turn = glance(-.22, phase), .wing = 1.5};
    figure.add(matter::silk, blob("32,131 | 38,116 62,107 88,107 112,116 118,131 |"), down(106, 131, {0xff4868, 0xb00c3c}));
    const Hair black{hairHue::black, Cut::bob, 0};
    hairBehind(figure, her, black);
    for (const double side : {-1., 1.}) {
        // Her fingers bend far back, each with a nail of gold.
        const Hand hand{{75 + side * 52, 98}, -pi / 2 + side * (.12 + .1 * swing(phase, 2)), 38, her.skin, -side, .26};
        for (const Line& bones : fingers(hand)) {
            const Point way = bones[2] - bones[1];
            figure.add(matter::cast(metal::gold), strand({bones[1], bones[2] + way * .2, bones[2] + way * 1.1 + Point{side * 6, 0}}, 5, .8));
        }
        figure.add(matter::skin, all({arm({{75 + side * 32, 110}, {75 + side * 55, 130}, hand.wrist}, 14, her.skin), openHand(hand)}));
        figure.add(matter::cast(metal::gold), wire({hand.wrist + Point{-6, 6}, hand.wrist + Point{6, 6}}, 5.4));
    }
    neck(figure, her, 110, 15);
    figure.add(matter::chased(metal::gold, 3), blob("62,107 | 75,113 88,107 | 104,110 120,102 | 114,118 96,124 75,132 | 54,124 36,118 30,102 | 46,110"));
    beadString(figure, "52,115 75,122 98,115", 2.6, {0x20d890, 0xf01848});
    face(figure, her);
    hairBefore(figure, her, black);
    spireCrown(figure);
    orchid(figure, {102, 76}, 10);
    figure.outline({0x2c0c10, .95});
}

}  // namespace art::slot_korvellon
