// Who takes the applause for what is won: Undravel with flying sleeves, and the scholar who forgets to be haughty.
#include "media/parts/Cheering.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

void starCheers(Figure& figure) {
    const Point head{88, 138};
    flyingSilk(figure, "24,100 8,68 28,38 62,46 88,28 118,42 138,28", 32, 0xf02c70);
    Cheerer her{.face = {.centre = head, .size = 34, .skin = 0xfff0e6, .turn = .3}, .cloth = {0xffa8c8, 0xf02c70, 0x88104c}, .left = {24, 94},
                 .right = {172, 136}, .cuff = 0x30d8c8, };
    her.head = [&](Figure& figure) { zoomed(figure, {72, 70}, head, 1.24, [](Figure& it) { crownedHead(it, .32); }, .08); };
    cheerer(figure, her);
    flyingSilk(figure, "172,126 194,154 168,186 192,220 164,252 186,290", 34, 0xf02c70, 3);
}

void scholarCheers(Figure& figure) {
    const Point head{212, 134};
    Cheerer him{.face = {.centre = head, .size = 33, .skin = 0xfff0e6, .man = true, .turn = -.3}, .cloth = {0xa0d8ff, 0x3070e0, 0x102870},
            .left = {158, 112},
                 .right = {290, 108}, .dress = [](cairo_t* c) {
                     drawn(together({curve("188,184 212,216"), curve("236,184 212,216 190,252")}), white, 12)(c);
                     painted(plate(140, 252, 150, 20), 0xffd860)(c);
                 }};
    him.head = [&](Figure& figure) { zoomed(figure, {72, 68}, head, 1.16, [](Figure& it) { scholarHead(it, -.34); }, -.08); };
    cheerer(figure, him);
}

}  // namespace art::slot_undravelplus
