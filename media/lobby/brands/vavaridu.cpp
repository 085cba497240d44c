/*
 * Builds a brand's look from a jungle window, with a fan of feathers and a macaw.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/TileDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::vavaridu {

BrandLook look() {
    // The replaced letter V occurs twice in this text, unlike the one in dravik.
    return {"vavaridu", 0x14bfa6, 0xff4326, 0x06403c, hall::jungleWindow, featherFan(),
            {.text = "VAVARIDU", .replaced = "V", .before = device::feathers},
            typeface::fairground, metal::gold,
            {greeter::scarletMacaw, matter::stone, {0xc8d8a8, 0x7a9070, 0x34483c}}, Hue{0xe0a868, 0x6a3818, 0x28100a}};
}

}  // namespace art::vavaridu
