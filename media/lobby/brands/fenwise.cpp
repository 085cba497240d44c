/*
 * Builds a brand's look from a marsh, with bulrushes, a reed and a fishing heron.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::fenwise {

BrandLook look() {
    // The replaced F belongs to device::reed, so change the two together.
    return {"fenwise", 0x96a456, 0xc8642c, 0x2a3316, hall::marshSunrise, bulrushes(),
            {.text = "Fenwise", .replaced = "F", .before = device::reed, .right = 6},
            typeface::romance, metal::brass,
            {greeter::fishingHeron, matter::wood, {0xe8c890, 0xa87840, 0x4a2c14}}};
}

}  // namespace art::fenwise
