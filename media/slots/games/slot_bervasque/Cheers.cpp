// The figures that cheer beside the amount won: a carp that leaps from the pool, and an egret with spread wings.
#include "media/parts/Cheering.h"
#include "media/parts/Herons.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

// Four jets are added before the carp and two after it, so the fish seems to leap out of the
// middle of the water.
void leapingCarp(Figure& figure) {
    const Paint water = along({0, 100}, {0, 320}, {0xffffff, 0x88ecf8, 0x28a8d0});
    for (const char* jet : {"60,310 26,250 20,180 44,120", "96,310 150,264 170,220 166,180", "80,310 70,240 84,190 70,150", "40,310 6,270 0,220 12,170"})
        figure.add(matter::glass, strand(jet, 34, 4), water);
    lotus(figure, {150, 300}, 92, lotusPink, .9);
    // The symbol's own carp is used at a fixed phase of .12, which holds its tail and fins in one
    // position of their beat.
    pasted(figure, {150, 134}, {88, 164}, -1.5, [](Figure& fish) { redCarp(fish, .12); }, -.62);
    for (const char* jet : {"110,316 128,270 120,236", "20,310 30,262 54,240"}) figure.add(matter::glass, strand(jet, 30, 3), water);
    // The remainder of x by 8 varies the drops without a random generator: x = 26 gives a radius
    // of 17, x = 12 gives 19.
    for (const Point at : Line("26,96 58,60 12,140 122,62 160,150 140,110 92,44 172,196 4,196")) drop(figure, at, 15 + std::fmod(at.x, 8), 0xa8f0ff);
}

void proudEgret(Figure& figure) {
    // The heron stands between this lotus and the one added after it.
    lotus(figure, {176, 312}, 74, 0xe0ecff, .8);
    heron(figure, {.plumes = {0xffffff, 0xf0f4ff, 0xa8b8e0}, .wing = {0xffffff, 0xe8eeff, 0x98acdc}, .lift = 1, .call = 1}, {{304, 92}, 1.36, 0, true});
    lotus(figure, {262, 318}, 84, lotusPink, 1);
}

}  // namespace art::slot_bervasque
