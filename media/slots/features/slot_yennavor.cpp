/*
 * Describes one slot game by its bonusGame record, which yields both the rules and the reveal
 * stage's pictures.
 */
#include "records/slots/games/slot_yennavor.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_yennavor {

constexpr Texts pick{"PICK # HARES", "选择#只野兔", "CHỌN # CHÚ THỎ", "PILIH # KELINCI", "เลือกกระต่าย # ตัว"};
constexpr Texts ruleCoats{"The hare is wild in all four coats.", "四种毛色的野兔都是百搭。", "Thỏ là Wild ở cả bốn màu lông.",
                          "Kelinci adalah Wild dalam keempat bulunya.", "กระต่ายทั้งสี่สีขนเป็นไวลด์"};

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::yennavor::bonusGame, slots::scatter);
    // Added after the rules of the bonus, so it stands last in the list. Its text holds no # and
    // needs no number.
    rules.push_back({slots::wild, ruleCoats});
    return {.rules = rules,
            .pictures = [](Gallery& gallery, const SlotGame& game) { addRevealStage(gallery, game, slots::yennavor::bonusGame, {pick}); }};
}

}  // namespace art::features::slot_yennavor
