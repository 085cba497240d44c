// A roulette wheel seen from above. Bowl, rotor and ball are drawn apart, because the game turns them.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct RouletteLook {
    std::vector<int> numbers;  // clockwise, from the top
    std::function<Colour(int number)> colourOf;
    const Tones* metal = &metal::gold;
    Tones wood{0xb4602c, 0x74300f, 0x3a1206};  // of the rim
    Tones track{0x3a1408, 0x5c240e, 0x8a421c, 0x40180a};
    Tones cone{0xd88a48, 0x8a3f18, 0x4a1a08};
};

bool isRedNumber(int number);
const RouletteLook& salonRoulette();  // 37 numbers, red and black

void rouletteBowl(cairo_t* c, Point centre, double radius, const RouletteLook& look);
void rouletteRotor(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn = 0);
void rouletteBall(cairo_t* c, Point centre, double radius);

// All three, the ball in the pocket of that number.
void rouletteWheel(cairo_t* c, Point centre, double radius, const RouletteLook& look, double turn, int number);

}  // namespace art
