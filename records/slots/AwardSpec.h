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
    std::vector<Light>                 lights = {};    // behind the sign
    std::vector<std::pair<Name, Name>> pictures = {};  // the sign for each symbol; the last, for "", serves all others
    Extent                             size = {};
    Spot                               middle = {480, 320};
    Area                               symbol = {};    // where the symbol moves on a sign that has no picture of it
    Caption                            amount = {};
    double                             before = 5, after = 1;  // seconds before and after the amount is counted
};

std::vector<Asset> assetsOf(const AwardSpec&);

}  // namespace slots
