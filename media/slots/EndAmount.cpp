#include "media/slots/EndAmount.h"

#include "media/slots/words.h"

namespace art {

// The wild rises behind the figure, between two words.
static void endBox(cairo_t* c, const SlotGame& game, const ::Area& figure, const Wanted& wanted) {
    constexpr Texts times{"TIMES THE BET", "倍总投注", "LẦN TỔNG CƯỢC", "KALI TARUHAN", "เท่าของเดิมพัน"};
    const SlotLook& look = game.look;
    const Point middle{figure.x + figure.width / 2, figure.y + figure.height / 2};
    rayedPanel(c, look, in(words::bonus, wanted.language), wanted);
    placed([&](cairo_t* c) { coinBurst(c, {wanted.size.w - 70, wanted.size.h - 130}, look, 1); }, {35, 80})(c);
    for (const auto& [code, x] : {std::pair{slots::scatter, 18.}, {slots::wild, wanted.size.w - 190}})
        if (const SymbolArt art = game.artOf({code, {}}))
            placed([&](cairo_t* c) { symbolAt(c, art, 0, {172, 154}); }, {x, middle.y - 108})(c);
    valueBox(c, look, {middle.x - 62, middle.y - 44, 124, 88}, 0);
    valueName(c, look, in(times, wanted.language), 22, {middle.x, middle.y + 62}, 300);
}

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end) {
    gallery.add(end.box.key, [game, &end](cairo_t* c, const Wanted& wanted) { endBox(c, game, end.multiplier.at, wanted); });
    addFigures(gallery, game.look, end.multiplier.font);
}

}  // namespace art
