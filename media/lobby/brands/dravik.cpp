/*
 * Builds a brand's look from the sea: a shield rail, serpents and a sea king.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::dravik {

BrandLook look() {
    // The replaced letter must occur in the text, as device::prow takes its place.
    return {"dravik", 0x261318, 0xe0182c, 0x1e080d, hall::shieldRail, serpents(),
            {.text = "DRAVIK", .replaced = "V", .before = device::prow},
            typeface::myth, metal::oldBronze,
            {greeter::seaKing, matter::wood, {0xd89a5c, 0x8a4a24, 0x3a180c}}, Hue{0xffa08a, 0x7c1a2a, 0x3a0a14}};
}

}  // namespace art::dravik
