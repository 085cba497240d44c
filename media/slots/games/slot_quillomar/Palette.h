// What the creatures of the night sea share.
#pragma once
#include "media/paint/Figure.h"

namespace art::slot_quillomar {

const Colour seaGreen = 0x54f0e0, moonlight = 0xeafcff, night = 0x061a4a;

// Moonlight from above, sea green from behind.
inline Light moonLight() {
    Light light;
    light.key = 0xf4fbff;
    light.sky = 0xb8d4ff;
    light.ground = 0x7a88b8;
    light.rim = seaGreen;
    return light;
}

// A star with a soft halo, as on Quillomar's back.
inline void glowingStar(Figure& figure, Point at, double size, Colour colour = seaGreen) {
    figure.shine(
        painted(disc(at, size * 3),
                around(at, size * 3, {{0, alpha(colour, .85)}, {.4, alpha(colour, .3)}, {1, alpha(colour, 0)}})));
    figure.mark(star(at, 4, size * 1.7, size * .5), 0xffffff);
}

}  // namespace art::slot_quillomar
