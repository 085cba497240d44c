// The game's tile in the lobby: a jaguar that looks down from a step.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

static void tilePicture(Figure& figure) {
    // The lower pair of leaves reaches 86 to each side, the upper pair 76, so the fan narrows as
    // it climbs.
    for (const double side : {-1., 1.})
        for (const double rise : {.3, .8}) greenLeaf(figure, {90 + side * 20, 112}, {90 + side * (92 - rise * 20), 112 - rise * 90}, 14, {0x187028, 0xb0f060});
    fillTile(figure, jaguar, 124);
    // The slab must follow the jaguar to lie in front of it, and the paws below must follow the
    // slab to rest on it.
    figure.add(matter::stone, plate(26, 116, 128, 16, 2), 0xb0b898);
    for (const double x : {58., 122.}) figure.add(matter::fur, oval({x, 117}, 17, 10), 0xffc850, spots(6, {x - 12, 110}, {x + 12, 122}, 1.4, 2.2, 0x24120c));
}

TileLook tile() { return {"slot_esquavar", "Jaguar Stairway", 0x0e6a34, 0xff4c2c, metal::gold, tilePicture, typeface::myth, "美洲豹天梯"}; }

}  // namespace art::slot_esquavar
