// Columns that a wild covers as a whole during free games.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct WildReelsSpec {
    enum Entrance {
        grows,     // a tall wild, from the column's middle: the record's, unless `cell` names another
        rowByRow,  // a cell after another, from the top
        fansOut,   // all cells from the row of the lowest wild that the column shows, or from the top
    };

    std::vector<std::vector<int>> columns;  // of each free game in turn
    Entrance entrance = grows;
    Art      cell = {};  // a picture, or a clip if it ends in "_"
    double   rate = 10;
    Art      back = {};      // behind each cell that doesn't hide the reel by itself
    bool     turn = true;    // the columns turn beneath what covers them
    bool     rests = false;  // a cell's clip runs only while it is part of a win
    Name     opening = {};   // a clip that a tall wild plays once before its own
    double   openingRate = 0;
    double   rowAfter = 0.5;  // seconds from a row to the next
    double   ahead = 0;       // the share of the clip by which each column or cell is ahead of the last

    const std::vector<int>& of(int game) const { return columns[static_cast<std::size_t>(game - 1) % columns.size()]; }
};

// Three of the wild's clips stay over the middle column.
WildReelsSpec heldMiddleReel(Name clip, double rate);

std::vector<Asset> assetsOf(const WildReelsSpec&);

}  // namespace slots
