// The parade's leader jumps over the reef, and the octopus waves all its arms.
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

static void reef(Figure& figure, double middle, Colour colour) {
    Sculpture sculpture;
    Mass& coral = sculpture.mass({.gloss = .2, .flesh = .5, .relief = .8, .width = 3, .length = 3}, 1.6);
    for (int i = -2; i <= 2; i++) {
        const double x = middle + i * 26, top = 250 + std::abs(i) * 18;
        coral.chain({{{middle + i * 12., 350, 0}, 16}, {{x, 300, 6}, 13}, {{x + i * 10, top, 10}, 10}}, colour);
        for (const double side : {-1., 1.}) coral.chain({{{x, 306, 6}, 10}, {{x + side * 17, 288, 14}, 8.6}, {{x + side * 20, 264. + i * i * 3, 16}, 7}}, mix(colour, white, .2));
    }
    sculpture.put(figure);
}

void leadingTurtle(Figure& figure) {
    reef(figure, 92, 0xff5078);
    pasted(figure, {150, 134}, {94, 180}, 1.24, [](Figure& swimmer) { turtle(swimmer, 0); }, -.16);
    for (const Point at : Line("24,84 52,52 96,74 8,136 128,84")) bubble(figure, at, 7 + std::fmod(at.x, 6));
}

void wavingOctopus(Figure& figure) {
    reef(figure, 208, 0xffa020);
    zoomed(figure, {75, 67}, {208, 190}, 1.3, [](Figure& dancer) { laughingOctopus(dancer, .12); });
    for (const Point at : Line("150,96 276,84 246,64 184,80")) bubble(figure, at, 7 + std::fmod(at.x, 6));
}

}  // namespace art::slot_dormelin
