/*
 * Builds a brand's look with a kestrel hall and heraldic wings.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/ChineseDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::crestel {

BrandLook look() {
    // The list stops at the typeface, leaving metal and greeter to BrandLook's defaults.
    return {"crestel", 0x4a6190, 0xf7b48c, 0x26324f, hall::sunKestrel, heraldicWings(),
            {.text = "CRESTEL", .behind = device::twoWings, .lean = .16, .narrower = 120},
            typeface::sport};
}

}  // namespace art::crestel
