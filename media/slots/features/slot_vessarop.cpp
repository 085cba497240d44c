/*
 * Describes a slot whose pick bonus supplies both the rules and the pictures, so only the title is
 * its own, with # where the number goes.
 */
#include "records/slots/games/slot_vessarop.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_vessarop {

constexpr Texts pick{"CUT # FRUITS", "切开#个水果", "CẮT # QUẢ", "BELAH # BUAH", "ผ่าผลไม้ # ผล"};

SlotFeatures describe() {
    return {.rules = rulesOf(slots::vessarop::bonusGame, slots::scatter),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::vessarop::bonusGame, {pick});
            }};
}

}  // namespace art::features::slot_vessarop
