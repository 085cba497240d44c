/*
 * Builds a brand's look from a crystal cave, with a crystal cluster and a dragon as greeter.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::kavrel {

BrandLook look() {
    // The hue after the greeter is optional; some brands leave it out.
    return {"kavrel", 0x0b5566, 0x4ff2ff, 0x04161d, crystalCave, crystalCluster(),
            {.text = "KAVREL", .before = device::facets},
            typeface::sport, metal::seaSilver,
            {greeter::dragon, matter::gem, {0xb0ffff, 0x24c0d8, 0x0a5070}}, Hue{0x8af4ff, 0x0e6a7e, 0x06323f}};
}

}  // namespace art::kavrel
