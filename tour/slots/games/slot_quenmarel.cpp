#include "records/slots/games/slot_quenmarel.h"
#include "client/assets.h"
#include "client/widget/slot/games/slot_quenmarel_CashTrain.h"
#include "tour/slots/GameChecks.h"
#include "tour/World.h"

#include <algorithm>

namespace slot_quenmarel_tour {

bool isTrain(const Node& node) { return dynamic_cast<const slot_quenmarel_CashTrain*>(&node); }

// The train must drop its prizes in the order of the list: along the first row to the right, along the next row to the
// left, and so on.
bool freightLies(const Slot& slot, const Json& outcome) {
    const auto train = std::ranges::find_if(slot.children(), [](const auto& part) { return isTrain(*part); });
    if (train == slot.children().end()) return true;
    const auto& [columns, rows] = std::pair(slot.playfield().spec.grid.columns, slot.playfield().spec.grid.rows);
    bool fits = true;
    eachVisible<Image>(**train, [&](const Image& freight) {
        const auto isIt = [&](const auto& one) {
            return assets.gameAssetsManager.texture(one.picture()) == freight.texture();
        };
        const auto kind = std::ranges::find_if(slots::quenmarel::freights, isIt);
        if (kind == std::end(slots::quenmarel::freights)) return;
        for (int row = 1; row <= rows; ++row)
            for (int column = 1; column <= columns; ++column) {
                const auto [x, y, width, height] = slot.playfield().reels.cell({column, row});
                if (!Rect{x, y, width, height}.contains(slot.toOwn(middleOf(freight)))) continue;
                const int along = row % 2 == 1 ? column - 1 : columns - column;
                const Json& list = field(outcome, "bonusdata", "display_pick");
                fits = fits && textOf(list.at(std::size_t((row - 1) * columns + along))) == kind->picture();
            }
    });
    return fits;
}

extern const GameChecks checks{.scene = isTrain, .pictureAfter = 290, .fits = freightLies};

}  // namespace slot_quenmarel_tour
