#include "client/assets.h"
#include "client/widget/slot/FreeView.h"
#include "records/slots/MysterySpec.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>
#include <set>

// Free games that win further free games draw another symbol for them.
bool namesMystery(const Slot& slot, const slots::MysterySpec& spec, const Json& outcome) {
    if (!slot.playfield().round.inFree) return true;  // the bar of an earlier round may still be moving out
    std::set<std::string> drawn{textOf(field(outcome, "bonusdata", "bonus_symbol"))};
    for (const Json& game : outcome.at("freespindata")) drawn.insert(textOf(field(game, "bonusdata", "bonus_symbol")));
    return std::ranges::none_of(slot.children(), [&](const auto& bar) {
        return dynamic_cast<const FreeView*>(bar.get()) &&
               std::ranges::any_of(slot.playfield().spec.symbols, [&](const slots::Symbol& symbol) {
                   const std::string pays = spec.paysOf(symbol.code);
                   return !drawn.contains(std::string(symbol.code)) && assets.gameAssetsManager.has(pays) &&
                          showsPicture(*bar, assets.gameAssetsManager.texture(pays));
               });
    });
}
