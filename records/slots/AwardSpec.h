// The sign of an award for one symbol all over the cells: its picture, and beneath it the amount.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct AwardSpec {
    ClipArt                            glow = {};      // behind the picture, around the same middle
    std::vector<std::pair<Text, Text>> pictures = {};  // by symbol; a clip if it ends in "_"
    Extent                             size = {};
    double                             rate = 6;
    Spot                               middle = {480, 320};
    Caption                            amount = {};
    double                             before = 5, after = 1;  // seconds around its count
};

std::vector<Asset> assetsOf(const AwardSpec&);

}  // namespace slots
