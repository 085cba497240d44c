// A list of tiles in pages, with two arrows that turn the pages.
#pragma once

#include "records/skins/Picture.h"

struct PagedGrid {
    enum Turns { sideways, downwards };  // `sideways` fills column by column, `downwards` row by row

    Area          at = {};
    Turns         turns = sideways;
    Extent        tile = {};
    double        columnGap = 0, rowGap = 0;
    Margins       padding = {};
    double        page = 0, seconds = .5;  // length of a page, and how long an arrow takes to turn a page
    TouchPictures previous = {}, next = {};
    // Where tiles stand on a page that isn't full: at its left (true) or in its middle (false).
    bool fromLeft = false;
    int tilesPerArrow = 0;  // how many tiles count as a page for the arrows; 0: the number of tiles on a page
};
