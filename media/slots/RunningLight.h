// Draws a bonus stage in which a light runs around a ring of fields. The player wins the fields on which the light
// stops.
#pragma once

#include "records/slots/RunningLightSpec.h"
#include "media/slots/Machine.h"

namespace art {

struct RingArt {
    std::function<void(Figure&, Point middle, double radius, int factor)> field;  // one field without the light
    // Drawn around the field where the light is.
    std::function<void(Figure&, Point middle, double radius, double phase)> lamp;
    SymbolArt run;  // shown once for each remaining run of the light
    Drawing middle = {};  // the picture inside the ring
};
void addRunningLight(Gallery& gallery, const SlotGame& game, const slots::RunningLightSpec& stage, const RingArt& ring);

}  // namespace art
