/*
 * Builds a brand's look from an ice floe, with knotted waves and a juggling seal.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::selkirt {

BrandLook look() {
    // The snowy edge comes last by position, so the hue before it must stay.
    return {"selkirt", 0x6f9db3, 0xffe9b0, 0x1b3140, hall::iceFloe, knottedWaves(),
            {.text = "Selkirt", .before = device::waveThrough},
            typeface::romance, metal::seaSilver,
            {greeter::jugglingSeal, matter::lacquer(9), {0xc8f0ff, 0x3a80b8, 0x10305c}}, Hue{0x9aeeff, 0x186a9e, 0x0a3a62}, hall::snowyEdge};
}

}  // namespace art::selkirt
