// A picture and the size in which it is drawn, named once for the screen and for the pack builder.
#pragma once

#include <string_view>

struct Art {
    std::string_view key = {};  // empty: none
    int              width = 0, height = 0;
};
