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
    bool          fromLeft = false;
    // The arrow `next` is hidden on the last page. This says how many tiles it counts as a page; 0: as many as a page
    // holds.
    int           tilesPerArrow = 0;
};
