// What the keepsakes of the ball share.
#pragma once
#include "media/parts/Gems.h"
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art::lissoma {

const C blushPink = hex(0xff9ccf), crimson = hex(0xe01c48), cream = hex(0xfff2e4), plum = hex(0x2a0838);

// Candles in front, pink light from the rose window behind.
inline Light candleLight() {
    Light light = sun;
    light.rim = hex(0xffb8e0);
    light.ground = hex(0xa87a98);
    return light;
}

inline void goldHeart(Figure& figure, P centre, double halfWidth, C stone = crimson) {
    figure.part(matter::metal(ROSE_GOLD, halfWidth * .35), painted(heart(centre, halfWidth), plain(hex(0xffffff))));
    Mat shiny = matter::glass();
    shiny.spec = .7;
    figure.part(shiny, painted(heart(centre, halfWidth * .66), down(centre.y - halfWidth, centre.y + halfWidth, {{0, mix(stone, hex(0xffffff), .4)}, {.5, stone}, {1, mul(stone, .5)}})));
}

}  // namespace art::lissoma
