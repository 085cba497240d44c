#include "records/slots/games/slot_calomir.h"

#include "client/assets.h"
#include "records/slots/celebration.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>

namespace slot_calomir_tour {

Name goldOf(Name code, int level) {
    const auto* treasure = slots::calomir::goldAt(level, code);
    return treasure ? treasure->gold : Name();
}

// The client itself chooses which jackpot's sign a coin shows, so any of the four may come up, but only on the coin
// that was turned.
bool coinLies(const Node& coin, const Json&, std::size_t) {
    return std::ranges::any_of(slots::calomir::jackpots(), [&](const slots::calomir::Jackpot& jackpot) {
        return showsClip(coin, jackpot.lies) || showsClip(coin, jackpot.wins);
    });
}

// Three coins must shine with the sign of the jackpot that was drawn, and its board must show the amount.
bool boardShows(const Slot& slot, const Node& stage, const Json&) {
    const slots::Award& award = slot.playfield().round.draw.award;
    return std::ranges::any_of(slots::calomir::jackpots(), [&](const slots::calomir::Jackpot& jackpot) {
        const auto shines = [&](const auto& part) {
            return dynamic_cast<const PictureButton*>(part.get()) && showsClip(*part, jackpot.wins);
        };
        return jackpot.meter == slots::meterOf(award.code) && std::ranges::count_if(stage.children(), shines) == 3 &&
               showsPicture(stage, assets.gameAssetsManager.texture(jackpot.board.key)) &&
               amountIn(textAt(stage, slots::calomir::wonAmount.at)) == award.amount;
    });
}

extern const GameChecks checks{.picks = boardShows, .turned = coinLies, .picture = goldOf};

}  // namespace slot_calomir_tour
