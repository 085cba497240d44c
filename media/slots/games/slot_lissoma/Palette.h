// Colours and light that all pictures of the masked ball share.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Gems.h"

namespace art::slot_lissoma {

const Colour blushPink = 0xff9ccf, crimson = 0xe01c48, cream = 0xfff2e4, plum = 0x2a0838;

// Candles in front, pink light from the rose window behind.
inline Light candleLight() {
    Light light;
    light.rim = 0xffb8e0;
    light.ground = 0xa87a98;
    return light;
}

inline void goldHeart(Figure& figure, Point centre, double halfWidth, Colour stone = crimson) {
    figure.add(matter::forged(metal::roseGold, halfWidth * .35), heart(centre, halfWidth));
    Matter shiny = matter::glass;
    shiny.gloss = .7;
    figure.add(shiny, heart(centre, halfWidth * .66),
               down(centre.y - halfWidth, centre.y + halfWidth,
                    {{0, mix(stone, 0xffffff, .4)}, {.5, stone}, {1, stone * .5}}));
}

}  // namespace art::slot_lissoma
