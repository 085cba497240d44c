// What a brand's media must hold: every picture and clip that its screens ask for, each once.
#pragma once

#include <vector>

#include "records/skins/BrandSkins.h"

struct BrandPictures {
    std::vector<Picture> pictures;
    std::vector<ClipArt> clips;
    std::vector<DigitArt> digits;
};

// The games' own tiles, named by their ids, come on top.
BrandPictures picturesOf(const BrandSkins& skins);
