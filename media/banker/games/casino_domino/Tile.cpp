/*
 * Draws the game's lobby tile: `hero` paints the picture, and `tile` hands it over with the names
 * and colours.
 */
#include "media/dominoes/Tiles.h"
#include "media/lobby/tiles/GameTile.h"

namespace art::casino_domino {

// Two ivory tiles lean on a gold seal.
static void hero(Figure& figure) {
    const Point seal{90, 62};
    // The ribbons hang from the seal's middle and go first, so that the gold covers their upper
    // ends.
    for (const double side : {-1., 1.})
        figure.add(matter::silk, facet({seal, seal + Point{side * 26, 66}, seal + Point{side * 13, 58}, seal + Point{side * 4, 70}}), 0xd02038);
    figure.add(matter::chased(metal::gold, 3), star(seal, 20, 50, 44));
    figure.add(matter::cast(metal::gold), ring(seal, 39, 35));
    figure.add(matter::chased(metal::gold, 5), star(seal, 8, 27, 14));
    // The dominoes stand 42 to either side of the seal and lean by opposite angles.
    figure.stamp([](cairo_t* c) { domino(c, {48, 76}, 51, {4, 5}, .26); });
    figure.stamp([](cairo_t* c) { domino(c, {132, 76}, 51, {1, 6}, -.26); });
}

TileLook tile() { return {"casino_domino", "Banker Dominoes", 0x4c2a6c, 0xf4e6c4, metal::gold, hero, typeface::saloon, "庄家骨牌",
                          "Domino Nhà Cái", "Domino Bandar", "โดมิโน เจ้ามือ"}; }

}  // namespace art::casino_domino
