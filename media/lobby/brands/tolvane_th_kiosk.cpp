/*
 * Builds a look for the word mark TOLVANE with a thousand lanterns and a temple elephant.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::tolvane_th_kiosk {

BrandLook look() {
    // Typeface and metal match tolvane_my_kiosk; the lotus behind the letters does not.
    return {"tolvane_th_kiosk", 0x0f8a5c, 0xff8fb8, 0x06291f, hall::thousandLanterns, flameLeaves(),
            {.text = "TOLVANE", .behind = device::lotus},
            typeface::history, metal::gold,
            {greeter::templeElephant, matter::enamel, {0xa0ffd0, 0x10a070, 0x064a3c}}};
}

}  // namespace art::tolvane_th_kiosk
