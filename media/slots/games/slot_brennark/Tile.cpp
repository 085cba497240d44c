// The game's tile in the lobby: two captains, Tessalin and Corbaxe, under crossed banners.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Flames.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// A banner whose pole leans out from `foot` to `top`. The cloth hangs towards the middle.
static void banner(Figure& figure, Point foot, Point top, const Tones& cloth) {
    const double in = top.x < foot.x ? 1 : -1;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(top + Point{x * in, y}, sharp); };
    figure.add(matter::wood, wire({foot, top}, 5), 0xa86430);
    figure.add(matter::silk, blob({at(1, 4, true), at(22, 0), at(46, 7, true), at(42, 24), at(48, 44, true), at(34, 37), at(22, 46, true), at(14, 30)}),
               along(top, top + Point{46 * in, 40}, cloth), painted(disc(at(27, 20), 8), 0xffe070));
    figure.add(matter::forged(metal::gold, 2), disc(top, 5));
}

static void tilePicture(Figure& figure) {
    banner(figure, {112, 112}, {26, 6}, {0xff8050, 0xe02818, 0x8c0c14});
    banner(figure, {68, 112}, {154, 6}, {0x8ae0ff, 0x2880e0, 0x103c90});
    figure.add(matter::wood, strand("90,116 90,64", 7, 11), 0x8c5020);
    figure.add(matter::forged(metal::bronze, 2), plate(81, 58, 18, 10, 3));
    flame(figure, {90, 62}, 54);
    for (const bool axeman : {true, false})
        figure.stamp(placed([=](cairo_t* c) { portrait(c, {100, 96}, axeman); }, {axeman ? 180. : 0., 20}, axeman ? -.96 : .96, .96));
}

TileLook tile() { return {"slot_brennark", "Torchlight Banners", 0x3c4a1c, 0xf04a30, metal::bronze, tilePicture, typeface::history, "火炬战旗"}; }

}  // namespace art::slot_brennark
