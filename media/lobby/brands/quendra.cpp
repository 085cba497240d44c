/*
 * Builds a brand's look from a peacock's wheel, with an eye feather and a striding peacock.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::quendra {

BrandLook look() {
    // No hue follows the greeter, so BrandLook's default applies.
    return {"quendra", 0x0b6fa8, 0x35d98c, 0x05264a, hall::peacockWheel, peacockEye(),
            {.text = "QUENDRA", .behind = device::crestOnQ},
            typeface::history, metal::gold,
            {greeter::stridingPeacock, matter::lacquer(9), {0x9af0ff, 0x1490c8, 0x0a3a70}}};
}

}  // namespace art::quendra
