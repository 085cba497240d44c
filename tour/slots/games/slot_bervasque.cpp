#include "records/slots/games/slot_bervasque.h"

#include "client/assets.h"
#include "client/widget/slot/RevealStage.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>

namespace slot_bervasque_tour {

// While the player may pick, the number below the pond must be the number of picks that are left.
bool countsPicks(const Slot& slot, const Json&) {
    const slots::RevealSpec& spec = slots::bervasque::bonusGame;
    const auto isStage = [](const auto& part) { return dynamic_cast<const RevealStage*>(part.get()); };
    const auto stage = std::ranges::find_if(slot.children(), isStage);
    if (stage == slot.children().end()) return true;
    int opened = 0;
    bool mayPick = false;
    for (const auto& part : (*stage)->children()) {
        if (!dynamic_cast<const PictureButton*>(part.get())) continue;
        mayPick = mayPick || part->touchable();
        opened += std::ranges::any_of(spec.covers, [&](const auto& cover) { return showsClip(*part, cover.opened); });
    }
    const std::string left = numbered(slots::bervasque::picksLeft.art.key, spec.picks - opened);
    return !mayPick || opened == spec.picks || showsPicture(**stage, assets.gameAssetsManager.texture(left));
}

extern const GameChecks checks{.fits = countsPicks, .prizesApart = true};

}  // namespace slot_bervasque_tour
