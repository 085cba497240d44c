/*
 * Builds a brand's look from a town of lanterns, with a tasselled lantern and an otter as greeter.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::marquent_vn {

BrandLook look() {
    // The word mark stands between two devices, the lantern behind and the brush in front.
    return {"marquent_vn", 0x33438f, 0xffa928, 0x10183f, lanternTown, tasselledLantern(),
            {.text = "MARQUENT", .behind = device::lantern, .before = device::fullBrush},
            typeface::brush, metal::gold,
            {greeter::lanternOtter, matter::lacquered, {0xff8a5a, 0xb01c20, 0x4a0810}}, Hue{0xa8b8ff, 0x3248b0, 0x151e5c}};
}

}  // namespace art::marquent_vn
