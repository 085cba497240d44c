// The figures that cheer beside the amount won: an elephant that trumpets and drums, and a rhinoceros that breaks
// through the gold.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

// Parts are stacked from back to front: body, drum, the raised foreleg, collar and head. The
// foreleg is a second piece of clay because the drum has to come between it and the body.
void jubilantElephant(Figure& figure) {
    Clay(figure).mass(blob("30,250 56,206 128,206 156,250 166,300 162,346 | 22,346 | 18,300"), .5)
        .crease(drawn(together({curve("92,250 90,344"), curve("50,240 44,300 52,344"), curve("134,240 142,300 134,344")}), white, 4), 3, 2)
        .finish(matter::hide, all({filled(along({20, 210}, {160, 340}, {0xa0b4e4, 0x6078b8, 0x30386c})), leather({10, 200}, {170, 344}, 8, 0x30386c, .2)}));
    standingDrum(figure, {168, 356}, 122);
    // One foreleg beats the drum.
    Clay(figure).mass(together({disc({134, 236}, 25), strand({{134, 236}, {158, 188}, {172, 224}}, 46, 36), oval({173, 227}, 20, 11)}), .7)
        .crease(drawn(together({curve("154,200 170,196 188,202"), curve("155,210 172,206 190,212")}), white, 3), 2, 1.5)
        .finish(matter::hide, all({filled(along({140, 200}, {190, 270}, {0xa0b4e4, 0x6078b8, 0x40508c})), leather({110, 180}, {200, 290}, 8, 0x30386c, .2)}));
    // The three toenails sit at x 160, 173 and 186, with the middle one 3 lower to follow the
    // curve of the foot.
    for (const double x : {-13., 0., 13.}) figure.add(matter::horn, oval({173 + x, 231 + (x == 0 ? 3. : 0.)}, 6, 6.4), 0xfff0dc);
    // The collar covers the body where the neck begins, and the head is pasted over it afterwards.
    collar(figure, "40,226 92,258 146,226", "32,262 92,302 154,262", 3);
    pasted(figure, {160, 200}, {94, 150}, 1.3, [](Figure& head) {
        head.view({-5, -42}, 160);
        trumpetingElephant(head);
    });
}

void chargingRhinoceros(Figure& figure) {
    Clay(figure).mass(blob("190,176 236,140 290,150 330,190 | 330,346 | 180,346 |"), .5)
        .finish(matter::hide, all({filled(along({190, 150}, {310, 340}, {0xc8b0e0, 0x8870a8, 0x40305c})), leather({170, 130}, {330, 346}, 9, 0x40305c,
                                                                                                                  .25)}));
    // The head is the `rhinoceros` drawing itself, held at phase 0, so a change to that drawing
    // shows here too. The mouth is marked after it, in the head's own coordinates, and must be
    // moved if the muzzle moves.
    pasted(figure, {150, 134}, {204, 204}, 1.5, [](Figure& head) {
        rhinoceros(head, 0);
        // The rhinoceros laughs without showing a tooth.
        head.mark(painted(blob("13,94 | 32,99 60,89 | 53,106 36,112 20,107"), 0x701428, [](cairo_t* c) {
            painted(oval({38, 110}, 17, 8), 0xf07890)(c);
            // The lip repeats the upper edge of the mouth's outline and is drawn last, over the
            // tongue. Its three points have to stay equal to those of the outline.
            drawn(curve("13,94 32,99 60,89"), 0xc098c8, 5)(c);
        }));
    }, .1);
}

}  // namespace art::slot_cadrivex
