// How a game without reels celebrates jackpots and prizes: as slots do, in its own place.
#pragma once

#include "media/boards/BoardArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Glories.h"

namespace art {

struct Award {
    GameLook tile;
    Glory glory;
    std::function<void(Layer&)> place;  // 960 x 640
    Drawing winner, companion;          // on 300 x 340 units; both look to the right
    std::vector<Sketch> finds;          // three or more, on `made`: one is over the title, the last three lie in the gold
    Size made{100, 100};
    Drawing ground = {};  // what the left one stands in, like that of a `Triumph`; without one, coins
};

void addAward(Gallery&, const Award&);

// Draws a sketch as a winner or companion: large, but below the amount.
Drawing cheering(Sketch, Size made, double width = 250, Point middle = {126, 216});

}  // namespace art
