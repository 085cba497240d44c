// How games without reels celebrate jackpots and prizes: with the boards of slots, before scenery of their own.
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
    // Three or more things, each laid out for `made`: the first is over the title, the last three stand in the gold.
    std::vector<Sketch> finds;
    Size made{100, 100};
    Drawing ground = {};  // what the left figure stands in; a heap of coins when it's empty
};

void addAward(Gallery&, const Award&);

// Draws a sketch as a winner or companion: large, but below the amount.
Drawing cheering(Sketch, Size made, double width = 250, Point middle = {126, 216});

}  // namespace art
