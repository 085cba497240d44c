/*
 * Builds a second look for the word mark PELLORY, with a hibiscus veranda in place of the fair.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::pellory_my {

BrandLook look() {
    // The id must differ from pellory, since skins are found by it.
    return {"pellory_my", 0xf0475a, 0x49b356, 0x4a0f24, hibiscusVeranda, hibiscusBloom(),
            {.text = "PELLORY", .before = device::bulbs},
            typeface::fairground, metal::gold,
            {greeter::ringmaster, matter::lacquer(9), {0x9af0a0, 0x2c9a4a, 0x0c4a24}}};
}

}  // namespace art::pellory_my
