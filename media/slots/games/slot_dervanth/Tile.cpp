// The white knight at full gallop.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

static void atFullGallop(Figure& figure) {
    const Paint coat = down(40, 124, {0xffffff, 0xc8d0e8});
    for (const char* leg : {"60,92 40,98 26,114", "64,90 38,88 | 28,86 | 18,98", "126,92 142,108 160,118", "130,88 152,96 172,100"}) {
        figure.add(matter::hide, strand(leg, 14, 5), coat);
        figure.add(matter::horn, disc(Line(leg).back(), 4), 0x3c3040);
    }
    for (int i = 0; i < 3; i++) figure.add(matter::fur, strand({{138, 70}, {154, 60. + i * 4}, {175, 62. + i * 9}}, 9, 1.5), 0xe0e4f4);
    figure.add(matter::hide, blob("42,38 56,38 74,62 76,86 54,84 46,60 | 34,68 24,68 23,59"), coat);
    figure.add(matter::hide, leaf({47, 42}, {48, 27}, 4), coat);
    figure.mark(together({disc({39, 50}, 2), wire("28,56 33,67", 2), wire("32,63 50,68 84,56", 1.8)}), 0x24204c);
    const Shape trapper = blob("54,68 | 66,54 | 82,66 120,62 140,68 148,98 | 134,94 | 124,106 | 112,98 | 100,108 | 88,99 | 76,108 | 66,98 | 52,102 |");
    figure.add(matter::silk, trapper, down(56, 108, {0x58a8ff, 0x1440c0}), drawn(trapper, 0xffd860, 4));
    figure.add(matter::cloth, blob("100,34 | 124,30 150,38 | 136,46 140,56 | 108,60"), 0xe8283c);
    const Matter steel = matter::cast(metal::silver);
    figure.add(steel, strand("102,62 86,76 | 90,96", 15, 9));
    figure.add(steel, blob("88,34 106,32 112,62 92,66"));
    for (int i = 0; i < 3; i++) feather(figure, {{96, 12}, {120. + i * 2, 3. + i * 8}, 5, 0xa8c4f0, white, -3});
    figure.add(steel, blob("94,9 105,16 104,33 | 86,34 | 80,24 | 85,14"));
    figure.mark(wire("83,22 95,21", 2.4), 0x101830);
    figure.add(matter::lacquered, strand("122,54 2,22", 8, 2), white, [](cairo_t* c) {
        for (double x = 0; x < 124; x += 14) drawn(curve({{x, 14 + x * .27}, {x + 6, 32 + x * .27}}), 0xe8283c, 5.4)(c);
    });
    figure.add(matter::forged(metal::gold, 2), blob("88,40 | 116,40 | 114,60 102,74 | 90,60"));
    figure.add(matter::enamel, blob("91,43 | 113,43 | 111,59 102,70 | 93,59"), 0x2060e0);
    swan(figure, {102, 58}, .28);
}

GameLook tile() { return {"slot_dervanth", "Swan Lance Tourney", 0x1f5ab4, 0xffe9a0, metal::seaSilver, atFullGallop, typeface::history, "天鹅骑士"}; }

}  // namespace art::slot_dervanth
