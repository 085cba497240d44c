#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::mirrane {

BrandLook look() {
    return {"mirrane", 0x5058c8, 0xf0a8c4, 0x1c1a50, mirrorHall, bevelledLozenges(),
            {.text = "MIRRANE", .behind = trinket::mirror, .track = 11, .narrower = 56},
            typeface::poster};
}

}  // namespace art::mirrane
