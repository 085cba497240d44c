// The figures that cheer beside the amount won: a turtle that rides a wave, and an octopus that waves its arms.
#include "media/parts/Cheering.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// Builds two motionless figures by pasting the game's own symbols, held at a fixed phase, among
// freshly drawn scenery. Coral goes behind the animal and bubbles go in front. The turtle also
// gets water on both sides: three broad jets behind it and two thinner ones after it, so that it
// sits inside the wave.
void leadingTurtle(Figure& figure) {
    const Paint water = along({0, 120}, {0, 330}, {0xffffff, 0x80f0f0, 0x1890c8});
    for (const char* jet : {"50,330 14,270 10,200 30,160", "120,330 168,280 178,234 164,210", "90,330 78,270 96,230"}) figure.add(matter::glass,
                                                                                                              strand(jet, 44, 5), water);
    coral(figure, {150, 330}, 120, 0xff6a8a, 5, .2);
    pasted(figure, {150, 134}, {96, 166}, 1.36, [](Figure& swimmer) { turtle(swimmer, 0); }, -.2);
    for (const char* jet : {"30,330 40,288 66,262", "110,330 108,290 126,262"}) figure.add(matter::glass, strand(jet, 38, 4), water);
    for (const Point at : Line("24,84 52,52 96,74 8,136 128,84")) bubble(figure, at, 7 + std::fmod(at.x, 6));
}

void wavingOctopus(Figure& figure) {
    coral(figure, {276, 330}, 130, 0xffa040, 3, -.2);
    // Takes laughingOctopus and not octopus, which would bring the WILD plate along.
    pasted(figure, {150, 134}, {208, 198}, 1.36, [](Figure& dancer) { laughingOctopus(dancer, .12); });
    // The radius follows from the position, so the sizes vary without a random generator: x = 150
    // gives 7, x = 184 gives 11.
    for (const Point at : Line("150,96 276,84 246,64 184,80")) bubble(figure, at, 7 + std::fmod(at.x, 6));
}

}  // namespace art::slot_dormelin
