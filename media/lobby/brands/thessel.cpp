/*
 * Builds a brand's look from a heath under a rainbow, with a thistle and a highland cow.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::thessel {

BrandLook look() {
    // The text has one T in capitals, the letter device::thistleOnT names.
    return {"thessel", 0xb79ae6, 0x5fa05a, 0x372a57, hall::rainbowHeath, thistleBud(),
            {.text = "Thessel", .behind = device::thistleOnT},
            typeface::saloon, metal::seaSilver,
            {greeter::highlandCow, matter::stone, {0xd8d0f0, 0x8a80b0, 0x3c3460}}};
}

}  // namespace art::thessel
