// The phoenix rises from the hoard, and a bat brings one coin more.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

void risingPhoenix(Figure& figure) {
    constexpr Hue jade{0xd8ffe8, 0x30d090, 0x08704c};
    static const Finish both{jade, metal::gold, 0xffc428};
    for (const char* way : {"92,250 130,300 200,300 252,250", "88,254 112,316 190,334 264,306", "84,250 60,300 30,310 4,276"})
        phoenixPlume(figure, way, 1.7, both);
    const std::array<Hue, 3> wing = phoenixWing(both);
    raisedWing(figure, {150, 206}, 1, 118, wing, 1.1);
    const Line spine{{84, 262}, {112, 214}, {154, 182}, {166, 128}};
    Clay(figure).mass(together({strand(spine, 60, 34), oval({86, 258}, 30, 22, -.9)}), .9).mass(oval({122, 212}, 40, 50, .7), .9).mass(oval({170, 116}, 25, 22), .9)
        .finish(matter::feather, all({filled(along({90, 110}, {180, 260}, {{0, jade.light}, {.5, jade.body}, {1, jade.deep}})),
                                      clipped(strand({{92, 254}, {118, 214}, {152, 180}}, 60, 34),
                                              plumage({50, 150}, {190, 290}, 15, 12, [&](Point at) { return mix(jade.light, jade.body, (at.y - 160) / 100); }))}));
    zoomed(figure, {80, 27}, {170, 116}, 1.75, [](Figure& head) { phoenixFace(head, .5, both); }, -.1);
    raisedWing(figure, {104, 214}, -1, 168, wing, 1.3);
}

// One of the hundred has found the bowl, and throws its coins about.
void luckyBat(Figure& figure) {
    pasted(figure, {150, 112}, {204, 166}, 1.36, [](Figure& bat) { laughingBat(bat, .1); });
    zoomed(figure, {82, 86}, {204, 240}, 1.24, [](Figure& bowl) { wishingBowl(bowl, 3, 0); });
    for (const auto& [at, turn] : {std::pair{Point{136, 104}, .3}, {{272, 74}, -.4}, {{204, 54}, .1}}) holedCoin(figure, at, 17, metal::gold, turn);
}

}  // namespace art::slot_calomir
