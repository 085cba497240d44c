#include "records/slots/games/slot_bervasque.h"
#include "client/assets.h"
#include "client/widget/slot/RevealStage.h"
#include "engine/display/Clip.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>

namespace slot_bervasque_tour {

// It counts down with each bud that has opened, as soon as what that holds has been told.
bool tellsPicksLeft(const Slot& slot, const Json&) {
    const auto isStage = [](const auto& child) { return dynamic_cast<const RevealStage*>(child.get()); };
    const auto stage = std::ranges::find_if(slot.children(), isStage);
    if (stage == slot.children().end()) return true;
    const auto isOpen = [](const auto& cover) {
        const auto isBud = [](const auto& part) { return dynamic_cast<const Clip*>(part.get()); };
        const auto bud = std::ranges::find_if(cover->children(), isBud);
        return dynamic_cast<const PictureButton*>(cover.get()) && bud != cover->children().end() && !(*bud)->visible();
    };
    const int left = slots::slot_bervasqueBonus.picks - int(std::ranges::count_if((*stage)->children(), isOpen));
    const auto shows = [&](int picks) {
        const std::string key = numbered(slots::bervasque::picksLeft.art.key, picks);
        return assets.gameAssetsManager.has(key) && showsPicture(**stage, assets.gameAssetsManager.texture(key));
    };
    for (int picks = 0; picks <= slots::slot_bervasqueBonus.picks; ++picks)
        if (shows(picks)) return picks == left || picks == left + 1;
    return true;
}

extern const OwnSigns signs{.fits = tellsPicksLeft, .prizesApart = true};

}  // namespace slot_bervasque_tour
