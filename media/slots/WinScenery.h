// The scenery in which a game celebrates wins: totals, jackpots, prizes, and wins that the player doubles.
#pragma once

#include "media/parts/JackpotOrnaments.h"

namespace art {

struct WinScenery {
    // The background of the celebration, on 960 x 640 units. Its light comes from behind 480, 336, where the amount
    // stands.
    Drawing scene;
    // Light that turns behind the amount or the prize: soft, half transparent, and all within 100 units around 0, 0.
    Drawing halo;
    // One of the things that rain among the coins, on 48 x 48 units; `phase` runs once from 0 to 1 while it tumbles.
    std::function<void(Figure& figure, double phase)> shower;
    // The board behind amounts and titles: dark within `field`, up to 22 units larger on each side, 30 at the top.
    std::function<void(cairo_t* c, const Area& field)> board;
    JackpotOrnament jackpotOrnament;  // behind the board when it shows a jackpot
    Drawing ground;  // hides the feet of the left cheering figure; on 440 x 90 units, lower towards the right
};

// A flat thing around 0, 0 that tumbles on its way down, up to 20 units from its middle.
std::function<void(Figure&, double phase)> tumbling(Drawing thing);

// A `halo` of equal pieces. `spoke` draws each of them from 0, 0 towards 100, 0.
Drawing wheelOf(int count, std::function<void(cairo_t* c, int number)> spoke);

// A heap of things for `WinScenery::ground`. Each thing is about `size` wide, and the heap is `high` at its outer edge.
Drawing heapOf(double size, double high, std::function<void(Figure& heap, Point middle, int number)> thing);

}  // namespace art
