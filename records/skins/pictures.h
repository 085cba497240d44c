// The pictures and clips that the screens of a brand need, each listed once.
#pragma once

#include <vector>

#include "records/skins/BrandSkins.h"

struct BrandPictures {
    std::vector<Picture> pictures;
    std::vector<ClipArt> clips;
    std::vector<DigitArt> digits;
};

// The pictures of the games' tiles aren't included, since their names are the games' ids.
BrandPictures picturesOf(const BrandSkins& skins);
