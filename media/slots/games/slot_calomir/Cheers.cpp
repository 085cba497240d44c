// The figures that cheer beside the amount won: a phoenix, and a bat that throws coins.
#include "media/parts/Cheering.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

void risingPhoenix(Figure& figure) {
    constexpr Hue jade{0xd8ffe8, 0x30d090, 0x08704c};
    static const Finish both{jade, metal::gold, 0xffc428};
    phoenix(figure, .12, both);
}

// A bat in the bowl, throwing coins about.
void luckyBat(Figure& figure) {
    pasted(figure, {150, 112}, {204, 166}, 1.36, [](Figure& bat) { laughingBat(bat, .1); });
    pasted(figure, {164, 140}, {204, 220}, 1.24, [](Figure& bowl) { wishingBowl(bowl, 3, 0); });
    for (const auto& [at, turn] : {std::pair{Point{136, 104}, .3}, {{272, 74}, -.4}, {{204, 54}, .1}}) holedCoin(figure, at, 17, metal::gold, turn);
}

}  // namespace art::slot_calomir
