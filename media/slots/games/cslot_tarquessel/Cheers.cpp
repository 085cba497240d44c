// The badger hugs the largest mushroom of the year, and the small dragon flies around him.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void joyfulBadger(Figure& figure) {
    const Beast him{.neck = {92, 198}, .size = 50, .coat = along({20, 120}, {170, 330}, {0x98a4b8, 0x48505e, 0x1c222e}),
                    .markings = hairs(1400, {0, 90}, {190, 346}, {.colours = {0xb8c4d4, 0x20262f}, .length = 13, .thickness = .6,
                                                                  .direction = [](Point) { return 1.5; }}),
                    .belly = 0xe8ecf0, .pads = 0xd8a098};
    raisedPaw(figure, him, -1, {-1.4, -.5}, {-1.25, -1.6});
    beastTrunk(figure, him, 340);
    pasted(figure, {150, 150}, {92, 140}, 1.12, [](Figure& head) { badgersHead(head, 0, 1); });
    mushroom(figure, {104, 300}, 2.7, 0xf04030);
    raisedPaw(figure, him, 1, {1.62, 1.2}, {.95, 1.15});
    mushroom(figure, {26, 84}, 1.3, 0xf04030);
}

void flyingDragon(Figure& figure) {
    pasted(figure, {150, 112}, {212, 212}, 1.56, [](Figure& friendly) { dragonCub(friendly, .1); });
}

}  // namespace art::cslot_tarquessel
