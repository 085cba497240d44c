/*
 * Builds a brand's look from a lapis temple, with a lotus capital and a queen of the Nile.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::pallisk {

BrandLook look() {
    // The winged sun is the last field, so the hue before it cannot be left out.
    return {"pallisk", 0xe6bd72, 0x18a7ae, 0x57300f, hall::lapisTemple, lotusCapital(),
            {.text = "PALLISK", .replaced = "I", .before = device::obeliskForI, .track = 6},
            typeface::myth, metal::gold,
            {greeter::nileQueen, matter::stone, {0xffe8b0, 0xd8a050, 0x7a4818}}, Hue{0x7aa8ff, 0x14388c, 0x081650}, hall::wingedSun};
}

}  // namespace art::pallisk
