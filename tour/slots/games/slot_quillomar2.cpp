#include "records/slots/games/slot_quillomar2.h"

#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/World.h"

namespace slot_quillomar2_tour {

// After a right guess the pearl must lie in the clam that was chosen.
bool pearlLies(const Node& panel, const Json& outcome) {
    const auto& choices = slots::find("slot_quillomar2")->doubleUp.guess()->choices;
    const std::string side = textOf(field(outcome, "result", "value"));
    bool lies = false;
    eachVisible<Image>(panel, [&](const Image& pearl) {
        if (pearl.texture() != assets.gameAssetsManager.texture(slots::quillomar2::pearl.key)) return;
        const bool left = panel.toOwn(middleOf(pearl)).x < playArea.width / 2;
        lies = choices[left ? 0 : 1].response == side;
    });
    return lies;
}

bool lightFits(const Slot& slot, const Json& outcome) {
    return restsAsDrawn(slot, slots::quillomar2::runningLight, outcome);
}

extern const GameChecks checks{.guessed = pearlLies, .fits = lightFits};

}  // namespace slot_quillomar2_tour
