/*
 * Builds a brand's look from a carnival, with a crown of feathers and a llama.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::zevevaza {

BrandLook look() {
    // The replaced Z, which the text has twice, goes with device::lightning.
    return {"zevevaza", 0xffd91a, 0xe6188c, 0x5a0a3c, hall::featherCrown, zigzag(),
            {.text = "ZEVEVAZA", .replaced = "Z", .before = device::lightning},
            typeface::sport, metal::gold,
            {greeter::carnivalLlama, matter::lacquered, {0xffb0e0, 0xe8289a, 0x7a0c54}}};
}

}  // namespace art::zevevaza
