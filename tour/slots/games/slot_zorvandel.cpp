#include "client/assets.h"
#include "tour/slots/OwnSigns.h"
#include "tour/slots/SlotJudge.h"

namespace slot_zorvandel_tour {

// The stage has a sign for each number of games and of bets.
bool signsHang(const Slot& slot, const Node& stage, const Json& outcome) {
    const auto hangs = [&](Name name, Money value) {
        return showsPicture(stage, assets.gameAssetsManager.texture(numbered(name, int(value))));
    };
    const Money amount = outcome.at("bonusamt");
    return hangs("freegame_#", outcome.at("freespin")) &&
           (amount == 0 || hangs("bet_#", amount / slot.playfield().round.bet));
}

extern const OwnSigns signs{.picks = signsHang, .prizesApart = true};

}  // namespace slot_zorvandel_tour
