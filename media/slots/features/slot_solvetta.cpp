/*
 * Joins the slot's bonusGame record to the shared reveal stage, adding only the heading in five
 * languages; the rules come from the same record.
 */
#include "records/slots/games/slot_solvetta.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_solvetta {

constexpr Texts pick{"PICK # LEMONS", "摘#个柠檬", "HÁI # QUẢ CHANH", "PETIK # LEMON", "เก็บเลมอน # ผล"};

SlotFeatures describe() {
    return {.rules = rulesOf(slots::solvetta::bonusGame, slots::wild),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::solvetta::bonusGame, {pick});
            }};
}

}  // namespace art::features::slot_solvetta
