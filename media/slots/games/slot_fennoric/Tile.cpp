// The game's tile in the lobby: a bullfrog who sits in his tuba.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Draws the lobby picture, a frog sitting in the bell of his tuba, and registers it with name,
// colours and typeface. The far rim goes in before the frog and the near side after him.
static void tilePicture(Figure& figure) {
    const Matter brass = matter::cast(metal::gold);
    figure.add(brass, strand("92,96 100,118 130,118 146,100 138,84 160,74", 24, 6));
    for (const double x : {116., 124., 132.}) figure.add(matter::cast(metal::silver), together({wire({{x, 94}, {x, 118}}, 5), oval({x, 92}, 4, 2.4)}));
    figure.add(brass, oval({82, 74}, 62, 15));
    figure.add(matter::wax, oval({82, 66}, 46, 22), 0x58b828);
    frogsHead(figure, {82, 46}, 1.06, .8);
    // Covers the body's lower half; the fingers come later still, so they hook over the rim.
    figure.add(brass, blob("20,74 | 82,86 144,74 | 112,94 104,112 | 80,114 | 58,94"));
    bow(figure, {82, 74}, 13, 0xd82868);
    for (const double x : {36., 42., 48., 116., 122., 128.}) figure.add(matter::wax, oval({x, 79}, 3.6, 7), 0x88d838);
}

TileLook tile() { return {"slot_fennoric", "Bullfrog Ballroom", 0x5e1f54, 0xc8f04a, metal::brass, tilePicture, typeface::romance, "牛蛙舞厅"}; }

}  // namespace art::slot_fennoric
