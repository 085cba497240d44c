// Colours and light that this slot's pictures share.
#pragma once
#include "media/parts/Quillomar.h"

namespace art::slot_quillomar {

const Colour seaGreen = 0x54f0e0;

// Moonlight from above, and sea-green light from behind.
inline Light moonLight() {
    Light light;
    light.key = 0xf4fbff;
    light.sky = 0xb8d4ff;
    light.ground = 0x7a88b8;
    light.rim = seaGreen;
    return light;
}

}  // namespace art::slot_quillomar
