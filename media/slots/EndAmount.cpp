#include "media/slots/EndAmount.h"

#include "media/slots/FreeBar.h"
#include "media/slots/words.h"

namespace art {

// The figure stands between the game's heroes, who cheer, knee-deep in what their game has.
static void endBox(cairo_t* c, const SlotLook& look, const ::Caption& multiplier, const Wanted& wanted) {
    constexpr Texts times{"TIMES THE BET", "倍总投注", "LẦN TỔNG CƯỢC", "KALI TARUHAN", "เท่าของเดิมพัน"};
    constexpr double zoom = .68, low = .5;
    const ::Area& at = multiplier.at;
    const double high = multiplier.size.points * .87 + 28, wide = high * 1.3;  // two figures
    const Point middle{at.x + at.width / 2, at.y + at.height / 2};
    const double top = wanted.size.h - 22 - 340 * zoom;
    titledBoard(c, look, in(words::bonus, wanted.language), wanted);
    placed([&](cairo_t* c) { coinBurst(c, {wanted.size.w - 70, wanted.size.h - 130}, look, 1); }, {35, 80})(c);
    const Drawing ground = placed(look.triumph.ground, {14, wanted.size.h - 24 - 90 * low}, low);
    clipped(plate(16, 20, wanted.size.w - 32, wanted.size.h - 44, 18),
            all({placed(look.winner, {14, top}, zoom), placed(look.companion, {wanted.size.w - 14 - 300 * zoom, top}, zoom), ground,
                 mirrored(ground, wanted.size.w / 2)}))(c);
    goldenField(c, look, {middle.x - wide / 2, middle.y - high / 2, wide, high});
    valueName(c, look, in(times, wanted.language), 22, {middle.x, middle.y + high / 2 + 20}, 160);
}

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end) {
    gallery.add(end.box.key, [&look = game.look, &end](cairo_t* c, const Wanted& wanted) { endBox(c, look, end.multiplier, wanted); });
    addFigures(gallery, game.look, end.multiplier.font);
}

}  // namespace art
