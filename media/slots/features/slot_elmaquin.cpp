/*
 * Takes the rules that follow from the bonus game's record, adds one of its own, and registers a
 * reveal stage with the prompt for rubbing lamps.
 */
#include "records/slots/games/slot_elmaquin.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_elmaquin {

constexpr Texts rub{"RUB # LAMPS", "擦亮#盏神灯", "XOA # CÂY ĐÈN", "GOSOK # LAMPU", "ถูตะเกียง # ดวง"};
constexpr Texts ruleAgain{"The bonus can be won in free games too.", "免费游戏中也可触发奖励游戏。",
                          "Vòng thưởng cũng có thể xuất hiện trong lượt miễn phí.", "Bonus juga bisa didapat dalam game gratis.",
                          "รับโบนัสในเกมฟรีได้ด้วย"};

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(slots::elmaquin::bonusGame, slots::scatter);
    // Appended after the derived rules, so that players read how the bonus is won before they
    // learn that free games can bring it too.
    rules.push_back({slots::scatter, ruleAgain});
    return {.rules = rules,
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::elmaquin::bonusGame, {rub});
            }};
}

}  // namespace art::features::slot_elmaquin
