// The figures that cheer beside the amount won: a cat that lifts the lid of its gift box, and a lute player.
#include "media/parts/Cats.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

// Parts are added from back to front: ribbons and blossoms, body, head, lid, raised paw, and then
// the box, which covers the lower end of the body. Changing the order of the calls changes what
// covers what.
static void leapingGift(Figure& figure) {
    const Tones coat{0xffffff, 0xfff2e6, 0xe4c0b4};
    const Paint fur = around({60, 90}, 200, coat);
    for (const auto& [path, colour] : {std::pair{Line("40,270 8,220 30,170 6,110"), 0xff4880u}, {Line("140,262 176,214 156,170 178,128"), 0xffc838u}})
        ribbon(figure, path, 12, colour);
    for (const Point at : Line("14,64 158,60 172,104 12,150 150,22")) blossom(figure, at, 10, at.x < 100 ? 0xff98c0 : 0xfff0f4, 5, at.x);
    figure.add(matter::fur, blob("58,170 116,170 134,230 128,310 | 44,310 | 40,230"), fur, painted(oval({122, 226}, 24, 40), 0xf8a850));
    figure.add(matter::fur, oval({86, 224}, 26, 34), 0xffffff);
    laughingCat(figure, {.middle = {86, 122}, .size = 50, .coat = coat, .leftEar = 0xfff4ec, .rightEar = 0xf8a850,
                         .markings = [](Point at, double u, cairo_t* c) {
        painted(blob({at + Point{.3, -1} * u, at + Point{1.1, -.9} * u, at + Point{1.2, .1} * u, at + Point{.7, .2} * u, at + Point{.2, -.3} * u}),
                0xf8a850)(c);
        painted(oval(at + Point{-.8, -.6} * u, u * .3, u * .24, .6), 0x584858)(c);
    }, .iris = 0x18a870});
    // The lid's three parts share this turn about one point, so that box, band and bow stay
    // together; a new part of the lid must pass through it too.
    const auto lid = [&](const Shape& shape) { return turned(shape, {86, 66}, -.16); };
    figure.add(matter::lacquer(4), lid(plate(36, 48, 100, 25, 5)), down(48, 73, {0xd898ff, 0x8830e0}));
    figure.add(matter::forged(metal::gold, 2), lid(plate(75, 48, 22, 25)));
    figure.add(matter::cast(metal::gold), lid(together({wire("86,47 62,26 44,33 58,46 86,48", 8), wire("86,47 110,26 128,33 114,46 86,48", 8),
                                                        disc({86, 46}, 9)})));
    // A paw lifts the lid like a hat.
    raisedPaw(figure, {{112, 206}, {162, 166}, {146, 80}}, 26, fur, 0xff8098, painted(oval({158, 134}, 20, 17), 0xf8a850));
    figure.add(matter::lacquer(4), facet("16,262 152,262 144,340 24,340"), along({16, 0}, {152, 0}, {0xc078ff, 0x8830e0, 0x40108c}), [](cairo_t* c) {
        // x takes 30, 58, 86, 114 and 142. The stars at 86 are hidden by the gold band, which
        // spans 72 to 98.
        for (double x = 30; x < 150; x += 28)
            for (const double y : {288., 322.}) painted(star({x, y}, 5, 9, 5), {0xffe0a0, .8})(c);
    });
    figure.add(matter::forged(metal::gold, 3), plate(72, 262, 26, 78));
    figure.add(matter::lacquer(4), plate(8, 250, 152, 22, 5), 0xd090ff);
    // Added after the rim, so that this paw hangs over the edge of the box.
    figure.add(matter::fur, together({strand("56,206 26,226 38,250", 32, 28), oval({38, 256}, 19, 15)}), fur);
    figure.mark(drawn(together({curve("32,258 32,267"), curve("44,258 44,267")}), 0xc8a0a8, 2.4));
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(leapingGift, 0x1c0830);
    look.companion = cheering(gladMusician, 0x240c04);
}

}  // namespace art::slot_ostrevik
