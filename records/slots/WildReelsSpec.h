// Columns that are completely wild in free games, and how the wilds cover them.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct WildReelsSpec {
    enum Entrance {
        // A tall wild grows from the column's middle. `cell` is its clip; if empty, the record's tall wild is used.
        grows,
        rowByRow,  // the cells turn wild one after another, from the top
        // All cells turn wild together, and slide to their rows from the row of the column's lowest wild. Without a
        // wild in the column, they slide from the top row.
        fansOut,
    };

    std::vector<std::vector<int>> columns;  // the columns that are wild, for each free game in turn
    Entrance entrance = grows;
    Art      cell = {};  // a picture, or a clip if it ends in "_"
    double   rate = 10;
    Art      back = {};      // drawn behind each cell whose picture doesn't hide the reel
    bool     turn = true;    // whether the columns still turn behind the wilds
    bool     rests = false;  // whether a cell's clip stands still while the cell isn't part of the shown win
    Name     opening = {};   // a clip that a tall wild plays once at the beginning
    double   openingRate = 0;
    double   rowAfter = 0.5;  // seconds between two rows
    double   ahead = 0;  // the lead of each column's or cell's clip over the one before, as a share of the clip

    const std::vector<int>& of(int game) const { return columns[static_cast<std::size_t>(game - 1) % columns.size()]; }
};

// For games in which three wilds stay over the middle column.
WildReelsSpec heldMiddleReel(Name clip, double rate);

std::vector<Asset> assetsOf(const WildReelsSpec&);

}  // namespace slots
