#include "media/lobby/BrandLook.h"
#include "media/lobby/marks/Crests.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/places.h"

namespace art::tamrel {

BrandLook look() {
    return {"tamrel", 0xc4161c, 0xfff1ae, 0x3a0608, palaceGate, lionHead(),
            {.text = "TAMREL", .behind = crest::drum},
            typeface::saloon};
}

}  // namespace art::tamrel
