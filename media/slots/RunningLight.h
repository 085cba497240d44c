// The stage of a running light: its ring of fields, and the lamp on the field that the light has reached.
#pragma once

#include "records/slots/RunningLightSpec.h"
#include "media/slots/Machine.h"

namespace art {

struct RingArt {
    std::function<void(Figure&, Point middle, double radius, int factor)> field;  // the ground of one field
    // Drawn around the field that the light has reached.
    std::function<void(Figure&, Point middle, double radius, double phase)> lamp;
    SymbolArt run;  // a mark that is shown once for each run that is left
    Drawing middle = {};  // what stands within the ring
};
void addRunningLight(Gallery& gallery, const SlotGame& game, const slots::RunningLightSpec& stage, const RingArt& ring);

}  // namespace art
