// The game's tile in the lobby: a pilot with a letter, and looping planes behind him.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

static void tilePicture(Figure& figure) {
    biplane(figure, {32, 46}, .4, -.24, 0);
    biplane(figure, {152, 40}, .34, .2, .3);
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        pasted(bust, {300, 340}, {108, 82}, .55, pilotCheers);
        endBelow(bust, 107);
    });
}

TileLook tile() { return {"slot_jurrevain", "Postbag Aviators", 0x2478b8, 0xff5c2a, metal::steel, tilePicture, typeface::sport, "飞行邮差"}; }

}  // namespace art::slot_jurrevain
