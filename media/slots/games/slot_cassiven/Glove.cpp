#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

// The referee's, waving.
void whiteGlove(Figure& figure, double phase) {
    const Point wrist{75, 112};
    const double wave = .14 + .16 * swing(phase, 2);
    const auto put = [&](const Shape& shape) { return turned(shape, wrist, wave); };
    const Paint kid = around({66, 50}, 80, {0xffffff, 0xf4f0f4, 0xb8b4d8});
    const Matter leather{.depth = .7, .ambient = .76, .diffuse = .5, .gloss = .2, .focus = 10, .rim = .7, .bump = .8};
    figure.add(leather,
               put(together({blob("48,58 72,50 96,58 98,82 90,106 | 58,106 | 48,88"), wire("53,60 45,40 39,23", 15), wire("67,55 65,32 63,13", 15.5),
                             wire("81,55 84,34 86,18", 15), wire("92,63 101,48 107,36", 13), strand("62,94 42,84 25,70", 24, 14), disc({25, 70}, 7)})),
               kid, drawn(put(together({curve("61,66 64,80 67,92"), curve("74,63 74,78 74,92"), curve("86,67 84,80 81,92")})), 0x6a6494, 2));
    figure.add(matter::silk, put(blob("55,101 | 74,103 93,101 | 100,124 | 74,129 48,124 |")), down(100, 130, {0xa868f0, 0x5a24b0, 0x30106c}));
    figure.add(leather, put(wire("55,102 74,105 93,102", 7)), kid);
    cabochon(figure, wrist + dial(wave + 1.9, 12), 4.4, 4.4, 0xfff0e0, metal::gold);
    figure.outline({0x1c1438, .95});
}

}  // namespace art::slot_cassiven
