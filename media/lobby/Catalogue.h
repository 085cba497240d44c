// The compiled brand's pictures by their keys: all that a pack builder needs to know.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct Entry {
    std::string key;
    Size size;                             // what the client lays it out for
    std::function<Layer(Size)> draw;
};

const std::vector<Entry>& catalogue();

// At the size of the catalogue when none is given. An unknown key is a mistake of the caller.
Layer picture(const std::string& key);
Layer picture(const std::string& key, Size size);

}  // namespace lobby
