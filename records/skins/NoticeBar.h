// The bar in which the lobby's notice runs from right to left.
#pragma once

#include "records/skins/Picture.h"

struct NoticeBar {
    Picture       frame = {};
    Area          frameAt = {};
    Area          window = {};             // the visible part of the notice
    double        start = 0, restart = 0;  // where the notice's left edge starts, measured from the window's left edge
    double        endsAt = 0;              // the notice restarts when its right edge reaches this place
    FontSize      size = {20};
    std::uint32_t colour = 0xebebeb;
};
