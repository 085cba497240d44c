// The game's tile in the lobby: a pink lotus above its reflection.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

static void tilePicture(Figure& figure) {
    Figure flower(figure.canvas);
    lotus(flower, {90, 90}, 86, lotusPink, 1);
    // One drawing serves both for the reflection and for the flower itself, so the two cannot
    // differ.
    const Drawing upright = [&](cairo_t* c) { flower.canvas.put(c); };
    // The negative height turns the flower upside down: its foot at 90 lands at 132 - .42 * 90 =
    // 94.2, just below the real one.
    figure.add(matter::enamel, oval({90, 106}, 82, 25), down(80, 130, {0x68e0d8, 0x1890a0}),
               all({placed(upright, {0, 132}, 1, -.42), filled({0x28b8c0, .45}), drawn(oval({90, 102}, 66, 15), {0xffffff, .6}, 1.6)}));
    figure.stamp(upright);
}

TileLook tile() { return {"slot_bervasque", "Lotus Mirror Pool", 0x126e66, 0xff9ccb, metal::roseGold, tilePicture, typeface::myth, "荷花镜池"}; }

}  // namespace art::slot_bervasque
