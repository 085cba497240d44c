/*
 * Builds a brand's look from a flaming wok, with glowing tubes and a neon sign.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/ChineseDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::vendrow {

BrandLook look() {
    // The list ends with the metal, so no greeter is named.
    return {"vendrow", 0x343946, 0x4dffc3, 0x14161d, hall::flamingWok, glowingTubes(),
            {.text = "VENDROW", .behind = device::signBoard, .before = device::neonTubes, .side = 0x0a2c28, .track = 8, .narrower = 24},
            typeface::speed, metal::silver};
}

}  // namespace art::vendrow
