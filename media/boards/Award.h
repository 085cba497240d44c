// How board games celebrate jackpots and prizes: on the boards that slots use, before the game's own scenery.
#pragma once

#include "media/boards/BoardArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Glories.h"

namespace art {

struct Award {
    GameLook tile;
    Glory glory;
    std::function<void(Layer&)> place;  // the scenery, on 960 x 640 units
    Drawing winner, companion;          // on 300 x 340 units; both look to the right
    // Three or more things that the game is about, each drawn on a field of the size `made`. The first stands over the
    // title, the last three in the heap of gold.
    std::vector<Sketch> things;
    Size made{100, 100};
    Drawing ground = {};  // what the left figure stands in; empty: a heap of coins
};

void addAward(Gallery&, const Award&);

// Draws a sketch as a winner or companion: large, but below the amount.
Drawing cheering(Sketch, Size made, double width = 250, Point middle = {126, 216});

}  // namespace art
