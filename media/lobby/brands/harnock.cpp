/*
 * Builds a brand's look from a coast at night, with a beacon, a horn and a light keeper.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::harnock {

BrandLook look() {
    // The A gives way to device::crag, so a new text needs both reconsidered.
    return {"harnock", 0x5f6e78, 0xff7a24, 0x1a2229, hall::nightBeacon, huntingHorn(),
            {.text = "HARNOCK", .replaced = "A", .before = device::crag},
            typeface::saloon, metal::copper,
            {greeter::lightKeeper, matter::lacquer(9), {0xffe8a0, 0xd8983c, 0x7a4410}}, Hue{0x8ac0f0, 0x1c3c70, 0x0c1838}};
}

}  // namespace art::harnock
