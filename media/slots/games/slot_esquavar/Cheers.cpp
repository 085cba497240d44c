// The jaguar roars on his stairway, and the macaw joins in.
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

void roaringJaguar(Figure& figure) {
    const Beast him{.neck = {92, 208}, .size = 54, .coat = along({20, 100}, {170, 330}, {0xffdc68, 0xf0a030, 0xa85c10}), .markings = rosettes({-20, 60},
                                                                                                              {200, 340}, 7),
                    .belly = 0xfff4d8, .pads = 0x5c3020};
    raisedPaw(figure, him, -1, {-1.3, -.6}, {-1.05, -1.75});
    beastTrunk(figure, him, 340);
    beadString(figure, "48,220 70,240 94,246 118,240 140,220", 9, {0x28d0a0, 0xffd040, 0x28a0e0});
    sunDisc(figure, {94, 258}, 20, metal::gold, 0x18b890);
    raisedPaw(figure, him, 1, {1.72, 1.3}, {.85, .95});  // on his heart
    pasted(figure, {150, 134}, {92, 150}, 1.2, [](Figure& head) { jaguarHead(head, 0, 1); });
}

void cheeringMacaw(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0x78c0ff, 0x2068f0, 0x0c2c98}, {0xfff080, 0xffc020, 0xc07008}, {0xff8868, 0xf02820, 0x980c10}}};
    for (int i = 0; i < 5; i++) feather(figure, {{214, 250}, {180. + i * 16, 344}, 12, 0x900c10, i % 2 ? 0x2880f8u : 0xf83828u});
    raisedWing(figure, {240, 226}, 1, 172, wing, .7);
    raisedWing(figure, {192, 226}, -1, 160, wing, 1.2);
    macawsBody(figure, {216, 216}, 1.3);
}

}  // namespace art::slot_esquavar
