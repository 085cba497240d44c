#include "records/slots/games/slot_galdrift.h"

#include "client/assets.h"
#include "tour/slots/OwnSigns.h"
#include "tour/slots/SlotJudge.h"

namespace slot_galdrift_tour {

// Whose free games follow.
bool heroNamed(const Slot&, const Node& stage, const Json& told) {
    const auto* hero = slots::galdrift::heroNamed(textOf(field(told, "bonusdata", "bonusgame")));
    return hero && showsPicture(stage, assets.gameAssetsManager.texture(hero->title.key));
}

extern const OwnSigns signs{.picks = heroNamed, .prizesApart = true};

}  // namespace slot_galdrift_tour
