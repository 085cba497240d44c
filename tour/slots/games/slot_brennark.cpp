#include "records/slots/games/slot_brennark.h"

#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/World.h"

namespace slot_brennark_tour {

// In the place for the winner's name, only the name of the true winner may stand.
bool championNamed(const Node& panel, const Json& outcome) {
    const std::string side = textOf(field(outcome, "result", "value"));
    bool fits = true;
    for (const auto& fighter : slots::brennark::fighters) {
        bool named = false;
        eachVisible<Image>(panel, [&](const Image& plate) {
            named = named || (plate.texture() == assets.gameAssetsManager.texture(fighter.plates[0].key) &&
                              plate.x() == fighter.wonAt[0].x);
        });
        fits = fits && named == (fighter.side == side);
    }
    return fits;
}

bool lightFits(const Slot& slot, const Json& outcome) {
    return restsAsDrawn(slot, slots::brennark::runningLight, outcome);
}

extern const GameChecks checks{.guessed = championNamed, .fits = lightFits};

}  // namespace slot_brennark_tour
