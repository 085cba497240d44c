// An award for the same symbol in all cells. First the symbols move for a while, then a sign announces the award.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct AwardSpec {
    struct Light {
        ClipArt clip;
        Spot    middle;
        bool    once = false;
    };
    double                             signAfter = 3;  // seconds until the sign appears
    std::vector<Light>                 lights = {};    // lights behind the sign
    // The sign for each symbol; the last entry, for "", is for all other symbols.
    std::vector<std::pair<Name, Name>> pictures = {};
    Extent                             size = {};
    Spot                               middle = {480, 320};
    // Where the symbol moves in front of a sign whose picture doesn't contain it.
    Area                               symbol = {};
    Caption                            amount = {};
    double                             before = 5, after = 1;  // seconds before and after the amount is counted
};

std::vector<Asset> assetsOf(const AwardSpec&);

}  // namespace slots
