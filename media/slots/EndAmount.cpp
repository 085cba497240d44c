#include "media/slots/EndAmount.h"

#include "media/slots/words.h"

namespace art {

// The figure stands between the game's heroes, who cheer; without them, between its scatter and its wild.
static void endBox(cairo_t* c, const SlotGame& game, const ::Area& figure, const Wanted& wanted) {
    constexpr Texts times{"TIMES THE BET", "倍总投注", "LẦN TỔNG CƯỢC", "KALI TARUHAN", "เท่าของเดิมพัน"};
    const SlotLook& look = game.look;
    const Point middle{figure.x + figure.width / 2, figure.y + figure.height / 2};
    rayedPanel(c, look, in(words::bonus, wanted.language), wanted);
    placed([&](cairo_t* c) { coinBurst(c, {wanted.size.w - 70, wanted.size.h - 130}, look, 1); }, {35, 80})(c);
    if (look.winner && look.companion) {
        constexpr double zoom = .68;
        const double top = wanted.size.h - 22 - 340 * zoom;
        clipped(plate(16, 20, wanted.size.w - 32, wanted.size.h - 44, 18),
                all({placed(look.winner, {14, top}, zoom), placed(look.companion, {wanted.size.w - 14 - 300 * zoom, top}, zoom)}))(c);
        valueBox(c, look, {middle.x - 46, middle.y - 38, 92, 76}, 0);
    } else {
        for (const auto& [code, x] : {std::pair{slots::scatter, 18.}, {slots::wild, wanted.size.w - 190}})
            if (const SymbolArt art = game.artOf({code, {}}))
                placed([&](cairo_t* c) { symbolAt(c, art, 0, {172, 154}); }, {x, middle.y - 108})(c);
        valueBox(c, look, {middle.x - 62, middle.y - 44, 124, 88}, 0);
    }
    valueName(c, look, in(times, wanted.language), 22, {middle.x, middle.y + 62}, 300);
}

void addEndAmount(Gallery& gallery, const SlotGame& game, const slots::EndAmountSpec& end) {
    gallery.add(end.box.key, [game, &end](cairo_t* c, const Wanted& wanted) { endBox(c, game, end.multiplier.at, wanted); });
    addFigures(gallery, game.look, end.multiplier.font);
}

}  // namespace art
