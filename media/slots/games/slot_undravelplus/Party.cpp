// Who takes the applause for what is won: Undravel behind her fan, and the scholar who forgets to be haughty.
#include "media/parts/Cheering.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

void starCheers(Figure& figure) {
    const Point head{88, 136};
    flyingSilk(figure, "24,100 8,68 28,38 62,46 88,28 118,42 138,28", 32, 0xf02c70);
    const Cheerer her{.face = {.centre = head, .size = 34, .skin = 0xfff0e6, .turn = .3}, .cloth = {0xffa8c8, 0xf02c70, 0x88104c}, .cuff = 0x30d8c8};
    // Drawing order sets the depth: this arm goes behind the trunk, the fan over the trunk, and
    // the clenched hand of the other arm comes last so that it lies over the fan it holds.
    raisedArm(figure, her, -1, {-2.2, 1.1}, {-1.9, -.7});
    trunk(figure, her, 340);
    zoomed(figure, {72, 70}, head - Point{0, 4}, 1.46, [](Figure& it) { crownedHead(it, .32); }, .08);
    zoomed(figure, {75, 118}, {114, 230}, .74, [](Figure& it) { foldingFan(it, 0); }, .85);
    raisedArm(figure, her, 1, {2.3, 3.6}, {1.05, 3.05}, Palm::clenched);
}

void scholarCheers(Figure& figure) {
    const Point head{212, 134};
    Cheerer him{.face = {.centre = head, .size = 33, .skin = 0xfff0e6, .man = true, .turn = -.3}, .cloth = {0xa0d8ff, 0x3070e0, 0x102870},
            .left = {158, 112},
                 .right = {290, 108}, .dress = [](cairo_t* c) {
                     drawn(together({curve("188,184 212,216"), curve("236,184 212,216 190,252")}), white, 12)(c);
                     painted(plate(140, 252, 150, 20), 0xffd860)(c);
                 }};
    // The lambda draws on the figure that cheerer hands it, but takes head by reference from this
    // function. That works because cheerer runs before the return; him must not be kept for
    // longer.
    him.head = [&](Figure& figure) { zoomed(figure, {72, 68}, head - Point{0, 4}, 1.36, [](Figure& it) { scholarHead(it, -.34); }, -.08); };
    cheerer(figure, him);
}

}  // namespace art::slot_undravelplus
