// Where the lobby's notice runs from right to left.
#pragma once

#include "records/skins/Picture.h"

struct NoticeBar {
    Picture       frame = {};
    Area          frameAt = {};
    Area          window = {};             // what shows of the notice
    double        start = 0, restart = 0;  // its left edge, measured from the window's
    double        gone = 0;                // the notice starts again when its right edge gets here
    FontSize      size = {20};
    std::uint32_t colour = 0xebebeb;
};
