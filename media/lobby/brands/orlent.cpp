/*
 * Builds a brand's look from a stage under two spotlights, with a deco fan and a bulldog.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::orlent {

BrandLook look() {
    // The stepped fan lies behind the letters, and nothing is drawn in front of them.
    return {"orlent", 0x2a2118, 0xf2c14e, 0x0b0908, hall::twoSpotlights, decoFan(),
            {.text = "ORLENT", .behind = device::steppedFan, .track = 17},
            typeface::poster, metal::gold,
            {greeter::bulldog, matter::lacquer(9), {0x8a8aa0, 0x2a2634, 0x0c0a10}}, Hue{0xffdc90, 0x6a4416, 0x2c1a0a}};
}

}  // namespace art::orlent
