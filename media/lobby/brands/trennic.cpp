/*
 * Builds a brand's look about speed, with a tunnel of light, chevrons and a driver.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::trennic {

BrandLook look() {
    // The trails lie behind the letters, which lean further than those of crestel, .28 against
    // .16.
    return {"trennic", 0x0a62f0, 0xe8fbff, 0x04204f, lightTunnel, chevrons(),
            {.text = "TRENNIC", .behind = device::trails, .lean = .28, .right = 16},
            typeface::speed, metal::seaSilver,
            {greeter::blueDriver, matter::lacquer(9), {0xc8e4ff, 0x3a80e0, 0x10306c}}};
}

}  // namespace art::trennic
