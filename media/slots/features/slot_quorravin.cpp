/*
 * Describes the slot's bonus for the rules and for the gallery from one record, bonusGame, so that
 * text and reveal stage can't disagree about it.
 */
#include "records/slots/games/slot_quorravin.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_quorravin {

constexpr Texts pick{"OPEN # ENVELOPES", "拆开#个红包", "MỞ # BAO LÌ XÌ", "BUKA # ANGPAU", "เปิดอั่งเปา # ซอง"};

SlotFeatures describe() {
    return {.rules = rulesOf(slots::quorravin::bonusGame, slots::wild),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::quorravin::bonusGame, {pick});
            }};
}

}  // namespace art::features::slot_quorravin
