// The phoenix rises from the hoard, and a bat brings one coin more.
#include "media/parts/Cheering.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

void risingPhoenix(Figure& figure) {
    constexpr Hue jade{0xd8ffe8, 0x30d090, 0x08704c};
    static const Finish both{jade, metal::gold, 0xffc428};
    pasted(figure, {150, 134}, {88, 176}, 1.5, [](Figure& bird) { phoenix(bird, .12, both); });
}

void luckyBat(Figure& figure) {
    pasted(figure, {150, 112}, {212, 190}, 1.36, [](Figure& bat) { laughingBat(bat, .1); });
    for (const auto& [at, turn] : {std::pair{Point{150, 112}, .3}, {{262, 96}, -.4}, {{206, 78}, .1}}) holedCoin(figure, at, 17, metal::gold, turn);
}

}  // namespace art::slot_calomir
