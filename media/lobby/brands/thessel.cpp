#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Trinkets.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::thessel {

BrandLook look() {
    return {"thessel", 0xb79ae6, 0x5fa05a, 0x372a57, lilacHeath, thistleBud(),
            {.text = "Thessel", .behind = trinket::thistleOnT},
            typeface::saloon, metal::seaSilver};
}

}  // namespace art::thessel
