#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

namespace slot_zorvandel_tour {

// The stage must show a sign with the number of free games that were won, and a sign with the amount, in bets.
bool signsHang(const Slot& slot, const Node& stage, const Json& outcome) {
    const auto hangs = [&](Name name, Money value) {
        return showsPicture(stage, assets.gameAssetsManager.texture(numbered(name, int(value))));
    };
    const Money amount = outcome.at("bonusamt");
    return hangs("freegame_#", outcome.at("freespin")) &&
           (amount == 0 || hangs("bet_#", amount / slot.playfield().round.bet));
}

extern const GameChecks checks{.picks = signsHang, .prizesApart = true};

}  // namespace slot_zorvandel_tour
