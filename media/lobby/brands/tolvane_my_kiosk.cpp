/*
 * Builds a look for the word mark TOLVANE with a sea of gold and a tiger.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::tolvane_my_kiosk {

BrandLook look() {
    // The word mark is plain text, without a device.
    return {"tolvane_my_kiosk", 0x4a2a9c, 0xf2b83a, 0x0c0628, hall::seaOfGold, jewelledStar(),
            {.text = "TOLVANE"},
            typeface::history, metal::gold,
            {greeter::coinTiger, matter::enamel, {0xd8a0ff, 0x7a2ee0, 0x300c70}}};
}

}  // namespace art::tolvane_my_kiosk
