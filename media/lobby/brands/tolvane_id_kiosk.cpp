/*
 * Builds one of three looks with the word mark TOLVANE, here with a lava mountain and a court
 * dancer.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::tolvane_id_kiosk {

BrandLook look() {
    // The id alone keeps the three apart when skins are looked up.
    return {"tolvane_id_kiosk", 0x9a5420, 0xf6e2b8, 0x2a1408, hall::lavaMountain, rosette(),
            {.text = "TOLVANE", .behind = device::palmFan},
            typeface::history, metal::oldBronze,
            {greeter::courtDancer, matter::wood, {0xe8a868, 0x9a5020, 0x40180a}}};
}

}  // namespace art::tolvane_id_kiosk
