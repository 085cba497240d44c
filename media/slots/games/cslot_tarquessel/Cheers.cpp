// The badger jumps for joy over his mushrooms, and the small dragon with him.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void joyfulBadger(Figure& figure) {
    const Beast him{.neck = {92, 214}, .size = 50, .coat = along({20, 120}, {170, 330}, {0x98a4b8, 0x48505e, 0x1c222e}),
                    .markings = hairs(1400, {0, 90}, {190, 346}, {.colours = {0xb8c4d4, 0x20262f}, .length = 13, .thickness = .6,
                                                                  .direction = [](Point) { return 1.5; }}),
                    .belly = 0xe8ecf0, .pads = 0xd8a098};
    raisedPaw(figure, him, -1, {-1.4, -.5}, {-1.25, -1.6});
    raisedPaw(figure, him, 1, {1.5, .1}, {1.42, -.85});
    beastTrunk(figure, him, 340);
    pasted(figure, {150, 150}, {92, 156}, 1.12, [](Figure& head) { badgersHead(head, 0, 1); });
    // A basket full of what he has found.
    for (const auto& [foot, size, cap] : {std::tuple{Point{58, 290}, 1., 0xf04030u}, {{128, 290}, 1.1, 0xffa028u}, {{92, 292}, 1.3,
                                                                                                              0xf04030u}}) mushroom(figure, foot, size, cap);
    wickerBasket(figure, {30, 276, 124, 70});
    mushroom(figure, {24, 92}, .9, 0xf04030);
    mushroom(figure, {166, 140}, .7, 0xffa028);
}

void flyingDragon(Figure& figure) {
    pasted(figure, {150, 112}, {212, 212}, 1.56, [](Figure& friendly) { dragonCub(friendly, .1); });
}

}  // namespace art::cslot_tarquessel
