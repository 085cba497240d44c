// A bonus stage in which a light runs around a ring of fields, once for each scatter on the reels. The player wins each
// field at which the light stops. Places are counted from below the header.
#pragma once

#include "records/boards/LightSpec.h"
#include "records/slots/SlotSpec.h"

namespace slots {

inline constexpr Name lightBonus = "runlight";  // the server's name of this bonus

struct RunningLightSpec {
    struct Field {
        Name code;    // the code of the field's symbol
        int  factor;  // what the field pays, as a multiple of the whole bet
    };

    Art                back = {};
    std::vector<Field> ring = {};  // clockwise, beginning at the top
    Spot               middle{480, 285};
    // The distance from the ring's middle to the outermost fields, sideways and upwards.
    Extent             reach{410, 212};
    double             size = 100;    // the size of a field
    ClipArt            lamp = {};     // shown on the field where the light is
    Caption            won = {};      // the sum that all runs have won
    Art                run = {};      // a picture that is shown once for each run that is left
    Spot               runsAt = {};   // the middle of the row of these pictures
    double             begins = 0.4;  // seconds until the first run
    Name               openSound = {}, turnSound = {}, restSound = {};  // `turnSound` is played while the light runs

    std::vector<boards::LampPlace> places() const;  // the places of the fields
};

std::vector<Asset> assetsOf(const RunningLightSpec&);

}  // namespace slots
