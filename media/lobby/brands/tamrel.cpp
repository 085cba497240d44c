/*
 * Builds a brand's look from a palace gate, with a lion's head and a golden lion.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/ChineseDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::tamrel {

BrandLook look() {
    // The drum lies behind the letters, which keep their full text without a replacement.
    return {"tamrel", 0xc4161c, 0xfff1ae, 0x3a0608, palaceGate, lionHead(),
            {.text = "TAMREL", .behind = device::drum},
            typeface::saloon, metal::gold,
            {greeter::goldenLion, matter::lacquer(9), {0xff9a8a, 0xd01c28, 0x6a0814}}, Hue{0xffa08a, 0xac1a22, 0x5a0810}};
}

}  // namespace art::tamrel
