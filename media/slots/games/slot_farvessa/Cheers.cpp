// The figures that cheer beside the amount won: a boxing tiger, and the champion, who lifts his belt.
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void punchingTiger(Figure& figure) {
    figure.view({-24, -70}, 410);  // small enough not to cover the words of the double-up
    const Paint coat = along({20, 150}, {180, 330}, {0xffc050, 0xf48018, 0xa84408});
    const auto striped = [](const Line& limb, double width) { return drawn(rungs(limb, width, width, 7, .3), 0x20100c, 5); };
    const Line raised{{46, 214}, {18, 168}, {38, 108}};
    // This arm goes on before the body, which covers its shoulder; the other arm follows body and
    // head and so lies in front of both.
    figure.add(matter::fur, together({strand(raised, 50, 34), disc({46, 214}, 25)}), coat, striped(raised, 40));
    boxingGlove(figure, {40, 72}, .74, -.1, 0xf02428);
    figure.add(matter::fur, blob("38,196 92,176 150,196 166,240 152,290 156,340 | 30,340 | 34,290 22,240"), coat, [](cairo_t* c) {
        painted(oval({94, 262}, 40, 76), 0xfff8ec)(c);
        // The stripes run down to 314, past the waist at 296, and the shorts added next hide the
        // lowest ones.
        for (double y = 214; y < 330; y += 20)
            for (const double side : {-1., 1.}) painted(leaf({94 + side * 76, y}, {94 + side * 34, y + 12}, 5, side * 3), 0x20100c)(c);
    });
    figure.add(matter::silk, blob("28,296 | 94,306 160,296 | 164,340 | 24,340 |"), down(296, 340, {0x40d0e0, 0x0c6078}));
    figure.add(matter::forged(metal::gold, 4), oval({94, 300}, 28, 19));
    // The head is drawn on its own 150 x 134 units and set down at nearly full scale. Its phase is
    // fixed at .5, since this figure has none to pass on.
    pasted(figure, {150, 134}, {94, 150}, 1.02, [](Figure& head) { tigerHead(head, .5); });
    const Line struck{{138, 214}, {146, 264}, {124, 290}};
    figure.add(matter::fur, together({strand(struck, 52, 44), disc({142, 214}, 26)}), coat, striped(struck, 44));
    boxingGlove(figure, {123, 270}, .95, .08, 0xf02428);
    figure.add(matter::chased(metal::gold, 4), star({120, 257}, 5, 17, 7.6, .2));
    figure.view();
}

void championCheers(Figure& figure) {
    boxer(figure, {.at = {212, 180}, .zoom = .82, .lifted = true});
}

}  // namespace art::slot_farvessa
