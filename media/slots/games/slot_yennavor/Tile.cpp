// The game's tile in the lobby: a hare that leaps from autumn into snow. The fur changes its colour in the air.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Eyes.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// Paints a leaping hare from back to front: emblems, far ear and legs, tail, trunk, near legs, and
// last the near ear and the head. tile() hands this drawing to the lobby together with the name
// and colours.
static void tilePicture(Figure& figure) {
    // The x position doubles as the angle, which gives every emblem a different turn without a
    // random generator.
    for (Point at : Line("20,30 48,18 50,112")) emblemOf(figure, Season::autumn, at, 12, at.x);
    for (Point at : Line("164,18 126,112 96,108")) emblemOf(figure, Season::winter, at, 11, at.x);
    // The colours run between fixed x positions, so all parts painted with coat change together:
    // russet up to 70, white from 108 on.
    const Paint coat = along({70, 0}, {108, 0}, {0xc85c20, 0xf8a060, 0xffffff});
    figure.add(matter::fur, together({leaf({132, 42}, {100, 4}, 8), strand("112,72 138,80 166,74", 15, 7)}), 0xc8d8f4);
    figure.add(matter::fur, disc({32, 56}, 10), white);
    figure.add(matter::fur, blob("36,66 56,46 90,46 124,44 134,66 112,84 80,82 52,88"), coat);
    figure.add(matter::fur, together({oval({56, 72}, 21, 17, -.6), strand("50,80 32,90 10,110", 18, 8)}), coat);
    figure.add(matter::fur, strand("112,68 132,90 160,94", 18, 8), coat);
    figure.add(matter::fur, leaf({132, 42}, {82, 14}, 9), white, painted(leaf({124, 38}, {90, 18}, 4), 0xff9ca8));
    figure.add(matter::fur, blob("120,46 132,31 152,35 168,52 158,62 132,62"), white);
    figure.add(matter::wax, disc({167, 52}, 3.4), 0xf06888);
    roundEye(figure, {.centre = {146, 44}, .radius = 4.6, .bright = 0xd88828, .dark = 0x381808, .lid = white});
}

TileLook tile() { return {"slot_yennavor", "The Fourcoat Hare", 0x2a5cb8, 0xffa03a, metal::gold, tilePicture, typeface::myth, "四季灵兔"}; }

}  // namespace art::slot_yennavor
