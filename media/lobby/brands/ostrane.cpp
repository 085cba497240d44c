/*
 * Builds a brand's look from a lit shell, with a string of pearls and a turtle.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::ostrane {

BrandLook look() {
    // The pearl stands for the O, so that letter is named as replaced.
    return {"ostrane", 0xf3cfdc, 0x58cfc6, 0x0a4658, hall::litShell, pearlString(),
            {.text = "Ostrane", .replaced = "O", .before = device::pearlForO, .right = 5},
            typeface::history, metal::roseGold,
            {greeter::pearlTurtle, matter::pearl, {0xffffff, 0xffc0dc, 0xb070b8}}};
}

}  // namespace art::ostrane
