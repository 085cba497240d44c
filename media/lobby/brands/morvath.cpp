/*
 * Builds a brand's look from a pumpkin path by night, with a bat and a witch's owl.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::morvath {

BrandLook look() {
    // The greeter's three colours run from light through body to deep.
    return {"morvath", 0x163522, 0x8dff4a, 0x070d09, hall::pumpkinPath, bat(),
            {.text = "MORVATH", .before = device::owlEye},
            typeface::sweet, metal::seaSilver,
            {greeter::witchOwl, matter::wood, {0xa890d0, 0x5a3c8a, 0x20103c}}, Hue{0xc4a8ff, 0x46288a, 0x1a0e40}};
}

}  // namespace art::morvath
