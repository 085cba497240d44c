/*
 * Builds a brand's look as one value, with a roof terrace, a satin knot and a poodle greeter.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::brevane {

BrandLook look() {
    // The outer fields go by position and must keep BrandLook's order.
    return {"brevane", 0xff3f9d, 0xffe0a8, 0x3a0b33, roofTerrace, satinKnot(),
            {.text = "Brevane", .behind = device::ribbonBelow, .before = device::satinBow},
            typeface::romance, metal::roseGold,
            {greeter::roofPoodle, matter::gem, {0xffc0e8, 0xf04aa8, 0x7a1060}}};
}

}  // namespace art::brevane
