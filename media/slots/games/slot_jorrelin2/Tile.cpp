// The chest glows in an arch of rock.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

static void chestInArch(Figure& figure) {
    figure.mark(oval({90, 74}, 62, 54), around({90, 84}, 66, {0xfff4b0, 0xffa838, 0x6a3858}));
    for (const Point at : Line("24,114 156,114 24,86 156,86 32,56 148,56 50,32 130,32 76,18 104,18"))
        figure.add(matter::stone, turned(moved(facet("-17,-9 -6,-16 14,-13 18,6 8,15 -15,12"), at), at, at.x + at.y), down(0, 130, {0x90a8e0, 0x40508c}));
    seaweed(figure, "46,30 40,46 46,60", 4);
    seaweed(figure, "128,26 138,44 132,58", 4);
    hoard(figure, {90, 125}, .78);
}

GameLook tile() { return {"slot_jorrelin2", "Jorrelin's Night Cove", 0x1c2656, 0xffc25a, metal::seaSilver, chestInArch, typeface::myth, "海盗夜湾"}; }

}  // namespace art::slot_jorrelin2
