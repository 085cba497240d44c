// A roulette wheel seen from above, in the layers in which a game turns it: the ring with its numbers; upon that the
// wood in which the ball runs, with all light that stands still; the ball; the rim.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct RouletteLook {
    std::vector<int> numbers;  // clockwise, from the top
    std::function<Colour(int number)> colourOf;
    const Tones* metal = &metal::gold;
    Tones wood{0xb4602c, 0x74300f, 0x3a1206};  // of the rim: lit, its own, dark
    Tones cone{0xd88a48, 0x8a3f18, 0x4a1a08};
    Drawing hub = {};     // around 0,0, reaching 50 units; otherwise four arms
    double rimTo = .995;  // where the rim ends, as a share of the radius
    bool lacquered = false;  // smooth, with a deck of teak around the track; false: the wood's grain shows
};

const RouletteLook& salonRoulette();  // 37 numbers, red and black

// All layers of a wheel are drawn with the same centre and radius.
void rouletteRing(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn = 0);
void rouletteBowl(cairo_t* c, Point centre, double radius, const RouletteLook& look);
void rouletteRim(cairo_t* c, Point centre, double radius, const RouletteLook& look);
void rouletteBall(cairo_t* c, Point centre, double radius);

// The whole wheel, the ball in the pocket of `number`.
void rouletteWheel(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn, int number);

}  // namespace art
