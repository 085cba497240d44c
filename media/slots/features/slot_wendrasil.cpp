/*
 * Supplies three rules of a slot in five languages and leaves its pictures to the shared
 * addExtraMark. Two of the rules are worded here, and the one about more wilds comes from the
 * common words.
 */
#include "records/slots/games/slot_wendrasil.h"

#include "media/slots/ExtraMark.h"
#include "media/slots/words.h"

namespace art::features::slot_wendrasil {

constexpr Texts ruleEnds{"A scatter on the first reel and a wild on the last win # free games.", "第一列出现分散图案且最后一列出现百搭，赢得#次免费游戏。",
                         "Scatter ở cột đầu và Wild ở cột cuối thưởng # lượt miễn phí.",
                         "Scatter di gulungan pertama dan Wild di gulungan terakhir memberi # game gratis.",
                         "สแคตเตอร์บนวงล้อแรกกับไวลด์บนวงล้อสุดท้าย รับเกมฟรี # ครั้ง"};
constexpr Texts ruleButterflies{"In free games # or more butterflies win one extra game each.", "免费游戏中出现#只或以上蝴蝶时，每只赢得一次额外游戏。",
                                "Trong lượt miễn phí, từ # con bướm trở lên, mỗi con thưởng thêm một lượt.",
                                "Dalam game gratis, # kupu-kupu atau lebih masing-masing memberi satu game ekstra.",
                                "ในเกมฟรี ผีเสื้อตั้งแต่ # ตัวขึ้นไปให้เกมเพิ่มตัวละหนึ่งครั้ง"};

SlotFeatures describe() {
    // The third member is the number for the # in the words. It comes from the record, so a change
    // there needs no change to the translations; the rule without one has no number to give.
    return {.rules = {{slots::scatter, ruleEnds, slots::wendrasil::games}, {slots::wild, words::ruleMoreWilds},
                      {slots::wendrasil::butterfly, ruleButterflies, slots::wendrasil::fewestButterflies}},
            .pictures = addExtraMark};
}

}  // namespace art::features::slot_wendrasil
