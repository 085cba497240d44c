/*
 * Builds a brand's look from a moon gate, with a band of clouds and a moon rabbit.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/ChineseDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::lunvar_cn {

BrandLook look() {
    // The id, not the word mark, is what brandGallery looks up skins by.
    return {"lunvar_cn", 0x16224e, 0xf6ead0, 0x080d22, moonGate, cloudBand(),
            {.text = "LUNVAR", .before = device::moonInU},
            typeface::history, metal::silver,
            {greeter::moonRabbit, matter::lacquer(9), {0x9ac0ff, 0x2a50c8, 0x101c64}}, Hue{0xa8c4ff, 0x2440a8, 0x101c60}};
}

}  // namespace art::lunvar_cn
