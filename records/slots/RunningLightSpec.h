// A bonus stage in which a light runs round a ring of fields, once for each scatter, and wins where it rests. Places are
// counted from below the header.
#pragma once

#include "records/boards/LightSpec.h"
#include "records/slots/SlotSpec.h"

namespace slots {

inline constexpr Name lightBonus = "runlight";  // as the server calls it

struct RunningLightSpec {
    struct Field {
        Name code;    // of a symbol
        int  factor;  // of the whole bet: what it pays
    };

    Art                back = {};
    std::vector<Field> ring = {};  // clockwise from the top
    Spot               middle{480, 285};
    Extent             reach{410, 212};  // from there to the middles of the fields at its sides, and at its top and foot
    double             size = 100;       // of a field
    ClipArt            lamp = {};        // on a field that has the light
    Caption            won = {};         // what all runs together have won
    Art                run = {};         // a picture for each run that is left
    Spot               runsAt = {};      // the middle of their row
    double             begins = 0.4;     // seconds until the first run
    Name               opens = {}, turns = {}, rests = {};  // sounds; the second goes on while the light runs

    std::vector<boards::LampPlace> places() const;  // where the fields stand
};

std::vector<Asset> assetsOf(const RunningLightSpec&);

}  // namespace slots
