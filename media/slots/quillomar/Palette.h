// What the creatures of the night sea share.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art::quillomar {

const C seaGreen = hex(0x54f0e0), moonlight = hex(0xeafcff), night = hex(0x061a4a);

// Moonlight from above, sea green from behind.
inline Light moonLight() {
    Light light = sun;
    light.key = hex(0xf4fbff);
    light.sky = hex(0xb8d4ff);
    light.ground = hex(0x7a88b8);
    light.rim = seaGreen;
    return light;
}

// A star with a soft halo, as on Quillomar's back.
inline void glowingStar(Figure& figure, P at, double size, C colour = seaGreen) {
    figure.flat(painted(disc(at, size * 3), around(at, size * 3, {{0, al(colour, .85)}, {.4, al(colour, .3)}, {1, al(colour, 0)}})), 0, CAIRO_OPERATOR_ADD, true);
    figure.flat(painted(starShape(at, 4, size * 1.7, size * .5), plain(hex(0xffffff))));
}

}  // namespace art::quillomar
