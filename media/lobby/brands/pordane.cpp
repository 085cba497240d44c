/*
 * Builds a brand's look from an opera stage, with a tassel and a lady of the opera.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::pordane {

BrandLook look() {
    // The door ring takes the place of the O, which is therefore named as replaced.
    return {"pordane", 0x7a1238, 0xf0a890, 0x2a0614, hall::operaStage, tassel(),
            {.text = "PORDANE", .replaced = "O", .before = device::doorRing, .track = 17},
            typeface::poster, metal::gold,
            {greeter::operaLady, matter::silk, {0xff9ab0, 0xb81848, 0x4a0820}}, Hue{0xff9ab0, 0x6a1230, 0x28060f}};
}

}  // namespace art::pordane
