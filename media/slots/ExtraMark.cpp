/*
 * Adds a red ribbon with words in the wanted language, and offers it together with the scatter's
 * rule as one feature that a game can take up.
 */
#include "media/slots/ExtraMark.h"

#include "records/slots/selector.h"

namespace art {

constexpr Texts extraWord{"EXTRA GAME", "额外游戏", "THÊM LƯỢT", "GAME EKSTRA", "เกมเพิ่ม"};
constexpr Texts ruleExtraGames{"In free games two or more scatters win one extra game each.", "免费游戏中出现两个或以上分散图案时，每个赢得一次额外游戏。",
                               "Trong lượt miễn phí, từ hai Scatter trở lên, mỗi Scatter thưởng thêm một lượt.",
                               "Dalam game gratis, dua Scatter atau lebih masing-masing memberi satu game ekstra.",
                               "ในเกมฟรี สแคตเตอร์ตั้งแต่สองตัวขึ้นไปให้เกมเพิ่มตัวละหนึ่งครั้ง"};

void addExtraMark(Gallery& gallery, const SlotGame& game) {
    gallery.add(slots::extraMark.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        Figure ribbon(c, wanted.size);
        const Shape tail = facet("1,100 22,100 22,126 1,126 8,113");
        // The tails are mirrored at 66, the middle of the band, which runs from 10 to 122. They
        // reach under it, so the band must be added after them.
        ribbon.add(matter::silk, together({tail, mirrored(tail, 66)}), hue::red.body * .7);
        const Shape band = plate(10, 93, 112, 28, 3);
        ribbon.add(matter::lacquer(3), band, glazed(93, 121, hue::red));
        ribbon.add(matter::cast(*look.metal), together({wire("11,94 121,94", 2.6), wire("11,120 121,120", 2.6)}));
        ribbon.outline(hue::red.deep * .4);
        place(c, ribbon.canvas, 2);
        // The words are centred on the band, at 93 + 28 / 2 = 107, and have 8 less than its width.
        valueName(c, look, in(extraWord, wanted.language), 17, {66, 107}, 104);
    });
}

SlotFeatures extraGames() { return {.rules = {{slots::scatter, ruleExtraGames}}, .pictures = addExtraMark}; }

}  // namespace art
