// An award for one symbol in all cells: they move for a while, then a sign tells of it.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct AwardSpec {
    struct Light {
        ClipArt clip;
        Spot    middle;
        bool    once = false;
    };
    double                             marked = 3;     // seconds before the sign
    std::vector<Light>                 lights = {};    // behind it
    std::vector<std::pair<Name, Name>> pictures = {};  // by symbol; the last without one serves all others
    Extent                             size = {};
    Spot                               middle = {480, 320};
    Area                               symbol = {};    // where it moves, on a picture that doesn't show it
    Caption                            amount = {};
    double                             before = 5, after = 1;  // seconds around its count
};

std::vector<Asset> assetsOf(const AwardSpec&);

}  // namespace slots
