#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::mirrane {

BrandLook look() {
    return {"mirrane", 0xf0dcb8, 0xb4738a, 0x4a3440, mirrorHall, bevelledLozenges(),
            {.text = "MIRRANE", .behind = trinket::reflection, .track = 15},
            typeface::poster};
}

}  // namespace art::mirrane
