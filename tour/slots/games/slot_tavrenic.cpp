#include "records/slots/games/slot_tavrenic.h"

#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

namespace slot_tavrenic_tour {

// Of the four signs, only that of the drawn multiplier may be lit.
bool signLights(const Node& panel, const Json& outcome) {
    for (const int times : {2, 3, 4, 5}) {
        const std::string sign = std::string(slots::tavrenic::multiplierSign.prefix) + std::to_string(times);
        const bool lit = showsPicture(panel, assets.gameAssetsManager.frames(sign).at(1));
        if (lit != (field(outcome, "result", "multiplier") == times)) return false;
    }
    return true;
}

extern const GameChecks checks{.guessed = signLights};

}  // namespace slot_tavrenic_tour
