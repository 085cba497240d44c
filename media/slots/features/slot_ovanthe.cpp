/*
 * Describes one rule, on the winding key. Its number is the largest of the record's multipliers,
 * so the text follows the record when those change.
 */
#include "records/slots/games/slot_ovanthe.h"

#include "media/slots/SlotFeatures.h"

namespace art::features::slot_ovanthe {

constexpr Texts ruleKey{"The key is a wild, too. In each free game it draws a multiplier of up to x# for the lines that it is part of.",
                        "发条钥匙也是百搭。每次免费游戏中，它会为所在的中奖线抽取最高#倍的倍数。",
                        "Chìa khóa cũng là Wild. Mỗi lượt miễn phí, nó nhân các dòng thắng có nó lên tối đa x#.",
                        "Kunci juga Wild. Di tiap game gratis, kunci mengundi pengali hingga x# untuk garis yang dilaluinya.",
                        "กุญแจเป็นไวลด์เช่นกัน ในเกมฟรีแต่ละครั้ง กุญแจจะคูณรางวัลของไลน์ที่มีกุญแจสูงสุด x#"};

// The list of multipliers must not be empty, because std::ranges::max needs at least one value.
SlotFeatures describe() { return {.rules = {{slots::ovanthe::windingKey, ruleKey, std::ranges::max(slots::ovanthe::multipliers)}}}; }

}  // namespace art::features::slot_ovanthe
