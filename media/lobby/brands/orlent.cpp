#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::orlent {

BrandLook look() {
    return {"orlent", 0x2a2118, 0xf2c14e, 0x0b0908, decoBallroom, decoFan(),
            {.text = "ORLENT", .behind = trinket::steppedFan, .track = 17},
            typeface::poster};
}

}  // namespace art::orlent
