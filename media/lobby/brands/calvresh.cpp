/*
 * Builds a brand's look around citrus fruit, with an orange grove, a rosette and a hedgehog as
 * greeter.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::calvresh {

BrandLook look() {
    // The word mark has a device in front but none behind.
    return {"calvresh", 0xff8a1a, 0x4fc24a, 0x6e2a05, orangeGrove, citrusRosette(),
            {.text = "Calvresh", .before = device::leafOnC},
            typeface::sweet, metal::gold,
            {greeter::orangeHedgehog, matter::wood, {0xffc078, 0xb86428, 0x5a280c}}};
}

}  // namespace art::calvresh
