// The game's tile in the lobby: a dragon, coiled around a castle.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

// The order of drawing winds the body round the castle: the first coil goes under the tower, and
// the second starts almost where the first did, at 66,102, and crosses the tower's front.
static void tilePicture(Figure& figure) {
    const auto coil = [&](const Line& line, double from, double to) {
        figure.add(matter::hide, strand(line, from, to), 0xe87428,
                   scales({10, 20}, {180, 134}, 5, 0, [](Point at) { return mix(0xffa850, 0xc85018, smooth(40, 130, at.y)); }));
    };
    dragonWing(figure, {122, 70}, .9, .1);
    coil("64,104 90,86 124,76 122,54 92,40", 20, 22);
    tower(figure, {96, 130}, 42, 70, 0x585478, 0xffb428);
    // The width falls from 21 to 3 here, and the horn leaf added next finishes the thin end.
    coil("66,102 66,116 100,122 138,112 152,98 164,102", 21, 3);
    figure.add(matter::horn, leaf({158, 100}, {176, 110}, 7), 0x20b8a0);
    dragonHead(figure, {62, 42}, .9, .3);
}

TileLook tile() { return {"slot_sarvenith", "Cinderscale Keep", 0x7c1408, 0xffb428, metal::iron, tilePicture, typeface::myth, "火鳞城堡"}; }

}  // namespace art::slot_sarvenith
