/*
 * Builds a brand's look from frost, with lettering in its own ice tones.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::ilvern {

// The tones brighten up to .47, fall back at .56 and rise again to white. This dip makes a break
// across the letters, and the stops must stay in ascending order.
static const Tones ice{{0, 0x0e2040},   {.16, 0x24447a}, {.34, 0x5a86b8}, {.47, 0xa8cfee},
                       {.56, 0x86b2d8}, {.66, 0xc0e0f6}, {.78, 0xe4f4ff}, {1, 0xffffff}};

BrandLook look() {
    return {"ilvern", 0xdfe9f4, 0x6fb7ee, 0x24344f, hall::frostyCourt, snowflake(),
            {.text = "ILVERN", .behind = device::iceSlab, .before = device::snowflake, .face = ice, .side = 0x1c3c8a, .track = 15},
            typeface::myth, metal::silver,
            {greeter::snowQueen, matter::glass, {0xf0fcff, 0x9ad8ff, 0x3a78c8}}, Hue{0xa8dcff, 0x1c4ab8, 0x0c1c6a}};
}

}  // namespace art::ilvern
