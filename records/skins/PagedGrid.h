// A list of tiles that is turned page by page, and its two arrows.
#pragma once

#include "records/skins/Picture.h"

struct PagedGrid {
    enum Turns { sideways, downwards };  // filled column by column, or row by row

    Area          at = {};
    Turns         turns = sideways;
    Extent        tile = {};
    double        columnGap = 0, rowGap = 0;
    Margins       padding = {};
    double        page = 0, seconds = .5;  // its length, and the time that an arrow takes to turn it
    TouchPictures previous = {}, next = {};
    bool fromLeft = false;  // columns that don't fill a page begin at its left instead of standing in its middle
    int tilesPerArrow = 0;  // how many tiles the arrows take for a page; 0: as many as it really has
};
