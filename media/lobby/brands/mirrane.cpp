#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::mirrane {

BrandLook look() {
    return {"mirrane", 0x5058c8, 0xf0a8c4, 0x1c1a50, hall::midnightBall, bevelledLozenges(),
            {.text = "MIRRANE", .behind = trinket::mirror, .track = 11, .narrower = 56},
            typeface::poster, metal::gold,
            {greeter::maskedLady, matter::lacquer(9), {0xb0b8ff, 0x4a54d0, 0x181c60}}};
}

}  // namespace art::mirrane
