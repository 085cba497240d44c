#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::pellory_my {

BrandLook look() {
    return {"pellory_my", 0xf0475a, 0x49b356, 0x4a0f24, hibiscusVeranda, hibiscusBloom(),
            {.text = "PELLORY", .before = trinket::bulbs},
            typeface::fairground};
}

}  // namespace art::pellory_my
