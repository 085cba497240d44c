// The pictures with which board games celebrate jackpots and prizes. The boards for the amounts are those of slots; the
// scenery is each game's own.
#pragma once

#include "media/boards/BoardArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/JackpotOrnaments.h"

namespace art {

struct Award {
    TileLook tile;
    JackpotOrnament jackpotOrnament;
    std::function<void(Layer&)> place;  // the scenery, on 960 x 640 units
    Drawing winner, companion;          // each drawn on a field of 300 x 340 units; both figures look to the right
    // Three or more things that the game is about, each drawn on a field of the size `made`. The first stands above the
    // title, the last three lie in the heap of gold.
    std::vector<Sketch> things;
    Size made{100, 100};
    Drawing ground = {};  // the ground on which the left figure stands; empty: a heap of coins
};

void addAward(Gallery&, const Award&);

// Turns a sketch into a winner or companion. It is drawn large, but below the amount.
Drawing cheering(Sketch, Size made, double width = 250, Point middle = {126, 216});

}  // namespace art
