// The game's tile in the lobby: a crowned pomegranate that bursts open.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_vessarop/Fruit.h"

namespace art::slot_vessarop {

static void tilePicture(Figure& figure) {
    const Point middle{90, 78};
    for (double side : {-1., 1.}) {
        greenLeaf(figure, {90 + side * 20, 108}, {90 + side * 80, 112}, 11, summerGreen, side * 5);
        for (int i = 0; i < 5; i++) {
            // -pi / 2 points straight up. The drops fan out from there to both sides, from .72 to
            // 1.8 radians, so the last ones lie a little below the middle.
            const double angle = -pi / 2 + side * (.72 + i * .27);
            flyingDrop(figure, polar(middle, angle, i % 2 ? 64 : 78), angle, i % 2 ? 4.4 : 5.6, i % 2 ? 0xffd83c : 0xff3858);
        }
    }
    // The fruit comes after the leaves and drops to cover their inner ends, and the crown goes on
    // top.
    splitPomegranate(figure, middle, 47, 1);
    crown(figure, {90, 38}, 48, -.08);
}

TileLook tile() { return {"slot_vessarop", "Ruby Rind Market", 0x7a0a2a, 0xffe04a, metal::chrome, tilePicture, typeface::fairground, "红宝果市"}; }

}  // namespace art::slot_vessarop
