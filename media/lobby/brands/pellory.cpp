/*
 * Builds a brand's look from a fair at dusk, with a row of bulbs and a ringmaster.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::pellory {

BrandLook look() {
    // pellory_my has the same word mark, typeface and metal.
    return {"pellory", 0x58bff2, 0xe5283c, 0x173a6b, hall::blueHourFair, bulbRow(),
            {.text = "PELLORY", .before = device::bulbs},
            typeface::fairground, metal::gold,
            {greeter::ringmaster, matter::lacquer(9), {0xff9a8a, 0xe0283c, 0x7a0824}}};
}

}  // namespace art::pellory
