#include "media/slots/ReelPick.h"

#include "media/slots/words.h"

namespace art {

static void pickTag(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    constexpr Texts touch{"PICK ME", "点我", "CHỌN TÔI", "PILIH AKU", "เลือกฉัน"};
    const auto [width, height] = wanted.size;
    Layer edge(c, {0, 0, width, height});
    drawn(plate(7, 7, width - 14, height - 14, 14), white, 4)(edge);
    shadow(c, edge, look.accent, {0, 0}, 3, 2);
    lit(edge, matter::cast(metal::gold));
    edge.put(c);
    panel(c, {12, height - 44, width - 24, 32}, 14, hue::amber, look.rim(2));
    valueName(c, look, in(touch, wanted.language), 19, {width / 2, height - 28}, width - 40);
}

void gamesPlate(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    panel(c, {4, height * .24, width - 8, height * .72}, 16, hue::green, look.rim(3));
    castLabel(c, std::to_string(games), {typeface::figures, height * .46}, {width / 2, height * .47}, {.line = 0x04240c, .lineWidth = 3, .edge = 3});
    valueName(c, look, in(words::freeGames, wanted.language), 19, {width / 2, height * .79}, width - 16);
}

void addReelPick(Gallery& gallery, const SlotLook& look, const slots::ReelPickSpec& pick) {
    gallery.add(pick.hint.key, [&look](cairo_t* c, const Wanted& wanted) { pickTag(c, look, wanted); });
    for (const int games : pick.values)
        gallery.add(numbered(pick.prize.key, games), [&look, games](cairo_t* c, const Wanted& wanted) { gamesPlate(c, look, games, wanted); });
}

}  // namespace art
