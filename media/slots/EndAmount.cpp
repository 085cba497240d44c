/*
 * Paints the box from back to front, with places derived from the record's areas for the
 * multiplier and the figure, and adds the digits in the multiplier's font. The drawing refers to
 * the look and the record, so both must outlive the gallery's use of it.
 */
#include "media/slots/EndAmount.h"

#include "media/slots/FreeBar.h"
#include "media/slots/words.h"

namespace art {

// The box with the final multiplier. The multiplier stands between the two figures that cheer. At the right is an empty
// frame, in which the client shows the game's wild.
static void endBox(cairo_t* c, const SlotLook& look, const slots::EndAmountSpec& end, const Wanted& wanted) {
    constexpr Texts times{"TIMES THE BET", "倍总投注", "LẦN TỔNG CƯỢC", "KALI TARUHAN", "เท่าของเดิมพัน"};
    constexpr double zoom = .68, low = .5, rim = 14;
    const ::Area& at = end.multiplier.at;
    // Digits of 60 points give a field 60 * .87 + 28 = 80.2 high and 104 wide.
    const double high = end.multiplier.size.points * .87 + 28, wide = high * 1.3;  // wide enough for two digits
    const Point middle{at.x + at.width / 2, at.y + at.height / 2};
    const Area reel = Area{end.figure.x, end.figure.y, end.figure.width, end.figure.height}.grown(8);
    // The figures share the room between the rim and the reel's frame, and `half` is its middle.
    // The ground is drawn once as it is and once mirrored there.
    const double top = wanted.size.h - 22 - 340 * zoom, beside = reel.x + 8, half = (rim + beside) / 2;
    amountBoard(c, look, wanted.size);
    const Drawing ground = placed(look.winScenery.ground, {rim, wanted.size.h - 24 - 90 * low}, low);
    clipped(plate(16, 20, wanted.size.w - 32, wanted.size.h - 44, 18),
            all({placed(look.winner, {rim, top}, zoom), placed(look.companion, {beside - 300 * zoom, top}, zoom), ground,
                 mirrored(ground, half)}))(c);
    headline(c, look, in(words::bonus, wanted.language), {half, 44}, 46, beside - 110, wanted.language);
    goldenField(c, look, {middle.x - wide / 2, middle.y - high / 2, wide, high});
    valueName(c, look, in(times, wanted.language), 22, {middle.x, middle.y + high / 2 + 20}, 160);
    panel(c, reel, 10, look.fieldHue(), look.rim(5));
    Layer plinth(c);
    // Two steps, the lower one wider. The upper ends 7 below the frame and the lower starts at 5,
    // so no gap shows.
    for (const auto& [wider, y, thick] : {std::tuple{4., -5., 12.}, {12., 5., 14.}})
        painted(plate(reel.x - wider, reel.y + reel.h + y, reel.w + 2 * wider, thick, 4), white)(plinth);
    illuminate(plinth, matter::cast(*look.metal));
    place(c, plinth, 4);
}

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end) {
    gallery.add(end.box.key, [&look = game.look, &end](cairo_t* c, const Wanted& wanted) { endBox(c, look, end, wanted); });
    addGoldenDigits(gallery, game.look, end.multiplier.font);
}

}  // namespace art
