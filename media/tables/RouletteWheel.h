// A roulette wheel seen from above. Its layers are separate pictures, since the game turns only some of them. From below:
// the ring with the numbers, which turns; the bowl, a fixed wooden track with all reflections; the ball; the rim.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct RouletteLook {
    std::vector<int> numbers;  // clockwise, beginning at the top
    std::function<Colour(int number)> colourOf;
    const Tones* metal = &metal::gold;
    Tones wood{0xb4602c, 0x74300f, 0x3a1206};  // colours of the rim: lit, normal, dark
    Tones cone{0xd88a48, 0x8a3f18, 0x4a1a08};
    Drawing hub = {};        // drawn around 0,0, up to 50 units away; empty: a handle with four arms
    double rimTo = .995;     // where the rim ends, as a share of the radius
    bool lacquered = false;  // true: smooth wood, with a ring of teak around the track; false: the wood's grain shows
};

const RouletteLook& salonRoulette();  // a wheel with 37 numbers, red and black

// All layers of a wheel are drawn with the same centre and radius.
void rouletteRing(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn = 0);
void rouletteBowl(cairo_t* c, Point centre, double radius, const RouletteLook& look);
void rouletteRim(cairo_t* c, Point centre, double radius, const RouletteLook& look);
void rouletteBall(cairo_t* c, Point centre, double radius);

// The whole wheel. The ball lies in the pocket of `number`.
void rouletteWheel(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn, int number);

}  // namespace art
