#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::selkirt {

BrandLook look() {
    return {"selkirt", 0x6f9db3, 0xffe9b0, 0x1b3140, moonlitSkerries, knottedWaves(),
            {.text = "Selkirt", .before = trinket::waveThrough},
            typeface::romance, metal::seaSilver};
}

}  // namespace art::selkirt
