#include "records/slots/games/slot_solvetta.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_solvetta {

constexpr Texts pick{"PICK # LEMONS", "摘#个柠檬", "HÁI # QUẢ CHANH", "PETIK # LEMON", "เก็บเลมอน # ผล"};
constexpr Texts ruleMultiplier{"Each free game draws a multiplier of up to x# for its wins.", "每次免费游戏都会抽取最高#倍的奖金倍数。",
                               "Mỗi lượt miễn phí có một hệ số nhân riêng, tối đa x#.",
                               "Tiap game gratis mengundi pengali hingga x# untuk kemenangannya.",
                               "เกมฟรีแต่ละครั้งสุ่มตัวคูณรางวัลสูงสุด x#"};

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::slot_solvettaBonus, slots::wild);
    rules.push_back({slots::scatter, ruleMultiplier, std::ranges::max(slots::solvettaMultipliers)});
    return {.rules = rules,
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::slot_solvettaBonus, {pick});
            }};
}

}  // namespace art::features::slot_solvetta
