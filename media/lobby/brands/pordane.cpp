#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Devices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::pordane {

BrandLook look() {
    return {"pordane", 0x7a1238, 0xf0a890, 0x2a0614, operaFoyer, tassel(),
            {.text = "PORDANE", .gone = "O", .before = device::doorRing, .track = 17},
            typeface::poster};
}

}  // namespace art::pordane
