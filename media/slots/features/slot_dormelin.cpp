/*
 * Joins rules derived from the bonus game's record with a reveal stage, to which it adds the
 * prompt for picking shells.
 */
#include "records/slots/games/slot_dormelin.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_dormelin {

constexpr Texts pick{"OPEN # SHELLS", "打开#个贝壳", "MỞ # VỎ SÒ", "BUKA # KERANG", "เปิดหอย # ตัว"};

SlotFeatures describe() {
    return {.rules = rulesOf(slots::dormelin::bonusGame, slots::scatter),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::dormelin::bonusGame, {pick});
            }};
}

}  // namespace art::features::slot_dormelin
