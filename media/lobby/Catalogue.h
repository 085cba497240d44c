// The compiled brand's pictures by their texture names: all that the pack builder needs to know.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

struct Artwork {
    std::string name;
    Size size;  // what the client lays it out for
    std::function<void(cairo_t* c, Size size)> draw;
};

const std::vector<Artwork>& lobbyCatalogue();

}  // namespace art
