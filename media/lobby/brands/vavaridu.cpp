#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Devices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::vavaridu {

BrandLook look() {
    return {"vavaridu", 0x14bfa6, 0xff4326, 0x06403c, waterfall, featherFan(),
            {.text = "VAVARIDU", .gone = "V", .before = device::feathers},
            typeface::fairground};
}

}  // namespace art::vavaridu
