/*
 * Describes one slot game to the gallery: its rules, and the pictures of its bonus. describe()
 * takes the rules from the bonusGame record and puts a text of its own into the first. The
 * callback it returns adds the reveal stage's pictures and the board shown before the bonus, which
 * ready() paints.
 */
#include "records/slots/games/slot_yarrowen.h"

#include "media/slots/FreeBar.h"
#include "media/slots/RevealStage.h"
#include "media/slots/words.h"

namespace art::features::slot_yarrowen {

constexpr Texts pick{"FOLD # UMBRELLAS", "收起#把伞", "GẤP # CHIẾC Ô", "LIPAT # PAYUNG", "หุบร่ม # คัน"};
constexpr Texts ruleSpouts{"Three water spouts anywhere start the bonus. There you pick # times.", "任意位置三个竹水筒开启奖励游戏，可选择#次。",
                           "Ba máng nước ở bất kỳ đâu mở vòng thưởng. Bạn được chọn # lần.",
                           "Tiga pancuran di mana saja membuka bonus. Anda memilih # kali.", "รางน้ำไม้ไผ่สามอันที่ใดก็ได้เริ่มโบนัส ให้คุณเลือก # ครั้ง"};

// The board that is shown before the bonus, with a view of the pond. The client puts a button at the board's foot. The
// heading leaves room for the jackpot above.
void ready(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    // The board starts 28 down and is 28 shorter, so its foot still ends at the picture's lower
    // edge. The heading adds the same 28.
    constexpr double lower = 28;
    placed([&](cairo_t* c) { amountBoard(c, game.look, {wanted.size.w, wanted.size.h - lower}); }, {0, lower})(c);
    stageInWindow(c, game.look, {25, 77, wanted.size.w - 50, 300}, {10, 40}, .66);
    // Feet are given, and half a width and a whole height, both zoomed, lead back to the corner.
    // Cover 1 comes last, as it is larger and stands in front.
    for (const auto& [number, foot, zoom] : {std::tuple{0, Point{130, 262}, 1.3}, {2, {522, 262}, 1.3}, {1, {326, 286}, 1.38}})
        placed([&](cairo_t* c) { symbolAt(c, game.look.covers[number].closed, 0, {symbolWidth * zoom, symbolHeight * zoom}); },
               foot - Point{symbolWidth / 2, symbolHeight} * zoom)(c);
    headline(c, game.look, in(words::bonus, wanted.language), {wanted.size.w / 2, lower + 44}, 46, 400, wanted.language);
    goldenName(c, game.look, in(pick, wanted.language, slots::yarrowen::bonusGame.picks), 36, {wanted.size.w / 2, 312}, 520, wanted.language);
}

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::yarrowen::bonusGame, "B1");
    // Only the text is replaced, so the rule keeps what rulesOf() gave it. The list must not be
    // empty here.
    rules.front().text = ruleSpouts;
    return {.rules = rules, .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::yarrowen::bonusGame, {pick});
                gallery.add(slots::yarrowen::ready.key, [game](cairo_t* c, const Wanted& wanted) { ready(c, game, wanted); });
            }};
}

}  // namespace art::features::slot_yarrowen
